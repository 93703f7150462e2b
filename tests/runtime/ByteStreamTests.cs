/*
 * Checks the byte and data streams, alone and beneath the platform's readers and writers. Input
 * comes from hex text, and written numbers are compared both with fixed bytes and by reading them
 * back.
 */
using Xunit;

namespace Tests.runtime;

public class ByteStreamTests
{
    [Fact]
    public void AnArrayStreamCountsMarksAndSkips()
    {
        ByteArrayInputStream stream = Hex.Stream("01 02 03 04");
        Assert.Equal(1, stream.Read());
        // The limit 0 does not void the mark: Reset below returns to just after the first byte.
        stream.Mark(0);
        Assert.Equal(0, stream.Skip(-5));
        Assert.Equal(3, stream.Skip(10));
        Assert.Equal(-1, stream.Read());
        stream.Reset();
        Assert.Equal(3, stream.Available());
        // Asking for no bytes answers -1 even with three left, and takes none of them.
        Assert.Equal(-1, stream.Read(new byte[1], 0, 0));
        Assert.Equal(2, stream.Read());
    }

    [Fact]
    public void NumbersComeBackAsWritten()
    {
        var target = new ByteArrayOutputStream();
        var os = new DataOutputStream(target);
        os.WriteShort(-2);
        os.WriteChar('あ');
        os.WriteInt(-3);
        os.WriteLong(long.MaxValue);
        os.WriteFloat(1.5f);
        os.WriteDouble(-0.25);
        os.WriteBoolean(true);
        os.WriteUTF("学園");
        os.Close();
        // Numbers are stored high byte first, so -2 is FFFE. The stream holds no type marks, which
        // is why the reads below must follow the order of the writes.
        Assert.StartsWith("FFFE3042FFFFFFFD7FFFFFFFFFFFFFFF3FC00000BFD00000000000000100", Hex.Text(target.ToByteArray()));

        var source = new DataInputStream(new ByteArrayInputStream(target.ToByteArray()));
        Assert.Equal(-2, source.ReadShort());
        Assert.Equal('あ', source.ReadChar());
        Assert.Equal(-3, source.ReadInt());
        Assert.Equal(long.MaxValue, source.ReadLong());
        Assert.Equal(1.5f, source.ReadFloat());
        Assert.Equal(-0.25, source.ReadDouble());
        Assert.True(source.ReadBoolean());
        Assert.Equal("学園", source.ReadUTF());
        Assert.Equal(0, source.Available());
    }

    [Fact]
    public void AFloatCutOffAtTheEndIsFilledWithZeros()
    {
        // The two missing bytes count as 0, giving 3FC00000, which is 1.5. ReadInt throws on the
        // same input.
        Assert.Equal(1.5f, new DataInputStream(Hex.Stream("3F C0")).ReadFloat());
        Assert.Throws<System.IO.EndOfStreamException>(() => new DataInputStream(Hex.Stream("3F C0")).ReadInt());
    }

    [Fact]
    public void StandsWhereAPlatformStreamIsExpected()
    {
        using var reader = new System.IO.StreamReader(Hex.Stream("61 62 0A 63"));
        Assert.Equal("ab", reader.ReadLine());
        Assert.Equal("c", reader.ReadToEnd());

        var target = new ByteArrayOutputStream();
        using (var writer = new System.IO.StreamWriter(target))
            writer.Write("学");
        // Disposing the writer flushes it and closes the target, which must still take bytes
        // afterwards.
        target.Write('!');
        Assert.Equal("学!", target.ToString());
    }
}
