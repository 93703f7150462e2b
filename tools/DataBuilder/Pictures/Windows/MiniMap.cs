namespace DataBuilder.Pictures.Windows;

using DataBuilder.Kit;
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

        var star = Pattern.Draw("""
            ....ooo....
            ...oYyyo...
            ooooYyyoooo
            oYYYyyyyygo
            .oyyyyyygo.
            ..oyyyygo..
            ..oyyyygo..
            .oyygogygo.
            .oggo.oggo.
            ..oo...oo..
            """, "o=gold0 y=gold2 Y=gold3 g=gold1");
        sheet.Draw(star.Recoloured("gold0=stone2 gold2=stone3 gold3=stone3 gold1=stone3"), 159, 13).Draw(star, 170, 13);
    }

    /// <summary>A diamond on six rows of wall, the left side darker by a quarter, the right one by a half.</summary>
    private static void Tile(Canvas tile, Colour colour)
    {
        int[] indent = [4, 2, 0, 2, 4];
        for (var x = 0; x < 9; x++)
            tile.Fill(x, 2 + (x < 5 ? (x + 1) / 2 : (9 - x) / 2), 1, 7, Darker(colour, x < 5 ? 3 : 2));
        for (var row = 0; row < indent.Length; row++)
            tile.Fill(indent[row], row, 9 - 2 * indent[row], 1, colour);
    }

    private static Colour Darker(Colour colour, int quarters) =>
        Colour.Rgb(colour.Red * quarters / 4, colour.Green * quarters / 4, colour.Blue * quarters / 4);
}
