namespace java.lang;

/// <summary>The maths of the phone's runtime. Its rules for NaN, -0 and the smallest whole number differ from the
/// platform's.</summary>
public class JMath
{
    public const double E = 2.718281828459045;
    public const double PI = 3.141592653589793;

    /// <summary>The smallest number has no counterpart and stays as it is.</summary>
    public static int Abs(int a) => a < 0 ? -a : a;

    /// <inheritdoc cref="Abs(int)"/>
    public static long Abs(long a) => a < 0 ? -a : a;

    public static float Abs(float a) => a >= 0 ? a : -a;

    public static double Abs(double a) => a >= 0 ? a : -a;

    /// <summary>The larger one; the first of equals, and the second when one is NaN.</summary>
    public static int Max(int a, int b) => a >= b ? a : b;

    public static long Max(long a, long b) => a >= b ? a : b;

    public static float Max(float a, float b) => a >= b ? a : b;

    public static double Max(double a, double b) => a >= b ? a : b;

    /// <summary>The smaller one; the first of equals, and the second when one is NaN.</summary>
    public static int Min(int a, int b) => a <= b ? a : b;

    public static long Min(long a, long b) => a <= b ? a : b;

    public static float Min(float a, float b) => a <= b ? a : b;

    public static double Min(double a, double b) => a <= b ? a : b;

    public static double Ceil(double a) => Math.Ceiling(a);

    public static double Floor(double a) => Math.Floor(a);

    public static double Sin(double a) => Math.Sin(a);

    public static double Cos(double a) => Math.Cos(a);

    public static double Tan(double a) => Math.Tan(a);

    public static double Sqrt(double a) => Math.Sqrt(a);

    public static double ToDegrees(double angrad) => angrad * 180 / PI;

    public static double ToRadians(double angdeg) => angdeg * PI / 180;
}
