namespace moriv.vanta.ui;

/// <summary>A sound: background music or an effect, with its loop count and the priority that decides about its port.</summary>
public abstract class SoundBase
{
    public const int EVENT_END = -1, EVENT_LOOP = -2, EVENT_PAUSE = -3;
    public const int NO_DATA = 0, READY = 1, PLAYING = 2, PAUSED = 3;
    public const int MIN_PRIORITY = 0, NORM_PRIORITY = 1, MAX_PRIORITY = 2;

    protected string name_ = "";
    protected int type_, loop_;

    public void SetName(string name) => name_ = name;
    public string GetName() => name_;
    public int GetSoundType() => type_;
    public void SetSoundType(int type) => type_ = type;
    public int GetLoop() => loop_;
    public void SetLoop(int loop) => loop_ = loop;
    public abstract void Play(int volume, bool mute);
    public abstract void SetVolume(int volume, bool mute);
    public abstract void Stop();
    public virtual void Dispose() { }
    public abstract int GetState();
}
