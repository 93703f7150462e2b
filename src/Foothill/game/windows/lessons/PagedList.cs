using static form.GameForm;

namespace form;

/// <summary>The entries of <c>List</c> in pages of five rows. <c>StatusX</c> is the page and <c>StatusY</c> the cursor's row.
/// </summary>
internal static class PagedList
{
    public const int Rows = 5;

    public static int Pages => (ListMax - 1) / Rows + 1;

    /// <summary>How many rows of this page hold an entry.</summary>
    public static int Shown => Math.Clamp(ListMax - StatusX * Rows, 0, Rows);

    public static bool IsOnEntry => StatusY < Shown;

    public static int Entry => EntryOf(StatusY);

    public static int EntryOf(int row) => List[StatusX * Rows + row];

    public static int TextY(int row) => 94 + ScrollList.Pitch * row;

    public static void Update()
    {
        Cursor.WrapAcross(ref StatusX, Pages);
        // The last page may be shorter than the one before.
        StatusY = Math.Clamp(StatusY, 0, Math.Max(Shown - 1, 0));
        Cursor.Wrap(ref StatusY, Shown);
    }

    /// <summary>Draws the window with its panel and cursor, and registers arrows and rows.</summary>
    public static void DrawFrame(SubForm host, Graphics g, string title)
    {
        Card.DrawFrame(g, title, StatusX, Pages, right: 210);
        DrawBox(g, 17, 85, 219, 179);
        ScrollList.DrawCursor(g);

        (host.scrollValue_, host.select_) = (0, StatusY);
        for (int row = 0; row < Shown; row++)
            ScrollList.AddRow(g, TextY(row) - 1, row, TouchOption.FLAG_MARKER);
    }
}
