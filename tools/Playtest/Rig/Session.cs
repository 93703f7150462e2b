using System.Diagnostics;
using System.IO;
using Engine;
using main;
using moriv.vanta.ui.dialogs;
using Tests.game.shell;

namespace Playtest;

/// <summary>One run of the real program, in a window without a display and on a clock that never waits. Whatever lets time pass
/// goes through here, so that the <see cref="Rules"/> are looked at after each step.</summary>
internal static class Session
{
    public const int Width = 720, Height = 986;

    private const int MostFramesToWait = 2000;

    /// <summary>Of so many ticks on the campus one is drawn: often enough to read every notice.</summary>
    private const int DrawingInterval = 32;

    private static bool isOpen_;

    /// <summary>A frame or tick has passed.</summary>
    public static event Action? Stepped;

    public static AppData Data => AppData.GetInstance();

    public static FormBase? Top => FormManager.GetInstance().GetTopForm();

    /// <summary>The campus takes the keys, and nothing lies over it.</summary>
    public static bool IsOnCampus => Top is GameForm game && game.IsAlive() && IsScreenFree;

    public static bool IsOnTitle => Top is TitleForm title && title.IsAlive() && !IsWindowOpen;

    /// <summary>The title runs, with or without a window over it.</summary>
    public static bool IsTitleUp => FormManager.GetInstance().GetDownForm() is TitleForm title && title.IsAlive();

    /// <summary>Runs each frame or tick.</summary>
    public static Action<Action> Timer { get; set; } = static step => step();

    /// <summary>Ends the program if it runs, and starts it on the present data folder, up to the title.</summary>
    public static void Start(bool english)
    {
        End();
        IMachine.Current = new QuietMachine(english);
        JLocale.Forget();
        var clock = new HastyClock(new HandClock());
        Host.Clock = clock;
        Host.Open(new HostOptions("Playtest") { Width = Width, Height = Height, Offscreen = true, Silent = true });
        isOpen_ = true;
        Gpu.DropsDraws = true;
        IDialogHost.Current = new WindowDialogs();
        Host.Add(new Main());

        // The loader works in real time, however many frames that takes.
        var loading = Stopwatch.StartNew();
        while (!IsTitleUp)
        {
            if (Host.IsQuitting || loading.Elapsed > TimeSpan.FromMinutes(2))
                throw new RuleBroken("the title did not come");
            Host.Frame();
        }

        clock.IsHasty = true;
    }

    /// <summary>Ends the program as a crash does: nothing is saved.</summary>
    public static void End()
    {
        if (!isOpen_)
            return;
        isOpen_ = false;
        // Hundreds of starts in one process must not keep each one's pictures and sounds.
        foreach (ResourceManager set in
            typeof(AppData).GetFields().Select(field => field.GetValue(Data)).OfType<ResourceManager>())
            set.Dispose();
        ProgramState.Forget();
        Host.Close();
    }

    /// <summary>Copies the saves and the system record from one folder of user's data to another.</summary>
    public static void CopySaves(string from, string to)
    {
        string records = Path.Combine("files", "rs");
        Directory.CreateDirectory(Path.Combine(to, records));
        foreach (string file in Directory.GetFiles(Path.Combine(from, records)))
            File.Copy(file, Path.Combine(to, records, Path.GetFileName(file)));
    }

    /// <summary>Makes all that follows depend on the seed alone.</summary>
    public static void LoadDice(int seed) => (Rnd, KeyAnimeT) = (new JRandom(seed), 0);

    public static void Frame()
    {
        if (Host.IsQuitting)
            throw new ProgramEnded();
        Step(Host.Frame);
    }

    public static void Frames(int count)
    {
        for (int i = 0; i < count; i++)
            Frame();
    }

    /// <summary>The frame in which the window gets another size.</summary>
    public static void Resize(int width, int height) => Step(() =>
    {
        Host.SetSize(width, height);
        Host.Frame();
    });

    public static void WaitFor(Func<bool> condition, string what)
    {
        for (int i = 0; !condition(); i++)
        {
            if (i == MostFramesToWait)
                throw new RuleBroken($"{what} did not come");
            Frame();
        }
    }

    /// <summary>One frame of a player who watches the campus, mostly without its drawing.</summary>
    public static void Watch()
    {
        if (!IsOnCampus || !IsWatching || Data.frmGame_.frame_ % DrawingInterval == 0)
        {
            Frame();
            return;
        }

        Step(static () =>
        {
            Data.frmGame_.Update();
            RefreshObjects();
        });
    }

    private static void Step(Action step)
    {
        Timer(step);
        Rules.Check();
        Stepped?.Invoke();
    }
}

/// <summary>The program has ended in the middle of play.</summary>
internal sealed class ProgramEnded() : RuleBroken("the program ended");
