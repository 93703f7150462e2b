namespace moriv.vanta.form;

/// <content>How many updates a frame gets, the measured frame rate and the vibration. Waiting for the next frame is left
/// to the machine's frame-rate target.</content>
public partial class FormManagerBase
{
    private const int FormChangeFps = 120;
    private const int ManagerRate = -1;
    private const int VibrationOff = 0;
    private const int VibrationStart = 1;
    private const int VibrationOn = 2;

    /// <summary>Part of an update that was due but not run, in updates x frames a second.</summary>
    private int frameRateBuf_;

    private long oldTime_, fpsTime_;
    private int tagFps_;
    private int fps_, frameCount_;
    private int vibeTime_, vibeFlag_;
    private bool frameSkipped_;

    public void SetTargetFps(int fps) => tagFps_ = fps;

    public int GetTargetFps()
    {
        if (IsFormChanging())
            return FormChangeFps;

        int rate = GetTopForm()?.frameRate_ ?? ManagerRate;
        return rate == ManagerRate ? tagFps_ : rate;
    }

    /// <summary>The frames of the last full second.</summary>
    public int GetFps() => fps_;

    /// <summary>Whether the running update only makes up for a slow frame.</summary>
    public bool IsFrameSkipped() => frameSkipped_;

    public void StartVibrator(int ms)
    {
        vibeTime_ = ms;
        vibeFlag_ = VibrationStart;
    }

    public void StopVibrator() => vibeFlag_ = VibrationOff;

    private static bool IsSlowMotion() =>
        Config.DEBUG && Config.DEBUG_SLOW && Canvas.GetInstance().CheckKeyState(Canvas.KEY_ASTERISK);

    private int GetUpdateCount(FormBase top)
    {
        if (top != endUpdateForm_)
            frameRateBuf_ = 0;

        int frameRate = GetTargetFps();
        if (frameRate == 0)
            return 1;

        int count = 1;
        int updateRate = top.updateFrameRate_;
        if (updateRate != ManagerRate)
        {
            frameRateBuf_ += updateRate;
            count = Math.Max(frameRateBuf_ / frameRate, 1);
            frameRateBuf_ %= frameRate;
        }

        return top == endUpdateForm_ && top.frameSkip_ ? Math.Max(count, GetLateUpdates(updateRate, frameRate)) : count;
    }

    /// <summary>The updates that were due since the last frame; none after a long pause, which was not the game's.</summary>
    private int GetLateUpdates(int updateRate, int frameRate)
    {
        long elapsed = JSystem.CurrentTimeMillis() - endUpdateTime_;
        if (elapsed >= 1000)
            return 0;

        int rate = updateRate == ManagerRate ? frameRate : updateRate;
        return (int)(Math.Min(elapsed, 2000 / frameRate) / (1000f / rate) + 0.1f);
    }

    private void OnUpdated()
    {
        if (softlabel_)
            Canvas.GetInstance().UpdateSoftLabel();
        softlabel_ = true;
        Canvas.BackLight(true);
        if (tagFps_ > 0)
            CountFrame();
        Updated();
    }

    private void CountFrame()
    {
        long now = JSystem.CurrentTimeMillis();
        long elapsed = now - oldTime_;
        oldTime_ = now;
        if (now - fpsTime_ < 1000)
        {
            frameCount_++;
        }
        else
        {
            fps_ = Math.Max(frameCount_, 1);
            frameCount_ = 0;
            fpsTime_ = now;
        }

        Vibrate(elapsed >= 0 ? elapsed : 1000 / (IsSlowMotion() ? 1 : tagFps_));
    }

    private void Vibrate(long elapsed)
    {
        if (vibeFlag_ == VibrationOn)
        {
            vibeTime_ = (int)Math.Max(vibeTime_ - elapsed, 0);
            if (vibeTime_ == 0)
                vibeFlag_ = VibrationOff;
        }
        else if (vibeFlag_ == VibrationStart)
        {
            Canvas.Vibrator(50);
            vibeFlag_ = VibrationOn;
        }
    }
}
