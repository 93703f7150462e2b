using System.IO;
using System.Linq;
using System.Text;

namespace DataBuilder.Pack;

/// <summary>The folder of packed data. Only what changed is written, each file whole or not at all, and only one build
/// writes at a time, so a program that starts meanwhile always finds complete files. A list beside it names the placeholders.
/// </summary>
public static class DataFolder
{
    public static int Write(string folder, IReadOnlyDictionary<string, byte[]> files, IEnumerable<string> placeholders)
    {
        Directory.CreateDirectory(folder);
        using FileStream lockFile = Lock(folder + ".lock");
        int changed = files.Count(file => WriteFile(Path.Combine(folder, file.Key), file.Value));

        foreach (string path in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).ToList())
        {
            if (!files.ContainsKey(Path.GetRelativePath(folder, path).Replace('\\', '/')))
                File.Delete(path);
        }

        WriteFile(folder + ".placeholders", Encoding.UTF8.GetBytes(string.Concat(placeholders.Select(one => one + "\n"))));
        return changed;
    }

    private static bool WriteFile(string path, byte[] bytes)
    {
        if (File.Exists(path) && File.ReadAllBytes(path).AsSpan().SequenceEqual(bytes))
            return false;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        string unfinished = path + ".new";
        File.WriteAllBytes(unfinished, bytes);
        File.Move(unfinished, path, overwrite: true);
        return true;
    }

    private static FileStream Lock(string path)
    {
        for (int attempt = 0; ; attempt++)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (attempt < 600)
            {
                System.Threading.Thread.Sleep(100);
            }
        }
    }
}
