using Xunit;
using static form.GameForm;

namespace Tests.game.sim.campus;

/// <summary>Roads, paths, lawns and ponds join up.</summary>
public class SurfaceTests : Campus
{
    [Fact]
    public void ARoadMarksTheCellsBeforeAJunction()
    {
        for (int x = 4; x <= 8; x++)
            Assert.Equal(1, SimRoad(x, 5, 0));
        SimRoad(6, 4, 0);

        Assert.Equal([5, 16, 15, 16, 5], Row(4, 8, 5));
        Assert.Equal(4, MapData[6][4]);
        Assert.Equal(1, MapTest(6, 4));
    }

    /// <summary>Cells around the middle one, and the middle's tile in a path and in a pond.</summary>
    [Theory]
    [InlineData("", 0, 1)]
    [InlineData("w", 1, 5)]
    [InlineData("e", 1, 4)]
    [InlineData("we", 1, 3)]
    [InlineData("n", 0, 7)]
    [InlineData("s", 0, 6)]
    [InlineData("ns", 0, 2)]
    [InlineData("ne", 4, 9)]
    [InlineData("sw", 5, 8)]
    [InlineData("se", 6, 10)]
    [InlineData("nw", 12, 11)]
    [InlineData("wes", 8, 13)]
    [InlineData("nse", 9, 12)]
    [InlineData("wsn", 10, 15)]
    [InlineData("wen", 13, 14)]
    [InlineData("wens", 2, 0)]
    public void TilesFollowTheJoinedSides(string sides, int path, int pond)
    {
        Lay((x, y) => SimMyRoad(x, y, 1, 0));
        Assert.Equal(60 + path, MapData[10][10]);

        Lay((x, y) => SimGrass(0, x + 5, y, 0));
        Assert.Equal(120 + pond, MapData[15][10]);

        Lay((x, y) => SimMizu(0, x, y + 5, 0));
        Assert.Equal(pond, MapData[10][15]);

        void Lay(Action<int, int> lay)
        {
            lay(10, 10);
            foreach (char side in sides)
                lay(side == 'w' ? 9 : side == 'e' ? 11 : 10, side == 'n' ? 9 : side == 's' ? 11 : 10);
        }
    }

    [Fact]
    public void OtherSurfacesAreCoveredAndTheirNeighboursStay()
    {
        Pave(0, 4, 6, 5);
        Assert.Equal(0, SimMyRoad(5, 5, 0, 0));
        Assert.Equal(1, SimMyRoad(5, 5, 3, 2));
        Assert.Equal([41, 41, 41], Row(4, 6, 5));

        Assert.Equal(1, SimMyRoad(5, 5, 3, 0));
        Assert.Equal([41, 100, 41], Row(4, 6, 5));

        Assert.Equal(2, SimMyRoad(5, 5, 0, 1));
        Assert.Equal((0, 1), (MapIndex[5][5], MapData[5][5]));
        Assert.Equal(0, SimMyRoad(5, 5, 0, 1));
    }

    [Fact]
    public void GroundDecidesWhatCanBeLaid()
    {
        (MapTakasa[5][5], MapTakasa[6][5]) = (4, 5);

        Assert.Equal((1, 0), (SimRoad(5, 5, 2), SimRoad(6, 5, 2)));
        Assert.Equal((1, 0), (SimMyRoad(5, 5, 0, 2), SimMyRoad(6, 5, 0, 2)));
        Assert.Equal(0, SimGrass(0, 5, 5, 0));
        Assert.Equal((0, 0, 0), (SimRoad(1, 5, 0), SimRoad(26, 5, 0), SimMyRoad(5, 24, 0, 0)));
        Assert.Equal(0, MapIndex[1][5]);
    }

    [Fact]
    public void WaterAtTheEdgeRunsOnIntoTheRimAndStays()
    {
        MapTakasa[2][9] = 3;
        SimMizu(0, 2, 7, 0);
        Assert.Equal((5, 4), (MapData[2][7], MapData[1][7]));

        SimMizu(0, 2, 7, 1);
        Assert.Equal((0, 1), (MapIndex[2][7], MapData[2][7]));
        Assert.Equal((2, 1), (MapIndex[1][7], MapData[1][7]));

        SimMizu(0, 2, 9, 0);
        Assert.Equal((0, 2), (MapIndex[2][9], MapIndex[1][9]));
    }
}
