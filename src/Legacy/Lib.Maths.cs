namespace ext.util;

/// <content>Arithmetic by code, ratios, curves, random numbers and tests of indices. Whole numbers wrap.</content>
public partial class Lib
{
    /// <summary>How the first number of <see cref="Comp"/> stands to the second: below, at most, at least, above, equal, not.
    /// </summary>
    public const int COMPARA_OVER_UP = 0, COMPARA_OVER = 1, COMPARA_UNDER = 2, COMPARA_LESS = 3, COMPARA_EQUAL = 4,
        COMPARA_NOT_EQUAL = 5;

    public const int COL_RND = 0, COL_ADD = 1, COL_SUB = 2, COL_MUL = 3, COL_DIV = 4, COL_MOD = 5;

    private const int BezierEnd = 4096;

    /// <summary>Ten thousand times the sine of 0 to 90 degrees.</summary>
    private static readonly int[] sin_angle =
    [
           0,  175,  349,  523,  698,  872, 1045, 1219, 1392, 1564, 1736, 1908, 2079, 2250, 2419,
        2588, 2756, 2924, 3090, 3256, 3420, 3584, 3746, 3907, 4067, 4226, 4384, 4540, 4695, 4848,
        5000, 5150, 5299, 5446, 5592, 5736, 5878, 6018, 6157, 6293, 6428, 6561, 6691, 6820, 6947,
        7071, 7193, 7314, 7431, 7547, 7660, 7771, 7880, 7986, 8090, 8192, 8290, 8387, 8480, 8572,
        8660, 8746, 8829, 8910, 8988, 9063, 9135, 9205, 9272, 9336, 9397, 9455, 9511, 9563, 9613,
        9659, 9703, 9744, 9781, 9816, 9848, 9877, 9903, 9925, 9945, 9962, 9976, 9986, 9994, 9998,
        10000,
    ];

    /// <summary>The library's own generator; tests put loaded dice in its place.</summary>
    internal static JRandom random = new(JSystem.CurrentTimeMillis());

    public static bool Comp(long num1, int sign, long num2) => sign switch
    {
        COMPARA_OVER_UP => num1 < num2,
        COMPARA_OVER => num1 <= num2,
        COMPARA_UNDER => num1 >= num2,
        COMPARA_LESS => num1 > num2,
        COMPARA_EQUAL => num1 == num2,
        COMPARA_NOT_EQUAL => num1 != num2,
        _ => false,
    };

    public static int Col(int ope, int @base, int value) => ope switch
    {
        COL_RND => Random(value),
        COL_ADD => @base + value,
        COL_SUB => @base - value,
        COL_MUL => @base * value,
        COL_DIV => (int)((long)@base / value),
        COL_MOD => (int)((long)@base % value),
        _ => @base,
    };

    /// <summary>The value to the power <paramref name="loop"/>; powers below 1 count as 1.</summary>
    public static int Pow(int loop, int value)
    {
        int power = value;
        for (int factors = 1; factors < loop; factors++)
            power *= value;
        return power;
    }

    public static bool BitCheck(long value, long bit) => (value & bit) != 0;

    public static int BitON(int value, int bit) => value | bit;

    public static int BitOFF(int value, int bit) => value & ~bit;

    /// <summary>Never less than one page.</summary>
    public static int GetPageMax(int size, int onePageMax) => size < 1 || onePageMax < 1 ? 1 : (size - 1) / onePageMax + 1;

    /// <summary>Percent, from 0 to 100.</summary>
    public static int GetRatio(long now, long max) => GetRatio(now, max, 100);

    public static int GetRatio(double now, double max) => GetRatio((long)now, (long)max);

    /// <summary>The share on a scale from 0 to <paramref name="range"/>.</summary>
    public static int GetRatio(long now, long max, int range) =>
        now <= 0 || max <= 0 || range < 1 ? 0 : (int)Math.Clamp(now * range / max, 0, range);

    public static int GetRatio(double now, double max, int range) => GetRatio((long)now, (long)max, range);

