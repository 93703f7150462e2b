using System.IO;
using NVorbis;

namespace Engine;

/// <summary>Decodes a sound file from its beginning on, at the mixer's rate whatever the file's own is.</summary>
internal sealed class ClipReader : IDisposable
{
    /// <summary>Two frames must be read before anything lies between them.</summary>
    private const double Beginning = 2;

    private readonly StreamDecoder file_;

    /// <summary>Frames of the file from beginning to end.</summary>
    private readonly long total_;

    /// <summary>Frames of the file still to come. The decoder would go on with its last ones fading.</summary>
    private long left_;

    /// <summary>Frames of the file for each one of the mixer's.</summary>
    private readonly double step_;

    // The two frames read last, and the place between them from which the next one is taken.
    private readonly float[] last_, next_;
    private double place_ = Beginning;

    /// <summary>Throws <see cref="InvalidDataException"/> for bytes that are no Ogg Vorbis file.</summary>
    public ClipReader(byte[] bytes)
    {
        try
        {
            file_ = new StreamDecoder(new OggPackets(bytes));
        }
        catch (Exception error) when (error is ArgumentException or InvalidOperationException or EndOfStreamException)
        {
            throw new InvalidDataException("not a sound file", error);
        }

        left_ = total_ = file_.TotalSamples;
        step_ = (double)file_.SampleRate / Mixer.Rate;
        last_ = new float[Channels];
        next_ = new float[Channels];
    }

    public int Channels => file_.Channels;

    /// <summary>Frames from beginning to end.</summary>
    public long Length => (long)(total_ / step_);

    public void Rewind()
    {
        if (left_ == total_)
            return;
        file_.SeekTo(0);
        left_ = total_;
        place_ = Beginning;
    }

    /// <summary>Reads the next frames and answers how many there were: fewer only at the end.</summary>
    public int Read(float[] samples, int frames)
    {
        if (step_ == 1)
            return ReadFile(samples, frames);
        for (int frame = 0; frame < frames; frame++, place_ += step_)
        {
            for (; place_ >= 1; place_--)
            {
                next_.CopyTo(last_, 0);
                if (ReadFile(next_, 1) == 0)
                    return frame;
            }

            for (int i = 0; i < Channels; i++)
                samples[frame * Channels + i] = float.Lerp(last_[i], next_[i], (float)place_);
        }

        return frames;
    }

    private int ReadFile(float[] samples, int frames)
    {
        int done = 0;
        for (int read = 1, wanted = (int)Math.Min(frames, left_) * Channels; read > 0 && done < wanted; done += read)
            read = file_.Read(samples, done, wanted - done);
        left_ -= done / Channels;
        return done / Channels;
    }

    public void Dispose() => file_.Dispose();
}
