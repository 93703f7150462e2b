using System.IO;
using System.Threading;

namespace Engine;

/// <summary>Writes files so that a crash or a full disk leaves the old or the new content, never a part.</summary>
public static class AtomicFile
{
    /// <summary>A program that was killed leaves an unfinished file; no running one takes this long over a file.</summary>
    private static readonly TimeSpan Abandoned = TimeSpan.FromHours(1);
    private static readonly HashSet<string> Tidied = [];

    private const string Ending = ".new";

    private const int Tries = 20, Pause = 50;

    /// <param name="path">The file to write; its folder is made if it is missing.</param>
    /// <param name="ownerOnly">For secrets: no other user of the machine can read the file, at no moment.</param>
    public static void Write(string path, ReadOnlySpan<byte> content, bool ownerOnly = false)
    {
        string folder = Path.GetDirectoryName(Path.GetFullPath(path))!;
        Directory.CreateDirectory(folder);
        string gathered = Gather(path, content, folder, ownerOnly);
        try
        {
            Replace(gathered, path);
        }
        catch
        {
            File.Delete(gathered);
            throw;
        }
    }

    /// <summary>Within one folder this is a rename, which either happens or doesn't. Windows refuses it while another program
    /// reads one of the files, as virus scanners and backups do with every new one; they are done within the second.</summary>
    private static void Replace(string gathered, string path)
    {
        // Only Windows doesn't replace a read-only file.
        if (OperatingSystem.IsWindows())
            AllowWriting(path);

        for (int tries = 1; ; tries++)
        {
            try
            {
                File.Move(gathered, path, overwrite: true);
                return;
            }
            catch (Exception error) when (OperatingSystem.IsWindows() && tries < Tries
                && error is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(Pause);
            }
        }
    }

    /// <summary>Files and folders that were copied from a read-only place often stay read-only.</summary>
    internal static void AllowWriting(string path)
    {
        if (Path.Exists(path) && File.GetAttributes(path) is var copied && copied.HasFlag(FileAttributes.ReadOnly))
            File.SetAttributes(path, copied & ~FileAttributes.ReadOnly);
    }

    /// <summary>Whether a file's name is that of unfinished content.</summary>
    public static bool IsUnfinished(string name) => name.StartsWith('.') && name.EndsWith(Ending, StringComparison.Ordinal);

    private static string Gather(string path, ReadOnlySpan<byte> content, string folder, bool ownerOnly)
    {
        Tidy(folder);
        string temporary = Path.Combine(folder, $".{Path.GetFileName(path)}.{Guid.NewGuid():N}{Ending}");
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, Share = FileShare.None };
        // On Windows the user's data folder is closed to others as a whole.
        if (ownerOnly && !OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        try
        {
            using var file = new FileStream(temporary, options);
            file.Write(content);
            file.Flush(flushToDisk: true);
            return temporary;
        }
        catch
        {
            File.Delete(temporary);
            throw;
        }
    }

    /// <summary>Once for each folder is enough.</summary>
    private static void Tidy(string folder)
    {
        lock (Tidied)
        {
            if (!Tidied.Add(folder))
                return;
        }

        foreach (string file in Directory.GetFiles(folder, ".*" + Ending))
        {
            if (DateTime.UtcNow - File.GetLastWriteTimeUtc(file) > Abandoned)
                File.Delete(file);
        }
    }
}
