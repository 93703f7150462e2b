using static form.GameForm;
using static form.WindowColours;

namespace form;

/// <summary>The standard window: a title, a line of headings, a panel, and a line at the foot.</summary>
internal static class Card
{
    public const int HeadingY = 70, FooterY = 198;

    private const int Middle = 120, LineRoom = 204, Gap = 4;

    public static void DrawFrame(Graphics g, string title, int room = LineRoom) => DrawWindow(g, 220, 170, 11, title, room);

    /// <summary>The frame of one of several pages, with counter and arrows; of a single page the plain one.</summary>
    public static void DrawFrame(Graphics g, string title, int page, int pages, int left = 30, int right = 206,
        int next = Canvas.KEYID_RIGHT)
    {
        if (pages < 2)
        {
            DrawFrame(g, title);
            return;
        }

        DrawFrame(g, PageArrows.Title(title, page, pages), PageArrows.TitleRoom(left, right));
        PageArrows.Add(g, left: left, right: right, next: next);
    }

    public static void DrawPanel(Graphics g) => DrawBox(g, 17, 85, 219, 195);

    /// <summary>The panel with the bar of one that does not scroll.</summary>
    public static void DrawStillPanel(Graphics g)
    {
        DrawPanel(g);
        ScrollList.AddIdleBar(g);
    }

    public static void DrawHeading(Graphics g, string text) => g.Centre(text, Middle, HeadingY, Blue, LineRoom);

    /// <summary>A centred line inside the panel.</summary>
    public static void DrawLine(Graphics g, string text, int y, int colour) => g.Centre(text, Middle, y, colour, LineRoom - 16);

    public static void DrawFooter(Graphics g, string text, int colour) => g.Centre(text, Middle, FooterY, colour, LineRoom);

    /// <summary>A caption from <paramref name="left"/> and its value up to <paramref name="right"/>; the caption gives
    /// way.</summary>
    public static void DrawFact(Graphics g, string caption, string value, int left, int right, int y)
    {
        g.Left(caption, left, y, Blue, right - left - g.StringWidth(value) - Gap);
        g.Right(value, right, y, Dark);
    }

    /// <summary>The one button of a page, lit and with the hand beside it.</summary>
    public static void DrawButton(Graphics g, string label, int x, int y, int width, int row = 0)
    {
        Cursor.DrawBar(g, x, y, width);
        Cursor.AddButton(g, x, y, width, row);
        g.Centre(label, x + width / 2, y + 1, Dark, width - 2 * Gap);
        Cursor.DrawHand(g, x + width - 3, y + 4);
    }
}
