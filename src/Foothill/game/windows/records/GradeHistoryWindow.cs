/*
 * Charts the averages and ranks of the kept national exams and pays the exam rewards on closing.
 * SchoolSeiseki and SchoolRank share one index, where 0 is the latest exam and higher numbers are
 * older. Update moves StatusX through that index, and a touch on a bar carries the same index.
 * Draw lays down the axes first, then the bars, then the rank line over them, and last the marker
 * and the numbers of the chosen exam. BarX and RankPoint keep these layers aligned.
 */
using surface;
using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <summary>The school's last national exams as a chart: bars for the average, a line for the rank, the latest at the right.
/// <c>StatusX</c> is the exam written out, counted back from the latest. Closing it brings the
/// <see cref="ExamRewards"/>.</summary>
internal sealed class GradeHistoryWindow : GameWindow
{
    private const int ChartTop = 100, ChartHeight = 80, ChartBottom = ChartTop + ChartHeight;
    private const int LatestBarX = 183, BarPitch = 10, BarWidth = 7;

    private static readonly int Green = Graphics.GetColorOfRGB(0, 128, 0);

    public override bool HandlesBack => true;

    public override bool ActsAtOnce => true;

    private static int ExamsKept => SchoolSeiseki.Length;

    public override void Update(SubForm host)
    {
        // The step is subtracted because lower indexes stand further right. Adding ExamsKept keeps
        // the remainder from going negative: with 5 exams, a step of 1 from 0 gives (0 - 1 + 5) %
        // 5 = 4, the oldest.
        StatusX = (StatusX - Cursor.StepAcross + ExamsKept) % ExamsKept;
        if (Cursor.Back() || Cursor.SelectOrHurry())
            ExamRewards.Pay();
    }

    public override void Draw(SubForm host, Graphics g)
    {
        Card.DrawFrame(g, LT("過去 5年の成績推移"), PageArrows.TitleRoom(40, 200));
        PageArrows.Add(g, left: 40, right: 200);
        Card.DrawStillPanel(g);
        g.Centre(LT("平均点と全国順位"), 120, Card.HeadingY, Blue, 148);
        // The clip shows only a band 19 pixels high, so the two figures are cut off below it. It
        // must be cleared before the chart is drawn.
        g.SetClip(0, 66, 240, 19);
        DrawHuman(g, 26, 66, 0, SeifukuKigae[0][0], Pose.StandEast);
        DrawHuman(g, 198, 66, 35, SeifukuKigae[1][0], Pose.StandSouth);
        g.ClearClip();

        DrawAxes(g);
        DrawBars(g);
        DrawRanks(g);
        // The marker under the chosen bar bobs through three heights, 183 to 185, changing every
        // fourth count of KeyAnimeT.
        g.DrawImage(imgMain, BarX(StatusX) - 1, 183 + KeyAnimeT / 4 % 3, 82, 4, 8, 4);
        DrawChosenExam(g, StatusX);
    }

    /// <summary>
    /// The latest exam is at 183 and each older one 10 pixels further left, so exam 4 is at 143.
    /// </summary>
    private static int BarX(int exam) => LatestBarX - BarPitch * exam;

    /// <summary>
    /// Centres the point on its bar and measures down from the top, so a better rank is higher.
    /// Multiplying before dividing keeps the fraction: half of LastRank gives 100 + 40 = 140.
    /// </summary>
    private static (int X, int Y) RankPoint(int exam) =>
        (BarX(exam) + BarWidth / 2, ChartTop + SchoolRank[exam] * ChartHeight / Exams.LastRank);

    private static void DrawAxes(Graphics g)
    {
        string[] marks = ["500", "250", LT("0点")], ranks = [LT("1位"), "100", "200"];
        for (int i = 0; i < marks.Length; i++)
        {
            // The labelled lines fall at 100, 140 and 180. The paler ones, drawn from the second
            // pass on, lie halfway between at 120 and 160.
            int y = ChartTop + i * ChartHeight / 2;
            g.Left(marks[i], 23, y - 6, Green, 23);
            g.Right(ranks[i], 216, y - 6, Dark, 23);
            g.Fill((159, 189, 255), 48, y, 142, 1);
            if (i > 0)
                g.Fill((220, 235, 255), 48, y - ChartHeight / 4, 142, 1);
        }
    }

    private static void DrawBars(Graphics g)
    {
        for (int exam = 0; exam < ExamsKept; exam++)
        {
            // Half of BestTotal gives a bar 40 high, starting at 140 and standing on ChartBottom.
            int height = SchoolSeiseki[exam] * ChartHeight / Marks.BestTotal;
            g.DrawImage(imgFire, BarX(exam), ChartBottom - height, 40, 0, BarWidth, height);
            GameView.AddTouch(g, GameView.ID_NO, BarX(exam), ChartTop, BarWidth, ChartHeight, GameView.VALUE_STATUSX | exam,
                TouchOption.Create().Margin(2, 2, 15, 35));
        }
    }

    private static void DrawRanks(Graphics g)
    {
        g.SetColor(30, 64, 255);
        // Each segment joins an exam to the next newer one, exam - 1, so the loop starts at 1.
        for (int exam = 1; exam < ExamsKept; exam++)
        {
            if (SchoolRank[exam] != 0)
                g.DrawLine(RankPoint(exam - 1).X, RankPoint(exam - 1).Y, RankPoint(exam).X, RankPoint(exam).Y, 2);
        }

        // The points get a pass of their own, after all segments, so that no line covers their
        // white centres. A rank of 0 means there is none to show.
        for (int exam = 0; exam < ExamsKept; exam++)
        {
            if (SchoolRank[exam] == 0)
                continue;
            (int x, int y) = RankPoint(exam);
            g.Fill((30, 30, 255), x - 1, y - 1, 3, 3);
            g.Fill((255, 255, 255), x, y, 1, 1);
        }
    }

    /// <summary>The legend, which also gives the exam's numbers.</summary>
    private static void DrawChosenExam(Graphics g, int exam)
    {
        int average = SchoolSeiseki[exam], rank = SchoolRank[exam];
        // Other languages need more words for the exam; their "#1" says by itself that it is the place.
        int more = Jp ? 0 : 46;
        // The dark square is one pixel larger on each side than the bar sample drawn over it,
        // which leaves a border.
        g.Fill((30, 30, 30), 25, 200, 9, 9);
        g.DrawImage(imgFire, 26, 201, 40, 0, BarWidth, 7);
        g.Left(exam switch { 0 => LT("今回"), 1 => LT("前回"), _ => LT("<0>回前", exam) }, 37, Card.FooterY, Blue, 38 + more);
        // An average of 0 is shown as dashes, as is a rank of 0 below.
        g.Right(average == 0 ? LT("---点") : LT("<0>点", average), 112 + more, Card.FooterY, Green, 36);

        g.SetColor(BrightBlue);
        g.FillRect(118 + more, 204, 3, 3);
        g.FillRect(126 + more, 204, 3, 3);
        g.FillRect(119 + more, 205, 7, 1);
        if (Jp)
            g.Left(LT("全国順位"), 132, Card.FooterY, BrightBlue);
        g.Right(rank == 0 ? LT("--位") : LT("<0>位", rank), 212, Card.FooterY, Dark);
    }
}
