using static form.GameForm;

namespace form;

/// <summary>Cells of the campus map. A cell's sides are named by the map's axes: on screen +x (east) runs to the lower right and
/// +y (south) to the lower left.</summary>
internal static class Cells
{
    /// <summary>The side of a cell in the units of HumanX and HumanY.</summary>
    public const int Units = 600;

    /// <summary>MapTakasa is the height level times this, plus the slope code.</summary>
    public const int LevelSize = 20;

    /// <summary>Slope codes above it are corners, which nobody walks on.</summary>
    public const int LastRamp = 4;

    /// <summary>Pixels that a step along an axis moves across and down the screen, and that a height level lifts.</summary>
    public const int StepAcross = 30, StepDown = 15, LevelHeight = 15;

    /// <summary>The cells of each <see cref="Footprint"/>, counted from its anchor, which comes first.</summary>
    public static readonly (int X, int Y)[][] Footprints =
        [[(0, 0)], [(0, 0), (-1, 0)], [(0, 0), (0, -1)], [(0, 0), (-1, 0), (0, -1), (-1, -1)]];

    /// <summary>Whether the cell belongs to the ground that can be built on. Around it runs a rim of two cells, which only
    /// carries on the water and slopes beside it.</summary>
    public static bool IsPlayable(int x, int y) => x >= 2 && y >= 2 && x < MapMaxX - 2 && y < MapMaxY - 2;

    /// <summary>Whether the arrays of the map have a place for the cell.</summary>
    public static bool IsStored(int x, int y) => (uint)x < (uint)MapIndex.Length && (uint)y < (uint)MapIndex.Length;

    /// <summary>Safe for any cell: what lies beyond the map is free ground.</summary>
    public static bool IsWalkable(int x, int y) => IsStored(x, y) && MapIndex[x][y] == Ground.Walkable;

    /// <summary>The slot of the facility that covers the cell, -1 when none does. Safe for any cell.</summary>
    public static int FacilityAt(int x, int y) => IsStored(x, y) && MapIndex[x][y] == Ground.Facility ? MapData[x][y] : -1;

    /// <summary>The <see cref="FacilityId"/> of what stands on the cell, -1 when nothing does. Safe for any cell.</summary>
    public static int TypeAt(int x, int y) => FacilityAt(x, y) is var slot and >= 0 ? Facilities.IdOf(slot) : -1;

    /// <summary>The <see cref="TileFamily"/> of the cell's tile.</summary>
    public static int Family(int x, int y) => MapData[x][y] / TileFamily.Size;

    public static int SlopeCode(int x, int y) => MapTakasa[x][y] % LevelSize;

    public static int HeightLevel(int x, int y) => MapTakasa[x][y] / LevelSize;

    /// <summary>The left edge of the cell's tile in map pixels.</summary>
    public static int PixelX(int x, int y) => StepAcross * (x - y);

    /// <summary>The top of the cell's tile in map pixels, as if the cell lay on level 0.</summary>
    public static int FlatPixelY(int x, int y) => StepDown * (x + y);

    /// <summary>The top of the cell's tile in map pixels, lifted by its height level.</summary>
    public static int PixelY(int x, int y) => FlatPixelY(x, y) - LevelHeight * HeightLevel(x, y);

    /// <summary>The middle of a column or row in the units of HumanX and HumanY.</summary>
    public static int Centre(int cell) => cell * Units + Units / 2;

    public static void SetCell(int x, int y, int ground, int data)
    {
        MapIndex[x][y] = (sbyte)ground;
        MapData[x][y] = (short)data;
    }
}
