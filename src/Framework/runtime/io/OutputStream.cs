using System.IO;

namespace java.io;

/// <summary>A target of bytes: the platform stream in <see cref="Wrapped"/>, or what a subclass overrides.</summary>
public class OutputStream : IDisposable
{
    /// <summary>The platform stream that the bytes go to.</summary>
    protected Stream? Wrapped { get; set; }

    private OutputStream? Adapted => (Wrapped as WrappedSystemStream)?.OutputStream;

    public static OutputStream Wrap(Stream s) => new() { Wrapped = s };

    public static implicit operator Stream(OutputStream stream) => stream.GetWrappedStream();

    public static implicit operator OutputStream(Stream s) => Wrap(s);

    /// <summary>An adapter over this stream, a new one every time, so that overrides of a subclass are honoured.</summary>
    public WrappedSystemStream GetWrappedStream() => new(this);

    /// <summary>Writes the low 8 bits of <paramref name="b"/>.</summary>
    public virtual void Write(int b)
    {
        if (Adapted is { } adapted)
            adapted.Write(b);
        else
            (Wrapped ?? throw new NotImplementedException()).WriteByte((byte)b);
    }

    public virtual void Write(byte[] b) => Write(b, 0, b.Length);

    public virtual void Write(byte[] b, int offset, int len)
    {
        if (Adapted is { } adapted)
        {
            adapted.Write(b, offset, len);
            return;
        }

        if (Wrapped is not null)
        {
            Wrapped.Write(b, offset, len);
            return;
        }

        for (int i = 0; i < len; i++)
            Write(b[offset + i]);
    }

    public virtual void Flush() => Wrapped?.Flush();

    public virtual void Close() => Wrapped?.Close();

    public virtual void Dispose()
    {
        Close();
        GC.SuppressFinalize(this);
    }
}
