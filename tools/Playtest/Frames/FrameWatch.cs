using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;
using Engine;
using main;

namespace Playtest;

/// <summary>Times each frame until the card has finished it, and tells the worst with what they showed. Beside the time on the
/// wall stands the time that the main thread worked, which a busy machine hardly changes.</summary>
internal sealed class FrameWatch
{
    private const double Limit = 50;
    private const int Worst = 8;

    /// <summary>While the school shows the same window in the same week, only so many frames reach the card, and then one in so
    /// many: a year drawn in software takes minutes.</summary>
    private const int DrawnAfterChange = 3, DrawingInterval = 29;

    /// <summary>CLOCK_THREAD_CPUTIME_ID of Linux.</summary>
    private const int ThreadClock = 3;

    /// <summary>Only those that may be told, so that the watch adds next to nothing to the program's memory.</summary>
    private readonly List<(Times Took, Sight Before, Sight After)> frames_ = [];

    private int count_, unchanged_;

    public void Time(Action frame)
    {
        var before = Sight.Now();
        var start = Times.Now();
        Gpu.DropsDraws = before.Form == nameof(GameForm) && unchanged_ >= DrawnAfterChange && unchanged_ % DrawingInterval != 0;
        frame();
        Gpu.Finish();
        Times took = Times.Now() - start;
        var after = Sight.Now();
        unchanged_ = after == before ? unchanged_ + 1 : 0;
        // The boot screen's frames last as long as they serve the loader.
        if (after.Form == nameof(BootForm))
            return;
        // The title's first frame still waits out its 50 ms in real time.
        if (before.Form == nameof(BootForm))
            took = took with { Wall = double.NaN };
        count_++;
        if (took.Wall > Limit / 2 || took.Thread > Limit / 10 || after.HasSavedSince(before))
            frames_.Add((took, before, after));
    }

    /// <summary>How long something of any number of frames takes.</summary>
    public static string Describe(Action deed)
    {
        var start = Times.Now();
        deed();
        Times took = Times.Now() - start;
        return $"{took.Wall:F0} ms, thread {took.Thread:F0} ms";
    }

    public void Report()
    {
        Console.WriteLine($"  {count_} frames and ticks, above {Limit} ms: {frames_.Count(frame => frame.Took.Wall > Limit)} "
            + $"on the wall, {frames_.Count(frame => frame.Took.Thread > Limit)} in the thread");
        Console.WriteLine("     wall  thread  compiler  collector");
        IEnumerable<(Times Took, Sight Before, Sight After)> worst =
            frames_.OrderByDescending(frame => frame.Took.Thread).Take(Worst)
            .Union(frames_.OrderByDescending(frame => frame.Took.Wall).Take(Worst / 2));
        foreach ((Times took, Sight before, Sight after) in worst)
            Console.WriteLine($"  {took}  {after.After(before)}");
        (Times Took, Sight Before, Sight After) save =
            frames_.Where(frame => frame.After.HasSavedSince(frame.Before)).MaxBy(frame => frame.Took.Thread);
        Console.WriteLine($"  {save.Took}  the worst that saved: {save.After.After(save.Before)}");
    }

    [DllImport("libc")]
    private static extern int clock_gettime(int clock, out Timespec time);

    private readonly record struct Timespec(long Seconds, long Nanoseconds)
    {
        public double Milliseconds => Seconds * 1e3 + Nanoseconds / 1e6;
    }

    /// <summary>Milliseconds: on the wall, at work in this thread, waiting for the compiler, and for the collector.</summary>
    private readonly record struct Times(double Wall, double Thread, double Compiler, double Collector)
    {
        public static Times Now() => new(
            Stopwatch.GetElapsedTime(0).TotalMilliseconds,
            OperatingSystem.IsLinux() && clock_gettime(ThreadClock, out Timespec time) == 0 ? time.Milliseconds : double.NaN,
            JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds,
            GC.GetTotalPauseDuration().TotalMilliseconds);

        public static Times operator -(Times a, Times b) =>
            new(a.Wall - b.Wall, a.Thread - b.Thread, a.Compiler - b.Compiler, a.Collector - b.Collector);

        public override string ToString() => $"{Wall,7:F1} {Thread,7:F1} {Compiler,9:F1} {Collector,10:F1}";
    }

    /// <summary>What the game shows. <paramref name="Save"/> changes with every save.</summary>
    private readonly record struct Sight(string? Form, int Window, int Week, int Width, int Save)
    {
        public static Sight Now() => new(FormManager.GetInstance().GetDownForm()?.GetType().Name, ModeForm, TimeDay, Host.Width,
            Session.Data.save_?.bins[AppData.SAVEB_GAMEDATA]?.GetHashCode() ?? 0);

        public bool HasSavedSince(Sight before) => Form == before.Form && Save != before.Save;

        public string After(Sight before) => $"week {Week}, "
            + (Form == before.Form ? Form : $"{before.Form} to {Form}")
            + (Window == WindowId.None ? "" : $", {Album.NameOf(Window)}{(Window == before.Window ? "" : " opens")}")
            + (Width == Session.Width ? "" : ", wide") + (HasSavedSince(before) ? ", saved" : "");
    }
}
