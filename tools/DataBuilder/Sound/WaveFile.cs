/*
 * Writes a 44-byte RIFF header for PCM samples and then the samples themselves, interleaved: one
 * from each channel in turn.
 */
using System.IO;

namespace DataBuilder.Sound;

/// <summary>Writes a recording for other programs: 16 bits, uncompressed.</summary>
public static class WaveFile
{
    public static void Write(Recording recording, string path)
    {
        int channels = recording.Channels.Length;
        int bytes = recording.Length * channels * sizeof(short);
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        // Counts what follows this field: the 44 header bytes less the first 8, plus the samples.
        file.Write(36 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels);
        file.Write(Recording.Rate);
        file.Write(Recording.Rate * channels * sizeof(short));
        file.Write((short)(channels * sizeof(short)));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);
        for (int i = 0; i < recording.Length; i++)
        {
            // Clamping before the cast holds samples beyond full scale at the limit: 1.5 gives
            // 49150.5 and is written as 32767.
            foreach (float[] samples in recording.Channels)
                file.Write((short)Math.Clamp(samples[i] * 32767, -32768, 32767));
        }
    }
}
