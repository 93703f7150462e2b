/*
 * Pins the numeric edge rules of the hit tests, angles, roots, triangle circles, transforms,
 * fixed-point numbers and curves. Most cases are small figures whose answers can be worked out by
 * hand, so a changed comparison or rounding shows at once. Vector3D shapes for hit tests are
 * judged in the x-z plane, while the plain number overloads take two coordinates. Result arrays
 * and vectors handed in by a test are filled by the call and read afterwards.
 */
using System.Linq;
using Xunit;

namespace Tests.runtime;

public class GeometryTests
{
    /// <summary>
    /// Corners run round the cell in order, so the first edge is the one along z = 0.
    /// </summary>
    private static readonly Vector3D[] Square = [new(0, 0, 0), new(10, 0, 0), new(10, 0, 10), new(0, 0, 10)];

    [Theory]
    [InlineData(5, 5, true)]
    [InlineData(0, 5, false)]
    [InlineData(10, 5, false)]
    public void ARectangleHoldsNoPointOnItsEdge(int x, int y, bool inside)
    {
        Assert.Equal(inside, MorivMath.CheckHitPointRect(x, y, 0, 0, 10, 10));
        Assert.Equal(inside, MorivMath.CheckHitPointRect((float)x, y, 0, 0, 10, 10));
    }

    /// <summary>
    /// (5, 0) lies on the first edge and is outside, while (10, 5) lies on the second and is
    /// inside. Neighbouring cells therefore need not both claim a point on a shared border.
    /// </summary>
    [Theory]
    [InlineData(5, 5, true)]
    [InlineData(5, 0, false)]
    [InlineData(10, 5, true)]
    [InlineData(11, 5, false)]
    [InlineData(5, 11, false)]
    public void AMapCellHoldsItsEdgesButTheFirst(float x, float z, bool inside) =>
        Assert.Equal(inside, MorivMath.IsContainPoint(Square, x, z));

    [Fact]
    public void TouchingShapesHit()
    {
        Assert.True(MorivMath.CheckHitRect(0, 0, 10, 10, 10, 0, 5, 5));
        Assert.False(MorivMath.CheckHitRect(0, 0, 10, 10, 11, 0, 5, 5));
        // Height is left out: 3 and 4 give a distance of exactly 5, the radius, while counting the
        // 9 would give about 10.3 and a miss.
        Assert.True(MorivMath.CheckHitPointCircle(new(0, 0, 0), new(3, 9, 4), 5));
        Assert.True(MorivMath.CheckHitPointTriangle(new(0, 0, 1), new(0, 0, 0), new(0, 0, 5), new(5, 0, 0)));
        Assert.True(MorivMath.CheckHitLineRect(new(-5, 0, 5), new(15, 0, 5), 0, 0, 10, 10));
        // The segment stops at x = -1. Extended as an endless line it would cross the rectangle,
        // so this case keeps the test bound to the segment's ends.
        Assert.False(MorivMath.CheckHitLineRect(new(-5, 0, 5), new(-1, 0, 5), 0, 0, 10, 10));
    }

