using System.IO;
using System.Linq;
using System.Text.RegularExpressions;

namespace DataBuilder.Tables;

/// <summary>What one archive's picture sheets hold, read from <c>data/art/ARCHIVE.tsv</c>: tab-separated columns sheet,
/// place, what it shows, where the game puts it, remarks.</summary>
/// <remarks>The place is "whole 256x256" (the sheet's size, perhaps followed by options for the list file),
/// "0,68,19,16 6x1" (cells side by side; "step 30,24" when they do not touch), "empty 0,0,16,16" (stays transparent) or
/// "none" (no such sheet). Rows of the sheet "all" hold for every sheet of the table.</remarks>
public sealed partial class SheetTable
{
    private const string Common = "all";

    private SheetTable(string archive, IReadOnlyList<Sheet> sheets)
    {
        Archive = archive;
        Sheets = sheets;
    }

    public string Archive { get; }

    public IReadOnlyList<Sheet> Sheets { get; }

    public static SheetTable Read(string path)
    {
        var rows = File.ReadLines(path).Skip(1).Select(line => line.Split('\t')).ToList();
        string archive = Path.GetFileNameWithoutExtension(path);
        try
        {
            var common = rows.Where(row => row[0].StartsWith(Common + " ", StringComparison.Ordinal)).ToList();
            var sheets = rows.Except(common)
                .Where(row => row[1] != "none")
                .GroupBy(row => row[0])
                .Select(group => ReadSheet(archive, group.Key, [.. group, .. common.Skip(1)]))
                .ToList();
            return new SheetTable(archive, sheets);
        }
        catch (FormatException fault)
        {
            throw new InvalidDataException($"{path}: {fault.Message}");
        }
    }

    private static Sheet ReadSheet(string archive, string title, List<string[]> rows)
    {
        string[] words = title.Split(' ');
        bool numbered = int.TryParse(words[0], out int number);
        Match whole = WholePlace().Match(rows[0][1]);
        if (!whole.Success)
            throw new FormatException($"the first row of {title} does not give its size");
        var empty = rows.Where(row => row[1].StartsWith("empty ", StringComparison.Ordinal))
            .SelectMany(row => ReadCells(row[1][6..], row)).ToList();
        return new Sheet(
            archive,
            numbered ? number : null,
            numbered ? $"{number}-{FileLetters().Replace(words[1], "")}.png" : words[0],
            int.Parse(whole.Groups["width"].Value),
            int.Parse(whole.Groups["height"].Value),
            whole.Groups["options"].Value,
            [.. rows.Skip(1).Where(row => char.IsAsciiDigit(row[1][0])).SelectMany(row => ReadCells(row[1], row))
                .Where(cell => !empty.Exists(place => place.Holds(cell)))],
            empty);
    }

    private static IEnumerable<Cell> ReadCells(string text, string[] row)
    {
        Match place = CellPlace().Match(text);
        if (!place.Success)
            throw new FormatException($"'{text}' is no place on a sheet");
        int Value(string name, int missing) => place.Groups[name].Success ? int.Parse(place.Groups[name].Value) : missing;
        int width = Value("width", 0), height = Value("height", 0);
        int stepX = Value("stepX", width), stepY = Value("stepY", height);
        for (int down = 0; down < Value("rows", 1); down++)
        {
            for (int across = 0; across < Value("columns", 1); across++)
            {
                int x = Value("x", 0) + across * stepX, y = Value("y", 0) + down * stepY;
                yield return new Cell(x, y, width, height, row[2], row[3]);
            }
        }
    }

    [GeneratedRegex(@"^whole (?<width>\d+)x(?<height>\d+)(?<options>(,[^ ]+)?)$")]
    private static partial Regex WholePlace();

    [GeneratedRegex(@"^(?<x>\d+),(?<y>\d+),(?<width>\d+),(?<height>\d+)( (?<columns>\d+)x(?<rows>\d+))?"
        + @"( step (?<stepX>\d+),(?<stepY>\d+))?$")]
    private static partial Regex CellPlace();

    [GeneratedRegex(@"[^A-Za-z0-9]")]
    private static partial Regex FileLetters();
}

/// <summary>One picture file of an archive. A sheet without a number is found by its file name.</summary>
public sealed record Sheet(string Archive, int? Number, string FileName, int Width, int Height, string Options,
    IReadOnlyList<Cell> Cells, IReadOnlyList<Cell> EmptyPlaces)
{
    public override string ToString() => $"{Archive} {Number?.ToString() ?? FileName}";
}

/// <summary>A place on a sheet that the game cuts out.</summary>
public sealed record Cell(int X, int Y, int Width, int Height, string Shows, string Placed)
{
    public bool Holds(Cell other) => other.X >= X && other.Y >= Y
        && other.X + other.Width <= X + Width && other.Y + other.Height <= Y + Height;

    public override string ToString() => $"{X},{Y},{Width},{Height}";
}
