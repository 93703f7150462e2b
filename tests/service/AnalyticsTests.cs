/*
 * Checks the page view tracker, whose queue lives as text in the device's preferences. Setup
 * starts the sending in the background, so the tests poll that text until it has the expected form
 * and only then look at the requests. The tracker is static: Begin makes it forget its state and
 * sets the address, before each test and again in Dispose, which then deletes the queue.
 */
using System.Threading;
using Engine;
using Tests.platform;
using Xunit;

namespace Tests.service;

/// <summary>Page views wait until they have arrived.</summary>
public sealed class AnalyticsTests : IDisposable
{
    /// <summary>
    /// Has to be the key under which the tracker keeps its queue, since the tests write and read it
    /// directly.
    /// </summary>
    private const string Key = "_AnalyticsTracker";

    private readonly GameFolder folder_ = new();

    public AnalyticsTests() => Begin("https://count.example/collect");

    public void Dispose()
    {
        Begin("");
        Device.Preferences.Delete(Key);
        folder_.Dispose();
    }

    [Fact]
    public void AFailureKeepsTheViewAndThoseBehindIt()
    {
        // After the leading 1 each line holds an address and the number of its failed tries.
        Device.Preferences.Set(Key,
            "1https://count.example/a\t0\t1\nhttps://count.example/b\t2\t1\nhttps://count.example/c\t0\t1");
        // View a arrives and leaves the queue, b fails and goes from 2 to 3, and c is not tried,
        // hence two requests.
        using var service = new ServiceStub(static url => url.Contains("/b") ? null : "");
        AnalyticsTracker.Setup();
        Assert.True(SpinWait.SpinUntil(() => Device.Preferences.GetString(Key).Contains("/b\t3"), 5000));
        Assert.Equal("1https://count.example/b\t3\t1\nhttps://count.example/c\t0\t1", Device.Preferences.GetString(Key));
        Assert.Equal(2, service.Requests.Count);
    }

    [Fact]
    public void AFirstRunTellsWhereItIs()
    {
        using var service = new ServiceStub(static _ => "");
        // Called before Setup, this view must leave no request; the only one to arrive is the one
        // for the first run.
        AnalyticsTracker.TrackPageView(true, "id", ["too early"]);
        AnalyticsTracker.Setup();
        // The leading 1 alone means that the queue is empty.
        Assert.True(SpinWait.SpinUntil(() => Device.Preferences.GetString(Key) == "1", 5000));
        string package = Settings.Current.Application.PackageName;
        Assert.Matches($"[?]&v=1&tid={Settings.Current.Statistics.Installs}&cid=[0-9a-f-]{{36}}&t=pageview&dl=.*&an=vemla1"
            + $"&dp=/{package}/noreferrer/..", Assert.Single(service.Requests).Url);
    }

    /// <summary>Views that nobody takes would pile up for ever.</summary>
    [Fact]
    public void WithoutAServerNothingIsCounted()
    {
        Begin("");
        AnalyticsTracker.Setup();
        AnalyticsTracker.TrackPageView(true, "id", ["page"]);
        Assert.False(Device.Preferences.Has(Key));
    }

    private static void Begin(string collectUrl)
    {
        AnalyticsTracker.Forget();
        AnalyticsTracker.CollectUrl = collectUrl;
    }
}
