using System.Linq;

namespace DataBuilder.Sound;

/// <summary>The last steps of every sound: the room, equal loudness, no clipping.</summary>
internal static class Mix
{
    /// <summary>Mean level of all music in decibels; effects stand 3 dB above it.</summary>
    public const double Music = -21, Effect = Music + 3;

    /// <summary>Three decibels below the most, which leaves room for what the encoder adds.</summary>
    private const float Ceiling = 0.7f;

    public static Recording Finish(float[][] channels, bool isLoop, double loudness, double room)
    {
        // Nothing below 60 Hz: small loudspeakers only rattle there.
        foreach (float[] samples in channels)
        {
            Filter.HighPass(55, 0.54).Run(samples, isLoop);
            Filter.HighPass(55, 1.31).Run(samples, isLoop);
        }

        Room.Play(channels, isLoop, room);
        double gain = loudness - Loudness(channels);
        foreach (float[] samples in channels)
        {
            Scale(samples, gain);
            for (int i = 0; i < samples.Length; i++)
                samples[i] = Bend(samples[i]);
            if (!isLoop)
                Envelope.Closed(samples, Math.Min(0.3, 0.35 * Recording.Rate / samples.Length));
        }

        return new Recording(channels, isLoop);
    }

    public static void Scale(float[] samples, double decibels)
    {
        float ratio = (float)Math.Pow(10, decibels / 20);
        for (int i = 0; i < samples.Length; i++)
            samples[i] *= ratio;
    }

    /// <summary>Mean level in decibels as an ear judges it: low tones count less, high ones more, pauses and what dies away
    /// not at all.</summary>
    public static double Loudness(params float[][] channels)
    {
        const int Block = Recording.Rate / 10;
        double[] energies = new double[channels[0].Length / Block + 1];
        foreach (float[] samples in channels)
        {
            Filter head = Filter.HighShelf(1682, 0.707, 4), outerEar = Filter.HighPass(38, 0.5);
            for (int i = 0; i < samples.Length; i++)
            {
                float heard = outerEar.Next(head.Next(samples[i]));
                energies[i / Block] += heard * heard / (Block * channels.Length);
            }
        }

        double sounding = energies.Where(energy => energy > 1e-9).DefaultIfEmpty(1e-9).Average();
        return 10 * Math.Log10(energies.Where(energy => energy >= sounding / 10).DefaultIfEmpty(sounding).Average());
    }

    /// <summary>Bends what would stand out above the ceiling, and leaves the rest alone.</summary>
    private static float Bend(float value)
    {
        const float Knee = 0.52f, Above = Ceiling - Knee;
        return MathF.Abs(value) <= Knee ? value
            : MathF.Sign(value) * (Knee + Above * MathF.Tanh((MathF.Abs(value) - Knee) / Above));
    }
}
