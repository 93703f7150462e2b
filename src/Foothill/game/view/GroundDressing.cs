using static form.DressingSheet;
using static form.GameForm;
using static form.Projection;

namespace form;

/// <summary>Hides that the ground is made of a few tiles, and makes it the ground of its town: patches that run over many cells,
/// light on the heights, tufts and stones that differ from cell to cell, and the <see cref="Outskirts"/>. All of it follows from
/// the map, so nothing is saved and no lot is drawn.</summary>
internal static class GroundDressing
{
    /// <summary>Cells from one patch to the next, roughly.</summary>
    private const int PatchSize = 3;

    /// <summary>Of 100: below the first the grass is damp, above the second dry.</summary>
    private const int DampBelow = 38, DryAbove = 62;

    /// <summary>A drift has up to so many plants along a cell's side.</summary>
    private const int PlantsInRow = 3;

    /// <summary>Of 100: the nearness to a drift's corners at which its plants begin.</summary>
    private const int DriftRim = 40;

    /// <summary>Hands over every piece, from the back to the front: first all that lies flat, since what stands reaches over its
    /// cell.</summary>
    public static void Walk<T>(T target, Action<T, Piece> paint)
    {
        Town town = Towns.Current;
        for (int i = 0; i < MapMaxX * MapMaxY; i++)
            Cover(new DressedCell<T>(i % MapMaxX, i / MapMaxX, target, paint), town);
        for (int i = 0; i < MapMaxX * MapMaxY; i++)
            Plant(new DressedCell<T>(i % MapMaxX, i / MapMaxX, target, paint), town);
    }

    /// <summary>A number below the range that looks random, but is always the same for a place and a purpose in a town.</summary>
    public static int Lot(int x, int y, int purpose, int range)
    {
        uint mixed = unchecked((uint)(x + (y << 6) + (MapFieldIndex << 12) + (purpose << 16)) * 0x9E3779B1);
        mixed = unchecked((mixed ^ (mixed >> 15)) * 0x85EBCA77);
        mixed = unchecked((mixed ^ (mixed >> 13)) * 0xC2B2AE3D);
        return (int)((mixed >> 8) % (uint)range);
    }

    private static void Cover<T>(DressedCell<T> cell, Town town)
    {
        (int x, int y) = (cell.X, cell.Y);
        if (!Cells.IsPlayable(x, y))
            GroundLayer.WalkCell(x, y, cell.Target, cell.Paint);
        else if (HasPlant(x, y))
            cell.Put(GroundLayer.Bare);

        if (IsMeadow(x, y))
        {
            CoverMeadow(cell, town);
        }
        else if (IsWater(x, y))
        {
            cell.Patch(DeepWater, DeepCorners(x, y));
            if (town.HasBeaches)
                cell.Overlay(GroundLayer.TileOf(x, y), Beaches);
            if (cell.Lot(7, 3) == 0 && Cells.HeightLevel(x, y) == 0 && OnlyBank(x, y) is { } side)
                cell.Put(Spit(side, town.HasBeaches), TileWidth, TileHeight, 0, 0);
        }
        else if (cell.Slope == 0 && IsPaved(x, y))
        {
            if ((x + y) % 2 == 0)
                cell.Put(Inlay, TileWidth, TileHeight, 0, 0);
            cell.Put(Frost, TileWidth, TileHeight, 0, 0);
            LayKerbs(cell);
        }

        LightByHeight(cell);
        if (IsHillside(x, y))
            cell.Overlay(GroundLayer.Slope(cell.Slope), Banks(town.IsRocky, x, y));
        if (Outskirts.IsDrive(x, y))
        {
            cell.Put(GroundLayer.Paved(cell.Slope));
            if (cell.Slope == 0)
                cell.Put(Frost, TileWidth, TileHeight, 0, 0);
        }
    }

