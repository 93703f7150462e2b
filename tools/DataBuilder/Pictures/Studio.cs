namespace DataBuilder.Pictures;

using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using DataBuilder.Kit;
using DataBuilder.Tables;

/// <summary>Draws the sheets: finds the methods that draw each one, fills what it leaves out with placeholders and
/// checks the result against the table.</summary>
public static class Studio
{
    private static readonly ILookup<string, MethodInfo> _painters = FindPainters();

    /// <summary>The drawn sheet, and the places that show only a placeholder.</summary>
    public static (Canvas Picture, IReadOnlyList<Cell> Missing) Draw(Sheet sheet)
    {
        var picture = new Canvas(sheet.Width, sheet.Height);
        foreach (var painter in _painters[sheet.ToString()])
            Paint(painter, picture, sheet);

        foreach (var place in sheet.EmptyPlaces)
        {
            if (!Part(picture, sheet, place).IsEmpty())
                throw new InvalidDataException($"sheet {sheet}: {place} must stay empty");
        }

        var missing = sheet.Cells.Where(cell => Part(picture, sheet, cell).IsEmpty()).ToList();
        foreach (var cell in missing)
            Placeholder.Draw(Part(picture, sheet, cell), sheet.ToString());
        return (picture, missing);
    }

    /// <summary>Fails when a method draws a sheet that no table lists.</summary>
    public static void CheckPainters(IEnumerable<Sheet> sheets)
    {
        var unknown = _painters.Select(painter => painter.Key).Except(sheets.Select(sheet => sheet.ToString())).ToList();
        if (unknown.Count > 0)
            throw new InvalidDataException($"drawn but in no table: {string.Join(", ", unknown)}");
    }

    private static ILookup<string, MethodInfo> FindPainters() => typeof(Studio).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .SelectMany(method => method.GetCustomAttributes<SheetAttribute>().Select(mark => (method, mark)))
        .SelectMany(found => found.mark.SheetNames.Select(name => (found.method, name: $"{found.mark.Archive} {name}")))
        .ToLookup(found => found.name, found => found.method);

    private static void Paint(MethodInfo painter, Canvas picture, Sheet sheet)
    {
        object[] arguments = painter.GetParameters().Length == 2 ? [picture, sheet.Number ?? 0] : [picture];
        painter.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }

    private static Canvas Part(Canvas picture, Sheet sheet, Cell cell)
    {
        if (cell.X + cell.Width > sheet.Width || cell.Y + cell.Height > sheet.Height)
            throw new InvalidDataException($"sheet {sheet}: {cell} lies outside its {sheet.Width}x{sheet.Height}");
        return picture.Part(cell.X, cell.Y, cell.Width, cell.Height);
    }
}
