/*
 * Feeds hand-written hex dumps to the readers that work on raw file bytes, so a row shows which
 * bytes a result comes from. The static readers of Image take the array itself and need no
 * instance, while LoadOptimize fills the Image it is called on and the getters then read from
 * that. Dumps that stop early are part of the cases: they must give a null or a zero size and not
 * an exception.
 */
using Tests.runtime;
using Xunit;

namespace Tests.media;

public class ImageFileTests
{
    /// <summary>
    /// The 8-byte PNG signature, the header chunk's length 13 and its name; a row goes on with
    /// width and height as big-endian 32-bit numbers, so 00000140 is 320.
    /// </summary>
    private const string PngHead = "89504E47 0D0A1A0A 0000000D 49484452 ";

    /// <summary>
    /// GIF sizes are little-endian, so 2001 is 0x0120 = 288. JPEG segments are skipped by their
    /// length until FFC0 or FFC2, where the height stands before the width. A cut-off header keeps
    /// its format but has size 0, 0; seven of the eight signature bytes are not enough for a PNG.
    /// </summary>
    [Theory]
    [InlineData(PngHead + "00000140 000000F0 08 03", "png", 320, 240, Image.ALPHATYPE_ALPHATEST)]
    [InlineData(PngHead + "00000140 000000F0 08 06", "png", 320, 240, -1)]
    [InlineData(PngHead + "0000", "png", 0, 0, -1)]
    [InlineData("474946383961 2001 F000 00", "gif", 288, 240, Image.ALPHATYPE_ALPHATEST)]
    [InlineData("474946", "gif", 0, 0, Image.ALPHATYPE_ALPHATEST)]
    [InlineData("FFD8 FFE0 0004 0000 FFC0 0011 08 00F0 0140", "jpg", 320, 240, Image.ALPHATYPE_OPAQUE)]
    [InlineData("FFD8 FFC4 0004 0000 FFC2 0011 08 00F0 0140", "jpg", 320, 240, Image.ALPHATYPE_OPAQUE)]
    [InlineData("FFD8", "jpg", 0, 0, Image.ALPHATYPE_OPAQUE)]
    [InlineData("89504E47 0D0A1A", null, 0, 0, -1)]
    public void ReadsHeaders(string file, string? format, int width, int height, int alphaType)
    {
        byte[] data = Hex.Bytes(file);
        Assert.Equal(format, Image.GetFileFormat(data));
        Assert.Equal([width, height], Image.GetAreaSize(data));
        Assert.Equal(alphaType, Image.GetAlphaType(data));
    }

    [Fact]
    public void FindsAndReplacesThePaletteOfAGif()
    {
        const string Head = "474946383961 0100 0100 ";
        // Bit 0x80 of byte 10 announces a global palette and its low bits 0 mean two colours,
        // which start at offset 13.
        byte[] global = Hex.Bytes(Head + "80 00 00 111111 222222 2C");
        Assert.Equal([13, 2], Image.GetPaletteInfo(global)!);
        byte[] local = new byte[31 + 768];
        // Without a global palette the search skips the 8-byte extension after offset 13 and the
        // 10-byte image descriptor, reaching 31; flags 87 mean 256 colours of 3 bytes.
        Hex.Bytes(Head + "00 00 00 21F904 00000000 00 2C 0000 0000 0100 0100 87").CopyTo(local, 0);
        Assert.Equal([31, 256], Image.GetPaletteInfo(local)!);
        Assert.Null(Image.GetPaletteInfo(Hex.Bytes(Head + "00 00 00 21")));

        // Three colours go into a palette of two: the third is dropped, and the 2C behind the
        // palette stays.
        Image.OverwritePaletteData(global, Hex.Bytes("AAAAAA BBBBBB CCCCCC"));
        Assert.Equal(Hex.Bytes(Head + "80 00 00 AAAAAA BBBBBB 2C"), global);
        // Writes from palette entry 1 with source colour 0. The count of 9 is cut to the one
        // colour that there is.
        Image.OverwritePaletteData(global, Hex.Bytes("DDDDDD"), 1, 0, 9);
        Assert.Equal(Hex.Bytes("AAAAAA DDDDDD 2C"), global[13..]);
    }

    [Fact]
    public void ReadsOptimisationFilesByBlock()
    {
        var image = new Image();
        // Two blocks of 16 x 8; the second has two pieces, one of them too far right for bytes.
        image.LoadOptimize(Hex.Bytes("10 08 02 01"
            + "01 FFFF 0001 0002 0003 0004 0005 00FF"
            + "02 0002 0000 0000 012C 0000 0010 0008  FFFF 0000 0000 0000 0000 0001 0001"), null);
        Assert.Equal((2, 1, 2), (image.optimizeWidthNum_, image.optimizeHeightNum_, image.optimizePass_));
        Assert.Equal([-1, 1, 2, 3, 4, 5, 255], image.GetOptimize(0, 0, 0)!);
        Assert.Null(image.GetOptimize(0, 0, 1));
        // 012C is 300, which needs more than a byte, and FFFF in the other records comes back as
        // -1.
        Assert.Equal([2, 0, 0, 300, 0, 16, 8], image.GetOptimize(1, 0, 0)!);
        Assert.Equal([-1, 0, 0, 0, 0, 1, 1], image.GetOptimize(1, 0, 1)!);
    }

    [Theory]
    [InlineData(127, true)]
    [InlineData(128, false)]
    public void ReadsOptimisationFilesByPart(int records, bool narrow)
    {
        // The head is 0xFF and the number of parts. Part 0 has 101 records and the others one, so
        // 27 parts give 101 + 26 = 127 records, the last count for which the narrow table is used.
        var file = new List<byte> { 0xFF, (byte)(records - 100), 0 };
        file.RemoveAt(2);
        for (int part = 0; part < records - 100; part++)
        {
            int count = part == 0 ? 101 : 1;
            file.Add((byte)count);
            // Part 1 starts with 255 to show that these bytes are read back unsigned.
            file.AddRange([(byte)(part == 1 ? 255 : part), 2, 3, 4]);
            for (int i = 0; i < count; i++)
                file.AddRange(Hex.Bytes("FFFF 0000 0000 0000 0000 0001 0001"));
        }

        var image = new Image();
        image.LoadOptimize(file.ToArray(), null);
        Assert.Equal(narrow, image.optimizeAccess_ is not null);
        Assert.Equal(narrow, image.optimizeAccessL_ is null);
        Assert.Equal([0, 2, 3, 4], image.GetOptimizeSeb(0));
        Assert.Equal([255, 2, 3, 4], image.GetOptimizeSeb(1));
        Assert.Equal("a/b.opt", Image.GetOptionFile("a/b.png,bin"));
    }
}
