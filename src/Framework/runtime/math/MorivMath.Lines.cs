namespace moriv.vanta.math;

public static partial class MorivMath
{
    private static readonly int[] checkHitLine_tmp = new int[2];
    private static readonly float[] checkHitLineF_tmp = new float[2];

    /// <summary>Whether the way from <paramref name="pos1"/> along <paramref name="vec1"/> enters the circle; a way that starts
    /// inside doesn't. <paramref name="cross"/> gets the point of first contact.</summary>
    public static bool CheckHitLineCircle(Vector3D pos1, Vector3D vec1, Vector3D pos2, float r, Vector3D? cross)
    {
        float vx = vec1.GetX();
        float vz = vec1.GetZ();
        if (vx == 0 && vz == 0)
            return false;
        float dx = pos1.GetX() - pos2.GetX();
        float dz = pos1.GetZ() - pos2.GetZ();
        float a = vx * vx + vz * vz;
        float b = 2 * (dx * vx + dz * vz);
        float c = dx * dx + dz * dz - r * r;
        float discriminant = b * b - 4 * a * c;
        if (discriminant < 0)
            return false;
        float k = (-b - MathF.Sqrt(discriminant)) / (2 * a);
        if (!(k >= 0 && k <= 1))
            return false;
        cross?.Set(pos1.GetX() + k * vx, 0, pos1.GetZ() + k * vz);
        return true;
    }

    /// <summary>Whether the segments AB and CD cross, ends included; parallel ones never do. <paramref name="cross"/> gets the
    /// point, cut toward zero.</summary>
    public static bool CheckHitLine(int ax, int ay, int bx, int by, int cx, int cy, int dx, int dy, int[]? cross)
    {
        int den = (bx - ax) * (dy - cy) - (by - ay) * (dx - cx);
        if (den == 0)
            return false;
        float u = ((float)(cx - ax) * (by - ay) - (float)(cy - ay) * (bx - ax)) / den;
        float k = ((float)(dy - cy) * (cx - ax) - (float)(dx - cx) * (cy - ay)) / den;
        if (u > 1 || k < 0 || k > 1 || u < 0)
            return false;
        checkHitLine_tmp[0] = cx == dx ? cx : ax == bx ? ax : (int)(ax + (bx - ax) * k);
        checkHitLine_tmp[1] = cy == dy ? cy : ay == by ? ay : (int)(ay + (by - ay) * k);
        if (cross is not null)
            Array.Copy(checkHitLine_tmp, cross, cross.Length);
        return true;
    }

    /// <inheritdoc cref="CheckHitLine(int, int, int, int, int, int, int, int, int[])"/>
    public static bool CheckHitLine(
        float ax, float ay, float bx, float by, float cx, float cy, float dx, float dy, float[]? cross)
    {
        float den = (bx - ax) * (dy - cy) - (by - ay) * (dx - cx);
        if (den == 0 || float.IsNaN(den))
            return false;
        float u = ((cx - ax) * (by - ay) - (cy - ay) * (bx - ax)) / den;
        float k = ((dy - cy) * (cx - ax) - (dx - cx) * (cy - ay)) / den;
        if (u > 1 || k < 0 || k > 1 || u < 0)
            return false;
        checkHitLineF_tmp[0] = cx == dx ? cx : ax == bx ? ax : ax + (bx - ax) * k;
        checkHitLineF_tmp[1] = cy == dy ? cy : ay == by ? ay : ay + (by - ay) * k;
        if (cross is not null)
            Array.Copy(checkHitLineF_tmp, cross, cross.Length);
        return true;
    }

    /// <summary>Whether the segment has an end strictly inside the rectangle or crosses one of its edges.</summary>
    public static bool CheckHitLineRect(Vector3D p1, Vector3D p2, float rcx, float rcy, float rcw, float rch)
    {
        (float x1, float z1, float x2, float z2) = (p1.GetX(), p1.GetZ(), p2.GetX(), p2.GetZ());
        float right = rcx + rcw;
        float bottom = rcy + rch;
        return CheckHitPointRect(x1, z1, rcx, rcy, rcw, rch)
            || CheckHitPointRect(x2, z2, rcx, rcy, rcw, rch)
            || CheckHitLinePlane(x1, z1, x2, z2, rcx, rcy, right, rcy)
            || CheckHitLinePlane(x1, z1, x2, z2, rcx, bottom, right, bottom)
            || CheckHitLinePlane(x1, z1, x2, z2, rcx, rcy, rcx, bottom)
            || CheckHitLinePlane(x1, z1, x2, z2, right, rcy, right, bottom);
    }

