using System.IO;

namespace moriv.vanta.io;

/// <summary>The game's one way to files, sorted by medium: the application's own files, a heap that lives as long as the
/// process, the packaged read-only data, and the save records. A storage object stands for one opened medium; the static
/// shortcuts open it, do one thing and close it.</summary>
public sealed class Storage
{
    public const int FILENAME_MAX = 8;
    public const int FILEEXT_MAX = 3;

    /// <summary>Not supported: opening it gives no storage.</summary>
    public const int MEDIA_MEMORY = 0;
    public const int MEDIA_DATAFOLDER = 1;
    public const int MEDIA_HEAP = 2;
    public const int MEDIA_RESOURCE = 3;
    public const int MEDIA_RECORDSTORE = 4;

    public const int ACCESS_UIM = 1;
    public const int ACCESS_PLATFORM = 2;
    public const int ACCESS_SERIES = 4;
    public const int SHARE_APPLICATION = 8;
    public const int SHARE_CONTENTS_PROVIDER = 16;

    // What the game declared at start; no medium depends on it.
    private static int access_;
    private static int share_;
    private static string? root_;

    private readonly IMedium medium_;
    private readonly bool security_;

    private Storage(IMedium medium, bool security)
    {
        medium_ = medium;
        security_ = security;
    }

    /// <summary>Folder that holds the media's folders: the application's data folder, unless a tool or a test names
    /// another.</summary>
    [System.Diagnostics.CodeAnalysis.AllowNull]
    public static string DataPath
    {
        get => field ?? IApplication.GetCurrentApp().GetDataPath();
        set;
    }

    public static void Setup(int access, int share, string root)
    {
        access_ = access;
        share_ = share;
        root_ = root.EndsWith('/') ? root : root + "/";
    }

    /// <summary>Opens a medium; gives no storage for a number that names none.</summary>
    public static Storage? Open(int media, bool security)
    {
        IMedium? medium = media switch
        {
            MEDIA_HEAP when !Config.USE_HEAP_STORAGE => throw new IOException("media not found"),
            MEDIA_HEAP => HeapMedium.Instance,
            MEDIA_RESOURCE => PackagedMedium.Instance,
            MEDIA_DATAFOLDER or MEDIA_RECORDSTORE => new FolderMedium(GetFolder(media)!),
            _ => null,
        };
        return medium is null ? null : new Storage(medium, security);
    }

    /// <summary>The folder of the application's files or of the save records; none for the other media.</summary>
    public static string? GetFolder(int media) => media switch
    {
        MEDIA_DATAFOLDER => MediaFolders.Base(DataPath) + "files",
        MEDIA_RECORDSTORE => MediaFolders.Base(DataPath) + "rs",
        _ => null,
    };

    public static byte[]? Read(int media, bool security, string filename) => Opened(media, security).Read(filename);

    public static void Write(int media, bool security, string filename, byte[]? data) =>
        Opened(media, security).Write(filename, data);

    public static bool Exists(int media, string filename) => Opened(media, false).Exists(filename);

    public static void Delete(int media, string filename) => Opened(media, false).Delete(filename);

    /// <summary>The keypad phones' short-name rule; no medium asks for it.</summary>
    public static bool _filenameCheck(string filename)
    {
        int dot = filename.LastIndexOf('.');
        int name = dot < 0 ? filename.Length : dot;
        int extension = dot < 0 ? 0 : filename.Length - dot - 1;
        return name is >= 1 and <= FILENAME_MAX && extension <= FILEEXT_MAX;
    }

    /// <summary>The file's whole content, none when it does not exist. A file on the heap is handed out itself, not
    /// copied.</summary>
    public byte[]? Read(string filename) => medium_.Read(Config.ConvertExtension(filename));

    /// <summary>Stores the data whole: after a crash at any moment the file is the old one or the new one.</summary>
    public void Write(string filename, byte[]? data) => medium_.Write(Config.ConvertExtension(filename), data);

    /// <summary>Whether the file exists, or the folder for a name that ends in "/".</summary>
    public bool Exists(string filename) => medium_.Exists(Config.ConvertExtension(filename));

    /// <summary>Removes the file, or the folder with everything in it for a name that ends in "/".</summary>
    public void Delete(string filename) => medium_.Delete(Config.ConvertExtension(filename));

    /// <summary>Length in bytes, -1 when the file does not exist.</summary>
    public int GetSize(string filename) => medium_.GetSize(Config.ConvertExtension(filename));

    /// <summary>Names of all files; none for the packaged data.</summary>
    public string[]? GetFiles() => medium_.GetFiles();

    /// <summary>A medium holds nothing open, so there is nothing to give back.</summary>
    public void Close()
    {
    }

    private static Storage Opened(int media, bool security) =>
        Open(media, security) ?? throw new IOException($"There is no storage medium {media}.");
}
