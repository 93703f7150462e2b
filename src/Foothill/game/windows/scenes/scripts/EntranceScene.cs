/*
 * Runs a procession from the left in which every newcomer greets once. SetUp fills the scene from
 * List, Direct watches each walker's position, and the text at the end depends on the year. List
 * and ListMax must stay unchanged until Close, which still quotes the number of students.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The entrance ceremony: the new students, whom <c>List</c> holds, walk in one after the other and greet.</summary>
internal sealed class EntranceScene : SceneScript
{
    private const int Greeted = 2;

    private static readonly short[] Greetings =
        [Phrase.HeartPounding, Phrase.NiceToBeHere, Phrase.NiceToMeetYou, Phrase.DoMyBest];

    /// <summary>By the year of the game; the last serves all later ones.</summary>
    private static readonly string[] Talks =
    [
        "<0>に<1>人の生徒が入学してきました!!/このあと生徒達は教室で勉強したり、施設を利用して成長していきます。/"
            + "ゲームで困ったことがあれば、いつでもメニューから「ｼｽﾃﾑ」の「遊び方」を開いてくださいね。/"
            + "メニューは、画面の上のバーを|押しても開きますよ。/"
            + "まずは新しい施設を作って、|学園の設備を充実させていきましょう!!",
        "<0>に<1>人の生徒が入学してきました!!/この前まで一年生だった生徒達は二年生に進級してクラスの場所が移動します。/"
            + "新しい生徒達が増えて学園にも活気が出そうですね。",
        "<0>に<1>人の生徒が入学してきました!!/"
            + "そして今年からはいよいよ卒業生が誕生します。無事に希望の進路に進むことは出来るでしょうか…",
        "<0>に<1>人の生徒が入学してきました!!/新入生を育てながら3年生を立派な進路に導けるよう頑張って行きましょう!!",
    ];

    public override void SetUp(SubForm host)
    {
        SceneCaption.Show(host, LT("新入生の入場です"));
        // The starts lie 800 apart to the left (0, -800, -1600), which makes the students come in
        // one by one.
        for (int i = 0; i < ListMax; i++)
            Walker.Add(List[i], -800 * i, 1340, OffRight, Rndm(16));
    }

    public override void Direct(Walker walker)
    {
        // Begin(Greeted) below shuts this test for good, or the greeting would start again in
        // every call past x 900.
        if (walker.Step != Walker.FirstStep || walker.X < 900)
            return;
        walker.Begin(Greeted);
        walker.SayAny(Greetings, 30);
        SceneCaption.Show(SceneCaption.Newcomer, walker.Person, 30);
    }

    public override void Finish(SubForm host) => SceneCaption.Show(host, LT("入学式が無事に終了しました"));

    public override void DrawOnlookers(Graphics g)
    {
        if (SceneKouchoRight == 1)
        {
            Cheering.DrawGladHead(g, 136, 98, Cheering.DeputyFacingLeft);
            Cheering.DrawGladHead(g, 154, 98, Cheering.PrincipalFacingLeft);
        }

        ScenePicture.DrawTeachers(g, 116, 98, -18, Pose.StandSouth);
    }

    public override void Close()
    {
        EventStringCenter = 0;
        BackToCampusMusic();
        // Years count from 1: year 2 takes Talks[1], and year 9 is held to 4 and takes Talks[3].
        Speech.ByDeputyHead(Speech.Text(Talks[Math.Min(Today.Year, Talks.Length) - 1], SchoolName, ListMax));
    }
}
