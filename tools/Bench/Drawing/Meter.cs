using System;
using System.Diagnostics;
using System.Globalization;
using Engine;

namespace Bench.Drawing;

/// <summary>
/// Times frames: from before the clear to after the last draw was handed to the card ("submit"), and on until the card has
/// finished ("ms"). Showing the picture is not timed. Allocation counts whole frames.
/// </summary>
sealed class Meter(string name, string scene)
{
    const int WarmUp = 100, Frames = 600;

    readonly double[] submit = new double[Frames], whole = new double[Frames];
    long bytes;

    public void Run(Action<int> draw)
    {
        long drawCalls = 0;
        for (var frame = 0; frame < WarmUp + Frames; frame++)
        {
            if (frame == WarmUp) bytes = GC.GetTotalAllocatedBytes(true);
            var callsBefore = Gpu.DrawCalls;
            var started = Stopwatch.GetTimestamp();
            draw(frame);
            Gpu.Flush();
            var submitted = Stopwatch.GetTimestamp();
            Gpu.Finish();
            if (frame >= WarmUp)
            {
                submit[frame - WarmUp] = Stopwatch.GetElapsedTime(started, submitted).TotalMilliseconds;
                whole[frame - WarmUp] = Stopwatch.GetElapsedTime(started).TotalMilliseconds;
            }
            drawCalls = Gpu.DrawCalls - callsBefore;
        }
        bytes = GC.GetTotalAllocatedBytes(true) - bytes;
        Array.Sort(submit);
        Array.Sort(whole);
        var (median, slow, sent) = (whole[Frames / 2], whole[Frames * 95 / 100], submit[Frames / 2]);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{name}\t{scene}\t{median:F2}\t{slow:F2}\t{sent:F2}\t{bytes / Frames}\t{drawCalls}"));
    }
}
