/*
 * Checks calendars, dates, zone offsets and locales against fixed values. The constructor turns a
 * static editor flag on and Dispose restores it, around every test case, so the flag does not leak
 * into other tests. Most tests set a time in milliseconds since 1970 on a calendar with a named
 * zone, then read or change single fields.
 */
using System.Linq;
using Xunit;

namespace Tests.runtime;

/// <summary>Dates in the zones of the built-in table, not the machine's.</summary>
public sealed class CalendarTests : IDisposable
{
    private readonly bool editor_ = Config.VANTA_EDITOR;

    public CalendarTests() => Config.VANTA_EDITOR = true;

    public void Dispose() => Config.VANTA_EDITOR = editor_;

    /// <summary>
    /// At time 0 Tokyo stands at 9:00 on a Thursday. One millisecond earlier the field reads 999,
    /// not -1, and 12600000 is 3.5 hours, so 12:30 gives HOUR 0. New York shows 7 for noon UTC in
    /// July: five hours behind, without daylight saving. An unknown zone counts as UTC.
    /// </summary>
    [Theory]
    [InlineData("Asia/Tokyo", 0L, JCalendar.HOUR_OF_DAY, 9)]
    [InlineData("Asia/Tokyo", 0L, JCalendar.DAY_OF_WEEK, JCalendar.THURSDAY)]
    [InlineData("Asia/Tokyo", 0L, JCalendar.MONTH, JCalendar.JANUARY)]
    [InlineData("Asia/Tokyo", 0L, JCalendar.AM_PM, JCalendar.AM)]
    [InlineData("Asia/Tokyo", -1L, JCalendar.MILLISECOND, 999)]
    [InlineData("Asia/Tokyo", 12600000L, JCalendar.HOUR, 0)]
    [InlineData("America/New_York", 1593604800000L, JCalendar.HOUR_OF_DAY, 7)]
    [InlineData("Asia/Kathmandu", 0L, JCalendar.MINUTE, 45)]
    [InlineData("nowhere", 0L, JCalendar.HOUR_OF_DAY, 0)]
    public void FieldsFollowTheStandardTimeOfTheZone(string zone, long millis, int field, int value)
    {
        var calendar = new JCalendar(new JTimeZone(zone));
        calendar.SetTimeInMillis(millis);
        Assert.Equal(value, calendar.Get(field));
    }

    /// <summary>
    /// Months count from 0. A day too late for the new month or year is cut to its last day, so 31
    /// January becomes 28 February, while a month or day out of range carries over: month 12 is
    /// January of the next year and day 0 the last day before. Weeks start on Sunday, so Wednesday
    /// 9 June goes back to the 6th.
    /// </summary>
    [Theory]
    [InlineData(2021, 0, 31, JCalendar.MONTH, JCalendar.FEBRUARY, "2021-02-28")]
    [InlineData(2020, 1, 29, JCalendar.YEAR, 2021, "2021-02-28")]
    [InlineData(2021, 2, 15, JCalendar.DATE, 0, "2021-02-28")]
    [InlineData(2021, 10, 5, JCalendar.MONTH, 12, "2022-01-05")]
    [InlineData(2021, 0, 10, JCalendar.DAY_OF_YEAR, 32, "2021-02-01")]
    [InlineData(2021, 5, 9, JCalendar.DAY_OF_WEEK, JCalendar.SUNDAY, "2021-06-06")]
    public void SetRollsOver(int year, int month, int date, int field, int value, string result)
    {
        var calendar = new JCalendar(new JTimeZone("Asia/Tokyo"));
        calendar.SetTimeInMillis(0);
        calendar.Set(year, month, date);
        calendar.Set(field, value);
        string text = $"{calendar.Get(JCalendar.YEAR)}-{calendar.Get(JCalendar.MONTH) + 1:00}-{calendar.Get(JCalendar.DATE):00}";
        Assert.Equal(result, text);
        // Time 0 is 9:00 in Tokyo, and changing the date must leave the hour alone.
        Assert.Equal(9, calendar.Get(JCalendar.HOUR_OF_DAY));
    }

    [Fact]
    public void UnknownFieldsAndTimesOutOfReachChangeNothing()
    {
        var calendar = new JCalendar(new JTimeZone("Asia/Tokyo"));
        calendar.SetTimeInMillis(5);
        Assert.Throws<NotSupportedException>(() => calendar.Set(3, 1));
        Assert.Throws<ArgumentOutOfRangeException>(() => calendar.SetTimeInMillis(long.MaxValue));
        // The platform's dates end with the year 9999.
        Assert.Throws<ArgumentOutOfRangeException>(() => calendar.Set(JCalendar.YEAR, 10000));
        Assert.Equal(5, calendar.GetTimeInMillis());
    }

    /// <summary>
    /// One zone is ahead of UTC and one behind, so the shift between local time and UTC crosses the
    /// start of year one in opposite directions.
    /// </summary>
    [Theory]
    [InlineData("Asia/Tokyo")]
    [InlineData("America/New_York")]
    public void ClearReachesYearOneInEveryZone(string zone)
    {
        var calendar = new JCalendar(new JTimeZone(zone));
        calendar.Clear();
        Assert.Equal((1, 0, 1), (calendar.Get(JCalendar.YEAR), calendar.Get(JCalendar.MONTH), calendar.Get(JCalendar.DATE)));
    }

    [Fact]
    public void ADateIsSharedWithItsCalendarAndNoOtherDayEqualsIt()
    {
        var date = new JDate(1000);
        var calendar = new JCalendar(new JTimeZone("Asia/Tokyo"));
        calendar.SetTime(date);
        // The calendar keeps the date object it was given: adding a day moves the date itself,
        // from 1000 to 1000 + 86,400,000.
        calendar.Add(JCalendar.DATE, 1);
        Assert.Equal(86_401_000, date.GetTime());
        Assert.NotEqual(new JDate(1000), date);
        Assert.Equal(new JDate(86_401_000), date);
    }

    /// <summary>
    /// These are the table's own values, and some differ from what a current system reports, such
    /// as 2 hours for Istanbul. Offsets come in milliseconds and are divided into hours here.
    /// </summary>
    [Fact]
    public void TheZoneTableIsComplete()
    {
        (string Zone, double Hours)[] rows =
        [
            ("Etc/GMT+12", -12),        ("America/Caracas", -4.5),   ("America/Santiago", -3),  ("Antarctica/Troll", 0),
            ("Europe/Istanbul", 2),     ("Europe/Minsk", 3),         ("Asia/Pyongyang", 9),     ("Asia/Chita", 8),
            ("JST", 9),                 ("Australia/Eucla", 8.75),   ("NZ-CHAT", 12.75),        ("Pacific/Bougainville", 11),
            ("Pacific/Kiritimati", 14), ("MIT", 13),                 ("Europe/Dublin", 0),
        ];
        Assert.Equal(rows.Select(row => row.Hours), rows.Select(row => JavaPlugin.GetUtcOffset(row.Zone) / 3_600_000.0));
        // 3 hours and 7 minutes, compared in milliseconds because it is no round fraction of an
        // hour.
        Assert.Equal(11_220_000, JavaPlugin.GetUtcOffset("Mideast/Riyadh88"));
    }

    [Fact]
    public void LocalesCompareByTheirCodes()
    {
        Assert.Equal("ja-JP", JLocale.JAPAN.ToString());
        Assert.Equal("en", new JLocale("en", "").ToString());
        Assert.True(JLocale.CHINA == JLocale.PRC);
        Assert.True(JLocale.JAPAN != JLocale.JAPANESE);
    }
}
