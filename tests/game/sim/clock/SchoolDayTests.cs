using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.clock;

/// <summary>The periods of the day, the roll call, and the turn of week, month and year.</summary>
public class SchoolDayTests : ClockRules
{
    [Theory]
    [InlineData(20, DayPeriod.Morning, 5000, 240, DayPeriod.Morning)]
    [InlineData(20, DayPeriod.Morning, 5001, 100, DayPeriod.Morning)]
    [InlineData(20, DayPeriod.Morning, 7000, 80, DayPeriod.Morning)]
    [InlineData(20, DayPeriod.Morning, 7499, 40, DayPeriod.Morning)]
    [InlineData(20, DayPeriod.Morning, 7500, 3, DayPeriod.Commuting)]
    [InlineData(20, DayPeriod.Commuting, 8500, 18, DayPeriod.Lessons)]
    [InlineData(23, DayPeriod.Lessons, 17000, 12, DayPeriod.GoingHome)]
    [InlineData(26, DayPeriod.Lessons, 17000, 12, DayPeriod.GoingHome)]
    [InlineData(23, DayPeriod.GoingHome, 23500, 0, DayPeriod.GoingHome)]
    [InlineData(23, DayPeriod.Closed, 21000, 60, DayPeriod.Closed)]
    [InlineData(23, DayPeriod.Closed, 22000, 90, DayPeriod.Closed)]
    [InlineData(23, DayPeriod.Closed, 22001, 120, DayPeriod.Closed)]
    [InlineData(28, DayPeriod.Morning, 8000, 1000, DayPeriod.Morning)]
    [InlineData(47, DayPeriod.Closed, 8000, 500, DayPeriod.Closed)]
    public void EachPeriodHasItsPace(int week, int period, int clock, int pace, int periodAfter)
    {
        SetDate(week, clock);
        GakuenMode = period;
        HumanStatus[Teacher] = PersonStatus.AtSchool;
        Assert.False(SchoolDay.Step());
        Assert.Equal((clock + pace, periodAfter), (GakuenDayTimeNow, GakuenMode));
    }

    [Fact]
    public void TermsAndBreaksFollowTheCalendar() => Assert.Equal(
        [
            (0, Term.Third), (11, Term.SpringBreak), (13, Term.First), (27, Term.SummerBreak), (32, Term.Second),
            (47, Term.WinterBreak),
        ],
        Enumerable.Range(48, 48).Where(week => SeasonMode(week) != SeasonMode(week - 1))
            .Select(week => (week - 48, SeasonMode(week))));

    [Theory]
    [InlineData(24, ExamState.Marking, true, true)]
    [InlineData(24, ExamState.Sitting, true, false)]
    [InlineData(26, ExamState.Sitting, false, true)]
    public void ResultsComeOnceMarkedOrBeforeGoingHome(int week, int exam, bool dayEnds, bool hasResults)
    {
        SetDate(week, 17000);
        (GakuenMode, GakuenMonth[0]) = (DayPeriod.Lessons, exam);
        Assert.Equal(dayEnds, SchoolDay.Step());
        Assert.Equal(hasResults, TakeEvents().Contains((EventKind.ExamResult, Term.First, 0)));
        if (dayEnds)
            Assert.Equal((week + 1, 7018, DayPeriod.Lessons), (TimeDay, GakuenDayTimeNow, GakuenMode));
    }

    [Fact]
    public void ALackOfClassroomsBringsATalkThenAnArticleThenOnlyTheTicker()
    {
        AddStudent(11);
        int second = AddStudent(11);
        Rnd = Dice.Of(1);
        (int, int, int)[][] expected =
        [
            [(EventKind.PersonTalk, PersonTalkId.NoClassroom, second)],
            [(EventKind.Newspaper, ArticleId.ClassroomShortage, 0)],
            [],
        ];
        foreach ((int, int, int)[] events in expected)
        {
            Attendance.CallStudents();
            Assert.Equal(events, TakeEvents());
            Assert.Equal(["教室が不足しています"], TakeMessages());
        }
    }

