using System.IO;

namespace ext.util;

/// <summary>An int as an object.</summary>
public sealed class ExInt(int value)
{
    public int Get() => value;
}

/// <summary>A long as an object.</summary>
public sealed class ExLong(long value)
{
    public long Get() => value;
}

/// <content>Arrays as bytes: a flag that is 0 when there is an array, its length, its items. Each row of a two-level array is
/// such a record itself.</content>
public partial class Lib
{
    public static void WriteIntArray(OutputStream os, int[]? ary) => WriteArray(os, ary, StreamUtil.WriteInt);

    public static int[]? ReadIntArray(InputStream stream) => ReadArray(stream, StreamUtil.ReadInt);

    public static void WriteExIntArray(OutputStream os, ExInt[]? ary) =>
        WriteArray(os, ary, static (to, item) => StreamUtil.WriteInt(to, item.Get()));

    public static ExInt[]? ReadExIntArray(InputStream stream) => ReadArray(stream, static s => new ExInt(StreamUtil.ReadInt(s)));

    public static void WriteIntDoubleArray(OutputStream os, int[]?[]? ary) => WriteArray(os, ary, WriteIntArray);

    public static int[]?[]? ReadIntDoubleArray(InputStream stream) => ReadArray(stream, ReadIntArray);

    public static void WriteLongArray(OutputStream os, long[]? ary) => WriteArray(os, ary, StreamUtil.WriteLong);

    public static long[]? ReadLongArray(InputStream stream) => ReadArray(stream, StreamUtil.ReadLong);

    public static void WriteExLongArray(OutputStream os, ExLong[]? ary) =>
        WriteArray(os, ary, static (to, item) => StreamUtil.WriteLong(to, item.Get()));

    public static ExLong[]? ReadExLongArray(InputStream stream) =>
        ReadArray(stream, static s => new ExLong(StreamUtil.ReadLong(s)));

    public static void WriteLongDoubleArray(OutputStream os, long[]?[]? ary) => WriteArray(os, ary, WriteLongArray);

    public static long[]?[]? ReadLongDoubleArray(InputStream stream) => ReadArray(stream, ReadLongArray);

    public static void WriteShortArray(OutputStream os, short[]? ary) => WriteArray(os, ary, StreamUtil.WriteShort);

    public static short[]? ReadShortArray(InputStream stream) => ReadArray(stream, StreamUtil.ReadShort);

    public static void WriteByteArray(OutputStream os, byte[]? ary) => WriteArray(os, ary, StreamUtil.WriteByte);

    /// <summary>The bytes come back with a sign, from -128 to 127.</summary>
    public static int[]? ReadByteArray(InputStream stream) => ReadArray(stream, static s => (int)StreamUtil.ReadByte(s));

    public static void WriteByteDoubleArray(OutputStream os, byte[]?[]? ary) => WriteArray(os, ary, WriteByteArray);

    public static int[]?[]? ReadByteDoubleArray(InputStream stream) => ReadArray(stream, ReadByteArray);

    public static void WriteIntArrayLength(OutputStream os, int[]? ary) => WriteIntArray(os, ary);

    /// <summary>As many items as <paramref name="def"/> has, which also gives those that were not stored. Stored items beyond
    /// them stay in the stream.</summary>
    public static int[]? ReadIntArrayLength(InputStream stream, int[] def)
    {
        if (ReadCount(stream) is not { } count)
            return null;
        int[] items = GetCopyIntArray(def);
        for (int i = 0; i < Math.Min(count, items.Length); i++)
            items[i] = StreamUtil.ReadInt(stream);
        return items;
    }

    private static void WriteArray<T>(OutputStream os, T[]? ary, Action<OutputStream, T> write)
    {
        StreamUtil.WriteBoolean(os, ary is null);
        if (ary is null)
            return;
        StreamUtil.WriteInt(os, ary.Length);
        foreach (T item in ary)
            write(os, item);
    }

    /// <summary>The array grows with what is read, so a damaged length costs no memory.</summary>
    private static T[]? ReadArray<T>(InputStream stream, Func<InputStream, T> read)
    {
        if (ReadCount(stream) is not { } count)
            return null;
        var items = new List<T>();
        while (items.Count < count)
            items.Add(read(stream));
        return [.. items];
    }

    private static int? ReadCount(InputStream stream)
    {
        if (StreamUtil.ReadByte(stream) != 0)
            return null;
        int count = StreamUtil.ReadInt(stream);
        return count >= 0 ? count : throw new InvalidDataException($"An array of {count} items");
    }
}
