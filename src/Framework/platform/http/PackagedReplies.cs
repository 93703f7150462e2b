using System.Text;

namespace moriv.vanta.io;

/// <summary>The service as the game finds it without any network: it advertises nothing and offers nothing else.</summary>
public sealed class PackagedReplies : IHttpTransport
{
    /// <summary>Replies by script, below the game's own service server.</summary>
    private static readonly Dictionary<string, string> Replies = new()
    {
        ["php/banner.php"] = "OK",
        ["php/icon.php"] = "EMPTY",
    };

    public IHttpRequest Start(string url, byte[]? body)
    {
        if (url.StartsWith(Settings.Current.Services.CloudUrl, StringComparison.Ordinal))
        {
            string address = url.Split('?')[0];
            foreach ((string script, string reply) in Replies)
            {
                if (address.EndsWith("/" + script, StringComparison.Ordinal))
                    return new Reply("", Encoding.ASCII.GetBytes(reply));
            }
        }

        return new Reply("offline", []);
    }

    private sealed class Reply(string error, byte[] body) : IHttpRequest
    {
        public bool IsDone => true;
        public string Error { get; } = error;
        public byte[] Body { get; } = body;

        public void Dispose()
        {
        }
    }
}
