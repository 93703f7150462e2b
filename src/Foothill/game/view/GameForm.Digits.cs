namespace form;

/// <summary>Money and points in the small digit pictures of the main sheet.</summary>
public partial class GameForm
{
    public static int DrawYen(Graphics g, int x, int y, int TYen, int TKigou, int TMode) =>
        DrawYen(g, x, y, TYen, TKigou, TMode, YenColour.BySign);

    /// <summary>Draws an amount with its marks (<see cref="YenMarks"/>), aligned to x (<see cref="YenAlign"/>), in a colour
    /// (<see cref="YenColour"/>). Answers the width of marks and digits, without the currency mark that follows the digits
    /// outside Japanese; -1 for the one amount that has no absolute value.</summary>
    public static int DrawYen(Graphics g, int x, int y, int TYen, int TKigou, int TMode, int TColor) =>
        TYen == int.MinValue ? -1 : MoneyDigits.Draw(g, x, y, TYen, TKigou, TMode, TColor);
}

/// <summary>The marks beside an amount.</summary>
public static class YenMarks
{
    public const int None = 0, Currency = 1, Sign = 2, Both = 3;
}

/// <summary>Where an amount lies to its x.</summary>
public static class YenAlign
{
    public const int Left = 0, Right = 1, Centre = -1;
}

/// <summary>The colour of an amount's digits. Amounts below zero are always red.</summary>
public static class YenColour
{
    public const int BySign = 0, Highlight = 1, SecondHighlight = 2, Negative = 3;
}
