using System.Linq;
using form;
using main;
using Tests.game.sim;
using Tests.platform;
using Xunit;
using static form.GameForm;

namespace Tests.game.view;

/// <summary>What a frame of the game form does around its ticks.</summary>
public class FrameTests : SchoolStage
{
    public FrameTests()
    {
        NewSchool();
        SkipCeremony();
        // As if nothing had been saved yet.
        (Game.autoSave_, Game.unsavedTicks_) = (false, 1000);
        Data.sysSave_.ints[AppData.SYSSAVEI_AUTO1_DATE] = -1;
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

    /// <summary>The clock stands while the player builds.</summary>
    [Fact]
    public void WhatWasBuiltIsSavedAtTheEndOfBuilding()
    {
        (PointerMode, PointerIndex) = (CursorMode.Building, FacilityId.Footpath);
        Frames(2);
        Assert.False(HasAutosave);
        Press("Escape");
        Assert.Equal((CursorMode.Free, true), (PointerMode, HasAutosave));
    }

    /// <summary>It stands under windows, too.</summary>
    [Theory]
    [InlineData(0, 0, false)]     // the player only looked
    [InlineData(5000, 0, true)]
    [InlineData(0, 1, true)]
    public void WhatWasDoneInAWindowIsSavedWhenItCloses(int spent, int speed, bool isSaved)
    {
        ModeForm = WindowId.Budget;
        Frames(3);
        Shikin -= spent;
        Data.save_!.ints[AppData.SAVEI_GAME_SPEED] = speed;
        Assert.False(HasAutosave);
        Press("Escape");
        Frames(2);
        Assert.Equal((WindowId.None, isSaved), (ModeForm, HasAutosave));
    }

    /// <summary>Whoever leaves while a student thanks them for advice has given it.</summary>
    [Theory]
    [InlineData(WindowId.Person, TalkFollowUp.None, true)]
    [InlineData(WindowId.None, TalkFollowUp.HoldSchoolEvent, false)]
    [InlineData(WindowId.Scene, TalkFollowUp.None, false)]
    public void ATalkFromAWindowIsNoReasonToLoseWhatWasDoneThere(int next, int followUp, bool isSaved)
    {
        ModeForm = WindowId.CareerChange;
        Game.Update();
        Shikin -= 5000;
        Speaker.Student(0, "", next);
        KaiwaNextAction = followUp;
        Game.ProcessEvent(new AppEvent(AppEventType.Exit, null));
        Assert.Equal(isSaved, HasAutosave);
    }

    /// <summary>Otherwise the title would warn of going on from the save that was made a moment ago.</summary>
    [Theory]
    [InlineData(40, 0, false)]
    [InlineData(40, 5000, true)]
    [InlineData(200, 0, true)]
    public void AGameThatIsLeftRightAfterASaveByHandNeedsNoOther(int frames, int spentInAWindow, bool isAutosaveLater)
    {
        Press("A");
        Press("Return");
        if (spentInAWindow > 0)
        {
            ModeForm = WindowId.Budget;
            Frames(3);
            Shikin -= spentInAWindow;
            Press("Escape");
        }

        Frames(frames);
        Assert.Equal((WindowId.None, true), (ModeForm, HasAutosave));
        Game.ProcessEvent(new AppEvent(AppEventType.Exit, null));
        Assert.Equal(isAutosaveLater, SlotHistory.IsAutosaveLast(0));
    }

    [Fact]
    public void ANewSchoolIsSavedBeforeItsCeremony()
    {
        NewSchool();
        Assert.True(HasAutosave);
        Backtitle();
        NewGamePara();
        Data.LoadGame(0, true);
        ResumeSchool();
        Assert.Equal(0, Lots.Count(HumanMax, People.IsStudent));
        Ticks(1);
        Assert.Equal((2, true), (Lots.Count(HumanMax, People.IsStudent), IsWindowOpen));
    }

    /// <summary>When a school can be saved.</summary>
    public static TheoryData<string, bool> Moments => new()
    {
        { "campus", true },
        { "building", true },
        { "menu", true },
        { "question", true },
        { "person", true },
        { "chair", false },     // the choice of a school event's leader is a part of that event
        { "event", false },     // half over, and gone from the queue
        { "failure", false },
    };

    [Theory, MemberData(nameof(Moments))]
    public void TheSchoolIsSavedHoweverTheGameEnds(string during, bool isSaved)
    {
        Reach(during);
        FormManager.GetInstance().RemoveAllForms();
        Assert.Equal(isSaved, HasAutosave);
        if (!isSaved)
            return;
        Data.LoadGame(0, true);
        Assert.Equal(CursorMode.Free, PointerMode);
    }

    /// <summary>Nothing is written again where nothing has happened since.</summary>
    [Theory, MemberData(nameof(Moments))]
    public void TheSchoolIsSavedWhenTheWindowLosesTheFocus(string during, bool isSaved)
    {
        ChangeFocus(true);
        Reach(during);
        int mode = PointerMode;
        ChangeFocus(false);
        Assert.Equal((isSaved, mode), (HasAutosave, PointerMode));
        if (!isSaved)
            return;

        int number = Data.save_!.ints[AppData.SAVEI_NUMBER];
        ChangeFocus(true);
        ChangeFocus(false);
        Assert.Equal(number, Data.save_!.ints[AppData.SAVEI_NUMBER]);
    }

    /// <summary>The player may have made room in the other window.</summary>
    [Fact]
    public void AFailedSaveIsTriedAgainWhenTheFocusIsLostAgain()
    {
        ChangeFocus(true);
        Reach("menu");
        FillDisk();
        LoggedErrors.Expect("IOException");
        ChangeFocus(false);
        FolderMedium.IsFull = false;
        ChangeFocus(true);
        Assert.False(HasAutosave);
        ChangeFocus(false);
        Assert.True(HasAutosave);
    }

    /// <summary>Under an event the last save is the better one, but the player knows that it is old. Nothing is saved there, so
    /// nothing fails again.</summary>
    [Theory]
    [InlineData("turning away", 1)]
    [InlineData("saving by hand", 1)]
    [InlineData("leaving", 0)]
    public void WhoKnowsOfAFailedSaveIsAskedUnderAnEventToo(string from, int lines)
    {
        using var player = new DialogScript(Dialog.BUTTON_NO, Dialog.BUTTON_NO);
        ChangeFocus(true);
        FillDisk();
        LoggedErrors.Expect("IOException");
        if (from == "turning away")
            ChangeFocus(false);
        else if (from == "saving by hand")
            Press("A");
        else
            Assert.False(Game.MayLeave());
        Reach("event");
        Game.KeepSchool();
        Assert.Equal(lines, MessageTime.Count(static time => time != 0));
        Assert.False(Game.MayLeave());
    }

    /// <summary>The player has made room since.</summary>
    [Fact]
    public void NobodyIsAskedWhereTheSchoolCanBeSavedAgain()
    {
        Data.SaveGame(true);
        FillDisk();
        LoggedErrors.Expect("IOException");
        Press("A");
        FolderMedium.IsFull = false;
        Assert.True(Game.MayLeave());
    }

    [Theory]
    [InlineData(Dialog.BUTTON_YES, true)]
    [InlineData(Dialog.BUTTON_NO, false)]
    public void WhereTheSchoolCannotBeSavedThePlayerDecidesWhetherToLeave(int answer, bool leaves)
    {
        using var dialogs = new DialogScript(answer);
        LoggedErrors.Expect("no space");
        FillDisk();
        Assert.Equal(leaves, Game.MayLeave());
        Assert.Single(dialogs.Asked);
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
        using var player = new DialogScript(Dialog.BUTTON_NO, Dialog.BUTTON_NO);
        Assert.False(Game.MayLeave());
        // The last save is the better one under an event, but by now it is old.
        ModeForm = WindowId.Conversation;
        Assert.False(Game.MayLeave());
    }

    [Fact]
    public void ABrokenTickIsLoggedAndNotSaved()
    {
        (GakuenMode, GakuenDayTimeNow) = (DayPeriod.Closed, GakuenDayTimeMax);
        (MeetEnabled[0], MeetHumanMax[0], MeetHumanMaxList[0][0]) = (1, 1, 999);
        LoggedErrors.Expect("GameForm_update 22900");
        Frames(2);
        // The clock rests, and what would fail with it.
        PointerMode = CursorMode.Building;
        Frames(1);
        using var player = new DialogScript(Dialog.BUTTON_NO, Dialog.BUTTON_NO);
        Assert.False(Game.MayLeave());
        ModeForm = WindowId.Conversation;
        Assert.False(Game.MayLeave());
        Assert.Equal((14, false), (TimeDay, HasAutosave));
        Assert.Equal(MyFormBase.LT("セーブに失敗しました"), MessageText[0]);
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

    private static void Reach(string moment)
    {
        switch (moment)
        {
            case "building":
                PointerMode = CursorMode.Building;
                break;
            case "menu":
                (ModeMenu, ModeForm) = (1, WindowId.SystemMenu);
                break;
            case "question":
                (ModeForm, ModeCaption) = (WindowId.Caption, CaptionId.ReplaceSave);
                break;
            case "person" or "chair":
                (ModeForm, FormX) = (WindowId.Person, moment == "person" ? 0 : 3);
                break;
            case "event":
                ModeForm = WindowId.Event;
                break;
            case "failure":
                Game.GiveUpSchool();
                break;
        }
    }

    /// <summary>As the window system does it, before a frame.</summary>
    private static unsafe void ChangeFocus(bool gained)
    {
        var change = new SDL.SDL_Event
        {
            type = (uint)(gained ? SDL.SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED : SDL.SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST),
        };
        SDL.SDL3.SDL_PushEvent(&change);
        Frames(1);
    }

    private static int TicksOfAFrame()
    {
        int before = Game.frame_;
        Frames(1);
        return Game.frame_ - before;
    }
}
