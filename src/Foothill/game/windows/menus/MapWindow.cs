using surface;
using static form.GameForm;

namespace form;

/// <summary>The whole campus in miniature over the view. Keys, a click or dragging the frame of the view move the pointer
/// (<c>PointerX</c>, <c>PointerY</c>), and the camera with it.</summary>
internal sealed partial class MapWindow : GameWindow
{
    /// <summary>Pixels of the campus to one of the map.</summary>
    private const int Scale = 7;

    /// <summary>Pixels from where it began at which a touch becomes a drag.</summary>
    private const int DragStart = 2;

    public override bool HandlesBack => true;

    private static GameView View => GameView.GetInstance();

    /// <summary>Where the top corner of the campus lies in the view.</summary>
    private static int OriginX => View.GetGameWidth() / 2 + 2 * MapMaxY - 2 * MapMaxX - 2;

    private static int OriginY => Math.Max(View.GetGameHeight() / 2 - 60, 54);

    /// <summary>The part of the map that the camera sees at its zoom.</summary>
    private static (int X, int Y, int Width, int Height) ViewFrame =>
        (OriginX + CameraX / Scale, OriginY + CameraY / Scale, GetGameWidth() / Scale, GetGameHeight() / Scale);

    public override void Update(SubForm host)
    {
        int across = Held(Canvas.KEY_RIGHT, Canvas.KEY_LEFT), down = -Held(Canvas.KEY_UP, Canvas.KEY_DOWN);
        // Two keys lead along the campus's own axes.
        bool isDiagonal = across != 0 && down != 0;
        PointerX = Math.Clamp(PointerX + across * (isDiagonal ? 20 : 30), 90 - 30 * MapMaxY, 30 * MapMaxX - 32);
        PointerY = Math.Clamp(PointerY + down * (isDiagonal ? 10 : 30), 0, 15 * (MapMaxX + MapMaxY) - 33);
        CameraControl();
        // A view that was gliding when the map opened stays where the map leaves it.
        HosokuTime = 0;

        if (Cursor.Back() || Cursor.Select())
        {
            MapDrawFlag = 0;
            ModeForm = WindowId.None;
        }
    }

    public override bool OnTouch(SubForm host, TouchEvent e)
    {
        if (e.component.id != GameView.ID_CAMERA)
            return true;
        host.OnTouchCamera(e.type, 0, e);
        return false;
    }

    /// <summary>A click on the frame closes the map there, one beside it moves the frame; the frame can be dragged.</summary>
    public static void Touch(SubForm host, int type, TouchEvent e)
    {
        (int x, int y, int width, int height) = ViewFrame;
        bool isInFrame = MorivMath.CheckHitPointRect(e.x, e.y, x, y, width, height);
        switch (type)
        {
            case TouchEvent.TYPE_DOWN:
                host.isDragging_ = false;
                host.touchBuildDrag_ = isInFrame;
                (host.touchStart_, host.pointerStart_) = ((e.x, e.y), (PointerX, PointerY));
                break;
            case TouchEvent.TYPE_UP:
                host.touchBuildDrag_ = host.isDragging_ = false;
                break;
            case TouchEvent.TYPE_CLICK when !host.isDragging_:
                if (isInFrame)
                    Keys.KeyClick(Canvas.KEY_SELECT);
                else
                    (PointerX, PointerY) = ((e.x - OriginX) * Scale, (e.y - OriginY) * Scale);
                break;
            case TouchEvent.TYPE_GRID_DRAG when host.touchBuildDrag_:
                (int dx, int dy) = (e.x - host.touchStart_.X, e.y - host.touchStart_.Y);
                host.isDragging_ |= Math.Abs(dx) >= DragStart || Math.Abs(dy) >= DragStart;
                if (host.isDragging_)
                    (PointerX, PointerY) = (host.pointerStart_.X + dx * Scale, host.pointerStart_.Y + dy * Scale);
                break;
        }
    }

    private static int Held(int key, int opposite) => Keys.CheckKeyState(key) ? 1 : Keys.CheckKeyState(opposite) ? -1 : 0;
}
