using Engine;

namespace moriv.vanta.ui;

/// <summary>The playback ports, and volume and mute for music and for effects. A new sound takes a free port, else that of
/// the least important sound that is not more important than itself. Ports change on the main thread only.</summary>
public class SoundPlayer
{
    public const int MAX_VOLUME = 255, MAX_PRIO = 255, TYPE_BGM = 0, TYPE_SE = 1, TYPE_MAX = 2;
    public const int LOOP_NONE = 0, LOOP_INFINITY = -1, LOOP_MAX = 255;

    private const int FirstPorts = 4, FirstVolume = 127;

    private static SoundPlayer? instance_;

    private readonly int[] volume_ = [FirstVolume, FirstVolume];
    private readonly bool[] mute_ = new bool[TYPE_MAX];

    /// <summary>0 or 1 for each type.</summary>
    private readonly int[] masterVolume_ = [1, 1];

    /// <summary>The looping sounds that were started and not yet stopped, also while another sound has their port.</summary>
    private readonly Vector<SoundBase> playingList_ = new();
    private Port[] port_ = [];

    /// <summary>A voice and the sound that has it.</summary>
    private sealed class Port
    {
        public readonly Voice component = new();
        public SoundBase? sound;
    }

    public static SoundPlayer GetInstance()
    {
        if (instance_ is null)
        {
            instance_ = new SoundPlayer();
            instance_.Init();
        }

        return instance_;
    }

    /// <summary>Starts over with a new player.</summary>
    public static void Init(int usePort)
    {
        instance_?.Dispose();
        GetInstance();
    }

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget() => instance_?.Dispose();

    public void Init() => SetPortMax(FirstPorts);

    public void Dispose()
    {
        if (instance_ is null)
            return;
        StopAll();
        SetPortMax(0);
        instance_ = null;
    }

    public void Play(SoundBase sound)
    {
        int type = sound.GetSoundType();
        sound.Play(volume_[type] * masterVolume_[type], mute_[type]);
    }

    public void Stop(SoundBase sound) => sound.Stop();

    /// <summary>Stops everything that loops.</summary>
    public void StopAll()
    {
        while (!playingList_.IsEmpty())
        {
            SoundBase sound = playingList_.FirstElement();
            sound.Stop();
            playingList_.RemoveElement(sound);
        }
    }

    /// <summary>Volume of a type, 0 to 255. What already plays and does not loop keeps the volume it started with.</summary>
    public void SetVolume(int type, int volume)
    {
        volume_[type] = volume;
        Reapply(type);
    }

    public void SetMute(int type, bool mute)
    {
        mute_[type] = mute;
        Reapply(type);
    }

    public bool IsMute(int type) => mute_[type];

    public void ReflectVolumeAndMute()
    {
        for (int type = 0; type < TYPE_MAX; type++)
        {
            SetVolume(type, volume_[type]);
            SetMute(type, mute_[type]);
        }
    }

    /// <summary>Switches a type off (0 or less) or on, whatever its volume is.</summary>
    public void SetMasterVolume(int type, int vol)
    {
        masterVolume_[type % TYPE_MAX] = Math.Clamp(vol, 0, 1);
        SetVolume(type, volume_[type]);
    }

    /// <summary>Whether the game is hidden. Playback is not touched: the machine pauses a hidden window's sound by
    /// itself.</summary>
    public bool IsSuspended { get; private set; }

    public void Suspend() => IsSuspended = true;

    public void Resume() => IsSuspended = false;

    /// <summary>The port for a sound of that priority, -1 when every port plays something more important.</summary>
    public int GetPort(int priority)
    {
        for (int i = 0; i < port_.Length; i++)
        {
            if (port_[i].sound is not null && !port_[i].component.IsPlaying)
                RemovePort(i);
        }

        for (int i = 0; i < port_.Length; i++)
        {
            if (port_[i].sound is null)
                return i;
        }

        for (int level = 0; level <= priority; level++)
        {
            for (int i = 0; i < port_.Length; i++)
            {
                if (port_[i].sound!.priority_ == level)
                    return i;
            }
        }

        return -1;
    }

    /// <summary>Gives the port to a sound; the one that had it falls silent.</summary>
    public void SetPort(int port, SoundBase sound)
    {
        RemovePort(port);
        port_[port].component.Clip = sound.GetData();
        port_[port].sound = sound;
    }

    public void RemovePort(int port)
    {
        port_[port].component.Clip = null;
        port_[port].sound = null;
    }

    public void RemovePort(SoundBase sound)
    {
        for (int i = 0; i < port_.Length; i++)
        {
            if (port_[i].sound == sound)
                RemovePort(i);
        }
    }

    /// <summary>The voice of the port that the sound holds.</summary>
    public Voice? GetAudioSource(SoundBase sound)
    {
        foreach (Port port in port_)
        {
            if (port.sound == sound)
                return port.component;
        }

        return null;
    }

    public void AddPlayingList(SoundBase sound)
    {
        if (!playingList_.Contains(sound))
            playingList_.AddElement(sound);
    }

    public void RemovePlayingList(SoundBase sound) => playingList_.RemoveElement(sound);

    public Vector<SoundBase> GetPlayingList() => playingList_;

    public int GetPortMax() => port_.Length;

    /// <summary>The first ports stay as they are; sounds of dropped ports fall silent.</summary>
    public void SetPortMax(int max)
    {
        if (max == port_.Length)
            return;
        var ports = new Port[max];
        for (int i = 0; i < Math.Max(max, port_.Length); i++)
        {
            if (i >= max)
                port_[i].component.Dispose();
            else
                ports[i] = i < port_.Length ? port_[i] : new Port();
        }

        port_ = ports;
    }

    /// <summary>This machine has no silent mode, and other programs' sound is no concern of the game.</summary>
    public bool IsSilentMode() => false;

    public bool IsOtherAudioPlay() => false;

    public void UpdateOtherAudioPlay()
    {
    }

    public void OnReceive(object? context, object? intent)
    {
    }

    private void Reapply(int type)
    {
        for (int i = 0; i < playingList_.Size(); i++)
        {
            SoundBase sound = playingList_.ElementAt(i);
            if (sound.GetSoundType() == type)
                sound.SetVolume(volume_[type] * masterVolume_[type], mute_[type]);
        }
    }
}
