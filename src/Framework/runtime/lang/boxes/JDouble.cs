using System.Globalization;

namespace java.lang;

/// <summary>A double-precision number as an object, and its texts.</summary>
public class JDouble(double value)
{
    public const double MAX_VALUE = double.MaxValue;

    /// <summary>The most negative finite number, not the smallest positive one.</summary>
    public const double MIN_VALUE = double.MinValue;

    public const double NaN = double.NaN;
    public const double NEGATIVE_INFINITY = double.NegativeInfinity;
    public const double POSITIVE_INFINITY = double.PositiveInfinity;

    private readonly double value_ = value;

    public static implicit operator double(JDouble box) => box.value_;

    public static implicit operator JDouble(double value) => new(value);

    public double DoubleValue() => value_;

    public bool IsInfinite() => IsInfinite(value_);

    public bool IsNaN() => IsNaN(value_);

    public static bool IsInfinite(double v) => double.IsInfinity(v);

    public static bool IsNaN(double v) => double.IsNaN(v);

    /// <summary>Group separators are read over.</summary>
    public static double ParseDouble(string s) =>
        double.Parse(s, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture);

    public static JDouble ValueOf(string s) => new(ParseDouble(s));

    public static string ToString(double d) => JString.ValueOf(d);

    /// <summary>As numbers compare: 0 equals -0, and NaN equals nothing.</summary>
    public override bool Equals(object? obj) => obj is JDouble other && other.value_ == value_;

    public override int GetHashCode() => value_ == 0 ? 0 : value_.GetHashCode();

    public override string ToString() => ToString(value_);
}
