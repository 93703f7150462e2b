using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Threading;

namespace Engine;

/// <summary>Linux's loudspeakers: the sound server's blocking interface, which PulseAudio and PipeWire both have, or ALSA without
/// a server. The server itself moves the sound to a headset that is plugged in. SDL opens each new output anew instead, and may
/// hang, crash or write into freed memory over it.</summary>
internal sealed unsafe class LinuxSpeaker : IDisposable
{
    private const string PulseLibrary = "libpulse-simple.so.0", AlsaLibrary = "libasound.so.2";

    // Frames handed over at once, and how many may wait to be heard: 80 ms, with which a busy machine plays on.
    private const int Part = 441, Waiting = 8 * Part;
    private const int SearchPause = 1000;

    private readonly string title_;
    private readonly float[] samples_ = new float[2 * Part];
    private volatile bool closed_;

    /// <summary>Plays what <see cref="Mixer"/> mixes; the title stands in the system's volume control.</summary>
    public LinuxSpeaker(string title)
    {
        title_ = title;
        // A server that is slow or hangs costs the sound, not the game.
        new Thread(Run) { IsBackground = true, Name = "sound" }.Start();
    }

    /// <summary>Why nothing can be heard, or null.</summary>
    public volatile string? Trouble;

    /// <summary>Falls silent after the running part, without waiting for it.</summary>
    public void Dispose() => closed_ = true;

    private void Run()
    {
        Func<string?> play = PlayToServer;
        if (play() is { } server)
        {
            if (PlayToCard() is { } card)
            {
                Trouble = $"missing {server}, {card}";
                EngineLog.Warning("no sound: " + Trouble);
                return;
            }

            play = PlayToCard;
        }
        // What has played and went away may come back: a server that starts again, a headset.
        for (; !closed_; Thread.Sleep(SearchPause))
            play();
    }

    private void Next()
    {
        if (Mixer.Paused)
            Array.Clear(samples_);
        else
            Mixer.Mix(samples_);
    }

    /// <summary>Plays until it is closed or the server goes away. Answers what is missing for it, or null.</summary>
    private string? PlayToServer()
    {
        const int Playback = 1, Float32 = 5;
        const uint Any = uint.MaxValue;
        if (!NativeLibrary.TryLoad(PulseLibrary, out _))
            return PulseLibrary;
        var format = new PulseFormat(Float32, Mixer.Rate, 2);
        var buffer = new PulseBuffer(Any, Waiting * 2 * sizeof(float), Any, Any, Any);
        nint stream = pa_simple_new(null, title_, Playback, null, title_, format, 0, buffer, out _);
        if (stream == 0)
            return "a sound server";
        do
            Next();
        while (!closed_ && pa_simple_write(stream, samples_, (nuint)samples_.Length * sizeof(float), out _) >= 0);
        pa_simple_free(stream);
        return null;
    }

    /// <summary>Plays until it is closed or the card goes away. Answers what is missing for it, or null.</summary>
    private string? PlayToCard()
    {
        const int Playback = 0, Float32 = 14, Interleaved = 3;
        if (!NativeLibrary.TryLoad(AlsaLibrary, out _))
            return AlsaLibrary;
        // It would explain itself on the terminal, in eight lines.
        snd_lib_error_set_handler(&Ignore);
        if (snd_pcm_open(out nint card, "default", Playback, 0) < 0)
            return "a sound card";
        const uint Microseconds = (uint)(Waiting * 1_000_000L / Mixer.Rate);
        bool ready = snd_pcm_set_params(card, Float32, Interleaved, 2, Mixer.Rate, 1, Microseconds) >= 0;
        for (int state = 0; ready && !closed_ && state >= 0;)
        {
            Next();
            state = (int)snd_pcm_writei(card, samples_, Part);
            if (state < 0)
                state = snd_pcm_recover(card, state, 1);
        }

        snd_pcm_close(card);
        return ready ? null : "a working sound card";
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* format) { }

    private readonly record struct PulseFormat(int Kind, uint Rate, byte Channels);

    private readonly record struct PulseBuffer(uint Longest, uint Wanted, uint Before, uint Request, uint Fragment);

    [DllImport(PulseLibrary)]
    private static extern nint pa_simple_new(
        string? server, string name, int direction, string? device, string stream, in PulseFormat format, nint channels,
        in PulseBuffer buffer, out int error);

    [DllImport(PulseLibrary)]
    private static extern int pa_simple_write(nint stream, float[] data, nuint bytes, out int error);

    [DllImport(PulseLibrary)]
    private static extern void pa_simple_free(nint stream);

    [DllImport(AlsaLibrary)]
    private static extern int snd_lib_error_set_handler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);

    [DllImport(AlsaLibrary)]
    private static extern int snd_pcm_open(out nint card, string name, int direction, int mode);

    [DllImport(AlsaLibrary)]
    private static extern int snd_pcm_set_params(
        nint card, int format, int access, uint channels, uint rate, int resample, uint microseconds);

    [DllImport(AlsaLibrary)]
    private static extern nint snd_pcm_writei(nint card, float[] data, nuint frames);

    [DllImport(AlsaLibrary)]
    private static extern int snd_pcm_recover(nint card, int error, int silent);

    [DllImport(AlsaLibrary)]
    private static extern int snd_pcm_close(nint card);
}
