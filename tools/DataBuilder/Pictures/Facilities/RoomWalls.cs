using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>The two back walls of a room that is open to the viewer. They are made as flat pictures, one cell side 30 pixels
/// long, and cut into the pieces that the game puts up one by one.</summary>
public static class RoomWalls
{
    /// <summary>Height of a wall.</summary>
    public const int Height = 18;

    private const int SideWidth = 30;
    private const int TallestPiece = 36;

    /// <summary>Where the foot of a wall begins in its piece.</summary>
    private const int RisingFoot = 32, FallingFoot = 18;

    /// <summary>The wall on the upper left: cream, because it stands in the shade.</summary>
    public static Canvas Left(int cells) => Plain(cells, Cream, Blush);

    /// <summary>The wall on the upper right, which faces the light.</summary>
    public static Canvas Right(int cells) => Plain(cells, Paper, Cream);

    /// <summary>The right wall of two cells, with windows at the given columns.</summary>
    public static Canvas Windows(params int[] columns)
    {
        Canvas wall = Right(2);
        foreach (int x in columns)
            wall.DrawWindow(x);
        return wall;
    }

    /// <summary>A wall with its cap, its base and a post at both ends.</summary>
    public static Canvas Plain(int cells, Colour plaster, Colour shade)
    {
        int width = cells * SideWidth;
        Canvas wall = Blank(width, Height)
            .Fill(0, 0, width, 1, Wood1).Fill(0, 1, width, 1, Wood5).Fill(0, 2, width, 1, Wood2)
            .Fill(0, 3, width, 12, plaster).Fill(0, 3, width, 1, shade)
            .Fill(0, 14, width, 1, Wood5).Fill(0, 15, width, 2, Wood3).Fill(0, 17, width, 1, Wood2);
        return wall.Draw(Post(), 0, 0).Draw(Post(), width - 2, 0);
    }

    /// <summary>A window with two panes, light from the upper left.</summary>
    public static Canvas DrawWindow(this Canvas wall, int x, int y = 4, int width = 11, int height = 9)
    {
        wall.Fill(x, y, width, height, Wood2).Fill(x + 1, y + 1, width - 2, height - 2, Water3);
        for (int row = 1; row < height - 1; row++)
        {
            for (int column = 1; column < width - 1; column++)
            {
                if ((column - 1) % (width / 2) + row > height - 3)
                    wall[x + column, y + row] = Water2;
            }
        }

        return wall.Fill(x + width / 2, y + 1, 1, height - 2, White).Fill(x - 1, y + height, width + 2, 1, Wood5);
    }

    /// <summary>One side of a cell of a wall that runs up to the right.</summary>
    public static void RisingPiece(Canvas sheet, int x, int y, Canvas wall, int side) =>
        sheet.Part(x, y, SideWidth, PieceHeight(sheet, y)).DrawWall(Side(wall, side), 0, RisingFoot, Slant.Rising);

    /// <summary>One side of a cell of a wall that runs down to the right.</summary>
    public static void FallingPiece(Canvas sheet, int x, int y, Canvas wall, int side) =>
        sheet.Part(x, y, SideWidth, PieceHeight(sheet, y)).DrawWall(Side(wall, side), 0, FallingFoot, Slant.Falling);

    /// <summary>Some sheets end a row early.</summary>
    private static int PieceHeight(Canvas sheet, int y) => Math.Min(TallestPiece, sheet.Height - y);

    private static Canvas Side(Canvas wall, int side) => wall.Part(side * SideWidth, 0, SideWidth, wall.Height);

    private static Canvas Post() => Blank(2, Height).Fill(Wood2).Fill(0, 1, 1, 16, Wood3)
        .Fill(0, 0, 2, 1, Wood1).Fill(0, 17, 2, 1, Wood1).Fill(0, 1, 2, 1, Wood5);
}
