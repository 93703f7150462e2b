/*
 * Takes an optional port from the command line, starts the server on it and sleeps until the
 * process is ended, printing a line for each answered request. The exit code is 2 for bad
 * arguments and 1 when the port cannot be opened.
 */
using System.Net;

namespace ServiceSimulator;

/// <summary>The maker's servers on this machine, until the program is ended. Everything is kept in memory.</summary>
internal static class Program
{
    private const int UsualPort = 8717;

    private static int Main(string[] words)
    {
        int port = UsualPort;
        // Without a word the list pattern fails before TryParse runs, so the port stays 8717.
        // "70000" parses but is out of range, so it gets the usage text.
        if (words.Length > 1 || (words is [var word] && !(int.TryParse(word, out port) && port is >= 0 and <= ushort.MaxValue)))
        {
            Console.Error.WriteLine($"""
                usage: ServiceSimulator [PORT]    {UsualPort} unless told; 0 takes a free one
                GET /trouble?script=NAME.php&kind=KIND spoils the next reply of a script:
                  {string.Join(", ", Enum.GetNames<Trouble>())}
                """);
            return 2;
        }

        try
        {
            using var server = new Server(port);
            server.Service.Answered += (script, reply) => Console.WriteLine($"{script}: {reply}");
            Console.WriteLine(server.Url);
            Thread.Sleep(Timeout.Infinite);
            return 0;
        }
        catch (HttpListenerException error)
        {
            Console.Error.WriteLine($"Port {port} cannot be opened: {error.Message}");
            return 1;
        }
    }
}
