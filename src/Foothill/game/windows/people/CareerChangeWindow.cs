using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <summary>Career advice for the student <c>HumanIndex</c>: a <see cref="ScrollList"/> of the careers found, each with the
/// student's chance. <c>ModeFormBack</c> is the window behind.</summary>
internal sealed class CareerChangeWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override bool ActsAtOnce => true;

    /// <summary>Opens on the student's goal; the open window comes back afterwards. Where the career is settled, the
    /// deputy head says so instead and the answer is false.</summary>
    public static bool Open(int student)
    {
        HumanIndex = student;
        if (CareerList.IsSettled(student))
        {
            AddKaiwa(Speech.Text("<0>の進路は既に<1>に確定しています。", People.NameOf(student), DreamName[HumanDream[student]]), ModeForm);
            return false;
        }

        ModeFormBack = ModeForm;
        SaveForm(ModeForm);
        CareerList.Fill();
        int place = Math.Max(Array.IndexOf(List, HumanDream[student], 0, ListMax), 0);
        StatusY = Math.Min(place, ScrollList.Rows - 1);
        FormY = place - StatusY;
        ModeForm = WindowId.CareerChange;
        return true;
    }

    public override void Update(SubForm host)
    {
        ScrollList.Update();
        if (Cursor.Back())
            GoBack();
        else if (ScrollList.IsOnEntry && Cursor.Select())
            Propose(HumanIndex, DreamIndex = ScrollList.Entry);
    }

    public override void Draw(SubForm host, Graphics g)
    {
        int student = HumanIndex;
        string name = ZyuminName[HumanZyumin[student]];
        Card.DrawFrame(g, CareerList.HasGoal(student)
            ? Speech.Text("<0> <1>から変更", name, DreamName[HumanDream[student]])
            : LT("<0> 初の進路変更", name));
        Card.DrawPanel(g);
        ScrollList.AddScrollBar(host, g);
        ScrollList.DrawCursor(g);
        Column.DrawHeadings(g, CareerList.NameColumn, CareerList.IncomeColumn, Column.UpTo(212, LT("予想合格率")));

        ScrollList.AddRows(host, g, TouchOption.FLAG_MARKER | ScrollList.PriorityOfRows);
        for (int row = 0; row < ScrollList.Shown(); row++)
            DrawRow(g, student, List[FormY + row], 94 + ScrollList.Pitch * row);

        if (!ScrollList.IsOnEntry)
            return;
        Card.DrawFact(g, LT("学内志望"), LT("<0>人", CareerList.StudentsAiming(ScrollList.Entry)), 28, 120, Card.FooterY);
        Card.DrawFact(g, LT("卒業生"), LT("<0>人", DreamOB[ScrollList.Entry]), 132, 212, Card.FooterY);
    }

    private static void DrawRow(Graphics g, int student, int career, int y)
    {
        int chance = CareerList.ChanceOf(student, career);
        CareerList.DrawNameAndIncome(g, career, y, career == HumanDream[student] ? BrightBlue : Dark);
        Gauge.DrawPercent(g, 157, y + 4, 27, chance);
        Gauge.DrawChance(g, 211, y + 1, chance, CareerSearch.FairChance);
    }

    private static void Propose(int student, int career)
    {
        if (!CareerSearch.TakesAdvice(student, career))
        {
            Speaker.Student(student, LT("<0>は予想合格率が低すぎるので目指す自信がありません…|他の進路にしましょう。", DreamName[career]),
                WindowId.CareerChange);
            return;
        }

        bool isNew = career != HumanDream[student];
        HumanDream[student] = (sbyte)career;
        GoBack();
        Speaker.Student(student,
            isNew ? Agreement(career) : LT("了解しました。引き続き<0>を目指して頑張って参ります。/応援よろしくね。", DreamName[career]), ModeForm);
    }

    private static string Agreement(int career)
    {
        string name = DreamName[career];
        if (DreamPoint[career] == CareerId.OddJobs)
            return LT("えっ、<0>を目指すんですか…/わかりました。絶対合格に決まってますが、機会があったら新しい進路の発掘をして見せます。", name);

        return LT("なるほど、<0>という進路も面白そうですね。", name)
            + (DreamOB[career] != 0 ? "/" : LT("/わが校で初の合格者になれるよう、"))
            + LT("今後は<0>を目指して頑張って行きます。/応援よろしく。", name);
    }

    private static void GoBack()
    {
        ModeForm = ModeFormBack;
        LoadForm(ModeForm);
        if (ModeForm == WindowId.List)
            ListWindow.ListStudents();
    }
}
