namespace online;

/// <summary>The online edition's switches, addresses and player settings. Everybody reads and writes them directly, on the main
/// thread.</summary>
public static partial class GameDefines
{
    public const int SOCKET_CONNECT_TIME_OUT = 10;
    public const int CHAT_SERVER_PORT = 10010;

    // Codes of the platforms that a login can come from.
    public const string PlatMoriv    = "vorpel_in";
    public const string PlatformZVRT = "zvrt";
    public const string PlatformQX   = "qx";

    /// <summary>Height in pixels that a banner advert takes.</summary>
    public const int ADMOBHEIGHT = 150;

    // Who this client is.
    public static int LOGIN_SERVER_PORT     = 10006;
    public static int GAME_SERVER_PORT      = 10007;
    public static int GAME_ID               = 25;
    public static string GameVersion        = "1.0.0";
    public static string mSDKPlatform       = "";
    public static string outPutPlatform     = OutputPlatformFroms.TongBuWangLuo;
    public static languageVersions language = languageVersions.FT;
    public static BundleType m_bundleType   = BundleType.BUNDLE_SERVER;

    /// <summary>Adverts: whether there are any, and whether the banner's strip is kept free.</summary>
    public static bool ADMOBGOOLE_ENABLE
    {
        get => AdMobPlugin.HasAdverts;
        set => AdMobPlugin.HasAdverts = value;
    }

    public static bool ADMOB_ENABLE;

    /// <summary>The review edition has a list of banned words of its own.</summary>
    public static bool ISForShenHe;

    /// <summary>The title has no language button.</summary>
    public static bool NoLanguageFrom = Settings.Current.Online.HidesLanguageButton;

    /// <summary>Every save also goes to other programs.</summary>
    public static bool ISSaveOut;

    /// <summary>The publisher asks itself whether to quit.</summary>
    public static bool B_NeedCallSDKQuit;

    /// <summary>There is a site to go to from the title.</summary>
    public static bool isOpenSite;

    // What the publisher and the servers have told.
    public static bool sdkHasTellUseMScript;
    public static bool hasAsksdkLogin;
    public static bool waitLoadingLogin = true;
    public static bool loginFinish;
    public static bool isMultiPlayerLogin;
    public static bool ToastEnabled = Debug.EnableDebugMode;

    /// <summary>Data tables come from the web.</summary>
    public static bool UseConfigWebPath;

    /// <summary>Resources are sought in downloaded bundles first.</summary>
    public static bool UpgradCanBeUse;

    public static bool USE_ASSET_BUNDLE;

    private static bool usemscript;

    public enum languageVersions { JT, FT, EN }

    public enum BundleType { BUNDLE_SERVER, BUNDLE_LOCAL, BUNDLE_NONE }

    public static bool useMScript
    {
        get => usemscript;
        set => usemscript = value;
    }

    /// <summary>The folder for everything that the online edition writes.</summary>
    public static string persistentDataPath => System.IO.Path.Combine(Engine.Device.DataFolder, "files");

    public static int GetAdHeight() => ADMOBHEIGHT;

    public static void SetUseMScript(bool use) => usemscript = use;
}
