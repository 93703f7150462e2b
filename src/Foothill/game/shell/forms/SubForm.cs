using main;

namespace form;

/// <summary>The form above another one: it takes keys and touches while the forms below stay visible. It is a message dialog,
/// the save-slot menu, or the host of the in-game windows; <see cref="type_"/> says which.</summary>
public partial class SubForm : MyFormBase, JRunnable
{
    public const int TYPE_TALK        = 0;   // text by pages
    public const int TYPE_DIALOG      = 1;
    public const int TYPE_NO_MYMENU   = 2;   // dialog whose yes opens the makers' site
    public const int TYPE_MAIN_MENU   = 3;
    public const int TYPE_SYSTEM_MENU = 4;
    public const int TYPE_CONFIG      = 5;
    public const int TYPE_MANUAL      = 6;
    public const int TYPE_SAVE        = 7;
    public const int TYPE_WAIT        = 8;
    public const int TYPE_DEFAULT     = 9;   // host of the in-game windows
    public const int TYPE_TEST        = 10;
    public const int TYPE_TEST2       = 11;
    public const int TYPE_SAVE_MENU   = 12;

    /// <summary>Text entries of the new-school window.</summary>
    public const int KEYBOARDINPUT_ID_SCHOOLNAME = 1, KEYBOARDINPUT_ID_CHARANAME = 3;

    /// <summary>Answers to yes or no.</summary>
    private const string BUTTONSTR_HAI_IIE = "はい\tいいえ";

    /// <summary>Asks before another school takes the place of the automatic save.</summary>
    public const string AutosaveIsLost = "このスロットの中断データに\n上書きされます";

    /// <summary>Updates for which no key or click closes what came by itself: it was meant for what lay there before.</summary>
    internal const int ReadingTime = 17;

    /// <summary>How long, in milliseconds, touches stay ignored.</summary>
    private const int TouchInvalidTime = 500;

    /// <summary>The height of view that a window is made for. In a lower one it stands higher, as far as the top bar lets it.
    /// </summary>
    private const int StandardHeight = 252, MostLift = 18;

    /// <summary>By type: captions of the left and the right soft key, as numbers, and how far below the game's top the form
    /// begins.</summary>
    private static readonly int[][] configData =
    [
        [ 0, 0, 13],
        [ 0, 3, 13],
        [ 0, 0, 13],
        [ 7, 3,  3],
        [11, 3,  3],
        [ 0, 3, 13],
        [ 0, 3, 13],
        [ 0, 3, 13],
        [ 0, 0, 13],
        [ 0, 0, 13],
        [ 0, 0, 13],
        [ 0, 0, 13],
        [ 0, 3, 13],
    ];

    /// <summary>How far the last drawing has come; printed by error reports.</summary>
    public static int errorFunc_;

    /// <summary>Picture of the map window.</summary>
    public Offscreen? miniMap;

    /// <summary>Text entry of the new-school window.</summary>
    public KeyboardForm? keyboard_;

    /// <summary>The selected button, row or entry.</summary>
    public int select_;

    /// <summary>The first row that a touched list shows.</summary>
    public int scrollValue_;

    /// <summary>Drawing quality when the settings opened; the slot of the save-slot menu; the countdown of a wait.</summary>
    public int value1_;

    /// <summary>How far the window's text is scrolled.</summary>
    public int textYValue;

    /// <summary>Where the sub-menu of the menu bar opens.</summary>
    public int TSubMenuX, TSubMenuY;

    /// <summary>Asks the open window to close, on the way to the title.</summary>
    public bool gotoTitle_;

    /// <summary>From this time on touches are ignored for a moment; 0 for never.</summary>
    public long touchInvalidTime_;

    /// <summary>Stands above a dialog in place of the common word.</summary>
    public string? heading_;

    /// <summary>What a dialog says.</summary>
    internal string text_ = "";

    private int type_;
    private readonly int x_, y_;

    /// <summary>Nothing is drawn before the first update.</summary>
    private bool untilActiveHide_ = true;

    /// <summary>The form acts on this update.</summary>
    private int wait_;

    /// <summary>Window at the last update of the host.</summary>
    private int ZenkaiForm = -1;

    /// <summary>What the open question is about.</summary>
    private int dialogId_ = -1;

    private bool cameByItself_;

    private string[] selectButtons_ = [];
    private TextLayout? textLay_;

    /// <summary>A house advert was touched: the banner, an icon.</summary>
    private bool cm_, cm2_;

