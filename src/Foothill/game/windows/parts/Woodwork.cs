namespace form;

/// <summary>Frames, slates and keys in the wood of the game's bars. They need no picture, so the screens that can come before
/// the pictures are loaded may use them too.</summary>
internal static class Woodwork
{
    private const int Rim = 4, Stud = 6;

    private static readonly (int, int, int) Line = (62, 36, 0), Light = (226, 178, 112), Wood = (210, 136, 32);
    private static readonly (int, int, int) Shade = (157, 101, 24), Brass = (255, 216, 58), Slate = (36, 80, 47);

    /// <summary>A frame round a rectangle, outside it, with a brass stud on each corner. What it frames is drawn afterwards.
    /// </summary>
    public static void DrawFrame(Graphics g, int x, int y, int width, int height)
    {
        (x, y, width, height) = (x - Rim, y - Rim, width + 2 * Rim, height + 2 * Rim);
        g.SetColor(62, 36, 0, 70);
        g.FillRect(x + 2, y + 2, width, height);
        g.FillRound(Line, x, y, width, height);
        g.Fill(Shade, x + 1, y + 1, width - 2, height - 2);
        g.Fill(Light, x + 1, y + 1, width - 3, height - 3);
        g.Fill(Wood, x + 2, y + 2, width - 4, height - 4);
        for (int corner = 0; corner < 4; corner++)
        {
            int left = x + corner % 2 * (width - Stud), top = y + corner / 2 * (height - Stud);
            g.FillRound(Line, left, top, Stud, Stud);
            g.Fill(Brass, left + 1, top + 1, Stud - 2, Stud - 2);
        }
    }

    /// <summary>A strip of slate under one line of pale text.</summary>
    public static void DrawSlate(Graphics g, int x, int y, int width, int height) => g.FillRound(Slate, x, y, width, height, 2);

    /// <summary>A key like the soft keys: its face stands on a wooden edge, within a dark line. The edge lies below the
    /// rectangle.</summary>
    public static void DrawKey(Graphics g, int face, int x, int y, int width, int height)
    {
        g.FillRound(Line, x, y, width, height + 2, 2);
        g.FillRound(Wood, x + 1, y + 1, width - 2, height);
        g.FillRound((255, 255, 255), x + 1, y + 1, width - 2, height - 2);
        g.FillRound(Pen.Channels(face), x + 1, y + 2, width - 2, height - 3);
    }
}
