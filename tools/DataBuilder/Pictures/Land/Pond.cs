using DataBuilder.Kit;
using form;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>Ponds, open and frozen: shallow water with a natural bank on every side that does not join. The far banks show their
/// earth, the near ones only grass and sand.</summary>
public static class Pond
{
    /// <summary>Radius of the corner between two banks.</summary>
    private const int Round = 15;

    private sealed record Look(Colour Grass, Colour Lip, Colour Earth, Colour Sand, Colour Foam, Colour Shadow, Colour Water);

    private static readonly Look
        Open = new(Leaf3, Leaf2, Soil1, Soil3, Water3, Water1, Lake1),
        Frozen = new(Snow1, White, Stone1, Snow0, White, Snow0, Water3);

    [Sheet("map", 6, 11)]
    internal static void Draw(Canvas sheet, int number)
    {
        Look look = number == 6 ? Open : Frozen;
        Tiles.Draw(sheet, (joins, a, b) => ColourAt(look, (a, b) => Depth(joins, a, b), a, b));

        // A pond of one cell is also the picture in the build menu.
        Canvas lily = Pattern.Draw("...pp....\n.llpPll..\nlLLLLlll.\nlLLl.llg.\n.ggggg...",
            "l=leaf2 L=leaf3 g=leaf1 p=pink2 P=white");
        sheet.Draw(Pattern.Draw("..www......\nww...ww....\n........www", "w=white"), 79, 14);
        if (look == Open)
            sheet.Draw(lily, 92, 12);

        // Where only the diagonal cell is land, a speck of its bank shows at the corner.
        string key = $"l={Name(look.Lip)} e={Name(look.Earth)} s={Name(look.Sand)} f={Name(look.Foam)}";
        Canvas side = Pattern.Draw("..fssl\nffseel\n..ffss", key);
        sheet.Draw(side, 0, 116).Draw(side.Mirrored(), 6, 116).Draw(Pattern.Draw("..ffff..\nffssssff\n..slls..", key), 0, 119)
            .Draw(Pattern.Draw("..elle..\nseeeeees\n.ssssss.", key), 0, 122);
    }

    /// <summary>Laid over the banks of a lake: sand, wet sand, a line of foam and clear shallows.</summary>
    public static void DrawBeaches(Canvas sheet, Season season)
    {
        (int x, int y) = DressingSheet.Beaches;
        bool isFrozen = season == Season.Winter;
        Tiles.Draw(sheet.Part(x, y, 4 * Grid.CellWidth, 4 * Grid.CellHeight), (joins, a, b) =>
            Beach(Depth(joins, a, b), a, b, isFrozen));
    }

    private static Colour Beach(double depth, int a, int b, bool isFrozen) => depth switch
    {
        < 0.5 => isFrozen ? White : Patches.Sand(a, b),
        < 3 => isFrozen ? Snow0 : Soil3,
        < 4.6 => White,
        < 8 => isFrozen ? Frost1 : Water2,
        < 10 => isFrozen ? Colour.None : Water2.WithAlpha(110),
        _ => Colour.None,
    };

    /// <summary>Laid over straight banks: a tongue of land with a stone, so that a long pond has bays.</summary>
    public static void DrawSpits(Canvas sheet, Season season)
    {
        Look look = (season == Season.Winter ? Frozen : Open) with { Water = Colour.None };
        Joins[] banks = [Joins.MinusX, Joins.MinusY, Joins.PlusX, Joins.PlusY];
        for (int side = 0; side < banks.Length; side++)
        {
            (int x, int y) = DressingSheet.Spit(side, isSand: false);
            (int towardsX, int towardsY) = DressingSheet.Sides[side];
            Joins joins = Joins.All & ~banks[side];
            var grid = new Grid(sheet, x, y);
            grid.Cells(1, 1, Surface.Of((a, b) => ColourAt(look, Shore, a, b)));
            (int stoneX, int stoneY) = grid.At(15 + 8 * towardsX, 15 + 8 * towardsY);
            sheet.Draw(Rocks.Boulder(7, 5, side, season), stoneX - 4, stoneY - 4);
            (x, y) = DressingSheet.Spit(side, isSand: true);
            new Grid(sheet, x, y).Cells(1, 1,
                Surface.Of((a, b) => Beach((Shore(a, b) + Depth(joins, a, b)) / 2, a, b, season == Season.Winter)));

            double Shore(int a, int b) =>
                Depth(joins, a, b) - 12 * Math.Pow(Math.Sin(Math.PI * (towardsX != 0 ? b : a) / (Grid.CellUnits - 1)), 2);
        }
    }

    private static Colour ColourAt(Look look, Func<int, int, double> depthAt, int a, int b)
    {
        double depth = depthAt(a, b);
        bool isFar = depthAt(a + 1, b + 1) > depth;
        return depth switch
        {
            < -1.2 => look.Grass,
            < 0.6 => Scatter.At(a, b, 2, 4) == 0 ? look.Grass : look.Lip,
            < 2.8 when isFar => look.Earth,
            < 4.2 when isFar => look.Sand,
            < 6 when isFar => look.Shadow,
            < 2.6 => Scatter.At(a, b, 3, 9) == 0 ? Stone2 : look.Sand,
            < 4 => Scatter.At(a / 4, b / 4, 4, 4) == 0 ? look.Water : look.Foam,
            _ => look.Water,
        };
    }

    /// <summary>Units from the shore into the water. The shore bulges between the corners of the cell, where it has to meet that
    /// of the next one.</summary>
    private static double Depth(Joins joins, int a, int b)
    {
        const int Last = Grid.CellUnits - 1;
        double across = Math.Min(From(Joins.MinusX, a, b), From(Joins.PlusX, Last - a, b));
        double down = Math.Min(From(Joins.MinusY, b, a), From(Joins.PlusY, Last - b, a));
        return across < Round && down < Round ? Round - double.Hypot(Round - across, Round - down) : Math.Min(across, down);

        double From(Joins side, int distance, int along)
        {
            double bulge = Math.Sin(Math.PI * along / Last);
            return joins.HasFlag(side) ? Grid.CellUnits
                : distance - bulge * bulge * (1.8 + 1.6 * Math.Sin(along / 3.6 + (int)side + (int)joins));
        }
    }
}
