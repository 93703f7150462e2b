using static form.GameForm;

namespace form;

/// <summary>The measures by which the town judges the school.</summary>
internal static class Standing
{
    /// <summary>The rows of SchoolNinki that count; the last one is a spare.</summary>
    private const int ApplicantGroups = 4;

    public static int Students => SchoolHumanMax[PersonKind.Student];

    public static int Teachers => SchoolHumanMax[PersonKind.Teacher];

    /// <summary>The average total of the last exam.</summary>
    public static int ExamScore => SchoolSeiseki[0];

    /// <summary>How many of the popular spots there are on the campus.</summary>
    public static int Spots => Lots.Count(SenmonMax, HasSpot);

    /// <summary>How many kinds of facility there are to visit.</summary>
    public static int FacilityKinds => Lots.Count(KentikuMax, static type =>
        KentikuEnabled[type] >= 1 && KentikuMode[type] is FacilityMode.Ordinary or FacilityMode.Pool
        && KaishaPListMax[KentikuPoint[type]] >= 1);

    /// <summary>The applicants of all groups, boys and girls.</summary>
    public static int Popularity
    {
        get
        {
            int sum = 0;
            for (int group = 0; group < ApplicantGroups; group++)
                sum += SchoolNinki[group][0] + SchoolNinki[group][1];
            return sum;
        }
    }

    /// <summary>The levels reached in all tasks together.</summary>
    public static int TaskLevels => SumOverTasks(KadaiLevelNow);

    public static int TaskLevelsLeft => SumOverTasks(KadaiLevelMax) - TaskLevels;

    public static bool HasSpot(int spot) => SenmonPointList[spot] >= 1;

    /// <summary>Whether the school runs the task.</summary>
    public static bool IsSetUp(int task) => KadaiEnabled[task] >= TaskState.SetUp;

    /// <summary>Whether the task has yet to be proposed.</summary>
    public static bool IsOpen(int task) => KadaiEnabled[task] == TaskState.NotSetUp;

    /// <summary>The students of a school year, counted from 0.</summary>
    public static int StudentsOf(int year)
    {
        int count = 0;
        for (int person = 0; person < HumanMax; person++)
        {
            if (People.IsStudent(person) && People.YearOf(person) == year)
                count++;
        }

        return count;
    }

    private static int SumOverTasks(sbyte[] levels)
    {
        int sum = 0;
        for (int task = 0; task < KadaiMax; task++)
        {
            if (IsSetUp(task))
                sum += levels[task];
        }

        return sum;
    }
}
