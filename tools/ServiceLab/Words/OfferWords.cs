/*
 * Brings up adverts, offers, news and messages without the services behind them. The words for
 * videos and coins pass through Offer, which puts an OfferService in the scene, waits for its
 * connection and only then lets the trouble begin. "advert" puts an AdvertDevice in front of the
 * device bridge, and "mail" hands its messages directly to PushClient, where "messages" can show
 * them.
 */
using System.Linq;
using form;
using message;
using online;
using ServiceLab.StandIns;
using system.form;
using system.lineup;
using system.tapjoy;
using Trouble = ServiceLab.StandIns.OfferService.Trouble;

namespace ServiceLab.Words;

/// <summary>What the maker and the advertisers have to tell the player.</summary>
internal static class OfferWords
{
    public static readonly Word[] All =
    [
        new("lineup",       "the application that a start recommends",      () => Lab.Work(Recommend)),
        new("news",         "the list of the maker's pages",                () => Lab.Show(new form.LineupForm())),
        new("movie",        "a video advert",                               () => Offer(Trouble.None, TapjoyForm.ShowMovieAd)),
        new("no-movie",     "the service has no video",
            () => Offer(Trouble.NoContent, TapjoyForm.ShowMovieAd)),
        new("silent-movie", "the service never answers",                    () => Offer(Trouble.Silence, TapjoyForm.ShowMovieAd)),
        new("offers",       "the offer wall, where coins are earned",       () => Offer(Trouble.None, TapjoyForm.ShowOfferwall)),
        new("tickets",      "the receipt for what was earned there",        () => Offer(Trouble.None, ShowReceipt)),
        new("advert",       "an advert that fills the screen",              ShowInterstitial),
        new("strip",        "the strip of banners, on and off",             SwitchStrip),
        new("mail",         "delivers seven messages",                      Deliver),
        new("messages",     "the messages that have come",                  () => Lab.Show(new MessageForm())),
    ];

    private static void Recommend()
    {
        // The lineup is started before it is asked whether there is anything to show, and an empty
        // one gives a dialog instead of the form.
        MyLineup.GetInstance().Start();
        Lab.Show(MyLineup.GetInstance().CheckShowableLineup()
            ? new system.form.LineupForm() : SubForm.MakeDialog("The lineup is empty."));
    }

    /// <summary>Opens a screen once the game is connected to the stand-in.</summary>
    private static void Offer(Trouble trouble, Action open)
    {
        var service = OfferService.Install();
        // Trouble left by an earlier word is cleared first. After "silent-movie", for instance,
        // the notice of the connection would stay in the queue and the wait below would not end.
        service.Fault = Trouble.None;
        Lab.Work(() =>
        {
            // The waiting is done by the worker, which asks the main thread every 10 ms. If the
            // main thread waited itself, it would hold up the updates that deliver the connection.
            while (!MainThread.Ask(() => service.IsConnected))
                JThread.Sleep(10);
            MainThread.Run(() =>
            {
                // The trouble and the screen come in one call on the main thread, so no update
                // falls between them and the screen's first request already meets the trouble.
                service.Fault = trouble;
                open();
            });
        });
    }

    private static void ShowReceipt()
    {
        // The dialog appears only when there was nothing to acquire.
        if (!TapjoyForm.AcquireBalance())
            Lab.Show(SubForm.MakeDialog($"The balance is {MyTapjoy.GetInstance().GetBalance()}. Try \"offers\" first."));
    }

    private static void ShowInterstitial()
    {
        // The check keeps a second use of the word from wrapping the AdvertDevice in another one.
        if (IDeviceBridge.Current is not AdvertDevice)
            IDeviceBridge.Current = new AdvertDevice(IDeviceBridge.Current);
        (bool before, GameDefines.ADMOBGOOLE_ENABLE) = (GameDefines.ADMOBGOOLE_ENABLE, true);
        AdMobPlugin.Init();
        // The flag is on only during Init. Putting it back leaves the strip of banners as
        // SwitchStrip last set it.
        GameDefines.ADMOBGOOLE_ENABLE = before;

        var advert = new InterstitialAd();
        advert.SetAdUnitId(Settings.Current.Adverts.InterstitialOther);
        advert.Load();
        // Show gets its own thread, so the game goes on while the advert spends its two seconds
        // loading.
        new JThread(advert.Show).Start();
    }

    /// <summary>
    /// Both flags take the opposite of ADMOB_ENABLE, so they agree afterwards even if they differed
    /// before.
    /// </summary>
    private static void SwitchStrip() => GameDefines.ADMOBGOOLE_ENABLE = GameDefines.ADMOB_ENABLE = !GameDefines.ADMOB_ENABLE;

    private static void Deliver()
    {
        string page = Settings.Current.Services.PortalUrl + "/news/";
        (string Japanese, string English, string Link)[] mail =
        [
            ("新しい学期が始まります", "A new term begins", page + 1),
            ("メンテナンスのお知らせ", "Maintenance on Sunday", page + 2),
            ("<co=ff0000>あやしいリンク<br>", "<co=ff0000>A doubtful link<br>", "file:///etc/passwd"),
            ("学校じまんコンテストの結果を発表します。たくさんのご応募をありがとう",
                "The winners of the contest for the finest school have been chosen", page + 4),
            ("夏休みの開校時間", "Opening hours in summer", page + 5),
            ("新しい施設のご紹介", "Meet the new facilities", page + 6),
            ("ようこそ", "Welcome!", page + 7),
        ];
        long now = DateTimeOffset.UtcNow.ToUnixTimeSeconds();
        // The place in the list serves as the age, in steps of 200,000 seconds, or about 2.3 days.
        // m0 is from now, and m6 is nearly 14 days old. m0 to m3 are unread and m4 to m6 read.
        PushClient.Store(mail.Select((one, age) => new PushMessage(
            $"m{age}", Language.Japanese ? one.Japanese : one.English, one.Link, "", now - age * 200_000, IsRead: age > 3)));
    }
}
