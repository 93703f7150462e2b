/*
 * Turns text drawings of maps into run-length coded ASCII layouts. Add goes through a folder's
 * text files and hands the lines of each to Make, which splits them into a ground part and an
 * optional part with corner heights. Make checks both sizes and then runs Section three times over
 * the same cells, each time with another function that gives a cell's number. A drawing that
 * breaks a rule ends in an InvalidDataException, to which Add puts the path.
 */
using System.IO;
using System.Linq;
using System.Text;
using DataBuilder.Kit;
using DataBuilder.Pictures.Land;
using form;

namespace DataBuilder.Pack;

/// <summary>Turns the drawn maps of <c>data/maps</c> into the layouts that a new school starts from: three sections, each with
/// the size and then runs of a value and a count, row by row. They hold the cells' occupants, tiles and heights.</summary>
public static class MapLayouts
{
    /// <summary>
    /// Level and slope share one number, level times 20 plus slope, so a slope has to stay below 20
    /// to be told from the next level.
    /// </summary>
    private const int LevelSize = 20;

    /// <summary>Surfaces people walk on, by letter: the first tile of the family.</summary>
    private static readonly Dictionary<char, int> Surfaces = new()
    {
        ['='] = 40,
        ['-'] = 60,
        ['#'] = 100,
        ['"'] = 120,
        ['%'] = 140,
    };

    /// <summary>
    /// Letters of cells without an occupant. The value is the finished tile, not the start of a
    /// family as in Surfaces.
    /// </summary>
    private static readonly Dictionary<char, int> FreeLooks = new() { ['.'] = 1, [','] = 20, [':'] = 21 };

    public static void Add(string folder, IDictionary<string, byte[]> files)
    {
        foreach (string path in Directory.EnumerateFiles(folder, "*.txt"))
        {
            try
            {
                files["maps/" + Path.GetFileName(path)] = Encoding.ASCII.GetBytes(Make(File.ReadAllLines(path)));
            }
            catch (InvalidDataException fault)
            {
                throw new InvalidDataException($"{path}: {fault.Message}");
            }
        }
    }

    public static string Make(IEnumerable<string> lines)
    {
        var drawn = lines.Where(line => !line.StartsWith('#')).ToList();
        string[] ground = drawn.TakeWhile(line => line.Length > 0).ToArray();
        // The one row more that is skipped is the empty line after the ground. Without heights
        // nothing is left here, and the map is flat.
        string[] corners = drawn.Skip(ground.Length + 1).ToArray();
        if (ground.Length == 0)
            throw new InvalidDataException("no ground is drawn");
        CheckSize(ground, ground.Length, ground[0].Length, "ground");
        // Heights belong to corners, so there is one more row and column than cells: a ground of 3
        // by 2 needs 3 rows of 4 digits.
        if (corners.Length > 0)
            CheckSize(corners, ground.Length + 1, ground[0].Length + 1, "heights");

        // The occupants come first because Occupant refuses unknown letters; Tile can then look up
        // its letter without a check.
        return Section(ground, (x, y) => Occupant(ground[y][x])) + Section(ground, (x, y) => Tile(ground, x, y))
            + Section(ground, (x, y) => corners.Length == 0 ? 0 : Height(corners, x, y));
    }

    private static void CheckSize(string[] rows, int height, int width, string what)
    {
        if (rows.Length != height || rows.Any(row => row.Length != width))
            throw new InvalidDataException($"the {what} must have {height} rows of {width}");
    }

    /// <summary>
    /// Runs go on over the ends of rows. The values 0 0 1 and 1 1 0 in two rows of three become
    /// "3,2,0,2,1,3,0,1_".
    /// </summary>
    private static string Section(string[] ground, Func<int, int, int> value)
    {
        var section = new StringBuilder($"{ground[0].Length},{ground.Length}");
        // Starting with the first cell's value and a count of 0 keeps the loop from closing an
        // empty run at cell 0.
        int run = value(0, 0), count = 0;
        for (int cell = 0; cell < ground.Length * ground[0].Length; cell++)
        {
            int next = value(cell % ground[0].Length, cell / ground[0].Length);
            if (next != run)
            {
                section.Append($",{run},{count}");
                (run, count) = (next, 0);
            }

            count++;
        }

        return section.Append($",{run},{count}_").ToString();
    }

    private static int Occupant(char letter) => letter == '~' ? 2 : Surfaces.ContainsKey(letter) ? 1
        : FreeLooks.ContainsKey(letter) ? 0 : throw new InvalidDataException($"nothing is drawn with '{letter}'");

    private static int Tile(string[] ground, int x, int y)
    {
        char letter = ground[y][x];
        if (FreeLooks.TryGetValue(letter, out int look))
            return look;

        // Each neighbour with the same letter adds its bit, and the sum picks the tile. Cells
        // beyond the edge count as different, so a surface is closed off there.
        int sides = (At(x - 1, y) ? SurfaceTiles.West : 0) | (At(x + 1, y) ? SurfaceTiles.East : 0)
            | (At(x, y - 1) ? SurfaceTiles.North : 0) | (At(x, y + 1) ? SurfaceTiles.South : 0);
        if (letter == '~')
            return SurfaceTiles.Pond[sides];
        int first = Surfaces[letter];
        // A table entry below 0 falls back to the first tile of the family.
        return first + Math.Max((int)(letter == '"' ? SurfaceTiles.Pond : SurfaceTiles.Paved)[sides], 0);

        bool At(int x, int y) => y >= 0 && y < ground.Length && x >= 0 && x < ground[y].Length && ground[y][x] == letter;
    }

    /// <summary>A cell has the level of its lowest corner, and the slope that leads to the others.</summary>
    private static int Height(string[] corners, int x, int y)
    {
        char top = corners[y][x], right = corners[y][x + 1], bottom = corners[y + 1][x + 1], left = corners[y + 1][x];
        ushort lowest = Math.Min(Math.Min(top, right), Math.Min(bottom, left));
        var cell = new SlopedCell(top > lowest, right > lowest, bottom > lowest, left > lowest);
        // FindIndex gives -1 where no shape matches, so slope 0 means none and the shapes count
        // from 1.
        int slope = Array.FindIndex(Slopes.Shapes, shape => shape.Cell == cell) + 1;
        if (slope == 0 && cell != new SlopedCell(false, false, false, false)
            || Math.Max(Math.Max(top, right), Math.Max(bottom, left)) > lowest + 1)
            throw new InvalidDataException($"no slope fits the corners of cell {x},{y}");
        // With top and left at '1' and right and bottom at '2', the third shape in the table would
        // give 1 * 20 + 3 = 23.
        return (lowest - '0') * LevelSize + slope;
    }
}
