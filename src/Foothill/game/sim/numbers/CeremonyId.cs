namespace form;

/// <summary>The ids of the calendar's days (GyouziPoint) that have a scene; GyouziPointIndex gives the slot of an id.</summary>
public static class CeremonyId
{
    public const int Graduation    = 9;
    public const int Entrance      = 11;
    public const int CareerExam    = 12;
    public const int TripDeparture = 13;
    public const int TripReturn    = 14;
}
