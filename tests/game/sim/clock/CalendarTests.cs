using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.clock;

/// <summary>Dates, money, transfers and invitations.</summary>
public class CalendarTests : ClockRules
{
    [Fact]
    public void EveryDateOfASchoolYearComesOnce()
    {
        EventCall[EventFlag.SecondYearRooms] = 1;
        var events = new List<(int Week, int Kind, int Argument)>();
        var notices = new List<string>();
        for (int week = 12; week < 60; week++)
        {
            Array.Clear(EventMonthCall);
            for (SetDate(week, 7000); GakuenDayTimeNow <= 17000; GakuenDayTimeNow += 500)
            {
                SchoolCalendar.RunSchoolEvents();
                SchoolCalendar.Step();
            }

            events.AddRange(TakeEvents().Select(queued => (week, queued.Item1, queued.Item2)));
            notices.AddRange(TakeMessages().Select(text => $"{week} {text}"));
        }

        Assert.Equal(
            [
                (13, EventKind.EntranceCeremony, 0), (20, EventKind.SchoolEvent, 0), (27, EventKind.TermEnd, 1),
                (40, EventKind.SchoolEvent, 0), (47, EventKind.TermEnd, 2), (57, EventKind.CareerExam, 0),
                (58, EventKind.Graduation, 0), (59, EventKind.TermEnd, 0),
            ],
            events);
        Assert.Equal(
            [
                "13 一学期が始まります", "24 一学期の試験日です。", "32 二学期が始まります", "44 二学期の試験日です。", "48 三学期が始まります",
                "56 学年末の試験日です。",
            ],
            notices);
    }

    [Theory]
    [InlineData(93, 300001, new int[0])]
    [InlineData(93, 300000, new[] { EventFlag.FirstSubsidy })]
    [InlineData(93, -1, new[] { EventFlag.FirstSubsidy, EventFlag.DebtTalk })]
    [InlineData(97, 500001, new int[0])]
    [InlineData(97, 300000, new[] { EventFlag.SecondSubsidy })]
    public void ASubsidyIsDecidedOnce(int week, long funds, int[] granted)
    {
        Shikin = funds;
        for (int day = 0; day < 2; day++)
        {
            SetDate(week + 4 * day, 12500);
            SchoolCalendar.Step();
        }

        Assert.Equal(granted.Select(flag => ((int)EventKind.Subsidy, flag, 0)), TakeEvents());
    }

    [Fact]
    public void TheTalkAboutDebtsWaitsForADayWithoutASubsidy()
    {
        Shikin = -1;
        foreach (int talk in new[] { EventFlag.FirstSubsidy, EventFlag.DebtTalk })
        {
            SetDate(93, 12500);
            SchoolCalendar.Step();
            Assert.Equal([(EventKind.Subsidy, talk, 0)], TakeEvents());
        }
    }

    [Theory]
    [InlineData(3, 1)]
    [InlineData(4, 2)]
    [InlineData(12, 2)]
    public void AFullYearGetsASecondClass(int students, int classes)
    {
        for (int i = 0; i < students; i++)
            AddStudent();
        for (int week = 21; week < 24; week++)
        {
            SetDate(week, 12500);
            SchoolCalendar.Step();
        }

        Assert.Equal((classes, classes - 1), (SchoolClassMax[0], TakeEvents().Length));
    }

    [Theory]
    [InlineData(23, true)]
    [InlineData(31, false)]
    public void TheMonthsMoneyMovesOnceAlsoInABreak(int week, bool isReported)
    {
        AddStudent();
        AddStudent(11);
        int upkeep = Enumerable.Range(0, BillMax).Sum(slot => KentikuIzihi[BillKentiku[slot]]);
        int salary = ZyuminKyuyo[HumanZyumin[Teacher]];
        int before = SchoolGessya();
        KadaiLevelNow[0] = 3;
        int tuition = 2 * (before + KadaiUpGessya[0][2] + KadaiUpGessya[0][3]);
        (KenkyuPoint[0], ReportMaxPoint[0], KenkyuPoint[1], ReportMaxPoint[1]) = (28, 7, 40, 0);
        GakuenMode = DayPeriod.Closed;

        for (SetDate(week, 7000); GakuenDayTimeNow < 24000; GakuenDayTimeNow += 500)
            MonthlyMoney.Step();

        Assert.Equal(2000000 + tuition - upkeep - salary, Shikin);
        Assert.Equal((tuition, upkeep, salary),
            (SyusiList[Ledger.Tuition][0][1], SyusiList[Ledger.Upkeep][1][1], SyusiList[Ledger.Salaries][1][1]));
        Assert.Equal(isReported ? 0 : 3, MessageNoSound.Sum());
        Assert.Equal($"授業料入金 2人 +{tuition:#,0}円", TakeMessages()[2]);
        Assert.Equal(isReported ? (1, tuition - upkeep - salary, 1, 0) : (0, 0, 0, 0),
            (ReportTime, ReportShikin, ReportMaxOn[0], ReportMaxOn[1]));
    }

