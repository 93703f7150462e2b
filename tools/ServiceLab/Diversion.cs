namespace ServiceLab;

/// <summary>While it lasts, every request of the game goes over real HTTP to one server, whatever host it names.</summary>
public sealed class Diversion : IHttpTransport, IDisposable
{
    private readonly IHttpTransport before_ = IHttpTransport.Current;
    private readonly NetworkTransport network_ = new();
    private readonly string server_;

    /// <param name="url">Of a server on this machine.</param>
    public Diversion(Uri url)
    {
        server_ = url.GetLeftPart(UriPartial.Authority);
        IHttpTransport.Current = this;
    }

    public IHttpRequest Start(string url, byte[]? body) =>
        network_.Start(server_ + (Uri.TryCreate(url, UriKind.Absolute, out Uri? address) ? address.PathAndQuery : "/"), body);

    public void Dispose() => IHttpTransport.Current = before_;
}
