using static form.GameForm;

namespace form;

/// <summary>Where cells lie in map pixels. A cell is a diamond in a box of 60 x 29; a step in x moves the box by (30, 15), a step
/// in y by (-30, 15), and each level of height lifts it by 15.</summary>
internal static class Projection
{
    public const int TileWidth = 60, TileHeight = 29;

    /// <summary>The top-left corner of any cell's box. Beyond the playable ground nothing is raised.</summary>
    public static (int X, int Y) Corner(int x, int y) =>
        (Cells.PixelX(x, y), Cells.IsPlayable(x, y) ? Cells.PixelY(x, y) : Cells.FlatPixelY(x, y));

    /// <summary>That corner as the camera sees it.</summary>
    public static (int X, int Y) InView(int x, int y)
    {
        var (left, top) = Corner(x, y);
        return (left - CameraX, top - CameraY);
    }

    /// <summary>The cell that is drawn at a map pixel; it may lie off the map. Raised ground is allowed for once, by the height
    /// of the cell that would lie there on flat land.</summary>
    public static (int X, int Y) CellAt(int mapX, int mapY)
    {
        int x = Column(0), y = Row(0);
        if (!Cells.IsPlayable(x, y))
            return (x, y);
        x = Column(Cells.HeightLevel(x, y));
        return (x, Row(Cells.HeightLevel(x, y)));

        // The map's size keeps the dividends above zero, where division would round the other way.
        int Column(int level) => (mapY + mapX / 2 + Cells.StepDown * (level + MapMaxX - 1)) / Cells.StepAcross - MapMaxX / 2;
        int Row(int level) => (mapY - mapX / 2 + Cells.StepDown * (level + MapMaxY + 1)) / Cells.StepAcross - MapMaxY / 2;
    }
}
