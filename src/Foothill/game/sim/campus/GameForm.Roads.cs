namespace form;

/// <summary>The surfaces people walk on, laid and removed cell by cell: the road, and the paved families (outdoor path, footpath,
/// corridors). Their tiles are stored in saved games, so the numbers stay.</summary>
public partial class GameForm
{
    private const int RoadFamily = 0, FirstPavedFamily = 2;
    private const int LoneRoad = 5;
    private const int LastRamp = 4;  // slope codes above it are corners, which nobody walks on

    /// <summary>Lays (0) or removes (1) a road, or only tests (2) whether one could be laid. Answers 1 laid or possible,
    /// 2 removed, 0 refused.</summary>
    public static int SimRoad(int TX, int TY, int TMode)
    {
        if (!IsPlayable(TX, TY))
            return Work.Refused;

        var result = TMode == Work.Remove ? RemoveSurface(TX, TY) : LaySurface(TX, TY, TMode, RoadFamily, LoneRoad);
        if (TMode is Work.Lay or Work.Remove)
            JoinRoads(TX, TY);
        return result;
    }

    /// <summary>As <see cref="SimRoad"/> for the paved surface <paramref name="TIndex"/>: 0 outdoor path, 1 footpath, 3 wooden
    /// and 5 panel corridor. Removing takes whatever surface is there.</summary>
    public static int SimMyRoad(int TX, int TY, int TIndex, int TMode)
    {
        if (!IsPlayable(TX, TY))
            return Work.Refused;

        var family = TIndex + FirstPavedFamily;
        int result;
        if (TMode == Work.Remove)
        {
            var old = MapData[TX][TY] / FamilySize;
            result = RemoveSurface(TX, TY);
            if (result == Work.Removed)
                family = old;
        }
        else
        {
            result = LaySurface(TX, TY, TMode, family, family * FamilySize);
        }

        if (TMode is Work.Lay or Work.Remove)
            JoinTiles(TX, TY, Ground.Walkable, family, SurfaceTiles.Paved);
        return result;
    }

    /// <summary>Free ground and surfaces of other families can be covered, unless the ground is a corner slope.</summary>
    private static int LaySurface(int x, int y, int mode, int family, int data)
    {
        if (mode is not (Work.Lay or Work.Test) || MapIndex[x][y] is not (Ground.Free or Ground.Walkable)
            || SlopeCode(x, y) > LastRamp || Joins(x, y, Ground.Walkable, family))
            return Work.Refused;
        if (mode == Work.Lay)
            SetCell(x, y, Ground.Walkable, data);
        return Work.Laid;
    }

    private static int RemoveSurface(int x, int y)
    {
        if (MapIndex[x][y] != Ground.Walkable || MapData[x][y] / FamilySize == 1)
            return Work.Refused;
        SetCell(x, y, Ground.Free, Ground.Plain);
        return Work.Removed;
    }

    private static void JoinRoads(int aroundX, int aroundY)
    {
        JoinTiles(aroundX, aroundY, Ground.Walkable, RoadFamily, SurfaceTiles.Road);
        for (var x = aroundX - 1; x <= aroundX + 1; x++)
        {
            for (var y = aroundY - 1; y <= aroundY + 1; y++)
                MarkBeforeJunction(x, y);
        }
    }

    /// <summary>A straight road has tiles of its own just before a junction whose branch leads north or west.</summary>
    private static void MarkBeforeJunction(int x, int y)
    {
        if (!IsPlayable(x, y) || !IsRoad(x, y))
            return;

        var sides = JoinedSides(x, y, Ground.Walkable, RoadFamily);
        if ((sides & (SurfaceTiles.North | SurfaceTiles.South)) == 0
            && ((sides & SurfaceTiles.East) != 0 && IsRoad(x + 1, y - 1) && IsRoad(x + 2, y)
                || (sides & SurfaceTiles.West) != 0 && IsRoad(x - 1, y - 1) && IsRoad(x - 2, y)))
            MapData[x][y] = 16;
        if ((sides & (SurfaceTiles.West | SurfaceTiles.East)) == 0
            && ((sides & SurfaceTiles.South) != 0 && IsRoad(x - 1, y + 1) && IsRoad(x, y + 2)
                || (sides & SurfaceTiles.North) != 0 && IsRoad(x - 1, y - 1) && IsRoad(x, y - 2)))
            MapData[x][y] = 17;
    }

    private static bool IsRoad(int x, int y) => Joins(x, y, Ground.Walkable, RoadFamily);
}
