namespace moriv.vanta.ui;

/// <summary>Drawing and measuring texts with tags without keeping a layout: the last ones are remembered, so that a text
/// drawn every frame is laid out once.</summary>
public partial class TextLayout
{
    public const int DEFAULT_CACHE_SIZE = 20;

    private const int MeasuringWidth = 1000;

    private static readonly Font CurrentFont = new();

    /// <summary>A ring: the next layout replaces the oldest.</summary>
    private static TextLayout?[] cache_ = new TextLayout?[DEFAULT_CACHE_SIZE];
    private static int cachePointer_, cacheNum_;

    /// <summary>What a cached layout was asked for: fitting the text changes its own font size and box height.</summary>
    private int requestedSize_;
    private float requestedHeight_;

    public static void Draw(Graphics g, string? text, float x, float y, int color, int anchor = 0) =>
        Draw(null, g, text, x, y, color, anchor);

    public static void Draw(TextFormat? lf, Graphics g, string? text, float x, float y, int color, int anchor = 0) =>
        Draw(lf, g, text, x, y, Unbounded, Unbounded, color, Graphics.GetLineSpace(), anchor);

    public static void Draw(Graphics g, string? text, float x, float y, float w, float h, int color, int lineSpace,
        int anchor = 0) =>
        Draw(null, g, text, x, y, w, h, color, lineSpace, anchor);

    /// <summary>Draws in a box. Without line space the text is kept on one line and shrunk to the box's width.</summary>
    public static void Draw(TextFormat? lf, Graphics g, string? text, float x, float y, float w, float h, int color,
        int lineSpace, int anchor = 0)
    {
        if (text is null)
            return;
        if (anchor == 0)
            anchor = TopLeft;
        Font font = g.GetFont(CurrentFont);
        if (lf is not null && !Language.Japanese)
        {
            x = (int)(lf.GetX(x) + 0.01f);
            y = (int)(lf.GetY(y) + 0.01f);
            anchor = lf.GetAnchor(anchor);
        }

        bool fromTop = (anchor & (Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM)) == 0;
        int height = font.GetHeight();
        bool shrunk = font.Localize(lf) && (lf?.GetFont() ?? -1) == -1;
        if (shrunk)
        {
            if (fromTop)
                y += (height - font.GetHeight()) * 0.5f;
            Font.LockLocalizeSetting();
        }

        if (!fromTop)
            g.fontScaleOffsetEnable_ = false;
        Find(text, w, h, color, lineSpace, anchor, font.GetSize()).Draw(g, x, y, 0);
        if (!fromTop)
            g.fontScaleOffsetEnable_ = true;
        if (shrunk)
            Font.UnlockLocalizeSetting();
    }

    /// <summary>Width in whole pixels, rounded down.</summary>
    public static int StringWidth(Font font, string text) => StringWidth(null, font, text);

    public static int StringWidth(TextFormat? lf, Font font, string text) => (int)(StringWidthF(lf, font, text) + 0.01f);

    public static float StringWidthF(Font font, string text) => StringWidthF(null, font, text);

    /// <summary>Width of a text with tags on one line.</summary>
    public static float StringWidthF(TextFormat? lf, Font font, string text)
    {
        int size = font.GetSize();
        bool resized = font.Localize(lf);
        float width = Find(text, MeasuringWidth, font.GetHeight(), Graphics.BLACK, 0, TopLeft, font.GetSize()).GetTextWidthF();
        if (resized)
            font.SetSize(size);
        return width;
    }

    /// <summary>The remembered layout with exactly these values, the newest first; null when there is none.</summary>
    public static TextLayout? SearchCache(string text, float w, float h, int color, int lineSpace, int anchor, int fontSize)
    {
        for (int age = 1; age <= cacheNum_; age++)
        {
            TextLayout layout = cache_[(cachePointer_ - age + cache_.Length) % cache_.Length]!;
            if (layout.requestedSize_ == fontSize && layout.color_ == color && layout.anchor_ == anchor
                && layout.lineSpace_ == lineSpace && layout.width_ == w && layout.requestedHeight_ == h
                && layout.text_ == text)
                return layout;
        }

        return null;
    }

    public static void AddCache(TextLayout layout)
    {
        if (cache_.Length == 0)
            return;
        cache_[cachePointer_]?.Dispose();
        cache_[cachePointer_] = layout;
        cachePointer_ = (cachePointer_ + 1) % cache_.Length;
        cacheNum_ = Math.Min(cacheNum_ + 1, cache_.Length);
    }

    /// <summary>Forgets the layouts: texts or faces have changed.</summary>
    public static void ClearCache()
    {
        cachePointer_ = 0;
        cacheNum_ = 0;
    }

    public static void SetCacheSize(int size)
    {
        foreach (TextLayout? layout in cache_)
            layout?.Dispose();
        cache_ = new TextLayout?[size];
        ClearCache();
    }

    private static TextLayout Find(string text, float w, float h, int color, int lineSpace, int anchor, int fontSize)
    {
        if (SearchCache(text, w, h, color, lineSpace, anchor, fontSize) is { } known)
            return known;
        var layout = new TextLayout(true)
        {
            width_ = w,
            height_ = h,
            requestedHeight_ = h,
            color_ = color,
            lineSpace_ = lineSpace,
            anchor_ = anchor,
            multiLine_ = lineSpace > 0,
            requestedSize_ = fontSize,
        };
        layout.SetFontSize(fontSize);
        layout.SetText(text);
        layout.Flush();
        AddCache(layout);
        return layout;
    }
}
