/*
 * Reads, writes, resizes and classifies the pixels of the picture's texture. Colours pass through
 * as ints of the form 0xAARRGGBB; ReadArgb and WriteArgb turn these into the four bytes per pixel
 * in the texture's array and back, and the block methods share ReadBlock and WriteBlock, differing
 * only in the converter they hand over. Single reads outside the texture take the nearest edge
 * pixel, single writes outside are dropped, and blocks that do not fit throw. Writes change the
 * byte array first and need a texture Apply to show; SetNativePixels leaves that call to its
 * caller. SetAlpha, SetTransparentEnabled and GetAlphaType share alphaType_, where -1 means not
 * yet known.
 */
using Engine;

namespace moriv.vanta.ui;

/// <summary>Reading and writing pixels. Callers count rows from the top; the texture keeps them from the bottom up. Without a
/// texture nothing happens.</summary>
public partial class Image
{
    /// <summary>
    /// The literal exceeds int.MaxValue, so the cast needs unchecked; the value is an int with only
    /// the alpha byte set.
    /// </summary>
    private const int OpaqueAlpha = unchecked((int)0xFF000000);
    private const int RgbMask = 0xFFFFFF;

    /// <summary>
    /// Row 0 from the top is row Height - 1 in the texture: with a height of 100, y = 0 reads row
    /// 99 and y = 99 reads row 0.
    /// </summary>
    public Color GetPixel(int x, int y) =>
        GetTexture2D() is { } texture ? ToColor(ReadArgb(texture, x, texture.Height - 1 - y)) : Color.White;

    /// <summary>
    /// The -1 returned without a texture has all bits set, which is opaque white, the same answer
    /// GetPixel gives.
    /// </summary>
    public int GetARGBPixel(int x, int y) =>
        GetTexture2D() is { } texture ? ReadArgb(texture, x, texture.Height - 1 - y) : -1;

    /// <summary>The colour with an alpha of 0xFF, whatever the pixel's own is.</summary>
    public int GetRGBPixel(int x, int y) => GetARGBPixel(x, y) | OpaqueAlpha;

    /// <summary>The colour between four pixels; whole numbers give the pixel itself.</summary>
    public Color GetPixelBilinear(float x, float y) =>
        GetTexture2D() is { } texture ? Sample(texture, x, texture.Height - 1 - y) : Color.White;

    public int GetARGBPixelBilinear(float x, float y) => ToArgb(GetPixelBilinear(x, y));

    public int GetRGBPixelBilinear(float x, float y) => GetARGBPixelBilinear(x, y) | OpaqueAlpha;

    public void SetPixel(int x, int y, Color color) => SetARGBPixel(x, y, ToArgb(color));

    public void SetRGBPixel(int x, int y, int color) => SetARGBPixel(x, y, color | OpaqueAlpha);

    /// <summary>Brings the whole texture up to date: meant for a few pixels.</summary>
    public void SetARGBPixel(int x, int y, int color)
    {
        if (GetTexture2D() is not { } texture)
            return;
        // A position outside the texture is ignored by WriteArgb, so it needs no check here.
        WriteArgb(texture, x, texture.Height - 1 - y, color);
        texture.Apply();
    }

    /// <summary>The block's pixels row by row from the top, from index <paramref name="off"/> on, in the given array or a new
    /// one.</summary>
    public Color[]? GetPixels(int x, int y, int width, int height, Color[]? pixels, int off) =>
        ReadBlock(x, y, width, height, pixels, off, ToColor);

    public int[]? GetARGBPixels(int x, int y, int width, int height, int[]? pixels, int off) =>
        ReadBlock(x, y, width, height, pixels, off, static argb => argb);

    public int[]? GetRGBPixels(int x, int y, int width, int height, int[]? pixels, int off) =>
        ReadBlock(x, y, width, height, pixels, off, static argb => argb | OpaqueAlpha);

    /// <summary>Writes a block, row by row from the top.</summary>
    public void SetPixels(int x, int y, int width, int height, Color[] pixels, int off) =>
        WriteBlock(x, y, width, height, pixels, off, ToArgb);

    public void SetARGBPixels(int x, int y, int width, int height, int[] pixels, int off) =>
        WriteBlock(x, y, width, height, pixels, off, static argb => argb);

    public void SetRGBPixels(int x, int y, int width, int height, int[] pixels, int off) =>
        WriteBlock(x, y, width, height, pixels, off, static rgb => rgb | OpaqueAlpha);

