/*
 * Checks event subscriptions, countdowns and repeating events by letting their handlers write to
 * calls_ and comparing the joined text. Time moves only as the tests step frames or advance the
 * clock, so each expected text follows from frame count times frame length.
 */
using Engine.Scenes;
using online;
using Xunit;

namespace Tests.online;

public sealed class EventAndTimerTests : ShellTest
{
    private readonly List<string> calls_ = [];

    private string Calls => string.Join(' ', calls_);

    [Fact]
    public void AnEventReachesThoseWhoWereListedWhenItBeganAndStillAre()
    {
        ISubscriber a = EventManager.Subscribe("k"), b = Subscribe("b");
        EventManager.Subscribe("k");
        // In the first round b is still listed but already unsubscribed, so it is skipped; "new"
        // joins too late and is first called in the second round. The subscriber without a handler
        // must do no harm.
        a.Handler = _ =>
        {
            calls_.Add("a");
            b.Unsubscribe();
            Subscribe("new");
        };
        Subscribe("c");
        EventManager.Notify("k");
        Assert.Equal("a c", Calls);
        EventManager.Notify("k");
        Assert.Equal("a c a c new", Calls);

        calls_.Clear();
        a.Handler = _ => throw new FormatException();
        Assert.Throws<FormatException>(() => EventManager.Notify("k"));
        // Notifying must still work after a handler has thrown, and clearing the list in mid-round
        // stops the rest.
        a.Handler = _ => EventManager.UnsubscribeAll();
        EventManager.Notify("k");
        Assert.Equal("", Calls);
    }

    /// <summary>
    /// Row two ends after 59 * 50 = 2950 ms, just short of the third tick, so "end" is missing.
    /// Without an end callback the ticks go on at 0. A 2500 ms frame still gives one tick of 1000.
    /// </summary>
    [Theory]
    [InlineData(3000, 50, 80, true, "2000 1000 0 end")]
    [InlineData(2500, 50, 59, true, "1500 500")]
    [InlineData(1500, 1000, 4, false, "500 0 0 0")]
    [InlineData(9000, 2500, 2, true, "8000 7000")]
    public void ACountdownTicksOnceASecond(int milliseconds, int frameLength, int frames, bool ends, string expected)
    {
        Begin("a", milliseconds, ends);
        Frames(frames, frameLength);
        Assert.Equal(expected, Calls);
    }

    [Fact]
    public void TheTimeAwayCountsOnceAlsoForACountdownThatWasBegunAgain()
    {
        CDTiming timing = Begin("a", 1000, true);
        timing.BeginCDTiming(30_000, left => calls_.Add($"{left}"), _ => calls_.Add("end"));
        Scene.Focus(false);
        Clock.Advance(3000);
        Scene.Focus(true);
        Frames(10, 50);
        // 30000 less the 3000 away is 27000; counting the absence twice would go lower. The 500 ms
        // of frames are too short for another tick.
        Assert.Equal("30000 29000 28000 27000", Calls);
    }

    [Fact]
    public void ACountdownReplacesOneOfItsName()
    {
        Begin("Daily", 5000, true);
        Begin("dAILY", 9000, true);
        Frames(1, 1000);
        // Names match regardless of case; had the first countdown survived, 4000 would appear too.
        Assert.Equal("8000", Calls);
    }

    /// <summary>
    /// Frames last 500 ms, so a wait of 1 takes two. A rest of 0 still costs one frame, hence steps
    /// of three; a rest of 1.5 takes three, hence steps of five.
    /// </summary>
    [Theory]
    [InlineData(RepeateEventManager.EventArgsType.TimesRepeat, 0, "2 5")]
    [InlineData(RepeateEventManager.EventArgsType.AwaysRepeat, 0, "2 5 8 11")]
    [InlineData(RepeateEventManager.EventArgsType.AwaysRepeat, 1.5f, "2 7 12")]
    public void EventsFireAfterEachWaitAndRestBetween(RepeateEventManager.EventArgsType type, float rest, string frames)
    {
        var manager = new RepeateEventManager();
        int frame = 0;
        Assert.Equal(1, manager.Add(42, 1, type, 2, rest, _ => calls_.Add($"{frame}"), ""));
        manager.Remove(manager.Add(0.5f, calls_.Add, "removed"));
        while (++frame <= 12)
        {
            Frames(1, 500);
            manager.DoUpdate();
        }

        Assert.Equal(frames, Calls);
    }

    private ISubscriber Subscribe(string name)
    {
        ISubscriber subscriber = EventManager.Subscribe("k");
        subscriber.Handler = _ => calls_.Add(name);
        return subscriber;
    }

    private CDTiming Begin(string name, long milliseconds, bool ends)
    {
        var timing = new CDTiming(name);
        timing.BeginCDTiming(milliseconds, left => calls_.Add($"{left}"), ends ? _ => calls_.Add("end") : null);
        Globals.Instance.MGameDataManager.AddCDTiming(timing);
        return timing;
    }
}
