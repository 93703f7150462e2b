using System.Linq;
using form;
using Tests.game.sim.campus;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.clock;

/// <summary>Base of tests that call single rules: the first map with its facilities and its teacher, opened, without students and
/// without the application. The dice fail the test unless it brings its own.</summary>
public abstract class ClockRules : Campus
{
    protected const int Teacher = 0;

    protected ClockRules()
    {
        StartNewSchool();
        Construction.Step();
        CheckSchool();
        EventCall[EventFlag.SchoolOpened] = 1;
        SetDate(20, 0);
        Rnd = Dice.Of();
    }

    protected static int Classroom => KaishaPList[FacilityId.FirstYearRoom][0];

    protected static void SetDate(int week, int clock)
    {
        (TimeDay, GakuenDayTimeNow, GakuenSeason) = (week, clock, SeasonMode(week));
        Array.Clear(EventDayCall);
    }

    /// <summary>Enrols a student without using up the test's dice.</summary>
    protected static int AddStudent(int classCode = 1) => Add(PersonKind.Student, classCode);

    protected static int AddTeacher() => Add(PersonKind.Teacher, 0);

    /// <summary>Empties the queue; answers each event as kind, first and second argument.</summary>
    protected static (int, int, int)[] TakeEvents()
    {
        (int, int, int)[] events =
        [
            .. Enumerable.Range(0, EventMode.Length).Where(slot => EventMode[slot] != EventKind.None)
                .Select(slot => ((int)EventMode[slot], EventTemp[slot], EventTemp2[slot])),
        ];
        Array.Clear(EventMode);
        return events;
    }

    /// <summary>Empties the ticker and answers its lines.</summary>
    protected static string[] TakeMessages()
    {
        string[] lines = [.. MessageText.Where((_, slot) => MessageTime[slot] > 0)];
        Array.Clear(MessageTime);
        return lines;
    }

    private static int Add(sbyte kind, int classCode)
    {
        JRandom dice = Rnd;
        Rnd = new JRandom(1);
        int resident = Enumerable.Range(0, ZyuminMax)
            .First(i => ZyuminSyurui[i] == kind && ZyuminEnabled[i] < ResidentState.AtSchool);
        ZyuminEnabled[resident] = ResidentState.Candidate;
        int person = AddHuman(ZyuminPoint[resident], kind, KaishaPList[FacilityId.StaffRoom][0], classCode);
        Assert.NotEqual(-1, person);
        HumanClass[person] = (sbyte)classCode;
        CheckSchool();
        Rnd = dice;
        return person;
    }
}
