using System.IO;

namespace moriv.vanta.io;

/// <summary>Files below one folder. A name with ':' is a complete path; every other name stays below the folder, whatever
/// it holds, because some names carry texts from a server.</summary>
internal sealed class FolderMedium(string folder) : IMedium
{
    private readonly string folder_ = folder;

    /// <summary>Nothing can be written, as on a full disk: for tests.</summary>
    internal static bool IsFull { get; set; }

    public byte[]? Read(string name) =>
        Permitted(() => Locate(name) is { } path && File.Exists(path) ? File.ReadAllBytes(path) : null);

    public void Write(string name, byte[]? data) => Permitted(() =>
    {
        if (name.Length == 0)
            return;
        if (IsFull)
            throw new IOException("There is no space left.");
        string path = Locate(name) ?? throw new IOException($"The name {name} leads out of its folder.");
        if (IsFolder(path))
            Directory.CreateDirectory(path);
        else
            Engine.AtomicFile.Write(path, data ?? []);
    });

    public bool Exists(string name) =>
        Permitted(() => Locate(name) is { } path && (IsFolder(path) ? Directory.Exists(path) : File.Exists(path)));

    public void Delete(string name) => Permitted(() =>
    {
        if (Locate(name) is not { } path)
            return;
        if (IsFolder(path) && Directory.Exists(path))
            Directory.Delete(path, true);
        else if (File.Exists(path))
            File.Delete(path);
    });

    /// <summary>Needs neither permission to read the file nor room for another one.</summary>
    public void Rename(string name, string newName) => Permitted(() => File.Move(Locate(name)!, Locate(newName)!));

    public int GetSize(string name) =>
        Permitted(() => Locate(name) is { } path && File.Exists(path) ? (int)new FileInfo(path).Length : -1);

    /// <summary>Every file in the folder and below it, named from the folder on.</summary>
    public string[] GetFiles() => Permitted(() =>
    {
        if (!Directory.Exists(folder_))
            return [];
        string[] files = Directory.GetFiles(folder_, "*", SearchOption.AllDirectories);
        files = Array.FindAll(files, file => !Engine.AtomicFile.IsUnfinished(Path.GetFileName(file)));
        return Array.ConvertAll(files, file => Path.GetRelativePath(folder_, file).Replace('\\', '/'));
    });

    private static bool IsFolder(string path) => Path.EndsInDirectorySeparator(path);

    /// <summary>The complete path of a name; none for the empty name, which would stand for the whole medium, and for one
    /// that leads out of the folder.</summary>
    private string? Locate(string name)
    {
        if (name.Length == 0)
            return null;
        if (name.Contains(':'))
            return name;
        string root = Path.GetFullPath(folder_) + Path.DirectorySeparatorChar;
        string path = Path.GetFullPath(root + name);
        return path.Length > root.Length && path.StartsWith(root, StringComparison.Ordinal) ? path : null;
    }

    private static void Permitted(Action access) => Permitted(() =>
    {
        access();
        return true;
    });

    private static T Permitted<T>(Func<T> access)
    {
        try
        {
            return access();
        }
        catch (Exception e) when (e is UnauthorizedAccessException or System.Security.SecurityException)
        {
            throw new NotPermitException(NotPermitException.PermissionType.Storage, e.Message, e);
        }
    }
}
