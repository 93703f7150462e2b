using System.Linq;
using System.Text.RegularExpressions;

namespace moriv.vanta.util;

/// <content>How translation tables are prepared for the lookup.</content>
public static partial class Language
{
    private static readonly System.Threading.Lock BuiltInAccess = new();

    // The built-in rows, with a third cell for the language pack that was applied last.
    private static string[][] BUILTIN_TRANSLATE_TABLE = BuiltInTables.Texts;
    private static string[][] BUILTIN_SOFTLABEL_TABLE = BuiltInTables.Captions;

    /// <summary>The built-in texts in lookup form; made when the first lookup needs them.</summary>
    private static volatile string[][]?[]? builtInTextTable_;

    private static string[][]?[] GetBuiltInTextTable()
    {
        if (builtInTextTable_ is { } table)
            return table;
        lock (BuiltInAccess)
            return builtInTextTable_ ??= MakeBuiltInTextTable(BUILTIN_TRANSLATE_TABLE);
    }

    private static string[][]?[] MakeBuiltInTextTable(string[][] rows) =>
        MakeTextTable(Array.ConvertAll(rows, static row => Array.ConvertAll(row, WithLineTags)));

    /// <summary>Packs and tables write line breaks as tags.</summary>
    private static string WithLineTags(string text) => text.Replace("\n", "<br>");

    /// <summary>Sorts rows by the length of their key, in the order given, so that the first of equal keys counts. A key is
    /// found in every way in which the game writes its tags: colours as numbers or as hexadecimal digits, tags closed or left
    /// open at the end, either kind of wave dash. The rows given stay as they are.</summary>
    /// <exception cref="IndexOutOfRangeException">A row has no translation, or a colour too few digits.</exception>
    private static string[][]?[] MakeTextTable(string[][] textTable)
    {
        bool yenSigns = !Japanese;
        var rows = new List<string[]>();
        foreach (string[] source in textTable)
        {
            string[] row = [.. source];
            row[0] = WithoutPosition(WithHexadecimalColours(row[0]));
            for (int i = 1; i < row.Length; i++)
            {
                if (WithoutPosition(row[i]) is var text && text != row[i])
                    row[i] = AdjustMacroScope(text);
            }

            rows.Add(row);
            string closed = WithDecimalColours(AdjustMacroScope(row[0]));
            if (closed != row[0])
                rows.Add([closed, .. row[1..]]);
            string dashed = closed.Replace('\uFF5E', '\u301C');
            if (dashed != closed)
                rows.Add([dashed, .. row[1..]]);
        }

        var byLength = new List<string[]>?[rows.Count == 0 ? 1 : rows.Max(static row => row[0].Length) + 1];
        foreach (string[] row in rows)
            (byLength[row[0].Length] ??= []).Add(yenSigns ? WithYenSigns(row) : Checked(row));
        return Array.ConvertAll(byLength, static bucket => bucket?.ToArray());
    }

    private static string[] WithYenSigns(string[] row) =>
        Array.ConvertAll(Checked(row), static cell => cell.Replace('\\', '¥'));

    private static string[] Checked(string[] row) =>
        row.Length > 1 ? row : throw new IndexOutOfRangeException($"A row without a translation: {row[0]}");

    private static string WithoutPosition(string text) =>
        text.StartsWith(PositionStart, StringComparison.Ordinal) ? text[(text.IndexOf('>') + 1)..] : text;

    private static string WithHexadecimalColours(string key)
    {
        if (!key.Contains("<co=", StringComparison.Ordinal))
            return key;
        key = HexadecimalColour().Replace(key, static tag => $"<co={tag.Groups[1].Value.ToLowerInvariant()}>");
        return DecimalColour().Replace(key, static tag => $"<co={Part(tag, 1)}{Part(tag, 2)}{Part(tag, 3)}>");

        static string Part(Match tag, int part) => int.Parse(tag.Groups[part].Value.Trim()).ToString("x2");
    }

    private static string WithDecimalColours(string key)
    {
        return !key.Contains("<co=", StringComparison.Ordinal) ? key :
            LowerCaseColour().Replace(key, static tag => $"<co={Part(tag, 0)},{Part(tag, 2)},{Part(tag, 4)}>");

        static int Part(Match tag, int at) => Convert.ToInt32(tag.Groups[1].Value.Substring(at, 2), 16);
    }

    /// <summary>Appends the closing tags of colours, sizes and styles that the text leaves open, in the order of their opening.
    /// </summary>
    private static string AdjustMacroScope(string src)
    {
        var open = new List<string>();
        foreach (Match tag in ScopeTag().Matches(src))
        {
            if (tag.Groups[1].Success)
                open.Add($"</{tag.Groups[1].Value}>");
            else if (open.LastIndexOf(tag.Value) is >= 0 and var last)
                open.RemoveAt(last);
        }

        return open.Count == 0 ? src : src + string.Concat(open);
    }

    [GeneratedRegex("<co=([0-9A-F]+)>")]
    private static partial Regex HexadecimalColour();

    [GeneratedRegex("<co=([0-9a-f]+)>")]
    private static partial Regex LowerCaseColour();

    [GeneratedRegex(@"<co=([0-9\s]+),([0-9\s]+),([0-9\s]+)>")]
    private static partial Regex DecimalColour();

    [GeneratedRegex("<(co|si|st)=|</(?:co|si|st)>")]
    private static partial Regex ScopeTag();
}
