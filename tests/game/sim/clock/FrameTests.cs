using form;
using main;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.clock;

/// <summary>What a frame of the game form does around its ticks.</summary>
public class FrameTests : SchoolStage
{
    public FrameTests()
    {
        NewSchool();
        SkipCeremony();
    }

    private static bool HasAutosave => Data.sysSave_.ints[AppData.SYSSAVEI_AUTO1_DATE] != -1;

    [Fact]
    public void TheFastSpeedRunsTwoTicksAFrameButOneAfterALongDrag()
    {
        Assert.Equal(1, TicksOfAFrame());
        Data.save_!.ints[AppData.SAVEI_GAME_SPEED] = 1;
        Assert.Equal(2, TicksOfAFrame());
        Game.touchSkip_ = true;
        Assert.Equal((1, 2), (TicksOfAFrame(), TicksOfAFrame()));
    }

    [Fact]
    public void TheAutosaveWaitsForTheEndOfWindowsAndBuilding()
    {
        Game.autoSave_ = true;
        PointerMode = CursorMode.Building;
        Game.Update();
        PointerMode = CursorMode.Free;
        ModeMenu = 1;
        Game.Update();
        Assert.False(HasAutosave);

        ModeMenu = 0;
        FramesUntil(() => HasAutosave);
        Assert.False(Game.autoSave_);
    }

    [Fact]
    public void AWindowOpenedAtTheFastSpeedGetsOneHost()
    {
        Data.save_!.ints[AppData.SAVEI_GAME_SPEED] = 1;
        AddEvent(EventKind.Tutorial, HelpTalkId.FirstLessonsOver, 0);
        Frames(3);
        Assert.IsType<SubForm>(Top);
        Assert.Same(Top, FormManager.GetInstance().GetForm(1));
    }

    [Fact]
    public void AFailedAutosaveSaysSoAndLeavesTheFormerOne()
    {
        Data.SaveGame(true);
        byte[] former = RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_AUTO1);
        FillDisk();
        LoggedErrors.Expect("IOException");
        Game.autoSave_ = true;
        Frames(3);
        Assert.Equal((MyFormBase.LT("セーブに失敗しました"), false), (MessageText[0], Game.autoSave_));
        Assert.Equal(former, RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_AUTO1));
        Assert.Same(Game, Top);
    }

    [Fact]
    public void ABrokenTickIsLoggedAndNotSaved()
    {
        (GakuenMode, GakuenDayTimeNow) = (DayPeriod.Closed, GakuenDayTimeMax);
        (MeetEnabled[0], MeetHumanMax[0], MeetHumanMaxList[0][0]) = (1, 1, 999);
        LoggedErrors.Expect("GameForm_update 22900");
        Frames(2);
        Assert.Equal((14, false), (TimeDay, HasAutosave));
    }

    [Fact]
    public void TheBackKeyCancelsARoadInsteadOfQuitting()
    {
        (PointerMode, PointerIndex, KentikuStep) = (CursorMode.Building, FacilityId.Footpath, 1);
        Frames(2);
        Press("Escape");
        Assert.Equal((CursorMode.Building, 0), (PointerMode, KentikuStep));
        Assert.Same(Game, Top);
    }

    private static int TicksOfAFrame()
    {
        int before = Game.frame_;
        Frames(1);
        return Game.frame_ - before;
    }
}
