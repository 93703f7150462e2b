using System.IO;
using System.Linq;

namespace DataBuilder.Pack;

/// <summary>Files that are packed as they lie in the repository.</summary>
public static class LooseFiles
{
    /// <summary>All files below a folder by their path in it, in the same order on every machine; none without it.</summary>
    public static IEnumerable<KeyValuePair<string, byte[]>> Read(string folder) => !Directory.Exists(folder) ? [] :
        Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(path => KeyValuePair.Create(Path.GetRelativePath(folder, path).Replace('\\', '/'), path))
            .OrderBy(file => file.Key, StringComparer.Ordinal)
            .Select(file => KeyValuePair.Create(file.Key, File.ReadAllBytes(file.Value)));
}
