using System.IO;

namespace Playtest;

/// <summary>Plays the real game without a person: <c>dotnet run -c Release --project tools/Playtest -- play</c>.</summary>
internal static class Program
{
    private const int Fine = 0, Failed = 1, WrongUse = 2;

    private const string Usage = """
        usage: Playtest play    [--map N] [--seed S] [--until WEEK] [--english] [--user-data FOLDER] [--pictures FOLDER]
                            [--texts FILE]
                   a sensible player founds a school and runs it to the end; the save stays in the user's data, and the file
                   holds everything that was said
               Playtest resume  [--map N] [--seed S] [--until WEEK] [--english]
                   the same, but the program is ended at an autosave and the school continued, up to five times a week
               Playtest again   [--map N] [--seed S] [--until WEEK] [--english]
                   a second game in the same run has to go exactly as it does after a new start
               Playtest monkey  [--seed S] [--inputs N] [--english] [--user-data FOLDER] [--pictures FOLDER]
                   random input, in a new school or in a copy of the save in the user's data
               Playtest frames  [--map N] [--seed S] [--until WEEK] [--english] [--user-data FOLDER] [--game FOLDER]
                   times the title, Continue and the worst frames in cold starts of the published program: in a new school,
                   for a year or until that week, and from the last year or the save in the user's data to the end
        """;

    private static int Main(string[] words)
    {
        Action<Options>? run = words.FirstOrDefault() switch
        {
            "play"   => WholeGame.Run,
            "resume" => QuitAndContinue.Run,
            "again"  => SecondGame.Run,
            "monkey" => Monkey.Run,
            "frames" => ColdStarts.Run,
            _        => null,
        };
        if (run is null || Options.Parse(words[1..]) is not { } options)
        {
            Console.Error.WriteLine(Usage);
            return WrongUse;
        }

        Engine.Device.DataFolder = Directory.CreateTempSubdirectory("playtest-").FullName;
        string scratch = Engine.Device.DataFolder;
        try
        {
            Findings.Listen();
            Album.Folder = options.Pictures;
            if (options.Texts is { } file)
                Transcript.WriteTo(file);
            run(options);
        }
        finally
        {
            Session.End();
            Directory.Delete(scratch, true);
        }

        if (Findings.IsClean)
            return Fine;
        Console.Error.WriteLine("to see it again: Playtest " + string.Join(' ', words));
        return Failed;
    }
}
