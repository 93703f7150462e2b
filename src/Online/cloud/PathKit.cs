using System.IO;
using System.Linq;
using static online.GameSystemInfo;

namespace online;

/// <summary>Where the online edition's files lie on each kind of machine, and which names from outside may become files.
/// </summary>
public static class PathKit
{
    public const string SUFFIX = ".txt", PREFIX = "file://", FORMAT = ".vanta3d";

    private const int LongestName = 128;

    /// <summary>What the game itself keeps in the player's folder, or will; and what Windows takes for devices. With any ending.
    /// </summary>
    private static readonly string[] TakenNames =
    [
        "configure", "phone_log", "HighLevelPlayer", "rs", "files", "device", "tmp", "sd", "Config", "DownloadRes",
        "con", "prn", "aux", "nul", .. Enumerable.Range(0, 10).SelectMany(port => new[] { "com" + port, "lpt" + port }),
    ];

    /// <summary>The player's folder, ending in "/".</summary>
    public static string RESROOT => PersistentDataPath.Replace(Path.DirectorySeparatorChar, '/') + "/";

    internal static bool IsWindows => IsWindowsPlatform || (IsEditor && !IsMacEditor);

    private static bool IsMacEditor => IsEditor && OperatingSystem.IsMacOS();

    private static bool IsPhone => IsAndroindPlatform || IsIPhonePlatform;

    public static string GetStreamingAssetsPath(string p_filename) => GetStreamingAssetsPathByExt(p_filename, FORMAT);

    /// <summary>The address of a shipped file; empty on a machine that has none.</summary>
    public static string GetStreamingAssetsPathByExt(string p_filename, string p_ext)
    {
        string path = GetStreamingPathByExt(p_filename, p_ext);
        return IsAndroindPlatform || path.Length == 0 ? path : PREFIX + path;
    }

    /// <summary>The path of a shipped file; empty on a machine that has none.</summary>
    public static string GetStreamingPathByExt(string p_filename, string p_ext) =>
        IsPhone || IsWindows || IsMacEditor ? $"{StreamingAssetsPath}/{p_filename}{p_ext}" : "";

    /// <summary>Where the player keeps files of their own.</summary>
    public static string GetStoragePath() => IsAndroindPlatform ? IMachine.Current.PicturesFolder : "d:/movie";

    public static string GetOSDataPath(string p_filename) => IsMacEditor ? PersistentDataPath + p_filename : Writable(p_filename);

    public static string GetURLPath(string p_filename, bool needPreFix, bool needFormat) =>
        (needPreFix ? PREFIX : "") + Writable(p_filename) + (needFormat ? FORMAT : "");

    public static string getFileName(string path) => path[(path.LastIndexOf('/') + 1)..];

    /// <summary>Empty for a bare name.</summary>
    public static string getFileDir(string path) => path.Replace('\\', '/')[..Math.Max(0, path.LastIndexOfAny(['/', '\\']))];

    public static void CreateDirIfNotExists(string path)
    {
        if (getFileDir(path) is { Length: > 0 } folder)
            Directory.CreateDirectory(folder);
    }

    /// <summary>One step of a path that leads nowhere else on any system.</summary>
    public static bool IsPlainName(string name) => name is [not '.', ..] and [.., not '.'] and { Length: <= LongestName }
        && !name.Contains("..") && name.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-' or '.');

    /// <summary>A plain name that means nothing to the game.</summary>
    public static bool IsFreeName(string name) =>
        IsPlainName(name) && !TakenNames.Contains(name.Split('.')[0], StringComparer.OrdinalIgnoreCase);

    /// <summary>The file of this name in the player's folder; null, with a warning, for a name that is not free.</summary>
    public static string? FileOf(string name)
    {
        if (IsFreeName(name))
            return RESROOT + name;
        Debug.LogWarning("A file name was refused: " + Uri.EscapeDataString(name[..Math.Min(name.Length, LongestName)]));
        return null;
    }

    /// <summary>Whether a browser may be sent there.</summary>
    public static bool IsWebPage(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out Uri? page) && page.Scheme is "http" or "https";

    /// <summary>Null when the file is missing or cannot be read.</summary>
    internal static byte[]? ReadIfThere(string? path)
    {
        try
        {
            return File.Exists(path) ? File.ReadAllBytes(path) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning(error.Message);
            return null;
        }
    }

    private static string Writable(string name) =>
        IsPhone || IsMacEditor ? RESROOT + name : IsWindows ? $"{DataPath}/cache/{name}" : "";
}
