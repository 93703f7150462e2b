using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using Tests.media;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.tables;

public class TranslationTests
{
    /// <summary>A row without English would show Japanese in the English game.</summary>
    [Fact]
    public void EveryTextOfTheTablesHasItsEnglishWithAsManyLines()
    {
        FreshTables.Build();
        Dictionary<string, string> english = ReadTexts();

        var texts = new[]
            {
                StarName, KamokuName, SeikakuName, KenkyuString, GakkiName, fukiText, MapFieldName, MapFieldMemo, KentikuName,
                SenmonName, ZyuminName, ZyuminFrom, OfferName, DreamName, ZyugyoName, ZyugyoMemo, GyouziName, HyogoName, PlantName,
                KadaiName.SelectMany(levels => levels),
            }
            .SelectMany(column => column)
            .Where(text => !string.IsNullOrEmpty(text))
            .Distinct()
            .ToList();

        Assert.True(texts.Count > 500);
        Assert.True(texts.All(english.ContainsKey),
            "Without English in data/text/tables.tsv: " + string.Join(", ", texts.Where(text => !english.ContainsKey(text))));
        Assert.All(texts, text => Assert.Equal(text.Split('|').Length, english[text].Split('|').Length));
    }

    /// <summary>Windows are laid out for short Japanese names: a longer English one runs into the next column. Each width is that
    /// of the narrowest place where the names stand.</summary>
    [Fact]
    public void EnglishNamesFitTheirColumns()
    {
        FreshTables.Build();
        Dictionary<string, string> english = ReadTexts();
        (IEnumerable<string> Names, int Width)[] columns =
        [
            (SeikakuName, 33),                      // before the level mark of a person
            (KenkyuString, 32),                     // before the points in the bar of the campus
            (KamokuName, 50),                       // before the average of an exam
            (ZyuminName.Take(64), 66),              // students, before their career
            (ZyuminName.Skip(64), 74),              // teachers, in the staff room
            (ZyuminFrom, 76),
            (KentikuName, 78),                      // before the level in the research list
            (DreamName, 64),                        // before the result of the career exam
            (SenmonName, 73),                       // before the effects
            (ZyugyoName, 97),                       // before the number of times
            (MapFieldName, 88),
            (ZyugyoMemo, 160),                      // each line, before the two in costume
            (StarName, 90),                         // before the stars
            (["試験", "行事", "入学式", "卒業式", "夏休み"], 50), // over a month of the calendar
        ];

        using var _ = new Speaking(Language.ENGLISH);
        var font = new Font();
        Assert.Empty(
            from column in columns
            from name in column.Names
            where !string.IsNullOrEmpty(name)
            from line in english.GetValueOrDefault(name, "").Split('|')
            where font.StringWidth(line) > column.Width
            select $"{line}: {font.StringWidth(line)} of {column.Width}");
    }

    private static Dictionary<string, string> ReadTexts([CallerFilePath] string here = "")
    {
        string folder = Path.Combine(Path.GetDirectoryName(here)!, "../../../../data/text");
        return File.ReadAllLines(Path.Combine(folder, "tables.tsv"))
            .Select(line => line.Split('\t'))
            .ToDictionary(cells => cells[0], cells => cells[1]);
    }
}
