namespace moriv.vanta.system;

/// <summary>The makers' companion application, where players of all their games chat and compare scores.</summary>
public static class MorivClub
{
    public const string APP_NAME = "Moriv Club";

    public static readonly string PACKAGE_NAME = Settings.Current.Application.ClubPackageName;
    public static readonly string CLASS_NAME = PACKAGE_NAME + ".Main";
    public static readonly string LOBI_CLASS_NAME = PACKAGE_NAME + ".LobiMain";

    /// <summary>Explains the club; opens where the application is not installed.</summary>
    public static readonly string SITE_URL =
        $"{Settings.Current.Services.PortalUrl}/android/morivclub/guide{(Language.Japanese ? "" : "_en")}.html";

    public static bool FinishActivity() => MorivPlugin.CloseMorivClub();
}
