namespace form;

/// <summary>Frames, slates and keys in the wood of the game's bars. They need no picture, so the screens that can come before
/// the pictures are loaded may use them too.</summary>
internal static class Woodwork
{
    private const int Rim = 4, Stud = 6, ShadowAlpha = 70;

    /// <summary>The tones of everything wooden: its outline, its lit edge, its face and its shaded edge.</summary>
    public static readonly (int Red, int Green, int Blue) Line = (62, 36, 0), Light = (226, 178, 112), Wood = (210, 136, 32),
        Shade = (157, 101, 24);

    public static readonly (int Red, int Green, int Blue) Brass = (255, 216, 58);

    private static readonly (int Red, int Green, int Blue) Slate = (36, 80, 47);

    /// <summary>A frame round a rectangle, outside it, with a brass stud on each corner. What it frames is drawn afterwards.
    /// </summary>
    public static void DrawFrame(Graphics g, int x, int y, int width, int height)
    {
        (x, y, width, height) = (x - Rim, y - Rim, width + 2 * Rim, height + 2 * Rim);
        g.SetColor(Line.Red, Line.Green, Line.Blue, ShadowAlpha);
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

    /// <summary>Pale bands that cross, over whatever colour the body of a window has.</summary>
    public static void DrawGingham(Graphics g, int x, int y, int width, int height)
    {
        const int Band = 4;
        g.SetColor(248, 234, 218, 110);
        for (int across = 0; across < width; across += 2 * Band)
            g.FillRect(x + across, y, Math.Min(Band, width - across), height);
        for (int down = 0; down < height; down += 2 * Band)
            g.FillRect(x, y + down, width, Math.Min(Band, height - down));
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
