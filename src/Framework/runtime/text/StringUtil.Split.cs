namespace moriv.vanta.util;

/// <summary>The one splitter of list files, tables and comma lists.</summary>
public partial class StringUtil
{
    public static string[] Split(string? value, string sep) => Split(value, sep, true, false, false);

    public static string[] Split(string? value, string sep, bool zeroSkip) => Split(value, sep, true, zeroSkip, false);

    public static int[] SplitIntegers(string? src, string sep) =>
        Array.ConvertAll(Split(src, sep, true, true, false), JInteger.ParseInt);

    /// <summary>A text that ends with the separator ends with an empty piece; no text at all has no pieces.</summary>
    /// <param name="text">What to cut.</param>
    /// <param name="sep">Where to cut.</param>
    /// <param name="trim">Removes characters up to the space at both ends of each piece; the full-width space stays.</param>
    /// <param name="excludeZeroLength">Leaves out empty pieces.</param>
    /// <param name="escape">A separator behind an odd number of backslashes does not cut, and the pieces' escapes are
    /// resolved.</param>
    public static string[] Split(string? text, string sep, bool trim, bool excludeZeroLength, bool escape)
    {
        if (string.IsNullOrEmpty(text))
            return [];
        var pieces = new List<string>();
        string carry = "";
        for (int start = 0, end; start >= 0;)
        {
            end = sep.Length == 0 ? -1 : text.IndexOf(sep, start, StringComparison.Ordinal);
            if (end >= 0 && escape && IsEscaped(text, start, end))
            {
                carry += text[start..(end - 1)] + sep;
                start = end + sep.Length;
                continue;
            }

            string piece = carry + (end < 0 ? text[start..] : text[start..end]);
            carry = "";
            start = end < 0 ? -1 : end + sep.Length;

            if (escape)
                piece = Escape(piece);
            if (trim)
                piece = Trim(piece);
            if (piece.Length > 0 || !excludeZeroLength)
                pieces.Add(piece);
        }

        return pieces.ToArray();
    }

    private static bool IsEscaped(string text, int start, int end)
    {
        int first = end;
        while (first > start && text[first - 1] == '\\')
            first--;
        return (end - first) % 2 == 1;
    }

    private static string Trim(string piece)
    {
        int from = 0;
        int to = piece.Length;
        while (from < to && piece[from] <= ' ')
            from++;
        while (to > from && piece[to - 1] <= ' ')
            to--;
        return piece[from..to];
    }
}
