/*
 * Checks compression, checksums, Base64 and key scrambling one by one, then the chain that joins
 * them for exchange with another application. Fixed bytes pin the formats down, and round trips
 * with seeded random data cover longer input.
 */
using Xunit;

namespace Tests.runtime;

public class CodecTests
{
    /// <summary>
    /// Both directions are held to fixed bytes, since a change made alike in Compress and Expand
    /// would pass a mere round trip.
    /// </summary>
    [Theory]
    [InlineData("61 62 63", "00 00 00 24 14 73 CC B0 08")]
    [InlineData("61 61 61 61", "00 00 00 18 86 19 06")]
    [InlineData("61", "00 00 00 15 86 19 06")]
    public void CompressesToTheBytesThatOthersExpect(string plain, string block)
    {
        Assert.Equal(Hex.Plain(block), Hex.Text(Compressor.Compress(Hex.Bytes(plain))!));
        Assert.Equal(Hex.Plain(plain), Hex.Text(Compressor.Expand(Hex.Bytes(block))!));
    }

    [Fact]
    public void ExpandsWhatItCompressed()
    {
        var random = new Random(2);
        byte[] even = new byte[5000];
        random.NextBytes(even);
        // Each bit survives two random masks, so it is set about one time in eight and small
        // values become frequent.
        byte[] skewed = Array.ConvertAll(even, b => (byte)(b & random.Next(256) & random.Next(256)));
        Assert.Equal(even, Compressor.Expand(Compressor.Compress(even)));
        Assert.Equal(skewed, Compressor.Expand(Compressor.Compress(skewed)));
        Assert.Same(Array.Empty<byte>(), Compressor.Compress([]));
    }

    [Theory]
    [InlineData("7F FF FF FF 03 00")]
    [InlineData("00 00 00 24 14 73")]
    [InlineData("00 00 00 10 00 00 00 00 00 00")]
    [InlineData("00 00")]
    public void RefusesADamagedBlock(string hex)
    {
        Exception failure = Assert.ThrowsAny<Exception>(() => Compressor.Expand(Hex.Bytes(hex)));
        // Only these two types pass; any other failure is shown in full.
        Assert.True(failure is ArgumentOutOfRangeException or IndexOutOfRangeException, failure.ToString());
    }

    [Fact]
    public void ATreeDeeperThanItsValuesIsRefused() =>
        Assert.Throws<ArgumentOutOfRangeException>(() => Compressor.Expand(new byte[1_000_000]));

    [Fact]
    public void ChecksumsAreTheGamesOwn()
    {
        Assert.Equal(0, CRC64.GetValue([]));
        Assert.Equal(0x359A67D0, CRC64.GetValue([0x61, 0x62, 0x63]));
        Assert.Equal("d41d8cd98f00b204e9800998ecf8427e", MD5.GetValue([]));
        // Malformed text gives null and does not throw, so callers have to check the result.
        Assert.Null(Base64.Decode("a?=="));
        Assert.Equal("学", JString.New(Base64.Decode(Base64.Encode("学"))!));
    }

    [Fact]
    public void ScramblingRepeatsTheKeyAndUndoesItself()
    {
        byte[] data = [0, 0, 0, 0, 5];
        Encrypter.Encode(data, new byte[] { 1, 2, 3 });
        // The key starts again at the fourth byte, so the fifth meets the key's 2, and 5 becomes
        // 7. The array is changed in place.
        Assert.Equal([1, 2, 3, 1, 7], data);
        Encrypter.Decode(data, new sbyte[] { 1, 2, 3 });
        Assert.Equal([0, 0, 0, 0, 5], data);
        Assert.Throws<ArgumentException>(() => Encrypter.SetEncryptionKey(Array.Empty<byte>()));
    }

    [Fact]
    public void AnotherApplicationReadsWhatWasPacked()
    {
        byte[] data = "こんにちは"u8.ToArray();
        // Undoes PackSendData from the outside in: Base64, scrambling, checksum, compression. The
        // way back below builds the same layers by hand, with the other key.
        byte[] received = Base64.Decode(IntentUtil.PackSendData(data))!;
        Encrypter.Decode(received, KeySettings.ToBytes(Settings.Current.Keys.IntentSend));
        Assert.Equal(data, Compressor.Expand(IntentUtil.RemoveCrcFrom(received)));

        byte[] sent = IntentUtil.AddCrcTo(Compressor.Compress(data)!);
        Encrypter.Encode(sent, KeySettings.ToBytes(Settings.Current.Keys.IntentReceive));
        Assert.Equal(data, IntentUtil.UnpackReceivedData(Base64.Encode(sent)));
        // One flipped bit in the last byte must make unpacking throw, not return altered data.
        sent[^1] ^= 1;
        Assert.ThrowsAny<Exception>(() => IntentUtil.UnpackReceivedData(Base64.Encode(sent)));
    }
}
