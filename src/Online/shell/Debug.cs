using System.IO;
using System.Text;

namespace online;

/// <summary>The online edition's log, from any thread. Lines go to the program's log; errors also to a file of their own, which
/// begins anew with each run. Plain messages are not written. Logging never fails.</summary>
public static class Debug
{
    public static readonly bool EnableDebugMode = true;

    private const string FileName = "/phone_log.txt";

    private static readonly object Access = new();
    private static readonly Dictionary<LogLevel, bool> _logLevelEnabled = [];
    private static readonly List<ILogOutputListener> _logOutputListeners = [];
    private static StreamWriter? sm_logFileWriteStream;
    private static bool _initialized;

    public enum LogLevel { Trace, Log, Warning, Error, Fatal }

    /// <summary>Enables all levels and opens the file. The first message of a run does this by itself.</summary>
    public static void Initialize()
    {
        lock (Access)
        {
            if (_initialized)
                return;
            foreach (LogLevel level in Enum.GetValues<LogLevel>())
                _logLevelEnabled[level] = EnableDebugMode;
            _initialized = true;
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(GetWriteLogFilename())!);
                sm_logFileWriteStream = new StreamWriter(
                    new FileStream(GetWriteLogFilename(), FileMode.Create, FileAccess.Write, FileShare.Read),
                    new UTF8Encoding(false))
                { AutoFlush = true, NewLine = "\n" };
            }
            catch (Exception error)
            {
                Write(LogLevel.Error, "Debug.sm_logFileStream Initialize Failed Exception:" + error.Message);
            }
        }
    }

    public static string GetWriteLogFilename() => GameDefines.persistentDataPath + FileName;

    /// <summary>Closes the file for good and forgets the listeners.</summary>
    public static void Release()
    {
        UnregisterAllLogOutputListener();
        lock (Access)
            CloseFile();
    }

    public static void EnableLogLevel(LogLevel level, bool enable)
    {
        Initialize();
        lock (Access)
            _logLevelEnabled[level] = enable;
    }

    public static bool IsLogLevelEnabled(LogLevel level)
    {
        Initialize();
        lock (Access)
            return _logLevelEnabled[level];
    }

    // The parts of a message, with a blank in front of each.

    public static void LogTrace(params object?[] parts) => Join(LogLevel.Trace, parts);

    /// <summary>Plain messages are dropped.</summary>
    public static void Log(params object?[] parts)
    {
    }

    public static void LogWarning(params object?[] parts) => Join(LogLevel.Warning, parts);

    public static void LogError(params object?[] parts) => Join(LogLevel.Error, parts);

    public static void LogFatal(params object?[] parts) => Join(LogLevel.Fatal, parts);

    // A message with places for its values: {0}, {1} ...

    public static void LogTraceFormat(string format, params object?[] args) => Format(LogLevel.Trace, format, args);

    public static void LogFormat(string format, params object?[] args) => Format(LogLevel.Log, format, args);

    public static void LogWarningFormat(string format, params object?[] args) => Format(LogLevel.Warning, format, args);

    public static void LogErrorFormat(string format, params object?[] args) => Format(LogLevel.Error, format, args);

    public static void LogFatalFormat(string format, params object?[] args) => Format(LogLevel.Fatal, format, args);

    /// <summary>Fails with the message unless the condition holds.</summary>
    public static void Assert(bool condition, string message)
    {
        if (!condition)
            throw new AssertExpeption(message);
    }

    // Listeners hear every line of the program's log, also those of other rooms.

    public static void RegisterLogOutputListener(ILogOutputListener listener)
    {
        lock (Access)
        {
            if (_logOutputListeners.Contains(listener))
                return;
            _logOutputListeners.Add(listener);
            if (_logOutputListeners.Count == 1)
                Engine.EngineLog.Written += Tell;
        }
    }

    public static void UnregisterLogOutputListener(ILogOutputListener listener)
    {
        lock (Access)
        {
            if (_logOutputListeners.Remove(listener) && _logOutputListeners.Count == 0)
                Engine.EngineLog.Written -= Tell;
        }
    }

    public static void UnregisterAllLogOutputListener()
    {
        lock (Access)
        {
            _logOutputListeners.Clear();
            Engine.EngineLog.Written -= Tell;
        }
    }

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget()
    {
        Release();
        lock (Access)
            _initialized = false;
    }

    private static void Join(LogLevel level, object?[]? parts)
    {
        if (!IsLogLevelEnabled(level))
            return;
        var text = new StringBuilder();
        foreach (object? part in parts ?? [null])
            text.Append(' ').Append(part ?? "null");
        Write(level, text.ToString());
    }

    private static void Format(LogLevel level, string format, object?[] args)
    {
        if (IsLogLevelEnabled(level))
            Write(level, string.Format(format, args));
    }

    private static void Write(LogLevel level, string message)
    {
        string line = $"[{DateTimeOffset.UtcNow.ToUnixTimeMilliseconds()}] [{level}] {message}";
        if (level >= LogLevel.Error)
            Engine.EngineLog.Error(line);
        else if (level == LogLevel.Warning)
            Engine.EngineLog.Warning(line);
        else
            Engine.EngineLog.Info(line);
        if (level < LogLevel.Error)
            return;

        lock (Access)
        {
            try
            {
                sm_logFileWriteStream?.WriteLine(line);
            }
            catch (Exception)
            {
                // A full disk: whoever reports a failure has to get on with handling it.
                CloseFile();
            }
        }
    }

    private static void CloseFile()
    {
        try
        {
            sm_logFileWriteStream?.Dispose();
        }
        catch (IOException)
        {
            // What could not be written is lost.
        }

        sm_logFileWriteStream = null;
    }

    private static void Tell(string text, string kind)
    {
        ILogOutputListener[] listeners;
        lock (Access)
            listeners = [.. _logOutputListeners];
        foreach (ILogOutputListener listener in listeners)
            listener.OnLog(text, Environment.StackTrace, kind);
    }
}

/// <summary>Hears the lines of the log.</summary>
public interface ILogOutputListener
{
    /// <param name="kind">"Log", "Warning" or "Error".</param>
    void OnLog(string text, string stackTrace, string kind);
}

/// <summary>Something that must hold does not.</summary>
public class AssertExpeption : Exception
{
    public AssertExpeption()
    {
    }

    public AssertExpeption(string message) : base(message)
    {
    }
}
