namespace DataBuilder.Pictures.Screens;

using System.Linq;
using System.Text.RegularExpressions;
using DataBuilder.Kit;
using DataBuilder.Tables;
using static DataBuilder.Kit.Palette;

/// <summary>Every facility as the game assembles it: the main picture, then its add-ons in the order of their depth, as the
/// table places them.</summary>
public static partial class Facilities
{
    private const int _columns = 6;

    /// <summary>Room for a whole facility with what stands over it.</summary>
    private const int _width = 128;
    private const int _height = 96;

    [Screen("facilities")]
    internal static Canvas Draw(SheetBook sheets)
    {
        var facilities = sheets.Table("bill").Sheets;
        var rows = (facilities.Count + _columns - 1) / _columns;
        var screen = new Canvas(_columns * _width, rows * _height).Fill(Leaf3);
        for (var place = 0; place < facilities.Count; place++)
        {
            var picture = Assemble(sheets, facilities[place].Number!.Value);
            screen.Draw(picture, place % _columns * _width, place / _columns * _height - 4);
        }

        return screen;
    }

    /// <summary>A facility with its add-ons. The lower corner of its front cell is in the middle of the last row.</summary>
    public static Canvas Assemble(SheetBook sheets, int number)
    {
        var facility = sheets.Find("bill", number.ToString());
        var sheet = sheets.Draw(facility);
        var main = facility.Cells[0];
        // Pictures of two cells in a row reach further to the side of the second one.
        var shift = main.Placed.Contains("15 px left") ? -15 : main.Placed.Contains("15 px right") ? 15 : 0;
        var (left, top) = ((_width - main.Width) / 2 + shift, _height - main.Height);
        var picture = new Canvas(_width, _height).Draw(Cut(sheet, main), left, top);
        var parts = facility.Cells.SelectMany(cell => AddOn().Matches(cell.Placed).Select(match =>
        {
            int Value(string name) => int.Parse(match.Groups[name].Value);
            return (Number: Value("no"), Cell: cell, X: Value("x"), Y: Value("y"), Depth: Value("y") + Value("sort"));
        }));
        // Facilities that share a sheet differ in the picture of one add-on: the first stands for all.
        foreach (var part in parts.DistinctBy(part => part.Number).OrderBy(part => part.Depth))
            picture.Draw(Cut(sheet, part.Cell), left + part.X, top + part.Y);
        return picture;
    }

    private static Canvas Cut(Canvas sheet, Cell cell) => sheet.Part(cell.X, cell.Y, cell.Width, cell.Height);

    [GeneratedRegex(@"no\. (?<no>\d+) at (?<x>-?\d+),(?<y>-?\d+) sort (?<sort>\d+)")]
    private static partial Regex AddOn();
}
