using System.IO;
using main;

namespace form;

/// <summary>The form on which the school is played. The whole running game is in its static fields, one file a family;
/// every rule and every window reads and writes them directly. The instance has only what a frame needs.</summary>
public partial class GameForm : MyFormBase
{
    private const int STATE_MAIN = 0;

    /// <summary>What the clock does in so many ticks is no loss.</summary>
    private const int FewTicks = 100;

    /// <summary>The picture into which the campus is drawn; there while the form is on the stack.</summary>
    public Offscreen? offGameScreen_;

    /// <summary>A day has ended, or the player has built or used a window, and that is not saved yet.</summary>
    public bool autoSave_;

    /// <summary>A tick has failed, and no whole one has followed yet: a half-changed school must not replace the last good save,
    /// unless the player saves it.</summary>
    private bool isSchoolBroken_;

    /// <summary>The player knows that saving failed, and none has succeeded since: the school's last save may be old.</summary>
    private bool hasSaveFailed_;

    /// <summary>The school as it was when the window opened, unless an event did that.</summary>
    private byte[]? beforeWindow_;

    /// <summary>For so many ticks the clock has run since the last save.</summary>
    public int unsavedTicks_;

    /// <summary>Whoever ends the game now loses nothing that could be saved.</summary>
    private bool mayEnd_;

    /// <summary>The school as it was when the player last turned away from it.</summary>
    private byte[]? beforePause_;

    /// <summary>Counts the ticks.</summary>
    public int frame_;

    private int state_;

    public GameForm() : base(AppData.FORMID_GAME)
    {
        apdat_ = AppData.GetInstance();
        canvas_ = Canvas.GetInstance();
        formMan_ = FormManager.GetInstance();
    }

    /// <summary>Leaves the school as it is: the title has made or loaded it.</summary>
    public override bool Init()
    {
        base.Init();
        scale_ = 100;
        pinchScaleValue_ = 120;
        touchCameraSpeed_.Set(0, 0, 0);
        NoteSave();
        mayEnd_ = isSchoolBroken_ = false;
        SetStateSoftLabel(STATE_MAIN);
        SoftKeys.RegisterBackCaptions(canvas_);
        frame_ = drawnFrame_ = 0;
        fittedView_ = default;
        state_ = STATE_MAIN;
        // The first tick looks the cursor's cell up. Earlier versions left it behind where they followed somebody.
        PointerZenkaiX = PointerZenkaiY = 0;

        offGameScreen_?.Dispose();
        offGameScreen_ = Offscreen.CreateOffscreen(RenderGameScreen, StaticRender, GameScreenLayout, 0);
        DisplayX = GetGameWidth();
        DisplayY = GetGameHeight();

        // A new school's opening ceremony takes a while.
        if (apdat_.save_!.ints[AppData.SAVEI_NUMBER] == 0)
            AutoSave();
        return true;
    }

    /// <summary>One frame. A window that opens in the first of two ticks does not cancel the second.</summary>
    public override bool Update()
    {
        base.Update();
        // The clock stands still under a window and in the build mode, so the last day's end may be half an hour ago.
        autoSave_ |= beforeWindow_ is not null && !PackSchool().AsSpan().SequenceEqual(beforeWindow_);
        beforeWindow_ = null;
        bool wasBuilding = PointerMode == CursorMode.Building;
        int ticks = CountTicks();
        for (int tick = 0; tick < ticks; tick++)
            _update(tick);
        if (wasBuilding && PointerMode != CursorMode.Building)
        {
            autoSave_ = true;
            glideTap_ = default;
        }

        // A window's state is not saved, and its event has left the queue: a save now would lose the rest of that event.
        if (IsWindowOpen)
            OpenWindowHost();
        else if (autoSave_ && PointerMode != CursorMode.Building)
            AutoSave();
        return true;
    }

    /// <summary>However the game ends, its school is saved first.</summary>
    public override bool ProcessEvent(AppEvent evt)
    {
        if (evt.Type == AppEventType.Exit && !mayEnd_)
            mayEnd_ = TryKeepSchool();
        return false;
    }

    /// <summary>Saves before the player leaves the school. Where that fails, or an event is half over and the last save is old, they
    /// decide whether to go all the same.</summary>
    public bool MayLeave()
    {
        if (!TryKeepSchool())
            hasSaveFailed_ = true;
        return mayEnd_ = !hasSaveFailed_
            || Dialog.Ask(Dialog.DIALOG_YESNO, "確認", LT("セーブに失敗しました。\nそれでも終了しますか？")) == Dialog.BUTTON_YES;
    }

    /// <summary>Saves when the player turns to another window: whoever logs out ends the display before the game hears of it. Nothing
    /// is written where nothing has changed since the last time.</summary>
    public void KeepSchool()
    {
        if (mayEnd_ || (beforePause_ is not null && PackSchool().AsSpan().SequenceEqual(beforePause_)))
            return;
        if (TryKeepSchool())
            beforePause_ = PackSchool();
        else
            TellFailedSave();
    }

    /// <summary>After a failure the school may be half changed, and must not replace the last good save.</summary>
    public void GiveUpSchool() => mayEnd_ = true;

    public override bool Resume() => true;

