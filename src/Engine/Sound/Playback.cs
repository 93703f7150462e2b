using System;

namespace Engine;

/// <summary>A clip on its way from a place of its own. The mixer's lock guards all but its making.</summary>
sealed class Playback : IDisposable
{
    readonly Clip clip;
    readonly ClipReader? stream;
    int position;

    /// <summary>Waits until the clip is read, and may open a reader: not for the mixer's thread, nor under its lock.</summary>
    public Playback(Clip clip)
    {
        this.clip = clip;
        if (clip.Samples == null) stream = clip.Lend();
    }

    public int Channels => clip.Channels;

    public bool IsAtBeginning => position == 0;

    public void Rewind()
    {
        position = 0;
        stream?.Rewind();
    }

    /// <summary>Reads the next frames, into the buffer where they have to be decoded. There are fewer only at the end.</summary>
    public ReadOnlySpan<float> Next(int frames, ref float[] buffer, out int got)
    {
        if (clip.Samples is { } samples)
        {
            got = Math.Min(frames, samples.Length / Channels - position);
            var part = samples.AsSpan(position * Channels, got * Channels);
            position += got;
            return part;
        }
        if (buffer.Length < frames * Channels) buffer = new float[frames * Channels];
        got = stream!.Read(buffer, frames);
        position += got;
        return buffer;
    }

    public void Dispose()
    {
        if (stream != null) clip.TakeBack(stream);
    }
}
