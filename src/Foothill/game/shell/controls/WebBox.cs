namespace main;

/// <summary>The web view placed over the game screen. There is one view: every box shows and moves the same. This game opens none.
/// </summary>
public class WebBox
{
    public WebBox() => WebBoxPlugin.Create();

    /// <summary>Opens the view; null when the device cannot.</summary>
    public static WebBox? Create() => WebBoxPlugin.Create() ? new WebBox() : null;

    /// <summary>Places the view on a rectangle given in the drawing coordinates of <paramref name="g"/>.</summary>
    public void SetViewRect(Graphics g, int x, int y, int width, int height) =>
        Place(x + g.GetOriginX(), y + g.GetOriginY(), width, height);

    /// <summary>Places the view on a rectangle counted from the game view's own corner.</summary>
    public void SetViewRect(int x, int y, int width, int height) => Place(x, y, width, height);

    public void LoadUrl(string url) => WebBoxPlugin.LoadUrl(url);

    public void Dispose() => WebBoxPlugin.Dispose();

    public bool Visible() => WebBoxPlugin.Visible();

    public void SetVisible(bool visible) => WebBoxPlugin.SetVisible(visible);

    /// <summary>A length of the view in screen pixels, at its scale in percent.</summary>
    internal static int ToScreen(int length, float scaleRatio) => (int)(length * scaleRatio / 100 + 0.01f);

    private static void Place(int x, int y, int width, int height)
    {
        SurfaceBase view = View;
        float scale = view.GetScaleRatio();
        WebBoxPlugin.SetViewRect(view.GetX() + ToScreen(x, scale), view.GetY() + ToScreen(y, scale),
            ToScreen(width, scale), ToScreen(height, scale));
    }

    private static SurfaceBase View => surface.GameView.GetInstance();
}
