using form;
using Tests.game.sim.growth;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.events;

/// <summary>What exams, school events, failed tasks and the parents of newcomers bring to the school.</summary>
public class RewardTests : Visitors
{
    /// <summary>The school stays on rank 30 with an average total of 259.</summary>
    [Fact]
    public void EachExamPaysForItsAverageAndBringsTheNextPrizeDownToTheRank()
    {
        (SchoolRank[0], SchoolSeiseki[0]) = (30, 259);
        foreach (int reward in new[] { 550_000, 750_000, 1_050_000, 1_250_000, 250_000 })
        {
            EventNextShikin = KaiwaNextShikin = 0;
            ExamRewards.Pay();
            Assert.Equal(reward, EventNextShikin + KaiwaNextShikin);
        }
    }

    /// <summary>The ball games weigh sport with 5. The draws: the kind, then the points.</summary>
    [Theory]
    [InlineData(3, 0, 22, 0, 9, 1, 0)]
    [InlineData(3, 0, 2, 0, 0, 0, 1)]
    [InlineData(3, 5, 7, 0, 0, 0, 1)]
    [InlineData(0, 0, 4, 0, 4, 2)]
    [InlineData(0, 0, 0, 0, 4, 1)]
    [InlineData(0, 5, 5, 0, 4, 1)]
    [InlineData(0, 5, 8, 0, 4, 3)]
    public void CostumeAndAuraRaiseThePointsOfASchoolEvent(sbyte costume, sbyte aura, int points, params int[] draws)
    {
        int student = Student();
        (ZyugyoIndex, HumanKigae[student], HumanFireNow[student]) = (ZyugyoPointIndex[42], costume, aura);
        (ZyugyoUpKenkyu[ResearchKind.Sport], KenkyuPoint[ResearchKind.Sport]) = (10, 970);
        Dice dice = Draws(draws);

        Assert.Equal((ResearchKind.Sport, points), SchoolEventPoints.Bring(student));
        Assert.Equal((Math.Max(aura - 3, 0), draws.Length), (HumanFireNow[student], dice.Asked.Count));
        Assert.Equal(970, KenkyuPoint[ResearchKind.Sport]);
        SchoolEventPoints.HandOver();
        Assert.Equal(Math.Min(980 + points, 999), KenkyuPoint[ResearchKind.Sport]);
    }

    [Theory]
    [InlineData(1, 0, 41, 15, 5, 1)]
    [InlineData(2, 0, 40, 20, 4, 1)]
    [InlineData(3, 0, 41, 24, 0, 0)]
    [InlineData(3, 1, 41, 12, 0, 0)]
    [InlineData(4, 0, 0, 0)]
    public void AFailedTaskBringsPointsUnlessTheMonthSawTooMany(sbyte tried, sbyte doubled, int owned, int points, params int[] draws)
    {
        EventMonthCall[MonthFlag.TasksTried] = tried;
        EventMonthCall[MonthFlag.ConsolationDoubled] = doubled;
        KenkyuPoint[ResearchKind.Science] = owned;
        Dice dice = Draws(draws);
        Assert.Equal((points, draws.Length), (TaskConsolation.Draw(ResearchKind.Science), dice.Asked.Count));
    }

    /// <summary>Sums in ten thousands, but for the funds.</summary>
    [Theory]
    [InlineData(0, 0, 2500, 500000, 0)]
    [InlineData(1, 1, 2500, 500000, 50)]
    [InlineData(2, 0, 600, 500000, 12, 1)]
    [InlineData(2, 0, 600, 500000, 0, 2)]
    [InlineData(2, 0, 2000, 500000, 40, 1, 3)]
    [InlineData(3, 0, 2000, 500000, 40, 2)]
    [InlineData(3, 0, 1999, 500000, 0, 2)]
    [InlineData(3, 3, 649, 500000, 12)]
    [InlineData(3, 0, 600, 100000, 0)]
    [InlineData(3, 0, 600, 99999, 12)]
    public void ParentsDonateByTurnWealthAndNeed(int before, int sinceDonation, int income, long funds, int donation, params int[] draws)
    {
        (SchoolData[0], SchoolData[1], Shikin) = (before, sinceDonation, funds);
        Dice dice = Draws(draws);
        Assert.Equal((donation, draws.Length), (ParentsDonation.Draw(income), dice.Asked.Count));
        Assert.Equal((before + 1, donation > 0 ? 0 : sinceDonation + 1), (SchoolData[0], SchoolData[1]));
    }

    private static Dice Draws(int[] draws)
    {
        var dice = Dice.Of(draws);
        Rnd = dice;
        return dice;
    }
}
