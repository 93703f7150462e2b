using System.Globalization;

namespace java.lang;

/// <summary>An 8-bit number with a sign, as an object.</summary>
public class JByte(sbyte value)
{
    public const sbyte MAX_VALUE = sbyte.MaxValue;
    public const sbyte MIN_VALUE = sbyte.MinValue;

    private readonly sbyte value_ = value;

    public static implicit operator sbyte(JByte box) => box.value_;

    public static implicit operator JByte(sbyte value) => new(value);

    public sbyte ByteValue() => value_;

    public static sbyte ParseByte(string s) => sbyte.Parse(s, NumberStyles.Integer, CultureInfo.InvariantCulture);

    /// <summary>Radix 16 reads a pattern of 32 bits without sign or prefix, so that "80" is too large; any other radix reads
    /// decimal.</summary>
    public static sbyte ParseByte(string s, int radix) =>
        radix == 16 ? checked((sbyte)int.Parse(s, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture)) : ParseByte(s);

    public override bool Equals(object? obj) => obj is JByte other && other.value_ == value_;

    public override int GetHashCode() => value_.GetHashCode();

    public override string ToString() => value_.ToString(CultureInfo.InvariantCulture);
}
