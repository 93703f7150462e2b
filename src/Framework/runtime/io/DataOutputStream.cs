/*
 * Turns numbers and text into big-endian bytes on a target stream. Typed writes go through a
 * BinaryWriter and inherited byte writes through Wrapped, two adapters over the same target, so
 * mixed calls land in call order.
 */
using System.Buffers.Binary;
using System.IO;
using System.Text;

namespace java.io;

/// <summary>Writes numbers, most significant byte first, to another stream.</summary>
public class DataOutputStream : OutputStream
{
    private BinaryWriter? bw_;

    public DataOutputStream(OutputStream stream)
    {
        Wrapped = stream.GetWrappedStream();
        bw_ = new BinaryWriter(stream.GetWrappedStream());
    }

    private BinaryWriter Writer => bw_ ?? throw new ObjectDisposedException(nameof(DataOutputStream));

    public void WriteBoolean(bool v) => Writer.Write(v);

    public void WriteByte(int v) => Writer.Write((byte)v);

    public void WriteChar(int v) => WriteShort(v);

    /// <summary>
    /// BinaryWriter puts the low byte first, hence the swap: 0x1234 goes out as 12 34. Higher bits
    /// of v are dropped.
    /// </summary>
    public void WriteShort(int v) => Writer.Write(BinaryPrimitives.ReverseEndianness((short)v));

    public void WriteUnsignedShort(int v) => WriteShort(v);

    public void WriteInt(int v) => Writer.Write(BinaryPrimitives.ReverseEndianness(v));

    public void WriteLong(long v) => Writer.Write(BinaryPrimitives.ReverseEndianness(v));

    public void WriteFloat(float v) => WriteInt(BitConverter.SingleToInt32Bits(v));

    public void WriteDouble(double v) => WriteLong(BitConverter.DoubleToInt64Bits(v));

    /// <summary>UTF-8 text behind its length in two bytes; longer text than that can say is refused.</summary>
    public void WriteUTF(string str)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(str);
        // Counts encoded bytes, not characters, and runs before anything is written, so a refused
        // text leaves no partial output.
        if (bytes.Length > ushort.MaxValue)
            throw new ArgumentException($"{bytes.Length} bytes do not fit a text of at most {ushort.MaxValue}", nameof(str));
        WriteShort(bytes.Length);
        Writer.Write(bytes);
    }

    public static void Reverse(byte[] data) => Array.Reverse(data);

    public override void Close()
    {
        // Both adapters pass the close on, so the target's Close runs twice.
        bw_?.Close();
        bw_ = null;
        base.Close();
    }
}
