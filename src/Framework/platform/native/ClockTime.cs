using System.Threading;

namespace moriv.vanta.util;

/// <summary>The clock for times that go to the maker's server: the device's own until <see cref="SetTime"/> brings the server's,
/// then that time carried on. Jumps of the device clock hardly move it.</summary>
public static class ClockTime
{
    private const int DefaultPrecision = 10;

    /// <summary>Seconds between two attempts to ask the server; the last one repeats.</summary>
    private static readonly int[] RetrySeconds = [5, 15, 30, 60];

    private static volatile bool isSetTime_;
    private static volatile ClockTimeCounter? counter_;
    private static volatile JThread? thServer_;
    private static volatile bool serverTimeUpdating_;

    /// <summary>Starts or resets the carried clock.</summary>
    /// <param name="time">Milliseconds since 1970 UTC.</param>
    /// <param name="precision">Milliseconds between two steps of the clock.</param>
    public static void SetTime(long time, int precision = DefaultPrecision)
    {
        if (!MorivPlugin.SetClockTime(time, precision))
            (counter_ ??= new ClockTimeCounter()).SetTime(time, precision);
        isSetTime_ = true;
    }

    public static long GetTime()
    {
        if (!isSetTime_)
            return JSystem.CurrentTimeMillis();
        return counter_?.GetTime() ?? MorivPlugin.GetClockTime();
    }

    /// <summary>Asks the server again in the background, when the carried clock may have fallen behind. Called on the main
    /// thread.</summary>
    public static void UpdateServerTime()
    {
        if (thServer_ is not null || !isSetTime_ || counter_ is null)
            return;
        thServer_ = new JThread(_updateServerTime);
        thServer_.Start();
    }

    /// <summary>Stops carrying the clock.</summary>
    public static void Destroy()
    {
        counter_?.Stop();
        counter_ = null;
    }

    private static void _updateServerTime()
    {
        try
        {
            var client = MorivBase.GetInstance();
            serverTimeUpdating_ = true;
            for (int attempt = 0; serverTimeUpdating_; attempt++)
            {
                using (client.ReadyConnection())
                    serverTimeUpdating_ = !AskServer(client);
                if (serverTimeUpdating_)
                    JThread.Sleep(RetrySeconds[Math.Min(attempt, RetrySeconds.Length - 1)] * 1000);
            }
        }
        catch (Exception e)
        {
            // No connection can be opened: the next resume tries again.
            Log.Info("time.php", e);
        }
        finally
        {
            thServer_ = null;
            serverTimeUpdating_ = false;
        }
    }

    /// <summary>True when there is nothing more to ask: the time came, or the server has no time script.</summary>
    private static bool AskServer(MorivBase client)
    {
        try
        {
            client.ConnectTime();
            return true;
        }
        catch (Exception e)
        {
            if (!e.Message.Contains("404"))
                return false;
            Log.Println("time.php : " + e.Message);
            return true;
        }
    }

    /// <summary>Carries a time on by small steps of the device clock. A step back counts nothing and a long one a second, so that
    /// turning the device clock moves the carried time by a second at most.</summary>
    private sealed class ClockTimeCounter
    {
        private const int LongestStep = 1000;

        private readonly Lock access_ = new();
        private long now_;
        private long lastUpdateTime_;
        private int precision_;
        private volatile bool stop_;
        private JThread? th_;

        public void SetTime(long time, int precision)
        {
            lock (access_)
            {
                now_ = time;
                lastUpdateTime_ = JSystem.CurrentTimeMillis();
                precision_ = precision;
                if (th_ is not null)
                    return;
                th_ = new JThread(Run);
                th_.Start();
            }
        }

        public long GetTime()
        {
            lock (access_)
            {
                Advance();
                return now_;
            }
        }

        public void Stop() => stop_ = true;

        private void Run()
        {
            while (!stop_)
            {
                lock (access_)
                    Advance();
                JThread.Sleep(precision_);
            }
        }

        private void Advance()
        {
            long device = JSystem.CurrentTimeMillis();
            now_ += Math.Clamp(device - lastUpdateTime_, 0, LongestStep);
            lastUpdateTime_ = device;
        }
    }
}
