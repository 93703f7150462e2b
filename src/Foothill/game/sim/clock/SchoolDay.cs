using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The clock of the school day. People come once a month: most days end with the lessons and the next one takes them
/// up again, until the month's last day sends everybody home. Each period has its own pace.</summary>
internal static class SchoolDay
{
    private const int BannerTicks = 60;

    // Times of the evening, in 240ths of the day.
    private const int CountStragglers = 210, SendStragglersHome = 235;

    /// <summary>Checks after which somebody who stands still at closing time is sent home.</summary>
    private const int Patience = 100;

    private static readonly KeptText StillHere = new(static count => LT("校内残り <0>人", count));

    public static int SchoolStart => GakuenTime[0];

    public static int LessonStart => GakuenTime[1];

    public static int LessonEnd => GakuenTime[2];

    /// <summary>The last week of a month, and the last before a break.</summary>
    private static bool HasAfterSchool =>
        Today.Week == Today.LastWeek
        || Today.Week == Today.ThirdWeek && Today.Month is Today.July or Today.December or Today.March;

    /// <summary>One tick of the clock; true when it ended a day.</summary>
    public static bool Step()
    {
        OpenSchool();
        RunResearch();

        // A period that begins in this tick runs in it too.
        Progress(1002, 21400);
        int pace = 0;
        bool isOver = false;
        if (GakuenMode == DayPeriod.Morning && Today.IsTerm)
            pace = Morning();
        if (GakuenMode == DayPeriod.Commuting)
            pace = Commuting();
        if (GakuenMode == DayPeriod.Lessons)
            pace = Lessons(out isOver);
        if (GakuenMode == DayPeriod.GoingHome)
            pace = GoingHome(pace);
        if (GakuenMode == DayPeriod.Closed)
            pace = Today.HasPassed(220) ? 120 : Today.HasPassed(210) ? 90 : 60;

        errorFunc_ = 21410;
        isOver |= GakuenDayTimeNow >= GakuenDayTimeMax;
        if (isOver)
            DayEnd.Run();
        Advance(pace);
        return isOver;
    }

    /// <summary>A new school holds its entrance ceremony at once, in place of the calendar's.</summary>
    private static void OpenSchool()
    {
        if (!Once.AGame(EventFlag.SchoolOpened))
            return;
        EventYearCall[YearFlag.EntranceCeremony] = 1;
        SoundPlay(0, Music.Campus);
        AddEvent(EventKind.EntranceCeremony, 0, 0);
    }

    private static void RunResearch()
    {
        if (KenkyuNow < 1 || ++KenkyuNow < KenkyuMax)
            return;
        KenkyuNow = 0;
        AddEvent(EventKind.ResearchDone, 0, 0);
    }

    /// <summary>The night flies by and slows down towards dawn.</summary>
    private static int Morning()
    {
        if (Today.HasReached(GakuenTeacherTime[0]))
        {
            CallSyokuinAddHome();
            SoundPlay(0, Music.Campus);
            GakuenTeacherMode = DayPeriod.Commuting;
        }

        if (Today.HasReached(SchoolStart))
        {
            ReportTime = 0;
            AddTimeBar(BannerTicks, LT("登校開始"));
            GakuenFukiTalk[GateTalk.Coming] = 2;
            GakuenMode = DayPeriod.Commuting;
        }

        return Today.HasPassed(70) ? 40 : Today.HasPassed(60) ? 80 : Today.HasPassed(50) ? 100 : 240;
    }

    private static int Commuting()
    {
        if (Today.HasReached(LessonStart))
            StartLessons();
        return 3;
    }

    private static void StartLessons()
    {
        TimeBarTime = BannerTicks;
        if (Today.IsTerm)
        {
            Attendance.CallStudents();
            Attendance.CallTeachers();
            SoundPlay(1, Effect.SchoolBell, 1);
        }

        if (GakuenMonth[0] == ExamState.Sitting)
            TimeBarString = LT("試験開始");
        else if (Today.IsTerm)
            TimeBarString = LT("授業開始");
        GakuenFukiTalk[GateTalk.Coming] = 0;
        GakuenMode = GakuenTeacherMode = DayPeriod.Lessons;
    }

