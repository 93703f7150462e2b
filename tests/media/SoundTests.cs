/*
 * Plays real music and effect files on a SoundPlayer with four ports and checks who keeps a port,
 * how loud it is and how it ends. The test framework makes a new object for each test, so the
 * constructor sets up a fresh player and Dispose takes it down. Play starts several sounds of one
 * kind, and States turns their states into digits that can be compared at a glance. The fade test
 * goes a level lower and compares the samples that Mixer writes.
 */
using System.IO;
using Engine;
using Xunit;

namespace Tests.media;

public class SoundTests : IDisposable
{
    private static readonly byte[] Music = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Data/sound/bgm00.ogg"));
    private static readonly byte[] Effect = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Data/sound/se01.ogg"));

    private readonly SoundPlayer player_;

    public SoundTests()
    {
        // Four ports are few enough for the tests to fill; the counts in them rest on this number.
        SoundPlayer.Init(4);
        player_ = SoundPlayer.GetInstance();
    }

    public void Dispose() => player_.Dispose();

    private static SoundOGG Sound(int type, int loop) => new(new Clip(type == SoundPlayer.TYPE_BGM ? Music : Effect), type, loop);

    private SoundOGG[] Play(int type, int loop, int count)
    {
        var sounds = new SoundOGG[count];
        for (int i = 0; i < count; i++)
            player_.Play(sounds[i] = Sound(type, loop));
        return sounds;
    }

    /// <summary>
    /// One decimal digit for each sound in the order given, 1 for playing: 1101 means that the
    /// third of four has stopped. Leading zeros vanish.
    /// </summary>
    private static int States(params SoundOGG[][] sounds)
    {
        int playing = 0;
        foreach (SoundOGG[] group in sounds)
        {
            foreach (SoundOGG sound in group)
                playing = playing * 10 + (sound.GetState() == SoundBase.PLAYING ? 1 : 0);
        }

        return playing;
    }

    [Fact]
    public void GivesPortsByPriority()
    {
        SoundOGG[] loops = Play(SoundPlayer.TYPE_BGM, SoundPlayer.LOOP_INFINITY, 2);
        SoundOGG[] effects = Play(SoundPlayer.TYPE_SE, SoundPlayer.LOOP_NONE, 2);
        Assert.Equal(1111, States(loops, effects));
        // The ports are full, so a new effect takes the place of the oldest effect, not of the
        // music.
        Play(SoundPlayer.TYPE_SE, SoundPlayer.LOOP_NONE, 1);
        Assert.Equal(1101, States(loops, effects));

        // A sound without a clip must not cost another its port.
        player_.Play(new SoundOGG(null, SoundPlayer.TYPE_SE, SoundPlayer.LOOP_NONE));
        Assert.Equal(1101, States(loops, effects));

        // Music that plays once outranks effects: both ports held by effects go to it, and the
        // loops stay.
        SoundOGG[] jingles = Play(SoundPlayer.TYPE_BGM, SoundPlayer.LOOP_NONE, 2);
        Assert.Equal(110011, States(loops, effects, jingles));
        // All four ports are held by music now, so the effect gets none.
        Play(SoundPlayer.TYPE_SE, SoundPlayer.LOOP_NONE, 1);
        Assert.Equal(110011, States(loops, effects, jingles));
        // Looping music outranks music that plays once. Three loops take both of those ports and
        // then that of the oldest loop, which leaves loops[1] as the only earlier sound.
        // States(more) is at most 111, so the factor 1000 keeps the digits apart.
        SoundOGG[] more = Play(SoundPlayer.TYPE_BGM, SoundPlayer.LOOP_INFINITY, 3);
        Assert.Equal(1111, States(more) + 1000 * States(loops[1..]));
        Assert.Equal(0, States(loops[..1], jingles));
    }

    [Fact]
    public void MutesAndScalesWhatLoops()
    {
        SoundOGG music = Sound(SoundPlayer.TYPE_BGM, SoundPlayer.LOOP_INFINITY);
        player_.SetMute(SoundPlayer.TYPE_BGM, true);
        player_.SetMute(SoundPlayer.TYPE_SE, true);
        player_.Play(music);
        // A muted effect is not started at all, whereas muted music runs on at volume 0 and can be
        // heard again when the mute ends.
        Assert.Equal(0, Play(SoundPlayer.TYPE_SE, SoundPlayer.LOOP_NONE, 1)[0].GetState() - SoundBase.PAUSED);
        Voice voice = player_.GetAudioSource(music)!;
        Assert.Equal((true, 0f), (voice.IsPlaying, voice.Volume));
        player_.SetMute(SoundPlayer.TYPE_BGM, false);
        Assert.Equal(127 / 255f * (Config.VANTA_EDITOR ? 12 / 127f : 1), voice.Volume, 4);
        // A negative volume counts as 0.
        player_.SetMasterVolume(SoundPlayer.TYPE_BGM, -3);
        Assert.Equal(0, voice.Volume);
        // The change has to reach the voice that is already playing.
        music.SetLoop(SoundPlayer.LOOP_NONE);
        Assert.False(voice.Loop);
        music.Dispose();
        Assert.Equal(SoundBase.NO_DATA, music.GetState());
    }

    /// <summary>Music takes its leave; an effect only must not click.</summary>
    [Theory]
    [InlineData(SoundPlayer.LOOP_NONE, 256)]
    [InlineData(SoundPlayer.LOOP_INFINITY, 17640)]
    public void FadesOutWhatIsCutShort(int loop, int frames)
    {
        SoundOGG sound = Sound(SoundPlayer.TYPE_SE, loop);
        player_.Play(sound);
        // Two channels are interleaved, so 400 frames take 800 values. This is the uncut sound to
        // compare with.
        float[] whole = new float[2 * 400];
        Mixer.Mix(whole);

        sound.Stop();
        // Lets the first fade run out, so that it does not mix into the second playing.
        Mixer.Mix(new float[2 * frames]);
        player_.Play(sound);
        float[] cut = new float[2 * 400];
        Mixer.Mix(cut.AsSpan(0, 2 * 100));
        sound.Stop();
        Mixer.Mix(cut.AsSpan(2 * 100));
        // The stop comes at frame 100. With a fade of 256, frame 228 has the gain (100 + 256 -
        // 228) / 256 = 0.5, and from frame 356 on it is 0.
        for (int i = 0; i < 400; i++)
            Assert.Equal(whole[i * 2] * Math.Clamp((100 + frames - i) / (float)frames, 0, 1), cut[i * 2], 5);
        // Without this, silence in both buffers would pass as a match.
        Assert.Contains(cut, sample => sample != 0);

        Mixer.Mix(new float[2 * frames]);
        Mixer.Mix(cut);
        Assert.DoesNotContain(cut, sample => sample != 0);
    }
}
