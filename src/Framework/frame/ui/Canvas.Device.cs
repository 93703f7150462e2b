using System.Text.RegularExpressions;

namespace moriv.vanta.ui;

/// <content>The size of the view and requests to the device.</content>
public sealed partial class Canvas
{
    private static readonly Regex StoreLink = new(@"^market://details\?id=([\w.]+)");
    private static readonly Regex JapaneseUnitId = new(@"@ja\s+([^\s@]+)");
    private static readonly Regex EnglishUnitId = new(@"@en\s+([^\s@]+)");

    /// <summary>The frame in which the browser was last opened: the program does not quit before the request is out.</summary>
    public static int lastOpenBrowserFrame_ = -1;

    /// <summary>The view's height in percent of its width; not a number while the window decides.</summary>
    private float aspectRatio_ = float.NaN;

    private AdMobView? admobView_;

    /// <summary>The banner is about to be made.</summary>
    private bool updateAdMobViewRun_;

    public int GetWidth() => MorivPlugin.GetWidth();

    public int GetWidth2() => GetWidth();

    public int GetHeight() =>
        float.IsNaN(aspectRatio_) ? MorivPlugin.GetHeight() : (int)(GetWidth() * aspectRatio_ / 100 + 0.01f);

    public int GetHeight2() => GetHeight();

    /// <summary>Gives the view a shape of its own.</summary>
    public void SetAspectRatio(int width, int height) => aspectRatio_ = height * 100f / width;

    public void SetAspectRatio() => aspectRatio_ = float.NaN;

    public int GetStatusBarHeight() => MorivPlugin.GetStatusBarHeight();

    public int GetStatusBarPosition() => MorivPlugin.GetStatusBarPosition();

    public bool IsGetStatusBarHeight() => true;

    /// <summary>The canvas does not know the position by itself; callers ask the device.</summary>
    public bool IsGetStatusBarPosition() => false;

    public bool IsFullscreen() => MorivPlugin.IsFullscreen();

    /// <summary>Switches full screen, unless a screen capture needs the screen as it is.</summary>
    public void Fullscreen(bool enable)
    {
        if (FormManagerBase.GetInstance()?.IsCapturing() != true)
            MorivPlugin.Fullscreen(enable);
    }

    /// <summary>Pictures choose their filter themselves.</summary>
    public void SetLinearFilterEnable(bool enable)
    {
    }

    /// <summary>Nothing is smoothed at its edges.</summary>
    public bool IsLinearFilterEnable() => false;

    public int GetSyncMillSecound(int framerate) => 0;

    /// <summary>Lets the player type, and returns what was entered.</summary>
    public string? ImeOnBlock(string text, int displayMode, int inputMode) =>
        MorivPlugin.ImeOnBlock(text, displayMode, inputMode);

    public static void BackLight(bool on)
    {
    }

    public static void Vibrator(bool flag)
    {
        if (flag)
            Vibrator(100);
    }

    public static void Vibrator(long ms) => Vibrator([0, ms]);

    public static void Vibrator(long[] pattern) => MorivPlugin.Vibrator(pattern);

    public static bool JumpStore(long ID) => false;

    public static bool JumpStore(string ID) => false;

    public static bool JumpStoreBrantwell() => false;

    public static void VersionUp(string url)
    {
    }

    /// <summary>Opens a page in the system's browser and tells it the game's language. Addresses also come from notices and
    /// dialogs, so nothing but web pages is opened; a link into the store becomes the store's page.</summary>
    public static bool OpenBrowser(string url)
    {
        try
        {
            bool opened = false;
            if (ToWebPage(url) is { } page)
                IApplication.GetCurrentApp().RunOnUiThread(() => opened = OpenPage(url, page), true);
            return opened;
        }
        catch (Exception error)
        {
            Log.Error("ブラウザの起動に失敗しました。" + url, error);
            return false;
        }
    }

    public AdMobView? GetAdMobView() => admobView_;

    /// <summary>Makes the banner once adverts are ready; true when that has been asked for.</summary>
    public bool UpdateAdMobView()
    {
        if (updateAdMobViewRun_ || !AdMobPlugin.HasAdverts || !IApplication.GetReadyAd() || Config.VANTA_EDITOR
            || admobView_ is not null)
            return false;

        updateAdMobViewRun_ = true;
        IApplication.GetCurrentApp().RunOnUiThread(CreateAdMobView, false);
        return true;
    }

    private void CreateAdMobView()
    {
        if (AdMobPlugin.CreateAdMobView(Config.AD_SIZE, GetUnitId(Config.AD_UNIT_ID, Language.Japanese)) is { } handle)
            admobView_ = new AdMobView(handle);
        updateAdMobViewRun_ = false;
    }

    /// <summary>The unit id for a language: a setting with an '@' lists one id for each.</summary>
    internal static string GetUnitId(string setting, bool japanese)
    {
        if (!setting.Contains('@'))
            return setting;

        return (japanese ? JapaneseUnitId : EnglishUnitId).Match(setting).Groups[1].Value;
    }

    /// <summary>The page to open for an address, null for what is no web page.</summary>
    internal static string? ToWebPage(string url)
    {
        Match store = StoreLink.Match(url);
        if (store.Success)
            return Settings.Current.Services.StoreUrl + store.Groups[1].Value;

        return Uri.TryCreate(url, UriKind.Absolute, out Uri? uri)
            && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps) ? url : null;
    }

    private static bool OpenPage(string url, string page)
    {
        FormManagerBase.ProcessEvent(AppEventType.Browser, [url]);
        lastOpenBrowserFrame_ = IApplication.GetCurrentApp().GetTotalFrames();
        return IMachine.Current.OpenLink(AddLanguage(page, Language.GetLanguageCode()));
    }

    /// <summary>Puts the language into an address's query, in front of its last fragment.</summary>
    internal static string AddLanguage(string url, string code)
    {
        string query = (url.Contains('?') ? "&" : "?") + "_lh=" + code;
        int fragment = url.LastIndexOf('#');
        return fragment < 0 ? url + query : url.Insert(fragment, query);
    }
}
