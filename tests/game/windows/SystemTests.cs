using System.Linq;
using Engine;
using form;
using main;
using surface;
using Tests.platform;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>What the system menu leads to, and the map.</summary>
public class SystemTests : WindowStage
{
    private static int[] SystemRecord => Data.sysSave_.ints;

    private static int[] GameRecord => Data.save_!.ints;

    [Fact]
    public void AGameIsSavedLeftForTheTitleAndContinued()
    {
        School();
        Shikin = 4321;
        // The cursor is where the last click was, which needn't be the middle.
        (PointerX, CameraX) = (PointerX + 50, CameraX - 70);
        (int x, int y) = (CameraX, CameraY);
        Choose("Return");
        Assert.Equal(CaptionId.Saved, ModeCaption);
        Keys("Return");

        Choose("Up Return Return Return Left Return");
        FramesUntil(static () => Top is TitleForm title && title.IsAlive());
        Frames(4);
        Assert.NotEqual(4321, Shikin);
        Assert.Equal(1, FormManager.GetInstance().GetFormIndex(Top!) + 1);

        Keys("Return Return");
        FramesUntil(static () => Top is GameForm);
        Frames(2);
        Assert.Equal((4321, x, y), (Shikin, CameraX, CameraY));
    }

    /// <summary>Both schools have the name that is offered. From the second time on the save is this school's.</summary>
    [Theory]
    [InlineData("Return", true)]   // in the menu
    [InlineData("Escape Escape A", false)]  // the other one is from an earlier version, which didn't note its founding
    public void ASaveAsksBeforeItReplacesAnotherSchools(string save, bool isOtherNoted)
    {
        School();
        SaveSchool(0, false, SchoolName, 0, 777);
        if (!isOtherNoted)
            Data.save_!.lngs[AppData.SAVEL_FOUNDED] = 0;
        Data.SaveGame(false);
        Data.FollowSaves();  // as after a new start
        Host.Clock.Sleep(1);
        FoundOpen();
        Choose(save);
        Assert.Contains("別の学校のセーブがあります" + SchoolName.TrimEnd('\b') + "に上書きしますか", string.Concat(Texts()));
        Keys("Return");
        Assert.Equal((WindowId.None, "777"), (ModeForm, Data.sysSave_.strs[AppData.SYSSAVES_SAVE1_MONEY]));

        Choose(save + " Left Return");
        Assert.Equal((CaptionId.Saved, Shikin.ToString()), (ModeCaption, Data.sysSave_.strs[AppData.SYSSAVES_SAVE1_MONEY]));
        // Both rows of the slot hold the same school now, also if the player leaves at once.
        Data.frmGame_.ProcessEvent(new AppEvent(AppEventType.Exit, null));
        Assert.True(SlotHistory.AreSame(0));
        ModeCaption = CaptionId.None;
        Choose(save);
        Assert.Equal(CaptionId.Saved, ModeCaption);
    }

    /// <summary>Earlier versions don't note when a school was founded, so the player is asked once whether the other save is this
    /// school's. Who goes on from that save is not.</summary>
    [Theory]
    [InlineData(false, true, CaptionId.ReplaceUnsure)]
    [InlineData(false, false, CaptionId.None)]
    [InlineData(true, true, CaptionId.ReplaceUnsure)]  // then an earlier version went on from the save by hand
    public void WithoutAFoundingDateASaveAsksOnceAtMost(bool isByHandNoted, bool fromAutosave, int caption)
    {
        School();
        if (!isByHandNoted)
            Data.save_!.lngs[AppData.SAVEL_FOUNDED] = 0;
        Data.SaveGame();
        Data.save_!.lngs[AppData.SAVEL_FOUNDED] = 0;
        TimeDay++;
        Data.SaveGame(true);
        Continue(fromAutosave);
        Assert.Equal(caption, Data.CaptionBeforeSave);
        Data.SaveGame(true);
        Continue(true);
        Assert.Equal(caption, Data.CaptionBeforeSave);
        Data.SaveGame();
        Continue(true);
        Assert.Equal(CaptionId.None, Data.CaptionBeforeSave);

        // As after a new start.
        static void Continue(bool auto)
        {
            Data.FollowSaves();
            Data.LoadGame(0, auto);
        }
    }

