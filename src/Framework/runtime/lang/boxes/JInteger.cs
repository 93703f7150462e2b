using System.Globalization;

namespace java.lang;

/// <summary>A 32-bit number as an object, and its texts.</summary>
public class JInteger(int value)
{
    public const int MAX_VALUE = int.MaxValue;
    public const int MIN_VALUE = int.MinValue;

    private readonly int value_ = value;

    public static implicit operator int(JInteger box) => box.value_;

    public static implicit operator JInteger(int value) => new(value);

    public int IntValue() => value_;

    public static string ToString(int i) => i.ToString(CultureInfo.InvariantCulture);

    /// <summary>Lower-case hexadecimal with a sign, whatever <paramref name="radix"/> says; texts written by the game rely on
    /// it.</summary>
    public static string ToString(int i, int radix) =>
        i >= 0 ? i.ToString("x", CultureInfo.InvariantCulture) : "-" + (-i).ToString("x", CultureInfo.InvariantCulture);

    public static string ToBinaryString(int i) => i.ToString("b", CultureInfo.InvariantCulture);

    public static string ToOctalString(int i) => Convert.ToString(i, 8);

    public static string ToHexString(int i) => i.ToString("x", CultureInfo.InvariantCulture);

    public static JInteger ValueOf(string s) => new(ParseInt(s));

    public static JInteger ValueOf(string s, int radix) => new(ParseInt(s, radix));

    public static int ParseInt(string s) => int.Parse(s, NumberStyles.Integer, CultureInfo.InvariantCulture);

    /// <summary>Radix 16 reads a bit pattern without sign or prefix; any other radix reads decimal.</summary>
    public static int ParseInt(string s, int radix) =>
        radix == 16 ? int.Parse(s, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) : ParseInt(s);

    public override bool Equals(object? obj) => obj is JInteger other && other.value_ == value_;

    public override int GetHashCode() => value_.GetHashCode();

    public override string ToString() => value_.ToString(CultureInfo.InvariantCulture);
}
