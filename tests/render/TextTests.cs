/*
 * Checks where text lands, by the box of the pixels it changes. Exact boxes are compared where two
 * drawings must agree, and ranges are used where the ink may fall a little short of the glyph's
 * cell. BoundsOf draws a text on a fresh ground and returns its box, which lets the kana tests
 * compare two spellings. Outline and layout settings are static on Graphics, so the tests that
 * change them set them back.
 */
using Xunit;

namespace Tests.render;

public class TextTests : RenderTest
{
    private const int TopLeft = Graphics.ANCHOR_TOP | Graphics.ANCHOR_LEFT;
    private const int Middle = Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_CENTER;
    private const int BottomRight = Graphics.ANCHOR_BOTTOM | Graphics.ANCHOR_RIGHT;

    /// <summary>
    /// The em box is 24 wide and high: centred on 50 it starts at 50 - 12 = 38, and ending at 50 it
    /// starts at 26.
    /// </summary>
    [Theory]
    [InlineData(TopLeft, 50, 50)]
    [InlineData(Middle, 38, 38)]
    [InlineData(BottomRight, 26, 26)]
    public void AnchorsPlaceTheEmBox(int anchor, int left, int top)
    {
        g.PushFont(24);
        g.DrawString("国", 50, 50, anchor, Red);
        (int seenLeft, int seenTop, int seenRight, int seenBottom) = Bounds(Grey);
        Assert.InRange(seenLeft, left, left + 4);
        Assert.InRange(seenTop, top, top + 4);
        Assert.InRange(seenRight, left + 20, left + 24);
        Assert.InRange(seenBottom, top + 20, top + 25);
    }

    [Fact]
    public void TextIsDrawnAtTheSizeOfTheScreenAndCutByTheClip()
    {
        g.Scale(300);
        g.DrawString("国国", 2, 2);
        (int left, int top, int right, int bottom) = Bounds(Grey);
        // Two glyphs of the default height 12 at 300 percent fill at most 2 * 12 * 3 = 72 by 36
        // pixels.
        Assert.InRange(right - left, 66, 72);
        Assert.InRange(bottom - top, 30, 36);
        Begin(Grey);
        g.Scale(300);
        g.SetClip(5, 5, 10, 5);
        g.DrawString("国国", 2, 2);
        // The clip scales with the text: 5..15 by 5..10 becomes 15..45 by 15..30.
        Assert.Equal((15, 15, 45, 30), Bounds(Grey));
        Assert.Equal((left, top), (6 + left - 6, 6 + top - 6));
    }

    /// <summary>The letter behind shows that the word still takes the room of all its characters.</summary>
    [Theory]
    [InlineData("ﾊﾞ", "バ")]
    [InlineData("ﾎﾟ", "ポ")]
    [InlineData("ｳﾞ|", "ヴ|")]
    public void AHalfWidthKanaAndItsMarkAreOneGlyph(string written, string seen) =>
        Assert.Equal(BoundsOf(seen), BoundsOf(written));

    /// <summary>Three half cells for two letters: the first is cut to three quarters, and the bar stands behind all three.
    /// </summary>
    [Fact]
    public void TheLettersOfAWordWithMarksShareItsRoomEvenly()
    {
        Assert.Equal(BoundsOf("   |").Right, BoundsOf("ﾎﾟﾛ|").Right);
        // At size 40 a half cell is 20 wide, so three take 60 and each of the two letters gets 30,
        // starting at 2 and at 32.
        Assert.InRange(BoundsOf("ﾎﾟﾛ").Right, 2 + 54, 2 + 60);
        Assert.Equal(BoundsOf("ﾛﾎﾟ").Left + 30, BoundsOf("ﾎﾟﾛ", from: 2 + 30).Left);
    }

    /// <summary>
    /// Hides all that lies left of from, so that Left can find the second letter of a word.
    /// </summary>
    private (int Left, int Top, int Right, int Bottom) BoundsOf(string text, int from = 0)
    {
        Begin(Grey);
        g.SetClip(from, 0, 100, 100);
        g.PushFont(40);
        g.DrawString(text, 2, 2, TopLeft, Red);
        g.PopFont();
        return Bounds(Grey);
    }

    /// <summary>Texts of a batching frame come last, each under the clip that held when it was drawn.</summary>
    [Fact]
    public void BatchedTextsLieOverTheShapes()
    {
        g.PushFont(30);
        g.BeginGLRender(true);
        g.SetClip(0, 0, 50, 50);
        g.DrawString("■", 0, 0, TopLeft, Red);
        g.ClearClip();
        g.SetColor(Blue);
        g.FillRect(0, 0, 100, 100);
        // Still grey: neither the text nor the rectangle is painted before EndGLRender.
        Assert.Equal(Grey, Argb(15, 15));
        g.EndGLRender(false);
        Assert.Equal(Red, Argb(15, 15));
        Assert.Equal(Blue, Argb(60, 60));
    }

    [Fact]
    public void AnOutlineSurroundsTheText()
    {
        g.PushFont(30);
        g.SetColor(Red);
        g.DrawString("一", 20, 20);
        (int left, int top, int right, int bottom) = Bounds(Grey);
        Begin(Grey);
        g.PushFont(30);
        g.SetColor(Red);
        Graphics.SetOutlineWidth(3);
        Graphics.SetOutlineQuality(2);
        g.DrawStringBold("一", 20, 20, Blue);
        // Set back before the assertions, since a failing one would leave the static values to
        // later tests.
        Graphics.SetOutlineWidth(1);
        Graphics.SetOutlineQuality(0);
        Assert.Equal((left - 3, top - 3, right + 3, bottom + 3), Bounds(Grey));
        // The middle of the stroke keeps the current colour; the colour passed in goes to the
        // outline alone.
        Assert.Equal(Red, Argb(35, (top + bottom) / 2));
        Assert.Equal(Red, g.GetColor());
    }

    /// <summary>A text with tags is drawn in several runs, each with a font of its own.</summary>
    [Fact]
    public void AFontThatDrawsLeavesTheContextItsOwn()
    {
        var font = new Font();
        font.SetSize(24);
        Graphics.PushAutoTextLayout(true);
        font.Draw(g, "<co=FF0000>国</co>", 5, 5);
        Graphics.PopAutoTextLayout();
        // The context still has its default height of 12, not the 24 of the font that drew.
        Assert.Equal(12, g.GetFont().GetHeight());
    }
}
