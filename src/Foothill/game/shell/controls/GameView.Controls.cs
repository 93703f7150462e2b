using form;

namespace surface;

/// <content>Controls that the view itself draws while a form registers them, and how they are moved: scroll bars, sliders and
/// arrows.</content>
public partial class GameView
{
    /// <summary>Indexes of the two parts of a scroll bar's track, in the low bits of their values.</summary>
    internal const int PageUp = 2, PageDown = 3;

    // Parts of the pictures; those ending in _L are lit.
    public const int TEX_LEFT_ARW      = 0;
    public const int TEX_RIGHT_ARW     = 1;
    public const int TEX_LEFT_ARW_L    = 2;
    public const int TEX_RIGHT_ARW_L   = 3;
    public const int TEX_MINUS         = 4;
    public const int TEX_PLUS          = 5;
    public const int TEX_MINUS_L       = 6;
    public const int TEX_PLUS_L        = 7;
    public const int TEX_MARKER_LEFT   = 8;
    public const int TEX_MARKER_CENTER = 9;
    public const int TEX_MARKER_RIGHT  = 10;
    public const int TEX_TRACK_BAR     = 11;
    public const int TEX_NOTES         = 12;

    /// <summary>The parts are drawn at three quarters of their size.</summary>
    private const float PartScale = 0.75f;

    /// <summary>A cell drag that is on no cell.</summary>
    private const int NoCell = int.MaxValue;

    /// <summary>Picture, place, and rectangle in the picture.</summary>
    private static readonly int[][] TEXTURES =
    [
        [0,  -5,  -8,  0, 57, 15, 20],
        [0,  -4,  -8, 15, 57, 15, 20],
        [0,  -9, -12, 31, 57, 20, 26],
        [0,  -6, -12, 52, 57, 20, 26],
        [0, -11, -11,  1, 85, 22, 21],
        [0, -11, -11, 24, 85, 22, 21],
        [0, -14, -14, 47, 85, 28, 28],
        [0, -14, -14, 76, 85, 28, 28],
        [0,   0,   0, 70,  1,  7, 26],
        [0,   0,   0, 78,  1,  8, 26],
        [0,   0,   0, 87,  1,  7, 26],
        [0,  -2, -13, 73, 57,  9, 23],
        [1,   0,   0,  0,  0, 63, 22],
    ];

    private static readonly PartSheets Sheets = new(["buttoneffect.png", "notes.png"], [128, 63], TEXTURES, PartScale);
    private static readonly float[] GetImageRect_result = new float[4];

    private readonly int[] drawVerticalScroll_tmp = new int[2];

    /// <summary>Place and size at which a part is drawn, in an array that the next call overwrites.</summary>
    public static float[] GetImageRect(int imgId)
    {
        for (int i = 0; i < 2; i++)
        {
            GetImageRect_result[i] = TEXTURES[imgId][PartSheets.T_X + i] * PartScale;
            GetImageRect_result[i + 2] = TEXTURES[imgId][PartSheets.T_W + i] * PartScale;
        }

        return GetImageRect_result;
    }

    public void DrawImage(Graphics g, float x, float y, int imgId) => Sheets.Draw(g, x, y, imgId);

    public void DrawScaledImage(Graphics g, float x, float y, float w, float h, int imgId) =>
        Sheets.Draw(g, x, y, w, h, imgId);

    /// <summary>Draws a scroll bar. <paramref name="largeChange"/> entries show at once and <paramref name="maximum"/> is the
    /// last one. Returns top and length of the thumb, in an array that the next call overwrites, or null without a thumb.
    /// Type 0 is plain, 1 framed, others draw no thumb.</summary>
    public int[]? DrawVerticalScroll(Graphics g, int x, int y, int w, int h, int value, int maximum, int largeChange, bool touch,
        int type)
    {
        if (type == 0)
            g.FillRound((228, 214, 218), x, y, w + 2, h - 1);
        else
            DrawFramedTrack(g, x, y, w, h);

        maximum = Math.Max(maximum, largeChange - 1);
        int count = maximum < 0 ? 1 : maximum + 1;
        int top = y + h * value / count;
        int length = Math.Min(h * largeChange / count, y + h - top);
        if (length < 1)
            return null;

        if (type is 0 or 1)
            DrawThumb(g, x, top, type == 0 ? w + 2 : w, length, touch, type);
        drawVerticalScroll_tmp[0] = top;
        drawVerticalScroll_tmp[1] = length;
        return drawVerticalScroll_tmp;
    }

