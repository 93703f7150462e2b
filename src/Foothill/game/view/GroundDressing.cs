using static form.DressingSheet;
using static form.GameForm;
using static form.Projection;

namespace form;

/// <summary>Hides that the ground is made of a few tiles: patches that run over many cells, tufts and stones that differ from
/// cell to cell, and the earth below the near edges. All of it follows from the map, so nothing is saved and no lot is
/// drawn.</summary>
internal static class GroundDressing
{
    /// <summary>Cells from one patch to the next, roughly.</summary>
    private const int PatchSize = 3;

    /// <summary>Of 100: below the first the grass is lush, above the second pale. Every level makes it paler, so heights show.
    /// </summary>
    private const int LushBelow = 40, PaleAbove = 62, PalerByLevel = 17;

    /// <summary>The last thing of a row, such as a stump or a snowman, would be known again if it came as often as the others.
    /// </summary>
    private const int RareThing = ThingsInRow - 1, RareOneIn = 30;

    /// <summary>The raised corners of each slope code.</summary>
    private static ReadOnlySpan<byte> RaisedCorners =>
    [
        0, Top | Right, Top | Left, Bottom | Left, Right | Bottom, Top, Top | Right | Left, Left, Right,
        Top | Bottom | Left, Top | Right | Bottom, Right | Bottom | Left, Bottom,
    ];

    public static void Draw(Graphics g) => Walk(g, static (g, piece) => piece.Draw(g, 0, 0));

    /// <summary>Hands over every piece, from the back to the front.</summary>
    public static void Walk<T>(T target, Action<T, Piece> paint)
    {
        for (int y = 0; y < MapMaxY; y++)
        {
            for (int x = 0; x < MapMaxX; x++)
            {
                if (!Cells.IsPlayable(x, y))
                    continue;
                var cell = new Cell<T>(x, y, target, paint);
                Cover(cell);
                if (!Cells.IsPlayable(x, y + 1))
                    CutBelow(cell, isRight: false);
                if (!Cells.IsPlayable(x + 1, y))
                    CutBelow(cell, isRight: true);
            }
        }
    }

    private static void Cover<T>(Cell<T> cell)
    {
        var (x, y) = (cell.X, cell.Y);
        if (IsMeadow(x, y))
        {
            cell.Patch(LushPatch, Corners(x, y, static (x, y) => AllAround(x, y, IsMeadow) && Dryness(x, y) < LushBelow));
            cell.Patch(PalePatch, Corners(x, y, static (x, y) => AllAround(x, y, IsMeadow) && Dryness(x, y) > PaleAbove));
            cell.Strew(Blades, Lot(x, y, 1, 4));
            if (Cells.Family(x, y) == TileFamily.Seasonal)
                cell.Strew(MapData[x][y] % TileFamily.Size == 0 ? Flowers : Stones, 2 + Lot(x, y, 2, 2));
            else if (Dryness(x, y) > PaleAbove && Lot(x, y, 2, 4) == 0)
                cell.Strew(Flowers, 1);
        }
        else if (IsWater(x, y))
        {
            int deep = Corners(x, y, static (x, y) => AllAround(x, y, IsWater));
            cell.Patch(DeepWater, deep);
            cell.Strew(Ripples, Lot(x, y, 3, 3));
            if (deep != AllCorners)
                cell.Strew(Reeds, Lot(x, y, 4, 3));
        }
        else if (Cells.IsWalkable(x, y) && Cells.SlopeCode(x, y) == 0 && Cells.Family(x, y) is var family
            and (TileFamily.Lawn or TileFamily.OutdoorPath or TileFamily.Footpath))
        {
            cell.Strew(family == TileFamily.Lawn ? OnLawn : OnPath, Lot(x, y, 5, 3));
        }
    }

    private static void CutBelow<T>(Cell<T> cell, bool isRight)
    {
        int level = Cells.HeightLevel(cell.X, cell.Y), slope = Cells.SlopeCode(cell.X, cell.Y);
        int raised = slope < RaisedCorners.Length ? RaisedCorners[slope] : 0;
        bool isOuterUp = (raised & (isRight ? Right : Left)) != 0, isNearUp = (raised & Bottom) != 0;
        int top = isOuterUp && isNearUp ? -1 : 0;

        cell.Cut(Rock + Lot(cell.X, cell.Y, 6, CutLooks), isRight, level + 1);
        for (int below = level; below >= top; below--)
            cell.Cut(Earth + Lot(cell.X, cell.Y, 7 + below, CutLooks), isRight, below);
        int turf = isOuterUp == isNearUp ? LevelTurf : isOuterUp ? OuterTurf : NearTurf;
        bool isOpenWater = IsWater(cell.X, cell.Y) && (isRight ? IsWater(cell.X + 1, cell.Y) : IsWater(cell.X, cell.Y + 1));
        cell.Cut(isOpenWater ? WaterCut : turf, isRight, top);
    }

