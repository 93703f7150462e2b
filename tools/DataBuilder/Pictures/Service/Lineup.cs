/*
 * Paints the window, the movable parts and a strip for the list screen; Studio finds the methods
 * by their Sheet marks and hands each an empty canvas. Window lays wood, cork, ribbon and the
 * shadows of three rows, while Parts sets slates, button, arrows and thumbs at fixed places. The
 * sheets share measures: a slate is 254 by 70 and rows stand 73 apart, so a change to one must be
 * carried to the others. Later shapes cover earlier ones, which makes the order of calls part of
 * the picture.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Service;

/// <summary>The screen that lists the maker's titles and pages: a notice board of cork, on which a slate hangs for each row.
/// It is shown at three quarters of its size, so lines are two pixels thick.</summary>
public static class Lineup
{
    [Sheet("lineup_layout", 0)]
    internal static void Band(Canvas sheet)
    {
        // The upper rail covers rows 0 to 3 afterwards, so this shadow shows in rows 4 and 5.
        sheet.Each((_, y, _) => y < 6 ? Soot.WithAlpha(90).Over(Leaf0) : Leaf0);
        foreach (int y in new[] { 0, 73 })
            sheet.Fill(0, y, 16, 4, Wood0).Fill(0, y + 1, 16, 1, Wood5).Fill(0, y + 2, 16, 1, Wood3);
    }

    [Sheet("lineup", "lineup_window.png")]
    internal static void Window(Canvas sheet)
    {
        sheet.Grain(5).Frame(0, 0, 320, 320, Wood0).Frame(1, 1, 318, 318, Wood0).Fill(2, 2, 316, 2, Wood5)
            .Fill(2, 2, 2, 316, Wood5)
            .Fill(9, 9, 302, 305, Wood0);
        // Halving x and y gives a block of two by two pixels one pick: 4,6 and 5,7 both ask for
        // 2,3. The edge test stands first, so the dark rim wins over the speckles.
        sheet.Part(11, 11, 298, 270).Each((x, y, _) => Scatter.At(x / 2, y / 2, 9, 14) switch
        {
            _ when x < 3 || y < 3 => Soil1,
            0 => Soil1.WithAlpha(110).Over(Soil2),
            1 or 2 => Soil3.WithAlpha(110).Over(Soil2),
            _ => Soil2,
        });
        TitleRibbon(sheet.Part(60, 4, 200, 44));
        Note(sheet, 20, 16, Pink2, Red1);
        Note(sheet, 272, 17, Butter, Blue1);
        // The shadows have a slate's size and lie three pixels lower, which fills the gap that 70
        // leaves in a step of 73.
        foreach (int y in new[] { 53, 126, 199 })
            sheet.Draw(Blank(254, 70).RoundBox(0, 0, 254, 70, 6, Wood1.WithAlpha(110)), 36, y + 3);
        sheet.RoundBox(291, 50, 12, 222, 5, Wood1).RoundBox(293, 54, 8, 216, 3, Soil1)
            .Fill(9, 281, 302, 2, Wood5).Fill(9, 283, 302, 2, Wood3).Fill(11, 287, 298, 25, Wood1);
    }

    [Sheet("lineup", "lineup_parts.png")]
    internal static void Parts(Canvas sheet)
    {
        // The rows carry white text.
        Slate(sheet.Part(1, 1, 254, 70), Blue1, Gold2);
        Slate(sheet.Part(1, 74, 254, 70), Leaf0, Wood5);
        // Each box covers most of the one before: Red3 stays in rows 2 and 3 as the light edge,
        // Red0 in rows 23 to 25 as the dark one.
        sheet.Part(147, 175, 127, 28).RoundBox(0, 0, 127, 28, 9, Wood0).RoundBox(2, 2, 123, 24, 7, Red0)
            .RoundBox(2, 2, 123, 21, 7, Red3).RoundBox(2, 4, 123, 19, 7, Red1)
            .RoundBox(4, 4, 119, 8, 4, Red2.WithAlpha(130).Over(Red1));
        sheet.Fill(258, 2, 20, 128, Soot.WithAlpha(240)).Fill(258, 2, 20, 2, Gold1).Fill(258, 128, 20, 2, Gold1);

        (Canvas large, Canvas small) =
            (Icon.Plain("..y..\n..Y..\nyYwYy\n..Y..\n..y..").Enlarged(2), Icon.Plain(".Y.\nYwY\n.Y.").Enlarged(2));
        sheet.Draw(large, 298, 10).Draw(small, 288, 17).Draw(small, 330, 12).Draw(large, 316, 14);

        Canvas foot = FootArrow.Enlarged(2);
        sheet.Draw(foot.Mirrored(), 345, 2).Draw(foot.Mirrored(), 383, 2).Draw(foot, 420, 2).Draw(foot, 458, 2);
        Canvas hand = Pointers.Hand.Mirrored();
        sheet.Draw(hand, 301, 32).Draw(hand, 324, 32);
        Canvas side = Arrow.Enlarged(2);
        // An arrow is 28 pixels wide once enlarged, so those at 347 and 376 have a single clear
        // column between them.
        sheet.Draw(side, 280, 52).Draw(side, 315, 52).Draw(side.Mirrored(), 347, 52).Draw(side.Mirrored(), 376, 52);

        Thumb(sheet, 145, Wood4, Honey);
        Thumb(sheet, 191, Gold2, White);
    }

    /// <summary>White with blue tails, like the masthead of the school newspaper.</summary>
    private static void TitleRibbon(Canvas place)
    {
        // The notch is eight pixels deep at rows 11 and 12 and gone at row 0, where 8 - 8.05 falls
        // below zero. The Navy columns lie behind the body and show just where the tail hangs
        // below it, as a fold.
        Canvas tail = Blank(28, 24)
            .Each((x, y, _) => x < 8 - Math.Abs(y - 11.5) * 0.7 ? Colour.None : x > 19 ? Navy : Blue1);
        Canvas ribbon = Blank(200, 44).Draw(tail, 2, 14).Draw(tail.Mirrored(), 170, 14)
            .Fill(22, 5, 156, 28, Paper).Fill(22, 5, 156, 2, Gold2).Fill(22, 31, 156, 2, Gold1);
        // Two outlines need two free pixels, so the tails keep to columns 2 to 197 of 200.
        place.Draw(ribbon.Outlined(Wood0, corners: true).Outlined(Wood0), 0, 0);
    }

    private static void Note(Canvas board, int x, int y, Colour paper, Colour pin)
    {
        board.Fill(x + 2, y + 4, 28, 26, Soil1).Fill(x, y + 2, 28, 26, paper);
        // The lengths come to 20, 14 and 16 pixels.
        for (int line = 0; line < 3; line++)
            board.Fill(x + 4, y + 12 + 5 * line, 20 - line % 2 * 4 - line * 2, 2, Stone1.WithAlpha(130).Over(paper));
        board.Ellipse(x + 10, y, 8, 8, Outline(pin)).Ellipse(x + 10, y, 7, 7, pin).Fill(x + 12, y + 1, 2, 2, White);
    }

    /// <summary>A slate in a frame of grained wood, over a ledge, beside the place of a picture.</summary>
    private static void Slate(Canvas slate, Colour face, Colour rim)
    {
        slate.RoundBox(0, 0, 254, 70, 6, Wood0).RoundBox(2, 2, 250, 66, 4, Step(rim, -1)).RoundBox(2, 2, 249, 64, 4, rim);
        slate.Part(4, 4, 246, 62).Grain(4);
        Colour shadow = Soot.WithAlpha(90).Over(face);
        // The face starts two pixels right of and below the shadow but ends with it, so the shadow
        // stays at the top and left. The ledge then covers the face's last row, 60.
        slate.Fill(79, 7, 168, 54, Wood0).Fill(81, 9, 164, 52, shadow).Fill(83, 11, 162, 50, face)
            .Fill(77, 60, 172, 2, Honey).Fill(77, 62, 172, 2, Wood3).Fill(77, 64, 172, 2, Wood0);
    }

    /// <summary>The two rows at both ends can be cut off alone, and the rows between them are alike.</summary>
    private static void Thumb(Canvas sheet, int y, Colour face, Colour light) => sheet
        .RoundBox(1, y, 12, 45, 2, Wood0).Fill(3, y + 2, 8, 41, face).Fill(3, y + 2, 2, 41, light)
        .Fill(9, y + 2, 2, 41, Step(face, -1));

    private static readonly Canvas
        FootArrow = Icon.Plain("""
            ..........o.....
            ..........oo....
            oooooooooooYo...
            oYYYYYYYYYYYyo..
            oyyyyyyyyyyyyyo.
            oUUUUUUUUUUUUo..
            oooooooooooUo...
            ..........oo....
            ..........o.....
            """),
        Arrow = Icon.Plain("""
            ......oo......
            ......oYo.....
            ......oYYo....
            oooooooYyYo...
            oYYYYYYYyyYo..
            oYyyyyyyyyyYo.
            oYyyyyyyyyyyyo
            oyyyyyyyyyyUo.
            oUUUUUUUyyUo..
            oooooooUyUo...
            ......oUUo....
            ......oUo.....
            ......oo......
            """);
}
