namespace DataBuilder.Sound;

using System.IO;
using System.Linq;

/// <summary>The game's music and jingles, played from the scores.</summary>
internal static class Tunes
{
    [Sound(0)] private static Recording BigSchool() => Play("big-school");
    [Sound(2)] private static Recording Tension() => Play("tension");
    [Sound(3)] private static Recording ComicMarch() => Play("comic-march");
    [Sound(4)] private static Recording Graduation() => Play("graduation");
    [Sound(5)] private static Recording MusicBox() => Play("music-box");
    [Sound(6)] private static Recording Evening() => Play("evening");
    [Sound(7)] private static Recording LivelyMarch() => Play("lively-march");
    [Sound(8)] private static Recording SmallSchool() => Play("small-school");
    [Sound(9)] private static Recording Title() => Play("title");

    [Sound(1)] private static Recording Opening() => Jingle("opening");
    [Sound(12)] private static Recording Result() => Jingle("result");
    [Sound(13)] private static Recording Failure() => Jingle("failure");
    [Sound(17)] private static Recording Fanfare() => Jingle("fanfare");
    [Sound(26)] private static Recording Lesson() => Jingle("lesson");

    /// <summary>It rings twice a month, so it is no louder than the music that it interrupts.</summary>
    [Sound(18)] private static Recording SchoolBell() => Jingle("school-bell", Mix.Music);

    /// <summary>Effects need one channel only.</summary>
    private static Recording Jingle(string name, double loudness = Mix.Effect)
    {
        var recording = Band.Play(Read(name), loudness);
        var middle = recording.Channels[0].Zip(recording.Channels[1], (left, right) => (left + right) / 2);
        return recording with { Channels = [[.. middle]] };
    }

    private static Recording Play(string name) => Band.Play(Read(name));

    /// <summary>The scores travel inside this program.</summary>
    public static Score Read(string name)
    {
        using var stream = typeof(Tunes).Assembly.GetManifestResourceStream(name + ".txt")
            ?? throw new FileNotFoundException("there is no score " + name);
        using var reader = new StreamReader(stream);
        try
        {
            return Score.Parse(reader.ReadToEnd());
        }
        catch (InvalidDataException fault)
        {
            throw new InvalidDataException($"{name}: {fault.Message}");
        }
    }
}
