namespace form;

/// <summary>The scripts of the acted scenes (SceneMode, ZyugyoScene, GyouziScene).</summary>
public static class SceneKind
{
    public const int None             = 0;   // ends at once
    public const int EntranceCeremony = 1;
    public const int Graduation       = 4;
    public const int ClassroomLesson  = 5;   // at desks
    public const int OpenLesson       = 6;   // the students act where they stand
    public const int Task             = 7;
    public const int TripDeparture    = 8;
    public const int TripReturn       = 9;
    public const int SchoolEvent      = 10;
    public const int CareerExam       = 11;
    public const int Challenge        = 12;
}
