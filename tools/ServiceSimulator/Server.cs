using System.Net;
using System.Net.Sockets;

namespace ServiceSimulator;

/// <summary>A real HTTP server in front of a <see cref="ServiceSimulator.Service"/>. It listens on the loopback address only.
/// </summary>
public sealed class Server : IDisposable
{
    private const int PortTries = 20;

    private readonly HttpListener listener_;

    /// <param name="port">0 takes a free one.</param>
    public Server(int port = 0)
    {
        (listener_, Url) = Open(port);
        new Thread(Serve) { IsBackground = true }.Start();
    }

    /// <summary>Ends in "/".</summary>
    public string Url { get; }

    public Service Service { get; } = new();

    public void Dispose() => listener_.Close();

    private static (HttpListener, string) Open(int port)
    {
        for (int tries = 1; ; tries++)
        {
            string url = $"http://127.0.0.1:{(port == 0 ? FreePort() : port)}/";
            var listener = new HttpListener { Prefixes = { url } };
            try
            {
                listener.Start();
                return (listener, url);
            }
            catch (HttpListenerException) when (port == 0 && tries < PortTries)
            {
                // Another program took the port between finding and opening it.
                listener.Close();
            }
        }
    }

    private static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    private void Serve()
    {
        try
        {
            while (true)
                ThreadPool.QueueUserWorkItem(Answer, listener_.GetContext(), false);
        }
        catch (Exception error) when (error is HttpListenerException or InvalidOperationException)
        {
            // The server was closed.
        }
    }

    private void Answer(HttpListenerContext context)
    {
        try
        {
            using var body = new MemoryStream();
            context.Request.InputStream.CopyTo(body);
            Reply reply = Service.Answer(context.Request.RawUrl!, context.Request.HttpMethod == "POST" ? body.ToArray() : null);
            if (reply == Reply.Silence)
                return;
            context.Response.StatusCode = reply.Status;
            context.Response.Close(reply.Body, true);
        }
        catch (Exception error) when (error is HttpListenerException or IOException or ObjectDisposedException)
        {
            // The game did not wait for the reply.
        }
    }
}
