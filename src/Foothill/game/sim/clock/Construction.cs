using static form.GameForm;

namespace form;

/// <summary>Facilities go up in stages and get their final pictures; a finished one that no road touches complains.</summary>
internal static class Construction
{
    /// <summary>Values of BillKouzi that have a picture of their own.</summary>
    private const int Scaffold = 2, Frame = 1, Finished = 0;

    /// <summary>The count at which a facility without a road says so. One just finished starts beyond it.</summary>
    private const int ComplaintDue = 311, JustFinished = 999;

    private const int TileWidth = 2 * Cells.StepAcross, TileHeight = 29;

    public static void Step()
    {
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (BillEnabled[slot] != 1)
                continue;
            if (BillKouzi[slot] >= 1)
                Build(slot);
            else if (Facilities.ModeOf(slot) is >= FacilityMode.Classroom and < FacilityMode.Plant && !TouchesRoad(slot))
                Complain(slot);
        }
    }

    /// <summary>One search, however many facilities have asked for it.</summary>
    public static void SearchCombinations()
    {
        if (SenmonMode != 1)
            return;
        SenmonMode = 0;
        DebugCode = 801;
        SerchSenmon2();
    }

    private static (int X, int Y)[] FootprintOf(int slot) => Cells.Footprints[KentikuKatati[BillKentiku[slot]]];

    private static bool TouchesRoad(int slot)
    {
        foreach ((int X, int Y) cell in FootprintOf(slot))
        {
            int x = BillPointX[slot] + cell.X, y = BillPointY[slot] + cell.Y;
            if (Cells.IsWalkable(x, y - 1) || Cells.IsWalkable(x + 1, y)
                || Cells.IsWalkable(x, y + 1) || Cells.IsWalkable(x - 1, y))
                return true;
        }

        return false;
    }

    private static void Complain(int slot)
    {
        if (++BillTime[slot] < ComplaintDue)
            return;
        BillTime[slot] = Rndm(30);
        CallFuki(BalloonLine.Phrase, Phrase.NoRoad, 0, 0, BillObjec[slot]);
    }

    private static void Build(int slot)
    {
        if (++BillTime[slot] <= KentikuKouziTime[BillKentiku[slot]])
            return;
        BillTime[slot] = 0;
        switch (--BillKouzi[slot])
        {
            case Scaffold:
                ShowSite(slot, sourceY: 41, height: 47, depth: 33);
                break;
            case Frame:
                ShowSite(slot, sourceY: 88, height: 55, depth: 37);
                break;
            case Finished:
                Complete(slot);
                break;
        }
    }

    /// <summary>One picture on every cell, standing on the foot of its tile.</summary>
    private static void ShowSite(int slot, short sourceY, int height, int depth)
    {
        int x = BillPointX[slot], y = BillPointY[slot];
        (int X, int Y)[] cells = FootprintOf(slot);
        for (int i = 0; i < cells.Length; i++)
        {
            int part = i == 0 ? BillObjec[slot] : BillPlusObjec[slot][i - 1];
            int top = Cells.PixelY(x, y) + Cells.FlatPixelY(cells[i].X, cells[i].Y) + TileHeight - height;
            Show(part, Cells.PixelX(x + cells[i].X, y + cells[i].Y), top, sourceX: 0, TileWidth, height, depth);
            ObjecTY[part] = sourceY;
        }
    }

    private static void Complete(int slot)
    {
        SenmonMode = 1;
        ObjecRefresh = 1;
        BillTime[slot] = JustFinished;
        ShowBuilding(slot);
        if (Facilities.ModeOf(slot) is >= FacilityMode.Ordinary and < FacilityMode.Plant)
            CallFuki(BalloonLine.Phrase, Phrase.Completed, 1, 0, BillObjec[slot]);

        int reserved = BillPlusObjecMax[slot];
        BillPlusObjecMax[slot] = 0;
        if (KentikuKatati[BillKentiku[slot]] is Footprint.AlongX or Footprint.AlongY)
            SplitBuilding(slot);
        for (int addOn = 0; addOn < KenPlusMax; addOn++)
        {
            if (KenPlusPoint[addOn] == Facilities.IdOf(slot))
                ShowAddOn(slot, addOn);
        }

        // A square needs fewer objects than its site did. Demolishing would not find those that are left over.
        for (int i = BillPlusObjecMax[slot]; i < reserved; i++)
            Objects.Release(BillPlusObjec[slot][i]);
    }

    private static void ShowBuilding(int slot)
    {
        int type = BillKentiku[slot], x = BillPointX[slot], y = BillPointY[slot];
        int left = Cells.PixelX(x, y) + Cells.StepAcross - KentikuHX[type] / 2 + KentikuZX[type];
        int top = Cells.PixelY(x, y) + TileHeight - KentikuHY[type];
        // A farm's picture is the strip of all its stages of growth.
        bool isFarm = Facilities.IdOf(slot) == FacilityId.Farm;
        Show(BillObjec[slot], left, isFarm ? top : top + KentikuZY[type], sourceX: 0, isFarm ? TileWidth : KentikuHX[type],
            KentikuHY[type], KentikuSY[type]);
        ObjecSyurui[BillObjec[slot]] = ObjectKind.Facility;
    }

    /// <summary>A building on two cells is drawn in two halves, each at the depth of its own cell.</summary>
    private static void SplitBuilding(int slot)
    {
        int type = BillKentiku[slot], main = BillObjec[slot];
        int depth = KentikuSY[type] + (KentikuKatati[type] == Footprint.AlongX ? 2 : -2);
        ObjecWX[main] = TileWidth;
        Show(NextPart(slot), ObjecX[main] + TileWidth, ObjecY[main], sourceX: TileWidth, KentikuHX[type] - TileWidth,
            KentikuHY[type], depth);
    }

    private static void ShowAddOn(int slot, int addOn)
    {
        int main = BillObjec[slot], part = NextPart(slot);
        if (Facilities.IsStaffRoom(slot) && (KenPlusWX[addOn], KenPlusWY[addOn]) == (25, 32))
        {
            // The staff room shows another piece of its sheet in the place of this one.
            Show(part, ObjecX[main] + 52, ObjecY[main] - 10, sourceX: 120, width: 37, height: 28, depth: 25);
            ObjecCY[part] = 60;
            return;
        }

        Show(part, ObjecX[main] + KenPlusX[addOn], ObjecY[main] + KenPlusY[addOn], KenPlusCX[addOn], KenPlusWX[addOn],
            KenPlusWY[addOn], KenPlusSY[addOn]);
        ObjecCY[part] = KenPlusCY[addOn];
    }

    /// <summary>Takes the next of the objects that placing has reserved for the facility.</summary>
    private static int NextPart(int slot)
    {
        int part = BillPlusObjec[slot][BillPlusObjecMax[slot]++];
        ObjecBill[part] = (short)slot;
        ObjecEnabled[part] = 1;
        ObjecVisible[part] = 1;
        ObjecSyurui[part] = ObjectKind.Facility;
        return part;
    }

    private static void Show(int part, int x, int y, int sourceX, int width, int height, int depth)
    {
        (ObjecX[part], ObjecY[part]) = ((short)x, (short)y);
        (ObjecWX[part], ObjecWY[part]) = ((short)width, (short)height);
        ObjecCX[part] = (short)sourceX;
        ObjecSY[part] = (short)depth;
    }
}
