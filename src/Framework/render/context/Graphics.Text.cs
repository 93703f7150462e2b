using Engine;

namespace moriv.vanta.ui;

/// <summary>Plain text. Callers hand in the Japanese source text, which is translated here. The screen draws it at once, or after
/// the meshes of an open batching frame; on other targets it is noted on the picture and drawn where that is shown.</summary>
public partial class Graphics
{
    private static readonly GLText LabelNow = new();

    private readonly List<Font> taskFonts_ = [];

    /// <summary>Places top-anchored text by the language pack's offset.</summary>
    internal bool fontScaleOffsetEnable_ = true;

    /// <summary>Hears every text as it goes to the screen, and its place there in pixels, for those who proofread the game.</summary>
    internal static event Action<string, Area>? TextDrawn;

    public void DrawString(string? str, float x, float y) => DrawString(null, str, x, y, AnchorTopLeft);

    public void DrawString(string? str, float x, float y, int anchor) => DrawString(null, str, x, y, anchor);

    public void DrawString(string? str, float x, float y, int anchor, int color) => DrawString(null, str, x, y, anchor, color);

    public void DrawString(TextFormat? lf, string? str, float x, float y) => DrawString(lf, str, x, y, AnchorTopLeft);

    public void DrawString(TextFormat? lf, string? str, float x, float y, int anchor, int color)
    {
        int before = color_;
        SetColor(color);
        DrawString(lf, str, x, y, anchor);
        SetColor(before);
    }

    public void DrawString(long v, float x, float y) => DrawString(null, v, x, y, AnchorTopLeft);

    public void DrawString(long v, float x, float y, int anchor) => DrawString(null, v, x, y, anchor);

    public void DrawString(TextFormat? lf, long v, float x, float y) => DrawString(lf, v, x, y, AnchorTopLeft);

    public void DrawString(TextFormat? lf, long v, float x, float y, int anchor) => DrawString(lf, v.ToString(), x, y, anchor);

    public void DrawChars(char[] data, float x, float y, int off, int len) => DrawString(new string(data, off, len), x, y);

    /// <summary>The operation behind all others. Marked-up text, and lines with extra space between them, go to the text
    /// layout.</summary>
    public void DrawString(TextFormat? lf, string? str, float x, float y, int anchor)
    {
        if (str is null)
            return;
        string text = Language.TranslateText(str, true);
        if ((PeekAutoTextLayout() && text.Contains('<')) || (lineSpacing_ != 0 && text.Contains('\n')))
        {
            DrawString2(null, str, x, y, anchor);
            return;
        }

        TextScope scope = BeginText(lf, ref x, ref y, ref anchor);
        BeginRenderMatrix(ref x, ref y);
        try
        {
            if (isGUI_)
                DrawOnScreen(text, x, y, anchor);
            else if (render_ is not null)
                DrawOnPicture(render_, text, x, y, anchor);
        }
        finally
        {
            EndRenderMatrix();
            EndText(scope);
        }
    }

    public int StringWidth(string? text) => font_.StringWidth(text);

    public int StringWidth(TextFormat? lf, string? text) => font_.StringWidth(lf, text);

    public float StringWidthF(string? text) => font_.StringWidthF(text);

    public float StringWidthF(TextFormat? lf, string? text) => font_.StringWidthF(lf, text);

    private void DrawOnScreen(string text, float x, float y, int anchor)
    {
        int height = font_.GetHeight();
        if (height <= 0)
            return;
        if ((anchor & (ANCHOR_CENTER | ANCHOR_RIGHT)) != 0)
        {
            float width = font_.Measure(text);
            x -= (anchor & ANCHOR_CENTER) != 0 ? width * 0.5f : width;
        }

        if ((anchor & ANCHOR_MIDDLE) != 0)
            y -= height * 0.5f;
        else if ((anchor & ANCHOR_BOTTOM) != 0)
            y -= height;
        else if (fontScaleOffsetEnable_)
            y += font_.GetOffset() + (height * 100 / font_.GetFontScale() - height) / 2;

        float scale = GetTextScale(out float scaleY);
        y += (height - scale * height / scaleY) * 0.5f;
        GetTransPointGUI(ref x, ref y);
        TextDrawn?.Invoke(text, new Area(x, y, font_.Measure(text) * scale, height * scale));

        GLText label = glRender_ ? glTextList_.Push() : LabelNow;
        label.Set(new Area(x, y, 1, height * scaleY * 2), text, font_.UpdateGUIFont(), ToPixels(scale * height),
            font_.GetFontStyle(), GetTextColor().ToRgba());
        if (glRender_)
        {
            label.Clip.Set(clipRegion_);
        }
        else
        {
            UpdateGUIGroup();
            DrawLabel(label);
        }

        if (Config.COUNT_ENABLE)
            Config.drawStringCount_++;
    }

