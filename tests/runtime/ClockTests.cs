/*
 * Checks the game's clock and thread wrappers on a device clock that moves only when a test sets
 * it. The constructor puts that clock into the static Host.Clock; Dispose ends the server time and
 * puts a system clock back.
 */
using System.Threading;
using Engine;
using Xunit;

namespace Tests.runtime;

/// <summary>Clocks and threads, on a device clock that the test turns.</summary>
public sealed class ClockTests : IDisposable
{
    private readonly TurnedClock device_ = new();
    private readonly bool editor_ = Config.VANTA_EDITOR;

    public ClockTests()
    {
        Host.Clock = device_;
        Config.VANTA_EDITOR = true;
    }

    public void Dispose()
    {
        ClockTime.Destroy();
        Config.VANTA_EDITOR = editor_;
        Host.Clock = new SystemClock();
    }

    [Fact]
    public void TheServersTimeGoesOnThroughJumpsOfTheDeviceClock()
    {
        ClockTime.SetTime(5_000_000);
        device_.Now += 500;
        Assert.Equal(5_000_500, ClockTime.GetTime());

        device_.Now -= 3_600_000;
        Assert.Equal(5_000_500, ClockTime.GetTime());

        device_.Now += 3_600_000;
        // An hour's leap forward counts as just 1,000 ms, and the leap back before it counted as
        // nothing.
        Assert.Equal(5_001_500, ClockTime.GetTime());

        ClockTime.Destroy();
        Assert.Equal(device_.Now, ClockTime.GetTime());
    }

    [Fact]
    public void AThreadIsItselfWhateverStandsForIt()
    {
        JThread? inside = null;
        var thread = new JThread(() => inside = JThread.CurrentThread());
        thread.Start();
        // The new thread sets the variable in its own time; if it takes over five seconds, inside
        // stays null and the next assertion fails.
        SpinWait.SpinUntil(() => inside is not null, 5000);

        Assert.True(thread == inside);
        Assert.False(thread == JThread.CurrentThread());
        Assert.False(JThread.IsCurrentThread(thread));
        Assert.Same(JThread.CurrentThread(), JThread.CurrentThread());
        Assert.True(new JThread() == new JThread());
        Assert.False(thread == null);
    }

    /// <summary>
    /// The platform's own Sleep takes -1 as waiting for ever.
    /// </summary>
    [Fact]
    public void SleepTakesNoNegativeTime() => Assert.Throws<ArgumentOutOfRangeException>(() => JThread.Sleep(-1));

    /// <summary>
    /// Reads and writes go through Interlocked because other threads may ask for the time. Adding
    /// to Now is a read and then a write, so only one thread should change it. Sleep pauses briefly
    /// and does not advance Now.
    /// </summary>
    private sealed class TurnedClock : IClock
    {
        private long now_ = 1_000_000;

        public long Now
        {
            get => Interlocked.Read(ref now_);
            set => Interlocked.Exchange(ref now_, value);
        }

        public void Sleep(int milliseconds, WaitHandle? wake = null) => Thread.Sleep(1);
    }
}
