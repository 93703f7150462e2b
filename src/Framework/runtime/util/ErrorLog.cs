namespace moriv.vanta.util;

/// <summary>The program's listener: writes what the game caught and survived to the log file, in every build. A fault in a tick or
/// a drawing comes back twenty times a second, so each is written once.</summary>
public sealed class ErrorLog : LogListener
{
    /// <summary>Faults that differ each time must not fill the disk either.</summary>
    private const int MostErrors = 500;

    private readonly HashSet<string> written_ = [];

    public void OnRecvLog(string? log, Exception? cause) => OnRecvLog(cause is null ? log : $"{log}\n{cause}");

    public void OnRecvLog(string? log)
    {
        lock (written_)
        {
            if (log is null || written_.Count >= MostErrors || !written_.Add(log))
                return;
        }

        Engine.EngineLog.Error(log);
    }
}
