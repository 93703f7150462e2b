using System;
using System.Collections.Generic;
using System.IO;

namespace Engine;

/// <summary>Writes files so that a crash or a full disk leaves the old or the new content, never a part.</summary>
public static class AtomicFile
{
    // A program that was killed leaves an unfinished file; no running one takes this long over a file.
    static readonly TimeSpan Abandoned = TimeSpan.FromHours(1);
    static readonly HashSet<string> tidied = [];

    /// <param name="path">The file to write; its folder is made if it is missing.</param>
    /// <param name="temporaryFolder">Where the new content is gathered first. The file's own folder if null, or if that lies on
    /// another disk.</param>
    /// <param name="ownerOnly">For secrets: no other user of the machine can read the file, at no moment.</param>
    public static void Write(string path, ReadOnlySpan<byte> content, string? temporaryFolder = null, bool ownerOnly = false)
    {
        var folder = Path.GetDirectoryName(Path.GetFullPath(path))!;
        Directory.CreateDirectory(folder);
        var gathered = Gather(path, content, temporaryFolder ?? folder, ownerOnly);
        try
        {
            Rename(gathered, path);
        }
        catch (IOException) when (temporaryFolder != null)
        {
            Rename(Gather(path, content, folder, ownerOnly), path);
        }
    }

    static string Gather(string path, ReadOnlySpan<byte> content, string folder, bool ownerOnly)
    {
        Directory.CreateDirectory(folder);
        Tidy(folder);
        var temporary = Path.Combine(folder, $".{Path.GetFileName(path)}.{Guid.NewGuid():N}.new");
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, Share = FileShare.None };
        // On Windows the user's data folder is closed to others as a whole.
        if (ownerOnly && !OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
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

    // Between disks a move copies, which can stop halfway. Replacing never does; only a new file has to be moved.
    static void Rename(string temporary, string path)
    {
        var isNew = !File.Exists(path);
        try
        {
            if (isNew) File.Move(temporary, path, overwrite: true);
            else File.Replace(temporary, path, null, ignoreMetadataErrors: true);
        }
        catch
        {
            File.Delete(temporary);
            if (isNew) File.Delete(path);
            throw;
        }
    }

    // Once for each folder is enough.
    static void Tidy(string folder)
    {
        lock (tidied)
            if (!tidied.Add(folder)) return;
        foreach (var file in Directory.GetFiles(folder, ".*.new"))
            if (DateTime.UtcNow - File.GetLastWriteTimeUtc(file) > Abandoned) File.Delete(file);
    }
}
