using System.Linq;
using form;
using Tests.game.sim.campus;
using Xunit;
using static form.GameForm;

namespace Tests.game.view;

/// <summary>Which pieces of which sheets make up the ground, and which cell lies under a point.</summary>
public class GroundTests : Campus
{
    private const int Season = 6, Grass = 7;

    private readonly Image[] sheets_ = [.. Enumerable.Range(0, 8).Select(_ => new Image())];

    public GroundTests()
    {
        sheets_[..6].CopyTo(imgRoad, 0);
        (imgSeason, imgGrass) = (sheets_[Season], sheets_[Grass]);
    }

    /// <summary>The cell (4, 3) has its box at (30, 105).</summary>
    [Theory]
    [InlineData(Ground.Free, 1, 0, Season, 60, 0, 29, 105)]
    [InlineData(Ground.Free, 21, 40, Season, 60, 58, 29, 75)]
    [InlineData(Ground.Walkable, 45, 0, 0, 0, 116, 29, 105)]
    [InlineData(Ground.Walkable, 73, 0, 3, 60, 87, 29, 105)]
    [InlineData(Ground.Walkable, 100, 0, 0, 0, 58, 29, 105)]
    [InlineData(Ground.Walkable, 126, 0, Grass, 120, 29, 29, 105)]
    [InlineData(Ground.Walkable, 140, 0, 0, 60, 58, 29, 105)]
    [InlineData(Ground.Water, 5, 20, 1, 60, 29, 29, 90)]
    [InlineData(Ground.Free, 1, 10, 2, 60, 89, 29, 90)]
    [InlineData(Ground.Walkable, 5, 2, 2, 60, 119, 44, 90)]
    [InlineData(Ground.Walkable, 40, 3, 4, 60, 105, 15, 104)]
    [InlineData(Ground.Walkable, 60, 22, 3, 180, 45, 45, 74)]
    [InlineData(Ground.Walkable, 120, 4, 5, 0, 119, 15, 104)]
    [InlineData(Ground.Walkable, 60, 6, 2, 60, 44, 45, 89)]
    public void EachKindOfCellHasItsTile(sbyte ground, short tile, sbyte height, int sheet, int sx, int sy, int tall, int top)
    {
        Array.ForEach(MapIndex, column => Array.Fill(column, Ground.Facility));
        (MapIndex[4][3], MapData[4][3], MapTakasa[4][3]) = (ground, tile, height);
        // A lone hill also shows the earth below its edges.
        Assert.Equal([new Piece(sheets_[sheet], sx, sy, 60, tall, 30, top)],
            Pieces().Where(static piece => piece.Width != DressingSheet.CutWidth));
    }

    [Fact]
    public void ALakeHasAShoreWhereLandTouchesItsCorner()
    {
        Array.ForEach(MapIndex, column => Array.Fill(column, Ground.Water));
        Array.ForEach(MapData, column => Array.Clear(column));
        Assert.Equal(24 * 22, Pieces().Count);

        MapIndex[10][10] = Ground.Free;
        Assert.Equal([(26, 296), (-6, 313), (60, 313), (26, 330)], Pieces().Where(p => p.Height == 3).Select(p => (p.X, p.Y))
            .OrderBy(p => p.Y).ThenBy(p => p.X));
    }

    [Theory]
    [InlineData(FacilityId.GateAlongX, 2 * 24 - 1)]
    [InlineData(FacilityId.GateAlongY, 2 * 22)]
    [InlineData(FacilityId.Shop, 0)]
    public void FlatCellsThatTakeAGateAreMarked(int tool, int marks)
    {
        (PointerMode, PointerIndex) = (CursorMode.Building, tool);
        MapTakasa[9][2] = 1;
        List<Piece> pieces = [];
        GroundLayer.WalkMarks(pieces, static (list, piece) => list.Add(piece));
        Assert.Equal(marks, pieces.Count(piece => piece with { X = 0, Y = 0 } == GroundLayer.Mark));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void ACellIsPickedWhereItIsDrawn(int level)
    {
        Array.ForEach(MapTakasa, column => Array.Fill(column, (sbyte)(20 * level)));
        (int left, int top) = Projection.Corner(12, 9);
        foreach ((int dx, int dy) in new[] { (30, 15), (4, 15), (56, 15), (30, 2), (30, 28) })
            Assert.Equal((12, 9), Projection.CellAt(left + dx, top + dy));
        Assert.Equal((13, 8), Projection.CellAt(left + 64, top + 15));
    }

    [Fact]
    public void ObjectsOnOneBaseLineKeepTheirOrder()
    {
        ObjecMax = 4;
        new short[] { 3, 2, 1, 0 }.CopyTo(ObjecUpDown, 0);
        new short[] { 10, 50, 40, 60 }.CopyTo(ObjecY, 0);
        new short[] { 45, 0, 10, -20 }.CopyTo(ObjecSY, 0);
        ObjectLayer.Sort();
        Assert.Equal([3, 2, 1, 0], ObjectLayer.Order.ToArray());

        ObjecY[3] += 10;
        ObjecY[0] -= 6;
        ObjectLayer.Sort();
        Assert.Equal([0, 3, 2, 1], ObjectLayer.Order.ToArray());
    }

    private static List<Piece> Pieces()
    {
        List<Piece> pieces = [];
        GroundLayer.Walk(pieces, static (list, piece) => list.Add(piece));
        return pieces;
    }
}
