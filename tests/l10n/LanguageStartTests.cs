using System.Linq;
using Engine;
using Xunit;

namespace Tests.l10n;

/// <summary>Which language the player gets.</summary>
public sealed class LanguageStartTests : IDisposable
{
    private readonly LanguageFolder folder_ = new();

    public void Dispose() => folder_.Dispose();

    [Theory]
    [InlineData("ja-JP", "*Japanese", "ja-JP", 1)]
    [InlineData("en-AU", "gb.csv", "en-GB", 1)]
    [InlineData("zh-SG", "cn.csv", "zh-CN", 1)]
    [InlineData("zh-HK", "tw.csv,tw(cpy).csv", "zh-TW", 1)]
    [InlineData("fr-FR", "*English", "en-US", 0)]
    public void TheFirstStartFitsTheDevice(string locale, string pack, string code, int match)
    {
        PackLanguages();
        Start(locale);
        Assert.Equal((pack, code, match),
            (Choice, Language.GetLanguageCode(), Device.Preferences.GetInt("_language_pack_match")));
        Assert.Equal(locale == "ja-JP" ? "春" : code == "zh-TW" ? "春天" : "Spring", Language.LT("春"));
    }

    /// <summary>Equals keep their order: built-in languages first, then as packed.</summary>
    [Fact]
    public void PacksAreListedByRankAndHiddenOnesLeftOut()
    {
        PackLanguages("[language settings]", "code = zh-TW", "priority = 5", "code = zh-CN!");
        Start("ja-JP");
        Assert.Equal(["中文(繁體)", "日本語", "English", "British"], Language.GetSystemLanguagePackFiles().Select(pack => pack[0]));
        Assert.True(Language.IsLanguageSwitch());
    }

    /// <summary>Also a built-in language on a device for which there is no pack.</summary>
    [Theory]
    [InlineData("fr-FR", "*Japanese")]
    [InlineData("ja-JP", "*English")]
    [InlineData("ja-JP", "cn.csv")]
    public void TheChoiceHoldsUntilTheDeviceSpeaksAnotherLanguage(string locale, string choice)
    {
        PackLanguages();
        Start(locale);
        Assert.True(Language.SetLanguagePack(choice, null, true));
        Start(locale);
        Assert.Equal((choice, choice), (Choice, Language.GetLanguagePackFile()));
        Start("en-US");
        Assert.Equal("*English", Choice);
    }

    [Fact]
    public void AWrongSettingsFileLeavesTheDevicesLanguage()
    {
        LoggedErrors.Expect("language setting");
        PackLanguages("[global settings]", "flag = whatever");
        Start("ja-JP");
        Assert.Empty(Language.GetSystemLanguagePackFiles());
        Assert.Equal("春", Language.LT("春"));
    }

    private static string Choice => Device.Preferences.GetString("_language_pack");

    private void Start(string locale)
    {
        folder_.Restart(locale);
        Language.Init();
    }

    private void PackLanguages(params string[] settings)
    {
        folder_.PackGame();
        folder_.Pack("language_pack_template_en.txt", "1,text,0-1,Spring", "2,text,1-1,Summer");
        folder_.PackArchive("xls.dat", ("text.txt", "OK\tOK"), ("English.lproj/text.txt", "春\tSpring\n夏\tSummer"));
        folder_.PackArchive("language.dat", ("config.inf", string.Join('\n', settings)),
            Shipped("gb.csv", "en-GB", "British", "Spring"), Shipped("cn.csv", "zh-CN", "", "Spring"),
            Shipped("tw(cpy).csv", "zh-TW", "", "春日"), Shipped("tw.csv", "zh-TW", "", "春天"),
            Shipped("folder/fr.csv", "fr-FR", "Français", "Printemps"));
    }

    private static (string, string) Shipped(string file, string code, string title, string text) =>
        (file, $"@title,{title}\n@language,{code}\n@appli,{Config.PID}\n#1,{text}");
}
