using System.Diagnostics;
using System.Text.RegularExpressions;
using Engine;
using main;
using Tests.game.sim;

namespace Playtest;

/// <summary>A whole game in which the program is ended in the frame of an autosave, up to five times a week, and the school
/// continued. All that was earned has to come back, and so do the marks that keep it from being paid again.</summary>
internal static partial class QuitAndContinue
{
    /// <summary>Whoever continues begins the week's round anew, and some windows save each time they are looked at. So after so many
    /// interruptions the player may finish it.</summary>
    private const int MostInterruptions = 5;

    private static readonly List<double> Waits = [];

    private static (int Week, int Count) interruptions_;

    /// <summary>Another array after each save.</summary>
    private static byte[]? LastSave => Session.Data.save_?.bins[AppData.SAVEB_GAMEDATA];

    public static void Run(Options options) => WholeGame.Run(options, () =>
    {
        while (!PlaysToTheEnd(options))
            Restart(options);
        Waits.Sort();
        if (Waits.Count > 0)
            Console.WriteLine($"  continued {Waits.Count} times: median {Waits[Waits.Count / 2]:F0} ms, most {Waits[^1]:F0}");
    });

    /// <summary>The families of fields that hold what was earned, what is owed, and what has happened already.</summary>
    [GeneratedRegex("Shikin$|Kenkyu$|Call$|Talk$|Enabled$|^(Syusi|Kenkyu|School|Kentiku|Zyumin|Kadai|Zyugyo|Dream"
        + "|Offer|Sister|Plant|Senmon|Seifuku|Kiroku|Map|Ninki|Calen|Gakuen|TimeDay|GameClear|EventMode)")]
    private static partial Regex Earned();

    /// <summary>Among those, what windows and scenes work on and what each tick counts anew.</summary>
    [GeneratedRegex("^(Kentiku|Zyumin|Kadai|Zyugyo|Dream|Offer|Plant)Index$|List(Max)?$"
        + "|^(MapDrawFlag|KadaiSuccessOK|ReportShikin|SchoolFireMax|SchoolZenkaiGokakuPer|SenmonMode|GakuenFukiTalk)$"
        + "|^(Zyugyo(Up.*|ZenkaiKamoku)|Kentiku[XY]2?|Dream(GokakuMax|TempOB))$")]
    private static partial Regex Scratch();

    /// <summary>False when an autosave came first.</summary>
    private static bool PlaysToTheEnd(Options options)
    {
        byte[]? saved = LastSave;
        Session.Stepped += StopAtSave;
        try
        {
            Player.Play(options.Until);
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
        finally
        {
            Session.Stepped -= StopAtSave;
        }

        void StopAtSave()
        {
            if (LastSave == saved)
                return;
            saved = LastSave;
            interruptions_ = (TimeDay, interruptions_.Week == TimeDay ? interruptions_.Count + 1 : 1);
            if (interruptions_.Count <= MostInterruptions)
                throw new OperationCanceledException();
        }
    }

    private static void Restart(Options options)
    {
        string students = DescribeStudents();
        JRandom dice = Rnd;
        // The continued school is seen after its first tick, in which a balloon may end and raise a trait.
        Rnd = new JRandom(0);
        Timers.RunBalloons();
        GameState before = new();
        Session.Start(options.English);
        Title.PointAtSave(auto: true);
        // An open text box holds the school's clock, so that it can be seen as it was loaded.
        PanelMode = 1;
        long start = Stopwatch.GetTimestamp();
        Input.FeedKey(Hands.Select, true);
        Session.WaitFor(static () => MainMode == PlayMode.Playing, "the saved school");
        Input.FeedKey(Hands.Select, false);
        Title.WaitForSchool();
        Waits.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        PanelMode = 0;
        foreach (string field in before.Differences().Where(field => Earned().IsMatch(field) && !Scratch().IsMatch(field)))
            Findings.Add($"{field} does not come back from the autosave");
        if (DescribeStudents() != students)
            Findings.Add("the students do not come back from the autosave as they were");
        Rnd = dice;
    }

    /// <summary>By slots in use, since the others keep what their last person left. The share who passed the career exam counts
    /// until they have graduated.</summary>
    private static string DescribeStudents()
    {
        int[] students = [.. Enumerable.Range(0, HumanMax).Where(People.IsStudent)];
        return string.Join('\n', students.Select(student => string.Join(' ',
            HumanZyumin[student], HumanClass[student], HumanHome[student], HumanDream[student], HumanChokin[student],
            HumanGokakuDream[student], HumanGokakuDream[student] == 0 ? 0 : SchoolZenkaiGokakuPer,
            string.Join(',', HumanData[student]),
            string.Join(',', students.Except([student]).Select(other => HumanFriend[student][other])))));
    }
}
