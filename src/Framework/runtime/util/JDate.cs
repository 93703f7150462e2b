using System.Runtime.CompilerServices;

namespace java.util;

/// <summary>An instant, changed in place.</summary>
public class JDate
{
    public static readonly DateTime UNIX_TIME = DateTime.UnixEpoch;

    private DateTime date_;

    /// <summary>The current instant.</summary>
    public JDate()
        : this(JSystem.CurrentTimeMillis())
    {
    }

    public JDate(long date) => SetTime(date);

    public JDate(DateTime date) => SetTime(date);

    /// <summary>Milliseconds since 1970 UTC, cut toward zero.</summary>
    public long GetTime() => (date_ - UNIX_TIME).Ticks / TimeSpan.TicksPerMillisecond;

    /// <summary>A count outside the years 1 to 9999 is a range error and changes nothing.</summary>
    public void SetTime(long time) => date_ = DateTimeOffset.FromUnixTimeMilliseconds(time).UtcDateTime;

    public void SetTime(DateTime date) => date_ = date.ToUniversalTime();

    public DateTime GetDateTime() => date_;

    public JDate Clone() => new(date_);

    /// <summary>Whole instants, although the phone's runtime compared the time of day alone: two days are never the same date.
    /// </summary>
    public override bool Equals(object? obj) => obj is JDate other && other.GetTime() == GetTime();

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);
}
