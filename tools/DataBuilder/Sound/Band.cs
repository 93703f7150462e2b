using System.Linq;

namespace DataBuilder.Sound;

/// <summary>Plays a score: each note a little off the beat and differing in force, always alike; all in one room.</summary>
public static class Band
{
    private const int Rate = Recording.Rate;

    /// <summary>Seconds by which a note may be late, and by which those of a chord follow one another.</summary>
    private const double Sloppiness = 0.008, Strum = 0.006;

    /// <summary>A note that is not slurred to the next ends so many seconds early, so that the two stay apart.</summary>
    private const double Gap = 0.045;

    /// <summary>Voices that stand further from the middle than this accompany.</summary>
    private const float Wings = 0.19f;

    public static Recording Play(Score score, double loudness = Mix.Music)
    {
        if (score.Parts.Find(part => !Instruments.All.ContainsKey(part.Instrument)) is { } silent)
            throw new FormatException($"nobody plays the {silent.Instrument}; there are {string.Join(", ", Instruments.All.Keys)}");

        float[][] voices = score.Parts.AsParallel().AsOrdered().Select((_, number) => Voice(score, number)).ToArray();
        float[] left = new float[voices[0].Length], right = new float[voices[0].Length];
        for (int number = 0; number < voices.Length; number++)
        {
            float pan = score.Parts[number].Pan;
            (float toRight, float toLeft) = MathF.SinCos((pan + 1) * MathF.PI / 4);
            Add(left, voices[number], 0, toLeft, score.IsLoop);
            Add(right, voices[number], 0, toRight, score.IsLoop);

            // The opposite wall throws a voice back a moment later: that gives it width.
            if (Math.Abs(pan) > Wings)
                Add(pan < 0 ? right : left, voices[number], Rate * (13 + number) / 1000, Math.Abs(pan) * 0.5f, score.IsLoop);
        }

        return Mix.Finish([left, right], score.IsLoop, loudness, score.Room);
    }

    /// <summary>One voice alone, at its level.</summary>
    public static float[] Voice(Score score, int number)
    {
        Part part = score.Parts[number];
        Instrument instrument = Instruments.All[part.Instrument];
        var chance = new Random(number * 7919 + 17);
        float[] samples = new float[(int)Math.Round((score.SecondsAt(score.Length) + score.Ring) * Rate)];
        double middle = part.Notes.Select(note => note.Key).DefaultIfEmpty().Average();
        double late = 0.0;
        for (int i = 0; i < part.Notes.Count; i++)
        {
            Note note = part.Notes[i];
            late = i > 0 && part.Notes[i - 1].Start == note.Start ? late + Strum : Sloppiness * chance.NextDouble();
            // A line grows a little as it climbs.
            float force = note.Force * (0.94f + 0.12f * chance.NextSingle()) * Stress(note.Start % score.Bar)
                * Math.Clamp(1 + 0.012f * (float)(note.Key - middle), 0.85f, 1.15f);
            double start = score.SecondsAt(note.Start);
            double seconds = score.SecondsAt(note.Start + note.Length) - start;
            seconds -= IsSlurred(part, i + 1) ? Gap / 4 : Math.Min(Gap, seconds / 4);
            float[] sound = instrument(new Stroke(Frequency(note.Key), seconds, force, chance, IsSlurred(part, i)));
            Add(samples, sound, Math.Max(0, (int)((start + late) * Rate)), 1, score.IsLoop);
        }

        // Accompanying voices crowd round middle c, where together they would be muddy.
        if (Math.Abs(part.Pan) > Wings)
            Filter.Peak(300, 0.9, -3.5).Run(samples, score.IsLoop);
        Mix.Scale(samples, part.Level - Mix.Loudness(samples));
        return samples;
    }

    /// <summary>What still rings at the end of a loop is heard over its beginning.</summary>
    private static void Add(float[] samples, ReadOnlySpan<float> sound, int at, float level, bool isLoop)
    {
        int fitting = Math.Min(sound.Length, samples.Length - at);
        for (int i = 0; i < fitting; i++)
            samples[at + i] += sound[i] * level;
        if (isLoop && fitting < sound.Length)
            Add(samples, sound[fitting..], 0, level, isLoop);
    }

    /// <summary>Steps and thirds are slurred; leaps and repeated notes are tongued.</summary>
    private static bool IsSlurred(Part part, int index)
    {
        if (index == 0 || index == part.Notes.Count)
            return false;
        Note before = part.Notes[index - 1], note = part.Notes[index];
        return Math.Abs(before.Start + before.Length - note.Start) < 0.01 && Math.Abs(note.Key - before.Key) is >= 1 and <= 4;
    }

    /// <summary>The first beat weighs most, what lies between the beats least.</summary>
    private static float Stress(double place) => place == 0 ? 1.06f : place % 1 != 0 ? 0.9f : place == 2 ? 1 : 0.95f;

    private static double Frequency(int key) => 440 * Math.Pow(2, (key - 69) / 12.0);
}
