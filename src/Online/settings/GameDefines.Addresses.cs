using System.IO;
using Engine.Scenes;

namespace online;

/// <content>Addresses, made of the hosts that the settings name.</content>
public static partial class GameDefines
{
    // Descriptions of the asset bundles, and the packages that hold them.
    public const string Manifest            = "Artist/manifest.xml";
    public const string ManifestPackage     = "00004";
    public const string AssetPackageFile    = "Artist/AssetPackage.xml";
    public const string AssetPackagePackage = "00001";
    public const string AssetWeightFile     = "Artist/AssetWeight.xml";
    public const string AssetWeightPackage  = "00003";

    /// <summary>Folder of the data tables.</summary>
    public const string ConfigPath = "Config";

    public const string LOCAL_FILE_FLAG = "resources/";

    public static readonly string CHAT_SERVER_IP = Hosts.ChatHost;
    public static readonly string LOCAL_URL_BASE = Hosts.LocalBundles;

    public static string URL_GetGameOptions = $"http://{Hosts.OptionsHost}:8888/game/getOption";
    public static string webName            = Hosts.SiteName;
    public static string URL_SITE           = $"http://{Hosts.SiteHost}/mobile.php";
    public static string ServerListURL      = $"http://{Hosts.ServerListHost}/ServerListData/GetServerListServlet";
    public static string DownloadSkipToUrl  = Hosts.UpgradePage;
    public static string OfficialSkipToUrl  = $"http://{Hosts.NoticeHost}/vynweb/notice.html";
    public static string UpgradUrlBase      = $"http://{Hosts.UpgradeHost}:8080/AssetBundle/";
    public static string SERVER_URL_BASE    = $"http://{Hosts.DownloadHost}:80/vynGameDownload/android/assetbundles/";
    public static string RESOURCE_URL_BASE  = $"http://{Hosts.DownloadHost}:80/vynGameDownload/";

    /// <summary>Data tables that never come from the web.</summary>
    public static List<string> NotUsingWebPath = [];

    public static string UpgradUrl => UpgradUrlBase + "android/";

    public static string ResourceURL => SERVER_URL_BASE;

    public static string ConfigWebPath => $"http://{Hosts.DownloadHost}:80/vynFTCNConfig/Config/";

    internal static bool Streams { get; set; }

    private static OnlineSettings Hosts => Settings.Current.Online;

    public static bool InNoUsingWebPath(string table) => NotUsingWebPath.Contains(table);

    /// <summary>Whether resources come from the bundle server; in the game they never do.</summary>
    public static bool IsUseStream() => Streams;

    /// <summary>Where the asset bundles of this machine lie.</summary>
    public static string GetUrlBase()
    {
        if (m_bundleType != BundleType.BUNDLE_SERVER)
            return LOCAL_URL_BASE;
        return RESOURCE_URL_BASE + GameSystemInfo.Platform switch
        {
            OnlinePlatform.Android or OnlinePlatform.Windows => "android/assetbundles/",
            OnlinePlatform.IPhone => "iphone/assetbundles/",
            OnlinePlatform.WindowsWeb => "web/assetbundles/",
            _ => "",
        };
    }

    /// <summary>Reads which platform the build was made for.</summary>
    public static void ReadSDKPlatform()
    {
        if (mSDKPlatform.Length > 0)
            return;
        if (Globals.Instance.MResourceManager.Load("SDKPlatform") is TextResource file)
            mSDKPlatform = file.Text;
        Debug.Log("Current sdkPlatform is ", mSDKPlatform);
    }

    /// <summary>A settings file beside the program can name another server list.</summary>
    public static void ReadSettingInResFolder()
    {
        try
        {
            using var file = new StreamReader(Path.Combine(GameSystemInfo.DataPath, "Resources/GameSetting/Setting.txt"));
            ServerListURL = file.ReadLine() ?? "";
        }
        catch (Exception error)
        {
            Debug.LogWarning("Open setting  file failed, Exception:" + error.Message);
        }
    }
}
