/*
 * Runs the lineup from download to screen. Offer puts a list on the simulator, Pick plays a fresh
 * start that downloads and chooses, and Recommend shows the choice on screen. Files from one Pick
 * remain for the next, so the order of offers, faults and picks within a test matters. The news
 * test needs no service and drives its screen by keys, drags and taps.
 */
using System.Linq;
using form;
using moriv.vanta.system.lineup.ui;
using ServiceSimulator;
using surface;
using system.lineup;
using Xunit;

namespace Tests.service;

/// <summary>The lineup in the real game. Product 0 is the one that the packaged lists know.</summary>
public class LineupTests : FriendStage
{
    private const string Packaged = "モリブクラブ";

    /// <summary>
    /// Bytes that decode as an image, in contrast to the [1, 2, 3] that the banner test serves
    /// first.
    /// </summary>
    private static readonly byte[] Picture = Convert.FromBase64String(AdvertTests.Picture);

    [Fact]
    public void OnlyWhatCanBeReadIsKept()
    {
        Begin(Japanese);
        Assert.StartsWith(Packaged, Pick());
        Offer("0\tone@p@@0@0,5", "1");
        Assert.Equal("one", Pick());

        Offer("0\tdamaged", "2");
        Assert.Equal("one", Pick());
        Offer("0\tthree@p@@0@0,5", "3");
        // Silence is left out because FriendStage raises the request timeout to int.MaxValue, so a
        // reply that never comes would not be given up.
        Assert.All(Enum.GetValues<Trouble>().Except([Trouble.Silence]), trouble =>
        {
            Service.Spoil("lineup.php", trouble);
            // Pick() has to stand first in the tuple, since it makes the request that LastStamp
            // then reads. The stamp "1" shows that the damaged list did not replace the kept one's
            // stamp with its "2".
            Assert.Equal(("one", "1"), (Pick(), LastStamp));
        });

        // A kept list that has gone bad must not claim its stamp.
        Assert.Equal("three", Pick());
        // Ruins the kept list while the service fails too, which leaves just the packaged one to
        // choose from.
        LineupManager.PutPreferences("list.bin", [1, 2, 3]);
        Service.Spoil("lineup.php", Trouble.NotFound);
        Assert.StartsWith(Packaged, Pick());
        Assert.Equal(("three", null), (Pick(), LastStamp));
    }

    [Fact]
    public void AnApplicationIsShownEvenWhenTheDiskIsFull()
    {
        LoggedErrors.Expect("show counts could not be saved");
        Begin(Japanese);
        Pick();
        // Comes between the pick and the screen, so that choosing still works and it is the saving
        // of the show counts that fails. That is why Recommend, which does both at once, is not
        // used here.
        FillDisk();
        Show(new system.form.LineupForm());
        Assert.IsType<system.form.LineupForm>(Top);
    }

    [Fact]
    public void ABannerIsFetchedUntilARealOneHasCome()
    {
        Begin(Japanese);
        Offer("0\tnew@p@_new@1@0,1\n0\told@p@@0@0,10", "1");
        // The banner's file name is built from "gm", the product id 0 and the "_new" of the list.
        // These bytes are no image, so the entry is passed over and nothing is kept.
        Service.Lineup.Banners["gm0_new.png"] = [1, 2, 3];
        Assert.Equal("old", Pick());
        Assert.False(LineupManager.ExistPreferences("gm0_new.png"));

        // Never shown, and with priority: it outweighs the other a million times.
        Service.Lineup.Banners["gm0_new.png"] = Picture;
        Assert.Equal(("new", "new"), (Pick(), Pick()));
        // One fetch for the broken banner and one for the real one; the third pick used the kept
        // file.
        Assert.Equal(2, Service.RequestsFor("lineup.php").Count(request => request["mode"] == "img"));
        Assert.Equal([0, 1, 1], MyLineup.GetInstance().Write());

        Offer("0\tnew@p@_new@1@0,1\n0\told@p@@0@0,2000000000", "2");
        // Unlike Pick, this starts the existing instance again, and the stored counts must not
        // change through it.
        MyLineup.GetInstance().Start(3);
        Assert.Equal([0, 1, 1], MyLineup.GetInstance().Write());
    }

