namespace DataBuilder.Kit;

/// <summary>Where a piece of ground falls to.</summary>
public enum Facing
{
    Flat,

    /// <summary>To the lower left: it faces the light.</summary>
    Left,

    /// <summary>To the lower right: it lies in the shade.</summary>
    Right,

    /// <summary>Away from the viewer: only its crest shows.</summary>
    Back,
}

/// <summary>The colour of sloped ground at a place of the cell, in half-units like those of <see cref="Grid"/>.</summary>
public delegate Colour SlopeColour(int a, int b, Facing facing);

/// <summary>A cell of which some corners stand one level higher. Its sides meet those of its neighbours without a gap.</summary>
/// <param name="Top">Whether the upper corner is raised; the others likewise.</param>
public sealed record SlopedCell(bool Top, bool Right, bool Bottom, bool Left)
{
    /// <summary>Rows between two levels.</summary>
    public const int Level = 15;

    private const int Half = 30;

    /// <summary>Draws the cell. Its flat box would begin so many rows below the picture's upper edge.</summary>
    public void Draw(Canvas picture, int cellY, SlopeColour colour) => Fill(picture, cellY, (x, y) =>
    {
        (double a, double b, Facing facing) = Place(x + 0.5, y + 0.5);
        return colour((int)Math.Clamp(a * Half, 0, Half - 1), (int)Math.Clamp(b * Half, 0, Half - 1), facing);
    });

    /// <summary>The same by pixels, which count from the corner of the flat box.</summary>
    public void Fill(Canvas picture, int cellY, Func<int, int, Colour> colour)
    {
        for (int x = 0; x < 2 * Half; x++)
        {
            bool isLeft = x < Half;
            int along = isLeft ? x : x - Half;
            int back = isLeft ? (Half - 1 - along) / 2 - Rise(Left, Top, along)
                : along / 2 - Rise(Right, Top, Half - 1 - along);
            int front = isLeft ? 14 + along / 2 - Rise(Bottom, Left, Half - 1 - along)
                : 14 + (Half - 1 - along) / 2 - Rise(Bottom, Right, along);
            for (int y = back; y <= front; y++)
            {
                if (colour(x, y) is { IsNone: false } found)
                    picture[x, cellY + y] = found;
            }
        }
    }

    /// <summary>Lift of a side that runs up to the right, from one corner to the other. The other sides mirror it.</summary>
    private static int Rise(bool from, bool to, int along) => (from, to) switch
    {
        (false, false) => 0,
        (true, true) => Level,
        (false, true) => (along + 1) / 2,
        _ => Level - along / 2,
    };

    /// <summary>The place on the ground that is seen at a pixel, in cells. The cell is bent along the line from the corner that
    /// differs from the other three to the opposite one.</summary>
    public (double A, double B, Facing Facing) Place(double x, double y)
    {
        double difference = (x - Half) / Half;
        double top = Top ? 1 : 0, right = Right ? 1 : 0, bottom = Bottom ? 1 : 0, left = Left ? 1 : 0;
        bool isUprightBend = left == right;
        // Falls along A and along B, on this side of the bend: the ground's height is start + a * alongA + b * alongB.
        double start, alongA, alongB;
        if (isUprightBend && difference < 0)
            (start, alongA, alongB) = (top, bottom - left, left - top);
        else if (isUprightBend)
            (start, alongA, alongB) = (top, right - top, bottom - right);
        else if (IsBehindBend(difference, y))
            (start, alongA, alongB) = (top, right - top, left - top);
        else
            (start, alongA, alongB) = (right + left - bottom, bottom - left, bottom - right);

        double sum = (y / Level + start + difference * (alongA - alongB) / 2) / (1 - (alongA + alongB) / 2);
        double a = (sum + difference) / 2;
        double b = (sum - difference) / 2;
        return (a, b, alongB < 0 ? Facing.Left : alongA < 0 ? Facing.Right : alongA + alongB > 0 ? Facing.Back : Facing.Flat);
    }

    /// <summary>Whether a pixel lies above the line from the left to the right corner.</summary>
    private bool IsBehindBend(double difference, double y)
    {
        int left = Level - (Left ? Level : 0);
        int right = Level - (Right ? Level : 0);
        return y < left + (right - left) * (difference + 1) / 2;
    }
}
