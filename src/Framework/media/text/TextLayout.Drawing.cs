/*
 * Draws the composed blocks of a layout, up to the character the typewriter has reached. Draw
 * first sets up matrix, coordinates, text settings and clip, then lets each block draw its share,
 * and undoes the set-up in a finally block, so that a block that throws does not leave it behind
 * for later drawing. The outlines for developers come before the clip, because they lie outside
 * the box.
 */
namespace moriv.vanta.ui;

public partial class TextLayout
{
    /// <summary>Descenders of other languages' letters reach this far below a box made for Japanese.</summary>
    private const int DescenderRoom = 2;

    private static readonly RectangleF Letter = new();

    private static bool renderRectVisible_;

    /// <summary>For developers: outlines every box.</summary>
    public static void SetRenderRectVisible(bool visible) => renderRectVisible_ = visible;

    public static bool GetRenderRectVisible() => renderRectVisible_;

    public void Draw(Graphics g, float dx, float dy) => Draw(g, dx, dy, 0);

    /// <summary>Draws what the typewriter has reached, with the box's top left at the point and scrolled up.</summary>
    public void Draw(Graphics g, float dx, float dy, float scrollV)
    {
        bool narrowed = PushProportion(g);
        g.BeginLocalCoordination(ref dx, ref dy);
        Graphics.PushAutoTextLayout(false);
        Font.PushLocalizeSetting(false);
        if (renderRectVisible_ || textCheckSize_ != 0)
            DrawBox(g, dx, dy);
        if (overArea_)
            ClipToBox(g, dx, dy);
        try
        {
            // Whole characters only, as the division drops a part. Each block takes its count off:
            // with 5 left, a block that returns 3 leaves 2 for the next.
            int left = pos_ / CharacterUnits;
            for (int i = 0; i < textBlocks_.Length && left > 0; i++)
                left -= textBlocks_[i].Draw(g, dx, dy - scrollV, dy, height_, left);
        }
        finally
        {
            Font.PopLocalizeSetting();
            g.EndLocalCoordination();
            if (narrowed)
                g.PopMatrix();
            Graphics.PopAutoTextLayout();
            if (overArea_)
                g.PopClip();
            // Stops at the largest value instead of wrapping to a negative one.
            if (draw_ < int.MaxValue)
                draw_++;
        }
    }

    /// <summary>Under a matrix that makes things wider than high, text keeps its proportions.</summary>
    private bool PushProportion(Graphics g)
    {
        if (!g.CheckLocalMatrix())
            return false;
        RectangleF rect = g.GetTransRectGUI(0, 0, font_.GetWidth(), font_.GetHeight(), Letter);
        float ratio = rect.Height / font_.GetHeight() / (rect.Width / font_.GetWidth());
        // Written this way round so that NaN, from a size of zero, also leaves the matrix alone.
        // Twice as wide at the same height gives 0.5.
        if (!(ratio < 1))
            return false;
        g.PushMatrix(Matrix.ScaleTemporary(ratio, 1));
        return true;
    }

    /// <summary>A box without a height cuts at its sides only.</summary>
    private void ClipToBox(Graphics g, float x, float y)
    {
        if (height_ == Unbounded)
        {
            // Middle and bottom anchors put text above the point, so the clip reaches both ways: a
            // height of 30 gives y - 30 to y + 32.
            int height = GetHeight();
            g.ClipRect(x, y - height, width_, height * 2 + DescenderRoom);
            return;
        }

        g.ClipRect(x, y, width_, height_ + (!Language.Japanese && height_ > 0 ? DescenderRoom : 0));
    }

    private void DrawBox(Graphics g, float x, float y)
    {
        if (width_ == Unbounded || height_ == Unbounded)
            return;
        if (renderRectVisible_)
        {
            g.SetColor(Graphics.GREEN);
            g.DrawRect2(x - 2, y - 2, width_ + 4, height_ + 4);
        }

        if (textCheckSize_ == 0 || !autoScale_ || textBlocks_.Length == 0)
            return;
        // With -1 any shrinking is marked. With 10, a font of 12 is marked when drawn at 9 but not
        // at 11.
        int size = GetRenderingFontSize(), smallest = textCheckSize_ == -1 ? font_.GetHeight() : textCheckSize_;
        if (size >= smallest || size == font_.GetHeight())
            return;
        g.SetColor(Graphics.RED);
        for (int margin = 2; margin <= 3; margin++)
            g.DrawRect2(x - margin, y - margin, width_ + 2 * margin, height_ + 2 * margin);
    }
}
