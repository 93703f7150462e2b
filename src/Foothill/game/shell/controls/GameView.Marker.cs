using form;

namespace surface;

/// <content>What shows where one can touch: highlights, and the marker that stands on a list entry between the tap that picks it
/// and the tap that confirms it.</content>
public partial class GameView
{
    private const long NoMarker = -1;

    /// <summary>The marked area, which need not be drawn at the moment.</summary>
    private long markComponentKey_ = NoMarker;
    private int markComponentFrame_;

    /// <summary>Counts registrations, for what pulses and blinks.</summary>
    private int loopFrame_;

    /// <summary>Marker frames to be painted above all forms.</summary>
    private readonly List<MarkerFrame> delayPaintBuffer_ = [];

    /// <summary>A marker frame in surface coordinates, at the scale of the context that asked for it.</summary>
    private readonly record struct MarkerFrame(Area Area, float Scale);

    public static void ClearMarker()
    {
        if (instance_ is not { } view)
            return;
        view.markComponentKey_ = NoMarker;
        view.markComponentFrame_ = 0;
    }

    public static bool CheckMarker(int id, int value) => CheckMarker(TouchComponent.GetKey(id, value));

    public static bool CheckMarker(long key) => instance_ is { } view && view.markComponentKey_ == key;

    /// <summary>Completes what the forms registered, and paints the marker above them.</summary>
    public override void EndTouchRegist(Graphics g)
    {
        AddListAreas();
        PaintMarkers(g);
        loopFrame_ = (loopFrame_ + 1) % int.MaxValue;
        base.EndTouchRegist(g);
    }

    private void DrawHighlights(Graphics g, int id, Area area, int value, TouchOption opt, int originX, int originY)
    {
        int color = g.GetColor();
        if ((opt.flag & TouchOption.FLAG_MARKER) != 0 && CheckMarker(id, value) && !IsTouch())
            delayPaintBuffer_.Add(new MarkerFrame(area, g.GetScale()));

        Area lit = opt.args is { Length: >= 4 } a ? new Area(a[0] + originX, a[1] + originY, a[2], a[3]) : area;
        // Of several entries the current one stays plain while the others pulse.
        if ((opt.flag & TouchOption.FLAG_TOUCH_F_RECT) != 0 && (value == 0 || Get(value) != (value & 0xffff)))
        {
            int strength = (int)(FastMath.Sin(loopFrame_ % 45 * 4) * 96);
            g.SetRenderMode(Graphics.OP_ADD, strength, 255 - strength);
            g.Fill((239, 154, 22), lit.X, lit.Y, lit.Width, lit.Height);
            g.SetRenderMode();
        }

        if ((opt.flag & TouchOption.FLAG_TOUCH_RECT) != 0)
        {
            int inset = loopFrame_ / 12 % 2;
            g.SetColor(239, 154, 22);
            g.DrawRect(area.X + inset, area.Y + inset, area.Width - 2 * inset, area.Height - 2 * inset);
        }

        if ((opt.flag & TouchOption.FLAG_TOUCH_LIGHT) != 0 && CheckTouch(id, value))
        {
            g.PushRenderMode(Graphics.OP_ADD, 64, 255);
            g.Fill((255, 255, 255), lit.X, lit.Y, lit.Width, lit.Height);
            g.PopRenderMode();
        }

        g.SetColor(color);
    }

    private void AddListAreas()
    {
        TouchComponent? first = null, last = null, bar = null;
        bool hasMarker = false;
        for (int i = 0; i < GetComponentLength(); i++)
        {
            TouchComponent c = GetComponent(i);
            hasMarker |= c.Check(TouchOption.FLAG_MARKER);
            if (c.id is ID_VSCROLLBAR or ID_VSCROLLBAR3)
                bar = c;
            if (c.id != ID_SLIST)
                continue;
            if (first is null || (short)c.value < (short)first.value)
                first = c;
            if (last is null || (short)c.value > (short)last.value)
                last = c;
        }

        if (first is not null && last is not null)
            LengthenEdgeRows(first, last);
        if (bar?.option?.args is { } args && args[1] >= args[0])
            GiveBarsRoomToRows(bar);
        if (hasMarker)
        {
            AddTouchComponent(ID_UNMARKER, 0, 0, GetGameWidth(), GetGameHeight(), 0,
                TouchOption.Create(TouchOption.FLAG_THROUGH));
        }
    }

