using System.Globalization;

namespace java.lang;

/// <summary>A single-precision number as an object, and its texts.</summary>
public class JFloat(float value)
{
    public const float MAX_VALUE = float.MaxValue;

    /// <summary>The most negative finite number, not the smallest positive one.</summary>
    public const float MIN_VALUE = float.MinValue;

    public const float NaN = float.NaN;
    public const float NEGATIVE_INFINITY = float.NegativeInfinity;
    public const float POSITIVE_INFINITY = float.PositiveInfinity;

    private readonly float value_ = value;

    public JFloat(double value) : this((float)value)
    {
    }

    public static implicit operator float(JFloat box) => box.value_;

    public static implicit operator JFloat(float value) => new(value);

    public float FloatValue() => value_;

    public bool IsInfinite() => IsInfinite(value_);

    public bool IsNaN() => IsNaN(value_);

    public static bool IsInfinite(float v) => float.IsInfinity(v);

    public static bool IsNaN(float v) => float.IsNaN(v);

    /// <summary>Group separators are read over.</summary>
    public static float ParseFloat(string s) =>
        float.Parse(s, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture);

    public static JFloat ValueOf(string s) => new(ParseFloat(s));

    public static string ToString(float f) => JString.ValueOf(f);

    /// <summary>As numbers compare: 0 equals -0, and NaN equals nothing.</summary>
    public override bool Equals(object? obj) => obj is JFloat other && other.value_ == value_;

    public override int GetHashCode() => value_ == 0 ? 0 : value_.GetHashCode();

    public override string ToString() => ToString(value_);
}
