using System.Runtime.CompilerServices;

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

    /// <summary>A stream of an earlier version may lack what was added at the end. Writing has no end.</summary>
    public bool IsAtEnd => in_?.Available() == 0;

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

    public void Bytes(Span<sbyte> values)
    {
        foreach (ref sbyte value in values)
            Byte(ref value);
    }

    public void Shorts(Span<short> values)
    {
        foreach (ref short value in values)
            Short(ref value);
    }

    public void Ints(Span<int> values)
    {
        foreach (ref int value in values)
            Int(ref value);
    }

    /// <summary>How many rows follow of a table that the game builds. A save from before the table grew has fewer, and one more
    /// means that the stream is damaged. The table keeps its size.</summary>
    public int Rows(int built, [CallerArgumentExpression(nameof(built))] string name = "")
    {
        int saved = built;
        Int(ref saved);
        CheckCount(saved, built, name);
        return saved;
    }

    /// <summary>How many slots of a table are in use. A number that the table has no room for means that the stream is damaged, and
    /// so does a negative one: taken as none, it would shift all that follows. The former number stays then.</summary>
    public void Count(ref int count, Array table, [CallerArgumentExpression(nameof(count))] string name = "")
    {
        int saved = count;
        Int(ref saved);
        CheckCount(saved, table.Length, name);
        count = saved;
    }

    /// <summary>The same for a count of one byte.</summary>
    public void Count(ref sbyte count, Array table, [CallerArgumentExpression(nameof(count))] string name = "")
    {
        Byte(ref count);
        CheckCount(count, table.Length, name);
    }

    /// <summary>The mark of a slot; true when it is in use, and so its values follow.</summary>
    public bool Slot(ref sbyte enabled)
    {
        Byte(ref enabled);
        return enabled > 0;
    }

    private static void CheckCount(int count, int most, string name)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(count, name);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(count, most, name);
    }
}
