using System.IO;
using form;
using main;
using surface;

namespace moriv.vanta.system;

/// <summary>Lets the player choose the language in the device's own list, and carries the choice out: a shipped pack, a pack of
/// the player's own, or a template for a new one. Also the button that opens it.</summary>
public class LanguageForm : MyFormBase
{
    public const int FORMID_LANGUAGE = 908;

    // What the list offers besides languages: packs can be made and added, the same after a failure, or neither.
    private const int ModeNormal = 0, ModeAfterFailure = 1, ModeListOnly = 2;

    private const int AddPack = -1, MakeTemplate = -2, ShowHelp = -3;

    private const int ButtonId = GameView.ID_DLGSEL, ButtonValue = 20160614;
    private const int ButtonMargin = 20;

    private static readonly int Highlight = Graphics.GetColorOfRGB(255, 255, 255, 128);

    /// <summary>Told when the language has changed.</summary>
    private static Action? callback_;

    /// <summary>Where the player's own pack comes from.</summary>
    private static string? langDownloadUrl_;

    private static bool warningTextLayout_;

    /// <summary>Title and file of each language in the list.</summary>
    private string[][] languages_ = [];

    private string langPackFile_ = "";
    private bool langPackJapanese_;
    private byte[]? langDownloadData_;
    private bool isDrawn_;
    private bool start_;
    private int mode_;

    public LanguageForm() : base(FORMID_LANGUAGE)
    {
    }

    public override string ToString() => "LanguageForm";

    public override bool Init()
    {
        base.Init();
        if (mode_ == ModeNormal && !Language.IsLanguageCreate())
            mode_ = ModeListOnly;
        if (Config.DEBUG)
            mode_ = ModeNormal;
        return true;
    }

    public override bool Update()
    {
        base.Update();
        if (!isDrawn_)
        {
            // The list lies over the last picture, on which a closed message still stands.
            isDrawn_ = true;
            return true;
        }

        if (!start_)
        {
            start_ = true;
            OpenList();
            return true;
        }

        if (!MorivPlugin.IsLanguagePanelFinish())
            return true;

        string?[]? answer = MorivPlugin.GetLanguagePanelResult();
        if (answer is [{ } choice, ..] && int.TryParse(choice, out int number))
            Carry(number, answer.Length > 1 ? answer[1] : null);
        return Pop();
    }

    public override bool Finish()
    {
        base.Finish();
        return true;
    }

    public override bool CheckMainWindow() => false;

    /// <summary>Draws the language button at a corner, an edge or the middle of the game, as the anchor says.</summary>
    public static void DrawButton(Graphics g, Action? callback, int anchor)
    {
        if (!Language.IsLanguageSwitch())
            return;
        int width = SurfaceManager.view_.GetGameWidth(), height = SurfaceManager.view_.GetGameHeight();
        int x = (anchor & Graphics.ANCHOR_CENTER) != 0 ? width / 2
            : (anchor & Graphics.ANCHOR_RIGHT) != 0 ? width - ButtonMargin : ButtonMargin;
        int y = (anchor & Graphics.ANCHOR_MIDDLE) != 0 ? height / 2
            : (anchor & Graphics.ANCHOR_BOTTOM) != 0 ? height - ButtonMargin : ButtonMargin;
        DrawButton(g, x, y, callback);
    }

    /// <summary>Draws the language button at a point. A touch on it comes back through <see cref="OnTouchEvent"/>.</summary>
    public static void DrawButton(Graphics g, int x, int y, Action? callback)
    {
        if (!Language.IsLanguageSwitch())
            return;
        callback_ = callback;
        if (IApplication.GetCurrentApp().GetResource() is { } pictures)
        {
            g.PushOrigin(0, 0, false);
            DrawPicture(g, pictures, x, y);
            AddTouchArea(g, pictures.seb[(int)IApplication.Seb.ButtonLanguage], x, y);
            g.PopOrigin();
        }

        WarnAboutLayout();
    }

    /// <summary>Opens the form at a touch of its button; false for every event of the button, which is nobody else's then.
    /// </summary>
    public static new bool OnTouchEvent(TouchEvent e)
    {
        if (e.component.id != ButtonId || e.component.value != ButtonValue)
            return true;
        if (e.type == TouchEvent.TYPE_UP)
            FormManager.GetInstance().Push(new LanguageForm());
        return false;
    }

