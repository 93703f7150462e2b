namespace moriv.vanta.m3d4.util3d;

/// <summary>Single-precision maths with angles in degrees, and the phone's fixed-point numbers of 12 fraction bits.</summary>
public static class FastMath
{
    private const float FixedPointOne = 4096;

    public static float Sin(float a) => (float)Math.Sin(JMath.ToRadians(a));

    public static float Cos(float a) => (float)Math.Cos(JMath.ToRadians(a));

    /// <summary>0 for an angle that is no finite number.</summary>
    public static float Tan(float a) => float.IsFinite(a) ? (float)Math.Tan(JMath.ToRadians(a)) : 0;

    /// <summary>Fails outside -1 to 1.</summary>
    public static float Asin(float a)
    {
        if (a < -1 || a > 1)
            throw new ArithmeticException(FormattableString.Invariant($"asin OutOfRange:{a} / [-1, 1]"));
        if (float.IsNaN(a))
            throw new ArgumentException(null, nameof(a));
        return (float)JMath.ToDegrees(Math.Asin(a));
    }

    public static float Acos(float a) => (float)JMath.ToDegrees(Math.Acos(a));

    public static float Atan(float a) => (float)JMath.ToDegrees(Math.Atan(a));

    /// <summary>The direction of the point with x = a and y = b, folded into 0 to 180: the lower half plane is turned round.
    /// </summary>
    public static float Atan2(float a, float b)
    {
        float angle = (float)JMath.ToDegrees(Math.Atan2(b, a));
        return b < 0 ? angle + 180 : angle;
    }

    public static float Sqrt(float x) => MathF.Sqrt(x);

    public static float Abs(float a) => a < 0 ? -a : a;

    public static float Add(float x, float y) => x + y;

    public static float Sub(float x, float y) => x - y;

    public static float Mul(float x, float y) => x * y;

    public static float Div(float x, float y) => x / y;

    /// <summary>The value in 4096ths, cut toward zero; fails when it doesn't fit, and gives 0 for NaN.</summary>
    public static int FloatToInnerInt(float v)
    {
        float scaled = v * FixedPointOne;
        if (Math.Abs(scaled) > 2147483648f)
            throw new ArgumentException(null, nameof(v));
        return (int)scaled;
    }

    public static float InnerIntToFloat(int v) => v / FixedPointOne;
}
