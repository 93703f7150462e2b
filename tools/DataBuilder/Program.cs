using System.Diagnostics;
using System.IO;
using System.Linq;
using DataBuilder;
using DataBuilder.Pack;
using DataBuilder.Pictures;
using DataBuilder.Sound;

const string Usage = """
    DataBuilder FOLDER                            packs the game's data into FOLDER, and lists the placeholders beside it
    DataBuilder --placeholders                    lists what is not drawn or composed yet
    DataBuilder --number-texts                    keeps the numbers by which language packs name new texts
    DataBuilder --sheet ARCHIVE NUMBER FILE.png   draws one sheet
    DataBuilder --contact ARCHIVE FILE.png        draws all sheets of an archive, with the places that the game cuts out
    DataBuilder --screen NAME FILE.png            composes a screen of the game from the sheets
    DataBuilder --sound NUMBER FILE.wav           plays one sound
    Pictures take --part 0,0,60,48 to cut them, --ground leaf3 to lay a colour below, --scale 4 to enlarge,
    --language English or Japanese to show them as that language has them.
    All take --data FOLDER to read another folder than the repository's data.
    """;

try
{
    Dictionary<string, string> options = Arguments.Take(ref args, "--scale", "--ground", "--part", "--data", "--language");
    string dataFolder = options.GetValueOrDefault("--data") ?? SourceFolder.Find();
    var sheets = new SheetBook(dataFolder, options.GetValueOrDefault("--language"));
    switch (args)
    {
        case ["--placeholders"]:
            foreach (string line in DataSet.Make(dataFolder).Placeholders)
                Console.WriteLine(line);
            return 0;
        case ["--number-texts"]:
            TextTables.KeepNumbers(Path.Combine(dataFolder, "text"));
            return 0;
        case ["--sheet", var archive, var sheet, var file]:
            Preview.Save(sheets.Draw(sheets.Find(archive, sheet)), options, file);
            return 0;
        case ["--contact", var archive, var file]:
            Preview.Save(Preview.Contact(sheets, archive), options, file);
            return 0;
        case ["--screen", var screen, var file]:
            Preview.Save(Preview.Screen(sheets, screen), options, file);
            return 0;
        case ["--sound", var number, var file]:
            WaveFile.Write(new SoundFolder(dataFolder).Make(int.Parse(number)), file);
            return 0;
        case [var folder] when !folder.StartsWith('-'):
            var watch = Stopwatch.StartNew();
            (IReadOnlyDictionary<string, byte[]> files, IReadOnlyList<string> placeholders) = DataSet.Make(dataFolder);
            int changed = DataFolder.Write(folder, files, placeholders);
            int size = files.Sum(packed => packed.Value.Length) >> 10;
            Console.WriteLine($"data: {files.Count} files, {size} KB, {changed} changed, {placeholders.Count} placeholders, "
                + $"{watch.ElapsedMilliseconds} ms");
            return 0;
        default:
            Console.Error.WriteLine(Usage);
            return 2;
    }
}
catch (Exception fault)
{
    // In the form that builds show as an error. Faults of several files arrive together.
    IReadOnlyList<Exception> faults = fault is AggregateException all ? all.Flatten().InnerExceptions : [fault];
    foreach (Exception one in faults)
    {
        bool isExpected = one is InvalidDataException or ArgumentException or FormatException or IOException;
        Console.Error.WriteLine($"DataBuilder : error DATA : {(isExpected ? one.Message : one)}");
    }

    return 1;
}
