namespace moriv.vanta.native;

/// <summary>The device's adverts: the banner and the advert that fills the screen. While adverts are switched off, and in a
/// build without a device, there are none and nothing is asked.</summary>
public static class AdMobPlugin
{
    private const int NoAdvert = -1;

    private static IDeviceObject? AdMobView;
    private static IDeviceObject? Interstitial;

    /// <summary>Whether there are adverts; counts from the next <see cref="Init"/> on.</summary>
    public static bool HasAdverts { get; set; }

    public static void Init()
    {
        bool enabled = Config.UsesDevice && HasAdverts;
        AdMobView = enabled ? IDeviceBridge.Current.OpenClass("moriv.android.plugin.ad.AdMobView") : null;
        Interstitial = enabled ? IDeviceBridge.Current.OpenClass("moriv.android.plugin.ad.Interstitial") : null;
    }

    /// <summary>Opens the banner; the answer stands for it in the other operations.</summary>
    public static IDeviceObject? CreateAdMobView(int adSize, string? adUnitId)
    {
        if (Config.PRINT)
            Log.Info($"AdMobPlugin CreateAdMobView({adUnitId})");
        return MainThread.Ask(() => AdMobView?.Call<IDeviceObject?>("createLarkinADView", adSize, adUnitId, Config.FULLSCREEN));
    }

    public static void RemoveAdMobView(IDeviceObject? handle) => MainThread.Run(() =>
    {
        if (!Config.UsesDevice)
            return;
        AdMobView?.Call("removeAdMobView");
        handle?.Dispose();
    });

    public static void Start(IDeviceObject handle) => MainThread.Run(() =>
    {
        if (Config.UsesDevice)
            handle.Call("start");
    });

    public static bool IsStart(IDeviceObject handle) => MainThread.Ask(() => Config.UsesDevice && handle.Call<bool>("isStart"));

    public static bool IsLoad(IDeviceObject handle) => MainThread.Ask(() => Config.UsesDevice && handle.Call<bool>("isLoad"));

    /// <summary>Starts loading; null when there is no advert to load, also when the device fails.</summary>
    public static IDeviceObject? LoadInterstitialAd(string adUnitId) => !Config.UsesDevice ? null : MainThread.Ask(() =>
    {
        try
        {
            return Interstitial?.Call<IDeviceObject?>("startInterstitialAd", adUnitId);
        }
        catch (Exception e)
        {
            Log.Info(adUnitId, e);
            return null;
        }
    });

    /// <summary>Loading 0, loaded 1, on screen 2, closed 3; -1 without an advert.</summary>
    public static int GetInterstitialAdState(IDeviceObject? handle) => !Config.UsesDevice || handle is null
        ? NoAdvert
        : MainThread.Ask(() => handle.Call<int>("getState"));

    public static void ShowInterstitialAd(IDeviceObject? handle)
    {
        if (Config.UsesDevice && handle is not null)
            MainThread.Run(() => handle.Call("show"));
    }
}
