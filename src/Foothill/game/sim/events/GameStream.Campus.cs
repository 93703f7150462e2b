using static form.GameForm;

namespace form;

/// <content>The map and all that stands on it.</content>
internal static partial class GameStream
{
    private static void Map(StateWalk walk)
    {
        walk.Count(ref MapMaxX, MapIndex);
        walk.Count(ref MapMaxY, MapIndex[0]);
        for (int x = 0; x < MapMaxX; x++)
        {
            for (int y = 0; y < MapMaxY; y++)
            {
                walk.Byte(ref MapIndex[x][y]);
                walk.Short(ref MapData[x][y]);
                walk.Byte(ref MapTakasa[x][y]);
            }
        }
    }

    private static void FacilityTypes(StateWalk walk)
    {
        int types = walk.Rows(KentikuMax);
        for (int i = 0; i < types; i++)
        {
            walk.Byte(ref KentikuEnabled[i]);
            walk.Byte(ref KentikuBillMax[i]);
            walk.Short(ref KentikuNumber[i]);
            walk.Int(ref KentikuRieki[i]);
            walk.Int(ref KentikuSyukaku[i]);
            walk.Int(ref KentikuUse[i]);
        }
    }

    private static void PlacedFacilities(StateWalk walk, SaveFormat format)
    {
        walk.Count(ref BillMax, BillEnabled);
        walk.Int(ref BillIndex);
        for (int i = 0; i < BillMax; i++)
        {
            if (!walk.Slot(ref BillEnabled[i]))
                continue;
            Facility(walk, i, format);
            if (KentikuSeichoMax[BillKentiku[i]][0] > 0)
                Produce(walk, i);
            if (Facilities.IsClassroom(i) || Facilities.IsStaffRoom(i))
                walk.Shorts(BillHuman[i].AsSpan(0, BillInMax[i]));
        }

        walk.Bytes(KaishaPListNew);
    }

    private static void Facility(StateWalk walk, int i, SaveFormat format)
    {
        walk.Text(ref BillName[i]);
        walk.Byte(ref BillPointX[i]);
        walk.Byte(ref BillPointY[i]);
        walk.Int(ref BillTime[i]);
        walk.Int(ref BillRieki[i]);
        walk.Short(ref BillNumber[i]);
        walk.Short(ref BillKentiku[i]);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)BillKentiku[i], (uint)KentikuMax, nameof(BillKentiku));
        walk.Short(ref BillObjec[i]);
        walk.Byte(ref BillInNow[i]);
        walk.Byte(ref BillInMax[i]);
        walk.Byte(ref BillKouzi[i]);
        walk.Short(ref BillWaitMax[i]);
        walk.Short(ref BillRaikyaku[i]);
        walk.Byte(ref BillKadai[i]);
        walk.Byte(ref BillMast[i]);
        walk.Count(ref BillPlusObjecMax[i], BillPlusObjec[i]);
        walk.Shorts(BillPlusObjec[i].AsSpan(0, BillPlusObjecMax[i]));
        walk.Bytes(BillSenmon[i].AsSpan(0, format.Spots));
        walk.Short(ref BillGraph[i]);
        walk.Short(ref BillSeichoNow[i]);
        walk.Short(ref BillSeichoMax[i]);
        walk.Short(ref BillDayTeacher[i]);
        walk.Short(ref BillClass[i]);
        walk.Short(ref BillGoBack[i]);
        walk.Byte(ref BillKaburi[i]);
    }

    /// <summary>Only farms and animal huts have it.</summary>
    private static void Produce(StateWalk walk, int i)
    {
        for (int j = 0; j < BillPlantKakoIndex[i].Length; j++)
        {
            walk.Byte(ref BillPlantKakoIndex[i][j]);
            walk.Int(ref BillPlantKakoNedan[i][j]);
        }

        walk.Byte(ref BillPlantStep[i]);
        walk.Byte(ref BillPlantIndex[i]);
        walk.Short(ref BillPlantTime[i]);
        walk.Int(ref BillPlantNedan[i]);
        walk.Int(ref BillPlantMost[i]);
    }

    private static void DrawableObjects(StateWalk walk)
    {
        walk.Count(ref ObjecMax, ObjecEnabled);
        for (int i = 0; i < ObjecMax; i++)
        {
            if (!walk.Slot(ref ObjecEnabled[i]))
                continue;
            walk.Short(ref ObjecHuman[i]);
            walk.Byte(ref ObjecSyurui[i]);
            walk.Short(ref ObjecKentiku[i]);
            walk.Short(ref ObjecBill[i]);
            walk.Short(ref ObjecX[i]);
            walk.Short(ref ObjecY[i]);
            walk.Short(ref ObjecCX[i]);
            walk.Short(ref ObjecCY[i]);
            walk.Short(ref ObjecTX[i]);
            walk.Short(ref ObjecTY[i]);
            walk.Short(ref ObjecWX[i]);
            walk.Short(ref ObjecWY[i]);
            walk.Short(ref ObjecSY[i]);
            walk.Byte(ref ObjecVisible[i]);
            Balloons(walk, i);
        }
    }

    private static void Balloons(StateWalk walk, int i)
    {
        for (int line = 0; line < ObjecFukidasiTime[i].Length; line++)
        {
            walk.Short(ref ObjecFukidasiTime[i][line]);
            if (ObjecFukidasiTime[i][line] <= 0)
                continue;
            walk.Short(ref ObjecFukidasiIndex[i][line]);
            walk.Int(ref ObjecFukidasiPlus[i][line]);
        }
    }
}
