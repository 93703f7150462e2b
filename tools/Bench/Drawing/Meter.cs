using System.Diagnostics;
using System.Globalization;
using Engine;

namespace Bench.Drawing;

/// <summary>
/// Times frames: from before the clear to after the last draw was handed to the card ("submit"), and on until the card has
/// finished ("ms"). Showing the picture is not timed. Allocation counts whole frames.
/// </summary>
internal sealed class Meter(string name, string scene)
{
    private const int WarmUp = 100, Frames = 600;

    private readonly double[] submit_ = new double[Frames], whole_ = new double[Frames];
    private long bytes_;

    public void Run(Action<int> draw)
    {
        long drawCalls = 0;
        for (int frame = 0; frame < WarmUp + Frames; frame++)
        {
            if (frame == WarmUp)
                bytes_ = GC.GetTotalAllocatedBytes(true);
            long callsBefore = Gpu.DrawCalls;
            long started = Stopwatch.GetTimestamp();
            draw(frame);
            Gpu.Flush();
            long submitted = Stopwatch.GetTimestamp();
            Gpu.Finish();
            if (frame >= WarmUp)
            {
                submit_[frame - WarmUp] = Stopwatch.GetElapsedTime(started, submitted).TotalMilliseconds;
                whole_[frame - WarmUp] = Stopwatch.GetElapsedTime(started).TotalMilliseconds;
            }

            drawCalls = Gpu.DrawCalls - callsBefore;
        }

        bytes_ = GC.GetTotalAllocatedBytes(true) - bytes_;
        Array.Sort(submit_);
        Array.Sort(whole_);
        double median = whole_[Frames / 2], slow = whole_[Frames * 95 / 100], sent = submit_[Frames / 2];
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{name}\t{scene}\t{median:F2}\t{slow:F2}\t{sent:F2}\t{bytes_ / Frames}\t{drawCalls}"));
    }
}
