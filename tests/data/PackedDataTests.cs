using System.IO;
using System.Linq;
using Xunit;

namespace Tests.data;

/// <summary>The packed data beside the program, opened as the game opens it.</summary>
public class PackedDataTests
{
    private static readonly byte[] Key = KeySettings.ToBytes(Settings.Current.Keys.Record);

    private static JarInflater Open(string name)
    {
        byte[] bytes = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Data", name));
        // The framework's own archive is read before the game has its key.
        if (name != "voruzeri.dat")
            Encrypter.Decode(bytes, Key);
        return new JarInflater(bytes);
    }

    private static string[] Lines(JarInflater archive, string name) =>
        System.Text.Encoding.UTF8.GetString(archive.GetData(name)!).Split('\n');

    [Theory]
    [InlineData("com.dat", "88")]
    [InlineData("bill.dat", "47")]
    [InlineData("voruzeri.dat", "1")]
    public void EveryListedPictureLiesInItsArchive(string name, string number)
    {
        JarInflater archive = Open(name);
        var rows = Lines(archive, "img.inf").Select(line => line.Split('\t')).ToList();
        Assert.Contains(rows, row => row[0] == number);
        Assert.All(rows, row => Assert.Equal("png", Image.GetFileFormat(archive.GetData(row[1].Split(',')[0])!)));
    }

    [Fact]
    public void EveryPictureIsDrawnAndEverySoundIsComposed() =>
        Assert.Empty(File.ReadLines(Path.Combine(AppContext.BaseDirectory, "Data.placeholders")));

    [Fact]
    public void AnimationsReadAsTheyAreWritten()
    {
        JarInflater archive = Open("com.dat");
        Assert.Contains("2\tfinger_left.seb,u", Lines(archive, "seb.inf"));
        var finger = new Seb(archive.GetData("finger_left.seb")!);
        Assert.Equal(12, finger.GetMaxFrame());
        // The hand steps to the right every four frames and does not slide between.
        Assert.Equal([-6, -6, -6, -6, -5, -5, -5, -5, -4, -4, -4, -4],
            Enumerable.Range(0, 12).Select(frame => finger.GetSprite(frame, 0)![Seb.SP_TRANS_X]));
    }

    [Fact]
    public void TranslationsHaveTwoCellsInEveryRow()
    {
        JarInflater archive = Open("xls.dat");
        foreach (string name in new[] { "text.txt", "softkey.txt", "English.lproj/text.txt", "English.lproj/softkey.txt" })
            Assert.All(Lines(archive, name), line => Assert.Equal(2, line.Split('\t').Length));
    }
}