    public override bool Finish()
    {
        SoftKeys.UnregisterBackCaptions(canvas_);
        offGameScreen_?.Dispose();
        offGameScreen_ = null;
        JSystem.Gc();
        return true;
    }

    public override string ToString() => "GameForm:" + state_;

    public override object Screen => (this, state_, PointerMode == CursorMode.Building);

    public override bool ActsAtOnce => PointerMode == CursorMode.Building;

    /// <summary>One tick, or two at the fast speed. The developer runs through weeks by holding 4, and with 5 faster
    /// still.</summary>
    private int CountTicks()
    {
        int ticks = !IsWindowOpen && apdat_.save_!.ints[AppData.SAVEI_GAME_SPEED] == 1 ? 2 : 1;
        if (Config.DEBUG && canvas_.CheckKeyState(Canvas.KEY_4))
        {
            ModeFormZenkai = -1;
            ticks = canvas_.CheckKeyState(Canvas.KEY_5) ? 400 : 60;
        }

        if (touchSkip_)
            ticks = 1;
        touchSkip_ = false;
        return ticks;
    }

    /// <summary>Only the top form is updated, so the ticks stop until the host has left.</summary>
    private void OpenWindowHost()
    {
        if (IsWhole)
            beforeWindow_ = PackSchool();
        else
            autoSave_ = true;
        SoftLabelTemp1 = SoftLabelTemp2 = " ";
        // A view that still flies on would do so when the window has closed, perhaps from elsewhere.
        touchCameraSpeed_.Set(0, 0, 0);
        Push(new SubForm(SubForm.TYPE_DEFAULT));
    }

    /// <summary>All that a window can change, also speed and display, which the record keeps beside the school.</summary>
    private static byte[] PackSchool()
    {
        var stream = new ByteArrayOutputStream();
        Serialize(stream);
        foreach (int setting in apdat_.save_!.ints)
            StreamUtil.WriteInt(stream, setting);
        return stream.ToByteArray();
    }

    /// <summary>The school as it stands is stored.</summary>
    public void NoteSave()
    {
        autoSave_ = hasSaveFailed_ = false;
        beforeWindow_ = IsWindowOpen ? PackSchool() : null;
        unsavedTicks_ = 0;
    }

    /// <summary>A save that fails is tried again at the next day's end.</summary>
    private void AutoSave()
    {
        autoSave_ = false;
        if (!TryAutoSave())
            TellFailedSave();
    }

    /// <summary>Says in the bar that saving failed. Whoever leaves now is asked, however young the last save is.</summary>
    public void TellFailedSave()
    {
        hasSaveFailed_ = true;
        AddMessage(1, 0, LT("セーブに失敗しました"));
    }

    private bool TryAutoSave()
    {
        if (isSchoolBroken_)
            return false;
        try
        {
            apdat_.SaveGame(true);
            return true;
        }
        catch (Exception error) when (error is IOException or NotPermitException)
        {
            Log.Error(error);
            return false;
        }
    }

    /// <summary>Saves the running school on the way out; false when that fails. While an event is half over, the last save is the
    /// better one. A school is continued without a tool in hand.</summary>
    private bool TryKeepSchool()
    {
        if (MainMode != PlayMode.Playing || apdat_.save_ is null || IsJustSaved() || !(IsWhole || IsAnswered()))
            return true;
        int mode = PointerMode;
        if (mode == CursorMode.Building)
            PointerMode = CursorMode.Free;
        bool isSaved = TryAutoSave();
        PointerMode = mode;
        return isSaved;
    }

    /// <summary>Whether only the clock has run since the last save, for a few seconds. Saving once more would make a save by hand look
    /// old, and the title warn of going on from it.</summary>
    private bool IsJustSaved() => !autoSave_ && !hasSaveFailed_ && unsavedTicks_ < FewTicks && PointerMode != CursorMode.Building
        && (!IsWindowOpen || (beforeWindow_ is not null && PackSchool().AsSpan().SequenceEqual(beforeWindow_)));

    /// <summary>Whether somebody answers to what the player did in a window, and nothing follows: it is done already.</summary>
    private bool IsAnswered() => beforeWindow_ is not null && ModeForm == WindowId.Conversation && IsFree(KaiwaMoforiForm)
        && KaiwaNextAction == TalkFollowUp.None && KaiwaNextShikin == 0 && KaiwaNextKenkyu == 0;

    /// <summary>Whether no event may be half over: there is no window, or one in which the player looks around and decides.</summary>
    private static bool IsWhole => ModeMenu != 0 || IsFree(ModeForm)
        || (ModeForm == WindowId.Caption && ModeCaption is CaptionId.Saved or CaptionId.ReplaceSave or CaptionId.ReplaceUnsure);

    private static bool IsFree(int window) =>
        window is WindowId.None or WindowId.Build or WindowId.Map or WindowId.Settings or WindowId.Help or WindowId.HighScore
            or WindowId.SchoolInfo or WindowId.Budget or WindowId.SpotDictionary or WindowId.Facility or WindowId.FacilityDetails
            or WindowId.List or WindowId.CareerChange or WindowId.Hiring or WindowId.Classroom or WindowId.SpecialLesson
            or WindowId.Subjects or WindowId.Research
        || (window == WindowId.Person && FormX == 0);
}
