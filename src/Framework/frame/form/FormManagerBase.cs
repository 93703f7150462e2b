namespace moriv.vanta.form;

/// <summary>The stack of forms: the top one is updated and receives input, those below are drawn beneath it.
/// Forms are added and removed here only. A form is initialised and finished in a pass of its own, so it never starts
/// or ends in the middle of another form's update.</summary>
public partial class FormManagerBase
{
    /// <summary>Pushed, and not yet initialised.</summary>
    public const int MODE_INIT      = 0;

    /// <summary>Initialised, or drawn since its last update: ready for the next one and for touches.</summary>
    public const int MODE_PREUPDATE = 1;

    /// <summary>Being updated in this frame.</summary>
    public const int MODE_UPDATE    = 2;

    /// <summary>Updated; waits to be drawn.</summary>
    public const int MODE_DRAW      = 3;

    /// <summary>Leaves the stack in the next pass.</summary>
    public const int MODE_FINISH    = 4;

    private static FormManagerBase? instance_;

    /// <summary>Index 0 is the bottom.</summary>
    private readonly Vector<FormBase> formStack_ = new();

    /// <summary>Every form is drawn next time, not only the top and the main windows.</summary>
    private volatile bool drawall_ = true;
    private volatile bool drawskip_;

    /// <summary>The requested soft-key captions show after the next update.</summary>
    private volatile bool softlabel_ = true;

    private FormBase? printForm_;

    /// <summary>The form whose callback is running.</summary>
    private volatile FormBase? currentForm_;

    /// <summary>The player confirmed the end of the program: nothing is pushed any more.</summary>
    private volatile bool termination_;

    private volatile bool pause_;
    private bool surfaceChanged_;

    /// <summary>A life-cycle operation that was not done has been reported.</summary>
    private bool warning_;

    public FormManagerBase() => instance_ = this;

    public static FormManagerBase? GetInstance() => instance_;

    // The stack.

    public int GetFormsNum() => formStack_.Size();

    /// <summary>The form at a place, counted from the bottom.</summary>
    public FormBase GetForm(int index) => formStack_.ElementAt(index);

    public int GetFormIndex(FormBase form) => formStack_.IndexOf(form);

    public FormBase? GetTopForm() => formStack_.IsEmpty() ? null : formStack_.LastElement();

    public FormBase? GetDownForm() => formStack_.IsEmpty() ? null : formStack_.FirstElement();

    /// <summary>The form whose callback is running, else the top form.</summary>
    public FormBase? GetCurrentForm() => currentForm_ ?? GetTopForm();

    public bool CheckUsable(FormBase form) => form.GetProcessMode() != MODE_FINISH;

    public bool Push(FormBase form) => Push(null, form, false);

    public bool Push(FormBase? position, FormBase form) => Push(position, form, false);

    /// <summary>Puts a form above (or below) a living one, else on top (or at the bottom). A form that is on the stack
    /// already moves and keeps its state. Called from a worker, it waits until the main thread has done it.</summary>
    public bool Push(FormBase? position, FormBase form, bool before)
    {
        if (!termination_)
            IApplication.GetCurrentApp().RunOnUiThread(() => Insert(position, form, before), true);
        return true;
    }

    public bool Pop() => Pop(null);

    /// <summary>Ends a form, by default the top one; it leaves in the next pass.</summary>
    public bool Pop(FormBase? form)
    {
        if (!formStack_.IsEmpty())
            IApplication.GetCurrentApp().RunOnUiThread(() => End(form ?? GetTopForm()), true);
        return true;
    }

    public bool MoveToTop(FormBase form)
    {
        formStack_.RemoveElement(form);
        formStack_.AddElement(form);
        return ShowMoved(form);
    }

    public bool MoveToDown(FormBase form)
    {
        formStack_.RemoveElement(form);
        formStack_.InsertElementAt(form, 0);
        return ShowMoved(formStack_.LastElement());
    }

    /// <summary>Ends every form, and with them the program.</summary>
    public bool RemoveAllForms()
    {
        ProcessEvent(new AppEvent(AppEventType.Exit, null));
        for (int i = 0; i < formStack_.Size(); i++)
            formStack_.ElementAt(i).SetProcessMode(MODE_FINISH);
        return true;
    }

    /// <summary>A form outside the stack that is drawn above everything.</summary>
    public void SetPrintForm(FormBase? form)
    {
        printForm_?.Finish();
        printForm_ = form;
        form?.Init();
    }

    // Drawing and updating.

    public void DrawAllForms() => drawall_ = true;

    public void DrawAllForms(bool flush) => DrawAllForms();

    /// <summary>Leaves the picture as it is at the next repaint.</summary>
    public void DrawSkip() => drawskip_ = true;

    public bool IsDrawSkip() => drawskip_;

    /// <summary>The screen's size changed.</summary>
    public void SurfaceChanged() => surfaceChanged_ = true;

    /// <summary>Holds the updates of all forms; they are still drawn.</summary>
    public void SetPause(bool b)
    {
        pause_ = b;
        if (b)
            Deactivate();
    }

    public bool IsPause() => pause_;

    /// <summary>Starts the pacing afresh: the time until the next update was not lost by the game.</summary>
    internal void Deactivate() => endUpdateForm_ = null;

    private void Insert(FormBase? position, FormBase form, bool before)
    {
        if (!formStack_.RemoveElement(form))
            form.SetProcessMode(MODE_INIT);

        int index = position is not null && position.IsAlive() ? formStack_.IndexOf(position) : -1;
        if (before)
            formStack_.InsertElementAt(form, Math.Max(index, 0));
        else
            formStack_.InsertElementAt(form, index < 0 ? formStack_.Size() : index + 1);

        drawall_ = true;
        if (formStack_.Size() == 1 || formStack_.FirstElement().GetProcessMode() == MODE_FINISH)
            ClearSoftLabel();
        formStack_.LastElement().ShowSoftLabel();
        form.formManager_ = this;
    }

    private void End(FormBase? form)
    {
        form?.SetProcessMode(MODE_FINISH);
        drawall_ = true;
        if (formStack_.Size() < 2)
            return;

        for (int i = formStack_.Size() - 1; i >= 0; i--)
        {
            FormBase next = formStack_.ElementAt(i);
            if (!CheckUsable(next))
                continue;

            next.ShowSoftLabel();
            if (next.GetProcessMode() == MODE_DRAW)
                next.SetProcessMode(MODE_PREUPDATE);
            return;
        }
    }

    private bool ShowMoved(FormBase top)
    {
        top.ShowSoftLabel();
        drawall_ = true;
        softlabel_ = false;
        return true;
    }

    private static void ClearSoftLabel() => Canvas.GetInstance().SetSoftLabel("", "", null, null);

    /// <summary>Tells the developer once that an operation was not done, in case it never will be.</summary>
    private void WarnNotDone(FormBase form, string operation)
    {
        if (warning_)
            return;

        warning_ = true;
        MorivPlugin.ShowToast($"{form} の {operation}() で false が返されました。", 0);
    }
}
