namespace ServiceLab;

/// <summary>While it lasts, every request of the game goes over real HTTP to one server, whatever host it names.</summary>
public sealed class Diversion : IHttpTransport, IDisposable
{
    readonly IHttpTransport before = IHttpTransport.Current;
    readonly NetworkTransport network = new();
    readonly string server;

    /// <param name="url">Of a server on this machine.</param>
    public Diversion(Uri url)
    {
        server = url.GetLeftPart(UriPartial.Authority);
        IHttpTransport.Current = this;
    }

    public IHttpRequest Start(string url, byte[]? body) =>
        network.Start(server + (Uri.TryCreate(url, UriKind.Absolute, out Uri? address) ? address.PathAndQuery : "/"), body);

    public void Dispose() => IHttpTransport.Current = before;
}
