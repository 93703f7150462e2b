/*
 * Plays a special lesson by the scene clock. SetUp seats the class, and FollowClock gives the
 * students their turns through LessonTurn.Take, which sets HumanSceneUpTime to 1 and so starts the
 * gains that DrawFooter raises under the desks. After SceneTimeMax, Overtime governs the close:
 * the gains vanish, then the new scores and the class's average appear. OpenLessonScene keeps all
 * this and only adds hopping.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The special lesson <c>ZyugyoIndex</c> in the classroom <c>BillIndex</c>. Walker 0 is the teacher; the students learn
/// one after the other, and their gains rise under their desks.</summary>
internal class LessonScene : SceneScript
{
    // Frames after the end of the lesson at which the gains vanish, and at which the new scores come.
    private const int GainsGone = 20, ResultShown = 30;

    private const int Desks = 4, RowPitch = 16;

    public override bool IsOver => Overtime >= ResultShown;

    /// <summary>Frames since the end of the lesson.</summary>
    protected static int Overtime => SceneTimeNow - SceneTimeMax;

    public override void SetUp(SubForm host)
    {
        // The teacher must come first: the loops over students start at slot 1 and rely on slot 0
        // being the teacher.
        AddTeacher();
        for (int seat = 0; seat < BillInMax[BillIndex]; seat++)
        {
            int student = BillHuman[BillIndex][seat];
            // A negative entry is an empty seat, and has to be ruled out before it serves as an
            // index.
            if (student >= 0 && HumanSisterDay[student] == 0 && HumanData[student][PersonData.WeeksAway] == 0)
                AddAtDesk(student, seat);
        }
    }

    public override void Direct(Walker walker) => StandInClass(walker);

    public override void FollowClock()
    {
        for (int slot = 1; slot < Math.Min(HumanSceneMax, 1 + Desks); slot++)
        {
            foreach (ref int rise in HumanSceneUpTime[slot].AsSpan())
            {
                // Zero means that the turn has not come yet, so only counters that Take has
                // started go on counting.
                if (rise > 0)
                    rise++;
            }

            var walker = new Walker(slot);
            // The turns fall at 20, 45, 70 and 95 percent of the lesson. Through whole-number
            // division a percentage can last several frames: with SceneTimeMax 200, frames 40 and
            // 41 both give 20. The balloon, which Take puts up for good, stops a second turn and a
            // second round of learning.
            if (SceneTimeNow * 100 / SceneTimeMax == 20 + 25 * (slot - 1) && !walker.HasBalloon)
                LessonTurn.Take(walker, ZyugyoIndex);
        }
    }

    public override void DrawFooter(SubForm host, Graphics g)
    {
        short[] gains = ZyugyoKamokuUp[ZyugyoIndex];
        // A single subject sits in the middle at 168; several start at 160 and follow 16 apart.
        int y = Array.FindAll(gains, static gain => gain > 0).Length == 1 ? 168 : 160;
        for (int subject = 0; subject < gains.Length; subject++)
        {
            if (gains[subject] <= 0)
                continue;
            DrawSubject(g, subject, y);
            y += RowPitch;
        }

        if (Overtime < GainsGone)
            Stage.DrawProgress(g, 196);
        else if (Overtime >= ResultShown)
            DrawClassResult(g);
    }

    public override void Close()
    {
        EventStringCenter = 0;
        SpecialLessonWindow.Reopen();
    }

    private static void DrawSubject(Graphics g, int subject, int y)
    {
        g.DrawImage(imgDataIcon, 38, y, 23 * subject, 32, 23, 13);
        for (int slot = 1; slot < HumanSceneMax; slot++)
        {
            var walker = new Walker(slot);
            int gain = HumanPlusPara[walker.Person][subject];
            if (Overtime > ResultShown)
            {
                DrawYen(g, walker.PixelX, y + 2, CallKamokuNow(HumanZyumin[walker.Person], subject), YenMarks.None,
                    YenAlign.Centre, YenColour.Highlight);
            }
            else if (Overtime < GainsGone && gain != 0)
            {
                // The number climbs 2 pixels a frame up to 12. At a count of 3 it is drawn at y +
                // 8 and clipped to 6 pixels, so only its top half shows above the line y + 14.
                int risen = Math.Min(2 * HumanSceneUpTime[slot][subject], 12);
                g.SetClip(0, y + 14 - risen, 240, risen);
                DrawYen(g, walker.PixelX, y + 14 - risen, gain, YenMarks.Sign, YenAlign.Centre);
                g.ClearClip();
            }
        }
    }

    /// <summary>The change of the class's average slides up into view.</summary>
    private static void DrawClassResult(Graphics g)
    {
        // Overtime 30 shows 2 pixels at y 207; from 37 on all 16 show at y 193.
        int risen = Math.Min(2 * (Overtime - ResultShown) + 2, 16), y = 209 - risen;
        int change = Marks.ClassAverage(BillIndex) - ZyugyoZenkaiKamoku;
        g.SetClip(0, y, 240, risen);
        if (change == 0)
        {
            g.Centre(LT("平均学力の変化はありません"), 120, y, WindowColours.Dark);
        }
        else
        {
            g.Left(LT("クラスの平均学力"), 60, y, WindowColours.Dark, 98);
            g.DrawImage(imgMain, 177, y + 3, 0, 138, 15, 16);
            DrawYen(g, 176, y + 2, change, YenMarks.None, YenAlign.Right);
        }

        g.ClearClip();
    }
}

/// <summary>A lesson out of doors: the students hop about until it is over.</summary>
internal sealed class OpenLessonScene : LessonScene
{
    private const int Resting = 2;

    public override void Direct(Walker walker)
    {
        base.Direct(walker);
        if (People.IsTeacher(walker.Person) || walker.Step == Resting)
            return;

        walker.Beat++;
        // Rest begins only at jump phase 0, so a hop under way when the lesson ends is finished
        // first.
        if (walker.JumpPhase == 0 && Overtime >= 0)
            walker.Begin(Resting);
        else if (walker.JumpPhase is 1 or 3)
            walker.Pose = walker.JumpPhase == 1 ? Pose.JumpSouth : Pose.JumpSouth2;
    }
}
