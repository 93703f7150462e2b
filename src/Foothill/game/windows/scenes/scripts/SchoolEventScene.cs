/*
 * Lets the students who take part file past and collects their research points. Direct moves a
 * walker from FirstStep through Remarked to Counted by its X, and BringPoints starts the hop of
 * the counter concerned. FollowClock advances the hops and DrawFooter draws them. Close hands the
 * points over, then restores the event and the student in charge from the ZyugyoZikko fields
 * before anyone speaks.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The school event <c>ZyugyoIndex</c>: every student who came walks by and brings research points. The school gets them
/// when the scene is closed.</summary>
internal sealed class SchoolEventScene : SceneScript
{
    private const int Remarked = 2, Counted = 3;

    private static readonly short[] RemarksInUniform =
        [Phrase.ISee, Phrase.HeartPounding, Phrase.Wonderful, Phrase.Moved, Phrase.Boring, Phrase.Singing, Phrase.Jogging];

    /// <summary>
    /// The same remarks as in uniform, but without Boring.
    /// </summary>
    private static readonly short[] RemarksInCostume =
        [Phrase.ISee, Phrase.HeartPounding, Phrase.Wonderful, Phrase.Moved, Phrase.Singing, Phrase.Jogging];

    /// <summary>How high a counter hops, by its <c>ZyugyoUpTime</c>.</summary>
    private static readonly int[] Hop = [0, 1, 2, 3, 4, 5, 5, 4, 3, 2, 1];

    /// <summary>The line on which feet stand in the picture.</summary>
    private static int Floor => SceneGraph switch { 7 => 1300, 9 => 1400, 11 => 1280, 12 => 1440, 15 => 1380, _ => 1340 };

    public override void SetUp(SubForm host)
    {
        for (int person = 0; person < HumanMax; person++)
        {
            // HumanSceneMax is the number of walkers so far, so the starts are 0, -500, -1000, and
            // students who stay away leave no gap in the line.
            if (SchoolEventDays.TakesPart(person))
                Walker.Add(person, -500 * HumanSceneMax, Floor, OffRight, Rndm(16));
        }
    }

    public override void Direct(Walker walker)
    {
        if (walker.Step == Walker.FirstStep && walker.X >= 600)
        {
            walker.Begin(Remarked);
            walker.SayAny(HumanKigae[walker.Person] > 0 ? RemarksInCostume : RemarksInUniform, 50);
        }

        // Not an else: a walker already past 1300 when it remarks is counted in the same call.
        // Moving on to Counted keeps its points from being brought twice.
        if (walker.Step == Remarked && walker.X >= 1300)
        {
            walker.Begin(Counted);
            BringPoints(walker);
        }

        if (IsCheering(walker))
            walker.Cheer();
    }

    public override bool IsCheering(Walker walker) => ZyugyoAction[ZyugyoIndex] == 1;

    public override void FollowClock()
    {
        foreach (ref int hop in ZyugyoUpTime.AsSpan())
        {
            // A hop runs from 1 to 10, and the remainder then turns 11 into 0, which is rest. The
            // counter thus always stays a valid index into Hop.
            if (hop > 0)
                hop = (hop + 1) % Hop.Length;
        }
    }

    public override void DrawFooter(SubForm host, Graphics g)
    {
        Stage.DrawCaption(g, LT(FormUnload > 0 ? "<0>が終了しました" : "<0>が開催されています", ZyugyoName[ZyugyoIndex]), 164);
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
        {
            int x = 48 + 54 * kind;
            Icons.Research(g, kind, x, 184);
            DrawYen(g, x + 19, 189 - Hop[ZyugyoUpTime[kind]], ZyugyoUpKenkyu[kind], YenMarks.None, YenAlign.Left);
        }
    }

    public override void Close()
    {
        EventStringCenter = 0;
        SchoolEventPoints.HandOver();
        (ZyugyoIndex, HumanIndex) = (ZyugyoZikkoIndex, ZyugyoZikkoHuman);
        BackToCampusMusic();
        SoundPlay(1, Effect.Gain);
        // The chair still speaks in costume.
        Speaker.Student(HumanIndex,
            LT("いやー、大変思い出に残る<0>でした。/今後も充実した学園生活を過ごしていきたいと思います。", ZyugyoName[ZyugyoIndex]),
            WindowId.None);
        KaiwaNextAction = TalkFollowUp.SchoolEventEffect;
        SchoolEventDays.End();
    }

    private static void BringPoints(Walker walker)
    {
        walker.EndBalloon();
        (int kind, int points) = SchoolEventPoints.Bring(walker.Person);
        // Without points the remark still ends, but no figure is shown and no counter hops.
        if (points == 0)
            return;

        walker.ShowPoints(kind, points, 30);
        ZyugyoUpTime[kind] = 1;
    }
}
