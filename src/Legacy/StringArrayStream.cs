using System.Globalization;
using System.Linq;

namespace ext.util;

/// <summary>Reads values one after another from a separated text. An array is its length, negative for none, followed by its
/// items. Reading past the end throws, and so does a token that is no number where one is read.</summary>
public class StringArrayStream
{
    public const string DEF_SPLIT = "\t";

    private string[]? stream_;
    private int pos_;

    public StringArrayStream(string? str, string split = DEF_SPLIT) => Init(str, split);

    public void Init(string? str, string split)
    {
        stream_ = string.IsNullOrEmpty(str) ? [] : StringUtil.Split(str, split, false, false, false);
        pos_ = 0;
    }

    public void Close()
    {
        stream_ = null;
        pos_ = 0;
    }

    /// <summary>Whether a token is left.</summary>
    public bool IsRead() => pos_ < stream_?.Length;

    /// <summary>Hands all tokens to the library's logger, in a debug build.</summary>
    public void Show()
    {
        if (Config.DEBUG && stream_ is not null)
            Lib.Log($"size={stream_.Length}:" + string.Concat(stream_.Select((token, i) => $"{i} [ {token} ]")));
    }

    /// <summary>A stream of its own over the next token.</summary>
    public StringArrayStream GetStringArrayStream(string split = DEF_SPLIT) => new(GetString(), split);

    public string GetString() => (stream_ ?? [])[pos_++];

    /// <summary>Larger numbers wrap.</summary>
    public sbyte GetByte() => (sbyte)GetInt();

    public int GetInt() => int.Parse(GetString().Trim(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);

    public short GetShort() => checked((short)GetInt());

    public sbyte[]? GetByteArray() => GetArray(GetByte);

    public int[]? GetIntArray() => GetArray(GetInt);

    public short[]? GetShortArray() => GetArray(GetShort);

    public string[]? GetStringArray() => GetArray(GetString);

    /// <summary>Rows of bytes, despite the name.</summary>
    public int[][]? GetIntDoubleArray() => GetRows(() => (int)GetByte());

    public int[][]? GetDoubleArray() => GetRows(GetInt);

    public short[][]? GetShortDoubleArray() => GetRows(GetShort);

    private T[][]? GetRows<T>(Func<T> read) =>
        GetArray(() => GetArray(read) ?? throw new System.IO.InvalidDataException("A row of negative length"));

    private T[]? GetArray<T>(Func<T> read)
    {
        int count = GetInt();
        if (count < 0)
            return null;
        var items = new List<T>();
        while (items.Count < count)
            items.Add(read());
        return [.. items];
    }
}
