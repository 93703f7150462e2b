using System.Linq;
using System.Numerics;
using Engine;
using Xunit;

namespace Tests.Engine;

public class GpuTests : WindowTest
{
    private const int Grey = unchecked((int)0xFF808080);

    private static void Fill(in State state, int argb, float left, float width, float z = 0)
    {
        Span<Vertex> corners = stackalloc Vertex[4];
        uint rgba = Colour.FromArgb(argb);
        corners[0] = new Vertex(left, 280, z, 0, 0, rgba);
        corners[1] = new Vertex(left + width, 280, z, 0, 0, rgba);
        corners[2] = new Vertex(left + width, 0, z, 0, 0, rgba);
        corners[3] = new Vertex(left, 0, z, 0, 0, rgba);
        Gpu.Draw(state, null, corners, [0, 1, 2, 0, 2, 3]);
    }

    [Theory]
    [InlineData(Blend.Off, 0x80402000u)]
    [InlineData(Blend.Alpha, 0xFF604F40u)]
    [InlineData(Blend.Add, 0xFFA09080u)]
    [InlineData(Blend.Knockout, 0xFF404040u)]
    [InlineData(Blend.Subtract, 0x00607080u)]
    [InlineData(Blend.SubtractAll, 0xBF607080u)]
    public void EachBlendMixesHalfTransparentBrownWithGrey(Blend blend, uint expected)
    {
        Gpu.Clear(Grey);
        Fill(new State(blend), unchecked((int)0x80402000), 0, 240);
        uint seen = Pixel(5, 5);
        for (int shift = 0; shift < 32; shift += 8)
            Assert.True(Math.Abs((int)(seen >> shift & 255) - (int)(expected >> shift & 255)) <= 1, $"{seen:X8} for {expected:X8}");
    }

    [Fact]
    public void StencilCutsWhatFollowsToTheFigure()
    {
        Gpu.Clear(Grey, depth: true, stencil: true);
        Fill(new State(Blend.Off, stencil: Stencil.WriteOne, colourMask: false), -1, 100, 40);
        Fill(new State(Blend.Off, stencil: Stencil.WriteZero, colourMask: false), -1, 110, 10);
        Fill(new State(Blend.Off, stencil: Stencil.Inside), unchecked((int)0xFFFF0000), 0, 240);
        Assert.Equal([0xFF808080, 0xFFFF0000, 0xFF808080, 0xFFFF0000],
            new[] { Pixel(99, 3), Pixel(100, 3), Pixel(115, 3), Pixel(139, 3) });
    }

    [Fact]
    public void ClearsAndDrawsKeepToTheShownPartOfAPicture()
    {
        using var picture = new Target(8, 8) { Shown = (4, 2) };
        Gpu.SetTarget(picture);
        Gpu.ResetMatrix();
        Gpu.Clear(Grey);
        Fill(new State(Blend.Off), unchecked((int)0xFFFF0000), 3, 5);
        picture.Shown = null;
        Assert.Equal([0xFF808080, 0xFFFF0000, 0u, 0u], new[] { Pixel(0, 0), Pixel(3, 1), Pixel(4, 1), Pixel(3, 2) });
    }

    /// <summary>The campus sorts its objects by steps of 0.1 at depths around 1.5 million.</summary>
    [Fact]
    public void DepthTellsSmallStepsApartFarAway()
    {
        Gpu.Clear(Grey, depth: true);
        Gpu.SetMatrix(Matrix4x4.CreateOrthographicOffCenter(0, 240, 0, 280, 0, 2_000_000));
        var state = new State(Blend.Off, Depth.TestAndWrite);
        Fill(state, unchecked((int)0xFF00FF00), 0, 240, -1_499_999.75f);
        Fill(state, unchecked((int)0xFFFF0000), 0, 240, -1_500_000f);
        Assert.Equal(0xFF00FF00, Pixel(3, 3));
        Assert.Equal(24, Gpu.CurrentTarget.DepthBits);
    }

    private static void Draw(Texture dot, float left)
    {
        Span<Vertex> quad = Gpu.Quads(State.Plain, dot, 1);
        quad[0] = new Vertex(left, 280, 0, 0, 1, Colour.White);
        quad[1] = new Vertex(left + 10, 280, 0, 1, 1, Colour.White);
        quad[2] = new Vertex(left + 10, 270, 0, 1, 0, Colour.White);
        quad[3] = new Vertex(left, 270, 0, 0, 0, Colour.White);
    }

    [Fact]
    public void PixelsChangedBetweenTwoDrawsShowInTheSecondOnly()
    {
        var dot = new Texture(1, 1);
        dot.Pixels.AsSpan().Fill(255);
        Draw(dot, 0);
        dot.Pixels![0] = 0;
        dot.Apply();
        Draw(dot, 10);
        Assert.Equal((0xFFFFFFFF, 0xFF00FFFF), (Pixel(5, 5), Pixel(15, 5)));
    }

    [Fact]
    public void EvenPixelsAreMixedOnlyWhereTwoMeet()
    {
        // Two pixels, each two and a half wide.
        Texture picture = new(2, 1) { EvenPixels = true };
        picture.Pixels.AsSpan().Fill(255);
        picture.Pixels.AsSpan(0, 3).Clear();
        Span<Vertex> quad = Gpu.Quads(State.Plain, picture, 1);
        for (int corner = 0; corner < quad.Length; corner++)
        {
            int x = corner is 1 or 2 ? 1 : 0, y = corner / 2;
            quad[corner] = new Vertex(5 * x, 280 * y, 0, x, y, Colour.White);
        }

        Assert.Equal([0xFF000000, 0xFF000000, 0xFF808080, 0xFFFFFFFF, 0xFFFFFFFF],
            Enumerable.Range(0, 5).Select(x => Pixel(x, 5)));
    }

    /// <summary>The new window's textures get the same numbers as the old one's.</summary>
    [Fact]
    public void TexturesOutliveTheWindow()
    {
        Texture kept = new(1, 1), dropped = new(1, 1);
        kept.Pixels.AsSpan().Fill(255);
        Draw(dropped, 0);
        Draw(kept, 0);
        Gpu.Flush();
        Host.Close();
        OpenWindow(240, 280);
        Texture fresh = new(1, 1), other = new(1, 1);
        other.Pixels.AsSpan().Fill(255);
        Draw(fresh, 0);
        Draw(other, 10);
        dropped.Dispose();
        Gpu.Flush();
        Draw(kept, 20);
        Draw(other, 30);
        Assert.Equal([0xFF000000, 0xFFFFFFFF, 0xFFFFFFFF, 0xFFFFFFFF],
            new[] { Pixel(5, 5), Pixel(15, 5), Pixel(25, 5), Pixel(35, 5) });
    }

    [Fact]
    public void NeighboursOfEqualStateAreOneDrawCall()
    {
        Gpu.Flush();
        long before = Gpu.DrawCalls;
        for (int i = 0; i < 100; i++)
            Fill(State.Plain, -1, i, 1);
        Gpu.Flush();
        Assert.Equal(before + 1, Gpu.DrawCalls);
    }
}
