/*
 * Times the founding of a new school on five maps, then the search for combinations and the build
 * check on a crowded campus. Open resets the game state and times only the founding itself; Crowd
 * must fill the campus before the last two measurements.
 */
using System.Diagnostics;
using form;
using java.util;
using moriv.common.cfg;
using moriv.vanta.util;

namespace Bench.Sim;

internal static class Campus
{
    private const int Rounds = 200;

    [Measurement("campus", "a new school on each map, and the search for combinations on a full one")]
    private static void Run(string[] words)
    {
        Config.PRINT = false;
        Language.TranslateEnable = false;
        for (int map = 0; map < 5; map++)
        {
            // The first opening may carry one-time costs, so it is printed apart and left out of
            // the mean of the 200 that follow.
            Console.Write($"new school on map {map}      first {Open(map):0.00} ms");
            double sum = 0.0;
            for (int i = 0; i < Rounds; i++)
                sum += Open(map);
            Console.WriteLine($", then {sum / Rounds:0.000} ms");
        }

        Crowd();
        Measure.Print("search for combinations, 192 facilities", GameForm.SerchSenmon2);
        GameForm.PointerIndex = 31;
        Measure.Print("build check", () => GameForm.CheckBuild());
    }

    private static double Open(int map)
    {
        GameForm.Backtitle();
        // A fresh generator with the same seed gives each opening the same random numbers.
        GameForm.Rnd = new JRandom(1);
        GameForm.NewGamePara();
        GameForm.SeadonChange();    // no pictures here: the new school finds them in their places
        GameForm.MapFieldIndex = map;
        long start = Stopwatch.GetTimestamp();
        GameForm.StartNewSchool();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Fills every slot with the parts of one combination, side by side.</summary>
    private static void Crowd()
    {
        GameForm.Backtitle();
        GameForm.NewGamePara();
        (GameForm.MapMaxX, GameForm.MapMaxY) = (28, 26);
        int[] parts = [5, 21, 20];
        for (int i = 0; i < GameForm.BillEnabled.Length; i++)
        {
            // Slots run in rows of 14 from cell (5, 5), cycling through the three parts: slot 15
            // gets part 5 at (6, 6).
            GameForm.SimKentiku(parts[i % 3], 5 + i % 14, 5 + i / 14, 0, 1);
            GameForm.BillKouzi[i] = 0;
        }
    }
}
