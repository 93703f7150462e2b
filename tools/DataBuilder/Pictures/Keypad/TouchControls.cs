/*
 * Paints three sheets from small drawings laid at fixed places: the touch controls, the notepad,
 * and the digits and battery states of the clock. The controls are drawn in the game's pixels and
 * enlarged, while the other two sheets are painted at their own size. Round builds a button at
 * rest and Glowing turns a control into its touched form. A control that grows needs a larger
 * place on the sheet.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Keypad;

/// <summary>Controls that are touched within windows: the marker round a row, page arrows, the volume slider; and the clock
/// and battery of the keypad.</summary>
public static class TouchControls
{
    /// <summary>The sheet is three times the size that the game's numbers assume, and is shown at three quarters of that. So
    /// four of its pixels are one of the game's.</summary>
    private const int Unit = 3, Pixel = 4;

    [Sheet("system", "buttoneffect.png")]
    internal static void Controls(Canvas sheet)
    {
        Canvas Place(int x, int y, int width, int height) => sheet.Part(x * Unit, y * Unit, width * Unit, height * Unit);
        // The place counts in units of 3 and the control in pixels of 4: the arrow of 11 by 13
        // becomes 44 by 52, centred in 45 by 60.
        void Put(Canvas control, int x, int y, int width, int height) =>
            Place(x, y, width, height).Centre(control.Enlarged(Pixel));

        Canvas marker = Blank(22, 26).RoundBox(0, 0, 22, 26, 5, Wood4).RoundBox(2, 2, 18, 22, 3, White)
            .RoundBox(4, 4, 14, 18, 0, Colour.None).Enlarged(Unit);
        // The marker is cut into left end, middle and right end, 7 + 8 + 7 = 22 units. Each
        // negative offset is the width already taken, so the pieces join without gap or overlap.
        Place(70, 1, 7, 26).Draw(marker, 0, 0);
        Place(78, 1, 8, 26).Draw(marker, -7 * Unit, 0);
        Place(87, 1, 7, 26).Draw(marker, -15 * Unit, 0);

        Canvas touched = Glowing(Arrow.Recoloured("wood4=gold2 gold2=gold3 wood3=gold1"));
        Put(Arrow, 0, 57, 15, 20);
        Put(Arrow.Mirrored(), 15, 57, 15, 20);
        Put(touched, 31, 57, 20, 26);
        Put(touched.Mirrored(), 52, 57, 20, 26);
        Put(Knob, 73, 57, 9, 23);

        Canvas minus = Round(Blue2, Navy, isPlus: false), plus = Round(Red2, Red0, isPlus: true);
        Put(minus, 1, 85, 22, 21);
        Put(plus, 24, 85, 22, 21);
        Put(Glowing(minus), 47, 85, 28, 28);
        Put(Glowing(plus), 76, 85, 28, 28);
    }

    [Sheet("system", "notes.png")]
    internal static void Notes(Canvas sheet)
    {
        sheet.Fill(4, 1, 46, 20, Wood1).Fill(5, 2, 44, 18, Butter).Fill(5, 2, 44, 2, White);
        for (int y = 7; y < 19; y += 4)
            sheet.Fill(9, y, 34, 1, Blue3);
        // The pencil comes last because it lies across the paper's right edge: it starts at column
        // 44, and the paper ends at 49.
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
        // The darker digit lies one row lower and is drawn first, so that it shows only as a
        // shadow below the white one.
        for (int digit = 0; digit < 10; digit++)
            sheet.Draw(Lettering.Bold(digit.ToString(), Stone3), 3 + digit * 10, 3)
                .Draw(Lettering.Bold(digit.ToString(), White), 3 + digit * 10, 2);
        sheet.Fill(102, 3, 2, 2, White).Fill(102, 7, 2, 2, White);
        sheet.Draw(Lettering.Small("AM", White), 106, 1).Draw(Lettering.Small("PM", White), 106, 7);
        // Five pictures a row: 13 bars go to column 3 of row 2, at 63, 39. That leaves the last
        // place of the row for the charging battery.
        for (int bars = 0; bars <= 13; bars++)
            Battery(sheet.Part(bars % 5 * 21, 15 + bars / 5 * 12, 21, 11), bars);
        Canvas charging = sheet.Part(84, 39, 21, 11);
        Battery(charging, 0);
        charging.Draw(Pattern.Draw("...ww..\n..ww...\n.wwwww.\n...ww..\n..ww...", "w=gold2"), 6, 3);
    }

    private static void Battery(Canvas battery, int bars)
    {
        battery.Frame(0, 1, 19, 9, White).Fill(19, 3, 2, 5, White);
        // Bars are one pixel wide and touch, so 13 of them fill columns 3 to 15 of the frame. One
        // or two are red; zero leaves it empty.
        for (int bar = 0; bar < bars; bar++)
            battery.Fill(3 + bar, 3, 1, 5, bars <= 2 ? Red2 : White);
    }

    private static Canvas Round(Colour face, Colour rim, bool isPlus)
    {
        // For a minus the upright has no width and paints nothing.
        Canvas sign = Blank(8, 8).Fill(0, 3, 8, 2, White).Fill(3, 0, isPlus ? 2 : 0, 8, White);
        return Blank(16, 15).Ellipse(0, 0, 16, 15, rim).Ellipse(1, 1, 14, 13, Step(face, -1))
            .Ellipse(1, 1, 13, 12, Step(face, 1)).Ellipse(2, 2, 12, 11, face).Draw(sign.Shadowed(Step(face, -1)), 4, 3);
    }

    /// <summary>
    /// The glow needs room: touched buttons get places of 28 by 28 units instead of 22 by 21.
    /// </summary>
    private static Canvas Glowing(Canvas control) => control.Edged(Gold3).Lined(Gold2.WithAlpha(150));

    private static readonly Canvas
        Arrow = Icon.Plain("""
            ......OO...
            .....OYO...
            ....OYyO...
            ...OYyyOOOO
            ..OYyyyYYYO
            .OYyyyyyyyO
            OYyyyyyyyUO
            .OUUUUUUUTO
            ..OTUUUTTTO
            ...OTUTOOOO
            ....OTTO...
            .....OTO...
            ......OO...
            """),
        Knob = Icon.Tag(6, 17, Cream, Wood1).Fill(2, 6, 2, 1, Wood3).Fill(2, 8, 2, 1, Wood3).Fill(2, 10, 2, 1, Wood3);
}
