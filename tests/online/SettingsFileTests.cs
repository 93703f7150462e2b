using System.IO;
using System.Linq;
using online;
using Tests.platform;
using Xunit;

namespace Tests.online;

/// <summary>The player's settings of the online edition.</summary>
public sealed class SettingsFileTests : IDisposable
{
    private readonly GameFolder folder_ = new();

    public SettingsFileTests() => Directory.CreateDirectory(GameDefines.persistentDataPath);

    private static string ConfigFile => GameDefines.persistentDataPath + "/configure.set";

    public void Dispose()
    {
        Set("", "", 50, true);
        Debug.Forget();
        folder_.Dispose();
    }

    /// <summary>A name comes from a server; with a line break it would move everything behind it.</summary>
    [Fact]
    public void WhatIsWrittenIsRead()
    {
        Set("na\r\nme", "secret", 7, false);
        GameDefines.WriteConfigFile();
        string[] lines = File.ReadAllLines(ConfigFile);
        Assert.Equal((15, "4", "False", 24), (lines.Length, lines[0], lines[14], lines[4].Length));
        Assert.DoesNotContain(lines, line => line.Contains("secret"));
        Set("", "", 50, true);
        GameDefines.ReadConfigFile();
        Assert.Equal(("name", "secret"), (GameDefines.Setting_LoginName, GameDefines.Setting_LoginPass));
        Assert.Equal((7, false), (GameDefines.Setting_MusicVol, GameDefines.Setting_ChattingAutoScroll));
    }

    /// <summary>Every start writes and reads the file, also on a machine that has no ciphers.</summary>
    [Fact]
    public void WithoutAPasswordNothingIsEnciphered()
    {
        Set("", "", 7, true);
        GameDefines.WriteConfigFile();
        Set("", "stale", 50, true);
        GameDefines.ReadConfigFile();
        Assert.Equal(("", 7), (GameDefines.Setting_LoginPass, GameDefines.Setting_MusicVol));
        Assert.Equal(24, File.ReadAllLines(ConfigFile)[4].Length);
        Assert.False(File.Exists(CryptHelper.SecretFile));
    }

    /// <summary>Old files are shorter, and a damaged line ends the reading.</summary>
    [Theory]
    [InlineData(1, 12, "", 7, true)]
    [InlineData(1, 15, "", 7, true)]
    [InlineData(9, 16, "", 7, false)]
    [InlineData(4, 15, "maybe", 50, true)]
    [InlineData(4, 9, "", 50, true)]
    public void AFileIsReadAsFarAsItGoes(int version, int lines, string guest, int music, bool scroll)
    {
        Set("name", "", 7, false);
        GameDefines.WriteConfigFile();
        string[] file = [.. File.ReadAllLines(ConfigFile), "more"];
        file[0] = version.ToString();
        if (guest != "")
            file[2] = guest;
        File.WriteAllLines(ConfigFile, file.Take(lines));
        Set("", "", 50, true);
        GameDefines.ReadConfigFile();
        Assert.Equal((guest == "" ? "name" : "", music, scroll),
            (GameDefines.Setting_LoginName, GameDefines.Setting_MusicVol, GameDefines.Setting_ChattingAutoScroll));
    }

    private static void Set(string name, string password, int music, bool scroll)
    {
        (GameDefines.Setting_LoginName, GameDefines.Setting_LoginPass) = (name, password);
        (GameDefines.Setting_MusicVol, GameDefines.Setting_ChattingAutoScroll) = (music, scroll);
    }
}
