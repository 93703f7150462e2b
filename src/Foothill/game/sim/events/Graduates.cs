using static form.GameForm;

namespace form;

/// <summary>What graduates leave behind when their ceremony is over.</summary>
internal static class Graduates
{
    /// <summary>Percent of its scores that a graduate keeps, and the least score.</summary>
    private const int ScoresKept = 85, LeastScore = 5;

    /// <summary>Percent of a year who have to reach their careers for it to be grateful.</summary>
    private const int GratefulFrom = 50;

    private const int CherryTreesGiven = 2, MostCherryTrees = 50;

    /// <summary>The resident may enrol again one day, and has forgotten a little by then.</summary>
    public static void SendOff(int graduate)
    {
        foreach (ref short score in ZyuminKamokuNow[HumanZyumin[graduate]].AsSpan())
            score = (short)Math.Max(score * ScoresKept / 100, LeastScore);
        DelHuman(graduate);
    }

    /// <summary>A grateful year lets the school plant more cherry trees, up to a limit. Answers whether it did.</summary>
    public static bool TryGiveCherryTrees()
    {
        int typeSlot = KentikuPointIndex[FacilityId.CherryTree];
        if (SchoolZenkaiGokakuPer < GratefulFrom || KentikuBillMax[typeSlot] >= MostCherryTrees)
            return false;
        KentikuBillMax[typeSlot] = (sbyte)Math.Min(KentikuBillMax[typeSlot] + CherryTreesGiven, MostCherryTrees);
        Speech.AnnounceHigherLimit(typeSlot);
        return true;
    }
}
