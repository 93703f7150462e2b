using System.Buffers.Binary;
using System.Numerics;

namespace moriv.vanta.io;

/// <summary>The CRC-32C of a packaged file, for the packing tool and the game alike. The processor works it out, so the start
/// needs no library of the system for it.</summary>
internal static class FileSum
{
    public const int Length = 8;

    public static string Of(ReadOnlySpan<byte> bytes)
    {
        uint sum = uint.MaxValue;
        for (; bytes.Length >= sizeof(ulong); bytes = bytes[sizeof(ulong)..])
            sum = BitOperations.Crc32C(sum, BinaryPrimitives.ReadUInt64LittleEndian(bytes));
        foreach (byte rest in bytes)
            sum = BitOperations.Crc32C(sum, rest);
        return (~sum).ToString("x8");
    }
}
