using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>A transfer student is accepted: it pays the entrance fee, greets, and at times brings a <see cref="ParentsDonation"/>.
/// </summary>
internal static class TransferWelcome
{
    public static void Accept(int student)
    {
        int fee = Arrivals.EntranceFee;
        Calcu(fee, Ledger.Tuition);

        ZyuminIndex = HumanZyumin[student];
        int family = ZyuminZikkaDream[ZyuminIndex];
        string text = Speech.Text(ChooseGreeting(), SchoolName);
        if (ParentsDonation.Draw(DreamNenpo[family]) is > 0 and var donation)
            text += Donate(family, donation, fee);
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

    /// <summary>The money comes when the talk ends. Answers what the student says about it.</summary>
    private static string Donate(int family, int donation, int fee)
    {
        KaiwaNextShikin = donation * TenThousand;
        KaiwaNextShikinMode = Ledger.Other;
        Speech.Announce("転校入学金と寄付金 <0> 入金", YEN(fee + KaiwaNextShikin));
        return Speech.Text("/ところで実家の職業が<0>なのですが、両親がぜひ学園に寄付をしたいと言ってました。/こちらの封筒に<1>が入ってますので、学園の発展に役立てて下さい。",
            DreamName[family], Speech.Sum(donation));
    }
}
