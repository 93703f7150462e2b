using static form.GameForm;

namespace form;

/// <summary>Where cells lie in map pixels. A cell is a diamond in a box of 60 x 29; a step in x moves the box by (30, 15), a step
/// in y by (-30, 15), and each level of height lifts it by 15.</summary>
internal static class Projection
{
    public const int TileWidth = 60, TileHeight = 29;
    public const int HalfWidth = 30, HalfHeight = 15, LevelHeight = 15;

    /// <summary>The top-left corner of a cell's box at a level.</summary>
    public static (int X, int Y) Corner(int x, int y, int level) =>
        ((x - y) * HalfWidth, (x + y) * HalfHeight - level * LevelHeight);

    /// <summary>The same at the cell's own level. Beyond the playable ground nothing is raised.</summary>
    public static (int X, int Y) Corner(int x, int y) => Corner(x, y, Cells.IsPlayable(x, y) ? Cells.HeightLevel(x, y) : 0);

    /// <summary>That corner as the camera sees it.</summary>
    public static (int X, int Y) InView(int x, int y)
    {
        var (left, top) = Corner(x, y);
        return (left - CameraX, top - CameraY);
    }

    /// <summary>The cell that is drawn at a map pixel; it may lie off the map. Raised ground is allowed for once, by the height of
    /// the cell that would lie there on flat land.</summary>
    public static (int X, int Y) CellAt(int mapX, int mapY)
    {
        int x = Column(0), y = Row(0);
        if (!Cells.IsPlayable(x, y))
            return (x, y);
        x = Column(Cells.HeightLevel(x, y));
        return (x, Row(Cells.HeightLevel(x, y)));

        // The map's size keeps the dividends above zero, where division would round the other way.
        int Column(int level) => (mapY + mapX / 2 + HalfHeight * (level + MapMaxX - 1)) / HalfWidth - MapMaxX / 2;
        int Row(int level) => (mapY - mapX / 2 + HalfHeight * (level + MapMaxY + 1)) / HalfWidth - MapMaxY / 2;
    }
}
