/*
 * Checks how Language finds the English for a Japanese text: among its built-in texts, among rows
 * installed as a table, and after placeholders are filled. The language switch, the table and the
 * list of missing texts are static state of Language, so the tests share them. xunit builds a new
 * instance for each case, which gives it a new en-US folder that Dispose removes.
 */
using Xunit;

namespace Tests.l10n;

public sealed class LookupTests : IDisposable
{
    private readonly LanguageFolder folder_ = new("en-US");

    public void Dispose() => folder_.Dispose();

    /// <summary>
    /// Tabs part a text into fields that are looked up singly and trimmed. A known text may have an
    /// empty translation, which is returned as it is. A trailing backspace is removed and keeps the
    /// text Japanese. An unknown text still gets its backslash turned into a yen sign.
    /// </summary>
    [Theory]
    [InlineData("はい\tいいえ", "Yes\tNo")]
    [InlineData(" はい \t いいえ", "Yes\tNo")]
    [InlineData("アイテムが無事に\n届きました", "Your reward is here!")]
    [InlineData("アイテムが無事に\r\n届きました", "Your reward is here!")]
    [InlineData("<co=0,128,255><0></co>さんが<br>ﾌﾚﾝﾄﾞになりました!", "You've added<br><co=0,128,255><0></co>!")]
    [InlineData("<co=0080FF><0></co>さんが<br>ﾌﾚﾝﾄﾞになりました!", "You've added<br><co=0,128,255><0></co>!")]
    [InlineData("<po=c>はい", "<po=c>Yes")]
    [InlineData("はい</si></co>", "Yes</si></co>")]
    [InlineData("決定", "OK")]
    [InlineData("報告書", "Report")]
    [InlineData("設定します", "")]
    [InlineData("円", "¥")]
    [InlineData("\\100 = $1というレートです", "Note that ￥100 = ＄1.")]
    [InlineData("システムの都合上 / | < > \\ は使えません", "Do not use: / | < > ¥")]
    [InlineData("ﾆｯｸﾈｰﾑ ", "nickname")]
    [InlineData("はい\b", "はい")]
    [InlineData("C:\\はい", "C:¥はい")]
    public void BuiltInTextsSpeakEnglish(string text, string expected) =>
        Assert.Equal(expected, Language.TranslateText(text, true));

    [Fact]
    public void CaptionsHaveTheirOwnWords()
    {
        // The same word is "OK" as a text but "Confirm" as a soft label.
        Assert.Equal("Confirm", Language.TranslateSoftLabel("決定"));
        Assert.Equal("はい\tいいえ", Language.TranslateText("はい\tいいえ", false));
        Language.TranslateEnable = false;
        try
        {
            // Switching translation off stops the lookup but not the change from backslash to yen
            // sign.
            Assert.Equal(("決定", "¥はい"), (Language.TranslateSoftLabel("決定"), Language.TranslateText("\\はい", true)));
        }
        finally
        {
            // The flag is static, so a failed assertion must not leave it off for later tests.
            Language.TranslateEnable = true;
        }
    }

    /// <summary>
    /// Both wave dashes match, and so do decimal and hexadecimal colours. A differing position tag
    /// still matches and the caller's is kept, with the row's open colour closed.
    /// </summary>
    [Theory]
    [InlineData("春～秋", "Spring to autumn")]
    [InlineData("春〜秋", "Spring to autumn")]
    [InlineData("赤い<co=255,0,0>花</co>", "red <co=ff0000>flower")]
    [InlineData("赤い<co=FF0000>花</co>", "red <co=ff0000>flower</co>")]
    [InlineData("<po=r>右", "<po=r><co=1,2,3>right</co>")]
    [InlineData("はい", "First")]
    public void InstalledRowsAreFoundHoweverTheTextIsWritten(string text, string expected)
    {
        // Of two rows with the same source the first wins, and it also goes before the built-in
        // "Yes".
        Language.SetTextTable([["春～秋", "Spring to autumn"], ["赤い<co=FF0000>花", "red <co=ff0000>flower"],
            ["<po=c>右", "<po=c><co=1,2,3>right"], ["はい", "First"], ["はい", "Second"]]);
        Assert.Equal(expected, Language.TranslateText(text, true));
    }

    [Fact]
    public void ARowWithoutTranslationLeavesNoTable()
    {
        Assert.ThrowsAny<Exception>(() => Language.SetTextTable([["春", "Springtime"], ["夏"]]));
        // "Spring" is the built-in word, so even the valid first row was not installed.
        Assert.Equal("Spring", Language.TranslateText("春", true));
    }

    /// <summary>What is missing is listed once, in the fields and with the escapes of the text tables.</summary>
    [Fact]
    public void UntranslatedTextsAreListedForTranslators()
    {
        global::Engine.Device.Preferences.Set("LIST_UNTRANSLATED", 1);
        Language.Init();
        // Known fields, repeats, text without Japanese and text marked with a backspace stay off
        // the list.
        foreach (string text in new[] { "はい\t謎", "謎の\n城", "謎", "Done", "太郎\b" })
            Language.LT(text);
        Language.TranslateSoftLabel("呪文");
        string list = System.IO.Path.Combine(global::Engine.Device.DataFolder, "untranslated.txt");
        Assert.Equal(["謎", "謎の\\n城", "呪文"], System.IO.File.ReadAllLines(list));
    }

    /// <summary>
    /// The argument is translated before it replaces its placeholder, hence "Yes".
    /// </summary>
    [Fact]
    public void PlaceholdersTakeTranslatedFields() => Assert.Equal("Building Yes...", Language.LT("<0>を建築中です", "はい"));
}
