using System.IO;
using Google.Protobuf;
using static Google.Protobuf.WireFormat;

namespace qvm;

/// <summary>Writes the fields that are present.</summary>
public sealed class FieldWriter(CodedOutputStream output) : Fields
{
    /// <summary>Fails for a derived class, whose own fields would be lost unseen.</summary>
    public void Write<T>(T message, Action<T, Fields> walk) where T : class
    {
        if (message.GetType() != typeof(T))
            throw new InvalidOperationException($"Unexpected sub-type: {message.GetType().Name} in place of {typeof(T).Name}");
        walk(message, this);
    }

    public override double Optional(int number, double value)
    {
        if (value != 0)
            Begin(number, WireType.Fixed64).WriteDouble(value);
        return value;
    }

    public override byte[]? Bytes(int number, byte[]? value)
    {
        if (value is not null)
            Begin(number, WireType.LengthDelimited).WriteBytes(ByteString.CopyFrom(value));
        return value;
    }

    public override T? Message<T>(int number, T? value, Action<T, Fields> walk) where T : class
    {
        if (value is null)
            return null;
        // Its length goes in front of it, so it is written aside first.
        var body = new MemoryStream();
        using (var inner = new CodedOutputStream(body))
            new FieldWriter(inner).Write(value, walk);
        Bytes(number, body.ToArray());
        return value;
    }

    public override void Repeated<T>(int number, List<T> list, Action<T, Fields> walk)
    {
        foreach (T element in list)
            Message(number, element, walk);
    }

    protected override long Integer(int number, long value, bool isPresent)
    {
        if (isPresent)
            Begin(number, WireType.Varint).WriteInt64(value);
        return value;
    }

    protected override string? Text(int number, string? value, bool isPresent)
    {
        if (isPresent)
            Begin(number, WireType.LengthDelimited).WriteString(value);
        return value;
    }

    private CodedOutputStream Begin(int number, WireType type)
    {
        output.WriteTag(number, type);
        return output;
    }
}
