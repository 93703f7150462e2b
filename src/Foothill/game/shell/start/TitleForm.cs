using main;
using online;
using surface;

namespace form;

/// <summary>The title screen: the moving picture, the menu, and the save slots from which a school is continued, started or
/// deleted. There is one for the whole run, and every visit begins with Init.</summary>
public partial class TitleForm : MyFormBase
{
    private const int STATE_MENU     = 0;
    private const int STATE_SAVESLOT = 2;

    /// <summary>Updates without a key or a move of the mouse after which the menu makes room for the picture.</summary>
    private const int MenuTime = 260;

    /// <summary>The cursor's row on the language button, after those of the menu.</summary>
    private static int LanguageRow => MenuCaptions.Length;

    /// <summary>The save slot under the cursor, 0 or 1; a new school starts in it.</summary>
    public static int selectSave_;

    /// <summary>The store's page of the makers' club application.</summary>
    public static readonly string CM_URL_MORIVCLUB2 =
        Settings.Current.Services.StoreUrl + MorivClub.PACKAGE_NAME;

    /// <summary>Captions of the soft keys by state, as numbers.</summary>
    private static readonly int[][] softLabels_ =
    [
        [AppData.SOFT_SITE, AppData.SOFT_SYURYOU],
        [AppData.SOFT_NONE, AppData.SOFT_MODORU],
        [AppData.SOFT_NONE, AppData.SOFT_MODORU],
    ];

    /// <summary>How far the running step has come; printed by error reports.</summary>
    public static int errorFunc_;

    /// <summary>While this sound plays, the title's music waits.</summary>
    private readonly int TBGM = AppData.RESSOUND_SND_BGM01;

    private ResourceManager? resTitle_;
    private int state_;

    /// <summary>The row of the slot under the cursor: 0 the automatic save, 1 the save by hand.</summary>
    private int selectSaveType_;

    /// <summary>The rows that the cursor goes through: the menu's own, and the language button where there is one.</summary>
    private int menuMax_;

    /// <summary>Where the mouse was at the last update.</summary>
    private System.Numerics.Vector2 mouse_;

    /// <summary>The banner was tapped.</summary>
    private bool cm_;

    /// <summary>What the language button calls, kept so that drawing it makes nothing.</summary>
    private readonly Action exitGame_;

    private static bool HasLanguageButton => !GameDefines.NoLanguageFrom && Language.IsLanguageSwitch();

    public TitleForm() : base(AppData.FORMID_TITLE) => exitGame_ = exitGame;

    public override string ToString() => "TitleForm:" + state_;

    public override object Screen => (this, state_);

    public void ChangeState(int state)
    {
        if (state < softLabels_.Length)
            SetSoftLabel(softLabels_[state][0], softLabels_[state][1]);
        state_ = state;
        GameForm.StatusY = 0;
        GameForm.TitleMenuTime = 0;
    }

