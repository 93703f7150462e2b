/*
 * Rasterises single characters into shared alpha textures, so that text can be drawn as textured
 * quads. Draw turns a glyph's outline into a small bitmap, and Place packs it into the current row
 * of the newest page, opening a row or a page when it does not fit. TextFace caches the returned
 * glyphs, which point into these pages, so pages and cache have to be emptied together: Tidy goes
 * through TextFace.ForgetGlyphs, which ends in Clear.
 */
using SkiaSharp;

namespace Engine;

/// <summary>A drawn character: its place on a page, and where it lies from the pen (y downwards from the baseline).</summary>
internal readonly record struct Glyph(
    Texture? Page, int X, int Y, int Width, int Height, float Left, float Top, float Right, float Bottom);

/// <summary>Textures full of drawn characters, packed in rows.</summary>
internal static class GlyphPages
{
    private const int PageSize = 1024;
    /// <summary>
    /// Not a hard limit: a page beyond it is still added, and raises the flag that Tidy acts on.
    /// </summary>
    private const int MostPages = 16;

    private static readonly List<Texture> Pages = [];
    /// <summary>
    /// The free spot in the newest page, in pixels, and the height of the tallest glyph so far in
    /// the current row.
    /// </summary>
    private static int rowX_, rowY_, rowHeight_;
    private static bool full_;

    /// <param name="scaleX">Below 1 it narrows the glyph.</param>
    /// <param name="stroke">Added around the outline, in em.</param>
    public static Glyph Draw(SKTypeface face, int character, int size, float scaleX, bool italic, float stroke)
    {
        using var font = new SKFont(face, size)
        {
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
            Subpixel = false,
            LinearMetrics = true,
            Embolden = false,
            ScaleX = scaleX,
            SkewX = italic ? -0.25f : 0,
        };
        using SKPath? path = font.GetGlyphPath(font.GetGlyph(character));
        if (path is null || path.IsEmpty)
            return default;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        if (stroke > 0)
        {
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = size * stroke;
        }

        SKRect box = path.Bounds;
        // A stroke reaches half its width beyond a straight edge, so the whole width leaves room
        // to spare. Without a stroke it is 0.
        float margin = paint.StrokeWidth;
        int left = (int)MathF.Floor(box.Left - margin), top = (int)MathF.Floor(box.Top - margin);
        int width = (int)MathF.Ceiling(box.Right + margin) - left, height = (int)MathF.Ceiling(box.Bottom + margin) - top;
        // The strict limit leaves room for the gap of one pixel that Place adds: 1023 + 1 just
        // fills a page.
        if (width <= 0 || height <= 0 || width >= PageSize || height >= PageSize)
            return default;

        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            canvas.Translate(-left, -top);
            canvas.DrawPath(path, paint);
        }

        return Place(bitmap, left, top);
    }

    private static Glyph Place(SKBitmap bitmap, int left, int top)
    {
        int width = bitmap.Width, height = bitmap.Height;
        if (rowX_ + width + 1 > PageSize)
        {
            rowX_ = 0;
            rowY_ += rowHeight_ + 1;
            rowHeight_ = 0;
        }

        if (Pages.Count == 0 || rowY_ + height + 1 > PageSize)
        {
            if (Pages.Count >= MostPages)
                full_ = true;
            Pages.Add(new Texture(PageSize, PageSize, PixelFormat.Alpha8));
            rowX_ = rowY_ = rowHeight_ = 0;
        }

        Texture page = Pages[^1];
        byte[] pixels = page.Pixels!;
        Span<byte> source = bitmap.GetPixelSpan();
        // Rows of a texture run upwards.
        for (int y = 0; y < height; y++)
            source.Slice(y * bitmap.RowBytes, width).CopyTo(pixels.AsSpan((rowY_ + height - 1 - y) * PageSize + rowX_));
        page.ApplyUnseen(rowX_, rowY_, width, height);
        // Top is the higher coordinate because the rows were copied bottom up: with rowY_ at 0, a
        // glyph 20 high gets Top 20/1024 and Bottom 0.
        var glyph = new Glyph(page, left, top, width, height, (float)rowX_ / PageSize, (float)(rowY_ + height) / PageSize,
            (float)(rowX_ + width) / PageSize, (float)rowY_ / PageSize);
        rowX_ += width + 1;
        rowHeight_ = Math.Max(rowHeight_, height);
        return glyph;
    }

    /// <summary>Between two frames: starts anew once the pages have grown past their number.</summary>
    public static void Tidy()
    {
        // Put off until here, because quads of the running frame may still use the pages.
        if (full_)
            TextFace.ForgetGlyphs();
    }

    public static void Clear()
    {
        foreach (Texture page in Pages)
            page.Dispose();
        Pages.Clear();
        rowX_ = rowY_ = rowHeight_ = 0;
        full_ = false;
    }
}
