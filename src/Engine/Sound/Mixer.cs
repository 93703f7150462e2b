using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Threading;
using SDL;

namespace Engine;

/// <summary>Adds the voices together and feeds the machine's loudspeakers. Without any, the game runs on in silence.</summary>
public static unsafe class Mixer
{
    /// <summary>Samples a second.</summary>
    internal const int Rate = 44100;

    private static readonly List<Voice> Voices = [];
    private static SDL_AudioStream* device_;
    private static LinuxSpeaker? speaker_;
    private static string? trouble_;
    private static float[] buffer_ = new float[8192];
    private static bool paused_;

    internal static readonly Lock Access = new();

    /// <summary>True while nobody should hear anything: the voices stand still.</summary>
    public static bool Paused
    {
        get => paused_;
        internal set
        {
            if (paused_ == value)
                return;
            paused_ = value;
            if (device_ is null)
                return;
            if (value)
                SDL3.SDL_PauseAudioStreamDevice(device_);
            else
                SDL3.SDL_ResumeAudioStreamDevice(device_);
        }
    }

    /// <summary>Why this machine plays nothing, in a few technical words; null while it does, or is meant to be silent.</summary>
    public static string? Trouble => speaker_?.Trouble ?? trouble_;

    internal static void Open(string title, bool silent)
    {
        paused_ = false;
        trouble_ = null;
        if (silent)
            return;
        // Whoever names one of SDL's drivers gets it, such as "dummy".
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("SDL_AUDIO_DRIVER") is null)
        {
            speaker_ = new LinuxSpeaker(title);
            return;
        }

        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = Rate };
        if (SDL3.SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO))
            device_ = SDL3.SDL_OpenAudioDeviceStream((SDL_AudioDeviceID)0xFFFFFFFFu, &format, &Feed, 0);
        if (device_ is not null)
        {
            SDL3.SDL_ResumeAudioStreamDevice(device_);
            return;
        }

        trouble_ = SDL3.SDL_GetError();
        EngineLog.Warning("no sound: " + trouble_);
    }

    internal static void Close()
    {
        speaker_?.Dispose();
        speaker_ = null;
        if (device_ is not null)
            SDL3.SDL_DestroyAudioStream(device_);
        device_ = null;
    }

    internal static void Add(Voice voice)
    {
        lock (Access)
            Voices.Add(voice);
    }

    internal static void Remove(Voice voice)
    {
        lock (Access)
            Voices.Remove(voice);
    }

    /// <summary>The next samples, interleaved stereo. The device calls it; tests may in its place.</summary>
    public static void Mix(Span<float> output)
    {
        output.Clear();
        lock (Access)
        {
            foreach (Voice voice in Voices)
            {
                try
                {
                    voice.MixInto(output);
                }
                catch (Exception error)
                {
                    // A damaged file must not silence the others.
                    voice.Break();
                    EngineLog.Error("sound: " + error);
                }
            }
        }

        for (int i = 0; i < output.Length; i++)
            output[i] = Math.Clamp(output[i], -1f, 1f);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint user, SDL_AudioStream* stream, int wanted, int total)
    {
        int samples = wanted / sizeof(float) & ~1;
        if (buffer_.Length < samples)
            buffer_ = new float[samples];
        Mix(buffer_.AsSpan(0, samples));
        fixed (float* data = buffer_)
            SDL3.SDL_PutAudioStreamData(stream, (nint)data, samples * sizeof(float));
    }
}
