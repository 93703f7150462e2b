namespace moriv.vanta.io;

/// <summary>Carries requests to the maker's services. By default nothing leaves the machine: the few scripts that the game
/// cannot start without are answered at once, every other address fails at once.</summary>
public interface IHttpTransport
{
    static IHttpTransport Current { get; set; } =
        Settings.Current.Services.Online ? new NetworkTransport() : new PackagedReplies();

    /// <summary>Whether the maker's service can be asked at all.</summary>
    static bool ReachesService => Current is not PackagedReplies;

    /// <summary>Starts a request: a POST with the body, or a GET without one. It never fails itself; the request does.
    /// </summary>
    IHttpRequest Start(string url, byte[]? body);
}

/// <summary>A request on its way. Disposing it ends it; that may happen from any thread.</summary>
public interface IHttpRequest : IDisposable
{
    bool IsDone { get; }

    /// <summary>How much of the reply has come, from 0 to 1; 0 as long as its length is unknown.</summary>
    float Progress => 0;

    /// <summary>Why a finished request failed; empty when there is a reply.</summary>
    string Error { get; }

    /// <summary>The reply of a finished request.</summary>
    byte[] Body { get; }
}
