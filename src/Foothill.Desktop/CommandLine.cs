using System.IO;

namespace Foothill.Desktop;

/// <summary>A wrong word on the command line or in a script; the message says what is expected.</summary>
internal sealed class UsageException(string message) : Exception(message);

/// <summary>The words after the program's name.</summary>
internal sealed record CommandLine
{
    public const string Help = """
        usage: play [--script FILE [--real-time]] [--user-data FOLDER] [--developer]
          --script FILE       plays by the commands in a file, on a clock that runs as fast as the machine
          --real-time         a script on the machine's own clock
          --user-data FOLDER  keeps saves and settings there
          --developer         with the developer's keys, window and figures, and with saves of its own
        """;

    public string? Script { get; private init; }
    public bool RealTime { get; private init; }
    public string? UserData { get; private init; }
    public bool Developer { get; private init; }
    public bool ShowHelp { get; private init; }

    public static CommandLine Parse(string[] words)
    {
        var result = new CommandLine();
        for (int i = 0; i < words.Length; i++)
        {
            string Next() => ++i < words.Length ? words[i] : throw new UsageException($"{words[i - 1]} needs a name after it");
            result = words[i] switch
            {
                "--script" => result with { Script = Next() },
                "--real-time" => result with { RealTime = true },
                "--user-data" => result with { UserData = Path.GetFullPath(Next()) },
                "--developer" => result with { Developer = true },
                "--help" or "-h" => result with { ShowHelp = true },
                var other => throw new UsageException($"unknown option {other}\n{Help}"),
            };
        }

        if (result.Script is not null && !File.Exists(result.Script))
            throw new UsageException($"there is no script {result.Script}");
        if (result.RealTime && result.Script is null)
            throw new UsageException("--real-time goes with --script");
        return result;
    }
}
