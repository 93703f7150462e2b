using System.Diagnostics;
using System.IO;
using System.Linq;
using Bench.Sim;
using form;
using main;

namespace SaveTorture;

/// <summary>The real game, killed while it saves a full school by hand and automatically in turns. The school's name is the
/// running number of the save. Each life first loads both saves that the last one left.</summary>
internal static class RealSchool
{
    private const int TicksBetweenSaves = 20;

    public static int Torture(string folder, int times)
    {
        int finished = 0, lost = 0;
        for (int i = 0; i < times && lost == 0; i++)
        {
            using Process game = Program.StartAgain("play", folder);
            // The older of the two saves is the one before the last.
            if (!int.TryParse(game.StandardOutput.ReadLine(), out int older) || older < finished - 1)
                lost++;
            Program.KillSoon(game);
            finished = game.StandardOutput.ReadToEnd().Split('\n')[..^1].Select(int.Parse).Append(finished).Max();
        }

        int interrupted = Program.LeftBehind(Path.Combine(folder, "files"));
        Console.WriteLine($"{times} kills, {interrupted} in the middle of a save; {finished} saves finished, {lost} lost");
        return lost == 0 ? 0 : 1;
    }

    /// <summary>Writes the number of the older save found, and then that of every save it has finished.</summary>
    public static int PlayForEver(string folder)
    {
        bool isFirstLife = !Directory.EnumerateFileSystemEntries(folder).Any();
        Engine.Gpu.DropsDraws = true;
        RunningGame.Start(folder);
        var data = AppData.GetInstance();
        if (data.startNotice_ is { } notice)
            throw new InvalidDataException(notice);
        if (isFirstLife)
        {
            RunningGame.FoundFullSchool();
            Save(0);
            Save(1);
        }

        int[] found = [Load(auto: false), Load(auto: true)];
        GameForm.MainMode = PlayMode.Playing;
        RunningGame.Show(data.frmGame_);
        // The first save of a life is slow, and no kill would ever come after it.
        Save(found.Max() + 1);
        Console.WriteLine(found.Min());
        for (int number = found.Max() + 2; ; number++)
        {
            RunningGame.Tick(TicksBetweenSaves);
            Save(number);
            Console.WriteLine(number);
        }
    }

    private static void Save(int number)
    {
        GameForm.SchoolName = number.ToString();
        AppData.GetInstance().SaveGame(auto: number % 2 == 1);
    }

    private static int Load(bool auto)
    {
        GameForm.Backtitle();
        GameForm.NewGamePara();
        AppData.GetInstance().LoadGame(0, auto);
        GameForm.ResumeSchool();
        return int.Parse(GameForm.SchoolName);
    }
}
