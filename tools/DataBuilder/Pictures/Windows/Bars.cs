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
        TitleBar(sheet.Part(0, 45, 240, 19));
        ReportBox(sheet.Part(0, 64, 232, 22));
        sheet.Fill(0, 102, 102, 9, Stone0).Fill(1, 103, 100, 7, Paper).Fill(1, 103, 100, 1, Stone3);
        sheet.Fill(0, 111, 102, 8, Leaf2).Fill(0, 111, 102, 2, Leaf3).Fill(0, 118, 102, 1, Leaf1);
        Masthead(sheet.Part(0, 119, 186, 28));
    }

    /// <summary>Rounded like a moulding: light above, shade below. The dialogs that come before any picture is loaded paint the
    /// same rows themselves.</summary>
    private static void TitleBar(Canvas bar) => bar.Fill(Honey)
        .Fill(0, 0, 240, 1, White).Fill(0, 1, 240, 2, Butter).Fill(0, 3, 240, 5, Butter.WithAlpha(110).Over(Honey))
        .Fill(0, 13, 240, 3, Wood4.WithAlpha(50).Over(Honey)).Fill(0, 16, 240, 1, Wood4.WithAlpha(130).Over(Honey))
        .Fill(0, 17, 240, 1, Wood2).Fill(0, 18, 240, 1, Soil3);

    /// <summary>A wooden board with a plate for the date on the left and one for the money on the right. The date plate's end is
    /// laid over it again, further right, when the year has more digits; and a wide view repeats column 100 before the money
    /// plate. So the grain runs straight.</summary>
    private static void TopBar(Canvas bar)
    {
        var width = bar.Width;
        bar.Fill(Wood2).Fill(0, 0, width, 1, Wood5).Fill(0, 1, width, 1, Wood3).Fill(0, 21, width, 1, Wood1)
            .Fill(0, 22, width, 1, Wood0);
        foreach (var y in new[] { 4, 8, 14, 18 })
            bar.Fill(0, y, width, 1, Joinery.DarkGrain).Fill(0, y + 1, width, y % 4 == 0 ? 1 : 0, Joinery.LightGrain);

        // Its round end lies before column 3, so that the columns from there on are alike and can be repeated.
        Plate(bar, 1, 62);
        Plate(bar, 131, 107);
        bar.Draw(_coin, 134, 5);
    }

    /// <summary>Sunk into the board: the upper edge casts a shadow, the lower one catches the light.</summary>
    private static void Plate(Canvas bar, int x, int width) => bar
        .RoundBox(x, 3, width, 18, 3, Wood3).RoundBox(x, 2, width, 18, 3, Wood0)
        .RoundBox(x + 1, 3, width - 2, 16, 2, Wood5).RoundBox(x + 1, 4, width - 2, 15, 2, Honey)
        .RoundBox(x + 1, 5, width - 2, 14, 2, Butter);

    private static readonly Canvas _coin = Pattern.Draw("""
        ....ooooo....
        ..ooYYYyyoo..
        .oYYyybyyygo.
        .oYyybbbyygo.
        oYyybwbbbyygo
        oYyybwbbbyygo
        oYyybbbbbyygo
        oyybbbbbbbygo
        oyybbbbbbbygo
        .oyyyyyyyygo.
        .oyyyybyyggo.
        ..oogggggoo..
        ....ooooo....
        """, "o=gold0 y=gold2 Y=gold3 g=gold1 b=wood2 w=wood5");

    private static void ReportBox(Canvas box)
    {
        box.Fill(2, 0, 228, 22, Wood2).Fill(0, 2, 232, 18, Wood2).Fill(1, 1, 230, 20, Wood2)
            .Fill(2, 2, 228, 18, Butter).Fill(2, 2, 228, 1, White).Fill(2, 19, 228, 1, Honey);
        // The ribbon ends before column 10, where the text begins.
        box.Fill(3, 0, 5, 22, Red1).Fill(3, 0, 1, 22, Red2).Fill(7, 0, 1, 22, Red0)
            .Fill(4, 9, 3, 4, Gold2).Fill(4, 9, 2, 1, Gold3);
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
