/*
 * Checks the byte and bit streams by writing or reading short known sequences and comparing counts
 * and contents at the end.
 */
using System.Linq;
using Xunit;

namespace Tests.platform;

public sealed class StreamTests
{
    [Fact]
    public void BytesComeBackWholeOrInPartAcrossTheBlocks()
    {
        byte[] bytes = Enumerable.Range(0, 600).Select(i => (byte)(i * 7)).ToArray();
        var stream = new ByteListOutputStream();
        // The writes end at 255, 256 and 600 bytes, so one stops just short of 256 and the next
        // single byte reaches it; the write of length zero must add nothing.
        stream.Write(bytes, 0, 255);
        stream.Write(bytes[255]);
        stream.Write(bytes, 256, 344);
        stream.Write(bytes, 0, 0);
        Assert.Equal(600, stream.Size());
        Assert.Equal(bytes, stream.ToByteArray());
        Assert.Equal(bytes[250..270], stream.ToByteArray(250, 20));

        stream.Reset();
        stream.Write(5);
        Assert.Equal([5], stream.ToByteArray());
    }

    [Fact]
    public void BitsAreReadFromTheLowestOn()
    {
        var bits = new BitArrayInputStream([0x05]);
        Assert.Equal([1, 0, 1, 0, 0, 0, 0, 0, -1], Enumerable.Range(0, 9).Select(_ => bits.Read()));
        Assert.Equal(16, new BitArrayInputStream([1, 2]).Skip(20));
    }

    [Fact]
    public void BitsAreWrittenFromTheLowestOn()
    {
        var bits = new BitArrayOutputStream();
        foreach (int bit in new[] { 1, 1, 0, 1 })
            bits.Write(bit);
        // Four bits make no whole byte yet, so the size is 0, while the array already holds them
        // as 1 + 2 + 8 = 0x0B.
        Assert.Equal((0, 4), (bits.Size(), bits.BitCount()));
        Assert.Equal([0x0B], bits.ToByteArray());
        Assert.Equal([0x0B], bits.ToByteArray());
    }
}
