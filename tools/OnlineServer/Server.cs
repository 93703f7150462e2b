using System.Collections.Concurrent;
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Threading;

namespace OnlineServer;

/// <summary>Listens on the loopback address and gives each connection a thread and a <see cref="Session"/>.</summary>
public sealed class Server : IDisposable
{
    private readonly TcpListener listener_;
    private readonly Thread accepting_;
    private readonly ConcurrentDictionary<Socket, Thread> clients_ = [];

    /// <param name="log">Hears a line for each request, from any thread.</param>
    public Server(Options options, Action<string> log)
    {
        (Options, Log, Accounts, Storage) = (options, log, new Accounts(options.Folder), new Storage(options.Folder));
        listener_ = new TcpListener(IPAddress.Loopback, options.Port);
        listener_.Start();
        Port = ((IPEndPoint)listener_.LocalEndpoint).Port;
        (accepting_ = new Thread(Accept) { IsBackground = true }).Start();
    }

    public int Port { get; }

    public Options Options { get; }

    internal Action<string> Log { get; }

    /// <summary>Also the lock: one request is answered at a time.</summary>
    internal Accounts Accounts { get; }

    internal Storage Storage { get; }

    /// <summary>The secrets of those who have entered, by role. They are never written down, so a new server knows nobody.
    /// </summary>
    internal ConcurrentDictionary<long, (Account Account, System.Numerics.BigInteger Secret)> Entered { get; } = [];

    /// <summary>Cuts every connection; the sessions can be taken up again.</summary>
    public void HangUp()
    {
        foreach ((Socket socket, Thread thread) in clients_)
        {
            socket.Dispose();
            thread.Join();
        }
    }

    public void Dispose()
    {
        listener_.Dispose();
        accepting_.Join();
        HangUp();
    }

    private void Accept()
    {
        try
        {
            while (true)
            {
                Socket socket = listener_.AcceptSocket();
                (clients_[socket] = new Thread(() => Serve(socket)) { IsBackground = true }).Start();
            }
        }
        catch (Exception error) when (error is SocketException or InvalidOperationException)
        {
            // The listener was closed.
        }
    }

    private void Serve(Socket socket)
    {
        try
        {
            new Session(this, new Line(socket)).Run();
        }
        catch (Exception error) when (error is IOException or InvalidDataException or SocketException or ObjectDisposedException
            or UnauthorizedAccessException)
        {
            Log("closed: " + error.Message);
        }
        finally
        {
            socket.Dispose();
            clients_.TryRemove(socket, out _);
        }
    }
}
