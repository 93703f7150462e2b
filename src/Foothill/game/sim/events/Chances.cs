using static form.GameForm;

namespace form;

/// <summary>How a student measures up to a task or a career. Every threshold and share is rounded down where it stands.</summary>
internal static class Chances
{
    // Points for reaching so many percent of what is asked; the first row that is met counts.
    private static readonly (int Percent, int Points)[]
        TaskSubject     = [(200, 16), (160, 14), (120, 12), (100, 10), (85, 5), (70, 1)],
        CareerTrait     = [(200, 120), (150, 105), (120, 95), (105, 85), (95, 80), (85, 70), (80, 60), (70, 20)],
        CareerExam      = [(150, 120), (110, 100), (105, 90), (100, 80), (90, 70), (80, 60)],
        CareerFavourite = [(120, 100), (100, 90), (95, 80), (90, 70), (85, 60), (75, 50)];

    /// <summary>The chance to pass the next level of a task, 10 to 100.</summary>
    public static int OfTask(int student, int task)
    {
        int level = KadaiLevelNow[task] + 1;
        int traits = TaskTraitPoints(student, KadaiUpPara[task][level]) * 100 / 8;
        int subjects = TaskSubjectPoints(HumanZyumin[student], KadaiKamoku[task][level]) * 100 / 12;
        return Math.Clamp((traits + subjects) / 2 + (People.HasAura(student) ? 15 : 0), 10, 100);
    }

    /// <summary>The mean of the points for all that a career asks; about 80 for just meeting it, and without limits.</summary>
    public static int CareerPoints(int student, int career)
    {
        int resident = HumanZyumin[student], points = 0, demands = DreamSiken[career] > 0 ? 1 : 0;
        for (int trait = 0; trait < SeikakuName.Length; trait++)
        {
            short asked = DreamHakkenPara[career][trait];
            if (asked <= 0)
                continue;
            demands++;
            points += Grade(CareerTrait, People.LevelOf(student, trait), asked) ?? -10;
        }

        int total = ExamTotal(resident);
        points += Grade(CareerExam, total, DreamSiken[career]) ?? total * 80 / (DreamSiken[career] * 80 / 100) - 20;

        if (DreamFavoriteKamoku[career] is var subject and >= 0)
        {
            sbyte tested = ZyuminTestTen[resident][subject];
            int score = tested > 0 ? tested : CallKamokuNow(resident, subject);
            demands++;
            points += Grade(CareerFavourite, score, DreamFavoriteSiken[career]) ?? 0;
        }

        return points / Math.Max(demands, 1);
    }

    /// <summary>The mean over the traits that are asked for; attitude never is.</summary>
    private static int TaskTraitPoints(int student, short[] asked)
    {
        int points = 0, demands = 0;
        for (int trait = Trait.Sport; trait <= Trait.Sociability; trait++)
        {
            if (asked[trait] <= 0)
                continue;
            demands++;
            points += (People.LevelOf(student, trait) - asked[trait]) switch { >= 1 => 10, 0 => 8, -1 => 4, _ => 0 };
        }

        return points / Math.Max(demands, 1);
    }

    private static int TaskSubjectPoints(int resident, short[] asked)
    {
        int points = 0, demands = 0;
        for (int subject = 0; subject < asked.Length; subject++)
        {
            if (asked[subject] <= 0)
                continue;
            demands++;
            points += Grade(TaskSubject, CallKamokuNow(resident, subject), asked[subject]) ?? 0;
        }

        return points / Math.Max(demands, 1);
    }

    /// <summary>The total of the last exam; of the present scores before the first.</summary>
    private static int ExamTotal(int resident)
    {
        int tested = 0, present = 0;
        for (int subject = 0; subject < KamokuName.Length; subject++)
        {
            tested += Math.Max((int)ZyuminTestTen[resident][subject], 0);
            present += CallKamokuNow(resident, subject);
        }

        return tested > 0 ? tested : present;
    }

    private static int? Grade((int Percent, int Points)[] scale, int value, int asked)
    {
        foreach ((int percent, int points) in scale)
        {
            if (value >= asked * percent / 100)
                return points;
        }

        return null;
    }
}
