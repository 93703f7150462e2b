using System.Linq;
using System.Text;

namespace moriv.vanta.system;

/// <summary>One row of the table that players share at the service, known by its owner's friend id and a number. A "get" entry
/// names a column to read and holds its value after the request; a "set" entry carries a value to write. A name has at most one
/// entry of each kind.</summary>
public class GameDataRecord
{
    /// <summary>An id that the service has not told.</summary>
    internal const int Unknown = -1;

    /// <summary>The service has the row.</summary>
    internal bool exist_ = true;

    /// <summary>The set entries make the row rather than change it.</summary>
    internal readonly bool isInsert_;

    private int userId_ = Unknown;
    private int friendId_;
    private int number_;
    private List<Data> dataSet_ = [];

    public GameDataRecord() : this(Unknown, 0, true)
    {
    }

    /// <summary>A row of the player, who has to be logged in.</summary>
    public GameDataRecord(int number, bool insert) : this(MorivBase.GetInstance().GetFriendIdInt(), number, insert)
    {
    }

    public GameDataRecord(int friendId, int number, bool insert) => (friendId_, number_, isInsert_) = (friendId, number, insert);

    public GameDataRecord(int number, string list, bool insert) : this(number, insert) => AddList(list);

    public GameDataRecord(int friendId, int number, string list, bool insert) : this(friendId, number, insert) => AddList(list);

    internal bool IsEmpty => dataSet_.Count == 0;

    public int GetUserId() => userId_;
    public int GetFriendId() => friendId_;
    public int GetNumber() => number_;
    public bool Exist() => exist_;
    public string[] GetNames() => [.. dataSet_.Select(static entry => entry.name_).Distinct()];

    // Entries.

    /// <summary>Asks for a column.</summary>
    public void Add(string name) => Entry(name, toSet: false);

    /// <summary>Writes a column.</summary>
    public void Add(string name, byte[]? value) => Entry(name, toSet: true).value_ = value;

    public void Add(string name, string? value) => Add(name, value is null ? null : Encoding.UTF8.GetBytes(value));

    public void Add(string name, long value) => Add(name, value.ToString());

    /// <summary>Entries such as "v0, v1=5": a name asks, a name with a value writes.</summary>
    public void AddList(string? list)
    {
        foreach (string piece in StringUtil.Split(list, ","))
        {
            if (piece.Split('=', 2) is [var name, var value])
                Add(name.Trim(), value);
            else
                Add(piece);
        }
    }

    /// <summary>Takes a value that was read, if it was asked for.</summary>
    public void Acquire(string name, byte[]? data)
    {
        if (Find(name, toSet: false) is { } entry)
            (entry.value_, entry.acquired_) = (data, true);
    }

    // Values: what was read, else what is to be written.

    public bool Contains(string name) => TryGetData(name, out _, null);

    public byte[]? GetData(string name) => TryGetData(name, out byte[]? data, null) ? data : null;

    public string? GetString(string name) => GetData(name) is { } data ? Encoding.UTF8.GetString(data) : null;

    /// <summary>The smallest number stands for no value.</summary>
    public int GetInteger(string name) => GetString(name) is { } text ? JInteger.ParseInt(text) : int.MinValue;

    /// <inheritdoc cref="GetInteger"/>
    public long GetValue(string name) => GetString(name) is { } text ? JLong.ParseLong(text) : long.MinValue;

    public bool TryGetData(string name, out byte[]? data, byte[]? defaultValue)
    {
        Data? entry = Find(name, toSet: false) is { acquired_: true } read ? read : Find(name, toSet: true);
        data = entry is null ? defaultValue : entry.value_;
        return entry is not null;
    }

    public bool TryGetString(string name, out string? value, string? defaultValue)
    {
        value = GetString(name) ?? defaultValue;
        return Contains(name);
    }

