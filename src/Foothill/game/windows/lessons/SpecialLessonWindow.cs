using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Offers the special lessons of <c>List</c>, as a <see cref="PagedList"/>, to the classroom <c>BillIndex</c>. A lesson
/// is paid with research points, and its scene comes back here.</summary>
internal sealed class SpecialLessonWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override bool ActsAtOnce => true;

    /// <summary>Comes back from a lesson, with the cursor on it.</summary>
    public static void Reopen()
    {
        ZyugyoIndex = GyouziIndex = -1;
        ModeForm = WindowId.SpecialLesson;
        LoadForm(WindowId.SpecialLesson);
    }

    public override void Update(SubForm host)
    {
        PagedList.Update();
        if (Cursor.Back())
        {
            ModeForm = WindowId.Classroom;
            LoadForm(WindowId.Classroom);
        }
        else if (Cursor.Select() && PagedList.IsOnEntry)
        {
            Hold(PagedList.Entry);
        }
    }

    public override void Draw(SubForm host, Graphics g)
    {
        PagedList.DrawFrame(host, g, LT("<0>に特別授業", BillName_(BillIndex)));
        Column.DrawHeadings(g, Column.From(28, LT("授業内容")), Column.UpTo(208, LT("消費ﾎﾟｲﾝﾄ")));
        for (int row = 0; row < PagedList.Shown; row++)
            DrawRow(g, PagedList.EntryOf(row), PagedList.TextY(row));

        DrawHuman(g, 24, 182, 0, SeifukuKigae[0][0], Pose.StandEast);
        DrawHuman(g, 200, 182, 35, SeifukuKigae[1][0], Pose.StandSouth);
        if (PagedList.IsOnEntry)
            DrawSubjects(g, PagedList.Entry);
    }

    private static void Hold(int lesson)
    {
        if (!SpecialLesson.IsAffordable(lesson))
        {
            AddKaiwa(LT("<0>ﾎﾟｲﾝﾄが足りません…", KenkyuString[ZyugyoKenkyuIndex[lesson]]), WindowId.SpecialLesson);
            return;
        }

        SaveForm(WindowId.SpecialLesson);
        ZyugyoZenkaiKamoku = Marks.ClassAverage(BillIndex);
        SpecialLesson.Pay(lesson);
        StartScene(SceneStart.Lesson, lesson);
    }

    private static void DrawRow(Graphics g, int lesson, int y)
    {
        int kind = ZyugyoKenkyuIndex[lesson];
        g.Left(ZyugyoName[lesson], 28, y, WindowColours.Dark, 110);
        Icons.Research(g, kind, 140, y - 3);
        g.Left(LT(KenkyuString[kind]), 162, y, WindowColours.Dark, 28);
        DrawYen(g, 208, y + 2, ZyugyoKenkyuPoint[lesson], YenMarks.None, YenAlign.Right,
            SpecialLesson.IsAffordable(lesson) ? YenColour.BySign : YenColour.Negative);
    }

    /// <summary>An arrow rises under each subject that the lesson teaches.</summary>
    private static void DrawSubjects(Graphics g, int lesson)
    {
        for (int subject = 0; subject < KamokuName.Length; subject++)
        {
            Icons.Subject(g, subject, 50 + 29 * subject, 182);
            if (ZyugyoKamokuUp[lesson][subject] > 0)
                g.DrawImage(imgMain, 54 + 29 * subject, 191, 0, 125, 15, 21);
        }
    }
}
