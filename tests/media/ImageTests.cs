/*
 * Checks pixel access, alpha types and the life of textures, with pictures built in memory. Png
 * encodes a column of colours, so that an Image can be made from file bytes and decoded later, or
 * decoded at once by Image.Load. The expiry tests share static state: DrawPass moves the global
 * pass counter on, Use and CheckUse mark an image as used, and UnuseExpirationImages releases what
 * has been idle too long. The pixel limit is static too, so it has to be put back after a test.
 */
using Xunit;

namespace Tests.media;

public class ImageTests
{
    private const int Red = unchecked((int)0xFFFF0000), Half = unchecked((int)0x800000FF), Clear = 0x00112233;

    /// <summary>
    /// Opaque, with x in green and y in blue, so a wrong pixel in a failed comparison tells where
    /// it came from. It holds for places below 256.
    /// </summary>
    private static int Pixel(int x, int y) => unchecked((int)0xFF000000) | x << 8 | y;

    /// <summary>A picture whose every pixel tells its place.</summary>
    private static Image Numbered(int width, int height)
    {
        var image = Image.CreateImage(width, height, Image.Format.ARGB32);
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++)
                image.SetARGBPixel(x, y, Pixel(x, y));
        }

        return image;
    }

    /// <summary>
    /// Encodes a picture one pixel wide with the given colours from top to bottom; ARGB32 keeps
    /// their alpha.
    /// </summary>
    private static byte[] Png(params int[] column)
    {
        var image = Image.CreateImage(1, column.Length, Image.Format.ARGB32);
        image.SetARGBPixels(0, 0, 1, column.Length, column, 0);
        return image.GetTexture2D()!.EncodePng();
    }

    /// <summary>
    /// Ages of images are counted in steps of this counter and not in time, so tests can let them
    /// grow old at will.
    /// </summary>
    private static void DrawPass() => Config.checkCount_++;

    [Fact]
    public void CountsPixelsFromTheTopThoughTexturesStoreThemFromTheBottom()
    {
        Image image = Numbered(3, 2);
        Assert.Equal(Pixel(0, 0), image.GetARGBPixel(0, 0));
        // The bytes of a texel are red, green, blue, alpha. The first texel stored has x = 0 in
        // green but y = 1 in blue, so it belongs to the bottom row.
        Assert.Equal(0, image.GetTexture2D()!.Pixels![2 * 4 * 0 + 1]);
        Assert.Equal(1, image.GetTexture2D()!.Pixels![2]);

        int[] pixels = new int[9];
        // Offset 5 plus 2 x 2 pixels fills the nine places exactly, and the first five must stay
        // 0.
        image.GetARGBPixels(1, 0, 2, 2, pixels, 5);
        Assert.Equal([0, 0, 0, 0, 0, Pixel(1, 0), Pixel(2, 0), Pixel(1, 1), Pixel(2, 1)], pixels);

        image.SetRGBPixels(1, 1, 2, 1, [0x123456, 0x654321], 0);
        Assert.Equal(unchecked((int)0xFF123456), image.GetARGBPixel(1, 1));
        // Columns 2 and 3 are asked for, but the width is 3, so this must throw and not wrap into
        // the next row.
        Assert.Throws<ArgumentOutOfRangeException>(() => image.GetARGBPixels(2, 0, 2, 1, null, 0));
    }

    [Fact]
    public void ResizesAPart()
    {
        Image image = Numbered(4, 4);
        // Takes the 2 x 2 part at (2, 1) and stretches it to 4 x 2: columns are doubled, rows are
        // kept.
        image.Resize(4, 2, 2, 1, 2, 2);
        Assert.Equal(4, image.GetWidth());
        Assert.Equal([Pixel(2, 1), Pixel(2, 1), Pixel(3, 1), Pixel(3, 1), Pixel(2, 2), Pixel(2, 2), Pixel(3, 2), Pixel(3, 2)],
            image.GetARGBPixels(0, 0, 4, 2, null, 0)!);
    }

    /// <summary>
    /// Alpha of only 255 and 0 is an alpha test. Half alpha makes it transparent if a clear pixel
    /// is there too, and OPATRANS if the rest is opaque.
    /// </summary>
    [Theory]
    [InlineData(new[] { Red, Red }, Image.ALPHATYPE_OPAQUE)]
    [InlineData(new[] { Red, Clear }, Image.ALPHATYPE_ALPHATEST)]
    [InlineData(new[] { Half, Clear }, Image.ALPHATYPE_TRANSPARENT)]
    [InlineData(new[] { Half, Red }, Image.ALPHATYPE_OPATRANS)]
    public void FindsTheAlphaTypeFromThePixels(int[] column, int expected)
        => Assert.Equal(expected, Image.Load(Png(column)).GetAlphaType());

    [Fact]
    public void MakesOneColourTransparentAndBack()
    {
        var image = Image.CreateImage(2, 1);
        image.SetRGBPixels(0, 0, 2, 1, [0xFF00FF, 0x00FF00], 0);
        Assert.Equal(Image.ALPHATYPE_OPAQUE, image.GetAlphaType());
        image.SetTransparentColor(0xFF00FF);
        image.SetTransparentEnabled(true);
        // Only the alpha of the matching pixel is cleared. Its colour stays, which lets switching
        // off bring back the opaque pixel.
        Assert.Equal([0x00FF00FF, unchecked((int)0xFF00FF00)], image.GetARGBPixels(0, 0, 2, 1, null, 0)!);
        Assert.Equal(Image.ALPHATYPE_ALPHATEST, image.GetAlphaType());
        image.SetTransparentEnabled(false);
        Assert.Equal(unchecked((int)0xFFFF00FF), image.GetARGBPixel(0, 0));
    }

    [Fact]
    public void GivesItsTextureBackWhenUnusedAndDecodesAgain()
    {
        var image = new Image(Png(Red, Red, Red));
        Assert.Equal((1, 3), (image.GetWidth(), image.GetHeight()));
        // The size comes from the file header; there is no texture until the first CheckUse.
        Assert.Null(image.GetImage());
        image.CheckUse();
        image.SetExpiration(true, 40);
        for (int pass = 0; pass < 40; pass++)
            DrawPass();
        // Idle for exactly 40 passes is still within the limit; the 41st makes the texture go. The
        // image itself is not disposed, as it can decode its bytes again.
        Image.UnuseExpirationImages();
        Assert.NotNull(image.GetImage());
        DrawPass();
        Image.UnuseExpirationImages();
        Assert.Null(image.GetImage());
        Assert.False(image.IsDisposed);

        image.CheckUse();
        Assert.Equal(Red, image.GetARGBPixel(0, 2));
        image.Dispose();
        // After Dispose a use must not bring the texture back.
        image.CheckUse();
        Assert.Null(image.GetImage());
    }

    [Fact]
    public void DisposesWhatCannotBeDecodedAgain()
    {
        // The first two have a texture but nothing to decode again, so expiry disposes them whole.
        // The third has no expiration set and outlives the same passes.
        Image created = Image.CreateImage(2, 2), decoded = Image.Load(Png(Red)), locked = Image.CreateImage(2, 2);
        created.SetExpiration(true, 1);
        decoded.SetExpiration(true, 1);
        DrawPass();
        DrawPass();
        Image.UnuseExpirationImages();
        Assert.Equal((true, true, false), (created.IsDisposed, decoded.IsDisposed, locked.IsDisposed));
        locked.Dispose();
    }

    [Fact]
    public void DropsTheOldestOfTooManyAndOfEqualOnesTheSmaller()
    {
        var old = new Image(Png(Red, Red));
        var small = new Image(Png(Red));
        var large = new Image(Png(new int[1000]));
        var newest = new Image(Png(Red));
        // Used one pass before the others, which makes it the oldest.
        old.Use();
        DrawPass();
        large.Use();
        small.Use();
        try
        {
            // With newest the sum would be 2 + 1000 + 1 + 1 = 1004; dropping the 2 pixels of old
            // brings it to 1002, just within the limit.
            Image.SetSourceImageMaxPixels(1002);
            newest.Use();
            Assert.Null(old.GetImage());
            Assert.NotNull(large.GetImage());
            Image.SetSourceImageMaxPixels(1001);
            // Now small and large were last used in the same pass, so age cannot decide and the
            // smaller goes first.
            old.Use();
            Assert.Null(small.GetImage());
            Assert.NotNull(old.GetImage());
        }
        finally
        {
            Image.SetSourceImageMaxPixels(0);
            foreach (Image image in new[] { old, small, large, newest })
                image.Dispose();
        }
    }
}
