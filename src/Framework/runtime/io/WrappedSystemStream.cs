using System.IO;

namespace java.io;

/// <summary>Lets a game stream stand where a platform stream is expected. It holds the stream by reference and counts the
/// bytes that pass through it.</summary>
public class WrappedSystemStream : Stream
{
    private readonly InputStream? ist;
    private readonly OutputStream? ost;
    private int position;
    private int markedPosition;

    public WrappedSystemStream(InputStream ist) => this.ist = ist;

    public WrappedSystemStream(OutputStream ost) => this.ost = ost;

    public InputStream? InputStream => ist;

    public OutputStream? OutputStream => ost;

    public override bool CanRead => ist is not null;

    public override bool CanSeek => true;

    public override bool CanWrite => ost is not null;

    public override long Length => throw new NotSupportedException();

    /// <summary>The source's own position when it has one, else the bytes passed so far. Without one, only going back to the
    /// mark is possible.</summary>
    public override long Position
    {
        get => ist is { CanSeek: true } ? ist.Position : position;
        set
        {
            if (value == position)
                return;
            if (value == markedPosition)
            {
                Source.Reset();
                position = markedPosition;
                return;
            }

            if (ist is not { CanSeek: true })
                throw new NotSupportedException();
            ist.Position = value;
        }
    }

    private InputStream Source => ist ?? throw new NotSupportedException();

    private OutputStream Target => ost ?? throw new NotSupportedException();

    public override int Read(byte[] buffer, int offset, int count)
    {
        int read = Source.Read(buffer, offset, count);
        if (read < 0)
            return 0;
        position += read;
        return read;
    }

    public override int ReadByte()
    {
        int value = Source.Read();
        if (value != -1)
            position++;
        return value;
    }

    public override void Write(byte[] buffer, int offset, int count)
    {
        Target.Write(buffer, offset, count);
        position += count;
    }

    public override void WriteByte(byte value)
    {
        Target.Write(value);
        position++;
    }

    public override void Flush() => ost?.Flush();

    public override long Seek(long offset, SeekOrigin origin)
    {
        Position = origin switch
        {
            SeekOrigin.Begin => offset,
            SeekOrigin.Current => Position + offset,
            _ => Length + offset,
        };
        return Position;
    }

    public override void SetLength(long value) => throw new NotSupportedException();

    /// <summary>Marks the present place, to which <see cref="Position"/> can go back.</summary>
    public void OnMark(int nb)
    {
        markedPosition = position;
        Source.Mark(nb);
    }

    public override void Close()
    {
        ist?.Close();
        ost?.Close();
    }
}
