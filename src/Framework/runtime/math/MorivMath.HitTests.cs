namespace moriv.vanta.math;

public static partial class MorivMath
{
    /// <summary>Strictly inside: a point on an edge doesn't count.</summary>
    public static bool CheckHitPointRect(int x, int y, int rcx, int rcy, int rcw, int rch) =>
        rcx < x && x < rcx + rcw && rcy < y && y < rcy + rch;

    /// <inheritdoc cref="CheckHitPointRect(int, int, int, int, int, int)"/>
    public static bool CheckHitPointRect(float x, float y, float rcx, float rcy, float rcw, float rch) =>
        rcx < x && x < rcx + rcw && rcy < y && y < rcy + rch;

    /// <summary>The circle's line included.</summary>
    public static bool CheckHitPointCircle(Vector3D pos1, Vector3D pos2, float r) => CheckHitCircle(pos1, r, pos2, 0);

    /// <summary>Touching circles hit.</summary>
    public static bool CheckHitCircle(Vector3D pos1, float rad1, Vector3D pos2, float rad2)
    {
        float dx = pos2.GetX() - pos1.GetX();
        float dz = pos2.GetZ() - pos1.GetZ();
        return dx * dx + dz * dz <= (rad1 + rad2) * (rad1 + rad2);
    }

    /// <summary>All faces included.</summary>
    public static bool CheckHitPointBox(Vector3D point, Vector3D min, Vector3D max) =>
        min.GetX() <= point.GetX() && point.GetX() <= max.GetX()
        && min.GetY() <= point.GetY() && point.GetY() <= max.GetY()
        && min.GetZ() <= point.GetZ() && point.GetZ() <= max.GetZ();

    /// <summary>On the ground, for either winding; edges and corners included.</summary>
    public static bool CheckHitPointTriangle(Vector3D p, Vector3D p1, Vector3D p2, Vector3D p3)
    {
        Vector3D a = p1 - p;
        Vector3D b = p2 - p;
        Vector3D c = p3 - p;
        float ab = GroundCross(a, b);
        float bc = GroundCross(b, c);
        float ca = GroundCross(c, a);
        return (ab >= 0 && bc >= 0 && ca >= 0) || (ab <= 0 && bc <= 0 && ca <= 0);
    }

    /// <summary>Whether a convex polygon on the ground holds the point. Points on its edges count as inside, save those on the
    /// line of the first edge, so that neighbouring cells never share one.</summary>
    public static bool IsContainPoint(Vector3D[] v, float x, float z)
    {
        float first = 0;
        for (int i = 0; i < v.Length; i++)
        {
            Vector3D next = v[(i + 1) % v.Length];
            float dx = x - v[i].GetX();
            float dz = z - v[i].GetZ();
            float ex = x - next.GetX() - dx;
            float ez = z - next.GetZ() - dz;
            float k = dx * ez - dz * ex;
            if (i == 0)
                first = k;
            else if ((first >= 0 && k < 0) || (first <= 0 && k > 0))
                return false;
        }

        return true;
    }

    /// <summary>Rectangles that only touch hit too.</summary>
    public static bool CheckHitRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2) =>
        x2 <= x1 + w1 && x1 <= x2 + w2 && y1 <= y2 + h2 && y2 <= y1 + h1;

    /// <inheritdoc cref="CheckHitRect(int, int, int, int, int, int, int, int)"/>
    public static bool CheckHitRect(float x1, float y1, float w1, float h1, float x2, float y2, float w2, float h2) =>
        x2 <= x1 + w1 && x1 <= x2 + w2 && y1 <= y2 + h2 && y2 <= y1 + h1;

    /// <summary>The same for rectangles given as x, y, width and height.</summary>
    public static bool CheckHitRect(int[] rect1, int[] rect2) =>
        CheckHitRect(rect1[0], rect1[1], rect1[2], rect1[3], rect2[0], rect2[1], rect2[2], rect2[3]);

    private static float GroundCross(Vector3D u, Vector3D w) => u.GetX() * w.GetZ() - u.GetZ() * w.GetX();
}
