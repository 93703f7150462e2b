using System;
using NVorbis;

namespace Engine;

/// <summary>Plays one clip at a time. All members may be called from the main thread while the mixer plays.</summary>
public sealed class Voice : IDisposable
{
    Clip? clip;
    VorbisReader? stream;
    long position;
    float[] decoded = new float[4096];

    public Voice() => Mixer.Add(this);

    /// <summary>What it plays; a new clip stops the old one.</summary>
    public Clip? Clip
    {
        get => clip;
        set
        {
            lock (Mixer.Access)
            {
                stream?.Dispose();
                stream = value is { Samples: null } ? value.Open() : null;
                clip = value;
                position = 0;
                IsPlaying = false;
            }
        }
    }

    /// <summary>0 to 1.</summary>
    public float Volume { get; set; } = 1;

    public bool Loop { get; set; }

    public bool IsPlaying { get; private set; }

    public void Play()
    {
        lock (Mixer.Access) IsPlaying = clip != null;
    }

    /// <summary>Stops and goes back to the beginning.</summary>
    public void Stop()
    {
        lock (Mixer.Access)
        {
            IsPlaying = false;
            Seek(0);
        }
    }

    /// <summary>Goes back to the beginning and plays on if it played.</summary>
    public void Rewind()
    {
        lock (Mixer.Access) Seek(0);
    }

    void Seek(long sample)
    {
        position = sample;
        stream?.SeekTo(sample);
    }

    /// <summary>Adds this voice to interleaved stereo samples. Called by the mixer with the lock held.</summary>
    internal void MixInto(Span<float> output)
    {
        if (!IsPlaying || clip == null) return;
        var channels = clip.Channels;
        for (var done = 0; done < output.Length;)
        {
            var frames = (output.Length - done) / 2;
            var source = Next(frames, channels, out var got);
            if (got == 0)
            {
                if (Loop && clip.Length > 0)
                {
                    Seek(0);
                    continue;
                }
                IsPlaying = false;
                Seek(0);
                return;
            }
            for (var i = 0; i < got; i++)
            {
                output[done++] += source[i * channels] * Volume;
                output[done++] += source[i * channels + channels - 1] * Volume;
            }
        }
    }

    ReadOnlySpan<float> Next(int frames, int channels, out int got)
    {
        if (clip!.Samples is { } samples)
        {
            got = (int)Math.Min(frames, samples.Length / channels - position);
            var part = samples.AsSpan((int)position * channels, got * channels);
            position += got;
            return part;
        }
        if (decoded.Length < frames * channels) decoded = new float[frames * channels];
        got = stream!.ReadSamples(decoded, 0, frames * channels) / channels;
        position += got;
        return decoded;
    }

    public void Dispose()
    {
        Mixer.Remove(this);
        Clip = null;
    }
}
