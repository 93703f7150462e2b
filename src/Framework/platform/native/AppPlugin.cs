namespace native;

/// <summary>The game's own plug-in beside the framework's: it starts and ends with the application and writes mail.</summary>
public static class AppPlugin
{
    private static readonly Lazy<IDeviceObject> Config = new(() => IDeviceBridge.Current.OpenClass("plugin.Config"));
    private static readonly Lazy<IDeviceObject> Utility = new(() => IDeviceBridge.Current.OpenClass("plugin.Utility"));

    /// <summary>Called on the main thread, at the application's creation.</summary>
    public static void Init(int language, bool log) => Config.Value.Call("init", language, log);

    public static void Finish() => MainThread.Run(() => Config.Value.Call("finish"));

    /// <summary>Opens the player's mail program with a letter to send.</summary>
    public static void LaunchMailer(string subject, string text) =>
        MainThread.Run(() => Utility.Value.Call("launchMailer", subject, text));
}
