/*
 * Turns the lines of a script into commands that ScriptPlayer can carry out. Parse tries each line
 * against the tool's own words first and then, through ParseLine, against the table of built-in
 * words, which says how many numbers or what text must follow. The first line that fits neither
 * stops the reading with a UsageException, so a script with a bad line yields no commands.
 */
using System.Globalization;
using Engine;

namespace Foothill.Desktop;

/// <summary>Words that a tool adds to scripts. Each takes the rest of its line, starts something, and answers the condition for
/// which the script waits.</summary>
internal sealed class ScriptWords : Dictionary<string, Func<string, Func<bool>>>;

/// <summary>One line of a script: its word, its numbers and its text.</summary>
internal sealed record ScriptCommand(string Word, int[] Numbers, string Text)
{
    /// <summary>How many numbers a word takes, whether a text follows, and the line as it is written.</summary>
    private readonly record struct Form(int Least, int Most, bool Text, string Line);

    /// <summary>
    /// ScriptPlayer.Play needs a case for each word in this table: a word added only here would
    /// pass the reading, then fail in Play when it is looked up among the tool's words. Names must
    /// match in case.
    /// </summary>
    private static readonly Dictionary<string, Form> Words = new()
    {
        ["wait"]       = new(1, 1, false, "wait UPDATES"),
        ["move"]       = new(2, 2, false, "move X Y"),
        ["press"]      = new(2, 2, false, "press X Y"),
        ["release"]    = new(0, 0, false, "release"),
        ["click"]      = new(2, 2, false, "click X Y"),
        ["drag"]       = new(4, 5, false, "drag X Y TO-X TO-Y [UPDATES]"),
        ["wheel"]      = new(3, 3, false, "wheel X Y STEPS"),
        ["key"]        = new(0, 0, true,  "key NAME, key +NAME or key -NAME; names are Return, Up, A, Keypad 0 ..."),
        ["text"]       = new(0, 0, true,  "text WORDS"),
        ["answer"]     = new(0, 0, true,  "answer ok, cancel, yes, no or a text"),
        ["expect"]     = new(0, 0, true,  "expect TEXT"),
        ["read"]       = new(0, 0, true,  "read TEXT"),
        ["resize"]     = new(2, 2, false, "resize WIDTH HEIGHT"),
        ["screenshot"] = new(0, 0, true,  "screenshot FILE.png"),
        ["log"]        = new(0, 0, true,  "log WORDS"),
        ["quit"]       = new(0, 0, false, "quit"),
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
            // A tool's word counts only with something after it; alone on its line it has no
            // second part and goes to ParseLine. The throw belongs to ParseLine's null, and i + 1
            // counts lines as an editor does.
            commands.Add(line.Split(' ', 2) is [var word, var text] && moreWords.ContainsKey(word)
                ? new ScriptCommand(word, [], text.Trim())
                : ParseLine(line) ?? throw new UsageException($"line {i + 1}: \"{line}\"; expected {Expected(line)}"));
        }

        return commands;
    }

    /// <summary>
    /// A known word with wrong arguments gets its own form as the hint, an unknown one the list of
    /// built-in words.
    /// </summary>
    private static string Expected(string line) =>
        Words.TryGetValue(line.Split(' ')[0], out Form form) ? form.Line : string.Join(", ", Words.Keys);

    /// <summary>
    /// Null stands for every kind of mismatch; Parse turns it into the message with the line's
    /// number.
    /// </summary>
    private static ScriptCommand? ParseLine(string line)
    {
        int end = line.IndexOf(' ');
        string name = end < 0 ? line : line[..end];
        string rest = end < 0 ? "" : line[(end + 1)..].Trim();
        if (!Words.TryGetValue(name, out Form form))
            return null;
        if (form.Text)
        {
            // Play reads the first character of a key's text, so an empty text must not get
            // through.
            if (rest.Length == 0)
                return null;
            // ByName gives 0 for a name it does not know, so a misspelt key is reported before the
            // game plays. The sign is dropped only for this lookup and stays in the text, where
            // Play reads it.
            if (name == "key" && KeyCodes.ByName(rest.TrimStart('+', '-')) == 0)
                return null;
            return new ScriptCommand(name, [], rest);
        }

        // Several spaces between numbers count as one, and an empty rest gives no parts, which is
        // what "release" and "quit" need.
        string[] parts = rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (parts.Length < form.Least || parts.Length > form.Most)
            return null;
        int[] numbers = new int[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            // "-5" and "+5" are numbers; "1.5", "1,000" and values beyond an int are not, whatever
            // the system's language.
            if (!int.TryParse(parts[i], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        }

        return new ScriptCommand(name, numbers, "");
    }
}
