using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>Students, teachers and townspeople who speak for themselves. A talk that has no text here, or nothing left to be
/// about, is passed over.</summary>
internal static class PersonTalks
{
    /// <summary><paramref name="speaker"/> is a person, but a resident for an application.</summary>
    public static void Hold(int talk, int speaker)
    {
        if (talk == PersonTalkId.Application)
        {
            Apply(speaker);
            return;
        }

        HumanIndex = speaker;
        if (talk == PersonTalkId.LevelUpWish)
            AskForTraining(speaker);
        else if (Concern(talk, speaker) is { } text)
            Speech.ByPerson(speaker, text);
    }

    private static string? Concern(int talk, int person) => talk switch
    {
        PersonTalkId.NoClassroom => LT(Rndm(2) == 1 ? "すみませんけど…/" : "あの…/")
            + LT(
                "わたしたちの通う教室が無くて学校に行けません!!/<0>年生の教室を建てて下さい。お願いします…",
                People.YearOf(person) + 1),
        PersonTalkId.NewCareer => NewCareer(person),
        PersonTalkId.ClassroomCutOff => Speech.Text(
            "おはようございます。/今日は普通に登校をしようとしたのですが、<0>と校門が通じておらず、登校が出来ません!!/"
            + "道を復旧してもらえたらすぐに登校するのでよろしくお願いします。", JClass(HumanClass[person])),
        PersonTalkId.NoStaffRoom => LT(
            "おはようございます。/出勤しようとしたのですが、|職員室に私の席がありません…/"
            + "校門で採点をするわけにも|いきませんので、どうか|職員室を建ててください。"),
        PersonTalkId.StaffRoomCutOff when HumanHome[person] >= 0 => Speech.Text(
            "おはようございます。/"
            + "今日は普通に登校をしようとしたのですが、どうも<0>と校門が通じておらず、登校が出来ません…/"
            + "道を復旧して頂けたらすぐに登校しますのでよろしくお願いします。", KentikuName[BillKentiku[HumanHome[person]]]),
        PersonTalkId.NoLesson when HumanHome[person] >= 0 => Speech.Text(
            "こんにちは、<0>の者ですが。/どうも下校時刻まで待ったのですが、先生が教室に来ることがありませんでした…/"
            + "もしかしたら職員室と道が通じてなかったり、職員数が足りないのではないでしょうか…/"
            + "授業を受けるまでは、黙って待つことしかできないので改善してもらえると助かります。", BillName[HumanHome[person]]),
        _ => null,
    };

    private static string NewCareer(int student)
    {
        if (Once.Take(ref HelpTalk[HelpTalkId.FirstCareer]))
            KaiwaNextAction = TalkFollowUp.CareerHint;

        // The place may have been demolished while the talk was waiting.
        string inquiry = HumanBill[student] is >= 0 and var place
            ? Speech.Text("<0>で将来の進路についていろいろと調べていたところ、", BillName[place])
            : LT("校内で将来の進路についていろいろと調べていたところ、");
        string career = DreamName[HumanDream[student]];
        string idea = DreamSyurui[HumanDream[student]] == CareerKind.University ? "/進学をして『<0>』に進もうかと思いました!!"
            : Rndm(100) < 50 ? "/世の中には『<0>』という職業があるようですね!!"
            : "/わたしには『<0>』が向いてるのではないかと思いました!!";
        return inquiry + Speech.Text(idea, career) + Speech.Text("/今後は<0>を目指して頑張っていきたいと思います。", career);
    }

    private static void AskForTraining(int teacher)
    {
        EventCall[EventFlag.DaysSinceTeacherLevelUp] = 0;
        ZyuminIndex = HumanZyumin[teacher];
        Speech.ByResident(ZyuminIndex, LT(
            "お疲れさまです。/最近、生徒に何を聞かれても|「いい質問ですね」としか|答えられなくなりました…/"
            + "研究ポイントに余裕があれば、|私の情報画面から指導力を|レベルアップしてください。"));
    }

    private static void Apply(int resident)
    {
        ZyuminIndex = resident;
        ZyuminEnabled[resident] = ResidentState.Candidate;
        Speech.ByResident(resident, Application(ZyuminPoint[resident]));
        Speech.Announce("教員の候補が増えました");
    }

    /// <summary>Most applicants name the popular spot that drew them.</summary>
    private static string Application(int residentId) => residentId switch
    {
        150 => Praise(SpotId.Ghost,
            "どうも、うらめし…|いや、こんにちは!!/あなたの学校には<0>が存在するという噂を聞きつけてやってきました。/"
            + "もしよろしければ私を先生として雇い入れてください。絶対に後悔はさせません…"),
        151 => Praise(SpotId.Shopping,
            "やあ、こんにちは。/わたしは中東のゲーム好きな国王であるが、/"
            + "最近は原油価格が下落傾向にあるために、アルバイトをすることにした。/"
            + "<0>があるこの学校ならば、きっと私の経験も役立つに違いありません。/"
            + "興味があったら、ぜひ先生として雇ってください。"),
        152 => Praise(SpotId.Youth,
            "初めまして、わたしはサムライです。/"
            + "この度、近所の寺子屋が駐車場になってしまうために、新しい就職先を探しています。/"
            + "<0>があるこの学校ならば、きっと私の経験も役立つに違いありません。/"
            + "興味があったら、ぜひ先生として雇ってください。"),
        153 => Praise(SpotId.Study,
            "どうも、こんにちは。/あなたの学校には<0>があるという記事をこの前発見いたしました。/"
            + "私は昔から教育学を研究していたのですが、そろそろ実際に活かしてみようと考えています。/"
            + "興味をお持ちでしたら、ぜひ先生として雇い入れてください。"),
        154 => Praise(SpotId.Home,
            "どうも、こんにちは。/あなたの学校には<0>があるという記事をこの前駅で読んでいた週刊誌で発見いたしました。/"
            + "もし私を先生として雇い入れて頂けたら、きっと今よりも充実した学園になると思いますよ。"),
        155 => Praise(SpotId.Art,
            "どうも、こんにちは。/実はあなたの学校の<0>にひかれて少し前から森に住み着いていた者です。/"
            + "木陰から生徒達を見ていたら私も子供の頃の学校の先生になるという夢を思い出してしまいました。/"
            + "もしよろしければ私を先生として雇ってください。きっと役立って見せます。"),
        156 => LT(
            "ウキッ…|いや失礼、こんにちは。/"
            + "バナナ農園を営んでいましたが|収穫を全部自分で食べてしまい|引退しました。/"
            + "育てるのには自信があります。|生徒は食べませんので、ぜひ|先生として雇ってください。"),
        157 => LT(
            "やっほー、モリブくんだよ!!/商店街のマスコットだったけど|新人のゆるキャラに|席をゆずったんだ…/"
            + "子どもには大人気なんだ。|先生として雇ってね。|中の人？いないよ。"),
        _ => "",
    };

    private static string Praise(int spotId, string japanese) => Speech.Text(japanese, SenmonName[SenmonPointIndex[spotId]]);
}
