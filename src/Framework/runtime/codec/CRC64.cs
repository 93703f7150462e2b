namespace moriv.vanta.util;

/// <summary>The checksum of stored records: 32 bits, kept in 8 bytes. The polynomial is applied when the lowest bit is 0, so it
/// is not the usual CRC-32; every record of the game carries this one.</summary>
public static class CRC64
{
    /// <summary>The bytes that a stored checksum takes.</summary>
    public const int SIZE = 8;

    private const long Polynomial = 0xEDB88320;
    private const long Inversion = 0xFFFFFFFF;

    private static long[]? crcTable_;

    public static long GetValue(byte[] buf) => Update(Inversion, buf, buf.Length) ^ Inversion;

    /// <summary>Continues a checksum over the first <paramref name="len"/> bytes, before the final inversion.</summary>
    public static long Update(long crc, byte[] buf, int len)
    {
        if (crcTable_ is null)
            MakeCrcTable();
        long[] table = crcTable_!;
        for (int i = 0; i < len; i++)
            crc = table[(buf[i] ^ crc) & 0xFF] ^ crc >> 8;
        return crc;
    }

    /// <summary>Two threads may both build it; the table is set only when it is complete.</summary>
    public static void MakeCrcTable()
    {
        long[] table = new long[256];
        for (int i = 0; i < table.Length; i++)
        {
            long c = i;
            for (int bit = 0; bit < 8; bit++)
                c = (c & 1) == 0 ? c >> 1 ^ Polynomial : c >> 1;
            table[i] = c;
        }

        crcTable_ = table;
    }
}