    private static void CoverMeadow<T>(DressedCell<T> cell, Town town)
    {
        (int x, int y) = (cell.X, cell.Y);
        // The heights keep the one tone that tells their level.
        if (Cells.HeightLevel(x, y) == 0)
        {
            cell.Patch(town.Damp, Corners(x, y, 0, static (x, y, _) => AllAround(x, y, IsMeadow) && Dryness(x, y) < DampBelow));
            cell.Patch(town.Dry, Corners(x, y, 0, static (x, y, _) => AllAround(x, y, IsMeadow) && Dryness(x, y) > DryAbove));
        }

        foreach (Drift drift in Towns.Drifts)
            cell.Patch(drift.Patch, Corners(x, y, drift.Sign, IsInDrift));
    }

    /// <summary>The side on which a cell of water has its bank, if it has just one.</summary>
    private static int? OnlyBank(int x, int y)
    {
        int banks = 0, last = 0;
        for (int side = 0; side < Sides.Length; side++)
        {
            if (!IsWater(x + Sides[side].X, y + Sides[side].Y))
                (banks, last) = (banks + 1, side);
        }

        return banks == 1 ? last : null;
    }

    private static void LayKerbs<T>(DressedCell<T> cell)
    {
        for (int side = 0; side < Sides.Length; side++)
        {
            int x = cell.X + Sides[side].X, y = cell.Y + Sides[side].Y;
            if (!IsPaved(x, y) && Cells.TypeAt(x, y) is not (FacilityId.GateAlongX or FacilityId.GateAlongY))
                cell.Put(Kerb(side), TileWidth, TileHeight, 0, 0);
        }
    }

    /// <summary>Every level lies in more light than the one below, so high and low can be told apart anywhere.</summary>
    private static void LightByHeight<T>(DressedCell<T> cell)
    {
        (int x, int y) = (cell.X, cell.Y);
        bool isFootpath = Cells.IsWalkable(x, y) && Cells.Family(x, y) == TileFamily.Footpath;
        for (int level = 0; level < Cells.HeightLevel(x, y) && (IsMeadow(x, y) || IsHillside(x, y) || isFootpath); level++)
        {
            if (cell.Slope == 0)
                cell.Put(FlatLight, TileWidth, TileHeight, 0, 0);
            else
                cell.Overlay(GroundLayer.Slope(cell.Slope), SlopeLight);
        }
    }

    private static void Plant<T>(DressedCell<T> cell, Town town)
    {
        (int x, int y) = (cell.X, cell.Y);
        LandCut.BelowLand(cell);
        if (Outskirts.IsDrive(x, y) || Outskirts.Show(cell, town) || HasPlant(x, y))
            return;

        if (IsMeadow(x, y))
        {
            PlantMeadow(cell, town);
        }
        else if (IsHillside(x, y))
        {
            PlantHillside(cell, town);
        }
        else if (IsWater(x, y))
        {
            cell.Strew(Ripples, cell.Lot(3, 3));
            if (DeepCorners(x, y) != AllCorners)
                cell.Strew(Reeds, cell.Lot(4, town.HasBeaches ? 2 : 3));
        }
        else if (Cells.IsWalkable(x, y) && cell.Slope == 0 && Cells.Family(x, y) is var family
            and (TileFamily.Lawn or TileFamily.OutdoorPath or TileFamily.Footpath))
        {
            (int row, int least) = family == TileFamily.Lawn ? (OnLawn, 1) : (OnPath, 0);
            cell.Strew(row, least + cell.Lot(5, 3));
        }
    }

    private static void PlantMeadow<T>(DressedCell<T> cell, Town town)
    {
        (int x, int y) = (cell.X, cell.Y);
        bool isOpen = true;
        foreach (Drift drift in Towns.Drifts)
        {
            int corners = Corners(x, y, drift.Sign, IsInDrift);
            if (corners != 0)
                PlantDrift(cell, drift, corners);
            isOpen &= corners == 0;
        }

        if (!isOpen)
            return;
        cell.Strew(Blades, cell.Lot(1, 4));
        if (Cells.Family(x, y) == TileFamily.Seasonal)
            cell.Strew(MapData[x][y] % TileFamily.Size == 0 ? Flowers : town.Finds, 2);
        else if (cell.Lot(2, 7) == 0)
            cell.Strew(town.Weeds, 1);
    }