    [Fact]
    public void SegmentsCrossInAPoint()
    {
        int[] cross = new int[2];
        Assert.True(MorivMath.CheckHitLine(0, 0, 10, 10, 0, 10, 10, 0, cross));
        Assert.Equal([5, 5], cross);
        // Meeting at an end point counts as a crossing, and the reused array is overwritten with
        // (4, 0).
        Assert.True(MorivMath.CheckHitLine(0, 0, 4, 0, 4, 0, 4, 9, cross));
        Assert.Equal([4, 0], cross);
        // These two overlap from x = 5 to 10 but lie on one line, so there is no single crossing
        // point and the answer is false.
        Assert.False(MorivMath.CheckHitLine(0, 0, 10, 0, 5, 0, 15, 0, cross));

        var contact = new Vector3D();
        // The contact is where the segment enters the circle, x = -2, and not where it leaves at
        // 2. A segment that starts inside has no entry and gives false, as the null contact case
        // shows.
        Assert.True(MorivMath.CheckHitLineCircle(new(-10, 0, 0), new(20, 0, 0), new(0, 0, 0), 2, contact));
        Assert.Equal(-2, contact.GetX());
        Assert.False(MorivMath.CheckHitLineCircle(new(0, 0, 0), new(20, 0, 0), new(0, 0, 0), 2, null));

        // The lines are treated as endless: the first is given only up to (2, 2), yet the meeting
        // point is (4, 4).
        Vector3D meeting = MorivMath.GetCrossLine(0, 0, 2, 2, 0, 8, 8, 0);
        Assert.Equal((4, 4), (meeting.GetX(), meeting.GetZ()));
        Vector3D foot = MorivMath.GetCrossPlane(new(0, 0, 0), new(10, 0, 0), new(3, 5, 7))!;
        Assert.Equal((3, 0), (foot.GetX(), foot.GetZ()));
    }

    /// <summary>
    /// Zero is straight along z and 90 is along x, and negative x continues to 270 instead of
    /// turning negative. A vector of no length gives 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0, 1, 0)]
    [InlineData(1, 1, 45)]
    [InlineData(1, 0, 90)]
    [InlineData(0, -1, 180)]
    [InlineData(-1, -1, 225)]
    [InlineData(-1, 0, 270)]
    public void DirectionsTurnFromZTowardX(float x, float z, float angle) =>
        Assert.Equal(angle, MorivMath.VecToAngle(x, z), 0.001f);

    [Fact]
    public void AnglesAreMeasuredTheShortWayOrAllTheWayRound()
    {
        Assert.Equal(20, MorivMath.GetDifferenceAngle(350, 10));
        Assert.Equal(20, MorivMath.GetDifferenceAngle(10, 350));
        Assert.Equal(180, MorivMath.GetDifferenceAngle(0, 180));
        // The result is the first direction less the second, wrapped into one turn: 90 - 0 is 90,
        // and swapped, 0 - 90 becomes 270.
        Assert.Equal(90, MorivMath.VecToAngle(5, 0, 0, 2), 0.001f);
        Assert.Equal(270, MorivMath.VecToAngle(0, 2, 5, 0), 0.001f);
        // With two vectors a zero length gives NaN, unlike the single vector form, which gives 0.
        Assert.True(float.IsNaN(MorivMath.VecToAngle(0, 0, 1, 0)));
    }

    /// <summary>
    /// 2 has the root 1.41 and goes down to 1, while 3 has 1.73 and goes up to 2.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 1)]
    [InlineData(3, 2)]
    [InlineData(8, 3)]
    [InlineData(10, 3)]
    [InlineData(15, 4)]
    [InlineData(24, 5)]
    [InlineData(26, 5)]
    [InlineData(1L << 60, 1L << 30)]
    public void RootsAreRoundedToTheNearestWholeNumber(long square, long root) => Assert.Equal(root, MorivMath.Sqrt(square));

    [Fact]
    public void ATriangleHasCirclesInsideAroundAndBesideIt()
    {
        // Each result is centre x, centre y and radius, here for a triangle with sides 3, 4 and 5.
        Assert.Equal([1, 1, 1], MorivMath.GetInscribedCircle(0, 0, 4, 0, 0, 3));
        Assert.Equal([2, 1.5f, 2.5f], MorivMath.GetCircumscribedCircle(0, 0, 4, 0, 0, 3));
        // Number 1 picks the circle beyond the longest side; number 5 names no side and yields the
        // inscribed circle.
        Assert.Equal([6, 6, 6], MorivMath.GetEscribedCircle(0, 0, 4, 0, 0, 3, 1));
        Assert.Equal([1, 1, 1], MorivMath.GetEscribedCircle(0, 0, 4, 0, 0, 3, 5));
    }

