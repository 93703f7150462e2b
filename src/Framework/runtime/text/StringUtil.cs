using System.Text;
using System.Text.Unicode;

namespace moriv.vanta.util;

/// <summary>Text tools that every list file, table and filled-in message goes through: replacing, joining, filling and
/// decoding.</summary>
public partial class StringUtil
{
    private const string Placeholder = "<{0}>";

    /// <summary>Replaces until nothing is left to replace: text that a replacement brought together is found too ("aab" with "b"
    /// for "ab" gives "b"). Where that could go on for ever, the search goes on behind the new text instead.</summary>
    public static string Replace(string value, string oldStr, string? newStr)
    {
        newStr ??= "";
        if (oldStr.Length == 0)
            return value;
        bool rescan = !newStr.Contains(oldStr, StringComparison.Ordinal);
        int rounds = value.Length;
        int start = 0;
        while ((start = value.IndexOf(oldStr, start, StringComparison.Ordinal)) >= 0)
        {
            value = string.Concat(value.AsSpan(0, start), newStr, value.AsSpan(start + oldStr.Length));
            bool growing = newStr.Length >= oldStr.Length && --rounds < 0;
            start = rescan && !growing ? Math.Max(0, start - oldStr.Length + 1) : start + newStr.Length;
        }

        return value;
    }

    /// <summary>Fills "&lt;0&gt;", "&lt;1&gt;" ... with the translations of the TAB-separated arguments, in order, so that an
    /// argument may bring in the place of a later one.</summary>
    public static string Replace(string value, string? args)
    {
        string[] pieces = Split(args, "\t", false, false, false);
        for (int i = 0; i < pieces.Length; i++)
            value = Replace(value, string.Format(Placeholder, i), Language.TranslateText(pieces[i], false));
        return value;
    }

    public static string Join(string sep, params object?[] args)
    {
        var sb = new StringBuilder();
        Join(sb, sep, args);
        return sb.ToString();
    }

    /// <summary>Appends the elements, those of nested arrays too. The separator never stands at the start of the text, so leading
    /// empty elements leave no trace.</summary>
    public static void Join(StringBuilder sb, string sep, object?[] args) => Join(sb, sep, (Array)args);

    /// <summary>Resolves \t, \n and \\; any other escape is dropped.</summary>
    public static string Escape(string text)
    {
        var sb = new StringBuilder(text.Length);
        for (int i = 0; i < text.Length; i++)
        {
            if (text[i] != '\\')
            {
                sb.Append(text[i]);
                continue;
            }

            char? resolved = ++i == text.Length ? null : text[i] switch
            {
                't' => '\t',
                'n' => '\n',
                '\\' => '\\',
                _ => null,
            };
            sb.Append(resolved);
        }

        return sb.ToString();
    }

    /// <summary>Fills to at least <paramref name="len"/> bytes of UTF-8: before the value, or behind it when
    /// <paramref name="left"/> is set.</summary>
    public static string FormatString(string value, int len, char padding = ' ', bool left = false)
    {
        int missing = len - Encoding.UTF8.GetByteCount(value);
        int width = Encoding.UTF8.GetByteCount([padding]);
        string fill = missing > 0 ? new string(padding, (missing + width - 1) / width) : "";
        return left ? value + fill : fill + value;
    }

    /// <summary>ASCII to its full-width forms; the space and everything else stay.</summary>
    public static string ToWideString(string text) =>
        string.Create(text.Length, text, (wide, source) =>
        {
            for (int i = 0; i < source.Length; i++)
                wide[i] = source[i] is >= '!' and <= '~' ? (char)(source[i] - '!' + '！') : source[i];
        });

    /// <summary>The lines of an archive's file; null when there is no such file.</summary>
    public static string[]? LoadStringArray(JarInflater jar, string fileName, bool zeroSkip = false)
    {
        using InputStream? stream = jar.GetInputStream(fileName);
        return stream is null ? null : LoadStringArray(stream, zeroSkip);
    }

    /// <summary>The lines of a UTF-8 text, cut at each LF: a CR before it stays.</summary>
    public static string[] LoadStringArray(InputStream stream, bool zeroSkip = false) =>
        Split(JString.New(StreamUtil.Read(stream)), "\n", false, zeroSkip, false);

    /// <summary>Decodes UTF-8, and Shift_JIS as older data holds it.</summary>
    public static string GetString(byte[] bytes) => Decode(bytes).Text;

    /// <summary>"UTF-8" or "Shift_JIS".</summary>
    public static string GetCode(byte[] bytes) => Decode(bytes).Code;

    private static (string Text, string Code) Decode(byte[] bytes)
    {
        const string UTF_8 = "UTF-8";
        const string SHIFT_JIS = "Shift_JIS";
        string text = JString.New(bytes);
        if (Utf8.IsValid(bytes))
            return (text, UTF_8);
        try
        {
            return (JString.New(bytes, SHIFT_JIS), SHIFT_JIS);
        }
        catch (ArgumentOutOfRangeException)
        {
            // Cut off inside a character: neither encoding, and one damaged name must not lose a whole save.
            return (text, UTF_8);
        }
    }

    private static void Join(StringBuilder sb, string sep, Array args)
    {
        foreach (object arg in args)
        {
            if (arg is Array nested)
            {
                Join(sb, sep, nested);
                continue;
            }

            if (sb.Length > 0)
                sb.Append(sep);
            sb.Append(arg);
        }
    }
}
