namespace form;

/// <summary>The part of the school day, for students (GakuenMode) and teachers (GakuenTeacherMode). Saved:
/// the numbers stay.</summary>
public static class DayPeriod
{
    public const int Morning   = 0;
    public const int Commuting = 1;
    public const int Lessons   = 2;
    public const int GoingHome = 3;
    public const int Closed    = 4;  // nobody is left on the campus
}
