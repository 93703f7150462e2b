using Tests.platform;
using Xunit;

namespace Tests.service;

public sealed class TemplatePageTests : FriendStage
{
    /// <summary>With the service on, the template goes there, and the player writes on its page.</summary>
    [Fact]
    public void ATranslatorIsSentToThePageOfTheTemplate()
    {
        StartIn(English);
        Client.Init(MorivBase.NETLEVEL_LOW);
        using var player = new DialogScript((object)new[] { "-2", "en" });
        Show(new LanguageForm());
        Await(() => Links.Count > 0);
        Assert.Contains("langpack.php?file=Vaskelin.csv", Assert.Single(Links));
        Assert.Null(OwnPacks.FindNewest());
    }
}
