using ServiceLab;
using ServiceSimulator;

namespace Tests.service;

/// <summary>The service simulator, which every request of the game reaches over real HTTP for as long as a test runs.</summary>
public sealed class Simulated : IDisposable
{
    private readonly Server server_ = new();
    private readonly Diversion diversion_;

    public Simulated() => diversion_ = new Diversion(new Uri(server_.Url));

    public string Url => server_.Url;

    public Service Service => server_.Service;

    public void Dispose()
    {
        diversion_.Dispose();
        server_.Dispose();
    }
}
