using static form.DressingSheet;
using static form.GameForm;

namespace form;

/// <summary>The earth that shows below a near edge of a cell: at the end of the land, and where the next cell lies lower and no
/// slope leads down to it.</summary>
internal static class LandCut
{
    /// <summary>Below the two near edges of the land, down to the rock.</summary>
    public static void BelowLand<T>(DressedCell<T> cell)
    {
        int level = Cells.HeightLevel(cell.X, cell.Y);
        foreach (bool isRight in (ReadOnlySpan<bool>)[false, true])
        {
            if (isRight ? cell.X != MapMaxX - 1 : cell.Y != MapMaxY - 1)
                continue;
            Put(cell, isRight, Rock + cell.Lot(6, CutLooks), level + 1);
            PutEarth(cell, isRight, level);
        }
    }

    /// <summary>Above the cells before this one. They are drawn later, and cover what reaches too far.</summary>
    public static void AboveNext<T>(DressedCell<T> cell)
    {
        foreach (bool isRight in (ReadOnlySpan<bool>)[false, true])
        {
            DressedCell<T> next = cell with { X = cell.X + (isRight ? 1 : 0), Y = cell.Y + (isRight ? 0 : 1) };
            if (!Cells.IsPlayable(next.X, next.Y))
                continue;
            int outer = next.HeightAt(Top), near = next.HeightAt(isRight ? Left : Right);
            if (cell.HeightAt(isRight ? Right : Left) > outer || cell.HeightAt(Bottom) > near)
                PutEarth(cell, isRight, Cells.HeightLevel(cell.X, cell.Y) - Math.Min(outer, near) - 1);
        }
    }

    /// <summary>From the turf at the edge down to so many levels below the cell's own.</summary>
    private static void PutEarth<T>(DressedCell<T> cell, bool isRight, int lowest)
    {
        bool isOuterUp = (cell.RaisedCorners & (isRight ? Right : Left)) != 0, isNearUp = (cell.RaisedCorners & Bottom) != 0;
        int top = isOuterUp && isNearUp ? -1 : 0;
        for (int below = lowest; below >= top; below--)
            Put(cell, isRight, Earth + cell.Lot(280 + below, CutLooks), below);
        int turf = isOuterUp == isNearUp ? LevelTurf : isOuterUp ? OuterTurf : NearTurf;
        Put(cell, isRight, MapIndex[cell.X][cell.Y] == Ground.Water ? WaterCut : turf, top);
    }

    private static void Put<T>(DressedCell<T> cell, bool isRight, int column, int levelsDown) =>
        cell.Put(Cut(column, isRight), CutWidth, CutHeight, isRight ? CutWidth : 0, Cells.LevelHeight * levelsDown);
}
