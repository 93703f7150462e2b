namespace form;

/// <summary>The dates of the school year.</summary>
internal static class SchoolCalendar
{
    [Pending("school events")]
    public static void RunSchoolEvents()
    {
    }

    [Pending("subsidies, classes and dates")]
    public static void Step()
    {
    }
}
