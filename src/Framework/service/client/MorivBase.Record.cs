namespace moriv.vanta.system;

/// <content>The client's record: everything about the player that has to outlive the program.</content>
public abstract partial class MorivBase
{
    private const byte RecordVersion = 0;

    /// <summary>The record; empty before <see cref="Init"/>.</summary>
    public byte[] Write()
    {
        if (!init_)
            return [];
        using var stream = new ByteArrayOutputStream();
        StreamUtil.WriteByte(stream, RecordVersion);
        StreamUtil.WriteString(stream, userId_);
        StreamUtil.WriteString(stream, friendId_);
        StreamUtil.WriteByte(stream, (sbyte)accountType_);
        StreamUtil.WriteInt(stream, startCount_);
        StreamUtil.WriteLong(stream, 0L);
        StreamUtil.WriteInt(stream, flag_ & FlagsOfRecord);
        WriteCounters(stream);
        WriteTasks(stream);
        OnWrite(stream);
        return stream.ToByteArray();
    }

    /// <summary>Reads the record back; none leaves everything as it is at a first start.</summary>
    public void Load(byte[]? data)
    {
        if (data is not { Length: > 0 })
            return;
        using var stream = new ByteArrayInputStream(data);
        StreamUtil.ReadByte(stream);
        userId_ = StreamUtil.ReadString(stream) ?? "";
        friendId_ = StreamUtil.ReadString(stream) ?? "";
        accountType_ = StreamUtil.ReadByte(stream);
        startCount_ = StreamUtil.ReadInt(stream);
        StreamUtil.ReadLong(stream);
        flag_ = (flag_ & ~FlagsOfRecord) | (StreamUtil.ReadInt(stream) & FlagsOfRecord);
        ReadCounters(stream);
        ReadTasks(stream);
        OnLoad(stream);
    }
}
