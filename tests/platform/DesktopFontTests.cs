/*
 * Draws a letter and reads back the big-endian integers that Draw returns: width, height, then one
 * colour per pixel, row by row.
 */
using System.IO;
using moriv.vanta.native.desktop;
using Tests.Engine;
using Xunit;

namespace Tests.platform;

public sealed class DesktopFontTests : WindowTest
{
    /// <summary>An "L" shows which way up the rows are.</summary>
    [Fact]
    public void ATextBecomesColoursFromTheTopLeft()
    {
        var glyph = new BinaryReader(new MemoryStream(DesktopFont.Draw("L", 0x3366FF, 40)));
        int width = Next(), height = Next();
        int[] rows = new int[height];
        for (int i = 0; i < width * height; i++)
        {
            int colour = Next();
            Assert.Equal(0x3366FF, colour & 0xFFFFFF);
            // Counts the pixels of a row that are more than half opaque; the unsigned shift keeps
            // a high alpha from turning negative.
            rows[i / width] += colour >>> 24 > 128 ? 1 : 0;
        }

        int first = Array.FindIndex(rows, row => row > 0), last = Array.FindLastIndex(rows, row => row > 0);
        Assert.InRange(last - first, 20, 40);
        // The foot of the letter is wider than its stem, so it must lie in the last row.
        Assert.True(rows[last] > 2 * rows[first]);

        int Next() => System.Buffers.Binary.BinaryPrimitives.ReverseEndianness(glyph.ReadInt32());
    }
}
