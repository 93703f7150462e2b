namespace main;

/// <content>The jingle, a short tune during which the music is silent.</content>
public partial class Main
{
    /// <summary>Volume of one of the five levels.</summary>
    internal const int LevelVolume = 51;

    /// <summary>Frames that usually pass after a jingle before the music comes back.</summary>
    internal const int JingleWait = 20;

    private static SoundBase? jingle_;

    /// <summary>Frames from the end of the jingle until the music comes back.</summary>
    private static int jingleWait_;

    public static SoundBase? GetJingle() => jingle_;

    /// <summary>Silences the music for a jingle, or brings it back when there is none.</summary>
    public static void SetJingle(SoundBase? sound, int wait)
    {
        jingle_ = sound;
        jingleWait_ = wait;
        int level = sound is null ? AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL] : 0;
        SoundPlayer.GetInstance().SetVolume(SoundPlayer.TYPE_BGM, level * LevelVolume);
    }

    private static void UpdateJingle()
    {
        if (jingle_?.GetState() is SoundBase.PAUSED or SoundBase.NO_DATA && jingleWait_-- <= 0)
            SetJingle(null, JingleWait);
    }
}
