namespace DataBuilder.Sound;

using System;

/// <summary>Voices of strings and of metal. Those of pipes are in <see cref="Pipe"/>.</summary>
internal static class Tones
{
    private const int Rate = Recording.Rate;

    /// <summary>Partials above this are left out: they would only hiss, or fold back.</summary>
    private const double Highest = 9000;

    private static float[] Silence(double seconds) => new float[(int)(seconds * Rate) + 1];

    /// <summary>Three players, not quite together.</summary>
    public static float[] Bowed(double frequency, double seconds, float force, Random chance, double attack, double release)
    {
        var partials = new float[12];
        for (var k = 1; k <= partials.Length; k++)
            partials[k - 1] = 0.25f / (k * (1 + (0.30f - 0.10f * force) * k));
        var cycle = new Cycle(frequency, partials, highest: 5200);
        var samples = Silence(seconds + release);
        foreach (var player in (int[])[-1, 0, 1])
        {
            // They begin together, or they would silence one another for a while.
            var turns = 0.2 * chance.NextDouble();
            var detune = 1 + player * (0.0014 + 0.25 / frequency);
            var speed = 4.6 + chance.NextDouble();
            for (var i = 0; i < samples.Length; i++)
            {
                turns += frequency * detune * (1 + 0.002 * Cycle.Sine(speed * i / Rate)) / Rate;
                samples[i] += cycle.At(turns);
            }
        }

        for (var i = 0; i < samples.Length; i++)
            samples[i] *= Envelope.Hold((double)i / Rate, seconds, Math.Min(attack, seconds * 0.6), release) * force;
        return samples;
    }

    /// <summary>A string: a shape that runs round a loop and loses its edges on the way. The nail is soft above its
    /// frequency.</summary>
    public static float[] Plucked(double frequency, double seconds, float force, Random chance, double nail,
        double ring, double release)
    {
        // Half a sample is spent in the mean of two neighbours.
        var period = Rate / frequency - 0.5;
        var held = Math.Min(seconds, ring);
        var samples = Silence(held + release);
        var shape = Pluck(period, nail * (0.5 + 0.5 * force), chance);
        var turns = new float[samples.Length + shape.Length + 2];
        shape.CopyTo(turns, 0);
        var loss = (float)Math.Pow(0.001, 1 / (ring * 1.6 * frequency));
        var last = 0f;
        for (var write = shape.Length; write < turns.Length; write++)
        {
            var read = write - period;
            var at = (int)read;
            var part = (float)(read - at);
            var now = turns[at] * (1 - part) + turns[at + 1] * part;
            turns[write] = loss * 0.5f * (now + last);
            last = now;
        }

        // The wooden body answers to its own two tones.
        var (air, wood) = (Filter.Peak(115, 1.5, 4), Filter.Peak(230, 1.5, 5));
        for (var i = 0; i < samples.Length; i++)
            samples[i] = wood.Next(air.Next(turns[i])) * force * Envelope.Hold((double)i / Rate, held, 0.004, release);
        return samples;
    }

    /// <summary>One turn of the string as the finger leaves it, about a fifth from the bridge: that hollows the tone.</summary>
    private static float[] Pluck(double period, double nail, Random chance)
    {
        var shape = new float[(int)period + 2];
        var place = 0.18 + 0.04 * chance.NextDouble();
        double frequency = Rate / period, energy = 0;
        for (var k = 1; k * frequency < Math.Min(Highest, Rate / 3.0); k++)
        {
            var height = k * frequency / nail;
            var level = Math.Sin(Math.PI * k * place) / (Math.Pow(k, 0.7) * (1 + height * height));
            var turns = chance.NextDouble();
            energy += level * level / 2;
            for (var i = 0; i < shape.Length; i++)
                shape[i] += (float)level * Cycle.Sine(turns + k * i / period);
        }

        for (var i = 0; i < shape.Length; i++)
            shape[i] *= 0.45f / (float)Math.Sqrt(energy);
        return shape;
    }

    /// <summary>Partials that each fade at their own pace: ratio, level and the seconds until a third is left.</summary>
    public static float[] Struck(double frequency, double seconds, float force,
        (double Ratio, float Level, double Fade)[] partials, double attack, double release)
    {
        // High bells are short.
        var pace = Math.Clamp(Math.Sqrt(600 / frequency), 0.55, 1.4);
        var samples = Silence(seconds + release);
        foreach (var (ratio, level, fade) in partials)
        {
            if (frequency * ratio < Highest * 1.3)
                AddFading(samples, frequency * ratio, ratio > 1 ? level * force : level, fade * pace);
        }

        for (var i = 0; i < samples.Length; i++)
            samples[i] *= Envelope.Hold((double)i / Rate, seconds, attack, release) * force * 0.5f;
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

    /// <summary>A felt hammer on two strings that are almost in tune; the second soon stops.</summary>
    public static float[] Piano(double frequency, double seconds, float force)
    {
        var samples = Silence(seconds + 0.25);
        for (var k = 1; k <= 10; k++)
        {
            // Stiff strings sound a little sharp in their upper partials.
            var partial = frequency * k * Math.Sqrt(1 + 0.0004 * k * k);
            if (partial > Highest)
                break;
            var level = Math.Pow(0.48 + 0.14 * force, k - 1) * (k == 7 ? 0.3 : 1);
            var fade = 2.6 * Math.Sqrt(262 / frequency) / (1 + 0.35 * (k - 1));
            AddFading(samples, partial, level * 0.6, fade);
            AddFading(samples, partial * 1.0006, level * 0.4, fade / 3);
        }

        // The hammer's own knock.
        foreach (var (knock, level) in ((double, double)[])[(170, 0.20), (430, 0.14), (1050, 0.07)])
            AddFading(samples, knock, level * force, 0.014);

        for (var i = 0; i < samples.Length; i++)
            samples[i] *= Envelope.Hold((double)i / Rate, seconds, 0.004, 0.25) * force * 0.36f;
        return samples;
    }
}
