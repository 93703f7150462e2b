using System.Globalization;

namespace java.lang;

/// <summary>A 16-bit number as an object.</summary>
public class JShort(short value)
{
    public const short MAX_VALUE = short.MaxValue;
    public const short MIN_VALUE = short.MinValue;

    private readonly short value_ = value;

    public static implicit operator short(JShort box) => box.value_;

    public static implicit operator JShort(short value) => new(value);

    public short ShortValue() => value_;

    public static short ParseShort(string s) => short.Parse(s, NumberStyles.Integer, CultureInfo.InvariantCulture);

    /// <summary>Radix 16 reads a pattern of 32 bits without sign or prefix, so that "8000" is too large; any other radix reads
    /// decimal.</summary>
    public static short ParseShort(string s, int radix) =>
        radix == 16 ? checked((short)int.Parse(s, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture)) : ParseShort(s);

    public override bool Equals(object? obj) => obj is JShort other && other.value_ == value_;

    public override int GetHashCode() => value_.GetHashCode();

    public override string ToString() => value_.ToString(CultureInfo.InvariantCulture);
}