    [Fact]
    public void ADamagedSaveOfTheSameSchoolIsReplacedUnasked()
    {
        School();
        Data.SaveGame();
        LoggedErrors.Expect("IllegalFile");
        System.IO.File.WriteAllBytes(RecordFile(AppData.RSSYS_SAVE1), new byte[300]);
        Data.FollowSaves();
        Assert.Equal(new byte[300], System.IO.File.ReadAllBytes(RecordFile(AppData.RSSYS_SAVE1)));
        Assert.Equal(CaptionId.None, Data.CaptionBeforeSave);
    }

    [Fact]
    public void AFailedSaveSaysSoAndStaysInTheMenu()
    {
        School();
        Choose("Return Return");
        FillDisk();
        LoggedErrors.Expect("");
        Choose("Return");
        Frames(4);
        Assert.Contains("セーブに失敗しました", string.Concat(Texts()));
        Keys("Return");
        Assert.Equal((WindowId.SystemMenu, 1), (ModeForm, ModeMenu));
    }

    [Fact]
    public void SettingsActAtOnceAndTheVolumesOutliveTheProgram()
    {
        School();
        (SystemRecord[AppData.SYSSAVEI_BGM_LEVEL], GameRecord[AppData.SAVEI_QUALITY2]) = (5, 0);
        Choose("Down Return Return");
        Assert.Equal(0, GameRecord[AppData.SAVEI_QUALITY2]);
        Frames(6);
        Keys("Return Down Down Right");
        Assert.Equal((1, 0), (GameRecord[AppData.SAVEI_QUALITY2], SystemRecord[AppData.SYSSAVEI_BGM_LEVEL]));

        SystemRecord[AppData.SYSSAVEI_SE_LEVEL] = 3;
        TapArea(GameView.ID_MINUS, GameView.VALUE_SELECT | SubForm.CONFIG_SE);
        TapArea(GameView.ID_PLUS, GameView.VALUE_SELECT | SubForm.CONFIG_BGM);
        Keys("Escape");
        Start();
        Assert.Equal((1, 2), (SystemRecord[AppData.SYSSAVEI_BGM_LEVEL], SystemRecord[AppData.SYSSAVEI_SE_LEVEL]));
    }

    /// <summary>A press leads round, but a key that is held stops at the end. The knob comes to a click, and follows the hand.</summary>
    [Fact]
    public void AVolumeIsSetByKeysAndOnItsTrack()
    {
        School();
        SystemRecord[AppData.SYSSAVEI_BGM_LEVEL] = 5;
        Choose("Down Return Down Down Right");
        List<int> levels = [Level()];
        foreach (string key in new[] { "Right", "Left" })
        {
            Input.FeedKey(KeyCodes.ByName(key), true);
            Frames(40);
            Input.FeedKey(KeyCodes.ByName(key), false);
            Frames(2);
            levels.Add(Level());
        }

        Assert.Equal([0, 5, 0], levels);

        const int Pitch = 12;
        TouchComponent track = View.GetComponent(GameView.ID_TRACKBAR, GameView.VALUE_BGM_VOLUME)!;
        (int x, int y) = (track.paintX, track.y + track.height / 2);
        foreach (int level in new[] { 5, 4, 0, 1 })
        {
            Tap(x + Pitch * level, y);
            Assert.Equal(level, Level());
        }

        Hold(x + Pitch, y);
        Hold(x + 3 * Pitch, y);
        Frames(1);
        Assert.Equal(3, Level());
        Hold(x + 100, y + 50);
        Release();
        Assert.Equal(5, Level());

        static int Level() => SystemRecord[AppData.SYSSAVEI_BGM_LEVEL];
    }

    [Fact]
    public void TheFastSpeedIsLockedUntilAGameWasCleared()
    {
        School();
        Choose("Down Return Down");
        foreach (int isOpen in (int[])[0, 1])
        {
            SystemRecord[AppData.SYSSAVEI_OPEN_HIGHSPEED] = isOpen;
            Keys("Right");
            Assert.Equal(isOpen, GameRecord[AppData.SAVEI_GAME_SPEED]);
            GameRecord[AppData.SAVEI_GAME_SPEED] = 0;
            Tap(121, 128);
            Assert.Equal(isOpen, GameRecord[AppData.SAVEI_GAME_SPEED]);
        }
    }

