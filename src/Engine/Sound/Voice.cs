using System;

namespace Engine;

/// <summary>
/// Plays one clip at a time. All members may be called from the main thread while the mixer plays. Nothing breaks off or jumps:
/// what is cut short fades out within <see cref="FadeFrames"/>, and a new volume is reached within as many.
/// </summary>
public sealed class Voice : IDisposable
{
    const int FadeFrames = 256;

    Clip? clip;
    ClipReader? stream;
    int position;
    float[] decoded = new float[4096];
    float gain = 1;

    // The end of what was cut short, interleaved stereo.
    readonly float[] tail = new float[FadeFrames * 2];
    int tailAt = FadeFrames * 2;

    public Voice() => Mixer.Add(this);

    /// <summary>What it plays; a new clip stops the old one.</summary>
    public Clip? Clip
    {
        get => clip;
        set
        {
            // A reader may have to be opened, which the other voices must not hear.
            var opened = value is { Samples: null } ? value.Lend() : null;
            lock (Mixer.Access)
            {
                FadeOut();
                if (stream != null) clip!.TakeBack(stream);
                stream = opened;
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
        lock (Mixer.Access)
        {
            if (!IsPlaying) gain = Volume;
            IsPlaying = clip != null;
        }
    }

    /// <summary>Stops and goes back to the beginning.</summary>
    public void Stop()
    {
        lock (Mixer.Access)
        {
            FadeOut();
            IsPlaying = false;
            GoBack();
        }
    }

    /// <summary>Goes back to the beginning and plays on if it played.</summary>
    public void Rewind()
    {
        lock (Mixer.Access)
        {
            FadeOut();
            GoBack();
        }
    }

    void GoBack()
    {
        position = 0;
        stream?.Rewind();
    }

    /// <summary>Keeps the next moment of a playing clip, ever softer, to be heard while something else begins.</summary>
    void FadeOut()
    {
        if (!IsPlaying) return;
        var left = tail.Length - tailAt;
        Array.Copy(tail, tailAt, tail, 0, left);
        Array.Clear(tail, left, tailAt);
        tailAt = 0;
        var channels = clip!.Channels;
        var source = Next(FadeFrames, channels, out var got);
        for (var i = 0; i < got; i++)
        {
            var softer = gain * (FadeFrames - i) / FadeFrames;
            tail[i * 2] += source[i * channels] * softer;
            tail[i * 2 + 1] += source[i * channels + channels - 1] * softer;
        }
    }

    /// <summary>Adds this voice to interleaved stereo samples. Called by the mixer with the lock held.</summary>
    internal void MixInto(Span<float> output)
    {
        for (var i = 0; i < output.Length && tailAt < tail.Length;) output[i++] += tail[tailAt++];
        if (!IsPlaying || clip == null) return;
        var channels = clip.Channels;
        for (var done = 0; done < output.Length;)
        {
            var atBeginning = position == 0;
            var source = Next((output.Length - done) / 2, channels, out var got);
            if (got == 0)
            {
                GoBack();
                if (Loop && !atBeginning) continue;
                IsPlaying = false;
                return;
            }
            for (var i = 0; i < got; i++)
            {
                gain += Math.Clamp(Volume - gain, -1f / FadeFrames, 1f / FadeFrames);
                output[done++] += source[i * channels] * gain;
                output[done++] += source[i * channels + channels - 1] * gain;
            }
        }
    }

    ReadOnlySpan<float> Next(int frames, int channels, out int got)
    {
        if (clip!.Samples is { } samples)
        {
            got = Math.Min(frames, samples.Length / channels - position);
            var part = samples.AsSpan(position * channels, got * channels);
            position += got;
            return part;
        }
        if (decoded.Length < frames * channels) decoded = new float[frames * channels];
        got = stream!.Read(decoded, frames);
        position += got;
        return decoded;
    }

    /// <summary>Falls silent at once: its clip cannot be read on.</summary>
    internal void Break() => IsPlaying = false;

    public void Dispose()
    {
        Mixer.Remove(this);
        Clip = null;
    }
}
