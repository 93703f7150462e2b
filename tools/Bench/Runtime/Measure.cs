using System.Diagnostics;

namespace Bench;

/// <summary>Runs an action for a while and prints its time and its garbage.</summary>
public static class Measure
{
    private static readonly TimeSpan Duration = TimeSpan.FromSeconds(1);

    /// <param name="name">What is measured.</param>
    /// <param name="action">One run.</param>
    /// <param name="bytes">The bytes that one run works through, to print a throughput; 0 for none.</param>
    public static void Print(string name, Action action, long bytes = 0)
    {
        for (int i = 0; i < 50; i++)
            action();
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        long start = Stopwatch.GetTimestamp();
        int runs = 0;
        for (; Stopwatch.GetElapsedTime(start) < Duration; runs++)
            action();
        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds / runs;
        allocated = (GC.GetAllocatedBytesForCurrentThread() - allocated) / runs;
        string throughput = bytes == 0 ? "" : $"{bytes / seconds / 1e6,8:F1} MB/s";
        Console.WriteLine($"{name,-44} {seconds * 1e6,12:F2} us {allocated,12} B {throughput}");
    }
}
