using form;

namespace surface;

/// <content>Registration of touch areas. A form calls it where it draws the thing to touch; the area gets the margins of its
/// kind for fingers, and neighbours share what overlaps. The mouse has to hit the thing itself. Covered forms register nothing.
/// </content>
public partial class GameView
{
    // Columns of TOUCHPARAMS: hit margins, whether overlaps are shared out, whether the surface cuts the area.
    private const int TPARAM_LEFT = 0, TPARAM_RIGHT = 1, TPARAM_TOP = 2, TPARAM_BOTTOM = 3, TPARAM_COLLISION = 4,
        TPARAM_SCREEN = 5;

    /// <summary>By kind of area. Rows beside a scroll bar end before their drawn edge, to leave it room.</summary>
    private static readonly int[][] TOUCHPARAMS =
    [
        [ 10,  10,  10, 10, 1, 1],  // ID_TITLEMENU
        [120, 120, 120, 20, 1, 1],  // ID_DLGPAGE
        [ 31,  31,  18, 18, 1, 1],  // ID_DLGCMD
        [ 16,  16,   8,  8, 1, 1],  // ID_DLGSEL
        [  0,   0,   0,  0, 0, 1],  // ID_KEYCLICK
        [  0,   0,   0,  0, 1, 1],  // ID_KEYPRESS
        [  0,   0,   0,  0, 1, 1],  // ID_KEYDOWN
        [  0,   0,   0,  0, 1, 1],  // ID_KEYUP
        [ 40,  40,  10, 10, 1, 1],  // ID_MAINMENU
        [ 40,  40,  10, 10, 1, 1],  // ID_SUBMENU
        [240, 240,  10, 10, 1, 1],  // ID_LIST
        [ 80, -10,   3,  3, 1, 1],  // ID_SLIST
        [ 20,  40,   0,  0, 0, 1],  // ID_VSCROLLBAR
        [  0,   0,   0,  0, 0, 0],  // ID_VSCROLLBTN
        [ 20,  40,   0,  0, 0, 1],  // ID_VSCROLLBAR2
        [ 20,  40,   0,  0, 0, 1],  // ID_VSCROLLBAR3
        [  0,   0,   0,  0, 0, 1],  // ID_UNMARKER
        [  0,   0,   0,  0, 0, 1],  // ID_CAMERA
        [  0,   0,   0,  0, 1, 1],  // ID_ARROW
        [  5,   5,   0,  0, 0, 0],  // ID_TRACKBAR
        [  0,   0,   0,  0, 1, 1],  // ID_PLUS
        [  0,   0,   0,  0, 1, 1],  // ID_MINUS
        [  0,   0,   0,  0, 1, 1],  // ID_OVER
        [  0,   0,   0,  0, 1, 1],  // ID_ARROWPRESS
        [  0,   0,   0,  0, 1, 1],  // ID_ARROWPRESS_L
        [  0,   0,   0,  0, 1, 1],  // ID_ARROWPRESS_R
        [  0,   0,   0,  0, 1, 1],  // ID_NOTES
        [  0,   0,   0,  0, 1, 1],  // ID_NEXT
        [  0,   0,   0,  0, 1, 1],  // ID_PREV
        [  0,   0,   0,  0, 1, 1],  // ID_NO
    ];

    /// <summary>So many pixels beside a thing the mouse still hits it: beside rows, so that there are no gaps between them, beside
    /// thin bars and small arrows, and from the middle of an arrow that has no size of its own. What is large, like the bar over the
    /// campus, ends where it is drawn.</summary>
    private const int RowReach = 2, SmallReach = 5, MiddleReach = 10;

    /// <summary>The last scroll bar asked for a wide margin beside its rows.</summary>
    private bool addScrollMargin_;

    // The whole surface.

    public static TouchComponent? AddTouch(int id) => AddTouch(id, 0, null);

    public static TouchComponent? AddTouch(int id, int value) => AddTouch(id, value, null);

    public static TouchComponent? AddTouch(int id, TouchOption? opt) => AddTouch(id, 0, opt);

    public static TouchComponent? AddTouch(int id, int value, TouchOption? opt)
    {
        GameView view = GetInstance();
        return view._addTouch(null, id, 0, 0, view.GetGameWidth(), view.GetGameHeight(), value, opt);
    }

    // A rectangle in the coordinates of a drawing context.

    public static TouchComponent? AddTouch(Graphics g, int id, int x, int y, int w, int h) =>
        AddTouch(g, id, x, y, w, h, 0, null);

    public static TouchComponent? AddTouch(Graphics g, int id, int x, int y, int w, int h, int value) =>
        AddTouch(g, id, x, y, w, h, value, null);

    public static TouchComponent? AddTouch(Graphics g, int id, int x, int y, int w, int h, int value, TouchOption? opt) =>
        GetInstance()._addTouch(g, id, x, y, w, h, value, opt);

    // A part of a picture, which is drawn here.

    public static TouchComponent? AddTouch(Graphics g, int id, Image img, int x, int y, int u, int v, int w, int h) =>
        AddTouch(g, id, img, x, y, u, v, w, h, 0, null);

