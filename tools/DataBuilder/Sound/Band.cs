namespace DataBuilder.Sound;

using System;
using System.Linq;

/// <summary>Plays a score: each note a little off the beat and differing in force, always alike; all in one small room.</summary>
public static class Band
{
    private const int Rate = Recording.Rate;
    private const double Sloppiness = 0.008;

    public static Recording Play(Score score, double loudness = Mix.Music)
    {
        var length = (int)Math.Round((score.Length * 60 / score.Tempo + score.Ring) * Rate);
        var parts = score.Parts.AsParallel().AsOrdered()
            .Select((part, number) => Play(part, number, score, length)).ToArray();
        float[] left = new float[length], right = new float[length];
        for (var number = 0; number < parts.Length; number++)
        {
            var part = score.Parts[number];
            var level = (float)Mix.Ratio(part.Level - Mix.Loudness(parts[number]));
            var (toRight, toLeft) = MathF.SinCos((part.Pan + 1) * MathF.PI / 4);
            (toLeft, toRight) = (toLeft * level, toRight * level);
            for (var i = 0; i < length; i++)
            {
                left[i] += parts[number][i] * toLeft;
                right[i] += parts[number][i] * toRight;
            }
        }

        return Mix.Finish([left, right], score.IsLoop, loudness);
    }

    /// <summary>One voice alone.</summary>
    private static float[] Play(Part part, int seed, Score score, int length)
    {
        if (!Instruments.All.TryGetValue(part.Instrument, out var instrument))
            throw new FormatException($"nobody plays the {part.Instrument}");
        var chance = new Random(seed * 7919 + 17);
        var beat = 60 / score.Tempo;
        var samples = new float[length];
        var middle = part.Notes.Select(note => note.Key).DefaultIfEmpty().Average();
        foreach (var note in part.Notes)
        {
            var late = Sloppiness * chance.NextDouble();
            // A line grows a little as it climbs.
            var force = note.Force * (0.94f + 0.12f * (float)chance.NextDouble()) * Stress(note.Start % score.Bar)
                * Math.Clamp(1 + 0.012f * (float)(note.Key - middle), 0.85f, 1.15f);
            // Held a touch shorter than written, so that equal notes stay apart.
            var sound = instrument(Frequency(note.Key), note.Length * beat * 0.94, force, chance);
            var at = Math.Max(0, (int)((note.Start * beat + late) * Rate));
            for (var i = 0; i < sound.Length; i++)
            {
                var place = at + i;
                if (place >= length)
                {
                    if (!score.IsLoop)
                        break;
                    // What still rings at the end is heard over the beginning.
                    place %= length;
                }

                samples[place] += sound[i];
            }
        }

        return samples;
    }

    /// <summary>The first beat weighs most, what lies between the beats least.</summary>
    private static float Stress(double place) => place == 0 ? 1.06f : place % 1 != 0 ? 0.88f : place == 2 ? 1 : 0.95f;

    private static double Frequency(int key) => 440 * Math.Pow(2, (key - 69) / 12.0);
}
