using System.Text;

namespace system;

/// <summary>Another player, as the service reports them.</summary>
public class Friend
{
    /// <summary>They asked to be my friend.</summary>
    public const int STATE_APPLY = 1;

    /// <summary>I asked them, and wait.</summary>
    public const int STATE_APPLY_WAIT = 2;

    public const int STATE_FRIEND = 3;

    /// <summary>What players type to find each other.</summary>
    public readonly string? friendId_;

    /// <summary>As they typed it, with the mark that keeps it from being translated. ForeignText shows it.
    /// </summary>
    public readonly string name_ = "";

    public readonly int state_ = STATE_APPLY;

    /// <summary>Their whole play time.</summary>
    public readonly int minute_;

    /// <summary>The service's own; only carried along.</summary>
    public readonly int updated_;

    public Friend()
    {
    }

    public Friend(string? friendId, string name, int state, int minute, int updated) =>
        (friendId_, name_, state_, minute_, updated_) = (friendId, Marked(name), state, minute, updated);

    public Friend(byte[] text) : this(Encoding.UTF8.GetString(text))
    {
    }

    /// <summary>Reads "id|escaped name|state|minutes|updated", which may end early.</summary>
    public Friend(string text)
    {
        string[] pieces = StringUtil.Split(text, "|");
        friendId_ = pieces.Length > 0 ? pieces[0] : null;
        name_ = Marked(pieces.Length > 1 ? URLDecoder.Decode(pieces[1]) : "");
        (state_, minute_, updated_) = (Number(2, STATE_APPLY), Number(3, 0), Number(4, 0));

        int Number(int place, int otherwise) => place < pieces.Length ? JInteger.ParseInt(pieces[place]) : otherwise;
    }

    internal static Friend Read(InputStream stream)
    {
        string? id = StreamUtil.ReadString(stream);
        int state = StreamUtil.ReadInt(stream), minute = StreamUtil.ReadInt(stream), updated = StreamUtil.ReadInt(stream);
        return new Friend(id, StreamUtil.ReadString(stream) ?? "", state, minute, updated);
    }

    internal void Write(OutputStream stream)
    {
        StreamUtil.WriteString(stream, friendId_);
        StreamUtil.WriteInt(stream, state_);
        StreamUtil.WriteInt(stream, minute_);
        StreamUtil.WriteInt(stream, updated_);
        StreamUtil.WriteString(stream, name_);
    }

    private static string Marked(string name) => name.EndsWith(Language.NAME_MARK) ? name : name + Language.NAME_MARK;
}

/// <summary>How much of a friend's play time has been counted. It outlasts the friendship, so that parting and meeting again
/// earns nothing.</summary>
public class FriendPlayTimeData(string? friendId = null, int minute = 0, int state = 0)
{
    /// <summary>The state of somebody who is a friend no more.</summary>
    public const int Parted = -1;

    public readonly string? friendId_ = friendId;
    public int minute_ = minute;
    public int state_ = state;

    internal static FriendPlayTimeData Read(InputStream stream) =>
        new(StreamUtil.ReadString(stream), StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));

    internal void Write(OutputStream stream)
    {
        StreamUtil.WriteString(stream, friendId_);
        StreamUtil.WriteInt(stream, minute_);
        StreamUtil.WriteInt(stream, state_);
    }
}
