using System.Globalization;
using System.IO;
using System.Text;

namespace ext.util;

/// <content>Texts with colour tags, durations, directions and blocked words.</content>
public partial class Lib
{
    public const sbyte YES = 0, NO = 1, ERR_NUM = -1;
    public const sbyte DIR_UP = 0, DIR_RIGHT = 1, DIR_DOWN = 2, DIR_LEFT = 3;

    public static readonly int[][] DIR_LIST = [[0, -1], [1, 0], [0, 1], [-1, 0]];
    public static readonly string[] DIR_STR = ["UP", "RIGHT", "DOWN", "LEFT"];

    private const string ColourTag = "<co=", ColourEndTag = "</co>";

    private static readonly int[] getTimeSplit_ = new int[3];
    private static readonly Lazy<string[]> BlockedWords = new(ReadBlockedWords);

    public static string GetYesNoStr(sbyte flag) => flag == YES ? "YES" : "NO";

    public static int TagStringWidth(Graphics g, string value, string args) =>
        g.GetFont().StringWidth(GetEraseTagStr(value, args));

    /// <summary>The text with its placeholders filled and without tags. A tag that is never closed takes the rest along.
    /// </summary>
    public static string GetEraseTagStr(string value, string args)
    {
        var plain = new StringBuilder();
        bool isInTag = false;
        foreach (char letter in StringUtil.Replace(value, args))
        {
            if (letter is '<' or '>')
                isInTag = letter == '<';
            else if (!isInTag)
                plain.Append(letter);
        }

        return plain.ToString();
    }

    /// <summary>Draws letter by letter, in the context's colour up to the first tag; the closing tag goes to
    /// <paramref name="color"/>, which is also the answer. Only the bare anchors CENTER and RIGHT move the text.</summary>
    /// <exception cref="FormatException">A colour tag lacks its six hexadecimal digits.</exception>
    public static int DrawTagString(Graphics g, string s, int x, int y, int color, int anchor)
    {
        if (anchor is Graphics.ANCHOR_CENTER or Graphics.ANCHOR_RIGHT)
            x = AnchoredLeft(x, TagStringWidth(g, s, ""), anchor);
        for (int at = 0; at < s.Length; at++)
        {
            if (s[at] == '<')
            {
                int end = s.IndexOf('>', at) is var close and >= 0 ? close : s.Length - 1;
                ApplyTag(g, s.AsSpan(at..(end + 1)), color);
                at = end;
                continue;
            }

            string letter = s[at].ToString();
            g.DrawString(letter, x, y);
            x += g.GetFont().StringWidth(letter);
        }

        return color;
    }

    private static void ApplyTag(Graphics g, ReadOnlySpan<char> tag, int baseColor)
    {
        const int Digits = 6;
        if (tag.StartsWith(ColourEndTag))
            g.SetColor(baseColor);
        if (!tag.StartsWith(ColourTag))
            return;
        if (tag.Length < ColourTag.Length + Digits)
            throw new FormatException($"The colour tag {tag} is too short");
        int rgb = int.Parse(tag.Slice(ColourTag.Length, Digits), NumberStyles.AllowHexSpecifier);
        g.SetColor(rgb >> 16, rgb >> 8 & 255, rgb & 255);
    }

    /// <summary>Hours, minutes and seconds of so many seconds; a negative time is none.</summary>
    public static int[] GetTimeSplit(long time)
    {
        time = Math.Max(time, 0);
        (getTimeSplit_[0], getTimeSplit_[1], getTimeSplit_[2]) = ((int)(time / 3600), (int)(time / 60 % 60), (int)(time % 60));
        return getTimeSplit_;
    }

    /// <summary>"1時間02分05秒", without the leading units that are zero.</summary>
    public static string GetTimeStr(long time)
    {
        int[] split = GetTimeSplit(time);
        int hours = split[0], minutes = split[1], seconds = split[2];
        return (hours > 0 ? $"{hours}時間" : "") + (hours > 0 || minutes > 0 ? $"{minutes:00}分" : "") + $"{seconds:00}秒";
    }

    public static string GetDIRString(int dir) => DIR_STR[dir];

    /// <summary>The direction of a unit step, else <see cref="ERR_NUM"/>.</summary>
    public static sbyte GetDir(int x, int y) => (sbyte)Array.FindIndex(DIR_LIST, step => step[0] == x && step[1] == y);

    /// <summary>Puts a "*" for each letter of a blocked word, in the Japanese build only. Earlier words win.</summary>
    public static string ConvBlockWord(string? str)
    {
        if (str is null || Config.LANGUAGE != Language.JAPANESE)
            return str ?? "";
        foreach (string word in BlockedWords.Value)
            str = str.Replace(word, new string('*', word.Length), StringComparison.Ordinal);
        return str;
    }

    private static string[] ReadBlockedWords()
    {
        using var reader = new StreamReader(typeof(Lib).Assembly.GetManifestResourceStream("blocked-words.txt")!);
        return reader.ReadToEnd().Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries);
    }
}
