using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.growth;

public class TeacherLevelTests : Visitors
{
    [Fact]
    public void ALevelCostsPointsOfEachKindAndRaisesThePayByWholeThousands()
    {
        int resident = HumanZyumin[Teacher()];
        (ZyuminSeikakuLevel[resident][0], ZyuminKyuyo[resident], SenseiUpPoint[3]) = (3, 123000, 4);
        ZyuminKamokuMax[resident][2] = 13;
        foreach ((int science, int sport, int? lacking) in new (int, int, int?)[]
            { (49, 54, ResearchKind.Sport), (49, 60, ResearchKind.Science), (50, 60, null) })
        {
            (KenkyuPoint[ResearchKind.Science], KenkyuPoint[ResearchKind.Sport]) = (science, sport);
            Assert.Equal(lacking, TeacherLevel.LackingKind(resident));
        }

        TeacherLevel.Raise(resident);
        Assert.Equal((4, 141000), (TeacherLevel.Of(resident), ZyuminKyuyo[resident]));
        Assert.Equal([0, 0, 5], KenkyuPoint[..3]);
        Assert.Equal((13, 0), (SenseiUpMax, SenseiUpPoint[3]));
    }
}
