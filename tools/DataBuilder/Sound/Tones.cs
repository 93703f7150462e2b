namespace DataBuilder.Sound;

using System;

/// <summary>Voices with a pitch.</summary>
internal static class Tones
{
    private const int Rate = Recording.Rate;

    /// <summary>Partials above this are left out: they would only hiss, or fold back.</summary>
    private const double Highest = 9000;

    private const int WaveLength = 1 << 14;

    private static readonly float[] _wave = MakeWave();

    private static float[] MakeWave()
    {
        var wave = new float[WaveLength];
        for (var i = 0; i < WaveLength; i++)
            wave[i] = MathF.Sin(2 * MathF.PI * i / WaveLength);
        return wave;
    }

    /// <summary>A sine by its phase in turns. The table is many times quicker than the formula, and as good to the ear.</summary>
    private static float Sine(double turns) => _wave[(int)((long)(turns * WaveLength) & (WaveLength - 1))];

    private static float[] Room(double seconds) => new float[(int)(seconds * Rate) + 1];

    /// <summary>Rises softly, holds, and falls after the note is let go.</summary>
    private static float Hold(double t, double seconds, double attack, double release)
    {
        var rise = t < attack ? 0.5 - 0.5 * Math.Cos(Math.PI * t / attack) : 1;
        var fall = t > seconds ? Math.Max(0, 1 - (t - seconds) / release) : 1;
        return (float)(rise * fall * fall);
    }

    /// <summary>A phase that wavers a little once the note has stood for a moment, as a player's does.</summary>
    private static double Waver(double t, double depth) =>
        t < 0.2 ? 0 : depth * Math.Min(1, (t - 0.2) / 0.3) * Sine(5.1 * t);

    public static float[] Blown(double frequency, double seconds, float force, Random chance, float[] partials, double attack,
        double release, float breath)
    {
        var samples = Room(seconds + release);
        double phase = 0;
        float noise = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var t = (double)i / Rate;
            phase += frequency * (1 + Waver(t, 0.0035)) / Rate;
            var value = 0.0;
            for (var k = 0; k < partials.Length && frequency * (k + 1) < Highest; k++)
            {
                // A harder breath brightens the tone.
                value += partials[k] * (k == 0 ? 1 : force) * Sine(phase * (k + 1));
            }

            noise += 0.25f * ((float)chance.NextDouble() * 2 - 1 - noise);
            samples[i] = Hold(t, seconds, attack, release) * force * (float)(value * 0.55 + noise * breath * (t < 0.08 ? 4 : 1));
        }

