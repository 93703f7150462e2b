namespace form;

/// <summary>Ponds and lawns, laid and removed cell by cell on free, level ground.</summary>
public partial class GameForm
{
    private const int LawnFamily = 6;

    /// <summary>Makes (0) or removes (1) a cell of water; the first argument has no meaning. On the edge of the map the water
    /// runs on into the rim, and stays there.</summary>
    public static void SimMizu(int TPoint, int TX, int TY, int TMode)
    {
        if (TMode == Work.Remove)
            SetCell(TX, TY, Ground.Free, Ground.Plain);
        else if (TMode == Work.Lay && MapIndex[TX][TY] == Ground.Free && SlopeCode(TX, TY) == 0)
            SetCell(TX, TY, Ground.Water, 0);

        if (TX == 2)
            MapIndex[1][TY] = Ground.Water;
        if (TY == 2)
            MapIndex[TX][1] = Ground.Water;
        if (TX == MapMaxX - 3)
            MapIndex[TX + 1][TY] = Ground.Water;
        if (TY == MapMaxY - 3)
            MapIndex[TX][TY + 1] = Ground.Water;

        JoinTiles(TX, TY, Ground.Water, AnyFamily, SurfaceTiles.Pond);
    }

    /// <summary>Makes (0) or removes (1) a cell of lawn; the first argument has no meaning. Answers 1 made, 2 removed,
    /// 0 refused.</summary>
    public static int SimGrass(int TPoint, int TX, int TY, int TMode)
    {
        var result = Work.Refused;
        if (TMode == Work.Remove)
        {
            SetCell(TX, TY, Ground.Free, Ground.Plain);
            result = Work.Removed;
        }
        else if (TMode == Work.Lay && MapIndex[TX][TY] == Ground.Free && SlopeCode(TX, TY) == 0)
        {
            SetCell(TX, TY, Ground.Walkable, LawnFamily * FamilySize);
            result = Work.Laid;
        }

        JoinTiles(TX, TY, Ground.Walkable, LawnFamily, SurfaceTiles.Pond);
        SimFence(TX, TY, 0, 0);
        return result;
    }
}
