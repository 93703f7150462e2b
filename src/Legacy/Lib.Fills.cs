using surface;

namespace ext.util;

/// <content>Render modes, fills, clips and anchored texts.</content>
public partial class Lib
{
    private const int HalfAlpha = 128, LayoutSize = 240;

    private static readonly int[] clipAreaTmp_ = new int[4], getGradationColorTmp_ = new int[3], anchor_tmp = new int[2];

    /// <summary>Sizes 0, 1 and 2 are the presets, others are pixels.</summary>
    public static void SetFontSize(Graphics? g, Font? f, int size)
    {
        if (g is null || f is null || size < 0)
            return;
        f.SetSize(size, true);
        g.SetFont(f);
    }

    /// <summary>An alpha of 0 or less leaves the render mode as it is.</summary>
    public static void SetAlpha(Graphics g, int alpha)
    {
        alpha = Math.Min(alpha, 255);
        if (alpha > 0)
            g.SetRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
    }

    public static void SetHalfDarkAlpha(Graphics g) => g.SetRenderMode(Graphics.OP_REPL, HalfAlpha, 0);

    public static void ClearAlpha(Graphics g) => g.SetRenderMode();

    public static void SetCenterOrigin(Graphics g) => SetCenterOrigin(g, LayoutSize, LayoutSize);

    /// <summary>Moves the origin so that a layout of this size lies in the middle of the view.</summary>
    public static void SetCenterOrigin(Graphics g, int width, int height)
    {
        var view = GameView.GetInstance();
        g.SetOrigin((view.GetGameWidth() - width) / 2, (view.GetGameHeight() - height) / 2);
    }

    public static void FillAlpha(Graphics g, int color, int x, int y, int w, int h, int alpha = HalfAlpha) =>
        FillAlpha(g, false, color, x, y, w, h, alpha);

    /// <summary>A see-through rectangle; the colour's own alpha does not count, nor does <paramref name="force"/>.</summary>
    public static void FillAlpha(Graphics g, bool force, int color, int x, int y, int w, int h, int alpha = HalfAlpha)
    {
        g.SetRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
        g.SetColor(color >> 16 & 255, color >> 8 & 255, color & 255);
        g.FillRect(x, y, w, h);
        g.SetRenderMode();
    }

    /// <summary>From top to bottom, in strips of <paramref name="step"/> pixels.</summary>
    public static void FillGradationRectV(Graphics g, int x, int y, int w, int h, int startColor, int endColor, int step) =>
        FillGradation(g, x, y, w, h, startColor, endColor, step, downwards: true);

    /// <summary>From left to right, in strips of <paramref name="step"/> pixels.</summary>
    public static void FillGradationRectU(Graphics g, int x, int y, int w, int h, int startColor, int endColor, int step) =>
        FillGradation(g, x, y, w, h, startColor, endColor, step, downwards: false);

    private static void FillGradation(Graphics g, int x, int y, int w, int h, int start, int end, int step, bool downwards)
    {
        if (w < 1 || h < 1)
            return;
        int extent = downwards ? h : w, strip = Math.Max(step, 1);
        int offset = 0, percent = 0;
        for (; offset < extent - strip; offset += strip)
        {
            percent = offset * 100 / extent;
            Fill(strip);
        }

        // The rest keeps the colour of the last whole strip.
        Fill(extent - offset);

        void Fill(int size)
        {
            g.SetColor(Mix(start, end, 16, percent), Mix(start, end, 8, percent), Mix(start, end, 0, percent));
            if (downwards)
                g.FillRect(x, y + offset, w, size);
            else
                g.FillRect(x + offset, y, size, h);
        }
    }

    /// <summary>Red, green and blue at so many percent of the way; beyond 0 to 100 the line goes on.</summary>
    public static int[] GetGradationColor(int startColor, int endColor, int ratio)
    {
        for (int i = 0; i < getGradationColorTmp_.Length; i++)
            getGradationColorTmp_[i] = Mix(startColor, endColor, 16 - 8 * i, ratio);
        return getGradationColorTmp_;
    }

