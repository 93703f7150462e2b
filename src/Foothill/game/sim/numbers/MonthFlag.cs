namespace form;

/// <summary>The places of EventMonthCall, which every month clears. Saved: the numbers stay.</summary>
public static class MonthFlag
{
    public const int TasksPassed = 7;
    public const int TasksTried  = 8;
}
