using System.Text;

namespace moriv.vanta.native.util;

/// <summary>Lists of texts as they cross the device bridge: every element in double quotes, joined by ",", with a backslash
/// before each of the separators inside. An element of null is written as nothing. Nested lists join their inner levels by
/// "&amp;" and "@".</summary>
public static class StringUtil
{
    private const string ESCAPES = ",&@\\";

    public static string? GetString(string?[]? ary) => ary is null ? null : string.Join(',', Array.ConvertAll(ary, Escape));

    public static string? GetString(string?[][]? ary) =>
        ary is null ? null : string.Join(',', Array.ConvertAll(ary, inner => string.Join('&', Array.ConvertAll(inner, Escape))));

    public static string? GetString(string?[][][]? ary) =>
        ary is null ? null : string.Join(',', Array.ConvertAll(ary, middle =>
            string.Join('&', Array.ConvertAll(middle, inner => string.Join('@', Array.ConvertAll(inner, Escape))))));

    public static string?[]? GetStrArray(string? src) => src is null ? null : Array.ConvertAll(Split(src, ','), Unescape);

    public static string?[][]? GetStrArray2(string? src) =>
        src is null ? null : Array.ConvertAll(Split(src, ','), inner => Array.ConvertAll(Split(inner, '&'), Unescape));

    public static string?[][][]? GetStrArray3(string? src) =>
        src is null ? null : Array.ConvertAll(Split(src, ','), middle =>
            Array.ConvertAll(Split(middle, '&'), inner => Array.ConvertAll(Split(inner, '@'), Unescape)));

    private static string Escape(string? str)
    {
        if (str is null)
            return "";
        var text = new StringBuilder("\"");
        foreach (char c in str)
        {
            if (ESCAPES.Contains(c))
                text.Append('\\');
            text.Append(c);
        }

        return text.Append('"').ToString();
    }

    /// <summary>Drops the quotes, whatever stands there. Each of the separators counts as an escape mark, as the device
    /// escapes them all.</summary>
    private static string? Unescape(string str)
    {
        if (str.Length == 0)
            return null;
        var text = new StringBuilder();
        for (int i = 1; i < str.Length - 1; i++)
        {
            if (ESCAPES.Contains(str[i]))
                i++;
            text.Append(str[i]);
        }

        return text.ToString();
    }

    private static string[] Split(string src, char sep)
    {
        var pieces = new List<string>();
        int start = 0;
        for (int i = 0; i < src.Length; i++)
        {
            if (src[i] == '\\')
                i++;
            else if (src[i] == sep)
            {
                pieces.Add(src[start..i]);
                start = i + 1;
            }
        }

        pieces.Add(src[start..]);
        return pieces.ToArray();
    }
}
