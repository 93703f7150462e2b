/*
 * Moves a teacher's spare points between SenseiUpMax and the per-subject SenseiUpPoint, so that
 * the sum of both stays the same until the player decides. Update applies the sideways step to the
 * chosen subject through Shift, then moves the cursor. Selecting a subject only jumps to the
 * button; selecting the button opens the caption window while points remain and otherwise calls
 * CallEndPointUp. Draw shows each subject with its points already added.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Shares the <c>SenseiUpMax</c> points of a level-up among the subjects of the teacher <c>HumanIndex</c>.
/// <c>StatusY</c> is a subject, or the button below them; deciding is the only way out.</summary>
internal sealed class TeacherPointsWindow : GameWindow
{
    private const int DecideRow = Marks.Subjects;
    private const int PointsAStep = 2;
    private const int RowPitch = 21;

    public override bool HandlesBack => true;

    public static void Open() => (StatusX, StatusY, ModeForm) = (0, 0, WindowId.TeacherPoints);

    public override void Update(SubForm host)
    {
        if (StatusY != DecideRow)
            Shift(StatusY, Cursor.StepAcross);
        // The row count is one more than the subjects, because the button takes the row after the
        // last of them.
        Cursor.Wrap(ref StatusY, DecideRow + 1);
        if (!Cursor.Select())
            return;

        if (StatusY != DecideRow)
            StatusY = DecideRow;
        else if (SenseiUpMax != 0)
            CaptionWindow.Open(CaptionId.LeavePoints, WindowId.TeacherPoints);
        else
            CallEndPointUp();
    }

    public override void Draw(SubForm host, Graphics g)
    {
        (host.scrollValue_, host.select_) = (0, StatusY);
        Card.DrawFrame(g, LT("ﾎﾟｲﾝﾄの割り振り"));
        Card.DrawStillPanel(g);
        Card.DrawHeading(g, LT("どの科目を強化しますか"));
        Portrait.DrawAtHome(g, HumanIndex, 70);
        g.Centre(LT("残りﾎﾟｲﾝﾄ"), 70, 159, WindowColours.Blue, 84);
        DrawYen(g, 82, 176, SenseiUpMax, YenMarks.None, YenAlign.Right, YenColour.Highlight);

        if (StatusY == DecideRow)
        {
            Cursor.DrawBar(g, 94, 197, 52);
            Cursor.DrawHand(g, 143, 201);
        }

        Cursor.AddButton(g, 94, 199, 52, DecideRow);
        g.Centre(LT("決定"), 120, 198, WindowColours.Dark, 50);
        for (int subject = 0; subject < Marks.Subjects; subject++)
            DrawSubject(g, subject, 92 + RowPitch * subject);
    }

    /// <summary>
    /// Adds the points given in this window to the current mark, so both the display and the limit
    /// in Shift count them.
    /// </summary>
    private static int Score(int subject) => CallKamokuNow(ZyuminIndex, subject) + SenseiUpPoint[subject];

    /// <summary>Gives a subject points, or takes back some that it was given.</summary>
    private static void Shift(int subject, int direction)
    {
        // Giving stops at the points left and at BestScore; taking back stops at what this subject
        // was given here. With 5 left and a score 1 below the best, available is 1 and the step
        // shrinks from 2 to 1. A direction of 0 moves nothing.
        int available = direction > 0 ? Math.Min(SenseiUpMax, People.BestScore - Score(subject)) : SenseiUpPoint[subject];
        int points = direction * Math.Min(available, PointsAStep);
        SenseiUpPoint[subject] += points;
        SenseiUpMax -= points;
    }

    private static void DrawSubject(Graphics g, int subject, int y)
    {
        if (subject == StatusY)
            Cursor.DrawBar(g, 167, y - 2, 30);
        Cursor.AddButton(g, 167, y - 2, 30, subject);
        PageArrows.AddSteppers(g, y, 160, 200, subject);
        Icons.Subject(g, subject, 126, y - 1);
        DrawYen(g, 190, y, Score(subject), YenMarks.None, YenAlign.Right,
            SenseiUpPoint[subject] > 0 ? YenColour.BySign : YenColour.Highlight);
    }
}
