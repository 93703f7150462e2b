/*
 * Builds percussion as arrays of samples, out of noise, tones and quick fades. Snare, Shaker and
 * Cymbal begin with Rustle, which colours the note's noise; Snare and Cymbal then lay fading tones
 * over it, and Roll adds up many Snare strokes. Kick, Knock, Triangle and Crickets are made of
 * tones without noise. Each call fills a buffer of its own and keeps nothing for the next, and
 * only Roll and Crickets let the note's Seconds decide how long they sound.
 */
namespace DataBuilder.Sound;

/// <summary>Voices without a pitch, or nearly so.</summary>
internal static class Drums
{
    private const int Rate = Recording.Rate;

    /// <summary>A sine that falls from a knock to a thud.</summary>
    public static float[] Kick(float force)
    {
        float[] samples = new float[(int)(0.28 * Rate)];
        double phase = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            double t = (double)i / Rate;
            // The phase counts turns and is summed sample by sample because the pitch moves: 198
            // Hz at the knock, about 116 Hz after 26 ms, then on towards 68 Hz.
            phase += (68 + 130 * Math.Exp(-t * 38)) / Rate;
            samples[i] = force * 0.8f * (float)(Math.Sin(2 * Math.PI * phase) * Math.Exp(-t * 19) * Math.Min(1, t * 900));
        }

        return Envelope.Closed(samples);
    }

    /// <summary>Two tones of the skin under the rattle of the wires; a harder stroke is brighter.</summary>
    public static float[] Snare(Stroke note, double seconds)
    {
        // Here the seconds set the fade, not the length: 0.14 gives a fade of 0.054 s, from which
        // Rustle makes about 0.32 s of sound.
        float[] samples = Rustle(note, Filter.Band(2600 + 1400 * note.Force, 0.5), 0.001, seconds / 2.6, 0.42f);
        Ringing.AddFading(samples, 196 * (1 + 0.02 * note.Noise()), 0.22 * note.Force, 0.035);
        Ringing.AddFading(samples, 330, 0.12 * note.Force, 0.025);
        // Rustle has closed its own noise already, but the tones came later and need the same fade
        // at the end.
        return Envelope.Closed(samples);
    }

    /// <summary>Strokes so close that they become one, growing.</summary>
    public static float[] Roll(Stroke note)
    {
        float[] samples = note.Silence(0.2);
        for (double t = 0; t < note.Seconds; t += 0.055 + 0.003 * note.Noise())
        {
            // Force climbs from 0.35 to nearly 0.9 of the note's. Snare moves its band with force,
            // so the roll grows brighter as well as louder.
            float[] stroke = Snare(note with { Force = note.Force * (float)(0.35 + 0.55 * t / note.Seconds) }, 0.08);
            int at = (int)(t * Rate);
            for (int i = 0; i < stroke.Length && at + i < samples.Length; i++)
                samples[at + i] += stroke[i];
        }

        return samples;
    }

    /// <summary>Wood: one short tone and its overtone.</summary>
    public static float[] Knock(double frequency, double seconds, float force)
    {
        float[] samples = new float[(int)(seconds * 5 * Rate)];
        for (int i = 0; i < samples.Length; i++)
        {
            double t = (double)i / Rate;
            // This fade is applied again to the sum below, so the overtone dies twice as fast as
            // the tone.
            double overtone = 0.4 * Math.Sin(2 * Math.PI * frequency * 2.42 * t) * Math.Exp(-t / seconds);
            double value = Math.Sin(2 * Math.PI * frequency * t) + overtone;
            samples[i] = force * 0.42f * (float)(value * Math.Exp(-t / seconds) * Math.Min(1, t * 2500));
        }

        return Envelope.Closed(samples);
    }

    /// <summary>The seeds take a moment to reach the wall.</summary>
    public static float[] Shaker(Stroke note) => Rustle(note, Filter.Band(6500 + 500 * note.Noise(), 1.6), 0.012, 0.022, 1);

    public static float[] Cymbal(Stroke note)
    {
        float[] samples = Rustle(note, Filter.Band(6800, 0.9), 0.003, 0.45, 0.5f);
        for (int tone = 0; tone < 40; tone++)
            Ringing.AddFading(samples, 6000 + 3200 * note.Noise(), 0.014 * note.Force, 0.45 + 0.25 * note.Noise());
        return Envelope.Closed(samples);
    }

    public static float[] Triangle(float force)
    {
        float[] samples = new float[2 * Rate];
        foreach ((double tone, double level) in new[] { (1760, 0.03), (4699, 0.08), (6310, 0.1), (8130, 0.07), (9870, 0.04) })
            Ringing.AddFading(samples, tone, level * force, 0.45);
        return Envelope.Closed(samples);
    }

    /// <summary>Noise of a colour that rises in so many seconds and falls to a third in so many.</summary>
    private static float[] Rustle(Stroke note, Filter colour, double attack, double fade, float level)
    {
        // After six fades about 0.0025 of the level is left, so little is lost where the buffer
        // ends.
        float[] samples = new float[(int)((attack + 6 * fade) * Rate)];
        var softer = Filter.HighShelf(10000, 0.707, -9);
        // Applied once a sample, this leaves 1/e, about 0.37, after fade seconds.
        float fall = (float)Math.Exp(-1 / (fade * Rate));
        level *= note.Force;
        // The attack must be above 0, or the first sample would be 0 / 0.
        for (int i = 0; i < samples.Length; i++, level *= fall)
            samples[i] = softer.Next(colour.Next(note.Noise())) * level * (float)Math.Min(1, i / (attack * Rate));
        return Envelope.Closed(samples);
    }

    /// <summary>Two or three chirps, a pause, and again, from far away.</summary>
    public static float[] Crickets(Stroke note)
    {
        (double frequency, double seconds, float force, Random chance, _) = note;
        float[] samples = new float[(int)(seconds * Rate)];
        // Groups start 0.75 to 1.25 s apart. One lasts 0.2 s and starts at least 0.4 s before the
        // end, so a note of half a second or less stays silent.
        for (double start = 0.1 + 0.3 * chance.NextDouble(); start < seconds - 0.4; start += 0.75 + 0.5 * chance.NextDouble())
        {
            for (int chirp = 0; chirp < 3; chirp++)
            {
                int at = (int)((start + chirp * 0.075) * Rate);
                for (int i = 0; i < 0.05 * Rate && at + i < samples.Length; i++)
                {
                    double t = (double)i / Rate;
                    // Half a sine wave brings each chirp from nothing back to nothing, so the
                    // buffer needs no closing fade.
                    double pulse = Math.Sin(Math.PI * t / 0.05);
                    double wings = 0.6 + 0.4 * Math.Sin(2 * Math.PI * 90 * t);
                    samples[at + i] += force * 0.05f * (float)(Math.Sin(2 * Math.PI * frequency * 12 * t) * pulse * wings);
                }
            }
        }

        return samples;
    }
}
