using Engine;
using main;

namespace form;

/// <summary>The first form: shows the logo and a progress bar while a loader thread reads pictures and sounds, and hands over to
/// the title. A failure is shown and ends the game.</summary>
/// <remarks>The loader writes the fields that both threads use; it sets <see cref="state_"/> last.</remarks>
public partial class BootForm : MyFormBase, JRunnable
{
    private const int STATE_BOOT      = 0;
    private const int STATE_DOWNLOAD  = 1;
    private const int STATE_LOAD      = 2;
    private const int STATE_REGIST    = 3;
    private const int STATE_ERROR     = 4;
    private const int STATE_FINISH    = 5;
    private const int STATE_VERSIONUP = 6;
    private const int STATE_CM        = 7;

    private const int UpdatePause = 50;
    private const int DotFrames = 16;

    /// <summary>Captions of the soft keys by state, as numbers.</summary>
    private static readonly int[][] softLabels_ =
        [[0, 0], [0, 0], [0, 0], [0, 0], [0, 0], [0, 0], [0, 0], [0, 0]];

    /// <summary>How far the form has come; printed by error reports.</summary>
    public static int errorFunc_;

    private volatile int state_;
    private int frame_;
    private volatile int loadMax_ = 1;
    private volatile int loadCnt_;
    private volatile string? error_;
    private volatile Exception? e_;
    private volatile JThread? th_;

    /// <summary>The logo.</summary>
    private ResourceManager? resLoad_;

    private int select_ = 1;

    /// <summary>This start made the records.</summary>
    private bool firstBoot_;

    private bool errorShown_;

    public BootForm() : base(AppData.FORMID_BOOT)
    {
    }

    public override string ToString() => "BootForm:" + state_;

    public void ChangeState(int state)
    {
        SetSoftLabel(softLabels_[state][0], softLabels_[state][1]);
        frame_ = 0;
        state_ = state;
    }

    public override bool Init()
    {
        errorFunc_ = 1000;
        base.Init();
        LoadRecords();

        errorFunc_ = 1100;
        GameForm.Rnd = new JRandom(JSystem.CurrentTimeMillis());
        errorFunc_ = 1120;
        GameForm.NewGamePara();
        errorFunc_ = 1130;
        canvas_.SetKeyRepeatInterval(10);
        canvas_.SetKeyDoubleInterval(4);

        errorFunc_ = 1150;
        resLoad_ = new ResourceManager();
        errorFunc_ = 1160;
        resLoad_.Load(Storage.Read(Storage.MEDIA_RESOURCE, false, "load.dat")!, 3);
        errorFunc_ = 1170;
        GameForm.imgMoriv = resLoad_.img[0];
        Graphics.SetAutoTextLayout(true);

        errorFunc_ = 1200;
        ChangeState(STATE_BOOT);
        errorFunc_ = 1300;
        error_ = null;
        th_ = new JThread(this);
        th_.Start();
        errorFunc_ = 1999;
        return true;
    }

    public override bool Update()
    {
        base.Update();
        errorFunc_ = 2000;
        frame_ = (frame_ + 1) % DotFrames;
        if (state_ == STATE_ERROR)
        {
            UpdateError();
            return true;
        }

        if (state_ == STATE_FINISH)
        {
            errorFunc_ = 2400;
            formMan_.ChangeCurrentForm(apdat_.frmTitle_, false);
            return true;
        }

        // The loader asks the main thread for every picture: it gets them while this frame rests.
        app_.Rest(UpdatePause);
        errorFunc_ = 2600;
        return true;
    }

    public override bool Resume() => true;

    public override bool Finish()
    {
        resLoad_?.Dispose();
        resLoad_ = null;
        GameForm.imgMoriv = null!;
        return true;
    }

    public override int GetTouchValue(int type, int index) =>
        KindOf(type) == surface.GameView.VALUE_SELECT ? select_ : base.GetTouchValue(KindOf(type), index);

    public override void SetTouchValue(int type, int value)
    {
        if (KindOf(type) == surface.GameView.VALUE_SELECT)
            select_ = value;
        else
            base.SetTouchValue(KindOf(type), value);
    }

    public override bool OnTouchEvent(TouchEvent e) => true;

    /// <summary>Shows the failure, then ends the game; with "#" held, the support form opens instead.</summary>
    private void UpdateError()
    {
        if (!errorShown_)
        {
            errorShown_ = true;
            if (apdat_.resCom_ is not null)
            {
                Push(dialog_ = SubForm.MakeNotice(error_ ?? ""));
                return;
            }

            Dialog.Ask(Dialog.DIALOG_INFO, LT("ｴﾗｰ"), error_ ?? "");
        }

        formMan_.RemoveAllForms();
        // With the end of the game's own dialog the canvas has forgotten what is held.
        if (canvas_.CheckKeyState(Canvas.KEY_POUND) || Input.IsKeyHeld('#') || Input.IsKeyHeld(KeyCodes.KeypadDivide))
            formMan_.Push(new SpForm(e_));
    }
}
