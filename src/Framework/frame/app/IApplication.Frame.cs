using System.Globalization;
using System.Linq;
using System.Text;
using Engine;

namespace moriv.vanta.ui;

/// <content>What the machine calls, in the order of a frame: the update, the work after it, the stamp before the drawing, then
/// one call for each pointer event and one to draw.</content>
public abstract partial class IApplication
{
    private const int FixedStepMilliseconds = 1000;
    private const int MetricsInterval = 1000;

    /// <summary>A browser that was opened in the last frame gets this many frames to take the address over.</summary>
    private const int BrowserQuitDelay = 3;

    private int totalFrames_;
    private int delayQuitFrames_;
    private bool rendering_;
    private long renderBeginTime_;
    private long renderTime_;
    private long updateTime_;
    private long lastUpdateDisplayMetrics_;

    /// <summary>Frames since the start.</summary>
    public int GetTotalFrames() => totalFrames_;

    /// <summary>Milliseconds from the start of the last drawing to its end.</summary>
    public long GetRenderTime() => renderTime_;

    /// <summary>Milliseconds of the last update.</summary>
    public long GetUpdateTime() => updateTime_;

    /// <summary>Whether the game is being drawn, or a picture of its own.</summary>
    public bool IsRendering() => rendering_ || Offscreen.IsRendering();

    protected sealed override void HostCreated() => Guard(Create);

    protected sealed override void HostStarted() => Guard(Start);

    protected sealed override void HostUpdate()
    {
        if (delayQuitFrames_ > 0)
        {
            if (delayQuitFrames_ == 1)
                Host.RequestQuit();
            else
                delayQuitFrames_--;
            return;
        }

        if (TerminateCheck())
            return;
        if (Config.DEBUG && Input.IsKeyPressed('q'))
            Language.TranslateEnable = !Language.TranslateEnable;
        Image.asyncImageTime_ = 0;
        UpdateResolution();
        totalFrames_++;
        long start = JSystem.CurrentTimeMillis();
        update_ = true;
        RefreshDisplayMetrics(start);
        try
        {
            ExecuteUIMethods();
            ExecuteUpdateMethods();
            OnUpdate();
        }
        catch (Exception e)
        {
            Error(e);
        }

        update_ = false;
        updateTime_ = JSystem.CurrentTimeMillis() - start;
        TerminateCheck();
    }

    protected sealed override void HostLateUpdate()
    {
        if (TerminateCheck())
            return;
        UpdateResolution();
        ExecuteUIMethods();
        TerminateCheck();
    }

    protected sealed override void HostBeforeCameras() => renderBeginTime_ = JSystem.CurrentTimeMillis();

    protected sealed override void HostGui(GuiEvent kind)
    {
        if (Host.Modal is not null)
        {
            RepaintUnderDialog();
            return;
        }

        if (TerminateCheck())
            return;
        UpdateResolution();
        if (IsResolutionSettling())
            return;
        rendering_ = true;
        try
        {
            ExecuteUIMethods();
            if (kind != GuiEvent.Repaint)
                Canvas.GetInstance().OnInputUpdate();
            else if (!termination_)
                Repaint();
        }
        finally
        {
            rendering_ = false;
        }

        if (kind != GuiEvent.Repaint)
            return;
        renderTime_ = JSystem.CurrentTimeMillis() - renderBeginTime_;
        if (Log.IsLoggingDrawCall)
            Log.Println(DescribeDrawCalls(Log.EndLogDrawCall()));
    }

    protected sealed override void HostPaused(bool paused)
    {
        if (paused)
            Pause();
        else
            Resume();
    }

    protected sealed override void HostFocused(bool focused)
    {
        isFocus_ = focused;
        if (focused)
        {
            OnRestart();
            visible_ = true;
            return;
        }

        visible_ = false;
        Deactivate();
        OnStop();
        SoundPlayer.GetInstance().Suspend();
    }

