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
}
