/*
 * Plays videos, the offer wall and the hand-over of tickets in a running game, against an
 * OfferService whose faults, coins and push key the tests set. Connect installs that service and
 * runs a few frames so that the game takes it up; before that there is no Tapjoy client and
 * requests for adverts lead nowhere. Frames lets the game work, Clock.Advance moves only the
 * clock, and Seconds mixes the two to reach time limits. Most tests finish by checking that the
 * title is on top again.
 */
using System.IO;
using Engine;
using Engine.Scenes;
using form;
using ServiceLab.StandIns;
using surface;
using system;
using system.form;
using system.tapjoy;
using system.tapjoy.ui;
using Tests.game.windows;
using Xunit;
using Trouble = ServiceLab.StandIns.OfferService.Trouble;

namespace Tests.service;

/// <summary>Videos, the offer wall and its tickets in the real game, with the stand-in for their service.</summary>
public class OfferTests : WindowStage
{
    /// <summary>
    /// What the game has credited to the player, as against service.Coins, which the service still
    /// holds.
    /// </summary>
    private static int Balance => MyTapjoy.GetInstance().GetBalance();

    [Fact]
    public void WithoutTheServiceThereIsNoAdvertAndNoPush()
    {
        StartIn(Japanese);
        TapjoyForm.ShowMovieAd();
        TapjoyForm.ShowOfferwall();
        Assert.False(TapjoyForm.AcquireBalance());
        Frames(3);
        Assert.IsType<TitleForm>(Top);
        Assert.Null(MorivBase.GetTapjoy());
        Assert.False(new MyNotify().IsPushEnable());

        OfferService service = Connect();
        Assert.Same(MyTapjoy.GetInstance(), MorivBase.GetTapjoy());
        // A key of nothing but a space counts as no key.
        service.PushKey = " ";
        Assert.False(new MyNotify().IsPushEnable());
        service.PushKey = "key";
        Assert.True(new MyNotify().IsPushEnable());
    }

    [Fact]
    public void AVideoHoldsTheGameForAsLongAsItRuns()
    {
        StartIn(Japanese);
        Connect(hasOfferwall: false).Coins = 9;
        TapjoyForm.ShowMovieAd();
        // The second request must not queue another video: one Return further down is enough to
        // get back to the title.
        TapjoyForm.ShowMovieAd();
        FramesUntil(static () => Top is AdvertForm);
        Assert.Equal(3, FormManager.GetInstance().GetFormsNum());
        // Two minutes are far more than the wait after which a silent service counts as failed,
        // yet the running video must not be cut off.
        Clock.Advance(120_000);
        Frames(AdvertForm.VideoFrames + 2);
        Keys("Return");
        Frames(6);
        Assert.IsType<TitleForm>(Top);
        Assert.Equal(0, Balance);
    }

    [Fact]
    [Trait("Category", "Long")]
    public void ATalkOfTheSecondYearEndsInAVideo()
    {
        School();
        Connect(hasOfferwall: false);
        (GameForm.TimeDay, GameForm.KaiwaAdMob) = (Today.WeeksOfYear, 1);
        // TimeDay was set to the length of one year, which, counted from 0, is the start of the
        // second.
        Open(static () => Speech.ByDeputyHead("こんにちは"));
        ReadTalk();
        FramesUntil(static () => Top is AdvertForm);
        Frames(AdvertForm.VideoFrames + 2);
        TapArea(GameView.ID_DLGCMD);
        FramesUntil(static () => Top is GameForm);
    }

    [Fact]
    public void AVideoThatDoesNotComeEndsInAMessage()
    {
        StartIn(Japanese);
        OfferService service = Connect();
        (Trouble Fault, bool Waits)[] cases =
            [(Trouble.Refusal, false), (Trouble.NoContent, false), (Trouble.BrokenVideo, true), (Trouble.Silence, true)];
        // Waits tells whether the form is still waiting after 26 steps, about 25 seconds. A
        // refusal or an empty answer ends it sooner; a broken video or silence ends only at a
        // limit that falls within the next 8 steps.
        Assert.All(cases, one =>
        {
            service.Fault = one.Fault;
            TapjoyForm.ShowMovieAd();
            Seconds(26);
            Assert.Equal(one.Waits, Top is TapjoyForm);
            Seconds(8);
            Frames(8);
            Assert.Contains("通信に失敗しました", string.Concat(Texts()));
            Keys("Return");

            // What comes after the message is not shown.
            service.Fault = Trouble.None;
            Frames(6);
            Assert.IsType<TitleForm>(Top);
        });
    }

