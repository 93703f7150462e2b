using System.IO;
using System.Linq;
using System.Reflection;
using DataBuilder.Kit;
using DataBuilder.Pack;
using DataBuilder.Pictures;
using DataBuilder.Tables;

namespace DataBuilder;

/// <summary>Shows painters their work: all sheets of an archive, or a composed screen.</summary>
public static class Preview
{
    private const int ContactWidth = 520;
    private const int Gap = 6;

    /// <summary>The sheets in rows, each place that the game cuts out in a thin frame.</summary>
    public static Canvas Contact(SheetBook sheets, string archive)
    {
        var places = new List<(Sheet Sheet, int X, int Y)>();
        int x = Gap, y = Gap, rowHeight = 0;
        foreach (Sheet sheet in sheets.Table(archive).Sheets)
        {
            if (x > Gap && x + sheet.Width + Gap > ContactWidth)
                (x, y, rowHeight) = (Gap, y + rowHeight + Gap, 0);
            places.Add((sheet, x, y));
            x += sheet.Width + Gap;
            rowHeight = Math.Max(rowHeight, sheet.Height);
        }

        int width = places.Max(place => place.X + place.Sheet.Width) + Gap;
        Canvas contact = Blank(width, y + rowHeight + Gap).Fill(Palette.Stone2);
        foreach ((Sheet sheet, int left, int top) in places)
        {
            foreach (Cell cell in sheet.Cells)
                contact.Frame(left + cell.X - 1, top + cell.Y - 1, cell.Width + 2, cell.Height + 2, Palette.Stone1);
            contact.Draw(sheets.Draw(sheet), left, top);
        }

        return contact;
    }

    public static Canvas Screen(SheetBook sheets, string name)
    {
        IEnumerable<MethodInfo> methods = typeof(Preview).Assembly.GetTypes()
            .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic));
        MethodInfo screen = methods.FirstOrDefault(method => method.GetCustomAttribute<ScreenAttribute>()?.Name == name)
            ?? throw new ArgumentException($"no screen is called {name}");
        return (Canvas)screen.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [sheets], null)!;
    }

    /// <summary>Writes a picture with what the command line asks for: a part of it, a ground, a scale.</summary>
    public static void Save(Canvas picture, IReadOnlyDictionary<string, string> options, string file)
    {
        if (options.TryGetValue("--part", out string? part))
        {
            int[] place = Array.ConvertAll(part.Split(','), int.Parse);
            picture = picture.Part(place[0], place[1], place[2], place[3]);
        }

        if (options.TryGetValue("--ground", out string? ground))
            picture = Blank(picture.Width, picture.Height).Fill(Palette.ByName[ground]).Draw(picture, 0, 0);
        File.WriteAllBytes(file, PngFile.Write(picture.Enlarged(int.Parse(options.GetValueOrDefault("--scale", "1")))));
    }
}
