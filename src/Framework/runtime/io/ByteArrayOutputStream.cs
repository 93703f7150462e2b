using System.IO;
using System.Text;

namespace java.io;

/// <summary>Collects bytes in memory. Closing changes nothing: it can be written and read on.</summary>
public class ByteArrayOutputStream : OutputStream
{
    private MemoryStream memory;

    public ByteArrayOutputStream() : this(0)
    {
    }

    public ByteArrayOutputStream(int bufferSize)
    {
        memory = new MemoryStream(bufferSize);
        Wrapped = memory;
    }

    public long Size() => memory.Length;

    /// <summary>A copy of the bytes written so far.</summary>
    public byte[] ToByteArray() => memory.ToArray();

    public void Reset()
    {
        memory = new MemoryStream();
        Wrapped = memory;
    }

    public override void Close()
    {
    }

    /// <summary>The written bytes as UTF-8 text.</summary>
    public override string ToString() => Encoding.UTF8.GetString(memory.GetBuffer(), 0, (int)memory.Length);
}
