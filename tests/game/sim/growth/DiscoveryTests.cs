using System.Linq;
using form;
using Xunit;
using static form.FacilityId;
using static form.GameForm;

namespace Tests.game.sim.growth;

public class DiscoveryTests : Visitors
{
    /// <summary>Only the one type is still locked; every trait of the student stands at the level given.</summary>
    [Theory]
    [InlineData(Shop, Library, 1, 9, 1, ResearchState.Locked)]
    [InlineData(Shop, Library, 1, 10, 1, ResearchState.Researchable)]
    [InlineData(Shop, PigHut, 1, 10, 1, ResearchState.Locked)]
    [InlineData(ArtRoom, Library, 5, 20, 5, ResearchState.Locked)]
    [InlineData(ArtRoom, MusicRoom, 1, 1, 4, ResearchState.Researchable)]
    [InlineData(Pool, Gym, 4, 1, 5, ResearchState.Locked)]
    [InlineData(Pool, Gym, 5, 1, 5, ResearchState.Researchable)]
    [InlineData(VendingMachine, Library, 2, 1, 1, ResearchState.Locked)]
    [InlineData(VendingMachine, Shop, 2, 1, 1, ResearchState.Researchable)]
    [InlineData(Lawn, Library, 3, 1, 1, ResearchState.Buildable)]
    public void AVisitUnlocksFacilityTypes(int wanted, int visited, sbyte rank, int students, sbyte level, sbyte state)
    {
        int student = Student(), facility = Place(visited, 10, 10), type = KentikuPointIndex[wanted];
        CheckSchool();
        Array.Fill(KentikuEnabled, ResearchState.Buildable);
        Array.Fill(ZyuminSeikakuLevel[HumanZyumin[student]], level);
        (KentikuEnabled[type], SchoolStar, SchoolHumanMax[0]) = (ResearchState.Locked, rank, students);

        Stay(student, facility);
        Assert.Equal(state, KentikuEnabled[type]);
        Assert.Equal(state != ResearchState.Locked, MessageText.Contains($"『{KentikuName[type]}』が研究可能になりました"));
    }

    [Fact]
    public void EachRankBringsOneGateAndItsSeedsOnce()
    {
        int student = Student(), gate = KentikuPointIndex[GateAlongY], gates = KentikuBillMax[gate];
        Array.Fill(PlantEnabled, (sbyte)1);
        var dice = Dice.Of(1, 0, 1, 0, 0, 0, 0);
        (SchoolStar, Rnd) = (3, dice);
        SerchNewKentiku(student);
        SerchNewKentiku(student);

        Assert.Equal([4, 4, 5, 20, 4, 5, 20], dice.Asked);
        Assert.Equal(gates + 2, KentikuBillMax[gate]);
        Assert.Equal(
            ["研究できる施設が増えました", "校門 の最大数UP", "キャベツ の種を入手しました", "モモ の種を入手しました",
                "校門 の最大数UP", "ダイコン の種を入手しました", null],
            MessageText.Take(7));
        Assert.Equal((1, "キャベツ"), (EventCall[EventFlag.FirstSeed], PlantName[EventCall[EventFlag.FirstSeedPlant]]));
    }

    [Theory]
    [InlineData(CareerId.Doctor, Infirmary, false, false, true)]
    [InlineData(CareerId.Doctor, Library, true, true, false)]
    [InlineData(CareerId.Designer, ArtRoom, true, true, true)]
    [InlineData(CareerId.Designer, ArtRoom, false, true, false)]
    [InlineData(CareerId.Designer, ArtRoom, true, false, false)]
    [InlineData(CareerId.FirstRateUniversity, Library, false, false, true)]
    [InlineData(CareerId.FirstRateClerk, Library, true, true, false)]
    public void CareersComeToMindInTheirPlace(int careerId, int facilityId, bool nearSpot, bool eventsHeld, bool isFound)
    {
        int student = Dreamer(careerId, facilityId), career = DreamPointIndex[careerId], neighbour = Place(MusicRoom, 12, 12);
        (BillKouzi[neighbour], BillSenmon[neighbour][SenmonPointIndex[SpotId.Art]]) = (0, (sbyte)(nearSpot ? 1 : 0));
        Array.Fill(ZyugyoKaisai, eventsHeld ? 1 : 0);

        SerchNewDream(student);
        Assert.Equal(isFound ? (career, CareerState.Known, EventKind.PersonTalk) : (0, CareerState.Undiscovered, EventKind.None),
            (HumanDream[student], DreamEnabled[career], EventMode[0]));
    }

    [Fact]
    public void AGoalIsNotTakenTooSoonTooOftenOrWithoutAptitude()
    {
        int student = Dreamer(CareerId.FirstRateUniversity, Library), career = DreamPointIndex[CareerId.FirstRateUniversity];
        Action[] obstacles =
        [
            () => HumanZenkaiDreamDay[student] = 7,
            () => EventCall[EventFlag.DaysSinceCareerChange] = 5,
            () => HumanGokakuDream[student] = -1,
            () => HumanDream[student] = (sbyte)DreamPointIndex[CareerId.Nurse],
            () => DreamOB[career] = 3,
            () => HumanDream[Student()] = HumanDream[Student()] = (sbyte)career,
            () => (ZyuminSeikakuLevel[HumanZyumin[student]][2], DreamSiken[career]) = (1, 2000),
            () => SchoolStar = 1,
        ];

        var ready = new GameState();
        Assert.All(obstacles, obstacle =>
        {
            obstacle();
            Stay(student, HumanBill[student]);
            Assert.NotEqual(career, HumanDream[student]);
            ready.Restore();
        });
        Stay(student, HumanBill[student]);
        Assert.Equal((career, 0), (HumanDream[student], EventCall[EventFlag.DaysSinceCareerChange]));
    }

    /// <summary>The scores give chances of 22 and 20 percent.</summary>
    [Theory]
    [InlineData(21, true)]
    [InlineData(20, false)]
    public void SomeAptitudeIsEnoughForAGoal(short score, bool isEnough)
    {
        int student = Dreamer(CareerId.ThirdRateUniversity, Library);
        Array.Fill(ZyuminKamokuNow[HumanZyumin[student]], score);
        SerchNewDream(student);
        Assert.Equal(isEnough ? DreamPointIndex[CareerId.ThirdRateUniversity] : 0, HumanDream[student]);
    }

    /// <summary>A gifted student, ready for a goal, in a world that has only this one career.</summary>
    private static int Dreamer(int careerId, int facilityId)
    {
        int student = Enter(Student(), Place(facilityId, 10, 10));
        Array.Fill(ZyuminKamokuNow[HumanZyumin[student]], (short)100);
        Array.Fill(ZyuminSeikakuLevel[HumanZyumin[student]], (sbyte)5);
        Array.Clear(DreamEnabled);
        DreamEnabled[DreamPointIndex[careerId]] = CareerState.Undiscovered;
        (SchoolStar, HumanZenkaiDreamDay[student], EventCall[EventFlag.DaysSinceCareerChange], Rnd) = (5, 8, 6, Dice.Lowest);
        return student;
    }
}