    private static int Mix(int startColor, int endColor, int shift, int percent)
    {
        int start = startColor >> shift & 255, end = endColor >> shift & 255;
        return start + (end - start) * percent / 100;
    }

    /// <summary>Unlike that of <see cref="Graphics"/>, this colour has an alpha of 0.</summary>
    public static int GetColorOfRGB(int r, int g, int b) =>
        Math.Clamp(r, 0, 255) << 16 | Math.Clamp(g, 0, 255) << 8 | Math.Clamp(b, 0, 255);

    /// <summary>Dashes and gaps of <paramref name="step"/> pixels. The last dash is whole, also beyond the end.</summary>
    public static void DrawBrokenLine(Graphics g, int x, int y, int w, int step)
    {
        for (long offset = 0; step > 0 && offset < w; offset += 2L * step)
            g.FillRect(x + offset, y, step, 1);
    }

    /// <summary>What the clip leaves of a rectangle, as x, y, width and height; null for nothing.</summary>
    public static int[]? ClipArea(int clipX, int clipY, int clipW, int clipH, int x, int y, int w, int h)
    {
        int left = Math.Max(x, clipX), top = Math.Max(y, clipY);
        int width = Math.Min(x + w, clipX + clipW) - left, height = Math.Min(y + h, clipY + clipH) - top;
        if (width <= 0 || height <= 0)
            return null;
        (clipAreaTmp_[0], clipAreaTmp_[1], clipAreaTmp_[2], clipAreaTmp_[3]) = (left, top, width, height);
        return clipAreaTmp_;
    }

    /// <summary>The same with the context's clip, in drawing coordinates.</summary>
    public static int[]? ClipArea(Graphics g, int x, int y, int w, int h)
    {
        int[] clip = g.GetClip();
        int scale = (int)g.GetScale();
        return ClipArea(clip[0] * 100 / scale - g.GetOriginX(), clip[1] * 100 / scale - g.GetOriginY(),
            clip[2] * 100 / scale, clip[3] * 100 / scale, x, y, w, h);
    }

    /// <summary>The top left corner of an object whose anchor lies at (x, y).</summary>
    public static int[] GetAnchorPos(int x, int y, int objW, int objH, int anchor)
    {
        anchor_tmp[0] = AnchoredLeft(x, objW, anchor);
        anchor_tmp[1] = y
            - (BitCheck(anchor, Graphics.ANCHOR_MIDDLE) ? objH / 2 : BitCheck(anchor, Graphics.ANCHOR_BOTTOM) ? objH : 0);
        return anchor_tmp;
    }

    private static int AnchoredLeft(int x, int width, int anchor) =>
        x - (BitCheck(anchor, Graphics.ANCHOR_CENTER) ? width / 2 : BitCheck(anchor, Graphics.ANCHOR_RIGHT) ? width : 0);

    /// <summary>A text on a filled box; answers the text's top left corner.</summary>
    public static int[] FillString(Graphics g, string s, int fontColor, int backColor, int x, int y, int anchor)
    {
        Font font = g.GetFont();
        int width = font.StringWidth(s), height = font.GetHeight();
        int[] corner = GetAnchorPos(x, y, width, height, anchor);
        g.SetColor(backColor);
        g.FillRect(corner[0] - 1, corner[1] - 1, width + 1, height + 1);
        g.SetColor(fontColor);
        g.DrawString(s, corner[0], corner[1]);
        return corner;
    }

    /// <summary>A text with tags in the current colour, without a box to fit.</summary>
    public static void DrawString2(Graphics g, string text, int x, int y, int anchor, int lineSpace) =>
        TextLayout.Draw(g, text, x, y, -1, -1, g.GetColor(), lineSpace, anchor);
}