    /// <summary>A block as the texture stores it: bottom row first, y counted from the bottom.</summary>
    public Color[]? GetNativePixels(int x, int y, int width, int height) => MainThread.Ask(() =>
    {
        if (GetTexture2D() is not { } texture)
            return null;
        // Checked before the array is allocated, so a negative size ends in the range exception.
        CheckBlock(texture, x, y, width, height);
        var pixels = new Color[width * height];
        // With a width of 4, index 5 is column 1 of the block's second row. A width of 0 gives an
        // empty array, so the division is never reached.
        for (int i = 0; i < pixels.Length; i++)
            pixels[i] = ToColor(ReadArgb(texture, x + i % width, y + i / width));
        return pixels;
    });

    /// <summary>Writes a block as the texture stores it; it shows after <see cref="Apply"/>.</summary>
    public void SetNativePixels(int x, int y, int width, int height, Color[] pixels) => MainThread.Run(() =>
    {
        if (GetTexture2D() is not { } texture)
            return;
        CheckBlock(texture, x, y, width, height);
        // An array that is too short throws midway, with the pixels before that point already
        // written.
        for (int i = 0; i < width * height; i++)
            WriteArgb(texture, x + i % width, y + i / width, ToArgb(pixels[i]));
    });

    public void Apply() => MainThread.Run(() => GetTexture2D()?.Apply());

    /// <summary>
    /// Covers width_ by height_, whereas EraseColor takes the size from the texture itself.
    /// </summary>
    public void Clear(int color) => Clear(0, 0, width_, height_, color);

    /// <summary>
    /// Unlike the block writers this accepts an area that sticks out: WriteArgb drops what lies
    /// outside, so x = -5 with a width of 10 fills columns 0 to 4.
    /// </summary>
    public void Clear(int x, int y, int width, int height, int color)
    {
        if (GetTexture2D() is not { } texture)
            return;
        for (int row = y; row < y + height; row++)
        {
            for (int column = x; column < x + width; column++)
                WriteArgb(texture, column, texture.Height - 1 - row, color);
        }

        texture.Apply();
    }

    public void EraseColor(int color) => MainThread.Run(() =>
    {
        if (GetTexture2D() is { } texture)
            Clear(0, 0, texture.Width, texture.Height, color);
    });

    /// <summary>
    /// Each channel is clamped before shifting, so that none spills into its neighbour: r = 300, g
    /// = -5, b = 16, a = 255 gives 0xFFFF0010.
    /// </summary>
    public void EraseColor(int r, int g, int b, int a) =>
        EraseColor(Math.Clamp(a, 0, 255) << 24 | Math.Clamp(r, 0, 255) << 16 | Math.Clamp(g, 0, 255) << 8
            | Math.Clamp(b, 0, 255));

    /// <summary>Gives every pixel this alpha, 0 to 255.</summary>
    public void SetAlpha(int alpha) => MainThread.Run(() =>
    {
        if (GetTexture2D() is not { } texture || alpha == alpha_)
            return;
        alpha_ = alpha;
        byte[] bytes = texture.Pixels!;
        byte value = (byte)Math.Clamp(alpha, 0, 255);
        // Alpha is the fourth byte of each pixel, hence the start at 3 and the step of 4. The
        // former alpha values are overwritten and cannot be brought back from here.
        for (int i = 3; i < bytes.Length; i += 4)
            bytes[i] = value;
        texture.Apply();
        // Back to unknown, so that the next GetAlphaType looks at the pixels again.
        if (alpha >= 255)
            alphaType_ = -1;
        else if (alphaType_ is ALPHATYPE_OPAQUE or ALPHATYPE_ALPHATEST)
            alphaType_ = ALPHATYPE_TRANSPARENT;
    });

    /// <summary>One of the alpha types, found from the pixels when nothing told it before.</summary>
    public int GetAlphaType()
    {
        // A uniform alpha set by SetAlpha decides first: at 0 nothing is half visible, and between
        // 1 and 254 everything is, so no scan is needed.
        if (alpha_ == 0)
            return ALPHATYPE_ALPHATEST;
        if (alpha_ is > 0 and < 255)
            return ALPHATYPE_TRANSPARENT;
        if (alphaType_ != -1)
            return alphaType_;
        // Opaque is the starting answer; ClassifyAlpha replaces it only when it finds alpha. The
        // result stays in alphaType_, so later calls skip the scan.
        alphaType_ = ALPHATYPE_OPAQUE;
        if (image_ is not (null or Target))
            MainThread.Run(ClassifyAlpha);
        return alphaType_;
    }

    /// <summary>
    /// Takes effect only when SetTransparentEnabled(true) runs, and its alpha byte is ignored
    /// there.
    /// </summary>
    public void SetTransparentColor(int color) => transparentColor_ = color;

    public int GetTransparentColor() => transparentColor_;