    public static TouchComponent? AddTouch(Graphics g, int id, Image img, int x, int y, int u, int v, int w, int h, int value) =>
        AddTouch(g, id, img, x, y, u, v, w, h, value, null);

    public static TouchComponent? AddTouch(Graphics g, int id, Image img, int x, int y, int u, int v, int w, int h, int value,
        TouchOption? opt)
    {
        g.DrawImage(img, x, y, u, v, w, h);
        TouchComponent? area = AddTouch(g, id, x, y, w, h, value, opt);
        area?.SetPaint(x + g.GetOriginX(), y + g.GetOriginY());
        return area;
    }

    // A frame of an animation. Arrows are drawn here as buttons, other frames by the caller.

    public static TouchComponent? AddTouch(Graphics g, int id, int x, int y, Seb seb, int frame) =>
        AddTouch(g, id, x, y, seb, frame, 0, null);

    public static TouchComponent? AddTouch(Graphics g, int id, int x, int y, Seb seb, int frame, int value) =>
        AddTouch(g, id, x, y, seb, frame, value, null);

    public static TouchComponent? AddTouch(Graphics? g, int id, int x, int y, Seb seb, int frame, int value, TouchOption? opt)
    {
        GameView view = GetInstance();
        short[] box = seb.GetBoundingRect(frame);
        var area = new Area(x + box[0], y + box[1], box[2], box[3]);
        if (g is not null && id is ID_DLGPAGE or ID_ARROW or ID_ARROWPRESS or ID_ARROWPRESS_L or ID_ARROWPRESS_R)
            area = view.DrawArrow(g!, id, ref x, ref y, box, frame, value);

        TouchComponent? component = view._addTouch(g, id, area.X, area.Y, area.Width, area.Height, value, opt);
        component?.SetPaint(x + (g?.GetOriginX() ?? 0), y + (g?.GetOriginY() ?? 0), frame);
        return component;
    }

