/*
 * Create reports success although no web view comes of it; Visible stays false even after
 * SetVisible(true).
 */
namespace native;

[Pending("the device bridge")]
public static class WebBoxPlugin
{
    public static bool Create() => true;
    public static void SetViewRect(int x, int y, int width, int height) { }
    public static void LoadUrl(string url) { }
    public static void Dispose() { }
    public static bool Visible() => false;
    public static void SetVisible(bool visible) { }
}
