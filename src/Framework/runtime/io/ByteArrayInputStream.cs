using System.IO;

namespace java.io;

/// <summary>Reads from the caller's array itself, without a copy.</summary>
public class ByteArrayInputStream : InputStream
{
    private readonly MemoryStream memory_;

    public ByteArrayInputStream(byte[] data) : this(data, 0, data.Length)
    {
    }

    public ByteArrayInputStream(byte[] data, int off, int len)
    {
        memory_ = new MemoryStream(data, off, len, false);
        Wrapped = memory_;
    }

    /// <summary>The number of unread bytes.</summary>
    public override int Available() => (int)(memory_.Length - memory_.Position);
}
