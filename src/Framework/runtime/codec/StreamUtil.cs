using System.Buffers.Binary;
using System.Text;

namespace moriv.vanta.util;

/// <summary>The one codec of the game's own byte formats. Numbers are big-endian unless the name ends in LE; a string or a block
/// is its byte count in 4 bytes (-1 for null) and its bytes. Every reader fails with <see cref="EOFException"/> when the input
/// ends inside a value, and no stored length is believed: memory grows only with the bytes that arrive.</summary>
public partial class StreamUtil
{
    /// <summary>How much is set aside at once for a block whose bytes have not arrived yet.</summary>
    private const int Chunk = 1 << 16;

    private const float OldFixedPoint = 10000f;

    private StreamUtil()
    {
    }

    /// <summary>Exactly <paramref name="size"/> bytes; null for -1.</summary>
    public static byte[]? Read(InputStream stream, int size)
    {
        if (size == -1)
            return null;
        if (size < -1)
            throw new OverflowException($"A block of {size} bytes");
        byte[] data = new byte[Math.Min(size, Math.Max(Chunk, stream.Available()))];
        int sum = 0;
        while (sum < size)
        {
            if (sum == data.Length)
                Array.Resize(ref data, (int)Math.Min(size, sum * 2L));
            sum += ReadSome(stream, data, sum, data.Length - sum, size);
        }

        return data;
    }

    /// <summary>Exactly <paramref name="size"/> bytes into the front of <paramref name="buf"/>, which is the result; null for
    /// -1.</summary>
    public static byte[]? Read(InputStream stream, byte[] buf, int size)
    {
        if (size == -1)
            return null;
        for (int sum = 0; sum < size;)
            sum += ReadSome(stream, buf, sum, size - sum, size);
        return buf;
    }

    /// <summary>A block behind its length, or everything up to the end of the stream.</summary>
    public static byte[]? Read(InputStream stream, bool size) => size ? Read(stream, ReadInt(stream)) : Read(stream);

    /// <summary>Everything up to the end of the stream.</summary>
    public static byte[] Read(InputStream stream)
    {
        using var collected = new ByteArrayOutputStream(Math.Max(0, stream.Available()));
        byte[] chunk = new byte[1024];
        for (int count; (count = stream.Read(chunk, 0, chunk.Length)) >= 0;)
            collected.Write(chunk, 0, count);
        return collected.ToByteArray();
    }

    public static sbyte ReadByte(InputStream stream) => (sbyte)ReadUnsignedByte(stream);

    public static byte ReadUnsignedByte(InputStream stream) => Exact(stream, 1)[0];

    public static short ReadShort(InputStream stream) => BinaryPrimitives.ReadInt16BigEndian(Exact(stream, 2));

    public static short ReadShortLE(InputStream stream) => BinaryPrimitives.ReadInt16LittleEndian(Exact(stream, 2));

    public static ushort ReadUnsignedShort(InputStream stream) => (ushort)ReadShort(stream);

    public static int ReadInt(InputStream stream) => BinaryPrimitives.ReadInt32BigEndian(Exact(stream, 4));

    public static int ReadIntLE(InputStream stream) => BinaryPrimitives.ReadInt32LittleEndian(Exact(stream, 4));

    public static uint ReadUnsignedInt(InputStream stream) => (uint)ReadInt(stream);

    public static long ReadLong(InputStream stream) => BinaryPrimitives.ReadInt64BigEndian(Exact(stream, 8));

    public static long ReadLongLE(InputStream stream) => BinaryPrimitives.ReadInt64LittleEndian(Exact(stream, 8));

    public static ulong ReadUnsignedLong(InputStream stream) => (ulong)ReadLong(stream);

    /// <summary>True only for the byte 1.</summary>
    public static bool ReadBoolean(InputStream stream) => ReadUnsignedByte(stream) == 1;

    public static float ReadFloat(InputStream stream) => BitConverter.Int32BitsToSingle(ReadInt(stream));

    public static double ReadDouble(InputStream stream) => BitConverter.Int64BitsToDouble(ReadLong(stream));

    /// <summary>The form of old records: the value times 10000 as a whole number.</summary>
    public static float ReadFloat_iOS_OLD(InputStream stream) => ReadInt(stream) / OldFixedPoint;

