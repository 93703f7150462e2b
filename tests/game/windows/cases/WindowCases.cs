namespace Tests.game.windows;

/// <summary>Every window that a player can meet. A new one gets a line in the array of its family.</summary>
internal static partial class WindowCases
{
    public static IEnumerable<WindowCase> All =>
        [.. MenuCases, .. PeopleCases, .. FacilityCases, .. RecordCases, .. SceneCases];

    private static void TapAnywhere() => Tap(120, 140);
}
