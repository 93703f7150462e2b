using form;
using Tests.render;
using Xunit;

namespace Tests.game.view;

/// <summary>Which parts of the sheets make up a person, and where they lie.</summary>
public class FigureTests : RenderTest
{
    private const int BodySheet = 200, Plain = 0, Broad = 5, Costume = 45;

    public FigureTests()
    {
        for (int i = 0; i < GameForm.imgFace.Length; i++)
            GameForm.imgFace[i] = Sheet(i);
        foreach (int body in new[] { Plain, Broad, Costume })
            GameForm.imgBody[body] = Sheet(BodySheet + body);
        // In every pose a body of one pixel at (10, 20) and a head of one pixel at (10, 10).
        for (int pose = 0; pose < 44; pose++)
            SetPose(pose, stacking: 0);
    }

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(20, 0, 128, 96)]
    [InlineData(21, 0, 0, 112)]
    [InlineData(41, 0, 128, 208)]
    [InlineData(42, 2, 0, 0)]
    [InlineData(83, 2, 128, 208)]
    public void EveryFaceHasItsCell(int face, int sheet, int x, int y)
    {
        GameForm.DrawHuman(g, 0, 0, face, Plain, 3);
        Assert.Equal(Source(sheet, x, y), Argb(10, 9));
        Assert.Equal(Source(BodySheet, 0, 0), Argb(10, 20));
    }

    /// <summary>The principal's head sits differently in many poses, a tall face a little lower.</summary>
    [Theory]
    [InlineData(3, 0, 0, 0)]
    [InlineData(15, 0, 0, 1)]
    [InlineData(20, 0, 2, 0)]
    [InlineData(23, 0, 4, 1)]
    [InlineData(24, 0, -4, 0)]
    [InlineData(25, 0, 0, 1)]
    [InlineData(43, 0, -2, 0)]
    [InlineData(3, 63, 0, 1)]
    public void TheHeadFollowsThePose(int pose, int face, int x, int y)
    {
        GameForm.DrawHuman(g, 0, 0, face, Broad, pose);
        Assert.NotEqual(Grey, Argb(10 + x, 10 + y));
    }

    [Fact]
    public void PartsAreStackedAsThePoseSays()
    {
        SetPose(3, stacking: 2);
        GameForm.DrawHuman(g, 0, 0, 0, Plain, 3);
        Assert.Equal(Grey, Argb(10, 20));

        GameForm.BodyFace[3][7] = 21;
        GameForm.BodyFace[3][12] = 1;
        GameForm.DrawHuman(g, 0, 0, 0, Plain, 3);
        Assert.Equal(Source(BodySheet, 0, 0), Argb(10, 20));
        GameForm.BodyFace[3][12] = 0;
        GameForm.DrawHuman(g, 0, 0, 0, Plain, 3);
        Assert.Equal(Source(0, 0, 0), Argb(10, 20));

        GameForm.DrawHuman(g, 30, 0, 0, Costume, 4);
        Assert.Equal((40, 20, 41, 21), BoundsFrom(30));
    }

    /// <summary>Grown-ups take a step instead, and keep their arms down.</summary>
    [Theory]
    [InlineData(Pose.JumpEast, 64, 64)]
    [InlineData(Pose.JumpEast2, 88, 64)]
    [InlineData(Pose.JumpSouth2, 88, 85)]
    public void WhoJumpsLaughsAndRaisesTheArmsOverTheHead(int pose, int armsX, int armsY)
    {
        GameForm.DrawHuman(g, 4, 0, 0, Plain, pose);
        Assert.Equal(Source(BodySheet, armsX + 14, armsY + 9), Argb(14, 9));

        GameForm.BodyFace[pose][7] = 31;
        GameForm.DrawHuman(g, 4, 0, 0, Plain, pose);
        Assert.Equal(Source(0, 0, 224), Argb(14, 30));

        GameForm.DrawHuman(g, 40, 0, 0, Broad, pose);
        Assert.Equal((50, 10, 51, 21), BoundsFrom(30));
    }

    private static void SetPose(int pose, int stacking) =>
        new[] { 10, 20, 0, 0, 1, 1, 10, 10, 0, 0, 1, 1, stacking }.CopyTo(GameForm.BodyFace[pose], 0);

    /// <summary>Every pixel names its sheet and its place.</summary>
    private static Image Sheet(int id) => Picture(256, 256, (x, y) => Source(id, x, y));

    private static int Source(int sheet, int x, int y) => unchecked((int)0xFF000000) | sheet << 16 | x << 8 | y;

    private (int, int, int, int) BoundsFrom(int left)
    {
        g.SetColor(Grey);
        g.FillRect(0, 0, left, 100);
        return Bounds(Grey);
    }
}
