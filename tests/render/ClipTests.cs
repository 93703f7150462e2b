/*
 * Draws with rectangle, figure and picture clips in force and reads single pixels on both sides of
 * their edges. The rectangle and figure cases run twice, directly and inside a batching frame, and
 * must give the same pixels; EndGLRender comes before those are read. A clip is state of the
 * graphics context, so it holds for the draws after it until it is popped or cleared.
 */
using Xunit;

namespace Tests.render;

public class ClipTests : RenderTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void RectanglesCutShapesAndPictures(bool batched)
    {
        Image picture = Picture(40, 40, static (_, _) => Blue);
        if (batched)
            g.BeginGLRender(true);
        g.SetClip(10, 10, 50, 50);
        g.SetColor(Red);
        g.FillRect(0, 0, 100, 100);
        // The first clip covers 10 to 59 on both axes; this one narrows it to 40 to 59, so the
        // picture placed at 30 first shows at 40. PopClip brings back the wider one, and lime ends
        // at 59.
        g.ClipRect(40, 40, 100, 100);
        g.DrawImage(picture, 30, 30);
        g.PopClip();
        g.SetColor(Lime);
        g.FillRect(0, 55, 100, 100);
        g.EndGLRender(false);

        Assert.Equal([Grey, Red, Red, Blue, Lime, Grey], Colours((9, 9), (10, 10), (39, 39), (40, 40), (50, 59), (50, 60)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void FiguresServeAsClipAndAsHole(bool batched)
    {
        // A picture counts where it is not clear.
        Image half = Picture(20, 20, static (x, _) => x < 10 ? Blue : 0);
        if (batched)
            g.BeginGLRender(true);
        g.SetFigureClipBegin(true);
        g.FillRect(10, 10, 20, 20);
        g.DrawImage(half, 40, 10);
        g.SetFigureClipEnd();
        g.SetColor(Red);
        g.FillRect(0, 0, 100, 40);
        g.ClearFigureClip();

        g.SetClip(0, 50, 60, 50);
        g.SetFigureClipBegin(false);
        // With false the figure becomes a hole: lime fills the rectangle clip except 10 to 29 by
        // 60 to 79. Both clips apply together, so x = 65 stays grey.
        g.SetFigureClipMode(false);
        g.FillRect(10, 60, 20, 20);
        g.SetFigureClipEnd();
        g.SetColor(Lime);
        g.FillRect(0, 0, 100, 100);
        g.ClearFigureClip();
        g.ClearClip();
        g.FillRect(90, 0, 10, 10);
        g.EndGLRender(false);

        Assert.Equal([Red, Red, Grey, Grey], Colours((15, 15), (45, 15), (55, 15), (5, 5)));
        Assert.Equal([Lime, Grey, Grey, Lime], Colours((5, 55), (15, 65), (65, 55), (95, 5)));
    }

    [Fact]
    public void TextsKeepTheirPlaceWhileFiguresServeAsClip()
    {
        g.PushClip(40, 40, 20, 20);
        g.DrawString("■", 0, 0);
        g.PopClip();
        g.SetFigureClipBegin(true);
        g.SetFigureClipEnd();
        g.SetColor(Red);
        g.DrawString("■", 10, 10);
        Assert.Equal([Red, Grey], Colours((16, 16), (56, 56)));
    }

    [Fact]
    public void TheClipIsToldInTargetPixelsAndComesBackExactly()
    {
        g.Scale(200);
        g.SetClip(10, 10, 20, 20);
        Assert.Equal([20, 20, 40, 40], g.GetClip());
        // At 200 percent 25 becomes 50, and the old clip ends at 60, so 10 pixels remain. With
        // true the clip before it is saved, with false the current one is replaced, which is why a
        // single PopClip gets back to 20, 20, 40, 40.
        g.ClipRect(25, 25, 50, 50, true);
        Assert.Equal([50, 50, 10, 10], g.GetClip());
        g.ClipRect(0, 0, 5, 5, false);
        Assert.Equal([0, 0], g.GetClip()[2..]);
        g.PopClip();
        Assert.Equal([20, 20, 40, 40], g.GetClip());
    }

    [Fact]
    public void PictureClipKeepsTheTexelsUnderItAlsoWhenFlipped()
    {
        Image picture = Map(10, 10);
        // NaN sets no vertical limit. Flipped, columns 20 to 24 show texels 9 to 5 (9 * 8 = 0x48):
        // the limit cuts the picture where it lands and shifts no texel.
        g.SetImageClip(20, float.NaN, 5, float.NaN);
        g.DrawImage(picture, 20, 0);
        g.SetFlipMode(Graphics.FLIP_HORIZONTAL);
        g.DrawImage(picture, 20, 20);
        g.ClearImageClip();
        Assert.Null(g.GetImageClip());
        AssertPixel(0xFF002040, 20, 4);
        AssertPixel(0xFF202040, 24, 4);
        AssertPixel(0xFF482040, 20, 24);
        AssertPixel(0xFF282040, 24, 24);
        Assert.Equal([Grey, Grey], Colours((25, 4), (25, 24)));
    }

    private static int[] Colours(params (int X, int Y)[] places) =>
        Array.ConvertAll(places, static place => Argb(place.X, place.Y));
}
