using System.IO;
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

    [Theory]
    [InlineData("file:///etc/passwd")]
    [InlineData("calc.exe")]
    [InlineData("javascript:alert(1)")]
    public void OnlyWebAndMailLinksAreOpened(string address) => Assert.False(Device.OpenLink(address));
}
