/*
 * Pins the stored form of the values StreamUtil writes and reads, byte by byte. Two tables carry
 * the plain cases: each row of Writes runs against an in-memory stream and is compared as hex, and
 * each row of Reads gets its hex as a stream and is compared as a value. Separate tests cover what
 * a table cannot show, such as filling a given array, ends in the middle of a value, refused input
 * and streams that deliver in pieces.
 */
using Xunit;

namespace Tests.runtime;

public class StreamUtilTests
{
    /// <summary>
    /// Null and empty must stay apart: a null text is length -1, an empty block length 0, and a
    /// null array has all bits of its count set. WriteObject starts with 0 for null, but
    /// WriteDoubleIntArray starts with 1 for null. The last argument of WriteArray is the width of
    /// the count in bytes, used again at inner levels, so nested arrays with width 2 store 0002,
    /// then 0001 and 0000. A lone surrogate is stored as the replacement character, EF BF BD. An
    /// unknown type returns false and writes nothing.
    /// </summary>
    public static TheoryData<string, Action<OutputStream>, string> Writes => new()
    {
        { "bool",         os => StreamUtil.WriteBoolean(os, true),            "01" },
        { "sbyte",        os => StreamUtil.WriteByte(os, -1),          "FF" },
        { "short",        os => StreamUtil.WriteShort(os, -2),         "FF FE" },
        { "int",          os => StreamUtil.WriteInt(os, 0x01020304),          "01 02 03 04" },
        { "long",         os => StreamUtil.WriteLong(os, -2L),                "FF FF FF FF FF FF FF FE" },
        { "float",        os => StreamUtil.WriteFloat(os, 1.5f),              "3F C0 00 00" },
        { "double",       os => StreamUtil.WriteDouble(os, 1.0),              "3F F0 00 00 00 00 00 00" },
        { "vector",       os => StreamUtil.WriteVector3D(os, new Vector3D(1, 0, 1.5f)), "3F 80 00 00 00 00 00 00 3F C0 00 00" },
        { "text",         os => StreamUtil.WriteString(os, "é"),              "00 00 00 02 C3 A9" },
        { "half a pair",  os => StreamUtil.WriteString(os, "\uD800"),         "00 00 00 03 EF BF BD" },
        { "no text",      os => StreamUtil.WriteString(os, null),             "FF FF FF FF" },
        { "empty block",  os => StreamUtil.Write(os, [], true),               "00 00 00 00" },
        { "bare block",   os => StreamUtil.Write(os, [7, 8]),                 "07 08" },
        { "no object",    os => StreamUtil.WriteObject(os, null),             "00" },
        { "no rows",      os => StreamUtil.WriteDoubleIntArray(os, null),     "01" },
        { "rows",         os => StreamUtil.WriteDoubleIntArray(os, [[7], []]), "00 00000002 00000001 00000007 00000000" },
        { "width 1",      os => StreamUtil.WriteArray(os, new byte[] { 1, 2, 3 }, 1), "03 01 02 03" },
        { "width 2",      os => StreamUtil.WriteArray(os, new byte[] { 1, 2, 3 }, 2), "00 03 01 02 03" },
        { "width 3",      os => StreamUtil.WriteArray(os, new byte[] { 1, 2, 3 }, 3), "00 00 00 03 01 02 03" },
        { "width 8",      os => StreamUtil.WriteArray(os, new byte[] { 1, 2, 3 }, 8), "00 00 00 00 00 00 00 03 01 02 03" },
        { "no array",     os => StreamUtil.WriteArray(os, null, 2),           "FF FF" },
        { "nested",       os => StreamUtil.WriteArray(os, new int[][] { [1], [] }, 2), "0002 0001 00000001 0000" },
        { "texts",        os => StreamUtil.WriteArray(os, new string?[] { "a", null }, 1), "02 00000001 61 FFFFFFFF" },
        { "array value",  os => StreamUtil.WriteObject(os, new byte[] { 9 }, typeof(byte[])), "01 00 00 00 01 09" },
        { "unknown type", os => Assert.False(StreamUtil.WriteObject(os, new object(), typeof(object))), "" },
    };

