namespace DataBuilder.Pictures.Land;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Lawn in four seasons: mowing stripes of neighbouring tones within a clipped rim, or a quilt of snow.</summary>
public static class Lawn
{
    /// <summary>Two stripes a cell, so that they go on in the next one.</summary>
    private const int _stripe = Grid.CellUnits / 2;

    private sealed record Look(Colour Light, Colour Dark, Colour Rim, Colour Edge);

    [Sheet("map", 1, 2, 3, 4)]
    internal static void Draw(Canvas sheet, int number)
    {
        var look = (Season)(number - 1) switch
        {
            Season.Spring => new Look(Grass1, Grass0, Turf, Grass3),
            Season.Summer => new Look(Grass3, Grass2, Leaf2, Leaf4),
            _ => new Look(Hay1, Hay0, Leaf2, Leaf4),
        };
        Tiles.Draw(sheet, (joins, a, b) => (Season)(number - 1) == Season.Winter ? UnderSnow(joins, a, b)
            : ColourAt(look, Tiles.Distance(joins, a, b), a, b));
    }

    /// <summary>A quilt with a soft, shaded edge and ripples of the wind; the grass looks out round it.</summary>
    private static Colour UnderSnow(Joins joins, int a, int b)
    {
        var depth = Tiles.Distance(joins, a, b) + 2.2 * Scatter.Soft(a, b, 3, 5, Grid.CellUnits);
        if (depth < 3)
            return Scatter.At(a, b, 2, 4) switch { 0 => Frost1, 1 => Leaf1, _ => Grass0.WithAlpha(170).Over(Snow0) };
        if (depth < 5.5)
            return Tiles.Distance(joins, a + 1, b + 1) < Tiles.Distance(joins, a, b) ? Snow0 : White;
        var wave = (a + b + 4 * Scatter.Soft(a, b, 5, 10, Grid.CellUnits) + 15) % 15;
        return Scatter.Soft(a, b, 8, 10, Grid.CellUnits) < -0.1 ? Frost1 : wave < 2 ? Frost0 : wave > 10 ? White : Frost1;
    }

    private static Colour ColourAt(Look look, int distance, int a, int b)
    {
        if (distance < 2)
            return look.Rim;
        if (distance < 4)
            return look.Edge;
        // Blades of one stripe reach into the next.
        var isLight = (b + Scatter.At(a, b, 1, 3) / 2 * 2) / _stripe % 2 == 0;
        return isLight ? look.Light : look.Dark;
    }
}
