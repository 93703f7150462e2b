/*
 * Runs a procession to the left in which every graduate says goodbye once. SetUp spaces the
 * walkers out, Direct drives them and starts the farewell, and DrawOnlookers changes the heads'
 * faces once FormUnload is 1. The students are removed only in Close, so List and the people it
 * names must stay valid until then.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The graduates, whom <c>List</c> holds, walk out and say goodbye. They leave the school when the scene is closed.
/// </summary>
internal sealed class GraduationScene : SceneScript
{
    private const int SaidGoodbye = 2;

    private static readonly short[] Farewells = [Phrase.Goodbye, Phrase.ByeBye, Phrase.Sobbing, Phrase.ThankYou];

    public override int? FixedStride => -20;

    public override void SetUp(SubForm host)
    {
        SceneCaption.Show(host, LT("卒業生の退場です"));
        // The starts lie 1000 apart beyond the right edge (2400, 3400, 4400), so a later place in
        // List means a later entry.
        for (int i = 0; i < ListMax; i++)
            Walker.Add(List[i], 2400 + 1000 * i, 1340, -300, Rndm(16));
    }

    public override void Direct(Walker walker)
    {
        (walker.Facing, walker.Speed) = (Walker.FacingLeft, 6);
        // X falls as the graduates walk left, so the farewell starts at the first call below 1810;
        // the step then keeps it from starting twice.
        if (walker.Step != Walker.FirstStep || walker.X >= 1810)
            return;
        walker.Begin(SaidGoodbye);
        walker.SayAny(Farewells, 60);
        SceneCaption.Show(SceneCaption.Graduate, walker.Person, 44);
    }

    public override void Finish(SubForm host) => SceneCaption.Show(host, LT("卒業式が無事に終了しました"));

    /// <summary>The heads of the school keep their tears back until the last graduate has gone.</summary>
    public override void DrawOnlookers(Graphics g)
    {
        if (SceneKouchoLeft == 1 && FormUnload == 1)
        {
            Cheering.DrawWeepingHead(g, 67, 100, Cheering.DeputyFacingRight);
            Cheering.DrawWeepingHead(g, 87, 100, Cheering.PrincipalFacingRight);
        }
        else if (SceneKouchoLeft == 1)
        {
            Cheering.DrawGladHead(g, 66, 98, Cheering.DeputyFacingRight);
            Cheering.DrawGladHead(g, 84, 98, Cheering.PrincipalFacingRight);
        }

        ScenePicture.DrawTeachers(g, 106, 98, 18, Pose.StandEast);
    }

    public override void Close()
    {
        EventStringCenter = 0;
        BackToCampusMusic();
        for (int i = 0; i < ListMax; i++)
            Graduates.SendOff(List[i]);

        // The talk is put together in order: the praise, the cherry trees only if
        // TryGiveCherryTrees succeeds, then the look ahead to the new students.
        string talk = LT("立派に成長した顔が実に頼もしいですね…/きっと社会に出てからも様々な活躍をしてくれるに違いありません。");
        if (Graduates.TryGiveCherryTrees())
            talk += LT("/また卒業生達が充実した学園生活のお礼として桜の木を贈ってくれました!!");
        talk += LT("/さて、わたしたちはあまり感動しているヒマはなく…/来月の新入生を迎え入れる準備を始めましょう!!");
        AddKaiwa(talk, WindowId.None);
    }
}
