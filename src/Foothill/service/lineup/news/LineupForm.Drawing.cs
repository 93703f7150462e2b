using surface;

namespace form;

/// <content>The news are laid out in a square of 320 units, which is drawn as large as any window's 240.</content>
public partial class LineupForm
{
    private const int IMG_WND = 0, IMG_PRT = 1;
    private const int DesignSize = 320;
    private const float Zoom = 240f / DesignSize;
    private const int BlinkFrames = 10;
    private const int RowLeft = 33, RowWidth = 254, RowHeight = 70;
    private const int BarLeft = 293, BarTop = 52, BarWidth = 8, BarHeight = 218;

    /// <summary>The widths in which the parts of the pictures are measured; the files may be finer.</summary>
    private static readonly int[] IMAGE_WIDTH = [320, 512];

    private static readonly int[] drawVerticalScroll_tmp = new int[2];

    /// <summary>Which of two pictures shows of what blinks.</summary>
    private int Blink => animFrame1_ / BlinkFrames;

    /// <summary>The list takes no touches while the question lies over it.</summary>
    private int ListFlag => state_ == STATE_DIALOG ? TouchOption.FLAG_CANCEL_COMPONENT : 0;

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        int width = view_.GetGameWidth(), height = view_.GetGameHeight();
        g.SetColor(0, 0, 0, 128);
        g.FillRect(0, 0, width, height);

