using surface;

namespace form;

/// <summary>The campus is drawn in map pixels into a picture of its own, which the form shows at the zoom.</summary>
public partial class GameForm
{
    private const int SmallestScale = 60;

    /// <summary>The width of the view in map pixels, measured anew.</summary>
    public static int GetGameWidth() => GameWidth = SurfaceManager.view_.GetGameWidth() * 100 / scale_;

    public static int GetGameHeight() => GameHeight = SurfaceManager.view_.GetGameHeight() * 100 / scale_;

    /// <summary>The picture holds the view at the smallest zoom.</summary>
    public void GameScreenLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode)
    {
        width = SurfaceManager.view_.GetGameWidth() * 100 / SmallestScale + 1;
        height = SurfaceManager.view_.GetGameHeight() * 100 / SmallestScale + 1;
        format = Image.Format.ARGB32;
        filterMode = Image.Filter.Point;
    }

    [Pending("the campus, its bars and its notices")]
    public override void Draw(Graphics g) => base.Draw(g);

    [Pending("people, facilities and balloons")]
    public bool RenderGameScreen(Graphics g, Offscreen offscreen) => true;

    [Pending("the ground")]
    public bool StaticRender(Graphics g, Offscreen offscreen) => true;
}