    /// <summary>Makes every pixel of the transparent colour invisible, or the whole picture opaque. Main thread only.</summary>
    public void SetTransparentEnabled(bool enabled)
    {
        // The pixels must be copied out first, because ReplaceTexture disposes the texture they
        // come from.
        int[]? pixels = GetARGBPixels(0, 0, width_, height_, null, 0);
        if (pixels is null)
            return;
        // Read before any replacement, since afterwards image_ has the new texture's format.
        bool hadAlpha = IsAlphaFormat((Format)image_!.Format);
        if (!enabled)
        {
            if (hadAlpha)
                ReplaceTexture(new Texture(width_, height_, PixelFormat.Rgb24));
            SetRGBPixels(0, 0, width_, height_, pixels, 0);
            alphaType_ = ALPHATYPE_OPAQUE;
            return;
        }

        if (!hadAlpha)
            ReplaceTexture(new Texture(width_, height_));
        for (int i = 0; i < pixels.Length; i++)
        {
            // Only the colour bits are compared. With 0xFF00FF as the transparent colour, the
            // pixel 0xFFFF00FF becomes 0x00FF00FF: its alpha goes to 0 and its colour stays.
            if ((pixels[i] & RgbMask) == (transparentColor_ & RgbMask))
                pixels[i] &= RgbMask;
            else if (!hadAlpha)
                pixels[i] |= OpaqueAlpha;
        }

        SetARGBPixels(0, 0, width_, height_, pixels, 0);
        // Other types stay: unknown is still found by a scan, and a picture with half-visible
        // pixels keeps its type.
        if (alphaType_ == ALPHATYPE_OPAQUE)
            alphaType_ = ALPHATYPE_ALPHATEST;
    }

    public void Resize(int width, int height) => Resize(width, height, 0, 0, width_, height_);

    /// <summary>Draws a part of the picture anew at another size. A picture in an atlas cannot change its size.</summary>
    public void Resize(int width, int height, int srcX, int srcY, int srcWidth, int srcHeight)
    {
        if (atlasRegion_ is not null)
            throw new InvalidOperationException("アトラス化されています");
        MainThread.Run(() =>
        {
            if (GetTexture2D() is not { } old)
                return;
            var texture = new Texture(width, height, old.Format, old.Smooth);
            for (int row = 0; row < height; row++)
            {
                // Here row counts from the bottom. Shrinking a height of 100 to 50 reads source
                // row 0 for row 0 and source row 98 for row 49. The arithmetic is in whole
                // numbers, so Sample returns one existing pixel and blends nothing.
                int y = old.Height - srcY - srcHeight * (height - row) / height;
                for (int column = 0; column < width; column++)
                    WriteArgb(texture, column, row, ToArgb(Sample(old, srcX + column * srcWidth / width, y)));
            }

            // Only the difference in area is added, and it is taken while the old texture still
            // exists.
            if (Config.COUNT_ENABLE)
                Config.createImageArea_ += width * height - old.Width * old.Height;
            ReplaceTexture(texture);
            width_ = width;
            height_ = height;
        });
    }

    public void SetFilterMode(Filter filterMode) => MainThread.Run(() =>
    {
        if (GetTexture2D() is { } texture)
            texture.Smooth = IsSmooth(filterMode);
    });

    public void SetWrapMode(bool repeat) => MainThread.Run(() =>
    {
        if (GetTexture2D() is { } texture)
            texture.Repeat = repeat;
    });

    /// <summary>
    /// Leaves width_, height_ and the area counter alone; a caller that changes the size updates
    /// them, and must have finished reading the old texture.
    /// </summary>
    private void ReplaceTexture(Texture texture)
    {
        image_?.Dispose();
        image_ = texture;
    }

    private void ClassifyAlpha()
    {
        Texture texture = image_!;
        if (!IsAlphaFormat((Format)texture.Format))
            return;
        byte[] bytes = texture.Pixels!;
        int clear = 0, half = 0;
        for (int i = 3; i < bytes.Length; i += 4)
        {
            // Alpha 0 to 2 counts as invisible and 3 to 254 as half visible; 255 is in neither
            // count.
            if (bytes[i] < 3)
                clear++;
            else if (bytes[i] < 255)
                half++;
        }

        // What is neither half visible nor clear must be opaque. Of 100 pixels, 40 half and 60
        // clear give TRANSPARENT; 40 half and 50 clear leave 10 opaque ones and give OPATRANS. If
        // both counts are 0, the type set by GetAlphaType stands.
        if (half > 0)
            alphaType_ = texture.Width * texture.Height - half != clear ? ALPHATYPE_OPATRANS : ALPHATYPE_TRANSPARENT;
        else if (clear > 0)
            alphaType_ = ALPHATYPE_ALPHATEST;
    }

