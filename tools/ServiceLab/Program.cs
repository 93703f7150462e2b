/*
 * Turns a command line into a running game whose service requests go to a simulator on this
 * machine. Main sorts the arguments into options and words, passes each word to Lab.Ask, settles
 * on a server, and hands the options it has not used itself to the game's own Run, with a Lab and
 * three more script commands. Without a script, a background thread passes words from the terminal
 * to Lab.Ask in the same way.
 */
using System.IO;
using System.Linq;
using System.Threading;
using Foothill.Desktop;
using ServiceLab.Words;
using ServiceSimulator;

namespace ServiceLab;

/// <summary>The game with a word for every screen: the windows of a school, and those of the maker's service, which is switched on
/// here and sends its requests to a simulator.</summary>
internal static class Program
{
    /// <summary>
    /// Fine and WrongUse are exit codes. Columns is the number of window words in a row of the
    /// help, so 12 words make three rows.
    /// </summary>
    private const int Fine = 0, WrongUse = 2, Columns = 5;

    private static string Help => $"""
        usage: ServiceLab [--language CODE] [--server URL] [--script FILE] [--user-data FOLDER] [WORD ...]
          --language    ja-JP or en-US, also for the next starts
          --server URL  a running ServiceSimulator; without it the lab starts one of its own
          --script      as for the game, on the machine's own clock, and with three more commands:
                          open WORD
                          form NAME (waits until it is on top, such as FriendForm:2; with !NAME until it is not)
                          after FILE (waits until it exists)
        The words are taken one after the other, also from the terminal. Each of these opens a window of the game:
        {string.Join('\n', WindowWords.All.Chunk(Columns).Select(row => string.Concat(row.Select(word => $"  {word.Name,-20}"))))}
        The service:
        {string.Join('\n', Word.OfService.Select(word => $"  {word.Name,-18}{word.Meaning}"))}
        """;

    private static int Main(string[] line)
    {
        if (line is ["--help" or "-h"])
        {
            Console.WriteLine(Help);
            return Fine;
        }

        // The folder has an entry from the start, which --user-data overwrites, so the lookup
        // further down finds one whatever the line holds.
        var options = new Dictionary<string, string>
        {
            // Its words found, share and replace schools.
            ["--user-data"] = Path.Combine(Engine.Device.UserDataFolder, Settings.Current.Application.PackageName + ".lab"),
        };
        for (int i = 0; i < line.Length; i++)
        {
            // An option counts only with a value behind it. A "--script" at the very end is looked
            // up as a word instead, and refused.
            if (line[i] is "--language" or "--server" or "--script" or "--user-data" && i + 1 < line.Length)
                options[line[i]] = line[++i];
            else if (Word.Find(line[i]) is { } word)
                Lab.Ask(word);
            else
                return Refuse($"the lab knows no word \"{line[i]}\"; --help lists them");
        }

        // Remove also keeps --language out of the arguments for the game, as it does with --server
        // below.
        if (options.Remove("--language", out string? language))
        {
            Engine.Device.DataFolder = Path.GetFullPath(options["--user-data"]);
            Engine.Device.Preferences.Set("LANGUAGE_EMULATION", language);
        }

        using Server? own = options.Remove("--server", out string? url) ? null : new Server();
        if (!Uri.TryCreate(own?.Url ?? url, UriKind.Absolute, out Uri? server) || !server.IsLoopback)
            return Refuse("--server takes an address on this machine, such as http://127.0.0.1:8717/");
        // Disposal runs backwards once Run returns, so the diversion ends before the server it
        // leads to.
        using var diversion = new Diversion(server);
        // This is null when --server was given, and the words that reach into the simulator then
        // do nothing.
        Lab.Simulator = own?.Service;

        bool isScripted = options.ContainsKey("--script");
        // A background thread, since a pending ReadLine would otherwise keep the process alive
        // after the game has ended.
        if (!isScripted)
            new Thread(ReadTerminal) { IsBackground = true }.Start();
        string[] forGame = [.. options.SelectMany(option => new[] { option.Key, option.Value })];
        return Foothill.Desktop.Program.Run(isScripted ? [.. forGame, "--real-time"] : forGame, new Lab(),
            new ScriptWords { ["open"] = Open, ["form"] = AwaitForm, ["after"] = static file => () => File.Exists(file) });
    }

    private static int Refuse(string reason)
    {
        Console.Error.WriteLine(reason);
        return WrongUse;
    }

    private static void ReadTerminal()
    {
        while (Console.ReadLine() is { } line)
        {
            // "open budget", as in a script, or "budget".
            if (Word.Find(line.Trim().Split(' ')[^1]) is { } word)
                Lab.Ask(word);
            else
                Console.WriteLine(Help);
        }
    }

    /// <summary>
    /// The "!" turns the comparison round: "!FriendForm:2" is met while "AdvertForm:VIDEO" is on
    /// top (false != true). Without a living form on top neither kind is met. Only the beginning is
    /// compared, so "FriendForm:" fits each type.
    /// </summary>
    private static Func<bool> AwaitForm(string name) => () =>
        form.FormManager.GetInstance().GetTopForm() is { } top && top.IsAlive()
        && top.ToString()!.StartsWith(name.TrimStart('!'), StringComparison.Ordinal) != name.StartsWith('!');

    /// <summary>
    /// The word is asked for at once, and the function returned only tells when the lab is idle
    /// again.
    /// </summary>
    private static Func<bool> Open(string name)
    {
        Lab.Ask(Word.Find(name) ?? throw new UsageException($"the lab knows no word \"{name}\""));
        return static () => Lab.IsIdle;
    }
}
