using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>What a student says after a challenge. <see cref="TaskConsolation"/> may make up for a failure.</summary>
internal static class TaskReport
{
    public static void Give(int student, int course) => Speech.ByPerson(student,
        KadaiSuccessOK != 1 ? Excuse(course) : KadaiLevelNow[course] >= TaskState.TopLevel ? Triumph(student, course) : Boast());

    private static string Triumph(int student, int course)
    {
        bool isPosh = ZyuminSeibetu[HumanZyumin[student]] == 1 && Rndm(20) == 0;
        return LT("ついに『<0>』の全課題がクリアできましたね!!", KadaiName[course][0])
            + LT(isPosh
                ? "/記念すべき最後の課題を私の手で成功することが出来て本当に嬉しいざます。"
                : "/記念すべき最後の課題を私の手で成功することが出来て本当に嬉しいです。")
            + LT("/他学科の課題の挑戦もお任せ下さい!!");
    }

    private static string Boast() => Rndm(100) switch
    {
        < 33 => "わたしの手にかかれば赤子の手をひねるようなもんです。/これからも課題の挑戦はお任せ下さい!!",
        < 66 => "いやー、日ごろの勉学の成果が十分に発揮されました。/これからも課題の挑戦はお任せ下さい!!",
        _ => "無事に成功して学園全体の学力がアップしてよかったです。/これからも課題の挑戦はお任せ下さい!!",
    };

    private static string Excuse(int course)
    {
        string talk = LT(Rndm(100) switch
        {
            < 33 => "すみません、勉強はしていったのですが…惜しくも不合格でした。/",
            < 66 => "おかしいですね、自己採点ではギリギリで合格の可能性があったのですが…/",
            _    => "失敗しちゃいました…昨日は試験に備えて徹夜で睡眠を取ったのですが…/",
        });

        int kind = KadaiSippaiIndex[course];
        if (TaskConsolation.Draw(kind) is > 0 and var points)
        {
            (KaiwaNextKenkyu, KaiwaNextKenkyuMode) = (points, kind);
            talk += LT("しかし<0>の研究ポイントを|<1>手に入れました!!", $"{KenkyuString[kind]}\t{points}");
        }

        return talk + LT("また機会があったら挑戦させて下さい。");
    }
}
