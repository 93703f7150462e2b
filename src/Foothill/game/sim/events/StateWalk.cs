namespace form;

/// <summary>Writes or reads values of the game's state. Both directions go through the same calls, so that they cannot drift
/// apart. Numbers are big-endian at the width of their field; a text is its length in bytes and UTF-8.</summary>
internal sealed class StateWalk
{
    private readonly OutputStream? out_;
    private readonly InputStream? in_;

    public StateWalk(OutputStream stream) => out_ = stream;

    public StateWalk(InputStream stream) => in_ = stream;

    public bool IsReading => in_ is not null;

    public void Byte(ref sbyte value)
    {
        if (in_ is not null)
            value = StreamUtil.ReadByte(in_);
        else
            StreamUtil.WriteByte(out_!, value);
    }

    public void Short(ref short value)
    {
        if (in_ is not null)
            value = StreamUtil.ReadShort(in_);
        else
            StreamUtil.WriteShort(out_!, value);
    }

    public void Int(ref int value)
    {
        if (in_ is not null)
            value = StreamUtil.ReadInt(in_);
        else
            StreamUtil.WriteInt(out_!, value);
    }

    public void Long(ref long value)
    {
        if (in_ is not null)
            value = StreamUtil.ReadLong(in_);
        else
            StreamUtil.WriteLong(out_!, value);
    }

    public void Text(ref string value)
    {
        if (in_ is not null)
            value = StreamUtil.ReadString(in_)!;
        else
            StreamUtil.WriteString(out_!, value);
    }
}
