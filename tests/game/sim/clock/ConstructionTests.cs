using System.Linq;
using form;
using Tests.game.sim.campus;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.clock;

public class ConstructionTests : Campus
{
    public ConstructionTests() => TimeDay = 20;

    [Fact]
    public void ASiteShowsScaffoldAndFrameOnEveryCellThenTheBuilding()
    {
        int slot = Begin(FacilityId.FirstYearRoom), stage = KentikuKouziTime[BillKentiku[slot]] + 1;
        int[] parts = [BillObjec[slot], .. BillPlusObjec[slot][..3].Select(part => (int)part)];
        Run(stage);
        Assert.Equal([(60, 252), (30, 237), (90, 237), (60, 222)], parts.Select(part => ((int)ObjecX[part], (int)ObjecY[part])));
        Run(stage);
        Assert.Equal([(88, 244), (88, 229), (88, 229), (88, 214)], parts.Select(part => ((int)ObjecTY[part], (int)ObjecY[part])));
        Run(stage - 1);
        Assert.False(Facilities.IsFinished(slot));
        Run(1);
        Assert.Equal((true, ObjectKind.Facility, 1), (Facilities.IsFinished(slot), ObjecSyurui[parts[0]], SenmonMode));
    }

    /// <summary>Else building and demolishing would use up the objects of the campus.</summary>
    [Fact]
    public void EveryFinishedTypeShowsAllItsObjectsAndGivesThemAllBack()
    {
        for (int type = 0; type < KentikuMax; type++)
        {
            if (KentikuMode[type] is FacilityMode.Tool or FacilityMode.Gate)
                continue;
            int slot = Begin(KentikuPoint[type]);
            while (BillKouzi[slot] > 0)
                Run(1);
            Assert.All(ObjectsOfFacilities(),
                part => Assert.Equal((1, ObjectKind.Facility), (ObjecVisible[part], ObjecSyurui[part])));

            PointerBill = slot;
            SimKentiku(KentikuPoint[type], 10, 8, 1, 1);
            Assert.Empty(ObjectsOfFacilities());
            foreach (sbyte[] column in MapIndex)
                Array.Clear(column);
        }
    }

    [Theory]
    [InlineData(8, 7, false)]
    [InlineData(10, 9, false)]
    [InlineData(8, 6, true)]
    [InlineData(11, 9, true)]
    public void AFacilityThatNoRoadTouchesComplains(int roadX, int roadY, bool complains)
    {
        int slot = Place(FacilityId.FirstYearRoom, 10, 8);
        MapIndex[roadX][roadY] = Ground.Walkable;
        Rnd = Dice.Highest;
        Run(2);
        Assert.Equal(complains ? (Phrase.NoRoad, 29) : (Phrase.None, 999),
            (ObjecFukidasiIndex[BillObjec[slot]][BalloonLine.Phrase], BillTime[slot]));
    }

    private static int[] ObjectsOfFacilities() =>
    [
        .. Enumerable.Range(0, ObjecMax)
            .Where(part => ObjecEnabled[part] == 1 && ObjecSyurui[part] is ObjectKind.Facility or ObjectKind.BuildingSite),
    ];

    private static int Begin(int facilityId)
    {
        Shikin = 100000000;
        KentikuBillMax[KentikuPointIndex[facilityId]] = -1;
        Assert.Equal(0, SimKentiku(facilityId, 10, 8, 0, 0));
        return BillIndex;
    }

    private static void Run(int ticks)
    {
        for (int i = 0; i < ticks; i++)
            Construction.Step();
    }
}
