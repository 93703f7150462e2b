namespace DataBuilder.Pictures.Windows;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Hands, arrows and triangles that show where the player is.</summary>
public static class Pointers
{
    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        var page = Pattern.Draw("x...\nxx..\nxxx.\nxxxx\nxxxx\nxxx.\nxx..\nx...", "x=violet0");
        sheet.Draw(page, 16, 0).Draw(page.Mirrored(), 20, 0);
        sheet.Draw(Pattern.Draw("xxxxxx\n.xxxx.\n..xx..", "x=blue1"), 60, 0);
        sheet.Draw(Pattern.Draw("...xx...\n..xxxx..\n.xxxxxx.\nxxxxxxxx", "x=red1"), 82, 4);

        // The finger tip lies in the first column.
        sheet.Draw(Pattern.Draw("""
            .....ooooo......
            ....ossssoooooo.
            .ooosssssssoWwwo
            osssssssssdoWwwo
            osssssssssdoWwwo
            .ooooossssdoWwwo
            ....odssssdoWwwo
            ....oosddsdoWWWo
            .....osssddoooo.
            .....ooooo......
            """, "o=wood0 s=skin2 d=skin1 w=white W=stone3"), 66, 0);

        sheet.Draw(Pattern.Draw("""
            ..oooooo..
            ..orwwro..
            ..orwwro..
            ..orwwro..
            ..orwwro..
            ..orwwro..
            ..orwwro..
            ..orwwro..
            ooorwwrooo
            orrrwwrrro
            .orrwwrro.
            ..orrrro..
            ...orro...
            ....oo....
            """, "o=red0 r=red2 w=white"), 131, 1);

        // The touched point is the first pixel.
        sheet.Draw(Pattern.Draw("""
            oo.........
            osso.......
            osssoo.....
            .osssso....
            .osssssooo.
            ..osssssdso
            ..osssssdso
            ...ossssdso
            ..oossssddo
            .osssssssdo
            .osdssssdo.
            ..oodssddo.
            ...owooooo.
            ...owwwwWo.
            ...owwwwWo.
            ...owwwwWo.
            ....ooooo..
            """, "o=wood0 s=skin2 d=skin1 w=white W=stone3"), 147, 0);
    }

    /// <summary>The mark of a place where nothing can be built.</summary>
    [Sheet("com", 89)]
    internal static void Refusal(Canvas sheet)
    {
        sheet.Ellipse(0, 0, 22, 22, Red0).Ellipse(1, 1, 20, 20, Red1).Ellipse(4, 4, 14, 14, White);
        for (var along = 0; along < 12; along++)
            sheet.Fill(4 + along, 4 + along, 3, 3, Red1);
        sheet.Fill(5, 2, 6, 1, Red3);
    }
}
