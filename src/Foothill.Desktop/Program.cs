using System;
using System.Globalization;
using System.IO;
using System.Runtime.InteropServices;
using Engine;
using moriv.common.cfg;
using moriv.vanta.native;
using moriv.vanta.ui.dialogs;
using moriv.vanta.util;

namespace Foothill.Desktop;

/// <summary>The program: reads the command line, opens the window and starts the game.</summary>
static class Program
{
    const int Fine = 0, Failed = 1, WrongUse = 2;

    static int Main(string[] words)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        try
        {
            var line = CommandLine.Parse(words);
            if (line.ShowHelp)
            {
                Console.WriteLine(CommandLine.Help);
                return Fine;
            }
            return Play(line);
        }
        catch (UsageException error)
        {
            Console.Error.WriteLine(error.Message);
            return WrongUse;
        }
        catch (HostException error)
        {
            Console.Error.WriteLine(error.Message);
            return Failed;
        }
    }

    static int Play(CommandLine line)
    {
        var data = Path.Combine(AppContext.BaseDirectory, "Data");
        if (!Directory.Exists(data)) throw new HostException($"The game's data folder {data} is missing; build the game again.");

        Device.DataFolder = line.UserData ?? Path.Combine(Device.UserDataFolder, Settings.Current.Application.PackageName);
        EngineLog.OpenFile(Path.Combine(Device.DataFolder, "log.txt"));
        Log.SetListener(new ErrorLog());

        var script = line.Script == null ? null : new ScriptPlayer(ScriptCommand.Parse(File.ReadAllLines(line.Script)));
        if (script != null && !line.RealTime) Host.Clock = new HandClock();
        // A scripted run sees the same window on any screen.
        Host.Open(new HostOptions("ふもとの学園")
        {
            Width = script != null ? 720 : 0, Height = script != null ? 986 : 0, Silent = script != null,
        });
        IDialogHost.Current = new WindowDialogs();
        Host.Add(new main.Main());
        // Ending the program from outside is like closing its window: saves that are being written are finished first.
        using var ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        Host.Run();
        return script?.Failure == null ? Fine : Failed;
    }

    static void Quit(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Host.RequestQuit();
    }
}
