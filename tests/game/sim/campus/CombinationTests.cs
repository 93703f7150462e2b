using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.campus;

public class CombinationTests : Campus
{
    public CombinationTests()
    {
        Array.Clear(SenmonEnabled);
        TimeDay = TimeFirstDay + 1;
    }

    /// <summary>The first combination: sports ground, basketball court and vending machine.</summary>
    [Fact]
    public void NeighboursBecomeAPopularSpotOnceAllAreFinished()
    {
        int ground = Place(FacilityId.SportsGround, 10, 10), court = Place(FacilityId.BasketballCourt, 10, 11);
        int machine = Place(FacilityId.VendingMachine, 11, 10), far = Place(FacilityId.VendingMachine, 20, 20);
        (BillKouzi[ground], BillKouzi[court], BillKouzi[far]) = (0, 0, 0);
        SerchSenmon2();
        Assert.Equal(0, SenmonPointList[0]);

        BillKouzi[machine] = 0;
        SerchSenmon2();
        Assert.Equal((3, 1, 1), (SenmonPointList[0], SenmonEnabled[0], EventCall[EventFlag.SpotAnnounced]));
        Assert.Equal("『" + SenmonName[0] + "』が初誕生しました!!", Notice);
        Assert.Equal((EventKind.DeputyHeadTalk, DeputyHeadTalkId.FirstSpot, EventKind.None),
            (EventMode[0], EventTemp[0], EventMode[1]));
        Assert.Equal([Phrase.PopularSpot, Phrase.PopularSpot, Phrase.PopularSpot, 0],
            new[] { ground, court, machine, far }.Select(i => (int)ObjecFukidasiIndex[BillObjec[i]][0]));
        Assert.Equal((true, 0), (BillSenmon[ground][0] > BillSenmon[machine][0], BillSenmon[far][0]));
        Assert.InRange(BillSenmon[ground][0], (sbyte)1, (sbyte)100);

        MessageTime[0] = 0;
        MessageText[0] = "";
        sbyte strength = BillSenmon[ground][0];
        SerchSenmon2();
        Assert.Equal(("", strength, 0), (Notice, BillSenmon[ground][0], EventMode[1]));

        BillEnabled[machine] = 0;
        (MapIndex[11][10], MapData[11][10]) = (0, 1);
        SerchSenmon2();
        Assert.Equal((0, 0, 1), (SenmonPointList[0], BillSenmon[ground][0], SenmonEnabled[0]));
    }

    [Fact]
    public void StrengthAroundALargeMemberReachesTwoCellsTowardsTheViewer()
    {
        int gym = Place(FacilityId.Gym, 10, 10), tree = Place(FacilityId.CherryTree, 11, 11);
        int front = Place(FacilityId.Shop, 12, 12), behind = Place(FacilityId.Shop, 8, 8);
        SubInputSenmon(9, 9, 0);

        Assert.Equal([4, 1, 0, 0], new[] { gym, front, behind, tree }.Select(i => (int)BillSenmon[i][0]));
        Assert.Equal(0, MapDrawFlag);
        for (int i = 0; i < 60; i++)
            SubInputSenmon(9, 9, 0);
        Assert.Equal((100, 61), (BillSenmon[gym][0], BillSenmon[front][0]));
    }
}
