using System.Diagnostics;
using System.IO;

namespace Playtest;

/// <summary>The <see cref="Player"/> founds a school and runs it to the end. A line a year shows how it goes.</summary>
internal static class WholeGame
{
    private static int reportedWeek_;

    /// <summary>As the records have them, which outlast the program.</summary>
    private static int ClearPoints => GameClear == 1 ? MapFieldClear[MapFieldIndex] : 0;

    public static void Run(Options options) => Run(options, () =>
    {
        Player.Play(options.Until);
        Title.Save();
    });

    /// <summary>Starts the program, founds the school, plays as told, and ends with the line that sums it up.</summary>
    public static void Run(Options options, Action play)
    {
        var time = Stopwatch.StartNew();
        if (options.UserData is { } folder)
            Engine.Device.DataFolder = Path.GetFullPath(folder);
        if (options.English)
            Findings.Proofread();
        Findings.Guard(() =>
        {
            Session.Start(options.English);
            Title.Found(options.Map, options.Seed);
            Session.Stepped += Report;
            play();
        });
        Console.WriteLine($"map {options.Map} seed {options.Seed}: week {TimeDay}, rank {SchoolStar}, "
            + $"clear points {ClearPoints}, errors {Findings.Errors}, untranslated {Findings.Untranslated}, "
            + $"{time.Elapsed.TotalSeconds:F1} s");
    }

    /// <summary>After the tour, whose windows take their memory in the first year as in every other.</summary>
    public static void Report()
    {
        if (Today.WeekOfYear != Tour.Week + 1 || TimeDay == reportedWeek_)
            return;
        reportedWeek_ = TimeDay;
        Console.WriteLine($"  week {TimeDay,4}: rank {SchoolStar}, {Standing.Students,2} students, {Standing.Teachers} teachers, "
            + $"{Standing.FacilityKinds,2} kinds, {Standing.Spots,2} spots, exam {Standing.ExamScore,3}, {Shikin,11:N0} yen; "
            + $"heap {GC.GetTotalMemory(true) >> 20} MB of {Environment.WorkingSet >> 20} MB");
    }
}
