namespace form;

/// <summary>What occupies a cell of the map (MapIndex). Saved: the numbers stay.</summary>
public static class Ground
{
    public const sbyte Free     = 0;
    public const sbyte Walkable = 1;  // any path, corridor or lawn
    public const sbyte Water    = 2;
    public const sbyte Facility = 3;  // MapData is its slot

    /// <summary>MapData of free ground as building leaves it.</summary>
    public const short Plain = 1;
}
