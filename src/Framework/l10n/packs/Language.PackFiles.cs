using System.IO;
using System.Text;
using System.Text.RegularExpressions;

namespace moriv.vanta.util;

/// <content>The readers of packs, which players write in a spreadsheet, and of the templates, which ship with the game and say
/// where each numbered text stands.</content>
public static partial class Language
{
    /// <summary>Stands for the built-in tables in place of a data file.</summary>
    private const string LibraryFile = "lib.language";

    private const string Maker = "Brantwell";

    /// <summary>The record table grows by so many numbers at a time.</summary>
    private const int RecordStep = 512;

    /// <summary>Far above any template, so that a damaged number can't take all memory.</summary>
    private const int MaxRecords = 1 << 20;

    /// <summary>One line of a pack, its quotes removed. A key of "@..." belongs to the header, "#" and a number start a record,
    /// and nothing at all continues it.</summary>
    private readonly record struct PackLine(int Number, string Key, string Value);

    /// <summary>Reads the header lines at the top of a pack. A language with a title of its own has that one.</summary>
    public static LanguagePackInfo GetLanguagePackInfo(byte[]? data)
    {
        var info = new LanguagePackInfo();
        if (data is null)
            return info;
        string text = DecodePack(data);
        char separator = FindSeparator(text);
        using var reader = new StringReader(text);
        while (reader.ReadLine() is { } line && line.IndexOf(separator) is >= 0 and var end)
        {
            string key = UnquoteLoosely(line[..end]).Trim().ToLowerInvariant();
            string value = UnquoteLoosely(line[(end + 1)..]);
            if (!key.StartsWith('@'))
                break;
            switch (key)
            {
                case "@title":
                    info.Title = value;
                    break;
                case "@language":
                    info.Code = NotLanguageCode().Replace(value, "");
                    break;
                case "@scale":
                    info.Scale = value;
                    break;
                case "@appli":
                    info.Appli = value;
                    break;
                case "@version" when VersionNumber().Match(value) is { Success: true } version:
                    info.Version = version.Value;
                    break;
                case "@author":
                    info.Translator = value;
                    break;
            }
        }

        info.Title = GetTitle(info.Code ?? "") ?? info.Title;
        info.Author = Maker;
        return info;
    }

    /// <summary>The records of a template by their data file, in its order, and all of them by their number.</summary>
    public static Dictionary<string, List<LangPackRecord>> ReadTemplate(byte[] data, out LangPackRecord?[] records) =>
        ReadTemplate(StringUtil.GetString(data).Replace("\r", ""), out records);

    /// <inheritdoc cref="ReadTemplate(byte[], out LangPackRecord?[])"/>
    public static Dictionary<string, List<LangPackRecord>> ReadTemplate(string text, out LangPackRecord?[] records)
    {
        records = [];
        var files = new Dictionary<string, List<LangPackRecord>>();
        LangPackRecord? last = null;
        foreach (string[] line in ReadTemplateLines(text))
        {
            if (line[0].Trim() is not { Length: > 0 } number)
            {
                last?.From.Add(line[3]);
                continue;
            }

            int id = ReadNumber(number);
            last = new LangPackRecord(id, line[1].ToLowerInvariant(), line[3]);
            foreach (string pair in line[2].Trim().Split('&'))
            {
                string[] place = pair.Split('-');
                last.AddPosition(int.Parse(place[0]), int.Parse(place[1]));
            }

            if (id >= records.Length)
                Array.Resize(ref records, (id / RecordStep + 1) * RecordStep);
            records[id] = last;
            if (!files.TryGetValue(last.File!, out List<LangPackRecord>? file))
                files[last.File!] = file = [];
            file.Add(last);
        }

        return files;
    }

    /// <summary>The records of a pack by their number, with nothing but their translations.</summary>
    public static LangPackRecord?[] ReadLangPackRecords(string text)
    {
        var records = new List<LangPackRecord?>();
        LangPackRecord? current = null;
        foreach (PackLine line in ReadPackLines(text))
        {
            if (line.Key.StartsWith('#') && int.TryParse(line.Key.AsSpan(1), out _))
            {
                int id = ReadNumber(line.Key[1..]);
                while (records.Count <= id)
                    records.Add(null);
                current = records[id] ??= new LangPackRecord(id, null, null);
                current.To.Add(line.Value);
            }
            else if (line.Key == "")
            {
                current?.To.Add(line.Value);
            }
        }

        return [.. records];
    }

