using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>Tiles of the mini-map, in the colours that its legend also draws, and the stars of ranks and friendship.</summary>
public static class MiniMap
{
    /// <summary>The first tile that is a building, and how far buildings stand above the ground.</summary>
    private const int FirstBuilt = 4, Wall = 2;

    [Sheet("other", 3)]
    internal static void Draw(Canvas sheet)
    {
        Colour[] tiles =
        [
            Grass3, Colour.Rgb(36, 219, 0), Colour.Rgb(108, 175, 255), Colour.Rgb(191, 191, 191), Colour.Rgb(255, 0, 255),
            Colour.Rgb(240, 98, 20), Colour.Rgb(255, 255, 0),
        ];
        for (int number = 0; number < tiles.Length; number++)
            Tile(sheet.Part(159 + number * 11, 0, 11, 12), tiles[number], isBuilt: number >= FirstBuilt);

        // A tuft on the grass, a crown in the wood, a glint on the water.
        sheet.Fill(162, 4, 2, 1, Grass2).Draw(Icon.Plain(".NM..\nMMLl.\nLLllj\n.jjj."), 172, 1).Fill(184, 4, 2, 1, Water3);

        Canvas star = Icon.Plain("""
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
        Canvas empty = star.Recoloured("gold0=stone2 gold2=stone3 gold3=stone3 gold1=stone3");
        sheet.Draw(empty, 159, 13).Draw(star, 170, 13);
    }

    /// <summary>They lie in the sky round the map.</summary>
    [Sheet("other", 6)]
    internal static void DrawClouds(Canvas sheet)
    {
        Scenery.Cloud(sheet.Part(142, 170, 54, 21), 4, 21, 45);
        Scenery.Cloud(sheet.Part(196, 170, 54, 21), 15, 21, 30);
    }

    /// <summary>A diamond on a block of earth, so that the campus is a piece cut out of the land. A building's diamond is a roof
    /// on dark walls, which show only where no other building stands before them.</summary>
    private static void Tile(Canvas tile, Colour colour, bool isBuilt)
    {
        int[] indent = [4, 2, 0, 2, 4];
        int roof = isBuilt ? 0 : Wall;
        for (int x = 0; x < 9; x++)
        {
            int edge = 2 + (x < 5 ? (x + 1) / 2 : (9 - x) / 2);
            bool isLeft = x < 5;
            tile.Fill(x, edge + Wall, 1, 6, isLeft ? Soil2 : Soil1).Fill(x, edge + Wall + 4, 1, 2, isLeft ? Soil1 : Soil0);
            if (isBuilt)
                tile.Fill(x, edge, 1, Wall + 2, colour.With(Wood0, isLeft ? 48 : 72));
            else
                tile.Fill(x, edge + Wall, 1, 2, Darker(colour, isLeft ? 3 : 2));
        }

        for (int row = 0; row < indent.Length; row++)
            tile.Fill(indent[row], roof + row, 9 - 2 * indent[row], 1, colour);
        if (isBuilt)
            tile.Fill(2, 1, 2, 1, colour.With(White, 60)).Fill(5, 2, 2, 1, colour.With(Red1, 22));
    }

    private static Colour Darker(Colour colour, int quarters) =>
        Colour.Rgb(colour.Red * quarters / 4, colour.Green * quarters / 4, colour.Blue * quarters / 4);
}
