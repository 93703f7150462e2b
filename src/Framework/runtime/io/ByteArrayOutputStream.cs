using System.IO;
using System.Text;

namespace java.io;

/// <summary>Collects bytes in memory. Closing changes nothing: it can be written and read on.</summary>
public class ByteArrayOutputStream : OutputStream
{
    private MemoryStream memory_;

    public ByteArrayOutputStream() : this(0)
    {
    }

    public ByteArrayOutputStream(int bufferSize)
    {
        memory_ = new MemoryStream(bufferSize);
        Wrapped = memory_;
    }

    public long Size() => memory_.Length;

    /// <summary>A copy of the bytes written so far.</summary>
    public byte[] ToByteArray() => memory_.ToArray();

    public void Reset()
    {
        memory_ = new MemoryStream();
        Wrapped = memory_;
    }

    public override void Close()
    {
    }

    /// <summary>The written bytes as UTF-8 text.</summary>
    public override string ToString() => Encoding.UTF8.GetString(memory_.GetBuffer(), 0, (int)memory_.Length);
}
