using System.Text;
using System.Text.RegularExpressions;

namespace moriv.vanta.util;

/// <summary>Texts of a pack that refer to others: "=#12" repeats text 12, and "=MID(#12,1,-1)&amp;'3'" puts parts of texts and
/// literal ones together, so that "Class 2" also serves for "Class 3".</summary>
internal static partial class PackFormula
{
    private enum State { Open, Mid, Literal }

    /// <summary>A reference or a formula.</summary>
    public static bool IsFormula(string text) => Formula().IsMatch(text);

    /// <summary>The number of the text that is repeated.</summary>
    public static bool IsReference(string text, out int id)
    {
        id = 0;
        return Reference().Match(text) is { Success: true } match && int.TryParse(match.Groups[1].Value, out id);
    }

    /// <summary>The formula uses a text that the pack doesn't translate, or that is no more, so it has nothing to say either.
    /// </summary>
    public static bool UsesUntranslated(string formula, Language.LangPackRecord?[] records)
    {
        foreach (Match number in TextNumber().Matches(formula))
        {
            if (Find(number, records) is null or { To: [] or ["", ..] })
                return true;
        }

        return false;
    }

    /// <summary>Null when a part lies outside its text, its numbers can't be read, or the result is too long.</summary>
    public static string? Evaluate(string formula, Language.LangPackRecord?[] records)
    {
        var result = new StringBuilder();
        var token = new StringBuilder();
        State state = State.Open;
        foreach (char c in formula.TrimStart('='))
        {
            if (token.Length == 0 && c is ' ' or '\u3000')
                continue;
            token.Append(c);
            if (state == State.Open)
            {
                state = token.ToString() switch
                {
                    "&" => State.Literal,
                    var word when word.Equals("MID", StringComparison.OrdinalIgnoreCase) => State.Mid,
                    _ => State.Open,
                };
                if (state != State.Open)
                    token.Clear();
            }
            else if (token.Length > 1 && c == (state == State.Mid ? ')' : '\''))
            {
                string? text = token.ToString().Trim().Trim('(', ')', '\'', '"');
                if (state == State.Mid)
                    text = Part(text, records);
                if (text is null)
                    return null;
                result.Append(text);
                if (result.Length > Language.LONGEST_TEXT)
                    return null;
                state = State.Open;
                token.Clear();
            }
        }

        return result.ToString();
    }

    /// <summary>Text, start and length. Counted from 1; a negative number counts from the end.</summary>
    private static string? Part(string arguments, Language.LangPackRecord?[] records)
    {
        string[] fields = Array.ConvertAll(arguments.Split(','), field => field.Trim());
        string text = fields[0];
        if (TextNumber().Match(text) is { Success: true } number && Find(number, records) is { To: [var translation, ..] })
            text = translation;

        if (fields.Length < 2 || !int.TryParse(fields[1], out int start))
            return null;
        start = fields[1][0] == '-' ? text.Length + start : start - 1;
        int length = text.Length - start;
        if (fields.Length > 2)
        {
            if (!int.TryParse(fields[2], out int given))
                return null;
            length = fields[2][0] == '-' ? length + given : given;
        }

        bool isInside = start >= 0 && start <= text.Length && length >= 0 && length <= text.Length - start;
        return isInside ? text.Substring(start, length) : null;
    }

    private static Language.LangPackRecord? Find(Match number, Language.LangPackRecord?[] records) =>
        int.TryParse(number.Groups[1].Value, out int id) && id < records.Length ? records[id] : null;

    [GeneratedRegex(@"^\s*=.*#[0-9]+")]
    private static partial Regex Formula();

    [GeneratedRegex(@"^\s*=\s*#([0-9]+)\s*$")]
    private static partial Regex Reference();

    [GeneratedRegex("#([0-9]+)")]
    private static partial Regex TextNumber();
}
