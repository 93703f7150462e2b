/*
 * Draws shapes through the drawing context and checks the pixels they leave on a grey ground. The
 * static table holds lambdas that take the context as an argument, since each test case gets a new
 * one. A shape is looked up by name, drawn once directly and once batched, and measured by its box
 * and its area. EndGLRender comes before the reading, so that batched shapes have reached the
 * window.
 */
using Xunit;

namespace Tests.render;

public class ShapeTests : RenderTest
{
    private static readonly Dictionary<string, Action<Graphics>> Shapes = new()
    {
        ["frame"]           = static g => g.DrawRect(10, 10, 10, 10),
        ["frame by size"]   = static g => g.DrawRect2(10, 10, 10, 10),
        ["level line"]      = static g => g.DrawLine(10, 20, 19, 20),
        ["thick line"]      = static g => g.DrawLine(10, 20, 19, 20, 3),
        ["triangle"]        = static g => g.FillTriangle(10, 10, 30, 10, 10, 30),
        ["round rectangle"] = static g => g.FillRoundRect(10, 10, 40, 30, 8),
        ["circle"]          = static g => g.DrawArc(10, 10, 40, 40, 0, 360, 2),
        ["upper half"]      = static g => g.FillArc(10, 10, 40, 40, 0, 180),
        ["the same back"]   = static g => g.FillArc(10, 10, 40, 40, 180, -180),
    };

    /// <summary>
    /// Right and bottom are exclusive. DrawRect reaches pixel 20 and leaves an outline of 40
    /// pixels, while DrawRect2 stays within 10 by 10 and leaves 36.
    /// </summary>
    [Theory]
    [InlineData("frame", 10, 10, 21, 21, 40)]
    [InlineData("frame by size", 10, 10, 20, 20, 36)]
    [InlineData("level line", 10, 20, 20, 21, 10)]
    [InlineData("thick line", 10, 18, 19, 21, 27)]
    [InlineData("triangle", 10, 10, 29, 29, 190)]
    [InlineData("round rectangle", 10, 10, 50, 40, 1145)]
    [InlineData("circle", 10, 10, 50, 50, 238)]
    [InlineData("upper half", 10, 10, 50, 30, 618)]
    [InlineData("the same back", 10, 10, 50, 30, 618)]
    public void EachShapeCoversItsPixels(string shape, int left, int top, int right, int bottom, int area)
    {
        foreach (bool batched in new[] { false, true })
        {
            Begin(Grey);
            if (batched)
                g.BeginGLRender(true);
            g.SetColor(Red);
            Shapes[shape](g);
            g.EndGLRender(false);
            Assert.Equal((left, top, right, bottom), Bounds(Grey));
            int covered = 0;
            byte[] pixels = Pixels();
            // The first byte of a pixel is red: 255 in the shape, 128 in the ground.
            for (int i = 0; i < pixels.Length; i += 4)
                covered += pixels[i] == 255 ? 1 : 0;
            // Slanted edges are cut to pixels by the card.
            Assert.InRange(covered, area * 0.95, area * 1.05);
        }
    }

    /// <summary>Its steps must not run backwards.</summary>
    [Fact]
    public void AnArcInABoxTurnedInsideOutEnds()
    {
        g.SetColor(Red);
        g.DrawArc(50, 50, -40, -40, 0, 360, 2);
        Assert.Equal(Red, Argb(51, 30));
    }

    [Fact]
    public void PolygonsMixTheirCornersColoursAndTurnAboutTheirPivot()
    {
        float[] corners = [10, 10, 0, 30, 10, 0, 30, 30, 0, 10, 30, 0];
        g.DrawPolygons(null, corners, null, [Red, Red, Blue, Blue], [0, 1, 2, 0, 2, 3], null);
        // The pixel's centre is at 20.5, so blue gets (20.5 - 10) / 20 = 0.525 of 255, which is
        // 0x86, and red keeps 0x79.
        AssertPixel(0xFF790086, 20, 20);

        Begin(Grey);
        g.PushMatrix(Matrix.RotateTemporary(180));
        // Half a turn about (30, 30) takes the square from 10..30 to 30..50.
        g.DrawPolygons(null, corners, null, null, [0, 1, 2, 0, 2, 3], [30, 30]);
        Assert.Equal((30, 30, 50, 50), Bounds(Grey));
    }
}
