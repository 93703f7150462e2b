using Xunit;
using static form.GameForm;

namespace Tests.game.sim.campus;

public class TerrainTests : Campus
{
    [Fact]
    public void ASingleHillGetsARingOfSlopes()
    {
        SimTakasa(10, 10, 0, 0);

        Assert.Equal([12, 3, 7], Heights(9));
        Assert.Equal([4, 20, 2], Heights(10));
        Assert.Equal([8, 1, 5], Heights(11));

        static int[] Heights(int y) => [MapTakasa[9][y], MapTakasa[10][y], MapTakasa[11][y]];
    }

    /// <summary>A gap too narrow for slopes rises along: straight ahead, at a knight's move, and on the diagonal.</summary>
    [Theory]
    [InlineData(12, 10, 11, 10)]
    [InlineData(12, 11, 11, 11)]
    [InlineData(12, 12, 11, 11)]
    public void GapsRiseAlongOrNothingDoes(int x, int y, int gapX, int gapY)
    {
        SimTakasa(10, 10, 0, 0);
        SimTakasa(x, y, 0, 0);
        Assert.Equal((0, 20, 20), (TTakaOK, MapTakasa[x][y], MapTakasa[gapX][gapY]));

        foreach (sbyte[] column in MapTakasa)
            Array.Clear(column);
        SimTakasa(10, 10, 0, 0);
        SimRoad(10, 11, 0);
        SimTakasa(x, y, 0, 0);
        Assert.NotEqual(0, TTakaOK);
        Assert.Equal((20, 0), (MapTakasa[10][10], MapTakasa[x][y] / 20));
    }

    [Fact]
    public void LandEndsAtLevelThreeAndNeedsFreeGround()
    {
        foreach (sbyte[] column in MapTakasa)
            Array.Fill(column, (sbyte)60);
        SimTakasa(10, 10, 0, 0);
        Assert.Equal((1, 60), (TTakaOK, MapTakasa[10][10]));

        foreach (sbyte[] column in MapTakasa)
            Array.Fill(column, (sbyte)45);
        SimTakasa(10, 10, 0, 0);
        Assert.Equal(60, MapTakasa[10][10]);

        MapIndex[15][15] = 1;
        SimTakasa(16, 16, 0, 0);
        Assert.Equal(45, MapTakasa[16][16]);
    }

    [Theory]
    [InlineData(41, 21)]
    [InlineData(20, 0)]
    [InlineData(7, 0)]
    public void LoweringTakesALevel(sbyte before, sbyte after)
    {
        MapTakasa[10][10] = before;
        SimTakasa(10, 10, 1, 0);
        Assert.Equal((after, 0), (MapTakasa[10][10], MapTakasa[11][10]));
    }

    /// <summary>Water and slopes run into the rim, so land can rise right beside it; beyond the stored map lies flat
    /// land.</summary>
    [Fact]
    public void LandRisesAtTheCornersOfTheMap()
    {
        foreach ((int x, int y) in new[] { (2, 2), (25, 2), (2, 23), (25, 23) })
        {
            SimTakasa(x, y, 0, 0);
            Assert.Equal(20, MapTakasa[x][y]);
        }

        MapTakasa[0][5] = MapTakasa[1][5] = 20;
        SimTakasa(2, 5, 0, 0);
        Assert.Equal(0, MapTakasa[28][2]);
    }

    [Theory]
    [InlineData(40, 0, 0, -30)]
    [InlineData(24, 300, 0, -22)]
    [InlineData(21, 0, 0, -30)]
    [InlineData(22, 599, 0, -15)]
    [InlineData(3, 0, 400, -10)]
    [InlineData(25, 300, 300, -15)]
    public void FeetFollowRamps(sbyte height, int x, int y, int expected)
    {
        MapTakasa[7][8] = height;
        (HumanX[3], HumanY[3]) = ((short)(7 * 600 + x), (short)(8 * 600 + y));
        Assert.Equal(expected, TakasaY(3));
    }
}