    /// <summary>Whether two segments on the ground cross or touch.</summary>
    public static bool CheckHitLinePlane(Vector3D a1, Vector3D a2, Vector3D b1, Vector3D b2) => CheckHitLinePlane(
        a1.GetX(), a1.GetZ(), a2.GetX(), a2.GetZ(), b1.GetX(), b1.GetZ(), b2.GetX(), b2.GetZ());

    /// <summary>Whether two segments cross or touch.</summary>
    public static bool CheckHitLinePlane(
        float a1x, float a1y, float a2x, float a2y, float b1x, float b1y, float b2x, float b2y) =>
        CheckLineCrossRough(a1x, a2x, b1x, b2x)
        && CheckLineCrossRough(a1y, a2y, b1y, b2y)
        && CheckLineCrossLeftRight(a1x, a1y, a2x, a2y, b1x, b1y, b2x, b2y);

    /// <summary>The foot of the perpendicular from <paramref name="p"/> to the line on the ground; null without a line.</summary>
    public static Vector3D? GetCrossPlane(Vector3D a1, Vector3D a2, Vector3D p)
    {
        float dx = a2.GetX() - a1.GetX();
        float dz = a2.GetZ() - a1.GetZ();
        float square = dx * dx + dz * dz;
        if (square == 0)
            return null;
        float k = ((p.GetX() - a1.GetX()) * dx + (p.GetZ() - a1.GetZ()) * dz) / square;
        return new Vector3D(a1.GetX() + k * dx, 0, a1.GetZ() + k * dz);
    }

    /// <summary>Where the endless lines PQ and RS on the ground cross; infinite or NaN when they are parallel.</summary>
    public static Vector3D GetCrossLine(Vector3D p, Vector3D q, Vector3D r, Vector3D s) =>
        GetCrossLine(p.GetX(), p.GetZ(), q.GetX(), q.GetZ(), r.GetX(), r.GetZ(), s.GetX(), s.GetZ());

    /// <summary>The same for plain coordinates; the second one is stored as z.</summary>
    public static Vector3D GetCrossLine(float x1, float y1, float x2, float y2, float x3, float y3, float x4, float y4)
    {
        GetCrossLine(x1, y1, x2, y2, x3, y3, x4, y4, out float x, out float y);
        return new Vector3D(x, 0, y);
    }

    /// <inheritdoc cref="GetCrossLine(float, float, float, float, float, float, float, float)"/>
    public static void GetCrossLine(
        float x1, float y1, float x2, float y2, float x3, float y3, float x4, float y4, out float x, out float y)
    {
        float a1 = y2 - y1;
        float b1 = x1 - x2;
        float c1 = -(a1 * x1 + b1 * y1);
        float a2 = y4 - y3;
        float b2 = x3 - x4;
        float c2 = -(a2 * x3 + b2 * y3);
        float den = b1 * a2 - a1 * b2;
        x = (c1 * b2 - b1 * c2) / den;
        y = (a1 * c2 - c1 * a2) / den;
    }

    /// <summary>False when segment a lies wholly beyond segment b on one axis.</summary>
    private static bool CheckLineCrossRough(float a1, float a2, float b1, float b2) =>
        !(Math.Max(a1, a2) < Math.Min(b1, b2) || Math.Min(a1, a2) > Math.Max(b1, b2));

    /// <summary>Whether each segment's ends lie on different sides of the other's line, or on it.</summary>
    private static bool CheckLineCrossLeftRight(
        float a1x, float a1y, float a2x, float a2y, float b1x, float b1y, float b2x, float b2y)
    {
        if (SideOfA(b1x, b1y) * SideOfA(b2x, b2y) > 0)
            return false;
        return SideOfB(a1x, a1y) * SideOfB(a2x, a2y) <= 0;

        float SideOfA(float x, float y) => (a1x - a2x) * (y - a1y) + (a1y - a2y) * (a1x - x);
        float SideOfB(float x, float y) => (b1x - x) * (b1y - b2y) + (y - b1y) * (b1x - b2x);
    }
}
