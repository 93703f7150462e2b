using System.Globalization;
using Engine;

namespace Foothill.Desktop;

/// <summary>Words that a tool adds to scripts. Each takes the rest of its line, starts something, and answers the condition for
/// which the script waits.</summary>
internal sealed class ScriptWords : Dictionary<string, Func<string, Func<bool>>>;

/// <summary>One line of a script: its word, its numbers and its text.</summary>
internal sealed record ScriptCommand(string Word, int[] Numbers, string Text)
{
    // Each word with the numbers it takes and whether a text follows.
    private static readonly Dictionary<string, (int Least, int Most, bool Text, string Form)> Words = new()
    {
        ["wait"]       = (1, 1, false, "wait UPDATES"),
        ["move"]       = (2, 2, false, "move X Y"),
        ["press"]      = (2, 2, false, "press X Y"),
        ["release"]    = (0, 0, false, "release"),
        ["click"]      = (2, 2, false, "click X Y"),
        ["drag"]       = (4, 5, false, "drag X Y TO-X TO-Y [UPDATES]"),
        ["wheel"]      = (3, 3, false, "wheel X Y STEPS"),
        ["key"]        = (0, 0, true,  "key NAME, key +NAME or key -NAME"),
        ["text"]       = (0, 0, true,  "text WORDS"),
        ["answer"]     = (0, 0, true,  "answer ok, cancel, yes, no or a text"),
        ["expect"]     = (0, 0, true,  "expect TEXT"),
        ["read"]       = (0, 0, true,  "read TEXT"),
        ["resize"]     = (2, 2, false, "resize WIDTH HEIGHT"),
        ["screenshot"] = (0, 0, true,  "screenshot FILE.png"),
        ["log"]        = (0, 0, true,  "log WORDS"),
        ["quit"]       = (0, 0, false, "quit"),
    };

    /// <summary>Reads a whole script. Empty lines and lines that start with # say nothing.</summary>
    public static List<ScriptCommand> Parse(string[] lines, ScriptWords moreWords)
    {
        var commands = new List<ScriptCommand>();
        for (int i = 0; i < lines.Length; i++)
        {
            string line = lines[i].Trim();
            if (line.Length == 0 || line[0] == '#')
                continue;
            commands.Add(line.Split(' ', 2) is [var word, var text] && moreWords.ContainsKey(word)
                ? new ScriptCommand(word, [], text.Trim())
                : ParseLine(line) ?? throw new UsageException($"line {i + 1}: \"{line}\"; expected {Expected(line)}"));
        }
        return commands;
    }

    private static string Expected(string line) => Words.TryGetValue(line.Split(' ')[0], out (int, int, bool, string Form) word)
        ? word.Form : string.Join(", ", Words.Keys);

    private static ScriptCommand? ParseLine(string line)
    {
        int end = line.IndexOf(' ');
        string name = end < 0 ? line : line[..end];
        string rest = end < 0 ? "" : line[(end + 1)..].Trim();
        if (!Words.TryGetValue(name, out (int Least, int Most, bool Text, string Form) word))
            return null;
        if (word.Text)
        {
            if (rest.Length == 0)
                return null;
            if (name == "key" && KeyCodes.ByName(rest.TrimStart('+', '-')) == 0)
                return null;
            return new ScriptCommand(name, [], rest);
        }
        string[] parts = rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (parts.Length < word.Least || parts.Length > word.Most)
            return null;
        int[] numbers = new int[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            if (!int.TryParse(parts[i], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        }
        return new ScriptCommand(name, numbers, "");
    }
}
