using System.IO;
using System.Threading;
using System.Threading.Tasks;

namespace Engine;

/// <summary>A sound as an Ogg Vorbis file. Short ones are decoded once and kept; long ones (music) are decoded while they play.
/// The file is read beside everything else, so that a start costs nothing: whoever plays the clip earlier waits for it.</summary>
public sealed class Clip
{
    /// <summary>Seconds up to which a clip is kept decoded.</summary>
    private const int ShortSeconds = 6;

    private readonly byte[] file_;
    private readonly Task<(int Channels, float[]? Samples)> content_;

    /// <summary>The reader of a long clip while no voice has it. Opening one takes a part of a frame and leaves megabytes of
    /// garbage.</summary>
    private ClipReader? idle_;

    /// <summary>Throws <see cref="InvalidDataException"/> for bytes that are no Ogg file; a damaged one fails when it is played.
    /// </summary>
    public Clip(byte[] file)
    {
        if (!file.AsSpan().StartsWith("OggS"u8))
            throw new InvalidDataException("not a sound file");
        file_ = file;
        content_ = Task.Run(Read);
    }

    internal int Channels => content_.GetAwaiter().GetResult().Channels;

    /// <summary>All of a short clip, its channels interleaved; null for a long one.</summary>
    internal float[]? Samples => content_.GetAwaiter().GetResult().Samples;

    /// <summary>A reader at the beginning of a long clip, to be handed back when it is done with.</summary>
    internal ClipReader Lend()
    {
        ClipReader reader = Interlocked.Exchange(ref idle_, null) ?? new ClipReader(file_);
        reader.Rewind();
        return reader;
    }

    internal void TakeBack(ClipReader reader) => Interlocked.Exchange(ref idle_, reader)?.Dispose();

    private (int Channels, float[]? Samples) Read()
    {
        var reader = new ClipReader(file_);
        if (reader.Length > ShortSeconds * Mixer.Rate)
        {
            TakeBack(reader);
            return (reader.Channels, null);
        }

        using (reader)
        {
            float[] samples = new float[reader.Length * reader.Channels];
            Array.Resize(ref samples, reader.Read(samples, (int)reader.Length) * reader.Channels);
            return (reader.Channels, samples);
        }
    }
}
