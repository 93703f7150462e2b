using System.Linq;
using System.Text.RegularExpressions;
using DataBuilder.Kit;
using DataBuilder.Tables;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Screens;

/// <summary>Every facility as the game assembles it: the main picture, then its add-ons in the order of their depth, as the
/// table places them.</summary>
public static partial class Facilities
{
    private const int Columns = 6, CorridorWalls = 21, AnimalHut = 31, Animals = 5;

    /// <summary>Room for a whole facility with what stands over it.</summary>
    private const int Width = 128;
    private const int Height = 96;

    [Screen("facilities")]
    internal static Canvas Draw(SheetBook sheets)
    {
        var pictures = sheets.Table("bill").Sheets.SelectMany(sheet => sheet.Number!.Value switch
        {
            CorridorWalls => [Corridor(sheets)],
            AnimalHut => Enumerable.Range(0, Animals).Select(animal => Assemble(sheets, AnimalHut, animal)),
            var number => [Assemble(sheets, number, 0)],
        }).ToList();
        int rows = (pictures.Count + Columns - 1) / Columns;
        Canvas screen = Blank(Columns * Width, rows * Height).Fill(Leaf3);
        foreach ((int place, Canvas picture) in pictures.Index())
            screen.Draw(picture, place % Columns * Width, place / Columns * Height - 4);
        return screen;
    }

    /// <summary>A picture that a facility carries.</summary>
    private readonly record struct Part(int Number, Cell Cell, int X, int Y, int Depth);

    /// <summary>A facility with its add-ons. The lower corner of its front cell is in the middle of the last row.</summary>
    private static Canvas Assemble(SheetBook sheets, int number, int kind)
    {
        Sheet facility = sheets.Find("bill", number.ToString());
        Canvas sheet = sheets.Draw(facility);
        Cell main = facility.Cells[0];
        // Pictures of two cells in a row reach further to the side of the second one.
        int shift = main.Placed.Contains("15 px left") ? -15 : main.Placed.Contains("15 px right") ? 15 : 0;
        int left = (Width - main.Width) / 2 + shift, top = Height - main.Height;
        Canvas picture = Blank(Width, Height).Draw(Cut(sheet, main), left, top);
        // Facilities that share a sheet differ in the picture of one add-on.
        foreach (Part part in facility.Cells.SelectMany(Parts).GroupBy(part => part.Number)
            .Select(kinds => kinds.ElementAt(kind % kinds.Count())).OrderBy(part => part.Depth))
            picture.Draw(Cut(sheet, part.Cell), left + part.X, top + part.Y);
        return picture;

        static IEnumerable<Part> Parts(Cell cell) => AddOn().Matches(cell.Placed).Select(match =>
        {
            int Value(string name) => int.Parse(match.Groups[name].Value);
            return new Part(Value("no"), cell, Value("x"), Value("y"), Value("y") + Value("sort"));
        });
    }

    /// <summary>Three cells of a wooden corridor between their walls: a wall never stands alone.</summary>
    private static Canvas Corridor(SheetBook sheets)
    {
        Canvas floors = sheets["map", 5], walls = sheets["bill", CorridorWalls];
        Canvas picture = Blank(Width, Height);
        for (int cell = 0; cell < 3; cell++)
        {
            int x = 64 - 30 * cell, y = 37 + 15 * cell;
            Canvas wall = walls.Part(cell == 1 ? 33 : 0, cell == 0 ? 99 : cell == 1 ? 0 : 66, 33, 33);
            picture.Draw(floors.Part(0, 29 * (cell + 1), 60, 29), x, y).Draw(wall, x - 2, y - 19).Draw(wall, x + 28, y - 4);
        }

        return picture;
    }

    private static Canvas Cut(Canvas sheet, Cell cell) => sheet.Part(cell.X, cell.Y, cell.Width, cell.Height);

    [GeneratedRegex(@"no\. (?<no>\d+) at (?<x>-?\d+),(?<y>-?\d+) sort (?<sort>\d+)")]
    private static partial Regex AddOn();
}
