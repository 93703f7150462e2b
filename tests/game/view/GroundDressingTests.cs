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
    public static TheoryData<int> Maps => [0, 1, 2, 3, 4];

    [Fact]
    public void DeepWaterKeepsOffTheShore()
    {
        Array.ForEach(MapIndex, column => Array.Fill(column, Ground.Walkable));
        MapIndex[5][5] = MapIndex[6][5] = MapIndex[5][6] = MapIndex[6][6] = MapIndex[7][6] = Ground.Water;

        Assert.Equal([Bottom, Left, Right, Top],
            Pieces().Where(piece => piece.SourceY >= PatchesY).Select(piece => piece.SourceX / Projection.TileWidth));
    }

    /// <summary>Boats and drifts included.</summary>
    [Theory]
    [MemberData(nameof(Maps))]
    public void NothingLiesOnCorridors(int map)
    {
        MapFieldIndex = map;
        for (int i = 0; i < MapMaxX * MapMaxY; i++)
        {
            if (Cells.IsPlayable(i % MapMaxX, i / MapMaxX))
                Cells.SetCell(i % MapMaxX, i / MapMaxX, Ground.Walkable, TileFamily.WoodenCorridor * TileFamily.Size);
        }

        Assert.DoesNotContain(Pieces(), piece => piece.Height != CutHeight && Inland(piece.X + piece.Width / 2,
            piece.Y + piece.Height - (piece.Height == ThingHeight ? 0 : Cells.StepDown)));

        static bool Inland(int x, int y) => Projection.CellAt(x, y) is ( > 2 and < 25, > 2 and < 23);
    }

    [Theory]
    [MemberData(nameof(Maps))]
    public void APlanCoversItsMapWithKnownSigns(int map)
    {
        MapFieldIndex = map;
        string[] rows = Towns.Current.Plan.Split('\n', StringSplitOptions.TrimEntries);
        Assert.Equal(Enumerable.Repeat(MapMaxX, MapMaxY), rows.Select(row => row.Length));
        Assert.Empty(string.Concat(rows).Except(SceneryLetters + "." + string.Concat(Towns.Drifts.Select(drift => drift.Sign))));
    }

    /// <summary>The first town has a street along its lower left edge and paddies along the upper left one.</summary>
    [Fact]
    public void TheOutskirtsMakeWayForGatesAndSlopes()
    {
        MapFieldIndex = 0;
        SimKentiku(FacilityId.GateAlongX, 11, 23, 0, 1);
        SimKentiku(FacilityId.GateAlongY, 2, 13, 0, 1);
        MapTakasa[1][20] = 4;

        Assert.Equal<char?>(['X', 'V', 'V', 'X'], Enumerable.Range(9, 4).Select(x => Outskirts.SceneryAt(x, 24, Towns.Current)));
        Assert.Equal([(0, 12), (1, 12), (0, 13), (1, 13)], Enumerable.Range(0, MapMaxX * MapMaxY)
            .Select(i => (X: i % MapMaxX, Y: i / MapMaxX)).Where(cell => Outskirts.IsDrive(cell.X, cell.Y)));
        Assert.Equal('h', Outskirts.SceneryAt(1, 20, Towns.Current));
    }

    /// <summary>The cell (9, 25) lies on the lower left edge.</summary>
    [Theory]
    [InlineData(0, LevelTurf, 1)]
    [InlineData(40, LevelTurf, 3)]
    [InlineData(3, LevelTurf, 2)]
    [InlineData(22, OuterTurf, 2)]
    [InlineData(4, NearTurf, 1)]
    public void TheEarthBelowAnEdgeReachesFromItsSlopeDownToTheRock(sbyte height, int turf, int levelsOfEarth)
    {
        MapTakasa[9][25] = height;
        Piece[] cut =
            Pieces().Where(piece => piece is { Height: CutHeight, SourceY: 0 } && piece.X == Cells.PixelX(9, 25)).ToArray();

        int bottom = Cells.FlatPixelY(9, 25) + Cells.LevelHeight;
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
