namespace form;

/// <summary>The dates of the school year (GyouziPoint, CalenGyouziPoint); GyouziPointIndex gives the slot of an id.</summary>
public static class CalendarId
{
    public const int SpringBreak      = 1;
    public const int SummerBreak      = 2;
    public const int WinterBreak      = 3;
    public const int FirstTerm        = 4;
    public const int SecondTerm       = 5;
    public const int ThirdTerm        = 6;
    public const int Exam             = 7;
    public const int ClosingCeremony  = 8;
    public const int Graduation       = 9;
    public const int EntranceCeremony = 11;
    public const int CareerExam       = 12;
    public const int TripDeparture    = 13;
    public const int TripReturn       = 14;
    public const int SchoolEvent      = 15;
}
