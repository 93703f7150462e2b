using Xunit;

namespace Tests.l10n;

public sealed class CurrentLanguageTests
{
    [Theory]
    [InlineData("ja", "JP", Language.JAPANESE)]
    [InlineData("ja", "", Language.JAPANESE)]
    [InlineData("ja", "US", Language.ENGLISH)]
    [InlineData("de", "DE", Language.ENGLISH)]
    public void TheLanguageFollowsTheLocale(string language, string country, int expected) =>
        Assert.Equal(expected, Language.Get(new JLocale(language, country)));

    [Theory]
    [InlineData("EN-US", "English")]
    [InlineData("en-GB", null)]
    [InlineData("ja-JP", "日本語")]
    [InlineData("zh-SG", "中文(简体)")]
    [InlineData("zh", "中文(繁體)")]
    [InlineData("ko-KR", "한국어")]
    [InlineData("fr", null)]
    public void SomeLanguagesHaveATitle(string code, string? title) => Assert.Equal(title, Language.GetTitle(code));
}
