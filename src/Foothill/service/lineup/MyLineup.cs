using moriv.vanta.system.lineup.ui;

namespace system.lineup;

/// <summary>The game's lineup: one application at a start.</summary>
public class MyLineup : LineupManager
{
    /// <summary>Registers the manager at the first call.</summary>
    public static new MyLineup GetInstance() => (MyLineup)(instance_ ??= new MyLineup());

    public void Start() => Start(1);
}
