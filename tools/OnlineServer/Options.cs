/*
 * Turns the command line into the settings a Server is made with, starting from defaults. Parse
 * walks the words in pairs and hands each pair to Take, which throws on what it does not
 * understand. The "online" part of settings.json, next to the program, is loaded once for the
 * whole type; it supplies the default folder and the values that Protocol looks up by name.
 */
using System.IO;
using System.Text.Json.Nodes;
using Bulletin = OnlineServer.Messages.LS2C_Login_Game_Notify_Res.Types.BulletinBoardInfo;

namespace OnlineServer;

/// <summary>What the server does in place of a sound answer, to see how a client takes it.</summary>
public enum Fault { None, Refuse, Silence, HangUp, HalfFrame, HugeLength, Garbage, Bare, WrongProof }

/// <summary>The command line, and what the server shares with the game through its settings file.</summary>
public sealed class Options
{
    public const string Help = """
        usage: OnlineServer [--port N] [--folder FOLDER] [--notice "TITLE|TEXT|LINK"]... [--fault KIND:OPCODE]...
          --port    10007 unless told; 0 takes a free one
          --folder  of accounts and saves; the game must have the same one as online.serverFolder
          --notice  a bulletin for every login, in place of the welcome; "" for none
          --fault   spoils the answers to an opcode (hexadecimal): Refuse, Silence, HangUp, HalfFrame, HugeLength, Garbage,
                    Bare (success and nothing else), WrongProof (with 6002)
        """;

    private static readonly JsonNode Shared =
        JsonNode.Parse(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "settings.json")), null,
            new() { CommentHandling = System.Text.Json.JsonCommentHandling.Skip })!["online"]!;

    public int Port { get; set; } = 10007;

    /// <summary>
    /// DoNotVerify gives the path even where the folder does not exist yet; otherwise an empty
    /// string would come back and the result would be relative to the working directory.
    /// </summary>
    public string Folder { get; set; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        (string)Shared["serverFolder"]!);

    public List<Bulletin> Notices { get; } = [];

    /// <summary>May be changed while the server runs.</summary>
    public System.Collections.Concurrent.ConcurrentDictionary<Opcode, Fault> Faults { get; } = [];

    internal static string Protocol(string name) => (string)Shared["protocol"]![name]!;

    public static Options Parse(params string[] words)
    {
        var options = new Options();
        // Any --notice, even an empty one, drops the welcome.
        if (Array.IndexOf(words, "--notice") < 0)
            options.Notices.Add(new Bulletin { Title = "Welcome", Content = "You are logged in to the server on this machine." });
        for (int i = 0; i < words.Length; i += 2)
            options.Take(words[i], i + 1 < words.Length ? words[i + 1] : throw new FormatException($"{words[i]} needs a value."));
        return options;
    }

    private void Take(string option, string value)
    {
        switch (option)
        {
            case "--port":
                // Takes 0 to 65535; 70000 raises an OverflowException, which Main answers with the
                // help.
                Port = ushort.Parse(value);
                break;
            case "--folder":
                Folder = Path.GetFullPath(value);
                break;
            case "--notice":
                // The added bars guarantee three parts: "Hello" becomes "Hello||", with empty
                // content and link. Parts after the third are ignored.
                string[] parts = (value + "||").Split('|');
                if (value != "")
                    Notices.Add(new Bulletin { Title = parts[0], Content = parts[1], LinkUrl = parts[2] });
                break;
            // "refuse:6002" sets Refuse for Proof, as the kind's case does not matter. A missing
            // colon, an empty opcode or an unknown kind fails this condition and ends in the
            // default case.
            case "--fault" when value.Split(':') is [var kind, { Length: > 0 } opcode]
                && Enum.TryParse(kind, true, out Fault fault):
                Faults[(Opcode)Convert.ToUInt16(opcode, 16)] = fault;
                break;
            default:
                throw new FormatException($"Not understood: {option} {value}");
        }
    }
}
