using System.Diagnostics;
using System.IO;

namespace Playtest;

/// <summary>Times the frames of the program that players get. It is published as <c>./play</c> does it, and started twice with a
/// <see cref="Stowaway"/> on board: to found a school, and to continue one that is near its end.</summary>
internal static class ColdStarts
{
    /// <summary>Each start plays through all seasons and takes the yearly tour of the windows.</summary>
    private const int FirstYearsEnd = 49, LastYear = 444;

    public static void Run(Options options)
    {
        string game = options.Game ?? Publish();
        string young = Path.Combine(Engine.Device.DataFolder, "young"), old = Path.Combine(Engine.Device.DataFolder, "old");
        string[] school = ["--map", $"{options.Map}", "--seed", $"{options.Seed}"];
        if (options.English)
            school = [.. school, "--english"];

        Console.WriteLine("A new school:");
        StartGame(game, young, [.. school, "--until", $"{options.Until ?? FirstYearsEnd}"]);

        if (options.UserData is { } saves)
            Session.CopySaves(saves, old);
        else
            WholeGame.Run(options with { Until = LastYear, UserData = old });
        Session.End();
        Console.WriteLine("A school continued:");
        StartGame(game, old, school);
    }

    private static string Publish()
    {
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(root.FullName, "Foothill.slnx")))
            root = root.Parent ?? throw new DirectoryNotFoundException("away from its sources, Playtest needs --game FOLDER");
        string game = Path.Combine(root.FullName, "out", "game");
        string project = Path.Combine(root.FullName, "src", "Foothill.Desktop");
        Await(new ProcessStartInfo("dotnet", ["publish", project, "-c", "Release", "-o", game, "-nologo", "-v", "q"]));
        return game;
    }

    private static void StartGame(string game, string userData, string[] words) =>
        Await(new ProcessStartInfo("dotnet", [Path.Combine(game, "Foothill.Desktop.dll"), "--user-data", userData])
        {
            Environment =
            {
                ["DOTNET_STARTUP_HOOKS"] = typeof(StartupHook).Assembly.Location,
                [Stowaway.WordsVariable] = string.Join(' ', words),
                ["SDL_VIDEO_DRIVER"] = Environment.GetEnvironmentVariable("SDL_VIDEO_DRIVER") ?? "offscreen",
                ["SDL_AUDIO_DRIVER"] = Environment.GetEnvironmentVariable("SDL_AUDIO_DRIVER") ?? "dummy",
            },
        });

    private static void Await(ProcessStartInfo start)
    {
        using Process process = Process.Start(start)!;
        process.WaitForExit();
        if (process.ExitCode != 0)
            Findings.Add($"dotnet {start.ArgumentList[0]} ended with code {process.ExitCode}");
    }
}
