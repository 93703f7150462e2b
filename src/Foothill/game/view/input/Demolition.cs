using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The demolition tool: surfaces go by the range, ponds and facilities one at a time, once they are marked. What goes is
/// charged whatever the funds.</summary>
internal static class Demolition
{
    private const string PathWarning = "通路を破壊します。/通路は人が歩くのに必要で、破壊する場所によっては誰も登校できなくなる危険もあります。/"
        + "校門と施設が道でつながってるかを確認し、途切れてる場合は改めて敷きなおしましょう!!";

    private const string StaffRoomWarning = "<0>を破壊します。/新しい職員室を建てるまで教員が登校できず、学園の運営に悪影響を与える場合があります。/"
        + "すぐに改めて職員室を建築することをお勧めします。";

    public static void Select()
    {
        if (KentikuStep == 1)
            RemoveRange(BuildRange.Aim());
        else if (Cells.IsWalkable(PointX, PointY) && !IsPartOfMap(PointX, PointY))
            BuildMode.BeginRange();
        else if (IsMainGate(PointX, PointY))
            BuildMode.Refuse("正門は破壊できません");
        else if (MapIndex[PointX][PointY] != Ground.Free && !IsMarked)
            MarkLoudly();
        else if (!IsHasty)
            ClearCell(PointX, PointY);
    }

    /// <summary>Whether the thing at the cursor was pointed out. The campus can be moved under the cursor, and a tool begins in the
    /// middle of the view: neither says that what lies there is meant.</summary>
    public static bool IsMarked => IsOneThing((MarkedX, MarkedY), (PointX, PointY));

    /// <summary>Whether the next select would demolish what has only just been marked: nobody has read its name yet. Of several
    /// things of one type, as in a row of trees, the first is warning enough.</summary>
    public static bool IsHasty => PointerMode == CursorMode.Building && JSystem.CurrentTimeMillis() - MarkTime < DoubleClickTime
        && MarkedType() is >= 0 and var type && type != ClearedType;

    public static void Mark((int X, int Y) cell) =>
        (MarkedX, MarkedY, MarkTime) = (cell.X, cell.Y, JSystem.CurrentTimeMillis());

    /// <summary>Steering over a building points out nothing: the select key marks first there too.</summary>
    public static void Unmark() => MarkedX = MarkedY = -1;

    /// <summary>Whether two cells are one, or belong to one facility.</summary>
    public static bool IsOneThing((int X, int Y) cell, (int X, int Y) other) => cell == other
        || Cells.FacilityAt(cell.X, cell.Y) is var slot and >= 0 && slot == Cells.FacilityAt(other.X, other.Y);

    /// <summary>The type slot of the pond or facility that the next select would demolish; -1 when there is none.</summary>
    public static int MarkedType() => !IsMarked || IsMainGate(PointX, PointY) ? -1 : MapIndex[PointX][PointY] switch
    {
        Ground.Facility => BillKentiku[MapData[PointX][PointY]],
        Ground.Water => KentikuPointIndex[FacilityId.Pond],
        _ => -1,
    };

    /// <summary>What demolishing a cell is charged: nothing for the main gate and the map's own paving, which stay.</summary>
    public static int PriceAt(int x, int y) => IsMainGate(x, y) || IsPartOfMap(x, y) ? 0 : HakaiCost(x, y);

    private static bool IsMainGate(int x, int y) => Cells.FacilityAt(x, y) is var slot and >= 0 && slot == GakuenBillKoumon;

    private static bool IsPartOfMap(int x, int y) => Cells.IsWalkable(x, y) && Cells.Family(x, y) == TileFamily.Seasonal;

    private static void RemoveRange(BuildRange range)
    {
        int family = range.FirstFamily;
        foreach ((int x, int y) in range)
        {
            int price = HakaiCost(x, y);
            if (BuildRange.IsOfFamily(x, y, family) && RemoveSurface(x, y, family) == Work.Removed)
                Calcu(-price, Ledger.Building);
        }

        BuildMode.EndRange(range);
        if (Once.Take(ref HelpTalk[HelpTalkId.DemolishPath]))
            AddKaiwa(LT(PathWarning), ModeForm);
        Report(LT("通路を破壊しました"));
        SoundPlay(1, Effect.Crash);
    }

    private static int RemoveSurface(int x, int y, int family) => family switch
    {
        TileFamily.Road => SimRoad(x, y, Work.Remove),
        TileFamily.Lawn => SimGrass(0, x, y, Work.Remove),
        _ => SimMyRoad(x, y, 0, Work.Remove),
    };

    private static void MarkLoudly()
    {
        Array.Clear(MessageTime);
        Mark((PointX, PointY));
        SoundPlay(1, Effect.Notice);
    }

    private static void ClearCell(int x, int y)
    {
        Calcu(-PriceAt(x, y), Ledger.Building);
        PointerBill = Cells.FacilityAt(x, y);
        SenmonMode = 1;
        switch (MapIndex[x][y])
        {
            case Ground.Facility:
                RemoveFacility(PointerBill);
                break;
            case Ground.Water:
                ClearedType = KentikuPointIndex[FacilityId.Pond];
                SimMizu(0, x, y, Work.Remove);
                BuildMode.CloseEdges(x, y);
                Report(LT("池を破壊しました"));
                break;
            case Ground.Free:
                MapData[x][y] = Ground.Plain;
                break;
        }

        SoundPlay(1, Effect.Crash);
    }

    private static void RemoveFacility(int facilitySlot)
    {
        int typeSlot = ClearedType = BillKentiku[facilitySlot];
        (BombTime, BombKatati, BombX, BombY) = (1, KentikuKatati[typeSlot], BillPointX[facilitySlot], BillPointY[facilitySlot]);
        foreach ((int X, int Y) cell in Cells.Footprints[BombKatati])
            Cells.SetCell(BombX + cell.X, BombY + cell.Y, Ground.Free, Ground.Plain);

        Report(LT("<0>を破壊しました", KentikuName[typeSlot]));
        if (KentikuPoint[typeSlot] == FacilityId.StaffRoom && Once.Take(ref HelpTalk[HelpTalkId.DemolishStaffRoom]))
            AddKaiwa(LT(StaffRoomWarning, KentikuName[typeSlot]), ModeForm);
        SimKentiku(0, PointX, PointY, 1, 0);
    }

    /// <summary>The crash is sound enough.</summary>
    private static void Report(string text) => AddMessage(1, 0, text, TNoSound: 1);
}
