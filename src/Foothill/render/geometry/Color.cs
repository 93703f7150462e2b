namespace moriv.vanta.graphics;

/// <summary>A colour as four floats from 0 to 1, not premultiplied. <see cref="Graphics"/> converts from and to
/// 0xAARRGGBB.</summary>
public record struct Color(float r, float g, float b, float a = 1)
{
    public static Color White => new(1, 1, 1, 1);
}
