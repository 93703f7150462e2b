namespace DataBuilder.Sound;

using System;

/// <summary>Voices without a pitch, or nearly so.</summary>
internal static class Drums
{
    private const int Rate = Recording.Rate;

    private static float Noise(Random chance) => (float)chance.NextDouble() * 2 - 1;

    /// <summary>A sine that falls from a knock to a thud.</summary>
    public static float[] Kick(float force)
    {
        var samples = new float[(int)(0.28 * Rate)];
        double phase = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var t = (double)i / Rate;
            phase += (68 + 130 * Math.Exp(-t * 38)) / Rate;
            samples[i] = force * 0.8f * (float)(Math.Sin(2 * Math.PI * phase) * Math.Exp(-t * 14) * Math.Min(1, t * 900));
        }

        return samples;
    }

    public static float[] Snare(float force, Random chance, double seconds)
    {
        var samples = new float[(int)(seconds * 2 * Rate)];
        float soft = 0, low = 0, last = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var t = (double)i / Rate;
            soft += 0.6f * (Noise(chance) - soft);
            low += 0.45f * (soft - low);
            // Between rumble and hiss.
            var band = low - last;
            last += 0.08f * (low - last);
            var skin = Math.Sin(2 * Math.PI * 185 * t) * Math.Exp(-t * 30) * 0.5;
            samples[i] = force * 0.55f * (float)((band * 0.9 * Math.Exp(-t * 2.6 / seconds) + skin) * Math.Min(1, t * 1500));
        }

        return samples;
    }

    /// <summary>Strokes so close that they become one, growing.</summary>
    public static float[] Roll(double seconds, float force, Random chance)
    {
        var samples = new float[(int)((seconds + 0.2) * Rate)];
        for (double t = 0; t < seconds; t += 0.052 + 0.006 * chance.NextDouble())
        {
            var stroke = Snare(force * (float)(0.35 + 0.55 * t / seconds), chance, 0.08);
            var at = (int)(t * Rate);
            for (var i = 0; i < stroke.Length && at + i < samples.Length; i++)
                samples[at + i] += stroke[i];
        }

        return samples;
    }

    /// <summary>Wood: one short tone and its overtone.</summary>
    public static float[] Knock(double frequency, double seconds, float force)
    {
        var samples = new float[(int)(seconds * 5 * Rate)];
        for (var i = 0; i < samples.Length; i++)
        {
            var t = (double)i / Rate;
            var overtone = 0.4 * Math.Sin(2 * Math.PI * frequency * 2.42 * t) * Math.Exp(-t / seconds);
            var value = Math.Sin(2 * Math.PI * frequency * t) + overtone;
            samples[i] = force * 0.42f * (float)(value * Math.Exp(-t / seconds) * Math.Min(1, t * 2500));
        }

        return samples;
    }

    /// <summary>Seeds or metal: what is left of noise when its lower part is taken away.</summary>
    public static float[] Hiss(float force, Random chance, double seconds, float edge)
    {
        var samples = new float[(int)(seconds * 2.5 * Rate)];
        float low = 0, smooth = 0, soft = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var t = (double)i / Rate;
            var noise = Noise(chance);
            low += edge * 0.5f * (noise - low);
            smooth += 0.38f * (noise - low - smooth);
            soft += 0.6f * (smooth - soft);
            samples[i] = force * 1.1f * soft * (float)(Math.Exp(-t * 2.2 / seconds) * Math.Min(1, t * 300));
        }

        return samples;
    }

    /// <summary>Two or three chirps, a pause, and again, from far away.</summary>
    public static float[] Crickets(double frequency, double seconds, float force, Random chance)
    {
        var samples = new float[(int)(seconds * Rate)];
        for (var start = 0.1 + 0.3 * chance.NextDouble(); start < seconds - 0.4; start += 0.75 + 0.5 * chance.NextDouble())
        {
            for (var chirp = 0; chirp < 3; chirp++)
            {
                var at = (int)((start + chirp * 0.075) * Rate);
                for (var i = 0; i < 0.05 * Rate && at + i < samples.Length; i++)
                {
                    var t = (double)i / Rate;
                    var pulse = Math.Sin(Math.PI * t / 0.05);
                    var wings = 0.6 + 0.4 * Math.Sin(2 * Math.PI * 90 * t);
                    samples[at + i] += force * 0.05f * (float)(Math.Sin(2 * Math.PI * frequency * 8 * t) * pulse * wings);
                }
            }
        }

        return samples;
    }
}
