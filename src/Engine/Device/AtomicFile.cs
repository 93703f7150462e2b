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
    /// <param name="temporaryFolder">Where the new content is gathered first; on the same disk. The file's own folder if null.</param>
    public static void Write(string path, ReadOnlySpan<byte> content, string? temporaryFolder = null)
    {
        var folder = Path.GetDirectoryName(Path.GetFullPath(path))!;
        Directory.CreateDirectory(folder);
        if (temporaryFolder != null) Directory.CreateDirectory(temporaryFolder);
        Tidy(temporaryFolder ?? folder);
        var temporary = Path.Combine(temporaryFolder ?? folder, $".{Path.GetFileName(path)}.{Guid.NewGuid():N}.new");
        try
        {
            using (var file = new FileStream(temporary, FileMode.CreateNew, FileAccess.Write, FileShare.None))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            File.Move(temporary, path, overwrite: true);
        }
        catch
        {
            File.Delete(temporary);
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
