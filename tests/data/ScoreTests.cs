using System.Linq;
using DataBuilder.Sound;
using Xunit;

namespace Tests.data;

/// <summary>The notation of the tunes, where a fault would only be heard.</summary>
public class ScoreTests
{
    /// <summary>Notes are written as key@beat+length.</summary>
    [Theory]
    [InlineData("C G7", "harp* x+y+zh x+y+z", "55@0+2 60@0+2 64@0+2 53@2+2 59@2+2 62@2+2")]
    [InlineData("C G", "harp** xq y x y", "55@0+2 60@1+1 55@2+2 59@3+1")]
    [InlineData("C", "harp** 1q 8 9 8", "48@0+2 60@1+2 62@2+1 60@3+1")]
    public void PatternsKeepCloseAndRingNoLongerThanTheyFit(string chords, string line, string notes) =>
        Assert.Equal(notes, string.Join(' ',
            Bars($"chords {chords}\n{line}").Parts[0].Notes.Select(note => $"{note.Key}@{note.Start}+{note.Length}")));

    [Fact]
    public void ASlowerPaceStretchesItsOwnBeatsOnly()
    {
        Score score = Bars("chords C | C | C\npace 1 | 1 | 0.5");
        Assert.Equal((4, 8), (score.SecondsAt(4), Math.Round(score.SecondsAt(12) - score.SecondsAt(8), 6)));
    }

    private static Score Bars(string lines) => Score.Parse($"tempo 60\nvoice harp harp 0 0\nplay A\n[A]\n{lines}");
}
