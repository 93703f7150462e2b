using surface;

namespace form;

/// <summary>The tick, the unit of the game's time. The order of its steps is part of the rules: they share one source of
/// random numbers, and later steps read what earlier ones wrote.</summary>
public partial class GameForm
{
    /// <summary>A window or the menu bar is open.</summary>
    public static bool IsWindowOpen => ModeForm != WindowId.None || ModeMenu != 0;

    /// <summary>The campus is in play and nothing lies over it.</summary>
    public static bool IsScreenFree => MainMode == PlayMode.Playing && !IsWindowOpen;

    /// <summary>The player only watches: nothing is being typed or built.</summary>
    public static bool IsWatching => IsScreenFree && PanelMode == 0 && PointerMode is CursorMode.Free or CursorMode.Following;

    /// <summary>Notes how far the tick has come, for the report of a failure.</summary>
    public static void Progress(int debugCode, int errorFunc) => (DebugCode, errorFunc_) = (debugCode, errorFunc);

    /// <summary>One tick with its music and soft keys. A step that fails ends the tick, and the game goes on.</summary>
    /// <param name="frameCount">Which tick of the frame this is, from 0.</param>
    public bool _update(int frameCount)
    {
        VIEW_W = SurfaceManager.view_.GetGameWidth();
        VIEW_H = SurfaceManager.view_.GetGameHeight();
        apdat_.PlayBgm(SoundBGM);
        frame_ = Next(frame_);
        try
        {
            MainProcess(frameCount);
        }
        catch (Exception error)
        {
            isSchoolBroken_ = true;
            Log.Error($"GameForm_update {errorFunc_} {DebugCode}\n{error}");
        }

        SoftKeyChange();
        SetSoftLabel(SoftLabelTemp1, SoftLabelTemp2, null, null);
        canvas_.UpdateSoftLabel();
        return true;
    }

    /// <summary>The steps of one tick. Keys are read in the first tick of a frame only.</summary>
    public void MainProcess(int frameCount)
    {
        GameStart = GameInstall = 1;
        Timers.CountDown();
        if (IsScreenFree)
            Timers.RunBalloons();
        if (IsWatching)
            Timers.RunTimeBar();

        DebugCode = 10002;
        if (frameCount == 0)
            RunKey();
        errorFunc_ = 21000;
        CursorTracking.Glide(view_);
        Progress(10004, 21100);
        if (!IsWindowOpen)
            CursorTracking.Track();

        // Asked once: what these steps queue stops the clock from the next tick on.
        if (IsWatching && EventMax == 0)
            RunSchool();

        Progress(10, 23500);
        DoEvent();
        Progress(11, 24000);
        Timers.CapResearchPoints();
    }

    /// <summary>What happens only while the school's clock runs.</summary>
    private void RunSchool()
    {
        unsavedTicks_++;
        Progress(10006, 21300);
        if (SchoolDay.Step())
            autoSave_ = true;

        DebugCode = 101;
        YearEnd.OpenFastSpeed();
        Transfers.Step();

        Progress(102, 22000);
        MonthlyMoney.Step();
        SchoolCalendar.RunSchoolEvents();

        DebugCode = 103;
        DailyNews.Step();

        Progress(105, 22500);
        SchoolCalendar.Step();

        Progress(109, 22800);
        HumanMove();
        Progress(70, 22900);
        Gatherings.Step();

        Progress(8, 23000);
        Construction.Step();
        DebugCode = 800;
        Construction.SearchCombinations();
        isSchoolBroken_ = false;
    }
}
