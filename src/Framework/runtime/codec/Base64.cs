using System.Text;

namespace moriv.vanta.util;

/// <summary>Bytes as text of the usual 64 characters.</summary>
public static class Base64
{
    public static string Encode(byte[] bytes) => Convert.ToBase64String(bytes);

    public static string Encode(string str) => Encode(str.GetBytes());

    /// <summary>Null when the text is not valid.</summary>
    public static byte[]? Decode(string? str)
    {
        if (str is null)
            return null;
        try
        {
            return Convert.FromBase64String(str);
        }
        catch (FormatException)
        {
            return null;
        }
    }

    public static byte[]? Decode(byte[] bytes) => Decode(Encoding.UTF8.GetString(bytes));
}
