namespace form;

/// <content>Texts: translation, numbers, money and counts.</content>
public abstract partial class MyFormBase
{
    public const int TenThousand = 10000, Thousand = 1000;

    private const int ShadowAnchor = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP;

    public static bool Jp => Language.Japanese;

    public static bool En => Language.English;

    public static bool IsJapanese_LanguageCode => Language.GetLanguageCode() is null or "" or "ja-JP";

    /// <summary>The Japanese text in the player's language; the text itself when it has no translation.</summary>
    public static string LT(string text) => Language.TranslateText(text, true);

    /// <summary>The same, with "&lt;0&gt;", "&lt;1&gt;" ... replaced by the translated parts of <paramref name="arg"/>, which a TAB
    /// separates.</summary>
    public static string LT(string text, string arg) => StringUtil.Replace(LT(text), arg);

    public static string LT(string text, long value) => StringUtil.Replace(LT(text), "<0>", value.ToString());

    /// <summary>A format for the next text; every call gives the same object. One that is kept has to be an own one.</summary>
    public static TextFormat LF(string format) => TextFormat.Create(format);

    /// <inheritdoc cref="Language.Unit"/>
    public static string Unit(long value, int cs) => Language.Unit(value, cs);

    public static string Comma(long value) => Unit(value, 1);

    public static string YEN(long value) => YEN("円", value, 1);

    public static string YEN(long value, int comma) => YEN("円", value, comma);

    public static string YEN(string text, long value) => YEN(text, value, 1);

    /// <inheritdoc cref="Language.YEN(string, long, int)"/>
    public static string YEN(string text, long value, int comma) => Language.YEN(text, value, comma);

    /// <summary>Yen for a table: the full ten thousands, with the unit "万" or "万円". Other languages count in thousands.</summary>
    public static string ShortYen(string text, long yen) => YEN(text, yen / (Jp ? TenThousand : Thousand));

    /// <summary>The same for money that the rules count in ten thousands.</summary>
    public static string TenThousands(string text, long value) => ShortYen(text, value * TenThousand);

    public static string UNI(string text, long value) => UNI(text, value, 1);

    /// <summary>A count with its unit, the same in every language.</summary>
    public static string UNI(string text, long value, int comma) => Unit(value, comma) + text;

    /// <summary>Fills a text on its left to at least so many bytes of UTF-8.</summary>
    public static string Format(string str, int len, char padding = ' ') => StringUtil.FormatString(str, len, padding);

    public static string Format(int v, int len, char padding = ' ') => Format(v.ToString(), len, padding);

    public static string Format(long v, int len, char padding = ' ') => Format(v.ToString(), len, padding);

    public static string Replace(string text, string arg) => StringUtil.Replace(text, arg);

    public static string Replace(string text, string oldStr, string newStr) => StringUtil.Replace(text, oldStr, newStr);

    /// <summary>None to three dots behind a text that something goes on: one more every fourth frame.</summary>
    protected static string Dots(int frames) => (frames / 4 % 4) switch { 0 => "", 1 => ".", 2 => "..", _ => "..." };

    public static void DrawStringShadow(Graphics g, string str, int x, int y) => DrawStringShadow(g, str, x, y, ShadowAnchor);

    /// <summary>Draws a text in the current colour with a black shadow.</summary>
    public static void DrawStringShadow(Graphics g, string str, int x, int y, int anchor)
    {
        int color = g.GetColor();
        g.SetColor(0, 0, 0);
        g.DrawString(str, x + 1, y + 1, anchor);
        g.SetColor(color);
        g.DrawString(str, x, y, anchor);
    }
}
