using System.Diagnostics;
using System.IO;
using Engine;
using form;
using java.util;

namespace Bench.Sim;

internal static class Tables
{
    /// <summary>The first build is the one that counts: every start of the game waits for it.</summary>
    [Measurement("tables", "the build of the master tables")]
    private static void Run(string[] words)
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory("bench-");
        Device.DataFolder = folder.FullName;
        GameForm.Rnd = new JRandom(1);
        MyFormBase.LT("開始");     // the start-up has shown texts by then
        Console.WriteLine($"first build   {Build():0.00} ms");

        const int Rounds = 1000;
        double sum = 0.0;
        for (int i = 0; i < Rounds; i++)
            sum += Build();
        Console.WriteLine($"later builds  {sum / Rounds:0.000} ms");
        folder.Delete(true);
    }

    private static double Build()
    {
        Array.Clear(GameForm.CalenEnabled);
        long start = Stopwatch.GetTimestamp();
        GameForm.NewGamePara();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
