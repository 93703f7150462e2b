using System.Linq;
using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>What exams earn. A national exam brings money for the average, and once a game a prize for each step up the ranking;
/// the career exam a donation. The window that tells of it books the money when it ends.</summary>
internal static class ExamRewards
{
    /// <summary>After the career exam: percent of what the third year will earn in a year.</summary>
    public const int DonationShare = 3;

    /// <summary>Yen for each full ten points of the average.</summary>
    private const int PerTenPoints = 10000;

    private const int TenThousand = 10000;

    /// <summary>An exam brings one of them at most: the first that is still to be had.</summary>
    private static readonly Prize[] Prizes =
    [
        new(150, EventFlag.Rank150Reward,   300_000, "初めて全国ランキングの|150位以内に入りました!!"),
        new(100, EventFlag.Rank100Reward,   500_000, "初めて全国ランキングの|100位以内に入りました!!"),
        new( 50, EventFlag.Rank50Reward,    800_000, "初めて全国ランキングの|50位以内に入りました!!"),
        new( 30, EventFlag.Rank30Reward,  1_000_000, "初めて全国ランキングの|30位以内に入りました!!"),
        new( 10, EventFlag.Rank10Reward,  2_000_000, "初めて全国ランキングの|10位以内に入りました!!"),
        new(  1, EventFlag.Rank1Reward,   3_000_000, "ついに初の全国ランキング|1位を獲得しました!!"),
    ];

    public static void Pay()
    {
        int rank = SchoolRank[0], reward = SchoolSeiseki[0] / 10 * PerTenPoints;
        if (rank >= 1 && Array.Find(Prizes, prize => rank <= prize.Rank && EventCall[prize.Flag] == 0) is { } won)
            Award(won, reward);
        else
            Remark(rank, SchoolRank[1], reward);
        Speech.Announce("試験の報奨金 <0>入金", YEN(reward));
    }

    /// <summary>Answers what the third year will earn in a year, and the donation; both in ten thousands of yen.</summary>
    public static (int Income, int Donation) PayForCareers()
    {
        int income = Enumerable.Range(0, HumanMax).Where(People.IsThirdYear).Sum(student => DreamNenpo[HumanDream[student]]);
        int donation = income * DonationShare / 100;
        (KaiwaNextShikin, KaiwaNextShikinMode) = (donation * TenThousand, Ledger.Rewards);
        return (income, donation);
    }

    private static void Award(Prize prize, int reward)
    {
        EventCall[prize.Flag] = 1;
        EventNextShikin = reward + prize.Money;
        EventNextShikinMode = Ledger.Rewards;
        SoundPlay(1, Effect.Fanfare);
        Speech.Narrate(LT(prize.News) + LT("/特別報奨金として|<0>を入手!!", YEN(prize.Money)), EventPicture.GoodNews);
    }

    private static void Remark(int rank, int before, int reward)
    {
        Print($"{before - rank} GameForm.SchoolRank {rank} {before} "
            + $"GameForm.SchoolSeiseki {SchoolSeiseki[0]} {SchoolSeiseki[1]}");
        string remark = rank switch
        {
            _ when before == 0                        => "この点数を基準にして次回はどこまで伸びるか楽しみですね!!",
            Exams.LastRank when SchoolSeiseki[0] == 0 => "参加できた生徒がおらず、順位が測定不能でした…/早く転校生が来てくれると良いのですが…",
            _ when rank <= before                     => "前回から順調に順位が伸びてますね。このままどこまで行くか楽しみです。",
            _                                         => "惜しくも順位が下がってしまいましたが、今後の伸びに期待しましょう。",
        };
        AddKaiwa(LT(remark), WindowId.None);
        KaiwaNextShikin = reward;
        KaiwaNextShikinMode = Ledger.Rewards;
    }

    private sealed record Prize(int Rank, int Flag, int Money, string News);
}
