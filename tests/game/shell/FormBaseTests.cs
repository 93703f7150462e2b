using form;
using main;
using surface;
using Xunit;

namespace Tests.game.shell;

/// <summary>What every form can do: windows, settings, music.</summary>
public class FormBaseTests : GameStage
{
    private readonly ProbeForm form_ = new();
    private readonly ProbeSound music_ = new(SoundPlayer.TYPE_BGM);

    public FormBaseTests()
    {
        Start();
        FormManager.GetInstance().Push(form_);
        Frames(2);
        SoundPlayer.GetInstance().AddPlayingList(music_);
    }

    [Fact]
    public void AWindowTellsWhereThingsLie() =>
        Assert.Equal([56, 220, 200, 20, 201, 145, 58, 216, 196, 24, 193, 139], form_.Metrics);

    /// <summary>A new level is heard at once; the level it has already changes nothing.</summary>
    [Fact]
    public void MusicFollowsItsLevel()
    {
        form_.SetTouchValue(GameView.VALUE_BGM_VOLUME, 5);
        Assert.Equal((255, false), (music_.Volume, music_.IsMute));
        form_.SetTouchValue(GameView.VALUE_BGM_VOLUME, 0);
        Assert.Equal((0, true), (music_.Volume, music_.IsMute));

        music_.Volume = 77;
        form_.SetTouchValue(GameView.VALUE_BGM_VOLUME, 0);
        Assert.Equal((77, 0), (music_.Volume, form_.GetTouchValue(GameView.VALUE_BGM_VOLUME, 0)));
        Assert.Equal(0, form_.GetTouchValue(GameView.VALUE_MAP, 0));
    }

    [Fact]
    public void AJingleSilencesTheMusicUntilAWhileAfterItsEnd()
    {
        var jingle = new ProbeSound(SoundPlayer.TYPE_SE) { State = SoundBase.PLAYING };
        main.Main.SetJingle(jingle, 20);
        Frames(30);
        Assert.Equal(0, music_.Volume);

        jingle.State = SoundBase.PAUSED;
        Frames(20);
        Assert.Equal(0, music_.Volume);
        Frames(1);
        Assert.Equal(3 * 51, music_.Volume);
        Assert.Null(main.Main.GetJingle());
    }

    public override void Dispose()
    {
        SoundPlayer.GetInstance().RemovePlayingList(music_);
        base.Dispose();
    }

    private sealed class ProbeForm() : MyFormBase(AppData.FORMID_DEBUG)
    {
        public int[] Metrics { get; private set; } = [];

        public override bool Init()
        {
            base.Init();
            return true;
        }

        public override void Draw(Graphics g) => Metrics = DrawWindow(g, 200, 160, "", 4, 2, 4, WNDFLAG_BOX, 0, 3);

        public override bool Update()
        {
            base.Update();
            return true;
        }

        public override bool Finish() => true;
    }

    private sealed class ProbeSound(int type) : SoundBase(null, type, 0)
    {
        public int Volume { get; set; } = -1;

        public bool IsMute { get; private set; }

        public int State { get; set; }

        public override void Play(int volume, bool mute) => SetVolume(volume, mute);

        public override void SetVolume(int volume, bool mute) => (Volume, IsMute) = (volume, mute);

        public override void Stop()
        {
        }

        public override int GetState() => State;
    }
}
