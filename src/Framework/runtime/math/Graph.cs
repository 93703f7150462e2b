namespace moriv.vanta.graph;

/// <summary>Curves for animations that run frame by frame.</summary>
public static class Graph
{
    /// <summary>Keeps eight decimal places while whole numbers are interpolated.</summary>
    private const long LerpPrecision = 100_000_000;

    /// <summary>A point of a quadratic Bézier curve; <paramref name="t"/> runs from 0 to 4096. The point is stored in
    /// <paramref name="result"/> if there is one.</summary>
    public static int[] Bezier(int x1, int y1, int x2, int y2, int x3, int y3, int t, int[]? result = null)
    {
        result ??= new int[2];
        result[0] = BezierValue(x1, x2, x3, t);
        result[1] = BezierValue(y1, y2, y3, t);
        return result;
    }

    /// <inheritdoc cref="Bezier"/>
    public static float[] BezierF(float x1, float y1, float x2, float y2, float x3, float y3, int t, float[]? result = null)
    {
        result ??= new float[2];
        result[0] = BezierValue(x1, x2, x3, t);
        result[1] = BezierValue(y1, y2, y3, t);
        return result;
    }

    /// <summary>Slows down from <paramref name="start"/> toward <paramref name="end"/>: each frame's step is a little smaller
    /// than the one before. The last, smallest step is never taken.</summary>
    public static int Lerp(int start, int end, int length, int frame)
    {
        frame = Math.Min(frame, length - 1);
        if (frame < 1)
            return start;
        long step = (end * LerpPrecision - start * LerpPrecision) / (length * (length + 1) / 2);
        long steps = length + (length - 1L) * (frame - 1) - (frame - 1L) * (frame - 2) / 2;
        return (int)((start * LerpPrecision + step * steps) / LerpPrecision);
    }

    /// <summary>Goes from start to end in <paramref name="length"/> frames. <paramref name="edging"/> bends the curve: 0 is
    /// even, 100 starts at double speed and ends at rest, -100 the other way round. Never leaves the range.</summary>
    public static int Easing(int start, int end, int length, int frame, int edging)
    {
        if (frame < 0)
            return start;
        if (frame >= length)
            return end;
        int x = (int)(start + (end - start) * Progress((float)frame / length, edging));
        return Math.Clamp(x, Math.Min(start, end), Math.Max(start, end));
    }

    /// <inheritdoc cref="Easing(int, int, int, int, int)"/>
    public static long Easing(long start, long end, long length, long frame, int edging)
    {
        if (frame < 0)
            return start;
        if (frame >= length)
            return end;
        long x = (long)(start + (end - start) * Progress((float)frame / length, edging));
        return Math.Clamp(x, Math.Min(start, end), Math.Max(start, end));
    }

    /// <inheritdoc cref="Easing(int, int, int, int, int)"/>
    public static float Easing(float start, float end, float length, float frame, float edging)
    {
        if (frame < 0)
            return start;
        if (frame >= length)
            return end;
        float x = start + (end - start) * Progress(frame / length, edging);
        return Math.Clamp(x, Math.Min(start, end), Math.Max(start, end));
    }

    /// <summary>The bent share of the way after the share <paramref name="p"/> of the time.</summary>
    private static float Progress(float p, float edging)
    {
        float wave = (float)Math.Sin(JMath.ToRadians(p * MorivMath.PI * 180 / MorivMath.PI));
        return p + edging / 314.15927f * wave;
    }

    private static int BezierValue(int p1, int p2, int p3, long t)
    {
        long s = 4096 - t;
        return (int)((s * (s * p1 + 2 * t * p2) + t * (t * p3)) / (1 << 24));
    }

    private static float BezierValue(float p1, float p2, float p3, float t)
    {
        float s = 4096 - t;
        return (s * (s * p1 + t * (p2 + p2)) + t * (t * p3)) / (1 << 24);
    }
}
