using surface;
using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>What the select key does with the chosen tool (PointerIndex) on the cursor's cell. Surfaces are laid and removed from
/// one point to another; KentikuStep is 1 between the two.</summary>
internal static class BuildMode
{
    private const string NoFunds = "資金が足りません", UnfitLand = "地形が適していません", Obstacle = "下に障害物があります",
        LawnInTheWay = "先に芝生を取りのぞいてください";

    /// <summary>The price of the chosen facility, or of one cell of the chosen surface.</summary>
    public static int Price => PriceOf(KentikuPointIndex[PointerIndex]);

    /// <summary>Whether the chosen tool puts up a facility, and doesn't work on the ground.</summary>
    public static bool PlacesFacility => !BuildRange.IsSurface(PointerIndex) && Mode != FacilityMode.Tool;

    /// <summary>Land works and lawn are free, whatever the table says.</summary>
    public static int PriceOf(int typeSlot) => IsFree(typeSlot) ? 0 : KentikuHiyou[typeSlot];

    /// <summary>What is free can be had in debt, too.</summary>
    public static bool CanPay(long price) => price == 0 || price <= Shikin;

    /// <summary>Whether no path leads from the chosen site to the main gate, so that nobody could ever come. Plants wait for
    /// nobody.</summary>
    public static bool IsCutOff
    {
        get
        {
            if (Mode == FacilityMode.Plant)
                return false;
            int site = PointX << 8 | PointY;
            if (SearchedSite != site)
                (SearchedSite, IsSearchedSiteCutOff) = (site, !ReachesMainGate());
            return IsSearchedSiteCutOff;
        }
    }

    private static int Mode => KentikuMode[KentikuPointIndex[PointerIndex]];

    private static bool IsFree(int typeSlot) => KentikuPoint[typeSlot] == FacilityId.Lawn
        || KentikuMode[typeSlot] == FacilityMode.Tool && !BuildRange.IsSurface(KentikuPoint[typeSlot]);

    /// <summary>The cells of the chosen site, counted from the cursor's.</summary>
    public static (int X, int Y)[] Site =>
        Cells.Footprints[PlacesFacility ? KentikuKatati[KentikuPointIndex[PointerIndex]] : Footprint.Single];

    /// <summary>Takes a tool, with the cursor in the middle of the view, or of the one that it glides to.</summary>
    public static void Begin(int facilityId)
    {
        Array.Clear(MessageTime);
        KentikuStep = 0;
        PointerMode = CursorMode.Building;
        PointerIndex = facilityId;
        MarkedX = MarkedY = ClearedType = SearchedSite = BuiltSite = -1;
        MapDrawFlag = 0;
        if (HosokuTime == 0)
            SetCursorCamera();
        else
            CursorTracking.Place(HosokuGX, HosokuGY);
    }

    /// <summary>Whether the cell belongs to the chosen site.</summary>
    public static bool Covers((int X, int Y) cell)
    {
        foreach ((int x, int y) in Site)
        {
            if (cell == (PointX + x, PointY + y))
                return true;
        }

        return false;
    }

    public static void Select()
    {
        if (!Cells.IsPlayable(PointX, PointY))
            return;

        MapDrawFlag = 0;
        switch (PointerIndex)
        {
            case FacilityId.Demolish:
                Demolition.Select();
                break;
            case var tool when !BuildRange.IsSurface(tool) && Refusal() is { } refusal:
                Refuse(refusal);
                break;
            case FacilityId.Pond:
                DigPond();
                break;
            case FacilityId.RaiseLand or FacilityId.LowerLand:
                MoveLand(raises: PointerIndex == FacilityId.RaiseLand);
                break;
            case var tool when !BuildRange.IsSurface(tool):
                PlaceFacility();
                break;
            case var _ when KentikuStep == 0:
                BeginRange();
                break;
            default:
                LaySurface(BuildRange.Aim());
                break;
        }
    }

    /// <summary>Why the chosen facility, pond or land work can't be done at the cursor; null when it can.</summary>
    public static string? Refusal() => PointerIndex switch
    {
        FacilityId.Pond => MapIndex[PointX][PointY] != Ground.Free ? WhatIsInTheWay()
            : Cells.SlopeCode(PointX, PointY) != 0 ? UnfitLand
            : null,
        FacilityId.RaiseLand => Terrain.CanRaise(PointX, PointY) ? null : UnfitLand,
        FacilityId.LowerLand => MapTakasa[PointX][PointY] > 0 ? null : UnfitLand,
        _ when Shikin < Price => NoFunds,
        _ => CheckBuild() switch
        {
            2 => UnfitLand,
            3 => WhatIsInTheWay(),
            4 => "そこには建てられません",
            5 => "この施設の最大数に達しています",
            6 => "マップの左下か右上のフチに建てられます",
            7 => "マップの左上か右下のフチに建てられます",
            _ => Placement.LackOfRoom(PointerIndex),
        },
    };