        return samples;
    }

    /// <summary>Brightness follows the force of the breath: it opens with the attack and closes again.</summary>
    public static float[] Brass(double frequency, double seconds, float force, Random chance, bool muted)
    {
        const int Partials = 12;
        var samples = Room(seconds + 0.09);
        var phase = chance.NextDouble();
        for (var i = 0; i < samples.Length; i++)
        {
            var t = (double)i / Rate;
            phase += frequency * (1 + Waver(t, 0.003) - (t < 0.04 ? 0.012 * (1 - t / 0.04) : 0)) / Rate;
            var open = (0.62 + 0.16 * force) * (t < 0.05 ? t / 0.05 : 0.88 + 0.12 * Math.Exp(-(t - 0.05) * 7));
            double value = 0, level = 1;
            for (var k = 1; k <= Partials && frequency * k < Highest; k++, level *= open)
                value += level * (muted ? k is >= 3 and <= 7 ? 1.5 : 0.35 : 1) * Sine(phase * k);
            samples[i] = Hold(t, seconds, 0.018, 0.09) * force * (float)value * (muted ? 0.22f : 0.30f);
        }

        return samples;
    }

    /// <summary>Three players, not quite together.</summary>
    public static float[] Strings(double frequency, double seconds, float force, Random chance, double attack, double release)
    {
        var samples = Room(seconds + release);
        foreach (var detune in (double[])[0.9978, 1.0003, 1.0026])
        {
            var phase = chance.NextDouble();
            var speed = 4.6 + chance.NextDouble();
            for (var i = 0; i < samples.Length; i++)
            {
                var t = (double)i / Rate;
                phase += frequency * detune * (1 + 0.002 * Sine(speed * t)) / Rate;
                double value = 0;
                for (var k = 1; k <= 8 && frequency * k < 5200; k++)
                    value += Sine(phase * k) / (k * (1 + 0.22 * k));
                samples[i] += (float)value;
            }
        }

        for (var i = 0; i < samples.Length; i++)
            samples[i] *= Hold((double)i / Rate, seconds, Math.Min(attack, seconds * 0.6), release) * force * 0.20f;
        return samples;
    }

    /// <summary>A string: noise that runs round a loop and loses its edge on the way.</summary>
    public static float[] Plucked(double frequency, double seconds, float force, Random chance, float brightness,
        double ring, double release)
    {
        var samples = Room(Math.Min(seconds, ring) + release);
        // Half a sample is spent in the mean of two neighbours.
        var period = Rate / frequency - 0.5;
        var line = new float[(int)period + 2];
        var touch = 0f;
        var sharp = Math.Clamp(brightness * (0.7f + 0.3f * force), 0.05f, 0.95f);
        for (var i = 0; i < line.Length; i++)
        {
            touch += sharp * ((float)chance.NextDouble() * 2 - 1 - touch);
            line[i] = touch;
        }

        // Plucked a fifth from the bridge, which hollows the tone.
        var shape = (float[])line.Clone();
        var fifth = Math.Max(1, line.Length / 5);
        var energy = 0f;
        for (var i = 0; i < line.Length; i++)
        {
            line[i] = shape[i] - 0.8f * shape[(i + fifth) % line.Length];
            energy += line[i] * line[i];
        }

        var level = 0.52f / MathF.Sqrt(energy / line.Length + 1e-9f);
        var loss = (float)Math.Pow(0.001, 1 / (ring * 1.6 * frequency));
        double read = 0;
        var write = 0;
        var last = 0f;
        var string_ = new float[samples.Length + line.Length + 2];
        for (var i = 0; i < line.Length; i++)
            string_[i] = line[i] * level;
        for (write = line.Length; write < string_.Length; write++)
        {
            read = write - period;
            var at = (int)read;
            var part = (float)(read - at);
            var now = string_[at] * (1 - part) + string_[at + 1] * part;
            string_[write] = loss * 0.5f * (now + last);
            last = now;
        }

        for (var i = 0; i < samples.Length; i++)
        {
            var t = (double)i / Rate;
            samples[i] = string_[i] * force * Hold(t, Math.Min(seconds, ring), 0.002, release);
        }

        return samples;
    }

    /// <summary>Partials that each fade at their own pace: ratio, level and the seconds until a third is left.</summary>
    public static float[] Struck(double frequency, double seconds, float force,
        (double Ratio, float Level, double Fade)[] partials, double attack, double release)
    {
        // High bells are short.
        var pace = Math.Clamp(Math.Sqrt(600 / frequency), 0.55, 1.4);
        var samples = Room(seconds + release);
        foreach (var (ratio, level, fade) in partials)
        {
            if (frequency * ratio > Highest * 1.3)
                continue;
            AddFading(samples, frequency * ratio, ratio > 1 ? level * force : level, fade * pace);
        }

        for (var i = 0; i < samples.Length; i++)
            samples[i] *= Hold((double)i / Rate, seconds, attack, release) * force * 0.5f;
        return samples;
    }

    /// <summary>A sine that falls to a third in so many seconds; each sample follows from the two before.</summary>
    private static void AddFading(float[] samples, double frequency, double level, double seconds)
    {
        var fall = Math.Exp(-1 / (Rate * seconds));
        var angle = 2 * Math.PI * frequency / Rate;
        double back = 2 * fall * Math.Cos(angle), further = fall * fall;
        double last = 0, now = level * fall * Math.Sin(angle);
        for (var i = 1; i < samples.Length; i++)
        {
            samples[i] += (float)now;
            (last, now) = (now, back * now - further * last);
        }
    }

    public static float[] Piano(double frequency, double seconds, float force)
    {
        var samples = Room(seconds + 0.25);
        for (var k = 1; k <= 10; k++)
        {
            // Stiff strings sound a little sharp in their upper partials.
            var partial = frequency * k * Math.Sqrt(1 + 0.0004 * k * k);
            if (partial > Highest)
                break;
            var level = Math.Pow(0.55 + 0.08 * force, k - 1) * (k == 7 ? 0.3 : 1);
            var fade = 2.6 * Math.Sqrt(262 / frequency) / (1 + 0.35 * (k - 1));
            AddFading(samples, partial, level * 0.7, fade);
            AddFading(samples, partial, level * 0.3, fade / 5);
        }

        for (var i = 0; i < samples.Length; i++)
            samples[i] *= Hold((double)i / Rate, seconds, 0.004, 0.25) * force * 0.36f;
        return samples;
    }
}
