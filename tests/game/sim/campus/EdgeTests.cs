using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.campus;

/// <summary>Walls and fences stand on the open edges, and only there.</summary>
public class EdgeTests : Campus
{
    private const int Wall = ObjectKind.Wall, Fence = ObjectKind.Fence;

    [Theory]
    [InlineData(0, new[] { 0, 32, 0, 32 })]
    [InlineData(1, new[] { 64, 96, 64, 96 })]
    public void ALonePathIsFencedAllAround(int kind, int[] columns)
    {
        SimMyRoad(10, 10, kind, 0);
        Assert.Equal(1, SimFence(10, 10, 0, 0));
        SimFence(10, 10, 0, 0);

        List<int> pieces = Pieces(Fence);
        Assert.Equal(columns, pieces.Select(i => (int)ObjecCX[i]));
        Assert.Equal([(-2, 281), (29, 281), (28, 296), (-1, 296)], pieces.Select(i => ((int)ObjecX[i], (int)ObjecY[i])));
    }

    [Fact]
    public void PlantsLeaveAnEdgeOpenAndEverythingElseClosesIt()
    {
        SimMyRoad(10, 10, 0, 0);
        Place(FacilityId.FlowerBed, 10, 9);
        Place(FacilityId.Shop, 11, 10);
        SimMizu(0, 10, 11, 0);
        SimRoad(9, 10, 0);

        Assert.Equal([1, 0, 0, 0], SerchFence(10, 10));
        Assert.Equal((1, 0), (FenceBill(10, 9), WallBill(11, 10)));
        Assert.Equal([0, 0, 0, 0], SerchFence(10, 9));
        Assert.Equal([0, 1, 1, 1], SerchFence(Put(FacilityId.BronzeStatue).X, 20));
    }

    [Fact]
    public void WallsOfAStraightCorridorJoin()
    {
        for (int y = 9; y <= 12; y++)
            SimMyRoad(10, y, 3, 0);
        for (int y = 9; y <= 12; y++)
            SimWall(10, y, 0, 0);

        // Upper left edge by row: look in the sheet, then the joint.
        var left = Pieces(Wall).Where(i => ObjecX[i] == 30 * (10 - ObjecTY[i]) - 2).OrderBy(i => ObjecTY[i]).ToList();
        Assert.Equal([33, 0, 0, 33], left.Select(i => (int)ObjecCX[i]));
        Assert.Equal([99, 0, 0, 0], left.Select(i => (int)ObjecCY[i]));
        Assert.Equal(10, Pieces(Wall).Count);
    }

    [Fact]
    public void SteepEdgesOfARampStayOpen()
    {
        MapTakasa[10][10] = 22;
        SimMyRoad(10, 10, 3, 0);
        SimWall(10, 10, 0, 0);

        List<int> pieces = Pieces(Wall);
        Assert.Equal([(30, 132), (0, 132)], pieces.Select(i => ((int)ObjecX[i], (int)ObjecCY[i])));
        Assert.Equal(300 - 15 - 19 - 14, ObjecY[pieces[0]]);

        MapTakasa[10][10] = 5;
        Assert.Equal(0, SimWall(10, 10, 0, 0));
        Assert.Equal([1, 1, 1, 1], SerchWall(10, 10));
    }

    [Fact]
    public void AFullCampusSkipsPiecesAndTheRimKeepsThem()
    {
        SimMyRoad(10, 10, 0, 0);
        Array.Fill(ObjecEnabled, (sbyte)1);
        ObjecEnabled[7] = 0;
        Assert.Equal(1, SimFence(10, 10, 0, 0));
        Assert.Equal(Fence, ObjecSyurui[7]);

        Assert.Equal((0, 0), (SimFence(1, 5, 0, 0), SimWall(5, 24, 0, 0)));
    }

    private static (int X, int Y) Put(int type)
    {
        Place(type, 20, 20);
        SimRoad(20, 19, 0);
        return (20, 20);
    }

    private static List<int> Pieces(int kind) =>
        Enumerable.Range(0, ObjecMax).Where(i => ObjecEnabled[i] == 1 && ObjecSyurui[i] == kind).ToList();
}
