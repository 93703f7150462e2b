namespace DataBuilder.Kit;

using System;

/// <summary>Draws on the ground of the campus, seen at a slant. A runs to the lower right, B to the lower left, thirty
/// units a cell; heights are pixels.</summary>
/// <remarks>The units whose sum is odd are a pair of pixels each, the others fall between them. So every line along A or B
/// is a clean stair of two columns a row, and a cell fills exactly its diamond of 60x29 pixels.</remarks>
public sealed class Grid
{
    public const int CellUnits = 30;
    public const int CellWidth = 60;
    public const int CellHeight = 29;

    private readonly Canvas _canvas;
    private readonly int _originX;
    private readonly int _originY;

    /// <summary>A grid whose cell (0, 0) has its 60x29 box at the given place of the canvas.</summary>
    public Grid(Canvas canvas, int cellX, int cellY)
    {
        _canvas = canvas;
        _originX = cellX + CellUnits - 1;
        _originY = cellY;
    }

    /// <summary>The pixel of a place, for what stands on it.</summary>
    public (int X, int Y) At(int a, int b, int height = 0) => (_originX + a - b, _originY + (a + b) / 2 - height);

    /// <summary>A rectangle on the ground, or at a height above it.</summary>
    public Grid Floor(int a, int b, int lengthA, int lengthB, Surface surface, int height = 0)
    {
        for (var along = 0; along < lengthA; along++)
        {
            // Only units whose sum is odd have pixels.
            for (var across = (a + along + b + 1) & 1; across < lengthB; across += 2)
                Point(a + along, b + across, height, surface[along, across]);
        }

        return this;
    }

    /// <summary>The floor of so many cells, from the grid's first one.</summary>
    public Grid Cells(int cellsA, int cellsB, Surface surface) =>
        Floor(0, 0, cellsA * CellUnits, cellsB * CellUnits, surface);

    /// <summary>A solid with upright sides, from one height to another. Its left side looks to the lower left, its right
    /// side to the lower right.</summary>
    public Grid Box(int a, int b, int lengthA, int lengthB, int bottom, int top, Surface lid, Surface left, Surface right)
    {
        // The lower edge of the lid, column by column: the sides hang from it.
        var firstColumn = _originX + a - (b + lengthB - 1);
        var corner = _originX + a + lengthA - (b + lengthB) + 1;
        for (var column = firstColumn; column < _originX + a + lengthA - b + 1; column++)
        {
            var edge = LowerEdge(a, b, lengthA, lengthB, column) - top;
            var isLeft = column < corner;
            for (var down = 0; down < top - bottom; down++)
            {
                var colour = isLeft ? left[column - firstColumn, down] : right[column - corner, down];
                if (!colour.IsNone)
                    _canvas[column, edge + 1 + down] = colour;
            }
        }

        return Floor(a, b, lengthA, lengthB, lid, top);
    }

    /// <summary>A plane of any lean between its corners, such as a roof. Its surface counts pixels of the canvas.</summary>
    public Grid Face(Surface surface, params (int A, int B, int Height)[] corners)
    {
        _canvas.Shape(surface, Array.ConvertAll(corners, corner =>
            (_originX + 1 + corner.A - corner.B, _originY + (corner.A + corner.B) / 2 - corner.Height)));
        return this;
    }

    /// <summary>A circle drawn on the ground, in a line as thin as the pixels allow.</summary>
    public Grid Ring(double a, double b, double radius, Colour colour)
    {
        // Seen at a slant it is twice as wide as high.
        var (middleX, middleY) = (_originX + a - b + 1, _originY + (a + b) / 2);
        var reach = radius * Math.Sqrt(2);
        bool IsInside(int x, int y) =>
            Math.Pow((x + 0.5 - middleX) / reach, 2) + Math.Pow((y + 0.5 - middleY) / (reach / 2), 2) <= 1;
        for (var y = (int)(middleY - reach); y <= middleY + reach; y++)
        {
            for (var x = (int)(middleX - reach) - 1; x <= middleX + reach; x++)
            {
                if (IsInside(x, y) && !(IsInside(x - 1, y) && IsInside(x + 1, y) && IsInside(x, y - 1) && IsInside(x, y + 1)))
                    _canvas[x, y] = colour;
            }
        }

        return this;
    }

    private void Point(int a, int b, int height, Colour colour)
    {
        if (colour.IsNone)
            return;
        var x = _originX + a - b;
        var y = _originY + (a + b - 1) / 2 - height;
        _canvas[x, y] = colour;
        _canvas[x + 1, y] = colour;
    }

    /// <summary>The lowest row that a rectangle on the ground fills in a column.</summary>
    private int LowerEdge(int a, int b, int lengthA, int lengthB, int column)
    {
        var lowest = int.MinValue;
        foreach (var difference in (ReadOnlySpan<int>)[column - _originX, column - 1 - _originX])
        {
            // The last unit of that difference within the rectangle; a pair of pixels has an odd sum, so an odd difference.
            if ((difference & 1) == 0)
                continue;
            var lastA = Math.Min(a + lengthA - 1, b + lengthB - 1 + difference);
            if (lastA >= a && lastA - difference >= b)
                lowest = Math.Max(lowest, _originY + (lastA + lastA - difference - 1) / 2);
        }

        return lowest;
    }
}
