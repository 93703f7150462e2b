using System.Collections.Concurrent;
using System.Linq;
using online;
using OnlineServer;

namespace Tests.online;

/// <summary>Base of tests against the online server, which runs on threads of the test so that its faults can be switched.
/// </summary>
public abstract class ServerTest : ShellTest
{
    private readonly OnlineEdition edition_ = new();
    private readonly ConcurrentQueue<string> answers_ = [];

    protected ServerTest() => Server = new Server(Options.Parse("--port", "0", "--folder", ServerFolder), answers_.Enqueue);

    protected Server Server { get; }

    protected string ServerFolder => edition_.ServerFolder;

    /// <summary>What the server has made of each request so far, as "Version: 10000".</summary>
    protected string[] Answers => [.. answers_.Where(line => !line.StartsWith("closed"))];

    public override void Dispose()
    {
        base.Dispose();
        Server.Dispose();
        edition_.Dispose();
    }

    /// <summary>Starts the components; the SDK will log in at their first frame.</summary>
    protected void Begin()
    {
        // The start names the usual port before the SDK's first answer is due.
        global::Engine.Scenes.Scene.FixedStep();
        ThirdPartyPlatform.Port = Server.Port;
    }

    protected void LogIn()
    {
        Begin();
        OnlineEdition.Await(() => GameDefines.loginFinish);
    }
}
