/*
 * Draws strings in three ways: marked up through TextLayout, shrunk into a box one line high, and
 * with an outline. The short overloads only fill in a null format, the top-left anchor or the
 * current colour and pass on to the form that takes all arguments. The boxed and outlined forms
 * open a text scope, which may adjust position and anchor, draw with the adjusted values and close
 * the scope in a finally block. Outlines draw their copies first and the text last, at the
 * unshifted position. Width and number of the rings are static settings shared by all contexts.
 */
namespace moriv.vanta.ui;

/// <summary>Marked-up text, text fitted into a box, and outlined text. An outline is the text drawn around itself, in
/// rings.</summary>
public partial class Graphics
{
    /// <summary>Where the copies of one ring lie, in ring widths.</summary>
    private static readonly (int X, int Y)[] Ring =
        [(-1, -1), (0, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (0, 1), (1, 1)];

    /// <summary>
    /// Eight copies per ring: quality 0 gives 8, quality 2 gives 24. A quality of -1 or less gives
    /// no positive count, so the loops draw no outline and GetOutlineOffset is not reached.
    /// </summary>
    private static int OutlineCopies => Ring.Length * (outlineQuality_ + 1);

    public void DrawString2(string? str, float x, float y) => DrawString2(null, str, x, y, AnchorTopLeft);

    public void DrawString2(string? str, float x, float y, int anchor) => DrawString2(null, str, x, y, anchor);

    public void DrawString2(TextFormat? lf, string? str, float x, float y) => DrawString2(lf, str, x, y, AnchorTopLeft);

    /// <summary>Text with tags.</summary>
    public void DrawString2(TextFormat? lf, string? str, float x, float y, int anchor)
    {
        if (str is not null)
            TextLayout.Draw(lf, this, str, x, y, color_, anchor);
    }

    public void DrawString2(string? str, float x, float y, int anchor, int color) => DrawString2(null, str, x, y, anchor, color);

    public void DrawString2(TextFormat? lf, string? str, float x, float y, int anchor, int color)
    {
        // The form without a colour reads color_, so the colour is swapped in for the call and put
        // back afterwards.
        int before = color_;
        SetColor(color);
        DrawString2(lf, str, x, y, anchor);
        SetColor(before);
    }

    public void DrawText(string? str, float x, float y, float width, int anchor) => DrawText(null, str, x, y, width, anchor);

    /// <summary>Text in a box one line high; it shrinks until it fits the width.</summary>
    public void DrawText(TextFormat? lf, string? str, float x, float y, float width, int anchor = 0)
    {
        // Null leaves before the scope is opened, so there is nothing to close.
        if (str is null)
            return;
        TextScope scope = BeginTextBox(lf, ref x, ref y, anchor, out int boxAnchor);
        try
        {
            DrawInBox(str, x, y, width, color_, boxAnchor);
        }
        finally
        {
            EndText(scope);
        }
    }

    public void DrawTextBold(string? str, float x, float y, float width, int color, int anchor) =>
        DrawTextBold(null, str, x, y, width, color, anchor);

    /// <summary>The same with an outline, which shows no pictographs.</summary>
    public void DrawTextBold(TextFormat? lf, string? str, float x, float y, float width, int color, int anchor = 0)
    {
        if (str is null)
            return;
        TextScope scope = BeginTextBox(lf, ref x, ref y, anchor, out int boxAnchor);
        // The visibility flag belongs to TextLayout, not to this context, so its previous value is
        // kept and restored rather than simply set to true.
        bool pictographs = TextLayout.IsPictographVisible();
        try
        {
            TextLayout.SetPictographVisible(false);
            try
            {
                for (int i = 0; i < OutlineCopies; i++)
                {
                    (float dx, float dy) = GetOutlineOffset(i);
                    DrawInBox(str, x + dx, y + dy, width, color, boxAnchor);
                }
            }
            finally
            {
                // Restored before the text itself is drawn, so that the text shows pictographs if
                // they were visible on entry.
                TextLayout.SetPictographVisible(pictographs);
            }

            DrawInBox(str, x, y, width, color_, boxAnchor);
        }
        finally
        {
            EndText(scope);
        }
    }

    public void DrawStringBold(string? str, float x, float y, int color) =>
        DrawStringBold(null, str, x, y, color, AnchorTopLeft);

    public void DrawStringBold(string? str, float x, float y, int color, int anchor) =>
        DrawStringBold(null, str, x, y, color, anchor);

    public void DrawStringBold(TextFormat? lf, string? str, float x, float y, int color) =>
        DrawStringBold(lf, str, x, y, color, AnchorTopLeft);

    /// <summary>Text in the current colour, outlined in <paramref name="color"/>.</summary>
    public void DrawStringBold(TextFormat? lf, string? str, float x, float y, int color, int anchor)
    {
        if (str is null)
            return;
        // The translated string is tested, as the translation may bring in tags that the key
        // lacks. The setting is asked first, which saves the translation when it is off. What is
        // passed on is the untranslated str, because DrawStringBold2 translates for itself.
        if (PeekAutoTextLayout() && Language.TranslateText(str, true).Contains('<'))
            DrawStringBold2(lf, str, x, y, color, anchor);
        else
            DrawOutlined(lf, str, str, false, x, y, color, anchor);
    }

    public void DrawStringBold2(string? str, float x, float y, int color) =>
        DrawStringBold2(null, str, x, y, color, AnchorTopLeft);

    public void DrawStringBold2(string? str, float x, float y, int color, int anchor) =>
        DrawStringBold2(null, str, x, y, color, anchor);

    public void DrawStringBold2(TextFormat? lf, string? str, float x, float y, int color) =>
        DrawStringBold2(lf, str, x, y, color, AnchorTopLeft);

    /// <summary>The same for text with tags; its colours count for the text, not for the outline.</summary>
    public void DrawStringBold2(TextFormat? lf, string? str, float x, float y, int color, int anchor)
    {
        if (str is null)
            return;
        // Colour tags have to go, or they would override the outline colour inside the copies.
        // Only the outline is translated here; the text is handed on as it came.
        string outline = TextLayout.RemoveColorTag(Language.TranslateText(str, true));
        DrawOutlined(lf, str, str.Contains(Language.NAME_MARK) ? Language.Verbatim(outline) : outline, true, x, y, color, anchor);
    }

    private void DrawOutlined(TextFormat? lf, string text, string outline, bool markup, float x, float y, int color, int anchor)
    {
        int before = color_;
        // Position and anchor go in by reference, so copies and text all start from the same
        // adjusted values.
        TextScope scope = BeginText(lf, ref x, ref y, ref anchor);
        try
        {
            SetColor(color);
            for (int i = 0; i < OutlineCopies; i++)
            {
                (float dx, float dy) = GetOutlineOffset(i);
                DrawPlainOrMarkup(outline, markup, x + dx, y + dy, anchor);
            }

            // The text is drawn in the caller's colour, so this must come before it. The same call
            // in the finally block covers an exception thrown among the copies.
            SetColor(before);
            DrawPlainOrMarkup(text, markup, x, y, anchor);
        }
        finally
        {
            SetColor(before);
            EndText(scope);
        }
    }

    private void DrawPlainOrMarkup(string text, bool markup, float x, float y, int anchor)
    {
        if (markup)
            DrawString2(text, x, y, anchor);
        else
            DrawString(text, x, y, anchor);
    }

    private TextScope BeginTextBox(TextFormat? lf, ref float x, ref float y, int anchor, out int boxAnchor)
    {
        // Without a vertical anchor, as with the default 0, y stays the top of the box and the
        // text is centred inside it.
        boxAnchor = (anchor & AnchorVertical) == 0 ? anchor | ANCHOR_MIDDLE : anchor;
        TextScope scope = BeginText(lf, ref x, ref y, ref boxAnchor);
        // Tests the caller's anchor, not boxAnchor, which may have gained ANCHOR_MIDDLE above.
        // With a font height of 20 and y at 100 after BeginText, the box starts at 90 for middle,
        // 80 for bottom and 100 otherwise.
        if ((anchor & ANCHOR_MIDDLE) != 0)
            y -= font_.GetHeight() / 2;
        else if ((anchor & ANCHOR_BOTTOM) != 0)
            y -= font_.GetHeight();
        return scope;
    }

    private void DrawInBox(string text, float x, float y, float width, int color, int anchor) =>
        TextLayout.Draw(this, text, x, y, width, font_.GetHeight(), color, lineSpacing_, anchor);

    /// <summary>Where a copy of the outline lies; the innermost ring comes first.</summary>
    private static (float X, float Y) GetOutlineOffset(int copy)
    {
        // The division by Ring.Length is a whole-number one and picks the ring; the rest is in
        // floats. With width 3 and quality 2, copies 0 to 7 lie at distance 1, 8 to 15 at 2 and 16
        // to 23 at 3, so the outermost ring lies at the full width. Copy 10 takes entry 2, (1,
        // -1), and lands at (2, -2).
        float distance = (copy / Ring.Length + 1) * outlineWidth_ / (outlineQuality_ + 1);
        (int x, int y) = Ring[copy % Ring.Length];
        return (x * distance, y * distance);
    }
}
