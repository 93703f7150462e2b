using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using Engine;
using form;
using main;
using Tests.game.sim;
using Xunit;

namespace Tests.game.windows;

/// <content>Language packs, whose words may be far longer than the English ones.</content>
public sealed partial class EveryWindowTests
{
    /// <summary>The map lies over the menu's texts, those of the clear points are measured from the corner of a clip, balloons may
    /// cover each other, and the developer reads English.</summary>
    private static bool MayOverlap(int window) =>
        window is WindowId.Map or WindowId.ClearPoints or WindowId.Scene or WindowId.Debug or WindowId.FigureViewer;

    [Fact]
    [Trait("Category", "Long")]
    public void LongWordsOfALanguagePackCoverNoOtherText()
    {
        StartIn(English);
        Language.MakeLangPackTemplate(false, AppData.APPLI_VERSION, out _, out string pack);
        byte[] doubled = Encoding.UTF8.GetBytes(ShortText().Replace(pack, "$1$2$2\""));
        Assert.True(Language.SetLanguagePack("/doubled.csv", doubled, false));
        FoundOpen(2);
        var school = new GameState();
        var faults = new HashSet<string>();
        foreach (WindowCase one in Wanted.Where(one => !MayOverlap(one.Window)))
        {
            Show(one, school);
            Frames(one.Wait);
            List<(string Text, Area Place)> shown = Shown();
            for (int i = 1; i < shown.Count; i++)
            {
                (string text, Area place) = shown[i];
                faults.UnionWith(shown.Take(i).Where(below => below.Text != text && Covers(below.Place, place))
                    .Select(below => $"{one.Name}: \"{text}\" covers \"{below.Text}\""));
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Letters of neighbouring lines may touch, and so may the blank pixels around two words. A text in relief is drawn
    /// over itself.</summary>
    private static bool Covers(Area one, Area other) =>
        Overlap(one with { Width = one.Width - 1 }, other with { X = other.X + 1, Width = other.Width - 2 })
        && Math.Abs(one.Y + one.Height / 2 - other.Y - other.Height / 2) < 5;

    [GeneratedRegex("^(\"#[0-9]+\",\")([A-Za-z ]{2,16})\"$", RegexOptions.Multiline)]
    private static partial Regex ShortText();
}
