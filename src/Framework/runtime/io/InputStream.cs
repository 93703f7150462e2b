using System.IO;

namespace java.io;

/// <summary>A source of bytes. It reads from the platform stream in <see cref="Wrapped"/>, or from what a subclass overrides;
/// when <see cref="Wrapped"/> is an adapter, every call goes to the stream behind it.</summary>
public class InputStream : IDisposable
{
    private long mark;

    /// <summary>The platform stream that the bytes come from.</summary>
    protected Stream? Wrapped { get; set; }

    /// <summary>Always null; kept for code that asks for it.</summary>
    protected Stream? BaseStream { get; set; }

    private InputStream? Adapted => (Wrapped as WrappedSystemStream)?.InputStream;

    public static InputStream Wrap(Stream s) => new() { Wrapped = s };

    public static implicit operator Stream(InputStream stream) => stream.GetWrappedStream();

    public static implicit operator InputStream(Stream s) => Wrap(s);

    /// <summary>An adapter over this stream, a new one every time, so that overrides of a subclass are honoured.</summary>
    public WrappedSystemStream GetWrappedStream() => new(this);

    public bool CanSeek => Wrapped?.CanSeek ?? false;

    public long Position
    {
        get => (Wrapped ?? throw new NotSupportedException()).Position;
        set => (Wrapped ?? throw new NotSupportedException()).Position = value;
    }

    /// <summary>How many bytes are known to be there; 0 also when that is unknown.</summary>
    public virtual int Available() => Adapted?.Available() ?? 0;

    /// <summary>The next byte (0 to 255), or -1 at the end.</summary>
    public virtual int Read() => (Wrapped ?? throw new NotImplementedException()).ReadByte();

    public virtual int Read(byte[] buf) => Read(buf, 0, buf.Length);

    /// <summary>Reads up to <paramref name="len"/> bytes and returns their number, or -1 at the end (also when 0 are asked
    /// for).</summary>
    public virtual int Read(byte[] b, int off, int len)
    {
        if (Adapted is { } adapted)
            return adapted.Read(b, off, len);
        if (Wrapped is not null)
            return Wrapped.Read(b, off, len) is > 0 and var count ? count : -1;
        for (int i = 0; i < len; i++)
        {
            int value = Read();
            if (value == -1)
                return -1;
            b[off + i] = (byte)value;
        }

        return len;
    }

    /// <summary>Reads over up to <paramref name="cnt"/> bytes and returns how many there were.</summary>
    public virtual long Skip(long cnt)
    {
        if (Adapted is { } adapted)
            return adapted.Skip(cnt);
        long skipped = 0;
        while (skipped < cnt && Read() != -1)
            skipped++;
        return skipped;
    }

    public virtual bool MarkSupported() => Adapted?.MarkSupported() ?? CanSeek;

    public virtual void Mark(int readlimit)
    {
        if (Adapted is { } adapted)
            adapted.Mark(readlimit);
        else if (Wrapped is not null)
            mark = Wrapped.Position;
    }

    /// <summary>Goes back to the marked place, or to the start when none was marked.</summary>
    public virtual void Reset()
    {
        if (Adapted is { } adapted)
            adapted.Reset();
        else
            (Wrapped ?? throw new IOException()).Position = mark;
    }

    public virtual void Close() => Wrapped?.Close();

    public virtual void Dispose()
    {
        Close();
        GC.SuppressFinalize(this);
    }
}
