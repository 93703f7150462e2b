namespace moriv.vanta.io;

/// <summary>Collects what is written in blocks of 256 bytes, so that a growing output is never copied; the content is taken out
/// once at the end.</summary>
public class ByteListOutputStream : OutputStream
{
    private const int BUFFER_SIZE = 256;

    private readonly List<byte[]> list_ = [];
    private int count_;

    public ByteListOutputStream() : this(1)
    {
    }

    /// <summary>Makes room for this many bytes at once.</summary>
    public ByteListOutputStream(int size)
    {
        for (int room = 0; room < size; room += BUFFER_SIZE)
            list_.Add(new byte[BUFFER_SIZE]);
    }

    public int Size() => count_;

    public override void Write(int b) => Append([(byte)b]);

    public override void Write(byte[] b) => Append(b);

    public override void Write(byte[] b, int off, int len)
    {
        if (len > 0)
            Append(b.AsSpan(off, len));
    }

    public byte[] ToByteArray() => ToByteArray(0, count_);

    public byte[] ToByteArray(int index, int length) => ToByteArray(index, length, null);

    /// <summary>Copies a part of what was written into <paramref name="dst"/>, or into a new array without one.</summary>
    public byte[] ToByteArray(int index, int length, byte[]? dst)
    {
        dst ??= new byte[length];
        for (int done = 0; done < length && (index + done) / BUFFER_SIZE < list_.Count;)
        {
            int position = (index + done) % BUFFER_SIZE;
            int piece = Math.Min(BUFFER_SIZE - position, length - done);
            list_[(index + done) / BUFFER_SIZE].AsSpan(position, piece).CopyTo(dst.AsSpan(done));
            done += piece;
        }

        return dst;
    }

    /// <summary>Starts again, with the room of the first block.</summary>
    public void Reset()
    {
        if (list_.Count > 1)
            list_.RemoveRange(1, list_.Count - 1);
        count_ = 0;
    }

    /// <summary>Gives up the content.</summary>
    public override void Close()
    {
        list_.Clear();
        count_ = 0;
    }

    public override void Flush()
    {
    }

    private void Append(ReadOnlySpan<byte> bytes)
    {
        while (bytes.Length > 0)
        {
            int position = count_ % BUFFER_SIZE;
            if (count_ / BUFFER_SIZE == list_.Count)
                list_.Add(new byte[BUFFER_SIZE]);
            int piece = Math.Min(BUFFER_SIZE - position, bytes.Length);
            bytes[..piece].CopyTo(list_[count_ / BUFFER_SIZE].AsSpan(position));
            count_ += piece;
            bytes = bytes[piece..];
        }
    }
}
