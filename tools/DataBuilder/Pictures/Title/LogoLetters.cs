/*
 * Builds the letter shapes that the logo then gives its outline, shadow and plate. Japanese and
 * English each return a canvas holding only White and Butter on an empty ground, so that a caller
 * can tell letter from ground by IsNone. Strokes are written as point lists and drawn by a Brush;
 * the dense inside of one kanji is a pixel pattern instead. Japanese places every sign by a fixed
 * table, while English hands each word to Word, which spaces and centres it by the widths in
 * Capitals.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>The bare shapes of the title's letters, all made with one round brush: white above, butter below.</summary>
internal static class LogoLetters
{
    /// <summary>ふもとの学園 on the ribbon of the English title.</summary>
    public static readonly Canvas SmallJapanese = Pattern.Draw("""
        ...xxx...... ...xx...... ..xx....... ...xxxxx... .x...x...x. xxxxxxxxxxx
        .....xx..... ...xx...... ..xx....... .xxx.xx.xx. ..x..x..x.. x....x....x
        ............ xxxxxxxx... ..xx...xxx. .xx..xx..xx xxxxxxxxxxx x.xxxxxxx.x
        ....xx...... ..xx....... ...xxxxx... xx...xx..xx x.........x x....x....x
        ....xx...... ..xx....... ..xxx...... xx..xx...xx x.xxxxxx..x xxxxxxxxxxx
        .....xx..xx. xxxxxxx.... .xx........ xx..xx...xx ......xx... x..x...x..x
        .xx...xx..xx ..xx....xx. xx......... xx.xx....xx .....xx.... x..xxxxx..x
        .xx...xx..xx ..xx.....xx xx......... xxxxx...xx. xxxxxxxxxxx x..xx.x.x.x
        xx....xx..xx ..xx.....xx xx......... .xxx...xxx. .....xx.... x.x.x..x..x
        xx.x..xx.... ..xxx...xx. .xxxxxxxxx. .....xxx... .....xx.... x...xx..x.x
        ...xxxx..... ....xxxxx.. ..xxxxxxxx. ........... ...xxxx.... xxxxxxxxxxx
        """.Replace(" ", "...."), "x=butter");

    /// <summary>Strokes on a square of 32 units, with their place, enlargement and radius. The two kanji are dense: they are
    /// drawn pixel for pixel, and of 園 only the frame.</summary>
    private static readonly (string Strokes, int X, int Y, double Scale, double Radius)[] JapaneseStrokes =
    [
        ("12,4 16,6 19,8; 16,13 15,15.5 19,20 18,26.5 12,27; 6.5,19 5,22 3.5,26; 25,17 27.5,20 29,25", 10, 29, 1.08, 2.7),
        ("15,3 13,12 12,21 15,28 23,28 27,21; 6,10 14,10.5 22,9.5; 5,18 13,18.5 20,17.5", 44, 28, 1.08, 2.7),
        ("9,4 10,9 13,14; 25,8 17,13 8,20 9,27 17,28.5 26,28", 75, 30, 1.07, 2.7),
        ("17.5,7 16,16 11,24.5 5.5,22 5,14.5 11,7 19,5 26,10 27.5,18 24,25 18.5,28", 107, 29, 1.07, 2.7),
        ("7,3 9,7; 16,2 17,7; 27,3 24,7; - 3,16 3,11 31,11 31,16; - 10,18 23,18 17,23; 2,27 32,27; 17,23 17.5,32 16,36 11,36",
            144, 27, 1, 2.3),
        ("- 9,2 33,2; 33,2 38,4 40,9; - 40,9 40,33; 40,33 38,38 33,40; - 33,40 9,40; 9,40 4,38 2,33; - 2,33 2,9; 2,9 4,4 9,2",
            184, 25, 1, 2.2),
    ];

    /// <summary>The inside of 園, set by hand: a brush as broad as the others would close its gaps.</summary>
    private static readonly Canvas Enclosed = Pattern.Draw("""
        .............xxxx.............
        .............xxxx.............
        .....xxxxxxxxxxxxxxxxxxxx.....
        ....xxxxxxxxxxxxxxxxxxxxxx....
        ....xxxxxxxxxxxxxxxxxxxxxx....
        .....xxxxxxxxxxxxxxxxxxxx.....
        .............xxxx.............
        .............xxxx.............
        .xxxxxxxxxxxxxxxxxxxxxxxxxxxx.
        xxxxxxxxxxxxxxxxxxxxxxxxxxxxxx
        xxxxxxxxxxxxxxxxxxxxxxxxxxxxxx
        .xxxxxxxxxxxxxxxxxxxxxxxxxxxx.
        ..............................
        ..............................
        .....xxxxxxxxxxxxxxxxxxxx.....
        ....xxxxxxxxxxxxxxxxxxxxxx....
        ....xxxxxxxxxxxxxxxxxxxxxx....
        ....xxxx..............xxxx....
        ....xxxx..............xxxx....
        ....xxxxxxxxxxxxxxxxxxxxxx....
        ....xxxxxxxxxxxxxxxxxxxxxx....
        .....xxxxxxxxxxxxxxxxxxxx.....
        .........xxxxx..xxxx......xx..
        ......xxxxxxxx..xxxxx...xxxxx.
        ..xxxxxxxxxxxx...xxxxxxxxxxx..
        .xxxxxxx..xxxx....xxxxxxxx....
        ..xxxx....xxxx.....xxxxxx.....
        ..........xxxx.......xxxxxxx..
        ..........xxxx.........xxxxxx.
        ...........xx............xxx..
        """, "x=white");

    /// <summary>What the frame of 園 encloses.</summary>
    public static bool IsEnclosed(int x, int y) => x is >= 187 and < 223 && y is >= 28 and < 64;

    /// <summary>Capitals 20 units high, with their widths.</summary>
    private static readonly Dictionary<char, (string Strokes, double Width)> Capitals = new()
    {
        ['F'] = ("- 0,20 0,0 14,0; 0,10.5 11,10.5", 13),
        ['O'] = ("10,0 15,1.3 18.7,5 20,10 18.7,15 15,18.7 10,20 5,18.7 1.3,15 0,10 1.3,5 5,1.3 10,0 15,1.3", 19),
        ['T'] = ("0,0 18,0; 9,0 9,20", 17.5),
        ['H'] = ("0,0 0,20; 16,0 16,20; 0,10 16,10", 17),
        ['I'] = ("0,0 0,20", 1),
        ['L'] = ("- 0,0 0,20 13,20", 13),
        ['S'] = ("15,2 8,0 2,2 1.5,7 8,10 14.5,13 14,18 8,20 0,18", 16),
        ['C'] = ("17,2.5 10,0 3,3 0,10 3,17 10,20 17,17.5", 17.5),
    };

    /// <summary>
    /// Everything is drawn in White first and coloured at the end, so strokes and pixel pattern
    /// change colour on the same row.
    /// </summary>
    public static Canvas Japanese(int width, int height)
    {
        // A point of a stroke is multiplied by the scale and then moved to the sign's place: 12,4
        // in the first sign lands near 23,33.
        Canvas shape = Blank(width, height);
        foreach ((string strokes, int x, int y, double scale, double radius) in JapaneseStrokes)
            new Brush(shape, radius, White).Draw(strokes, x, y, scale);
        // The pattern fills columns 190 to 219 and rows 31 to 60. IsEnclosed covers the same
        // square with three pixels more on each side, so the two must be moved together. From row
        // 49 down the letters turn to Butter.
        return shape.Draw(Enclosed, 190, 31).Each((x, y, old) => !old.IsNone && y > 48 ? Butter : old);
    }

    /// <summary>
    /// The numbers after each word are its top row, its scale in height and in width, and the brush
    /// radius.
    /// </summary>
    public static Canvas English(int width, int height)
    {
        Canvas shape = Blank(width, height);
        // With the brush, this line covers about rows 24 to 48 and the next about 53 to 69, so a
        // larger scale or radius soon makes them touch.
        Word(shape, "FOOTHILL", 27, 0.92, 1.01, 2.7);
        Word(shape, "SCHOOL", 55, 0.6, 0.72, 2.1);
        return shape;
    }

    /// <summary>Writes a word in the middle. Heights and widths are scaled each by their own measure.</summary>
    private static void Word(Canvas shape, string word, int top, double scale, double widening, double radius)
    {
        // Each word gets a strip of its own, because the change of colour is measured from the top
        // of the word. The strip must hold the margin of 4, the letter's height and the radius: 4
        // + 18.4 + 2.7 is about 25 of its 30 rows.
        Canvas line = Blank(shape.Width, 30);
        // The margin leaves room for the brush, which reaches a radius beyond the points of the
        // first letter.
        double x = 4.0;
        // A letter that is missing from Capitals makes the lookup throw, so a new word may need
        // new entries.
        foreach (char letter in word)
        {
            (string strokes, double width) = Capitals[letter];
            // The brush multiplies by the scale as well, so dividing by it here leaves exactly the
            // widening across. Only the place drawn at is cut to a whole pixel; x keeps its
            // fraction, so the errors do not add up.
            new Brush(line, radius, White) { Widening = widening / scale }.Draw(strokes, (int)x, 4, scale);
            // Two radii make up for the thickness of the strokes, and 4.5 is the clear gap: F in
            // the upper word moves x on by 13.13 + 5.4 + 4.5, about 23.
            x += width * widening + 2 * radius + 4.5;
        }

        // Changes colour at 12 of the 20 units: from row 16 of the strip for the upper word, from
        // row 12 for the lower.
        line.Each((_, y, old) => !old.IsNone && y > 4 + 12 * scale ? Butter : old);
        // Taking off the two radii leaves 4.5 after the last stroke, close to the 4 before the
        // first, so the word sits in the middle. FOOTHILL ends at x = 196.8, which gives a length
        // of 191 and a left edge of 24. The 4 taken from the top cancels the strip's margin.
        shape.Draw(line, (shape.Width - (int)(x - 2 * radius)) / 2, top - 4);
    }
}