    [Fact]
    public void RowsAreSortedByAColumn()
    {
        int[][] rows = [[1, 5], [2, 9], [3, 7]];
        Assert.Equal([[2, 9], [3, 7], [1, 5]], MorivMath.QSort(rows, 1, false));
        Assert.Equal([[1, 5], [3, 7], [2, 9]], rows);
    }

    [Fact]
    public void TransformsApplyTheLastChangeFirst()
    {
        // The point (1, 0, 0) is turned to (0, 1, 0), moved to (1, 1, 0) and then doubled to (2,
        // 2, 0). Source and target are the same vector, so the input must be read before it is
        // overwritten.
        var transform = new Transform();
        transform.Scale(2, 2, 2);
        transform.Translate(1, 0, 0);
        transform.Rotate(0, 0, 2, 90);
        var v = new Vector3D(1, 0, 0);
        transform.TransVector(v, v);
        Assert.Equal(2, v.GetX(), 0.0001f);
        Assert.Equal(2, v.GetY(), 0.0001f);
        Assert.Throws<ArgumentException>(() => transform.Rotate(0, 0, 0, 30));
        Assert.Throws<ArithmeticException>(() => transform.Rotate(0, 0, 0, 0));
    }

    [Fact]
    public void ACameraLooksAlongZ()
    {
        var camera = new Transform();
        camera.LookAt(new(0, 0, -5), new(10, 0, -5), new(0, 3, 0));
        var v = new Vector3D();
        camera.TransVector(new(7, 1, -5), v);
        // The point is 7 ahead and 1 above the eye. Ahead becomes +z, and up becomes negative y;
        // the up vector's length of 3 has no effect.
        Assert.Equal((0, -1, 7), (v.GetX(), v.GetY(), v.GetZ()));
    }

    [Fact]
    public void FixedPointNumbersRefuseWhatTheyCannotHold()
    {
        // One is 4096 here, so -1.5 becomes -6144. 524288 would be 2^31, one more than an int
        // holds, and is cut to the maximum; the next whole number throws.
        Assert.Equal(-6144, FastMath.FloatToInnerInt(-1.5f));
        Assert.Equal(int.MaxValue, FastMath.FloatToInnerInt(524288));
        Assert.Equal(0, FastMath.FloatToInnerInt(float.NaN));
        Assert.Throws<ArgumentException>(() => FastMath.FloatToInnerInt(524289));
        Assert.Equal(1, FastMath.InnerIntToFloat(4096));
        Assert.Equal("asin OutOfRange:1.5 / [-1, 1]", Assert.Throws<ArithmeticException>(() => FastMath.Asin(1.5f)).Message);
    }

    [Theory]
    [InlineData(0, 100, 5, 0, 50)]
    [InlineData(0, 100, 5, 100, 81)]
    [InlineData(100, 0, 5, 0, 50)]
    [InlineData(0, 100, -1, 0, 0)]
    [InlineData(0, 100, 10, 0, 100)]
    [InlineData(0, 100, 8, 900, 100)]
    [InlineData(0, 100, 2, -900, 0)]
    public void EasingStaysInItsRange(int start, int end, int frame, int edging, int value)
    {
        Assert.Equal(value, Graph.Easing(start, end, 10, frame, edging));
        Assert.Equal(value, Graph.Easing((long)start, end, 10, frame, edging));
        Assert.Equal(value, (int)Graph.Easing((float)start, end, 10, frame, edging));
    }

    [Fact]
    public void CurvesPassTheirPoints()
    {
        // 2048 of 4096 is halfway: x is 0.5 * 100 + 0.25 * 200 = 100 and y is 0.5 * 100 = 50.
        Assert.Equal([100, 50], Graph.Bezier(0, 0, 100, 100, 200, 0, 2048));
        Assert.Equal([200f, 0f], Graph.BezierF(0, 0, 100, 100, 200, 0, 4096));
        // A frame past the end gives the same 98 as frame 9, not the end value 100.
        Assert.Equal([0, 18, 98, 98], new[] { 0, 1, 9, 50 }.Select(frame => Graph.Lerp(0, 100, 10, frame)));
    }
}
