/*
 * Paints the same small landscape from two sets of sheets, one green and one snowy. Both screen
 * methods only pick sheets and hand them to Draw, which walks the corner levels cell by cell from
 * back to front and looks up the slope picture that fits each cell. Two path pieces come last,
 * over the finished ramps.
 */
namespace DataBuilder.Pictures.Screens;

using System;
using System.Linq;
using DataBuilder.Kit;
using DataBuilder.Pictures.Land;

/// <summary>A plateau, a hollow and a single hill: all slopes, so that a gap between them would show the sky.</summary>
public static class Hills
{
    /// <summary>Levels of the corners between the cells.</summary>
    private static readonly string[] _levels =
    [
        "0000000000",
        "0000000000",
        "0111100000",
        "0111100100",
        "0111100000",
        "0111100110",
        "0000001110",
        "0001101110",
        "0011100000",
        "0000000000",
    ];

    [Screen("hills")]
    internal static Canvas Green(SheetBook sheets) =>
        Draw(sheets["map", 7], sheets["season", 0], sheets["map", 8]);

    [Screen("hills-winter")]
    internal static Canvas Snowy(SheetBook sheets) =>
        Draw(sheets["map", 12], sheets["season", 3], sheets["map", 13]);

    private static Canvas Draw(Canvas slopes, Canvas plants, Canvas paths)
    {
        var screen = new Canvas(560, 290).Fill(Colour.Rgb(106, 221, 246));
        for (var y = 0; y < _levels.Length - 1; y++)
        {
            for (var x = 0; x < _levels.Length - 1; x++)
            {
                var (top, right, bottom, left) = (Level(x, y), Level(x + 1, y), Level(x + 1, y + 1), Level(x, y + 1));
                var lowest = Math.Min(Math.Min(top, right), Math.Min(bottom, left));
                var (screenX, screenY) = (250 + 30 * (x - y), 15 + 15 * (x + y) - SlopedCell.Level * lowest);
                // Only the height above the lowest corner counts. Cell (0, 1) has the corners 0,
                // 0, 1, 0, so just its bottom is raised, and it lands at 220, 30.
                var cell = new SlopedCell(top > lowest, right > lowest, bottom > lowest, left > lowest);
                var shape = Slopes.Shapes.FirstOrDefault(shape => shape.Cell == cell);
                // Without a match FirstOrDefault leaves Cell null, and the cell gets the plain
                // ground.
                if (shape.Cell is null)
                    screen.Draw(plants.Part(60, 0, 60, 29), screenX, screenY);
                else
                    screen.Draw(slopes.Part(shape.X, shape.Y, 60, shape.Height), screenX, screenY - shape.CellY);
            }
        }

        screen.Draw(paths.Part(180, 0, 60, 45), 250 + 30 * (2 - 5), 15 + 15 * (2 + 5) - 16);
        return screen.Draw(paths.Part(180, 45, 60, 45), 250 + 30 * (4 - 3), 15 + 15 * (4 + 3) - 16);
    }

    /// <summary>
    /// Row before column. The loops read x + 1 and y + 1, so each row needs as many digits as there
    /// are rows.
    /// </summary>
    private static int Level(int x, int y) => _levels[y][x] - '0';
}
