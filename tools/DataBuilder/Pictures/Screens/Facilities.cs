namespace DataBuilder.Pictures.Screens;

using System.Collections.Generic;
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
    private const int _placeWidth = 128;
    private const int _placeHeight = 96;

    /// <summary>The lowest row of the main pictures within their place.</summary>
    private const int _foot = 92;

    [Screen("facilities")]
    internal static Canvas Draw(SheetBook sheets)
    {
        var facilities = sheets.Table("bill").Sheets;
        var rows = (facilities.Count + _columns - 1) / _columns;
        var screen = new Canvas(_columns * _placeWidth, rows * _placeHeight).Fill(Leaf3);
        for (var number = 0; number < facilities.Count; number++)
        {
            var place = screen.Part(number % _columns * _placeWidth, number / _columns * _placeHeight, _placeWidth, _placeHeight);
            Assemble(place, sheets.Draw(facilities[number]), facilities[number]);
        }

        return screen;
    }

    private static void Assemble(Canvas place, Canvas sheet, Sheet facility)
    {
        var main = facility.Cells[0];
        var (left, top) = ((_placeWidth - main.Width) / 2, _foot - main.Height);
        place.Draw(Cut(sheet, main), left, top);
        var parts = new List<(Cell Cell, int X, int Y, int Depth)>();
        foreach (var cell in facility.Cells)
        {
            parts.AddRange(AddOn().Matches(cell.Placed).Select(match =>
            {
                int Value(string name) => int.Parse(match.Groups[name].Value);
                return (cell, Value("x"), Value("y"), Value("y") + Value("sort"));
            }));
        }

        foreach (var part in parts.OrderBy(part => part.Depth))
            place.Draw(Cut(sheet, part.Cell), left + part.X, top + part.Y);
    }

    private static Canvas Cut(Canvas sheet, Cell cell) => sheet.Part(cell.X, cell.Y, cell.Width, cell.Height);

    [GeneratedRegex(@"no\. \d+ at (?<x>-?\d+),(?<y>-?\d+) sort (?<sort>\d+)")]
    private static partial Regex AddOn();
}
