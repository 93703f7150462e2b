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
        Assert.True(Set(Line("セーブスロット", "Emplacement") + Line("はい", "Oui") + Line("春", "Printemps")));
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

    [Fact]
    public void APackIsSharedOnlyWhereThereIsAServiceAndThePlayerAgrees()
    {
        Assert.True(Set("#1,Un"));
        Assert.Equal(0, Device.Preferences.GetInt(Language.PREF_CUSTOM_LANG_SEND));

        using var service = new Tests.service.ServiceStub(static _ => "OK\n");
        using var dialogs = new DialogScript(Dialog.BUTTON_YES);
        Assert.True(Language.SetLanguagePack("https://example.org/other.csv", Encoding.UTF8.GetBytes(Header), true));
        Assert.Single(dialogs.Asked);
        Assert.Equal(1, Device.Preferences.GetInt(Language.PREF_CUSTOM_LANG_SEND));
    }

    /// <summary>As spreadsheets of other countries write it: with semicolons, without those before an empty cell, and with
    /// blank lines.</summary>
    [Theory]
    [InlineData("@title;Un, deux\n@author;Anne\n@appli;16\n\n{0};\"Dites \"\"oui\"\";\tvite\"\n{1}\n;\n{2};Été\n;\n{3};#NAME?")]
    [InlineData("\"@title\"\t\"Un, deux\"\r@author\tAnne\r@appli\t16\r{0}\tDites \"oui\"; vite\r{1}\t\r{2}\tÉté\r\r{3}\t\"\"")]
    public void WhatASpreadsheetWritesIsRead(string pack)
    {
        string[] numbers = Array.ConvertAll(["はい", "春", "夏", "秋"], japanese => Line(japanese, "").Split(',')[0]);
        foreach (Encoding encoding in new[] { new UTF8Encoding(true), Encoding.Unicode })
        {
            byte[] data = [.. encoding.GetPreamble(), .. encoding.GetBytes(string.Format(pack, numbers))];
            Assert.True(Language.SetLanguagePack("/packs/fr.csv", data, true));
            Language.LanguagePackInfo info = Language.GetLanguagePackInfo(data);
            Assert.Equal(("Un, deux", "Anne"), (info.Title, info.Translator));
            Assert.Equal(["Dites \"oui\"; vite", "Spring", "Été", "Autumn"],
                Array.ConvertAll(["はい", "春", "夏", "秋"], Language.LT));
        }
    }

    public static TheoryData<string, string> BrokenPacks => new()
    {
        { "@appli,17\n#1,Un", "別のアプリの言語パックです。" },
        { "#1,Un", "言語パックではありません。「@appli」の行がありません。" },
        { "", "言語パックではありません。「@appli」の行がありません。" },
        { "<!DOCTYPE html>\n<title>Fran\u00E7ais, Deutsch</title>", "ウェブページです。言語パックのファイルのアドレスを入力してください。" },
        { "@appli,16\n#99999,Un", "2行目: 99999番のテキストはありません。" },
        { "@appli,16\n#-1,Un", "2行目: -1番のテキストはありません。" },
        { "@appli,16\n#1,Un\nDeux\n#3,Trois", "3行目: コンマがありません。" },
        { "@appli,16\n#1,\"Un\nDeux, trois\"", "2行目: 引用符が閉じていません。セルの中で改行はできません。" },
        { "@appli,16\n#1,Un\n#2,\"=MID(#1,9,1)\"", "2番の数式を計算できません。" },
        { "@appli,16\n#1,Un\n#2,\"=MID(#1,x)\"", "2番の数式を計算できません。" },
        { "@appli,16\n#1," + new string('x', 2001), "2行目: 文章が長すぎます。" },
        { $"@appli,16\n#1,{new string('x', 1000)}\n#2,={string.Concat(Enumerable.Repeat("MID(#1,1)", 200))}",
            "2番の数式を計算できません。" },
        { "@appli,16\n#1,\u00C9t\u00E9", "UTF-8のテキストではありません。表計算ソフトで「CSV UTF-8」として保存し直してください。" },
        { "PK\u0003\u0004\0\0", "UTF-8のテキストではありません。表計算ソフトで「CSV UTF-8」として保存し直してください。" },
    };

    /// <summary>In an encoding of Western Europe, which is that of the others too.</summary>
    [Theory]
    [MemberData(nameof(BrokenPacks))]
    public void ABrokenPackSaysWhatIsWrongAndChangesNothing(string pack, string expected)
    {
        using var dialogs = new DialogScript(Dialog.BUTTON_OK);
        string[] before = State();
        Assert.False(Language.SetLanguagePack("https://example.org/fr.csv", Encoding.Latin1.GetBytes(pack), true));
        Assert.Equal(expected, ((DialogQuestion)Assert.Single(dialogs.Asked)).Message);
        Assert.Equal(before, State());

        static string[] State() => [.. Array.ConvertAll(Texts(), Say),
            Language.GetLanguageCode(), Language.GetLanguagePackFile()!, Device.Preferences.GetString("_language_pack"),
            Storage.Exists(Storage.MEDIA_DATAFOLDER, "_custom_lang_pack.csv").ToString()];
    }

    /// <summary>An update may leave a kept pack without its texts. The player hears of it in a language that works.</summary>
    [Fact]
    public void AKeptPackThatNoLongerFitsIsReportedAtTheStart()
    {
        Assert.True(Set("#1,Un"));
        Storage.Write(Storage.MEDIA_DATAFOLDER, true, Language.CUSTOM_LANG_FILE, "@appli,17"u8.ToArray());
        folder_.Restart("ja-JP");
        using var dialogs = new DialogScript(Dialog.BUTTON_OK);
        Language.Init();
        Assert.Equal("This language pack is for another application.", ((DialogQuestion)Assert.Single(dialogs.Asked)).Message);
        Assert.Equal("Yes", Language.LT("はい"));
    }

    [Theory]
    [InlineData("85%", 85)]
    [InlineData("0", 100)]
    [InlineData("many", 100)]
    [InlineData("5", 50)]
    [InlineData("2000000000", 150)]
    public void APackScalesTextsWithinReason(string scale, int expected)
    {
        Assert.True(Set($"@scale,{scale}\n#1,Un"));
        Assert.Equal(expected, Font.RequestedScale);
    }

    /// <summary>The game goes on in English, and the next start chooses for the device again.</summary>
    [Fact]
    public void AKeptPackThatIsLostDoesNotStopTheStart()
    {
        Assert.True(Set("#1,Un"));
        Storage.Delete(Storage.MEDIA_DATAFOLDER, "_custom_lang_pack.csv");
        folder_.Restart("ja-JP");
        Language.Init();
        Assert.Equal(("Yes", "en-US"), (Language.LT("はい"), Language.GetLanguageCode()));
        folder_.Restart("ja-JP");
        Language.Init();
        Assert.Equal(("はい", "ja-JP"), (Language.LT("はい"), Language.GetLanguageCode()));
    }

    /// <summary>What the game writes for translators is a pack itself: read back, every text is as before.</summary>
    [Theory]
    [InlineData(false, Language.MORIV_ENGLISH, "\"@title\",\"English\"\n\"@language\",\"en-US\"")]
    [InlineData(true, Language.MORIV_JAPANESE, "\"@title\",\"日本語\"\n\"@language\",\"ja-JP\"")]
    public void AnUntouchedTemplateChangesNoText(bool isJapanese, string language, string header)
    {
        Assert.True(Language.SetLanguagePack(language, null, true));
        Language.MakeLangPackTemplate(isJapanese, 117, out _, out string pack);
        Assert.StartsWith($"""
            {header}
            "@scale","auto"
            "@appli","16 - Do not change"
            "@version","1.17 - Do not change"
            "@author","Your Name"
            "#00001","
            """, pack);
        Assert.Contains("=MID(#", pack);

        string[] texts = Texts();
        string[] before = Array.ConvertAll(texts, Say);
        Assert.True(Language.SetLanguagePack("/packs/mine.csv", Encoding.UTF8.GetBytes(pack), true));
        // Only the codes of colours may be written otherwise.
        Assert.Equal(before, Array.ConvertAll(texts, Say), StringComparer.OrdinalIgnoreCase);
        Assert.Equal(100, Font.RequestedScale);
    }

    /// <summary>As a text and as a caption.</summary>
    private static string Say(string japanese) => $"{Language.LT(japanese)}\t{Language.TranslateSoftLabel(japanese)}";

    /// <summary>Every Japanese text that packs translate.</summary>
    private static string[] Texts() =>
        Array.ConvertAll(Template().TrimEnd('\n').Split('\n'), static line => line.Split(',', 4)[3].Replace("\\n", "\n"));

    private static string Template() =>
        Encoding.UTF8.GetString(Storage.Read(Storage.MEDIA_RESOURCE, false, "language_pack_template_ja.txt")!);

    private static bool Set(string lines) =>
        Language.SetLanguagePack("https://example.org/fr.csv", Encoding.UTF8.GetBytes(Header + lines), true);

    /// <summary>All records of a Japanese text.</summary>
    private static string Line(string japanese, string french)
    {
        return string.Concat(Template().Split('\n').Where(line => line.EndsWith("," + japanese))
            .Select(line => $"#{line.Split(',')[0]},{french}\r\n"));
    }
}
