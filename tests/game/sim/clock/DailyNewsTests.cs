using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.clock;

public class DailyNewsTests : ClockRules
{
    [Fact]
    public void AQuietSchoolGetsItsPlacesAndItsArticlesByTheDate()
    {
        var articles = new List<(int Week, int Article)>();
        var places = new List<int>();
        for (int week = 13; week < 2400; week++)
        {
            int before = SchoolSeitoMax[0];
            articles.AddRange(Day(week).Select(queued => (week, queued.Item2)));
            if (SchoolSeitoMax[0] > before)
                places.Add(week);
        }

        Assert.Equal(
            [
                (14, 0), (22, 3), (35, 58), (38, 53), (65, 44), (82, 52), (148, 47), (192, 15), (336, 16),
                (672, 17), (1392, 18), (2352, 19),
            ],
            articles);
        Assert.Equal([15, 25, 39, 52, 96], places);
    }

    [Fact]
    public void ArticlesDueTogetherComeOneADayAndTheRankAfterThem()
    {
        int[] students = [.. Enumerable.Range(0, 5).Select(_ => AddStudent())];
        Array.Fill(ZyuminTestTen[HumanZyumin[students[2]]], (sbyte)60);
        Array.Fill(ZyuminTestTen[HumanZyumin[students[3]]], (sbyte)60);
        KentikuBillMax[KentikuPointIndex[FacilityId.GateAlongY]] = 5;
        EventCall[EventFlag.FirstSeed] = 1;

        Assert.Equal(
            [
                (EventKind.Newspaper, ArticleId.MoreGates, 0), (EventKind.Newspaper, ArticleId.NewPlant, 0),
                (EventKind.Newspaper, ArticleId.Score200, students[2]), (EventKind.Newspaper, ArticleId.Score300, students[2]),
                (EventKind.SizeUp, 0, 0),
            ],
            Enumerable.Range(16, 5).SelectMany(Day));
    }

    [Theory]
    [InlineData(2, 48, 14, 1, 0)]
    [InlineData(3, 144, 18, 3, 280)]
    [InlineData(4, 240, 20, 6, 400)]
    public void ARankNeedsEveryOneOfItsConditions(int rank, int week, int students, int spots, int score)
    {
        SilenceThePaper();
        SchoolStar = (sbyte)rank;
        Assert.True(Grows(week, students, spots, score));
        Assert.False(Grows(week - 1, students, spots, score));
        Assert.False(Grows(week, students - 1, spots, score));
        Assert.False(Grows(week, students, spots - 1, score));
        Assert.Equal(score == 0, Grows(week, students, spots, score - 1));

        static bool Grows(int week, int students, int spots, int score)
        {
            (SchoolHumanMax[0], SchoolSeiseki[0]) = (students, (short)score);
            Array.Clear(SenmonPointList);
            Array.Fill(SenmonPointList, (short)1, 0, spots);
            return Day(week).Contains((EventKind.SizeUp, 0, 0));
        }
    }

    [Fact]
    public void ASpecialTeacherAppliesOnceThePaperHasReportedTheSpot()
    {
        SenmonPointList[SpotId.Ghost] = 1;
        Assert.Equal([(EventKind.Newspaper, ArticleId.FirstSpot + SpotId.Ghost, 0)], Day(16));
        Assert.Equal([(EventKind.PersonTalk, PersonTalkId.Application, ZyuminPointIndex[150])], Day(17));
    }

    [Fact]
    public void ATaskIsProposedWithEnoughLevelsScoreAndFacilities()
    {
        SilenceThePaper();
        Array.Fill(KadaiLevelNow, (sbyte)3, 0, 5);
        SchoolSeiseki[0] = 220;
        KaishaPListMax[FacilityId.SportsGround] = KaishaPListMax[FacilityId.TennisCourt] = 1;
        Assert.Equal([KadaiPointIndex[5]], Day(16).Select(queued => queued.Item3));
        KaishaPListMax[FacilityId.BasketballCourt] = 1;
        Assert.Equal([KadaiPointIndex[5], KadaiPointIndex[6]], Day(17).Select(queued => queued.Item3));
    }

    [Fact]
    public void ATeacherAsksForTrainingFortyDaysAfterTheLast()
    {
        SilenceThePaper();
        Array.Fill(KenkyuPoint, 30);
        Rnd = Dice.Lowest;
        var wishes = new List<int>();
        for (int day = 1; day <= 40; day++)
        {
            SetDate(20, 0);
            DayEnd.Run();
            wishes.AddRange(Day(21).Select(_ => day));
        }

        Assert.Equal([40], wishes);
    }

    private static void SilenceThePaper() => Array.Fill(NewsTalk, (short)1);

    /// <summary>The second tick of the day must add nothing.</summary>
    private static (int, int, int)[] Day(int week)
    {
        SetDate(week, 11500);
        DailyNews.Step();
        DailyNews.Step();
        return TakeEvents();
    }
}
