using System.IO;
using System.Linq;
using System.Text;

namespace DataBuilder.Pack;

/// <summary>Packs the English texts of <c>data/text/*.tsv</c> (Japanese, tab, English; "\n" stands for a line feed) into
/// the translation archive, and the templates that language packs are made from.</summary>
/// <remarks>The game searches its table before it asks for the language. So the English rows lie in the folder that only
/// an English game opens, and a row that changes nothing serves the others. The captions of the soft keys have a file of
/// their own.</remarks>
public static class TextTables
{
    private const string Captions = "softkey";
    private const string Texts = "text";
    private const string English = "English.lproj/";
    private const string UnchangedRow = "OK\tOK";

    /// <summary>Keeps the numbers of all texts that are new.</summary>
    public static void KeepNumbers(string folder)
    {
        var numbers = new TextNumbers(folder);
        Add(folder, new Dictionary<string, byte[]>(), numbers);
        numbers.Write();
    }

    public static void Add(string folder, IDictionary<string, byte[]> files) => Add(folder, files, new TextNumbers(folder));

    private static void Add(string folder, IDictionary<string, byte[]> files, TextNumbers numbers)
    {
        ILookup<bool, string> paths = Directory.EnumerateFiles(folder, "*.tsv").Order(StringComparer.Ordinal)
            .ToLookup(path => Path.GetFileNameWithoutExtension(path) == Captions);
        List<(string Japanese, string English)> captions = Read(paths[true]), texts = Read(paths[false]);
        files["xls.dat"] = ArchiveWriter.Write(
        [
            new($"{Captions}.txt", Encode([UnchangedRow])),
            new($"{Texts}.txt", Encode([UnchangedRow])),
            new($"{English}{Captions}.txt", Encode(captions.Select(row => $"{row.Japanese}\t{row.English}"))),
            new($"{English}{Texts}.txt", Encode(texts.Select(row => $"{row.Japanese}\t{row.English}"))),
        ]);
        // Both are cut into lines at line feeds (10) and into cells at tabs (9).
        files["language_pack_format.txt"] = Encode([$"{Texts},10,9", $"{Captions},10,9"]);
        PackTemplates.Add(files, numbers, (Texts, texts), (Captions, captions));
    }

    private static List<(string Japanese, string English)> Read(IEnumerable<string> paths)
    {
        var rows = new List<(string Japanese, string English)>();
        var known = new Dictionary<string, string>();
        foreach (string path in paths)
        {
            int number = 0;
            foreach (string line in File.ReadLines(path))
            {
                number++;
                string[] cells = line.Split('\t');
                if (cells.Length != 2 || cells[0].Length == 0)
                    throw new InvalidDataException($"{path}:{number}: expected a Japanese text, a tab and its English text");
                if (!known.TryAdd(cells[0], cells[1]))
                {
                    if (known[cells[0]] != cells[1])
                        throw new InvalidDataException($"{path}:{number}: '{cells[0]}' already is '{known[cells[0]]}'");
                    continue;
                }

                rows.Add((cells[0], cells[1]));
            }
        }

        return rows.Count > 0 ? rows : [("OK", "OK")];
    }

    /// <summary>Without a line feed at the end: the game would take it for an empty row and refuse the whole table.</summary>
    public static byte[] Encode(IEnumerable<string> lines) => Encoding.UTF8.GetBytes(string.Join('\n', lines));
}
