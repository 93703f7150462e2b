/*
 * Compares the colour arithmetic of render and blend modes with values worked out for a grey of
 * 0x80. Each drawing test sets the modes, draws small shapes or pictures and reads pixels inside
 * them, and sometimes just outside. The last test draws nothing and looks only at how the modes
 * are stored, pushed and refused.
 */
using Xunit;

namespace Tests.render;

/// <summary>Every way of putting a colour on grey, as a shape and as a picture, drawn at once and in a batching frame.</summary>
public class RenderModeTests : RenderTest
{
    /// <summary>
    /// Under OP_ADD a channel becomes colour * source / 255 + grey * destination / 255, held at
    /// 255: for red, 100 and 200 give 78 + 100 = 178 = 0xB2. OP_SUB takes the colour away from the
    /// dimmed grey instead and stops at 0. With 128 and 127 it leaves the grey undimmed: 128 - 100
    /// = 28 = 0x1C.
    /// </summary>
    [Theory]
    [InlineData(Graphics.OP_REPL, 255, 0, 0xFFC86400u)]
    [InlineData(Graphics.OP_REPL, 128, 0, 0xFF643200u)]
    [InlineData(Graphics.OP_ADD, 255, 0, 0xFFC86400u)]
    [InlineData(Graphics.OP_ADD, 128, 128, 0xFFA47240u)]
    [InlineData(Graphics.OP_ADD, 255, 255, 0xFFFFE480u)]
    [InlineData(Graphics.OP_ADD, 100, 200, 0xFFB28B64u)]
    [InlineData(Graphics.OP_ADD, 0, 255, 0xFF808080u)]
    [InlineData(Graphics.OP_ADD, 0, 0, 0xFF000000u)]
    [InlineData(Graphics.OP_SUB, 128, 127, 0xFF1C4E80u)]
    [InlineData(Graphics.OP_SUB, 255, 255, 0xFF001C80u)]
    [InlineData(Graphics.OP_SUB, 0, 100, 0xFF323232u)]
    [InlineData(Graphics.OP_SUB, 50, 200, 0xFF3D5064u)]
    public void EachRenderModeMixesAColourWithGrey(int op, int source, int destination, uint expected)
    {
        const int Brown = unchecked((int)0xFFC86400);
        Image picture = Picture(20, 20, static (_, _) => Brown);
        foreach (bool batched in new[] { false, true })
        {
            Begin(Grey);
            if (batched)
                g.BeginGLRender(true);
            g.SetRenderMode(op, source, destination);
            g.SetColor(Brown);
            g.FillRect(0, 0, 20, 20);
            g.DrawImage(picture, 40, 0);
            g.EndGLRender(false);
            AssertPixel(expected, 10, 10);
            AssertPixel(expected, 50, 10);
        }
    }

    /// <summary>
    /// The tint is red with alpha 0x80. BLEND_COLOR mixes it in, so green and blue fall from 255 to
    /// 127; BLEND_LIGHT multiplies, so only red is left, at 128; the grey of white is white.
    /// </summary>
    [Theory]
    [InlineData(Graphics.BLEND_NONE, 0xFFFFFFFFu, 0xFFFFFFFFu)]
    [InlineData(Graphics.BLEND_COLOR, 0xFFFF7F7Fu, 0xFFFF7F7Fu)]
    [InlineData(Graphics.BLEND_LIGHT, 0xFF800000u, 0xFF800000u)]
    [InlineData(Graphics.BLEND_GRAYSCALE, 0xFFFFFFFFu, 0xFFFFFFFFu)]
    public void EachBlendModeTintsWhiteInItsOwnWay(int mode, uint shape, uint picture)
    {
        Image white = Picture(20, 20, static (_, _) => -1);
        g.SetBlendMode(mode, unchecked((int)0x80FF0000));
        g.SetColor(-1);
        g.FillRect(0, 0, 20, 20);
        g.DrawImage(white, 40, 0);
        AssertPixel(shape, 10, 10);
        AssertPixel(picture, 50, 10);
    }

    /// <summary>The pass that only dims what is there takes no tint.</summary>
    [Fact]
    public void ATintColoursWhatIsAddedButNotWhatIsDimmed()
    {
        g.SetBlendMode(Graphics.BLEND_COLOR, Lime);
        g.SetRenderMode(Graphics.OP_ADD, 100, 100);
        g.SetColor(Red);
        g.FillRect(0, 0, 20, 20);
        // Lime replaces the red wholly and adds 255 * 100 / 255 = 100 to green alone, while the
        // grey is dimmed to 128 * 100 / 255 = 50 in all three channels.
        AssertPixel(0xFF329632, 10, 10);
    }

    [Fact]
    public void GreyCopiesShowThePartAskedForAndStopAtTheEdge()
    {
        Image picture = Picture(20, 20, static (x, _) => x < 10 ? Red : Lime & 0x00FFFFFF | 90 << 24);
        g.SetBlendMode(Graphics.BLEND_GRAYSCALE, 0);
        g.DrawImage(picture, 10, 10, 0, 0, 10, 20);
        // From column 5 the picture has 15 columns, not 30, so drawing ends before x = 65. Its
        // grey is the mean of the channels, 255 / 3 = 85 = 0x55, and alpha 90 still counts: 30 +
        // 128 * 165 / 255 = 113 = 0x71.
        g.DrawImage(picture, 50, 10, 5, 0, 30, 20);
        AssertPixel(0xFF555555, 15, 15);
        AssertPixel(0xFF555555, 53, 15);
        AssertPixel(0xFF717171, 60, 15);
        Assert.Equal(Grey, Argb(75, 15));
        Assert.Equal(Grey, Argb(5, 15));
    }

    [Fact]
    public void ModesArePushedAndAWrongBlendModeIsRefused()
    {
        g.SetRenderMode(Graphics.OP_ADD, 128, 128);
        g.PushRenderMode(Graphics.OP_SUB, 100, 7);
        g.PopRenderMode();
        // Nothing is left to restore here, so this pop keeps the mode as it was. The destination
        // given as 128 reads back as 127, which makes 255 together with the source.
        g.PopRenderMode();
        Assert.Equal((Graphics.OP_ADD, 128, 127),
            (g.GetRenderModeOperator(), g.GetRenderModeSrcRatio(), g.GetRenderModeDstRatio()));
        // The channels come as red, green, blue and alpha and are held within a byte, so 300, -5,
        // 0, 255 is Red. Mode 4 must be refused before anything is stored, since mode and colour
        // are compared afterwards.
        g.SetBlendMode(1, 300, -5, 0, 255);
        Assert.Throws<ArgumentException>(() => g.SetBlendMode(4, 0));
        Assert.Equal((1, Red), (g.GetBlendMode(), g.GetBlendColor()));
    }
}
