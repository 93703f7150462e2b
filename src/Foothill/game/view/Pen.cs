namespace form;

/// <summary>A text or a rectangle with its colour in one call. A text is set smaller where it would not fit its <c>room</c> in
/// pixels, which long names and the words of language packs need. Without one it may reach to the border of the standard window.
/// </summary>
internal static class Pen
{
    /// <summary>The room of a text beside which nothing stands.</summary>
    public const int ToBorder = int.MaxValue;

    private const int LeftBorder = 24, RightBorder = 216, SmallestFont = 4;

    /// <param name="widest">The width of the widest of several texts in a row or column, which are then all set as small as that
    /// one.</param>
    public static void Left(this Graphics g, string text, int x, int y, int colour, int room = ToBorder, int widest = 0) =>
        Write(g, text, x, y, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, colour, room, widest);

    /// <inheritdoc cref="Left(Graphics, string, int, int, int, int, int)"/>
    public static void Centre(this Graphics g, string text, int x, int y, int colour, int room = ToBorder, int widest = 0) =>
        Write(g, text, x, y, Graphics.ANCHOR_CENTER, colour, room, widest);

    /// <inheritdoc cref="Left(Graphics, string, int, int, int, int, int)"/>
    public static void Right(this Graphics g, string text, int x, int y, int colour, int room = ToBorder, int widest = 0) =>
        Write(g, text, x, y, Graphics.ANCHOR_RIGHT, colour, room, widest);

    /// <summary>A text that other languages than Japanese show in the size and at the place of <paramref name="format"/>.</summary>
    public static void Left(this Graphics g, TextFormat format, string text, int x, int y, int colour, int room)
    {
        const int Anchor = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP;
        if (Language.Japanese)
        {
            Write(g, text, x, y, Anchor, colour, room);
            return;
        }

        g.PushFont(format.GetFont());
        Write(g, text, format.GetX(x), format.GetY(y), format.GetAnchor(Anchor), colour, room);
        g.PopFont();
    }

    public static void Fill(this Graphics g, (int Red, int Green, int Blue) colour, int x, int y, int width, int height)
    {
        g.SetColor(colour.Red, colour.Green, colour.Blue);
        g.FillRect(x, y, width, height);
    }

    /// <summary>A box that lacks <paramref name="corner"/> steps of pixels at each corner.</summary>
    public static void FillRound(this Graphics g, (int Red, int Green, int Blue) colour, int x, int y, int width, int height,
        int corner = 1)
    {
        for (int step = 0; step <= corner && 2 * step < height; step++)
            g.Fill(colour, x + corner - step, y + step, width - 2 * (corner - step), height - 2 * step);
    }

    /// <summary>The bar under a choice: rounded, with a light upper and a dark lower edge in tones of its own colour.</summary>
    public static void Highlight(this Graphics g, int rgb, int x, int y, int width, int height)
    {
        (int red, int green, int blue) = Channels(rgb);
        g.FillRound((red * 3 / 4, green * 3 / 4, blue * 7 / 8), x, y, width, height);
        g.FillRound(((red + 255) / 2, (green + 255) / 2, (blue + 255) / 2), x, y, width, height - 1);
        g.Fill((red, green, blue), x, y + 1, width, height - 2);
    }

    public static (int Red, int Green, int Blue) Channels(int rgb) => (rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255);

    private static void Write(Graphics g, string text, float x, float y, int anchor, int colour, int room, int widest = 0)
    {
        g.SetColor(colour);
        if (room == ToBorder)
            room = RoomToBorder((int)x, anchor);
        int width = Math.Max(g.StringWidth(text), widest);
        // A long neighbour may leave less than no room.
        if (width == 0 || width <= room)
        {
            g.DrawString(text, x, y, anchor);
            return;
        }

        // A language pack may scale the new size too: the largest one is taken that comes out no higher than fits.
        Font font = g.GetFont();
        int size = font.GetUnscaledHeight(), fitting = font.GetHeight() * room / width;
        int smaller = Math.Max(((fitting + 1) * 100 - 1) / font.GetFontScale(), SmallestFont);
        g.PushFont(smaller);
        g.DrawString(text, x, y + (size - smaller) / 2f, anchor);
        g.PopFont();
    }

    private static int RoomToBorder(int x, int anchor) => anchor switch
    {
        Graphics.ANCHOR_RIGHT => x - LeftBorder,
        Graphics.ANCHOR_CENTER => 2 * Math.Min(x - LeftBorder, RightBorder - x),
        _ => RightBorder - x,
    };
}
