using BuildConfig = moriv.common.cfg.Config;

namespace moriv.vanta.native;

/// <summary>The system's door to the device: sizes, dialogs, text entry, notifications, captures. Each operation asks the
/// device on the main thread; a build without a device behind it gets the fixed answer stated in the operation.</summary>
public static partial class MorivPlugin
{
    private const string ConfigClass = "moriv.android.plugin.Config";
    private const string UtilityClass = "moriv.android.plugin.Utility";
    private const string VersionClass = "android.os.Build$VERSION";

    private static IDeviceObject? Config;
    private static IDeviceObject? Utility;
    private static IDeviceObject? VERSION;

    private static bool UsesDevice => BuildConfig.UsesDevice;

    private static IDeviceObject Device =>
        Utility ?? throw new InvalidOperationException("The device is asked before its start.");

    /// <summary>Opens the device; the application object does it at its creation, before any other operation.</summary>
    public static void Init(int language, bool log)
    {
        if (UsesDevice)
        {
            Config = IDeviceBridge.Current.OpenClass(ConfigClass);
            Utility = IDeviceBridge.Current.OpenClass(UtilityClass);
            VERSION = IDeviceBridge.Current.OpenClass(VersionClass);
        }

        JavaPlugin.Init();
        AdMobPlugin.Init();
        MainThread.Run(() =>
        {
            if (UsesDevice)
                Config!.Call("init", language, log);
        });
    }

    /// <summary>Tells the device that the application quits.</summary>
    public static void Finish() => MainThread.Run(() =>
    {
        if (UsesDevice)
            Config!.Call("finish");
    });

    /// <summary>Calls an operation of the device without a result.</summary>
    private static void Tell(string method, params object?[] args) => MainThread.Run(() =>
    {
        if (UsesDevice)
            Device.Call(method, args);
    });

    /// <summary>The device's answer, or <paramref name="elsewhere"/> in a build without one.</summary>
    private static T Ask<T>(string method, T elsewhere, params object?[] args) =>
        MainThread.Ask(() => UsesDevice ? Device.Call<T>(method, args) : elsewhere);

    /// <summary>Forgets every cached answer and the opened classes, so that a test can put another device there.</summary>
    internal static void Forget()
    {
        Config = Utility = VERSION = null;
        sdk_ = isTablet_ = appWidth_ = appHeight_ = -1;
        release_ = packageName_ = null;
        systemBarHeight_ = statusBarHeight_ = statusBarPosition_ = vantaVarsion_ = Unknown;
        lastCanvasWidth_ = lastCanvasHeight_ = 0;
        scaleRatio_ = scaleRatioBase_ = 0;
        scaleRatioReqWidth_ = scaleRatioReqHeight_ = scaleRatioAppWidth_ = scaleRatioAppHeight_ = 0;
    }
}
