using static form.GameForm;

namespace form;

/// <summary>Which picture a piece of wall or fence gets. A flat piece of wall has four, so that runs, ends and corners join
/// up.</summary>
internal static class EdgePictures
{
    // Pictures of flat pieces: their rows in the sheet.
    private const int WallRow0 = 0, WallRow1 = 33, WallRow2 = 66, WallRow3 = 99;

    public static EdgePieces.Piece FencePicture(int x, int y, int side)
    {
        int column = (FenceOn(x, y) - 1) * 64 + (EdgePieces.IsAlongY(side) ? 0 : 32);
        return Cells.SlopeCode(x, y) switch
        {
            0 => new(0, 0, column, 0, 32, 33, 26),
            1 or 2 => new(0, -14, column, 33, 32, 47, 30),
            3 => new(0, -1, column, 80, 32, 21, 19),
            _ => new(0, -1, column, 80, 32, 21, 21),
        };
    }

    public static bool HasWall(int x, int y, int side) =>
        MapIndex[x][y] == Ground.Walkable && WallOn(x, y) == 1 && EdgePieces.HasOpenEdge(x, y, side);

    public static EdgePieces.Piece WallPicture(int x, int y, int side)
    {
        if (EdgePieces.IsAlongY(side))
        {
            return Cells.SlopeCode(x, y) switch
            {
                // Every third row has the second look of the plain wall.
                0 => new(0, 0, y % 3 == 0 ? 33 : 0, JointRow(x, y, side), 33, 33, 26),
                1 => new(0, -14, 0, 132, 33, 48, 30),
                _ => new(0, 0, 0, 180, 32, 19, 19),
            };
        }

        return Cells.SlopeCode(x, y) switch
        {
            0 => new(0, 0, 66, JointRow(x, y, side), 33, 33, 26),
            2 => new(1, -14, 66, 132, 33, 48, 30),
            _ => new(1, 0, 66, 180, 32, 19, 19),
        };
    }

    private static int JointRow(int x, int y, int side) => side switch
    {
        3 => UpperLeftJoint(x, y),
        0 => UpperRightJoint(x, y),
        1 => LowerRightJoint(x, y),
        _ => LowerLeftJoint(x, y),
    };

    private static int UpperLeftJoint(int x, int y)
    {
        if (HasWall(x - 1, y + 1, 0) && !HasWall(x, y - 1, 2) && !HasWall(x - 1, y - 1, 2) && !HasWall(x, y - 1, 3))
            return WallRow3;
        if (!HasWall(x, y - 1, 3) && HasWall(x, y + 1, 3))
            return WallRow3;
        if (!HasWall(x, y, 0) && !HasWall(x, y - 1, 3) && !HasWall(x - 1, y - 1, 2) && !HasWall(x, y + 1, 3))
            return WallRow1;
        return MapIndex[x - 1][y] == Ground.Free && MapIndex[x - 1][y + 1] == Ground.Walkable ? WallRow2 : WallRow0;
    }

    private static int UpperRightJoint(int x, int y)
    {
        if (!HasWall(x, y, 3) && HasWall(x + 1, y - 1, 3) && !HasWall(x - 1, y - 1, 1) && !HasWall(x - 1, y, 0))
            return WallRow1;
        if (HasWall(x - 1, y - 1, 1) && HasWall(x + 1, y - 1, 3))
            return WallRow2;
        if (HasWall(x - 1, y, 0) && (HasWall(x + 1, y, 0) || HasWall(x + 1, y - 1, 3)))
            return WallRow2;
        if (HasWall(x, y, 3) && HasWall(x + 1, y - 1, 3))
            return WallRow2;
        return HasWall(x, y, 3) || HasWall(x - 1, y, 0) || HasWall(x - 1, y - 1, 1) ? WallRow0 : WallRow3;
    }

    private static int LowerRightJoint(int x, int y) =>
        HasWall(x, y, 0) || HasWall(x, y - 1, 2) || HasWall(x, y - 1, 1) || HasWall(x + 1, y - 1, 2) ? WallRow0 : WallRow1;

    private static int LowerLeftJoint(int x, int y)
    {
        if (!HasWall(x, y, 3) && !HasWall(x - 1, y, 2) && !HasWall(x - 1, y, 1) && !HasWall(x - 1, y + 1, 1))
            return WallRow1;
        if (!HasWall(x, y, 3) && HasWall(x - 1, y, 2) && !HasWall(x - 1, y, 1))
            return WallRow2;
        return HasWall(x, y, 1) ? WallRow2 : WallRow0;
    }
}
