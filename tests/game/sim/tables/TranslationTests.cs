using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.tables;

public class TranslationTests
{
    /// <summary>A row without English would show Japanese in the English game.</summary>
    [Fact]
    public void Every_text_of_the_tables_has_its_English_with_as_many_lines()
    {
        FreshTables.Build();
        var english = ReadTexts();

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
        Assert.All(texts, text => Assert.Contains(text, english));
        Assert.All(texts, text => Assert.Equal(text.Split('|').Length, english[text].Split('|').Length));
    }

    private static Dictionary<string, string> ReadTexts([CallerFilePath] string here = "")
    {
        var folder = Path.Combine(Path.GetDirectoryName(here)!, "../../../../data/text");
        return File.ReadAllLines(Path.Combine(folder, "tables.tsv"))
            .Select(line => line.Split('\t'))
            .ToDictionary(cells => cells[0], cells => cells[1]);
    }
}
