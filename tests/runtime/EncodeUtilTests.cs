/*
 * Checks number-to-byte conversion in both byte orders, including what happens to the caller's
 * array, and the joining and splitting of integers by halves.
 */
using Xunit;

namespace Tests.runtime;

public class EncodeUtilTests
{
    [Fact]
    public void TurnsAnArrayOfExactlyTheWidthRoundInPlace()
    {
        byte[] exact = [0, 0, 0, 1];
        byte[] longer = [0, 0, 0, 1, 255];
        // Both calls read 1 high byte first, but only the array of exactly four bytes is left
        // reversed.
        Assert.Equal(1, EncodeUtil.ByteAryToInt(exact, true));
        Assert.Equal(1, EncodeUtil.ByteAryToInt(longer, true));
        Assert.Equal([1, 0, 0, 0], exact);
        Assert.Equal([0, 0, 0, 1, 255], longer);
        Assert.ThrowsAny<ArgumentException>(() => EncodeUtil.ByteAryToLong(exact, true));
        Assert.ThrowsAny<ArgumentException>(() => EncodeUtil.ByteAryToInt([1], false));
    }

    [Fact]
    public void StoresIntoTheFrontOfABuffer()
    {
        byte[] buffer = [9, 9, 9, 9, 9];
        Assert.Same(buffer, EncodeUtil.FloatToByteAry(1f, buffer, true));
        // 1f is 3F800000 with the high byte first; the fifth byte keeps its 09 because a float
        // fills only four.
        Assert.Equal("3F80000009", Hex.Text(buffer));
        Assert.Equal("01000000", Hex.Text(EncodeUtil.IntToByteAry(1, false)));
        Assert.Throws<IndexOutOfRangeException>(() => EncodeUtil.LongToByteAry(1L, buffer, true));
    }

    [Theory]
    [InlineData(1, -1)]
    [InlineData(-1, 0)]
    [InlineData(0, int.MinValue)]
    public void AKeyOfTwoHalvesComesApartAgain(int high, int low)
    {
        Assert.Equal([high, low], BitUtil.Split(BitUtil.Join(high, low)));
        short[] halves = [.. BitUtil.Split(low)];
        Assert.Equal(low, BitUtil.Join(halves[0], halves[1]));
    }

    [Fact]
    public void BytesJoinWithTheLowOneUnsigned()
    {
        // The sign comes from the high byte: 0xFF00 as 16 signed bits is -256. In the next line a
        // low -1 adds just its bits FF.
        Assert.Equal(-256, BitUtil.Join((byte)0xFF, (byte)0));
        Assert.Equal(0x01FF, BitUtil.Join((sbyte)1, (sbyte)-1));
        Assert.Equal(-127, BitUtil.On((sbyte)-128, (sbyte)1));
    }
}
