namespace form;

/// <summary>Remarks of the simulation for its developers.</summary>
public partial class GameForm
{
    /// <summary>Writes a line to the log when the build prints.</summary>
    public static void Print(string text)
    {
        if (Config.PRINT)
            Log.Info(text);
    }

    /// <summary>The same, while the developer's window has the detailed log switched on.</summary>
    public static void DebugPrint(string text)
    {
        if (DM_On[2] == 1)
            Print(text);
    }
}