    private static int ReadNumber(string text) =>
        int.Parse(text) is >= 0 and < MaxRecords and var number ? number
            : throw new FormatException($"There can't be a text number {text.Trim()}.");

    /// <summary>The text of a pack file. Older spreadsheets save in an encoding of their country, which the file doesn't name: a
    /// guess would put wrong letters into the game.</summary>
    private static string DecodePack(byte[] data)
    {
        using var reader = new StreamReader(new MemoryStream(data), Encoding.UTF8);
        string text = reader.ReadToEnd();
        if (text.AsSpan().TrimStart().StartsWith("<"))
            throw new PackException("ウェブページです。言語パックのファイルのアドレスを入力してください。");
        return text.AsSpan().ContainsAny('\uFFFD', '\0')
            ? throw new PackException("UTF-8のテキストではありません。表計算ソフトで「CSV UTF-8」として保存し直してください。") : text;
    }

    /// <summary>A line's value begins at its first separator, so that it may hold more of them. Spreadsheets leave out the
    /// separator in front of an empty cell, and add blank lines.</summary>
    private static IEnumerable<PackLine> ReadPackLines(string text)
    {
        char separator = FindSeparator(text);
        string[] lines = text.Replace("\r\n", "\n").Split('\n', '\r');
        for (int i = 0; i < lines.Length; i++)
        {
            if (string.IsNullOrWhiteSpace(lines[i]))
                continue;
            int number = i + 1;
            int end = lines[i].IndexOf(separator);
            if (end < 0 && lines[i].TrimStart('"') is not ['#' or '@', ..])
                throw new PackException("<0>行目: コンマがありません。", number);
            string value = end < 0 ? "" : lines[i][(end + 1)..];
            if (value.StartsWith('"') && value.Count('"') % 2 != 0)
                throw new PackException("<0>行目: 引用符が閉じていません。セルの中で改行はできません。", number);
            yield return new PackLine(number, Unquote(end < 0 ? lines[i] : lines[i][..end]), Unquote(value));
        }
    }

    /// <summary>Spreadsheets write semicolons where the comma belongs to numbers, and tabs on request. The first line tells.
    /// </summary>
    private static char FindSeparator(string text)
    {
        ReadOnlySpan<char> line = text.AsSpan().TrimStart();
        return line.IndexOfAny(",;\t\n") is >= 0 and var place && line[place] != '\n' ? line[place] : ',';
    }

    /// <summary>The four fields of each line; the text behind the third comma may hold more of them.</summary>
    private static IEnumerable<string[]> ReadTemplateLines(string text)
    {
        text = text.TrimEnd('\n');
        for (int start = 0; start < text.Length;)
        {
            string[] fields = new string[4];
            for (int field = 0; field < 3; field++)
            {
                int comma = text.IndexOf(',', start);
                if (comma < 0)
                    throw new FormatException($"The template ends within a line: \"{text[start..]}\"");
                fields[field] = text[start..comma];
                start = comma + 1;
            }

            int end = LineEnd(text, start);
            fields[3] = text[start..end];
            start = end + 1;
            yield return fields;
        }
    }

    private static int LineEnd(string text, int start) => text.IndexOf('\n', start) is >= 0 and var end ? end : text.Length;

    /// <summary>Within quotes, a quote is written twice.</summary>
    private static string Unquote(string field) =>
        field.Length > 1 && field[0] == '"' && field[^1] == '"' ? field[1..^1].Replace("\"\"", "\"") : field;

    /// <summary>In the list of languages, blanks around the quotes do no harm.</summary>
    private static string UnquoteLoosely(string field) => field.Trim() is { Length: > 1 } trimmed
        && trimmed[0] == '"' && trimmed[^1] == '"' ? trimmed[1..^1] : field;

    [GeneratedRegex(@"[^a-zA-Z\-]")]
    private static partial Regex NotLanguageCode();

    [GeneratedRegex("[0-9.]+")]
    private static partial Regex VersionNumber();
}
