namespace form;

/// <summary>Whether a facility fits, and what land and demolition cost. Nothing here changes the game; the building screen asks
/// every frame.</summary>
public partial class GameForm
{
    /// <summary>Whether the type PointerIndex fits at the cursor: 0 yes, 2 sloped ground, 3 something is in the way, 4 beyond the
    /// edge, 5 the limit is reached, 6 and 7 a gate away from its edges. Each later finding replaces an earlier one.</summary>
    public static int CheckBuild()
    {
        var row = KentikuPointIndex[PointerIndex];
        var result = 0;
        foreach (var (x, y) in FootprintCells[KentikuKatati[row]])
        {
            if (CheckCell(PointX + x, PointY + y, MapTakasa[PointX][PointY]) is var finding and not 0)
                result = finding;
        }

        if (KentikuBillMax[row] >= 0 && KaishaPListMax[PointerIndex] >= KentikuBillMax[row])
            result = 5;

        return (KentikuMode[row], KentikuPoint[row]) switch
        {
            (GateMode, 18) when PointY != 2 && PointY != MapMaxY - 3 => 6,
            (GateMode, 19) when PointX != 2 && PointX != MapMaxX - 3 => 7,
            _ => result,
        };
    }

    /// <summary>The price of demolishing what stands on a cell.</summary>
    public static int HakaiCost(int TX, int TY) => MapIndex[TX][TY] switch
    {
        Ground.Walkable => 1000,
        Ground.Facility => 5000,
        _ => 0,
    };

    /// <summary>The price of the land; the school owns all of it.</summary>
    public static int MapNedan(int TX, int TY) => 0;

    private static int CheckCell(int x, int y, int height)
    {
        if (!IsPlayable(x, y))
            return 4;
        if (!IsBuildable(x, y))
            return 3;
        return SlopeCode(x, y) != 0 || MapTakasa[x][y] != height ? 2 : 0;
    }

    /// <summary>Facilities stand on free ground and on corridors.</summary>
    private static bool IsBuildable(int x, int y) => MapIndex[x][y] == Ground.Free
        || MapIndex[x][y] == Ground.Walkable && MapData[x][y] / FamilySize is 5 or 7;
}
