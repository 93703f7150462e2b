using System.IO;
using Google.Protobuf;
using static Google.Protobuf.WireFormat;

namespace qvm;

/// <summary>Reads fields in any order. Each is offered to the message's walk; one that the walk does not take is skipped.
/// </summary>
public sealed class FieldReader(CodedInputStream input) : Fields
{
    /// <summary>The header of the field that waits to be read; 0 once it has been taken.</summary>
    private uint tag_;

    /// <summary>Reads to the end, into a message or a new one. A malformed body fails with <see cref="InvalidDataException"/>.
    /// </summary>
    public T Read<T>(T? message, Action<T, Fields> walk) where T : class, new()
    {
        message ??= new T();
        try
        {
            while ((tag_ = input.ReadTag()) != 0)
            {
                walk(message, this);
                if (tag_ != 0)
                    Skip();
            }
        }
        catch (InvalidProtocolBufferException error)
        {
            throw new InvalidDataException($"No {typeof(T).Name}: {error.Message}", error);
        }

        return message;
    }

    public override double Optional(int number, double value) => Takes(number, WireType.Fixed64) ? input.ReadDouble() : value;

    public override byte[]? Bytes(int number, byte[]? value) =>
        Takes(number, WireType.LengthDelimited) ? [.. value ?? [], .. input.ReadBytes().Span] : value;

    public override T? Message<T>(int number, T? value, Action<T, Fields> walk) where T : class =>
        Takes(number, WireType.LengthDelimited) ? new FieldReader(input.ReadBytes().CreateCodedInput()).Read(value, walk) : value;

    public override void Repeated<T>(int number, List<T> list, Action<T, Fields> walk)
    {
        if (Message(number, null, walk) is { } element)
            list.Add(element);
    }

    protected override long Integer(int number, long value, bool isPresent) =>
        Takes(number, WireType.Varint) ? input.ReadInt64() : value;

    protected override string? Text(int number, string? value, bool isPresent) =>
        Takes(number, WireType.LengthDelimited) ? input.ReadString() : value;

    private bool Takes(int number, WireType type)
    {
        if (GetTagFieldNumber(tag_) != number)
            return false;
        if (GetTagWireType(tag_) != type)
            throw new InvalidDataException($"Field {number} came as {GetTagWireType(tag_)}, not as {type}.");
        tag_ = 0;
        return true;
    }

    private void Skip()
    {
        // The library would pass over these in silence.
        if (GetTagWireType(tag_) > WireType.Fixed32)
            throw new InvalidDataException($"Field {GetTagFieldNumber(tag_)} has no known wire type.");
        input.SkipLastField();
    }
}
