using static form.GameForm;

namespace form;

/// <summary>What it costs to try a task.</summary>
internal static class TaskFee
{
    /// <summary>Half the course's base fee for each level that has been reached, and half of it more.</summary>
    public static int Of(int course) => (KadaiLevelNow[course] * 50 + 50) * KadaiUpGessya[course][0] / 100;
}
