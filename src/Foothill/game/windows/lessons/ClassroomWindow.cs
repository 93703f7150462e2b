using surface;
using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <summary>One class, seat by seat: <c>TClassList[StatusX]</c>, which <c>BillIndex</c> follows. <c>StatusY</c> is a seat or the
/// button of the special lesson; <c>FormX</c> says whether marks or traits show.</summary>
internal sealed class ClassroomWindow : GameWindow
{
    private const int Seats = 4, LessonButton = Seats;
    private const int MarksView = 0, Views = 2;
    private const int FirstRow = 123, TotalBarWidth = 33;

    public override void Update(SubForm host)
    {
        Cursor.WrapAcross(ref StatusX, TClassListMax);
        BillIndex = TClassList[StatusX];
        Cursor.Wrap(ref StatusY, Seats + 1);
        if (Keys.CheckKeyPulse(Canvas.KEY_SOFT1))
            FormX = (FormX + 1) % Views;
        if (!Cursor.Select())
            return;

        if (StatusY == LessonButton)
            OfferLessons();
        else
            ShowStudent(BillHuman[BillIndex][StatusY]);
    }

    public override void Draw(SubForm host, Graphics g)
    {
        BillIndex = TClassList[StatusX];
        string className = JClass(BillClass[BillIndex]);
        Card.DrawFrame(g, LT("<0>の生徒", className));
        if (TClassListMax > 1)
            PageArrows.Add(g, left: 31, right: 202);
        DrawBox(g, 17, 72, 219, 94);
        DrawBox(g, 17, 113, 219, 193);
        ScrollList.AddIdleBar(g, height: 78, top: 114);
        Card.DrawFact(g, LT("<0>の平均学力", className), LT("<0>点", Marks.ClassAverage(BillIndex)), 34, 200, 77);

        DrawCursor(host, g);
        DrawColumnHeadings(g);
        for (int seat = 0; seat < BillInMax[BillIndex]; seat++)
            DrawSeat(g, BillHuman[BillIndex][seat], FirstRow + 1 + ScrollList.Pitch * seat);
        g.Centre(LT("特別授業を行う"), 120, Card.FooterY, Dark, 92);
    }

    private static void ShowStudent(int student)
    {
        if (student < 0)
        {
            AddKaiwa(LT("現在この席は空いていますが、学園への入学希望者が増えると転校生がやって来るかもしれません。"), WindowId.Classroom);
            return;
        }

        Roster.OfRoom(BillIndex);
        PersonWindow.Open(student);
    }

    private static void OfferLessons()
    {
        if (WhyNoLesson() is { } reason)
        {
            AddKaiwa(LT(reason), WindowId.Classroom);
            return;
        }

        ScrollList.Fill(ZyugyoMax, SpecialLesson.IsOffered);
        SaveForm(WindowId.Classroom);
        FormX = FormY = StatusX = StatusY = 0;
        ModeForm = WindowId.SpecialLesson;
    }

    private static string? WhyNoLesson()
    {
        if (Standing.Teachers == 0)
            return "なんと教員がいません!!|急いで雇い入れましょう。";
        if (!Today.IsTerm)
            return "本日は学校がお休みです。";
        if (GakuenMode >= DayPeriod.Closed)
            return "みんな下校してしまいました。";

        bool hasStudents = false;
        foreach (int student in Roster.Seats(BillIndex))
        {
            if (student >= 0 && People.IsOnCampus(student))
                return null;
            hasStudents |= student >= 0;
        }

        return hasStudents ? "現在参加できる生徒はいません。" : "この教室に所属している生徒はいません。";
    }

    private static void DrawCursor(SubForm host, Graphics g)
    {
        ScrollList.Sync(host);
        for (int seat = 0; seat < Seats; seat++)
        {
            GameView.AddTouch(g, GameView.ID_DLGSEL, 25, FirstRow + ScrollList.Pitch * seat, 188, 14,
                GameView.VALUE_SELECT | seat, TouchOption.Create().Margin(20, 20, 1, 1));
        }

        Cursor.AddButton(g, 70, 197, 100, LessonButton);

        (int x, int y, int width) = StatusY == LessonButton ? (70, 197, 100) : (25, FirstRow + ScrollList.Pitch * StatusY, 188);
        Cursor.DrawBar(g, x, y, width);
        Cursor.DrawHand(g, x + width - 2, y + 3);
    }

    private static void DrawColumnHeadings(Graphics g)
    {
        if (BillGoBack[BillIndex] < 0)
        {
            Card.DrawLine(g, LT("正門と道がつながっていません"), 98, Red);
            return;
        }

        if (FormX == MarksView)
        {
            for (int subject = 0; subject < Marks.Subjects; subject++)
                Icons.Subject(g, subject, 45 + 27 * subject, 99);
        }
        else
        {
            for (int trait = 0; trait < SeikakuName.Length; trait++)
                Icons.Trait(g, trait, 111 + 16 * trait, 96);
        }

        g.Centre(LT("成績"), 198, 98, Blue);
        g.FillRect(180, FirstRow, 1, 62);
    }

    private static void DrawSeat(Graphics g, int student, int y)
    {
        if (student < 0)
        {
            g.Left(LT("空き"), 43, y, Vacant);
            return;
        }

        int resident = HumanZyumin[student];
        Portrait.DrawHead(g, student, 24, y - 5, withAura: true);
        if (FormX == MarksView)
        {
            for (int subject = 0; subject < Marks.Subjects; subject++)
                Marks.Draw(g, CallKamokuNow(resident, subject), 64 + 27 * subject, y + 2);
        }
        else
        {
            g.Left(ZyuminName[resident], 43, y, HumanStatus[student] < 0 ? Red : Dark, 69);
            for (int trait = 0; trait < SeikakuName.Length; trait++)
            {
                DrawYen(g, 115 + 16 * trait, y + 2, People.LevelOf(student, trait), YenMarks.None, YenAlign.Left,
                    YenColour.SecondHighlight);
            }
        }

        int total = Marks.Total(resident), width = total * TotalBarWidth / Marks.BestTotal;
        if (total > 0)
            Gauge.DrawScore(g, 180, y + 2, width, width);
    }
}
