using static form.GameForm;

namespace form;

/// <summary>The date and the hour. A month has four weeks and a year 48; each week is played as one school day.</summary>
internal static class Today
{
    public const int WeeksOfMonth = 4, WeeksOfYear = 48;

    // Months, counted from 0.
    public const int January = 0, February = 1, March = 2, April = 3, June = 5, July = 6, December = 11;

    // Weeks of a month.
    public const int FirstWeek = 0, ThirdWeek = 2, LastWeek = 3;

    /// <summary>The rules name times of the day in so many parts.</summary>
    private const int PartsOfDay = 240;

    /// <summary>The calendar year, from 1.</summary>
    public static int Year => TimeDay / WeeksOfYear + 1;

    public static int Month => TimeDay % WeeksOfYear / WeeksOfMonth;

    public static int Week => TimeDay % WeeksOfMonth;

    public static int WeekOfYear => TimeDay % WeeksOfYear;

    public static bool IsTerm => !Term.IsBreak(GakuenSeason);

    /// <summary>What the school clock shows at a time given in 240ths of the day.</summary>
    public static int ClockAt(int time) => GakuenDayTimeMax * time / PartsOfDay;

    /// <summary>Whether the day has come to a time given in 240ths.</summary>
    public static bool HasReached(int time) => GakuenDayTimeNow >= ClockAt(time);

    /// <summary>Whether the day has gone beyond it.</summary>
    public static bool HasPassed(int time) => GakuenDayTimeNow > ClockAt(time);
}
