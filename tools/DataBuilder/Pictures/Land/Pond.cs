namespace DataBuilder.Pictures.Land;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Ponds, open and frozen: water with a bank of stones on every side that does not join.</summary>
public static class Pond
{
    private const int _stoneLength = 6;

    private sealed record Look(Colour Water, Colour Deep, Colour Wave, Colour Stone, Colour Light, Colour Gap, Colour Foot,
        Colour Grass);

    private static readonly Look
        _open = new(Water1, Water0, Water3, Stone2, Stone3, Stone1, Stone0, Leaf3),
        _frozen = new(Water3, Snow0, White, Stone3, White, Snow0, Stone1, Snow1);

    [Sheet("map", 6, 11)]
    internal static void Draw(Canvas sheet, int number)
    {
        var look = number == 6 ? _open : _frozen;
        Tiles.Draw(sheet, (joins, a, b) => ColourAt(look, joins, a, b));
        if (number == 6)
            DrawLilies(sheet);

        // Where only the diagonal cell is land, a speck of its bank shows at the corner.
        var key = $"l={Name(look.Light)} s={Name(look.Stone)} f={Name(look.Foot)}";
        var side = Pattern.Draw("...lss\n.llsff\n...lss", key);
        var end = Pattern.Draw("...ll...\n.llssss.\n...ff...", key);
        sheet.Draw(side, 0, 116).Draw(side.Mirrored(), 6, 116).Draw(end, 0, 119).Draw(end.Upended(), 0, 122);
    }

    /// <summary>Lilies float in two corners of a pond and in single cells of water.</summary>
    private static void DrawLilies(Canvas sheet)
    {
        var lily = Pattern.Draw("""
            ...pp....
            .llpPll..
            lLLLLlll.
            lLLl.llg.
            .ggggg...
            """, "l=leaf2 L=leaf3 g=leaf1 p=pink2 P=white");
        foreach (var joins in new[] { Joins.None, Joins.MinusX | Joins.PlusY, Joins.PlusX | Joins.PlusY })
        {
            var tile = Array.IndexOf(Tiles.Order, joins);
            sheet.Draw(lily, tile % 4 * Grid.CellWidth + 32, tile / 4 * Grid.CellHeight + 10);
        }
    }

    private static Colour ColourAt(Look look, Joins joins, int a, int b)
    {
        var straight = Tiles.Distance(joins, a, b);
        return Math.Min(straight, FromCorner(joins, a, b)) switch
        {
            < 1 => look.Grass,
            < 4 => StoneAt(look, joins, a, b, straight),
            < 5 => look.Foot,
            < 7 => look.Deep,
            _ => IsWave(a, b) ? look.Wave : look.Water,
        };
    }

    /// <summary>Distance to the nearest corner between two banks, which is cut off so that the pond looks round.</summary>
    private static int FromCorner(Joins joins, int a, int b)
    {
        const int last = Grid.CellUnits - 1;
        var distance = Grid.CellUnits;
        foreach (var (sides, across, down) in new[]
        {
            (Joins.MinusX | Joins.MinusY, a, b), (Joins.PlusX | Joins.PlusY, last - a, last - b),
            (Joins.MinusX | Joins.PlusY, a, last - b), (Joins.PlusX | Joins.MinusY, last - a, b),
        })
        {
            if ((joins & sides) == 0)
                distance = Math.Min(distance, (across + down) / 2 - 2);
        }

        return distance;
    }

    private static Colour StoneAt(Look look, Joins joins, int a, int b, int distance)
    {
        var isAlongB = distance == Math.Min(joins.HasFlag(Joins.MinusX) ? Grid.CellUnits : a,
            joins.HasFlag(Joins.PlusX) ? Grid.CellUnits : Grid.CellUnits - 1 - a);
        var along = (isAlongB ? b : a) % _stoneLength;
        return along == _stoneLength - 1 ? look.Gap : distance < 2 || along == 0 ? look.Light : look.Stone;
    }

    /// <summary>Two short waves, level on the screen.</summary>
    private static bool IsWave(int a, int b) =>
        (a + b) is 25 or 26 && a - b is > -8 and < 1 || (a + b) is 39 or 40 && a - b is > 1 and < 9;
}
