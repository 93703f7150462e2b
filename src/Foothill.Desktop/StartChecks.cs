/*
 * Checks the libraries, the settings, the saves folder and the packaged data, and turns what is
 * wrong into a HostException with words for the player. The checks do not call one another; those
 * for settings, saves and data build their message through Failure, which picks the language. A
 * check that finds nothing wrong simply returns, two of them with a value for the caller.
 */
using System.IO;
using Engine;
using moriv.common.cfg;
using moriv.vanta.io;

namespace Foothill.Desktop;

/// <summary>What must hold before the game starts. Each check throws a <see cref="HostException"/> that tells the player what
/// is wrong, in their language where the system can say which that is.</summary>
internal static class StartChecks
{
    /// <summary>
    /// Throws directly and in English, without Failure, which would ask Device for the language.
    /// The path is taken from the program's own folder, not from the current directory.
    /// </summary>
    public static void Libraries()
    {
        if (SystemMessage.MissingLibrary() is { } name)
        {
            string path = Path.Combine(AppContext.BaseDirectory, name);
            throw new HostException($"{path} cannot be loaded: it is missing or damaged, or needs a library that this system lacks.\n"
                + SystemMessage.LoadError(path));
        }
    }

    public static Settings ReadSettings()
    {
        try
        {
            // Reading this property can throw, so the first use belongs inside the try.
            return Settings.Current;
        }
        catch (Exception error) when (error is InvalidDataException or UnauthorizedAccessException)
        {
            // The inner error, where there is one, gives the more exact cause, so its message is
            // preferred.
            throw Damaged(Path.Combine(AppContext.BaseDirectory, Settings.FileName),
                $"\n({(error.InnerException ?? error).Message})");
        }
    }

    /// <summary>Two games on the same saves would overwrite each other's.</summary>
    public static IDisposable? ClaimSaves(string folder)
    {
        try
        {
            // The caller owns the claim that comes back and decides when to dispose of it. Errors
            // other than the two caught here pass through unchanged.
            return FolderClaim.Take(folder);
        }
        catch (FolderInUseException)
        {
            throw Failure($"The game is already running on the saves in\n{folder}", $"ゲームはすでに起動しています。\n{folder}");
        }
        catch (UnauthorizedAccessException error)
        {
            throw Failure(
                $"The game cannot write to its folder for saves,\n{folder}\nAllow it, or name another one with --user-data FOLDER.",
                $"セーブ用のフォルダに書き込めません。\n{folder}\n書き込みを許可するか、--user-data で別のフォルダを指定してください。",
                $"\n({error.Message})");
        }
    }

    /// <summary>
    /// Check gives the path of a file that fails, or null when there is none to report.
    /// </summary>
    public static void PackagedData()
    {
        if (Installation.Check() is { } path)
            throw Damaged(path);
    }

    private static HostException Damaged(string path, string detail = "") => Failure(
        $"This file of the game is missing or damaged:\n{path}\nPlease install the game again; your saves stay.",
        $"ゲームのファイルが見つからないか、壊れています。\n{path}\nインストールし直してください。セーブデータは消えません。",
        detail);

    /// <summary>
    /// Only the first preferred language counts: Japanese before English gives the Japanese text,
    /// while English before Japanese, or an empty list, gives the English one. The detail follows
    /// untranslated in both cases.
    /// </summary>
    private static HostException Failure(string english, string japanese, string detail = "") =>
        new((Device.PreferredLocales() is [("ja", _), ..] ? japanese : english) + detail);
}
