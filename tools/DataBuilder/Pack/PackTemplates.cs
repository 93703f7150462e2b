using System.Linq;
using moriv.vanta.util;

namespace DataBuilder.Pack;

/// <summary>The templates that language packs refer to: every text of the translation archive and of the game's built-in tables
/// by number, with the file, lines and cell where it stands. The English and the Japanese template give the same texts the same
/// numbers.</summary>
public static class PackTemplates
{
    /// <summary>Stands for the game's built-in tables.</summary>
    private const string Library = "lib.language";
    private const int TranslationCell = 1;

    private sealed record Text(string File, string Japanese, string English, IReadOnlyList<int> Lines);

    public static void Add(IDictionary<string, byte[]> files, TextNumbers numbers,
        params (string File, IReadOnlyList<(string Japanese, string English)> Rows)[] tables)
    {
        List<Text> texts =
        [
            .. tables.SelectMany(table =>
                table.Rows.Select((row, line) => new Text(table.File, row.Japanese, row.English, [line]))),
            .. BuiltInTexts(),
        ];
        var numbered = texts.ConvertAll(text => (Number: numbers.Take(text.File, text.Japanese), Text: text))
            .OrderBy(entry => entry.Number).ToList();
        files["language_pack_template_en.txt"] = Template(text => text.English);
        files["language_pack_template_ja.txt"] = Template(text => text.Japanese);

        byte[] Template(Func<Text, string> words) => TextTables.Encode(numbered.Select(entry =>
        {
            IEnumerable<string> places = entry.Text.Lines.Select(line => $"{line}-{TranslationCell}");
            return $"{entry.Number},{entry.Text.File},{string.Join('&', places)},{words(entry.Text)}";
        }));
    }

    /// <summary>A caption that reads like the text of the same name is translated once.</summary>
    private static IEnumerable<Text> BuiltInTexts() =>
        BuiltInTables.Texts.Concat(BuiltInTables.Captions)
            .Select((row, line) => (Japanese: WithLineTags(row[0]), English: WithLineTags(row[1]), Line: line))
            .GroupBy(row => (row.Japanese, row.English), row => row.Line)
            .Select(same => new Text(Library, same.Key.Japanese, same.Key.English, [.. same]));

    private static string WithLineTags(string text) => text.Replace("\n", "<br>");
}
