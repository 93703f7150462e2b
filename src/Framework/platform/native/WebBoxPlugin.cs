/*
 * Passes web view operations by name to the device class plugin.WebBox on the main thread; on a
 * desktop the DesktopPlugins entry answers them and no page appears.
 */
namespace native;

/// <summary>The device's one web view over the game. Rectangles are in screen pixels.</summary>
public static class WebBoxPlugin
{
    /// <summary>
    /// Opened at first use, so the bridge must be set by then; Lazy keeps a failed open and throws
    /// it again at later uses.
    /// </summary>
    private static readonly Lazy<IDeviceObject> WebBox = new(() => IDeviceBridge.Current.OpenClass("plugin.WebBox"));

    public static bool Create()
    {
        Tell("create");
        return true;
    }

    public static void SetViewRect(int x, int y, int width, int height) => Tell("setViewRect", x, y, width, height);

    public static void LoadUrl(string url) => Tell("loadUrl", url);

    public static void Dispose() => Tell("dispose");

    public static bool Visible() => MainThread.Ask(() => WebBox.Value.Call<bool>("visible"));

    public static void SetVisible(bool visible) => Tell("setVisible", visible);

    private static void Tell(string method, params object?[] args) => MainThread.Run(() => WebBox.Value.Call(method, args));
}
