/*
 * Copies a canvas row by row into an array of pixels and lets SkiaSharp encode that as PNG.
 */
using DataBuilder.Kit;
using SkiaSharp;

namespace DataBuilder.Pack;

/// <summary>Writes pictures as PNG with an alpha channel, which lets the game see which pixels are see-through.</summary>
public static class PngFile
{
    public static byte[] Write(Canvas picture)
    {
        // An ARGB number lies in little-endian memory as blue, green, red, alpha, hence this
        // colour type.
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        uint[] pixels = new uint[picture.Width * picture.Height];
        for (int index = 0; index < pixels.Length; index++)
            pixels[index] = picture[index % picture.Width, index / picture.Width].Argb;
        unsafe
        {
            // The pixmap keeps only the address, so the array must stay pinned until encoding is
            // done.
            fixed (uint* start = pixels)
            {
                using var pixmap = new SKPixmap(info, (IntPtr)start);
                using SKData file = pixmap.Encode(SKEncodedImageFormat.Png, 100)
                    ?? throw new InvalidOperationException("the picture cannot be encoded");
                return file.ToArray();
            }
        }
    }
}
