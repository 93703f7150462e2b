namespace form;

/// <summary>The places of EventYearCall, which every school year clears. Saved: the numbers stay.</summary>
public static class YearFlag
{
    public const int TransferRefused = 19;
}
