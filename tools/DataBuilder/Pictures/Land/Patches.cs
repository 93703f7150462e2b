using DataBuilder.Kit;
using form;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>Patches of other ground, a cell at a time. A piece is made for the corners that its patch reaches; its rim depends
/// only on those and on the place, so pieces join on all sides.</summary>
public static class Patches
{
    private const int Block = 2 * Grid.CellUnits;

    /// <summary>The colour at a place of the block that lies so deep in the patch: 0 on its rim, 1 and more in its core.
    /// </summary>
    private delegate Colour Cover(int a, int b, double depth);

    public static void Draw(Canvas sheet, Season season)
    {
        for (int kind = DressingSheet.LushPatch; kind < DressingSheet.PatchKinds; kind++)
        {
            bool isSmooth = season == Season.Winter
                || kind is DressingSheet.DeepWater or DressingSheet.Sand or DressingSheet.Swaths;
            Draw(sheet, kind, season == Season.Winter ? UnderSnow(kind) : Open(kind, season), isSmooth ? 0.03 : 0.2);
        }
    }

    private static Cover Open(int kind, Season season) => (kind, season) switch
    {
        (DressingSheet.LushPatch, Season.Autumn) => Leafy(Hay0, Hay0),
        (DressingSheet.LushPatch, _) => Grass(Grass1, Grass0.WithAlpha(190), Leaf3),
        (DressingSheet.PalePatch, Season.Autumn) => Leafy(Hay1, Hay2),
        (DressingSheet.PalePatch, _) => Grass(Grass2, Grass3.WithAlpha(190), Leaf4),
        (DressingSheet.DryGrass, Season.Autumn) => Grass(Hay1, Hay2, Honey),
        (DressingSheet.DryGrass, _) => Grass(Hay0, Hay1, Hay2),
        (DressingSheet.Moss or DressingSheet.Clover, Season.Autumn) => Leafy(Hay0, Hay1),
        (DressingSheet.Moss, _) => Grass(Grass0, Leaf2, Grass1),
        (DressingSheet.FieldFlowers, _) => Carpet(Petals.OfField(season), season),
        (DressingSheet.ParkFlowers, _) => Carpet(Petals.OfPark(season), season),
        (DressingSheet.BorderFlowers, _) => Carpet(Petals.OfBorder(season), season),
        (DressingSheet.Swaths, _) => Swaths(Hay1, Straw, Honey, Loam1),
        (DressingSheet.GardenWalk, _) => SteppingStones(Stone3, Crag3, Crag1, Turf),
        (DressingSheet.BrookBed, _) => BrookBed(Grass0, Hay1, Hay2.WithAlpha(110).Over(Crag3), Stone3),
        (DressingSheet.DeepWater, _) => (_, _, depth) => depth > 1 ? Lake0 : Water1,
        (DressingSheet.Sand, _) => (a, b, depth) => depth < 0.25 ? Hay1 : Sand(a, b),
        (DressingSheet.Scree, _) => (a, b, depth) => depth < 0.3 ? Hay0
            : Ruffle(a, b, 3, 5) > depth * 0.45 - 0.3 ? Pebble(a, b, Stone3, Leaf2, Hay0) : Pebble(a, b, Stone3, Crag1, Crag3),
        _ => (a, b, depth) => depth < 0.7 || Spot(a, b, 2, 23) == 0 ? Grass1 : Grass0,
    };

    private static Cover UnderSnow(int kind) => kind switch
    {
        DressingSheet.DeepWater => (_, _, depth) => Blue2.WithAlpha(depth > 1 ? 130 : 60),
        DressingSheet.Swaths => Swaths(Snow1, Frost1, White, Frost0),
        DressingSheet.GardenWalk => SteppingStones(White, Frost1, Frost2, Frost0),
        DressingSheet.BrookBed => BrookBed(White, Snow0, Frost0, White),
        DressingSheet.Scree => (a, b, depth) => depth < 0.5 ? Frost0 : Pebble(a, b, White, Crag1, Frost0),
        DressingSheet.LushPatch or DressingSheet.Moss => (_, _, depth) => Frost0.WithAlpha(depth > 1 ? 255 : 110),
        _ => (_, _, depth) => depth > 1 ? White.WithAlpha(215) : Frost1,
    };

    public static Colour Sand(int a, int b) => Spot(a, b, 1, 46) switch { 0 => Soil3, 1 => Paper, _ => Dune };

    /// <summary>Two tones, with a few blades of a third.</summary>
    private static Cover Grass(Colour rim, Colour core, Colour blade) => (a, b, depth) =>
        Spot(a, b, 1, 70) == 0 ? blade : depth > 1 ? core : rim;

    /// <summary>The leaves between clumps of flowers, deepest in the middle, with a stray head here and there.</summary>
    private static Cover Carpet(Petals petals, Season season) => (a, b, depth) =>
    {
        bool IsHead(int up) => Spot(a - up, b - up, 1, 100) < 3 * Math.Min(depth, 1);
        return IsHead(0) ? petals.Base : IsHead(1) ? Turf : depth < 0.45 ? Grass1 : depth < 1.1 || season == Season.Autumn ? Grass0
            : Leaf2;
    };

