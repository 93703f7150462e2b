namespace moriv.vanta.ui;

[Pending("ports")]
public class SoundPlayer
{
    public const int MAX_VOLUME = 255, MAX_PRIO = 255, TYPE_BGM = 0, TYPE_SE = 1, TYPE_MAX = 2;
    public const int LOOP_NONE = 0, LOOP_INFINITY = -1, LOOP_MAX = 255;

    private static SoundPlayer? instance_;

    public static SoundPlayer GetInstance() => instance_ ??= new SoundPlayer();
    public static void Init(int usePort) { }
    public void Init() { }
    public void Dispose() { }
    public void Play(SoundBase sound) { }
    public void Stop(SoundBase sound) { }
    public void StopAll() { }
    public void SetVolume(int type, int volume) { }
    public void SetMute(int type, bool mute) { }
    public bool IsMute(int type) => false;
    public void ReflectVolumeAndMute() { }
    public void SetMasterVolume(int type, int vol) { }
    public void Suspend() { }
    public void Resume() { }
    public void SetPortMax(int max) { }
    public int GetPortMax() => 4;
    public bool IsSilentMode() => false;
    public bool IsOtherAudioPlay() => false;
    public void UpdateOtherAudioPlay() { }
}
