using System.Numerics;

namespace DataBuilder.Sound;

/// <summary>Voices that are plucked or struck and then left alone: sums of partials, of which the high ones fade first.</summary>
internal static class Ringing
{
    private const int Rate = Recording.Rate;

    /// <summary>Partials above this are left out: they would only hiss, or fold back.</summary>
    private const double Highest = 11000;

    private const double Inaudible = 0.0001;

    /// <summary>A string plucked about a fifth from the bridge, which hollows the tone. The nail is soft above its frequency;
    /// <paramref name="ring"/> is the seconds until a third is left of the a below middle c.</summary>
    public static float[] Plucked(Stroke note, double nail, double ring, double release)
    {
        float[] samples = note.Silence(release);
        double place = 0.17 + 0.02 * note.Noise();
        for (int k = 1; k <= 36 && k * note.Frequency < Highest; k++)
        {
            double partial = note.Frequency * k * Stiffness(k, 0.00004);
            double level = Math.Sin(Math.PI * k * place) / Math.Pow(k, 1.15)
                * Cycle.Below(nail * (0.4 + 0.6 * note.Force), partial);
            double fade = ring * Math.Pow(220 / note.Frequency, 0.3) / (1 + 0.1 * (k - 1) + Math.Pow(partial / 1900, 1.6));

            // The string swings towards the body, which soon takes its force, and sideways, which lasts.
            AddFading(samples, partial, level * 0.55, fade * 0.3);
            AddFading(samples, partial * 1.0004, level * 0.45, fade);
        }

        AddKnock(samples, 0.05, 0.03, 105, 215, 410);
        AddNail(samples, note);
        return Shaped(samples, note, 0.003, release, 0.8f);
    }

    /// <summary>A felt hammer on two strings that are almost in tune; the second soon stops.</summary>
    public static float[] Piano(Stroke note)
    {
        const double Damper = 0.22;
        float[] samples = note.Silence(Damper);
        double felt = (700 + 1.6 * note.Frequency) * (0.5 + note.Force * note.Force);
        for (int k = 1; k <= 20 && k * note.Frequency < Highest; k++)
        {
            double partial = note.Frequency * k * Stiffness(k, 0.0003);
            // The hammer meets the string at an eighth of its length, so the eighth partial is weak.
            double level = (0.25 + Math.Abs(Math.Sin(Math.PI * k / 8.2))) / Math.Pow(k, 1.25) * Cycle.Below(felt, partial);
            double fade = 2.8 * Math.Pow(262 / note.Frequency, 0.6) / (1 + 0.22 * (k - 1));
            AddFading(samples, partial, level * 0.42, fade);
            AddFading(samples, partial * (1.0008 + 0.0003 * note.Noise()), level * 0.58, fade / 4.5);
        }

        AddKnock(samples, 0.07 * note.Force, 0.016, 170, 430, 1050, 2300);
        return Shaped(samples, note, 0.003, Damper, 0.6f);
    }

    /// <summary>Partials that each fade at their own pace: ratio, level and the seconds until a third is left.</summary>
    public static float[] Struck(Stroke note, (double Ratio, float Level, double Fade)[] partials, double attack, double release)
    {
        // High bells are short.
        double pace = Math.Clamp(Math.Sqrt(600 / note.Frequency), 0.55, 1.4);
        float[] samples = note.Silence(release);
        foreach ((double ratio, float level, double fade) in partials)
        {
            if (note.Frequency * ratio < Highest)
                AddFading(samples, note.Frequency * ratio, ratio > 1.1 ? level * note.Force : level, fade * pace);
        }

        return Shaped(samples, note, attack, release, 0.5f);
    }

    /// <summary>Adds a sine that falls to a third in so many seconds. It is a pointer that turns and shrinks, several samples at
    /// a time.</summary>
    public static void AddFading(float[] samples, double frequency, double level, double seconds)
    {
        int width = Vector<float>.Count;
        var step = Complex.Exp(new Complex(-1 / (Rate * seconds), 2 * Math.PI * frequency / Rate));
        Vector<float> across = Vector<float>.Zero, up = Vector<float>.Zero;
        Complex pointer = Complex.One;
        for (int lane = 0; lane < width; lane++, pointer *= step)
        {
            across = across.WithElement(lane, (float)(level * pointer.Real));
            up = up.WithElement(lane, (float)(level * pointer.Imaginary));
        }

        float cos = (float)pointer.Real, sin = (float)pointer.Imaginary;
        double end = Math.Min(samples.Length - width, Math.Log(Math.Abs(level) / Inaudible) * seconds * Rate);
        for (int i = 0; i <= end; i += width)
        {
            (new Vector<float>(samples, i) + up).CopyTo(samples, i);
            (across, up) = (across * cos - up * sin, across * sin + up * cos);
        }
    }

    /// <summary>Stiff strings sound a little sharp in their upper partials.</summary>
    private static double Stiffness(int partial, double stiffness) => Math.Sqrt(1 + stiffness * (partial * partial - 1));

    /// <summary>The wooden body's own tones, which answer to every stroke.</summary>
    private static void AddKnock(float[] samples, double level, double seconds, params ReadOnlySpan<double> tones)
    {
        foreach (double tone in tones)
            AddFading(samples, tone, level, seconds);
    }

    /// <summary>The nail slips off the string: a short breath of high tones, without which plucked strings sound muffled.</summary>
    private static void AddNail(float[] samples, Stroke note)
    {
        const double Fade = 0.008;
        var air = Filter.Band(7200, 1.5);
        float level = 0.4f * note.Force, fall = (float)Math.Exp(-1 / (Fade * Rate));
        for (int i = 0; i < Math.Min(samples.Length, 6 * Fade * Rate); i++, level *= fall)
            samples[i] += air.Next(note.Noise()) * level;
    }

    private static float[] Shaped(float[] samples, Stroke note, double attack, double release, float level)
    {
        for (int i = 0; i < samples.Length; i++)
            samples[i] *= Envelope.Hold((double)i / Rate, note.Seconds, attack, release) * note.Force * level;
        return samples;
    }
}
