using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>Hands, arrows and triangles that show where the player is.</summary>
public static class Pointers
{
    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        Canvas page = Icon.Plain("x...\nxx..\nxxx.\nxxxx\nxxxx\nxxx.\nxx..\nx...");
        sheet.Draw(page, 16, 0).Draw(page.Mirrored(), 20, 0);
        sheet.Draw(Icon.Plain("bBBbbn\n.bbbn.\n..bn.."), 60, 0);
        sheet.Draw(Icon.Plain("...Rr...\n..RRrr..\n.RRrrrr.\nqqqqqqqq"), 82, 4);
        sheet.Draw(Hand, 66, 0).Draw(Marker, 131, 1).Draw(Finger, 147, 0);
    }

    /// <summary>The mark of a place where nothing can be built.</summary>
    [Sheet("com", 89)]
    internal static void Refusal(Canvas sheet)
    {
        sheet.Ellipse(0, 0, 22, 22, Red0).Ellipse(1, 1, 20, 20, Red2).Ellipse(2, 2, 19, 19, Red1)
            .Ellipse(4, 4, 14, 14, Stone2).Ellipse(5, 5, 13, 13, White);
        for (int along = 0; along < 12; along++)
            sheet.Fill(4 + along, 4 + along, 3, 3, Red1);
        sheet.Draw(Icon.Plain("...PPP\n.PP...\nP....."), 4, 2);
    }

    /// <summary>It points to the left, out of the sleeve of a school blazer. The finger tip lies in the first column.</summary>
    public static readonly Canvas Hand = Icon.Plain("""
        ......oooo......
        .....oFFFfoooooo
        .oooooooFFfwwCBo
        oFFFFFFFFFfwwBbo
        offfffffffdwwBbo
        .ooooodfffdwWBbo
        ....oFfffddwWbno
        ....ooodfddWsbno
        .....offddoooooo
        ......oooo......
        """);

    private static readonly Canvas
        Marker = Icon.Plain("""
            ..wwwwww..
            .wwRRRrww.
            wwRRwwrrww
            wRRwwwwrrw
            wRRwwwwrrw
            wRrrwwrrqw
            wRrrrrrrqw
            wrrwwwwrqw
            wrwwwwwwqw
            wwrrrrrqww
            .wwrrrqww.
            ..wwrqww..
            ...wwww...
            ....ww....
            """),
        // The touched point is its first pixel.
        Finger = Icon.Plain("""
            .oo........
            oFFo.......
            oFfo.......
            oFfo.......
            oFfooo.....
            oFfoFfooo..
            oFfoFfoFfo.
            oFfdFfdFfdo
            oFFFFFFffdo
            oFFffffffdo
            oFffffffddo
            .offffffdo.
            ..odddddo..
            .ooooooooo.
            .owwwwwWWo.
            .oBBbbbbno.
            .oBbbbbbno.
            .ooooooooo.
            """);
}