    public SubForm() : this(TYPE_TALK)
    {
    }

    public SubForm(int type) : this(type, 0, 0)
    {
    }

    public SubForm(int type, int x, int y) : base(AppData.FORMID_SUB)
    {
        (type_, x_, y_) = (type, x, y);
        result_ = -1;
    }

    public static SubForm MakeDialog(string text) => MakeDialog(text, "");

    /// <summary>A message with buttons, separated by TAB. None means that it is only taken note of.</summary>
    public static SubForm MakeDialog(string text, string buttons)
    {
        var form = new SubForm(TYPE_DIALOG);
        form.InitDialog(text, buttons);
        return form;
    }

    public static SubForm MakeDialog(string text, string buttons, int defaultSelect)
    {
        SubForm form = MakeDialog(text, buttons);
        form.select_ = defaultSelect;
        return form;
    }

    /// <summary>A message that answers nothing the player did.</summary>
    public static SubForm MakeNotice(string text)
    {
        SubForm form = MakeDialog(text);
        form.cameByItself_ = true;
        return form;
    }

    // Nothing in this game opens the next three.

    /// <summary>A question whose yes leads to the makers' site.</summary>
    public static SubForm MakeNoMymenu(string text)
    {
        SubForm form = MakeDialog(text, LT(BUTTONSTR_HAI_IIE));
        form.type_ = TYPE_NO_MYMENU;
        return form;
    }

    /// <summary>Lets some updates pass before the form below goes on.</summary>
    public static SubForm MakeWait(int wait) => new(TYPE_WAIT) { wait_ = wait };

    /// <summary>A talk; its pages are separated by TAB.</summary>
    public static SubForm MakeTalkForm(string text)
    {
        var form = new SubForm(TYPE_TALK) { textAry_ = text.Split('\t') };
        form.textLay_ = new TextLayout();
        form.textLay_.SetSize(172, 60);
        form.textLay_.SetSpeed(3000);
        form.textLay_.SetColor(Graphics.GetColorOfRGB(7, 7, 7));
        form.textLay_.SetLineSpace(4);
        form.textLay_.SetText(text);
        return form;
    }

    /// <summary>The cursor starts on the last button, which changes least.</summary>
    public void InitDialog(string text, string buttons)
    {
        text_ = text;
        selectButtons_ = (buttons.Length == 0 ? LT("了解") : buttons).Split('\t');
        select_ = selectButtons_.Length - 1;
    }

    public override string ToString() => "SubForm:" + type_;

    public bool IsMenu() => type_ is TYPE_MAIN_MENU or TYPE_SYSTEM_MENU or TYPE_SAVE_MENU;

    public override bool Init()
    {
        base.Init();
        frame_ = 0;
        switch (type_)
        {
            case TYPE_MAIN_MENU:
                SetMenu(MENU_INFO, MENU_SYSTEM);
                break;
            case TYPE_SYSTEM_MENU:
                SetMenu(MENU_SAVE, MENU_CONFIG, MENU_TUTORIAL, MENU_EXIT);
                break;
            case TYPE_MANUAL:
                LayOutManual();
                break;
            case TYPE_SAVE:
                InitDialog(LT("ゲームセーブ中"), "");
                break;
            case TYPE_DEFAULT when GameForm.ModeForm == WindowId.Settings:
                value1_ = apdat_.save_!.ints[AppData.SAVEI_QUALITY2];
                break;
            case TYPE_TEST:
                FillTestList();
                break;
            case TYPE_SAVE_MENU:
                SetSoftLabel(configData[type_][0], configData[type_][1]);
                SetMenu(MENU_CONTINUE, MENU_NEWGAME, MENU_DELETE);
                break;
        }

        return true;
    }

    public override bool Update()
    {
        base.Update();
        if (cm_)
        {
            cm_ = false;
            Canvas.OpenBrowser(TitleForm.CM_URL_MORIVCLUB2);
        }

        if (cm2_)
        {
            cm2_ = false;
            apdat_.cmIcon_?.Send();
            apdat_.cmIcon_?.Shuffle();
            return true;
        }

        untilActiveHide_ = false;
        if (wait_ >= 1)
        {
            formMan_.DrawAllForms();
            if (--wait_ > 0)
                return true;
        }

        loopCounter_ = Next(loopCounter_);
        apdat_.resCom_?.seb[AppData.RESCOM_SEB_FINGER_L].Frame();
        apdat_.resCom_?.seb[AppData.RESCOM_SEB_FINGER_R].Frame();
        return type_ switch
        {
            TYPE_DIALOG or TYPE_NO_MYMENU => UpdateDialog(),
            TYPE_MAIN_MENU => UpdateMainMenu(),
            TYPE_SYSTEM_MENU => UpdateSystemMenu(),
            TYPE_SAVE => UpdateSave(),
            TYPE_WAIT => --value1_ > 0 || Pop(),
            TYPE_DEFAULT => UpdateHost(),
            TYPE_TEST => UpdateTestList(),
            TYPE_TEST2 => UpdateTestUniforms(),
            TYPE_SAVE_MENU => UpdateSaveMenu(),
            _ => true,
        };
    }

