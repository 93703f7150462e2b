namespace DataBuilder.Sound;

/// <summary>A wind instrument: its partials when breathed softly and when blown hard, and the frequency above which they grow
/// weak, whatever the note.</summary>
internal sealed record Pipe(float[] Soft, float[] Hard, double Edge)
{
    private const int Rate = Recording.Rate;
    private const double Release = 0.07, Slur = 0.04;

    /// <summary>Seconds in which a tongued note begins.</summary>
    public double Attack { get; init; } = 0.025;

    /// <summary>How much breath is heard beside the tone.</summary>
    public float Breath { get; init; } = 0.015f;

    /// <summary>The share of its frequency by which a long note sways.</summary>
    public double Vibrato { get; init; } = 0.003;

    /// <summary>The share of its frequency by which a tongued note begins flat.</summary>
    public double Scoop { get; init; } = 0.008;

    public float[] Play(Stroke note)
    {
        Cycle soft = new(note.Frequency, Soft, Edge), hard = new(note.Frequency, Hard, Edge);
        float[] samples = note.Silence(Release);
        var mouth = Filter.Band(Math.Min(note.Frequency * 3, 4500), 0.9);
        double speed = 5.1 + 0.4 * note.Noise(), drift = note.Chance.NextDouble();
        double turns = 0, tongue = note.IsSlurred ? 0.15 : 1, tongueFall = Math.Exp(-36.0 / Rate);
        for (int i = 0; i < samples.Length; i++, tongue *= tongueFall)
        {
            double t = (double)i / Rate;
            double song = Vibrato * Envelope.Song(t, speed) + 0.0007 * Cycle.Sine(drift + 1.3 * t);
            turns += note.Frequency * (1 - Scoop * tongue + song) / Rate;
            float level = Envelope.Hold(t, note.Seconds, note.IsSlurred ? Slur : Attack, Release)
                * Envelope.Swell(t, note.Seconds) * (float)(1 + 18 * song);

            // The more wind, the more overtones: they come after the tone and leave before it.
            float open = 0.72f * note.Force * level * level * (float)(1 + 0.6 * tongue);
            float tone = float.Lerp(soft.At(turns), hard.At(turns), open);
            float breath = mouth.Next(note.Noise()) * Breath * (float)(1 + 5 * tongue);
            samples[i] = 0.5f * note.Force * level * (tone + breath);
        }

        return samples;
    }
}
