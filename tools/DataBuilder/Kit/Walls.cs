namespace DataBuilder.Kit;

/// <summary>How the foot of a wall or fence runs over the ground: along the cells' sides, and on ramps.</summary>
public enum Slant
{
    /// <summary>Up to the right, one row every two columns.</summary>
    Rising,

    /// <summary>Down to the right, one row every two columns.</summary>
    Falling,

    /// <summary>Up to the right on a ramp, one row a column.</summary>
    SteepRising,

    /// <summary>Down to the right on a ramp, one row a column.</summary>
    SteepFalling,

    /// <summary>Level: a ramp that takes back what the side falls.</summary>
    Level,
}

/// <summary>Puts flat pictures on slanted walls. Each column stays upright, so lines of a flat picture stay sharp and pieces
/// of a wall join.</summary>
public static class Walls
{
    /// <summary>Draws a flat picture whose first column stands with its lowest pixel on the foot row.</summary>
    public static Canvas DrawWall(this Canvas canvas, Canvas flat, int x, int foot, Slant slant)
    {
        for (int column = 0; column < flat.Width; column++)
        {
            int row = foot + slant switch
            {
                Slant.Rising => -(column / 2),
                Slant.Falling => column / 2,
                Slant.SteepRising => -column,
                Slant.SteepFalling => column,
                _ => 0,
            };
            canvas.Draw(flat.Part(column, 0, 1, flat.Height), x + column, row - flat.Height + 1);
        }

        return canvas;
    }
}