    /// <summary>A random percentage of a value, which is never rounded down to nothing.</summary>
    public static int GetRatioValue(int value, int minRatio, int maxRatio)
    {
        int hundredths = value * GetRand(minRatio, maxRatio);
        return hundredths is > -100 and < 100 ? Math.Sign(value) : hundredths / 100;
    }

    /// <summary>Digits without the sign. The most negative number has no opposite, and counts as one.</summary>
    public static int GetNumWidth(long num)
    {
        int digits = 1;
        for (long rest = num < 0 ? -num : num; rest >= 10; rest /= 10)
            digits++;
        return digits;
    }

    /// <summary>The square of the distance.</summary>
    public static long Length(long x1, long y1, long x2, long y2) => (x1 - x2) * (x1 - x2) + (y1 - y2) * (y1 - y2);

    /// <summary>The square of the distance.</summary>
    public static float Length(float x1, float y1, float x2, float y2) => (x1 - x2) * (x1 - x2) + (y1 - y2) * (y1 - y2);

    public static void ArrayChange(int[] list, int index1, int index2) =>
        (list[index1], list[index2]) = (list[index2], list[index1]);

    public static int[] GetCopyIntArray(int[] ary) => (int[])ary.Clone();

    public static float Sin(int angle)
    {
        angle = (angle % 360 + 360) % 360;
        int withinHalf = angle % 180;
        return sin_angle[Math.Min(withinHalf, 180 - withinHalf)] / (angle < 180 ? 10000f : -10000f);
    }

    public static float Cos(int angle) => Sin(angle + 90);

    /// <summary>A quadratic curve from x1 at t = 0 to x3 at t = 4096.</summary>
    public static int Bezier(long x1, long x2, long x3, int t)
    {
        long done = Math.Clamp(t, 0, BezierEnd), left = BezierEnd - done;
        return (int)((left * (left * x1 + 2 * done * x2) + done * done * x3) / (BezierEnd * BezierEnd));
    }

    /// <summary>From v0 to v1 in the first half of the length, and back the same way.</summary>
    public static int Easing2(int v0, int v1, int length, int frame, int edging)
    {
        int half = length / 2;
        return frame <= half
            ? Graph.Easing(v0, v1, half, frame, edging)
            : Graph.Easing(v1, v0, length - half, frame - half, -edging);
    }

    /// <summary>From 0 up to the size of the range, which is left out; 0 for no range.</summary>
    public static int Random(int range) => range == 0 ? 0 : GetRand(range);

    /// <summary>Between two bounds, both included. Of a range across 0 only the part from 0 up comes out.</summary>
    public static int GetRand(int range1, int range2)
    {
        int low = Math.Min(range1, range2), high = Math.Max(range1, range2);
        if (low == high)
            return low;
        if (high < 0)
            return low + GetRand(high - low + 1);
        int drawn;
        do
            drawn = GetRand(high + 1);
        while (drawn < low);
        return drawn;
    }

    private static int GetRand(int range) => random.NextInt() % range;

    public static int[] GetRandTable(int max) => GetRandTable(0, max);

    /// <summary>As many indices from 0 up as the bounds lie apart, shuffled; for equal bounds that one number.</summary>
    public static int[] GetRandTable(int min, int max)
    {
        if (min == max)
            return [min];
        int[] table = new int[Math.Abs(max - min)];
        for (int i = 0; i < table.Length; i++)
            table[i] = i;
        for (int i = 0; i < table.Length; i++)
            ArrayChange(table, i, Random(table.Length));
        return table;
    }

    /// <summary>Whether there is such an array and such a place in it.</summary>
    public static bool CheckLength<T>(T[]? ary, int index) => index >= 0 && index < ary?.Length;

    public static bool CheckLength<T>(Vector<T>? ary, int index) => index >= 0 && index < ary?.Size();

    public static bool CheckLength(object?[]?[]? ary, int ix, int iy) => CheckLength(ary, iy) && CheckLength(ary![iy], ix);
}
