namespace DataBuilder.Kit;

/// <summary>Draws on the ground of the campus, seen at a slant. A runs to the lower right, B to the lower left, thirty
/// units a cell; heights are pixels.</summary>
/// <remarks>The units whose sum is odd are a pair of pixels each, the others fall between them. So every line along A or B
/// is a clean stair of two columns a row, and a cell fills exactly its diamond of 60x29 pixels.</remarks>
public sealed class Grid
{
    public const int CellUnits = 30;
    public const int CellWidth = 60;
    public const int CellHeight = 29;

    private readonly Canvas canvas_;
    private readonly int originX_;
    private readonly int originY_;

    /// <summary>A grid whose cell (0, 0) has its 60x29 box at the given place of the canvas.</summary>
    public Grid(Canvas canvas, int cellX, int cellY)
    {
        canvas_ = canvas;
        originX_ = cellX + CellUnits - 1;
        originY_ = cellY;
    }

    /// <summary>The pixel of a place, for what stands on it.</summary>
    public (int X, int Y) At(int a, int b, int height = 0) => (originX_ + a - b, originY_ + (a + b) / 2 - height);

    /// <summary>A rectangle on the ground, or at a height above it.</summary>
    public Grid Floor(int a, int b, int lengthA, int lengthB, Surface surface, int height = 0)
    {
        for (int along = 0; along < lengthA; along++)
        {
            // Only units whose sum is odd have pixels.
            for (int across = (a + along + b + 1) & 1; across < lengthB; across += 2)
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
        int firstColumn = originX_ + a - (b + lengthB - 1);
        int corner = originX_ + a + lengthA - (b + lengthB) + 1;
        for (int column = firstColumn; column < originX_ + a + lengthA - b + 1; column++)
        {
            int edge = LowerEdge(a, b, lengthA, lengthB, column) - top;
            bool isLeft = column < corner;
            for (int down = 0; down < top - bottom; down++)
            {
                Colour colour = isLeft ? left[column - firstColumn, down] : right[column - corner, down];
                if (!colour.IsNone)
                    canvas_[column, edge + 1 + down] = colour;
            }
        }

        return Floor(a, b, lengthA, lengthB, lid, top);
    }

    /// <summary>A plane of any lean between its corners, such as a roof. Its surface counts pixels of the canvas.</summary>
    public Grid Face(Surface surface, params (int A, int B, int Height)[] corners)
    {
        canvas_.Shape(surface, Array.ConvertAll(corners, corner =>
            (originX_ + 1 + corner.A - corner.B, originY_ + (corner.A + corner.B) / 2 - corner.Height)));
        return this;
    }

    /// <summary>A circle drawn on the ground, in a line as thin as the pixels allow.</summary>
    public Grid Ring(double a, double b, double radius, Colour colour)
    {
        // Seen at a slant it is twice as wide as high.
        double middleX = originX_ + a - b + 1, middleY = originY_ + (a + b) / 2;
        double reach = radius * Math.Sqrt(2);
        bool IsInside(int x, int y) =>
            Math.Pow((x + 0.5 - middleX) / reach, 2) + Math.Pow((y + 0.5 - middleY) / (reach / 2), 2) <= 1;
        for (int y = (int)(middleY - reach); y <= middleY + reach; y++)
        {
            for (int x = (int)(middleX - reach) - 1; x <= middleX + reach; x++)
            {
                if (IsInside(x, y) && !(IsInside(x - 1, y) && IsInside(x + 1, y) && IsInside(x, y - 1) && IsInside(x, y + 1)))
                    canvas_[x, y] = colour;
            }
        }

        return this;
    }

    private void Point(int a, int b, int height, Colour colour)
    {
        if (colour.IsNone)
            return;
        int x = originX_ + a - b;
        int y = originY_ + (a + b - 1) / 2 - height;
        canvas_[x, y] = colour;
        canvas_[x + 1, y] = colour;
    }

    /// <summary>The lowest row that a rectangle on the ground fills in a column.</summary>
    private int LowerEdge(int a, int b, int lengthA, int lengthB, int column)
    {
        int lowest = int.MinValue;
        foreach (int difference in (ReadOnlySpan<int>)[column - originX_, column - 1 - originX_])
        {
            // The last unit of that difference within the rectangle; a pair of pixels has an odd sum, so an odd difference.
            if ((difference & 1) == 0)
                continue;
            int lastA = Math.Min(a + lengthA - 1, b + lengthB - 1 + difference);
            if (lastA >= a && lastA - difference >= b)
                lowest = Math.Max(lowest, originY_ + (lastA + lastA - difference - 1) / 2);
        }

        return lowest;
    }
}
