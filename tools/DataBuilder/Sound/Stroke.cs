namespace DataBuilder.Sound;

/// <summary>One note as a player is asked for it: frequency in Hz, held seconds, force around 1, and the chance that makes it
/// differ from its like. A slurred one follows the note before in the same breath or bow.</summary>
public readonly record struct Stroke(double Frequency, double Seconds, float Force, Random Chance, bool IsSlurred = false)
{
    /// <summary>Silence for the note and so many seconds after it.</summary>
    public float[] Silence(double after) => new float[(int)((Seconds + after) * Recording.Rate) + 1];

    /// <summary>From -1 to 1, another value each time.</summary>
    public float Noise() => Chance.NextSingle() * 2 - 1;
}
