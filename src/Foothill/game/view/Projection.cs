using static form.GameForm;

namespace form;

/// <summary>Where cells lie in map pixels. A cell is a diamond in a box of 60 x 29; a step in x moves the box by (30, 15), a step
/// in y by (-30, 15), and each level of height lifts it by 15.</summary>
internal static class Projection
{
    public const int TileWidth = 60, TileHeight = 29;

    private const int HighestLevel = 3;

    /// <summary>The top-left corner of any cell's box. Beyond the playable ground nothing is raised.</summary>
    public static (int X, int Y) Corner(int x, int y) =>
        (Cells.PixelX(x, y), Cells.IsPlayable(x, y) ? Cells.PixelY(x, y) : Cells.FlatPixelY(x, y));

    /// <summary>The middle of a cell's diamond.</summary>
    public static (int X, int Y) Middle(int x, int y)
    {
        (int left, int top) = Corner(x, y);
        return (left + Cells.StepAcross, top + Cells.StepDown);
    }

    /// <summary>That corner as the camera sees it.</summary>
    public static (int X, int Y) InView(int x, int y)
    {
        (int left, int top) = Corner(x, y);
        return (left - CameraX, top - CameraY);
    }

    /// <summary>The cell that is drawn at a map pixel; it may lie off the map. Raised ground hides what lies behind it, so the
    /// search begins with the cells that would have to be raised most to show there.</summary>
    public static (int X, int Y) CellAt(int mapX, int mapY)
    {
        for (int level = HighestLevel; ; level--)
        {
            (int x, int y) = FlatCellAt(mapX, mapY + Cells.LevelHeight * level);
            int found = Cells.IsPlayable(x, y) ? Cells.HeightLevel(x, y) : 0;
            if (found == level)
                return (x, y);
            // The slope before a cell that lies higher still.
            if (found > level)
                return FlatCellAt(mapX, mapY + Cells.LevelHeight * (level + 1));
        }
    }

    /// <summary>The map's size keeps the dividends above zero, where division would round the other way.</summary>
    private static (int X, int Y) FlatCellAt(int mapX, int mapY) => (
        (mapY + mapX / 2 + Cells.StepDown * (MapMaxX - 1)) / Cells.StepAcross - MapMaxX / 2,
        (mapY - mapX / 2 + Cells.StepDown * (MapMaxY + 1)) / Cells.StepAcross - MapMaxY / 2);
}
