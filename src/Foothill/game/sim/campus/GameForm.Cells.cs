namespace form;

/// <summary>Cells of the campus map and their neighbours. A cell's sides are named by the map's axes: on screen +x runs to the
/// lower right and +y to the lower left.</summary>
public partial class GameForm
{
    /// <summary>What the building routines do with a cell, and what they answer.</summary>
    private static class Work
    {
        public const int Lay = 0, Remove = 1, Test = 2;
        public const int Refused = 0, Laid = 1, Removed = 2;
    }

    // Tiles of a family of surfaces, and values of a height level.
    private const int FamilySize = 20, LevelSize = 20;

    private const int AnyFamily = -1;

    /// <summary>1 when the cell has this occupant, and a tile of the same family of 20 as <paramref name="TData"/>.</summary>
    public static int MapSame(int TX, int TY, int TIndex, int TData) => Joins(TX, TY, TIndex, TData / FamilySize) ? 1 : 0;

    /// <summary>The family of a walkable cell counted from 1, the road; 0 for any other cell.</summary>
    public static int MapTest(int TX, int TY) => MapIndex[TX][TY] == Ground.Walkable ? MapData[TX][TY] / FamilySize + 1 : 0;

    /// <summary>Whether the cell belongs to the ground that can be built on. Around it runs a rim of two cells, which only
    /// carries on the water and slopes beside it.</summary>
    private static bool IsPlayable(int x, int y) => x >= 2 && y >= 2 && x < MapMaxX - 2 && y < MapMaxY - 2;

    private static bool IsStored(int x, int y) => (uint)x < (uint)MapIndex.Length && (uint)y < (uint)MapIndex.Length;

    private static int SlopeCode(int x, int y) => MapTakasa[x][y] % LevelSize;

    private static int HeightLevel(int x, int y) => MapTakasa[x][y] / LevelSize;

    /// <summary>The id of the facility type that stands on the cell, -1 when none does.</summary>
    private static int TypeAt(int x, int y) =>
        MapIndex[x][y] == Ground.Facility ? KentikuPoint[BillKentiku[MapData[x][y]]] : -1;

    private static void SetCell(int x, int y, int index, int data)
    {
        MapIndex[x][y] = (sbyte)index;
        MapData[x][y] = (short)data;
    }

    private static bool Joins(int x, int y, int index, int family) =>
        MapIndex[x][y] == index && (family == AnyFamily || MapData[x][y] / FamilySize == family);

    /// <summary>The sides on which a neighbour of this kind lies.</summary>
    private static int JoinedSides(int x, int y, int index, int family) =>
        (Joins(x - 1, y, index, family) ? SurfaceTiles.West : 0) | (Joins(x + 1, y, index, family) ? SurfaceTiles.East : 0)
        | (Joins(x, y - 1, index, family) ? SurfaceTiles.North : 0) | (Joins(x, y + 1, index, family) ? SurfaceTiles.South : 0);

    /// <summary>Gives every cell of this kind in the block around a changed cell the tile that joins its neighbours. Tiles are
    /// listed by joined sides; -1 keeps the old one.</summary>
    private static void JoinTiles(int aroundX, int aroundY, int index, int family, ReadOnlySpan<sbyte> tiles)
    {
        for (var x = Math.Max(aroundX - 1, 0); x <= aroundX + 1 && x < MapMaxX - 1; x++)
        {
            for (var y = Math.Max(aroundY - 1, 0); y <= aroundY + 1 && y < MapMaxY - 1; y++)
            {
                if (!Joins(x, y, index, family))
                    continue;
                if (family == LawnFamily)
                    Print(MapData[x][y].ToString());
                var tile = tiles[JoinedSides(x, y, index, family)];
                if (tile >= 0)
                    MapData[x][y] = (short)(Math.Max(family, 0) * FamilySize + tile);
            }
        }
    }
}
