namespace DataBuilder.Sound;

using System;

/// <summary>A wind instrument: its partials when breathed softly and when blown hard, the seconds in which a note begins and
/// ends, and how much breath is heard beside the tone.</summary>
internal sealed record Pipe(float[] Soft, float[] Hard, double Attack, double Release, float Breath)
{
    private const int Rate = Recording.Rate;

    public float[] Blow(double frequency, double seconds, float force, Random chance)
    {
        var (soft, hard) = (new Cycle(frequency, Soft), new Cycle(frequency, Hard));
        var samples = new float[(int)((seconds + Release) * Rate) + 1];
        var (mouth, turns) = (Filter.Band(Math.Min(frequency * 3, 4000), 1.2), 0.0);
        for (var i = 0; i < samples.Length; i++)
        {
            var t = (double)i / Rate;
            // Each note begins a little flat; a long one begins to sing after a moment.
            var song = Envelope.Song(t);
            turns += frequency * (1 - 0.008 * Math.Exp(-t * 45) + 0.003 * song) / Rate;
            // The tongue opens the tone, then it closes again; a long note swells once.
            var swell = 0.88 + 0.12 * Math.Sin(Math.PI * Math.Min(1, t / Math.Max(0.5, seconds)));
            var open = (float)((0.28 + 0.34 * force) * swell * (1 + 0.5 * Math.Exp(-t * 14)) + 0.06 * song);
            var tone = soft.At(turns) + open * (hard.At(turns) - soft.At(turns));
            var breath = mouth.Next((float)chance.NextDouble() * 2 - 1) * Breath * (1 + 5 * (float)Math.Exp(-t * 40));
            var level = Envelope.Hold(t, seconds, Attack, Release) * swell * (1 + 0.05 * song);
            samples[i] = 0.5f * force * (float)level * (tone + breath);
        }

        return samples;
    }
}
