using System.Buffers.Binary;
using System.IO;

namespace online;

public enum MySerializeId { Serialize0, Serialize1, Serialize2 }

/// <summary>A message with its opcode.</summary>
public class Packet
{
    public PacketOpcode m_packetType;
    public object? m_object;
    public MySerializeId m_SerializerId;

    public Packet()
    {
    }

    public Packet(MySerializeId serializer) => m_SerializerId = serializer;

    public Packet(PacketOpcode opcode, object message) => (m_packetType, m_object) = (opcode, message);

    /// <inheritdoc cref="PacketManager.HandlePacketStream"/>
    public static Packet? Parse(PacketOpcode opcode, Stream body) => PacketManager.Instance.HandlePacketStream(opcode, body);

    public T As<T>() => (T)m_object!;
}

/// <summary>The head of a frame: the length of the whole frame in four bytes, then the opcode in two, lowest bytes first.
/// </summary>
public readonly record struct FrameHeader(PacketOpcode Opcode, int BodyLength)
{
    public const int Size = 6, LengthSize = 4;

    /// <summary>A received body is never empty, though a sent one may be.</summary>
    public bool IsBelievable => BodyLength >= 1 && BodyLength <= NetManager.MAX_PACKET_SIZE;

    /// <summary>The top bit of the length means nothing.</summary>
    public static FrameHeader Read(ReadOnlySpan<byte> bytes) => new(
        (PacketOpcode)BinaryPrimitives.ReadUInt16LittleEndian(bytes[LengthSize..]),
        (BinaryPrimitives.ReadInt32LittleEndian(bytes) & int.MaxValue) - Size);

    /// <summary>A whole frame whose body is still to be filled in.</summary>
    public byte[] MakeFrame()
    {
        byte[] frame = new byte[Size + BodyLength];
        TypeConvertUtil.intToBytes(frame.Length, true).CopyTo(frame, 0);
        TypeConvertUtil.shortToBytes((short)Opcode, true).CopyTo(frame, LengthSize);
        return frame;
    }
}

/// <summary>Numbers as bytes, in either order.</summary>
public static class TypeConvertUtil
{
    public static byte[] intToBytes(int value, bool littleEndian) => InOrder(BitConverter.GetBytes(value), littleEndian);

    public static byte[] shortToBytes(short value, bool littleEndian) => InOrder(BitConverter.GetBytes(value), littleEndian);

    public static short bytesToShort(byte[] bytes, bool littleEndian) => BitConverter.ToInt16(InOrder(bytes[..2], littleEndian));

    public static byte[] bytesUnite(byte[] first, byte[] second) => [.. first, .. second];

    private static byte[] InOrder(byte[] bytes, bool littleEndian)
    {
        if (littleEndian != BitConverter.IsLittleEndian)
            Array.Reverse(bytes);
        return bytes;
    }
}
