namespace online;

/// <summary>Settings of the online edition.</summary>
[Pending("the online edition")]
public static class GameDefines
{
    /// <summary>Whether the banner advert is made.</summary>
    public static bool ADMOBGOOLE_ENABLE;

    /// <summary>Whether the banner advert is shown.</summary>
    public static bool ADMOB_ENABLE;

    /// <summary>Whether there is a site to go to from the title.</summary>
    public static bool isOpenSite;

    public static bool B_NeedCallSDKQuit;
    public static bool ISForShenHe;
    public static bool ISSaveOut;
    public static bool NoLanguageFrom;
    public static string URL_SITE = "";

    /// <summary>Height in pixels that the banner advert takes.</summary>
    public static int GetAdHeight() => 150;
}
