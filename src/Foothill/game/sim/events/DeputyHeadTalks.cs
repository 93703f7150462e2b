using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>What the deputy head comes to say: explanations, news of the school, and the state of its funds. A talk that has
/// no text here is passed over.</summary>
internal static class DeputyHeadTalks
{
    private const int TaskLevels = 5;

    public static void Explain(int helpTalkId, int person)
    {
        string? text = helpTalkId switch
        {
            HelpTalkId.FirstLessonsOver => LT(
                "4月が終了しました。/ご覧のように生徒は月の初めに授業を受けたあとは自由に勉学に励みます。/"
                + "学力は教室の周りの施設や教員の能力によって変化していきます。/生徒はこのあと下校して来月またやってきます。"),
            HelpTalkId.FirstTransfer => LT(
                "なんと転校生がやってきました!!わが校の評判も上々のようですね。/"
                + "学校の人気が高くなるとこの後も転校生がやってくるかもしれません。/"
                + "生徒が多いほど充実した運営ができるので、何人まで増えるか楽しみですね!!"),
            HelpTalkId.FirstAura => Speech.Text(
                "<0>からオーラが出ました!!/"
                + "オーラが出ている間は課題の成功率や試験の点数に、普段より能力が高く発揮されます。/"
                + "オーラは施設の中で自然とひらめいたり特別授業で発生したりと、さまざまなタイミングで発生します。/"
                + "なお、能力を発揮した後は自然とオーラは消えるようです。", People.NameOf(person)),
            HelpTalkId.ExamMarking => LT(
                "試験が終了しました。/しばらくすると採点結果が集計され全国の学校で何位だったかの発表もあります!!/"
                + "このあと教員は採点を開始し、試験を終えた生徒たちは久々にリラックスした生活を送ります。/"
                + "点数に応じて報奨金がもらえるので、何点になるか楽しみですね!!"),
            _ => null,
        };
        if (text is not null)
            Speech.ByDeputyHead(text);
    }

    /// <summary><paramref name="subject"/> is a school year from 0, or the slot of a task.</summary>
    public static void Report(int talk, int subject)
    {
        string? text = talk switch
        {
            DeputyHeadTalkId.MoreClassrooms => LT(
                "<0>年生の数が増えてきましたね。/この前こちらで申請をしていた教室追加が認可されました。/"
                + "入学希望者がいても教室がないと生徒は増えません。さっそく新しい教室を建ててみましょう!!", subject + 1),
            DeputyHeadTalkId.RoomsForNextYear => LT(
                "早いもので、今年度も|残りわずかとなりました。/"
                + "春には生徒達が進級するので、|上の学年の教室を建てられる|ようにしておきました。/"
                + "廊下で授業をせずに済むよう、|新学期までに建設して|おきましょう!!"),
            DeputyHeadTalkId.TransferRefused => TransferRefused(subject + 1),
            DeputyHeadTalkId.FirstSpot => LT(
                "校内に『人気スポット』が|誕生したようです!!/"
                + "相性の良い施設を集めると、|研究ポイントや生徒への効果が|高まります。/"
                + "組み合わせはメニューの|人気スポット辞典にあります。|私の愛読書です。"),
            DeputyHeadTalkId.SubjectKit => SetUpSubject(subject),
            DeputyHeadTalkId.SpotBook => AddSpotBook(),
            DeputyHeadTalkId.LastYear => LT(
                "<0>年間が経過しました。/いよいよエンディングまで残すところ1年間です。/"
                + "この後はハイスコアを狙って最後の追い込みをするのも良いかもしれません。", GameEndYear - 1),
            _ => null,
        };
        if (text is not null)
            Speech.ByDeputyHead(text);
    }

    /// <summary>The talk is named by the <see cref="EventFlag"/> that keeps it from coming twice.</summary>
    public static void ReportFunds(int eventFlag)
    {
        switch (eventFlag)
        {
            case EventFlag.FirstSubsidy:
                Grant(500_000,
                    "運営資金が厳しくなってきました。/しかし先ほど政府から新設学校に関する給付金が<0>支給されました!!/"
                    + "資金の使い道に注意して、生徒のことを第一に考えて運営していきましょう。");
                Speech.Announce("特別給付金 <0>入金", YEN(KaiwaNextShikin));
                break;
            case EventFlag.SecondSubsidy:
                Grant(800_000,
                    "運営資金が少しさみしいですね。/"
                    + "しかしこれまでの運営実績により先ほど政府から立派な学校に関する特例金が<0>支給されました!!/"
                    + "資金を有効に使い充実した学校を築きあげましょう。");
                break;
            case EventFlag.DebtTalk:
                Speech.ByDeputyHead(LT(
                    "資金がマイナスになっています…/新しい施設も作れなくなり、わが校の将来に暗雲が立ち込めています。/"
                    + "しかし心配することはありません。教員の人件費や施設の維持費を見直して、/"
                    + "不要なものを撤去すれば、やがて黒字にすることも出来るかもしれません!!"));
                break;
        }
    }

    private static void Grant(int amount, string japanese)
    {
        (KaiwaNextShikin, KaiwaNextShikinMode) = (amount, Ledger.Other);
        Speech.ByDeputyHead(Speech.Text(japanese, YEN(amount)));
    }

    private static string TransferRefused(int year) => ObjecGenkai == 1
        ? Speech.Text(
            "実はこの前 <0>年生の転入希望者がいたのですが…/システムのオブジェクト数が限界なために断ってしまいました。/"
            + "あまり使われない施設や森林などを撤去すると再び生徒が増えるようになります。", year)
        : Speech.Text(
            "実はこの前 <0>年生の転入希望者がいたのですが…/教室が足りないために断ってしまいました。/"
            + "いまからでも遅くないので、今後にそなえて <1>年生の教室を建設しておきましょう!!", year, year);

    private static string SetUpSubject(int task)
    {
        KadaiIndex = task;
        KadaiEnabled[task] = TaskState.SetUp;
        KadaiLevelMax[task] = TaskLevels;
        Speech.Announce("新しい学科『<0>』を設置", KadaiName[task][0]);
        return Speech.Text(
            "先週開催されていた教育サミットに出席してきたのですが、/"
            + "いま話題の学科『<0>』の教育キットの入手に成功しました!!/"
            + "ぜひわが校でも課題をこなして更なる教育水準の向上に挑戦しましょう!!", KadaiName[task][0]);
    }

    private static string AddSpotBook()
    {
        SenmonEnabled[SenmonPointIndex[SpotId.Study]] = SenmonEnabled[SenmonPointIndex[SpotId.Art]] = 1;
        Speech.Announce("人気ｽﾎﾟｯﾄ辞典が追加されました");
        return LT(
            "駅前の古本屋で、|人気スポットの専門書を|見つけました!!/お値段は私のお昼代の三日分…"
            + "|辞典に書き写しておいたので、|ぜひ役立ててください。");
    }
}
