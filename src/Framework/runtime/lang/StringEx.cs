using System.Text;

namespace java.lang;

/// <summary>String operations by index. Every index and length counts 16-bit units; comparisons are exact and the same in every
/// country.</summary>
public static class StringEx
{
    public static int Length(string str) => str.Length;

    public static char CharAt(this string str, int index) => str[index];

    /// <summary>The units from <paramref name="beginIndex"/> up to but not including <paramref name="endIndex"/>.</summary>
    public static string SubstringJ(this string str, int beginIndex, int endIndex) =>
        str.Substring(beginIndex, endIndex - beginIndex);

    public static string SubstringJ(this string str, int beginIndex) => str.Substring(beginIndex);

    /// <summary>Looks for the low 16 bits of <paramref name="ch"/>; -1 when absent.</summary>
    public static int IndexOf(this string str, int ch) => str.IndexOf((char)ch);

    public static int IndexOf(this string str, int ch, int fromIndex) => str.IndexOf((char)ch, fromIndex);

    public static int LastIndexOf(this string str, int ch) => str.LastIndexOf((char)ch);

    /// <summary>Searches backward from <paramref name="fromIndex"/>.</summary>
    public static int LastIndexOf(this string str, int ch, int fromIndex) => str.LastIndexOf((char)ch, fromIndex);

    /// <summary>Whether <paramref name="prefix"/> stands at <paramref name="toffset"/>; an empty one stands anywhere. Not an
    /// extension: the string's own operation would take the offset 0 for a kind of comparison.</summary>
    public static bool StartsWith(string str, string prefix, int toffset)
    {
        for (int i = 0; i < prefix.Length; i++)
        {
            if (toffset + i >= str.Length || str[toffset + i] != prefix[i])
                return false;
        }

        return true;
    }

    public static bool EqualsIgnoreCase(this string str, string anotherString) =>
        str.Length == anotherString.Length && str.Equals(anotherString, StringComparison.OrdinalIgnoreCase);

    public static string ToLowerCase(this string str) => str.ToLowerInvariant();

    public static string ToUpperCase(this string str) => str.ToUpperInvariant();

    /// <summary>The UTF-8 bytes.</summary>
    public static byte[] GetBytes(this string str) => Encoding.UTF8.GetBytes(str);

    public static byte[] GetBytes(this string str, string enc) => Encoding.GetEncoding(enc).GetBytes(str);
}
