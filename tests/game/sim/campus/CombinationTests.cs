using System.Linq;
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
        int ground = Place(17, 10, 10), court = Place(44, 10, 11), machine = Place(15, 11, 10), far = Place(15, 20, 20);
        (BillKouzi[ground], BillKouzi[court], BillKouzi[far]) = (0, 0, 0);
        SerchSenmon2();
        Assert.Equal(0, SenmonPointList[0]);

        BillKouzi[machine] = 0;
        SerchSenmon2();
        Assert.Equal((3, 1, 1), (SenmonPointList[0], SenmonEnabled[0], EventCall[30]));
        Assert.Equal("『" + SenmonName[0] + "』が初誕生しました!!", Notice);
        Assert.Equal((12, 3, 0), (EventMode[0], EventTemp[0], EventMode[1]));
        Assert.Equal([78, 78, 78, 0],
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
        int gym = Place(31, 10, 10), front = Place(34, 12, 12), behind = Place(34, 8, 8), tree = Place(8, 11, 11);
        SubInputSenmon(9, 9, 0);

        Assert.Equal([4, 1, 0, 0], new[] { gym, front, behind, tree }.Select(i => (int)BillSenmon[i][0]));
        Assert.Equal(0, MapDrawFlag);
        for (int i = 0; i < 60; i++)
            SubInputSenmon(9, 9, 0);
        Assert.Equal((100, 61), (BillSenmon[gym][0], BillSenmon[front][0]));
    }
}
