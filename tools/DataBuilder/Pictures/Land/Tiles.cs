using DataBuilder.Kit;

namespace DataBuilder.Pictures.Land;

/// <summary>Which sides of a cell join a neighbour of the same kind. X runs to the lower right, Y to the lower left.</summary>
[Flags]
public enum Joins
{
    None = 0,
    MinusX = 1,
    PlusX = 2,
    MinusY = 4,
    PlusY = 8,
    All = 15,
}

/// <summary>Ground of several cells that join: sixteen tiles, four to a row, numbered by their joined sides.</summary>
public static class Tiles
{
    public static readonly Joins[] Order =
    [
        Joins.All, Joins.None, Joins.MinusY | Joins.PlusY, Joins.MinusX | Joins.PlusX,
        Joins.PlusX, Joins.MinusX, Joins.PlusY, Joins.MinusY,
        Joins.MinusX | Joins.PlusY, Joins.PlusX | Joins.MinusY, Joins.PlusX | Joins.PlusY, Joins.MinusX | Joins.MinusY,
        Joins.All & ~Joins.MinusX, Joins.All & ~Joins.MinusY, Joins.All & ~Joins.PlusY, Joins.All & ~Joins.PlusX,
    ];

    /// <summary>Draws all sixteen from a function of the joined sides and the place.</summary>
    public static void Draw(Canvas sheet, Func<Joins, int, int, Colour> colour)
    {
        for (int tile = 0; tile < Order.Length; tile++)
        {
            Joins joins = Order[tile];
            Canvas place = sheet.Part(tile % 4 * Grid.CellWidth, tile / 4 * Grid.CellHeight, Grid.CellWidth, Grid.CellHeight);
            new Grid(place, 0, 0).Cells(1, 1, Surface.Of((a, b) => colour(joins, a, b)));
        }
    }

    /// <summary>Units to the nearest side without a neighbour; a whole cell when all sides join.</summary>
    public static int Distance(Joins joins, int a, int b)
    {
        const int Last = Grid.CellUnits - 1;
        int distance = Grid.CellUnits;
        if (!joins.HasFlag(Joins.MinusX))
            distance = Math.Min(distance, a);
        if (!joins.HasFlag(Joins.PlusX))
            distance = Math.Min(distance, Last - a);
        if (!joins.HasFlag(Joins.MinusY))
            distance = Math.Min(distance, b);
        if (!joins.HasFlag(Joins.PlusY))
            distance = Math.Min(distance, Last - b);
        return distance;
    }
}
