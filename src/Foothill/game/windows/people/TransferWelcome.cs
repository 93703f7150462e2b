using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>A transfer student is accepted: the entrance fee, a greeting, and at times a donation from the parents.</summary>
internal static class TransferWelcome
{
    // Places of SchoolData.
    private const int AllTransfers = 0, SinceDonation = 1;

    private const int MonthsOfFee = 3;

    /// <summary>Parents give this part of a year's income.</summary>
    private const int IncomePerDonation = 50;

    /// <summary>A school with less money than this always gets a donation, and so does one that has waited long.</summary>
    private const int Poverty = 100000, LongestWait = 3;

    public static void Accept(int student)
    {
        SchoolData[AllTransfers]++;
        SchoolData[SinceDonation]++;
        int fee = SchoolGessya() * MonthsOfFee;
        Calcu(fee, Ledger.Tuition);

        ZyuminIndex = HumanZyumin[student];
        int family = ZyuminZikkaDream[ZyuminIndex];
        string text = Speech.Text(ChooseGreeting(), SchoolName);
        if (AreParentsWilling(DreamNenpo[family]) || SchoolData[SinceDonation] > LongestWait || Shikin < Poverty)
            text += Donate(family, fee);
        else
            Speech.Announce("転校入学金 <0> 入金", YEN(fee));

        Speaker.Student(student, text, WindowId.None);
        KaiwaNextAction = TalkFollowUp.TransferHint;
    }

    private static string ChooseGreeting() => Rndm(100) switch
    {
        < 25 => "憧れの<0>に入学できるなんて夢のようです。|今後はよろしくお願いします。",
        < 50 => "初めての転校で緊張していますが、今後はよろしくお願いします。",
        < 75 => "昨日は緊張してなかなか眠れませんでした。今後はよろしくお願いします。",
        < 97 => "実家の引っ越しで<0>の近所にやって来ました。今後はよろしくお願いします。",
        _ => "緊張のあまり昨日は一睡もできないと思いきや、熟睡をして参りました。今後はよろしくお願いします。",
    };

    /// <summary>Never for the first student and always for the second; later every third has a chance, and so has every rich
    /// family.</summary>
    private static bool AreParentsWilling(int income)
    {
        int transfers = SchoolData[AllTransfers];
        if (transfers <= 2)
            return transfers == 2;

        bool byTurn = transfers % 3 == 0 && Rndm(5) < 2;
        bool byWealth = income >= 1000 && Rndm(4) < (income >= 2000 ? 3 : 2);
        return byTurn || byWealth;
    }

    /// <summary>The money comes when the talk ends. Answers what the student says about it.</summary>
    private static string Donate(int family, int fee)
    {
        int donation = DreamNenpo[family] / IncomePerDonation;
        SchoolData[SinceDonation] = 0;
        KaiwaNextShikin = donation * TenThousand;
        KaiwaNextShikinMode = Ledger.Other;
        Speech.Announce("転校入学金と寄付金 <0> 入金", YEN(fee + KaiwaNextShikin));
        return Speech.Text("/ところで実家の職業が<0>なのですが、両親がぜひ学園に寄付をしたいと言ってました。/こちらの封筒に<1>が入ってますので、学園の発展に役立てて下さい。",
            DreamName[family], Speech.Sum(donation));
    }
}
