namespace moriv.vanta.math;

public static partial class MorivMath
{
    private static readonly float[] transPoint_tmp1 = new float[3];
    private static readonly Vector3D transPoint_tmp2 = new();
    private static readonly Vector3D transPoint_tmp3 = new();
    private static readonly Vector3D[] getNormalVector_tmp = [new(), new()];
    private static readonly float[] getNormalVector2D_tmp = new float[2];

    /// <summary>The direction in degrees from 0 to below 360, measured from +z toward +x.</summary>
    public static float VecToAngle(float x, float z)
    {
        if (x == 0 && z == 0)
            return 0;
        if (x == 0 && z < 0)
            return 180;
        float a = FastMath.Atan2(z, x);
        return x < 0 ? (a + 180) % 360 : a;
    }

    /// <summary>The turn in degrees from the first vector to the second; NaN when one has no length.</summary>
    public static float VecToAngle(float v1x, float v1y, float v2x, float v2y)
    {
        ToUnitLength(ref v1x, ref v1y);
        ToUnitLength(ref v2x, ref v2y);
        float dot = DotProduct(v1x, v1y, v2x, v2y);
        if (float.IsNaN(dot))
            return float.NaN;
        float a = FastMath.Acos(Math.Clamp(dot, -1, 1));
        return v1y * v2x - v1x * v2y > 0 ? 360 - a : a;
    }

    /// <summary>The smaller angle between two directions.</summary>
    public static float GetDifferenceAngle(float angle1, float angle2)
    {
        float d = Math.Abs(angle2 - angle1);
        if (!(d > 180))
            return d;
        return Math.Abs(angle2 < angle1 ? angle2 - angle1 + 360 : angle2 - angle1 - 360);
    }

    /// <summary>On which side of the line from 1 to 2 the point lies: 1, -1, or 0 on the line.</summary>
    public static int GetLineSide(float px, float py, float x1, float y1, float x2, float y2)
    {
        float side = (x2 - x1) * (py - y1) - (y2 - y1) * (px - x1);
        return side > 0 ? 1 : side < 0 ? -1 : 0;
    }

    /// <summary>The unit normal of a triangle; points on one line fail.</summary>
    public static Vector3D GetNormalVector(Vector3D p1, Vector3D p2, Vector3D p3)
    {
        SetDifference(getNormalVector_tmp[0], p2, p1);
        SetDifference(getNormalVector_tmp[1], p3, p1);
        var normal = new Vector3D();
        normal.Cross(getNormalVector_tmp[0], getNormalVector_tmp[1]);
        normal.Normalize();
        return normal;
    }

    /// <summary>The unit normal of a line, in an array that the next call overwrites.</summary>
    public static float[] GetNormalVector2D(float x1, float y1, float x2, float y2)
    {
        float dx = x2 - x1;
        float dy = y2 - y1;
        float len = MathF.Sqrt(dx * dx + dy * dy);
        if (len == 0)
            len = 1;
        getNormalVector2D_tmp[0] = dy / len;
        getNormalVector2D_tmp[1] = -dx / len;
        return getNormalVector2D_tmp;
    }

    /// <summary>Projects a point into a view of 240 x 240; gives x, y and depth in an array that the next call overwrites. The
    /// caller's matrix stays moved to the point.</summary>
    public static float[] TransPoint(float x, float y, float z, Transform viewMatrix, int viewAngle)
    {
        viewMatrix.Translate(x, y, z);
        viewMatrix.TransVector(transPoint_tmp2, transPoint_tmp3);
        float f = 1 / FastMath.Tan(viewAngle / 2) * 120;
        float depth = transPoint_tmp3.GetZ();
        transPoint_tmp1[0] = f * transPoint_tmp3.GetX() / depth + 120;
        transPoint_tmp1[1] = f * transPoint_tmp3.GetY() / depth + 120;
        transPoint_tmp1[2] = depth;
        return transPoint_tmp1;
    }

    /// <summary>AB · CD.</summary>
    public static int DotProduct(int ax, int ay, int bx, int by, int cx, int cy, int dx, int dy) =>
        (bx - ax) * (dx - cx) + (by - ay) * (dy - cy);

    /// <summary>AB · AC.</summary>
    public static int DotProduct(int ax, int ay, int bx, int by, int cx, int cy) => DotProduct(ax, ay, bx, by, ax, ay, cx, cy);

    /// <inheritdoc cref="DotProduct(int, int, int, int, int, int, int, int)"/>
    public static float DotProduct(float ax, float ay, float bx, float by, float cx, float cy, float dx, float dy) =>
        (bx - ax) * (dx - cx) + (by - ay) * (dy - cy);

    /// <inheritdoc cref="DotProduct(int, int, int, int, int, int)"/>
    public static float DotProduct(float ax, float ay, float bx, float by, float cx, float cy) =>
        DotProduct(ax, ay, bx, by, ax, ay, cx, cy);

    public static float DotProduct(float v1x, float v1y, float v2x, float v2y) => v1x * v2x + v1y * v2y;

    private static void ToUnitLength(ref float x, ref float y)
    {
        float square = x * x + y * y;
        if (square > 0.9999f && square < 1.0001f)
            return;
        float length = MathF.Sqrt(square);
        x /= length;
        y /= length;
    }

    private static void SetDifference(Vector3D result, Vector3D to, Vector3D from) =>
        result.Set(to.GetX() - from.GetX(), to.GetY() - from.GetY(), to.GetZ() - from.GetZ());
}