    /// <summary>The school is filled up with the students who would come.</summary>
    [Theory]
    [InlineData(20, 0, 1, 11, 0, 0, false)]
    [InlineData(20, 1, 1, 11, 0, 4, false)]
    [InlineData(20, 1, 1, 11, 1500, 5, false)]
    [InlineData(20, 2, 1, 11, 800, 7, false)]
    [InlineData(20, 2, 1, 11, 1000, 7, true)]
    [InlineData(20, 3, 2, 11, 1500, 9, false)]
    [InlineData(20, 3, 3, 11, 1500, 7, true)]
    [InlineData(116, 4, 3, 5, 1500, 5, false)]
    [InlineData(116, 4, 3, 10, 1500, 10, false)]
    [InlineData(116, 4, 3, 11, 1500, 15, false)]
    public void FameFacilitiesAndTeachersDecideHowManyCome(
        int week, int teachers, int rank, int facilityKinds, int popularity, int wished, bool isHeldBack)
    {
        Array.Clear(KaishaPListMax);
        IEnumerable<int> toVisit = Enumerable.Range(0, KentikuMax).Where(type => KentikuMode[type] == FacilityMode.Ordinary);
        foreach (int type in toVisit.Take(facilityKinds))
            KaishaPListMax[KentikuPoint[type]] = 1;
        (SchoolHumanMax[1], SchoolStar, SchoolNinki[0][0], SchoolNinki[0][1]) = (teachers, (sbyte)rank, (short)popularity, 0);

        do
        {
            SetDate(week, 7500);
            Transfers.Step();
        }
        while (TakeEvents() is [(EventKind.TransferStudent, 0, 0)] && ++SchoolHumanMax[0] < 99);

        Assert.Equal((wished, isHeldBack ? 1 : 0), (SchoolHumanMax[0], EventCall[EventFlag.LackOfTeachers]));
    }

    [Theory]
    [InlineData(14, false, 0, new int[0], false)]
    [InlineData(15, false, 0, new int[0], true)]
    [InlineData(20, true, 6, new int[0], false)]
    [InlineData(20, true, 7, new[] { 1 }, false)]
    [InlineData(20, true, 9, new[] { 0 }, true)]
    [InlineData(20, true, 10, new int[0], true)]
    [InlineData(28, true, 10, new int[0], false)]
    [InlineData(62, true, 10, new int[0], false)]
    public void TransfersKeepTheirDistance(int week, bool oneCame, int daysBefore, int[] draws, bool comes)
    {
        (EventCall[EventFlag.TransferCame], EventCall[EventFlag.DaysSinceTransfer]) = (oneCame ? 1 : 0, daysBefore);
        SetDate(week, 7500);
        Rnd = Dice.Of(draws);
        Transfers.Step();
        Assert.Equal((comes, comes ? 0 : daysBefore + 1), (TakeEvents().Length == 1, EventCall[EventFlag.DaysSinceTransfer]));
    }

    [Theory]
    [InlineData(199999, 10)]
    [InlineData(200000, 14)]
    public void APoorSchoolIsInvitedSoonerButNobodyAboutToGraduate(long funds, int days)
    {
        int student = AddStudent();
        AddStudent(21);
        Shikin = funds;
        Rnd = Dice.Highest;
        for (int day = 0; day < days; day++)
        {
            Assert.Empty(TakeEvents());
            SetDate(52, 12800);
            EventDayCall[DayFlag.Transfer] = 1;
            Transfers.Step();
        }

        (int kind, int offer, int invited) = Assert.Single(TakeEvents());
        Assert.Equal((EventKind.Invitation, student, -5), (kind, invited, EventCall[EventFlag.DaysSinceInvitation]));
        Assert.True(OfferKentikuPoint[offer] == 0 || KaishaPListMax[OfferKentikuPoint[offer]] >= OfferKentikuUse[offer]);
    }

    /// <summary>The quiz takes six weeks.</summary>
    [Fact]
    public void AStudentIsAwayForTheWeeksOfItsInvitationOrTwoInHospital()
    {
        int traveller = AddStudent(), patient = AddStudent();
        (Rnd, OfferIndex, EventCall[EventFlag.DaysSinceInvitation]) = (Dice.Of(50), OfferPointIndex[0], 20);
        Invitations.Accept(traveller);
        Arrivals.SendToHospital(patient);

        var returns = new List<(int Week, string Text)>();
        for (int week = 1; week <= 8; week++)
        {
            SetDate(28, 12800);
            Transfers.Step();
            returns.AddRange(TakeMessages().Select(text => (week, text)));
        }

        Assert.Equal([(2, $"{People.NameOf(patient)}が復帰しました"), (6, $"{People.NameOf(traveller)}が復帰しました")], returns);
    }

    [Fact]
    public void OnlyTheReturnFromAContestHasItsScene()
    {
        int student = AddStudent();
        (SisterGoDayNow, SisterGoHuman) = (1, (short)student);
        foreach (int scenes in new[] { 1, 0 })
        {
            HumanData[student][PersonData.WeeksAway] = 1;
            SetDate(28, 12800);
            Transfers.Step();
            Assert.Equal((scenes, 1), (TakeEvents().Length, TakeMessages().Length));
        }
    }
}