    /// <summary>Draws the form where it belongs over the form at the bottom: the game's layout, or the middle of the view.
    /// </summary>
    public override void Draw(Graphics g)
    {
        errorFunc_ = 1000;
        base.Draw(g);
        errorFunc_ = 1010;
        bool overGame = formMan_.GetDownForm()?.GetId() == AppData.FORMID_GAME;
        int offset = configData[type_][2];
        int x = x_, y = y_ + (overGame ? offset : 0);

        errorFunc_ = 1011;
        int width = view_.GetGameWidth(), height = view_.GetGameHeight();
        if ((width > 240 || height != 240) && !(overGame && IsMenu()))
        {
            errorFunc_ = 1020;
            x += (width - 240) / 2;
            y += Math.Max((height - StandardHeight) / 2, -MostLift);
        }

        errorFunc_ = 1040;
        if (offset == 3 && app_.IsSide() && IApplication.GetProperty("Platform")?.Contains("Android 3") != true)
            y -= 3;

        errorFunc_ = 1070;
        g.SetOrigin(x, y);
        try
        {
            errorFunc_ = 1080;
            _draw(g);
        }
        finally
        {
            g.SetOrigin(0, 0);
            if (touchInvalidTime_ != 0 && JSystem.CurrentTimeMillis() - touchInvalidTime_ < TouchInvalidTime)
                view_.ClearTouchComponent();
        }
    }

    public override bool Resume()
    {
        Log.Info("レジュームされました");
        return true;
    }

    public override bool Finish()
    {
        miniMap?.Dispose();
        miniMap = null;
        return true;
    }

    public override bool CheckMainWindow() => false;

    /// <summary>Where what belongs below a box begins.</summary>
    public static int GetBoxFooterY(int boxBottom) => boxBottom + 4;

    private bool UpdateDialog()
    {
        if (cameByItself_ && loopCounter_ < ReadingTime)
            return true;

        int buttons = selectButtons_.Length;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
        {
            select_ = (select_ + 1) % buttons;
        }
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT))
        {
            select_ = (select_ + buttons - 1) % buttons;
        }
        else if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            result_ = select_;
            if (type_ == TYPE_NO_MYMENU && select_ == 0)
                Canvas.OpenBrowser(online.GameDefines.URL_SITE);
            return Pop();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            return Pop();
        }

        return true;
    }

    /// <summary>What overwrites or deletes a save asks first; a no leads back to the menu.</summary>
    private bool UpdateSaveMenu()
    {
        const int Rows = 3;
        formMan_.DrawAllForms();
        if (dialog_ is { } question)
        {
            if (question.result_ == 0)
                return Pop();
            dialog_ = null;
        }

        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            GameForm.StatusY = (GameForm.StatusY + Rows - 1) % Rows;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            GameForm.StatusY = (GameForm.StatusY + 1) % Rows;
        if (canvas_.CheckKeyPulse(Canvas.KEY_SOFT2))
            return Pop(-1);
        if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            return true;

        result_ = GameForm.StatusY;
        return WhatIsLost(result_) is { } loss ? Push(LT(loss), LT(BUTTONSTR_HAI_IIE)) : Pop();
    }

    /// <summary>What a choice of the slot menu would cost the player; null when nothing.</summary>
    private string? WhatIsLost(int choice)
    {
        const int Continue = 0, NewGame = 1;
        return (choice, SlotHistory.IsAutosaveLast(value1_)) switch
        {
            (Continue, false) => null,
            (Continue, true) when SlotHistory.IsSaveByHandOlder(value1_) => "中断データより古いデータです\n中断データは上書きされます",
            (Continue or NewGame, true) => AutosaveIsLost,
            (NewGame, false) => "今のセーブデータに\n上書きされます",
            _ => "今のセーブデータは\n消えてしまいます",
        };
    }
}
