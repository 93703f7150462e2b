using static form.GameForm;

namespace form;

/// <summary>Lays and removes what covers a cell, and chooses the tiles that join it to its neighbours.</summary>
internal static class Surfaces
{
    public const int AnyFamily = -1;

    public const int LoneRoad = 5;

    /// <summary>Free ground and surfaces of other families can be covered, unless the ground is a corner slope.</summary>
    public static int LaySurface(int x, int y, int mode, int family, int data)
    {
        if (mode is not (Work.Lay or Work.Test) || MapIndex[x][y] is not (Ground.Free or Ground.Walkable)
            || Cells.SlopeCode(x, y) > Cells.LastRamp || Joins(x, y, Ground.Walkable, family))
            return Work.Refused;
        if (mode == Work.Lay)
            Cells.SetCell(x, y, Ground.Walkable, data);
        return Work.Laid;
    }

    public static int RemoveSurface(int x, int y)
    {
        if (MapIndex[x][y] != Ground.Walkable || Cells.Family(x, y) == 1)
            return Work.Refused;
        Cells.SetCell(x, y, Ground.Free, Ground.Plain);
        return Work.Removed;
    }

    public static void JoinRoads(int aroundX, int aroundY)
    {
        JoinTiles(aroundX, aroundY, Ground.Walkable, TileFamily.Road, SurfaceTiles.Road);
        for (int x = aroundX - 1; x <= aroundX + 1; x++)
        {
            for (int y = aroundY - 1; y <= aroundY + 1; y++)
                MarkBeforeJunction(x, y);
        }
    }

    /// <summary>A straight road has tiles of its own just before a junction whose branch leads north or west.</summary>
    private static void MarkBeforeJunction(int x, int y)
    {
        if (!Cells.IsPlayable(x, y) || !IsRoad(x, y))
            return;

        int sides = JoinedSides(x, y, Ground.Walkable, TileFamily.Road);
        if ((sides & (SurfaceTiles.North | SurfaceTiles.South)) == 0
            && ((sides & SurfaceTiles.East) != 0 && IsRoad(x + 1, y - 1) && IsRoad(x + 2, y)
                || (sides & SurfaceTiles.West) != 0 && IsRoad(x - 1, y - 1) && IsRoad(x - 2, y)))
            MapData[x][y] = 16;
        if ((sides & (SurfaceTiles.West | SurfaceTiles.East)) == 0
            && ((sides & SurfaceTiles.South) != 0 && IsRoad(x - 1, y + 1) && IsRoad(x, y + 2)
                || (sides & SurfaceTiles.North) != 0 && IsRoad(x - 1, y - 1) && IsRoad(x, y - 2)))
            MapData[x][y] = 17;
    }

    private static bool IsRoad(int x, int y) => Joins(x, y, Ground.Walkable, TileFamily.Road);

    public static bool Joins(int x, int y, int index, int family) =>
        MapIndex[x][y] == index && (family == AnyFamily || Cells.Family(x, y) == family);

    /// <summary>The sides on which a neighbour of this kind lies.</summary>
    private static int JoinedSides(int x, int y, int index, int family) =>
        (Joins(x - 1, y, index, family) ? SurfaceTiles.West : 0) | (Joins(x + 1, y, index, family) ? SurfaceTiles.East : 0)
        | (Joins(x, y - 1, index, family) ? SurfaceTiles.North : 0) | (Joins(x, y + 1, index, family) ? SurfaceTiles.South : 0);

    /// <summary>Gives every cell of this kind in the block around a changed cell the tile that joins its neighbours. Tiles are
    /// listed by joined sides; -1 keeps the old one.</summary>
    public static void JoinTiles(int aroundX, int aroundY, int index, int family, ReadOnlySpan<sbyte> tiles)
    {
        for (int x = Math.Max(aroundX - 1, 0); x <= aroundX + 1 && x < MapMaxX - 1; x++)
        {
            for (int y = Math.Max(aroundY - 1, 0); y <= aroundY + 1 && y < MapMaxY - 1; y++)
            {
                if (!Joins(x, y, index, family))
                    continue;
                if (family == TileFamily.Lawn)
                    Print(MapData[x][y].ToString());
                sbyte tile = tiles[JoinedSides(x, y, index, family)];
                if (tile >= 0)
                    MapData[x][y] = (short)(Math.Max(family, 0) * TileFamily.Size + tile);
            }
        }
    }
}
