/*
 * Draws with the functions of Lib on the surface from RenderTest and judges the result by its
 * pixels. The picture in set_ is coloured so that Source can tell from a drawn pixel which place
 * of the picture it came from, and Bounds gives the box of what differs from the grey background.
 * The two animations in set_ serve the bar, gauge and scaling tests.
 */
using System.Linq;
using ext.util;
using Tests.render;
using Xunit;
using static Tests.media.SebTests;

namespace Tests.legacy;

/// <summary>The library's drawing, read back from the pixels. The set's picture names its own places (see <c>Map</c>).</summary>
public sealed class LibDrawingTests : RenderTest
{
    /// <summary>
    /// Indexes into the seb array of set_.
    /// </summary>
    private const int Bar = 0, Gauge = 1;

    /// <summary>
    /// The bar has three pieces that start at columns 0, 8 and 16 and are 3, 4 and 2 wide. The
    /// gauge has two layers: a frame of 12 by 12, and a fill of 10 by 10 taken from 20,20 and set
    /// one pixel in.
    /// </summary>
    private readonly ResourceManager set_ = new()
    {
        img = [Map(32, 32)],
        seb =
        [
            Animation(3, [Part(0, 0, 0, 0, 0, 3, 4), Part(1, 0, 0, 8, 0, 4, 4), Part(2, 0, 0, 16, 0, 2, 4)]),
            Animation(1, [Part(0, 0, 0, 0, 0, 12, 12)], [Part(0, 1, 1, 20, 20, 10, 10)]),
        ],
    };

    /// <summary>
    /// Bands start at multiples of the step and take the colour due there: step 3 gives 0, 30 and
    /// 60. The remainder joins the last band, so pixel 9 stays 60. Step 0 works like 1, and a step
    /// longer than the side leaves the first colour throughout.
    /// </summary>
    [Theory]
    [InlineData(true, 3, "0 0 0 30 30 30 60 60 60 60")]
    [InlineData(false, 4, "0 0 0 0 40 40 40 40 40 40")]
    [InlineData(true, 0, "0 10 20 30 40 50 60 70 80 80")]
    [InlineData(false, 12, "0 0 0 0 0 0 0 0 0 0")]
    public void AGradationEndsAtTheFarEdgeInItsLastColour(bool downwards, int step, string blues)
    {
        if (downwards)
            Lib.FillGradationRectV(g, 5, 5, 10, 10, 0, 100, step);
        else
            Lib.FillGradationRectU(g, 5, 5, 10, 10, 0, 100, step);
        Assert.Equal(blues, string.Join(' ', Enumerable.Range(5, 10).Select(i => (downwards ? Argb(5, i) : Argb(i, 5)) & 255)));
        Assert.Equal((5, 5, 15, 15), Bounds(Grey));
    }

    [Fact]
    public void AnAlphaFillLeavesThePlainModeBehind()
    {
        Lib.FillAlpha(g, 0xFF0000, 0, 0, 4, 4);
        AssertPixel(0xFFC04040, 1, 1);
        Lib.SetAlpha(g, 0);
        Lib.DrawBrokenLine(g, 10, 10, 5, 2);
        // Full red shows that no blending is left over. Dashes and gaps of 2 put red at 10, 11, 14
        // and 15.
        Assert.Equal([Red, Red, Grey, Grey, Red, Red, Grey], Enumerable.Range(10, 7).Select(x => Argb(x, 10)));
    }

    /// <summary>
    /// The ends take 3 + 2 columns. Width 11 leaves 6 for the middle, which is one whole piece of 4
    /// and 2 columns of the next. Width 2 is less than the ends need, so 5 are drawn, and the right
    /// anchor counts with these: 20 - 5 = 15.
    /// </summary>
    [Theory]
    [InlineData(11, 0, 20, "0 1 2 8 9 10 11 8 9 16 17")]
    [InlineData(2, Graphics.ANCHOR_RIGHT, 15, "0 1 2 16 17")]
    [InlineData(6, Graphics.ANCHOR_CENTER, 17, "0 1 2 8 16 17")]
    public void ABarRepeatsItsMiddleBetweenWholeEnds(int width, int anchor, int left, string sourceColumns)
    {
        Lib.DrawWide(g, set_, Bar, 20, 0, width, anchor);
        (int from, _, int to, _) = Bounds(Grey);
        Assert.Equal(left, from);
        Assert.Equal(sourceColumns, string.Join(' ', Enumerable.Range(from, to - from).Select(x => Source(x, 0).U)));
    }