    public override bool Init()
    {
        errorFunc_ = 1000;
        base.Init();
        canvas_.SetBackground(Graphics.WHITE);
        canvas_.DecideKeyState();

        errorFunc_ = 1100;
        resTitle_ = new ResourceManager();
        errorFunc_ = 1200;
        resTitle_.Load(Storage.Read(Storage.MEDIA_RESOURCE, false, "title.dat")!, 3);
        errorFunc_ = 1210;
        GameForm.imgEvent[0] = resTitle_.img[0];
        errorFunc_ = 1220;
        GameForm.imgEvent[1] = resTitle_.img[1];
        errorFunc_ = 1230;
        GameForm.imgEvent[3] = resTitle_.img[2];

        errorFunc_ = 1240;
        ChangeState(STATE_MENU);
        GameForm.MainMode = PlayMode.Title;
        errorFunc_ = 1300;
        selectSave_ = SlotHistory.LastSlot;
        PointAtLastSave();
        errorFunc_ = 1400;
        ApplyLevel(SoundPlayer.TYPE_BGM, apdat_.sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL]);
        ApplyLevel(SoundPlayer.TYPE_SE, apdat_.sysSave_.ints[AppData.SYSSAVEI_SE_LEVEL]);
        menuMax_ = MenuCaptions.Length + (HasLanguageButton ? 1 : 0);
        errorFunc_ = 1500;
        return true;
    }

    public override bool Update()
    {
        base.Update();
        errorFunc_ = 4000;
        if (cm_)
        {
            cm_ = false;
            apdat_.cmBanner_?.Send();
            return true;
        }

        errorFunc_ = 4100;
        if (apdat_.resSound_!.sound[TBGM].GetState() != SoundBase.PLAYING)
            apdat_.PlayBgm(Music.Title);
        errorFunc_ = 4200;
        MoveScene();
        if (TellStartNotice())
            return true;

        errorFunc_ = 4500;
        bool goesOn = state_ == STATE_SAVESLOT ? UpdateSlots() : UpdateMenu();
        errorFunc_ = 4700;
        if (goesOn && GameForm.ModeForm != 0)
            OpenWindowHost();
        errorFunc_ = 4800;
        return true;
    }

    public override bool Resume() => true;

    public override bool Finish()
    {
        resTitle_?.Dispose();
        resTitle_ = null;
        GamePad.versionVisible_ = false;
        return true;
    }

    public override int GetTouchValue(int type, int index) => KindOf(type) switch
    {
        GameView.VALUE_SELECT when state_ == STATE_SAVESLOT => selectSaveType_,
        GameView.VALUE_SELMENU => GameForm.StatusY,
        GameView.VALUE_CM1 => cm_ ? 1 : 0,
        _ => base.GetTouchValue(type, index),
    };

    public override void SetTouchValue(int type, int value)
    {
        switch (KindOf(type))
        {
            case GameView.VALUE_SELECT when state_ == STATE_SAVESLOT:
                selectSaveType_ = value;
                break;
            case GameView.VALUE_SELMENU:
                GameForm.StatusY = value;
                break;
            case GameView.VALUE_CM1:
                cm_ = value != 0;
                break;
            default:
                base.SetTouchValue(type, value);
                break;
        }
    }

    /// <summary>The language button takes its own touches.</summary>
    public override bool OnTouchEvent(TouchEvent e) => LanguageForm.OnTouchEvent(e);

    /// <summary>Asks the player to start the game anew: what it has built of its texts is in the old language.</summary>
    public void exitGame()
    {
        if (GameDefines.B_NeedCallSDKQuit)
            TalkingDataGA.DoSDKCallQuit();
        else
            Push(LT("ゲームを終了します。\nもう一度起動してください。"), "");
    }

    /// <summary>Says once what the start could not keep.</summary>
    private bool TellStartNotice()
    {
        if (apdat_.startNotice_ is not { } notice)
            return false;
        apdat_.startNotice_ = null;
        return Push(SubForm.MakeNotice(LT(notice)));
    }

    /// <summary>One step of the main menu; false ends the update.</summary>
    private bool UpdateMenu()
    {
        if (mouse_ != Engine.Input.Mouse)
        {
            mouse_ = Engine.Input.Mouse;
            GameForm.TitleMenuTime = 0;
        }

        if (GameForm.TitleMenuTime < MenuTime && GameForm.ModeForm == 0)
            ChooseFromMenu();

        if (apdat_.IsPushSoftLabel(AppData.SOFT_SYURYOU))
        {
            AskForExit();
            return false;
        }

        if (dialog_ is { } dialog)
        {
            dialog_ = null;
            if (dialog.value1_ == 0 && dialog.result_ == 0)
            {
                formMan_.RemoveAllForms();
                return false;
            }
        }

        if (canvas_.CheckKeyPulse(Canvas.KEY_SOFT1) && GameDefines.isOpenSite)
            Canvas.OpenBrowser(GameDefines.URL_SITE);
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP | Canvas.KEY_DOWN) || canvas_.CheckKeyState(Canvas.KEY_SELECT))
            GameForm.TitleMenuTime = 0;
        GameForm.StatusY = GameForm.StatusY < 0 ? menuMax_ - 1 : GameForm.StatusY >= menuMax_ ? 0 : GameForm.StatusY;
        return true;
    }

    private void ChooseFromMenu()
    {
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            GameForm.StatusY--;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            GameForm.StatusY++;
        if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            return;

        if (GameForm.StatusY == 0)
        {
            ChangeState(STATE_SAVESLOT);
            PointAtLastSave();
        }
        else if (GameForm.StatusY == 1)
        {
            HighScoreWindow.Open();
            GameForm.StatusY = 0;
        }
        else if (GameForm.StatusY == LanguageRow)
        {
            Push(new LanguageForm());
        }
    }

    private void AskForExit()
    {
        if (GameDefines.B_NeedCallSDKQuit)
        {
            TalkingDataGA.DoSDKCallQuit();
            return;
        }

        dialog_ = SubForm.MakeDialog(LT("ゲームを終了します"), LT("はい\tいいえ"));
        dialog_.value1_ = 0;
        formMan_.Push(dialog_);
    }

    /// <summary>Shows the window that <see cref="GameForm.ModeForm"/> names over the title.</summary>
    private void OpenWindowHost()
    {
        GameForm.SoftLabelTemp1 = GameForm.SoftLabelTemp2 = " ";
        Log.Info("フォーム変更");
        Push(new SubForm(SubForm.TYPE_DEFAULT));
    }
}