    /// <summary>A mown meadow with its hay raked into lumpy rows along A.</summary>
    private static Cover Swaths(Colour stubble, Colour hay, Colour light, Colour shade) => (a, b, depth) =>
    {
        int aside = b % 15 - 7;
        double half = Math.Min(3.4 + 2 * Ruffle(a, b, 2, 5), (depth - 0.45) * 12);
        if (Math.Abs(aside) > half)
            return aside > 0 && aside < half + 2 && half > 0 ? shade : depth > 0.3 && Spot(a, b, 1, 14) == 0 ? hay : stubble;
        return Spot(a, b, 1, 9) == 0 ? shade : aside < 0 == (Spot(a, b, 1, 4) > 0) ? light : hay;
    };

    /// <summary>Flat stones, two to a cell, along the lines between the corners that the walk reaches.</summary>
    private static Cover SteppingStones(Colour light, Colour stone, Colour side, Colour shade) => (a, b, depth) =>
    {
        const int Pace = Grid.CellUnits / 2;
        int stepA = (a + Pace / 2) / Pace, stepB = (b + Pace / 2) / Pace;
        if (depth < 0.72 || stepA % 2 == 1 && stepB % 2 == 1)
            return Colour.None;
        double radius = (stepA + stepB) % 2 == 0 ? 5.4 : 4.4;
        bool IsStone(int up) => double.Hypot(a - up - stepA * Pace + 1, b - up - stepB * Pace + 1) < radius;
        return IsStone(0) ? IsStone(2) ? stone : light : IsStone(1) ? side : IsStone(2) || IsStone(-1) ? shade : Colour.None;
    };

    /// <summary>A dry bed of pebbles between low banks.</summary>
    private static Cover BrookBed(Colour lip, Colour bank, Colour bed, Colour pebble) => (a, b, depth) =>
        (depth + 0.3 * Ruffle(a, b, 6, 3)) switch
        {
            < 0.2 => Colour.None,
            < 0.5 => lip,
            < 0.85 => Spot(a, b, 1, 14) == 0 ? pebble : bank,
            _ => Pebble(a, b, pebble, Crag2, bed),
        };

    /// <summary>Faded grass with fallen leaves on it.</summary>
    private static Cover Leafy(Colour rim, Colour core) => (a, b, depth) => depth < 1 ? rim
        : Spot(a, b, 2, 60) switch { 0 => Wood4, 1 => Straw, 2 => Skin1, _ => core };

    private static Colour Pebble(int a, int b, Colour light, Colour shade, Colour ground) =>
        Spot(a, b, 1, 9) == 0 ? light : Spot(a - 1, b - 1, 1, 9) == 0 ? shade : ground;

    /// <summary>A number for each square of a size, that is the same on all cells of one colour of the chessboard.</summary>
    private static int Spot(int a, int b, int size, int range)
    {
        int turn = (b + Block) / Grid.CellUnits * Grid.CellUnits;
        return Scatter.At((a + Block + turn) % Block / size, (b + Block) % Grid.CellUnits / size, 7, range);
    }

    private static double Ruffle(int a, int b, int seed, int size) => 0.7 * (Scatter.Soft(a, b, seed, size, Block)
        + Scatter.Soft(a + Grid.CellUnits, b + Grid.CellUnits, seed, size, Block));

    private static void Draw(Canvas sheet, int kind, Cover cover, double roughness)
    {
        for (int row = 0; row < DressingSheet.PatchRows; row++)
        {
            for (int corners = 1; corners <= DressingSheet.AllCorners; corners++)
            {
                (int x, int y) = DressingSheet.Patch(kind, corners, row, 0);
                int reached = corners, start = row * Grid.CellUnits;
                new Grid(sheet, x, y).Cells(1, 1, Surface.Of((a, b) =>
                {
                    double ragged = kind == DressingSheet.GardenWalk ? 0 : 0.16 * Ruffle(start + a, b, kind, 15)
                        + 0.1 * Ruffle(start + a, b, kind + 5, 5) + roughness * Ruffle(start + a, b, kind + 9, 2);
                    double reach = Reach(reached, a, b) + double.Clamp(ragged, -0.19, 0.38);
                    return reach > 0.42 ? cover(start + a, b, (reach - 0.42) / 0.38) : Colour.None;
                }));
            }
        }
    }

    /// <summary>1 at the corners that the patch reaches, 0 at the others.</summary>
    private static double Reach(int corners, int a, int b)
    {
        double Side(int from, int to) =>
            double.Lerp((corners & from) == 0 ? 0 : 1, (corners & to) == 0 ? 0 : 1, (a + 0.5) / Grid.CellUnits);
        return double.Lerp(Side(DressingSheet.Top, DressingSheet.Right), Side(DressingSheet.Left, DressingSheet.Bottom),
            (b + 0.5) / Grid.CellUnits);
    }
}