    /// <summary>Shows a refusal. The same one again renews its line.</summary>
    public static void Refuse(string reason) => Tell(1, LT(reason));

    /// <summary>Drops the first point of a range; without one, puts the tool away.</summary>
    public static void Back()
    {
        if (KentikuStep == 1)
        {
            KentikuStep = 0;
            return;
        }

        Array.Clear(MessageTime);
        PointerBill = PointerHuman = -1;
        PointerMode = CursorMode.Free;
        MapDrawFlag = 0;
    }

    public static void BeginRange()
    {
        if (Cells.SlopeCode(PointX, PointY) > Cells.LastRamp)
            return;
        (KentikuX, KentikuY, KentikuStep) = (PointX, PointY, 1);
        SoundPlay(1, Effect.Notice);
    }

    /// <summary>Walls and fences follow the changed cells, and the combinations are searched anew.</summary>
    public static void EndRange(BuildRange range)
    {
        foreach ((int x, int y) in range)
            SimWall(x, y, 0, 0);
        foreach ((int x, int y) in range)
            SimFence(x, y, 0, 0);
        SenmonMode = 1;
        KentikuStep = 0;
    }

    public static void CloseEdges(int x, int y)
    {
        SimWall(x, y, 0, 0);
        SimFence(x, y, 0, 0);
    }

    /// <summary>Lays as many cells as the funds allow; what is free, also in debt.</summary>
    private static void LaySurface(BuildRange range)
    {
        bool isShort = false;
        foreach ((int x, int y) in range)
        {
            if (!CanPay(Price))
                isShort = true;
            else if (PointerIndex == FacilityId.Lawn)
                SimGrass(0, x, y, Work.Lay);
            else if (BuildRange.Pave(x, y, Work.Lay) == Work.Laid)
                Calcu(-Price, Ledger.Building);
        }

        EndRange(range);
        if (isShort)
            Refuse(NoFunds);
        else
            SoundPlay(1, Effect.Hammer);
    }

    /// <summary>Like land works it is not charged.</summary>
    private static void DigPond()
    {
        SimMizu(0, PointX, PointY, Work.Lay);
        CloseEdges(PointX, PointY);
        SoundPlay(1, Effect.Hammer);
    }

    /// <summary>What stands on the cell follows it, and so does the cursor.</summary>
    private static void MoveLand(bool raises)
    {
        SimTakasa(PointX, PointY, raises ? 0 : 1, 0);
        CloseEdges(PointX, PointY);
        CursorTracking.PlaceOn((PointX, PointY));
        Tell(0, LT(raises ? "土地上昇実行" : "土地下降実行"));
    }

    private static void Tell(int colour, string text)
    {
        for (int slot = 0; slot < MessageTime.Length; slot++)
        {
            if (MessageText[slot] == text)
                MessageTime[slot] = 0;
        }

        AddMessage(colour, 0, text);
    }

    private static void PlaceFacility()
    {
        if (SimKentiku(PointerIndex, PointX, PointY, 0, 0) < 0)
            return;

        KentikuIndex = KentikuPointIndex[PointerIndex];
        (int x, int y) = Projection.Corner(PointX, PointY);
        SurfaceManager.view_.AddEffect(TouchEffect.ID_MAPCHIP, x, y, -1, null).arg_ = new[] { 0, 0, KentikuIndex };
        Calcu(-Price, Ledger.Building);
        SoundPlay(1, Effect.Hammer);
        SearchedSite = -1;
        BuiltSite = PointX << 8 | PointY;
        if (KentikuBillMax[KentikuIndex] < 0 || KaishaPListMax[PointerIndex] < KentikuBillMax[KentikuIndex])
            return;
        PointerMode = CursorMode.Free;
        PointerBill = PointerHuman = -1;
    }

    /// <summary>Lawn looks like the meadow that can be built on.</summary>
    private static string WhatIsInTheWay()
    {
        foreach ((int x, int y) in Site)
        {
            if (Cells.IsWalkable(PointX + x, PointY + y) && Cells.Family(PointX + x, PointY + y) == TileFamily.Lawn)
                return LawnInTheWay;
        }

        return Obstacle;
    }

    private static bool ReachesMainGate()
    {
        foreach ((int x, int y) in Site)
        {
            if (RoadSearch.ReachesMainGate(PointX + x, PointY + y))
                return true;
        }

        return false;
    }
}
