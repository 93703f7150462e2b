/*
 * Shows notices and the site link on the title and checks that a link opens only when the player
 * asks for it. The tests press keys, run frames and then look at the links gathered by the stage.
 */
using System.Linq;
using form;
using online;
using Tests.game.windows;
using Xunit;

namespace Tests.online;

/// <summary>What the publisher may put on the title, as the player meets it.</summary>
public sealed class TitleNewsTests : WindowStage
{
    private const string Page = "https://a.example/";

    private readonly OnlineEdition edition_ = new(OnlineMode.Off);

    public override void Dispose()
    {
        base.Dispose();
        edition_.Dispose();
    }

    [Fact]
    public void ANoticeOpensItsLinkOnlyOnPurpose()
    {
        StartIn(English);
        var notice = new NoticeInfo("News", "Read on.", Page, 0);
        NoticeBoard.Instance.Post([notice, notice]);
        Frames(10);
        Assert.Contains("Read on.", string.Concat(Texts()));

        // Return alone takes the choice that is marked at first, which must open nothing; Left
        // moves to the one that opens the link.
        Press("Return");
        Frames(10);
        Assert.Empty(Links);
        Press("Left");
        Press("Return");
        FramesUntil(() => Top is TitleForm && Links.Count > 0);
        Assert.StartsWith(Page, Assert.Single(Links));
    }

    [Fact]
    public void TheSiteKeyLeadsWhereTheOptionsSay()
    {
        StartIn(English);
        using var web = new HeldTransport();
        OnlineEdition.Tell("CheckGameHttpOptionsCall", "25|1");
        Frames(2);
        // The request is held until it is answered here, with the same gid and chid, 25 and 1,
        // that the call above named.
        web.Requests.Single(request => request.Url.Contains("getOption")).Answer(System.Text.Encoding.UTF8.GetBytes(
            $$"""{ "name": "Web", "gid": 25, "chid": 1, "success": "1", "weburl": "{{Page}}" }"""));
        Frames(3);
        Press("A");
        Frames(3);
        Assert.StartsWith(Page, Assert.Single(Links));
    }
}
