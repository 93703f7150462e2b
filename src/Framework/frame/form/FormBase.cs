namespace moriv.vanta.form;

/// <summary>A screen of the program. The form manager alone starts, updates, draws and ends it.
/// A life-cycle operation answers whether it is done; one that is not is called again.</summary>
public class FormBase(int id) : TouchValueAccessor
{
    /// <summary>Stands for the manager's own rate.</summary>
    private const int ManagerRate = -1;

    private readonly int id_ = id;
    private string? leftSoftLabel_ = "";
    private string? rightSoftLabel_ = "";
    private string? softLabel3_;
    private string? softLabel4_;
    private volatile int formProcMode_;

    /// <summary>The <see cref="Screen"/> of all talks and scenes. A press only hurries them on, and who presses through several
    /// loses none.</summary>
    public static readonly object Talk = new();

    /// <summary>Set from the first push on.</summary>
    internal FormManagerBase? formManager_;

    /// <summary>In how many update passes in a row this form was on top.</summary>
    internal int continuousUpdate_;

    internal int frameRate_ = ManagerRate;
    internal int updateFrameRate_ = ManagerRate;

    /// <summary>Whether extra updates make up for a slow frame.</summary>
    internal bool frameSkip_;

    // What a form does.

    /// <summary>Whether the wheel pinches while this form is on top.</summary>
    public virtual bool TakesWheel => true;

    /// <summary>Changes whenever other things come to lie under the pointer than those that the player aimed at.</summary>
    public virtual object Screen => this;

    /// <summary>Whether the select key does here, without asking, what the player has to read about first.</summary>
    public virtual bool ActsAtOnce => false;

    /// <summary>Prepares the form; false asks for another call in the next pass.</summary>
    public virtual bool Init() => true;

    public virtual void Draw(Graphics g)
    {
    }

    /// <summary>One step of the top form; false asks for another call within the same frame.</summary>
    public virtual bool Update() => true;

    /// <summary>The program is shown again; false asks for another call in the next pass.</summary>
    public virtual bool Resume() => true;

    public virtual int GetTouchValue(int type, int index) => 0;

    public virtual void SetTouchValue(int type, int value)
    {
    }

    /// <summary>The program is hidden.</summary>
    public virtual void Suspend()
    {
    }

    /// <summary>Releases what the form holds; false asks for another call in the next pass.</summary>
    public virtual bool Finish() => true;

    /// <summary>Whether the form fills the screen. Below the top only such forms are drawn in every frame.</summary>
    public virtual bool CheckMainWindow() => true;

    /// <summary>Offers an application event; true consumes it.</summary>
    public virtual bool ProcessEvent(AppEvent evt) => false;

    /// <summary>Offers the back key; true consumes it.</summary>
    public virtual bool ProcessBackKey() => !CheckMainWindow();

    // Soft keys.

    /// <summary>Captions of the four soft keys; they show from the end of this update on.</summary>
    public void SetSoftLabel(string? left, string? right, string? soft3, string? soft4)
    {
        if (!CheckUsable())
            return;

        leftSoftLabel_ = left;
        rightSoftLabel_ = right;
        softLabel3_ = soft3;
        softLabel4_ = soft4;
        ShowSoftLabel();
    }

    public string? GetLeftSoftLabel() => leftSoftLabel_;

    public string? GetRightSoftLabel() => rightSoftLabel_;

    public string? GetSoftLabel3() => softLabel3_;

    public string? GetSoftLabel4() => softLabel4_;

    /// <summary>Asks the canvas for this form's captions.</summary>
    internal void ShowSoftLabel() =>
        Canvas.GetInstance().SetSoftLabel(leftSoftLabel_, rightSoftLabel_, softLabel3_, softLabel4_);

    // Place on the stack.

    /// <summary>Puts a form directly above this one.</summary>
    public bool Push(FormBase form)
    {
        formManager_?.Push(this, form, false);
        return true;
    }

    /// <summary>Ends this form.</summary>
    public bool Pop()
    {
        formManager_?.Pop(this);
        return true;
    }

    public bool CheckUsable() => formManager_ is not null && formProcMode_ != FormManagerBase.MODE_FINISH;

    public int GetId() => id_;

    public int GetProcessMode() => formProcMode_;

    public void SetProcessMode(int mode) => formProcMode_ = mode;

    /// <summary>Initialised and not yet to be finished.</summary>
    public bool IsAlive() =>
        formProcMode_ is FormManagerBase.MODE_PREUPDATE or FormManagerBase.MODE_UPDATE or FormManagerBase.MODE_DRAW;

    // Rates.

    /// <summary>Frames and updates a second while this form is on top; -1 for the manager's rate.</summary>
    public void SetFrameRate(int frameRate, int updateFrameRate, bool frameSkip)
    {
        frameRate_ = frameRate;
        updateFrameRate_ = updateFrameRate == ManagerRate ? frameRate : updateFrameRate;
        frameSkip_ = frameSkip;
    }

    public void SetFrameRate(bool frameSkip) => frameSkip_ = frameSkip;
}
