using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The school's courses with their levels and tuition, as a <see cref="ScrollList"/>. Choosing one leads to the choice
/// of the student who challenges its next task.</summary>
internal sealed class SubjectsWindow : GameWindow
{
    private const int Rows = 5;

    private const string AboutChallengers = "次の画面では実際に挑戦をする生徒を選びます。/生徒の能力や成績によって成功率は大きく変わります。/"
        + "また挑戦費用もかかるので資金面には十分にご注意ください。";

    public override bool HandlesBack => true;

    public override void Update(SubForm host)
    {
        ScrollList.Update(Rows);
        if (Cursor.Back())
            ModeForm = WindowId.None;
        else if (Cursor.Select() && ScrollList.IsOnEntry)
            Challenge(ScrollList.Entry);
    }

    public override void Draw(SubForm host, Graphics g)
    {
        Card.DrawFrame(g, LT("設置されている学科"));
        DrawBox(g, 17, 85, 219, 179);
        Column.DrawHeadings(g, Column.From(28, LT("学科")), Column.From(StarsX, LT("現在のﾚﾍﾞﾙ")), Column.UpTo(206, LT("授業料")));
        ScrollList.AddScrollBar(host, g, Rows, 91);
        ScrollList.DrawCursor(g);
        ScrollList.AddRows(host, g, TouchOption.FLAG_MARKER, Rows);
        for (int row = 0; row < ScrollList.Shown(Rows); row++)
            DrawRow(g, List[FormY + row], 94 + ScrollList.Pitch * row);
        Cursor.DrawHand(g, 211, 96 + ScrollList.Pitch * StatusY);

        Card.DrawFact(g, LT("1人あたりの月額合計"), YEN(SchoolGessya()), 28, 212, 182);
        if (ScrollList.IsOnEntry)
            DrawNextTask(g, ScrollList.Entry);
    }

    /// <summary>Other languages need more room for the name.</summary>
    private static int StarsX => Jp ? 88 : 98;

    private static void Challenge(int course)
    {
        KadaiIndex = course;
        if (Objection(course) is { } objection)
        {
            AddKaiwa(objection, WindowId.Subjects);
        }
        else if (SchoolHumanMax[PersonKind.Student] == 0)
        {
            AddKaiwa("生徒が一人もいません…|このままではわが校の先行きは大変暗いです。/急いで教室を建て魅力的な学校にしましょう!!", WindowId.None);
        }
        else
        {
            SaveForm(WindowId.Subjects);
            PersonWindow.OpenChallengerChoice();
            if (Once.Take(ref HelpTalk[HelpTalkId.TaskChallenger]))
                AddKaiwa(AboutChallengers, WindowId.Person);
        }
    }

    private static string? Objection(int course)
    {
        if (EventMonthCall[MonthFlag.TasksPassed] >= TaskState.MostPassedAMonth)
            return "既に今月は2回課題の挑戦に成功しています。/あまり急激な教育ﾚﾍﾞﾙの成長は生徒がついてこれない場合があるので、来月挑戦しましょう!!";
        if (KadaiLevelNow[course] >= TaskState.TopLevel)
            return LT("<0>の課題は既に極めています!!", KadaiName[course][0]);
        return SchoolHumanMax[PersonKind.Teacher] == 0 ? "なんと教員がおらず挑戦できません!!|急いで雇い入れましょう。" : null;
    }

    private static void DrawRow(Graphics g, int course, int y)
    {
        g.Left(KadaiName[course][0], 28, y, WindowColours.Dark, StarsX - 30);
        Icons.Stars(g, KadaiLevelNow[course], KadaiLevelMax[course], StarsX, y + 1);
        g.Right(YEN(TaskFee.Tuition(course)), 212, y, WindowColours.Dark);
    }

    private static void DrawNextTask(Graphics g, int course)
    {
        if (KadaiLevelNow[course] >= TaskState.TopLevel)
        {
            g.Left(LT("最高ﾚﾍﾞﾙに達しています"), 28, 198, WindowColours.Blue);
            return;
        }

        g.Left(LT("次の課題"), 28, 198, WindowColours.Blue, 58);
        g.Left(LT("『<0>』", KadaiName[course][KadaiLevelNow[course]]), 90, 198, WindowColours.Dark, 126);
    }
}