    /// <summary>The first and the last visible rows reach a little further.</summary>
    private void LengthenEdgeRows(TouchComponent first, TouchComponent last)
    {
        const int Reach = 10;
        int firstTop = first.y, lastBottom = last.y + last.height;
        for (int i = 0; i < GetComponentLength(); i++)
        {
            TouchComponent c = GetComponent(i);
            if (c.id != ID_SLIST)
                continue;
            bool isTop = c.y == firstTop, isBottom = c.y + c.height == lastBottom;
            if (isTop)
            {
                c.y -= Reach;
                c.height += Reach;
            }

            if (isBottom)
                c.height += Reach;
        }
    }

    /// <summary>A bar with nothing to scroll gives way to its rows.</summary>
    private void GiveBarsRoomToRows(TouchComponent bar)
    {
        const int Room = 20;
        bar.option!.flag |= TouchOption.FLAG_MIN_PRIORITY;
        bar.x += Room;
        for (int i = 0; i < GetComponentLength(); i++)
        {
            if (GetComponent(i).id == ID_SLIST)
                GetComponent(i).width += Room;
        }
    }

    private void PaintMarkers(Graphics g)
    {
        if (delayPaintBuffer_.Count == 0)
            return;

        float scale = g.GetScale(), displayScale = app_.GetScaleRatio(false);
        g.PushOrigin((int)(GetX() * 100 / displayScale + 0.01f), (int)(GetY() * 100 / displayScale + 0.01f), false);
        foreach (MarkerFrame frame in delayPaintBuffer_)
        {
            g.Scale(frame.Scale);
            PaintMarker(g, frame.Area);
            markComponentFrame_ = (markComponentFrame_ + 1) % int.MaxValue;
        }

        delayPaintBuffer_.Clear();
        g.Scale(scale);
        g.PopOrigin();
    }

    /// <summary>The frame fades while a second one swells outward. A row shows only its two ends: the long sides would cross letters
    /// and pictures.</summary>
    private void PaintMarker(Graphics g, Area area)
    {
        int pace = 2;
        bool isRow = area.Height <= 30;
        if (isRow)
            area = new Area(area.X, area.Y + 2, area.Width, area.Height - 4);
        if (area.Width > 30 && area.Height > 30)
        {
            area = new Area(area.X + 4, area.Y + 3, area.Width - 8, area.Height - 6);
            pace = 3;
        }

        int step = markComponentFrame_ / pace % 6;
        int strength = Math.Min(255, 256 - 32 * step);
        g.SetRenderMode(Graphics.OP_ADD, strength, 255 - strength);
        PaintFrame(g, area, 0, isRow);
        if (step > 0)
            PaintFrame(g, area, step, isRow);
        g.SetRenderMode();
    }

    private void PaintFrame(Graphics g, Area area, int growth, bool isRow)
    {
        int rise = isRow ? 0 : growth;
        int top = area.Y - rise - 3, height = area.Height + 2 * rise + 6;
        DrawScaledImage(g, area.X - growth - 3, top, 5, height, TEX_MARKER_LEFT);
        if (!isRow)
            DrawScaledImage(g, area.X + 2 - growth, top, area.Width - 4 + 2 * growth, height, TEX_MARKER_CENTER);
        DrawScaledImage(g, area.X + area.Width - 2 + growth, top, 5, height, TEX_MARKER_RIGHT);
    }

    /// <summary>Takes the marker away when something else is touched. Scrolling leaves it.</summary>
    private void OnUnmarker(int type)
    {
        if (type == TouchEvent.TYPE_DOWN)
            markComponentFrame_ = 0;
        if (type is not (TouchEvent.TYPE_DOWN or TouchEvent.TYPE_UP or TouchEvent.TYPE_DRAG) || markComponentKey_ == NoMarker)
            return;
        if (type != TouchEvent.TYPE_DRAG && IsScrollBarTouched(type))
            return;
        if (GetTouchEventKey(markComponentKey_, type) is null)
            ClearMarker();
    }

    private bool IsScrollBarTouched(int type) => GetTouchEventId(ID_VSCROLLBAR, type) is not null
        || GetTouchEventId(ID_VSCROLLBAR2, type) is not null || GetTouchEventId(ID_VSCROLLBAR3, type) is not null;
}
