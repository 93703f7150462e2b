namespace form;

/// <summary>Walls and fences grow by themselves along open edges: walls beside corridors, fences beside outdoor paths and
/// footpaths and around statues and the incinerator.</summary>
public partial class GameForm
{
    /// <summary>1 when the cell's tile is a corridor.</summary>
    public static int WallOn(int TX, int TY) =>
        Cells.Family(TX, TY) is TileFamily.WoodenCorridor or TileFamily.PanelCorridor or TileFamily.PanelCorridor + 1 ? 1 : 0;

    /// <summary>The sides of the cell on which a wall stands, as <see cref="SerchFence"/>.</summary>
    public static int[] SerchWall(int TX, int TY)
    {
        int[] sides = new int[4];
        for (int side = 0; side < sides.Length; side++)
            sides[side] = EdgePictures.HasWall(TX, TY, side) ? 1 : 0;
        return sides;
    }

    /// <summary>Makes the walls of the block around a cell anew, as <see cref="SimFence"/>.</summary>
    public static int SimWall(int TX, int TY, int TIndex, int TMode) =>
        EdgePieces.RebuildPieces(TX, TY, ObjectKind.Wall, SerchWall, EdgePictures.WallPicture);

    /// <summary>The style of the cell's fence: 1 that of the outdoor path, 2 that of the footpath, 0 it has none.</summary>
    public static int FenceOn(int TX, int TY) => MapIndex[TX][TY] switch
    {
        Ground.Walkable => Cells.Family(TX, TY) switch
        {
            TileFamily.OutdoorPath => 1,
            TileFamily.Footpath => 2,
            _ => 0,
        },
        Ground.Facility => FacilityId.IsStatue(Cells.TypeAt(TX, TY)) || Cells.TypeAt(TX, TY) == FacilityId.Incinerator ? 1 : 0,
        _ => 0,
    };

    /// <summary>The sides of the cell on which a fence stands, in a new array: upper right, lower right, lower left, upper left.
    /// </summary>
    public static int[] SerchFence(int TX, int TY)
    {
        int[] sides = new int[4];
        if (FenceOn(TX, TY) > 0)
        {
            for (int side = 0; side < sides.Length; side++)
                sides[side] = EdgePieces.HasOpenEdge(TX, TY, side) ? 1 : 0;
        }

        return sides;
    }

    /// <summary>Makes the fences of the block around a cell anew; the last two arguments have no meaning. Answers 1 when there
    /// are any.</summary>
    public static int SimFence(int TX, int TY, int TIndex, int TMode) =>
        EdgePieces.RebuildPieces(TX, TY, ObjectKind.Fence, SerchFence, EdgePictures.FencePicture);
}
