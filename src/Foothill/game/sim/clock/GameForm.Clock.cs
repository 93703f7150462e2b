namespace form;

/// <summary>What the clock and the calendar answer to the rest of the game.</summary>
public partial class GameForm
{
    /// <summary>Shows the banner of the time of day for so many ticks.</summary>
    public static void AddTimeBar(int TTime, string TText) => (TimeBarTime, TimeBarString) = (TTime, TText);

    /// <summary>1 when a week lies in the period from one week of the year up to, but without, another. A period may run over
    /// the year's end; one that ends where it starts is empty.</summary>
    public static int TimeNittei(int TTimeDay, int TStart, int TEnd)
    {
        int week = TTimeDay % Today.WeeksOfYear;
        bool inside = TStart <= TEnd ? week >= TStart && week < TEnd : week >= TStart || week < TEnd;
        return inside ? 1 : 0;
    }

    /// <summary>The <see cref="Term"/> or break in which a week lies.</summary>
    public static int SeasonMode(int TTimeDay)
    {
        const int FirstWeekOfApril = Today.April * Today.WeeksOfMonth;
        return Lies(Day(CalendarId.SummerBreak), CalendarId.SecondTerm) ? Term.SummerBreak
            : Lies(Day(CalendarId.WinterBreak), CalendarId.ThirdTerm) ? Term.WinterBreak
            : Lies(Day(CalendarId.SpringBreak), CalendarId.FirstTerm) ? Term.SpringBreak
            : Lies(FirstWeekOfApril, CalendarId.SecondTerm) ? Term.First
            : Lies(Day(CalendarId.SecondTerm), CalendarId.ThirdTerm) ? Term.Second
            : Term.Third;

        bool Lies(int fromWeek, int untilId) => TimeNittei(TTimeDay, fromWeek, Day(untilId)) == 1;

        static int Day(int calendarId) => GyouziDay[GyouziPointIndex[calendarId]];
    }

    /// <summary>Weeks until a student graduates. The count of each school year starts in the last week of March.</summary>
    public static int CallSotugyoTime(int t) =>
        (People.SchoolYears - People.YearOf(t)) * Today.WeeksOfYear - (TimeDay - 11) % Today.WeeksOfYear;

    /// <summary>What one student pays a month, for all courses.</summary>
    public static int SchoolGessya()
    {
        int tuition = 0;
        for (int task = 0; task < KadaiMax; task++)
        {
            if (Standing.IsSetUp(task))
                tuition += TaskFee.Tuition(task);
        }

        return tuition;
    }

    /// <summary>Gives every teacher without a staff room the first free seat in one, as far as there are any.</summary>
    public static void CallSyokuinAddHome()
    {
        for (short teacher = 0; teacher < HumanMax; teacher++)
        {
            if (!People.IsTeacher(teacher))
                continue;
            for (short room = 0; room < BillMax && HumanHome[teacher] == -1; room++)
            {
                int seat = BillEnabled[room] >= 1 && Facilities.IsStaffRoom(room) ? Facilities.FreeSeat(room) : -1;
                if (seat < 0)
                    continue;
                BillHuman[room][seat] = teacher;
                HumanHome[teacher] = room;
            }
        }
    }
}
