using static form.GameForm;

namespace form;

/// <summary>What it costs to try a task, and what the levels reached in it bring.</summary>
internal static class TaskFee
{
    /// <summary>Half the course's base fee for each level that has been reached, and half of it more.</summary>
    public static int Of(int course) => (KadaiLevelNow[course] * 50 + 50) * KadaiUpGessya[course][0] / 100;

    public static void Pay(int course)
    {
        Calcu(-Of(course), Ledger.Tuition);
        EventCall[EventFlag.DaysSinceTask] = 0;
    }

    /// <summary>What each student pays for the course a month: every level adds to it.</summary>
    public static int Tuition(int course)
    {
        int tuition = 0;
        for (int level = 1; level <= KadaiLevelNow[course]; level++)
            tuition += KadaiUpGessya[course][level];
        return tuition;
    }
}
