/*
 * Checks how a comma-separated format changes a font, a place and an anchor.
 */
using Xunit;

namespace Tests.media;

public class TextFormatTests
{
    /// <summary>
    /// A plain number replaces the value, a sign or operator changes it, and an empty field keeps
    /// it. Decimals stop after the first: 20 - 2.2 = 17.8. An anchor replaces only its own axis: 2
    /// turns 16 + 1 into 16 + 2.
    /// </summary>
    [Theory]
    [InlineData("11,,+1", 11, 50, 21, 17)]
    [InlineData(",+40,", -1, 90, 20, 17)]
    [InlineData("11,7,*1.5,2", 11, 7, 30, 18)]
    [InlineData(",/4,-2.25,64", -1, 12.5, 17.8, 65)]
    [InlineData(null, -1, 50, 20, 17)]
    public void ChangesSizePlaceAndAnchor(string? format, int font, float x, float y, int anchor)
    {
        var lf = new TextFormat(format);
        Assert.Equal(font, lf.GetFont());
        Assert.Equal(x, lf.GetX(50));
        Assert.Equal(y, lf.GetY(20), 4);
        Assert.Equal(anchor, lf.GetAnchor(17));
    }
}
