using surface;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>What the select key does with the chosen tool (PointerIndex) on the cursor's cell. Surfaces are laid and removed from
/// one point to another; KentikuStep is 1 between the two.</summary>
internal static class BuildMode
{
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
                SimMizu(0, PointX, PointY, Work.Lay);
                CloseEdges(PointX, PointY);
                SoundPlay(1, Effect.Hammer);
                break;
            case FacilityId.RaiseLand or FacilityId.LowerLand:
                bool raises = PointerIndex == FacilityId.RaiseLand;
                SimTakasa(PointX, PointY, raises ? 0 : 1, 0);
                AddMessage(0, 0, LT(raises ? "土地上昇実行" : "土地下降実行"));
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
            AddMessage(1, 0, LT("資金が足りません"));
        else
            SoundPlay(1, Effect.Hammer);
    }

    private static void PlaceFacility()
    {
        if (Refusal() is { } refusal)
        {
            AddMessage(1, 0, LT(refusal));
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

    private static string? Refusal() => Shikin < Price ? "資金が足りません" : CheckBuild() switch
    {
        2 => "地形が適していません",
        3 => "下に障害物があります",
        4 => "そこには建てられません",
        5 => "この施設の最大数に達しています",
        6 => "マップの左下か右上のフチに建てられます",
        7 => "マップの左上か右下のフチに建てられます",
        _ => null,
    };
}
