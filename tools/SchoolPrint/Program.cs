using System.IO;
using System.Linq;
using DataBuilder.Pack;
using DataBuilder.Pictures;
using DataBuilder.Pictures.Land;
using form;
using java.util;
using moriv.common.cfg;
using moriv.vanta.util;

namespace SchoolPrint;

/// <summary>Prints what a school is made of: <c>dotnet run --project tools/SchoolPrint -- lessons Name Hiyou</c>.</summary>
internal static class Program
{
    private static int Main(string[] words)
    {
        Config.PRINT = false;
        Language.TranslateEnable = false;
        GameForm.Rnd = new JRandom(1);
        GameForm.NewGamePara();
        switch (words)
        {
            case ["map", var map, var file, .. var rest] when file.EndsWith(".png", StringComparison.Ordinal)
                && Enum.TryParse(rest.FirstOrDefault("spring"), ignoreCase: true, out Season season):
                Open(map);
                File.WriteAllBytes(file, PngFile.Write(new MapPicture(new SheetBook(SourceFolder.Find()), season).Draw()));
                return 0;
            case ["map", var map, var layer] when MapLayers.Names.Contains(layer):
                Open(map);
                foreach (string line in MapLayers.Read(layer))
                    Console.WriteLine(line);
                return 0;
            case ["map", var map, var name, .. var columns] when Find(name) is { } family:
                Open(map);
                Print(family.Read(columns));
                return 0;
            case [var name, .. var columns] when Find(name) is { } family:
                Print(family.Read(columns));
                return 0;
            default:
                Console.Error.WriteLine("usage: SchoolPrint TABLE [COLUMN ...]");
                Console.Error.WriteLine("  " + string.Join(' ', Family.All.Select(family => family.Name)));
                Console.Error.WriteLine("       SchoolPrint map NUMBER TABLE [COLUMN ...]");
                Console.Error.WriteLine("       SchoolPrint map NUMBER " + string.Join('|', MapLayers.Names)
                    + "|FILE.png [SEASON]");
                return 2;
        }
    }

    private static Family? Find(string name) => Family.All.FirstOrDefault(family => family.Name == name);

    /// <summary>Founds a school on a map.</summary>
    private static void Open(string map)
    {
        GameForm.MapFieldPoint[0] = int.Parse(map);
        GameForm.StartNewSchool();
    }

    private static void Print(List<string[]> rows)
    {
        int[] widths = rows[0].Select((_, column) => rows.Max(row => Width(row[column]))).ToArray();
        foreach (string[] row in rows)
        {
            IEnumerable<string> cells = row.Select((cell, column) => cell + new string(' ', widths[column] - Width(cell)));
            Console.WriteLine(string.Join("  ", cells).TrimEnd());
        }
    }

    /// <summary>Columns on a terminal, where full-width characters take two.</summary>
    private static int Width(string text) => text.Sum(c => c is >= '\u1100' and < '\uFF61' or > '\uFF9F' ? 2 : 1);
}