    [Fact]
    public void TheRollCallMissesThoseCutOffButNotThoseAway()
    {
        HumanData[AddStudent()][PersonData.WeeksAway] = 2;
        int cutOff = AddStudent();
        int homeless = AddTeacher();
        Rnd = Dice.Lowest;
        Attendance.CallStudents();
        Attendance.CallTeachers();
        HumanHome[homeless] = -1;
        Attendance.CallTeachers();
        Assert.Equal(
            [
                (EventKind.PersonTalk, PersonTalkId.ClassroomCutOff, cutOff),
                (EventKind.PersonTalk, PersonTalkId.StaffRoomCutOff, Teacher),
                (EventKind.PersonTalk, PersonTalkId.NoStaffRoom, homeless),
            ],
            TakeEvents());
        Assert.Equal(["1年1組に通えない生徒がいます", "職員室に行けない教員がいます", "職員室が不足しています"], TakeMessages());
    }

    [Fact]
    public void SomebodyStuckHoldsTheClockForAHundredChecksEachTime()
    {
        for (int evening = 0; evening < 2; evening++)
        {
            SetDate(23, 23500);
            GakuenMode = DayPeriod.GoingHome;
            HumanStatus[Teacher] = PersonStatus.Leaving;
            HumanZenkaiX[Teacher] = HumanX[Teacher] = 5000;
            HumanZenkaiY[Teacher] = HumanY[Teacher] = 5000;
            int ticks = 0;
            for (; GakuenDayTimeNow == 23500 && ticks < 200; ticks++)
                SchoolDay.Step();
            Assert.Equal((101, DayPeriod.Closed), (ticks, GakuenMode));
        }
    }

    [Fact]
    public void ANewMonthSendsEverybodyHomeAndWearsOffWhatWasLearnt()
    {
        int student = AddStudent(), resident = HumanZyumin[student];
        HumanStatus[student] = PersonStatus.GoneHome;
        new short[] { 10, 1, 10, 10 }.CopyTo(ZyuminSeikakuNow[resident], 0);
        new short[] { 50, 50, 50, 5, 3 }.CopyTo(ZyuminKamokuNow[resident], 0);
        Calcu(700, Ledger.Other);
        SetDate(23, 24000);
        Rnd = Dice.Of(2, 2, 0, 1, 0, 1, 0, 0, 5, 0, 1, 3);

        DayEnd.Run();
        Assert.Equal([8, 0, 10, 9], ZyuminSeikakuNow[resident]);
        Assert.Equal([49, 50, 50, 5, 5], ZyuminKamokuNow[resident]);
        Assert.Equal([700, 0, 0], SyusiList[Ledger.Other][0]);
        Assert.Equal((24, 0, PersonStatus.AtHome), (TimeDay, GakuenDayTimeNow, HumanStatus[student]));
    }

    [Fact]
    public void InAprilEverybodyMovesUpIntoTheSeatsOfThoseBefore()
    {
        BillClass[Classroom] = 21;
        int[] leavers = [AddStudent(21), AddStudent(21), AddStudent(21), AddStudent(21)];
        int secondYear = AddStudent(11), firstYear = AddStudent(1);
        (SchoolSeitoMax[0], SchoolSeitoMax[1], SchoolSeitoMax[2]) = (6, 4, 2);
        SetDate(59, 24000);
        Rnd = Dice.Lowest;

        DayEnd.Run();
        Assert.All(leavers, person => Assert.Equal(0, HumanEnabled[person]));
        Assert.Equal((21, Classroom), (HumanClass[secondYear], HumanHome[secondYear]));
        Assert.Equal((11, -1), (HumanClass[firstYear], HumanHome[firstYear]));
        Assert.Equal([6, 6, 4], SchoolSeitoMax);
        Assert.Equal(6, ZyuminNextYear[HumanZyumin[leavers[0]]]);
    }

    [Fact]
    public void TheGameEndsOnceAfterItsTenthYear()
    {
        var events = new List<(int Week, (int, int, int))>();
        for (int week = 60; week < 600; week += 48)
        {
            SetDate(week, 0);
            YearEnd.Run();
            events.AddRange(TakeEvents().Select(queued => (week, queued)));
        }

        Assert.Equal(
            [(444, (EventKind.DeputyHeadTalk, DeputyHeadTalkId.LastYear, 0)), (492, (EventKind.GameEnd, 0, 0))], events);
    }
}
