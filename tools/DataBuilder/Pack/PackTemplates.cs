namespace DataBuilder.Pack;

using System.Collections.Generic;
using System.Linq;

/// <summary>The templates that language packs refer to: every text of the translation archive by number, with the file, line
/// and cell where it stands. The English and the Japanese template give the same texts the same numbers.</summary>
public static class PackTemplates
{
    private const int _translationCell = 1;

    public static void Add(IDictionary<string, byte[]> files,
        params (string File, IReadOnlyList<(string Japanese, string English)> Rows)[] tables)
    {
        var places = tables.SelectMany(table => table.Rows.Select((row, line) => (table.File, Line: line, Row: row))).ToList();
        string Place(int index) => $"{index + 1},{places[index].File},{places[index].Line}-{_translationCell},";
        files["language_pack_template_en.txt"] =
            TextTables.Encode(places.Select((place, index) => Place(index) + place.Row.English));
        files["language_pack_template_ja.txt"] =
            TextTables.Encode(places.Select((place, index) => Place(index) + place.Row.Japanese));
    }
}
