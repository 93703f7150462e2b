/*
 * Paints the sheets of earth paths, spring for number 8 and winter for 13. Each flat cell gets
 * plain ground first and each ramp the turf of a Hillside, then the path goes on top. Both take
 * their colours from Earth, which asks Depth how far a place lies inside the arms named by Joins.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>Paths of trodden earth between the fields, on flat ground and on ramps, green and under snow.</summary>
public static class Footpath
{
    /// <summary>Half the width of the path, in half-units.</summary>
    private const int Reach = 9;

    /// <summary>
    /// Offsets step by 60 and 29, the size of the box that Draw cuts out for each entry.
    /// </summary>
    private static readonly (int X, int Y, Joins Joins)[] Flat =
    [
        (0, 0, Joins.MinusY | Joins.PlusY),
        (60, 0, Joins.MinusX | Joins.PlusX),
        (120, 0, Joins.All),
        (0, 29, Joins.MinusY | Joins.PlusX),
        (60, 29, Joins.PlusY | Joins.MinusX),
        (120, 29, Joins.PlusY | Joins.PlusX),
        (0, 58, Joins.All & ~Joins.MinusY),
        (60, 58, Joins.All & ~Joins.MinusX),
        (120, 58, Joins.All & ~Joins.PlusX),
        (0, 87, Joins.MinusY | Joins.MinusX),
        (60, 87, Joins.All & ~Joins.PlusY),
    ];

    [Sheet("map", 8, 13)]
    internal static void Draw(Canvas sheet, int number)
    {
        Season season = number == 8 ? Season.Spring : Season.Winter;
        foreach ((int x, int y, Joins joins) in Flat)
        {
            Canvas place = sheet.Part(x, y, 60, 29);
            Ground.Plain(place, season);
            new Grid(place, 0, 0).Cells(1, 1, Surface.Of((a, b) => Earth(joins, a, b, season)));
        }

        // Ramps rise along Y (1 and 3) or along X.
        const Joins AlongY = Joins.MinusY | Joins.PlusY, AlongX = Joins.MinusX | Joins.PlusX;
        Ramp(sheet.Part(180, 0, 60, 45), 16, Slopes.Ramp1, AlongY, season);
        Ramp(sheet.Part(180, 45, 60, 45), 16, Slopes.Ramp2, AlongX, season);
        Ramp(sheet.Part(120, 90, 60, 16), 1, Slopes.Ramp3, AlongY, season);
        Ramp(sheet.Part(180, 90, 60, 15), 1, Slopes.Ramp4, AlongX, season);
    }

    /// <summary>Logs across the path make steps.</summary>
    private static void Ramp(Canvas picture, int cellY, SlopedCell cell, Joins joins, Season season)
    {
        new Hillside(cell, season == Season.Winter).Draw(picture, cellY);
        // Earth comes first, so logs lie only where the path has a colour, its ragged rim
        // included. On a back face they are left out. Elsewhere two units in every six, remainders
        // 4 and 5, become a log.
        cell.Draw(picture, cellY, (a, b, facing) =>
        {
            Colour earth = Earth(joins, a, b, season);
            if (earth.IsNone || facing == Facing.Back)
                return earth;
            return (facing == Facing.Left ? b : a) % 6 > 3 ? Soil1 : facing == Facing.Right ? Step(earth, -1) : earth;
        });
    }

    /// <summary>Earth where an arm of the path reaches, with a darker rim, nothing elsewhere.</summary>
    private static Colour Earth(Joins joins, int a, int b, Season season)
    {
        int inside = Depth(joins, a, b);
        bool isWinter = season == Season.Winter;
        // Just one unit beside the path, at -1, some places still get a colour, which frays the
        // edge. Further out stays empty.
        if (inside < 0)
            return inside == -1 && Scatter.At(a, b, 3, 3) > 0 ? isWinter ? White : Grass0 : Colour.None;
        // Snow creeps in unevenly from the rim. Where the soft noise is 0, depths 0 and 1 are
        // covered while 2 and 3 stay earth.
        if (isWinter && inside < 4 && Scatter.Soft(a, b, 2, 5, Grid.CellUnits) * 3 + 2 > inside)
            return inside < 1 ? Snow0 : Frost0;
        return inside < 1 ? Soil2 : Scatter.At(a, b, 9, 40) switch { 0 => Soil2, 1 => Cream, 2 or 3 or 4 => Wood5, _ => Soil3 };
    }

    /// <summary>How deep within the path a place lies; negative beside it.</summary>
    private static int Depth(Joins joins, int a, int b)
    {
        const int Middle = Grid.CellUnits / 2;
        // Doubling puts the middle between two units, so Middle - 1 and Middle both give 0, and
        // Middle + 3 gives 7 / 2 = 3.
        int fromMiddleA = Math.Abs(a * 2 + 1 - 2 * Middle) / 2, fromMiddleB = Math.Abs(b * 2 + 1 - 2 * Middle) / 2;
        // A square round the middle belongs to every shape, so arms that turn a corner meet
        // without a gap.
        int best = Reach - Math.Max(fromMiddleA, fromMiddleB);
        // An arm fills only the half of the cell on its own side. Its edge steps in by 0 or 1 for
        // four units at a time, separately on either flank.
        if (b < Middle && joins.HasFlag(Joins.MinusY) || b >= Middle && joins.HasFlag(Joins.PlusY))
            best = Math.Max(best, Reach - fromMiddleA - Scatter.At(b / 4, a < Middle ? 0 : 1, 4, 2));
        if (a < Middle && joins.HasFlag(Joins.MinusX) || a >= Middle && joins.HasFlag(Joins.PlusX))
            best = Math.Max(best, Reach - fromMiddleB - Scatter.At(a / 4, b < Middle ? 0 : 1, 4, 2));
        return best;
    }
}
