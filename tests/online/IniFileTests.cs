/*
 * Checks reading and writing of ini text through the static IniFileIO, which holds one open file
 * or buffer at a time. Reading tests feed it bytes; writing tests use a temporary file and compare
 * its exact text.
 */
using System.IO;
using System.Text;
using online;
using Xunit;

namespace Tests.online;

public sealed class IniFileTests : IDisposable
{
    private readonly string file_ = Path.GetTempFileName();

    public void Dispose()
    {
        // The reader is static and may still hold the file, which Windows would then refuse to
        // delete.
        IniFileIO.Close();
        File.Delete(file_);
    }

    /// <summary>
    /// Null means that the section exists without the key, as a key before any header or with two
    /// equals signs is dropped; an empty text means that the section is missing, as spaces inside
    /// the brackets count.
    /// </summary>
    [Theory]
    [InlineData("\uFEFF[Main]\r  Key = Some Value \r\n", "some value")]
    [InlineData("before [main] after\n[]\n; comment\nkey=1", "1")]
    [InlineData("key=early\n[main]\nkey=a=b", null)]
    [InlineData("[ main ]\nkey=1", "")]
    public void LinesAreHeadersKeysOrNothing(string text, string? value)
    {
        IniFileIO.OpenBuffer(Encoding.UTF8.GetBytes(text));
        Assert.Equal(value, IniFileIO.ReadString("MAIN", "kEY"));
    }

    [Theory]
    [InlineData("[A]")]
    [InlineData("K=2")]
    [InlineData("]b[")]
    public void WhatComesTwiceEndsTheReading(string line)
    {
        Assert.Throws<ArgumentException>(() => IniFileIO.OpenBuffer(Encoding.UTF8.GetBytes($"[a]\nk=1\n{line}\nlater=1")));
        // What was read before the failure stays readable; -1 stands for a missing number.
        Assert.Equal((1, -1), (IniFileIO.ReadInt("a", "k"), IniFileIO.ReadInt("a", "later")));
    }

    [Theory]
    [InlineData(true, "[old]\nk=1\n")]
    [InlineData(false, "")]
    public void WhatIsWrittenIsReadBack(bool append, string kept)
    {
        File.WriteAllText(file_, "[old]\nk=1");
        Assert.True(IniFileIO.OpenFile(file_, canWrite: true));
        IniFileIO.BeginWrite(append);
        IniFileIO.Write("A", "On", true);
        // The first value of a key wins, so this one is not written.
        IniFileIO.Write("A", "on", false);
        IniFileIO.Write("B", "f", 1.5f);
        // Section A is no longer the current one, so this lands under [b] and is read back from
        // there.
        IniFileIO.Write("A", "late", 3);
        IniFileIO.EndWrite();

        Assert.True(IniFileIO.OpenFile(file_, canWrite: false));
        Assert.Equal(kept + "[a]\non=true\n[b]\nf=1.5\nlate=3\n", File.ReadAllText(file_));
        Assert.Equal((true, 1.5f, 3),
            (IniFileIO.ReadBool("a", "on"), IniFileIO.ReadFloat("b", "f"), IniFileIO.ReadInt("b", "late")));
    }

    [Fact]
    public void WritingNeedsAFileThatIsOpenForIt()
    {
        Assert.False(IniFileIO.OpenFile(file_ + ".none", canWrite: false));
        Assert.False(IniFileIO.CreateFile(Path.Combine(file_, "below a file")));
        Assert.Throws<FileNotFoundException>(() => IniFileIO.Write("a", "b", "c"));
        IniFileIO.OpenFile(file_, canWrite: false);
        Assert.Throws<NullReferenceException>(() => IniFileIO.Write("a", "b", "c"));

        IniFileIO.CreateFile(file_);
        IniFileIO.Write("text");
        IniFileIO.Write("bytes "u8.ToArray());
        IniFileIO.Close();
        // The string reaches the file after the bytes, although it was written first, and gets a
        // line end.
        Assert.Equal("bytes text\n", File.ReadAllText(file_));
    }
}
