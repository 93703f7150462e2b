/// <summary>The runtime calls this before the Main of a program whose DOTNET_STARTUP_HOOKS names this tool. It wants the class
/// under this name and outside any namespace.</summary>
internal static class StartupHook
{
    public static void Initialize() => Playtest.Stowaway.Board();
}
