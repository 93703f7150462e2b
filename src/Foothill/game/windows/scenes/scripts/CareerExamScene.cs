/*
 * Stages the results of the third-years as a queue that crosses from left to right. SetUp spaces
 * the students out, and Direct takes each through its own steps from FirstStep to Leaving. The
 * results already stand in HumanGokakuDream; the scene shows them, counts passes in DreamTempOB
 * and sets SceneGokaku, by which DrawOnlookers picks the look of the heads. Once the stage is
 * empty, Finish calms the heads, and Close opens the next window.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The third-years come before the teachers one by one: each stops to be introduced, and again for the result.
/// <c>SceneGokaku</c> is the mood of the heads of the school.</summary>
internal sealed class CareerExamScene : SceneScript
{
    private const int Waiting = 2, SteppingUp = 3, Hearing = 4, Leaving = 5;
    private const int Sad = -1, Calm = 0, Glad = 1;

    public override void SetUp(SubForm host)
    {
        SceneCaption.Show(host, LT("就職進学試験の結果"));
        // Walker.Add raises HumanSceneMax, so from an empty scene the starts are 0, -2250, -4500
        // and so on. The goal lies beyond 2210, where a walker stops counting as on stage;
        // otherwise the scene would not end.
        for (int person = 0; person < HumanMax; person++)
        {
            // So far apart that one has left before the next is called.
            if (People.IsThirdYear(person))
                Walker.Add(person, -2250 * HumanSceneMax, 1380, OffRight, Rndm(16));
        }
    }

    /// <summary>A step that begins is acted in the same frame.</summary>
    public override void Direct(Walker walker)
    {
        // These tests follow the order of the steps and must not become exclusive. Begin changes
        // Step at once, so a walker that reaches 800 gets speed 6 here and 0 from BeIntroduced
        // before it moves.
        if (walker.Step == Walker.FirstStep)
            WalkTo(walker, 800, speed: 6, Waiting);
        if (walker.Step == Waiting)
            BeIntroduced(walker);
        if (walker.Step == SteppingUp)
            WalkTo(walker, 1450, speed: 5, Hearing);
        if (walker.Step == Hearing)
            HearResult(walker);
        if (walker.Step == Leaving)
            Leave(walker);
    }

    /// <summary>
    /// Otherwise the walk would replace the pose set by Cheer and advance Beat a second time.
    /// </summary>
    public override bool IsCheering(Walker walker) => walker.Step == Leaving && HasPassed(walker);

    public override void Finish(SubForm host)
    {
        SceneGokaku = Calm;
        SceneCaption.Show(host, LT("就職進学試験の\n報告が完了しました"));
    }

    public override void DrawOnlookers(Graphics g)
    {
        switch (SceneGokaku)
        {
            case Glad:
                Cheering.DrawGladHead(g, 158, 106, Cheering.DeputyFacingLeft);
                Cheering.DrawGladHead(g, 176, 106, Cheering.PrincipalFacingLeft);
                break;
            case Sad:
                Cheering.DrawWeepingHead(g, 159, 108, Cheering.DeputyFacingLeft);
                Cheering.DrawWeepingHead(g, 179, 108, Cheering.PrincipalFacingLeft);
                break;
            default:
                g.DrawImage(imgYorokobi, 157, 105, 152, 90, 19, 30);
                g.DrawImage(imgYorokobi, 177, 105, 152, 30, 19, 30);
                break;
        }

        ScenePicture.DrawTeachers(g, 134, 106, -18, Pose.StandEast);
    }

    public override void Close() => CareerExamWindow.Open();

    private static bool HasPassed(Walker walker) => HumanGokakuDream[walker.Person] == CareerOutcome.Passed;

    /// <summary>
    /// The speed is set anew in each frame because a move puts it back to the usual one.
    /// </summary>
    private static void WalkTo(Walker walker, int x, int speed, int nextStep)
    {
        walker.Speed = speed;
        if (walker.X >= x)
            walker.Begin(nextStep);
    }

    private static void BeIntroduced(Walker walker)
    {
        (walker.Speed, walker.Pose) = (0, Pose.StandEast);
        if (walker.StepTime < 10)
            return;
        walker.Begin(SteppingUp);
        SceneCaption.Show(SceneCaption.Career, walker.Person, 62);
    }

    private static void HearResult(Walker walker)
    {
        (walker.Speed, walker.Pose) = (0, Pose.StandEast);
        if (walker.StepTime == 10)
        {
            bool passed = HasPassed(walker);
            walker.Say(passed ? Phrase.Passed : Phrase.Failed, 30);
            SceneCaption.Show(SceneCaption.Verdict, walker.Person, 30);
            SceneGokaku = passed ? Glad : Sad;
            // SceneCaption marks a career whose count is 0. Counting only at the verdict keeps the
            // mark in this student's own introduction and drops it for those introduced later with
            // the same career.
            if (passed)
                DreamTempOB[HumanDream[walker.Person]]++;
        }
        else if (walker.StepTime == 32)
        {
            walker.Begin(Leaving);
            // Leave still runs in this frame and Cheer adds 1, so Beat 5 gives JumpPhase 5 / 5 % 4
            // = 1: the joy starts in the air.
            walker.Beat = 4;
        }
    }

    private static void Leave(Walker walker)
    {
        walker.Speed = 6;
        if (HasPassed(walker))
            walker.Cheer();
        // The mood has then lasted 22 frames of Hearing and 23 of Leaving, 45 in all.
        if (walker.StepTime == 23)
            SceneGokaku = Calm;
    }
}
