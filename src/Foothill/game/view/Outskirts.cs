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
        const int Middle = DressedCell<T>.Side / 2;
        // Trees and rocks stand a little out of line.
        int shift = char.IsLower(letter) ? cell.Lot(8, 7) - 3 : 0;
        cell.Put(Scenery(letter), TileWidth, SceneryHeight, shift, TileHeight - SceneryHeight - cell.Lift(Middle, Middle));
        return true;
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
}