    /// <summary>Whether two rectangles overlap or touch.</summary>
    public static bool CheckHitRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2) =>
        x2 + w2 >= x1 && x1 + w1 >= x2 && y2 + h2 >= y1 && y1 + h1 >= y2;

    /// <summary>A rectangle by position and size.</summary>
    private record struct Area(int X, int Y, int Width, int Height);

    /// <summary>A rectangle by its edges, while margins are added.</summary>
    private struct Edges
    {
        public int Left, Right, Top, Bottom;
    }

    /// <summary>Draws the control that belongs to the kind of area, then registers the area. Null when there is none to
    /// register.</summary>
    private TouchComponent? _addTouch(Graphics? g, int id, int x, int y, int w, int h, int value, TouchOption? opt)
    {
        if (id == ID_DLGCMD)
        {
            opt ??= TouchOption.Create();
            opt.flag |= TouchOption.FLAG_SAME_ID | TouchOption.FLAG_TOUCH_LIGHT;
        }

        var area = new Area(x, y, w, h);
        if (g is not null)
            DrawControl(g, id, ref area, value, opt);
        if (!IsFormOpen() || (opt is not null && (opt.flag & TouchOption.FLAG_CANCEL_COMPONENT) != 0))
            return null;
        if (value < 0 && Config.PRINT)
        {
            EndWithWrongValue(value);
            return null;
        }

        if (g is null)
            return Register(null, id, area, value, opt);

        int originX = g.GetOriginX(), originY = g.GetOriginY();
        g.SetOrigin(0, 0);
        try
        {
            area.X += originX;
            area.Y += originY;
            if (opt is not null)
                DrawHighlights(g, id, area, value, opt, originX, originY);
            return Register(g, id, area, value, opt, originX, originY);
        }
        finally
        {
            g.SetOrigin(originX, originY);
        }
    }

    /// <summary>Only the top form takes touches; a menu also below another menu.</summary>
    private bool IsFormOpen()
    {
        FormBase? current = formMan_.GetCurrentForm(), top = formMan_.GetTopForm();
        return current == top || (current is SubForm below && top is SubForm above && below.IsMenu() && above.IsMenu());
    }

    private void EndWithWrongValue(int value)
    {
        Dialog.Ask(Dialog.DIALOG_WARNING, "GameTouch._addTouch", MyFormBase.LT("valueの値が不正です(value=<0>)", value));
        app_.Terminate();
    }

    private TouchComponent? Register(Graphics? g, int id, Area area, int value, TouchOption? opt, int originX = 0,
        int originY = 0)
    {
        if (!registTouch)
            return null;

        int[] margin = opt?.margin ?? TOUCHPARAMS[id];
        var edges = new Edges
        {
            Left   = area.X - margin[TPARAM_LEFT],
            Right  = area.X + area.Width + margin[TPARAM_RIGHT],
            Top    = area.Y - margin[TPARAM_TOP],
            Bottom = area.Y + area.Height + margin[TPARAM_BOTTOM],
        };
        AdjustByKind(id, area, value, ref edges, ref opt);
        if (TOUCHPARAMS[id][TPARAM_SCREEN] == 1 && (opt is null || (opt.flag & TouchOption.FLAG_CANCEL_SCREEN_LIMIT) == 0))
            CutToSurface(g?.GetScale() ?? GetScaleRatio(), ref edges);

        double zoom = g is null ? 1 : (double)g.GetScale() / GetScaleRatio();
        (int left, int top, int width, int height) = Zoom(edges);
        if (AddTouchComponent(id, left, top, width, height, value, opt) is not { } component)
            return null;
        component.SetPaint(area.X, area.Y);
        if (!IsDragged(id, value))
            component.aim = Zoom(Around(area, GetMouseReach(id)));
        if (id is ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3 && opt?.args is [var total, var page, ..] && page < total)
            listBar_ = component;
        ShareOverlaps(component);
        return component;

        (int, int, int, int) Zoom(in Edges e) => (originX + (int)((e.Left - originX) * zoom),
            originY + (int)((e.Top - originY) * zoom), (int)((e.Right - e.Left) * zoom), (int)((e.Bottom - e.Top) * zoom));
    }

    private static int GetMouseReach(int id) => id switch
    {
        ID_KEYCLICK => 0,
        ID_NEXT or ID_PREV => MiddleReach,
        ID_DLGPAGE or ID_ARROW or ID_TRACKBAR => SmallReach,
        ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3 or ID_VSCROLLBTN => SmallReach,
        _ => RowReach,
    };

    private static Edges Around(Area area, int reach) => new()
    {
        Left = area.X - reach,
        Right = area.X + area.Width + reach,
        Top = area.Y - reach,
        Bottom = area.Y + area.Height + reach,
    };

    /// <summary>A scroll bar or slider that is being moved goes along with the hand wherever that wanders.</summary>
    private bool IsDragged(int id, int value) =>
        id is ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3 or ID_TRACKBAR && CheckFirstTouch(id, value);

    private void AdjustByKind(int id, Area area, int value, ref Edges edges, ref TouchOption? opt)
    {
        switch (id)
        {
            case ID_MAINMENU when formMan_.GetCurrentForm() != formMan_.GetTopForm():
                edges.Right = area.X + area.Width;
                break;
            case ID_SUBMENU when GetComponentId(ID_MAINMENU) is not null:
                edges.Left = area.X;
                break;
            case ID_SLIST when addScrollMargin_:
                edges.Right += 120;
                break;
            case ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3:
                if (IsDragged(id, value))
                {
                    (opt ??= TouchOption.Create()).flag |= TouchOption.FLAG_TOP_PRIORITY;
                }
                else
                {
                    edges.Top -= 20;
                    edges.Bottom += 20;
                }

                break;
            case ID_TRACKBAR when IsDragged(id, value):
                (opt ??= TouchOption.Create()).flag |= TouchOption.FLAG_TOP_PRIORITY;
                edges = new Edges { Right = GetGameWidth(), Bottom = GetGameHeight() };
                break;
        }
    }

    private void CutToSurface(float scale, ref Edges edges)
    {
        edges.Right = Math.Min(edges.Right, (int)(GetWidth() * 100 / scale + 0.01f));
        edges.Bottom = Math.Min(edges.Bottom, (int)(GetHeight() * 100 / scale + 0.01f));
        edges.Top = Math.Max(edges.Top, 0);
        edges.Left = Math.Max(edges.Left, 0);
    }

    /// <summary>Gives the new area and each earlier one half of what they both cover.</summary>
    private void ShareOverlaps(TouchComponent added)
    {
        int mask = GetCollisionMask(added);
        int priority = added.GetPriority();
        for (int i = 0; i < GetComponentLength(); i++)
        {
            TouchComponent other = GetComponent(i);
            if (other == added || other.GetPriority() != priority
                || ((GetCollisionMask(other) & 1 << added.id) == 0 && (mask & 1 << other.id) == 0)
                || !CheckHitRect(added.x, added.y, added.width, added.height, other.x, other.y, other.width, other.height))
                continue;
            Share(added, other);
        }
    }

    private static int GetCollisionMask(TouchComponent c) =>
        (TOUCHPARAMS[c.id][TPARAM_COLLISION] == 1 ? 1 << c.id : 0) | (c.option?.collisionBits ?? 0);

    private static void Share(TouchComponent added, TouchComponent other)
    {
        int overlapX = other.x < added.x ? other.x + other.width - added.x : added.x + added.width - other.x;
        int overlapY = other.y < added.y ? other.y + other.height - added.y : added.y + added.height - other.y;
        bool sameColumn = other.x == added.x && other.width == added.width;
        bool sameRow = other.y == added.y && other.height == added.height;
        if ((overlapX < overlapY && !sameColumn) || sameRow)
        {
            (TouchComponent left, TouchComponent right) = other.x < added.x ? (other, added) : (added, other);
            int half = overlapX / 2;
            left.width -= half;
            right.x += overlapX - half;
            right.width -= overlapX - half;
        }
        else
        {
            (TouchComponent upper, TouchComponent lower) = other.y < added.y ? (other, added) : (added, other);
            int half = overlapY / 2;
            upper.height -= half;
            lower.y += overlapY - half;
            lower.height -= overlapY - half;
        }
    }
}
