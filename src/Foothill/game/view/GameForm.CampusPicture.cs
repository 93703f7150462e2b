using surface;

namespace form;

/// <summary>The picture of the campus, in map pixels from the camera on. Its ground is kept from frame to frame and drawn anew
/// only when MapDrawFlag asks for it; objects, balloons and cursors are drawn over it once for every update.</summary>
public partial class GameForm
{
    private bool resetOffscreen_;

    /// <summary>The picture that the ground was drawn for; a window of another size brings a new one.</summary>
    private Image? groundPicture_;

    /// <summary>The size of the window at the last picture.</summary>
    private (int Width, int Height) picturedWindow_;

    private static ZoomStops Stops => new(SurfaceManager.view_.GetScaleRatio());

    /// <summary>The width of the view in map pixels, the last of which may reach beyond it; also kept in GameWidth.</summary>
    public static int GetGameWidth() => GameWidth = Stops.ToMap(SurfaceManager.view_.GetGameWidth(), scale_);

    public static int GetGameHeight() => GameHeight = Stops.ToMap(SurfaceManager.view_.GetGameHeight(), scale_);

    /// <summary>The picture is made for the smallest zoom, so that zooming never replaces it.</summary>
    public void GameScreenLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode)
    {
        width = view_.GetGameWidth() * 100 / GetScaleMin() + 1;
        height = view_.GetGameHeight() * 100 / GetScaleMin() + 1;
        (format, filterMode) = (Image.Format.ARGB32, Image.Filter.Point);
    }

    public bool StaticRender(Graphics g, Offscreen offscreen)
    {
        g.GetMeshManager()!.SetDepth(1, true);
        GroundLayer.Draw(g);
        groundPicture_ = offscreen.Image;
        resetOffscreen_ = false;
        return true;
    }

    public bool RenderGameScreen(Graphics g, Offscreen offscreen)
    {
        MeasureView();
        (CameraZenkaiX, CameraZenkaiY) = (CameraX, CameraY);
        offscreen.SetShownSize(MostThatShows());
        ShowGround(offscreen);

        // Ground and objects change in the same picture: a demolished facility leaves no hole, a new one stands at once.
        RefreshObjects();
        g.GetMeshManager()!.SetDepth(0, false);
        ObjectLayer.Draw(g);
        CampusBalloons.Draw(g, TicksSinceDrawing);

        if (PointerMode == CursorMode.Free)
            CampusCursor.DrawChoice(g);
        else if (PointerMode == CursorMode.Building)
            BuildPreview.Draw(g);
        CampusCursor.DrawFinger(g);
        CampusCursor.DrawDemolition(g);
        if (IsHoldingBuildCursor && Cells.IsPlayable(PointX, PointY))
            BuildPreview.DrawDragHint(g, ++touchBuildDragFrame_);
        return true;
    }

    /// <summary>The view is laid out after its picture was drawn. It may then grow over the keypad's place, and to any size when
    /// the window has changed.</summary>
    private (int Width, int Height)? MostThatShows()
    {
        (int Width, int Height) before = picturedWindow_;
        (int width, int height) = picturedWindow_ = (Engine.Host.Width, Engine.Host.Height);
        return before == picturedWindow_ ? (GameWidth, Math.Max(GameHeight, (GameWidth + 1) * height / width + 1)) : null;
    }

    private void ShowGround(Offscreen offscreen)
    {
        // The sky.
        offscreen.Clear(106, 221, 246, 255);
        offscreen.SetStaticsTransform(-CameraX, -CameraY, 0, 1, 1);
        if (resetOffscreen_ || MapDrawFlag == 0 || offscreen.Image != groundPicture_)
            offscreen.RenderStatics();
        MapDrawFlag = 1;
    }
}
