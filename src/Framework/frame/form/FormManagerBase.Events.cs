namespace moriv.vanta.form;

/// <content>Application events, the back key and the question whether to end the program.</content>
public partial class FormManagerBase
{
    private bool notifiedExitEvent_;
    private volatile bool showTerminationDialog_;

    internal static void ProcessEvent(AppEventType type, object[]? args) =>
        IApplication.GetCurrentApp()?.GetFormManager()?.ProcessEvent(new AppEvent(type, args));

    /// <summary>Offers an event to the living forms from the top down until one consumes it. The end of the program is
    /// told once.</summary>
    internal void ProcessEvent(AppEvent evt)
    {
        if (evt.Type == AppEventType.Exit)
        {
            if (notifiedExitEvent_)
                return;
            notifiedExitEvent_ = true;
        }

        for (int i = formStack_.Size() - 1; i >= 0; i--)
        {
            FormBase form = formStack_.ElementAt(i);
            if (form.IsAlive() && form.ProcessEvent(evt))
                return;
        }
    }

    /// <summary>Offers the back key to the living forms from the top down; false when none wants it.</summary>
    internal bool ProcessBackKey()
    {
        for (int i = formStack_.Size() - 1; i >= 0; i--)
        {
            FormBase form = formStack_.ElementAt(i);
            if (form.IsAlive() && form.ProcessBackKey())
                return true;
        }

        return false;
    }

    /// <summary>Asks whether to end the program, at the next update.</summary>
    public void ShowTerminationDialog()
    {
        showTerminationDialog_ = true;
        Deactivate();
    }

    public bool CheckShowTerminationDialog() => showTerminationDialog_;

    /// <summary>Asks whether to end the program.</summary>
    protected virtual bool DoTerminationDialog() =>
        Dialog.Ask(Dialog.DIALOG_YESNO, "確認", "ゲームを終了します") == Dialog.BUTTON_YES;

    /// <summary>Asks for a call of the top form's <c>Resume</c>; input from before does not count any more.</summary>
    public virtual void Resume()
    {
        resume_ = true;
        Canvas.GetInstance().GetSurfaceManager()?.ClearTouchComponent();
        Canvas.GetInstance().ClearKeyBuffer();
    }
}
