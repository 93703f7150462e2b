namespace DataBuilder.Kit;

/// <summary>A pixel's colour as ARGB. Pictures are drawn with the colours of <see cref="Palette"/>.</summary>
public readonly record struct Colour(uint Argb)
{
    /// <summary>The transparent pixel. Drawing it leaves what lies below.</summary>
    public static readonly Colour None = default;

    public byte Alpha => (byte)(Argb >> 24);

    public byte Red => (byte)(Argb >> 16);

    public byte Green => (byte)(Argb >> 8);

    public byte Blue => (byte)Argb;

    public bool IsNone => Argb == 0;

    /// <summary>A colour that the code fixes outside the palette.</summary>
    public static Colour Rgb(int red, int green, int blue) => new(0xFF000000u | (uint)(red << 16 | green << 8 | blue));

    public Colour WithAlpha(int alpha) => new((Argb & 0xFFFFFF) | (uint)alpha << 24);

    /// <summary>What is seen when this colour lies over another one.</summary>
    public Colour Over(Colour below)
    {
        if (Alpha == 255 || below.IsNone)
            return this;
        if (IsNone)
            return below;
        byte alpha = Alpha;
        int Mix(int upper, int lower) => (upper * alpha + lower * (255 - alpha) + 127) / 255;
        return Rgb(Mix(Red, below.Red), Mix(Green, below.Green), Mix(Blue, below.Blue))
            .WithAlpha(alpha + below.Alpha * (255 - alpha) / 255);
    }

    /// <summary>The mean of a picture, in which see-through pixels have less weight.</summary>
    public static Colour Mean(Canvas picture)
    {
        int red = 0, green = 0, blue = 0, alpha = 0;
        for (int y = 0; y < picture.Height; y++)
        {
            for (int x = 0; x < picture.Width; x++)
            {
                Colour colour = picture[x, y];
                alpha += colour.Alpha;
                red += colour.Red * colour.Alpha;
                green += colour.Green * colour.Alpha;
                blue += colour.Blue * colour.Alpha;
            }
        }

        return alpha == 0 ? None
            : Rgb(red / alpha, green / alpha, blue / alpha).WithAlpha(alpha / (picture.Width * picture.Height));
    }
}
