using System.Buffers.Binary;

namespace moriv.vanta.io;

/// <summary>A record as it is stored: the big-endian check value of its bytes, then the bytes, all scrambled with the record
/// key.</summary>
internal static class RecordCoding
{
    public static byte[] Seal(byte[] record)
    {
        byte[] stored = new byte[RecordStore.CRC_SIZE + record.Length];
        BinaryPrimitives.WriteInt64BigEndian(stored, CRC64.GetValue(record));
        record.CopyTo(stored, RecordStore.CRC_SIZE);
        Encrypter.Encode(stored);
        return stored;
    }

    /// <summary>The record's bytes; fails when they don't match their check value, or are too short to have one.</summary>
    public static byte[] Open(byte[] stored)
    {
        if (stored.Length < RecordStore.CRC_SIZE)
            throw new IllegalFileException();
        Encrypter.Decode(stored);
        byte[] record = stored[RecordStore.CRC_SIZE..];
        if (CRC64.GetValue(record) != BinaryPrimitives.ReadInt64BigEndian(stored))
            throw new IllegalFileException();
        return record;
    }
}
