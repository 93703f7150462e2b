/*
 * Plays a full school tick by tick until the last week, noting the time and the allocated bytes of
 * each tick, then prints medians and the 99th percentile. The school that results is the subject
 * of the closing measurements of writing, reading and saving.
 */
using System.Diagnostics;
using System.Linq;
using form;
using java.io;
using main;
using static form.GameForm;

namespace Bench.Sim;

internal static class School
{
    /// <summary>The third year leaves in March.</summary>
    private const int LastWeek = 56;

    [Measurement("school", "the ticks of a full school from April to February, its bytes written and read, and an automatic save")]
    private static void Run(string[] words)
    {
        using var game = new RunningGame();
        var times = new List<double>(100000);
        var littering = new List<long>(100000);
        while (TimeDay < LastWeek)
        {
            long allocated = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            game.Form.MainProcess(1);
            // Converts to microseconds: 300 stopwatch ticks at 10 MHz are 30 us. The list has room
            // for 100,000 entries, as its growth would count as garbage of this tick.
            times.Add((Stopwatch.GetTimestamp() - start) * 1e6 / Stopwatch.Frequency);
            if (GC.GetAllocatedBytesForCurrentThread() - allocated is > 0 and var bytes)
                littering.Add(bytes);

            // Nobody is there to read the windows.
            ModeForm = WindowId.None;
            RefreshObjects();
        }

        Console.WriteLine($"{SchoolHumanMax[0]} students, {SchoolHumanMax[1]} teachers, {times.Count} ticks");
        Console.WriteLine($"tick: median {Of(times, 50):0.0} us (aim 30), 99 in 100 below {Of(times, 99):0.0} us");
        Console.WriteLine($"ticks with garbage (texts, changes of music): {littering.Count}, median {Of(littering, 50)} B");

        byte[] saved = Write();
        Measure.Print($"write {saved.Length} bytes (aim 2000 us)", () => Write());
        Measure.Print("read them (aim 2000 us)", () => Deserialize(new ByteArrayInputStream(saved)));
        Measure.Print("save to the disk", () => AppData.GetInstance().SaveGame(auto: true));
    }

    /// <summary>
    /// Sorts and picks by index: of 1000 values, percentile 99 takes index 990. The list must not
    /// be empty, and the percentile must be below 100.
    /// </summary>
    private static T Of<T>(List<T> values, int percentile) => values.Order().ElementAt(values.Count * percentile / 100);

    private static byte[] Write()
    {
        var stream = new ByteArrayOutputStream();
        Serialize(stream);
        return stream.ToByteArray();
    }
}
