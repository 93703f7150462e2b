using System.Numerics;
using static form.GameForm;

namespace form;

/// <summary>Rules that act once. Each question sets its flag and is answered yes only if it was not set: ask it last in a
/// condition.</summary>
internal static class Once
{
    /// <param name="flag">A <see cref="DayFlag"/>.</param>
    public static bool ADay(int flag) => Take(ref EventDayCall[flag]);

    /// <param name="flag">A <see cref="MonthFlag"/>.</param>
    public static bool AMonth(int flag) => Take(ref EventMonthCall[flag]);

    /// <param name="flag">A <see cref="YearFlag"/>.</param>
    public static bool AYear(int flag) => Take(ref EventYearCall[flag]);

    /// <param name="flag">An <see cref="EventFlag"/>.</param>
    public static bool AGame(int flag) => Take(ref EventCall[flag]);

    /// <summary>The same for a flag kept anywhere else.</summary>
    public static bool Take<T>(ref T flag) where T : INumber<T>
    {
        if (flag != T.Zero)
            return false;
        flag = T.One;
        return true;
    }
}