    /// <summary>
    /// The fill's first pixel comes where the shown part begins: at ratio 30 read from the right
    /// that is 1 + 10 - 3 = 8. Ratios above 100 count as full.
    /// </summary>
    [Theory]
    [InlineData('>', 30, 1, 1, 3)]
    [InlineData('<', 30, 8, 1, 3)]
    [InlineData('^', 30, 1, 8, 3)]
    [InlineData('>', 150, 1, 1, 10)]
    public void AGaugeShowsTheStartOfItsBar(char direction, int ratio, int x, int y, int tenths)
    {
        Action<Graphics, ResourceManager, int, int, int, int> draw =
            direction switch { '>' => Lib.DrawMater, '<' => Lib.DrawMaterReverse, _ => Lib.DrawMaterV };
        draw(g, set_, Gauge, 0, 0, ratio);
        Assert.Equal((20, 20), Source(x, y));
        // The frame comes from columns below 12, so columns from 20 on belong to the fill.
        Assert.Equal(10 * tenths, Enumerable.Range(0, 144).Count(i => Source(i % 12, i / 12).U >= 20));
    }

    /// <summary>
    /// Layer 1 lies one pixel in, which scales to 10 + 2 and 10 + 3, and its size to 20 by 30.
    /// Layer 2 is past the last one and draws both. Frame 1 does not exist, so nothing is drawn and
    /// Bounds keeps its starting values.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 12, 13, 32, 43)]
    [InlineData(0, 2, 10, 10, 34, 46)]
    [InlineData(1, 0, int.MaxValue, int.MaxValue, 0, 0)]
    public void AScaledFrameShowsOneLayerOrAll(int frame, int layer, int left, int top, int right, int bottom)
    {
        Lib.DrawScaleSeb(g, set_, 10, 10, Gauge, frame, layer, 2, 3);
        Assert.Equal((left, top, right, bottom), Bounds(Grey));
    }

    [Fact]
    public void TagsChangeTheColourAndTakeNoRoom()
    {
        Lib.SetFontSize(g, new Font(), 24);
        int letter = g.GetFont().StringWidth("■");
        g.SetColor(Lime);
        // With the right anchor at three letters the text starts at 0 only if tags have no width.
        // After </co> the colour passed in applies, not the one set before.
        Assert.Equal(Blue, Lib.DrawTagString(g, "■<co=ff0000>■<0></co>■", 3 * letter, 0, Blue, Graphics.ANCHOR_RIGHT));
        Assert.Equal([Lime, Red, Blue], Enumerable.Range(0, 3).Select(i => Argb(i * letter + letter / 2, 12)));
        Assert.Throws<FormatException>(() => Lib.DrawTagString(g, "<co=ff>abcdef", 0, 0, Blue, 0));
    }

    [Fact]
    public void AClipIsMetInDrawingCoordinates()
    {
        g.Scale(200);
        g.SetOrigin(5, 5);
        g.SetClip(0, 0, 20, 20);
        // The height runs from -3 to 7 and is cut to 0 to 7, and the width from 15 to 25 is cut at
        // 20.
        Assert.Equal([15, 0, 5, 7], Lib.ClipArea(g, 15, -3, 10, 10)!);
        Assert.Null(Lib.ClipArea(g, 20, 0, 10, 10));
    }

    /// <summary>
    /// The picture holds the column in red and the row in green, both in steps of 8.
    /// </summary>
    private static (int U, int V) Source(int x, int y) => ((Argb(x, y) >> 16 & 255) / 8, (Argb(x, y) >> 8 & 255) / 8);
}
