using System.Globalization;
using System.IO;
using System.Threading;

namespace Engine;

/// <summary>The program's log: standard error and, once named, a file that tells of the latest starts. Never fails.</summary>
public static class EngineLog
{
    private const int LongestLog = 1_000_000;

    private static readonly Lock Writing = new();
    private static StreamWriter? file_;

    /// <summary>Each line with its kind: "Log", "Warning" or "Error". Listeners must not log themselves.</summary>
    public static event Action<string, string>? Written;

    public static void OpenFile(string path)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            AtomicFile.AllowWriting(path);
            // Whoever reports a failure has often started the game again since.
            if (new FileInfo(path) is { Exists: true, Length: > LongestLog })
                File.WriteAllBytes(path, File.ReadAllBytes(path)[^LongestLog..]);
            file_ = new StreamWriter(path, append: true) { AutoFlush = true };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Error($"the log file cannot be written: {error.Message}");
        }
    }

    public static void Info(string text) => Write("", text, "Log");

    public static void Warning(string text) => Write("WARNING ", text, "Warning");

    public static void Error(string text) => Write("ERROR ", text, "Error");

    private static void Write(string mark, string text, string kind)
    {
        string line = DateTime.Now.ToString("HH:mm:ss.fff ", CultureInfo.InvariantCulture) + mark + text;
        lock (Writing)
        {
            Say(line);
            try
            {
                file_?.WriteLine(line);
            }
            catch (IOException)
            {
                // A full disk must not end the game.
                file_ = null;
            }
        }

        try
        {
            Written?.Invoke(text, kind);
        }
        catch (Exception error)
        {
            Say($"a listener of the log failed: {error}");
        }
    }

    private static void Say(string line)
    {
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (IOException)
        {
            // The terminal is closed, and the game goes on to save.
        }
    }
}
