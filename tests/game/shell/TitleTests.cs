using System.IO;
using Engine;
using form;
using main;
using Tests.platform;
using Xunit;

namespace Tests.game.shell;

/// <summary>What the player does on the title screen.</summary>
public class TitleTests : GameStage
{
    private const int Continue = 0, Delete = 2;

    public TitleTests()
    {
        Start();
        Frames(2);
    }

    [Fact]
    public void TheMenuWrapsAndHidesUntilAKeyBringsItBack()
    {
        Press("Up");
        Assert.Equal(2, GameForm.StatusY);
        Press("Down");
        Assert.Equal(0, GameForm.StatusY);

        GameForm.TitleMenuTime = 260;
        Press("Return");
        Assert.Equal("TitleForm:0", Top!.ToString());
        Assert.InRange(GameForm.TitleMenuTime, 0, 3);
        Press("Return");
        Assert.Equal("TitleForm:2", Top!.ToString());
        // As the menu of a save leaves the cursor.
        (GameForm.TitleMenuTime, GameForm.StatusY) = (260, 2);
        Press("Escape");
        Assert.Equal(("TitleForm:0", 0), (Top!.ToString(), GameForm.StatusY));
        Assert.InRange(GameForm.TitleMenuTime, 0, 3);

        GameForm.TitleMenuTime = 260;
        Input.FeedMouse(300, 400);
        Host.Frame();
        Assert.InRange(GameForm.TitleMenuTime, 0, 3);
    }

    [Fact]
    public void TheLanguageButtonOpensByKeys()
    {
        using var player = new DialogScript((object)new string?[] { null });
        Press("Up");
        Press("Return");
        Frames(5);
        Assert.IsType<LanguageQuestion>(Assert.Single(player.Asked));
        Assert.IsType<TitleForm>(Top);
    }

    /// <summary>The cursor passes over a row without an automatic save.</summary>
    [Fact]
    public void OnlySlotsWithAnAutosaveOfferIt()
    {
        SaveSchool(1, true, "山の学校", 0, 1);
        Press("Return");
        Press("Up");
        Assert.Equal((0, 1), Cursor());
        Press("Right");
        Press("Up");
        Press("Up");
        Assert.Equal((1, 0), Cursor());
        Press("Left");
        Assert.Equal((0, 1), Cursor());
    }

    [Fact]
    public void AClickBesideTheSlotsOpensNone()
    {
        Press("Return");
        Frames(10);
        foreach ((int x, string screen) in new[] { (10, "TitleForm:2"), (120, "SubForm:9") })
        {
            Tap(x, 170);
            Assert.Equal(screen, Top!.ToString());
        }
    }

    /// <summary>Also where only the saves were copied here, without the system record.</summary>
    [Theory]
    [InlineData("hand", 1)]
    [InlineData("auto", 0)]
    [InlineData("auto hand", 1)]
    [InlineData("hand auto", 0)]
    [InlineData("auto hand copied", 1)]
    [InlineData("hand auto copied", 0)]
    [InlineData("auto old-hand", 0)]     // of another school
    [InlineData("auto other-hand", 0)]
    public void TheSlotsOpenOnTheRowThatWasSavedLast(string history, int row)
    {
        foreach (string step in history.Split(' '))
        {
            if (step == "copied")
            {
                File.Delete(RecordFile(AppData.RSSYS_SYSSAVE));
                LoggedErrors.Expect("LoadSystem");
            }
            else
            {
                SaveSchool(0, step == "auto", step == "other-hand" ? "海の学校" : "山の学校", step == "old-hand" ? 200 : 4, 1);
            }
        }

        Assert.Equal((0, row), CursorAfterAStart());
    }

    /// <summary>The first versions didn't number their saves, and saved by themselves only as a week began.</summary>
    [Theory]
    [InlineData(5, 1)]
    [InlineData(4, 1)]
    [InlineData(3, 0)]
    public void TheCalendarTellsTheLastOfTwoSavesWithoutNumbers(int weekByHand, int row)
    {
        SaveUnnumbered(false, weekByHand);
        SaveUnnumbered(true, 4);
        Assert.Equal((0, row), CursorAfterAStart());

        static void SaveUnnumbered(bool auto, int week)
        {
            SaveSchool(0, auto, "山の学校", week, 1);
            Data.save_!.ints[AppData.SAVEI_NUMBER] = 0;
            RecordStore.WriteRecord(AppData.RS_SYSTEM, AppData.GetSaveRecord(0, auto), Data.save_.ToByteArray());
        }
    }

    /// <summary>The first versions didn't note where a school was founded.</summary>
    [Fact]
    public void TheSlotsOpenOnTheOnlySchool()
    {
        SaveSchool(1, true, "山の学校", 0, 1);
        Data.sysSave_.ints[AppData.SYSSAVEI_CURRENT_SAVE] = 0;
        Data.SaveSystem();
        Assert.Equal((1, 0), CursorAfterAStart());
    }