    /// <summary>
    /// The rows hold delegates, which cannot be serialised, so they are not listed during
    /// discovery. The name is compared along with the hex so that a failure shows which row it was.
    /// </summary>
    [Theory]
    [MemberData(nameof(Writes), DisableDiscoveryEnumeration = true)]
    public void WritesTheStoredForm(string name, Action<OutputStream> write, string hex) =>
        Assert.Equal((name, Hex.Plain(hex)), (name, Hex.Written(write)));

    /// <summary>
    /// Only 01 is true; 02 reads as false. The old float form is an integer in ten-thousandths:
    /// FFFFD8F0 is -10000, which gives -1. Text that is not UTF-8 is recognised as Shift_JIS, as 82
    /// A0 shows. A nested array may end early: of the three announced in 03 01 05 only the first
    /// has data, and the other two stay null. With no bytes at all the whole array is null.
    /// </summary>
    public static TheoryData<string, Func<InputStream, object?>, object?> Reads => new()
    {
        { "02",                      s => StreamUtil.ReadBoolean(s),            false },
        { "01",                      s => StreamUtil.ReadBoolean(s),            true },
        { "FF",                      s => StreamUtil.ReadByte(s),               (sbyte)-1 },
        { "FF",                      s => StreamUtil.ReadUnsignedByte(s),       (byte)255 },
        { "FF FE",                   s => StreamUtil.ReadShort(s),              (short)-2 },
        { "FF FE",                   s => StreamUtil.ReadUnsignedShort(s),      (ushort)0xFFFE },
        { "02 01",                   s => StreamUtil.ReadShortLE(s),            (short)258 },
        { "01 00 00 00",             s => StreamUtil.ReadIntLE(s),              1 },
        { "01 00 00 00 00 00 00 80", s => StreamUtil.ReadLongLE(s),             long.MinValue + 1 },
        { "3F C0 00 00",             s => StreamUtil.ReadFloat(s),              1.5f },
        { "FF FF D8 F0",             s => StreamUtil.ReadFloat_iOS_OLD(s),      -1f },
        { "00 00 00 00",             s => StreamUtil.ReadString(s),             "" },
        { "FF FF FF FF",             s => StreamUtil.ReadString(s),             null },
        { "00 00 00 02 82 A0",       s => StreamUtil.ReadString(s),             "あ" },
        { "02 02 01",                s => StreamUtil.ReadArray<bool[]>(s, 1),   new[] { false, true } },
        { "0002 0001 00000001 0000", s => StreamUtil.ReadArray<int[][]>(s, 2),  new int[][] { [1], [] } },
        { "03 01 05",                s => StreamUtil.ReadArray<byte[][]>(s, 1), new byte[]?[] { [5], null, null } },
        { "FF",                      s => StreamUtil.ReadArray(s, new byte[2], 1), null },
        { "",                        s => StreamUtil.ReadArray<int[]>(s, 4),    null },
        { "01 00000002 07 08",       s => StreamUtil.ReadObject(s, typeof(sbyte[])), new sbyte[] { 7, 8 } },
    };

    [Theory]
    [MemberData(nameof(Reads), DisableDiscoveryEnumeration = true)]
    public void ReadsTheStoredForm(string hex, Func<InputStream, object?> read, object? value) =>
        Assert.Equal(value, read(Hex.Stream(hex)));

    /// <summary>
    /// A given array is filled and returned itself, never resized, whatever count is stored.
    /// </summary>
    [Fact]
    public void AnArrayFillsTheGivenOneAsFarAsBothReach()
    {
        byte[] longer = [9, 9, 9, 9];
        byte[] shorter = [9];
        // Two arrays of two elements each, then 7F as a marker for the position.
        ByteArrayInputStream stream = Hex.Stream("02 01 02 02 03 04 7F");

        Assert.Same(longer, StreamUtil.ReadArray(stream, longer, 1));
        Assert.Same(shorter, StreamUtil.ReadArray(stream, shorter, 1));

        Assert.Equal([1, 2, 9, 9], longer);
        // Only the 3 fits, but the 4 is still read from the stream.
        Assert.Equal([3], shorter);
        // Had the surplus element been left unread, this would give 4 and every later value would
        // be shifted.
        Assert.Equal(0x7F, stream.Read());
    }

