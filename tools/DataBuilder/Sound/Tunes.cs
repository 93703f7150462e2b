using System.Linq;

namespace DataBuilder.Sound;

/// <summary>The game's music and jingles: which score each one is, and how it is played.</summary>
internal static class Tunes
{
    [Sound(0, "big-school")]
    [Sound(2, "tension")]
    [Sound(3, "comic-march")]
    [Sound(4, "graduation")]
    [Sound(5, "music-box")]
    [Sound(6, "evening")]
    [Sound(7, "lively-march")]
    [Sound(8, "small-school")]
    [Sound(9, "title")]
    private static Recording Music(Score score) => Band.Play(score);

    [Sound(1, "opening")]
    [Sound(12, "result")]
    [Sound(13, "failure")]
    [Sound(17, "fanfare")]
    [Sound(26, "lesson")]
    private static Recording Jingle(Score score) => InOneChannel(Band.Play(score, Mix.Effect));

    /// <summary>It rings twice a month, so it is no louder than the music that it interrupts.</summary>
    [Sound(18, "school-bell")]
    private static Recording Bell(Score score) => InOneChannel(Band.Play(score));

    /// <summary>Effects need no more.</summary>
    private static Recording InOneChannel(Recording recording)
    {
        IEnumerable<float> middle = recording.Channels[0].Zip(recording.Channels[1], (left, right) => (left + right) / 2);
        return recording with { Channels = [[.. middle]] };
    }
}
