using BridgeText = moriv.vanta.native.util.StringUtil;
using EditorDialog = moriv.vanta.native.util.Dialog;

namespace moriv.vanta.native;

/// <content>Notifications, permissions, the language chooser and the preferences that the device keeps.</content>
public static partial class MorivPlugin
{
    private static string?[]? langPanelResult_;

    /// <summary>Shows a notification after <paramref name="delay"/> milliseconds, also when the game is closed by then.
    /// </summary>
    public static void SendNotification(long delay, string text, string option) => MainThread.Run(() =>
    {
        if (UsesDevice)
            Device.Call("sendNotification", JSystem.CurrentTimeMillis() + delay, text, option);
    });

    /// <summary>Takes back the notifications on show, the ones to come, or both.</summary>
    public static void CancelNotifications(bool notify, bool alarm)
    {
        if (notify || alarm)
            Tell("cancelNotifications", notify, alarm);
    }

    public static bool CheckNotification() => true;

    public static string? GetGCMRegistrationId() => Ask<string?>("getGCMRegistrationId", null);

    public static bool CheckPlayServices() => Ask("checkPlayServices", false);

    public static string[] GetNotificationData() => Ask<string[]>("getNotificationData", []);

    public static void RemoveNotificationData() => Tell("removeNotificationData");

    public static void SetNotificationFilter(int filterLevel) => Tell("setNotificationFilter", filterLevel);

    public static int GetNotificationFilter() => Ask("getNotificationFilter", 0);

    public static void SetNotificationBackground(bool enable) => Tell("setNotificationBackground", enable);

    /// <summary>Belongs to another kind of phone; nothing to do here.</summary>
    public static void jumpNotificationSettings()
    {
    }

    /// <summary>Belongs to another kind of phone; nothing to do here.</summary>
    public static void QuestionDialog_PushNotify()
    {
    }

    public static void RequestPermission(string? permissionName)
    {
        if (!string.IsNullOrEmpty(permissionName))
            Tell("requestPermission", permissionName);
    }

    public static bool CheckPermissionConfirmAfter(string? permissionName) =>
        !string.IsNullOrEmpty(permissionName) && Ask("checkPermissionConfirmAfter", false, permissionName);

    public static void LaunchSetting() => Tell("launchSetting");

    /// <summary>Opens the list of languages and returns at once; ask <see cref="IsLanguagePanelFinish"/> until it has closed.
    /// </summary>
    public static void StartLanguagePanel(string[] languages, int index, string? customPackLocation, int mode) =>
        MainThread.Run(() =>
        {
            Deactivate();
            if (UsesDevice)
                Device.Call("startLanguagePanel", languages, index, customPackLocation, mode);
            else
                langPanelResult_ = EditorDialog.ShowVantaDialog("lang", string.Join(",", languages), index,
                    customPackLocation ?? "", mode);
        });

    public static bool IsLanguagePanelFinish() => Ask("isLanguagePanelFinish", true);

    /// <summary>The chosen row as a number, or a command: "-1" with the address of a pack to load, "-2" with the language of a
    /// template to make, "-3" for the help page. A first element of null means that nothing was chosen.</summary>
    public static string?[]? GetLanguagePanelResult() => MainThread.Ask(() =>
        UsesDevice ? BridgeText.GetStrArray(Device.Call<string>("getLanguagePanelResult")) : langPanelResult_);

    public static string[] GetPreferenceKeys() => MainThread.Ask(() => UsesDevice
        ? Array.ConvertAll(BridgeText.GetStrArray(Device.Call<string?>("getPreferenceKeys")) ?? [], key => key ?? "")
        : []);

    public static byte[]? GetPreference(string key) => MainThread.Ask(() =>
        UsesDevice && Device.Call<bool>("existPreference", key) ? Device.Call<byte[]>("getPreference", key) : null);

    public static void PutPreference(string key, byte[] data) => Tell("putPreference", key, data);

    public static void RemovePreference(string key) => Tell("removePreference", key);
}
