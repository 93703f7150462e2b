using main;
using surface;

namespace form;

/// <summary>Base of every form of the game: its life-cycle, message dialogs, soft keys, and the texts, windows and settings
/// that all of them share. A form calls the base operation first and answers for itself.</summary>
public abstract partial class MyFormBase : FormBase
{
    // The game's own objects, there from Init on.
    protected IApplication app_     = null!;
    protected AppData      apdat_   = null!;
    protected Canvas       canvas_  = null!;
    protected FormManager  formMan_ = null!;
    protected GameView     view_    = null!;
    protected GamePad      pad_     = null!;

    /// <summary>Counts the updates of this form.</summary>
    public int update_;

    /// <summary>Counts its drawings; the page arrows move by it.</summary>
    public int draw_;

    /// <summary>The dialog whose answer the form still has to read.</summary>
    public SubForm? dialog_;

    /// <summary>What the form tells the one below it; -1 nothing.</summary>
    public int result_;

    public int loopCounter_;

    protected MyFormBase(int id) : base(id)
    {
    }

    public override bool Init()
    {
        app_ = IApplication.GetCurrentApp();
        apdat_ = AppData.GetInstance();
        canvas_ = Canvas.GetInstance();
        formMan_ = FormManager.GetInstance();
        view_ = SurfaceManager.view_;
        pad_ = SurfaceManager.gpad_;
        result_ = -1;
        // Keys that are held while the form opens are no new presses.
        canvas_.DecideKeyState();
        TouchEffectManager.GetInstance().RemoveSurface(view_);
        return false;
    }

    public override bool Update()
    {
        update_ = Next(update_);
        return false;
    }

    public override void Draw(Graphics g) => draw_ = Next(draw_);

    public override bool Resume() => true;

    public override bool Finish() => false;

    /// <summary>Sees a touch first; false keeps it from the game view's standard handling.</summary>
    public virtual bool OnTouchEvent(TouchEvent e) => true;

    /// <summary>Shows two of the common soft-key captions, by their numbers.</summary>
    public virtual void SetSoftLabel(int left, int right) =>
        SetSoftLabel(AppData.softLabels_[left], AppData.softLabels_[right], null, null);

    /// <summary>Whether this form is on top.</summary>
    public bool Active() => apdat_.IsTopForm(this);

    // Message dialogs. The dialog closes itself; its form reads the answer in its next update and forgets the dialog.

    /// <summary>Says something; there is no answer to wait for.</summary>
    public bool Push(string text) => Push(SubForm.MakeDialog(text));

    /// <summary>Asks something. <paramref name="cmds"/> are the buttons, separated by TAB.</summary>
    public bool Push(string text, string cmds) => Push(dialog_ = SubForm.MakeDialog(text, cmds));

    public bool Push(string text, string cmds, int defaultSelect) =>
        Push(dialog_ = SubForm.MakeDialog(text, cmds, defaultSelect));

    /// <summary>Closes this form with a result for the one below.</summary>
    public bool Pop(int result)
    {
        result_ = result;
        return Pop();
    }

    /// <summary>Counts on without ever reaching the largest number.</summary>
    protected static int Next(int counter) => (counter + 1) % int.MaxValue;
}