        float scale = g.GetScale();
        g.PushFont();
        g.Scale(scale * Zoom);
        g.SetOrigin(((int)(width / Zoom) - DesignSize) / 2, ((int)(height / Zoom) - DesignSize) / 2);
        try
        {
            Render(g);
        }
        finally
        {
            g.Scale(scale);
            g.SetOrigin(0, 0);
            g.PopFont();
        }
    }

    public static void DrawImage(Graphics g, int img, int dx, int dy, int sx, int sy, int w, int h) =>
        DrawScaledImage(g, img, dx, dy, w, h, sx, sy, w, h);

    public static void DrawScaledImage(Graphics g, int img, int dx, int dy, int w, int h, int sx, int sy, int sw, int sh)
    {
        if (img >= images_.Length || images_[img] is not { } image)
            return;
        g.DrawScaledImage(image, dx, dy, w, h, InFile(sx), InFile(sy), InFile(sw), InFile(sh));

        int InFile(int units) => (int)((float)units * image.GetWidth() / IMAGE_WIDTH[img] + 0.1f);
    }

    public static void DrawIcon(Graphics g, int x, int y, int icon) => g.DrawImage(icons_[icon], x, y);

    /// <summary>Draws the thumb of a bar on which <paramref name="largeChange"/> rows show and <paramref name="maximum"/> is the
    /// last. Answers its top and length, in an array that the next call overwrites; null when it has no length.</summary>
    public static int[]? DrawVerticalScroll(Graphics g, int x, int y, int w, int h, int value, int maximum, int largeChange,
        bool touch)
    {
        int rows = Math.Max(Math.Max(maximum, largeChange - 1), 0) + 1;
        int top = y + h * value / rows;
        int length = Math.Min(h * largeChange / rows, y + h - top);
        if (length < 1)
            return null;

        int part = touch ? 191 : 145;
        DrawImage(g, IMG_PRT, x - 2, top, 1, part, w + 4, 2);
        DrawScaledImage(g, IMG_PRT, x - 2, top + 1, w + 4, length - 2, 1, part + 1, 12, 43);
        DrawImage(g, IMG_PRT, x - 2, top + length - 2, 1, part + 43, w + 4, 2);
        (drawVerticalScroll_tmp[0], drawVerticalScroll_tmp[1]) = (top, length);
        return drawVerticalScroll_tmp;
    }

    private void Render(Graphics g)
    {
        DrawImage(g, IMG_WND, 0, 0, 0, 0, DesignSize, DesignSize);
        DrawCentred(g, "モリブニュース", 14, 16, Graphics.GetColorOfRGB(27, 158, 250));
        g.PushFont(Font.SIZE_SMALL);
        for (int place = 0; place < SHOW_MAX && scroll_ + place < Rows.Length; place++)
            DrawRow(g, place);
        g.PopFont();
        DrawScrollBar(g);

        if (FocusedAction is ACTION_SITE or ACTION_DOWNLOAD)
            DrawCentred(g, FocusedAction == ACTION_SITE ? "モリブプラザに飛びます" : "アプリ紹介ページに飛びます", 291, 14, Graphics.WHITE);
        DrawImage(g, IMG_PRT, 13, 290, Blink * 40 + 341, 1, 38, 30);
        DrawImage(g, IMG_PRT, 272, 290, Blink * 36 + 420, 1, 35, 30);
        if (state_ == STATE_DIALOG)
            DrawQuestion(g);
    }

    private void DrawRow(Graphics g, int place)
    {
        int row = scroll_ + place, y = 53 + 73 * place;
        DrawImage(g, IMG_PRT, RowLeft, y, 1, row == focus_ ? 1 : 74, RowWidth, RowHeight);
        if (row == focus_)
        {
            DrawImage(g, IMG_PRT, 110, y + 47, Blink * 21 + 299, 26, 20, 22);
            DrawImage(g, IMG_PRT, 252, y + 45, Blink * 30 + 280, 1, 29, 24);
        }

        AddArea(g, GameView.ID_SLIST, RowLeft, y, RowWidth, RowHeight, Tv(GameView.VALUE_SELECT, row),
            TouchOption.Create(ListFlag).Margin(120, -10, 3, 3));
        DrawIcon(g, 42, y + 8, Rows[row].icon_);
        TextLayout.Draw(g, LT(Rows[row].explain_), 117, (int)((55 + 55 * place) * 1.34f), 156, 30, Graphics.WHITE, 6,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
    }

    /// <summary>The view leaves this kind of bar to the form: its picture, and how far a drag has to go for a row.</summary>
    private void DrawScrollBar(Graphics g)
    {
        bool dragged = view_.CheckFirstTouch(GameView.ID_VSCROLLBAR3, GameView.VALUE_SCROLL);
        DrawVerticalScroll(g, BarLeft, BarTop, BarWidth, BarHeight, scroll_, Rows.Length - 1, SHOW_MAX, dragged);
        var option = TouchOption.Create([Rows.Length, SHOW_MAX, GameView.VALUE_SELECT], ListFlag);
        option.dragGridH = BarHeight * Zoom / Math.Max(Rows.Length, SHOW_MAX);
        if (dragged)
            option.Margin(DesignSize, DesignSize, DesignSize, DesignSize);
        AddArea(g, GameView.ID_VSCROLLBAR3, BarLeft, BarTop, BarWidth, BarHeight, GameView.VALUE_SCROLL, option);
    }

    private void DrawQuestion(Graphics g)
    {
        DrawScaledImage(g, IMG_PRT, 0, 103, DesignSize, 128, 258, 2, 20, 128);
        DrawButton(0);
        AddArea(g, GameView.ID_DLGCMD, 96, 193, 127, 28, 0, null);
        if (!view_.IsTouch())
        {
            int grown = animFrame2_ / 2 % 16, strength = 192 - 12 * grown;
            g.SetRenderMode(Graphics.OP_ADD, strength, 255 - strength);
            DrawButton(grown);
            g.SetRenderMode();
        }

        DrawCentred(g, FocusedAction == ACTION_SITE ? "モリブプラザへ接続します" : "アプリ紹介ページへ接続します", 142, 16, Graphics.WHITE);
        DrawCentred(g, "サイトへ行く", 199, 16, Graphics.WHITE);
        DrawImage(g, IMG_PRT, 8, 194, Blink * 32 + 280, 49, 31, 32);
        DrawImage(g, IMG_PRT, 280, 194, 376 - Blink * 32, 49, 31, 32);

        void DrawButton(int grown) =>
            DrawScaledImage(g, IMG_PRT, 96 - grown, 193 - grown / 2, 127 + 2 * grown, 28 + grown, 147, 175, 127, 28);
    }

    private static void DrawCentred(Graphics g, string text, int y, int size, int colour)
    {
        g.PushFont(size);
        g.SetColor(colour);
        g.DrawString(LT(text), DesignSize / 2, y, Graphics.ANCHOR_CENTER);
        g.PopFont();
    }

    /// <summary>The view takes an origin for its own pixels, but this one is in the smaller units, so it goes into the place.
    /// </summary>
    private static void AddArea(Graphics g, int id, int x, int y, int w, int h, int value, TouchOption? option)
    {
        (x, y) = (x + g.GetOriginX(), y + g.GetOriginY());
        g.PushOrigin(0, 0, false);
        GameView.AddTouch(g, id, x, y, w, h, value, option);
        g.PopOrigin();
    }
}
