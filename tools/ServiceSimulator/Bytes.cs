/*
 * Reads and writes one simple binary layout. It carries no names or types, so values must be read
 * in the order in which they were written.
 */
using System.Buffers.Binary;
using System.Text;

namespace ServiceSimulator;

/// <summary>Reads a body: big-endian numbers, and blocks behind their length, which is -1 for none.</summary>
public sealed class Reader(byte[] bytes)
{
    private int place_;

    public int Number() => BinaryPrimitives.ReadInt32BigEndian(Take(sizeof(int)));

    /// <summary>
    /// A length of 0 gives an empty array, -1 gives null, and other negative lengths fail in Take.
    /// </summary>
    public byte[]? Block() => Number() is var length and not -1 ? Take(length) : null;

    /// <summary>
    /// A missing block and an empty one both become "".
    /// </summary>
    public string Text() => Encoding.UTF8.GetString(Block() ?? []);

    private byte[] Take(int count)
    {
        // Subtracting avoids the overflow that place_ + count could have with a huge length from
        // the body.
        if (count < 0 || count > bytes.Length - place_)
            throw new EndOfStreamException("The body ends early");
        place_ += count;
        return bytes[(place_ - count)..place_];
    }
}

/// <summary>Writes what <see cref="Reader"/> reads.</summary>
public sealed class Writer
{
    private readonly List<byte> bytes_ = [];

    public Writer Number(int value)
    {
        // The highest byte goes first: 258 becomes 0, 0, 1, 2.
        bytes_.AddRange([(byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value]);
        return this;
    }

    public Writer Block(byte[]? block)
    {
        Number(block?.Length ?? -1);
        bytes_.AddRange(block ?? []);
        return this;
    }

    public Writer Text(string text) => Block(Encoding.UTF8.GetBytes(text));

    public byte[] ToArray() => [.. bytes_];
}
