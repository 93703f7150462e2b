using System.Globalization;
using System.IO;
using System.Reflection;
using System.Runtime.InteropServices;
using System.Threading;
using cfg;
using Engine;
using Microsoft.Win32;
using moriv.common.cfg;
using moriv.vanta.io;
using moriv.vanta.native;
using moriv.vanta.ui.dialogs;
using moriv.vanta.util;

namespace Foothill.Desktop;

/// <summary>The program: reads the command line, opens the window and starts the game.</summary>
internal static class Program
{
    private const int Fine = 0, Failed = 1, WrongUse = 2;
    private const string EnglishTitle = "Foothill School", JapaneseTitle = "ふもとの学園";

    private static readonly ManualResetEventSlim HasEnded = new();

    private static int Main(string[] words) => Run(words, null, new());

    /// <summary>The whole program, also for a tool that runs the game with additions of its own.</summary>
    internal static int Run(string[] words, Component? companion, ScriptWords moreWords)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        CommandLine? line = null;
        try
        {
            line = CommandLine.Parse(words);
            if (line.ShowHelp)
            {
                Console.WriteLine(CommandLine.Help);
                return Fine;
            }

            return Play(line, companion, moreWords);
        }
        catch (UsageException error)
        {
            Console.Error.WriteLine(error.Message);
            return WrongUse;
        }
        catch (Exception error)
        {
            // Started by a click, the program has no terminal to speak to. A script has nobody to close a box.
            EngineLog.Error(error is HostException ? error.Message : error.ToString());
            if (line?.Script is null)
                SystemMessage.Show(EnglishTitle, error.Message);
            return Failed;
        }
    }

    private static int Play(CommandLine line, Component? companion, ScriptWords moreWords)
    {
        StartChecks.Libraries();
        Settings settings = StartChecks.ReadSettings();
        // What a developer gives to a school stays out of the player's saves and records.
        string ownFolder = settings.Application.PackageName + (line.Developer ? ".developer" : "");
        Device.DataFolder = line.UserData ?? Path.Combine(Device.UserDataFolder, ownFolder);
        using IDisposable? claim = StartChecks.ClaimSaves(Device.DataFolder);
        EngineLog.OpenFile(Path.Combine(Device.DataFolder, "log.txt"));
        // A log that somebody sends has to tell which build wrote it, and where.
        string? version = typeof(Program).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion;
        EngineLog.Info($"{EnglishTitle} {version}, {RuntimeInformation.OSDescription}, {DateTime.Today:yyyy-MM-dd}");
        Log.SetListener(new ErrorLog());
        StartChecks.PackagedData();

        ScriptPlayer? script = line.Script is null ? null
            : new ScriptPlayer(ScriptCommand.Parse(File.ReadAllLines(line.Script), moreWords), moreWords);
        if (script is not null && !line.RealTime)
            Host.Clock = new HandClock();
        // A scripted run sees the same window on any screen.
        Host.Open(new HostOptions(EnglishTitle)
        {
            Width = script is not null ? 720 : 0,
            Height = script is not null ? 986 : 0,
            Silent = script is not null,
        });
        IDialogHost.Current = new WindowDialogs();
        AppContext.SetSwitch(MyConfig.DeveloperSwitch, line.Developer);
        var game = new main.Main();
        Host.Add(game);
        Host.Add(new Rehearsal());
        if (companion is not null)
            Host.Add(companion);
        // Only now: reading a file settles the language, which the game has to ask the system for first.
        if (AssetReader.GetData("icon.png") is { } icon)
            Host.SetIcon(icon);
        if (Language.Japanese)
            Host.SetTitle(JapaneseTitle);
        Host.MayClose = static () => form.FormManager.GetInstance().MayLeave();
        // Ending the program from outside is like closing its window, only that nobody is asked: saves that are being written are
        // finished first.
        using var ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        // The terminal that the game was started from is being closed.
        using var hungUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Quit);
        // The player logs off, or the computer shuts down.
        if (OperatingSystem.IsWindows())
            SystemEvents.SessionEnded += static (_, _) => Quit();
        try
        {
            Host.Run();
        }
        finally
        {
            HasEnded.Set();
        }

        return script?.Failure is null && !game.HasFailed ? Fine : Failed;
    }

    private static void Quit(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Quit();
    }

    private static void Quit()
    {
        Host.RequestQuit();
        // With its terminal or the session, Windows ends the program as soon as this returns.
        if (OperatingSystem.IsWindows())
            HasEnded.Wait();
    }
}
