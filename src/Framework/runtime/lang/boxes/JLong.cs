using System.Globalization;

namespace java.lang;

/// <summary>A 64-bit number as an object, and its texts.</summary>
public class JLong(long value)
{
    public const long MAX_VALUE = long.MaxValue;
    public const long MIN_VALUE = long.MinValue;

    private readonly long value_ = value;

    public static implicit operator long(JLong box) => box.value_;

    public static implicit operator JLong(long value) => new(value);

    public long LongValue() => value_;

    public static string ToString(long i) => i.ToString(CultureInfo.InvariantCulture);

    /// <summary>Lower-case hexadecimal with a sign, whatever <paramref name="radix"/> says; texts written by the game rely on
    /// it.</summary>
    public static string ToString(long i, int radix) =>
        i >= 0 ? i.ToString("x", CultureInfo.InvariantCulture) : "-" + (-i).ToString("x", CultureInfo.InvariantCulture);

    public static long ParseLong(string s) => long.Parse(s, NumberStyles.Integer, CultureInfo.InvariantCulture);

    /// <summary>Radix 16 reads a bit pattern without sign or prefix; any other radix reads decimal.</summary>
    public static long ParseLong(string s, int radix) =>
        radix == 16 ? long.Parse(s, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) : ParseLong(s);

    public override bool Equals(object? obj) => obj is JLong other && other.value_ == value_;

    public override int GetHashCode() => value_.GetHashCode();

    public override string ToString() => value_.ToString(CultureInfo.InvariantCulture);
}
