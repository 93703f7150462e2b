using System.Diagnostics;
using Engine;
using main;

namespace Playtest;

/// <summary>The <see cref="Player"/> inside the process of the real program. The program starts by itself and in real time; from
/// its first frame on the player runs the frames, as a dialog would, and from the title on without the waits between them.
/// </summary>
internal static class Stowaway
{
    /// <summary>The environment variable that holds the <see cref="Options"/>.</summary>
    public const string WordsVariable = "PLAYTEST_WORDS";

    private static Options options_ = new();

    public static void Board()
    {
        options_ = Options.Parse(Environment.GetEnvironmentVariable(WordsVariable)!.Split(' '))!;
        IMachine.Current = new QuietMachine(options_.English);
        Host.FrameStarting += TakeOver;
    }

    private static void TakeOver()
    {
        Host.FrameStarting -= TakeOver;
        Findings.Count();
        Findings.Guard(Play);
        if (!Findings.IsClean)
            Main.GetInstance().HasFailed = true;
        Host.RequestQuit();
    }

    private static void Play()
    {
        if ((Host.Width, Host.Height) != (Session.Width, Session.Height))
            Host.SetSize(Session.Width, Session.Height);
        var watch = new FrameWatch();
        Host.FrameDrawn += HurryFromTitleOn;
        while (!Session.IsTitleUp)
        {
            if (Host.IsQuitting)
                throw new ProgramEnded();
            watch.Time(Host.Frame);
        }

        Console.WriteLine($"  the title after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:F2} s");
        Session.Timer = watch.Time;
        if (options_.Until is null)
            Continue();
        else
            Title.Found(options_.Map, options_.Seed);
        Session.Stepped += WholeGame.Report;
        Player.Play(options_.Until);
        Title.Save();
        Title.GoBack();
        watch.Report();
    }

    private static void HurryFromTitleOn()
    {
        if (!Session.IsTitleUp)
            return;
        Host.FrameDrawn -= HurryFromTitleOn;
        Host.Clock = new HastyClock(new HandClock(Host.Clock.Now)) { IsHasty = true };
    }

    /// <summary>From the key to the first picture of the campus.</summary>
    private static void Continue()
    {
        Title.PointAtSave(auto: false);
        Console.WriteLine("  from Continue to the campus " + FrameWatch.Describe(static () =>
        {
            Input.FeedKey(Hands.Select, true);
            Session.Frame();
            Input.FeedKey(Hands.Select, false);
            Title.WaitForSchool();
        }));
    }
}
