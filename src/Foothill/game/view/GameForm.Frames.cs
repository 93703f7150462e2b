namespace form;

/// <summary>The look that the game's windows share: frame, content panel, scroll bar. The layout is 240 wide and windows stand in
/// its middle.</summary>
public partial class GameForm
{
    private static readonly int TitleColour = Graphics.GetColorOfRGB(0, 0, 100);

    /// <summary>Draws a window with its title, <paramref name="GTop"/> pixels below the middle. The colour is black
    /// afterwards.</summary>
    /// <param name="titleRoom">What buttons leave of the title bar; 0 for all of it.</param>
    public static void DrawWindow(Graphics g, int GWidth, int GHeight, int GTop, string T_S, int titleRoom = 0)
    {
        const int TitleMargin = 8;
        int half = GWidth / 2;
        int top = 120 - GHeight / 2 + GTop;
        DrawShadow(g, 120 - half, top, GWidth + 5, GHeight + 4);
        g.FillRound(Woodwork.Line, 118 - half, top - 2, GWidth + 5, GHeight + 4, 2);
        g.FillRound((70, 84, 79), 118 - half, top - 2, GWidth + 4, GHeight + 3, 2);
        g.FillRound((229, 147, 21), 119 - half, top - 1, GWidth + 2, GHeight + 1);
        g.Fill(Woodwork.Light, 120 - half, top, GWidth, GHeight - 1);
        Piece gingham = InterfaceSheet.Gingham;
        for (int y = 0; y < GHeight - 3; y += gingham.Height)
            gingham.Cut(GWidth - 2, Math.Min(gingham.Height, GHeight - 3 - y)).Draw(g, 121 - half, top + 1 + y);
        InterfaceSheet.LeftFitting.Draw(g, 118 - half, top + GHeight - 6);
        InterfaceSheet.RightFitting.Draw(g, 115 - half + GWidth, top + GHeight - 6);
        InterfaceSheet.TitleBar.Cut(GWidth).Draw(g, 120 - half, top);
        g.Centre(T_S, 120, top + 2, TitleColour, titleRoom > 0 ? titleRoom : GWidth - 2 * TitleMargin);
        g.SetColor(0, 0, 0);
    }

    /// <summary>Darkens what lies in a rectangle a little.</summary>
    public static void DrawShadow(Graphics g, int x, int y, int width, int height) =>
        g.DrawScaledImage(imgInterface, x, y, width, height, 201, 148, 2, 2);

    /// <summary>Draws a content panel with round corners; the second corner lies outside it.</summary>
    public static void DrawBox(Graphics g, int BoxX1, int BoxY1, int BoxX2, int BoxY2)
    {
        const int Corner = 4;
        int right = BoxX2 - Corner;
        int bottom = BoxY2 - Corner;
        // A brown line sets it off from the gingham.
        g.FillRound((188, 130, 66), BoxX1 - 1, BoxY1 - 1, BoxX2 - BoxX1 + 2, BoxY2 - BoxY1 + 2, 3);
        g.Fill((253, 247, 242), BoxX1, BoxY1, BoxX2 - BoxX1, BoxY2 - BoxY1);
        g.SetColor(248, 204, 183);
        g.DrawRect(BoxX1 + 1, BoxY1 + 1, BoxX2 - BoxX1 - 3, BoxY2 - BoxY1 - 3);
        DrawCorner(BoxX1, BoxY1, 8, 0);
        DrawCorner(right, BoxY1, 12, 0);
        DrawCorner(right, bottom, 12, 4);
        DrawCorner(BoxX1, bottom, 8, 4);

        void DrawCorner(int x, int y, int sx, int sy)
        {
            g.Fill((240, 242, 250), x, y, Corner, Corner);
            g.DrawImage(imgMain, x, y, sx, sy, Corner, Corner);
        }
    }

    /// <summary>Rules a panel like an exercise book: a margin, and <paramref name="lines"/> lines from <paramref name="y"/> on.
    /// </summary>
    public static void DrawRuling(Graphics g, int left, int right, int y, int pitch, int lines)
    {
        for (int line = 0; line < lines; line++)
            g.Fill((212, 226, 248), left + 2, y + pitch * line, right - left - 4, 1);
        g.Fill((255, 195, 213), left + 7, y - pitch - 4, 1, pitch * lines + 6);
    }

    /// <summary>Draws the scroll bar of a list of <paramref name="TMax"/> rows, of which <paramref name="TBarCountMax"/> show
    /// from row <paramref name="TFormY"/> on.</summary>
    public static void DrawScrollBarY(Graphics g, int TX, int TY, int THeight, int TBarCountMax, int TFormY, int TMax)
    {
        int height = Math.Max(THeight - 1, 1);
        int places = TMax < TBarCountMax ? 1 : TMax - TBarCountMax + 1;
        int top = TY + TFormY * height / places;
        int thumb = height / places;
        g.Fill((228, 214, 218), TX, TY, 3, height);
        g.Fill((179, 118, 95), TX, top, 3, thumb + 1);
        g.Fill((255, 220, 149), TX + 1, top + 1, 1, thumb - 1);
    }
}
