/*
 * Draws one small picture, enlarges it, and stores the same PNG bytes twice in the caller's
 * dictionary: once plain and once behind an icon header.
 */
using System.IO;
using DataBuilder.Kit;
using DataBuilder.Pack;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>The icon of window and program: the school bell before the hill.</summary>
public static class ProgramIcon
{
    /// <summary>
    /// The product, 128, has to fit the byte that AsWindowsIcon takes for the side.
    /// </summary>
    private const int Size = 32, Scale = 4;

    public static void Add(IDictionary<string, byte[]> files)
    {
        byte[] png = PngFile.Write(Draw().Enlarged(Scale));
        files["icon.png"] = png;
        files["icon.ico"] = AsWindowsIcon(png, Size * Scale);
    }

    private static Canvas Draw()
    {
        // Serves only as a mask, one pixel short of each border so that the outline has room.
        Canvas disc = Blank(Size, Size).Ellipse(1, 1, Size - 2, Size - 2, White);
        Canvas land = Blank(Size, Size).Fill(Water3).Ellipse(-10, 17, 40, 30, Leaf1).Ellipse(2, 20, 44, 30, Leaf2);
        Canvas bell = Emblem.Bell();
        // The bell is drawn after cutting and outlining, so neither touches it.
        return land.Each((x, y, colour) => disc[x, y] == default ? default : colour).Outlined(Wood0)
            .Draw(bell, (Size - bell.Width + 1) / 2, 5);
    }

    /// <summary>A directory of one entry, followed by the picture as it is.</summary>
    private static byte[] AsWindowsIcon(byte[] png, byte size)
    {
        // The 14 bytes below and two four-byte numbers, length and offset; the picture starts
        // right after them.
        const int HeaderLength = 22;
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write([0, 0, 1, 0, 1, 0, size, size, 0, 0, 1, 0, 32, 0]);
        writer.Write(png.Length);
        writer.Write(HeaderLength);
        writer.Write(png);
        return stream.ToArray();
    }
}
