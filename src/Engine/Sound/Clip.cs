using System;
using System.IO;

namespace Engine;

/// <summary>
/// A sound as an Ogg Vorbis file. Short ones are decoded once and kept; long ones (music) are decoded while they play, so
/// that a start costs nothing and memory stays small.
/// </summary>
public sealed class Clip
{
    // Seconds up to which a clip is kept decoded.
    const int ShortSeconds = 6;

    readonly byte[] file;

    /// <summary>Throws <see cref="InvalidDataException"/> for bytes that are no Ogg Vorbis file.</summary>
    public Clip(byte[] file)
    {
        this.file = file;
        using var reader = Open();
        Channels = reader.Channels;
        if (reader.Length > ShortSeconds * Mixer.Rate) return;
        var samples = new float[reader.Length * Channels];
        Array.Resize(ref samples, reader.Read(samples, (int)reader.Length) * Channels);
        Samples = samples;
    }

    internal int Channels { get; }

    /// <summary>All of a short clip, its channels interleaved; null for a long one.</summary>
    internal float[]? Samples { get; }

    internal ClipReader Open() => new(file);
}
