namespace moriv.common.cfg;

/// <content>The addresses of the maker's web services, derived once at start-up from the product, the platform and the language.
/// </content>
public partial class Config
{
    public static string? URL_RANKING;
    public static string? URL_REGIST_SCORE;
    public static string? URL_GET_SCORE;
    public static string? URL_DATA;
    public static string? URL_SITE;
    public static string? URL_SP;
    public static string? URL_PACKAGE;

    /// <summary>Derives the service addresses. The phone type ignores <paramref name="sourceUrl"/>: its package address
    /// comes from the settings.</summary>
    public static void Init(string? sourceUrl)
    {
        ServiceSettings settings = Settings.Current.Services;
        string package = APPLI_TYPE is APPLITYPE_ANDROID or APPLITYPE_IPHONE || sourceUrl is null
            ? $"{settings.PortalUrl}/{settings.PortalToken}/gm{PID}/{APPLI_NAME}.jar"
            : sourceUrl;
        URL_PACKAGE = package;

        string folder = package[..(package.LastIndexOf('/') + 1)];
        string cgi = APPLI_TYPE == APPLITYPE_ANDROID ? folder : folder + "../../cgi/";
        string query = $"?{CGI_COMMON_QUERY}&pid={PID}";
        URL_RANKING = cgi + "ranking.php" + query;
        URL_REGIST_SCORE = cgi + "regist_score.php" + query;
        URL_GET_SCORE = cgi + "get_score.php" + query;
        URL_DATA = folder + (APPLI_TYPE == APPLITYPE_SOFTBANK ? "sb/" : "903/");
        URL_SP = folder + "save.php" + query;

        string page = settings.PortalUrl + (APPLI_TYPE == APPLITYPE_IPHONE ? "/iphone/" : "/android/");
        if (APPLI_TYPE == APPLITYPE_ANDROID)
            page += BUILD_TYPE switch { BUILDTYPE_AMAZON => "amazon/", BUILDTYPE_AU => "au/", _ => "" };
        if (!Language.Japanese)
            page += "en/";
        URL_SITE = $"{page}?pid={PID}&from=on50";
    }
}
