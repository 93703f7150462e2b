using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The dates of the school year, and what the authorities grant on the way: subsidies and further classes.</summary>
internal static class SchoolCalendar
{
    // In 240ths of the day.
    private const int ExamNoticeTime = 70, ChooseEventTime = 90, SubsidyTime = 125, ClassroomGrantTime = 135, HoldEventTime = 154;

    /// <summary>The player chooses a school event when its season opens, and it is held at that month's end.</summary>
    public static void RunSchoolEvents()
    {
        if (Today.Week == Today.FirstWeek && Today.HasReached(ChooseEventTime) && Once.AMonth(MonthFlag.ChooseSchoolEvent)
            && GakuenSeason is Term.First or Term.Second && Lots.Count(CalenListMax, OpensEventSeason) > 0
            && Once.AYear(YearFlag.SchoolEvent + GakuenSeason))
            AddEvent(EventKind.SchoolEvent, 0, 0);

        if (Today.Week == Today.LastWeek && Today.HasReached(HoldEventTime) && Once.AMonth(MonthFlag.HoldSchoolEvent)
            && ZyugyoZikkoIndex >= 0)
            AddEvent(EventKind.SchoolEvent, 1, 0);
    }

    public static void Step()
    {
        if (Today.HasReached(SubsidyTime) && Once.ADay(DayFlag.Subsidies))
        {
            GrantSubsidies();
            AllowAnotherClass();
        }

        DebugCode = 106;
        if (Today.HasReached(ClassroomGrantTime))
        {
            GrantClassrooms(1, fromWeek: 51, EventFlag.SecondYearRooms, "2年生の教室数UP");
            GrantClassrooms(2, fromWeek: 99, EventFlag.ThirdYearRooms, "3年生の教室数UP");
        }

        DebugCode = 107;
        foreach (int entry in CalenList.AsSpan(0, CalenListMax))
        {
            if (CalenEnabled[entry] >= 1 && CalenDay[entry] == Today.WeekOfYear)
                KeepDate(CalenGyouziPoint[entry]);
        }

        DebugCode = 108;
        CountDownGates();
        if (KeyAnimeT % 10 == 0)
            OpenTypesWithRoom();
    }

    private static bool OpensEventSeason(int row) =>
        CalenGyouziPoint[CalenList[row]] == CalendarId.SchoolEvent && CalenDay[CalenList[row]] == Today.WeekOfYear;

    /// <summary>Each is decided once, the first time that funds are so low, even if the date then rules it out. The talk about debts
    /// waits for a day without a subsidy, which may have paid them.</summary>
    private static void GrantSubsidies()
    {
        bool first = Shikin <= 300000 && Once.AGame(EventFlag.FirstSubsidy) && Today.Year <= 2;
        bool second = Shikin <= 500000 && Once.AGame(EventFlag.SecondSubsidy) && Today.Year >= 3;
        if (first)
            AddEvent(EventKind.Subsidy, EventFlag.FirstSubsidy, 0);
        if (second)
            AddEvent(EventKind.Subsidy, EventFlag.SecondSubsidy, 0);
        if (!first && !second && Shikin < 0 && EventCall[EventFlag.FirstSubsidy] == 1 && Once.AGame(EventFlag.DebtTalk))
            AddEvent(EventKind.Subsidy, EventFlag.DebtTalk, 0);
    }

    /// <summary>For the lowest school year whose classes are full; one a day.</summary>
    private static void AllowAnotherClass()
    {
        for (int year = 0; year < People.SchoolYears; year++)
        {
            int fullClasses = Standing.StudentsOf(year) / People.SeatsOfClass;
            if (fullClasses < Math.Max(1, (int)SchoolClassMax[year]) || SchoolClassMax[year] >= SchoolGakunenMax)
                continue;
            SchoolClassMax[year]++;
            MenuNew[MenuButton.Build] = 1;
            Speech.AnnounceHigherLimit(KentikuPointIndex[FacilityId.FirstYearRoom + year]);
            AddEvent(EventKind.DeputyHeadTalk, DeputyHeadTalkId.MoreClassrooms, year);
            return;
        }
    }

    /// <summary>In the January before the first students move up into a school year, it gets its two classes.</summary>
    private static void GrantClassrooms(int year, int fromWeek, int flag, string notice)
    {
        if (TimeDay < fromWeek || !Once.AGame(flag))
            return;
        AddEvent(EventKind.DeputyHeadTalk, DeputyHeadTalkId.RoomsForNextYear, year);
        SchoolClassMax[year] = 2;
        AddMessage(0, 0, LT(notice));
    }

    private static void KeepDate(int calendarId)
    {
        switch (calendarId)
        {
            case CalendarId.Exam when Today.IsTerm:
                HoldExam();
                break;
            case CalendarId.SpringBreak when Once.AYear(YearFlag.SpringBreak):
            case CalendarId.SummerBreak when Once.AYear(YearFlag.SummerBreak):
            case CalendarId.WinterBreak when Once.AYear(YearFlag.WinterBreak):
                AddEvent(EventKind.TermEnd, GakuenSeason - Term.SpringBreak, 0);
                break;
            case CalendarId.FirstTerm when IsDue(SchoolDay.SchoolStart, YearFlag.FirstTerm):
                AddMessage(0, 0, LT("一学期が始まります"));
                break;
            case CalendarId.SecondTerm when IsDue(SchoolDay.SchoolStart, YearFlag.SecondTerm):
                AddMessage(0, 0, LT("二学期が始まります"));
                break;
            case CalendarId.ThirdTerm when IsDue(SchoolDay.SchoolStart, YearFlag.ThirdTerm):
                AddMessage(0, 0, LT("三学期が始まります"));
                break;
            case CalendarId.CareerExam when IsDue(SchoolDay.SchoolStart, YearFlag.CareerExam):
                AddEvent(EventKind.CareerExam, 0, 0);
                break;
            case CalendarId.EntranceCeremony when IsDue(SchoolDay.SchoolStart, YearFlag.EntranceCeremony):
                AddEvent(EventKind.EntranceCeremony, 0, 0);
                break;
            case CalendarId.Graduation when IsDue(SchoolDay.LessonStart, YearFlag.Graduation):
                AddEvent(EventKind.Graduation, 0, 0);
                break;
        }
    }

    private static bool IsDue(int time, int yearFlag) => Today.HasReached(time) && Once.AYear(yearFlag);

    /// <summary>Set in every tick of the week. A teacher with papers overrules it later in the same tick, and that is what the
    /// clock sees in the next.</summary>
    private static void HoldExam()
    {
        GakuenMonth[0] = ExamState.Sitting;
        if (!IsDue(ExamNoticeTime, YearFlag.ExamNotice + GakuenSeason))
            return;
        ReportTime = 0;
        AddMessage(0, 0, LT("<0>の試験日です。", LT(GakkiName[GakuenSeason])));
    }

    private static void CountDownGates()
    {
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (BillEnabled[slot] == 1 && BillKaburi[slot] >= 1)
                BillKaburi[slot]--;
        }
    }

    /// <summary>So every rule that raises a type's limit also opens it for building.</summary>
    private static void OpenTypesWithRoom()
    {
        for (int type = 0; type < KentikuMax; type++)
        {
            if (KentikuEnabled[type] is ResearchState.Locked or ResearchState.Researchable
                && KaishaPListMax[KentikuPoint[type]] < KentikuBillMax[type])
                KentikuEnabled[type] = ResearchState.Buildable;
        }
    }
}
