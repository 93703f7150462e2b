namespace form;

/// <summary>Facilities are placed and demolished. Whether the ground, the limit of the type and the money allow it is for the
/// caller to ask, and so are the map cells that a demolition leaves. A placement happens whole or not at all.</summary>
public partial class GameForm
{
    private const int PersonKindPupil = 0, PersonKindTeacher = 1;
    private const int StaffRoom = 11;

    // What KentikuMode says of a type.
    private const int ClassroomMode = 1, GateMode = 6;

    private const int MostObjects = 13;

    /// <summary>Cells of each footprint beside its anchor.</summary>
    private static readonly (int X, int Y)[][] FootprintCells =
        [[(0, 0)], [(0, 0), (-1, 0)], [(0, 0), (0, -1)], [(0, 0), (-1, 0), (0, -1), (-1, -1)]];

    /// <summary>Places a facility of type <paramref name="TPoint"/> (0), or demolishes PointerBill (1). With
    /// <paramref name="TKansei"/> 1 it stands at once, as on the first day of a school, and walls and fences are left to the
    /// caller. Answers -1 when nothing came of it; a placed facility has the slot BillIndex.</summary>
    public static int SimKentiku(int TPoint, int TX, int TY, int TMode, int TKansei)
    {
        try
        {
            if (TKansei == 0 && DM_On[2] == 1)
                Print($"SimKentiku({TPoint},{TX},{TY},{TMode},1); //{KentikuName[KentikuPointIndex[TPoint]]}");
            return TMode == 1 ? Demolish(PointerBill, TKansei) : Place(TPoint, TX, TY, TKansei);
        }
        catch (Exception error)
        {
            Print("SimKentｴﾗｰ" + error.Message);
            return -1;
        }
    }

    private static int Place(int type, int x, int y, int finished)
    {
        var row = KentikuPointIndex[type];
        var wanted = ObjectCount(type);
        var objects = FreeObjects(Math.Min(wanted, MostObjects));
        BillIndex = Array.IndexOf(BillEnabled, (sbyte)0);
        var code = KentikuMode[row] == ClassroomMode && BillIndex >= 0 ? FreeClassCode(type) : 0;

        Log.Info("Bill" + BillIndex);
        Log.Info("TObjec" + objects.Length);
        Log.Info("TGraph" + wanted);
        ObjecIndex = objects.Length > 0 ? objects[0] : -1;
        ObjecRefresh = 1;

        if (Refusal() is { } notice)
        {
            AddMessage(1, 0, notice);
            CloseEdges(0, x, y, finished);
            CountFacilities();
            return -1;
        }

        var cells = Array.ConvertAll(FootprintCells[KentikuKatati[row]], cell => (X: x + cell.X, Y: y + cell.Y));
        var before = Array.ConvertAll(cells, cell => (Index: MapIndex[cell.X][cell.Y], Data: MapData[cell.X][cell.Y]));
        try
        {
            Settle(BillIndex, row, x, y, code, finished);
            ReserveObjects(BillIndex, row, cells, objects);
            foreach (var cell in cells)
                SetCell(cell.X, cell.Y, Ground.Facility, BillIndex);
            BillMax = Math.Max(BillMax, BillIndex + 1);
            CloseEdges(KentikuKatati[row], x, y, finished);
            CountFacilities();
            KentikuNumber[row]++;
            return 0;
        }
        catch
        {
            for (var i = 0; i < cells.Length; i++)
                SetCell(cells[i].X, cells[i].Y, before[i].Index, before[i].Data);
            GiveBack(BillIndex, objects);
            throw;
        }

        string? Refusal()
        {
            if (BillIndex < 0)
                return LT("これ以上建物を追加できません");
            if (objects.Length < wanted)
                return LT("ｵﾌﾞｼﾞｪｸﾄ数の限界です");
            return code < 0 ? LT("<0>の限界数です", KentikuName[row]) : null;
        }
    }

    /// <summary>Sends the people of the facility home and frees its slot and objects.</summary>
    private static int Demolish(int bill, int finished)
    {
        var row = BillKentiku[bill];
        if (KentikuMode[row] == GateMode)
            SendGuestsHome(bill);
        if (KentikuMode[row] == ClassroomMode || KentikuPoint[row] == StaffRoom)
            SendMembersHome(bill);

        for (var i = 0; i < BillPlusObjecMax[bill]; i++)
            FreeObject(BillPlusObjec[bill][i]);
        BillPlusObjecMax[bill] = 0;
        FreeObject(BillObjec[bill]);
        BillEnabled[bill] = 0;

        CloseEdges(KentikuKatati[row], BillPointX[bill], BillPointY[bill], finished);
        CountFacilities();
        return 0;
    }

    /// <summary>Objects that a facility needs: one for itself, each further cell and each further picture part. A footprint of
    /// four cells uses its cells' objects for the parts once it is finished.</summary>
    private static int ObjectCount(int type)
    {
        var count = 1;
        for (var i = 0; i < KenPlusMax; i++)
        {
            if (KenPlusPoint[i] == type)
                count++;
        }
        return KentikuKatati[KentikuPointIndex[type]] switch
        {
            1 or 2 => count + 1,
            3      => Math.Max(count, 4),
            _      => count,
        };
    }

    /// <summary>The lowest free object slots, fewer than wanted when they run out.</summary>
    private static short[] FreeObjects(int wanted)
    {
        var slots = new List<short>(wanted);
        for (short i = 0; i < ObjecEnabled.Length && slots.Count < wanted; i++)
        {
            if (ObjecEnabled[i] == 0)
                slots.Add(i);
        }
        return slots.ToArray();
    }

