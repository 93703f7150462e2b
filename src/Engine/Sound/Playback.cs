namespace Engine;

/// <summary>A clip on its way from a place of its own. The mixer's lock guards all but its making.</summary>
internal sealed class Playback : IDisposable
{
    private readonly Clip clip_;
    private readonly ClipReader? stream_;
    private int position_;

    /// <summary>Waits until the clip is read, and may open a reader: not for the mixer's thread, nor under its lock.</summary>
    public Playback(Clip clip)
    {
        clip_ = clip;
        if (clip.Samples is null)
            stream_ = clip.Lend();
    }

    public int Channels => clip_.Channels;

    public bool IsAtBeginning => position_ == 0;

    public void Rewind()
    {
        position_ = 0;
        stream_?.Rewind();
    }

    /// <summary>Reads the next frames, into the buffer where they have to be decoded. There are fewer only at the end.</summary>
    public ReadOnlySpan<float> Next(int frames, ref float[] buffer, out int got)
    {
        if (clip_.Samples is { } samples)
        {
            got = Math.Min(frames, samples.Length / Channels - position_);
            Span<float> part = samples.AsSpan(position_ * Channels, got * Channels);
            position_ += got;
            return part;
        }

        if (buffer.Length < frames * Channels)
            buffer = new float[frames * Channels];
        got = stream_!.Read(buffer, frames);
        position_ += got;
        return buffer;
    }

    public void Dispose()
    {
        if (stream_ is not null)
            clip_.TakeBack(stream_);
    }
}