    private static void DrawPicture(Graphics g, ResourceManager pictures, float x, float y)
    {
        bool pressed = SurfaceManager.view_.CheckTouch(ButtonId, ButtonValue);
        if (pressed)
            g.PushBlendMode(Graphics.BLEND_COLOR, Highlight);
        float scale = pressed ? 0.55f : 0.5f;
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale));
        pictures.DrawSeb(g, x, y, (int)IApplication.Seb.ButtonLanguage);
        g.PopMatrix();
        if (pressed)
            g.PopBlendMode();
    }

    /// <summary>The picture is drawn at half its size.</summary>
    private static void AddTouchArea(Graphics g, Seb button, int x, int y)
    {
        if (button.GetSprite(0, 0) is { } part)
            GameView.AddTouch(g, ButtonId, x + part[Seb.SP_TRANS_X] / 2, y + part[Seb.SP_TRANS_Y] / 2,
                part[Seb.SP_W] / 2, part[Seb.SP_H] / 2, ButtonValue);
    }

    private static void WarnAboutLayout()
    {
        if (!Config.DEBUG || warningTextLayout_)
            return;
        warningTextLayout_ = true;
        if (!Graphics.IsAutoTextLayout())
            MorivPlugin.ShowToast("自動テキストレイアウトが無効になっています。\nGraphics.SetAutoTextLayout() を使って有効にする事を推奨します。", 0);
    }

    private void OpenList()
    {
        List<string[]> languages = [.. Language.GetSystemLanguagePackFiles()];
        if (FindOwnPack() is { } own)
            languages.Add(own);
        languages_ = [.. languages];
        int loaded = Math.Max(0, languages.FindLastIndex(static entry => entry[1] == Language.GetLanguagePackFile()));
        langDownloadUrl_ ??= Language.GetCustomLanguagePackLocation();
        // After a failure the player goes on with what was typed.
        string? offered = mode_ == ModeAfterFailure ? langDownloadUrl_ : OwnPacks.FindNewest() ?? langDownloadUrl_;
        MorivPlugin.StartLanguagePanel(Array.ConvertAll(languages_, static entry => entry[0]), loaded, offered, mode_);
    }

    /// <summary>The pack that the player fetched earlier; one that cannot be read is not offered.</summary>
    private static string[]? FindOwnPack()
    {
        try
        {
            if (Language.GetCustomLanguagePackLocation() is not { } location
                || Storage.Read(Storage.MEDIA_DATAFOLDER, true, Language.CUSTOM_LANG_FILE) is not { } pack)
                return null;
            Language.LanguagePackInfo info = Language.GetLanguagePackInfo(pack);
            // An address may end in "/", or in a query of any length.
            string title = string.IsNullOrWhiteSpace(info.Title)
                ? Path.GetFileName(location.Split('?')[0].TrimEnd('/'))
                : info.Title;
            return [string.IsNullOrEmpty(info.Translator) ? title : $"{title}@{info.Translator}", location];
        }
        catch (Exception error)
        {
            Log.Info(error);
            return null;
        }
    }

    private void Carry(int choice, string? detail)
    {
        switch (choice)
        {
            case AddPack:
                langDownloadUrl_ = OwnPacks.Locate(detail ?? "");
                langDownloadData_ = null;
                Push(new HttpForm(Download, ApplyDownload) { ProcessError = false });
                break;
            case MakeTemplate when IHttpTransport.ReachesService:
                langPackJapanese_ = detail == "ja";
                Push(new HttpForm(UploadTemplate, ShowTemplate));
                break;
            case MakeTemplate:
                SaveTemplate(detail == "ja");
                break;
            case ShowHelp:
                HelpWindow.OpenPage("ヘルプ", Settings.Current.MakerService.HelpUrl + "language_pack_en.html");
                break;
            case >= 0 when choice < languages_.Length:
                string file = languages_[choice][1];
                if (file != Language.GetLanguagePackFile() && Language.SetLanguagePack(file, null, true))
                    callback_?.Invoke();
                break;
        }
    }

    /// <summary>Without the service, a pack is written on this machine. No system tells whether its file manager really came up, so
    /// the player reads the path in any case.</summary>
    private void SaveTemplate(bool isJapanese)
    {
        try
        {
            string path = OwnPacks.MakeTemplate(isJapanese, AppData.APPLI_VERSION);
            IMachine.Current.OpenFolder(OwnPacks.Folder);
            // Texts show a backslash as a yen sign.
            string shown = Language.Verbatim(path.Replace('\\', '/'));
            Dialog.Ask(Dialog.DIALOG_INFO, "作成", Language.Verbatim(LT("翻訳用のファイルを保存しました。<br><0>", shown)));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(OwnPacks.Folder, error);
            formMan_.Push(SubForm.MakeDialog(LT("セーブに失敗しました")));
        }
    }

    // On the worker of the transmission form.

    private void Download(HttpForm form, HttpForm.ResultData result)
    {
        string location = langDownloadUrl_ ?? "";
        langDownloadData_ = OwnPacks.IsAddress(location) && IHttpTransport.ReachesService
            ? Http.Connect(location, null, false) : OwnPacks.Read(location);
    }

    private void UploadTemplate(HttpForm form, HttpForm.ResultData result)
    {
        Language.MakeLangPackTemplate(langPackJapanese_, AppData.APPLI_VERSION, out langPackFile_, out string pack);
        var service = MorivBase.GetInstance();
        int hash = GetHash(pack);
        if (service.ConnectLangPackCheck(langPackFile_, AppData.APPLI_VERSION, hash) == 1)
            service.ConnectLangPackSet(langPackFile_, AppData.APPLI_VERSION, hash, pack);
    }

    // Afterwards, on the main thread.

    private void ApplyDownload(HttpForm form, HttpForm.ResultData result)
    {
        if (!result.Succeed)
        {
            formMan_.Push(new LanguageForm { mode_ = ModeAfterFailure });
            formMan_.Push(SubForm.MakeDialog(result.Exception is PackException reason ? reason.Message : result.Error));
        }
        else if (Language.SetLanguagePack(langDownloadUrl_, langDownloadData_, true))
        {
            callback_?.Invoke();
        }
        else
        {
            // It has been said what is wrong with the pack.
            formMan_.Push(new LanguageForm { mode_ = ModeAfterFailure });
        }
    }

    private void ShowTemplate(HttpForm form, HttpForm.ResultData result) =>
        MorivBase.GetInstance().ConnectLangPackWeb(langPackFile_, null);

    /// <summary>By this number the service sees whether it has the same text already.</summary>
    internal static int GetHash(string text)
    {
        int hash = 0;
        foreach (char c in text)
            hash = unchecked(hash * 31 + c);
        return hash;
    }
}
