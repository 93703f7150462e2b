namespace DataBuilder.Pictures.Service;

using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes;
using DataBuilder.Pictures.Title;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

/// <summary>The screen that lists the maker's titles and pages: a wooden frame with a cream board, rows and controls.</summary>
public static class Lineup
{
    [Sheet("lineup_layout", 0)]
    internal static void Band(Canvas sheet) => sheet.Fill(Navy).Fill(0, 1, 16, 1, Blue3).Fill(0, 75, 16, 1, Blue3);

    [Sheet("lineup", "gm0.png")]
    internal static void Icon(Canvas sheet)
    {
        sheet.Fill(0, 3, 60, 54, Wood0).Fill(3, 0, 54, 60, Wood0).Fill(1, 1, 58, 58, Wood0).Fill(3, 3, 54, 54, Water2);
        sheet.Part(3, 3, 54, 54).Ellipse(-8, 28, 70, 50, Leaf2).Ellipse(-4, 29, 50, 46, Leaf3).Ellipse(2, 32, 62, 50, Leaf2)
            .Draw(Emblem.Bell().Enlarged(2).Part(0, 0, 42, 42), 6, 3);
    }

    [Sheet("lineup", "0.png")]
    internal static void WebPage(Canvas sheet)
    {
        Frame(sheet, Water3);
        Scenery.Hill(sheet.Part(3, 3, 60, 48), 22, 3, 1, 48, Leaf2, Leaf3);
        sheet.Part(3, 3, 60, 48).Draw(DistantSchool.Draw(), -19, 3).Fill(0, 44, 60, 4, Leaf3);
    }

    [Sheet("lineup", "1.png")]
    internal static void HowToPlay(Canvas sheet)
    {
        Frame(sheet, Honey);
        sheet.Fill(14, 10, 38, 32, Wood1).Fill(15, 11, 17, 30, White).Fill(34, 11, 17, 30, White).Fill(32, 11, 2, 30, Stone2);
        for (var y = 15; y < 38; y += 5)
            sheet.Fill(17, y, 13, 2, Blue3).Fill(36, y, 13, 2, Blue3);
        sheet.Draw(MenuIcons.Schoolhouse, 24, 33);
    }

    [Sheet("lineup", "2.png")]
    internal static void OtherTitle(Canvas sheet)
    {
        Frame(sheet, Blue2);
        for (var ray = 0; ray < 6; ray++)
            sheet.Fill(6 + ray * 10, 6 + ray % 2 * 34, 3, 3, Blue3);
        sheet.Ellipse(13, 7, 40, 40, Blue3).Draw(Placards.Star(), 19, 13);
    }

    [Sheet("lineup", "lineup_window.png")]
    internal static void Window(Canvas sheet)
    {
        sheet.Fill(Wood2).Fill(4, 4, 312, 312, Wood3).Fill(6, 6, 308, 308, Wood1).Fill(8, 8, 304, 276, Cream)
            .Fill(8, 8, 304, 2, White);
        sheet.Fill(28, 46, 264, 1, Wood5).Fill(293, 52, 8, 218, Wood5).Fill(294, 53, 6, 216, Stone3);
        foreach (var y in new[] { 53, 126, 199 })
            sheet.Fill(31, y - 2, 258, 74, Blush);
        sheet.Fill(8, 285, 304, 29, Wood1).Fill(8, 285, 304, 1, Wood5);
    }

    [Sheet("lineup", "lineup_parts.png")]
    internal static void Parts(Canvas sheet)
    {
        // The rows carry white text.
        Panel(sheet.Part(1, 1, 254, 70), Blue1, Gold2);
        Panel(sheet.Part(1, 74, 254, 70), Navy, Wood1);
        Panel(sheet.Part(147, 175, 127, 28), Wood4, Wood1);
        sheet.Fill(258, 2, 20, 128, Soot.WithAlpha(240)).Fill(258, 2, 20, 1, Stone2).Fill(258, 129, 20, 1, Stone2);

        var sparkle = Pattern.Draw("""
            ....w....
            ....w....
            ..w.y.w..
            ...yYy...
            wwyYwYyww
            ...yYy...
            ..w.y.w..
            ....w....
            ....w....
            """, "w=gold3 y=gold2 Y=white");
        sheet.Draw(sparkle, 282, 3).Draw(sparkle, 296, 13).Draw(sparkle, 322, 12).Draw(sparkle, 314, 2);

        var foot = Arrow(34, 18, Wood4);
        sheet.Draw(foot.Mirrored(), 343, 1).Draw(foot.Mirrored(), 381, 1).Draw(foot, 420, 1)
            .Draw(foot.Part(0, 0, 33, 18), 458, 1);
        var hand = Pattern.Draw("""
            ......oo..........
            oooooosso.........
            sssssssssooo......
            ooooossssssso.....
            ....osssssssso....
            .....oosssssso....
            ....osssssssso....
            .....oosssssso....
            ....ossssssso.....
            .....oooooooo.....
            """, "o=wood0 s=skin2").Mirrored();
        sheet.Draw(hand, 299, 32).Draw(hand, 322, 32);
        var side = Arrow(28, 28, Red2);
        sheet.Draw(side, 280, 51).Draw(side, 315, 51).Draw(side.Mirrored(), 347, 51).Draw(side.Mirrored(), 376, 51);

        Thumb(sheet, 145, Wood4, Gold2);
        Thumb(sheet, 191, Gold2, White);
    }

    private static void Frame(Canvas sheet, Colour ground) => sheet.Fill(Wood1).Fill(1, 1, 64, 52, Wood5)
        .Fill(3, 3, 60, 48, ground);

    private static void Panel(Canvas panel, Colour face, Colour rim)
    {
        var (width, height) = (panel.Width, panel.Height);
        panel.Fill(2, 0, width - 4, height, rim).Fill(0, 2, width, height - 4, rim).Fill(1, 1, width - 2, height - 2, rim);
        panel.Fill(3, 3, width - 6, height - 6, face).Fill(3, 3, width - 6, 2, Step(face, 1));
    }

    private static Canvas Arrow(int width, int height, Colour colour)
    {
        var arrow = new Canvas(width, height);
        var half = height / 2 - 2;
        arrow.Fill(2, height / 2 - half / 2, width - half - 3, half, colour);
        for (var column = 0; column <= half; column++)
            arrow.Fill(width - 3 - column, height / 2 - column, 1, 2 * column + 1, colour);
        return arrow.Outlined(White, corners: true);
    }

    /// <summary>The two rows at both ends can be cut off alone, and the rows between them are alike.</summary>
    private static void Thumb(Canvas sheet, int y, Colour face, Colour light) =>
        sheet.Fill(1, y, 12, 45, Wood1).Fill(2, y + 1, 10, 43, face).Fill(3, y + 1, 2, 43, light);
}
