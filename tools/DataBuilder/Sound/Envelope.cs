namespace DataBuilder.Sound;

/// <summary>How notes begin, live and end, by the seconds since they began.</summary>
internal static class Envelope
{
    /// <summary>Rises softly, holds, and falls after the note is let go.</summary>
    public static float Hold(double t, double seconds, double attack, double release)
    {
        double rise = t < attack ? 0.5 - 0.5 * Math.Cos(Math.PI * t / attack) : 1;
        double fall = t > seconds ? Math.Max(0, 1 - (t - seconds) / release) : 1;
        return (float)(rise * fall * fall);
    }

    /// <summary>The vibrato of a note that has stood for a moment, from -1 to 1, at so many turns a second.</summary>
    public static double Song(double t, double speed) => t < 0.16 ? 0 : Math.Min(1, (t - 0.16) / 0.35) * Cycle.Sine(speed * t);

    /// <summary>A long note of breath or bow grows to its first third and then gives way.</summary>
    public static float Swell(double t, double seconds)
    {
        double along = Math.Min(1, t / Math.Max(0.9, seconds));
        return (float)(0.88 + along * (0.7 - along * (1.25 - 0.35 * along)));
    }

    /// <summary>Fades out the last share of a sound, so that its end does not click.</summary>
    public static float[] Closed(float[] samples, double share = 0.25)
    {
        int length = (int)(samples.Length * share);
        for (int i = 0; i < length; i++)
            samples[^(i + 1)] *= (float)i / length;
        return samples;
    }
}
