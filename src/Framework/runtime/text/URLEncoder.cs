using System.Text;

namespace java.net;

/// <summary>Percent-encodes text for query strings. Letters and digits are escaped too: the services compare and sign the
/// text as it is written here.</summary>
public static class URLEncoder
{
    private static readonly Dictionary<char, string> convertTable_ = new()
    {
        [' '] = "+",
        ['*'] = "*",
        ['-'] = "-",
        ['.'] = ".",
        ['_'] = "_",
    };

    public static string Encode(string s) => Encode(s, "UTF-8");

    /// <summary>Works unit by unit, so each half of a surrogate pair becomes the encoding's replacement.</summary>
    public static string Encode(string s, string enc)
    {
        var encoding = Encoding.GetEncoding(enc);
        var text = new StringBuilder();
        foreach (char c in s)
        {
            if (convertTable_.TryGetValue(c, out string? plain))
            {
                text.Append(plain);
                continue;
            }

            foreach (byte b in encoding.GetBytes(c.ToString()))
                text.Append('%').Append(b.ToString("X2"));
        }

        return text.ToString();
    }
}
