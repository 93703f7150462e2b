namespace moriv.vanta.math;

public static partial class MorivMath
{
    /// <summary>Centre and radius of the circle inside a triangle, in <paramref name="vout"/> if there is one.</summary>
    public static float[] GetInscribedCircle(
        float ax, float ay, float bx, float by, float cx, float cy, float[]? vout = null) =>
        GetEscribedCircle(ax, ay, bx, by, cx, cy, -1, vout);

    /// <summary>Centre and radius of the circle through the corners of a triangle.</summary>
    public static float[] GetCircumscribedCircle(
        float ax, float ay, float bx, float by, float cx, float cy, float[]? vout = null)
    {
        float a2 = SquareDistance(bx, by, cx, cy);
        float b2 = SquareDistance(cx, cy, ax, ay);
        float c2 = SquareDistance(ax, ay, bx, by);
        float area = GetTriangleArea(ax, ay, bx, by, cx, cy);
        float radius = MathF.Sqrt(a2) * MathF.Sqrt(b2) * MathF.Sqrt(c2) / (4 * area);
        float wa = a2 * (b2 + c2 - a2);
        float wb = b2 * (c2 + a2 - b2);
        float wc = c2 * (a2 + b2 - c2);
        float weight = 16 * area * area;
        return SetCircle(
            vout, (wa * ax + wb * bx + wc * cx) / weight, (wa * ay + wb * by + wc * cy) / weight, radius);
    }

    /// <summary>Centre and radius of a circle outside a triangle that touches one side and the other two's lines. Side 0 lies
    /// opposite C, 1 opposite A, 2 opposite B; any other value gives the circle inside.</summary>
    public static float[] GetEscribedCircle(
        float ax, float ay, float bx, float by, float cx, float cy, int side = 0, float[]? vout = null)
    {
        float a = MathF.Sqrt(SquareDistance(bx, by, cx, cy)) * (side == 1 ? -1 : 1);
        float b = MathF.Sqrt(SquareDistance(cx, cy, ax, ay)) * (side == 2 ? -1 : 1);
        float c = MathF.Sqrt(SquareDistance(ax, ay, bx, by)) * (side == 0 ? -1 : 1);
        float sum = a + b + c;
        float radius = GetTriangleArea(ax, ay, bx, by, cx, cy) * 2 / sum;
        return SetCircle(vout, (a * ax + b * bx + c * cx) / sum, (a * ay + b * by + c * cy) / sum, radius);
    }

    /// <inheritdoc cref="GetEscribedCircle(float, float, float, float, float, float, int, float[])"/>
    public static float[] GetEscribedCircle(float ax, float ay, float bx, float by, float cx, float cy, float[] vout) =>
        GetEscribedCircle(ax, ay, bx, by, cx, cy, 0, vout);

    public static float GetTriangleArea(float ax, float ay, float bx, float by, float cx, float cy) =>
        Math.Abs((bx - ax) * (cy - ay) - (by - ay) * (cx - ax)) * 0.5f;

    private static float SquareDistance(float x1, float y1, float x2, float y2) =>
        (x2 - x1) * (x2 - x1) + (y2 - y1) * (y2 - y1);

    private static float[] SetCircle(float[]? vout, float x, float y, float r)
    {
        vout ??= new float[3];
        vout[0] = x;
        vout[1] = y;
        vout[2] = r;
        return vout;
    }
}
