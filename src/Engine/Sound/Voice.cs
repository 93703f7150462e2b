namespace Engine;

/// <summary>Plays one clip at a time. All members may be called from the main thread while the mixer plays. Nothing breaks off or
/// jumps: a loop that is stopped fades out within <see cref="FarewellFrames"/>, while the voice may already play something else;
/// what else is cut short within <see cref="FadeFrames"/>, and a new volume is reached within as many.</summary>
public sealed class Voice : IDisposable
{
    private const int FadeFrames = 256, FarewellFrames = Mixer.Rate * 2 / 5;

    private Clip? clip_;

    // Made when the clip is played, and gone when it left as a loop.
    private Playback? playback_;
    private float[] decoded_ = new float[4096];
    private float gain_ = 1;

    // The loop that was stopped last, and how many frames of it are still to be heard.
    private Playback? leaving_;
    private float leavingGain_;
    private int farewell_;

    // The end of what was cut short, interleaved stereo.
    private readonly float[] tail_ = new float[FadeFrames * 2];
    private int tailAt_ = FadeFrames * 2;

    public Voice() => Mixer.Add(this);

    /// <summary>What it plays; a new clip stops the old one.</summary>
    public Clip? Clip
    {
        get => clip_;
        set
        {
            lock (Mixer.Access)
            {
                FadeOut();
                playback_?.Dispose();
                playback_ = null;
                clip_ = value;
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
        if (clip_ is null)
            return;
        // A reader may have to be opened, which the other voices must not hear.
        Playback? fresh = playback_ is null ? new Playback(clip_) : null;
        lock (Mixer.Access)
        {
            playback_ ??= fresh;
            if (!IsPlaying)
                gain_ = Volume;
            IsPlaying = true;
        }
    }

    /// <summary>Stops and goes back to the beginning.</summary>
    public void Stop()
    {
        lock (Mixer.Access)
        {
            FadeOut();
            IsPlaying = false;
            playback_?.Rewind();
        }
    }

    /// <summary>Goes back to the beginning and plays on if it played.</summary>
    public void Rewind()
    {
        bool wasPlaying = IsPlaying;
        Stop();
        if (wasPlaying)
            Play();
    }

    /// <summary>Lets what plays be heard for a moment yet, ever softer, while something else begins.</summary>
    private void FadeOut()
    {
        if (!IsPlaying)
            return;
        if (!Loop)
        {
            CutShort(playback_!, gain_);
            return;
        }

        EndFarewell();
        (leaving_, leavingGain_, farewell_) = (playback_, gain_, FarewellFrames);
        playback_ = null;
    }

    /// <summary>Keeps the next frames for the mixer to add.</summary>
    private void CutShort(Playback cut, float level)
    {
        int left = tail_.Length - tailAt_;
        Array.Copy(tail_, tailAt_, tail_, 0, left);
        Array.Clear(tail_, left, tailAt_);
        tailAt_ = 0;
        ReadOnlySpan<float> source = cut.Next(FadeFrames, ref decoded_, out int got);
        for (int i = 0; i < got; i++)
            Add(tail_.AsSpan(i * 2), source, i, cut.Channels, level * (FadeFrames - i) / FadeFrames);
    }

    private void EndFarewell()
    {
        if (leaving_ is null)
            return;
        if (farewell_ > 0)
            CutShort(leaving_, leavingGain_ * farewell_ / FarewellFrames);
        leaving_.Dispose();
        leaving_ = null;
    }

    /// <summary>Adds this voice to interleaved stereo samples. Called by the mixer with the lock held.</summary>
    internal void MixInto(Span<float> output)
    {
        for (int i = 0; i < output.Length && tailAt_ < tail_.Length;)
            output[i++] += tail_[tailAt_++];
        if (leaving_ is not null)
            MixFarewell(output);
        if (!IsPlaying)
            return;
        for (int done = 0; done < output.Length;)
        {
            ReadOnlySpan<float> source = Next(playback_!, (output.Length - done) / 2, Loop, out int got);
            if (got == 0)
            {
                IsPlaying = false;
                return;
            }

            for (int i = 0; i < got; i++, done += 2)
            {
                gain_ += Math.Clamp(Volume - gain_, -1f / FadeFrames, 1f / FadeFrames);
                Add(output[done..], source, i, playback_!.Channels, gain_);
            }
        }
    }

    private void MixFarewell(Span<float> output)
    {
        for (int done = 0; done < output.Length && farewell_ > 0;)
        {
            ReadOnlySpan<float> source = Next(leaving_!, Math.Min((output.Length - done) / 2, farewell_), true, out int got);
            if (got == 0)
                farewell_ = 0;
            for (int i = 0; i < got; i++, done += 2, farewell_--)
                Add(output[done..], source, i, leaving_!.Channels, leavingGain_ * farewell_ / FarewellFrames);
        }

        if (farewell_ == 0)
            EndFarewell();
    }

    /// <summary>The next frames of a clip, which goes back to its beginning at its end: at once if it loops, or else after an
    /// answer of none.</summary>
    private ReadOnlySpan<float> Next(Playback from, int frames, bool loops, out int got)
    {
        bool wasAtBeginning = from.IsAtBeginning;
        ReadOnlySpan<float> source = from.Next(frames, ref decoded_, out got);
        if (got > 0)
            return source;
        from.Rewind();
        return loops && !wasAtBeginning ? from.Next(frames, ref decoded_, out got) : source;
    }

    private static void Add(Span<float> frame, ReadOnlySpan<float> source, int index, int channels, float level)
    {
        frame[0] += source[index * channels] * level;
        frame[1] += source[index * channels + channels - 1] * level;
    }

    /// <summary>Falls silent at once: its clip cannot be read on.</summary>
    internal void Break()
    {
        IsPlaying = false;
        farewell_ = 0;
        EndFarewell();
    }

    public void Dispose()
    {
        Mixer.Remove(this);
        Clip = null;
        lock (Mixer.Access)
        {
            farewell_ = 0;
            EndFarewell();
        }
    }
}
