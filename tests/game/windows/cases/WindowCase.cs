namespace Tests.game.windows;

/// <summary>A window, or one page or variant of it, as a test or <c>ServiceLab NAME</c> opens it.</summary>
/// <param name="Open">Opens it in a new school with a teacher and two students. It may press keys once the window is open:
/// <c>() => { Stagehand.Open(BudgetWindow.Open); Keys("Right"); }</c>.</param>
/// <param name="Keys">Leave it; pressed again and again until they do.</param>
/// <param name="Mouse">The same by mouse; without one, the back button.</param>
/// <param name="Wait">Frames before it is read.</param>
internal sealed record WindowCase(string Name, int Window, Action Open, string Keys = "Escape", Action? Mouse = null, int Wait = 0);
