using System;
using System.IO;
using NVorbis;

namespace Engine;

/// <summary>Decodes a sound file from its beginning on, at the mixer's rate whatever the file's own is.</summary>
sealed class ClipReader : IDisposable
{
    readonly StreamDecoder file;

    // Frames of the file from beginning to end.
    readonly long total;

    // Frames of the file still to come. The decoder would go on with its last ones fading.
    long left;

    // Two frames must be read before anything lies between them.
    const double Beginning = 2;

    // Frames of the file for each one of the mixer's.
    readonly double step;

    // The two frames read last, and the place between them from which the next one is taken.
    readonly float[] last, next;
    double place = Beginning;

    /// <summary>Throws <see cref="InvalidDataException"/> for bytes that are no Ogg Vorbis file.</summary>
    public ClipReader(byte[] bytes)
    {
        try
        {
            file = new StreamDecoder(new OggPackets(bytes));
        }
        catch (Exception error) when (error is ArgumentException or InvalidOperationException or EndOfStreamException)
        {
            throw new InvalidDataException("not a sound file", error);
        }
        left = total = file.TotalSamples;
        step = (double)file.SampleRate / Mixer.Rate;
        last = new float[Channels];
        next = new float[Channels];
    }

    public int Channels => file.Channels;

    /// <summary>Frames from beginning to end.</summary>
    public long Length => (long)(total / step);

    public void Rewind()
    {
        if (left == total) return;
        file.SeekTo(0);
        left = total;
        place = Beginning;
    }

    /// <summary>Reads the next frames and answers how many there were: fewer only at the end.</summary>
    public int Read(float[] samples, int frames)
    {
        if (step == 1) return ReadFile(samples, frames);
        for (var frame = 0; frame < frames; frame++, place += step)
        {
            for (; place >= 1; place--)
            {
                next.CopyTo(last, 0);
                if (ReadFile(next, 1) == 0) return frame;
            }
            for (var i = 0; i < Channels; i++) samples[frame * Channels + i] = float.Lerp(last[i], next[i], (float)place);
        }
        return frames;
    }

    int ReadFile(float[] samples, int frames)
    {
        var done = 0;
        for (int read = 1, wanted = (int)Math.Min(frames, left) * Channels; read > 0 && done < wanted; done += read)
            read = file.Read(samples, done, wanted - done);
        left -= done / Channels;
        return done / Channels;
    }

    public void Dispose() => file.Dispose();
}
