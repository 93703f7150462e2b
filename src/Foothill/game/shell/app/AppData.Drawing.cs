namespace main;

/// <content>The window, the boxes and the texts of the service screens, and pictures drawn at a size of their own.</content>
public partial class AppData
{
    private const int LayoutSize = 240;

    /// <summary>Height of the title bar with its dark outline's inner side.</summary>
    private const int TitleBarHeight = 19;

    private const int TitleAnchor = Graphics.ANCHOR_CENTER;

    public void DrawWindow(Graphics g, int width, int height, int top, string title) =>
        DrawWindow(g, width, height, top, title, LayoutSize / 2);

    /// <summary>Draws a window in the middle of the layout, <paramref name="top"/> pixels lower, with its title around
    /// <paramref name="center"/>.</summary>
    public void DrawWindow(Graphics g, int width, int height, int top, string title, int center)
    {
        if (width < 1 || height < 1)
            return;

        int left = (LayoutSize - width) / 2;
        int upper = top + (LayoutSize - height) / 2;
        form.Woodwork.DrawFrame(g, left, upper - 1, width, Math.Max(height, TitleBarHeight));
        g.SetColor(42, 40, 46);
        g.FillRect(left - 1, upper - 2, width + 2, TitleBarHeight + 1);
        g.SetColor(239, 231, 210);
        g.FillRect(left, upper - 1, width, TitleBarHeight);
        if (resCom_!.seb[RESCOM_SEB_TITLEBAR].GetSprite(0, 0) is { } bar)
            g.DrawImage(resCom_.img[bar[Seb.SP_TEX_ID]], 121 - width / 2, top - height / 2 + 120, bar[Seb.SP_U], bar[Seb.SP_V],
                width - 2, bar[Seb.SP_H]);
        g.SetColor(246, 255, 242);
        g.DrawString(title, center, upper + 2, TitleAnchor);
        if (height < TitleBarHeight)
            return;

        int body = upper + TitleBarHeight - 1;
        g.SetColor(42, 40, 46);
        g.DrawRect(left - 1, body, width + 1, height - 18);
        g.SetColor(209, 218, 151);
        g.FillRect(left, body, width, height - 18);
        if (width < 2 || height <= TitleBarHeight)
            return;

        form.Woodwork.DrawGingham(g, left, body, width, height - 18);
        g.SetColor(154, 163, 84);
        g.DrawRect(left, body, width - 1, height - TitleBarHeight);
    }

    public void DrawBox(Graphics g, int BoxX1, int BoxY1, int BoxX2, int BoxY2)
    {
        int width = BoxX2 - BoxX1;
        int height = BoxY2 - BoxY1;
        g.SetColor(248, 253, 250);
        g.FillRect(BoxX1, BoxY1, width, height);
        g.SetColor(207, 245, 214);
        g.DrawRect(BoxX1, BoxY1, width - 1, height - 1);
        g.SetColor(248, 253, 250);
        g.DrawRect(BoxX1 + 1, BoxY1 + 1, width - 3, height - 3);
        g.SetColor(236, 250, 239);
        g.DrawRect(BoxX1 + 2, BoxY1 + 2, width - 5, height - 5);
    }

    /// <summary>The box of a window with a heading, which looks the same.</summary>
    public void DrawBox(Graphics g, int BoxX1, int BoxY1, int BoxX2, int BoxY2, int head) =>
        DrawBox(g, BoxX1, BoxY1, BoxX2, BoxY2);

    /// <summary>Draws a number in a colour 0xAARRGGBB and a font size.</summary>
    public static void DrawString(Graphics g, int val, int x, int y, int color, int anchor, int fontSize) =>
        DrawString(g, val.ToString(), x, y, color, anchor, fontSize);

    public static void DrawString(Graphics g, string text, int x, int y, int color, int anchor, int fontSize)
    {
        g.PushFont(fontSize);
        try
        {
            g.SetColor(color);
            g.DrawString(text, x, y, anchor);
        }
        finally
        {
            g.PopFont();
        }
    }

    /// <summary>Draws every picture of a frame at a size; -1 keeps the picture's own.</summary>
    public void DrawSebScale(Graphics g, int x, int y, Seb seb, int frame, int width, int height) =>
        DrawSebScale(g, x, y, width, height, seb, frame, -1, -1, -1, -1);

    /// <summary>The same with a part of the picture; -1 keeps the picture's own.</summary>
    public void DrawSebScale(Graphics g, int x, int y, int width, int height, Seb seb, int frame,
        int sx, int sy, int swidth, int sheight)
    {
        for (int line = 0; line < seb.GetLayersNum(); line++)
            DrawSebScale(g, x, y, width, height, seb, frame, line, sx, sy, swidth, sheight);
    }

    public void DrawSebScale(Graphics g, int x, int y, int width, int height, Seb seb, int frame, int line,
        int sx, int sy, int swidth, int sheight)
    {
        if (seb.GetSprite(frame, line) is not { } sprite || sprite[Seb.SP_TEX_ID] < 0)
            return;

        g.DrawScaledImage(seb.GetManager()!.img[sprite[Seb.SP_TEX_ID]],
            x + sprite[Seb.SP_TRANS_X], y + sprite[Seb.SP_TRANS_Y],
            Or(width, sprite[Seb.SP_W]), Or(height, sprite[Seb.SP_H]),
            Or(sx, sprite[Seb.SP_U]), Or(sy, sprite[Seb.SP_V]), Or(swidth, sprite[Seb.SP_W]), Or(sheight, sprite[Seb.SP_H]));

        static int Or(int value, int own) => value == -1 ? own : value;
    }
}
