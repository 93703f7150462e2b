using System.Linq;

namespace moriv.vanta.io;

/// <summary>Compares the packaged files with the list of sums that was packed beside them. A damaged archive would otherwise
/// show much later, as a missing picture or a failure that names no file.</summary>
public static class Installation
{
    private const string ListName = "contents.txt", LastLine = "end";

    /// <summary>The game can be played without these: in silence, in a face of the system, without its help page.</summary>
    private static readonly string[] Dispensable = ["Fonts/", "howto/", "icon.", "language_pack_", "sound/bgm", "sound/se"];

    /// <summary>The path of a missing or damaged file without which the game cannot start; null when there is none. Other such
    /// files are logged, and count as missing from now on.</summary>
    public static string? Check()
    {
        PackagedFiles files = AssetReader.Files;
        if (ReadList(files) is not { } list)
            return files.PathOf(ListName);

        var damaged = list.AsParallel().AsOrdered().Where(file => !IsWhole(files, file.Name, file.Sum)).ToList();
        foreach ((string name, _) in damaged)
        {
            if (!Dispensable.Any(start => name.StartsWith(start, StringComparison.Ordinal)))
                return files.PathOf(name);
            Engine.EngineLog.Warning($"{files.PathOf(name)} is missing or damaged; the game does without it");
            files.Disregard(name);
        }

        return null;
    }

    private static List<(string Name, string Sum)>? ReadList(PackagedFiles files)
    {
        if (TryLoad(files, ListName) is not { } bytes || System.Text.Encoding.UTF8.GetString(bytes).Split('\n') is not
            [.. var lines, LastLine] || lines.Any(line => line.Length <= FileSum.Length + 2))
            return null;
        return [.. lines.Select(line => (line[(FileSum.Length + 2)..], line[..FileSum.Length]))];
    }

    private static bool IsWhole(PackagedFiles files, string name, string sum) =>
        TryLoad(files, name) is { } bytes && FileSum.Of(bytes) == sum;

    private static byte[]? TryLoad(PackagedFiles files, string name)
    {
        try
        {
            return files.Load(name);
        }
        catch (Exception error) when (error is System.IO.IOException or UnauthorizedAccessException or ArgumentException)
        {
            // The caller names the file.
            return null;
        }
    }
}
