using System.IO;
using System.Linq;
using System.Reflection;
using DataBuilder.Kit;
using DataBuilder.Tables;

namespace DataBuilder.Pictures;

/// <summary>Draws the sheets: finds the methods that draw each one, fills what it leaves out with placeholders and
/// checks the result against the table.</summary>
public static class Studio
{
    private static readonly ILookup<string, Painter> Painters = FindPainters();

    /// <summary>The drawn sheet, and the places that show only a placeholder.</summary>
    public static (Canvas Picture, IReadOnlyList<Cell> Missing) Draw(Sheet sheet)
    {
        Canvas picture = Blank(sheet.Width, sheet.Height);
        Paint(picture, sheet, language: null);

        foreach (Cell place in sheet.EmptyPlaces)
        {
            if (!Part(picture, sheet, place).IsEmpty())
                throw new InvalidDataException($"sheet {sheet}: {place} must stay empty");
        }

        // What stands in no row would never be shown.
        Canvas stray = picture.Copy();
        foreach (Cell cell in sheet.Cells)
            Part(stray, sheet, cell).Fill(Colour.None);
        if (sheet.Cells.Count > 0 && stray.Uppermost() is var (x, y))
            throw new InvalidDataException($"sheet {sheet}: drawn at {x},{y}, where data/art/{sheet.Archive}.tsv has no place");

        var missing = sheet.Cells.Where(cell => Part(picture, sheet, cell).IsEmpty()).ToList();
        foreach (Cell cell in missing)
            Placeholder.Draw(Part(picture, sheet, cell), sheet.ToString());
        return (picture, missing);
    }

    /// <summary>The languages that have their own picture of a sheet.</summary>
    public static IEnumerable<string> Languages(Sheet sheet) =>
        Painters[sheet.ToString()].Select(painter => painter.Language).OfType<string>().Distinct();

    /// <summary>A drawn sheet as it looks in a language.</summary>
    public static Canvas InLanguage(Canvas picture, Sheet sheet, string language) => Paint(picture.Copy(), sheet, language);

    /// <summary>Fails when a method draws a sheet that no table lists.</summary>
    public static void CheckPainters(IEnumerable<Sheet> sheets)
    {
        var unknown = Painters.Select(painter => painter.Key).Except(sheets.Select(sheet => sheet.ToString())).ToList();
        if (unknown.Count > 0)
            throw new InvalidDataException($"drawn but in no table: {string.Join(", ", unknown)}");
    }

    private static ILookup<string, Painter> FindPainters() => typeof(Studio).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .SelectMany(method => method.GetCustomAttributes<SheetAttribute>().Select(mark => (method, mark)))
        .SelectMany(found => found.mark.SheetNames.Select(name => (found.method, found.mark, name)))
        .ToLookup(found => $"{found.mark.Archive} {found.name}", found => new Painter(found.method, found.mark.Language));

    private static Canvas Paint(Canvas picture, Sheet sheet, string? language)
    {
        foreach (Painter found in Painters[sheet.ToString()].Where(painter => painter.Language == language))
        {
            object[] arguments = found.Method.GetParameters().Length == 2 ? [picture, sheet.Number ?? 0] : [picture];
            found.Method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        }

        return picture;
    }

    private static Canvas Part(Canvas picture, Sheet sheet, Cell cell)
    {
        if (cell.X + cell.Width > sheet.Width || cell.Y + cell.Height > sheet.Height)
            throw new InvalidDataException($"sheet {sheet}: {cell} lies outside its {sheet.Width}x{sheet.Height}");
        return picture.Part(cell.X, cell.Y, cell.Width, cell.Height);
    }

    private sealed record Painter(MethodInfo Method, string? Language);
}
