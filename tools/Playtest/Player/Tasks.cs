using static Playtest.Hands;

namespace Playtest;

/// <summary>Sends students to the tasks that they will probably pass: each success raises the tuition.</summary>
internal static class Tasks
{
    private const int FairChance = 60, MostPassed = 2, TopLevel = 5;

    public static void Challenge()
    {
        if (EventMonthCall[MonthFlag.TasksPassed] >= MostPassed || Standing.Teachers == 0)
            return;
        (int course, int student, int chance) = Enumerable.Range(0, KadaiMax).Where(IsAffordable)
            .SelectMany(course => Enumerable.Range(0, HumanMax).Where(Answers.IsAtHand)
                .Select(student => (Course: course, Student: student, Chance: CallHuamnKadaiPer(student, course))))
            .OrderByDescending(match => match.Chance).FirstOrDefault();
        if (chance < FairChance || !Menus.Open(Menus.Tasks, WindowId.Subjects))
            return;
        ChooseEntry(course);
        if (!Answers.ReadOnTo(WindowId.Person) || !SeitoList.Take(SeitoListMax).Contains(student))
            return;
        TurnTo(student);
        Press(Select);
    }

    /// <summary>Since a task pays for itself, the money kept in hand may go to it.</summary>
    private static bool IsAffordable(int course) => Standing.IsSetUp(course) && KadaiLevelNow[course] < TopLevel
        && (KadaiLevelNow[course] + 1) * KadaiUpGessya[course][0] / 2 <= Shikin;
}