    private T[]? ReadBlock<T>(int x, int y, int width, int height, T[]? pixels, int off, Func<int, T> convert) =>
        MainThread.Ask(() =>
        {
            // The caller's array comes back untouched, or null if none was given;
            // SetTransparentEnabled relies on that null.
            if (GetTexture2D() is not { } texture)
                return pixels;
            CheckBlock(texture, x, y, width, height);
            // A new array also has room for the skipped start: off = 10 with a 4 x 3 block makes
            // 22 elements, the first 10 left at their default.
            pixels ??= new T[off + width * height];
            int index = off;
            for (int row = 0; row < height; row++)
            {
                for (int column = 0; column < width; column++)
                    pixels[index++] = convert(ReadArgb(texture, x + column, texture.Height - 1 - y - row));
            }

            return pixels;
        });

    private void WriteBlock<T>(int x, int y, int width, int height, T[] pixels, int off, Func<T, int> convert) =>
        MainThread.Run(() =>
        {
            if (GetTexture2D() is not { } texture)
                return;
            CheckBlock(texture, x, y, width, height);
            int index = off;
            for (int row = 0; row < height; row++)
            {
                for (int column = 0; column < width; column++)
                    WriteArgb(texture, x + column, texture.Height - 1 - y - row, convert(pixels[index++]));
            }

            // Once for the whole block, not for each pixel.
            texture.Apply();
        });

    /// <summary>
    /// Without this check a block that sticks out would silently repeat edge pixels when read and
    /// lose pixels when written. Touching the edge is allowed: in a width of 100, x = 90 passes
    /// with a width of 10 and throws with 11. Empty blocks pass.
    /// </summary>
    private static void CheckBlock(Texture texture, int x, int y, int width, int height)
    {
        if (x < 0 || y < 0 || width < 0 || height < 0 || x + width > texture.Width || y + height > texture.Height)
        {
            throw new ArgumentOutOfRangeException(nameof(width),
                $"{x}, {y}, {width} x {height} in {texture.Width} x {texture.Height}");
        }
    }

    private static Color Sample(Texture texture, float x, float y)
    {
        // Floor, not a plain cast, keeps the fractions between 0 and 1 for negative positions:
        // -0.25 gives left = -1 and u = 0.75. For x = 2.25, column 3 weighs a quarter and column 2
        // the rest.
        int left = (int)MathF.Floor(x), bottom = (int)MathF.Floor(y);
        float u = x - left, v = y - bottom;
        Color lower = Mix(ToColor(ReadArgb(texture, left, bottom)), ToColor(ReadArgb(texture, left + 1, bottom)), u);
        Color upper = Mix(ToColor(ReadArgb(texture, left, bottom + 1)), ToColor(ReadArgb(texture, left + 1, bottom + 1)), u);
        return Mix(lower, upper, v);
    }

    private static Color Mix(Color a, Color b, float amount) =>
        new(a.r + (b.r - a.r) * amount, a.g + (b.g - a.g) * amount, a.b + (b.b - a.b) * amount, a.a + (b.a - a.a) * amount);

    /// <summary>A pixel outside counts as the nearest one at the edge.</summary>
    private static int ReadArgb(Texture texture, int x, int row)
    {
        x = Math.Clamp(x, 0, texture.Width - 1);
        row = Math.Clamp(row, 0, texture.Height - 1);
        byte[] bytes = texture.Pixels!;
        int i = (row * texture.Width + x) * 4;
        // Every pixel takes four bytes here, even in a format without alpha; its fourth byte is
        // then ignored and the pixel counts as opaque.
        int alpha = IsAlphaFormat((Format)texture.Format) ? bytes[i + 3] : 255;
        return alpha << 24 | bytes[i] << 16 | bytes[i + 1] << 8 | bytes[i + 2];
    }

    private static void WriteArgb(Texture texture, int x, int row, int argb)
    {
        // As uint a negative number becomes huge, so one comparison rejects both ends.
        if ((uint)x >= (uint)texture.Width || (uint)row >= (uint)texture.Height)
            return;
        byte[] bytes = texture.Pixels!;
        int i = (row * texture.Width + x) * 4;
        bytes[i] = (byte)(argb >> 16);
        bytes[i + 1] = (byte)(argb >> 8);
        bytes[i + 2] = (byte)argb;
        bytes[i + 3] = (byte)(argb >> 24);
    }

    /// <summary>
    /// The unsigned shift matters for alpha: an opaque colour is a negative int, and &gt;&gt; 24
    /// would give -1 instead of 255.
    /// </summary>
    private static Color ToColor(int argb) =>
        new((argb >> 16 & 0xFF) / 255f, (argb >> 8 & 0xFF) / 255f, (argb & 0xFF) / 255f, (argb >>> 24) / 255f);

    private static int ToArgb(Color color) => Graphics.ColorToArgb(color);
}
