namespace form;

/// <summary>Walls grow by themselves along the open edges of corridors. A flat piece has four pictures, so that runs, ends and
/// corners join up.</summary>
public partial class GameForm
{
    // Pictures of flat pieces: their rows in the sheet.
    private const int WallRow0 = 0, WallRow1 = 33, WallRow2 = 66, WallRow3 = 99;

    /// <summary>1 when the cell's tile is a corridor.</summary>
    public static int WallOn(int TX, int TY) => MapData[TX][TY] / FamilySize is 5 or 7 or 8 ? 1 : 0;

    /// <summary>1 when a wall can stand beside the cell; as <see cref="FenceBill"/>.</summary>
    public static int WallBill(int TX, int TY) => IsOpen(TX, TY) ? 1 : 0;

    /// <summary>The sides of the cell on which a wall stands, as <see cref="SerchFence"/>.</summary>
    public static int[] SerchWall(int TX, int TY)
    {
        var sides = new int[4];
        for (var side = 0; side < sides.Length; side++)
            sides[side] = HasWall(TX, TY, side) ? 1 : 0;
        return sides;
    }

    /// <summary>Makes the walls of the block around a cell anew, as <see cref="SimFence"/>.</summary>
    public static int SimWall(int TX, int TY, int TIndex, int TMode) =>
        RebuildPieces(TX, TY, WallPiece, SerchWall, WallPicture);

    private static bool HasWall(int x, int y, int side) =>
        MapIndex[x][y] == Ground.Walkable && WallOn(x, y) == 1 && HasOpenEdge(x, y, side);

    private static Piece WallPicture(int x, int y, int side)
    {
        if (IsAlongY(side))
        {
            return SlopeCode(x, y) switch
            {
                // Every third row has the second look of the plain wall.
                0 => new(0,   0, y % 3 == 0 ? 33 : 0, JointRow(x, y, side), 33, 33, 26),
                1 => new(0, -14, 0, 132, 33, 48, 30),
                _ => new(0,   0, 0, 180, 32, 19, 19),
            };
        }

        return SlopeCode(x, y) switch
        {
            0 => new(0,   0, 66, JointRow(x, y, side), 33, 33, 26),
            2 => new(1, -14, 66, 132, 33, 48, 30),
            _ => new(1,   0, 66, 180, 32, 19, 19),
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
