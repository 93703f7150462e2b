using System.IO;
using Engine;
using form;
using java.util;
using main;
using moriv.vanta.form;

namespace Bench.Sim;

/// <summary>The real game in an offscreen window, on the hand-driven clock and with a data folder of its own.</summary>
internal sealed class RunningGame : IDisposable
{
    /// <summary>Starts it and puts a full school on the screen.</summary>
    public RunningGame()
    {
        Start(Directory.CreateTempSubdirectory("foothill-bench-").FullName);
        FoundFullSchool();
    }

    /// <summary>The game has failed, or its player has ended it.</summary>
    public static bool HasEnded => Host.IsQuitting || Main.GetInstance().HasFailed;

    public GameForm Form => AppData.GetInstance().frmGame_;

    /// <summary>Starts the game on a data folder, up to the title.</summary>
    public static void Start(string folder)
    {
        Device.DataFolder = folder;
        Host.Clock = new HandClock();
        Host.Open(new HostOptions("bench") { Width = 720, Height = 986, Offscreen = true, Silent = true });
        Host.Add(new Main());
        RunUntil(IsShowing<TitleForm>);
    }

    public static void FoundFullSchool()
    {
        GameForm.Rnd = new JRandom(1);
        GameForm.MapFieldIndex = FullSchool.Map;
        AppData.GetInstance().NewGame("");
        GameForm.StartNewSchool();
        FullSchool.Grow();
        Show(AppData.GetInstance().frmGame_);
    }

    public static void Show(FormBase form)
    {
        FormManager.GetInstance().ChangeCurrentForm(form, false);
        RunUntil(form.IsAlive);
    }

    /// <summary>Lets the school run without drawing, and with nobody there to read its windows.</summary>
    public static void Tick(int ticks)
    {
        for (int i = 0; i < ticks; i++)
        {
            AppData.GetInstance().frmGame_.MainProcess(1);
            (GameForm.ModeForm, GameForm.KaiwaNextAction) = (WindowId.None, TalkFollowUp.None);
            GameForm.RefreshObjects();
        }
    }

    public void Dispose()
    {
        // The next game of this process would add its calendar to this one's, and open this one's window without a school.
        GameForm.Backtitle();
        GameForm.ModeForm = GameForm.ModeMenu = 0;
        Host.Close();
        Directory.Delete(Device.DataFolder, true);
    }

    private static void RunUntil(Func<bool> isReached)
    {
        do
        {
            Host.Frame();
            if (HasEnded)
                throw new InvalidOperationException("The game has ended.");
        }
        while (!isReached());
    }

    private static bool IsShowing<T>() => FormManager.GetInstance().GetDownForm() is { } form && form is T && form.IsAlive();
}
