using System.IO;
using BridgeText = moriv.vanta.native.util.StringUtil;
using EditorDialog = moriv.vanta.native.util.Dialog;

namespace moriv.vanta.native.desktop;

/// <summary>The device operations of the main plug-in. Sizes are the window's; dialogs go to the game's own window; the
/// preferences are a file of their own.</summary>
internal sealed class DesktopUtility
{
    private const string Name = "moriv.android.plugin.Utility";

    /// <summary>Bars on the side that the game leaves alone; 0 would shift every touch by a phone's status bar.</summary>
    private const int NoStatusBar = 1;

    private const int Charging = 2;
    private const int FullScale = 100;

    private TextAnswer? entered_;
    private string?[]? language_;

    /// <summary>One file a preference, in a folder beside the game's own files.</summary>
    private static FolderMedium Preferences => new(Storage.DataPath + "/device");

    public static (string, DeviceClass) Create() =>
        (Name, new DeviceClass(Name) { Operations = new DesktopUtility().Operations });

    private Dictionary<string, Func<object?[], object?>> Operations => new()
    {
        // The device
        ["isTablet"] = _ => false,
        ["getPackageName"] = _ => Settings.Current.Application.PackageName,
        ["getBatteryInfo"] = _ => Battery(),
        ["getClockTime"] = _ => JSystem.CurrentTimeMillis(),
        ["setClockTime"] = _ => false,

        // Sizes
        ["getSystemBarHeight"] = _ => 0,
        ["getStatusBarHeight"] = _ => 0,
        ["getStatusBarPosition"] = _ => NoStatusBar,
        ["fullscreen"] = _ => null,
        ["getAppWidth"] = _ => FullResolution(IMachine.Current.ScreenWidth),
        ["getAppHeight"] = _ => FullResolution(IMachine.Current.ScreenHeight),
        ["getScaleRatio"] = args => ScaleRatio((int)args[0]!, (int)args[1]!),

        // Dialogs and text entry
        ["showDialog"] = args => IDialogHost.Current.Ask(new DialogQuestion((int)args[0]!, (string)args[1]!, (string)args[2]!,
            EditorDialog.Captions((string?)args[3]))),
        ["showToast"] = args => ShowToast((string)args[0]!),
        ["showInputPanel"] = args => BridgeText.GetString(EditorDialog.Answer(IDialogHost.Current.Ask(Question(args)))),
        ["startInputPanel"] = args => entered_ = IDialogHost.Current.Ask(Question(args)),
        ["isInputPanelFinish"] = _ => entered_ is not null,
        ["getInputPanelResult"] = _ => BridgeText.GetString(EditorDialog.Answer(entered_!)),
        ["getFontImge"] = args => DesktopFont.Draw((string)args[0]!, (int)args[1]!, (int)args[2]!),
        ["imeOnBlock"] = args => IDialogHost.Current.Ask(new TextQuestion("", (string)args[0]!, 2, Language.LT("了解"), "", 0)).Text,

        // The list of languages
        ["startLanguagePanel"] = args => language_ = IDialogHost.Current.Ask(
            new LanguageQuestion((string[])args[0]!, (int)args[1]!, (string?)args[2] ?? "", (int)args[3]!)),
        ["isLanguagePanelFinish"] = _ => language_ is not null,
        ["getLanguagePanelResult"] = _ => BridgeText.GetString(language_),

        // Files and preferences
        ["fileExists"] = args => File.Exists((string)args[0]!),
        ["readFile"] = args => File.ReadAllBytes((string)args[0]!),
        ["saveToSd"] = args => SavePicture((string)args[0]!, (byte[])args[1]!),
        ["getPreferenceKeys"] = _ => BridgeText.GetString(Preferences.GetFiles()),
        ["existPreference"] = args => Preferences.Exists((string)args[0]!),
        ["getPreference"] = args => Preferences.Read((string)args[0]!),
        ["putPreference"] = args => PutPreference((string)args[0]!, (byte[]?)args[1]),
        ["removePreference"] = args => PutPreference((string)args[0]!, null),

        // What a desktop has not
        ["sendNotification"] = _ => null,
        ["cancelNotifications"] = _ => null,
        ["getGCMRegistrationId"] = _ => null,
        ["checkPlayServices"] = _ => false,
        ["getNotificationData"] = _ => Array.Empty<string>(),
        ["removeNotificationData"] = _ => null,
        ["setNotificationFilter"] = _ => null,
        ["getNotificationFilter"] = _ => 0,
        ["setNotificationBackground"] = _ => null,
        ["requestPermission"] = _ => null,
        ["checkPermissionConfirmAfter"] = _ => false,
        ["launchSetting"] = _ => null,
        ["vibrator"] = _ => null,
        ["closeMorivClub"] = _ => false,
        ["isInstalledApplication"] = _ => false,
        ["launchBonusFlowAsync"] = _ => FinishedJob(BridgeText.GetString(["-2", "", null])),
        ["getInstallReferrer"] = _ => null,
    };

    /// <summary>Without a reading the battery counts as full and charging, or the game would draw an empty one.</summary>
    private static int[] Battery() => IMachine.Current.Battery is { } battery
        ? [battery.Charging ? Charging : 0, battery.Percent]
        : [Charging, FullScale];

    /// <summary>The scale in percent at which the design fits the window's smaller side, in whole hundreds, so that every
    /// pixel of the design becomes a square of whole pixels.</summary>
    private static float ScaleRatio(int width, int height)
    {
        int side = FullResolution(Math.Min(IMachine.Current.ScreenWidth, IMachine.Current.ScreenHeight));
        return Math.Max(side / Math.Min(width, height), 1) * FullScale;
    }

    /// <summary>The game asks for device pixels and scales them itself, but a window shrinks with the resolution.</summary>
    private static int FullResolution(int pixels) =>
        (int)MathF.Round(pixels * 100 / (IApplication.GetCurrentApp()?.GetResolutionScaleRatio() ?? 100));

    private static object? ShowToast(string text)
    {
        IDialogHost.Current.ShowToast(text);
        Log.DebugLog(text);
        return null;
    }

    /// <summary>A value of null removes the preference.</summary>
    private static object? PutPreference(string key, byte[]? value)
    {
        if (value is null)
            Preferences.Delete(key);
        else
            Preferences.Write(key, value);
        return null;
    }

    private static DeviceClass FinishedJob(string? result) => new("Job")
    {
        Operations =
        {
            ["isRunning"] = _ => false,
            ["getResult"] = _ => result,
        },
    };

    private static TextQuestion Question(object?[] args) =>
        new((string)args[0]!, (string)args[1]!, (int)args[2]!, (string)args[3]!, (string)args[4]!, (int)args[5]!);

    /// <summary>False when the picture cannot be stored, which the game tells the player.</summary>
    private static object? SavePicture(string name, byte[] data)
    {
        try
        {
            Engine.AtomicFile.Write(Path.Combine(IMachine.Current.PicturesFolder, name), data);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(name, e);
            return false;
        }
    }
}
