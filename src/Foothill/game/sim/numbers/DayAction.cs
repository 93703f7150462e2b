namespace form;

/// <summary>The places of HumanDayAction: what a person has done since the day began. Saved: the numbers stay.</summary>
public static class DayAction
{
    public const int FarmWork = 1;  // on plots and in animal huts
    public const int Studies  = 2;  // lessons and self-study
}
