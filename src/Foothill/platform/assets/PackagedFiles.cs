using System.IO;

namespace moriv.vanta.io;

/// <summary>The folder of packaged files. A file may be stored with or without its extension, and a name never leads out of
/// the folder.</summary>
internal sealed class PackagedFiles(string folder)
{
    private readonly string root_ = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;

    public static PackagedFiles BesideProgram() => new(Path.Combine(AppContext.BaseDirectory, "Data"));

    public bool Has(string name) => Find(name) is not null;

    public byte[]? Load(string name) => Find(name) is { } path ? File.ReadAllBytes(path) : null;

    /// <summary>The complete path of a file.</summary>
    public string? Find(string name)
    {
        var path = Path.GetFullPath(root_ + name);
        if (!path.StartsWith(root_, StringComparison.Ordinal))
            return null;
        if (File.Exists(path))
            return path;
        var stem = Path.ChangeExtension(path, null);
        return File.Exists(stem) ? stem : null;
    }
}
