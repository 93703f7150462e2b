using static form.GameForm;

namespace form;

/// <summary>The research points of the school event <c>ZyugyoIndex</c>. Each student who takes part brings some, far more of them
/// if the chair has talked it into the costume. ZyugyoUpKenkyu adds them up until the event is over.</summary>
internal static class SchoolEventPoints
{
    /// <summary>Draws the kind and the points that the student brings. Without points there may be no kind.</summary>
    public static (int Kind, int Points) Bring(int student)
    {
        short[] weights = ZyugyoKamokuUp[ZyugyoIndex];
        int kind = Lots.Draw(ResearchKind.FoundOnCampus, one => weights[one] > 0);
        if (kind < 0)
            return (kind, 0);

        int points = RollPoints(student, weights[kind]);
        ZyugyoUpKenkyu[kind] += points;
        return (kind, points);
    }

    /// <summary>Gives the school what the students have brought.</summary>
    public static void HandOver()
    {
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
            KenkyuPoint[kind] = Math.Min(KenkyuPoint[kind] + ZyugyoUpKenkyu[kind], ResearchKind.MostPoints);
    }

    private static int RollPoints(int student, int weight)
    {
        bool inCostume = HumanKigae[student] != 0;
        int points = inCostume
            ? Math.Max((Rndm(2 * weight) + Rndm(2) + 1) * (Rndm(4) == 0 ? 2 : 1), 2)
            : Rndm(weight) * (Rndm(4) < 2 ? 0 : 1);
        if (!People.HasAura(student))
            return points;

        CallHumanFireUse(student, 3);
        return Math.Max(2 * points, inCostume ? 7 : 5);
    }
}