    [Fact]
    public void TheHelpOpensTheShippedPageAndLeavesNoPictureBehind()
    {
        School(English);
        EventGChange(PictureKind.Event, 0);
        Image stage = imgEvent[0];
        Choose("Down Down Return Return");
        Assert.EndsWith(System.IO.Path.Combine("howto", "en.html"), PackagedPages.Find(Links.Single()));
        EventGChange(PictureKind.Event, 0);
        Assert.Same(stage, imgEvent[0]);
    }

    [Fact]
    public void WithoutABrowserTheHelpNamesItsFile()
    {
        School();
        HasBrowser = false;
        using var dialogs = new DialogScript(Dialog.BUTTON_OK);
        Choose("Down Down Return Return");
        Frames(4);
        string message = Assert.IsType<DialogQuestion>(dialogs.Asked.Single()).Message;
        Assert.True(System.IO.File.Exists(message.Split('\n')[^1]), message);
        Assert.Equal((WindowId.Help, 1), (ModeForm, Links.Count));
    }

    [Fact]
    public void OnlyAYesToTheQuestionEndsTheProgram()
    {
        School();
        Choose("Down");
        CaptionWindow.Open(CaptionId.Quit, WindowId.SystemMenu);
        Keys("Return");
        Assert.Equal((WindowId.SystemMenu, false), (ModeForm, Host.IsQuitting));

        CaptionWindow.Open(CaptionId.Quit, WindowId.SystemMenu);
        Keys("Left Return");
        FramesUntil(static () => Host.IsQuitting);
    }

    [Fact]
    public void TheHighScoreCountsWhatWasEarnedSinceTheLastSave()
    {
        School(English);
        Shikin = 98765432;
        Choose("Up Up Return Right");
        Assert.Contains("98,765,432G", Texts());
    }

    [Fact]
    public void TheMapMovesTheCameraByKeysClickAndDragAndLetsItsPictureGo()
    {
        School();
        // The view is still on its way to something else.
        CursorTracking.GlideTo(0, 0);
        Open(WindowId.Map);
        Offscreen picture = ((SubForm)Top!).miniMap!;
        for (int i = 0; i < 40; i++)
            Keys("Left");
        Assert.Equal((90 - 30 * MapMaxY, PointerX - GameWidth / 2), (PointerX, CameraX));

        (int x, int y) = (View.GetGameWidth() / 2 + 2 * (MapMaxY - MapMaxX) - 2, View.GetGameHeight() / 2 - 60);
        Tap(x + 10, y + 50);
        Assert.Equal((70, 350), (PointerX, PointerY));
        for (int dx = 10; dx <= 30; dx++)
            Hold(x + dx, y + 50);
        Release();
        Assert.Equal((WindowId.Map, 210, 350), (ModeForm, PointerX, PointerY));

        Tap(x + 30, y + 50);
        Frames(4);
        Assert.Equal((WindowId.None, null, 210, 350), (ModeForm, picture.Image, PointerX, PointerY));
    }

    /// <summary>A failure is logged, which fails the test.</summary>
    [Fact]
    public void EveryCommandOfTheDeveloperRuns()
    {
        School();
        for (int command = 0; command < 24; command++)
        {
            (DebugFormY, DebugStatusY) = Math.DivRem(command, 12);
            Open(WindowId.Debug);
            Keys("Return");
        }

        Assert.Equal(WindowId.FigureViewer, ModeForm);
        Keys("Left Down Left Down Down Return Down Return");
        Assert.Equal((83, BodySyurui.Length - 1, 1, 0), (DebugFaceIndex, DebugBodyIndex, DebugVisNumber, DebugHumanAlpha));
    }

    /// <summary>Opens the system menu on its first row and presses keys.</summary>
    private static void Choose(string keys)
    {
        CloseAll();
        Open(() => (ModeMenu, MenuSubY, ModeForm, StatusY) = (1, MenuButton.System, WindowId.SystemMenu, 0));
        Keys(keys);
    }
}
