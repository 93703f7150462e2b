using form;
using main;
using static form.GameForm;

namespace Tests.game.windows;

/// <content>A school to play in.</content>
internal static partial class Stagehand
{
    /// <summary>Founds a school as the title does. The game form is on top, and its clock has not ticked: the first tick finishes
    /// the starting facilities and queues the entrance ceremony.</summary>
    public static void Found(int map = 0, int seed = 1)
    {
        Rnd = new JRandom(seed);
        MapFieldIndex = map;
        AppData.currentSaveSlot_ = 0;
        AppData.GetInstance().NewGame("");
        StartNewSchool();
        FormManager.GetInstance().ChangeCurrentForm(AppData.GetInstance().frmGame_, false);
        ShowCampus();
    }

    /// <summary>Founds a school that is open, with its first teacher and so many students. Its clock is held.</summary>
    public static void FoundOpen(int students = 2)
    {
        Found();
        SkipCeremony();
        for (int i = 0; i < students; i++)
            AddStudent();
        CloseAll();
    }

    /// <summary>Plays frames, with the clock held, until the game form takes input.</summary>
    public static void ShowCampus()
    {
        HoldClock(true);
        FramesUntil(static () => Top is GameForm game && game.IsAlive());
        Frames(2);
        HoldClock(false);
    }

    /// <summary>Back to the campus, whatever is open, with the clock held.</summary>
    public static void CloseAll()
    {
        ModeForm = ModeMenu = 0;
        ShowCampus();
        HoldClock(true);
    }

    /// <summary>The school's clock stands, as while a text is typed.</summary>
    public static void HoldClock(bool isHeld) => PanelMode = isHeld ? 1 : 0;

    /// <summary>Opens the new school without its ceremony, and so without students: its facilities stand finished.</summary>
    public static void SkipCeremony()
    {
        EventCall[EventFlag.SchoolOpened] = 1;
        EventYearCall[YearFlag.EntranceCeremony] = 1;
        Ticks(1);
    }

    /// <summary>Enrols the next resident who can come as a student, in the first class of the first year unless told.</summary>
    public static int AddStudent(int classCode = 1)
    {
        int resident = 0;
        while (ZyuminEnabled[resident] != ResidentState.Candidate || ZyuminSyurui[resident] != PersonKind.Student)
            resident++;
        int person = AddHuman(ZyuminPoint[resident], PersonKind.Student, -1, classCode);
        Require(person >= 0, "the class has no room");
        CheckSchool();
        return person;
    }

    /// <summary>Runs ticks without keys and drawing, whether or not a window is open. A failure reaches the caller.</summary>
    public static void Ticks(int count)
    {
        for (int i = 0; i < count; i++)
        {
            AppData.GetInstance().frmGame_.MainProcess(1);
            RefreshObjects();
        }
    }
}
