namespace DataBuilder.Sound;

using System;
using System.Linq;

/// <summary>The last steps of every sound: a small room, equal loudness, no clipping.</summary>
internal static class Mix
{
    /// <summary>Mean level of all music; effects stand 3 dB above it.</summary>
    public const double Music = 0.105, Effect = 0.148;

    private const float Ceiling = 0.86f;
    private const float Wetness = 0.17f;

    private static readonly int[] _echoes = [1423, 1789, 2111, 2399];
    private static readonly int[] _blurs = [347, 113];

    public static Recording Finish(float[][] channels, bool isLoop, double loudness)
    {
        for (var channel = 0; channel < channels.Length; channel++)
            channels[channel] = InRoom(WithoutRumble(channels[channel], isLoop), isLoop, channel * 23);
        Level(channels, loudness);
        return new Recording(channels, isLoop);
    }

    /// <summary>Nothing below 60 Hz: small loudspeakers only rattle there.</summary>
    private static float[] WithoutRumble(float[] samples, bool isLoop)
    {
        var keep = (float)Math.Exp(-2 * Math.PI * 45 / Recording.Rate);
        var result = new float[samples.Length];
        float last = 0, value = 0;
        for (var round = isLoop ? 0 : 1; round < 2; round++)
        {
            for (var i = 0; i < samples.Length; i++)
            {
                value = keep * (value + samples[i] - last);
                last = samples[i];
                result[i] = value;
            }
        }

        return result;
    }

    /// <summary>A loop is sent through the room twice: the second time its own end is still heard at the beginning.</summary>
    private static float[] InRoom(float[] dry, bool isLoop, int spread)
    {
        var lines = _echoes.Select(length => new float[length + spread]).ToArray();
        var blurs = _blurs.Select(length => new float[length + spread]).ToArray();
        var damping = new float[lines.Length];
        int[] at = new int[lines.Length], blurAt = new int[blurs.Length];
        var result = new float[dry.Length];
        for (var round = isLoop ? 0 : 1; round < 2; round++)
        {
            for (var i = 0; i < dry.Length; i++)
            {
                var wet = 0f;
                for (var k = 0; k < lines.Length; k++)
                {
                    var echo = lines[k][at[k]];
                    damping[k] += 0.55f * (echo - damping[k]);
                    lines[k][at[k]] = dry[i] + damping[k] * 0.76f;
                    at[k] = (at[k] + 1) % lines[k].Length;
                    wet += echo * 0.25f;
                }

                for (var k = 0; k < blurs.Length; k++)
                {
                    var delayed = blurs[k][blurAt[k]];
                    var input = wet + 0.5f * delayed;
                    blurs[k][blurAt[k]] = input;
                    blurAt[k] = (blurAt[k] + 1) % blurs[k].Length;
                    wet = delayed - 0.5f * input;
                }

                result[i] = dry[i] + wet * Wetness;
            }
        }

        return result;
    }

    private static void Level(float[][] channels, double loudness)
    {
        var gain = (float)(loudness / Math.Max(1e-6, channels.Max(Loudness)));
        foreach (var samples in channels)
        {
            for (var i = 0; i < samples.Length; i++)
            {
                var value = samples[i] * gain;
                // Bends what would stand out above the ceiling, and leaves the rest alone.
                const float Knee = 0.6f, Above = Ceiling - Knee;
                if (MathF.Abs(value) > Knee)
                    value = MathF.Sign(value) * (Knee + Above * MathF.Tanh((MathF.Abs(value) - Knee) / Above));
                samples[i] = value;
            }
        }
    }

    /// <summary>Mean level of what is heard; pauses do not count.</summary>
    private static double Loudness(float[] samples)
    {
        const int Block = 4410;
        double sum = 0;
        var heard = 0;
        for (var start = 0; start < samples.Length; start += Block)
        {
            var part = samples.AsSpan(start, Math.Min(Block, samples.Length - start));
            double energy = 0;
            foreach (var sample in part)
                energy += sample * sample;
            energy /= part.Length;
            if (energy < 1e-6)
                continue;
            sum += energy;
            heard++;
        }

        return heard == 0 ? 0 : Math.Sqrt(sum / heard);
    }
}
