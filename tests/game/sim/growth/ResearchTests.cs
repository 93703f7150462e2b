using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.growth;

public class ResearchTests : Visitors
{
    /// <summary>The staff room asks for 150 points of arts, 120 of science and 100 of sport.</summary>
    [Fact]
    public void AResearchTakesPointsOfEachKindAndMakesTheNextOneDearer()
    {
        int staffRoom = KentikuPointIndex[FacilityId.StaffRoom];
        foreach ((int arts, int science, int? lacking) in new (int, int, int?)[]
            { (149, 120, ResearchKind.Arts), (149, 119, ResearchKind.Science), (155, 120, null) })
        {
            (KenkyuPoint[0], KenkyuPoint[1], KenkyuPoint[2]) = (arts, science, 100);
            Assert.Equal(lacking, Research.LackingKind(staffRoom));
        }

        Research.Start(staffRoom);
        Assert.Equal([5, 0, 0], KenkyuPoint[..3]);
        Research.CountAsDone();
        Assert.Equal(165, KenkyuCost(staffRoom, 0));
    }

    [Fact]
    public void ResearchGrowsDearerAndPointsHaveACeiling()
    {
        int staffRoom = KentikuPointIndex[FacilityId.StaffRoom];
        Assert.Equal((150, 250000), (KenkyuCost(staffRoom, 0), KenkyuCost(staffRoom, 4)));
        SchoolKenMax = 3;
        Assert.Equal((195, 325000, 0), (KenkyuCost(staffRoom, 0), KenkyuCost(staffRoom, 4), KenkyuCost(staffRoom, 5)));
        SchoolKenMax = 100;
        Assert.Equal(999, KenkyuCost(staffRoom, 0));
    }
}
