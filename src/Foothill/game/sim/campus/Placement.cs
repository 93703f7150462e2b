using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The steps of placing and demolishing a facility. A placement happens whole or not at all.</summary>
internal static class Placement
{
    private const int MostObjects = 13;

    public static int Place(int facilityId, int x, int y, int finished)
    {
        int row = KentikuPointIndex[facilityId];
        int wanted = ObjectCount(facilityId);
        short[] objects = Objects.FreeSlots(Math.Min(wanted, MostObjects));
        BillIndex = Array.IndexOf(BillEnabled, (sbyte)0);
        int code = KentikuMode[row] == FacilityMode.Classroom && BillIndex >= 0 ? FreeClassCode(facilityId) : 0;

        Log.Info("Bill" + BillIndex);
        Log.Info("TObjec" + objects.Length);
        Log.Info("TGraph" + wanted);
        ObjecIndex = objects.Length > 0 ? objects[0] : -1;
        ObjecRefresh = 1;

        if (Refusal() is { } notice)
        {
            AddMessage(1, 0, notice);
            CloseEdges(Footprint.Single, x, y, finished);
            Facilities.Recount();
            return -1;
        }

        (int X, int Y)[] cells = Array.ConvertAll(Cells.Footprints[KentikuKatati[row]], cell => (X: x + cell.X, Y: y + cell.Y));
        (sbyte Index, short Data)[] before =
            Array.ConvertAll(cells, cell => (Index: MapIndex[cell.X][cell.Y], Data: MapData[cell.X][cell.Y]));
        try
        {
            Settle(BillIndex, row, x, y, code, finished);
            ReserveObjects(BillIndex, row, cells, objects);
            foreach ((int X, int Y) cell in cells)
                Cells.SetCell(cell.X, cell.Y, Ground.Facility, BillIndex);
            BillMax = Math.Max(BillMax, BillIndex + 1);
            BillGoBack[BillIndex] = (short)(RoadSearch.ReachesMainGate(x, y) ? 0 : -1);
            CloseEdges(KentikuKatati[row], x, y, finished);
            Facilities.Recount();
            KentikuNumber[row]++;
            return 0;
        }
        catch
        {
            for (int i = 0; i < cells.Length; i++)
                Cells.SetCell(cells[i].X, cells[i].Y, before[i].Index, before[i].Data);
            GiveBack(BillIndex, objects);
            throw;
        }

        string? Refusal() => LackOfRoom(facilityId) is { } reason ? LT(reason)
            : code < 0 ? LT("<0>の限界数です", KentikuName[row])
            : null;
    }

    /// <summary>Why the campus can't hold one more facility of a type; null when it can. Each tree and flower bed is a facility,
    /// and people, walls and fences need objects too.</summary>
    public static string? LackOfRoom(int facilityId)
    {
        if (Array.IndexOf(BillEnabled, (sbyte)0) < 0)
            return "これ以上建物を追加できません";
        return ObjectCount(facilityId) > Math.Min(Objects.CountFree(), MostObjects) ? "ｵﾌﾞｼﾞｪｸﾄ数の限界です" : null;
    }

    /// <summary>A school year may have as many classrooms as it has classes. The build menu asks for it anew.</summary>
    public static void LimitClassrooms()
    {
        for (int year = 0; year < People.SchoolYears; year++)
            KentikuBillMax[KentikuPointIndex[FacilityId.FirstYearRoom + year]] = SchoolClassMax[year];
    }

    /// <summary>Sends the people of the facility home and frees its slot and objects.</summary>
    public static int Demolish(int facilitySlot, int finished)
    {
        short row = BillKentiku[facilitySlot];
        if (KentikuMode[row] == FacilityMode.Gate)
            Occupants.SendGuestsHome(facilitySlot);
        if (KentikuMode[row] == FacilityMode.Classroom || KentikuPoint[row] == FacilityId.StaffRoom)
            Occupants.SendMembersHome(facilitySlot);

        for (int i = 0; i < BillPlusObjecMax[facilitySlot]; i++)
            Objects.Release(BillPlusObjec[facilitySlot][i]);
        BillPlusObjecMax[facilitySlot] = 0;
        Objects.Release(BillObjec[facilitySlot]);
        BillEnabled[facilitySlot] = 0;

        CloseEdges(KentikuKatati[row], BillPointX[facilitySlot], BillPointY[facilitySlot], finished);
        Facilities.Recount();
        return 0;
    }