    private static int Lessons(out bool endsDay)
    {
        endsDay = false;
        if (Today.HasReached(LessonEnd))
        {
            endsDay = !HasAfterSchool;
            if (!endsDay)
                Dismiss();
            // An exam that no teacher has marked still has its results before everybody goes home.
            if (GakuenMonth[0] == ExamState.Marking || GakuenMonth[0] == ExamState.Sitting && !endsDay)
                GiveExamResults();
        }

        return 18;
    }

    private static void Dismiss()
    {
        Attendance.ReportUntaughtClass();
        if (Today.IsTerm)
        {
            SoundBGM = Music.Evening;
            SoundPlay(0, Music.Evening);
            SoundPlay(1, Effect.SchoolBell, 1);
        }

        AddTimeBar(BannerTicks, LT("下校時刻です"));
        GakuenFukiTalk[GateTalk.Leaving] = 1;
        GakuenMode = GakuenTeacherMode = DayPeriod.GoingHome;
        if (Once.Take(ref HelpTalk[HelpTalkId.FirstLessonsOver]))
            AddEvent(EventKind.Tutorial, HelpTalkId.FirstLessonsOver, 0);

        for (int person = 0; person < HumanMax; person++)
        {
            if (HumanEnabled[person] >= 1)
                Release(person);
        }
    }

    /// <summary>Nobody is held at a desk any longer, and those far back in a line give up.</summary>
    private static void Release(int person)
    {
        if (HumanMode[person] == PersonMode.Inside && HumanStudyLock[person] == 1)
            HumanStudyLock[person] = 0;
        if (HumanMode[person] == PersonMode.Walking && HumanNarabuLock[person] == LineState.Waiting
            && HumanNarabuIndex[person] >= 2)
        {
            HumanBill[person] = -1;
            HumanMode[person] = PersonMode.Idle;
        }
    }

    private static void GiveExamResults()
    {
        GakuenMonth[0] = ExamState.Marked;
        AddEvent(EventKind.ExamResult, GakuenSeason, 0);
        for (int person = 0; person < HumanMax; person++)
        {
            if (HumanEnabled[person] >= 1)
                HumanMonthAction[person][MonthAction.ExamPapers] = 0;
        }
    }

    /// <summary>Shortly before midnight the clock waits for the last one to leave.</summary>
    private static int GoingHome(int paceSoFar)
    {
        int remaining = Lots.Count(HumanMax, Remains);
        if (Today.HasReached(CountStragglers))
            AddTimeBar(80, StillHere.Of(remaining));
        if (remaining == 0)
        {
            TimeBarTime = 0;
            GakuenMode = GakuenTeacherMode = DayPeriod.Closed;
        }

        if (!Today.HasReached(SendStragglersHome))
            return remaining == 0 ? 20 : 12;
        for (int person = 0; person < HumanMax; person++)
        {
            if (Remains(person))
                Hurry(person);
        }

        return paceSoFar;
    }

    private static bool Remains(int person) => HumanEnabled[person] >= 1 && People.IsOnCampus(person);

    /// <summary>Whoever finds no way out, or stands still for too long, is taken home.</summary>
    private static void Hurry(int person)
    {
        bool standsStill = HumanX[person] == HumanZenkaiX[person] && HumanY[person] == HumanZenkaiY[person];
        if (HumanRoadCancel[person] >= 1 || standsStill && ++HumanAyasiTime[person] >= Patience)
        {
            HumanAyasiTime[person] = 0;
            BackToHome(person);
        }

        HumanZenkaiX[person] = HumanX[person];
        HumanZenkaiY[person] = HumanY[person];
    }

    /// <summary>The days of a break rush by, those of the long one fastest.</summary>
    private static void Advance(int pace)
    {
        if (!Today.IsTerm)
        {
            pace = GakuenDayTimeMax / (GakuenSeason == Term.SummerBreak ? 24 : 48);
            TimeBarTime = 0;
        }

        GakuenDayTimeNow += pace;
    }
}