    public bool TryGetInteger(string name, out int value, int defaultValue)
    {
        value = GetData(name) is null ? defaultValue : GetInteger(name);
        return Contains(name);
    }

    public bool TryGetValue(string name, out long value, long defaultValue)
    {
        value = GetData(name) is null ? defaultValue : GetValue(name);
        return Contains(name);
    }

    // Copies and byte forms.

    /// <summary>The entries of one kind. Columns of another table, such as "t_user.name", are never written.</summary>
    public GameDataRecord Copy(bool toSet) => new(friendId_, number_, isInsert_)
    {
        dataSet_ = [.. dataSet_.Where(entry => entry.toset_ == toSet && !(toSet && entry.name_.Contains('.')))
            .Select(static entry => entry.Clone())],
    };

    public GameDataRecord Copy() =>
        new(friendId_, number_, isInsert_) { userId_ = userId_, dataSet_ = dataSet_.ConvertAll(static entry => entry.Clone()) };

    public GameDataRecord Clone() => Copy();

    /// <summary>The form in which a record is kept; whether it makes its row is no part of it.</summary>
    public void Serialize(OutputStream stream)
    {
        WriteIds(stream);
        StreamUtil.WriteBoolean(stream, exist_);
        StreamUtil.WriteInt(stream, dataSet_.Count);
        foreach (Data entry in dataSet_)
        {
            StreamUtil.WriteString(stream, entry.name_);
            StreamUtil.Write(stream, entry.value_, true);
            StreamUtil.WriteBoolean(stream, entry.toset_);
            StreamUtil.WriteBoolean(stream, entry.acquired_);
        }
    }

    public void Deserialize(InputStream stream)
    {
        (userId_, friendId_, number_) = (StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
        exist_ = StreamUtil.ReadBoolean(stream);
        dataSet_ = [];
        for (int left = StreamUtil.ReadInt(stream); left > 0; left--)
        {
            dataSet_.Add(new Data
            {
                name_ = StreamUtil.ReadString(stream) ?? "",
                value_ = StreamUtil.Read(stream, true),
                toset_ = StreamUtil.ReadBoolean(stream),
                acquired_ = StreamUtil.ReadBoolean(stream),
            });
        }
    }

    /// <summary>The form in which a record is sent.</summary>
    public void Pack(OutputStream stream)
    {
        WriteIds(stream);
        StreamUtil.WriteInt(stream, dataSet_.Count);
        foreach (Data entry in dataSet_)
        {
            StreamUtil.WriteString(stream, entry.name_);
            StreamUtil.Write(stream, MorivBase.ToDBValue(MorivBase.GameDataTable, entry.name_, entry.value_), true);
        }
    }

    public override string ToString() => $"userId [{userId_}] friendId [{friendId_}] number [{number_}]" + string.Concat(
        dataSet_.Select(static entry => $"\n{(entry.toset_ ? "set" : "get")}:{entry.name_}:"
            + (entry.value_ is null ? "null" : Encoding.UTF8.GetString(entry.value_))));

    private void WriteIds(OutputStream stream)
    {
        StreamUtil.WriteInt(stream, userId_);
        StreamUtil.WriteInt(stream, friendId_);
        StreamUtil.WriteInt(stream, number_);
    }

    private Data? Find(string name, bool toSet) => dataSet_.Find(entry => entry.name_ == name && entry.toset_ == toSet);

    private Data Entry(string name, bool toSet)
    {
        Data? entry = Find(name, toSet);
        if (entry is null)
            dataSet_.Add(entry = new Data { name_ = name, toset_ = toSet });
        return entry;
    }

    private sealed class Data
    {
        public required string name_;
        public byte[]? value_;
        public bool toset_;

        /// <summary>A reply has filled this get entry.</summary>
        public bool acquired_;

        public Data Clone() => new() { name_ = name_, value_ = (byte[]?)value_?.Clone(), toset_ = toset_, acquired_ = acquired_ };
    }
}
