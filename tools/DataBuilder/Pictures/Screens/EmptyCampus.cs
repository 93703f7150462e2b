/*
 * Draws one fixed campus map in four seasons, each as a screen of the same size. The season
 * methods only pass their season to a common method, which picks the sheets, covers every cell
 * with ground and then sets plants, the marked cell and building stages on top, from the back to
 * the front. Its local functions share the canvas and the sheets, and they read the map through a
 * lookup that also answers for cells beyond the edge.
 */
namespace DataBuilder.Pictures.Screens;

using System;
using DataBuilder.Kit;
using DataBuilder.Pictures.Land;

/// <summary>A wide window on a campus, on the day before the school opens: every kind of ground, all plants and a building
/// site.</summary>
public static class EmptyCampus
{
    private const int _width = 480;
    private const int _height = 330;

    /// <summary>One letter a cell; x runs to the right, y down. G lawn, W pond, P footpath, S stone path, C corridor,
    /// K panels, f forest, c cherry, t tree, q curious tree, b flower bed, m marked, 1 to 3 stages of building.</summary>
    private static readonly string[] _map =
    [
        "..f.t..ff.....",
        ".f.c..t..f....",
        "PPPPPPPPPPPPPP",
        "..t.b..ScP....",
        "..GGG..S.Pc...",
        ".cGGG.bSCCCC..",
        "..GGGt.SKKKK..",
        "fWW.c..S1.3m..",
        "fWWW..bS.2....",
        ".WWW.q.S..c...",
        "t....c.SGG....",
        "..t..t.PGG.t..",
        "..ff.....tf...",
        "..............",
    ];

    [Screen("campus")]
    internal static Canvas Spring(SheetBook sheets) => Draw(sheets, Season.Spring);

    [Screen("campus-summer")]
    internal static Canvas Summer(SheetBook sheets) => Draw(sheets, Season.Summer);

    [Screen("campus-autumn")]
    internal static Canvas Autumn(SheetBook sheets) => Draw(sheets, Season.Autumn);

    [Screen("campus-winter")]
    internal static Canvas Winter(SheetBook sheets) => Draw(sheets, Season.Winter);

    private static Canvas Draw(SheetBook sheets, Season season)
    {
        var screen = new Canvas(_width, _height).Fill(Colour.Rgb(106, 221, 246));
        // The season's number serves as the sheet number here and, plus one, for the lawn, so the
        // order of the enum must match the order of the sheets. Pond and paths only tell winter
        // from the rest.
        var plants = sheets["season", (int)season];
        var lawn = sheets["map", 1 + (int)season];
        var pond = sheets["map", season == Season.Winter ? 11 : 6];
        var floors = sheets["map", 5];
        var paths = sheets["map", season == Season.Winter ? 13 : 8];
        var site = sheets["other", 7];
        // All ground goes down before anything that stands, or a later tile would cover the top of
        // a tree that reaches into the cells behind it.
        for (var y = 0; y < _map.Length; y++)
        {
            for (var x = 0; x < _map.Length; x++)
                Put(x, y, Ground(x, y));
        }

        // Cells with the same x + y lie on one screen row, so going up by this sum lets nearer
        // things cover farther ones. The last sum, 27, has no cells.
        for (var sum = 0; sum < 2 * _map.Length; sum++)
        {
            // These bounds keep y = sum - x within the map: for sum 15, x runs from 2 to 13 and y
            // from 13 to 2.
            for (var x = Math.Max(0, sum - _map.Length + 1); x <= sum && x < _map.Length; x++)
            {
                if (Standing(x, sum - x) is { } picture)
                    Put(x, sum - x, picture);
            }
        }

        return screen;

        // Pictures are aligned by their lowest row, so a tree 46 high rises 17 pixels above a tile
        // of 29. The left edge is not centred, which works because each part cut below is 60 wide.
        void Put(int x, int y, Canvas picture) =>
            screen.Draw(picture, 210 + 30 * (x - y), -50 + 15 * (x + y) + Grid.CellHeight - picture.Height);

        Canvas Tile(Canvas sheet, char kind, int x, int y)
        {
            // Cell (2, 4) has lawn only to its right and below, so it gets PlusX and PlusY.
            var joins = (At(x - 1, y) == kind ? Joins.MinusX : 0) | (At(x + 1, y) == kind ? Joins.PlusX : 0)
                | (At(x, y - 1) == kind ? Joins.MinusY : 0) | (At(x, y + 1) == kind ? Joins.PlusY : 0);
            // The place in Tiles.Order is the place on the sheet, four tiles to a row: index 6 is
            // cut at (120, 29).
            var tile = Array.IndexOf(Tiles.Order, joins);
            return sheet.Part(tile % 4 * 60, tile / 4 * 29, 60, 29);
        }

        // Plants and building stages have no case here and so get free land beneath them. Its look
        // comes from the cell's position, so it is the same on every run: cell (0, 0) gives 0 and
        // cell (0, 1) gives 5, the two rarer looks.
        Canvas Ground(int x, int y) => At(x, y) switch
        {
            'G' => Tile(lawn, 'G', x, y),
            'W' => Tile(pond, 'W', x, y),
            'P' => At(x - 1, y) == 'P' || At(x + 1, y) == 'P' ? paths.Part(60, 0, 60, 29) : paths.Part(0, 0, 60, 29),
            'S' => floors.Part(0, 116, 60, 29),
            'C' => floors.Part(0, x % 2 == 1 ? 29 : y % 2 == 1 ? 58 : 87, 60, 29),
            'K' => floors.Part(60, x % 2 == 1 ? 29 : y % 2 == 1 ? 58 : 87, 60, 29),
            _ => plants.Part(60, ((x * 7 + y * 5) % 11) switch { 0 => 29, 5 => 58, _ => 0 }, 60, 29),
        };

        Canvas? Standing(int x, int y) => At(x, y) switch
        {
            'f' => plants.Part(0, 0, 60, 46),
            'c' => plants.Part(0, 46, 60, 48),
            't' => plants.Part(0, 94, 60, 46),
            'q' => plants.Part(0, 140, 60, 46),
            'b' => plants.Part(60, 87, 60, 31),
            'm' => floors.Part(60, 0, 60, 29),
            '1' => site.Part(0, 0, 60, 41),
            '2' => site.Part(0, 41, 60, 47),
            '3' => site.Part(0, 88, 60, 55),
            _ => null,
        };
    }

    /// <summary>
    /// Beyond the edge every cell reads as free land, so tiles on the border do not join outwards.
    /// </summary>
    private static char At(int x, int y) => y >= 0 && y < _map.Length && x >= 0 && x < _map[y].Length ? _map[y][x] : '.';
}
