using form;
using main;
using Tests.game.shell;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim;

/// <summary>Base of tests that play a school in the real game.</summary>
public abstract class SchoolStage : GameStage
{
    protected static GameForm Game => Data.frmGame_;

    /// <summary>Starts the game and founds a school as the title does. The game form is on top, and its clock has not ticked:
    /// the first tick finishes the starting facilities and queues the entrance ceremony.</summary>
    protected void NewSchool(int map = 0, int seed = 1)
    {
        Start();
        Rnd = new JRandom(seed);
        MapFieldIndex = map;
        AppData.currentSaveSlot_ = 0;
        Data.NewGame("");
        StartNewSchool();
        FormManager.GetInstance().ChangeCurrentForm(Game, false);
        ShowCampus();
    }

    /// <summary>Plays frames, with the clock held, until the game form takes input.</summary>
    protected static void ShowCampus()
    {
        PanelMode = 1;
        FramesUntil(static () => Top is GameForm game && game.IsAlive());
        Frames(2);
        PanelMode = 0;
    }

    /// <summary>Opens the new school without its ceremony, and so without students: its facilities stand finished.</summary>
    protected static void SkipCeremony()
    {
        EventCall[EventFlag.SchoolOpened] = 1;
        EventYearCall[YearFlag.EntranceCeremony] = 1;
        Ticks(1);
    }

    /// <summary>Enrols the next resident who can come as a student, in the first class of the first year unless told.</summary>
    protected static int AddStudent(int classCode = 1)
    {
        int resident = 0;
        while (ZyuminEnabled[resident] != ResidentState.Candidate || ZyuminSyurui[resident] != PersonKind.Student)
            resident++;
        int person = AddHuman(ZyuminPoint[resident], PersonKind.Student, -1, classCode);
        Assert.NotEqual(-1, person);
        CheckSchool();
        return person;
    }

    /// <summary>Runs ticks without keys and drawing, whether or not a window is open. A failure reaches the test.</summary>
    protected static void Ticks(int count)
    {
        for (int i = 0; i < count; i++)
        {
            Game.MainProcess(1);
            RefreshObjects();
        }
    }

    /// <summary>Lets the school run until the condition holds, and answers every window on the way by keys.</summary>
    protected static void PlayUntil(Func<bool> condition, int mostSteps = 200000)
    {
        for (int step = 0; !condition(); step++)
        {
            Assert.True(step < mostSteps, $"still in week {TimeDay} at {GakuenDayTimeNow}, window {ModeForm}");
            if (IsWindowOpen || Top is not GameForm)
                Press(ModeForm is WindowId.CareerExam ? "Escape" : "Return");
            else
                Ticks(1);
        }
    }
}
