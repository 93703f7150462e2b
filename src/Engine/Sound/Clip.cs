using System;
using System.IO;
using NVorbis;

namespace Engine;

/// <summary>
/// A sound as an Ogg Vorbis file. Short ones are decoded once and kept; long ones (music) are decoded while they play, so
/// that a start costs nothing and memory stays small.
/// </summary>
public sealed class Clip
{
    // Seconds up to which a clip is kept decoded.
    const double ShortSeconds = 6;

    readonly byte[] file;

    internal float[]? Samples { get; }

    /// <summary>Throws <see cref="InvalidDataException"/> for bytes that are no Ogg Vorbis file.</summary>
    public Clip(byte[] file)
    {
        this.file = file;
        using var reader = Open();
        Channels = reader.Channels;
        Rate = reader.SampleRate;
        Length = reader.TotalSamples;
        if (Length > ShortSeconds * Rate) return;
        Samples = new float[Length * Channels];
        for (int at = 0, read; at < Samples.Length; at += read)
        {
            read = reader.ReadSamples(Samples, at, Samples.Length - at);
            if (read == 0) break;
        }
    }

    public int Channels { get; }
    public int Rate { get; }

    /// <summary>Samples a channel.</summary>
    public long Length { get; }

    internal VorbisReader Open()
    {
        try
        {
            return new VorbisReader(new MemoryStream(file, writable: false));
        }
        catch (Exception error) when (error is ArgumentException or InvalidOperationException or EndOfStreamException)
        {
            throw new InvalidDataException("not a sound file", error);
        }
    }
}
