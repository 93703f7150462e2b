using static java.util.JTool;

namespace form;

/// <summary>Tables that follow from facilities, people, careers and plants, so that nobody has to search the records. They are
/// made anew whenever the objects on the campus change.</summary>
public partial class GameForm
{
    /// <summary>Makes them all anew. The first finished facility of a kind is owed three visits; that mark stays for the rest of
    /// the game.</summary>
    public static void CheckSchool()
    {
        CountFacilities();
        MarkFirstOfKind();
        CountPeople();
        CountGraduates();

        PlantOKListMax = 0;
        for (var i = 0; i < PlantMax; i++)
        {
            if (PlantEnabled[i] == 2)
                PlantOKList[PlantOKListMax++] = i;
        }

        GakuenKoumonMax = 0;
        for (var bill = 0; bill < BillMax; bill++)
        {
            if (BillEnabled[bill] > 0 && KentikuMode[BillKentiku[bill]] == GateMode)
                GakuenKoumonBill[GakuenKoumonMax++] = (short)bill;
        }
    }

    /// <summary>The pupils by class, the third year first, and last those without a seat. CallListMax is their number; the
    /// argument has no meaning.</summary>
    public static int[] CallSchoolHumanList(int TMode)
    {
        var pupils = new int[List.Length];
        var isListed = new bool[HumanEnabled.Length];
        CallListMax = 0;
        for (var year = 2; year >= 0; year--)
        {
            for (var number = 0; number < 10; number++)
                AddClass(year * 10 + number);
        }

        for (var i = 0; i < HumanMax; i++)
        {
            if (HumanEnabled[i] > 0 && HumanSyurui[i] == PersonKindPupil && !isListed[i])
                pupils[CallListMax++] = i;
        }
        return pupils;

        void AddClass(int code)
        {
            for (var bill = 0; bill < BillMax; bill++)
            {
                if (BillEnabled[bill] <= 0 || KentikuMode[BillKentiku[bill]] != ClassroomMode || BillClass[bill] != code)
                    continue;
                for (var seat = 0; seat < BillHuman[bill].Length; seat++)
                {
                    var person = BillHuman[bill][seat];
                    if (person < 0)
                        continue;
                    pupils[CallListMax++] = person;
                    isListed[person] = true;
                }
            }
        }
    }

    /// <summary>Opens the list of classrooms, in class order.</summary>
    public static void CommonClass()
    {
        FormX = FormY = StatusX = StatusY = TClassListMax = 0;
        for (var bill = 0; bill < BillMax; bill++)
        {
            if (BillEnabled[bill] != 1 || KentikuMode[BillKentiku[bill]] != ClassroomMode)
                continue;
            var place = TClassListMax++;
            for (; place > 0 && BillClass[TClassList[place - 1]] > BillClass[bill]; place--)
                TClassList[place] = TClassList[place - 1];
            TClassList[place] = bill;
        }

        if (TClassListMax == 0)
        {
            AddKaiwa("なんと学内に教室が存在しないようです…急いで教室を建設しましょう!!", 0);
            return;
        }
        StatusY = 4;
        ModeForm = 44;
    }

    /// <summary>What research of a facility type costs: points of kind <paramref name="TM"/> 0 to 3, or money for 4. Each
    /// research done makes the next a tenth dearer.</summary>
    public static int KenkyuCost(int TKenIndex, int TM)
    {
        var factor = SchoolKenMax * 10 + 100;
        var cost = 0;
        if (TM is >= 0 and <= 3)
        {
            cost = factor * KentikuShort[TKenIndex][TM];
            cost = cost < 100000 ? cost / 100 : 999;
        }
        else if (TM == 4)
        {
            cost = (int)((long)factor * (KentikuHiyou[TKenIndex] / 2) / 100);
        }
        return Math.Max(cost, 0);
    }

    private static void CountFacilities()
    {
        Array.Clear(KaishaPListMax);
        for (short bill = 0; bill < BillMax; bill++)
        {
            if (BillEnabled[bill] != 1)
                continue;
            var type = KentikuPoint[BillKentiku[bill]];
            KaishaPList[type][KaishaPListMax[type]++] = bill;
        }
    }

    private static void MarkFirstOfKind()
    {
        KentikuPointMax = new int[KentikuPointMax.Length];
        for (var bill = 0; bill < BillMax; bill++)
        {
            if (BillEnabled[bill] != 1)
                continue;
            var type = KentikuPoint[BillKentiku[bill]];
            KentikuPointMax[type]++;
            if (BillKouzi[bill] != 0 || KaishaPListNew[type] != 0)
                continue;
            KaishaPListNew[type] = 1;
            BillMast[bill] = 3;
        }
    }

    private static void CountPeople()
    {
        SchoolHumanMax = new int[2];
        SchoolSeibetu = MakeArray<int[][]>(2, 2);
        for (var i = 0; i < HumanMax; i++)
        {
            if (HumanEnabled[i] <= 0 || HumanSyurui[i] is not (PersonKindPupil or PersonKindTeacher))
                continue;
            SchoolSeibetu[HumanSyurui[i]][ZyuminSeibetu[HumanZyumin[i]]]++;
            SchoolHumanMax[HumanSyurui[i]]++;
        }
    }

    /// <summary>The first two careers are none and odd jobs.</summary>
    private static void CountGraduates()
    {
        int all = 0, settled = 0;
        for (var i = 0; i < DreamMax; i++)
        {
            if (DreamOB[i] <= 0)
                continue;
            all += DreamOB[i];
            if (DreamPoint[i] > 1)
                settled += DreamOB[i];
        }
        SchoolSingakuPer = (sbyte)(all == 0 ? 0 : settled * 100 / all);
    }
}
