using System.Threading;

namespace moriv.vanta.form;

/// <content>The pass that initialises and finishes forms, also on a worker behind the loading screen, and the change to
/// a single form, also from a worker while the main loop is parked.</content>
public partial class FormManagerBase
{
    /// <summary>Draws the loading screen; the time is in ms since it came up.</summary>
    public delegate void AsyncMethod(Graphics g, long elapsed);

    /// <summary>Per form, whether a game was being played when the form first became the only one.</summary>
    private readonly List<(FormBase Form, bool IsGame)> formIsGame_ = [];

    /// <summary>The next pass runs on a worker.</summary>
    private volatile bool asyncChange_;
    private volatile JThread? asyncThread_;
    private volatile Exception? asyncException_;

    /// <summary>A worker's pass ended: the captions that the loading screen took away come back.</summary>
    private volatile bool asyncEnded_;

    private AsyncMethod? asyncMethod_;
    private long asyncBeginTime_;

    private readonly object parking_ = new();
    private volatile bool requestSynchronize_;
    private bool synchronizing_;

    public bool IsFormChanging() => asyncThread_ is not null || asyncChange_;

    public void SetAsyncMethod(AsyncMethod? method) => asyncMethod_ = method;

    /// <summary>Makes a form the only living one. One on the stack keeps its state, unless it asks itself. With
    /// <paramref name="async"/> the forms start and end on a worker while the loading screen shows.</summary>
    public bool ChangeCurrentForm(FormBase form, bool async)
    {
        if (termination_)
            return true;

        RecallGameState(form);
        if (thread_ is null || JThread.IsCurrentThread(thread_))
        {
            ReplaceForms(form, async);
            return true;
        }

        if (!BeginSynchronize())
            return true;
        try
        {
            ReplaceForms(form, async);
        }
        finally
        {
            EndSynchronize();
        }

        return true;
    }

    private void ReplaceForms(FormBase form, bool async)
    {
        asyncChange_ = async;
        bool isOnStack = formStack_.RemoveElement(form);
        // Asked only now: from outside a callback the top form is not its own reference, and so keeps its state.
        FormBase? reference = GetCurrentForm();
        for (int i = 0; i < formStack_.Size(); i++)
            formStack_.ElementAt(i).SetProcessMode(MODE_FINISH);

        if (!isOnStack || form == reference)
        {
            Insert(null, form, false);
            return;
        }

        formStack_.AddElement(form);
        form.ShowSoftLabel();
    }

    private void RecallGameState(FormBase form)
    {
        var client = MorivBase.GetInstance();
        lock (formIsGame_)
        {
            int index = formIsGame_.FindIndex(entry => entry.Form == form);
            if (index >= 0)
                client.SetGameState(formIsGame_[index].IsGame);
            else
                formIsGame_.Add((form, client.IsGamePlaying()));
        }
    }

    // Starting and ending forms.

    private void ExecuteInitAndFinish()
    {
        if (asyncThread_ is not null)
            return;

        if (asyncEnded_)
        {
            asyncEnded_ = false;
            GetTopForm()?.ShowSoftLabel();
        }

        if (asyncException_ is { } failure)
        {
            asyncException_ = null;
            System.Runtime.ExceptionServices.ExceptionDispatchInfo.Throw(failure);
        }

        if (!asyncChange_)
        {
            FinishForms();
            InitForms();
            return;
        }

        // The worker is known before the flag falls, so a change never looks finished in between.
        asyncBeginTime_ = 0;
        var worker = new JThread(RunAsyncPass);
        asyncThread_ = worker;
        asyncChange_ = false;
        worker.Start();
    }

    private void RunAsyncPass()
    {
        try
        {
            FinishForms();
            InitForms();
        }
        catch (Exception failure)
        {
            asyncException_ = failure;
        }

        asyncEnded_ = true;
        asyncThread_ = null;
    }

    private void StopAsyncThread()
    {
        try
        {
            asyncThread_?.Interrupt();
        }
        catch (Exception failure)
        {
            asyncException_ = failure;
        }

        asyncThread_ = null;
    }

    private void FinishForms()
    {
        bool changed = false;
        for (int i = formStack_.Size() - 1; i >= 0; i--)
        {
            // A form's end may take others off the stack.
            if (i >= formStack_.Size())
                continue;

            FormBase form = formStack_.ElementAt(i);
            if (form.GetProcessMode() != MODE_FINISH)
                continue;

            currentForm_ = form;
            if (!form.Finish())
            {
                WarnNotDone(form, "Finish");
                continue;
            }

            if (form.GetProcessMode() == MODE_FINISH)
                TakeOff(form);
            changed = true;
        }

        EndFormPass(changed);
    }

    /// <summary>The main thread reads the stack while a worker's pass runs, so it takes the form off itself.</summary>
    private void TakeOff(FormBase form) =>
        IApplication.GetCurrentApp().RunOnUiThread(() => formStack_.RemoveElement(form), true);

    private void InitForms()
    {
        bool changed = false;
        for (int i = 0; i < formStack_.Size(); i++)
        {
            FormBase form = formStack_.ElementAt(i);
            if (form.GetProcessMode() != MODE_INIT)
                continue;

            currentForm_ = form;
            if (!form.Init())
            {
                WarnNotDone(form, "Init");
                continue;
            }

            if (form.GetProcessMode() == MODE_INIT)
                form.SetProcessMode(MODE_PREUPDATE);
            changed = true;
        }

        EndFormPass(changed);
    }

    /// <summary>After a form started or ended, touches and keys that were meant for the old screen are dropped.</summary>
    private void EndFormPass(bool changed)
    {
        currentForm_ = null;
        if (changed)
            IApplication.GetCurrentApp().RunOnUiThread(ForgetInput, true);
    }

    private static void ForgetInput()
    {
        var canvas = Canvas.GetInstance();
        Vector<SurfaceBase>? surfaces = canvas.GetSurfaceManager()?.GetSurfaceList();
        for (int i = 0; surfaces is not null && i < surfaces.Size(); i++)
        {
            if (surfaces.ElementAt(i).IsGameSurface())
                surfaces.ElementAt(i).ClearTouchComponent();
        }

        canvas.ClearKeyBuffer();
    }

    // Parking the main loop while a worker edits the stack.

    /// <summary>Waits until the main loop stands still after a frame's updates; false when the program ends instead.</summary>
    private bool BeginSynchronize()
    {
        lock (parking_)
        {
            while (requestSynchronize_)
                Monitor.Wait(parking_);

            requestSynchronize_ = true;
            while (!synchronizing_)
            {
                // The loop does not park any more once the program ends, and nobody would say so.
                if (IApplication.GetCurrentApp().IsTermination())
                {
                    requestSynchronize_ = false;
                    Monitor.PulseAll(parking_);
                    return false;
                }

                Monitor.Wait(parking_, 10);
            }
        }

        return true;
    }

    private void EndSynchronize()
    {
        lock (parking_)
        {
            requestSynchronize_ = synchronizing_ = false;
            Monitor.PulseAll(parking_);
        }
    }

    /// <summary>Stands still for as long as a worker edits the stack.</summary>
    private void ParkForWorker()
    {
        if (!requestSynchronize_)
            return;

        lock (parking_)
        {
            while (requestSynchronize_)
            {
                synchronizing_ = true;
                Monitor.PulseAll(parking_);
                while (synchronizing_)
                    Monitor.Wait(parking_);
            }
        }
    }
}
