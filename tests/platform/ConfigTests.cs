/*
 * Checks the values Config takes from a game's class, the addresses built from them, the change of
 * record keys and the errors of a wrong settings file. Config is static and Create fills it from
 * the given type, so a test that uses OtherGame changes it for everyone; Dispose therefore applies
 * MyConfig again, even after a failed assertion.
 */
using System.IO;
using Xunit;

namespace Tests.platform;

public sealed class ConfigTests : IDisposable
{
    private readonly GameFolder folder_ = new();

    public void Dispose()
    {
        Config.Create(typeof(MyConfig));
        folder_.Dispose();
    }

    // No Config by itself: an application in a test would take it for its own.
    private static class OtherGame
    {
        public static readonly int APPLI_TYPE = 3;
        public static readonly int PID = 7;
        private static readonly bool VANTA_EDITOR = true;
        private static readonly int OnlyHere = VANTA_EDITOR ? 1 : 0;
        public static int Own => OnlyHere;
    }

    [Fact]
    public void TheGamesOwnValuesLieOverTheDefaults()
    {
        Assert.False(Config.DEBUG || Config.PRINT || Config.DEBUG_CMD || Config.VANTA_EDITOR);
        Assert.Equal(16, Config.PID);
        // These keep what the framework's own debug default gives them.
        Assert.True(Config.MUTE_SE && Config.DEBUG_SLOW && Config.DEBUG_FAST && Config.POST_MARK);
    }

    [Theory]
    [InlineData("en", 1)]
    [InlineData("mu", -1)]
    [InlineData("", -1)]
    public void ADevelopmentRunCanTryOutABuildLanguage(string emulation, int language)
    {
        global::Engine.Device.Preferences.Set("BUILD_EMULATION", emulation);
        Config.Create(typeof(OtherGame));
        // The PID is taken over as it is, but the type comes out as 2 although OtherGame says 3.
        // Of the emulated languages only "en" is recognised here; "mu" and an empty text leave -1.
        Assert.Equal((2, 7, language), (Config.APPLI_TYPE, Config.PID, Config.LANGUAGE));
        // The preference is still set at this point, but with the game's own class, where
        // VANTA_EDITOR is false, it has no effect.
        Config.Create(typeof(MyConfig));
        Assert.Equal(-1, Config.LANGUAGE);
        Assert.Equal(1, OtherGame.Own);
    }

    /// <summary>
    /// An extension is also converted when .dat follows it, as in a.gif.dat; one that is not known
    /// stays.
    /// </summary>
    [Theory]
    [InlineData("bgm01.mld", "bgm01.ogg")]
    [InlineData("a.gif.dat", "a.png.dat")]
    [InlineData("a.txt", "a.txt")]
    public void NamesGetThePlatformsExtensions(string file, string expected) =>
        Assert.Equal(expected, Config.ConvertExtension(file));

    [Fact]
    public void TheServiceAddressesFollowProductAndLanguage()
    {
        MyConfig.Init(null);
        ServiceSettings services = Settings.Current.Services;
        string folder = $"{services.PortalUrl}/{services.PortalToken}/gm16/";
        Assert.Equal(folder + "vemla1_android_ja.jar", Config.URL_PACKAGE);
        Assert.Equal(folder + "ranking.php?&pid=16", Config.URL_RANKING);
        Assert.Equal(folder + "903/", Config.URL_DATA);
        Assert.Equal(folder + "save.php?&pid=16", Config.URL_SP);
        // The page depends on the language of the machine that runs the test, so the expected
        // address has to be chosen the same way.
        string page = services.PortalUrl + (Language.Japanese ? "/android/" : "/android/en/") + "?pid=16&from=on50";
        Assert.Equal((page, page), (Config.URL_SITE, MyConfig.GetSiteURL()));
        Assert.Equal(services.CloudUrl + "gm16/howto/android/vazer_ud16.html", MyConfig.GetHowtoURL());
    }

    [Fact]
    public void TheOldKeyGivesWayToTheKeptOne()
    {
        byte[] key = KeySettings.ToBytes(Settings.Current.Keys.Record);
        MyConfig.BackupKey(key);
        MyConfig.OldKey();
        // Encoding zeros yields the bytes of the key itself, which makes the current key visible.
        // The old one is four bytes long, the kept one fills all 44.
        byte[] old = new byte[44];
        Encrypter.Encode(old);
        Assert.Equal(KeySettings.ToBytes(Settings.Current.Keys.OldRecord), old[..4]);
        MyConfig.ResetKey();
        byte[] bytes = new byte[44];
        Encrypter.Encode(bytes);
        Assert.Equal(key, bytes);
    }

    /// <summary>
    /// The first text is not valid JSON, so the message names the file; the second parses but lacks
    /// a key, so the message names that key.
    /// </summary>
    [Theory]
    [InlineData("{", "settings.json")]
    [InlineData("{ \"keys\": {} }", "record")]
    public void ASettingsFileThatIsWrongIsNamed(string text, string expected)
    {
        string path = folder_.Path + "/settings.json";
        File.WriteAllText(path, text);
        Assert.Contains(expected, Assert.Throws<InvalidDataException>(() => Settings.Load(path)).Message);
    }
}
