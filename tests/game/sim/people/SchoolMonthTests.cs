/*
 * Runs whole school months tick by tick and checks that students are taught, that people go home
 * and that facilities count their occupants rightly. Run drives the clock until a condition holds,
 * and the month test uses that condition to gather what it sees and to call CheckOccupants before
 * each tick. Lessons and homecomings are passing states, so they are collected in sets and
 * compared when the month is over.
 */
using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.people;

/// <summary>People under the real clock, on the real maps.</summary>
public class SchoolMonthTests : SchoolStage
{
    /// <summary>
    /// Values of TimeDay, which counts weeks with four to a month: 16 / 4 = 4 and 24 / 4 = 6, so
    /// two full months are watched.
    /// </summary>
    private const int May = 16, July = 24;

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void EveryMonthAllComeAreTaughtAndWalkHome(int map)
    {
        NewSchool(map);
        SkipCeremony();
        int[] students = [AddStudent(), AddStudent(), AddStudent(), AddStudent()];
        int scores = students.Sum(Score);
        // Starts the watch on a month boundary; otherwise the first round would cover part of a
        // month.
        Run(() => TimeDay == May);

        while (TimeDay < July)
        {
            int month = TimeDay / 4;
            HashSet<int> taught = [], goneHome = [];
            Run(() =>
            {
                taught.UnionWith(students.Where(IsInLesson));
                goneHome.UnionWith(Enumerable.Range(0, HumanMax).Where(i => HumanStatus[i] == PersonStatus.GoneHome));
                CheckOccupants();
                return TimeDay / 4 != month;
            });

            // The order is sorted, so this holds as long as AddStudent hands out rising numbers.
            Assert.Equal(students, taught.Order());
            Assert.Equal(SchoolHumanMax.Sum(), goneHome.Count);
        }

        Assert.True(students.Sum(Score) > scores);
    }

    [Fact]
    public void ATeacherForWhomTheStaffRoomIsFullHasNoHome()
    {
        NewSchool();
        int staffRoom = HumanHome[0];
        // Person 0 already has this home, so a limit of 1 leaves no room for the newcomer.
        BillInMax[staffRoom] = 1;
        int resident = Enumerable.Range(0, ZyuminMax)
            .First(i => ZyuminSyurui[i] == PersonKind.Teacher && ZyuminEnabled[i] == ResidentState.Candidate);

        Assert.Equal(-1, HumanHome[AddHuman(ZyuminPoint[resident], PersonKind.Teacher, staffRoom, 0)]);
    }

    /// <summary>
    /// The lock alone is not enough: the student's own class must also have its lesson running.
    /// </summary>
    private static bool IsInLesson(int student) =>
        HumanStudyLock[student] == 1 && BillDayTeacher[HumanHome[student]] == LessonState.Running;

    private static int Score(int student) => ZyuminKamokuNow[HumanZyumin[student]].Sum(score => score);

    /// <summary>
    /// Recounts the occupants from the people and compares them with the running counter BillInNow.
    /// Whoever has been given a place counts, even if still on the way, since no mode is asked for;
    /// those marked in HumanNarabuNon do not. Gates are left out.
    /// </summary>
    private static void CheckOccupants()
    {
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (Facilities.IsGate(slot))
                continue;
            int inside = Enumerable.Range(0, HumanMax)
                .Count(i => HumanBill[i] == slot && HumanBillMax[i] > 0 && HumanNarabuNon[i] == 0);
            Assert.Equal(inside, BillInNow[slot]);
            Assert.InRange(inside, 0, BillInMax[slot]);
        }
    }

    /// <summary>Windows are closed unread.</summary>
    private static void Run(Func<bool> until)
    {
        for (int tick = 0; !until(); tick++)
        {
            // Makes a clock that stands still fail the test instead of looping for ever.
            Assert.True(tick < 10000, $"the clock stands in week {TimeDay} at {GakuenDayTimeNow}");
            Ticks(1);
            ModeForm = WindowId.None;
        }
    }
}
