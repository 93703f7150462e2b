using System.IO;
using System.Threading;
using Engine;
using Xunit;

namespace Tests.Engine;

public class DeviceTests
{
    [Fact]
    public void PreferencesOutliveTheProgram()
    {
        string path = Path.Combine(Directory.CreateTempSubdirectory().FullName, "preferences");
        var first = new Preferences(path);
        first.Set("a=b\n", "線\r\n= \\n");
        first.Set("n", -5);
        first.Set("gone", "x");
        first.Delete("gone");
        var second = new Preferences(path);
        Assert.Equal(("線\r\n= \\n", -5, false), (second.GetString("a=b\n"), second.GetInt("n"), second.Has("gone")));
        Assert.Single(Directory.GetFiles(Path.GetDirectoryName(path)!));
    }

    /// <summary>A player whose disk is full still chooses a language.</summary>
    [Fact]
    public void PreferencesThatCannotBeWrittenHoldForThisRun()
    {
        LoggedErrors.Expect("preferences could not be written");
        var preferences = new Preferences(Path.Combine(Path.GetTempFileName(), "preferences"));
        preferences.Set("n", 5);
        Assert.Equal(5, preferences.GetInt("n"));
    }

    /// <summary>Virus scanners read every new file at once, and Windows lets nobody replace it meanwhile.</summary>
    [Fact]
    public void AFileThatAnotherProgramStillReadsIsReplacedOnceThatIsDone()
    {
        string path = Path.GetTempFileName();
        var reader = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        using var done = new Timer(_ => reader.Dispose(), null, 200, Timeout.Infinite);
        AtomicFile.Write(path, [1, 2, 3]);
        Assert.Equal([1, 2, 3], File.ReadAllBytes(path));
    }

    /// <summary>Saves that were copied from a read-only place are, and the game has to save there. Only Windows minds.</summary>
    [Fact]
    public void AReadOnlyFileIsReplaced()
    {
        string path = Path.GetTempFileName();
        File.SetAttributes(path, FileAttributes.ReadOnly);
        AtomicFile.Write(path, [1, 2, 3]);
        Assert.Equal([1, 2, 3], File.ReadAllBytes(path));
    }

    [Theory]
    [InlineData("file:///etc/passwd")]
    [InlineData("calc.exe")]
    [InlineData("javascript:alert(1)")]
    public void OnlyWebAndMailLinksAreOpened(string address) => Assert.False(Device.OpenLink(address));
}
