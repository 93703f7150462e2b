namespace form;

/// <summary>Which tile joins a cell to the equal cells around it. Saved games and layouts hold the numbers, so they
/// stay.</summary>
internal static class SurfaceTiles
{
    /// <summary>Sides by which a cell joins its neighbours, as bits; west is -x, north is -y.</summary>
    public const int West = 1, East = 2, North = 4, South = 8;

    // By the joined sides; -1 keeps the tile:                 none  W  E WE  N  NW NE NWE  S SW SE SWE NS NSW NSE all
    public static ReadOnlySpan<sbyte> Road => [-1, 5, 5, 5, 4, 9, 6, 15, 4, 7, 8, 12, 4, 14, 13, 10];
    public static ReadOnlySpan<sbyte> Paved => [-1, 1, 1, 1, 0, 12, 4, 13, 0, 5, 6, 8, 0, 10, 9, 2];
    public static ReadOnlySpan<sbyte> Pond => [1, 5, 4, 3, 7, 11, 9, 14, 6, 8, 10, 13, 2, 15, 12, 0];
}
