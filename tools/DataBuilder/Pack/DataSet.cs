using System.Collections.Concurrent;
using System.IO;
using System.Threading.Tasks;
using DataBuilder.Pictures.Title;
using DataBuilder.Sound;

namespace DataBuilder.Pack;

/// <summary>All packed files of the game by their path below <c>Data/</c>.</summary>
public static class DataSet
{
    /// <summary>Makes everything from the repository's <c>data</c> folder, and names what is only a placeholder.</summary>
    public static (IReadOnlyDictionary<string, byte[]> Files, IReadOnlyList<string> Placeholders) Make(string dataFolder)
    {
        var files = new ConcurrentDictionary<string, byte[]>();
        IReadOnlyList<string> pictures = [], sounds = [];
        Parallel.Invoke(
            () => pictures = new SheetArchives(dataFolder).Add(files),
            () => sounds = new SoundFolder(dataFolder).Add(files),
            () => TextTables.Add(Path.Combine(dataFolder, "text"), files),
            () => MapLayouts.Add(Path.Combine(dataFolder, "maps"), files),
            () => new LineupFiles(dataFolder).AddApplications(files),
            () => ProgramIcon.Add(files));
        AddLooseFiles(dataFolder, files);
        new RecordKey(Path.Combine(dataFolder, "settings.json")).Scramble(files);
        Contents.Add(files);
        return (files, [.. pictures, .. sounds]);
    }

    /// <summary>Files that are packed as they lie there: single ones, and archives of which each is a folder.</summary>
    private static void AddLooseFiles(string dataFolder, IDictionary<string, byte[]> files)
    {
        foreach ((string path, byte[] bytes) in LooseFiles.Read(Path.Combine(dataFolder, "files")))
            files[path] = bytes;

        string archives = Path.Combine(dataFolder, "archives");
        foreach (string folder in Directory.Exists(archives) ? Directory.EnumerateDirectories(archives) : [])
        {
            // Archives of pictures take their loose entries in themselves.
            string name = Path.GetFileName(folder) + ".dat";
            if (!files.ContainsKey(name))
                files[name] = ArchiveWriter.Write([.. LooseFiles.Read(folder)]);
        }
    }
}
