using System.Runtime.CompilerServices;

namespace Tests.game.sim;

/// <content>The state from which every test begins.</content>
internal sealed partial class GameState
{
    /// <summary>The state of a program that has just started.</summary>
    public static GameState AtStart { get; private set; } = null!;

    [ModuleInitializer]
    internal static void KeepStart() => AtStart = new GameState();
}
