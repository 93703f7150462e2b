using System.Globalization;
using System.IO;
using System.Text;

namespace java.net;

/// <summary>Reads percent-encoded text back.</summary>
public static class URLDecoder
{
    public static string Decode(string s) => Decode(s, "UTF-8");

    /// <summary>A cut-off escape is a range error, one that is not hexadecimal a format error; no text is returned
    /// then.</summary>
    public static string Decode(string s, string enc)
    {
        var encoding = Encoding.GetEncoding(enc);
        var bytes = new MemoryStream(s.Length);
        for (int i = 0; i < s.Length; i++)
        {
            if (s[i] != '%')
            {
                bytes.Write(encoding.GetBytes(s[i] == '+' ? " " : s[i].ToString()));
                continue;
            }

            bytes.WriteByte(byte.Parse(s.AsSpan(i + 1, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture));
            i += 2;
        }

        return encoding.GetString(bytes.GetBuffer(), 0, (int)bytes.Length);
    }
}
