namespace form;

/// <summary>Fences grow by themselves along the open edges of outdoor paths and footpaths and around statues and the incinerator.
/// </summary>
public partial class GameForm
{
    /// <summary>The style of the cell's fence: 1 that of the outdoor path, 2 that of the footpath, 0 it has none.</summary>
    public static int FenceOn(int TX, int TY) => MapIndex[TX][TY] switch
    {
        Ground.Walkable => (MapData[TX][TY] / FamilySize) switch
        {
            2 => 1,
            3 => 2,
            _ => 0,
        },
        Ground.Facility => TypeAt(TX, TY) is 32 or 75 or 76 or 77 or 41 ? 1 : 0,
        _ => 0,
    };

    /// <summary>1 when a fence can stand beside the cell: it is free ground or carries only plants.</summary>
    public static int FenceBill(int TX, int TY) => IsOpen(TX, TY) ? 1 : 0;

    /// <summary>The sides of the cell on which a fence stands, in a new array: upper right, lower right, lower left, upper left.
    /// </summary>
    public static int[] SerchFence(int TX, int TY)
    {
        var sides = new int[4];
        if (FenceOn(TX, TY) > 0)
        {
            for (var side = 0; side < sides.Length; side++)
                sides[side] = HasOpenEdge(TX, TY, side) ? 1 : 0;
        }
        return sides;
    }

    /// <summary>Makes the fences of the block around a cell anew; the last two arguments have no meaning. Answers 1 when there
    /// are any.</summary>
    public static int SimFence(int TX, int TY, int TIndex, int TMode) =>
        RebuildPieces(TX, TY, FencePiece, SerchFence, FencePicture);

    private static Piece FencePicture(int x, int y, int side)
    {
        var column = (FenceOn(x, y) - 1) * 64 + (IsAlongY(side) ? 0 : 32);
        return SlopeCode(x, y) switch
        {
            0      => new(0,   0, column,  0, 32, 33, 26),
            1 or 2 => new(0, -14, column, 33, 32, 47, 30),
            3      => new(0,  -1, column, 80, 32, 21, 19),
            _      => new(0,  -1, column, 80, 32, 21, 21),
        };
    }
}
