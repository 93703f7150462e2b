/*
 * Checks lookup tables that are read by position: sine and cosine with 240 steps to the circle,
 * and the offsets in AroundX and AroundY that walk outwards from a centre cell.
 */
using System.Linq;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.tables;

public class GeometryTests
{
    /// <summary>The walkers' formula must lead along the axes, or people drift off their path.</summary>
    [Theory]
    [InlineData(0, 256, 0)]
    [InlineData(90, 0, -256)]
    [InlineData(180, -256, 0)]
    [InlineData(270, 0, 256)]
    public void DirectionsLieOnTheAxes(int degrees, int x, int y)
    {
        // One step is 1.5 degrees, and the 900 turns the start by 60 steps: 90 degrees give 1080 /
        // 3 = 360, which wraps to index 120.
        int index = (2 * degrees + 900) / 3 % 240;

        Assert.Equal((x, y), (sintbl[index], costbl[index]));
    }

    [Fact]
    public void SineAndCosineKeepTheirUnevenEntries()
    {
        Assert.Equal([127, 127, -127, -127], new int[] { sintbl[20], sintbl[100], sintbl[140], sintbl[220] });
        Assert.Equal([128, -127, -128, 128], new int[] { costbl[40], costbl[80], costbl[160], costbl[200] });
    }

    [Fact]
    public void RingOrderCoversEachCellOfTheSquareOnce()
    {
        var cells = AroundX.Zip(AroundY).ToList();

        Assert.Equal(25, cells.Distinct().Count());
        // The centre comes first, then its eight neighbours.
        Assert.Equal([0, 1, 1, 1, 1, 1, 1, 1, 1], cells[..9].Select(c => Math.Max(Math.Abs(c.First), Math.Abs(c.Second))));
    }
}
