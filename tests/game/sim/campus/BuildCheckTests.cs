using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.campus;

public class BuildCheckTests : Campus
{
    private const int OneCell = FacilityId.Fountain, FourCells = FacilityId.Gym, Limited = FacilityId.StaffRoom;

    public BuildCheckTests() => (PointX, PointY) = (10, 10);

    /// <summary>Ground under the anchor: occupant, tile and height.</summary>
    [Theory]
    [InlineData(0, 20, 20, 0)]
    [InlineData(0, 1, 3, 2)]
    [InlineData(1, 5, 0, 3)]
    [InlineData(1, 45, 0, 3)]
    [InlineData(1, 105, 0, 0)]
    [InlineData(1, 145, 0, 0)]
    [InlineData(1, 125, 0, 3)]
    [InlineData(2, 0, 0, 3)]
    public void GroundMustBeFlatAndFree(sbyte index, short data, sbyte height, int expected)
    {
        (MapIndex[10][10], MapData[10][10], MapTakasa[10][10]) = (index, data, height);
        PointerIndex = OneCell;
        Assert.Equal(expected, CheckBuild());
    }

    [Fact]
    public void TheLastFindingCounts()
    {
        PointerIndex = FourCells;
        MapIndex[9][10] = 2;
        Assert.Equal(3, CheckBuild());
        MapTakasa[10][9] = 20;
        Assert.Equal(2, CheckBuild());
        PointX = 2;
        Assert.Equal(4, CheckBuild());
    }

    [Fact]
    public void LimitsCountWhatStands()
    {
        PointerIndex = Limited;
        Assert.Equal(5, CheckBuild());
        KentikuBillMax[KentikuPointIndex[Limited]] = 2;
        Place(Limited, 20, 20);
        Assert.Equal(0, CheckBuild());
        Place(Limited, 15, 15);
        Assert.Equal(5, CheckBuild());
    }

    /// <summary>Each kind of gate stands on its own two edges; away from them nothing else matters.</summary>
    [Theory]
    [InlineData(FacilityId.GateAlongX, 10, 2, 2)]
    [InlineData(FacilityId.GateAlongX, 10, 23, 0)]
    [InlineData(FacilityId.GateAlongX, 10, 5, 6)]
    [InlineData(FacilityId.GateAlongY, 2, 10, 0)]
    [InlineData(FacilityId.GateAlongY, 25, 10, 0)]
    [InlineData(FacilityId.GateAlongY, 24, 10, 7)]
    public void GatesStandOnTheirEdges(int type, int x, int y, int expected)
    {
        MapTakasa[10][2] = 3;
        KentikuBillMax[KentikuPointIndex[type]] = 1;
        (PointerIndex, PointX, PointY) = (type, x, y);
        Assert.Equal(expected, CheckBuild());
    }

    [Fact]
    public void DemolitionCostsByWhatStands()
    {
        SimGrass(0, 5, 5, 0);
        SimMizu(0, 6, 5, 0);
        Place(FacilityId.BronzeStatue, 7, 5);
        Assert.Equal((1000, 0, 5000, 0), (HakaiCost(5, 5), HakaiCost(6, 5), HakaiCost(7, 5), HakaiCost(8, 5)));
        Assert.Equal(0, MapNedan(0, 0));
    }
}
