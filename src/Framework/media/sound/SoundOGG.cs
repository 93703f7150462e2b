using Engine;

namespace moriv.vanta.ui;

/// <summary>A sound whose clip lies among the packaged files; the archives' sound lists only name it.</summary>
public class SoundOGG : SoundBase
{
    private const string PackagedRoot = "Data/";

    public SoundOGG(Clip? data, int type, int loop) : base(data, type, loop)
    {
    }

    /// <summary>An effect that plays once. The extension does not matter; without such a clip the sound is silent.</summary>
    public static SoundOGG Load(string file)
    {
        int dot = file.LastIndexOf('.');
        string path = dot < 0 ? file : file[..dot];
        if (path.StartsWith(PackagedRoot, StringComparison.Ordinal))
            path = path[PackagedRoot.Length..];
        byte[]? data = AssetReader.GetData(path + ".ogg");
        return new SoundOGG(data is null ? null : new Clip(data), SoundPlayer.TYPE_SE, SoundPlayer.LOOP_NONE);
    }

    public static SoundOGG Load(InputStream stream) => throw new NotSupportedException("load:ストリームからのロードは対応していません。");

    public static SoundOGG Load(byte[] data) => throw new NotSupportedException("load:バイナリからのロードは対応していません。");

    public override void Play(int volume, bool mute) => MainThread.Run(() => Guard(() => PlayNow(volume, mute)));

    public override void SetVolume(int volume, bool mute) => MainThread.Run(() => Guard(() =>
    {
        if (track_ is not { } voice)
            return;
        if (Config.VANTA_EDITOR)
            volume /= 10;
        voice.Volume = mute ? 0 : (float)volume / SoundPlayer.MAX_VOLUME;
    }));

    public override void Stop() => MainThread.Run(() =>
    {
        try
        {
            var player = SoundPlayer.GetInstance();
            player.GetAudioSource(this)?.Stop();
            player.RemovePort(this);
            if (loop_ != SoundPlayer.LOOP_NONE)
                player.RemovePlayingList(this);
        }
        catch (Exception e)
        {
            Log.Error(e);
        }
    });

    public override int GetState() => state_;

    public override void Dispose()
    {
        Stop();
        base.Dispose();
    }

    private void PlayNow(int volume, bool mute)
    {
        if (state_ == PLAYING)
        {
            SetVolume(volume, mute);
            track_!.Rewind();
            return;
        }

        Stop();
        // Music starts muted and can be heard later; an effect is over before that. A sound without a clip must not cost
        // another one its port.
        if (data_ is null || (type_ == SoundPlayer.TYPE_SE && mute))
            return;

        bool loops = loop_ != SoundPlayer.LOOP_NONE;
        priority_ = loops ? MAX_PRIORITY : type_ == SoundPlayer.TYPE_BGM ? NORM_PRIORITY : MIN_PRIORITY;
        var player = SoundPlayer.GetInstance();
        int port = player.GetPort(priority_);
        if (port == -1)
            return;
        player.SetPort(port, this);
        SetVolume(volume, mute);
        Voice voice = track_!;
        voice.Loop = loops;
        if (loops)
            player.AddPlayingList(this);
        voice.Play();
    }

    /// <summary>A sound that fails is stopped; the game goes on without it.</summary>
    private void Guard(Action step)
    {
        try
        {
            step();
        }
        catch (Exception e)
        {
            Log.Error(e);
            Stop();
        }
    }
}
