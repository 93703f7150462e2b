using System.Globalization;
using System.Text;

namespace java.lang;

/// <summary>Makes text out of bytes and values. UTF-8 decoding never fails: what is not UTF-8 becomes U+FFFD.</summary>
public static partial class JString
{
    private const string ShiftJis = "Shift_JIS";

    public static string New() => "";

    public static string New(byte[] bytes) => Encoding.UTF8.GetString(bytes);

    public static string New(byte[] bytes, int off, int len) => Encoding.UTF8.GetString(bytes, off, len);

    public static string New(byte[] bytes, string enc) => New(bytes, 0, bytes.Length, enc);

    /// <summary>"Shift_JIS" is decoded through the game's own table, any other encoding by the platform.</summary>
    public static string New(byte[] bytes, int off, int len, string enc) =>
        enc.EqualsIgnoreCase(ShiftJis) ? GetSJIS(bytes, off, len) : Encoding.GetEncoding(enc).GetString(bytes, off, len);

    public static string New(string value) => new(value.ToCharArray());

    public static string ValueOf(bool b) => b.ToString();

    public static string ValueOf(char c) => c.ToString();

    public static string ValueOf(char[] data) => ValueOf(data, 0, data.Length);

    public static string ValueOf(char[] data, int offset, int count) => new(data, offset, count);

    public static string ValueOf(int i) => i.ToString(CultureInfo.InvariantCulture);

    public static string ValueOf(long l) => l.ToString(CultureInfo.InvariantCulture);

    /// <summary>At most 7 significant digits; whole numbers without a point.</summary>
    public static string ValueOf(float f) => f.ToString("G7", CultureInfo.InvariantCulture);

    /// <summary>At most 15 significant digits; whole numbers without a point.</summary>
    public static string ValueOf(double d) => d.ToString("G15", CultureInfo.InvariantCulture);

    public static string ValueOf(object? obj) => obj is null ? "null" : obj.ToString() ?? "";
}
