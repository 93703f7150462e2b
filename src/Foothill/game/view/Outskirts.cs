using static form.DressingSheet;
using static form.GameForm;
using static form.Projection;

namespace form;

/// <summary>The town round the campus. It stands on the map's rim, where nothing can be built and nobody walks, and gives way to
/// what the player does next to it: a gate gets a way out, and land that is raised keeps only its trees.</summary>
internal static class Outskirts
{
    private const string StreetsAlongX = "XKB", StreetsAlongY = "YJ", OtherWays = "CLZRED", Afloat = "srd";

    private const char CrossingAlongX = 'V', CrossingAlongY = 'W', Bushes = 'h';

    /// <summary>Whether a cell of the rim is paved because a gate opens on it and no street passes.</summary>
    public static bool IsDrive(int x, int y)
    {
        if (!IsBeforeGate(x, y) || MapIndex[x][y] != Ground.Free || Cells.SlopeCode(x, y) > Cells.LastRamp)
            return false;
        char inner = Towns.Current.SignAt(Math.Clamp(x, 1, MapMaxX - 2), Math.Clamp(y, 1, MapMaxY - 2));
        return !IsWay(inner) && !IsWay(Towns.Current.SignAt(x, y));
    }

    /// <summary>Puts up the scenery of a cell; false if it has none.</summary>
    public static bool Show<T>(DressedCell<T> cell, Town town)
    {
        if (SceneryAt(cell.X, cell.Y, town) is not { } letter)
            return false;
        const int middle = DressedCell<T>.Side / 2;
        // Trees and rocks stand a little out of line.
        int shift = char.IsLower(letter) ? cell.Lot(8, 7) - 3 : 0;
        cell.Put(Scenery(letter), TileWidth, SceneryHeight, shift, TileHeight - SceneryHeight - cell.Lift(middle, middle));
        return true;
    }

    /// <summary>The earth below the two near edges of the land.</summary>
    public static void CutBelow<T>(DressedCell<T> cell)
    {
        if (cell.Y == MapMaxY - 1)
            CutBelow(cell, isRight: false);
        if (cell.X == MapMaxX - 1)
            CutBelow(cell, isRight: true);
    }

    internal static char? SceneryAt(int x, int y, Town town)
    {
        char sign = town.SignAt(x, y);
        if (Afloat.Contains(sign))
            return MapIndex[x][y] == Ground.Water ? sign : null;
        if (!char.IsLetterOrDigit(sign) || MapIndex[x][y] != Ground.Free)
            return null;
        if (Cells.SlopeCode(x, y) != 0)
            return char.IsLower(sign) ? sign : Bushes;
        if (!IsBeforeGate(x, y))
            return sign;
        return StreetsAlongX.Contains(sign) ? CrossingAlongX : StreetsAlongY.Contains(sign) ? CrossingAlongY : sign;
    }

    private static bool IsWay(char sign) =>
        StreetsAlongX.Contains(sign) || StreetsAlongY.Contains(sign) || OtherWays.Contains(sign);

    private static bool IsBeforeGate(int x, int y)
    {
        int nearX = Math.Clamp(x, 2, MapMaxX - 3), nearY = Math.Clamp(y, 2, MapMaxY - 3);
        bool isOnSideOfRim = (x == nearX) != (y == nearY);
        return isOnSideOfRim && Cells.TypeAt(nearX, nearY) == (x == nearX ? FacilityId.GateAlongX : FacilityId.GateAlongY);
    }

    private static void CutBelow<T>(DressedCell<T> cell, bool isRight)
    {
        int level = Cells.HeightLevel(cell.X, cell.Y), raised = cell.RaisedCorners;
        bool isOuterUp = (raised & (isRight ? Right : Left)) != 0, isNearUp = (raised & Bottom) != 0;
        int top = isOuterUp && isNearUp ? -1 : 0;

        Piece(Rock + cell.Lot(6, CutLooks), level + 1);
        for (int below = level; below >= top; below--)
            Piece(Earth + cell.Lot(280 + below, CutLooks), below);
        int turf = isOuterUp == isNearUp ? LevelTurf : isOuterUp ? OuterTurf : NearTurf;
        Piece(MapIndex[cell.X][cell.Y] == Ground.Water ? WaterCut : turf, top);

        void Piece(int column, int levelsDown) =>
            cell.Put(Cut(column, isRight), CutWidth, CutHeight, isRight ? CutWidth : 0, Cells.LevelHeight * levelsDown);
    }
}
