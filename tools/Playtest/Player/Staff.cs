using static Playtest.Hands;

namespace Playtest;

/// <summary>Hires teachers in time for the school to grow, and trains them.</summary>
internal static class Staff
{
    private const int HiringRow = 4, TopLevel = 5;

    /// <summary>Teachers who know more than this teach worse.</summary>
    private const int BestSkill = 89;

    /// <summary>A point of skill is worth this much salary.</summary>
    private const int YenForPoint = 1000;

    private static int Wanted => TimeDay switch { >= 100 => 4, >= 60 => 3, _ => 1 };

    private static IEnumerable<int> Subjects => Enumerable.Range(0, KamokuName.Length);

    public static void Hire()
    {
        if (Standing.Teachers >= Wanted || KaishaPListMax[FacilityId.StaffRoom] == 0
            || !Menus.Visit(KaishaPList[FacilityId.StaffRoom][0]))
            return;
        Steer(Up, static () => StatusY == HiringRow);
        Press(Select);
        if (!Answers.ReadOnTo(WindowId.Hiring))
            return;
        int best = List.Take(ListMax).MaxBy(Worth);
        Steer(Right, () => List[StatusX] == best);
        Press(Select);
    }

    /// <summary>One level a week, for the least trained.</summary>
    public static void Train()
    {
        int teacher = Enumerable.Range(0, HumanMax).Where(People.IsTeacher).OrderBy(Level).FirstOrDefault(CanBeTrained, -1);
        if (teacher < 0 || !Open(teacher))
            return;
        Press(Select);
    }

    public static bool Open(int teacher)
    {
        Menus.Choose(Menus.Teachers);
        ChooseEntry(teacher);
        return ModeForm == WindowId.Person;
    }

    /// <summary>All points go to the weakest subjects.</summary>
    public static void ShareOutPoints()
    {
        const int PointsAStep = 2;
        static int Skill(int subject) => CallKamokuNow(ZyuminIndex, subject) + SenseiUpPoint[subject];

        while (SenseiUpMax > 0 && Subjects.MinBy(Skill) is var weakest && Skill(weakest) + PointsAStep <= BestSkill)
        {
            int left = SenseiUpMax;
            Steer(Down, () => StatusY == weakest);
            Steer(Right, () => SenseiUpMax < left);
        }

        Steer(Down, static () => StatusY == KamokuName.Length);
        Press(Select);
    }

    private static int Level(int teacher) => People.LevelOf(teacher, 0);

    private static int Worth(int resident) =>
        Subjects.Sum(subject => Math.Min(CallKamokuNow(resident, subject), BestSkill)) - ZyuminKyuyo[resident] / YenForPoint;

    private static bool CanBeTrained(int teacher) => Level(teacher) < TopLevel && Purse.SpareMoney > 0
        && Subjects.Any(subject => CallKamokuNow(HumanZyumin[teacher], subject) < BestSkill - 9)
        && SenseiLevelUpKenkyu[Level(teacher) - 1].Index().All(cost => cost.Item <= Math.Max(Purse.SparePoints(cost.Index), 0));
}
