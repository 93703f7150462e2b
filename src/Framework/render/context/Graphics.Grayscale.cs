using Engine;

namespace moriv.vanta.ui;

/// <summary>Grey copies of the parts of pictures that were drawn in the grey blend mode. They expire when they are no longer
/// drawn. </summary>
public partial class Graphics
{
    private const int GrayscaleFrames = 20;

    private readonly List<GrayscaleImage> grayscaleImages_ = [];

    /// <summary>The grey copy of a part of a picture, whose pixels lie in the <paramref name="source"/> of what is drawn for it.
    /// </summary>
    private Image GetGrayscale(Image image, Area asked, Image drawn, Area source)
    {
        const float Rounding = 0.1f;
        int width = (int)(asked.Width + Rounding), height = (int)(asked.Height + Rounding);
        GrayscaleImage key = new(image, image, (int)(asked.X + Rounding), (int)(asked.Y + Rounding), width, height);
        for (int i = grayscaleImages_.Count - 1; i >= 0; i--)
        {
            GrayscaleImage known = grayscaleImages_[i];
            if (known.Image.IsDisposed)
                grayscaleImages_.RemoveAt(i);
            else if (known with { Image = image } == key)
                return known.Image;
        }

        // The part may reach past the picture: what lies outside stays clear.
        var copy = Image.CreateImage(Math.Max(1, width), Math.Max(1, height), Image.Format.ARGB32);
        int left = (int)(source.X + Rounding), top = (int)(source.Y + Rounding);
        int firstX = Math.Max(0, -left), firstY = Math.Max(0, -top);
        int countX = Math.Min(width, drawn.width_ - left) - firstX, countY = Math.Min(height, drawn.height_ - top) - firstY;
        copy.Clear(0);
        if (countX > 0 && countY > 0 && drawn.GetARGBPixels(left + firstX, top + firstY, countX, countY, null, 0) is { } pixels)
        {
            for (int i = 0; i < pixels.Length; i++)
            {
                int argb = pixels[i], grey = ((argb >> 16 & 255) + (argb >> 8 & 255) + (argb & 255)) / 3;
                pixels[i] = argb & BLACK | grey << 16 | grey << 8 | grey;
            }

            copy.SetARGBPixels(firstX, firstY, countX, countY, pixels, 0);
            copy.Apply();
        }

        copy.SetExpiration(true, GrayscaleFrames);
        grayscaleImages_.Add(key with { Image = copy });
        return copy;
    }

    private readonly record struct GrayscaleImage(Image Source, Image Image, int X, int Y, int Width, int Height);
}
