namespace moriv.vanta.util;

/// <summary>Numbers to bytes and back. <c>endian</c> true is big-endian, false the machine's own order.</summary>
public static class EncodeUtil
{
    public static byte[] ShortToByteAry(short data, bool endian) => Ordered(BitConverter.GetBytes(data), endian);

    public static byte[] ShortToByteAry(ushort data, bool endian) => ShortToByteAry((short)data, endian);

    public static byte[] IntToByteAry(int data, bool endian) => Ordered(BitConverter.GetBytes(data), endian);

    public static byte[] IntToByteAry(uint data, bool endian) => IntToByteAry((int)data, endian);

    public static byte[] LongToByteAry(long data, bool endian) => Ordered(BitConverter.GetBytes(data), endian);

    public static byte[] LongToByteAry(ulong data, bool endian) => LongToByteAry((long)data, endian);

    public static byte[] FloatToByteAry(float data, bool endian) => Ordered(BitConverter.GetBytes(data), endian);

    public static byte[] DoubleToByteAry(double data, bool endian) => Ordered(BitConverter.GetBytes(data), endian);

    public static byte[] ShortToByteAry(short data, byte[] buffer, bool endian) => Store(ShortToByteAry(data, endian), buffer);

    public static byte[] ShortToByteAry(ushort data, byte[] buffer, bool endian) => Store(ShortToByteAry(data, endian), buffer);

    public static byte[] IntToByteAry(int data, byte[] buffer, bool endian) => Store(IntToByteAry(data, endian), buffer);

    public static byte[] IntToByteAry(uint data, byte[] buffer, bool endian) => Store(IntToByteAry(data, endian), buffer);

    public static byte[] LongToByteAry(long data, byte[] buffer, bool endian) => Store(LongToByteAry(data, endian), buffer);

    public static byte[] LongToByteAry(ulong data, byte[] buffer, bool endian) => Store(LongToByteAry(data, endian), buffer);

    public static byte[] FloatToByteAry(float data, byte[] buffer, bool endian) => Store(FloatToByteAry(data, endian), buffer);

    public static byte[] DoubleToByteAry(double data, byte[] buffer, bool endian) => Store(DoubleToByteAry(data, endian), buffer);

    // An array of exactly the number's width is turned round in place when read big-endian, and callers see that.

    public static short ByteAryToShort(byte[] data, bool endian) => BitConverter.ToInt16(Native(data, 2, endian), 0);

    public static ushort ByteAryToUShort(byte[] data, bool endian) => BitConverter.ToUInt16(Native(data, 2, endian), 0);

    public static int ByteAryToInt(byte[] data, bool endian) => BitConverter.ToInt32(Native(data, 4, endian), 0);

    public static uint ByteAryToUInt(byte[] data, bool endian) => BitConverter.ToUInt32(Native(data, 4, endian), 0);

    public static long ByteAryToLong(byte[] data, bool endian) => BitConverter.ToInt64(Native(data, 8, endian), 0);

    public static ulong ByteAryToULong(byte[] data, bool endian) => BitConverter.ToUInt64(Native(data, 8, endian), 0);

    public static float ByteAryToFloat(byte[] data, bool endian) => BitConverter.ToSingle(Native(data, 4, endian), 0);

    public static double ByteAryToDouble(byte[] data, bool endian) => BitConverter.ToDouble(Native(data, 8, endian), 0);

    private static byte[] Ordered(byte[] data, bool endian) => endian ? ConvertEndian(data, data.Length) : data;

    private static byte[] Native(byte[] data, int length, bool endian) => endian ? ConvertEndian(data, length) : data;

    private static byte[] Store(byte[] bytes, byte[] buffer)
    {
        for (int i = 0; i < bytes.Length; i++)
            buffer[i] = bytes[i];
        return buffer;
    }

    private static byte[] ConvertEndian(byte[] data, int length)
    {
        if (!BitConverter.IsLittleEndian)
            return data;
        if (data.Length != length)
        {
            byte[] head = new byte[length];
            Array.Copy(data, head, length);
            data = head;
        }

        Array.Reverse(data);
        return data;
    }
}
