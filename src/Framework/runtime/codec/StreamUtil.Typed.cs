namespace moriv.vanta.util;

/// <summary>Values and arrays whose type is known only at run time. Arrays may nest and carry their count in 1, 2, 4 or 8 bytes;
/// there is no type mark, so writer and reader must agree on type and width.</summary>
public partial class StreamUtil
{
    private const int SingleValueLengthBytes = 4;

    /// <summary>How many elements of a nested array may be missing at the end of the data; each reads as null.</summary>
    private const int MaxAbsent = 1 << 16;

    public static void WriteArray(OutputStream os, Array? array, int arrayLengthBytes)
    {
        int count = array?.Length ?? -1;
        WriteCount(os, count, arrayLengthBytes);
        if (array is null)
            return;
        Type type = array.GetType().GetElementType()!;
        ItemCodec codec = ItemCodec.Find(type, arrayLengthBytes)
            ?? throw new ArgumentException($"StreamUtil.WriteArray : unsupported by {type.FullName}");
        foreach (object item in array)
            codec.Write(os, item);
    }

    /// <summary>Reads into <paramref name="array"/>: surplus elements are dropped, missing ones keep their value. Null when null
    /// was stored.</summary>
    public static Array? ReadArray(InputStream stream, Array array, int arrayLengthBytes) =>
        ReadArray(stream, array, array.GetType(), arrayLengthBytes);

    /// <summary>A new array of the array type <paramref name="type"/>; null at the end of the stream.</summary>
    public static Array? ReadArray(InputStream stream, Type type, int arrayLengthBytes) =>
        ReadArray(stream, null, type, arrayLengthBytes);

    /// <inheritdoc cref="ReadArray(InputStream, Type, int)"/>
    public static T? ReadArray<T>(InputStream stream, int arrayLengthBytes) where T : class =>
        (T?)(object?)ReadArray(stream, null, typeof(T), arrayLengthBytes);

    /// <summary>Writes one value; false, with nothing written, when the type is not supported.</summary>
    public static bool WriteObject(OutputStream os, object? obj, Type type)
    {
        if (type.IsArray)
        {
            WriteBoolean(os, obj is not null);
            if (obj is not null)
                WriteArray(os, (Array)obj, SingleValueLengthBytes);
            return true;
        }

        if (ItemCodec.Find(type, SingleValueLengthBytes) is not { } codec)
            return false;
        codec.Write(os, obj);
        return true;
    }

    public static object? ReadObject(InputStream stream, Type type)
    {
        if (type.IsArray)
            return ReadBoolean(stream) ? ReadArray(stream, null, type, SingleValueLengthBytes) : null;
        ItemCodec codec = ItemCodec.Find(type, SingleValueLengthBytes) ?? throw UnsupportedRead(type);
        return codec.Read(stream);
    }

    /// <summary>A new object filled from the stream, or null when null was stored.</summary>
    public static T? ReadObject<T>(InputStream stream) where T : ISerializable, new()
    {
        if (!ReadBoolean(stream))
            return default;
        var obj = new T();
        obj.Deserialize(stream);
        return obj;
    }

    private static Array? ReadArray(InputStream stream, Array? dst, Type type, int arrayLengthBytes)
    {
        if (stream.Available() <= 0)
            return dst;
        long count = ReadCount(stream, arrayLengthBytes);
        if (count == -1)
            return null;
        if (count < -1 || count > Array.MaxLength)
            throw new ArgumentException($"An array of {count} elements");
        Type elementType = type.GetElementType() ?? throw new ArgumentException($"{type.FullName} is not an array type");
        ItemCodec codec = ItemCodec.Find(elementType, arrayLengthBytes) ?? throw UnsupportedRead(elementType);

        var items = new List<object?>();
        int absent = 0;
        while (items.Count < count)
        {
            if (elementType.IsArray && stream.Available() <= 0 && ++absent > MaxAbsent)
                throw new EOFException($"request[{count}] read[{items.Count}]");
            items.Add(codec.Read(stream));
        }

        Array result = dst ?? Array.CreateInstance(elementType, items.Count);
        for (int i = 0; i < Math.Min(items.Count, result.Length); i++)
            result.SetValue(items[i], i);
        return result;
    }

