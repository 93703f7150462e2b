namespace form;

/// <summary>The places of EventMonthCall, which every month clears. Saved: the numbers stay.</summary>
public static class MonthFlag
{
    public const int Report            = 0;
    public const int FirstGreetings    = 1;  // students who took their desk for the first time
    public const int Tuition           = 2;
    public const int Upkeep            = 3;
    public const int Salaries          = 4;
    public const int HoldSchoolEvent   = 5;
    public const int ChooseSchoolEvent = 6;
    public const int TasksPassed       = 7;
    public const int TasksTried        = 8;

    /// <summary>1 once the points for a failed task were doubled.</summary>
    public const int ConsolationDoubled = 9;
}
