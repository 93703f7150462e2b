/*
 * Checks how scale, origin, local matrices and clip combine, mostly by the box of one filled
 * rectangle. Begin between two drawings drops the matrices pushed before, so each part starts
 * afresh.
 */
using Xunit;

namespace Tests.render;

/// <summary>Where a filled rectangle comes to lie.</summary>
public class TransformTests : RenderTest
{
    [Fact]
    public void RenderRectangleOriginAndScaleAddUp()
    {
        g.Scale(150);
        g.SetRenderRect(10, 20, 40, 20);
        g.PushOrigin(2, 2, true);
        g.PushOrigin(2, 2, true);
        g.FillRect(0, 0, 10, 8);
        // Left is (10 + 2 + 2) * 1.5 = 21 and top (20 + 2 + 2) * 1.5 = 36; the size 10 by 8
        // becomes 15 by 12.
        Assert.Equal((21, 36, 36, 48), Bounds(Grey));
        g.PopOrigin();
        g.PopOrigin();
        g.PopOrigin();
        Assert.Equal((0, 0), (g.GetOriginX(), g.GetOriginY()));
    }

    [Fact]
    public void LocalMatricesActAboutEachPrimitiveOrAboutTheCommonPoint()
    {
        g.PushMatrix(Matrix.RotateTemporary(90));
        g.FillRect(30, 10, 20, 10);
        Assert.Equal((20, 10, 30, 30), Bounds(Grey));

        Begin(Grey);
        g.PushMatrix(Matrix.RotateTemporary(90));
        int x = 50, y = 50;
        // Makes (50, 50) the common pivot and sets x and y to 0, so later places are offsets from
        // it. Without it a rectangle turns about its own top left corner, as above.
        g.BeginLocalCoordination(ref x, ref y);
        g.FillRect(x + 5, y, 20, 10);
        Assert.Equal((40, 55, 50, 75), Bounds(Grey));
        g.EndLocalCoordination();
        // One call more than was begun must do no harm.
        g.EndLocalCoordination();
        g.PopMatrix();
        Assert.False(g.CheckLocalMatrix());

        Begin(Grey);
        g.FillRect(x + 5, y, 20, 10);
        Assert.Equal((5, 0, 25, 10), Bounds(Grey));
    }

    [Fact]
    public void NestedLevelsApplyTheInnerOneFirst()
    {
        g.PushMatrix(Matrix.TranslateTemporary(10, 0));
        g.PushMatrix(Matrix.ScaleTemporary(2, 2));
        g.FillRect(20, 20, 5, 5);
        // Doubled about its own corner, then moved by 10. The other order would double the shift
        // as well and start at 40.
        Assert.Equal((30, 20, 40, 30), Bounds(Grey));
    }

    [Fact]
    public void StateIsPoppedBackToWhereItWas()
    {
        g.SetClip(5, 5, 50, 50);
        g.BeginState();
        g.PushClip(0, 0, 1, 1);
        g.PushClip();
        g.PushMatrix(Matrix.ScaleTemporary(2, 2));
        g.PushRenderQueue(7);
        g.PushFont(30);
        g.EndState();
        g.EndState();
        Assert.Equal([5, 5, 50, 50], g.GetClip());
        Assert.False(g.CheckLocalMatrix());
        Assert.Equal((0, 12), (g.GetRenderQueue(), g.GetFont().GetHeight()));
    }
}
