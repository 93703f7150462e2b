/*
 * Checks how JarInflater finds and returns entries, first from archives held in memory and then
 * from a directory with loose files beside an archive. Archives come from ArchiveWriter through
 * Pack, or are spelled out in hex where the table must contradict the contents. Each test gets its
 * own GameFolder, which the constructor sets in the static AssetReader.Files and Dispose releases.
 */
using System.IO;
using System.Text;
using DataBuilder.Pack;
using Tests.platform;
using Xunit;

namespace Tests.runtime;

public class JarInflaterTests : IDisposable
{
    private readonly GameFolder game_ = new();

    public JarInflaterTests() => AssetReader.Files = new PackagedFiles(game_.Path);

    public void Dispose() => game_.Dispose();

    [Fact]
    public void FindsEntriesWhateverTheirCase()
    {
        // Title.PNG and TITLE.png are one name once case is ignored: it is listed once, in its
        // first place, with the later contents. The lookup also drops outer spaces and lets .gif
        // find .png.
        var jar = new JarInflater(Pack("Title.PNG", "図", "empty.txt", "", "TITLE.png", "後"));
        Assert.Equal(["title.png", "empty.txt"], jar.GetFiles()!);
        Assert.Equal("後", Text(jar.GetData(" title.gif ")));
        Assert.Equal(3, jar.GetSize("TITLE.PNG"));
        Assert.Empty(jar.GetData("empty.txt")!);
        Assert.Equal(0, jar.GetInputStream("empty.txt")!.Available());

        Assert.False(jar.Exist("other.png"));
        Assert.Null(jar.GetData("other.png"));
        Assert.Equal(-1, jar.GetSize("other.png"));
        jar.Close();
        Assert.Null(jar.GetInputStream("title.png"));
    }

    [Fact]
    public void TheContentsOwnLengthCountsAndADamagedEntryHarmsNoOther()
    {
        // Names a, b, c, d · offsets 0, 5, 0, 99 · sizes 7, 0, 5, 1 · flags 0, 1, 1, 0 · contents "x" and "".
        var jar = new JarInflater(Hex.Bytes("00000000 00000009 00000004 0000000161 0000000162 0000000163 0000000164"
            + "00000000 00000005 00000000 00000063 00000007 00000000 00000005 00000001 00010100 0000000178 00000000"));
        // The size comes from the table, 7, although the contents of a are the single byte x.
        Assert.Equal(7, jar.GetSize("a"));
        // Entry b has flag 1 just like c, but its length is 0, so there is nothing to unpack and
        // no exception.
        Assert.Empty(jar.GetData("b")!);
        Assert.Equal("JarInflater.getInputStream() 圧縮には対応していません",
            Assert.Throws<NotSupportedException>(() => jar.GetData("c")).Message);
        // Offset 99 lies beyond the 9 bytes of contents. It fails only when d is read, so a can
        // still be read afterwards.
        Assert.Throws<ArgumentOutOfRangeException>(() => jar.GetData("d"));
        Assert.Equal("x", Text(jar.GetData("a")));
    }

    [Fact]
    public void AnArchiveCutShortIsRefused()
    {
        byte[] archive = Pack("a", "text");
        Assert.Throws<EOFException>(() => new JarInflater(archive[..^1]));
        // The header announces int.MaxValue entries with nothing behind it. Reserving memory for
        // that count first could end in another exception, which Assert.Throws would not accept.
        Assert.Throws<EOFException>(() => new JarInflater(Hex.Bytes("00000000 7FFFFFFF 7FFFFFFF")));
        Assert.Throws<NullReferenceException>(() => new JarInflater((byte[])null!));
    }

    /// <summary>
    /// The archive may lie beside the directory or inside it.
    /// </summary>
    [Theory]
    [InlineData("sound.dat")]
    [InlineData("sound/sound.dat")]
    public void OverADirectoryLooseFilesComeFirst(string archive)
    {
        Directory.CreateDirectory(Path.Combine(game_.Path, "sound"));
        File.WriteAllBytes(Path.Combine(game_.Path, archive), Pack("a.ogg", "packed a", "b.ogg", "packed b", "snd.txt", "list"));
        File.WriteAllText(Path.Combine(game_.Path, "sound/a.ogg"), "loose a");

        var jar = new JarInflater("sound");

        Assert.Equal("sound/", jar.GetDirectory());
        Assert.Null(jar.GetFiles());
        // The .mld name is answered by the .ogg file, and below .inf by .txt.
        Assert.Equal("loose a", Text(jar.GetData("a.mld")));
        Assert.Equal("loose a", Text(StreamUtil.Read(jar.GetInputStream("a.ogg")!)));
        Assert.Equal("packed b", Text(jar.GetData("b.ogg")));
        Assert.Equal("list", Text(jar.GetData("snd.inf")));
        Assert.True(jar.Exist("a.ogg"));
        // Exist sees loose files only: b.ogg can be read from the archive and is still reported
        // missing.
        Assert.False(jar.Exist("b.ogg"));
        Assert.Equal(7, jar.GetSize("a.ogg"));
        Assert.Null(new JarInflater("nowhere").GetData("a.ogg"));
    }

    /// <summary>
    /// Takes names and texts in turn, so the number of arguments must be even.
    /// </summary>
    private static byte[] Pack(params string[] namesAndTexts)
    {
        var entries = new List<KeyValuePair<string, byte[]>>();
        for (int i = 0; i < namesAndTexts.Length; i += 2)
            entries.Add(new(namesAndTexts[i], Encoding.UTF8.GetBytes(namesAndTexts[i + 1])));
        return ArchiveWriter.Write(entries);
    }

    private static string? Text(byte[]? data) => data is null ? null : Encoding.UTF8.GetString(data);
}
