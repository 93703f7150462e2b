using main;

namespace form;

/// <summary>The camera over the campus: its zoom, and how keys, a dragged build cursor and a fling move it. While nothing else
/// moves the cursor, it is the middle of the view.</summary>
public partial class GameForm
{
    /// <summary>So much pinching at 100 % changes nothing, so that the natural size is easy to hit.</summary>
    public const int PINCH_SACLE_PADDING = 40;

    /// <summary>A fling keeps this part of its speed from tick to tick, and ends below the slowest.</summary>
    private const float FlingBrake = 1.75f, SlowestFling = 0.5f;

    private const int SmallestZoom = 60, SmallestWideZoom = 75;

    private readonly int[] getScaleRange_tmp = new int[2];

    // A fling: map pixels a tick on x and z, and the fractions of a pixel that were not gone yet.
    private readonly Vector3D touchCameraSpeed_ = new(), touchCameraDecimal_ = new();

    /// <summary>The size of the view when the camera was last fitted to it, and its scale.</summary>
    private (int Width, int Height, float Scale) fittedView_;

    /// <summary>Puts the cursor in the middle of the view.</summary>
    public static void SetCursorCamera() => (PointerX, PointerY) = (CameraX + GameWidth / 2, CameraY + GameHeight / 2);

    /// <summary>Puts the middle of the view on the cursor.</summary>
    public static void CameraControl()
    {
        DebugCode = 10005;
        CentreView(PointerX, PointerY);
    }

    /// <summary>Puts the middle of the view on a map pixel.</summary>
    public static void CentreView(int x, int y) => (CameraX, CameraY) = (x - GameWidth / 2, y - GameHeight / 2);

    /// <summary>A wide view shows enough without going so far away.</summary>
    public int GetScaleMin() => view_.GetGameWidth() <= Foot.LayoutSize ? SmallestZoom : SmallestWideZoom;

    public int GetScaleMax() => 200;

    /// <summary>The least and the greatest zoom; the array is shared.</summary>
    public int[] GetScaleRange()
    {
        (getScaleRange_tmp[0], getScaleRange_tmp[1]) = (GetScaleMin(), GetScaleMax());
        return getScaleRange_tmp;
    }

    /// <summary>Zooms to a percentage within the range, about the middle of the view or the site that is chosen for building.
    /// </summary>
    public void SetScale(int scale)
    {
        int[] range = GetScaleRange();
        scale = AppData.Clamp(scale, range[0], range[1]);
        if (scale == scale_)
            return;
        MeasureView();
        if (PointerMode != CursorMode.Building)
            SetCursorCamera();
        int right = PointerX - CameraX - GameWidth / 2, down = PointerY - CameraY - GameHeight / 2, before = scale_;
        scale_ = scale;
        MeasureView();
        CameraControl();
        (CameraX, CameraY) = (CameraX - right * before / scale, CameraY - down * before / scale);
    }

    private static void MeasureView() => (DisplayX, DisplayY) = (GetGameWidth(), GetGameHeight());

    /// <summary>A school opens on the middle of the view that it was saved with. A window that changes its size keeps the middle
    /// of its view, and comes as near as it can to the zoom that was chosen, so that its former size brings back the former
    /// zoom.</summary>
    private void FitCameraToView()
    {
        int zoom = scale_;
        (int, int, float) view = (VIEW_W, VIEW_H, view_.GetScaleRatio());
        if (fittedView_ == default)
        {
            MeasureView();
            (CameraX, CameraY) = (CameraX + HalfView - GameWidth / 2, CameraY + HalfView - GameHeight / 2);
        }
        else if (fittedView_ != view)
        {
            zoom = Stops.Nearest(ChosenZoom, GetScaleMin(), GetScaleMax());
            var before = new ZoomStops(fittedView_.Scale);
            CameraX += before.ToMap(fittedView_.Width, scale_) / 2 - GetGameWidth() / 2;
            CameraY += before.ToMap(fittedView_.Height, scale_) / 2 - GetGameHeight() / 2;
            if (PointerMode == CursorMode.Building && !IsWellInSight(PointerX, PointerY))
                CameraControl();
        }

        fittedView_ = view;
        SetScale(zoom);
    }

    /// <summary>Moves cursor and view by the direction keys, or by a build cursor that is dragged to an edge. False when neither
    /// moved them. While the campus is pressed, the keys rest: else the click would mean the middle of the view.</summary>
    private bool Scroll()
    {
        (int X, int Y) direction = IsPressed(view_) ? default : CampusKeys.HeldDirection();
        bool byKeys = direction != default;
        if (!byKeys && IsDraggingBuildCursor)
            direction = CampusKeys.EdgeDirection(view_.lastTouchX, view_.lastTouchY);
        if (byKeys && PointerMode != CursorMode.Building)
            SetCursorCamera();

        // The view goes along: at an edge the cursor stays under the finger, and a site that was clicked where it shows.
        CursorTracking.Place(PointerX, PointerY);
        (int x, int y) = (PointerX, PointerY);
        (int dx, int dy) = CampusKeys.Step(direction);
        CursorTracking.Place(x + dx, y + dy);
        if (direction == default)
        {
            KeyCameraTime = 0;
            return false;
        }

        (CameraX, CameraY) = (CameraX + PointerX - x, CameraY + PointerY - y);
        if (byKeys)
            Demolition.Unmark();
        KeyCameraTime++;
        PointerTime = CursorTracking.ShowTime;
        touchCameraSpeed_.Set(0, 0, 0);
        return true;
    }

    /// <summary>The cursor keeps its place in the view: the middle, or where a site for building was clicked.</summary>
    private static void MoveView(int dx, int dy)
    {
        if (PointerMode != CursorMode.Building)
            SetCursorCamera();
        (int x, int y) = (CameraX, CameraY);
        (CameraX, CameraY) = (x + dx, y + dy);
        CursorTracking.KeepCameraOnMap();
        CursorTracking.Place(PointerX + CameraX - x, PointerY + CameraY - y);
    }

    /// <summary>Whether a map pixel shows with half a cell round it, between the bars at the top and the foot of the view.</summary>
    private static bool IsWellInSight(int x, int y)
    {
        const int HalfCell = 15;
        (int right, int down) = ((x - CameraX) * scale_ / 100, (y - CameraY) * scale_ / 100);
        return right >= CampusKeys.SideEdge && right <= VIEW_W - CampusKeys.SideEdge
            && down >= CampusKeys.TopEdge && down <= VIEW_H - Foot.BandHeight - HalfCell;
    }

    /// <summary>Lets the view fly on, slower with each tick, unless it is pressed. While the ground moves under a tool, the select key
    /// only stops it: nobody could say which site is meant.</summary>
    private void Fling()
    {
        if (IsPressed(view_))
            return;
        if (PointerMode == CursorMode.Building && canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            touchCameraSpeed_.Set(0, 0, 0);
            return;
        }

        float x = touchCameraDecimal_.GetX() + touchCameraSpeed_.GetX();
        float y = touchCameraDecimal_.GetZ() + touchCameraSpeed_.GetZ();
        touchCameraSpeed_.Set(Brake(touchCameraSpeed_.GetX()), 0, Brake(touchCameraSpeed_.GetZ()));
        touchCameraDecimal_.Set(x - (int)x, 0, y - (int)y);
        MoveView((int)x, (int)y);

        static float Brake(float speed) => Math.Abs(speed / FlingBrake) < SlowestFling ? 0 : speed / FlingBrake;
    }
}