    /// <summary>Objects that a facility needs: one for itself, each further cell and each further picture part. A footprint of
    /// four cells uses its cells' objects for the parts once it is finished.</summary>
    private static int ObjectCount(int facilityId)
    {
        int count = 1;
        for (int i = 0; i < KenPlusMax; i++)
        {
            if (KenPlusPoint[i] == facilityId)
                count++;
        }

        return KentikuKatati[KentikuPointIndex[facilityId]] switch
        {
            Footprint.AlongX or Footprint.AlongY => count + 1,
            Footprint.Square => Math.Max(count, 4),
            _ => count,
        };
    }

    /// <summary>The first class code of the classroom's year that no other classroom has, -1 when all four are taken.</summary>
    private static int FreeClassCode(int facilityId)
    {
        int year = facilityId is FacilityId.SecondYearRoom or FacilityId.ThirdYearRoom
            ? facilityId - FacilityId.FirstYearRoom
            : 0;
        for (int code = year * 10 + 1; code <= year * 10 + 4; code++)
        {
            if (IsClassTaken(code))
                continue;
            Print("教室追加成功 " + code);
            return code;
        }

        Print("エラー　教室追加失敗");
        return -1;
    }

    private static bool IsClassTaken(int code)
    {
        for (int i = 0; i < BillMax; i++)
        {
            if (i != BillIndex && BillEnabled[i] >= 1 && BillClass[i] == code && Facilities.IsClassroom(i))
                return true;
        }

        return false;
    }

    /// <summary>Gives the slot its first values. Nothing is left of the facility that had it before.</summary>
    private static void Settle(int facilitySlot, int row, int x, int y, int code, int finished)
    {
        Occupants.ReleaseFormerGuests(facilitySlot);

        BillEnabled[facilitySlot] = 1;
        (BillPointX[facilitySlot], BillPointY[facilitySlot]) = ((sbyte)x, (sbyte)y);
        BillClass[facilitySlot] = (short)code;
        BillKentiku[facilitySlot] = (short)row;
        BillNumber[facilitySlot] = (short)(KentikuNumber[row] + 1);
        BillName[facilitySlot] = code > 0 ? JClass(code) : NumberedName(facilitySlot);
        BillInNow[facilitySlot] = 0;
        BillDayTeacher[facilitySlot] = LessonState.NoTeacher;
        Array.Clear(BillSenmon[facilitySlot]);
        BillInMax[facilitySlot] = (sbyte)KentikuInMax[row];
        Array.Fill(BillHuman[facilitySlot], (short)-1);
        if (code > 0)
        {
            Print("追加終了 " + code);
            Occupants.SeatHomeless(facilitySlot, PersonKind.Student, code);
        }

        if (KentikuPoint[row] == FacilityId.StaffRoom)
            Occupants.SeatHomeless(facilitySlot, PersonKind.Teacher, Occupants.AnyClass);

        BillRieki[facilitySlot] = BillRaikyaku[facilitySlot] = BillWaitMax[facilitySlot] = BillSeichoNow[facilitySlot] = 0;
        BillKadai[facilitySlot] = BillMast[facilitySlot] = BillKaburi[facilitySlot] = 0;
        BillPlantIndex[facilitySlot] = BillPlantStep[facilitySlot] = 0;
        BillSeichoMax[facilitySlot] = (short)KentikuSeichoMax[row][KentikuLevel[row] - 1];
        if (BillSeichoMax[facilitySlot] == 0)
            BillSeichoMax[facilitySlot] = 1;
        BillGraph[facilitySlot] = (short)KentikuGraph[row];

        // Either the next upkeep step finishes it, or three stages are still to run.
        bool isQuick = finished == 1 || KentikuKouziTime[row] == 0;
        (BillKouzi[facilitySlot], BillTime[facilitySlot]) = isQuick ? ((sbyte)1, 1000) : ((sbyte)3, 0);
        if (finished == 1 && KaishaPListNew[KentikuPoint[row]] == 0)
            KaishaPListNew[KentikuPoint[row]] = 1;

        Array.Fill(BillPlantKakoIndex[facilitySlot], (sbyte)-1);
        Array.Fill(BillPlantKakoNedan[facilitySlot], -1);
        BillPlantMost[facilitySlot] = BillPlantNedan[facilitySlot] = BillPlantTime[facilitySlot] = 0;
    }

