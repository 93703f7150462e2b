using System.Text;

namespace moriv.vanta.native;

/// <content>What kind of device this is. Most answers never change, so they are asked once.</content>
public static partial class MorivPlugin
{
    /// <summary>Stands in the caches for "not asked yet".</summary>
    private const int Unknown = int.MaxValue;

    /// <summary>The engine's interface that the game was written for.</summary>
    private const string EngineVersion = "5.6.0";

    /// <summary>First level at which the device knows several users.</summary>
    private const int MultiUserSdk = 17;

    private static int sdk_ = -1;
    private static string? release_;
    private static int isTablet_ = -1;
    private static int vantaVarsion_ = Unknown;
    private static string? packageName_;

    public static int GetSDK()
    {
        if (sdk_ == -1)
            sdk_ = MainThread.Ask(() => UsesDevice ? VERSION!.Get<int>("SDK_INT") : 21);
        return sdk_;
    }

    public static string GetRelease() =>
        release_ ??= MainThread.Ask(() => UsesDevice ? VERSION!.Get<string>("RELEASE") : "5.0");

    /// <summary>The release without anything but digits and points: 4.4 for 4.4W.</summary>
    public static string GetReleaseNumber()
    {
        var number = new StringBuilder();
        foreach (char c in GetRelease())
        {
            if (char.IsAsciiDigit(c) || c == '.')
                number.Append(c);
        }

        return number.Length > 0 ? number.ToString() : "7.0";
    }

    public static bool IsTablet()
    {
        if (isTablet_ == -1)
            isTablet_ = Ask("isTablet", false) ? 1 : 0;
        return isTablet_ == 1;
    }

    public static string GetModel() => MainThread.Ask(() =>
    {
        if (!UsesDevice)
            return moriv.common.cfg.Config.VANTA_EDITOR ? "Editor" : "Android";
        using IDeviceObject build = IDeviceBridge.Current.OpenClass("android.os.Build");
        return build.Get<string>("MODEL");
    });

    public static string GetPackageName() => packageName_ ??= Ask("getPackageName", "");

    public static float Get_iOSVersionF() => 0;

    public static string Get_iOSVersionS() => "Unknown";

    /// <summary>The engine's version as a number: 534 for 5.3.4.</summary>
    public static int GetVantaVarsion()
    {
        if (vantaVarsion_ == Unknown)
            vantaVarsion_ = VersionNumber(EngineVersion);
        return vantaVarsion_;
    }

    internal static int VersionNumber(string version)
    {
        int number = 0;
        foreach (char c in version)
        {
            if (char.IsAsciiDigit(c))
                number = number * 10 + (c - '0');
            else if (c != '.')
                break;
        }

        return number;
    }

    public static bool IsWeakDrawDevice() => false;

    public static bool IsWeakDrawDevice(string[] devNG) => false;

    public static bool IsPB() => false;

    /// <summary>The charging state, 2 while charging, and the level.</summary>
    public static int[] GetBatteryInfo() => Ask<int[]>("getBatteryInfo", [0, 0]);

    public static long GetClockTime() =>
        MainThread.Ask(() => UsesDevice ? Device.Call<long>("getClockTime") : JSystem.CurrentTimeMillis());

    /// <summary>Sets the device's own game clock; false when it keeps none, and the caller has to count itself.</summary>
    public static bool SetClockTime(long time, int precision) => Ask("setClockTime", false, time, precision);

    /// <summary>Number of the device's current user, 0 for its owner.</summary>
    public static long GetSerialNumberForUser() => MainThread.Ask(() =>
    {
        if (!UsesDevice || GetSDK() < MultiUserSdk)
            return 0L;
        using IDeviceObject player = IDeviceBridge.Current.OpenClass(PlayerClass);
        using IDeviceObject activity = player.Get<IDeviceObject>("currentActivity");
        using IDeviceObject context = activity.Call<IDeviceObject>("getApplicationContext");
        using IDeviceObject users = context.Call<IDeviceObject>("getSystemService", context.Get<string>("USER_SERVICE"));
        using IDeviceObject process = IDeviceBridge.Current.OpenClass("android.os.Process");
        using IDeviceObject user = process.Call<IDeviceObject>("myUserHandle");
        return users.Call<long>("getSerialNumberForUser", user);
    });

    public static bool IsOwner() => !UsesDevice || GetSerialNumberForUser() == 0;
}
