using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The month's bills and tuition in its last week, in breaks too, and the report that follows.</summary>
internal static class MonthlyMoney
{
    // In 240ths of the day.
    private const int UpkeepTime = 156, SalaryTime = 168, TuitionTime = 180, ReportFrom = 190;

    public static void Step()
    {
        if (IsDue(UpkeepTime, MonthFlag.Upkeep))
            PayUpkeep();
        if (IsDue(SalaryTime, MonthFlag.Salaries))
            PaySalaries();
        if (IsDue(TuitionTime, MonthFlag.Tuition))
            TakeTuition();
        if (Today.HasReached(ReportFrom) && GakuenMode >= DayPeriod.GoingHome && Once.AMonth(MonthFlag.Report) && Today.IsTerm)
            Report();
    }

    private static bool IsDue(int time, int flag) => Today.Week == Today.LastWeek && Today.HasReached(time) && Once.AMonth(flag);

    private static void PayUpkeep()
    {
        long total = 0;
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (BillEnabled[slot] == 1)
                total += KentikuIzihi[BillKentiku[slot]];
        }

        Calcu(-total, Ledger.Upkeep);
        Tell(LT("施設の維持費 -<0>", YEN(total)));
    }

    private static void PaySalaries()
    {
        long total = 0;
        for (int person = 0; person < HumanMax; person++)
        {
            if (People.IsTeacher(person))
                total += ZyuminKyuyo[HumanZyumin[person]];
        }

        Calcu(-total, Ledger.Salaries);
        Tell(LT("教員のお給料 -<0>", YEN(total)));
    }

    /// <summary>Everybody pays, also who is away or has no room.</summary>
    private static void TakeTuition()
    {
        int students = Lots.Count(HumanMax, People.IsStudent);
        long total = (long)students * SchoolGessya();
        Calcu(total, Ledger.Tuition);
        Tell(LT("授業料入金 <0>人 +<1>", students + "\t" + YEN(total)));
    }

    /// <summary>In a break the three notices come within a second, and make no sound.</summary>
    private static void Tell(string text) => AddMessage(0, 0, text, Today.IsTerm ? 0 : 1);

    private static void Report()
    {
        ReportShikin = unchecked((int)(Shikin - ZenkaiShikin));
        ZenkaiShikin = Shikin;
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
        {
            short gain = (short)(KenkyuPoint[kind] - KenkyuZenkaiPoint[kind]);
            short best = ReportMaxPoint[kind];
            KenkyuZenkaiPoint[kind] = KenkyuPoint[kind];
            ReportPoint[kind] = gain;
            ReportMaxOn[kind] = gain > best && gain >= 8 && best >= 1 ? 1 : 0;
            ReportMaxPoint[kind] = Math.Max(gain, best);
        }

        ReportTime = 1;
        ReportMode = 0;
        ReportDay = TimeDay;
    }
}
