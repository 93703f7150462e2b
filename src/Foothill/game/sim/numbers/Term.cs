namespace form;

/// <summary>The terms and the breaks of the school year (GakuenSeason). Saved: the numbers stay.</summary>
public static class Term
{
    public const int First       = 0;
    public const int Second      = 1;
    public const int Third       = 2;
    public const int SpringBreak = 10;
    public const int SummerBreak = 11;
    public const int WinterBreak = 12;

    public static bool IsBreak(int term) => term >= SpringBreak;
}
