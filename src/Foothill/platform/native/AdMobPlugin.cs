/*
 * Answers as a device without adverts: creating and loading give null, no handle counts as started
 * or loaded, and the interstitial state is -1 whatever is passed in.
 */
namespace moriv.vanta.native;

[Pending("the device bridge")]
public static class AdMobPlugin
{
    public static void Init() { }
    public static object? CreateAdMobView(int adSize, string? adUnitId) => null;
    public static void RemoveAdMobView(object? handle) { }
    public static void Start(object handle) { }
    public static bool IsStart(object handle) => false;
    public static bool IsLoad(object handle) => false;
    public static object? LoadInterstitialAd(string adUnitId) => null;
    public static int GetInterstitialAdState(object? handle) => -1;
    public static void ShowInterstitialAd(object? handle) { }
}
