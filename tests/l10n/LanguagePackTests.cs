using System.Linq;
using System.Text;
using Engine;
using Tests.platform;
using Xunit;

namespace Tests.l10n;

/// <summary>A pack that a player wrote, from its arrival to the next start.</summary>
public sealed class LanguagePackTests : IDisposable
{
    private const string Header = "\"@title\",\"Français\"\r\n@language,FR-fr\r\n@appli,16 - Do not change\r\n";

    private readonly LanguageFolder folder_ = new();

    public LanguagePackTests()
    {
        folder_.PackGame();
        Language.Init();
    }

    public void Dispose() => folder_.Dispose();

    [Fact]
    public void APackTurnsTextsFrenchAndHoldsForTheNextStart()
    {
        using var dialogs = new DialogScript(Dialog.BUTTON_NO);
        Assert.True(Set(Line("セーブスロット", "Emplacement") + Line("はい", "Oui") + Line("春", "Printemps")));
        Assert.Single(dialogs.Asked);
        CheckFrench();

        folder_.Restart("ja-JP");
        Language.Init();
        CheckFrench();
        Assert.Equal("https://example.org/fr.csv", Language.GetCustomLanguagePackLocation());

        Assert.True(Language.SetLanguagePack(Language.MORIV_JAPANESE, null, true));
        Assert.Equal(("はい", "ja-JP"), (Language.LT("はい"), Language.GetLanguageCode()));

        // What the pack leaves out is English: from the archive, and from the built-in tables.
        static void CheckFrench()
        {
            Assert.Equal(["Emplacement", "Oui", "Printemps", "Class <0>-<1>", "Summer"],
                Array.ConvertAll(["セーブスロット", "はい", "春", "<0>年<1>組", "夏"], Language.LT));
            Assert.Equal(["fr-FR", "fr"], Language.GetLanguagePackFolders()!);
        }
    }

    [Theory]
    [InlineData("@appli,17\n#1,Un", "The language packs for different applications.")]
    [InlineData("#1,Un", "The language packs for different applications.")]
    [InlineData("@appli,16\n#99999,Un", "Line 2: there is no text #99999.")]
    [InlineData("@appli,16\n#1,Un\nDeux", "Line 3: there is no comma.")]
    [InlineData("@appli,16\n#1,Un\n#2,\"=MID(#1,9,1)\"", "MID(#1,9,1): \"Un\" has no such part.")]
    public void AWrongPackSaysWhatIsWrongAndChangesNothing(string pack, string expected)
    {
        using var dialogs = new DialogScript(Dialog.BUTTON_OK);
        string[] before = State();
        Assert.False(Language.SetLanguagePack("https://example.org/fr.csv", Encoding.UTF8.GetBytes(pack), true));
        Assert.Equal(expected, ((DialogQuestion)Assert.Single(dialogs.Asked)).Message);
        Assert.Equal(before, State());

        static string[] State() => [Language.LT("はい"), Language.LT("セーブスロット"), Language.TranslateSoftLabel("決定")!,
            Language.GetLanguageCode(), Language.GetLanguagePackFile()!, Device.Preferences.GetString("_language_pack"),
            Storage.Exists(Storage.MEDIA_DATAFOLDER, "_custom_lang_pack.csv").ToString()];
    }

    /// <summary>The game goes on in English, and the next start chooses for the device again.</summary>
    [Fact]
    public void AKeptPackThatIsLostDoesNotStopTheStart()
    {
        using (new DialogScript(Dialog.BUTTON_NO))
            Assert.True(Set("#1,Un"));
        Storage.Delete(Storage.MEDIA_DATAFOLDER, "_custom_lang_pack.csv");
        folder_.Restart("ja-JP");
        Language.Init();
        Assert.Equal(("Yes", "en-US"), (Language.LT("はい"), Language.GetLanguageCode()));
        folder_.Restart("ja-JP");
        Language.Init();
        Assert.Equal(("はい", "ja-JP"), (Language.LT("はい"), Language.GetLanguageCode()));
    }

    /// <summary>What the game writes for translators is a pack itself: read back, it says the same as before.</summary>
    [Fact]
    public void TheTemplateForTranslatorsIsAPack()
    {
        Assert.True(Language.SetLanguagePack(Language.MORIV_ENGLISH, null, false));
        using var service = new Tests.service.ServiceStub(static _ => "OK\n");
        Language.MakeLangPackTemplate(false, 117, out string file, out string pack);
        Assert.Equal("Vaskelin.csv", file);
        Assert.StartsWith("""
            "@title","English"
            "@language","en-US"
            "@scale","auto"
            "@appli","16 - Do not change"
            "@version","1.17 - Do not change"
            "@author","Your Name"
            "#00001","
            """, pack);
        Assert.Contains("=MID(#", pack);

        string[] texts = ["セーブスロット", "はい", "春", "決定", "<0>年<1>組", "ｾｰﾌﾞﾃﾞｰﾀ<0>", "設定します", "円", "国語", "報告書"];
        string[] before = Array.ConvertAll(texts, Language.LT);
        using var dialogs = new DialogScript(Dialog.BUTTON_NO);
        Assert.True(Language.SetLanguagePack("mine", Encoding.UTF8.GetBytes(pack), true));
        Assert.Equal(before, Array.ConvertAll(texts, Language.LT));
    }

    private static bool Set(string lines) =>
        Language.SetLanguagePack("https://example.org/fr.csv", Encoding.UTF8.GetBytes(Header + lines), true);

    /// <summary>All records of a Japanese text.</summary>
    private static string Line(string japanese, string french)
    {
        string template = Encoding.UTF8.GetString(Storage.Read(Storage.MEDIA_RESOURCE, false, "language_pack_template_ja.txt")!);
        return string.Concat(template.Split('\n').Where(line => line.EndsWith("," + japanese))
            .Select(line => $"#{line.Split(',')[0]},{french}\r\n"));
    }
}
