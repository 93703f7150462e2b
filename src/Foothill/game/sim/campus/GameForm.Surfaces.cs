namespace form;

/// <summary>What covers the ground, laid and removed cell by cell: the road, the paved families (outdoor path, footpath,
/// corridors), ponds and lawns. Their tiles are stored in saved games, so the numbers stay.</summary>
public partial class GameForm
{
    /// <summary>Lays (0) or removes (1) a road, or only tests (2) whether one could be laid. Answers 1 laid or possible,
    /// 2 removed, 0 refused.</summary>
    public static int SimRoad(int TX, int TY, int TMode)
    {
        if (!Cells.IsPlayable(TX, TY))
            return Work.Refused;

        int result = TMode == Work.Remove
            ? Surfaces.RemoveSurface(TX, TY)
            : Surfaces.LaySurface(TX, TY, TMode, TileFamily.Road, Surfaces.LoneRoad);
        if (TMode is Work.Lay or Work.Remove)
            Surfaces.JoinRoads(TX, TY);
        return result;
    }

    /// <summary>As <see cref="SimRoad"/> for the paved surface <paramref name="TIndex"/>: 0 outdoor path, 1 footpath, 3 wooden
    /// and 5 panel corridor. Removing takes whatever surface is there.</summary>
    public static int SimMyRoad(int TX, int TY, int TIndex, int TMode)
    {
        if (!Cells.IsPlayable(TX, TY))
            return Work.Refused;

        int family = TIndex + TileFamily.OutdoorPath;
        int result;
        if (TMode == Work.Remove)
        {
            int old = Cells.Family(TX, TY);
            result = Surfaces.RemoveSurface(TX, TY);
            if (result == Work.Removed)
                family = old;
        }
        else
        {
            result = Surfaces.LaySurface(TX, TY, TMode, family, family * TileFamily.Size);
        }

        if (TMode is Work.Lay or Work.Remove)
            Surfaces.JoinTiles(TX, TY, Ground.Walkable, family, SurfaceTiles.Paved);
        return result;
    }

    /// <summary>Makes (0) or removes (1) a cell of water; the first argument has no meaning. On the edge of the map the water
    /// runs on into the rim, and stays there.</summary>
    public static void SimMizu(int TPoint, int TX, int TY, int TMode)
    {
        if (TMode == Work.Remove)
            Cells.SetCell(TX, TY, Ground.Free, Ground.Plain);
        else if (TMode == Work.Lay && MapIndex[TX][TY] == Ground.Free && Cells.SlopeCode(TX, TY) == 0)
            Cells.SetCell(TX, TY, Ground.Water, 0);

        if (TX == 2)
            MapIndex[1][TY] = Ground.Water;
        if (TY == 2)
            MapIndex[TX][1] = Ground.Water;
        if (TX == MapMaxX - 3)
            MapIndex[TX + 1][TY] = Ground.Water;
        if (TY == MapMaxY - 3)
            MapIndex[TX][TY + 1] = Ground.Water;

        Surfaces.JoinTiles(TX, TY, Ground.Water, Surfaces.AnyFamily, SurfaceTiles.Pond);
    }

    /// <summary>Makes (0) or removes (1) a cell of lawn; the first argument has no meaning. Answers 1 made, 2 removed,
    /// 0 refused.</summary>
    public static int SimGrass(int TPoint, int TX, int TY, int TMode)
    {
        int result = Work.Refused;
        if (TMode == Work.Remove)
        {
            Cells.SetCell(TX, TY, Ground.Free, Ground.Plain);
            result = Work.Removed;
        }
        else if (TMode == Work.Lay && MapIndex[TX][TY] == Ground.Free && Cells.SlopeCode(TX, TY) == 0)
        {
            Cells.SetCell(TX, TY, Ground.Walkable, TileFamily.Lawn * TileFamily.Size);
            result = Work.Laid;
        }

        Surfaces.JoinTiles(TX, TY, Ground.Walkable, TileFamily.Lawn, SurfaceTiles.Pond);
        SimFence(TX, TY, 0, 0);
        return result;
    }
}