    /// <summary>The objects of the cells show the building site; the others stay hidden until the facility is finished.</summary>
    private static void ReserveObjects(int facilitySlot, int row, (int X, int Y)[] cells, short[] objects)
    {
        int level = Cells.HeightLevel(cells[0].X, cells[0].Y);
        for (int i = 0; i < objects.Length; i++)
        {
            short slot = objects[i];
            ObjecEnabled[slot] = 1;
            ObjecBill[slot] = (short)facilitySlot;
            ObjecKentiku[slot] = (short)row;
            bool isCell = i < cells.Length;
            ObjecVisible[slot] = (sbyte)(isCell ? 1 : 0);
            ObjecSyurui[slot] = isCell ? ObjectKind.BuildingSite : ObjectKind.Facility;
            if (i > 0)
                BillPlusObjec[facilitySlot][i - 1] = slot;
            if (!isCell)
                continue;

            ObjecX[slot] = (short)Cells.PixelX(cells[i].X, cells[i].Y);
            ObjecY[slot] = (short)(Cells.FlatPixelY(cells[i].X, cells[i].Y) - Cells.LevelHeight * level - 12);
            ObjecCX[slot] = ObjecCY[slot] = ObjecTY[slot] = 0;
            (ObjecWX[slot], ObjecWY[slot], ObjecSY[slot]) = (60, 41, 22);
        }

        BillObjec[facilitySlot] = objects[0];
        BillPlusObjecMax[facilitySlot] = (sbyte)(objects.Length - 1);
        Objects.ClearBalloons(objects[0]);
        ObjecMax = Array.FindLastIndex(ObjecEnabled, enabled => enabled > 0) + 1;
    }

    /// <summary>Leaves no trace of a placement that failed.</summary>
    private static void GiveBack(int facilitySlot, short[] objects)
    {
        foreach (short slot in objects)
            ObjecEnabled[slot] = 0;
        BillEnabled[facilitySlot] = 0;
        BillPlusObjecMax[facilitySlot] = 0;
        for (int i = 0; i < HumanMax; i++)
        {
            if (HumanHome[i] == facilitySlot)
                HumanHome[i] = -1;
        }

        Facilities.Recount();
    }

    /// <summary>Walls and fences follow the footprint. On the first day the whole map gets them in one go.</summary>
    private static void CloseEdges(int shape, int x, int y, int finished)
    {
        if (finished != 0)
            return;
        SimWall(x, y, 0, 0);
        SimFence(x, y, 0, 0);
        Span<(int X, int Y)> others = Cells.Footprints[shape].AsSpan(1);
        foreach ((int X, int Y) cell in others)
            SimWall(x + cell.X, y + cell.Y, 0, 0);
        foreach ((int X, int Y) cell in others)
            SimFence(x + cell.X, y + cell.Y, 0, 0);
    }

    public static string NumberedName(int facilitySlot) =>
        LT(Facilities.ModeOf(facilitySlot) is FacilityMode.Ordinary or FacilityMode.Pool ? "第<1> <0>" : "<0> その<1>",
            $"{LT(KentikuName[BillKentiku[facilitySlot]])}\t{BillNumber[facilitySlot]}");

    public static int CheckCell(int x, int y, int height)
    {
        if (!Cells.IsPlayable(x, y))
            return 4;
        if (!IsBuildable(x, y))
            return 3;
        return Cells.SlopeCode(x, y) != 0 || MapTakasa[x][y] != height ? 2 : 0;
    }

    /// <summary>Facilities stand on free ground and on corridors.</summary>
    private static bool IsBuildable(int x, int y) => MapIndex[x][y] == Ground.Free
        || MapIndex[x][y] == Ground.Walkable && Cells.Family(x, y) is TileFamily.WoodenCorridor or TileFamily.PanelCorridor;
}
