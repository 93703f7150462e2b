namespace form;

/// <summary>The places of EventDayCall, which every day clears. Saved: the numbers stay.</summary>
public static class DayFlag
{
    public const int Transfer   = 1;
    public const int Subsidies  = 2;
    public const int Newspaper  = 4;
    public const int Invitation = 6;
}
