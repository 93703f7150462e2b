using System.Text;

namespace Tests.service;

/// <summary>The maker's servers, as long as a test runs: every request ends here and is answered at once.</summary>
public sealed class ServiceStub : IHttpTransport, IDisposable
{
    private readonly IHttpTransport before_ = IHttpTransport.Current;
    private readonly Func<string, byte[]?> reply_;

    /// <param name="reply">The reply for an address in the clear; null for a request that fails.</param>
    public ServiceStub(Func<string, string?> reply) : this(url => reply(url) is { } text ? Encoding.UTF8.GetBytes(text) : null)
    {
    }

    public ServiceStub(Func<string, byte[]?> reply)
    {
        reply_ = reply;
        IHttpTransport.Current = this;
    }

    /// <summary>Addresses in the clear, and bodies.</summary>
    public List<(string Url, byte[]? Body)> Requests { get; } = [];

    public IHttpRequest Start(string url, byte[]? body)
    {
        string clear = MorivBase.DecodeUrl(url);
        lock (Requests)
            Requests.Add((clear, body));
        return new Answer(reply_(clear));
    }

    public void Dispose() => IHttpTransport.Current = before_;

    private sealed class Answer(byte[]? body) : IHttpRequest
    {
        public bool IsDone => true;
        public string Error => body is null ? "out of order" : "";
        public byte[] Body => body ?? [];

        public void Dispose()
        {
        }
    }
}
