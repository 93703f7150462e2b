namespace moriv.vanta.form;

/// <content>The work of one frame: start and end forms, dispatch touches, update the top form. One pass updates the top
/// form, the next completes the frame; a top form that is not done is updated again in between.</content>
public partial class FormManagerBase
{
    private enum PassResult
    {
        /// <summary>The top form was updated; another pass follows in this frame.</summary>
        Again,

        /// <summary>Nothing is left to update.</summary>
        Done,

        /// <summary>The program is ending.</summary>
        Ending,
    }

    /// <summary>The thread of the update passes, which workers must not edit the stack beside.</summary>
    private volatile JThread? thread_;

    /// <summary>The top form is to be resumed.</summary>
    private volatile bool resume_;

    /// <summary>The service client had its step in this frame.</summary>
    private bool serviceUpdate_;

    /// <summary>The top form of the last completed frame; null when the time since then does not count.</summary>
    private volatile FormBase? endUpdateForm_;
    private long endUpdateTime_;

    /// <summary>Runs the updates of one frame.</summary>
    public bool Execute()
    {
        while (!ExecutePass())
        {
        }

        endUpdateTime_ = JSystem.CurrentTimeMillis();
        FormBase? top = GetTopForm();
        endUpdateForm_ = top?.GetProcessMode() is null or MODE_INIT or MODE_FINISH || IsSlowMotion() ? null : top;
        return true;
    }

    /// <summary>The frame's key state, taken before the top form's first update.</summary>
    protected virtual void PreUpdate() => Canvas.GetInstance().DecideKeyState();

    /// <summary>At the end of each frame's updates.</summary>
    protected virtual void Updated()
    {
    }

    /// <summary>One pass; true when the frame's updates are complete. Whatever happens in it, a save that was asked for
    /// is made afterwards.</summary>
    private bool ExecutePass()
    {
        thread_ = JThread.CurrentThread();
        if (formStack_.IsEmpty())
            return true;

        var client = MorivBase.GetInstance();
        try
        {
            return EndIfTerminated() || !IsVisible() || RunPass(client);
        }
        catch
        {
            // The forms are about to go: what the player did so far must not go with them.
            client.reserveSaveEnable = true;
            throw;
        }
        finally
        {
            MakeReservedSave(client);
        }
    }

    private bool RunPass(MorivBase client)
    {
        SoundPlayer.GetInstance().Resume();
        NotifyManager.GetInstance()?.UpdateValues();
        WaitForUnlock();
        updateStartTime_ = Math.Max(JSystem.CurrentTimeMillis(), updateStartTime_ + 1);

        var recorder = SaveRecorder.GetInstance();
        recorder?.Lock();
        PassResult result = UpdateForms(client);
        if (result == PassResult.Again)
            return false;

        recorder?.Unlock(true);
        if (result == PassResult.Ending)
            return true;

        waitLateUpdate_ = false;
        OnUpdated();
        serviceUpdate_ = false;
        ParkForWorker();
        EndIfTerminated();
        return true;
    }

    private PassResult UpdateForms(MorivBase client)
    {
        ResumeTopForm();
        ExecuteInitAndFinish();
        if (EndIfTerminated() || ConfirmTermination())
            return PassResult.Ending;

        // Touches belong to what the player sees, so they wait until the top form was drawn.
        if (GetTopForm()?.GetProcessMode() is null or MODE_PREUPDATE)
            Canvas.GetInstance().GetSurfaceManager()?.DoEvents();

        ExecuteInitAndFinish();
        if (pause_ || asyncThread_ is not null)
        {
            PreUpdate();
            return PassResult.Done;
        }

        if (!UpdateService(client))
            return PassResult.Again;

        for (int i = formStack_.Size() - 2; i >= 0; i--)
            formStack_.ElementAt(i).continuousUpdate_ = 0;

        if (FepPanel.Current is { } panel && panel.Update())
            ExecuteInitAndFinish();

        return UpdateTopForm();
    }

    private void ResumeTopForm()
    {
        if (!resume_ || GetTopForm() is not { } top)
            return;

        currentForm_ = top;
        try
        {
            if (top.IsAlive() && top.Resume())
                resume_ = false;
            else
                WarnNotDone(top, "Resume");
        }
        finally
        {
            currentForm_ = null;
        }
    }

    /// <summary>The service client's step, once a frame; false when it put another form on top.</summary>
    private bool UpdateService(MorivBase client)
    {
        if (serviceUpdate_)
            return true;

        serviceUpdate_ = true;
        FormBase? top = GetTopForm();
        client.Update();
        return GetTopForm() == top;
    }

    private PassResult UpdateTopForm()
    {
        if (GetTopForm() is not { } top)
            return PassResult.Done;

        if (top.GetProcessMode() == MODE_PREUPDATE)
        {
            PreUpdate();
            top.SetProcessMode(MODE_UPDATE);
        }

        if (top.GetProcessMode() != MODE_UPDATE)
            return PassResult.Done;

        int count = GetUpdateCount(top);
        currentForm_ = top;
        try
        {
            for (int i = 0; i < count && GetTopForm() == top; i++)
            {
                frameSkipped_ = i > 0;
                if (frameSkipped_ && top.GetProcessMode() == MODE_DRAW)
                    top.SetProcessMode(MODE_UPDATE);
                // While the player types, the form below the text box stands still.
                bool done = FepPanel.Current is not null || top.Update();
                if (done && top.GetProcessMode() == MODE_UPDATE)
                    top.SetProcessMode(MODE_DRAW);
            }
        }
        finally
        {
            frameSkipped_ = false;
            currentForm_ = null;
        }

        top.continuousUpdate_++;
        return PassResult.Again;
    }

    // The end of the program.

    /// <summary>A hidden game rests: no updates, no sound.</summary>
    private bool IsVisible()
    {
        if (IApplication.GetCurrentApp().Visibe())
            return true;

        Deactivate();
        SoundPlayer.GetInstance().Suspend();
        IApplication.Sleep(100);
        return false;
    }

    private bool EndIfTerminated()
    {
        if (!IApplication.GetCurrentApp().IsTermination())
            return false;

        StopAsyncThread();
        formStack_.RemoveAllElements();
        return true;
    }

    private bool ConfirmTermination()
    {
        if (!showTerminationDialog_)
            return false;

        showTerminationDialog_ = false;
        if (!DoTerminationDialog())
            return false;

        ProcessEvent(AppEventType.Exit, null);
        termination_ = true;
        return RemoveAllForms();
    }
}
