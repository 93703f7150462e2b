/*
 * Checks the road search of SerchRoad on campuses drawn from short strings. Lay turns such a
 * string into walkable cells, Place adds facilities, and Waypoints turns the stored route of
 * person 0 back into a string. With 0 as its sixth argument the search just answers 0 or -1; with
 * 1 it stores the route in HumanPX, HumanPY and HumanPMax and returns the length in cells. A
 * search that fails leaves the stored route as it was, and several tests rely on that.
 */
using System.Linq;
using form;
using Tests.game.sim.campus;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.people;

public class RoadSearchTests : Campus
{
    /// <summary>Roads are lines through their corners, with ";" between them; the start is (3, 5).</summary>
    [Theory]
    [InlineData("3,5 7,5", FacilityId.Fountain, 8, 5, 5, Heading.East, "4,5 7,5 8,5")]
    [InlineData("3,5 7,5 7,9", FacilityId.Fountain, 7, 10, 9, Heading.South, "4,5 7,5 7,9 7,10")]
    [InlineData("3,5 3,6", FacilityId.Fountain, 4, 5, 1, Heading.East, "3,5 4,5")]
    [InlineData("3,5 10,5 10,7", FacilityId.Gym, 12, 8, 10, Heading.East, "4,5 10,5 10,7 11,7")]
    [InlineData("3,5 9,5;4,5 4,2 11,2 11,4;10,3 10,4", FacilityId.Fountain, 10, 5, 13, Heading.South, "4,5 4,2 10,2 10,4 10,5")]
    public void ARouteIsItsFirstCellItsCornersTheDoorAndTheGoal(string roads, int facilityId, int x, int y, int length,
        int heading, string waypoints)
    {
        // The second row has 4 + 4 + 1 = 9 steps. In the last row the road at (9, 5) touches the
        // fountain after 7 steps, yet the route round by the north with 13 is expected, so the
        // search is not bound to the shortest way. The gym is entered at (11, 7), the first of its
        // cells that the road meets, not at the (12, 8) it was placed with.
        Lay(roads);
        Place(facilityId, x, y);
        // A stale position in the route, so that its reset to 0 can be seen below.
        HumanPNow[0] = 9;

        Assert.Equal(0, SerchRoad(0, 3, 5, x, y, 0, 0));
        Assert.Equal(0, HumanPMax[0]);
        Assert.Equal(length, SerchRoad(0, 3, 5, x, y, 1, 1));
        Assert.Equal(waypoints, Waypoints());
        // The person stands on the middle of the start cell: 3 * 600 + 300 = 2100 and 5 * 600 +
        // 300 = 3300.
        Assert.Equal((heading, 0, 2100, 3300), (HumanNarabuDirec[0], HumanPNow[0], HumanX[0], HumanY[0]));
    }

    [Theory]
    [InlineData(3, 5, 3, 5, 0)]    // nowhere to walk, but nothing in the way
    [InlineData(3, 5, 9, 5, -1)]   // a gap in the road
    [InlineData(1, 5, 5, 5, -1)]   // from the rim
    [InlineData(9, 5, 26, 5, -1)]  // into the rim
    [InlineData(9, 5, -1, 5, -1)]
    [InlineData(40, 5, 5, 5, -1)]
    [InlineData(5, 9, 6, 9, -1)]   // neighbours, far from any road
    public void WithoutARouteTheOldWaypointsStay(int fromX, int fromY, int toX, int toY, int reachable)
    {
        Lay("1,5 6,5;8,5 26,5");
        // Stores a valid route first; the failing searches must leave it alone. The road has its
        // gap at x = 7.
        SerchRoad(0, 3, 5, 6, 5, 1, 0);

        Assert.Equal(reachable, SerchRoad(0, fromX, fromY, toX, toY, 0, 0));
        // Start and goal in one cell count as reachable above, but there is no route to store, so
        // this search gives -1 as well.
        Assert.Equal(-1, SerchRoad(0, fromX, fromY, toX, toY, 1, 0));
        Assert.Equal("4,5 5,5 6,5", Waypoints());
    }