    [Theory]
    [InlineData(Japanese)]
    [InlineData(English)]
    public void TheRecommendationTakesInputOnceItIsRead(string language)
    {
        Begin(language);
        Recommend();
        // Too early: the commands are not there yet, so these keys must have no effect. The same
        // keys work after 40 more frames.
        Keys("Up Return");
        Assert.Null(View.GetComponentId(GameView.ID_DLGCMD));
        Frames(40);
        Screenshot("lineup");
        Keys("Up Return Up Return");
        Assert.StartsWith(Settings.Current.Services.StoreUrl + Settings.Current.Application.ClubPackageName,
            Assert.Single(Links));
        Assert.IsType<TitleForm>(Top);

        Recommend();
        Frames(45);
        TapArea(GameView.ID_DLGCMD, GameView.VALUE_SELECT);
        Screenshot("lineup-chosen");
        TapArea(GameView.ID_DLGCMD, GameView.VALUE_SELECT | 1);
        // Links keeps counting from the first round, so 2 means that this round opened one.
        Assert.Equal(2, Links.Count);
        Assert.IsType<TitleForm>(Top);
    }

    [Fact]
    public void AHarmfulEntryOpensNothingAndCanBeLeft()
    {
        Begin(Japanese);
        string[] texts =
            ["<co=zz>a", "<0><", "<po=x><size=-9>a</co></size>", "<size=99999999>a", "<pic=none><sp=q>", new('あ', 3000)];
        Assert.All(texts, text =>
        {
            // The first four characters differ in all six texts, which gives each list its own
            // stamp.
            Offer($"0\t{text}@file:///etc/passwd#http://@@0@0,5", text[..4]);
            Recommend();
            Frames(45);
            Keys("Up Return Up Return");
            Assert.IsType<TitleForm>(Top);
        });
        Assert.Empty(Links);
    }

    [Theory]
    [InlineData(Japanese)]
    [InlineData(English)]
    public void TheNewsScrollAndLeadToTheirPages(string language)
    {
        StartIn(language);
        // The unqualified LineupForm is the news screen; the recommendation is
        // system.form.LineupForm, spelled out wherever it is used.
        var news = new LineupForm();
        Show(news);
        Screenshot("news");
        Keys("Down Down Down");
        Assert.Equal((3, 1), Place());
        // Focus goes from 3 to 4 and then wraps to 0, taking the scroll position back with it.
        Keys("Down Down");
        Assert.Equal((0, 0), Place());

        // Drags in small steps at the right edge. Scrolling to 2 pulls the focus along from 0 to
        // 2, so that it does not stay above the visible part.
        Hold(222, 60);
        for (int y = 70; y <= 150; y += 10)
            Hold(222, y);
        Release();
        Assert.Equal((2, 2), Place());
        Tap(120, 140);
        Assert.Equal((3, 2), Place());
        Assert.StartsWith($"{Settings.Current.MakerService.InvitationUrl}?gm={Config.PID}", Assert.Single(Links));

        news.ChangeState(LineupForm.STATE_DIALOG);
        Screenshot("news-question");
        Tap(120, 80);
        Tap(120, 175);
        // One of the two taps answers the question and opens the second link; the list beneath
        // must keep its place meanwhile.
        Assert.Equal((2, (3, 2)), (Links.Count, Place()));
        Keys("Escape");
        Resize(480, 240);
        Tap(240, 60);
        Assert.Equal((2, 2), Place());
        TapBack();
        Assert.IsType<TitleForm>(Top);

        (int Focus, int Scroll) Place() => (View.Get(GameView.VALUE_SELECT), View.Get(GameView.VALUE_SCROLL));
    }

    /// <summary>
    /// Null when the request carried no stamp. Banner fetches go to the same script, so this is
    /// meaningful just for lists whose entries name no banner.
    /// </summary>
    private string? LastStamp => Service.RequestsFor("lineup.php")[^1].Find("time");

    private void Begin(string language)
    {
        StartIn(language);
        Client.Init(MorivBase.NETLEVEL_LOW);
    }

    private void Offer(string list, string stamp) => Service.Lineup.List = (LineupListTests.Block(list), stamp);

    /// <summary>The text of what a first start picks with the files that earlier ones have left.</summary>
    private static string Pick()
    {
        // Without this, GetInstance would hand back the manager that has already chosen, and the
        // files would not be read again.
        LineupManager.Forget();
        MyLineup.GetInstance().Start();
        return Assert.Single(MyLineup.GetInstance().GetShowableLineups()).GetExplain();
    }

    private static void Recommend()
    {
        Pick();
        Show(new system.form.LineupForm());
    }
}
