using System;
using System.Globalization;
using System.IO;
using System.Threading;

namespace Engine;

/// <summary>The program's log: standard error and, once named, a file that is emptied at each start. Never fails.</summary>
public static class EngineLog
{
    static readonly Lock writing = new();
    static StreamWriter? file;

    /// <summary>Error lines so far.</summary>
    public static int Errors { get; private set; }

    public static void OpenFile(string path)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            file = new StreamWriter(path, append: false) { AutoFlush = true };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Error($"the log file cannot be written: {error.Message}");
        }
    }

    public static void Info(string text) => Write("", text);

    public static void Error(string text)
    {
        Errors++;
        Write("ERROR ", text);
    }

    static void Write(string kind, string text)
    {
        var line = DateTime.Now.ToString("HH:mm:ss.fff ", CultureInfo.InvariantCulture) + kind + text;
        lock (writing)
        {
            Console.Error.WriteLine(line);
            try
            {
                file?.WriteLine(line);
            }
            catch (IOException)
            {
                // A full disk must not end the game.
                file = null;
            }
        }
    }
}
