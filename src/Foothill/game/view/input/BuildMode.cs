using surface;
using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>What the select key does with the chosen tool (PointerIndex) on the cursor's cell. Surfaces are laid and removed from
/// one point to another; KentikuStep is 1 between the two.</summary>
internal static class BuildMode
{
    private const string NoFunds = "資金が足りません", UnfitLand = "地形が適していません", Obstacle = "下に障害物があります";

    /// <summary>The price of the chosen facility, or of one cell of the chosen surface.</summary>
    public static int Price => KentikuHiyou[KentikuPointIndex[PointerIndex]];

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
        foreach (var (x, y) in range)
            SimWall(x, y, 0, 0);
        foreach (var (x, y) in range)
            SimFence(x, y, 0, 0);
        SenmonMode = 1;
        KentikuStep = 0;
    }

    public static void CloseEdges(int x, int y)
    {
        SimWall(x, y, 0, 0);
        SimFence(x, y, 0, 0);
    }

    /// <summary>Lays as many cells as the funds allow. Lawn needs its price in the funds, but is not charged.</summary>
    private static void LaySurface(BuildRange range)
    {
        bool isShort = false;
        foreach (var (x, y) in range)
        {
            if (Shikin < Price)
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
        if (MapIndex[PointX][PointY] == Ground.Water)
            SoundPlay(1, Effect.Hammer);
        else
            Refuse(MapIndex[PointX][PointY] == Ground.Free ? UnfitLand : Obstacle);
    }

    private static void MoveLand(bool raises)
    {
        var before = MapTakasa[PointX][PointY];
        SimTakasa(PointX, PointY, raises ? 0 : 1, 0);
        if (MapTakasa[PointX][PointY] != before)
            AddMessage(0, 0, LT(raises ? "土地上昇実行" : "土地下降実行"));
        else
            Refuse(UnfitLand);
    }

    private static void Refuse(string reason) => AddMessage(1, 0, LT(reason));

    private static void PlaceFacility()
    {
        if (Refusal() is { } refusal)
        {
            Refuse(refusal);
            return;
        }
        if (SimKentiku(PointerIndex, PointX, PointY, 0, 0) < 0)
            return;

        KentikuIndex = KentikuPointIndex[PointerIndex];
        var (x, y) = Projection.InView(PointX, PointY);
        SurfaceManager.view_.AddEffect(TouchEffect.ID_MAPCHIP, x, y, -1, null).arg_ = new[] { 0, 0, KentikuIndex };
        Calcu(-Price, Ledger.Building);
        SoundPlay(1, Effect.Hammer);
        if (KentikuBillMax[KentikuIndex] >= 0 && KaishaPListMax[PointerIndex] >= KentikuBillMax[KentikuIndex])
            PointerMode = CursorMode.Free;
    }

    private static string? Refusal() => Shikin < Price ? NoFunds : CheckBuild() switch
    {
        2 => UnfitLand,
        3 => Obstacle,
        4 => "そこには建てられません",
        5 => "この施設の最大数に達しています",
        6 => "マップの左下か右上のフチに建てられます",
        7 => "マップの左上か右下のフチに建てられます",
        _ => null,
    };
}
