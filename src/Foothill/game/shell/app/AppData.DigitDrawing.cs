namespace main;

/// <content>Numbers drawn with the digit animations of the common set: frame 0 to 9 are the digits, every other character is
/// the frame of its code less that of "0".</content>
public partial class AppData
{
    private const int MinusFrame = 45;
    private const int NumberAnchor = Graphics.ANCHOR_LEFT, TextAnchor = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP;

    public void DrawNumImage(Graphics g, int seb, long value, int x, int y) => DrawNumImage(g, seb, value, x, y, 0);

    public void DrawNumImage(Graphics g, int seb, long value, int x, int y, int padding) =>
        DrawNumImage(g, seb, value, x, y, padding, NumberAnchor);

    public void DrawNumImage(Graphics g, int seb, long value, int x, int y, int padding, int anchor) =>
        DrawNumImage(g, seb, "", value, "", x, y, padding, anchor);

    public void DrawNumImage(Graphics g, int seb, string header, long value, string footer, int x, int y) =>
        DrawNumImage(g, seb, header, value, footer, x, y, 0);

    public void DrawNumImage(Graphics g, int seb, string header, long value, string footer, int x, int y, int padding) =>
        DrawNumImage(g, seb, header, value, footer, x, y, padding, NumberAnchor);

    /// <summary>Draws a number between two texts, one cell a character.</summary>
    public void DrawNumImage(Graphics g, int seb, string header, long value, string footer, int x, int y, int padding, int anchor)
    {
        Span<char> digits = stackalloc char[20];
        Magnitude(value).TryFormat(digits, out int count);
        int minus = value < 0 ? 1 : 0;
        (x, y, int step) = Place(seb, minus + count + header.Length + footer.Length, x, y, padding, anchor);
        x = DrawCells(g, seb, header, x, y, step);
        if (value < 0)
        {
            DrawMinus(g, seb, x, y);
            x += step;
        }

        x = DrawCells(g, seb, digits[..count], x, y, step);
        DrawCells(g, seb, footer, x, y, step);
    }

    public int DrawNumImage(Graphics g, int seb, string value, int x, int y) => DrawNumImage(g, seb, value, x, y, 0);

    public int DrawNumImage(Graphics g, int seb, string value, int x, int y, int padding) =>
        DrawNumImage(g, seb, value, x, y, padding, TextAnchor);

    /// <summary>Draws a text of digits; returns its width.</summary>
    public int DrawNumImage(Graphics g, int seb, string value, int x, int y, int padding, int anchor)
    {
        (x, y, int step) = Place(seb, value.Length, x, y, padding, anchor);
        DrawCells(g, seb, value, x, y, step);
        return value.Length * step - padding;
    }

    private static ulong Magnitude(long value) => value < 0 ? 0UL - (ulong)value : (ulong)value;

    /// <summary>Where the first of so many cells lies, and the way from one to the next.</summary>
    private (int X, int Y, int Step) Place(int seb, int cells, int x, int y, int padding, int anchor)
    {
        int[] cell = resCom_!.seb[seb].GetSprite(0, 0)!;
        int step = cell[Seb.SP_W] + padding;
        int width = cells * step - padding;
        if ((anchor & Graphics.ANCHOR_MIDDLE) != 0)
            y -= cell[Seb.SP_H] / 2;
        else if ((anchor & Graphics.ANCHOR_BOTTOM) != 0)
            y -= cell[Seb.SP_H];
        if ((anchor & Graphics.ANCHOR_CENTER) != 0)
            x -= width / 2;
        else if ((anchor & Graphics.ANCHOR_RIGHT) != 0)
            x -= width;
        return (x, y, step);
    }

    private int DrawCells(Graphics g, int seb, ReadOnlySpan<char> text, int x, int y, int step)
    {
        foreach (char c in text)
        {
            if (c != ' ')
                resCom_!.seb[seb].DrawFrame(g, x, y, resCom_.img, c - '0', -1);
            x += step;
        }

        return x;
    }

    private void DrawMinus(Graphics g, int seb, int x, int y)
    {
        if (resCom_!.seb[seb].GetMaxFrame() > MinusFrame)
        {
            resCom_.seb[seb].DrawFrame(g, x, y, resCom_.img, MinusFrame, -1);
            return;
        }

        g.SetColor(255, 255, 255);
        g.DrawString("-", x + 1, y + 1, TextAnchor);
        g.SetColor(0, 0, 0);
        g.DrawString("-", x, y, TextAnchor);
    }
}
