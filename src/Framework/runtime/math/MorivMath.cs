namespace moriv.vanta.math;

/// <summary>The framework's plane and space geometry, in single precision. Points given as <see cref="Vector3D"/> lie on the
/// ground: x and z count, y doesn't. For the main thread only; some results share an array that the next call overwrites.
/// </summary>
public static partial class MorivMath
{
    public const float PI = 3.1415927f;

    /// <summary>x multiplied y times, wrapping around; 1 for y below 1.</summary>
    public static int Pow(int x, int y)
    {
        int result = 1;
        for (; y > 0; y--)
            result *= x;
        return result;
    }

    /// <summary>A whole-number square root: ten integer Newton steps from the root rounded up. It may end one below or above
    /// the exact root cut down.</summary>
    public static long Sqrt(long c)
    {
        if (c == 0)
            return 0;
        long b = Math.Max(1, (long)Math.Sqrt(c));
        while ((Int128)b * b < c)
            b++;
        while (b > 1 && (Int128)(b - 1) * (b - 1) >= c)
            b--;
        for (int i = 0; i < 10; i++)
            b = (c / b + b) / 2;
        return b;
    }

    public static float Cbrt(float c) => MathF.Cbrt(c);

    /// <summary>Sorts ascending.</summary>
    public static void Sort(int[] list) => Array.Sort(list);

    /// <summary>Sorts rows by one of their columns. Ascending order gives the array itself; descending order a new array, while
    /// the given one is left ascending.</summary>
    public static int[][] QSort(int[][] data, int target, bool upOrDown)
    {
        ArrayUtil.QuickSort(data, (x, y) => x[target].CompareTo(y[target]));
        if (upOrDown)
            return data;
        int[][] descending = [.. data];
        Array.Reverse(descending);
        return descending;
    }

    /// <summary>The angle at which a thrown body lands at a distance; NaN when it cannot reach it.</summary>
    public static float GetArrivalAngle(float speed, float gravity, float distance)
    {
        float s = gravity * distance / (speed * speed);
        return s > 1 ? float.NaN : FastMath.Asin(s) * 0.5f;
    }

    public static float GetArrivalDistance(float speed, float gravity, float angle) =>
        FastMath.Cos(angle) * speed * (FastMath.Sin(angle) * speed) * 2 / gravity;

    public static float GetArrivalSpeed(float gravity, float angle, float distance) =>
        MathF.Sqrt(distance / (FastMath.Sin(angle + angle) / gravity));
}
