using static form.GameForm;

namespace form;

/// <summary>One student or teacher: <c>SeitoList[StatusX]</c>, whom <c>HumanIndex</c> and <c>ZyuminIndex</c> follow.
/// <c>FormPageNow</c> is the <see cref="PersonKind"/>, <c>FormX</c> why a student is shown, <c>FormY</c> a student's page and
/// <c>StatusY</c> a teacher's button. <c>FormZyuminBack</c> is the window behind.</summary>
internal sealed partial class PersonWindow : GameWindow
{
    // Why a student is shown.
    private const int Details = 0, Transfer = 1, ChairChoice = 3, ChallengerChoice = 4;

    public override bool HandlesBack => true;

    public override bool ActsAtOnce => ShowsTeacher || FormX is ChairChoice or ChallengerChoice;

    private static bool ShowsTeacher => FormPageNow == PersonKind.Teacher;

    /// <summary>Shows a student or teacher of the <see cref="Roster"/>. The open window comes back afterwards.</summary>
    public static void Open(int person)
    {
        SaveForm(ModeForm);
        FormZyuminBack = ModeForm;
        Show(Roster.PlaceOf(person), HumanSyurui[person], Details);
    }

    /// <summary>Introduces a student who has just come from another school.</summary>
    public static void OpenTransfer(int student)
    {
        Roster.OfOne(student);
        Show(0, PersonKind.Student, Transfer);
    }

    /// <summary>Asks who shall lead the school event <c>ZyugyoIndex</c>.</summary>
    public static void OpenChairChoice()
    {
        Roster.Of(People.IsStudent);
        Show(0, PersonKind.Student, ChairChoice);
    }

    /// <summary>Asks who shall take the next task of the course <c>KadaiIndex</c>.</summary>
    public static void OpenChallengerChoice()
    {
        Roster.OfClasses();
        FormZyuminBack = WindowId.Subjects;
        Show(0, PersonKind.Student, ChallengerChoice);
    }

    public override void Update(SubForm host)
    {
        if (ShowsTeacher)
            UpdateTeacher();
        else if (FormX != Transfer)
            UpdateStudent();
        else if (FormTime >= ReadingTime && Cursor.Select())
            TransferWelcome.Accept(SeitoList[StatusX]);
    }

    public override void Draw(SubForm host, Graphics g)
    {
        FollowCursor();
        ScrollList.Sync(host);
        if (ShowsTeacher)
            DrawTeacher(g);
        else
            DrawStudent(g);
    }

    private static void Show(int place, int kind, int purpose)
    {
        StatusX = place;
        FormPageNow = kind;
        FormX = purpose;
        StatusY = FormY = FormTime = FormTime2 = 0;
        ModeForm = WindowId.Person;
    }

    private static void FollowCursor()
    {
        HumanIndex = SeitoList[StatusX];
        ZyuminIndex = HumanZyumin[HumanIndex];
        if (!ShowsTeacher)
            ListFriends();
    }

    /// <summary>The two soft keys of a window that only informs. True when one of them closed it.</summary>
    private static bool FollowOrGoBack()
    {
        if (Keys.CheckKeyPulse(Canvas.KEY_SOFT1))
            Locator.Follow(HumanIndex);
        else if (Cursor.Back())
            GoBack();
        return ModeForm != WindowId.Person;
    }

    private static void GoBack()
    {
        // Career advice has used the list for its own rows meanwhile.
        if (FormZyuminBack == WindowId.List && !ShowsTeacher)
            ListWindow.ListStudents();

        ReturnTo(FormZyuminBack);
        if (ModeForm == WindowId.Facility)
            StatusY = Math.Max(Roster.Seats(BillIndex).IndexOf((short)HumanIndex), 0);
    }

    private static void ReturnTo(int window)
    {
        ModeForm = window;
        LoadForm(window);
    }
}
