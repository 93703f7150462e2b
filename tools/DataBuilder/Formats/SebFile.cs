/*
 * Turns an animation into bytes in one pass: a header, then for each layer its key count and its
 * keys, with no sizes in bytes between them.
 */
using System.IO;

namespace DataBuilder.Formats;

/// <summary>Writes an animation as the game reads it: version 1, all numbers big-endian.</summary>
public static class SebFile
{
    private const int Version = 1;

    public static byte[] Write(Animation animation)
    {
        using var file = new MemoryStream();
        // Version 1 goes out negated, as the byte 255; a constant outside the range of a byte
        // compiles only under unchecked.
        file.WriteByte(unchecked((byte)-Version));
        Short(file, animation.Layers.Count);
        Short(file, animation.Frames);
        foreach (IReadOnlyList<AnimationKey> layer in animation.Layers)
        {
            Short(file, layer.Count);
            foreach (AnimationKey key in layer)
                Write(file, key);
        }

        return file.ToArray();
    }

    private static void Write(Stream file, AnimationKey key)
    {
        Short(file, key.Frame);
        Short(file, key.Sheet);
        Short(file, key.X);
        Short(file, key.Y);
        file.WriteByte(0);
        // A shape has no U, V or turn byte, so its key takes 13 bytes instead of 18.
        if (key.Sheet >= 0)
        {
            Short(file, key.U);
            Short(file, key.V);
        }

        Short(file, key.Width);
        Short(file, key.Height);
        if (key.Sheet >= 0)
            file.WriteByte((byte)((key.Mirrored ? 1 : 0) | (key.Upended ? 2 : 0)));
    }

    /// <summary>
    /// Keeps the low 16 bits, high byte first: -5 becomes FF FB.
    /// </summary>
    private static void Short(Stream file, int value) => file.Write([(byte)(value >> 8), (byte)value]);
}
