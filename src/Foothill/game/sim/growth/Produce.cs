using static form.GameForm;

namespace form;

/// <summary>What farm plots and animal huts have in common: things grow only while somebody works, and are sold when full grown.
/// </summary>
internal static class Produce
{
    private const int MostOfType = 99;

    public static bool IsFullGrown(int facilitySlot) => BillSeichoNow[facilitySlot] >= BillSeichoMax[facilitySlot];

    /// <summary>One tick of work.</summary>
    public static void Grow(Visit visit)
    {
        int growth = (visit.HasAura ? 7 : 3) + (visit.IsTeacher ? 2 : 0);
        int slot = visit.FacilitySlot;
        BillSeichoNow[slot] = (short)Math.Min(BillSeichoNow[slot] + growth, BillSeichoMax[slot]);
    }

    /// <summary>Work counts and tires, whether or not there is anything to sell.</summary>
    public static void EndWork(int person, int auraSpent)
    {
        HumanDayAction[person][DayAction.FarmWork]++;
        CallHumanFireUse(person, auraSpent);
    }

    /// <summary>Books the sale and enters it in the facility's records; growth starts anew. Only students' sales count for the
    /// type.</summary>
    public static void Sell(Visit visit, int product, int price)
    {
        int slot = visit.FacilitySlot;
        BillSeichoNow[slot] = BillPlantStep[slot] = 0;
        ObjecSound[BillObjec[slot]] = Effect.Coins;
        Calcu(price, Ledger.Produce);
        CallFuki(BalloonLine.Money, 0, price, 0, BillObjec[slot]);

        BillPlantNedan[slot] += price;
        BillPlantTime[slot]++;
        PutFirst(BillPlantKakoIndex[slot], (sbyte)product);
        PutFirst(BillPlantKakoNedan[slot], price);
        if (visit.IsStudent)
            KentikuSyukaku[visit.TypeSlot]++;
    }

    /// <summary>Allows two more of the type while its sales stand at a milestone, so again after a teacher's sale. Answers
    /// whether the limit rose.</summary>
    public static bool RewardMilestone(int typeSlot)
    {
        bool isMilestone = KentikuSyukaku[typeSlot] switch
        {
            6 or 16 or 32 or 60 => true,
            < 120 => false,
            < 1000 and var sales => sales % 50 == 0,
            var sales => sales % 150 == 0,
        };
        if (!isMilestone || KentikuBillMax[typeSlot] == MostOfType)
            return false;

        KentikuBillMax[typeSlot] = (sbyte)Math.Min(KentikuBillMax[typeSlot] + 2, MostOfType);
        Speech.AnnounceHigherLimit(typeSlot);
        return true;
    }

    private static void PutFirst<T>(T[] history, T latest)
    {
        Array.Copy(history, 0, history, 1, history.Length - 1);
        history[0] = latest;
    }
}
