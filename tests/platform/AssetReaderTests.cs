/*
 * Checks which packaged file AssetReader picks for a name, when it unscrambles the content and
 * what it reports as existing. Each test has a temporary folder as its package: Pack writes a file
 * there and installs a new reader, and Read returns the content as text, or null if nothing was
 * found. The reader's file source is static, so the constructor sets it anew for each test.
 */
using System.IO;
using System.Text;
using Xunit;

namespace Tests.platform;

public sealed class AssetReaderTests : IDisposable
{
    private readonly GameFolder folder_ = new();

    public AssetReaderTests() => AssetReader.Files = new PackagedFiles(folder_.Path);

    public void Dispose() => folder_.Dispose();

    private void Pack(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName($"{folder_.Path}/{path}")!);
        File.WriteAllText($"{folder_.Path}/{path}", text);
        // A new source after each write keeps answers from resting on what an earlier one had seen
        // of the folder.
        AssetReader.Files = new PackagedFiles(folder_.Path);
    }

    private static string? Read(string file) => AssetReader.GetData(file) is { } data ? Encoding.UTF8.GetString(data) : null;

    [Fact]
    public void TheOwnDensityComesFirstThenHigherThenLowerThenNone()
    {
        string language = Language.GetFolder();
        Assert.Equal(
        [
            $"x/drawable-hdpi/{language}/a.png", "x/drawable-hdpi/a.png",
            $"x/drawable-xhdpi/{language}/a.png", "x/drawable-xhdpi/a.png",
            $"x/drawable-mdpi/{language}/a.png", "x/drawable-mdpi/a.png",
            $"x/drawable-ldpi/{language}/a.png", "x/drawable-ldpi/a.png",
            $"x/{language}/a.png", "x/a.png",
        ], AssetReader.Variants("x/a.png", AssetReader.DPI_HDPI));
    }

    /// <summary>
    /// A density between two buckets goes up, not to the nearest: 1.15 already counts as HDPI.
    /// </summary>
    [Theory]
    [InlineData(0.75f, AssetReader.DPI_LDPI)]
    [InlineData(1f, AssetReader.DPI_MDPI)]
    [InlineData(1.15f, AssetReader.DPI_HDPI)]
    [InlineData(1.5f, AssetReader.DPI_HDPI)]
    [InlineData(2f, AssetReader.DPI_XHDPI)]
    public void EveryDensityHasABucket(float density, int bucket) => Assert.Equal(bucket, AssetReader.DensityBucket(density));

    [Fact]
    public void TheMostSpecificVariantCounts()
    {
        // Each step adds a more specific file and leaves the earlier ones in place, so every read
        // shows which of them wins.
        Pack("a.txt", "plain");
        Assert.Equal("plain", Read("a.txt"));
        Pack(Language.GetFolder() + "/a.txt", "language");
        Assert.Equal("language", Read("a.txt"));
        Pack("drawable-ldpi/a.txt", "density");
        Assert.Equal("density", Read("a.txt"));
        Assert.Null(Read("b.txt"));
        Assert.Null(AssetReader.GetInputStream("b.txt"));
    }

    [Fact]
    public void OnlyRootArchivesAreUnscrambledAndAlwaysWithTheRecordKey()
    {
        byte[] key = KeySettings.ToBytes(Settings.Current.Keys.Record);
        byte[] scrambled = Encoding.ASCII.GetBytes("archive");
        // Encoding works in place: from here on the array holds the scrambled bytes.
        Encrypter.Encode(scrambled, key);
        // Latin-1 maps each byte to one character, so scrambled content can be compared as text
        // without loss.
        string stored = Encoding.Latin1.GetString(scrambled);
        foreach (string name in new[] { "a.dat", "English.lproj/b.dat", "sub/a.dat", "a.txt" })
        {
            // Pack takes only text, so it serves to create the folder and the file, whose content
            // is then replaced by raw bytes.
            Pack(name, "");
            File.WriteAllBytes($"{folder_.Path}/{name}", scrambled);
        }

        // Until security is switched on even a root archive comes back as stored.
        Assert.Equal(scrambled, AssetReader.GetData("a.dat"));
        AssetReader.SetSecurity(null, true);
        MyConfig.BackupKey(key);
        // The old key is made current to show that reading archives does not depend on it; the
        // result is the same before and after the reset.
        MyConfig.OldKey();
        Assert.Equal("archive", Read("a.dat"));
        MyConfig.ResetKey();
        Assert.Equal("archive", Read("a.dat"));
        Assert.Equal(stored, Encoding.Latin1.GetString(AssetReader.GetData("sub/a.dat")!));
        Assert.Equal(stored, Encoding.Latin1.GetString(AssetReader.GetData("a.txt")!));
    }

    [Fact]
    public void AFileMayLackItsExtensionAndIsNeverSoughtOutside()
    {
        Pack("stem", "found");
        Pack("data/in.txt", "inside");
        Assert.Equal("found", Read("stem.bytes"));
        Assert.True(AssetReader.Exist("stem.gif"));
        // With the root moved down, "stem" still exists on disk one level up, but a path that
        // climbs out must not reach it.
        AssetReader.Files = new PackagedFiles(folder_.Path + "/data");
        Assert.Null(Read("../stem"));
    }

    [Fact]
    public void AFileListDecidesWhatExists()
    {
        // None of the listed files is written, so the answers can only come from the list. Both
        // line endings, blank lines and spaces around a name are accepted, and a name also matches
        // without its extension or with another.
        Pack("filelist", "a.dat\r\n\n pictures/b.png \n");
        Assert.True(AssetReader.Exist("a.dat"));
        Assert.True(AssetReader.Exist("a"));
        Assert.True(AssetReader.Exist("pictures/b.gif"));
        Assert.False(AssetReader.Exist("c.dat"));
    }
}
