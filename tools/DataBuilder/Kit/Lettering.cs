/*
 * Turns short texts into small pictures from two tables of letter shapes, which are drawn as text
 * in the source and cut up once, when the class is initialised. Both public methods pass their
 * table, spacing and width of a space to one routine, which measures the text, makes a transparent
 * canvas of just that size and sets the pixels letter by letter. The caller gets a new canvas each
 * time, while the tables are shared and only read.
 */
using System.Linq;

namespace DataBuilder.Kit;

/// <summary>Capital letters and digits for the few words that pictures carry: five rows high, or seven with bold
/// strokes.</summary>
public static class Lettering
{
    private static readonly Dictionary<char, string[]> SmallLetters = Shapes(
        ("ABCDEFGHIJKLM", """
            .x. xx. .xx xx. xxx xxx .xx x.x x ..x x.x x.. x...x
            x.x x.x x.. x.x x.. x.. x.. x.x x ..x x.x x.. xx.xx
            xxx xx. x.. x.x xx. xx. x.x xxx x ..x xx. x.. x.x.x
            x.x x.x x.. x.x x.. x.. x.x x.x x x.x x.x x.. x...x
            x.x xx. .xx xx. xxx x.. .xx x.x x .x. x.x xxx x...x
            """),
        ("NOPQRSTUVWXYZ", """
            x..x .x. xx. .x.. xx. .xx xxx x.x x.x x...x x.x x.x xxx
            xx.x x.x x.x x.x. x.x x.. .x. x.x x.x x...x x.x x.x ..x
            x.xx x.x xx. x.x. xx. .x. .x. x.x x.x x.x.x .x. .x. .x.
            x..x x.x x.. x.x. x.x ..x .x. x.x x.x x.x.x x.x .x. x..
            x..x .x. x.. .xxx x.x xx. .x. xxx .x. .x.x. x.x .x. xxx
            """),
        ("0123456789.-'&", """
            .x. .x. xx. xx. x.x xxx .xx xxx .x. .x. . .. x .x..
            x.x xx. ..x ..x x.x x.. x.. ..x x.x x.x . .. x x.x.
            x.x .x. .x. .x. xxx xx. xx. .x. .x. .xx . xx . .x..
            x.x .x. x.. ..x ..x ..x x.x .x. x.x ..x . .. . x.x.
            .x. xxx xxx xx. ..x xx. .x. .x. .x. xx. x .. . .xxx
            """));

