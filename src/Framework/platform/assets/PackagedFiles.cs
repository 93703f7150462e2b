using System.IO;

namespace moriv.vanta.io;

/// <summary>The folder of packaged files. A file may be stored with or without its extension, and a name never leads out of
/// the folder.</summary>
internal sealed class PackagedFiles(string folder)
{
    private readonly string root_ = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
    private readonly HashSet<string> disregarded_ = [];

    public static PackagedFiles BesideProgram() => new(Path.Combine(AppContext.BaseDirectory, "Data"));

    public bool Has(string name) => Find(name) is not null;

    public byte[]? Load(string name) => Find(name) is { } path ? File.ReadAllBytes(path) : null;

    /// <summary>A damaged file counts as missing. Called at the start, before anybody reads.</summary>
    public void Disregard(string name) => disregarded_.Add(PathOf(name));

    /// <summary>Where a file should lie.</summary>
    public string PathOf(string name) => Path.GetFullPath(root_ + name);

    /// <summary>The complete path of a file.</summary>
    public string? Find(string name)
    {
        string path = PathOf(name);
        if (!path.StartsWith(root_, StringComparison.Ordinal) || disregarded_.Contains(path))
            return null;
        if (File.Exists(path))
            return path;
        string stem = Path.ChangeExtension(path, null);
        return File.Exists(stem) ? stem : null;
    }
}
