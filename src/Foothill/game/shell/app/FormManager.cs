using online;

namespace form;

/// <summary>The game's stack of forms. It paces the game: from the end of one frame's updates to that of the next pass at least
/// 47 ms.</summary>
public class FormManager : FormManagerBase
{
    private const int FrameRate = 20, FastRate = 120, SlowRate = 2, FirstRate = 23;

    /// <summary>About once a minute.</summary>
    private const int GcInterval = 1200;

    private const int VibrationOff = 0, VibrationStart = 1, VibrationOn = 2;

    private static FormManager? instance_;

    private long oldTime_ = JSystem.CurrentTimeMillis();
    private long subTime_, fpsTime_;

    /// <summary>Frames asked for, plus one: waiting rounds to whole milliseconds.</summary>
    private int tagFps_ = FirstRate + 1;

    private int frameCount_;
    private int fps_ = 1;
    private int vibeTime_, vibeFlag_;
    private int gcCount_;
    private long beginUpdateTime_, beginDrawTime_;

    public static new FormManager GetInstance() => instance_ ??= new FormManager();

    /// <summary>Lets the next program of this process start anew.</summary>
    internal static void Forget() => instance_ = null;

    public new void SetTargetFps(int fps) => tagFps_ = fps + 1;

    public new int GetTargetFps() => tagFps_ - 1;

    /// <summary>The frames of the last full second, at least 1.</summary>
    public new int GetFps() => fps_;

    /// <summary>This game never does.</summary>
    public new void StartVibrator(int ms)
    {
        vibeTime_ = ms;
        vibeFlag_ = VibrationStart;
    }

    public new void StopVibrator() => vibeFlag_ = VibrationOff;

    protected override void PreUpdate()
    {
        base.PreUpdate();
        beginUpdateTime_ = JSystem.CurrentTimeMillis();
    }

    protected override void PreDraw() => beginDrawTime_ = JSystem.CurrentTimeMillis();

    protected override void Drawn() => PrintForm.drawMSec_ = (int)(JSystem.CurrentTimeMillis() - beginDrawTime_);

    protected override void Updated()
    {
        var canvas = Canvas.GetInstance();
        int rate = Config.DEBUG && Config.DEBUG_SLOW && canvas.CheckKeyState(Canvas.KEY_ASTERISK) ? SlowRate : tagFps_;
        PrintForm.updateMSec_ = (int)(JSystem.CurrentTimeMillis() - beginUpdateTime_);
        bool fast = Config.DEBUG && Config.DEBUG_FAST && canvas.CheckKeyState(Canvas.KEY_4 | Canvas.KEY_5);
        SetTargetFps(fast ? FastRate : FrameRate);

        subTime_ = Math.Max(WaitFor(1000 / rate), 1);
        CountFrame();
        CountVibration();
        if (++gcCount_ >= GcInterval)
        {
            gcCount_ = 0;
            JSystem.Gc();
        }

        base.Updated();
    }

    /// <summary>Asks whether to end the game; the online edition's publisher asks in a way of its own.</summary>
    protected override bool DoTerminationDialog()
    {
        Debug.LogWarning("DoTerminationDialog");
        if (!GameDefines.B_NeedCallSDKQuit)
            return base.DoTerminationDialog() && MayLeave();
        TalkingDataGA.DoSDKCallQuit();
        return false;
    }

    /// <summary>Saves the school, if one is played. Where that fails, the player is asked whether to leave all the same.</summary>
    internal bool MayLeave() => GetDownForm() is not GameForm game || game.MayLeave();

    /// <summary>Waits until the period since the last frame is over, and returns the time that passed. What workers ask of the
    /// main thread goes on meanwhile. A clock that was set back ends the wait.</summary>
    private long WaitFor(int period)
    {
        long elapsed = JSystem.CurrentTimeMillis() - oldTime_;
        while (elapsed >= 0 && elapsed < period)
        {
            IApplication.GetCurrentApp().Rest(period - elapsed);
            elapsed = JSystem.CurrentTimeMillis() - oldTime_;
        }

        oldTime_ = JSystem.CurrentTimeMillis();
        return elapsed < 0 ? period : elapsed;
    }

    private void CountFrame()
    {
        frameCount_++;
        if (oldTime_ - fpsTime_ < 1000)
            return;
        fps_ = frameCount_;
        frameCount_ = 0;
        fpsTime_ = oldTime_;
    }

    private void CountVibration()
    {
        if (vibeFlag_ == VibrationOn)
        {
            vibeTime_ -= (int)subTime_;
            if (vibeTime_ <= 0)
                vibeTime_ = vibeFlag_ = VibrationOff;
        }
        else if (vibeFlag_ == VibrationStart)
        {
            vibeFlag_ = VibrationOn;
        }
    }
}