    /// <summary>Playing on from the lower row soon replaces the automatic save, so that asks, and starts on no.</summary>
    [Theory]
    [InlineData("auto", "Down Return", SubForm.AutosaveIsLost)]                   // founds a school
    [InlineData("hand auto", "Down Return Down Return", SubForm.AutosaveIsLost)]  // founds one over an old save
    [InlineData("hand auto", "Down Return Return", "中断データより古いデータです")]  // goes on from it
    [InlineData("late-hand auto", "Down Return Return", SubForm.AutosaveIsLost)]  // goes on from another machine's
    [InlineData("friends-auto hand", "Down Return Return", SubForm.AutosaveIsLost)]  // goes on beside a friend's, of the same week
    public void NoAutosaveIsReplacedUnasked(string history, string keys, string question)
    {
        foreach (string step in history.Split(' '))
        {
            SaveSchool(0, step.EndsWith("auto"), "山の学校", step == "late-hand" ? 200 : 0, 1);
            // Schools that are founded at one moment pass for the same.
            if (step == "friends-auto")
                Frames(1);
        }

        Press("Return");
        foreach (string key in keys.Split(' '))
        {
            Press(key);
            Frames(3);
        }

        Assert.Equal("SubForm:" + SubForm.TYPE_DIALOG, Top!.ToString());
        Assert.StartsWith(question, ((SubForm)Top).text_);
        Press("Return");
        Frames(3);
        Assert.NotEqual("SubForm:" + SubForm.TYPE_DIALOG, Top!.ToString());
        Assert.Equal(WindowId.None, GameForm.ModeForm);
        Assert.IsType<TitleForm>(FormManager.GetInstance().GetForm(0));
    }

    [Fact]
    public void ADeletedSlotIsEmptyForGood()
    {
        SaveSchool(0, false, "山の学校", 0, 1);
        Choose(Delete);
        Assert.Equal(-1, Data.sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE]);
        Start();
        Assert.Equal(-1, Data.sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE]);
        Assert.Equal("山の学校", Data.sysSave_.strs[AppData.SYSSAVES_SAVE1_NAME]);
    }

    /// <summary>A slot that cannot be marked empty keeps its game.</summary>
    [Fact]
    public void OnAFullDiskNothingIsDeleted()
    {
        LoggedErrors.Expect("could not be");
        SaveSchool(0, false, "山の学校", 0, 1);
        byte[] game = RecordStore.ReadRecord(0, 1);
        FillDisk();
        Choose(Delete);
        Assert.Equal(10101, Data.sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE]);
        Assert.Equal(game, RecordStore.ReadRecord(0, 1));
        Assert.False(Host.IsQuitting);
    }

    /// <summary>After a damaged save the title goes on, and the next school starts clean.</summary>
    [Fact]
    public void AFailedLoadLeavesNothingBehind()
    {
        LoggedErrors.Expect();
        SaveSchool(1, false, "山の学校", 0, 1);
        File.WriteAllBytes(RecordFile(2), File.ReadAllBytes(RecordFile(2))[..^5]);
        AppData.currentSaveSlot_ = Data.sysSave_.ints[AppData.SYSSAVEI_CURRENT_SAVE] = 0;
        Press("Return");
        Press("Right");
        GameForm.TitleStringY = 1;
        Answer(Continue);

        Assert.Null(Data.save_);
        Assert.Equal((0, 0), (AppData.currentSaveSlot_, Data.sysSave_.ints[AppData.SYSSAVEI_CURRENT_SAVE]));
        Assert.Equal((13, 2000000), (GameForm.TimeDay, GameForm.Shikin));
        Assert.IsType<TitleForm>(FormManager.GetInstance().GetForm(0));
    }

    [Fact]
    public void ASavedSchoolIsContinued()
    {
        SaveSchool(1, false, "山の学校", 100, 1);
        Press("Return");
        Press("Right");
        Answer(Continue);
        Assert.Equal(1, AppData.currentSaveSlot_);
        Assert.Equal("山の学校", Data.save_!.strs[AppData.SAVES_NAME]);
        Assert.Equal(1, Data.sysSave_.ints[AppData.SYSSAVEI_CURRENT_SAVE]);
    }

    /// <summary>The title, the slots and the slot menu draw for as long as the player likes: above the soft keys, over a wide
    /// window, and above the whole keypad with its clock and battery.</summary>
    [Theory]
    [InlineData(720, 986)]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    public void StillScreensLeaveNothingForTheCollector(int width, int height)
    {
        SaveSchool(0, false, "山の学校", 0, 1);
        Data.sysSave_.ints[AppData.SYSSAVEI_PADMODE] = surface.GamePad.MODE_FULL;
        Host.SetSize(width, height);
        for (int screens = 0; screens < 3; screens++)
        {
            Frames(10);
            Assert.Equal((screens, 0L), (screens, Garbage.Of(Host.Frame)));
            Press("Return");
        }
    }

    private (int Slot, int Row) CursorAfterAStart()
    {
        Start();
        Frames(2);
        // The notice that the settings are lost.
        if (Top is SubForm)
        {
            Frames(SubForm.ReadingTime);
            Press("Return");
        }

        Press("Return");
        Assert.Equal("TitleForm:2", Top!.ToString());
        return Cursor();
    }

    private (int Slot, int Row) Cursor() =>
        (TitleForm.selectSave_, Top!.GetTouchValue(surface.GameView.VALUE_SELECT, 0));

    private static void Choose(int answer)
    {
        Press("Return");
        Answer(answer);
    }

    /// <summary>The slot menu has closed with an answer.</summary>
    private static void Answer(int answer)
    {
        ((TitleForm)Top!).dialog_ = new SubForm(SubForm.TYPE_SAVE_MENU) { result_ = answer };
        Host.Frame();
    }
}
