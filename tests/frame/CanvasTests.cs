using Xunit;

namespace Tests.frame;

public class CanvasTests
{
    [Theory]
    [InlineData("https://example.org/a", "https://example.org/a")]
    [InlineData("market://details?id=org.example.game", "https://store.brantwell.example/apps?id=org.example.game")]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("/usr/bin/true", null)]
    [InlineData("mailto:a@example.org", null)]
    public void OnlyWebPagesAreOpened(string url, string? page) => Assert.Equal(page, Canvas.ToWebPage(url));

    [Theory]
    [InlineData("https://example.org/a", "https://example.org/a?_lh=ja-JP")]
    [InlineData("https://example.org/a?b=1#c#d", "https://example.org/a?b=1#c&_lh=ja-JP#d")]
    public void PagesAreToldTheLanguage(string url, string page) => Assert.Equal(page, Canvas.AddLanguage(url, "ja-JP"));

    [Theory]
    [InlineData("plain", true, "plain")]
    [InlineData("@ja one @en two", true, "one")]
    [InlineData("@ja one @en two", false, "two")]
    [InlineData("@ja one", false, "")]
    public void UnitIdsGoByLanguage(string setting, bool japanese, string id) =>
        Assert.Equal(id, Canvas.GetUnitId(setting, japanese));
}
