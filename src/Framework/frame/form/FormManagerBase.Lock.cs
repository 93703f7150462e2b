namespace moriv.vanta.form;

/// <content>How a worker that saves the game meets the main loop: it waits for the end of an update, or holds the next
/// one for as long as it copies.</content>
public partial class FormManagerBase
{
    private readonly object lockUpdateLock_ = new();
    private int lockUpdateCount_;
    private volatile bool lockUpdate_;

    /// <summary>Since when the main loop waits for the lock; 0 while it does not.</summary>
    private long lockUpdateTime_;
    private long updateStartTime_;

    /// <summary>A worker waits for the end of the running update.</summary>
    private volatile bool waitLateUpdate_;

    /// <summary>When the current update pass started; differs from pass to pass.</summary>
    internal long GetUpdateStartTime() => updateStartTime_;

    /// <summary>Holds the next update until every lock is released.</summary>
    internal void LockUpdate()
    {
        lock (lockUpdateLock_)
        {
            if (!lockUpdate_)
                lockUpdateTime_ = 0;
            lockUpdate_ = true;
            lockUpdateCount_++;
        }
    }

    /// <summary>Releases one lock. The last one answers for how many ms the main loop has waited.</summary>
    internal long UnlockUpdate()
    {
        lock (lockUpdateLock_)
        {
            if (--lockUpdateCount_ > 0)
                return 0;

            lockUpdateCount_ = 0;
            lockUpdate_ = false;
            return lockUpdateTime_ == 0 ? 0 : JSystem.CurrentTimeMillis() - lockUpdateTime_;
        }
    }

    /// <summary>Waits for the end of the frame's updates; false when the main thread itself waits for something.</summary>
    internal bool WaitLateUpdate()
    {
        var app = IApplication.GetCurrentApp();
        if (app.CheckUiThread())
            return true;

        waitLateUpdate_ = true;
        while (waitLateUpdate_)
        {
            if (app.IsWaiting())
            {
                waitLateUpdate_ = false;
                return false;
            }

            JThread.Sleep(1);
        }

        return true;
    }

    /// <summary>Stands still for the worker that copies; what it asks of the main thread meanwhile, such as the date, is
    /// answered, or both would wait for ever.</summary>
    private void WaitForUnlock()
    {
        while (lockUpdate_)
        {
            if (lockUpdateTime_ == 0)
                lockUpdateTime_ = JSystem.CurrentTimeMillis();
            IApplication.GetCurrentApp().Rest(1);
        }
    }
}