    [Fact]
    public void AnObjectMissingAtTheEndStaysAsItWas()
    {
        var vector = new Vector3D(1, 2, 3);
        // A stream at its end returns the given object untouched, whereas a stored 00 says null
        // explicitly. Even then the vector's own fields are not cleared.
        Assert.Same(vector, StreamUtil.ReadObject(Hex.Stream(""), vector));
        Assert.Null(StreamUtil.ReadObject(Hex.Stream("00"), vector));
        Assert.Equal(2, vector.GetY());

        string stored = Hex.Written(os => StreamUtil.WriteObject(os, vector));
        // The generic call and the one taking a Type must both create the vector themselves, since
        // no instance is handed in.
        Assert.Equal(3, StreamUtil.ReadObject<Vector3D>(Hex.Stream(stored))!.GetZ());
        Assert.Equal(3, ((Vector3D)StreamUtil.ReadObject(Hex.Stream(stored), typeof(Vector3D))!).GetZ());
    }

    /// <summary>
    /// The first case ends after two of the four length bytes. In the second the length is
    /// complete, so the message counts the text: one byte came of the 2147483647 requested.
    /// </summary>
    [Theory]
    [InlineData("00 01", "request[4] read[2]")]
    [InlineData("7F FF FF FF 01", "request[2147483647] read[1]")]
    public void AnEndInsideAValueSaysHowFarItCame(string hex, string message)
    {
        Exception failure = Assert.Throws<EOFException>(() => StreamUtil.ReadString(Hex.Stream(hex)));
        Assert.Equal(message, failure.Message);
    }

    [Fact]
    public void RefusesWhatTheCountOrTheTypesCannotSay()
    {
        var os = new ByteArrayOutputStream();
        // With a count of one byte the largest length is 126: 127 is already refused, and FF is
        // taken by null.
        Assert.Equal("StreamUtil.WriteArray : out of range 127 >= 127",
            Assert.Throws<ArgumentException>(() => StreamUtil.WriteArray(os, new byte[127], 1)).Message);
        // The length is checked before anything is written, so a refused array leaves no
        // half-written count in the stream.
        Assert.Equal(0, os.Size());
        StreamUtil.WriteArray(os, new byte[126], 1);
        Assert.Equal("StreamUtil.WriteArray : unsupported by System.Object",
            Assert.Throws<ArgumentException>(() => StreamUtil.WriteArray(os, new object[1], 1)).Message);
        Assert.Equal("StreamUtil.ReadArray : unsupported by System.Object",
            Assert.Throws<ArgumentException>(() => StreamUtil.ReadArray<object[]>(Hex.Stream("01 00"), 1)).Message);
        // -2 is negative but not the -1 that means null, so it is an error instead of a missing
        // text.
        Assert.Throws<OverflowException>(() => StreamUtil.ReadString(Hex.Stream("FF FF FF FE")));
    }

    [Fact]
    public void CollectsWhatArrivesInPieces()
    {
        byte[] data = new byte[200_000];
        // The fixed seed gives the same bytes on every run, so a failure can be repeated.
        new Random(1).NextBytes(data);
        // The three forms differ in what the caller knows: the length, a buffer and the length, or
        // nothing, in which case reading goes on until -1. Each gets a fresh Trickle because the
        // position does not go back.
        Assert.Equal(data, StreamUtil.Read(new Trickle(data), data.Length));
        Assert.Equal(data, StreamUtil.Read(new Trickle(data), new byte[data.Length], data.Length));
        Assert.Equal(data, StreamUtil.Read(new Trickle(data)));
    }

    /// <summary>Gives a few bytes a time, sometimes none, and does not know how many are left.</summary>
    private sealed class Trickle(byte[] data) : InputStream
    {
        private int position_;
        /// <summary>
        /// Counts the calls and so sets the size of the next piece.
        /// </summary>
        private int turn_;

        public override int Read(byte[] b, int off, int len)
        {
            // Only -1 means the end; a result of 0 means nothing arrived this time and the caller
            // has to ask again.
            if (position_ == data.Length)
                return -1;
            // Pieces grow by one with each call, from 0 up to 999, and then start over, but never
            // exceed the space offered or the bytes left. The very first call gives 0, so a reader
            // that takes 0 for the end would return nothing. With enough space offered, 200,000
            // bytes take 633 calls, as 0 + 1 + ... + 632 is 200,028.
            int count = Math.Min(Math.Min(turn_++ % 1000, len), data.Length - position_);
            Array.Copy(data, position_, b, off, count);
            position_ += count;
            return count;
        }
    }
}
