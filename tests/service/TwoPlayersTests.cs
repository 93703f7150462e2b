/*
 * Runs two ServiceLab programs against one simulator and checks what the simulator recorded and
 * what the programs logged. Play prepares a save folder, starts a program with its script and
 * returns its log; the checks begin only when both have ended. Simulator and parent folder are
 * shared, the saves are not.
 */
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using System.Threading.Tasks;
using ServiceSimulator;
using Xunit;

namespace Tests.service;

/// <summary>Two programs, each with saves of its own, meet at one simulator.</summary>
public sealed class TwoPlayersTests : IDisposable
{
    /// <summary>
    /// The longest wait for one program's log; after it the test fails with a timeout.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(3);

    private readonly Simulated simulated_ = new();
    private readonly string folder_ = Directory.CreateTempSubdirectory("foothill-friends-").FullName;

    public void Dispose()
    {
        simulated_.Dispose();
        Directory.Delete(folder_, true);
    }

    [Fact]
    [Trait("Category", "Long")]
    public async Task TwoPlayersBecomeFriendsVisitEachOtherAndPart()
    {
        // Both must run at the same time, since each script needs the other player to act.
        string[] logs = await Task.WhenAll(Play("hanako", "ja-JP"), Play("ben", "en-US"));

        Service service = simulated_.Service;
        Assert.Equal(["はなこ", "Ben"], service.Players.All.Select(player => player.Name));
        Assert.All((string[])["friend_search.php", "friend_apply.php", "friend_approve.php", "friend_refuse.php"],
            script => Assert.Single(service.RequestsFor(script)));
        Assert.False(service.Friends.AreFriends(service.Players.All[0], service.Players.All[1]));
        Assert.All(service.Players.All, player => Assert.Equal(1, service.GameData.RowOf(player).Value("v1")));
        Assert.Equal(["Sunnyside High"], SchoolsLoaded(logs[0]));
        Assert.Equal(["私立ほがらか高校", "Sunnyside High"], SchoolsLoaded(logs[1]));
    }

    /// <summary>
    /// Takes what follows a digit and " at ", up to the line's end or a backspace, which is what \b
    /// means inside brackets: "2 at Sunnyside High" gives "Sunnyside High".
    /// </summary>
    private static string[] SchoolsLoaded(string log) =>
        [.. Regex.Matches(log, @"\d at ([^\r\n\b]*)").Select(name => name.Groups[1].Value)];

    /// <summary>Runs a lab to the end of its script; answers its log.</summary>
    private async Task<string> Play(string player, string language)
    {
        string saves = Directory.CreateDirectory(Path.Combine(folder_, player)).FullName;
        // Written before the start, so that the program finds its language when it first reads its
        // preferences.
        File.WriteAllText(Path.Combine(saves, "preferences"), $"LANGUAGE_EMULATION={language}\n");
        var start = new ProcessStartInfo("dotnet",
        [
            Path.Combine(AppContext.BaseDirectory, "ServiceLab.dll"), "--server", simulated_.Url, "--user-data", saves,
            "--script", Path.Combine(AppContext.BaseDirectory, "lab", player + ".txt"),
        ])
        {
            WorkingDirectory = folder_,
            RedirectStandardError = true,
            Environment = { ["SDL_VIDEO_DRIVER"] = "offscreen", ["LP_NUM_THREADS"] = "0" },
        };

        using Process lab = Process.Start(start)!;
        try
        {
            // The log is read to its end before waiting for the exit; a program whose error pipe
            // is full would block and never finish.
            string log = await lab.StandardError.ReadToEndAsync().WaitAsync(Patience);
            await lab.WaitForExitAsync();
            Assert.True(lab.ExitCode == 0 && !log.Contains("ERROR"), $"{player}:\n{log[Math.Max(0, log.Length - 2000)..]}");
            return log;
        }
        finally
        {
            // Ends a program that ran out of time, so that it does not outlive the test; one that
            // has exited is not affected.
            lab.Kill();
        }
    }
}
