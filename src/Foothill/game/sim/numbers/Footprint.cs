namespace form;

/// <summary>The cells that a facility covers (KentikuKatati). Its anchor is the one with the largest x and y.</summary>
public static class Footprint
{
    public const int Single = 0;
    public const int AlongX = 1;  // the anchor and the cell at x - 1
    public const int AlongY = 2;  // the anchor and the cell at y - 1
    public const int Square = 3;  // two by two
}
