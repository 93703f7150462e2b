using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <content>The students, by their records or by their career goals, and the teachers.</content>
internal sealed partial class ListWindow
{
    private const int RecordsPage = 0, StudentPages = 2;

    /// <summary>Total marks from here on stand out.</summary>
    private const int GoodTotal = 300;

    private const int ClassEnd = 104;

    private static void DrawRecordCaptions(Graphics g)
    {
        Column.DrawHeadings(g, Column.UpTo(143, LT("学年")), Column.UpTo(181, LT("学力")), Column.UpTo(212, LT("友達")));
        g.Right(LT("全校生徒"), 184, Card.FooterY, Blue, 64);
        g.Right(LT("<0>人", Standing.Students), 212, Card.FooterY, Dark);
        DrawClassUnderCursor(g);
    }

    private static void DrawRecord(Graphics g, int student, int y)
    {
        int total = Marks.Total(HumanZyumin[student]);
        int colour = HumanStatus[student] < 0 ? Red : Dark;
        Portrait.DrawHead(g, student, 27, y - 5, withAura: true);
        g.Left(ZyuminName[HumanZyumin[student]], 48, y, colour, 74);
        Icons.SchoolYear(g, student, 124, y + 1);
        DrawYen(g, 178, y + 2, total, YenMarks.None, YenAlign.Right, total < GoodTotal ? YenColour.Highlight : YenColour.BySign);
        g.Right(LT("<0>人", HumanFriendMax[student]), 212, y, colour);
    }

    private static void DrawGoalCaptions(Graphics g)
    {
        Column.DrawHeadings(g, Column.From(48, LT("希望進路")), Column.From(114, LT("予想合格率")), Column.UpTo(212, LT("卒業")));
        g.Right(LT("直接進路指導します"), 214, Card.FooterY, Blue, 108);
        DrawClassUnderCursor(g);
    }

    private static void DrawGoal(Graphics g, int student, int y)
    {
        int career = HumanDream[student];
        Portrait.DrawHead(g, student, 27, y - 5, withAura: true);
        g.Left(DreamName[career], 48, y, Dark, 64);
        if (CareerList.IsSettled(student))
        {
            g.Centre(LT("確定済"), 144, y, BrightBlue, 62);
            return;
        }

        g.Right(LT("<0>人", DreamOB[career]), 212, y, Dark);
        if (!CareerList.HasGoal(student))
        {
            g.Right("--", 156, y, Dark);
            return;
        }

        int chance = CareerList.ChanceOf(student, career);
        Gauge.DrawPercent(g, 114, y + 4, 33, chance);
        Gauge.DrawChance(g, 174, y + 1, chance, CareerSearch.FairChance);
    }

    private static void DrawClassUnderCursor(Graphics g)
    {
        if (!ScrollList.IsOnEntry)
            return;

        int student = ScrollList.Entry;
        bool isSeated = People.HasClass(student) && HumanHome[student] >= 0 && HumanStatus[student] >= 0;
        int left = 34 + g.StringWidth(LT("所属"));
        g.Left(LT("所属"), 28, Card.FooterY, Dark);
        g.Left(JClass(HumanClass[student]), left, Card.FooterY, isSeated ? Dark : Red, ClassEnd - left);
    }

    private static void DrawTeacherCaptions(Graphics g)
    {
        Column.DrawHeadings(g, Column.From(48, LT("名前")), Column.UpTo(200, LT("給料")));
        if (ScrollList.IsOnEntry)
            Card.DrawFooter(g, LT("決定キーで詳細が見れます"), Blue);
    }

    private static void DrawTeacher(Graphics g, int teacher, int y)
    {
        int resident = HumanZyumin[teacher];
        Portrait.DrawHead(g, teacher, 27, y - 3, height: 16);
        g.Left(ZyuminName[resident], 47, y, Dark, 71);
        Icons.Level(g, 120, y + 2);
        DrawYen(g, 134, y + 2, ZyuminSeikakuLevel[resident][0], YenMarks.None, YenAlign.Left);
        g.Right(YEN(ZyuminKyuyo[resident]), 212, y, Dark, 68);
    }
}
