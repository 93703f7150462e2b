using System.IO;
using Google.Protobuf;

namespace qvm;

/// <summary>Turns messages into frame bodies and back. The bytes are those of Protocol Buffers 2, but presence follows the value:
/// an optional field at its default is never written, and a missing required one is no failure. It keeps no state.</summary>
public partial class MySerialize1
{
    private readonly List<Type> knownTypes = [.. Array.ConvertAll(Entries, entry => entry.Type)];

    /// <summary>In the order of their keys, which never reach the wire.</summary>
    public IReadOnlyList<Type> KnownTypes => knownTypes;

    /// <summary>Appends a whole body.</summary>
    public void Encode(object message, Stream body)
    {
        using var output = new CodedOutputStream(body, leaveOpen: true);
        Serialize(KeyOf(message.GetType()), message, new FieldWriter(output));
    }

    /// <summary>A new message from a whole body; a malformed one fails with <see cref="InvalidDataException"/>.</summary>
    public object Decode(Type type, Stream body)
    {
        using var input = new CodedInputStream(body, leaveOpen: true);
        return Deserialize(KeyOf(type), null, new FieldReader(input))!;
    }

    /// <summary>-1 for a type that is no message.</summary>
    public int GetKeyImpl(Type type) => knownTypes.IndexOf(type);

    /// <summary>An unknown key writes nothing; the key of another type fails.</summary>
    public void Serialize(int key, object message, FieldWriter writer) => At(key)?.Write(message, writer);

    /// <summary>Null for an unknown key.</summary>
    public object? Deserialize(int key, object? message, FieldReader reader) => At(key)?.Read(message, reader);

    private static Entry? At(int key) => key >= 0 && key < Entries.Length ? Entries[key] : null;

    private int KeyOf(Type type) =>
        GetKeyImpl(type) is >= 0 and var key ? key : throw new InvalidOperationException("Type is not expected: " + type.Name);

    private sealed record Entry(Type Type, Action<object, FieldWriter> Write, Func<object?, FieldReader, object> Read)
    {
        public static Entry Of<T>(Action<T, FieldWriter> write, Func<T?, FieldReader, T> read) where T : class =>
            new(typeof(T), (message, to) => write((T)message, to), (message, from) => read((T?)message, from));
    }
}
