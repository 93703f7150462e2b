/*
 * Looks up a sheet by archive and name and draws it on first request, through Find, Table and
 * Studio. Tables and pictures are kept for the life of the book, so later changes to a table file
 * do not show.
 */
using System.IO;
using System.Linq;
using DataBuilder.Kit;
using DataBuilder.Tables;

namespace DataBuilder.Pictures;

/// <summary>The drawn sheets by archive and number or file name, for previews; with a language, as they look in it.</summary>
public sealed class SheetBook(string dataFolder, string? language = null)
{
    private readonly Dictionary<string, SheetTable> tables_ = [];
    private readonly Dictionary<Sheet, Canvas> drawn_ = [];

    public Canvas this[string archive, int number] => Draw(Find(archive, number.ToString()));

    public Canvas Draw(Sheet sheet)
    {
        if (drawn_.TryGetValue(sheet, out Canvas? picture))
            return picture;
        picture = Studio.Draw(sheet).Picture;
        // The language's methods paint on a copy of the finished sheet; without such methods the
        // copy stays as it was.
        return drawn_[sheet] = language is null ? picture : Studio.InLanguage(picture, sheet, language);
    }

    /// <summary>
    /// A number is compared as text, so "7" finds sheet 7.
    /// </summary>
    public Sheet Find(string archive, string name) => Table(archive).Sheets
        .FirstOrDefault(sheet => sheet.Number?.ToString() == name || sheet.FileName == name)
        ?? throw new ArgumentException($"{archive} has no sheet {name}");

    public SheetTable Table(string archive)
    {
        if (!tables_.TryGetValue(archive, out SheetTable? table))
            tables_[archive] = table = SheetTable.Read(Path.Combine(dataFolder, "art", archive + ".tsv"));
        return table;
    }
}
