namespace DataBuilder.Pictures.Keypad;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Controls that are touched within windows: the marker round a row, page arrows, the volume slider; and the clock
/// and battery of the keypad.</summary>
public static class TouchControls
{
    [Sheet("system", "buttoneffect.png")]
    internal static void Controls(Canvas sheet)
    {
        var cap = new Canvas(7, 26);
        cap.Fill(2, 0, 5, 2, Wood4).Fill(1, 1, 2, 2, Wood4).Fill(0, 2, 2, 22, Wood4).Fill(1, 23, 2, 2, Wood4)
            .Fill(2, 24, 5, 2, Wood4)
            .Fill(3, 2, 4, 2, White).Fill(2, 3, 2, 20, White).Fill(3, 22, 4, 2, White);
        sheet.Draw(cap, 70, 1).Draw(cap.Mirrored(), 87, 1)
            .Fill(78, 1, 8, 2, Wood4).Fill(78, 3, 8, 2, White).Fill(78, 23, 8, 2, White).Fill(78, 25, 8, 2, Wood4);

        var arrow = PageArrow(Wood4, Honey, Wood2);
        sheet.Draw(arrow, 0, 57).Draw(arrow.Mirrored(), 15, 57);
        var touched = new Canvas(20, 26).Draw(PageArrow(Gold2, White, Gold1), 3, 3)
            .Outlined(Gold3, corners: true).Outlined(Gold2.WithAlpha(150));
        sheet.Draw(touched, 31, 57).Draw(touched.Mirrored(), 52, 57);

        sheet.Fill(73, 57, 9, 23, Wood2).Fill(75, 59, 5, 19, Cream).Fill(75, 59, 5, 2, White).Fill(75, 67, 5, 1, Wood5)
            .Fill(75, 69, 5, 1, Wood5);
        var (minus, plus) = (Round(Blue2, Navy, Blue3, false), Round(Red2, Red0, Red3, true));
        sheet.Draw(minus, 1, 85).Draw(plus, 24, 85).Draw(Glowing(minus, 28, 28), 47, 85).Draw(Glowing(plus, 28, 28), 76, 85);
    }

    [Sheet("system", "notes.png")]
    internal static void Notes(Canvas sheet)
    {
        sheet.Fill(4, 1, 46, 20, Wood1).Fill(5, 2, 44, 18, Butter).Fill(5, 2, 44, 2, White);
        for (var y = 7; y < 19; y += 4)
            sheet.Fill(9, y, 34, 1, Blue3);
        sheet.Draw(Pattern.Draw("""
            ...........ooo.
            ..........orRRo
            .........oyorRo
            ........oyYyoo.
            .......oyYygo..
            ......oyYygo...
            .....oyYygo....
            ....oyYygo.....
            ...oyYygo......
            ..oswygo.......
            ..ossoo........
            .oko...........
            .oo............
            """, "o=wood0 y=gold2 Y=gold3 g=gold1 r=red1 R=red3 s=skin2 w=skin3 k=soot"), 44, 5);
    }

    [Sheet("system", "battery.png")]
    internal static void ClockAndBattery(Canvas sheet)
    {
        for (var digit = 0; digit < 10; digit++)
            sheet.Draw(Lettering.Bold(digit.ToString(), Stone3), 3 + digit * 10, 3)
                .Draw(Lettering.Bold(digit.ToString(), White), 3 + digit * 10, 2);
        sheet.Fill(102, 3, 2, 2, White).Fill(102, 7, 2, 2, White);
        sheet.Draw(Lettering.Small("AM", White), 106, 1).Draw(Lettering.Small("PM", White), 106, 7);
        for (var bars = 0; bars <= 13; bars++)
            Battery(sheet.Part(bars % 5 * 21, 15 + bars / 5 * 12, 21, 11), bars);
        var charging = sheet.Part(84, 39, 21, 11);
        Battery(charging, 0);
        charging.Draw(Pattern.Draw("...ww..\n..ww...\n.wwwww.\n...ww..\n..ww...", "w=gold2"), 6, 3);
    }

    private static void Battery(Canvas battery, int bars)
    {
        battery.Frame(0, 1, 19, 9, White).Fill(19, 3, 2, 5, White);
        for (var bar = 0; bar < bars; bar++)
            battery.Fill(3 + bar, 3, 1, 5, bars <= 2 ? Red2 : White);
    }

    /// <summary>A blunt triangle to the left, lit from above. Its rim is two pixels thick, so that it stays closed when shrunk.
    /// </summary>
    private static Canvas PageArrow(Colour face, Colour light, Colour shade)
    {
        var arrow = new Canvas(15, 20);
        for (var column = 0; column < 9; column++)
        {
            var half = 1 + (column * 3 + 2) / 4;
            arrow.Fill(3 + column, 10 - half, 1, 2 * half, face).Fill(3 + column, 9 + half, 1, 1, shade)
                .Fill(3 + column, 10 - half, 1, System.Math.Min(half, 2), light);
        }

        return arrow.Outlined(Wood1, corners: true).Outlined(Wood1);
    }

    private static Canvas Round(Colour face, Colour rim, Colour light, bool isPlus)
    {
        var button = new Canvas(22, 21).Ellipse(0, 0, 22, 21, rim).Ellipse(2, 2, 18, 17, face).Ellipse(6, 3, 9, 4, light);
        button.Fill(6, 9, 10, 3, White);
        return isPlus ? button.Fill(9, 6, 4, 9, White) : button;
    }

    /// <summary>The control in the middle of a larger picture, with light three pixels round it.</summary>
    private static Canvas Glowing(Canvas control, int width, int height)
    {
        var glowing = new Canvas(width, height);
        for (var rim = 0; rim < 3; rim++)
            glowing.Ellipse(rim, rim, width - 2 * rim, height - 2 * rim, Gold2.WithAlpha(70 + 50 * rim));
        return glowing.Draw(control, (width - control.Width) / 2, (height - control.Height) / 2);
    }
}
