/*
 * Setup creates the view and keypad, registers the view, and only then gives the manager to the
 * canvas.
 */
namespace surface;

/// <summary>Lays the game view and the keypad out in the window.</summary>
[Pending("the layout")]
public class SurfaceManager : SurfaceManagerBase
{
    public static GameView view_ = null!;
    public static GamePad gpad_ = null!;

    public static void Setup()
    {
        view_ = new GameView();
        gpad_ = new GamePad();
        var manager = new SurfaceManager();
        manager.GetSurfaceList().AddElement(view_);
        Canvas.GetInstance().SetSurfaceManager(manager);
    }

    public override void AdjustSurfaceLayout()
    {
        IApplication app = IApplication.GetCurrentApp();
        view_.SetScaleRatio(app.GetScaleRatio(false));
        // The view takes the full width and leaves 146 units of height free: 960 gives 814.
        view_.SetSize(app.GetWidth(), app.GetHeight() - 146);
    }
}