    /// <summary>A patch reaches only the corners that its own kind of ground surrounds, so it never ends in a straight line.
    /// </summary>
    private static int Corners(int x, int y, Func<int, int, bool> holds) => (holds(x, y) ? Top : 0)
        | (holds(x + 1, y) ? Right : 0) | (holds(x + 1, y + 1) ? Bottom : 0) | (holds(x, y + 1) ? Left : 0);

    /// <summary>Asks the four cells round the top corner of a cell.</summary>
    private static bool AllAround(int x, int y, Func<int, int, bool> holds) =>
        holds(x, y) && holds(x - 1, y) && holds(x, y - 1) && holds(x - 1, y - 1);

    private static bool IsMeadow(int x, int y) => MapIndex[x][y] == Ground.Free && Cells.SlopeCode(x, y) == 0;

    private static bool IsWater(int x, int y) => MapIndex[x][y] == Ground.Water;

    /// <summary>Changes slowly from corner to corner: a blend of the lots of a coarser grid.</summary>
    private static int Dryness(int x, int y)
    {
        int column = x / PatchSize, row = y / PatchSize, across = x % PatchSize, down = y % PatchSize;
        int blend = (Along(row) * (PatchSize - down) + Along(row + 1) * down) / (PatchSize * PatchSize);
        return blend + Lot(x, y, 0, 21) - 10 + PalerByLevel * Cells.HeightLevel(x, y);

        int Along(int line) => Lot(column, line, 20, 100) * (PatchSize - across) + Lot(column + 1, line, 20, 100) * across;
    }

    /// <summary>A number below the range that looks random, but is always the same for a place and a purpose.</summary>
    private static int Lot(int x, int y, int purpose, int range)
    {
        uint mixed = unchecked((uint)(x + (y << 8) + (purpose << 16)) * 0x9E3779B1);
        mixed = unchecked((mixed ^ (mixed >> 15)) * 0x85EBCA77);
        mixed = unchecked((mixed ^ (mixed >> 13)) * 0xC2B2AE3D);
        return (int)((mixed >> 8) % (uint)range);
    }

    /// <summary>A cell that is being dressed.</summary>
    private readonly record struct Cell<T>(int X, int Y, T Target, Action<T, Piece> Paint)
    {
        public void Patch(int kind, int corners)
        {
            if (corners != 0)
                Put(DressingSheet.Patch(kind, corners, X, Y), TileWidth, TileHeight, 0, 0);
        }

        /// <summary>Different things of a row, from the back to the front of the cell and well within it.</summary>
        public void Strew(int row, int count)
        {
            int first = Lot(X, Y, 30 + row, RareThing);
            for (int i = 0; i < count; i++)
            {
                int down = 11 + (12 * i + Lot(X, Y, 40 + 4 * row + i, 12)) / count;
                int reach = 17 - 2 * Math.Abs(down - 16);
                // Left and right by turns, so that they don't stand on each other.
                int across = (reach - Lot(X, Y, 80 + 4 * row + i, reach * 2 / 3)) * ((first + i) % 2 == 0 ? 1 : -1);
                int thing = Lot(X, Y, 120 + 4 * row + i, RareOneIn) == 0 ? RareThing : (first + 3 * i) % RareThing;
                Put(Thing(row, thing), ThingWidth, ThingHeight, (TileWidth - ThingWidth) / 2 + across, down - ThingHeight);
            }
        }

        public void Cut(int column, bool isRight, int levelsDown) =>
            Put(DressingSheet.Cut(column, isRight), CutWidth, CutHeight, isRight ? CutWidth : 0, Cells.LevelHeight * levelsDown);

        private void Put((int X, int Y) source, int width, int height, int dx, int dy)
        {
            var (left, top) = Corner(X, Y);
            Paint(Target, new Piece(imgSeason, source.X, source.Y, width, height, left + dx, top + dy));
        }
    }
}
