/*
 * Runs each request as a task on a worker and hands the caller an object to poll. Success and
 * failure both end as a pair of error text and body, so the task itself does not fail. The caller
 * waits for IsDone, reads Error, then Body, and disposes of the request to give up on it.
 */
using System.Net.Http;
using System.Net.Http.Headers;
using System.Threading;
using System.Threading.Tasks;

namespace moriv.vanta.io;

/// <summary>Sends requests over the network. It waits for ever: the caller decides when it has waited enough.</summary>
public sealed class NetworkTransport : IHttpTransport
{
    /// <summary>
    /// Shared by all requests, so that they reuse its connections.
    /// </summary>
    private static readonly HttpClient Client = new() { Timeout = Timeout.InfiniteTimeSpan };

    public IHttpRequest Start(string url, byte[]? body) => new Request(url, body);

    private sealed class Request : IHttpRequest
    {
        private readonly CancellationTokenSource cancel_ = new();
        private readonly Task<(string Error, byte[] Body)> reply_;

        public Request(string url, byte[]? body)
        {
            // On a worker, because even finding the address can take long.
            reply_ = Task.Run(() => Send(url, body, cancel_.Token));
        }

        public bool IsDone => reply_.IsCompleted;
        /// <summary>
        /// Blocks the calling thread until the reply is there; ask IsDone first.
        /// </summary>
        public string Error => reply_.Result.Error;
        public byte[] Body => reply_.Result.Body;

        /// <summary>
        /// Ends a request that is still running, which then completes with an error text and an
        /// empty body.
        /// </summary>
        public void Dispose() => cancel_.Cancel();

        private static async Task<(string, byte[])> Send(string url, byte[]? body, CancellationToken cancel)
        {
            try
            {
                using var request = new HttpRequestMessage(body is null ? HttpMethod.Get : HttpMethod.Post, url);
                if (body is not null)
                {
                    request.Content = new ByteArrayContent(body);
                    request.Content.Headers.ContentType = new MediaTypeHeaderValue("application/x-www-form-urlencoded");
                }
                using var response = await Client.SendAsync(request, cancel).ConfigureAwait(false);
                // A status outside 200 to 299 counts as an error: 404 gives a text that begins
                // with "404 ", and the server's body is dropped.
                if (!response.IsSuccessStatusCode)
                    return ($"{(int)response.StatusCode} {response.ReasonPhrase}", []);
                return ("", await response.Content.ReadAsByteArrayAsync(cancel).ConfigureAwait(false));
            }
            catch (Exception e)
            {
                return (e.Message, []);
            }
        }
    }
}
