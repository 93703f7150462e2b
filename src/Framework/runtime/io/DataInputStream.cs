using System.Buffers.Binary;
using System.IO;
using System.Text;

namespace java.io;

/// <summary>Reads numbers, most significant byte first, from another stream.</summary>
public class DataInputStream : InputStream
{
    private BinaryReader? br_;

    public DataInputStream(InputStream stream)
    {
        Wrapped = stream.GetWrappedStream();
        br_ = new BinaryReader(stream.GetWrappedStream());
    }

    private BinaryReader Reader => br_ ?? throw new ObjectDisposedException(nameof(DataInputStream));

    public bool ReadBoolean() => Reader.ReadByte() != 0;

    public sbyte ReadByte() => Reader.ReadSByte();

    public byte ReadUnsignedByte() => Reader.ReadByte();

    public char ReadChar() => (char)ReadUnsignedShort();

    public short ReadShort() => BinaryPrimitives.ReverseEndianness(Reader.ReadInt16());

    public ushort ReadUnsignedShort() => BinaryPrimitives.ReverseEndianness(Reader.ReadUInt16());

    public int ReadInt() => BinaryPrimitives.ReverseEndianness(Reader.ReadInt32());

    public long ReadLong() => BinaryPrimitives.ReverseEndianness(Reader.ReadInt64());

    /// <summary>Bytes missing at the end of the input count as 0.</summary>
    public float ReadFloat() => BinaryPrimitives.ReadSingleBigEndian(ReadPadded(4));

    /// <summary>Bytes missing at the end of the input count as 0.</summary>
    public double ReadDouble() => BinaryPrimitives.ReadDoubleBigEndian(ReadPadded(8));

    /// <summary>UTF-8 text behind its length in two bytes. Bytes missing at the end of the input count as 0.</summary>
    public string ReadUTF() => Encoding.UTF8.GetString(ReadPadded(ReadUnsignedShort()));

    /// <summary>One read: at the end of the input the rest of <paramref name="b"/> stays as it was.</summary>
    public void ReadFully(byte[] b) => Read(b);

    /// <inheritdoc cref="ReadFully(byte[])"/>
    public void ReadFully(byte[] b, int off, int len) => Read(b, off, len);

    public int SkipBytes(int n) => (int)Skip(n);

    public static void Reverse(byte[] data) => Array.Reverse(data);

    public override void Close()
    {
        br_?.Close();
        br_ = null;
        base.Close();
    }

    private byte[] ReadPadded(int count)
    {
        byte[] data = Reader.ReadBytes(count);
        Array.Resize(ref data, count);
        return data;
    }
}
