using System.Buffers.Binary;
using Engine;

namespace moriv.vanta.native.desktop;

/// <summary>Draws a text with the machine's own font, for the game to use as a picture.</summary>
internal static class DesktopFont
{
    /// <summary>Room for a line, as a share of the font's size.</summary>
    private const float LineHeight = 1.25f;

    private const int Header = 2 * sizeof(int);

    /// <summary>Width, height, and the colours row by row from the top left, all as big-endian numbers.</summary>
    public static byte[] Draw(string text, int color, int size)
    {
        var face = TextFace.OfMachine();
        int width = Math.Max(1, (int)MathF.Ceiling(face.Measure(text, size)));
        int height = Math.Max(1, (int)MathF.Ceiling(text.Split('\n').Length * size * LineHeight));
        byte[] shades = Shades(face, text, size, width, height);

        byte[] glyph = new byte[Header + width * height * sizeof(int)];
        BinaryPrimitives.WriteInt32BigEndian(glyph, width);
        BinaryPrimitives.WriteInt32BigEndian(glyph.AsSpan(sizeof(int)), height);
        for (int i = 0; i < width * height; i++)
        {
            // The picture's rows count from the bottom.
            int row = height - 1 - i / width;
            byte alpha = shades[(row * width + i % width) * 4 + 3];
            BinaryPrimitives.WriteInt32BigEndian(glyph.AsSpan(Header + i * sizeof(int)), alpha << 24 | color & 0xFFFFFF);
        }

        return glyph;
    }

    private static byte[] Shades(TextFace face, string text, int size, int width, int height)
    {
        using var picture = new Target(width, height);
        Target before = Gpu.CurrentTarget;
        Gpu.SetTarget(picture);
        Gpu.Clear(0);
        Gpu.Label(new Area(0, 0, width, height), text, face, size, TextStyle.Plain, uint.MaxValue);
        byte[] pixels = picture.ReadPixels();
        Gpu.SetTarget(before);
        return pixels;
    }
}
