using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>Lawn in four seasons: mowing stripes of neighbouring tones within a soft rim, or under snow.</summary>
public static class Lawn
{
    /// <summary>Six stripes a cell, so that they go on in the next one.</summary>
    private const int Stripe = Grid.CellUnits / 6;

    private sealed record Look(Colour Light, Colour Dark, Colour Rim);

    [Sheet("map", 1, 2, 3, 4)]
    internal static void Draw(Canvas sheet, int number)
    {
        Look look = (Season)(number - 1) switch
        {
            Season.Spring => new Look(Grass1, Grass0, Leaf2),
            Season.Summer => new Look(Grass3, Grass2, Grass1),
            _ => new Look(Hay1, Hay0, Grass1),
        };
        Tiles.Draw(sheet, (joins, a, b) => (Season)(number - 1) == Season.Winter ? UnderSnow(joins, a, b)
            : ColourAt(look, Tiles.Distance(joins, a, b), a, b));
    }

    /// <summary>An even blanket of snow within a soft bank. The game strews the blades that look out of it.</summary>
    private static Colour UnderSnow(Joins joins, int a, int b)
    {
        double depth = Tiles.Distance(joins, a, b) + 1.6 * Scatter.Soft(a, b, 3, 5, Grid.CellUnits);
        bool isNear = Tiles.Distance(joins, a + 1, b + 1) < Tiles.Distance(joins, a, b);
        if (depth < 7)
            return depth < 2.2 ? isNear ? Frost2 : Frost0 : depth < 5 || isNear ? White : Snow0;
        return Scatter.At(a, b, 7, 40) == 0 ? White : Frost1;
    }

    private static Colour ColourAt(Look look, int distance, int a, int b)
    {
        double depth = distance + 2 * Scatter.Soft(a, b, 4, 2, Grid.CellUnits);
        if (depth < 3.5)
            return depth < 0.8 ? Leaf3 : look.Rim;
        // Blades of one stripe reach into the next.
        bool isLight = (b + Scatter.At(a, b, 1, 6) / 5 * 2) / Stripe % 2 == 0;
        return isLight ? look.Light : look.Dark;
    }
}
