namespace online;

/// <summary>Settings of the online edition.</summary>
[Pending("the online edition")]
public static class GameDefines
{
    /// <summary>Whether the banner advert is made.</summary>
    public static bool ADMOBGOOLE_ENABLE;

    public static bool B_NeedCallSDKQuit;
    public static bool ISForShenHe;
    public static bool ISSaveOut;
    public static bool NoLanguageFrom;
    public static string URL_SITE = "";
}
