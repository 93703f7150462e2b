namespace form;

/// <summary>The day's article and milestones.</summary>
internal static class DailyNews
{
    [Pending("articles and milestones")]
    public static void Step()
    {
    }
}
