using surface;
using static form.GameForm;

namespace form;

/// <summary>The entries of <c>List</c> as rows of 16 pixels: keys, rows to touch and scroll bar. <c>FormY</c> is the first entry
/// shown and <c>StatusY</c> the cursor's row, which may be an empty one of a short list.</summary>
internal static class ScrollList
{
    public const int Rows = 6, Pitch = 16;

    /// <summary>Top of the first row's cursor bar in the standard window.</summary>
    private const int FirstRow = 93;

    private const int RowLeft = 24, RowWidth = 189, BarX = 219, BarWidth = 3;

    /// <summary>The cursor's place in the list.</summary>
    public static int Index => FormY + StatusY;

    public static bool IsOnEntry => Index < ListMax;

    public static int Entry => List[Index];

    /// <summary>For <see cref="AddRows"/>: the rows of a short list come before a scroll bar that has nothing to do.</summary>
    public static int PriorityOfRows => ListMax < Rows ? TouchOption.FLAG_MAX_PRIORITY : 0;

    /// <summary>How many rows hold an entry.</summary>
    public static int Shown(int rows = Rows) => Math.Clamp(ListMax - FormY, 0, rows);

    /// <summary>Makes the list of those numbers below <paramref name="count"/> that belong in it.</summary>
    public static void Fill(int count, Func<int, bool> belongs)
    {
        ListMax = 0;
        for (int i = 0; i < count; i++)
        {
            if (belongs(i))
                List[ListMax++] = i;
        }
    }

    /// <summary>Up and down: the list scrolls at its edges, and the cursor goes round at its ends.</summary>
    public static void Update(int rows = Rows)
    {
        int lastScroll = Math.Max(ListMax - rows, 0);
        (StatusY, FormY) = Cursor.StepDown switch
        {
            -1 when StatusY > 0 => (StatusY - 1, FormY),
            -1 when FormY > 0 => (0, FormY - 1),
            -1 => (rows - 1, lastScroll),
            1 when StatusY < rows - 1 => (StatusY + 1, FormY),
            1 when FormY < lastScroll => (rows - 1, FormY + 1),
            1 => (0, 0),
            _ => (StatusY, FormY),
        };
    }

    /// <summary>Up and down in a list that is only read: it scrolls, and stops at its ends.</summary>
    public static void UpdateWithoutCursor() => FormY = Math.Clamp(FormY + Cursor.StepDown, 0, Math.Max(ListMax - Rows, 0));

    /// <summary>Brings what touches start from in line with the keys' cursor, or the next click would jump.</summary>
    public static void Sync(SubForm host)
    {
        host.scrollValue_ = FormY;
        host.select_ = Index;
    }

    /// <summary>The other way round: the cursor goes where a touch has led.</summary>
    public static void Follow(SubForm host) => (FormY, StatusY) = (host.scrollValue_, host.select_ - host.scrollValue_);

    /// <summary>Draws the cursor bar; the rows' texts come over it.</summary>
    public static void DrawCursor(Graphics g, int top = FirstRow) => Cursor.DrawBar(g, RowLeft, top + Pitch * StatusY, RowWidth);

    /// <summary>Registers the rows that hold an entry. With <see cref="TouchOption.FLAG_MARKER"/> among the
    /// <paramref name="flags"/> a first click marks a row and a second one selects; without, every click selects.</summary>
    public static void AddRows(SubForm host, Graphics g, int flags, int rows = Rows, int top = FirstRow)
    {
        Sync(host);
        for (int row = 0; row < Shown(rows); row++)
            AddRow(g, top + Pitch * row, FormY + row, flags);
    }

    /// <summary>Registers a single row, for lists that go by pages.</summary>
    public static void AddRow(Graphics g, int y, int index, int flags) =>
        GameView.AddTouch(g, GameView.ID_SLIST, RowLeft, y, RowWidth, Pitch - 2, GameView.VALUE_SELECT | index,
            TouchOption.Create(flags).Margin(20, 20, 1, 1));

    /// <summary>Draws and registers the scroll bar. One that can scroll comes before the rows beside it.</summary>
    public static void AddScrollBar(SubForm host, Graphics g, int rows = Rows, int height = 107, int top = 86)
    {
        Sync(host);
        GameView.AddTouch(g, GameView.ID_VSCROLLBAR, BarX, top, BarWidth, height, GameView.VALUE_SCROLL,
            TouchOption.Create([ListMax, rows, GameView.VALUE_SELECT], ListMax > rows ? TouchOption.FLAG_MAX_PRIORITY : 0));
    }

    /// <summary>The same for a window whose <c>FormY</c> is a page.</summary>
    public static void AddPageBar(Graphics g, int pages) =>
        GameView.AddTouch(g, GameView.ID_VSCROLLBAR, BarX, 86, BarWidth, 107, GameView.VALUE_SCROLL,
            TouchOption.Create([pages, 1, GameView.VALUE_SELECT]));

    /// <summary>The full bar at the edge of a panel that has nothing to scroll.</summary>
    public static void AddIdleBar(Graphics g, int height = 107, int top = 86) =>
        GameView.AddTouch(g, GameView.ID_VSCROLLBAR, BarX, top, BarWidth, height, GameView.VALUE_NO,
            TouchOption.Create([1, 1, 0]));
}