    private static void PlantDrift<T>(DressedCell<T> cell, Drift drift, int corners)
    {
        const int Step = DressedCell<T>.Side / PlantsInRow;
        for (int i = 0; i < PlantsInRow * PlantsInRow; i++)
        {
            int a = i % PlantsInRow * Step + cell.Lot(10 + i, Step), b = i / PlantsInRow * Step + cell.Lot(20 + i, Step);
            // They crowd in the middle of a drift and thin out towards its rim.
            int depth = DressedCell<T>.Nearness(corners, a, b) - DriftRim;
            if (cell.Lot(260 + i, 100 * (100 - DriftRim)) < drift.Density * depth)
                cell.Stand(drift.Plants, a, b);
        }
    }

    /// <summary>Shrubs and boulders at the foot of the sides that face the viewer.</summary>
    private static void PlantHillside<T>(DressedCell<T> cell, Town town)
    {
        (int usual, int rarer) = town.IsRocky ? (Boulders, Shrubs) : (Shrubs, Boulders);
        if ((cell.RaisedCorners & Bottom) != 0)
            return;

        for (int i = 0; i < 4; i++)
        {
            int a = 6 + i % 2 * 12 + cell.Lot(10 + i, 10), b = 6 + i / 2 * 12 + cell.Lot(20 + i, 10);
            if (cell.Lift(a, b) < Cells.LevelHeight / 2 && cell.Lot(260 + i, 5) < 2)
                cell.Stand(cell.Lot(270 + i, 3) == 0 ? rarer : usual, a, b);
        }
    }

    /// <summary>A patch reaches only the corners that its own kind of ground surrounds, so it never ends in a straight line.
    /// </summary>
    private static int Corners(int x, int y, int sign, Func<int, int, int, bool> holds) => (holds(x, y, sign) ? Top : 0)
        | (holds(x + 1, y, sign) ? Right : 0) | (holds(x + 1, y + 1, sign) ? Bottom : 0) | (holds(x, y + 1, sign) ? Left : 0);

    private static int DeepCorners(int x, int y) => Corners(x, y, 0, static (x, y, _) => AllAround(x, y, IsWater));

    /// <summary>Where a town has beaches, every corner that touches water is sand. A brook runs right up to the water.</summary>
    private static bool IsInDrift(int x, int y, int sign) =>
        Towns.Current.SignAt(x, y) == sign && (AllAround(x, y, IsMeadow) || sign == Towns.BrookSign)
        || sign == Towns.SandSign && Towns.Current.HasBeaches && !AllAround(x, y, static (x, y) => !IsWater(x, y));

    /// <summary>Asks the four cells round the top corner of a cell.</summary>
    private static bool AllAround(int x, int y, Func<int, int, bool> holds) =>
        holds(x, y) && holds(x - 1, y) && holds(x, y - 1) && holds(x - 1, y - 1);

    private static bool IsMeadow(int x, int y) => (Has(x, y, Ground.Free) || HasPlant(x, y)) && Cells.SlopeCode(x, y) == 0;

    private static bool IsHillside(int x, int y) => Has(x, y, Ground.Free) && Cells.SlopeCode(x, y) != 0;

    private static bool IsPaved(int x, int y) => Cells.IsWalkable(x, y) && Cells.Family(x, y) == TileFamily.OutdoorPath;

    private static bool IsWater(int x, int y) => Has(x, y, Ground.Water);

    private static bool Has(int x, int y, sbyte ground) => Cells.IsStored(x, y) && MapIndex[x][y] == ground;

    /// <summary>Trees bring no ground of their own: the meadow goes on below them.</summary>
    private static bool HasPlant(int x, int y) =>
        Cells.FacilityAt(x, y) is var slot and >= 0 && KentikuGraph[BillKentiku[slot]] == FacilityPicture.OnSeasonSheet;

    /// <summary>Changes slowly from corner to corner: a blend of the lots of a coarser grid.</summary>
    private static int Dryness(int x, int y)
    {
        int column = x / PatchSize, row = y / PatchSize, across = x % PatchSize, down = y % PatchSize;
        int blend = (Along(row) * (PatchSize - down) + Along(row + 1) * down) / (PatchSize * PatchSize);
        return blend + Lot(x, y, 0, 21) - 10;

        int Along(int line) => Lot(column, line, 9, 100) * (PatchSize - across) + Lot(column + 1, line, 9, 100) * across;
    }
}
