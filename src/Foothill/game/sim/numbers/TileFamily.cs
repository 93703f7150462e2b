namespace form;

/// <summary>What covers a walkable cell: its tile (MapData) divided by <see cref="Size"/>. Saved: the numbers stay.</summary>
public static class TileFamily
{
    public const int Road           = 0;
    public const int Seasonal       = 1;  // comes with a map; no tool lays or removes it
    public const int OutdoorPath    = 2;
    public const int Footpath       = 3;
    public const int WoodenCorridor = 5;
    public const int Lawn           = 6;
    public const int PanelCorridor  = 7;

    /// <summary>Tiles of one family.</summary>
    public const int Size = 20;
}
