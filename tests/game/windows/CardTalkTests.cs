using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>The English of the talks that cards and records lead to.</summary>
public sealed class CardTalkTests : WindowStage
{
    [Fact]
    public void NoWordIsBrokenAndNoPageRunsOver()
    {
        School(English);
        var faults = new List<string>();
        foreach (string talk in Talks("cards").Concat(Talks("records")))
        {
            string text = Regex.Replace(Regex.Replace(talk, @"<\d>(?=%| edu)|(?<=Lv\.)<\d>", "100"), @"<\d>", "Wembley Meadows");
            AddKaiwa(text, WindowId.None);
            string[] lines = KaiwaLine[..KaiwaMax];
            if (!lines.SelectMany(Words).SequenceEqual(Words(text)) || KaiwaMax > 4 * text.Split('/').Length)
                faults.Add(string.Join('|', lines));
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    private static string[] Words(string text) => text.Split([' ', '|', '/'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Only talks have the marks that end a sentence, a line or a page.</summary>
    private static IEnumerable<string> Talks(string file, [CallerFilePath] string here = "") =>
        from line in File.ReadLines(Path.Combine(Path.GetDirectoryName(here)!, "../../../data/text", file + ".tsv"))
        let row = line.Split('\t')
        where row[0].IndexOfAny(['。', '…', '!', '|']) >= 0
        select row[1];
}
