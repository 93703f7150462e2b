namespace moriv.vanta.graphics;

/// <summary>A colour as four floats from 0 to 1, not premultiplied. <see cref="Graphics"/> converts from and to
/// 0xAARRGGBB.</summary>
public record struct Color(float r, float g, float b, float a = 1)
{
    public static Color White => new(1, 1, 1, 1);

    /// <summary>The word in which the card takes it, each component rounded to a byte.</summary>
    internal readonly uint ToRgba() => ToByte(r) | ToByte(g) << 8 | ToByte(b) << 16 | ToByte(a) << 24;

    private static uint ToByte(float component) => (uint)(Math.Clamp(component, 0, 1) * 255 + 0.5f);
}
