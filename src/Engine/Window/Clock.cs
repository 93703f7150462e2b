using System.Diagnostics;
using System.Threading;

namespace Engine;

/// <summary>Where the program takes the time from, and how it waits. Replaceable, so that a school year can run in seconds.
/// </summary>
public interface IClock
{
    /// <summary>Milliseconds since 1970-01-01 UTC. Never runs backwards, so that waits end.</summary>
    long Now { get; }

    /// <summary>Waits this long on the calling thread, or until <paramref name="wake"/> is set. May be called from any thread.
    /// </summary>
    void Sleep(int milliseconds, WaitHandle? wake = null);
}

/// <summary>The machine's own time. The main thread waits exactly to a fraction of a millisecond: the last stretch is spun, not
/// slept. Workers have no frame to meet and only sleep.</summary>
public sealed class SystemClock : IClock
{
    private readonly Thread main_ = Thread.CurrentThread;

    /// <summary>The system's timer may overshoot by this much.</summary>
    private const double Slack = 1.2;

    private readonly Lock reading_ = new();
    private readonly long started_ = Stopwatch.GetTimestamp();

    /// <summary>How far the system's time is ahead of the program's running time; grows when the clock is put forward, or went on
    /// while the machine slept.</summary>
    private long ahead_ = long.MinValue;

    public long Now
    {
        get
        {
            lock (reading_)
            {
                long running = (long)Stopwatch.GetElapsedTime(started_).TotalMilliseconds;
                ahead_ = Math.Max(ahead_, DateTimeOffset.UtcNow.ToUnixTimeMilliseconds() - running);
                return running + ahead_;
            }
        }
    }

    public void Sleep(int milliseconds, WaitHandle? wake = null)
    {
        bool exact = Thread.CurrentThread == main_;
        long start = Stopwatch.GetTimestamp();
        int coarse = !exact ? milliseconds : milliseconds > 2 * Slack ? (int)(milliseconds - Slack) : 0;
        if (wake is null)
            Thread.Sleep(coarse);
        else if (wake.WaitOne(coarse))
            return;
        while (exact && Stopwatch.GetElapsedTime(start).TotalMilliseconds < milliseconds)
            Thread.SpinWait(40);
    }
}

/// <summary>A clock that only moves when the main thread waits or somebody turns it. Workers that wait are released when the time
/// has come, or when the main thread has stood still for a while, so that a main thread that waits for a worker never hangs.
/// </summary>
public sealed class HandClock(long start = 1_700_000_000_000) : IClock
{
    private const int StandstillMilliseconds = 200;

    private readonly Thread main_ = Thread.CurrentThread;
    private long now_ = start;

    public long Now => Interlocked.Read(ref now_);

    /// <summary>Turns the clock on.</summary>
    public void Advance(int milliseconds) => Interlocked.Add(ref now_, Math.Max(0, milliseconds));

    public void Sleep(int milliseconds, WaitHandle? wake = null)
    {
        if (wake?.WaitOne(0) == true)
            return;
        if (Thread.CurrentThread == main_)
        {
            Advance(milliseconds);
            Thread.Yield();
            return;
        }

        long until = Now + milliseconds;
        long seen = Now;
        long still = Stopwatch.GetTimestamp();
        while (Now < until)
        {
            Thread.Sleep(1);
            if (Now != seen)
            {
                seen = Now;
                still = Stopwatch.GetTimestamp();
            }
            else if (Stopwatch.GetElapsedTime(still).TotalMilliseconds > StandstillMilliseconds)
            {
                return;
            }
        }
    }
}
