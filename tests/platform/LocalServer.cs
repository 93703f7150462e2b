using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Threading;

namespace Tests.platform;

/// <summary>A web server on this machine that the game's requests reach for as long as a test runs.</summary>
public sealed class LocalServer : IDisposable
{
    private readonly HttpListener listener_;
    private readonly IHttpTransport before_ = IHttpTransport.Current;
    private readonly Func<string, byte[]?> reply_;

    /// <param name="reply">The body for an address; null for a server that is out of order.</param>
    public LocalServer(Func<string, byte[]?> reply)
    {
        reply_ = reply;
        (listener_, Url) = Open();
        new Thread(Serve) { IsBackground = true }.Start();
        IHttpTransport.Current = new NetworkTransport();
    }

    public string Url { get; }

    /// <summary>Method, address and body of every request so far.</summary>
    public List<(string Method, string Address, byte[] Body)> Requests { get; } = [];

    /// <summary>Where these addresses send the game on to.</summary>
    public Dictionary<string, string> Redirects { get; } = [];

    public void Dispose()
    {
        IHttpTransport.Current = before_;
        listener_.Close();
    }

    /// <summary>Listens on a free port; another program may take it between finding and opening it.</summary>
    private static (HttpListener, string) Open()
    {
        while (true)
        {
            using var probe = new TcpListener(IPAddress.Loopback, 0);
            probe.Start();
            string url = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}/";
            probe.Stop();
            var listener = new HttpListener { Prefixes = { url } };
            try
            {
                listener.Start();
                return (listener, url);
            }
            catch (HttpListenerException)
            {
                listener.Close();
            }
        }
    }

    private void Serve()
    {
        try
        {
            while (true)
            {
                HttpListenerContext context = listener_.GetContext();
                ThreadPool.QueueUserWorkItem(_ => Answer(context));
            }
        }
        catch (Exception e) when (e is HttpListenerException or ObjectDisposedException)
        {
            // Closed at the end of the test.
        }
    }

    private void Answer(HttpListenerContext context)
    {
        var body = new MemoryStream();
        context.Request.InputStream.CopyTo(body);
        string address = context.Request.RawUrl!;
        lock (Requests)
            Requests.Add((context.Request.HttpMethod, address, body.ToArray()));
        byte[]? reply = reply_(address);
        try
        {
            if (Redirects.TryGetValue(address, out string? target))
                context.Response.Redirect(target);
            else
                context.Response.StatusCode = reply is null ? 503 : 200;
            context.Response.Close(reply ?? [], false);
        }
        catch (Exception e) when (e is HttpListenerException or ObjectDisposedException)
        {
            // The game did not wait for the reply.
        }
    }
}
