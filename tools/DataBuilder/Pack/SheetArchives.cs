/*
 * Builds one .dat archive for each archive name among the sheets. The constructor reads the tables
 * and animations and has them checked; Add then draws the sheets in parallel and fills each
 * archive in turn. An archive's entries gather in one dictionary, to which pictures, lists,
 * animations and loose files are added by name. A later step therefore replaces an entry of the
 * same name, and the order of the steps matters.
 */
using System.IO;
using System.Linq;
using System.Text;
using DataBuilder.Formats;
using DataBuilder.Kit;
using DataBuilder.Pictures;
using DataBuilder.Tables;

namespace DataBuilder.Pack;

/// <summary>The archives of picture sheets and animations, one for every table in <c>data/art</c>.</summary>
public sealed class SheetArchives
{
    /// <summary>
    /// The table of this name lies in the same folder but is not read as a table of sheets.
    /// </summary>
    private const string SoundTable = "sound";

    private readonly string dataFolder_;
    private readonly List<SheetTable> tables_;
    private readonly Dictionary<string, IReadOnlyList<Animation>> animations_;

    public SheetArchives(string dataFolder)
    {
        dataFolder_ = dataFolder;
        tables_ = Directory.EnumerateFiles(Path.Combine(dataFolder, "art"), "*.tsv").Order(StringComparer.Ordinal)
            .Where(path => Path.GetFileNameWithoutExtension(path) != SoundTable)
            .Select(SheetTable.Read).ToList();
        // The file name without its ending is the archive's name, by which AddAnimations finds the
        // animations again.
        animations_ = Directory.EnumerateFiles(Path.Combine(dataFolder, "seb"), "*.txt")
            .ToDictionary(path => Path.GetFileNameWithoutExtension(path), AnimationFile.Read);
        Studio.CheckPainters(tables_.SelectMany(table => table.Sheets));
        GameNumbers.Check(tables_.ToDictionary(table => table.Archive), animations_);
    }

    /// <summary>Draws and packs everything, and names the pictures that are placeholders.</summary>
    public IReadOnlyList<string> Add(IDictionary<string, byte[]> files)
    {
        // Sheets are drawn on several threads, so painters must not change anything they share.
        // AsOrdered keeps the order of the tables, on which the lists and the report of
        // placeholders depend.
        var sheets = tables_.SelectMany(table => table.Sheets).AsParallel().AsOrdered()
            .Select(sheet => (Sheet: sheet, Drawn: Studio.Draw(sheet)))
            .Select(drawn => (drawn.Sheet, Entries: Entries(drawn.Sheet, drawn.Drawn.Picture), drawn.Drawn.Missing))
            .ToList();
        foreach (string archive in sheets.Select(sheet => sheet.Sheet.Archive).Distinct())
        {
            var own = sheets.Where(sheet => sheet.Sheet.Archive == archive).ToList();
            // Two sheets with the same file name in one archive make ToDictionary throw, so no
            // picture is lost unnoticed.
            var entries = own.SelectMany(sheet => sheet.Entries).ToDictionary();
            // A sheet without a number is packed but not listed.
            AddList(entries, "img.inf", own.Where(sheet => sheet.Sheet.Number is not null)
                .Select(sheet => $"{sheet.Sheet.Number}\t{sheet.Sheet.FileName}{sheet.Sheet.Options}"));
            AddAnimations(archive, entries);
            // Loose files come after the generated entries and win over them where names are
            // equal.
            AddLooseEntries(archive, entries);
            if (archive == LineupFiles.Archive)
                new LineupFiles(dataFolder_).AddEntries(entries);
            files[archive + ".dat"] = ArchiveWriter.Write(entries);
        }

        return [.. sheets.SelectMany(sheet => sheet.Missing.Select(cell => $"{sheet.Sheet} {cell}: {cell.Shows}"))];
    }

    /// <summary>The sheet's file, and one in the folder of each language that has its own: the game looks there first.</summary>
    private static List<(string Name, byte[] Bytes)> Entries(Sheet sheet, Canvas picture) =>
    [
        (sheet.FileName, PngFile.Write(picture)),
        .. Studio.Languages(sheet).Select(language =>
            ($"{language}.lproj/{sheet.FileName}", PngFile.Write(Studio.InLanguage(picture, sheet, language)))),
    ];

    private void AddAnimations(string archive, Dictionary<string, byte[]> entries)
    {
        IReadOnlyList<Animation> animations = animations_.GetValueOrDefault(archive, []);
        // An animation with an Original gets no file from here, yet the list below still names it.
        foreach (Animation animation in animations.Where(animation => animation.Original is null))
            entries[animation.FileName] = SebFile.Write(animation);
        AddList(entries, "seb.inf",
            animations.Select(animation => $"{animation.Number}\t{animation.FileName}{animation.Options}"));
    }

    /// <summary>Files that the archive holds besides its pictures, as they lie in <c>data/archives</c>.</summary>
    private void AddLooseEntries(string archive, Dictionary<string, byte[]> entries)
    {
        foreach ((string name, byte[] bytes) in LooseFiles.Read(Path.Combine(dataFolder_, "archives", archive)))
            entries[name] = bytes;
    }

    /// <summary>
    /// Without lines there is no entry at all, rather than an empty one.
    /// </summary>
    private static void AddList(Dictionary<string, byte[]> entries, string name, IEnumerable<string> lines)
    {
        string text = string.Join('\n', lines);
        if (text.Length > 0)
            entries[name] = Encoding.UTF8.GetBytes(text);
    }
}
