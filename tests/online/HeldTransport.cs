namespace Tests.online;

/// <summary>A web whose requests wait until the test answers them, for as long as the test runs.</summary>
public sealed class HeldTransport : IHttpTransport, IDisposable
{
    private readonly IHttpTransport before_ = IHttpTransport.Current;

    public HeldTransport() => IHttpTransport.Current = this;

    public List<Request> Requests { get; } = [];

    /// <summary>Answers these addresses at once.</summary>
    public Dictionary<string, byte[]?> Ready { get; } = [];

    public IHttpRequest Start(string url, byte[]? body)
    {
        Requests.Add(new Request(url));
        if (Ready.TryGetValue(url, out byte[]? reply))
            Requests[^1].Answer(reply);
        return Requests[^1];
    }

    public void Dispose() => IHttpTransport.Current = before_;

    public sealed class Request(string url) : IHttpRequest
    {
        public string Url => url;
        public bool IsDone { get; private set; }
        public float Progress { get; set; }
        public string Error { get; private set; } = "";
        public byte[] Body { get; private set; } = [];

        /// <param name="body">Null makes it fail.</param>
        public void Answer(byte[]? body) => (IsDone, Error, Body) = (true, body is null ? "404" : "", body ?? []);

        public void Dispose()
        {
        }
    }
}
