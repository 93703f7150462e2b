using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>Sky in flat bands, and clouds with a flat foot.</summary>
public static class Sky
{
    /// <summary>The colour above the title picture, fixed by the game.</summary>
    public static readonly Colour Top = Colour.Rgb(24, 126, 255);

    private const int Band = 4;

    /// <summary>Fills rows with the top colour, then lighter by a step every four rows, until the horizon.</summary>
    public static void Draw(Canvas picture, int horizon)
    {
        for (int row = 0; row < horizon; row++)
        {
            double share = (double)(row / Band * Band) / horizon;
            picture.Fill(0, row, picture.Width, 1, Water3.WithAlpha((int)(share * 255)).Over(Top).WithAlpha(255));
        }
    }

    /// <summary>A cloud of balls on a level foot: their places from the cloud's own, and their radii.</summary>
    public static void Cloud(Canvas picture, int x, int y, params (int X, int Y, int Radius)[] balls)
    {
        Canvas cloud = Blank(picture.Width, picture.Height);
        foreach ((int X, int Y, int Radius) ball in balls)
        {
            cloud.Each((column, row, old) =>
            {
                int across = column - x - ball.X, down = row - y - ball.Y;
                return row <= y && across * across + down * down <= ball.Radius * (ball.Radius + 0.9) ? White : old;
            });
        }

        picture.Each((column, row, old) => cloud[column, row].IsNone ? old
            : cloud[column, row + 3].IsNone || column + 2 < cloud.Width && cloud[column + 2, row + 2].IsNone ? Snow1 : White);
    }
}
