using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.clock;

public class GatheringTests : ClockRules
{
    private readonly int host_, guest_;

    public GatheringTests()
    {
        (host_, guest_) = (AddStudent(), AddStudent());
        foreach (int person in new[] { host_, guest_ })
        {
            (HumanMode[person], HumanGoMeet[person]) = (PersonMode.Gathering, 0);
            ZyuminSeibetu[HumanZyumin[person]] = 0;
            Array.Fill(ZyuminSeikakuLevel[HumanZyumin[person]], (sbyte)1);
            MeetHumanMaxList[0][MeetHumanMax[0]++] = (short)person;
        }

        (MeetEnabled[0], MeetTime[0]) = (1, 1);
    }

    [Theory]
    [InlineData(2, 2, true, 3)]
    [InlineData(3, 1, false, 3)]
    [InlineData(3, 1, true, 4)]
    [InlineData(4, 3, false, 4)]
    [InlineData(4, 3, true, 5)]
    [InlineData(5, 5, false, 5)]
    [InlineData(5, 5, true, 6)]
    public void TheLivelierAPairTheLongerItTalks(int talent, int sociability, bool isLucky, int rounds)
    {
        foreach (int person in new[] { host_, guest_ })
        {
            ZyuminSeikakuLevel[HumanZyumin[person]][Trait.Talent] = (sbyte)talent;
            ZyuminSeikakuLevel[HumanZyumin[person]][Trait.Sociability] = (sbyte)sociability;
        }

        Rnd = isLucky ? Dice.Highest : Dice.Lowest;
        Assert.Equal(rounds * 55, RunToItsEnd());
        Assert.Equal((9, 18, 300), (HumanStop[host_], HumanStop[guest_], HumanMeetWait[guest_]));
        Assert.Equal((PersonMode.Idle, -1), (HumanMode[guest_], HumanGoMeet[guest_]));
    }

    [Fact]
    public void ItEndsAtOnceWhenSomebodyDropsOut()
    {
        DelHuman(guest_);
        Assert.Equal(2, RunToItsEnd());
        Assert.Equal(PersonMode.Idle, HumanMode[host_]);
    }

    [Fact]
    public void TheChairOnlyStaysToPassTheCostumeOn()
    {
        (ZyugyoZikkoIndex, ZyugyoZikkoHuman, HumanKigae[guest_]) = (20, guest_, 3);
        Assert.Equal(110, RunToItsEnd());
        Assert.Equal((3, 15), (HumanKigae[host_], HumanMeetWait[guest_]));
    }

    /// <summary>Draws: catching, a crush, the kind, the points, their floor, the aura's boost, its cap.</summary>
    [Theory]
    [InlineData(false, 0, 0, new[] { 1, 4 }, 4, 0)]
    [InlineData(false, 0, 2, new[] { 1, 1, 0 }, 3, 0)]
    [InlineData(false, 0, 7, new[] { 0 }, 0, 5)]
    [InlineData(false, 0, 7, new[] { 1, 1, 0, 1 }, 2, 0)]
    [InlineData(true, 0, 0, new[] { 0 }, 0, 5)]
    [InlineData(true, 0, 9, new[] { 0, 0 }, 0, 7)]
    [InlineData(true, 9, 9, new[] { 0, 1, 2, 2 }, 5, 5)]
    [InlineData(false, 9, 0, new[] { 1, 8, 2, 2 }, 17, 5)]
    [InlineData(false, 9, 0, new[] { 1, 7, 3 }, 10, 7)]
    [InlineData(false, 2, 0, new[] { 1, 8, 3, 1 }, 13, 0)]
    public void ARoundBringsAnAuraOrPoints(bool isMixed, int aura, int listenersAura, int[] draws, int points, int auraAfter)
    {
        EventCall[EventFlag.AuraUnlocked] = 1;
        (HumanFireNow[host_], HumanFireNow[guest_]) = ((sbyte)aura, (sbyte)listenersAura);
        var dice = Dice.Of(draws);
        Rnd = dice;
        SmallTalk.Hold(host_, guest_, 3, isMixed);
        Assert.Equal((20 + points, auraAfter, draws.Length), (KenkyuPoint[1], HumanFireNow[host_], dice.Asked.Count));
        Assert.Equal(isMixed, Array.IndexOf(TakeEvents(), (EventKind.Newspaper, ArticleId.BoyMeetsGirl, host_)) >= 0);
    }

    [Fact]
    public void TheLongerAPairTalksTheBetterItsIdeas()
    {
        Rnd = Dice.Highest;
        Assert.Equal([4, 6, 8], Enumerable.Range(1, 3).Select(round =>
        {
            KenkyuPoint[ResearchKind.Sport] = 0;
            SmallTalk.Hold(host_, guest_, round, isMixed: false);
            return KenkyuPoint[ResearchKind.Sport];
        }));
    }

    /// <summary>The gathering's age when it ends.</summary>
    private static int RunToItsEnd()
    {
        int age = 1;
        for (; MeetEnabled[0] != 0 && age < 1000; age++)
            Gatherings.Step();
        return age;
    }
}
