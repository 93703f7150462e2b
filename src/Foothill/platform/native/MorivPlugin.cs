/*
 * Answers the game's questions about its device with fixed values, for a desktop with a screen of
 * 720 by 986. Requests that can go unheeded, such as toasts, notifications and vibration, do
 * nothing. Those whose answer the caller needs, such as dialogs, text entry and file access, throw
 * NotImplementedException instead of making one up. No state is kept, so a setter never changes
 * what the matching getter returns.
 */
namespace moriv.vanta.native;

/// <summary>The system's door to the device: sizes, dialogs, text entry, notifications, captures.</summary>
[Pending("the device bridge")]
public static partial class MorivPlugin
{
    public static void Init(int language, bool log) { }
    public static void Finish() { }

    public static int GetSDK() => 16;
    public static string GetRelease() => "7.0";
    public static string GetReleaseNumber() => "7.0";
    public static bool IsTablet() => false;
    public static string GetModel() => "Desktop";
    /// <summary>
    /// The one answer here that comes from the settings, read anew at each call; the settings have
    /// to be available by then.
    /// </summary>
    public static string GetPackageName() => Settings.Current.Application.PackageName;
    public static float Get_iOSVersionF() => 0;
    public static string Get_iOSVersionS() => "Unknown";
    public static int GetVantaVarsion() => 560;
    public static bool IsWeakDrawDevice() => false;
    public static bool IsWeakDrawDevice(string[] devNG) => false;
    public static bool IsPB() => false;
    public static int[] GetBatteryInfo() => [2, 100];
    public static long GetClockTime() => throw new NotImplementedException();
    /// <summary>
    /// Refuses every time with false, whereas reading the clock above throws.
    /// </summary>
    public static bool SetClockTime(long time, int precision) => false;

    /// <summary>
    /// The bars take no room, which agrees with the sizes below: 986 rows less 0 for the bars leave
    /// the app its 986. Change these numbers together, or layouts that subtract the bars will no
    /// longer fit.
    /// </summary>
    public static int GetSystemBarHeight() => 0;
    public static int GetStatusBarHeight() => 0;
    public static int GetStatusBarPosition() => 1;
    public static void Fullscreen(bool enable) { }
    public static bool IsFullscreen() => false;
    public static int GetWidth() => 720;
    public static int GetHeight() => 986;
    public static int GetAppWidth() => 720;
    public static int GetAppHeight() => 986;
    public static void UpdateAppSize() { }
    public static void ResetResolution() { }
    /// <summary>
    /// Ignores both arguments: 720 by 986 and 1 by 1 give 300 alike.
    /// </summary>
    public static float GetScaleRatio(int width, int height) => 300;

    /// <summary>
    /// Throws before anything is shown, so no caller can take a question as answered that the
    /// player never saw.
    /// </summary>
    public static int ShowDialog(int type, string title, string msg, string? buttons) => throw new NotImplementedException();
    public static void ShowToast(string text, int duration) { }
    public static string?[] ShowFepPanel(string title, string text, int mode, string positive, string negative, int maxLength) =>
        throw new NotImplementedException();
    /// <summary>
    /// The panel in separate steps: start it, poll for its end, fetch the result. All three throw,
    /// so a caller fails at the start and does not poll for ever.
    /// </summary>
    public static void StartFepPanel(string title, string text, int mode, string positive, string negative, int maxLength) =>
        throw new NotImplementedException();
    public static bool IsFepPanelFinish() => throw new NotImplementedException();
    public static string?[]? GetFepPanelResult() => throw new NotImplementedException();
    public static string? ImeOnBlock(string text, int displayMode, int inputMode) => throw new NotImplementedException();

    public static void SendNotification(long delay, string text, string option) { }
    public static void CancelNotifications(bool notify, bool alarm) { }
    public static bool CheckNotification() => true;
    public static string? GetGCMRegistrationId() => null;
    public static bool CheckPlayServices() => false;
    /// <summary>
    /// Empty but never null, so callers may loop over it without a check.
    /// </summary>
    public static string[] GetNotificationData() => [];
    public static void RemoveNotificationData() { }
    public static void SetNotificationFilter(int filterLevel) { }
    public static int GetNotificationFilter() => 0;
    public static void SetNotificationBackground(bool enable) { }
    public static void jumpNotificationSettings() { }
    public static void QuestionDialog_PushNotify() { }
    public static void RequestPermission(string? permissionName) { }
    /// <summary>
    /// False for every permission, null included; RequestPermission does not alter it.
    /// </summary>
    public static bool CheckPermissionConfirmAfter(string? permissionName) => false;
    public static void LaunchSetting() { }

    public static void StartLanguagePanel(string[] languages, int index, string? customPackLocation, int mode) =>
        throw new NotImplementedException();
    public static bool IsLanguagePanelFinish() => throw new NotImplementedException();
    public static string?[]? GetLanguagePanelResult() => throw new NotImplementedException();

    public static bool FileExists(string path) => throw new NotImplementedException();
    public static byte[]? ReadFile(string path) => throw new NotImplementedException();
    public static bool SaveToSd(string file, byte[] data, out string? save) => throw new NotImplementedException();
    /// <summary>
    /// For callers that do not need the path where the file went; it fails just as the long form
    /// does.
    /// </summary>
    public static bool SaveToSd(string file, byte[] data) => SaveToSd(file, data, out _);
    public static bool SaveToTmpCaptureDirectory(string file, byte[] data, out string? save) => throw new NotImplementedException();
    public static void DeleteTmpCaptureDirectory() { }

    public static void Vibrator(long[] pattern) { }
    public static bool SupportsDepth24() => true;
    public static bool CloseMorivClub() => false;
    public static bool IsInstalledApplication(string packageName) => false;
    /// <summary>
    /// A new array of three at each call, whatever the arguments. The last element is null, so
    /// check it before use.
    /// </summary>
    public static string?[] LaunchBonusFlow(string data, int requestCode) => ["-2", "", null];
    public static void LaunchLobi(string data, int type, int number) => throw new NotImplementedException();
    public static string? GetInstallReferrer(string? key) => null;
    public static bool IsTapjoyRestriction() => false;

    public static void startInputPanel(string title, string text, int maxLength) { }
    /// <summary>
    /// Reports the end at once, though startInputPanel opens nothing. A caller that polls leaves
    /// its loop on the first check and gets null as the result, which it must tell apart from an
    /// entered text.
    /// </summary>
    public static bool isEndInputPanel() => true;
    public static string? getResultInputPanel() => null;
    public static void jumpStore(string ID) { }
    public static void jumpStoreBrantwell() { }

    /// <summary>
    /// Preferences are not kept: after PutPreference("a", data), GetPreference("a") is still null
    /// and the list of keys still empty. Callers have to treat each key as missing.
    /// </summary>
    public static string[] GetPreferenceKeys() => [];
    public static byte[]? GetPreference(string key) => null;
    public static void PutPreference(string key, byte[] data) { }
    public static void RemovePreference(string key) { }

    /// <summary>
    /// The player is user 0 and also the owner, so the two answers describe one and the same user.
    /// </summary>
    public static long GetSerialNumberForUser() => 0;
    public static bool IsOwner() => true;
}