    public static Vector3D ReadVector3D(InputStream stream) =>
        new(ReadFloat(stream), ReadFloat(stream), ReadFloat(stream));

    /// <inheritdoc cref="ReadFloat_iOS_OLD"/>
    public static Vector3D ReadVector3D_iOS_OLD(InputStream stream) =>
        new(ReadFloat_iOS_OLD(stream), ReadFloat_iOS_OLD(stream), ReadFloat_iOS_OLD(stream));

    /// <summary>Texts of old records in Shift_JIS are recognised.</summary>
    public static string? ReadString(InputStream stream) => Read(stream, true) is { } bytes ? StringUtil.GetString(bytes) : null;

    /// <summary>Fills <paramref name="obj"/> and returns it; null when null was stored. At the end of the stream the object comes
    /// back as it is, so that older data may end before it.</summary>
    public static ISerializable? ReadObject(InputStream stream, ISerializable? obj)
    {
        if (stream.Available() <= 0)
            return obj;
        if (!ReadBoolean(stream))
            return null;
        ArgumentNullException.ThrowIfNull(obj);
        obj.Deserialize(stream);
        return obj;
    }

    /// <summary>The bytes alone, without a length.</summary>
    public static void Write(OutputStream os, byte[] data) => Write(os, data, false);

    /// <summary>A block, behind its length when <paramref name="size"/> is set; only then can it be null.</summary>
    public static void Write(OutputStream os, byte[]? data, bool size)
    {
        if (size)
            WriteInt(os, data?.Length ?? -1);
        if (size && data is null)
            return;
        ArgumentNullException.ThrowIfNull(data);
        if (data.Length > 0)
            os.Write(data);
    }

    public static void WriteByte(OutputStream os, sbyte data) => os.Write(data);

    public static void WriteByte(OutputStream os, byte data) => os.Write(data);

    public static void WriteShort(OutputStream os, short data)
    {
        os.Write(data >> 8);
        os.Write(data);
    }

    public static void WriteShort(OutputStream os, ushort data) => WriteShort(os, (short)data);

    public static void WriteInt(OutputStream os, int data)
    {
        os.Write(data >> 24);
        os.Write(data >> 16);
        os.Write(data >> 8);
        os.Write(data);
    }

    public static void WriteInt(OutputStream os, uint data) => WriteInt(os, (int)data);

    public static void WriteLong(OutputStream os, long data)
    {
        WriteInt(os, (int)(data >> 32));
        WriteInt(os, (int)data);
    }

    public static void WriteLong(OutputStream os, ulong data) => WriteLong(os, (long)data);

    public static void WriteBoolean(OutputStream os, bool data) => os.Write(data ? 1 : 0);

    public static void WriteFloat(OutputStream os, float data) => WriteInt(os, BitConverter.SingleToInt32Bits(data));

    public static void WriteDouble(OutputStream os, double data) => WriteLong(os, BitConverter.DoubleToInt64Bits(data));

    public static void WriteVector3D(OutputStream os, Vector3D value)
    {
        WriteFloat(os, value.GetX());
        WriteFloat(os, value.GetY());
        WriteFloat(os, value.GetZ());
    }

    public static void WriteString(OutputStream os, string? data) =>
        Write(os, data is null ? null : Encoding.UTF8.GetBytes(data), true);

    /// <summary>A presence byte and, when there is an object, its body.</summary>
    public static void WriteObject(OutputStream os, ISerializable? obj)
    {
        WriteBoolean(os, obj is not null);
        obj?.Serialize(os);
    }

    /// <summary>Rows of numbers. Unlike an object's, the first byte is 1 when there is nothing.</summary>
    public static void WriteDoubleIntArray(OutputStream os, int[][]? data)
    {
        WriteBoolean(os, data is null);
        if (data is null)
            return;
        WriteInt(os, data.Length);
        foreach (int[] row in data)
        {
            WriteInt(os, row.Length);
            foreach (int value in row)
                WriteInt(os, value);
        }
    }

    private static byte[] Exact(InputStream stream, int width) => Read(stream, new byte[width], width)!;

    private static int ReadSome(InputStream stream, byte[] buffer, int sum, int count, int size)
    {
        int read = stream.Read(buffer, sum, count);
        return read >= 0 ? read : throw new EOFException($"request[{size}] read[{sum}]");
    }
}