    /// <summary>
    /// Holds the same characters as the small table, so a text that can be written in one size can
    /// be written in the other. Empty pixels inside a letter must be dots, as a blank would end its
    /// group.
    /// </summary>
    private static readonly Dictionary<char, string[]> BoldLetters = Shapes(
        ("ABCDEFGHIJKLM", """
            .xxx. xxxx. .xxxx xxxx. xxxxx xxxxx .xxxx xx.xx xx ...xx xx.xx xx... xx...xx
            xx.xx xx.xx xx... xx.xx xx... xx... xx... xx.xx xx ...xx xx.xx xx... xxx.xxx
            xx.xx xx.xx xx... xx.xx xx... xx... xx... xx.xx xx ...xx xxxx. xx... xxxxxxx
            xxxxx xxxx. xx... xx.xx xxxx. xxxx. xx.xx xxxxx xx ...xx xxx.. xx... xx.x.xx
            xx.xx xx.xx xx... xx.xx xx... xx... xx.xx xx.xx xx xx.xx xxxx. xx... xx...xx
            xx.xx xx.xx xx... xx.xx xx... xx... xx.xx xx.xx xx xx.xx xx.xx xx... xx...xx
            xx.xx xxxx. .xxxx xxxx. xxxxx xx... .xxxx xx.xx xx .xxx. xx.xx xxxxx xx...xx
            """),
        ("NOPQRSTUVWXYZ", """
            xx..xx .xxx. xxxx. .xxx.. xxxx. .xxxx xxxxxx xx.xx xx.xx xx...xx xx.xx xx..xx xxxxx
            xxx.xx xx.xx xx.xx xx.xx. xx.xx xx... ..xx.. xx.xx xx.xx xx...xx xx.xx xx..xx ...xx
            xxxxxx xx.xx xx.xx xx.xx. xx.xx xx... ..xx.. xx.xx xx.xx xx.x.xx .xxx. .xxxx. ..xx.
            xx.xxx xx.xx xxxx. xx.xx. xxxx. .xxx. ..xx.. xx.xx xx.xx xx.x.xx ..x.. ..xx.. .xx..
            xx..xx xx.xx xx... xx.xx. xx.xx ...xx ..xx.. xx.xx xx.xx xxxxxxx .xxx. ..xx.. xx...
            xx..xx xx.xx xx... xx.xx. xx.xx ...xx ..xx.. xx.xx .xxx. xxx.xxx xx.xx ..xx.. xx...
            xx..xx .xxx. xx... .xxxxx xx.xx xxxx. ..xx.. .xxx. ..x.. xx...xx xx.xx ..xx.. xxxxx
            """),
        ("0123456789.-'&", """
            .xxx. .xx. xxxx. xxxx. xx.xx xxxxx .xxx. xxxxx .xxx. .xxx. .. ... xx .xx...
            xx.xx xxx. ...xx ...xx xx.xx xx... xx... ...xx xx.xx xx.xx .. ... xx xx.x..
            xx.xx .xx. ...xx ...xx xx.xx xxxx. xxxx. ..xx. xx.xx xx.xx .. ... .. .xx...
            xx.xx .xx. ..xx. .xxx. xxxxx ...xx xx.xx ..xx. .xxx. .xxxx .. xxx .. xxxx.x
            xx.xx .xx. .xx.. ...xx ...xx ...xx xx.xx .xx.. xx.xx ...xx .. ... .. xx.xx.
            xx.xx .xx. xx... ...xx ...xx ...xx xx.xx .xx.. xx.xx ...xx xx ... .. xx.xx.
            .xxx. xxxx xxxxx xxxx. ...xx xxxx. .xxx. .xx.. .xxx. .xxx. xx ... .. .xxxxx
            """));

    /// <summary>Writes a word five rows high, with one empty column between the letters.</summary>
    public static Canvas Small(string text, Colour colour) => Write(text, colour, SmallLetters, 1, 2);

    /// <summary>Writes a word seven rows high in strokes of two pixels.</summary>
    public static Canvas Bold(string text, Colour colour, int spacing = 1) => Write(text, colour, BoldLetters, spacing, 3);

    /// <summary>
    /// The text may hold spaces and the characters of the table; others, small letters among them,
    /// throw KeyNotFoundException.
    /// </summary>
    private static Canvas Write(string text, Colour colour, Dictionary<char, string[]> shapes, int spacing, int blank)
    {
        // The first row decides a letter's width, so its other rows must be just as long. A space
        // has no shape and takes its width from the caller.
        int Width(char letter) => letter == ' ' ? blank : shapes[letter][0].Length;
        // Spacing follows every letter, so the last one's is taken off: "A B" in small letters
        // needs (3+1) + (2+1) + (3+1) - 1 = 10 columns. The height is read from A, which each
        // table must therefore contain, with as many rows as its other letters.
        Canvas word = Blank(text.Sum(letter => Width(letter) + spacing) - spacing, shapes['A'].Length);
        int x = 0;
        foreach (char letter in text)
        {
            // A space must skip this loop, since looking it up in the table would throw.
            for (int row = 0; letter != ' ' && row < word.Height; row++)
            {
                for (int column = 0; column < Width(letter); column++)
                {
                    // Other pixels stay transparent, so the word can be laid over a picture.
                    if (shapes[letter][row][column] == 'x')
                        word[x + column, row] = colour;
                }
            }

            // Spaces advance too: in "A B" the letters start at columns 0 and 7, with four empty
            // columns between them.
            x += Width(letter) + spacing;
        }

        return word;
    }

    /// <summary>Reads rows of letters that stand side by side, one blank between them.</summary>
    private static Dictionary<char, string[]> Shapes(params (string Letters, string Rows)[] blocks) => blocks
        .SelectMany(block => block.Letters.Select((letter, place) => (letter, Shape: Array.ConvertAll(
            block.Rows.Split('\n'), row => row.Split(' ')[place]))))
        .ToDictionary(pair => pair.letter, pair => pair.Shape);
}
