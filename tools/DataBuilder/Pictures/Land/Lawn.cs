namespace DataBuilder.Pictures.Land;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Lawn in four seasons: mowing stripes, a darker rim, single flowers.</summary>
public static class Lawn
{
    /// <summary>Divides a cell into an even number of stripes, so that they go on in the next one.</summary>
    private const int _stripe = 5;

    private sealed record Look(Colour Light, Colour Dark, Colour Rim, Colour Dot);

    [Sheet("map", 1, 2, 3, 4)]
    internal static void Draw(Canvas sheet, int number)
    {
        var look = number switch
        {
            1 => new Look(Leaf3, Leaf2, Leaf1, White),
            2 => new Look(Leaf2, Leaf1, Leaf1, Leaf3),
            3 => new Look(Leaf3, Straw, Leaf2, Wood4),
            _ => new Look(White, Snow1, Snow0, Leaf2),
        };
        Tiles.Draw(sheet, (joins, a, b) => ColourAt(look, Tiles.Distance(joins, a, b), a, b));
    }

    private static Colour ColourAt(Look look, int distance, int a, int b)
    {
        if (distance < 2)
            return look.Rim;
        if (distance == 2)
            return look.Light;
        if (distance > 4 && (a, b) is (8, 7) or (8, 8) or (21, 12) or (21, 13) or (13, 24) or (14, 24))
            return look.Dot;
        return b / _stripe % 2 == 0 ? look.Light : look.Dark;
    }
}
