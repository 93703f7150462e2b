using main;
using online;

namespace form;

/// <content>The menus, the manual and the saving of the keypad phone. No screen opens them at the moment.</content>
public partial class SubForm
{
    public const int MENU_SYSTEM   = 0;
    public const int MENU_SAVE     = 1;
    public const int MENU_CONFIG   = 2;
    public const int MENU_TUTORIAL = 3;
    public const int MENU_EXIT     = 5;
    public const int MENU_INFO     = 6;
    public const int MENU_CONTINUE = 7;
    public const int MENU_NEWGAME  = 8;
    public const int MENU_DELETE   = 9;

    /// <summary>The question whether to go to the makers' site.</summary>
    private const int SiteQuestion = 99;

    private const int Saving = 1, Saved = 2;

    /// <summary>Captions by menu id.</summary>
    public static readonly string[] MENU_STR =
        ["ｼｽﾃﾑ", "セーブ", "設定変更", "遊び方", "Netﾗﾝｷﾝｸﾞ", "ｹﾞｰﾑ終了", "情報", "続きから", "最初から", "削除する"];

    /// <summary>Menu id and state of each entry.</summary>
    private List<int[]>? menus_;

    private string[] menuTexts_ = [];

    /// <summary>Opening step of a menu, up to 3.</summary>
    private int frame_;

    /// <summary>Pages of a talk.</summary>
    private string[] textAry_ = [];

    private int saveState_;

    public void AddMenu(int menuId, int state) => (menus_ ??= []).Add([menuId, state]);

    /// <summary>One step of menu input; the entry that was chosen.</summary>
    public int[]? FrameMenu()
    {
        frame_ = Math.Min(frame_ + 1, 3);
        formMan_.DrawAllForms();
        int count = menus_!.Count;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = (select_ + count - 1) % count;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % count;

        bool besideMain = IsBesideMainMenu();
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT) || (besideMain && canvas_.CheckKeyPulse(Canvas.KEY_RIGHT)))
        {
            frame_ = 3;
            return menus_[select_];
        }

        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU) || (besideMain && canvas_.CheckKeyPulse(Canvas.KEY_LEFT)))
            Pop(-1);
        return null;
    }

    private void SetMenu(params int[] ids)
    {
        menus_ = [];
        foreach (int id in ids)
            AddMenu(id, 1);
        menuTexts_ = Array.ConvertAll(ids, static id => LT(MENU_STR[id]));
    }

    private bool IsBesideMainMenu()
    {
        int below = formMan_.GetFormIndex(this) - 1;
        return type_ == TYPE_MAIN_MENU || (below >= 0 && formMan_.GetForm(below) is SubForm { type_: TYPE_MAIN_MENU });
    }

    private bool UpdateMainMenu()
    {
        if (dialog_ is { } child)
        {
            dialog_ = null;
            if (child.result_ == -1)
                return apdat_.RemoveAllMenuForms();
        }

        if (FrameMenu() is { } entry)
        {
            return entry[0] == MENU_SYSTEM
                ? Push(new SubForm(TYPE_SYSTEM_MENU, x_ + 64, y_ + 19 * select_ + 1))
                : apdat_.RemoveAllMenuForms();
        }

        return !apdat_.IsPushSoftLabel(AppData.SOFT_SAVE) || Push(new SubForm(TYPE_SAVE));
    }

    private bool UpdateSystemMenu()
    {
        if (dialog_ is { } question)
        {
            dialog_ = null;
            if (question.result_ == 0 && question.dialogId_ == SiteQuestion)
                Canvas.OpenBrowser(GameDefines.URL_SITE);
            else if (question.result_ == 0)
                return formMan_.RemoveAllForms();
        }

        if (FrameMenu() is { } entry)
            return OpenFromSystemMenu(entry[0]);
        if (!apdat_.IsPushSoftLabel(AppData.SOFT_SITE) || !GameDefines.isOpenSite)
            return true;

        Push(LT("<0>モリブプラザへ接続します", Config.APPLI_TYPE == Config.APPLITYPE_DOCOMO ? LT("ゲームを終了して\n") : ""),
            LT(BUTTONSTR_HAI_IIE));
        dialog_!.dialogId_ = SiteQuestion;
        return true;
    }

    private bool OpenFromSystemMenu(int menuId)
    {
        if (menuId == MENU_EXIT)
        {
            if (!GameDefines.B_NeedCallSDKQuit)
                return Push(LT("ゲームを終了します"), LT(BUTTONSTR_HAI_IIE), 1);
            TalkingDataGA.DoSDKCallQuit();
            return false;
        }

        int type = menuId switch
        {
            MENU_SAVE     => TYPE_SAVE,
            MENU_CONFIG   => TYPE_CONFIG,
            MENU_TUTORIAL => TYPE_MANUAL,
            _             => -1,
        };
        if (type != -1)
            Push(new SubForm(type));
        return apdat_.RemoveAllMenuForms();
    }

    /// <summary>The text shows for one frame before the game stands still to save.</summary>
    private bool UpdateSave()
    {
        switch (saveState_)
        {
            case Saving:
                text_ = LT(TrySaveGame() ? "ゲームセーブ完了" : "セーブに失敗しました");
                saveState_ = Saved;
                return true;
            case Saved:
                return !(apdat_.IsPushSoftLabel(AppData.SOFT_MODORU) || canvas_.CheckKeyPulse(Canvas.KEY_SELECT)) || Pop();
            default:
                saveState_ = Saving;
                return true;
        }
    }

    internal bool TrySaveGame()
    {
        try
        {
            apdat_.SaveGame();
            return true;
        }
        catch (Exception error)
        {
            Log.Error("SaveGame", error);
            return false;
        }
    }

    private void LayOutManual()
    {
        textLay_ = new TextLayout();
        textLay_.SetSize(146, 124);
        textLay_.SetLineSpace(6);
        textLay_.SetColor(Graphics.GetColorOfRGB(30, 30, 30));
        textLay_.SetText(apdat_.manualTexts_[0]);
        textLay_.Flush();
    }
}