    private static void DrawFramedTrack(Graphics g, int x, int y, int w, int h)
    {
        g.Fill((168, 95, 80), x, y - 1, w + 2, h + 2);
        g.Fill((202, 150, 66), x + w / 2, y, 1, h - 2);
        g.FillRect(x, y, w, 1);
        g.FillRect(x, y + h - 3, w, 1);
    }

    /// <summary>A rounded slider with a grip of three lines, where it is long enough for them.</summary>
    private static void DrawThumb(Graphics g, int x, int top, int width, int length, bool touch, int type)
    {
        const int GripLength = 13;
        ((int, int, int) rim, (int, int, int) face) = (type, touch) switch
        {
            (0, false) => ((179, 118, 95), (255, 220, 149)),
            (0, true) => ((255, 223, 161), (240, 130, 0)),
            (_, false) => ((243, 210, 114), (202, 150, 66)),
            (_, true) => ((240, 130, 0), (240, 130, 0)),
        };
        g.FillRound(rim, x, top, width, length, length > 2 ? 1 : 0);
        g.Fill(face, x + 1, top + 1, width - 2, length - 2);
        for (int line = -1; line <= 1 && length >= GripLength; line++)
            g.Fill(rim, x + 1, top + length / 2 + 2 * line, width - 2, 1);
    }

    /// <summary>Draws the control of a kind of area, and gives the area the place where it can be touched.</summary>
    private void DrawControl(Graphics g, int id, ref Area area, int value, TouchOption? opt)
    {
        (int x, int y, int w, int h) = area;
        int middle = y + h / 2;
        switch (id)
        {
            case ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3:
                DrawScrollBar(g, id, ref area, value, opt!);
                break;
            case ID_TRACKBAR:
                DrawSlider(g, area, value, opt!);
                break;
            case ID_PLUS:
                DrawImage(g, x + 15, middle, CheckTouch(id, value) ? TEX_PLUS_L : TEX_PLUS);
                break;
            case ID_MINUS:
                DrawImage(g, x + w - 15, middle, CheckTouch(id, value) ? TEX_MINUS_L : TEX_MINUS);
                break;
            case ID_NEXT:
                DrawImage(g, x + w / 2 + 1, middle, CheckTouch(id, value) ? TEX_RIGHT_ARW_L : TEX_RIGHT_ARW);
                break;
            case ID_PREV:
                DrawImage(g, x + w / 2, middle, CheckTouch(id, value) ? TEX_LEFT_ARW_L : TEX_LEFT_ARW);
                break;
        }
    }

    /// <summary>A bar is touched at its thumb. While it is dragged it keeps the finger wherever that wanders, and the drag
    /// counts entries of the list.</summary>
    private void DrawScrollBar(Graphics g, int id, ref Area area, int value, TouchOption opt)
    {
        (int x, int y, int w, int h) = area;
        int total = opt.args![0], page = opt.args[1];
        addScrollMargin_ = (opt.flag & TouchOption.FLAG_SCROLL_BAR_ADD_MARGIN) != 0;
        bool dragged = page < total && CheckFirstTouch(id, value);
        if (dragged)
            ClearMarker();
        listTrack_ = new Area(x + g.GetOriginX(), y + g.GetOriginY(), w, h);
        if (id == ID_VSCROLLBAR3)
            return;

        int type = id == ID_VSCROLLBAR ? 0 : 1;
        if (DrawVerticalScroll(g, x, y, w, h, Get(value), total - 1, page, dragged, type) is not { } thumb)
            return;
        if (!dragged || total - page < 1)
        {
            if (page < total)
            {
                AddTrack(g, id, new Area(x, y, w, thumb[0] - y), value | PageUp, opt.args);
                AddTrack(g, id, new Area(x, thumb[0] + thumb[1], w, y + h - thumb[0] - thumb[1]), value | PageDown, opt.args);
            }

            area = new Area(x, thumb[0], 5, thumb[1]);
            return;
        }

        opt.flag |= TouchOption.FLAG_MAX_PRIORITY | TouchOption.FLAG_CANCEL_SCREEN_LIMIT;
        if (page == 1)
        {
            opt.dragCell = [x + g.GetOriginX(), y + g.GetOriginY(), w, h, 0, total];
        }
        else
        {
            float step = (float)(h - thumb[1]) / (total - page);
            opt.dragGridH = step > 0 ? step : 1;
        }

        area = new Area(x - 30, -1000, 125, 2000);
    }

