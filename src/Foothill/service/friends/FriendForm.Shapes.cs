namespace system.form;

/// <content>Lines, frames and bands in given colours, from the outside in. An outline is one pixel wider and higher than its
/// size says; a filled shape is exactly its size.</content>
public partial class FriendForm
{
    private const int GradationBand = 4, ObiEdge = 5;

    public static void DrawLine(Graphics g, int x1, int y1, int x2, int y2, int c)
    {
        g.SetColor(c);
        g.DrawLine(x1, y1, x2, y2);
    }

    public static void DrawDotLine(Graphics g, int x1, int y1, int x2, int y2, int c)
    {
        for (int x = x1; x < x2; x += 3)
            DrawLine(g, x, y1, x + 1, y2, c);
    }

    public static void DrawRect(Graphics g, int x, int y, int w, int h, int c) => Outlines(g, x, y, w, h, c);

    public static void DrawRect2(Graphics g, int x, int y, int w, int h, int c1, int c2) => Outlines(g, x, y, w, h, c1, c2);

    public static void DrawRect3(Graphics g, int x, int y, int w, int h, int c1, int c2, int c3) =>
        Outlines(g, x, y, w, h, c1, c2, c3);

    public static void FillRect(Graphics g, int x, int y, int w, int h, int c) => Framed(g, x, y, w, h, c);

    public static void FillRect2(Graphics g, int x, int y, int w, int h, int c1, int c2) => Framed(g, x, y, w, h, c1, c2);

    public static void FillRect3(Graphics g, int x, int y, int w, int h, int c1, int c2, int c3) =>
        Framed(g, x, y, w, h, c1, c2, c3);

    public static void FillRect4(Graphics g, int x, int y, int w, int h, int c1, int c2, int c3, int c4) =>
        Framed(g, x, y, w, h, c1, c2, c3, c4);

    /// <summary>A frame, a shadow inside its lower and right edge, and the filling.</summary>
    public static void FillRectShadow(Graphics g, int x, int y, int w, int h, int c1, int c2, int c3)
    {
        DrawRect(g, x, y, w - 1, h - 1, c1);
        DrawLine(g, x + 1, y + h - 2, x + w - 2, y + h - 2, c2);
        DrawLine(g, x + w - 2, y + 1, x + w - 2, y + h - 2, c2);
        FillRect(g, x + 1, y + 1, w - 3, h - 3, c3);
    }

    /// <summary>A band with a line above and below.</summary>
    public static void DrawObi(Graphics g, int x, int y, int w, int h, int c1, int c2)
    {
        Edges(g, x, y, w, h, 1, c1);
        FillRect(g, x, y + 1, w, h - 2, c2);
    }

    /// <summary>A band with a broad edge and a line above and below, as far as its height has room for them.</summary>
    public static void DrawBonusObi(Graphics g, int x, int y, int w, int h, int c1, int c2, int c3)
    {
        const int Border = ObiEdge + 1;
        if (h < Border)
            return;
        if (h > Border)
            Edges(g, x, y + ObiEdge, w, h - 2 * ObiEdge, 1, c2);
        if (h > 2 * Border)
            FillRect(g, x, y + Border, w, h - 2 * Border, c3);
        Edges(g, x, y, w, h, ObiEdge, c1);
    }

    /// <summary>Fills a rectangle in bands of four pixels that go from one colour towards another.</summary>
    /// <param name="sx">Has no effect, since the bands are level.</param>
    /// <param name="sy">How far into the gradient the top lies.</param>
    public static void DrawGradation(Graphics g, int dx, int dy, int sx, int sy, int w, int h, int r1, int g1, int b1, int r2,
        int g2, int b2)
    {
        if (w < 1)
            return;
        int steps = h / GradationBand + 1, height = sy % GradationBand is > 0 and var rest ? rest : GradationBand;
        for (int y = 0, band = sy / GradationBand; y < h; y += height, height = GradationBand, band++)
        {
            FillRect(g, dx, dy + y, w, Math.Min(height, h - y), Rgb(Channel(r1, r2), Channel(g1, g2), Channel(b1, b2)));

            int Channel(int from, int to) => (int)Math.Clamp(from + (to - from) * band / (double)steps, 0, byte.MaxValue);
        }
    }

    private static void Outlines(Graphics g, int x, int y, int w, int h, params ReadOnlySpan<int> colours)
    {
        for (int i = 0; i < colours.Length; i++)
        {
            g.SetColor(colours[i]);
            g.DrawRect(x + i, y + i, w - 2 * i, h - 2 * i);
        }
    }

    /// <summary>The last colour fills what the others frame.</summary>
    private static void Framed(Graphics g, int x, int y, int w, int h, params ReadOnlySpan<int> colours)
    {
        int frame = colours.Length - 1;
        Outlines(g, x, y, w - 1, h - 1, colours[..frame]);
        g.SetColor(colours[frame]);
        g.FillRect(x + frame, y + frame, w - 2 * frame, h - 2 * frame);
    }

    private static void Edges(Graphics g, int x, int y, int w, int h, int thickness, int colour)
    {
        FillRect(g, x, y, w, thickness, colour);
        FillRect(g, x, y + h - thickness, w, thickness, colour);
    }
}
