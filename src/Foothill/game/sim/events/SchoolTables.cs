using static form.GameForm;
using static java.util.JTool;

namespace form;

/// <summary>The counts of which CheckSchool makes the tables of the school.</summary>
internal static class SchoolTables
{
    public static void MarkFirstOfKind()
    {
        KentikuPointMax = new int[KentikuPointMax.Length];
        for (int facilitySlot = 0; facilitySlot < BillMax; facilitySlot++)
        {
            if (BillEnabled[facilitySlot] != 1)
                continue;
            int type = Facilities.IdOf(facilitySlot);
            KentikuPointMax[type]++;
            if (BillKouzi[facilitySlot] != 0 || KaishaPListNew[type] != 0)
                continue;
            KaishaPListNew[type] = 1;
            BillMast[facilitySlot] = 3;
        }
    }

    public static void CountPeople()
    {
        SchoolHumanMax = new int[2];
        SchoolSeibetu = MakeArray<int[][]>(2, 2);
        for (int i = 0; i < HumanMax; i++)
        {
            if (HumanEnabled[i] <= 0 || HumanSyurui[i] is not (PersonKind.Student or PersonKind.Teacher))
                continue;
            SchoolSeibetu[HumanSyurui[i]][ZyuminSeibetu[HumanZyumin[i]]]++;
            SchoolHumanMax[HumanSyurui[i]]++;
        }
    }

    /// <summary>The first two careers are none and odd jobs.</summary>
    public static void CountGraduates()
    {
        int all = 0, settled = 0;
        for (int i = 0; i < DreamMax; i++)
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
