using System.Globalization;
using System.IO;

namespace java.lang;

/// <summary>The Shift_JIS decoder. Older saves and language packs hold such texts, so its answers must never change with the
/// platform.</summary>
public static partial class JString
{
    /// <summary>Runs of consecutive codes, ascending: first code, last code, then the character of each.</summary>
    private static readonly ushort[][] SJIS_UNICODE = LoadTable();

    /// <summary>Codes without a character become U+0000. A lead byte without its trail byte is a range error.</summary>
    private static string GetSJIS(byte[] sjis_bytes, int offset, int length)
    {
        ReadOnlySpan<byte> bytes = sjis_bytes.AsSpan(offset, length);
        char[] units = new char[length];
        int count = 0;
        for (int i = 0; i < bytes.Length; i++)
        {
            int code = bytes[i];
            if (code is >= 0x81 and <= 0x9F or >= 0xE0 and <= 0xEA)
            {
                if (++i == bytes.Length)
                    throw new ArgumentOutOfRangeException(nameof(length), "The text ends inside a character");
                code = code << 8 | bytes[i];
            }

            units[count++] = GetUnicode((ushort)code);
        }

        return new string(units, 0, count);
    }

    private static char GetUnicode(ushort sjis)
    {
        foreach (ushort[] run in SJIS_UNICODE)
        {
            if (run[0] > sjis)
                break;
            if (sjis <= run[1])
                return (char)run[2 + sjis - run[0]];
        }

        return '\0';
    }

    private static ushort[][] LoadTable()
    {
        using Stream file = typeof(JString).Assembly.GetManifestResourceStream("shift-jis.txt")!;
        using var reader = new StreamReader(file);
        var runs = new List<ushort[]>();
        while (reader.ReadLine() is { } line)
        {
            if (line.StartsWith('#'))
                continue;
            string digits = line.Replace(" ", "");
            ushort[] run = new ushort[digits.Length / 4];
            for (int i = 0; i < run.Length; i++)
                run[i] = ushort.Parse(digits.AsSpan(i * 4, 4), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);
            runs.Add(run);
        }

        return runs.ToArray();
    }
}
