namespace DataBuilder.Kit;

/// <summary>Puts flat pictures on walls that run at a slant over the ground: one row every two columns. Lines of a flat
/// picture stay sharp, and pieces of a wall join.</summary>
public static class Walls
{
    /// <summary>A wall running up to the right. Its first two columns stand on the foot row.</summary>
    public static Canvas DrawRising(this Canvas canvas, Canvas flat, int x, int foot) => Draw(canvas, flat, x, foot, -1);

    /// <summary>A wall running down to the right.</summary>
    public static Canvas DrawFalling(this Canvas canvas, Canvas flat, int x, int foot) => Draw(canvas, flat, x, foot, 1);

    private static Canvas Draw(Canvas canvas, Canvas flat, int x, int foot, int slope)
    {
        for (var column = 0; column < flat.Width; column++)
            canvas.Draw(flat.Part(column, 0, 1, flat.Height), x + column, foot + slope * (column / 2) - flat.Height + 1);
        return canvas;
    }
}