    private static void WriteCount(OutputStream os, int count, int width)
    {
        int limit = width switch
        {
            1 => sbyte.MaxValue,
            2 => short.MaxValue,
            _ => int.MaxValue,
        };
        if (count >= limit && width != 8)
            throw new ArgumentException($"StreamUtil.WriteArray : out of range {count} >= {limit}");
        switch (width)
        {
            case 1:
                WriteByte(os, (sbyte)count);
                break;
            case 2:
                WriteShort(os, (short)count);
                break;
            case 8:
                WriteLong(os, count);
                break;
            default:
                WriteInt(os, count);
                break;
        }
    }

    private static long ReadCount(InputStream stream, int width) => width switch
    {
        1 => ReadByte(stream),
        2 => ReadShort(stream),
        8 => ReadLong(stream),
        _ => ReadInt(stream),
    };

    private static ArgumentException UnsupportedRead(Type type) => new($"StreamUtil.ReadArray : unsupported by {type.FullName}");

    /// <summary>How one value of a type is written and read.</summary>
    private sealed record ItemCodec(Action<OutputStream, object?> Write, Func<InputStream, object?> Read)
    {
        private static readonly Dictionary<Type, ItemCodec> Plain = new()
        {
            [typeof(bool)]   = new((os, v) => WriteBoolean(os, (bool)v!), s => ReadBoolean(s)),
            [typeof(byte)]   = new((os, v) => WriteByte(os, (byte)v!), s => ReadUnsignedByte(s)),
            [typeof(sbyte)]  = new((os, v) => WriteByte(os, (sbyte)v!), s => ReadByte(s)),
            [typeof(short)]  = new((os, v) => WriteShort(os, (short)v!), s => ReadShort(s)),
            [typeof(ushort)] = new((os, v) => WriteShort(os, (ushort)v!), s => ReadUnsignedShort(s)),
            [typeof(int)]    = new((os, v) => WriteInt(os, (int)v!), s => ReadInt(s)),
            [typeof(uint)]   = new((os, v) => WriteInt(os, (uint)v!), s => ReadUnsignedInt(s)),
            [typeof(long)]   = new((os, v) => WriteLong(os, (long)v!), s => ReadLong(s)),
            [typeof(ulong)]  = new((os, v) => WriteLong(os, (ulong)v!), s => ReadUnsignedLong(s)),
            [typeof(float)]  = new((os, v) => WriteFloat(os, (float)v!), s => ReadFloat(s)),
            [typeof(double)] = new((os, v) => WriteDouble(os, (double)v!), s => ReadDouble(s)),
            [typeof(string)] = new((os, v) => WriteString(os, (string?)v), s => ReadString(s)),
        };

        /// <summary>Null when the type is not supported. The width is that of nested arrays.</summary>
        public static ItemCodec? Find(Type type, int arrayLengthBytes)
        {
            if (type.IsArray)
            {
                return new((os, v) => WriteArray(os, (Array?)v, arrayLengthBytes),
                    s => ReadArray(s, null, type, arrayLengthBytes));
            }

            if (Plain.TryGetValue(type, out ItemCodec? codec))
                return codec;
            if (!typeof(ISerializable).IsAssignableFrom(type))
                return null;
            return new((os, v) => StreamUtil.WriteObject(os, (ISerializable?)v), s => ReadNew(s, type));
        }

        private static ISerializable? ReadNew(InputStream stream, Type type)
        {
            if (!ReadBoolean(stream))
                return null;
            var obj = (ISerializable)Activator.CreateInstance(type)!;
            obj.Deserialize(stream);
            return obj;
        }
    }
}
