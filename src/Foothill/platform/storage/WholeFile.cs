using System.IO;

namespace moriv.vanta.io;

/// <summary>Replaces files whole: the new content is written elsewhere, flushed to the disk and then takes the old file's
/// name in one step, so that a crash or a full disk at any moment leaves the old file or the new one.</summary>
internal static class WholeFile
{
    private static readonly object Writing = new();

    /// <summary>Writes a file. <paramref name="workFolder"/> lies on the same disk; what a crash leaves there is overwritten
    /// by the next write of the same name.</summary>
    public static void Write(string path, byte[] data, string workFolder)
    {
        lock (Writing)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            Directory.CreateDirectory(workFolder);
            var fresh = Path.Combine(workFolder, Path.GetFileName(path) + ".new~");
            using (var stream = new FileStream(fresh, FileMode.Create, FileAccess.Write, FileShare.None))
            {
                stream.Write(data);
                stream.Flush(flushToDisk: true);
            }
            File.Move(fresh, path, overwrite: true);
        }
    }

    public static void Delete(string path)
    {
        if (File.Exists(path))
            File.Delete(path);
    }
}
