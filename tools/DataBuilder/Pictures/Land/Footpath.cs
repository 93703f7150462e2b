namespace DataBuilder.Pictures.Land;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Paths of trodden earth between the fields, on flat ground and on ramps, green and under snow.</summary>
public static class Footpath
{
    /// <summary>Half the width of the path, in half-units.</summary>
    private const int _reach = 9;

    private static readonly (int X, int Y, Joins Joins)[] _flat =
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
        var season = number == 8 ? Season.Spring : Season.Winter;
        foreach (var (x, y, joins) in _flat)
        {
            var place = sheet.Part(x, y, 60, 29);
            Ground.Plain(place, season);
            new Grid(place, 0, 0).Cells(1, 1, Surface.Of((a, b) => Earth(joins, a, b)));
        }

        // Ramps rise along Y (1 and 3) or along X.
        SlopeColour ground = season == Season.Winter ? Slopes.Snow : Slopes.Grass;
        SlopeColour alongY = (a, b, facing) => Sloped(Joins.MinusY | Joins.PlusY, a, b, facing, ground);
        SlopeColour alongX = (a, b, facing) => Sloped(Joins.MinusX | Joins.PlusX, a, b, facing, ground);
        Slopes.Ramp1.Draw(sheet.Part(180, 0, 60, 45), 16, alongY);
        Slopes.Ramp2.Draw(sheet.Part(180, 45, 60, 45), 16, alongX);
        Slopes.Ramp3.Draw(sheet.Part(120, 90, 60, 16), 1, alongY);
        Slopes.Ramp4.Draw(sheet.Part(180, 90, 60, 15), 1, alongX);
    }

    private static Colour Sloped(Joins joins, int a, int b, Facing facing, SlopeColour ground)
    {
        var earth = Earth(joins, a, b);
        if (earth.IsNone)
            return ground(a, b, facing);
        return facing == Facing.Right ? Step(earth, -1) : earth;
    }

    /// <summary>Earth where an arm of the path reaches, with a darker rim, nothing elsewhere.</summary>
    private static Colour Earth(Joins joins, int a, int b)
    {
        var inside = Depth(joins, a, b);
        if (inside < 0)
            return Colour.None;
        return inside < 1 || Scatter.At(a / 2, b / 2, 9, 23) == 0 ? Soil2 : Soil3;
    }

    /// <summary>How deep within the path a place lies; negative beside it.</summary>
    private static int Depth(Joins joins, int a, int b)
    {
        const int middle = Grid.CellUnits / 2;
        var (fromMiddleA, fromMiddleB) = (Math.Abs(a * 2 + 1 - 2 * middle) / 2, Math.Abs(b * 2 + 1 - 2 * middle) / 2);
        var best = _reach - Math.Max(fromMiddleA, fromMiddleB);
        if (b < middle && joins.HasFlag(Joins.MinusY) || b >= middle && joins.HasFlag(Joins.PlusY))
            best = Math.Max(best, _reach - fromMiddleA - Scatter.At(b / 4, a < middle ? 0 : 1, 4, 2));
        if (a < middle && joins.HasFlag(Joins.MinusX) || a >= middle && joins.HasFlag(Joins.PlusX))
            best = Math.Max(best, _reach - fromMiddleB - Scatter.At(a / 4, b < middle ? 0 : 1, 4, 2));
        return best;
    }
}
