using System.Runtime.CompilerServices;

namespace java.util;

/// <summary>An instant read and changed through numbered fields, in a zone without daylight saving.</summary>
public class JCalendar
{
    public const int YEAR = 1;
    public const int MONTH = 2;
    public const int DATE = 5;
    public const int DAY_OF_MONTH = 5;
    public const int DAY_OF_YEAR = 6;
    public const int DAY_OF_WEEK = 7;
    public const int AM_PM = 9;
    public const int HOUR = 10;
    public const int HOUR_OF_DAY = 11;
    public const int MINUTE = 12;
    public const int SECOND = 13;
    public const int MILLISECOND = 14;

    public const int SUNDAY = 1;
    public const int MONDAY = 2;
    public const int TUESDAY = 3;
    public const int WEDNESDAY = 4;
    public const int THURSDAY = 5;
    public const int FRIDAY = 6;
    public const int SATURDAY = 7;

    // Months count from 0.
    public const int JANUARY = 0;
    public const int FEBRUARY = 1;
    public const int MARCH = 2;
    public const int APRIL = 3;
    public const int MAY = 4;
    public const int JUNE = 5;
    public const int JULY = 6;
    public const int AUGUST = 7;
    public const int SEPTEMBER = 8;
    public const int OCTOBER = 9;
    public const int NOVEMBER = 10;
    public const int DECEMBER = 11;

    public const int AM = 0;
    public const int PM = 1;

    private JDate date_ = new();
    private JTimeZone timezone_;

    public JCalendar()
        : this(JTimeZone.GetDefault())
    {
    }

    public JCalendar(JTimeZone zone) => timezone_ = zone;

    /// <summary>The current instant in the default zone.</summary>
    public static JCalendar GetInstance() => new();

    public static JCalendar GetInstance(JTimeZone zone) => new(zone);

    public int Get(int field)
    {
        DateTime time = ZoneTime;
        return field switch
        {
            YEAR => time.Year,
            MONTH => time.Month - 1,
            DATE => time.Day,
            DAY_OF_YEAR => time.DayOfYear,
            DAY_OF_WEEK => (int)time.DayOfWeek + 1,
            AM_PM => time.Hour / 12,
            HOUR => time.Hour % 12,
            HOUR_OF_DAY => time.Hour,
            MINUTE => time.Minute,
            SECOND => time.Second,
            MILLISECOND => time.Millisecond,
            _ => throw new NotSupportedException(),
        };
    }

    /// <summary>Moves the instant by the difference to the field's value, so values outside the usual range roll over. A day that
    /// the new month doesn't have becomes the month's last one.</summary>
    public void Set(int field, int value)
    {
        int d = value - Get(field);
        DateTime time = ZoneTime;
        time = field switch
        {
            YEAR => time.AddYears(d),
            MONTH => time.AddMonths(d),
            DATE or DAY_OF_YEAR or DAY_OF_WEEK => time.AddDays(d),
            AM_PM => time.AddHours(12.0 * d),
            HOUR or HOUR_OF_DAY => time.AddHours(d),
            MINUTE => time.AddMinutes(d),
            SECOND => time.AddSeconds(d),
            _ => time.AddMilliseconds(d),
        };
        date_.SetTime(new JDate(time - Offset).GetTime());
    }

    public void Set(int year, int month, int date)
    {
        Set(YEAR, year);
        Set(MONTH, month);
        Set(DATE, date);
    }

    public void Set(int year, int month, int date, int hourOfDay, int minute)
    {
        Set(year, month, date);
        Set(HOUR_OF_DAY, hourOfDay);
        Set(MINUTE, minute);
    }

    public void Set(int year, int month, int date, int hourOfDay, int minute, int second)
    {
        Set(year, month, date, hourOfDay, minute);
        Set(SECOND, second);
    }

    public void Add(int field, int value) => Set(field, Get(field) + value);

    /// <summary>Moves to the earliest instant that both UTC and the zone can express.</summary>
    public void Clear()
    {
        var first = DateTime.SpecifyKind(DateTime.MinValue, DateTimeKind.Utc);
        date_.SetTime(Offset < TimeSpan.Zero ? first - Offset : first);
    }

    /// <summary>A copy of the instant.</summary>
    public JDate GetTime() => date_.Clone();

    /// <summary>Takes the date itself: later changes of this calendar change it too.</summary>
    public void SetTime(JDate date) => date_ = date;

    public long GetTimeInMillis() => date_.GetTime();

    public void SetTimeInMillis(long millis) => date_.SetTime(millis);

    public JTimeZone GetTimeZone() => timezone_.Clone();

    public void SetTimeZone(JTimeZone value) => timezone_ = value;

    public bool After(object? when) => when is JCalendar other && GetTimeInMillis() > other.GetTimeInMillis();

    public bool Before(object? when) => when is JCalendar other && GetTimeInMillis() < other.GetTimeInMillis();

    /// <summary>Compares the instants, not the zones.</summary>
    public override bool Equals(object? obj) => obj is JCalendar other && GetTimeInMillis() == other.GetTimeInMillis();

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    private TimeSpan Offset => timezone_.GetTimeZoneInfo().BaseUtcOffset;

    private DateTime ZoneTime => date_.GetDateTime() + Offset;
}
