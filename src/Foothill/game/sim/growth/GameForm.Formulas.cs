namespace form;

/// <summary>What a resident can do and what a facility yields. Where an operation takes TMode and TIndex, mode
/// <see cref="YieldOf.Placed"/> means the slot of a placed facility, whose combinations and surroundings count, and any other the
/// slot of a type.</summary>
public partial class GameForm
{
    /// <summary>A resident's score in a subject, 0 to 100. Pending growth lifts it to 82 at most.</summary>
    public static int CallKamokuNow(int TZyuminIndex, int TKamokuIndex)
    {
        const int GrowthLimit = 82;
        int score = ZyuminKamokuNow[TZyuminIndex][TKamokuIndex];
        if (score < GrowthLimit)
            score = Math.Min(score + ZyuminKamokuUp[TZyuminIndex][TKamokuIndex], GrowthLimit);
        return Math.Min(score, 100);
    }

    /// <summary>The highest value that a trait of a resident can reach, by the trait's level; 0 without a level.</summary>
    public static int CallSeikakuMax(int TZyuminIndex, int TIndex) => ZyuminSeikakuLevel[TZyuminIndex][TIndex] switch
    {
        1 => 35,
        2 => 40,
        3 => 45,
        4 or 5 => 50,
        _ => 0,
    };

    /// <summary>The fee of a visit, or the price of a sale, at the type's level.</summary>
    public static int CallKentikuHanbai(int TKentikuIndex) => KentikuHanbai[TKentikuIndex][KentikuLevel[TKentikuIndex] - 1];

    /// <summary>Popularity, at most 100.</summary>
    public static int CallKentikuNinki(int TMode, int TIndex)
    {
        int typeSlot = YieldOf.TypeSlot(TMode, TIndex);
        return Math.Min(KentikuNinki[typeSlot][KentikuLevel[typeSlot] - 1], 100);
    }

    /// <summary>The most research points of a kind that a teacher finds in a visit, at most 15.</summary>
    public static int SubKentikuKenkyu(int TMode, int TIndex, int TKenkyuIndex)
    {
        int typeSlot = YieldOf.TypeSlot(TMode, TIndex);
        int own = KentikuKenkyu[typeSlot][TKenkyuIndex][KentikuLevel[typeSlot] - 1];
        return Math.Min(own + YieldOf.Combinations(TMode, TIndex, SenmonUpKenkyu, TKenkyuIndex), 15);
    }

    /// <summary>What a visit does to a student's trait; it may be a fall.</summary>
    public static int SubKentikuSeikaku(int TMode, int TIndex, int TSeikakuIndex)
    {
        int typeSlot = YieldOf.TypeSlot(TMode, TIndex);
        short own = KentikuSeikaku[typeSlot][TSeikakuIndex][KentikuLevel[typeSlot] - 1];
        return own + YieldOf.Combinations(TMode, TIndex, SenmonUpSeikaku, TSeikakuIndex);
    }

    /// <summary>How readily a visit sparks an aura, 0 to 50.</summary>
    public static int CallBillFirePer(int TMode, int TIndex)
    {
        const int Most = 50;
        int typeSlot = YieldOf.TypeSlot(TMode, TIndex);
        int bonus = TMode == YieldOf.Placed ? Math.Min(new Surroundings(TIndex).AuraBonus(), Most) : 0;
        return Math.Clamp(KentikuFire[typeSlot][KentikuLevel[typeSlot] - 1] + bonus, 0, Most);
    }
}