    protected sealed override void HostQuitting()
    {
        try
        {
            NotifyManager.GetInstance()?.DoNotify();
            MorivPlugin.SetNotificationBackground(true);
            FormManagerBase.ProcessEvent(AppEventType.Exit, null);
            OnDestroy();
            MorivPlugin.Finish();
        }
        finally
        {
            RefuseTasks();
        }
    }

    private void Start()
    {
        LeaveFullscreen();
        Host.FixedStep = FixedStepMilliseconds;
        if (!float.IsNaN(resolutionScaleMax_))
            SetResolutionScaleRatio(resolutionScaleMax_);
        OnStart();
        Host.KeepAwake();
        visible_ = true;
    }

    private void Pause()
    {
        NotifyManager.GetInstance()?.DoNotify();
        MorivPlugin.SetNotificationBackground(true);
        FormManagerBase.ProcessEvent(AppEventType.Hidden, null);
        TellForms(static form => form.Suspend());
        Deactivate();
        OnSuspend();
    }

    private void Resume()
    {
        NotifyManager.GetInstance()?.DoCancel();
        MorivPlugin.SetNotificationBackground(false);
        FormManagerBase.ProcessEvent(AppEventType.Resume, null);
        AnalyticsTracker.DispatchPageView();
        TellForms(static form => form.Resume());
        OnResume();
        StartAsyncConnectThread();
        ClockTime.UpdateServerTime();
    }

    /// <summary>Tells every form from the top down; the failure of one doesn't keep the others from hearing it.</summary>
    private void TellForms(Action<FormBase> tell)
    {
        FormManagerBase? forms = GetFormManager();
        for (int i = (forms?.GetFormsNum() ?? 0) - 1; i >= 0; i--)
        {
            try
            {
                tell(forms!.GetForm(i));
            }
            catch (Exception e)
            {
                Log.Error(e);
            }
        }
    }

    private void Repaint()
    {
        Graphics.InitGUIGroup();
        try
        {
            OnDraw();
        }
        catch (Exception e)
        {
            if (!termination_)
            {
                Error(e);
                GetFormManager()?.RemoveAllForms();
            }
        }
        finally
        {
            Graphics.EndGUIGroup();
        }
    }

    /// <summary>Only draws: whoever has opened the dialog is in the middle of something. A drawing that did so is not begun
    /// again.</summary>
    private void RepaintUnderDialog()
    {
        if (rendering_)
            return;
        UpdateResolution();
        GetFormManager()?.DrawAllForms();
        rendering_ = true;
        try
        {
            Repaint();
        }
        finally
        {
            rendering_ = false;
        }
    }

    /// <summary>Quits once no form is left; true when the program is ending.</summary>
    private bool TerminateCheck()
    {
        if (GetFormManager() is { } forms && forms.GetFormsNum() > 0 || delayQuitFrames_ > 0)
            return false;
        Terminate();
        if (totalFrames_ == Canvas.lastOpenBrowserFrame_)
            delayQuitFrames_ = BrowserQuitDelay;
        else
            Host.RequestQuit();
        return true;
    }

    /// <summary>Once a second, but never under an open text box: its layout would jump.</summary>
    private void RefreshDisplayMetrics(long now)
    {
        if (now - lastUpdateDisplayMetrics_ <= MetricsInterval || FepPanel.Current is not null)
            return;
        DisplayMetrics.Update();
        lastUpdateDisplayMetrics_ = now;
    }

    private void Guard(Action step)
    {
        try
        {
            step();
        }
        catch (Exception e)
        {
            Error(e);
        }
    }

    /// <summary>The sum of a drawing's calls, then a line for each thing that was drawn.</summary>
    internal static string DescribeDrawCalls(Dictionary<string, int> counts)
    {
        var text = new StringBuilder($"========== DrawCallLog ==========\ncalls [{counts.Values.Sum()}]");
        foreach ((string name, int count) in counts.OrderBy(entry => entry.Key, StringComparer.Ordinal))
            text.Append(CultureInfo.InvariantCulture, $"\n[{count,2}] {name}");
        return text.ToString();
    }
}