    /// <summary>The track above or below the thumb, where a click turns a page. It comes before the thumb's wide margins, and
    /// takes the bar's arguments with the number of entries in a row added.</summary>
    private static void AddTrack(Graphics g, int barId, Area track, int value, int[] bar)
    {
        if (track.Height <= 1)
            return;
        int[] args = [bar[0], bar[1], GetSelectionKind(bar) ?? -1, GetColumns(barId)];
        AddTouch(g, ID_VSCROLLBTN, track.X, track.Y, track.Width, track.Height, value,
            TouchOption.Create(args, TouchOption.FLAG_TOP_PRIORITY).Margin(2, 10, 0, 0));
    }

    private void DrawSlider(Graphics g, Area area, int value, TouchOption opt)
    {
        (int x, int y, int w, int h) = area;
        int top = y + (h - 4) / 2;
        int knob = x + (w - 2) / (opt.dragCell![4] - 1) * Get(value);
        g.Fill((30, 30, 30), x + 1, top, w - 2, 4);
        g.FillRect(x, top + 1, w, 2);
        g.Fill((222, 221, 208), x + 1, top + 1, w - 2, 2);
        g.Fill(Woodwork.Brass, x + 1, top + 1, knob - x, 2);
        DrawImage(g, knob, top + 2, TEX_TRACK_BAR);
    }

    /// <summary>A press brings the knob to the hand, which then holds it.</summary>
    private void OnSlider(TouchEvent e, TouchComponent c)
    {
        if (e.type is TouchEvent.TYPE_DOWN or TouchEvent.TYPE_CELL_DRAG
            && c.option?.dragCell is [var left, _, var width, _, var places, ..])
            Set(GetTouchValueAccessor(), c.value, Math.Clamp((e.x - left) * places / width, 0, places - 1), c);
    }

    /// <summary>Draws an arrow button in the middle of the frame's place, moves the position there and returns where it is
    /// touched. One that can be held has a wide area, wider still on the outer side.</summary>
    private Area DrawArrow(Graphics g, int id, ref int x, ref int y, short[] box, int frame, int value)
    {
        const int Margin = 10, OuterMargin = 30;
        bool isLeft = frame is 0 or 3;
        int image = (isLeft ? TEX_LEFT_ARW : TEX_RIGHT_ARW) + (CheckTouch(id, value) ? TEX_LEFT_ARW_L : 0);
        float[] r = GetImageRect(image);
        x += (int)(box[0] + box[2] / 2 - (r[0] + r[2] * 0.5f));
        y += (int)(box[1] + box[3] / 2 - (r[1] + r[3] * 0.5f));
        DrawImage(g, x, y, image);

        var area = new Area((int)(x + r[0]), (int)(y + r[1]), (int)r[2], (int)r[3]);
        if (id is ID_DLGPAGE or ID_ARROW)
            return area;
        int left = id == ID_ARROWPRESS_R || (!isLeft && id != ID_ARROWPRESS_L) ? Margin : OuterMargin;
        return new Area(area.X - left, area.Y - Margin, area.Width + Margin + OuterMargin, area.Height + 2 * Margin);
    }

    private void OnScrollBar(TouchEvent e, TouchComponent c)
    {
        if (e.type is TouchEvent.TYPE_GRID_DRAG or TouchEvent.TYPE_CELL_DRAG && e.dy != NoCell)
            ScrollTo(e.type == TouchEvent.TYPE_CELL_DRAG ? e.dy : Get(c.value) + e.dy, c, GetColumns(c.id));
    }

    private void OnTrack(int type, TouchComponent c)
    {
        if (type == TouchEvent.TYPE_CLICK && c.option?.args is [_, var page, _, var columns])
            ScrollTo(Get(c.value) + ((c.value & 0xffff) == PageUp ? -page : page), c, columns);
    }

    /// <summary>The selection, where the bar has one, moves along.</summary>
    private void ScrollTo(int position, TouchComponent c, int columns)
    {
        TouchValueAccessor va = GetTouchValueAccessor();
        int[] args = c.option!.args!;
        int total = args[0], page = args[1];
        int before = Get(va, c.value);
        int now = Math.Max(Math.Min(position, total - page), 0);
        if (now == before)
            return;

        Set(va, c.value, now, c);
        if (GetSelectionKind(args) is not { } kind)
            return;
        int selected = Get(va, kind) + columns * (now - before);
        Set(va, kind, Math.Max(0, columns > 1 ? selected : Math.Min(selected, total - 1)), c);
    }

    /// <summary>Entries in a row of the list.</summary>
    private static int GetColumns(int barId) => barId == ID_VSCROLLBAR2 ? 2 : 1;

    /// <summary>The kind of value that holds the list's selection.</summary>
    private static int? GetSelectionKind(int[] args) => args.Length >= 3 && args[2] != -1 ? args[2] : null;
}
