using Engine;

namespace moriv.vanta.ui;

/// <summary>A sound: background music or an effect, with its loop count and the priority by which it keeps or loses its
/// port.</summary>
public abstract class SoundBase
{
    /// <summary>Playback events of other machines; never raised here.</summary>
    public const int EVENT_END = -1, EVENT_LOOP = -2, EVENT_PAUSE = -3;

    /// <summary>States. A loaded sound that is not heard counts as paused; <see cref="READY"/> is never reported.</summary>
    public const int NO_DATA = 0, READY = 1, PLAYING = 2, PAUSED = 3;

    /// <summary>Priorities of effects, of music that plays once, and of everything that loops.</summary>
    public const int MIN_PRIORITY = 0, NORM_PRIORITY = 1, MAX_PRIORITY = 2;

    /// <summary>Every sound that was made and not yet disposed.</summary>
    private static readonly Vector<SoundBase> soundList_ = new();

    protected string name_ = "";
    protected Clip? data_;

    /// <summary>Which of the player's volumes applies.</summary>
    protected int type_;
    protected int loop_;
    internal int priority_ = NORM_PRIORITY;

    protected SoundBase(Clip? data, int type, int loop)
    {
        data_ = data;
        type_ = type;
        loop_ = loop;
        lock (soundList_)
            soundList_.AddElement(this);
    }

    /// <summary>The voice of the port that the sound holds, if any.</summary>
    protected Voice? track_ => SoundPlayer.GetInstance().GetAudioSource(this);

    protected int state_
    {
        get
        {
            if (data_ is null)
                return NO_DATA;
            return track_ is { IsPlaying: true } ? PLAYING : PAUSED;
        }
    }

    public void SetName(string name) => name_ = name;

    public string GetName() => name_;

    public Clip? GetData() => data_;

    public int GetSoundType() => type_;

    public void SetSoundType(int type) => type_ = type;

    public int GetLoop() => loop_;

    /// <summary>A sound that is playing loops on, or ends, at once.</summary>
    public void SetLoop(int loop)
    {
        loop_ = loop;
        if (track_ is { } voice)
            voice.Loop = loop == SoundPlayer.LOOP_INFINITY;
    }

    /// <summary>Starts from the beginning, with a volume from 0 to 255.</summary>
    public abstract void Play(int volume, bool mute);

    public abstract void SetVolume(int volume, bool mute);

    public abstract void Stop();

    public virtual void Dispose()
    {
        data_ = null;
        type_ = 0;
        lock (soundList_)
            soundList_.RemoveElement(this);
    }

    public abstract int GetState();

    /// <summary>For a program that starts the game anew.</summary>
    internal static void ForgetAll()
    {
        lock (soundList_)
            soundList_.RemoveAllElements();
    }

    public override string ToString() => "[" + name_ + "] " + base.ToString();
}