    /// <summary>Notes the text on the picture; the anchor is worked out where it is drawn.</summary>
    private void DrawOnPicture(Image picture, string text, float x, float y, int anchor)
    {
        if (font_.GetHeight() <= 0)
            return;
        float scale = GetTextScale(out float scaleY);
        Font font = GetTaskFont(ToPixels(font_.GetUnscaledHeight() * scale));
        y += (font.GetHeight() - scale * font.GetHeight() / scaleY) * 0.5f;
        picture.textRenderTasks_.Add(
            new Image.TextRenderTask { Text = text, X = x, Y = y, Anchor = anchor, Color = color_, Font = font });
    }

    /// <summary>The current font in a size of the picture's pixels. Notes with equal fonts share one.</summary>
    private Font GetTaskFont(int pixels)
    {
        foreach (Font known in taskFonts_)
        {
            if (known.GetSize() == pixels && known.GetStyle() == font_.GetStyle() && known.GetFontScale() == font_.GetFontScale())
                return known;
        }

        Font font = new(font_);
        font.SetSize(pixels, false);
        taskFonts_.Add(font);
        return font;
    }

    /// <summary>Text keeps its proportions: it takes the smaller of the two scales. It stays upright under a rotation.</summary>
    private float GetTextScale(out float scaleY)
    {
        float x0 = 0, y0 = 0, x1 = 1, y1 = 0, x2 = 0, y2 = 1;
        screenMatrix_.MapPoints(ref x0, ref y0);
        screenMatrix_.MapPoints(ref x1, ref y1);
        screenMatrix_.MapPoints(ref x2, ref y2);
        scaleY = MathF.Sqrt((x2 - x0) * (x2 - x0) + (y2 - y0) * (y2 - y0));
        return Math.Min(MathF.Sqrt((x1 - x0) * (x1 - x0) + (y1 - y0) * (y1 - y0)), scaleY);
    }

    /// <summary>Rounds down, but not for what a float lacks to the next whole pixel.</summary>
    private static int ToPixels(float size) => (int)(size + 0.01f);

    /// <summary>The current colour under the render mode. Subtracting leaves text as it is.</summary>
    private Color GetTextColor()
    {
        if (renderSrcRatio_ > 254 || renderOperator_ == OP_SUB)
            return drawColor_;
        float ratio = renderSrcRatio_ / 255f;
        return renderOperator_ == OP_ADD
            ? drawColor_ with { a = drawColor_.a * ratio }
            : drawColor_ with { r = drawColor_.r * ratio, g = drawColor_.g * ratio, b = drawColor_.b * ratio };
    }

    private static void DrawLabel(GLText label)
    {
        Gpu.Label(label.Position, label.Text, label.Face!, label.Size, label.Style, label.Rgba);
        if (Log.IsLoggingDrawCall)
            Log.AddLogDrawCall("* DrawString", 1);
    }

    /// <summary>Takes a format, which counts outside Japanese only, and localised shrinking into the font, the position and the
    /// anchor. <see cref="EndText"/> undoes it.</summary>
    private TextScope BeginText(TextFormat? lf, ref float x, ref float y, ref int anchor)
    {
        int size = font_.GetSize();
        bool sized = lf is not null && lf.GetFont() != -1;
        if (lf is not null && !Language.Japanese)
        {
            if (sized && lf.GetFont() != size)
                font_.SetSize(lf.GetFont());
            x = lf.GetX(x);
            y = lf.GetY(y);
            anchor = lf.GetAnchor(anchor);
        }

        if (sized || !font_.IsNeedLocalizeScale())
            return new TextScope(size, false);
        int height = font_.GetHeight();
        font_.SetSize(font_.GetLocalizeScale());
        if ((anchor & (ANCHOR_MIDDLE | ANCHOR_BOTTOM)) == 0)
            y += (height - font_.GetHeight()) * 0.5f;
        Font.LockLocalizeSetting();
        return new TextScope(size, true);
    }

    private void EndText(TextScope scope)
    {
        if (scope.Locked)
            Font.UnlockLocalizeSetting();
        if (font_.GetSize() != scope.Size)
            font_.SetSize(scope.Size);
    }

    /// <summary>The font size before a text, and whether shrinking was locked for it.</summary>
    private readonly record struct TextScope(int Size, bool Locked);

    /// <summary>A text ready to be drawn: over the meshes of the open batching frame, under the clip that held when it was drawn.
    /// </summary>
    internal sealed class GLText
    {
        public Area Position;
        public string Text = "";
        public TextFace? Face;
        public int Size;
        public TextStyle Style;
        public uint Rgba;
        public readonly Rectangle Clip = new();

        public void Set(Area position, string text, TextFace face, int size, TextStyle style, uint rgba)
        {
            Position = position;
            Text = text;
            Face = face;
            Size = size;
            Style = style;
            Rgba = rgba;
        }
    }
}
