/*
 * Presents a national exam as a summary page followed by rankings for the total and each subject.
 * Draw refills the shared List with the students every time, and DrawRanking sorts it by ScoreOf,
 * which reads StatusX to know what the page ranks by. Places are worked out from the scores while
 * drawing and compared with those in ZyuminZenkaiZyuni. Update handles paging and scrolling and
 * hands every leaving input to CallSikenNext.
 */
using System.Linq;
using surface;
using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <summary>The results of a national exam. <c>StatusX</c> is the page: the school's averages, then the students ranked by their
/// totals and by each subject, from the row <c>FormY</c> on. A click leads to the next page, and from the last one on, as in a
/// talk. Leaving it records the ranks.</summary>
internal sealed class TestResultsWindow : GameWindow
{
    /// <summary>
    /// The subject pages follow the totals, so StatusX - FirstSubjectPage is a subject, and Pages
    /// grows with the number of subjects.
    /// </summary>
    private const int SummaryPage = 0, TotalsPage = 1, FirstSubjectPage = 2, Pages = FirstSubjectPage + Marks.Subjects;

    public override bool HandlesBack => true;

    public override bool ActsAtOnce => true;

    public override void Update(SubForm host)
    {
        Cursor.WrapAcross(ref StatusX, Pages);
        // The summary has no list to scroll.
        if (StatusX != SummaryPage)
            ScrollList.UpdateWithoutCursor();
        if (Keys.CheckKeyPulse(Canvas.KEY_SOFT1) || Cursor.Back() || Cursor.SelectOrHurry())
            CallSikenNext();
    }

    public override void Draw(SubForm host, Graphics g)
    {
        // A touch acts as the right key until the last page, where it acts as select and so leaves
        // the results.
        int next = StatusX < Pages - 1 ? Canvas.KEYID_RIGHT : Canvas.KEYID_SELECT;
        GameView.AddTouch(GameView.ID_KEYCLICK, next, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
        Card.DrawFrame(g, LT("試験結果"), StatusX, Pages, next: next);
        Card.DrawPanel(g);
        // The fill restores the unsorted list of students, so each ranking starts from the same
        // order, whichever page was shown before.
        ScrollList.Fill(HumanMax, People.IsStudent);
        if (StatusX == SummaryPage)
            DrawSummary(g);
        else
            DrawRanking(host, g);
    }

    private static void DrawSummary(Graphics g)
    {
        ScrollList.AddIdleBar(g);
        Column.DrawHeadings(g, Column.From(24, LT("試験の結果")), Column.UpTo(210, LT("前回比")));
        Card.DrawFooter(g, LT("← →で詳細　決定で閉じる"), Blue);
        for (int subject = 0; subject < Marks.Subjects; subject++)
        {
            int y = 99 + 18 * subject, latest = SchoolKamokuTest[subject][0];
            Card.DrawFact(g, LT(KamokuName[subject]), Marks.Points(latest), 24, 112, y);
            // Scales 0 to 100 points to the 51 pixels of the gauge: 100 * 52 / 101 is 51 and 50
            // gives 25.
            Gauge.DrawScore(g, 117, y + 3, 51, latest * 52 / 101);
            DrawChange(g, latest, SchoolKamokuTest[subject][1], y);
        }
    }

    /// <summary>
    /// The missing-test arm must come first, or an average of 0 would be shown as a real rise or
    /// fall. From 58 to 62 gives +4; a fall carries its own minus, and no change is written as a
    /// dark 0.
    /// </summary>
    private static void DrawChange(Graphics g, int latest, int before, int y)
    {
        (string text, int colour) = (latest - before) switch
        {
            _ when latest < 1 || before < 1 => (LT("--点"), Dark),
            > 0 and var rise => ("+" + LT("<0>点", rise), BrightBlue),
            var change => (LT("<0>点", change), change < 0 ? Red : Dark),
        };
        g.Right(text, 210, y, colour);
    }

    private static void DrawRanking(SubForm host, Graphics g)
    {
        // The sort is stable, so students with equal scores keep their order from the fill and do
        // not swap places between draws.
        int[] students = [.. List.Take(ListMax).OrderByDescending(ScoreOf)];
        // Writing the order back keeps List in step with the rows on screen.
        students.CopyTo(List, 0);
        ScrollList.AddScrollBar(host, g);
        Card.DrawHeading(g, StatusX == TotalsPage
            ? LT("総合成績 500点満点")
            : LT("<0> 100点満点", LT(KamokuName[StatusX - FirstSubjectPage])));
        // Divides by at least 1, so an empty list gives 0 and no exception.
        string average = Marks.Points(students.Sum(ScoreOf) / Math.Max(ListMax, 1));
        g.Right(LT("生徒平均"), 206 - Math.Max(g.StringWidth(average), 30), Card.FooterY, Blue);
        g.Right(average, 212, Card.FooterY, Dark);

        for (int row = 0; row < ScrollList.Shown(); row++)
        {
            // Equal scores share the best of their places.
            int student = students[FormY + row];
            // One more than the number of better scores: 90, 80, 80 and 70 take places 1, 2, 2 and
            // 4.
            int rank = 1 + students.Count(other => ScoreOf(other) > ScoreOf(student));
            DrawRanked(g, student, rank, 94 + ScrollList.Pitch * row);
        }
    }

    /// <summary>What the open page ranks by. A test that was missed counts -1, which puts the student last.</summary>
    private static int ScoreOf(int student)
    {
        // Scores belong to the resident, so the student's number is mapped first. The total is
        // summed as int, since five marks can exceed what an sbyte holds.
        sbyte[] scores = ZyuminTestTen[HumanZyumin[student]];
        return StatusX == TotalsPage ? scores.Sum(score => score) : scores[StatusX - FirstSubjectPage];
    }

    private static void DrawRanked(Graphics g, int student, int rank, int y)
    {
        int resident = HumanZyumin[student], score = ScoreOf(student);
        g.Right(LT("<0>位", rank), 52, y, Blue, 29);
        // The earlier places are stored with the total at 0 and the subjects from 1 on, hence the
        // offset by TotalsPage and not by FirstSubjectPage.
        DrawMovement(g, ZyuminZenkaiZyuni[resident][StatusX - TotalsPage], rank, y + 2);
        Portrait.DrawHead(g, student, 69, y - 5);
        g.Left(ZyuminName[resident], 88, y, Dark, 66);
        Icons.SchoolYear(g, student, 156, y + 1);
        g.Right(score < 0 ? LT("--点") : LT("<0>点", score), 212, y, Dark, 36);
    }

    private static void DrawMovement(Graphics g, int before, int rank, int y)
    {
        // An earlier place of 0 means there is none, and gets a picture of its own. Otherwise a
        // smaller number is the better place: from 5 to 3 picks the picture at 59, from 3 to 5 the
        // one at 69.
        if (before == 0)
            g.DrawImage(imgMain, 55, y - 1, 73, 167, 11, 12);
        else
            g.DrawImage(imgMain, 55, y, rank < before ? 59 : rank > before ? 69 : 79, 213, 10, 10);
    }
}
