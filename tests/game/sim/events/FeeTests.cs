using form;
using Tests.game.sim.growth;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.events;

/// <summary>What decisions cost the school or bring it. It has no funds.</summary>
public class FeeTests : Visitors
{
    [Theory]
    [InlineData(0, 20000)]
    [InlineData(2, 60000)]
    public void ATaskCostsHalfTheBaseFeeOfItsCourseAndAsMuchForEachLevel(sbyte level, int fee)
    {
        (KadaiLevelNow[1], KadaiUpGessya[1][0]) = (level, 40000);
        TaskFee.Pay(1);
        Assert.Equal(-fee, Shikin);
    }

    [Fact]
    public void TheChairOfASchoolEventGetsACostumeAndTheSchoolPays()
    {
        int ballGames = ZyugyoPointIndex[42], chair = Student();
        (ZyugyoHiyou[ballGames], ZyugyoKigae[ballGames]) = (300000, 4);
        SchoolEventDays.Prepare(ballGames, chair);
        Assert.Equal((-300000L, 4, true), (Shikin, HumanKigae[chair], People.IsEventChair(chair)));
        Assert.Equal(1, ZyugyoKaisai[ballGames]);
    }

    /// <summary>120,000 yen were agreed.</summary>
    [Theory]
    [InlineData(7, 600000, 60000)]
    [InlineData(7, 599999, 240000)]
    [InlineData(22, 600000, 240000)]
    [InlineData(23, 600000, 120000)]
    public void LuckHalvesOrDoublesTheFeeOfATrip(sbyte luck, long funds, int fee)
    {
        (SisterGoRndm100, Shikin, OfferHousyu[OfferIndex]) = (luck, funds, 120000);
        Assert.Equal(fee, Invitations.Fee());
    }

    [Fact]
    public void ADismissedTeacherGetsAMonthsSalary()
    {
        int teacher = Teacher();
        ZyuminKyuyo[HumanZyumin[teacher]] = 123000;
        Assert.Equal(123000, Hiring.SeverancePay(teacher));
    }

    [Fact]
    public void ATransferStudentPaysThreeMonthsOfTuition()
    {
        Array.Clear(KadaiEnabled);
        (KadaiEnabled[1], KadaiLevelNow[1], KadaiUpGessya[1][1]) = (TaskState.SetUp, 1, 7000);
        Assert.Equal(21000, Arrivals.EntranceFee);
    }
}
