namespace DataBuilder.Pictures.Windows;

using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes;
using static DataBuilder.Kit.Palette;

/// <summary>Tiles of the mini-map, in the colours that its legend also draws, and the stars of ranks and friendship.</summary>
public static class MiniMap
{
    [Sheet("other", 3)]
    internal static void Draw(Canvas sheet)
    {
        Colour[] tiles =
        [
            Leaf4, Colour.Rgb(36, 219, 0), Colour.Rgb(108, 175, 255), Colour.Rgb(191, 191, 191), Colour.Rgb(255, 0, 255),
            Colour.Rgb(240, 98, 20), Colour.Rgb(255, 255, 0),
        ];
        for (var number = 0; number < tiles.Length; number++)
            Tile(sheet.Part(159 + number * 11, 0, 11, 12), tiles[number]);

        foreach (var built in new[] { 4, 5, 6 })
            Roof(sheet.Part(159 + built * 11, 0, 11, 12), tiles[built]);

        // A tuft on the grass, a crown in the wood, a glint on the water.
        sheet.Fill(162, 2, 2, 1, Grass3).Fill(172, 2, 5, 1, Leaf2).Fill(173, 3, 3, 1, Leaf1).Fill(174, 1, 2, 1, Leaf4)
            .Fill(184, 2, 2, 1, Water3);

        var star = Icon.Plain("""
            .....G.....
            ....GYG....
            ...GYwyG...
            GGGGYYyGGGG
            GYwYYyyyygG
            .GYyyyyygG.
            ..GyyyygG..
            .GyyygyggG.
            .GygGGGggG.
            .GGG...GGG.
            """);
        var empty = star.Recoloured("gold0=stone2 gold2=stone3 gold3=stone3 gold1=stone3");
        sheet.Draw(empty, 159, 13).Draw(star, 170, 13);
    }

    /// <summary>They lie in the sky round the map.</summary>
    [Sheet("other", 6)]
    internal static void DrawClouds(Canvas sheet)
    {
        Scenery.Cloud(sheet.Part(142, 170, 54, 21), 4, 21, 45);
        Scenery.Cloud(sheet.Part(196, 170, 54, 21), 15, 21, 30);
    }

    /// <summary>A diamond on a block of earth, so that the campus is a piece cut out of the land.</summary>
    private static void Tile(Canvas tile, Colour colour)
    {
        int[] indent = [4, 2, 0, 2, 4];
        for (var x = 0; x < 9; x++)
        {
            var (top, isLeft) = (2 + (x < 5 ? (x + 1) / 2 : (9 - x) / 2), x < 5);
            tile.Fill(x, top, 1, 7, isLeft ? Soil2 : Soil1).Fill(x, top + 5, 1, 2, isLeft ? Soil1 : Soil0)
                .Fill(x, top, 1, 2, Darker(colour, isLeft ? 3 : 2));
        }

        for (var row = 0; row < indent.Length; row++)
            tile.Fill(indent[row], row, 9 - 2 * indent[row], 1, colour);
    }

    /// <summary>A light edge at the back and a dark one in front make a roof of it.</summary>
    private static void Roof(Canvas tile, Colour colour) => tile
        .Fill(2, 1, 2, 1, colour.With(White, 65)).Fill(0, 2, 2, 1, colour.With(White, 65))
        .Fill(4, 0, 1, 1, colour.With(White, 65))
        .Fill(2, 3, 5, 1, colour.With(Red0, 40)).Fill(6, 2, 3, 1, colour.With(Red0, 25)).Fill(4, 4, 1, 1, colour.With(Red0, 60));

    private static Colour Darker(Colour colour, int quarters) =>
        Colour.Rgb(colour.Red * quarters / 4, colour.Green * quarters / 4, colour.Blue * quarters / 4);
}
