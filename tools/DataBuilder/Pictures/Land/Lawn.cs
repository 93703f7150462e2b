namespace DataBuilder.Pictures.Land;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Lawn in four seasons: mowing stripes of neighbouring tones within a clipped rim; smooth under snow.</summary>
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
            Season.Autumn => new Look(Hay1, Hay0, Leaf2, Leaf4),
            _ => new Look(Frost1, Frost1, Frost2, White),
        };
        Tiles.Draw(sheet, (joins, a, b) => ColourAt(look, Tiles.Distance(joins, a, b), a, b));
    }

    private static Colour ColourAt(Look look, int distance, int a, int b)
    {
        if (distance < 2)
            return look.Light == look.Dark && Scatter.At(a, b, 2, 3) == 0 ? Leaf2 : look.Rim;
        if (distance < 4)
            return look.Edge;
        // Blades of one stripe reach into the next.
        var isLight = (b + Scatter.At(a, b, 1, 3) / 2 * 2) / _stripe % 2 == 0;
        return isLight ? look.Light : look.Dark;
    }
}
