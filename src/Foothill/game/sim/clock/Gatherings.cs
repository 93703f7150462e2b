namespace form;

/// <summary>Two people talking.</summary>
internal static class Gatherings
{
    [Pending("gatherings")]
    public static void Step()
    {
    }
}
