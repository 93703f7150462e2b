using System.IO;
using System.Net.Http;
using System.Net.Http.Headers;
using System.Threading;
using System.Threading.Tasks;

namespace moriv.vanta.io;

/// <summary>Sends requests over the network. It waits for ever: the caller decides when it has waited enough.</summary>
/// <param name="longestReply">In bytes: a server that never stops sending must not fill the memory.</param>
public sealed class NetworkTransport(int longestReply = 64 << 20) : IHttpTransport
{
    private static readonly HttpClient Client = new() { Timeout = Timeout.InfiniteTimeSpan };

    public IHttpRequest Start(string url, byte[]? body) => new Request(url, body, longestReply);

    private sealed class Request : IHttpRequest
    {
        private readonly CancellationTokenSource cancel_ = new();
        private readonly Task<(string Error, byte[] Body)> reply_;

        private readonly int longestReply_;

        public Request(string url, byte[]? body, int longestReply)
        {
            longestReply_ = longestReply;
            // On a worker, because even finding the address can take long.
            reply_ = Task.Run(() => Send(url, body, cancel_.Token));
        }

        public bool IsDone => reply_.IsCompleted;
        public float Progress { get; private set; }
        public string Error => reply_.Result.Error;
        public byte[] Body => reply_.Result.Body;

        public void Dispose() => cancel_.Cancel();

        private async Task<(string, byte[])> Send(string url, byte[]? body, CancellationToken cancel)
        {
            try
            {
                using var request = new HttpRequestMessage(body is null ? HttpMethod.Get : HttpMethod.Post, url);
                if (request.RequestUri?.Scheme == Uri.UriSchemeHttps)
                    Engine.CryptoLibrary.Require();
                if (body is not null)
                {
                    request.Content = new ByteArrayContent(body);
                    request.Content.Headers.ContentType = new MediaTypeHeaderValue("application/x-www-form-urlencoded");
                }

                using HttpResponseMessage response = await Client
                    .SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancel).ConfigureAwait(false);
                if (!response.IsSuccessStatusCode)
                    return ($"{(int)response.StatusCode} {response.ReasonPhrase}", []);
                return ("", await Receive(response.Content, cancel).ConfigureAwait(false));
            }
            catch (Exception e)
            {
                return (e.Message, []);
            }
        }

        private async Task<byte[]> Receive(HttpContent content, CancellationToken cancel)
        {
            using Stream source = await content.ReadAsStreamAsync(cancel).ConfigureAwait(false);
            var reply = new MemoryStream();
            byte[] block = new byte[16 << 10];
            for (int count; (count = await source.ReadAsync(block, cancel).ConfigureAwait(false)) > 0;)
            {
                if (reply.Length + count > longestReply_)
                    throw new InvalidDataException("The reply is too long.");
                reply.Write(block, 0, count);
                Progress = (float)reply.Length / content.Headers.ContentLength ?? 0;
            }

            return reply.ToArray();
        }
    }
}
