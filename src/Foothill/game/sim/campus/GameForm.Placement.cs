namespace form;

/// <summary>Facilities are placed and demolished. Whether the ground, the limit of the type and the money allow it is for the
/// caller to ask, with the checks here, and so are the map cells that a demolition leaves.</summary>
public partial class GameForm
{
    /// <summary>Places a facility of type <paramref name="TPoint"/> (0), or demolishes PointerBill (1). With
    /// <paramref name="TKansei"/> 1 it stands at once, as on the first day of a school, and walls and fences are left to the
    /// caller. Answers -1 when nothing came of it; a placed facility has the slot BillIndex.</summary>
    public static int SimKentiku(int TPoint, int TX, int TY, int TMode, int TKansei)
    {
        try
        {
            if (TKansei == 0 && DM_On[2] == 1)
                Print($"SimKentiku({TPoint},{TX},{TY},{TMode},1); //{KentikuName[KentikuPointIndex[TPoint]]}");
            return TMode == 1 ? Placement.Demolish(PointerBill, TKansei) : Placement.Place(TPoint, TX, TY, TKansei);
        }
        catch (Exception error)
        {
            Log.Error(error);
            return -1;
        }
    }

    /// <summary>The name to show, in the language of the moment; BillName keeps the one given at placing.</summary>
    public static string BillName_(int TBill) =>
        Facilities.IsClassroom(TBill) ? JClass(BillClass[TBill]) : Placement.NumberedName(TBill);

    /// <summary>Whether the type PointerIndex fits at the cursor: 0 yes, 2 sloped ground, 3 something is in the way, 4 beyond the
    /// edge, 5 the limit is reached, 6 and 7 a gate away from its edges. Each later finding replaces an earlier one.</summary>
    public static int CheckBuild()
    {
        int row = KentikuPointIndex[PointerIndex];
        int result = 0;
        foreach ((int x, int y) in Cells.Footprints[KentikuKatati[row]])
        {
            if (Placement.CheckCell(PointX + x, PointY + y, MapTakasa[PointX][PointY]) is var finding and not 0)
                result = finding;
        }

        if (KentikuBillMax[row] >= 0 && KaishaPListMax[PointerIndex] >= KentikuBillMax[row])
            result = 5;

        return (KentikuMode[row], KentikuPoint[row]) switch
        {
            (FacilityMode.Gate, FacilityId.GateAlongX) when PointY != 2 && PointY != MapMaxY - 3 => 6,
            (FacilityMode.Gate, FacilityId.GateAlongY) when PointX != 2 && PointX != MapMaxX - 3 => 7,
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
}