    /// <summary>A service may show its video in a window of its own, so that the game's frames go on.</summary>
    [Fact]
    public void AVideoThatShowsIsNoFailureHoweverLongItIsAndCanBeLeft()
    {
        StartIn(Japanese);
        Connect().Fault = Trouble.EndlessVideo;
        TapjoyForm.ShowMovieAd();
        // This is past the limit that ends a silent request, but a video that has shown lifts it.
        Seconds(45);
        Assert.IsType<TapjoyForm>(Top);
        Keys("Escape");
        Frames(4);
        Assert.IsType<TitleForm>(Top);
    }

    [Fact]
    public void CoinsAreCountedOnce()
    {
        StartIn(Japanese);
        // The stored balance must be there before the service is connected, as the client starts
        // from it.
        Device.Preferences.Set(Tapjoy.PREFS_KEY, 5);
        OfferService service = Connect();
        (service.Coins, service.Fault) = (30, Trouble.NoSpending);
        // While the service cannot take the coins off its own account, the game credits nothing;
        // otherwise the same 30 would be counted again at the next call.
        Ask(1);
        Assert.Equal((5, 30), (Balance, service.Coins));
        service.Fault = Trouble.None;
        Ask(2);
        Assert.Equal((35, 0, 35), (Balance, service.Coins, Stored()));

        // A game that is ending hears nothing more.
        service.Coins = 7;
        service.AskForBalance();
        Scene.Find("Main")!.Send("OnQuitting");
        Frames(4);
        Assert.Equal((35, 7), (Balance, service.Coins));

        // Reads the file through a new Preferences, so the check covers what was written to disk
        // and not just the value in memory.
        static int Stored() => new Preferences(Path.Combine(Device.DataFolder, "preferences")).GetInt(Tapjoy.PREFS_KEY);

        static void Ask(int times)
        {
            // No frame runs between the calls, so the second is made before the first has been
            // dealt with; 5 + 30 must still give 35, not 65.
            for (int i = 0; i < times; i++)
                MorivBase.GetTapjoy()!.CallBalance();
            Frames(4);
        }
    }

    [Theory]
    [InlineData(Japanese, "ﾁｹｯﾄ 6枚")]
    [InlineData(English, "6")]
    public void WhatWasEarnedIsHandedOverAsTickets(string language, string tickets)
    {
        StartIn(language);
        OfferService service = Connect();
        TapjoyForm.ShowOfferwall();
        FramesUntil(static () => Top is AdvertForm);
        Frames(2);
        Keys("Return Return Escape");
        Frames(6);
        Assert.Equal((6, 0, 2), (Balance, service.OpenRequests, service.EarningsShown));

        Assert.True(TapjoyForm.AcquireBalance());
        Assert.False(TapjoyForm.AcquireBalance());
        Frames(3);
        Keys("Return");
        Assert.Contains(Texts(), text => text.Contains(tickets));
        Screenshot("tickets");
        // A coin that arrives while the tickets are on show is kept: of 6 + 1 only the 6 handed
        // over are gone.
        MyTapjoy.GetInstance().AddBalance(1);
        TapArea(GameView.ID_DLGCMD);
        Assert.IsType<TitleForm>(Top);
        Assert.Equal(1, Balance);
    }

    /// <summary>
    /// Moves the clock in steps of 950 ms with a frame after each, so that the game sees time pass
    /// gradually instead of in one leap.
    /// </summary>
    private void Seconds(int count)
    {
        for (int i = 0; i < count; i++)
        {
            Clock.Advance(950);
            Frames(1);
        }
    }

    private static OfferService Connect(bool hasOfferwall = true)
    {
        var service = OfferService.Install(hasOfferwall);
        Frames(3);
        return service;
    }
}
