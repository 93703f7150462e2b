namespace form;

/// <summary>The clock of the school day.</summary>
internal static class SchoolDay
{
    [Pending("the phases of the day")]
    public static bool Step() => false;
}