    /// <summary>The first class code of the classroom's year that no other classroom has, -1 when all four are taken.</summary>
    private static int FreeClassCode(int type)
    {
        var year = type is 71 or 72 ? type - 70 : 0;
        for (var code = year * 10 + 1; code <= year * 10 + 4; code++)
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
        for (var i = 0; i < BillMax; i++)
        {
            if (i != BillIndex && BillEnabled[i] >= 1 && BillClass[i] == code && KentikuMode[BillKentiku[i]] == ClassroomMode)
                return true;
        }
        return false;
    }

    /// <summary>Gives the slot its first values. What it doesn't name keeps the value that the last facility left there.
    /// </summary>
    private static void Settle(int bill, int row, int x, int y, int code, int finished)
    {
        ReleaseFormerGuests(bill);

        BillEnabled[bill] = 1;
        (BillPointX[bill], BillPointY[bill]) = ((sbyte)x, (sbyte)y);
        BillClass[bill] = (short)code;
        BillKentiku[bill] = (short)row;
        BillNumber[bill] = (short)(KentikuNumber[row] + 1);
        BillName[bill] = code > 0 ? JClass(code) : NumberedName(bill, KentikuMode[row] is 2 or 3 or 4);
        BillInNow[bill] = 0;
        BillInMax[bill] = (sbyte)KentikuInMax[row];
        Array.Fill(BillHuman[bill], (short)-1);
        if (code > 0)
        {
            Print("追加終了 " + code);
            SeatHomeless(bill, PersonKindPupil, code);
        }
        if (KentikuPoint[row] == StaffRoom)
            SeatHomeless(bill, PersonKindTeacher, AnyClass);

        BillRieki[bill] = BillRaikyaku[bill] = BillWaitMax[bill] = BillSeichoNow[bill] = 0;
        BillKadai[bill] = BillMast[bill] = BillPlantIndex[bill] = BillPlantStep[bill] = BillKaburi[bill] = 0;
        BillSeichoMax[bill] = (short)KentikuSeichoMax[row][KentikuLevel[row] - 1];
        if (BillSeichoMax[bill] == 0)
            BillSeichoMax[bill] = 1;
        BillGraph[bill] = (short)KentikuGraph[row];

        // Either the next upkeep step finishes it, or three stages are still to run.
        var isQuick = finished == 1 || KentikuKouziTime[row] == 0;
        (BillKouzi[bill], BillTime[bill]) = isQuick ? ((sbyte)1, 1000) : ((sbyte)3, 0);
        if (finished == 1 && KaishaPListNew[KentikuPoint[row]] == 0)
            KaishaPListNew[KentikuPoint[row]] = 1;

        Array.Fill(BillPlantKakoIndex[bill], (sbyte)-1);
        Array.Fill(BillPlantKakoNedan[bill], -1);
        BillPlantMost[bill] = BillPlantNedan[bill] = BillPlantTime[bill] = 0;
    }

    /// <summary>The objects of the cells show the building site; the others stay hidden until the facility is finished.</summary>
    private static void ReserveObjects(int bill, int row, (int X, int Y)[] cells, short[] objects)
    {
        var level = HeightLevel(cells[0].X, cells[0].Y);
        for (var i = 0; i < objects.Length; i++)
        {
            var slot = objects[i];
            ObjecEnabled[slot] = 1;
            ObjecBill[slot] = (short)bill;
            ObjecKentiku[slot] = (short)row;
            var isCell = i < cells.Length;
            ObjecVisible[slot] = (sbyte)(isCell ? 1 : 0);
            ObjecSyurui[slot] = (sbyte)(isCell ? 2 : 1);
            if (i > 0)
                BillPlusObjec[bill][i - 1] = slot;
            if (!isCell)
                continue;

            ObjecX[slot] = (short)(30 * (cells[i].X - cells[i].Y));
            ObjecY[slot] = (short)(15 * (cells[i].X + cells[i].Y) - 15 * level - 12);
            ObjecCX[slot] = ObjecCY[slot] = ObjecTY[slot] = 0;
            (ObjecWX[slot], ObjecWY[slot], ObjecSY[slot]) = (60, 41, 22);
        }

        BillObjec[bill] = objects[0];
        BillPlusObjecMax[bill] = (sbyte)(objects.Length - 1);
        ClearBalloons(objects[0]);
        ObjecMax = Array.FindLastIndex(ObjecEnabled, enabled => enabled > 0) + 1;
    }

    /// <summary>Leaves no trace of a placement that failed.</summary>
    private static void GiveBack(int bill, short[] objects)
    {
        foreach (var slot in objects)
            ObjecEnabled[slot] = 0;
        BillEnabled[bill] = 0;
        BillPlusObjecMax[bill] = 0;
        for (var i = 0; i < HumanMax; i++)
        {
            if (HumanHome[i] == bill)
                HumanHome[i] = -1;
        }
        CountFacilities();
    }

    /// <summary>Walls and fences follow the footprint. On the first day the whole map gets them in one go.</summary>
    private static void CloseEdges(int shape, int x, int y, int finished)
    {
        if (finished != 0)
            return;
        SimWall(x, y, 0, 0);
        SimFence(x, y, 0, 0);
        var others = FootprintCells[shape].AsSpan(1);
        foreach (var cell in others)
            SimWall(x + cell.X, y + cell.Y, 0, 0);
        foreach (var cell in others)
            SimFence(x + cell.X, y + cell.Y, 0, 0);
    }

    private static void FreeObject(int slot)
    {
        ObjecEnabled[slot] = 0;
        ClearBalloons(slot);
    }

    private static void ClearBalloons(int slot)
    {
        Array.Clear(ObjecFukidasiTime[slot]);
        Array.Clear(ObjecFukidasiIndex[slot]);
        Array.Clear(ObjecFukidasiPlus[slot]);
    }
}
