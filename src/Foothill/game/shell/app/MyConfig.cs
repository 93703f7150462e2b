using System.Text;

namespace cfg;

/// <summary>This game's build configuration. The fields that repeat a name of <see cref="Config"/> are laid over it at
/// start; the rest are the game's own addresses, advert units and the switching of the record key.</summary>
public class MyConfig : Config
{
    /// <summary>The runtime's switch that <c>--developer</c> turns on, before anything of the game runs.</summary>
    internal const string DeveloperSwitch = "Foothill.Developer";

    public static new readonly bool DEBUG = AppContext.TryGetSwitch(DeveloperSwitch, out bool isOn) && isOn;
    public static new readonly bool PTW = false;
    public static new readonly bool COUNT_ENABLE = DEBUG;
    public static new readonly bool PRINT = DEBUG;
    public static new readonly bool USE_UNUSE_CHECK = DEBUG && !PTW;
    public static new readonly int LANGUAGE = -1;
    public static new readonly bool TRACE_URL = true;
    public static new readonly bool DEBUG_CMD = DEBUG;
    public static new readonly bool SHOW_FPS = DEBUG && !PTW;
    public static new readonly bool VANTA_EDITOR = false;
    public static new readonly int PID = 16;
    public static new readonly string APPLI_NAME = "vemla1_android_ja";
    public static new readonly string OUTPUT_CSV_NAME = "Vaskelin";

    /// <summary>The campus fills the window at every size, so the layout never has to switch to full screen by itself.</summary>
    public static new readonly bool FULLSCREEN = true;

    public static readonly bool AMAZON = false;

    public static readonly string AD_UNIT_ID_JA = Settings.Current.Adverts.BannerJapanese;
    public static readonly string AD_UNIT_ID_EN = Settings.Current.Adverts.BannerOther;
    public static new readonly string AD_UNIT_ID = AD_UNIT_ID_JA;
    public static readonly string INTERSTITIAL_UNIT_ID_JA = Settings.Current.Adverts.InterstitialJapanese;
    public static readonly string INTERSTITIAL_UNIT_ID_EN = Settings.Current.Adverts.InterstitialOther;
    public static readonly string INTERSTITIAL_EXAM_UNIT_ID_JA = Settings.Current.Adverts.ExamInterstitialJapanese;
    public static readonly string INTERSTITIAL_EXAM_UNIT_ID_EN = Settings.Current.Adverts.ExamInterstitialOther;

    /// <summary>Base address of the game's service server, ending in "/".</summary>
    public static readonly string URL_CLOUD_SERVER = Settings.Current.Services.CloudUrl;

    private static byte[]? backup_;

    private static string ServiceFolder => $"{URL_CLOUD_SERVER}gm{PID}/";

    public static new void Init(string? sourceUrl) => Config.Init(sourceUrl);

    public static bool IsiOS() => false;

    /// <summary>Keeps a copy of the record key, so that <see cref="ResetKey"/> can bring it back after an old save was
    /// read, and packaged archives are read meanwhile.</summary>
    public static void BackupKey(byte[] key) => AssetReader.ArchiveKey = backup_ = (byte[])key.Clone();

    public static void ResetKey()
    {
        if (backup_ is not null)
            Encrypter.SetEncryptionKey(backup_);
    }

    /// <summary>Installs the record key of saves written by the first versions.</summary>
    public static void OldKey() => Encrypter.SetEncryptionKey(KeySettings.ToBytes(Settings.Current.Keys.OldRecord));

    public static string GetHowtoURL()
    {
        string suffix = Language.GetLanguageCode() switch { "zh-CN" => "_sc", "zh" => "_tc", _ => "" };
        return $"{ServiceFolder}howto/android/vazer_ud16{suffix}.html";
    }

    public static string GetRegistURL() => $"{ServiceFolder}cgi/version.php?pid={PID}";

    // Nothing sends the next two requests.
    public static byte[] CgiRegistURL() => Http.Connect(GetRegistURL(), null, false);

    public static string GetStartQuillmarshURL() => $"{ServiceFolder}startQV_And.ini";

    /// <summary>Whether the server's start-up file says exactly "1".</summary>
    public static bool CgiStartQuillmarshURL() =>
        Encoding.UTF8.GetString(Http.Connect(GetStartQuillmarshURL(), null, false)) == "1";

    public static string GetIconBannerURL() => ServiceFolder;

    public static string GetSiteURL() =>
        $"{Settings.Current.Services.PortalUrl}/android/{(Language.Japanese ? "" : "en/")}?pid={PID}&from=on50";
}
