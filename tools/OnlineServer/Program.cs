/*
 * Starts a Server from the command line and keeps the process alive while the server's threads do
 * the work. The exit code is 2, with the help, for a command line it cannot read, and 1 when the
 * server cannot start.
 */
using System.IO;
using System.Net.Sockets;
using System.Threading;

namespace OnlineServer;

/// <summary>Plays the online edition's login server and game server, for this machine only, until it is ended.</summary>
internal static class Program
{
    private static int Main(string[] words)
    {
        try
        {
            if (words is ["--help" or "-h"])
            {
                Console.WriteLine(Options.Help);
                return 0;
            }

            var options = Options.Parse(words);
            using var server = new Server(options, Console.WriteLine);
            // Asks the server, not the options: with port 0 the system picks the number.
            Console.WriteLine($"listening on 127.0.0.1:{server.Port}");
            Console.WriteLine($"accounts and saves lie in {options.Folder}");
            // The server's threads are background threads, so returning from here would end them
            // with the process.
            Thread.Sleep(Timeout.Infinite);
            return 0;
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            Console.Error.WriteLine($"{error.Message}\n{Options.Help}");
            return 2;
        }
        catch (Exception error) when (error is SocketException or IOException or UnauthorizedAccessException
            or System.Text.Json.JsonException)
        {
            Console.Error.WriteLine("The server cannot start: " + error.Message);
            return 1;
        }
    }
}
