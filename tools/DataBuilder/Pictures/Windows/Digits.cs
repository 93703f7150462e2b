/*
 * Paints the digits of the interface and the signs beside them at fixed places on two sheets. The
 * shapes are text tables with glyphs side by side; Shape cuts one out by its number and colours
 * it. Draw sets the money and date digits, DrawSmall the narrow ones. DrawJapaneseDate clears the
 * place where Draw puts Y, M and W, so it has to come after Draw.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>Numbers of windows and top bar, and all that stands beside them: coin, comma, date letters.</summary>
public static class Digits
{
    /// <summary>Money digits are 8 pixels apart, in rows of one colour each.</summary>
    private static readonly (int Y, Colour Colour)[] MoneyRows =
    [
        (65, WindowColours.Gain), (75, WindowColours.Loss), (123, WindowColours.Plain), (133, WindowColours.Caption),
    ];

    /// <summary>
    /// The place in the row is the digit, so 7 is the eighth group. Shape splits at each space, so
    /// a second space between two groups would shift the numbers of those behind it.
    /// </summary>
    private const string MoneyShapes = """
        .xxxx. ..xx.. .xxxx. .xxxx. ...xx. xxxxxx .xxxx. xxxxxx .xxxx. .xxxx.
        xx..xx .xxx.. xx..xx xx..xx ..xxx. xx.... xx..xx xx..xx xx..xx xx..xx
        xx..xx xxxx.. xx..xx ....xx .xxxx. xx.... xx.... ....xx xx..xx xx..xx
        xx..xx ..xx.. ...xxx ..xxx. xx.xx. xxxxx. xxxxx. ...xx. .xxxx. xx..xx
        xx..xx ..xx.. ..xxx. ....xx xx.xx. ....xx xx..xx ...xx. xx..xx .xxxxx
        xx..xx ..xx.. .xxx.. ....xx xxxxxx ....xx xx..xx ..xx.. xx..xx ....xx
        xx..xx ..xx.. xxx... xx..xx ...xx. xx..xx xx..xx ..xx.. xx..xx xx..xx
        .xxxx. .xxxx. xxxxxx .xxxx. ...xx. .xxxx. .xxxx. ..xx.. .xxxx. .xxxx.
        """;

    /// <summary>Wide, and the 1 furthest right: the months 10 to 12 have their digits 11 pixels apart.</summary>
    private const string DateShapes = """
        .xxxxxx. ....xxx.. .xxxxxx. .xxxxxx. ....xxx. xxxxxxxx ..xxxxx. xxxxxxxx .xxxxxx. .xxxxxx.
        xxx..xxx ..xxxxx.. xxx..xxx xxx..xxx ...xxxx. xx...... .xxx.... xx...xxx xxx..xxx xxx..xxx
        xx....xx .xxxxxx.. xx....xx ......xx ..xxxxx. xx...... xxx..... .....xx. xx....xx xx....xx
        xx....xx ....xxx.. .....xxx .....xxx .xxx.xx. xxxxxxx. xxxxxxx. ....xxx. xxx..xxx xx....xx
        xx....xx ....xxx.. ....xxx. ..xxxxx. xxx..xx. xx...xxx xxx..xxx ....xx.. .xxxxxx. xxx..xxx
        xx....xx ....xxx.. ...xxx.. .....xxx xx...xx. ......xx xx....xx ...xxx.. xxx..xxx .xxxxxxx
        xx....xx ....xxx.. ..xxx... ......xx xxxxxxxx ......xx xx....xx ...xx... xx....xx .....xxx
        xxx..xxx ....xxx.. .xxx.... xxx..xxx .....xx. xxx..xxx xxx..xxx ..xxx... xxx..xxx ....xxx.
        .xxxxxx. .xxxxxxxx xxxxxxxx .xxxxxx. .....xx. .xxxxxx. .xxxxxx. ..xxx... .xxxxxx. .xxxxx..
        """;

    /// <summary>One stroke wide, five columns with the gap.</summary>
    private const string SmallShapes = """
        .xx. .x.. .xx. xxx. ..x. xxxx .xx. xxxx .xx. .xx.
        x..x xx.. x..x ...x .xx. x... x... ...x x..x x..x
        x..x .x.. ...x ...x x.x. xxx. xxx. ..x. x..x x..x
        x..x .x.. ..x. .xx. x.x. ...x x..x ..x. .xx. .xxx
        x..x .x.. .x.. ...x xxxx ...x x..x .x.. x..x ...x
        x..x .x.. x... ...x ..x. x..x x..x .x.. x..x ...x
        .xx. xxx. xxxx xxx. ..x. .xx. .xx. .x.. .xx. .xx.
        """;

    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        foreach ((int y, Colour colour) in MoneyRows)
        {
            // Edged makes a 6 by 8 glyph 8 by 10, which just fills its cell: the 9 starts at 140 +
            // 72 = 212 and ends at 219, right before the comma.
            for (int digit = 0; digit < 10; digit++)
                sheet.Part(140 + digit * 8, y, 8, 10).Draw(Money(digit, colour).Edged(), 0, 0);
        }

        // The comma hangs low in the gap between two digits.
        (int Y, Colour Colour)[] commas = [(71, WindowColours.Gain), (81, WindowColours.Loss), (129, WindowColours.Plain)];
        // Each y is that of a money row plus 6. For the row at 65 the comma takes y 73 and 74, the
        // last two of the cell. The row at 133 gets none.
        foreach ((int y, Colour colour) in commas)
            sheet.Fill(221, y + 2, 2, 1, colour).Fill(220, y + 3, 2, 1, colour);

        foreach ((int y, Colour rim) in new[] { (65, Gold0), (75, Red1), (123, Wood0) })
            sheet.Draw(Coin(rim), 131, y);

        // With the two empty rows and the rim above it, the cross spans y 68 to 72, within the
        // digits' 66 to 73.
        sheet.Draw(Pattern.Draw("""
            .......
            .......
            .xx.xx.
            ..xxx..
            ...x...
            ..xxx..
            .xx.xx.
            """, "x=navy").Edged(), 231, 65);

        for (int digit = 0; digit < 10; digit++)
            sheet.Draw(Shape(DateShapes, digit, Violet0), 132 + digit * 10, 86);
        sheet.Draw(Lettering.Bold("Y", Wood2), 91, 89).Draw(Lettering.Bold("M", Wood2), 105, 88)
            .Draw(Lettering.Bold("W", Wood2), 118, 88);
        // The dot has the same rim, but made by hand. Its core ends at y 92, as does the
        // lettering: 84 + 1 for the rim + 7 rows.
        sheet.Draw(Icon.Plain("""
            tt........
            tt........
            tt........
            tt...tt.tt
            tt...tt.tt
            tt...tt.tt
            tttt..ttt.
            tttt...t..
            """).Edged(Butter), 73, 84).Fill(85, 90, 4, 4, Butter).Fill(86, 91, 2, 2, Wood2);
    }

    /// <summary>年, 月 and 週 in the places of Y, M and W.</summary>
    [Sheet("com", 88, Language = "Japanese")]
    internal static void DrawJapaneseDate(Canvas sheet)
    {
        const string Signs = """
            ..xx....... ..xxxxxxx xx..xxxxxxxx
            .xxxxxxxxx. ..xx...xx .xx.x..x...x
            xx...xx.... ..xx...xx ....xxxxxx.x
            .....xx.... ..xxxxxxx ....x..x...x
            ..xxxxxxxx. ..xx...xx xxx.xxxxxxxx
            ..xx.xx.... ..xx...xx .xx.x......x
            ..xx.xx.... ..xxxxxxx .xx.x.xxxx.x
            xxxxxxxxxxx ..xx...xx .xx.x.x..x.x
            .....xx.... ..xx...xx .xxx..xxxx.x
            .....xx.... .xx....xx .xxx......xx
            .....xx.... xx...xxxx xx.xxxxxxxxx
            """;
        // The cleared place runs from x 91 to 130, which spares the dot that ends at 88 and the
        // date digits from 132.
        sheet.Fill(91, 84, 40, 13, Colour.None).Draw(Shape(Signs, 0, Wood2), 91, 86).Draw(Shape(Signs, 1, Wood2), 104, 85)
            .Draw(Shape(Signs, 2, Wood2), 117, 85);
    }

    [Sheet("com", 0)]
    internal static void DrawSmall(Canvas sheet)
    {
        for (int digit = 0; digit < 10; digit++)
            sheet.Draw(Shape(SmallShapes, digit, Soot), digit * 5, 18);
    }

    /// <summary>A digit of 6 by 8 pixels.</summary>
    public static Canvas Money(int digit, Colour colour) => Shape(MoneyShapes, digit, colour);

    /// <summary>One of the shapes that stand side by side.</summary>
    private static Canvas Shape(string rows, int number, Colour colour)
    {
        // A raw string keeps the line ends of its source, so this file needs plain line feeds. A
        // carriage return would count as a column of the last glyph, and the last row, which has
        // none, would then be read past its end.
        string[] lines = rows.Split('\n');
        // The first row alone sets the width, so glyphs of a table may differ (the 1 of the dates
        // has 9 columns, the others 8), but a glyph needs the same width in all its rows.
        Canvas shape = Blank(lines[0].Split(' ')[number].Length, lines.Length);
        return shape.Each((x, y, _) => lines[y].Split(' ')[number][x] == 'x' ? colour : Colour.None);
    }

    private static Canvas Coin(Colour rim) => Icon.Lined("""
        .YYYyy.
        YwyTyyg
        YyyTYyg
        YyyTYyg
        YyyTYyg
        yyyyYgg
        .ggggg.
        """, rim);
}
