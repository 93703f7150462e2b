namespace form;

/// <summary>Whether the school teaches a subject and its tasks (KadaiEnabled). Saved: the numbers stay.</summary>
public static class TaskState
{
    public const sbyte NotSetUp = 1;
    public const sbyte SetUp    = 2;

    /// <summary>The level (KadaiLevelNow) at which a subject has no task left.</summary>
    public const int TopLevel = 5;

    /// <summary>How many challenges may succeed in a month.</summary>
    public const int MostPassedAMonth = 2;
}
