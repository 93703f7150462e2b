using static form.GameForm;

namespace form;

/// <summary>The research points that make up for a failed challenge.</summary>
internal static class TaskConsolation
{
    /// <summary>With more challenges than this in a month a failure brings nothing.</summary>
    private const int MostTasks = 3;

    /// <summary>A school with fewer points of the kind gets some more.</summary>
    private const int FewPoints = 41;

    /// <summary>Draws the points of this <see cref="ResearchKind"/>.</summary>
    public static int Draw(int researchKind)
    {
        if (EventMonthCall[MonthFlag.TasksTried] > MostTasks)
            return 0;

        int points = EventMonthCall[MonthFlag.TasksTried] switch { 3 => 12 + Rndm(6), 2 => 11 + Rndm(5), _ => 10 + Rndm(6) };
        if (Rndm(4) == 0 && Once.AMonth(MonthFlag.ConsolationDoubled))
            points *= 2;

        return KenkyuPoint[researchKind] < FewPoints ? points + 5 : points;
    }
}
