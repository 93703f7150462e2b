using BridgeText = moriv.vanta.native.util.StringUtil;

namespace moriv.vanta.native;

/// <content>Vibration, the graphics test, and other applications of the maker.</content>
public static partial class MorivPlugin
{
    private const string PlayerClass = "vanta.player.Player";
    private const int LobiDataVersion = 100;

    /// <summary>Vibrates by a pattern of milliseconds: pause, vibrate, pause and so on.</summary>
    public static void Vibrator(long[] pattern) => Tell("vibrator", pattern);

    /// <summary>Whether drawing can have 24 bits of depth.</summary>
    public static bool SupportsDepth24() => MainThread.Ask(() =>
    {
        if (!UsesDevice)
            return true;
        using IDeviceObject gles = IDeviceBridge.Current.OpenClass("android.opengl.GLES20");
        string? extensions = gles.Call<string?>("glGetString", gles.Get<int>("GL_EXTENSIONS"));
        return extensions is not null && extensions.Contains("GL_OES_depth24", StringComparison.OrdinalIgnoreCase);
    });

    public static bool CloseMorivClub() => Ask("closeMorivClub", moriv.common.cfg.Config.VANTA_EDITOR);

    public static bool IsInstalledApplication(string packageName) => Ask("isInstalledApplication", false, packageName);

    public static string?[] LaunchBonusFlow(string data, int requestCode) => MainThread.Ask(() => UsesDevice
        ? BridgeText.GetStrArray(util.AsyncThread.CallStatic(Device, "launchBonusFlowAsync", data, requestCode))!
        : ["-2", "", null]);

    /// <summary>Starts the maker's companion application with the data, or opens its web site when it is not installed.
    /// </summary>
    public static void LaunchLobi(string data, int type, int number) => MainThread.Run(() =>
    {
        if (!UsesDevice)
        {
            OpenClubSite();
            return;
        }

        using IDeviceObject intent = CreateLobiIntent(data, type, number);
        using IDeviceObject player = IDeviceBridge.Current.OpenClass(PlayerClass);
        using IDeviceObject activity = player.Get<IDeviceObject>("currentActivity");
        using IDeviceObject packages = activity.Call<IDeviceObject>("getPackageManager");
        using IDeviceObject found = packages.Call<IDeviceObject>("queryIntentActivities", intent, 0);
        if (found.Call<bool>("isEmpty"))
            OpenClubSite();
        else
            activity.Call("startActivity", intent);
    });

    private static void OpenClubSite() => Canvas.OpenBrowser(MorivClub.SITE_URL);

    private static IDeviceObject CreateLobiIntent(string data, int type, int number)
    {
        string prefix = Settings.Current.Application.MakerPackagePrefix;
        using IDeviceObject intents = IDeviceBridge.Current.OpenClass("android.content.Intent");
        using IDeviceObject compatible = IDeviceBridge.Current.OpenClass("android.support.v4.content.IntentCompat");
        string action = type switch
        {
            0 => prefix + ".LOBI_CHAT",
            1 => prefix + ".LOBI_RANKING",
            _ => intents.Get<string>("ACTION_MAIN"),
        };
        IDeviceObject intent = IDeviceBridge.Current.Create("android.content.Intent", action);
        intent.Call("setClassName", MorivClub.PACKAGE_NAME, MorivClub.LOBI_CLASS_NAME);
        intent.Call("setFlags", intents.Get<int>("FLAG_ACTIVITY_NEW_TASK") | compatible.Get<int>("FLAG_ACTIVITY_CLEAR_TASK"));
        intent.Call("putExtra", prefix + ".LobiDataVersion", LobiDataVersion);
        intent.Call("putExtra", prefix + ".LobiData", data);
        return intent;
    }

    /// <summary>What the store noted when the player installed the game: one value of the list, or all of it without a key.
    /// </summary>
    public static string? GetInstallReferrer(string? key)
    {
        string? referrer = Ask<string?>("getInstallReferrer", null);
        return key is null || referrer is null ? referrer : FindValue(referrer, key);
    }

    /// <summary>The value behind a name in "name=value&amp;name=value"; names are trimmed, values are not.</summary>
    internal static string? FindValue(string pairs, string key)
    {
        for (int start = 0; start < pairs.Length;)
        {
            int equals = pairs.IndexOf('=', start);
            if (equals < 0)
                return null;
            int end = pairs.IndexOf('&', equals);
            if (end < 0)
                end = pairs.Length;
            if (pairs[start..equals].Trim() == key)
                return pairs[(equals + 1)..end];
            start = end + 1;
        }

        return null;
    }

    public static bool IsTapjoyRestriction() => false;

    // Operations of other phones, kept for their callers.

    public static void startInputPanel(string title, string text, int maxLength)
    {
    }

    public static bool isEndInputPanel() => true;

    public static string? getResultInputPanel() => null;

    public static void jumpStore(string ID)
    {
    }

    public static void jumpStoreBrantwell()
    {
    }
}
