namespace Tests;

/// <summary>What a frame leaves for the collector, which stops play.</summary>
internal static class Garbage
{
    private const int Runs = 20, FramesPerRun = 10;

    /// <summary>Bytes that the calling thread allocates in ten steady frames: the least of several runs, since caches that fill up
    /// late, and the work of a thread that another test left behind, cost something once, but not every time.</summary>
    public static long Of(Action frame)
    {
        long least = long.MaxValue;
        for (int run = 0; run < Runs && least > 0; run++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < FramesPerRun; i++)
                frame();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        return least;
    }
}
