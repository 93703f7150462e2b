using System.Linq;
using form;
using Tests.game.sim.campus;
using Xunit;
using static form.DressingSheet;
using static form.GameForm;

namespace Tests.game.view;

/// <summary>What lies over the tiles of the ground follows what is built on them.</summary>
public class GroundDressingTests : Campus
{
    [Fact]
    public void DeepWaterKeepsOffTheShore()
    {
        Array.ForEach(MapIndex, column => Array.Fill(column, Ground.Facility));
        MapIndex[5][5] = MapIndex[6][5] = MapIndex[5][6] = MapIndex[6][6] = MapIndex[7][6] = Ground.Water;

        Assert.Equal([Bottom, Left, Right, Top],
            Pieces().Where(piece => piece.SourceY >= PatchesY).Select(piece => piece.SourceX / Projection.TileWidth));
    }

    [Theory]
    [InlineData(Ground.Facility, 0)]
    [InlineData(Ground.Walkable, 0)]
    [InlineData(Ground.Free, 3)]
    public void NothingGrowsOnBuildingsCorridorsAndSlopes(sbyte ground, sbyte height)
    {
        Array.ForEach(MapIndex, column => Array.Fill(column, ground));
        Array.ForEach(MapData, column => Array.Fill(column, (short)(TileFamily.WoodenCorridor * TileFamily.Size)));
        Array.ForEach(MapTakasa, column => Array.Fill(column, height));
        Assert.All(Pieces(), piece => Assert.Equal(CutHeight, piece.Height));
    }

    /// <summary>The cell (9, 23) lies on the lower left edge.</summary>
    [Theory]
    [InlineData(0,  LevelTurf, 1)]
    [InlineData(40, LevelTurf, 3)]
    [InlineData(3,  LevelTurf, 2)]
    [InlineData(22, OuterTurf, 2)]
    [InlineData(4,  NearTurf,  1)]
    public void TheEarthBelowAnEdgeReachesFromItsSlopeDownToTheRock(sbyte height, int turf, int levelsOfEarth)
    {
        MapTakasa[9][23] = height;
        var cut = Pieces().Where(piece => piece is { Height: CutHeight, SourceY: 0 } && piece.X == Cells.PixelX(9, 23)).ToArray();

        int bottom = Cells.FlatPixelY(9, 23) + Cells.LevelHeight;
        Assert.Equal(Enumerable.Range(0, 1 + levelsOfEarth).Select(level => bottom - Cells.LevelHeight * level),
            cut[..^1].Select(piece => piece.Y));
        Assert.Equal((Cut(turf, isRight: false).X, cut[^2].Y), (cut[^1].SourceX, cut[^1].Y));
    }

    private static List<Piece> Pieces()
    {
        List<Piece> pieces = [];
        GroundDressing.Walk(pieces, static (list, piece) => list.Add(piece));
        return pieces;
    }
}
