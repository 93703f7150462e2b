/*
 * Lists the examinees with their desired career and result, then settles the outcome when the list
 * is closed. Open resets the cursor and scroll position but relies on List and ListMax being
 * filled beforehand. Update lets ScrollList handle movement and then checks for closing. Close
 * settles the odd jobs, pays for the careers and queues a talk built by ClosingWords from the pass
 * rate and the two sums.
 */
using System.Linq;
using surface;
using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <summary>Who of the third year has reached their career: a <see cref="ScrollList"/> of the examinees. Closing it sends those
/// who failed to odd jobs and brings the year's donation.</summary>
internal sealed class CareerExamWindow : GameWindow
{
    private const int CareerX = 117;

    public override bool HandlesBack => true;

    public override bool ActsAtOnce => true;

    /// <summary>The examinees are in <c>List</c> since the exam.</summary>
    public static void Open()
    {
        StatusX = StatusY = FormX = FormY = FormPageNow = 0;
        ModeForm = WindowId.CareerExam;
    }

    public override void Update(SubForm host)
    {
        ScrollList.Update();
        // Any of the three inputs closes the list, wherever the cursor stands: selecting a row
        // does not open it.
        if (Keys.CheckKeyPulse(Canvas.KEY_SOFT1) || Cursor.Back() || Cursor.SelectOrHurry())
            Close();
    }

    public override void Draw(SubForm host, Graphics g)
    {
        GameView.AddTouch(GameView.ID_KEYCLICK, Canvas.KEYID_SELECT, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
        Card.DrawFrame(g, LT("進学就職試験の結果"));
        Card.DrawPanel(g);
        ScrollList.AddScrollBar(host, g);
        ScrollList.DrawCursor(g);
        Column.DrawHeadings(g, Column.From(CareerX, LT("進路")), Column.UpTo(208, LT("結果")));

        ScrollList.AddRows(host, g, TouchOption.FLAG_MARKER);
        // Measures the whole list and not just the visible rows, so the value given to each row
        // stays the same while scrolling. DefaultIfEmpty makes it 0 for an empty list, where Max
        // alone would throw.
        int widestName = List.Take(ListMax).Select(NameOf).Select(g.StringWidth).DefaultIfEmpty().Max();
        for (int row = 0; row < ScrollList.Shown(); row++)
            DrawExaminee(g, List[FormY + row], 94 + ScrollList.Pitch * row, widestName);
        // The pass rate is left out when there were no examinees.
        if (ListMax > 0)
            g.Right(LT("合格率 <0>％", SchoolZenkaiGokakuPer), 212, Card.FooterY, Dark);
    }

    private static string NameOf(int student) => ZyuminName[HumanZyumin[student]];

    private static void DrawExaminee(Graphics g, int student, int y, int widestName)
    {
        // The head needs the student's own number, while the name is found through HumanZyumin,
        // which maps a student to a resident.
        Portrait.DrawHead(g, student, 27, y - 5);
        g.Left(NameOf(student), 46, y, Dark, 67, widestName);
        g.Left(DreamName[HumanDream[student]], CareerX, y, Dark, 64);
        // The two result pictures differ in width, 21 and 31, so their left edges differ to keep
        // both centred near x 198.
        if (HumanGokakuDream[student] == CareerOutcome.Passed)
            g.DrawImage(imgMain, 188, y + 1, 73, 179, 21, 11);
        else
            g.DrawImage(imgMain, 182, y + 1, 95, 179, 31, 11);
    }

    private static void Close()
    {
        // The payment comes before the talk because ClosingWords quotes the income and donation
        // that it returns.
        Exams.SettleForOddJobs();
        (int income, int donation) = ExamRewards.PayForCareers();
        KaiwaAdMob = 1;
        AddKaiwa(ClosingWords(income, donation), WindowId.None);
    }

    /// <summary>Both sums are in ten thousands. The leaflet announces the advert, and is left out with it.</summary>
    private static string ClosingWords(int income, int donation) =>
        Speech.Text("就職進学率は <0>%でした!!|合計年収は<1>に達し、|<2>%の<3>を寄付金として手に入れました!!",
            SchoolZenkaiGokakuPer, Speech.Sum(income), ExamRewards.DonationShare, Speech.Sum(donation))
        + LT(Verdict(SchoolZenkaiGokakuPer))
        + (SchoolZenkaiGokakuPer < 100
            ? LT("/なお試験に不合格だった生徒は卒業後はフリーターになります。/しかしやがて夢をかなえる日が来るかもしれませんので、陰ながら応援していましょう。")
            : "")
        + (AdvertWindow.IsOn ? LT("/あ、あと机を整理してたらこんなパンフレットが見つかりました…") : "");

    /// <summary>
    /// The arms are tried from the top, so each needs only its lower bound: 80 to 99 takes the
    /// second and 79 the third. Each text starts with a slash because it is appended to the opening
    /// sentence.
    /// </summary>
    private static string Verdict(int passRate) => passRate switch
    {
        >= 100 => "/見事全員が夢を実現できましたね!!/来年以降も高い就職進学率を実現できるよう頑張りましょう。",
        >= 80 => "/かなりの生徒が夢を実現したようですね!!/来年以降も高い就職進学率を実現できるよう頑張りましょう。",
        >= 50 => "/まあまあな結果でした。/来年以降は高くなるよう気を引き締めて運営をしていきましょう。",
        >= 20 => "/ちょっと微妙なところでした…/来年以降はもっと高くなるように頑張っていきましょう。",
        _ => "/悲惨な結果になってしまいました…/まあ…来年以降は頑張りましょう…",
    };
}
