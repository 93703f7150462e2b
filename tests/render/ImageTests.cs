using Xunit;

namespace Tests.render;

public class ImageTests : RenderTest
{
    [Theory]
    [InlineData(Graphics.FLIP_NONE, 0, 0, 1, 0)]
    [InlineData(Graphics.FLIP_HORIZONTAL, 7, 0, -1, 0)]
    [InlineData(Graphics.FLIP_VERTICAL, 0, 7, 1, 0)]
    [InlineData(Graphics.FLIP_ROTATE, 7, 7, -1, 0)]
    [InlineData(Graphics.FLIP_ROTATE_LEFT, 7, 0, 0, 1)]
    [InlineData(Graphics.FLIP_ROTATE_RIGHT, 7, 0, 0, 1)]
    public void FlipsTurnThePartInPlace(int flip, int u, int v, int stepU, int stepV)
    {
        // The texel in the top left corner, and the step from there to the right.
        Image picture = Map(20, 20);
        g.SetFlipMode(flip);
        g.DrawImage(picture, 30, 30, 4, 6, 8, 8);
        for (int i = 0; i < 8; i++)
        {
            uint x = (uint)(4 + u + i * stepU), y = (uint)(6 + v + i * stepV);
            AssertPixel(0xFF000040 | x * 8 << 16 | y * 8 << 8, 30 + i, 30);
        }

        Assert.Equal((30, 30, 38, 38), Bounds(Grey));
    }

    /// <summary>Every texel covers its own pixels exactly, at each whole enlargement, and pictures side by side do not overlap.
    /// </summary>
    [Theory]
    [InlineData(100)]
    [InlineData(300)]
    [InlineData(500)]
    [InlineData(800)]
    public void EnlargedTexelsAreExact(int scale)
    {
        Image picture = Map(10, 10);
        int size = scale / 100;
        foreach (bool material in new[] { false, true })
        {
            Begin(Grey);
            g.Scale(scale);
            if (material)
                g.PushMatrix(null);
            g.DrawImage(picture, 1, 1, 2, 2, 4, 4);
            Assert.Equal((size, size, 5 * size, 5 * size), Bounds(Grey));
            for (int i = 0; i < 4 * size; i++)
            {
                uint texel = (uint)(2 + i / size) * 8;
                AssertPixel(0xFF000040 | texel << 16 | texel << 8, size + i, size + i);
            }
        }
    }

    [Fact]
    public void AStandardSizeCountsForTheWholePictureAndItsParts()
    {
        Image picture = Map(20, 20);
        picture.SetStandardResolution(10, 10);
        g.DrawImage(picture, 0, 0);
        g.DrawImage(picture, 30, 0, 5, 0, 5, 5);
        Assert.Equal((0, 0, 35, 10), Bounds(Grey));
        AssertPixel(0xFF580840, 30, 0);
    }

    [Fact]
    public void WhatLiesOutsideThePictureIsNotDrawn()
    {
        Image picture = Map(10, 10);
        g.DrawImage(null, 0, 0);
        g.DrawImage(picture, 0, 0, 10, 0, 5, 5);
        g.DrawImage(picture, 0, 0, 0, 0, 0, 5);
        g.DrawScaledImage(picture, 0, 0, 20, 20, -8, 0, 8, 8);
        Assert.Equal((int.MaxValue, int.MaxValue, 0, 0), Bounds(Grey));
    }

    /// <summary>A picture cut into blocks, of which each names the piece that holds its pixels, looks like the whole.</summary>
    [Fact]
    public void OptimisedPicturesArePutTogetherFromTheirPieces()
    {
        Image whole = Map(16, 8);
        Image packed = Picture(8, 8, static (x, y) => unchecked((int)0xFF000040) | (x + 8) * 8 << 16 | y * 8 << 8);
        Image picture = Map(16, 8);
        // Blocks of 8 x 8, two across: the left from the picture itself, the right from the packed one without its last column.
        picture.LoadOptimize(
        [
            8, 8, 2, 1,
            1, 0xFF, 0xFF, 0, 0, 0, 0, 0, 0, 0, 0, 0, 8, 0, 8,
            1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 7, 0, 8,
        ], [packed]);

        g.DrawImage(whole, 0, 0);
        g.DrawImage(picture, 0, 20);
        g.DrawImage(picture, 0, 40, 10, 2, 4, 4);
        for (int x = 0; x < 15; x++)
            Assert.Equal(Argb(x, 3), Argb(x, 23));
        Assert.Equal(Grey, Argb(15, 23));
        AssertPixel(0xFF501040, 0, 40);
        AssertPixel(0xFF682840, 3, 43);
    }

    [Fact]
    public void DrawsPiesAndRepeatedPictures()
    {
        Image picture = Map(20, 20);
        g.DrawImageArc(picture, 0, 0, 0, 90);
        Assert.Equal((10, 0, 20, 10), Bounds(Grey));
        Begin(Grey);
        g.DrawImageArc(picture, 0, 0, 45, 400);
        Assert.Equal((0, 0, 20, 20), Bounds(Grey));
        AssertPixel(0xFF101840, 2, 3);
        Begin(Grey);
        g.DrawImageArc(picture, 0, 0, 0, 0.05f);
        g.DrawImageRepeat(picture, 5, 5, 0, 0, 60, 20);
        Assert.Equal((5, 5, 65, 25), Bounds(Grey));
        AssertPixel(0xFF101840, 47, 8);
    }

    /// <summary>The quick way for plain pictures and the way through materials must not differ by a pixel.</summary>
    [Fact]
    public void BothWaysToTheScreenLandOnTheSamePixels()
    {
        Image picture = Picture(16, 16, static (x, y) => (x + y) % 3 == 0 ? 0 : unchecked((int)0x80000000) | x * 9 << 16 | y * 9);
        byte[]? first = null;
        foreach (bool material in new[] { false, true })
        {
            Begin(Grey);
            g.Scale(170);
            if (material)
                g.PushMatrix(null);
            g.DrawImage(picture, 3.3f, 2.7f);
            g.DrawScaledImage(picture, 20, 20, 31, 23, 1, 1, 13, 14);
            byte[] pixels = Pixels();
            Assert.Equal(first ?? pixels, pixels);
            first = pixels;
        }
    }
}
