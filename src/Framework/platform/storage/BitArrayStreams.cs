namespace moriv.vanta.io;

/// <summary>Reads single bits, the lowest of each byte first.</summary>
public class BitArrayInputStream(byte[] buf, int offset)
{
    private byte[]? buf_ = buf;
    private int index_ = offset;
    private int bit_;

    public BitArrayInputStream(byte[] buf) : this(buf, 0)
    {
    }

    /// <summary>The next bit, -1 at the end.</summary>
    public int Read()
    {
        if (index_ >= buf_!.Length)
            return -1;
        int bit = buf_[index_] >> bit_ & 1;
        if (++bit_ == 8)
        {
            bit_ = 0;
            index_++;
        }

        return bit;
    }

    /// <summary>Passes over up to <paramref name="n"/> bits and gives how many there were.</summary>
    public long Skip(long n)
    {
        long skipped = 0;
        while (skipped < n && Read() >= 0)
            skipped++;
        return skipped;
    }

    public void Close() => buf_ = null;
}

/// <summary>Writes single bits, the lowest of each byte first. Taking the content fills up a byte that was begun.</summary>
public class BitArrayOutputStream
{
    private readonly ByteListOutputStream blos_ = new();
    private int buf_;
    private int len_;
    private int count_;

    /// <summary>Writes the lowest bit of <paramref name="b"/>.</summary>
    public void Write(int b)
    {
        buf_ |= (b & 1) << len_;
        count_++;
        if (++len_ == 8)
            FillUp();
    }

    /// <summary>Finished bytes.</summary>
    public int Size() => blos_.Size();

    /// <summary>Bits written so far.</summary>
    public int BitCount() => count_;

    public byte[] ToByteArray()
    {
        FillUp();
        return blos_.ToByteArray();
    }

    public byte[] ToByteArray(int index, int length) => ToByteArray(index, length, null);

    public byte[] ToByteArray(int index, int length, byte[]? dst)
    {
        FillUp();
        return blos_.ToByteArray(index, length, dst);
    }

    /// <summary>Drops the finished bytes; a byte that was begun stays.</summary>
    public void Reset()
    {
        blos_.Reset();
        count_ = len_;
    }

    public void Close() => blos_.Close();

    public void Flush()
    {
    }

    private void FillUp()
    {
        if (len_ == 0)
            return;
        blos_.Write(buf_);
        buf_ = len_ = 0;
    }
}
