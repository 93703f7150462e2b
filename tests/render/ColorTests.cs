/*
 * Pins down the clamping and rounding of colour conversions and the corner that an anchor gives a
 * box, using fixed inputs alone.
 */
using Xunit;

namespace Tests.render;

public class ColorTests
{
    [Fact]
    public void ColoursAreHeldWithinBytesAndComeBackFromFloats()
    {
        Assert.Equal(0xFFFF0080, (uint)Graphics.GetColorOfRGB(300, -5, 128));
        Assert.Equal(0xFF010203, (uint)Graphics.GetColorOfRGB(1, 2, 3, 300));
        // Here 0.5 * 255 = 127.5 comes out as 0x7F, yet a byte turned into a float must come back
        // unchanged, which the loop checks for all 256 values.
        Assert.Equal(0xFFFF007F, (uint)Graphics.ColorToArgb(new Color(1.2f, -0.1f, 0.5f)));
        Assert.Equal(0xFF7F7F7F, (uint)Graphics.ColorToRgb(new Color(0.5f, 0.5f, 0.5f, 0)));
        Assert.Equal(128 / 255f, Graphics.ArgbToColor(unchecked((int)0x80000000)).a);
        for (int i = 0; i < 256; i++)
            Assert.Equal(i * 0x01010101, Graphics.ColorToArgb(Graphics.ArgbToColor(i * 0x01010101)));
    }

    /// <summary>
    /// A centred box starts at 10 - 5 / 2 = 8 in whole numbers and stays at 8 for a size of 5.5,
    /// where right and bottom give 4.5. CENTER wins over RIGHT when both are set.
    /// </summary>
    [Theory]
    [InlineData(Graphics.ANCHOR_TOP | Graphics.ANCHOR_LEFT, 10, 10, 10, 10)]
    [InlineData(Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, 8, 8, 8, 8)]
    [InlineData(Graphics.ANCHOR_CENTER | Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM, 8, 5, 8, 4.5f)]
    [InlineData(Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM, 5, 5, 4.5f, 4.5f)]
    public void AnchorsPlaceABoxOfFive(int anchor, int x, int y, float fractionX, float fractionY)
    {
        Assert.Equal([x, y], Graphics.GetAnchorPosition(10, 10, 5, 5, anchor));
        Assert.Equal([fractionX, fractionY], Graphics.GetAnchorPositionF(10, 10, 5.5f, 5.5f, anchor));
    }
}
