/*
 * Maps the point (1, 1) through matrices built in different ways, and compares the fixed-point
 * values of an image transform. The matrix cases come from a table whose rows hold a label for the
 * failure message, the matrix and the expected point. A Post step acts after those already in the
 * matrix, a Pre step before them.
 */
using Xunit;

namespace Tests.render;

public class MatrixTests
{
    /// <summary>
    /// The first two rows differ in order alone: 1 * 2 + 10 = 12 against (1 + 10) * 2 = 22. A
    /// quarter turn about (5, 5) takes the offset (-4, -4) to (4, -4), hence (9, 1).
    /// </summary>
    public static readonly TheoryData<string, Matrix, float, float> Mapped = new()
    {
        { "scale, then move",          new Matrix().PostScale(2, 2).PostTranslate(10, 20),  12, 22 },
        { "move, then scale",          new Matrix().PostScale(2, 2).PreTranslate(10, 20),   22, 42 },
        { "quarter turn",              Matrix.Rotate(90),                                   -1, 1 },
        { "quarter turn about a point", Matrix.Rotate(90, 5, 5),                             9, 1 },
        { "the same, put in front",    new Matrix().PreRotate(90, 5, 5),                     9, 1 },
        { "scale about a point",       new Matrix().PreScale(3, -1, 2, 2),                  -1, 3 },
        { "a product with itself",     Squared(new Matrix().PostScale(3, 2).PostTranslate(1, 0)), 13, 4 },
    };

    [Theory]
    [MemberData(nameof(Mapped))]
    public void StepsActInTheirOrderAndAboutTheirPoint(string what, Matrix matrix, float x, float y)
    {
        float mappedX = 1, mappedY = 1;
        matrix.MapPoints(ref mappedX, ref mappedY);
        Assert.True(Math.Abs(x - mappedX) < 1e-4 && Math.Abs(y - mappedY) < 1e-4, $"{what}: ({mappedX}, {mappedY})");
    }

    /// <summary>
    /// The argument is also the matrix being changed, so the product must not read elements it has
    /// already overwritten. With 3x + 1 applied twice, x goes from 1 to 4 to 13.
    /// </summary>
    private static Matrix Squared(Matrix matrix) => matrix.PostConcat(matrix);

    [Fact]
    public void ATransformThatIsNoNumberIsRefusedAndChangesNothing()
    {
        var matrix = Matrix.Translate(3, 4);
        // A refusal has to come before the first element is written, or the comparison at the end
        // would find a half-changed matrix.
        Assert.Throws<ArgumentException>(() => matrix.PostRotate(float.NaN));
        Assert.Throws<ArgumentException>(() => matrix.PreScale(1, 1, float.NaN));
        Assert.Throws<ArgumentException>(() => matrix.PostTranslate(0, float.NaN));
        Assert.Equal(Matrix.Translate(3, 4), matrix);
    }

    [Fact]
    public void ImageTransformIsInFixedPointAndKeepsItsLinearPartWhenOnlyMoved()
    {
        ImageTransform transform = new();
        transform.SetRotate(90);
        transform.SetPosition(10, 20);
        Assert.Equal([0, -4096, 40960, 4096, 0, 81920], transform.GetTransform());
        transform.SetScale(3);
        transform.SetPosition(11, 20);
        // Position 10 was 40960 above, so 4096 stands for 1. With true the linear part stays as
        // the previous call worked it out and only the position is renewed, so the scale of 3 does
        // not show.
        Assert.Equal([0, -4096, 11 * 4096, 4096, 0, 81920], transform.GetTransform(true));
        Assert.Equal([10, 22], ImageTransform.GetPoint(10, 20, 1, 2, 0, 0, 1));
    }
}
