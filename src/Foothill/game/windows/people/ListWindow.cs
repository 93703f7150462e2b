using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>A <see cref="ScrollList"/> of the students, the teachers, the types of facilities on the campus, or the facilities of
/// the type <c>KentikuIndex</c>. <c>FormPageNow</c> says which; <c>FormX</c> is the page of the students' list.</summary>
internal sealed partial class ListWindow : GameWindow
{
    private const int Students = 0, FacilityTypes = 3, FacilitiesOfType = 4, Teachers = 5;

    public override bool HandlesBack => true;

    /// <summary>In a school without students the deputy head worries instead.</summary>
    public static void OpenStudents()
    {
        ListStudents();
        if (ListMax > 0)
            Show(Students);
        else
            AddKaiwa(LT("生徒が一人もいません…|このままではわが校の先行きは大変暗いです。/急いで教室を建て魅力的な学校にしましょう!!"), WindowId.None);
    }

    public static void OpenTeachers()
    {
        ScrollList.Fill(HumanMax, People.IsTeacher);
        ModeFormBack = WindowId.None;
        Show(Teachers);
    }

    public static void OpenFacilities()
    {
        ListFacilityTypes();
        Show(FacilityTypes);
    }

    /// <summary>Makes the students the entries; windows that come back here after using <c>List</c> themselves call it.</summary>
    public static void ListStudents()
    {
        Roster.OfClasses();
        ListMax = SeitoListMax;
        Array.Copy(SeitoList, List, ListMax);
    }

    public override void Update(SubForm host)
    {
        if (FormPageNow == Students)
            Cursor.WrapAcross(ref FormX, StudentPages);
        ScrollList.Update();
        if (Cursor.Back())
            GoBack();
        else if (ScrollList.IsOnEntry && Cursor.Select())
            Choose(ScrollList.Entry);
    }

    public override void Draw(SubForm host, Graphics g)
    {
        string title = FormPageNow switch
        {
            Students      => LT("生徒一覧"),
            Teachers      => LT("教員一覧"),
            FacilityTypes => LT("校内の施設一覧"),
            _             => LT("<0>一覧", KentikuName[KentikuIndex]),
        };
        Card.DrawFrame(g, title, FormX, FormPageNow == Students ? StudentPages : 1);
        Card.DrawPanel(g);
        ScrollList.DrawCursor(g);
        ScrollList.AddRows(host, g, ScrollList.PriorityOfRows);

        (Action<Graphics> drawCaptions, Action<Graphics, int, int> drawRow) = Layout;
        drawCaptions(g);
        for (int row = 0; row < ScrollList.Shown(); row++)
            drawRow(g, List[FormY + row], 94 + ScrollList.Pitch * row);
        ScrollList.AddScrollBar(host, g);
    }

    /// <summary>What draws the headings and the foot, and what draws an entry at the height of its text.</summary>
    private static (Action<Graphics>, Action<Graphics, int, int>) Layout => FormPageNow switch
    {
        Students when FormX == RecordsPage => (DrawRecordCaptions, DrawRecord),
        Students => (DrawGoalCaptions, DrawGoal),
        Teachers => (DrawTeacherCaptions, DrawTeacher),
        FacilityTypes => (DrawTypeCaptions, DrawType),
        _ => (DrawFacilityCaptions, DrawFacility),
    };

    private static void Show(int list)
    {
        FormPageNow = list;
        FormX = FormY = StatusY = 0;
        ModeForm = WindowId.List;
    }

    private static void Choose(int entry)
    {
        switch (FormPageNow)
        {
            case Students when FormX == RecordsPage:
                PersonWindow.Open(entry);
                break;
            case Students:
                if (CareerChangeWindow.Open(entry))
                    AddKaiwa(Speech.Text("<0>へ進路指導を行います。", People.NameOf(entry)), WindowId.CareerChange);
                break;
            case Teachers:
                Roster.Of(People.IsTeacher);
                PersonWindow.Open(entry);
                break;
            case FacilityTypes:
                OpenFacilitiesOf(entry);
                break;
            default:
                Locator.GoTo(entry);
                break;
        }
    }

    private static void GoBack()
    {
        if (FormPageNow == FacilitiesOfType)
        {
            ListFacilityTypes();
            LoadForm(WindowId.List);
            return;
        }

        if (FormPageNow == Students)
            PointerHuman = -1;
        ModeForm = WindowId.None;
    }
}
