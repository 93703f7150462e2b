namespace DataBuilder.Sound;

using System;

/// <summary>How notes begin, live and end, by the seconds since they began.</summary>
internal static class Envelope
{
    /// <summary>Rises softly, holds, and falls after the note is let go.</summary>
    public static float Hold(double t, double seconds, double attack, double release)
    {
        var rise = t < attack ? 0.5 - 0.5 * Math.Cos(Math.PI * t / attack) : 1;
        var fall = t > seconds ? Math.Max(0, 1 - (t - seconds) / release) : 1;
        return (float)(rise * fall * fall);
    }

    /// <summary>The vibrato of a note that has stood for a moment, from -1 to 1.</summary>
    public static double Song(double t) => t < 0.2 ? 0 : Math.Min(1, (t - 0.2) / 0.35) * Cycle.Sine(5.1 * t);
}