    [Fact]
    public void AFacilityIsLeftByAnyOfItsCellsButNeverStraightIntoAnother()
    {
        Place(FacilityId.Gym, 6, 6);
        Place(FacilityId.Fountain, 7, 6);
        Lay("5,4 8,4");
        // Gym and fountain touch, but no road reaches the fountain yet.
        Assert.Equal(-1, SerchRoad(0, 6, 6, 7, 6, 0, 0));

        Lay("8,4 8,6");
        // One step out of the gym to (6, 4), then 2 + 2 + 1 along the road to the fountain: 6.
        Assert.Equal(6, SerchRoad(0, 6, 6, 7, 6, 1, 0));
        Assert.Equal("6,4 8,4 8,6 7,6", Waypoints());
    }

    [Fact]
    public void ARouteWithMoreCornersThanAPathHoldsIsNone()
    {
        // Three bands of meanders, joined into one road.
        for (int y = 2; y <= 10; y += 4)
        {
            // Each pass adds four corners over four columns, so a band has about twenty and the
            // three bands about sixty.
            for (int x = 3; x < 23; x += 4)
                Lay($"{x},{y} {x},{y + 2} {x + 2},{y + 2} {x + 2},{y} {x + 4},{y}");
        }

        // Joins the eastern ends of the first two bands and the western ends of the last two, then
        // leads on to (25, 14). The western link is afterwards moved from column 2 to column 3,
        // which saves corners, and a tail with six more corners is added.
        Lay("23,2 25,2 25,6 23,6;3,6 2,6 2,10 3,10;23,10 25,10 25,14");
        foreach (int y in new[] { 7, 8, 9 })
            MapIndex[2][y] = Ground.Free;
        Lay("3,8 3,10;25,14 25,16 23,16 23,18 25,18 25,20 23,20 23,22");

        // ToArray runs both searches here and in this order. The second one fails and keeps the
        // old waypoints, so HumanPMax below still belongs to the first.
        int[] lengths = new[] { (25, 14), (23, 22) }.Select(goal => SerchRoad(0, 3, 2, goal.Item1, goal.Item2, 1, 0)).ToArray();

        Assert.True(lengths[0] > 0);
        Assert.InRange(HumanPMax[0], 58, 63);
        Assert.Equal(-1, lengths[1]);
        // The plain question has no limit on corners: the same goal is reachable although its
        // route cannot be stored.
        Assert.Equal(0, SerchRoad(0, 3, 2, 23, 22, 0, 0));
    }

    /// <summary>
    /// With 24 by 22 open cells there are countless equal ways; the length must still be 23 across
    /// plus 21 down.
    /// </summary>
    [Fact]
    public void ACampusPavedAllOverIsCrossed()
    {
        for (int y = 2; y < 24; y++)
            Lay($"2,{y} 25,{y}");

        Assert.Equal(23 + 21, SerchRoad(0, 2, 2, 25, 23, 1, 0));
    }

    /// <summary>
    /// Fills the rectangle between two neighbouring corners, which is a line as long as they share
    /// a row or column. A single corner has no partner and lays nothing. Cells are overwritten
    /// whatever they held, so roads must keep clear of facilities already placed.
    /// </summary>
    private static void Lay(string roads)
    {
        foreach (string road in roads.Split(';'))
        {
            int[][] corners = road.Split(' ').Select(cell => Array.ConvertAll(cell.Split(','), int.Parse)).ToArray();
            foreach ((int[] from, int[] to) in corners.Zip(corners.Skip(1)))
            {
                for (int x = Math.Min(from[0], to[0]); x <= Math.Max(from[0], to[0]); x++)
                {
                    for (int y = Math.Min(from[1], to[1]); y <= Math.Max(from[1], to[1]); y++)
                        MapIndex[x][y] = Ground.Walkable;
                }
            }
        }
    }

    /// <summary>
    /// Waypoints are stored in units of 600 to a cell; whole division drops the position inside the
    /// cell, as in 2100 / 600 = 3.
    /// </summary>
    private static string Waypoints() =>
        string.Join(' ', Enumerable.Range(0, HumanPMax[0]).Select(i => $"{HumanPX[0][i] / 600},{HumanPY[0][i] / 600}"));
}
