namespace main;

/// <content>Music, effects and jingles, by the number of the sound.</content>
public partial class AppData
{
    /// <summary>Changes the background music; the one that plays already goes on.</summary>
    public void PlayBgm(int bgm)
    {
        SoundBase[] sounds = resSound_!.sound;
        if (IsPlaying(sounds[bgm]))
            return;

        StopBgm();
        if (sounds[bgm] is { } sound)
            SoundPlayer.GetInstance().Play(sound);
    }

    public void StopBgm()
    {
        foreach (int bgm in BGM)
            Stop(bgm);
    }

    /// <summary>Stops a sound if it plays.</summary>
    public void Stop(int sound)
    {
        if (IsPlaying(resSound_!.sound[sound]))
            SoundPlayer.GetInstance().Stop(resSound_.sound[sound]);
    }

    /// <summary>Plays an effect; one that still sounds is not started again.</summary>
    public void PlaySe(int se)
    {
        if (resSound_!.sound[se] is { } sound && sound.GetState() is SoundBase.NO_DATA or SoundBase.PAUSED)
            SoundPlayer.GetInstance().Play(resSound_.sound[se]);
    }

    /// <summary>Plays a short tune that silences the music for as long as it lasts.</summary>
    public void PlayJingle(int jingle)
    {
        Main.SetJingle(resSound_!.sound[jingle], Main.JingleWait);
        PlaySe(jingle);
    }

    private static bool IsPlaying(SoundBase? sound) => sound?.GetState() == SoundBase.PLAYING;
}
