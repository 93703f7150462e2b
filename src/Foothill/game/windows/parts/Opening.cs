namespace form;

/// <summary>Menus grow to their size in three drawings. Whoever opens one sets its step to 0.</summary>
internal static class Opening
{
    private const int Steps = 3;

    public static int Advance(ref int step) => step = Math.Min(step + 1, Steps);

    /// <summary>How much of a length shows at a step.</summary>
    public static int Grown(int size, int step) => size * step / Steps;
}
