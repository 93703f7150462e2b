namespace DataBuilder.Pictures.Windows;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Bars at the edges of the view, title bars and boxes of windows, the masthead of the newspaper.</summary>
public static class Bars
{
    [Sheet("other", 6)]
    internal static void Draw(Canvas sheet)
    {
        TopBar(sheet.Part(0, 0, 250, 23));
        sheet.Fill(0, 23, 240, 21, Butter).Fill(0, 23, 240, 1, Wood2).Fill(0, 24, 240, 1, Honey);
        sheet.Fill(0, 45, 240, 19, Honey).Fill(0, 45, 240, 1, White).Fill(0, 61, 240, 2, Wood5).Fill(0, 63, 240, 1, Wood3);
        ReportBox(sheet.Part(0, 64, 232, 22));
        sheet.Fill(0, 102, 102, 9, Stone0).Fill(1, 103, 100, 7, Paper).Fill(1, 103, 100, 1, Stone3);
        sheet.Fill(0, 111, 102, 8, Leaf2).Fill(0, 111, 102, 2, Leaf3).Fill(0, 118, 102, 1, Leaf1);
        Masthead(sheet.Part(0, 119, 186, 28));
    }

    /// <summary>A wooden board with a plate for the date on the left and one for the money on the right. The date plate's end is
    /// laid over it again, further right, when the year has more digits.</summary>
    private static void TopBar(Canvas bar)
    {
        bar.Fill(0, 0, 240, 23, Wood2).Fill(0, 0, 240, 1, Wood5).Fill(0, 1, 240, 1, Wood3).Fill(0, 21, 240, 1, Wood1)
            .Fill(0, 22, 240, 1, Wood0);
        // Its frame begins before column 3, so that the columns from there on are alike and can be repeated.
        Plate(bar, 2, 62);
        // The money plate ends within the bar; ten more columns belong to the crop.
        Plate(bar, 144, 94);
        bar.Fill(240, 0, 10, 23, Wood2).Fill(240, 0, 10, 1, Wood5).Fill(240, 1, 10, 1, Wood3).Fill(240, 21, 10, 1, Wood1)
            .Fill(240, 22, 10, 1, Wood0);
        bar.Draw(Pattern.Draw("""
            ..ooooo..
            .oYYyyyo.
            oYyoooygo
            oYyoooygo
            oyyoooygo
            oyoooooyo
            oyyyoyygo
            .oyygggo.
            ..ooooo..
            """, "o=gold0 y=gold2 Y=gold3 g=gold1"), 148, 7);
    }

    private static void Plate(Canvas bar, int x, int width) => bar.Fill(x, 2, width, 18, Wood0)
        .Fill(x + 1, 3, width - 2, 16, Butter).Fill(x + 1, 3, width - 2, 1, White).Fill(x + 1, 18, width - 2, 1, Honey);

    private static void ReportBox(Canvas box)
    {
        box.Fill(2, 0, 228, 22, Wood2).Fill(0, 2, 232, 18, Wood2).Fill(1, 1, 230, 20, Wood2)
            .Fill(2, 2, 228, 18, Butter).Fill(2, 2, 228, 1, White).Fill(2, 19, 228, 1, Honey);
        // The ribbon ends before column 10, where the text begins.
        box.Fill(3, 0, 5, 22, Red1).Fill(3, 0, 1, 22, Red2).Fill(7, 0, 1, 22, Red0).Fill(4, 9, 3, 4, Gold2).Fill(4, 9, 2, 1, Gold3);
    }

    private static void Masthead(Canvas head)
    {
        head.Fill(24, 1, 138, 1, Stone1).Fill(24, 3, 138, 1, Stone1).Fill(24, 24, 138, 1, Stone1).Fill(24, 26, 138, 1, Stone1);
        var leaves = Pattern.Draw("""
            Ll...............lL
            lLl.L.........L.lLl
            .gl.lL.L...L.Ll.lg.
            ..ggglL.l.l.Llggg..
            .lLl.ggggggggg.lLl.
            ..L..lL.ggg.Ll..L..
            """, "l=leaf1 L=leaf2 g=leaf0");
        foreach (var (x, twig) in new[] { (2, leaves), (165, leaves.Mirrored()) })
            head.Draw(MenuIcons.SmallEmblem, x, 3).Draw(twig, x, 21);
    }
}
