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

    /// <exception cref="FormatException">A part lies outside its text, or its numbers can't be read.</exception>
    public static string Evaluate(string formula, Language.LangPackRecord?[] records)
    {
        var result = new StringBuilder();
        var token = new StringBuilder();
        var state = State.Open;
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
                string text = token.ToString().Trim().Trim('(', ')', '\'', '"');
                result.Append(state == State.Mid ? Part(text, records) : text);
                state = State.Open;
                token.Clear();
            }
        }
        return result.ToString();
    }

    /// <summary>Text, start and length. Counted from 1; a negative number counts from the end.</summary>
    private static string Part(string arguments, Language.LangPackRecord?[] records)
    {
        string[] fields = Array.ConvertAll(arguments.Split(','), field => field.Trim());
        string text = fields[0];
        if (TextNumber().Match(text) is { Success: true } number && int.TryParse(number.Groups[1].Value, out int id)
            && id < records.Length && records[id] is { To.Count: > 0 } record)
            text = record.To[0];

        if (fields.Length < 2 || !int.TryParse(fields[1], out int start))
            throw new FormatException($"MID({arguments}): the start is no number.");
        start = fields[1][0] == '-' ? text.Length + start : start - 1;
        int length = text.Length - start;
        if (fields.Length > 2)
        {
            if (!int.TryParse(fields[2], out int given))
                throw new FormatException($"MID({arguments}): the length is no number.");
            length = fields[2][0] == '-' ? length + given : given;
        }
        if (start < 0 || start > text.Length || length < 0 || length > text.Length - start)
            throw new FormatException($"MID({arguments}): \"{text}\" has no such part.");
        return text.Substring(start, length);
    }

    [GeneratedRegex(@"^\s*=.*#[0-9]+")]
    private static partial Regex Formula();

    [GeneratedRegex(@"^\s*=\s*#([0-9]+)\s*$")]
    private static partial Regex Reference();

    [GeneratedRegex("#([0-9]+)")]
    private static partial Regex TextNumber();
}
