/*
 * Checks how the client builds addresses, logs in, counts, queues requests and bundles them. A
 * ServiceStub answers by script name and records the requests, so the tests judge the client by
 * what it sent and in which order. TestClient stands for one start of the game: Write gives its
 * record, and Prepared with that record stands for the next start. Queued requests go out once the
 * client is logged in, which is why the queue tests fill the queue first and log in afterwards.
 */
using System.Linq;
using System.Text;
using Xunit;

namespace Tests.service;

/// <summary>The client of the maker's service against servers of the test.</summary>
public sealed class ClientTests : IDisposable
{
    /// <summary>
    /// Among these lines are the latest version 118, the user id 42 and the friend id 77. The last
    /// line holds arguments: 12, 0x1F read as 31, and a word that counts as 0, as does an argument
    /// beyond the end.
    /// </summary>
    private const string Login = "OK\n118\n1700000000000\n42\n77\n5\n0\n12,0x1F,word";

    private readonly TestClient client_ = new();

    public void Dispose() => client_.Dispose();

    [Fact]
    public void AQueryTravelsScrambledWithItsCheckValues()
    {
        client_.Prepared();
        string package = Settings.Current.Application.PackageName;
        string url = client_.MakeUrl("friend/friend_get.php?a=b&ver=3", [1, 2, 3]);
        // _1 holds the scrambled query and _2 is left open but for its 32 characters, while _3 has
        // a fixed value for the body 1, 2, 3.
        Assert.Matches($@"^{TestClient.Host}android/gm16/cgi/friend/friend_get\.php\?_1=[%\w]+&_2=\w{{32}}"
            + $"&_3=5289df737df57326fcdd22597afb1fac&hl=(ja|en)&log=222&pkg={package}$", url);
        // The caller's ver=3 is kept; the address below has no version of its own and gets 117.
        Assert.Equal($"{TestClient.Host}android/gm16/cgi/friend/friend_get.php?a=b&ver=3&pid=16&pkg={package}"
            + "&_3=5289df737df57326fcdd22597afb1fac", MorivBase.DecodeUrl(url));
        // A complete address keeps its host and path, while a relative one is put behind the host
        // and the game's folder.
        Assert.StartsWith("https://other.example/com/x.php?mode=a&pid=16&ver=117&",
            MorivBase.DecodeUrl(client_.MakeUrl("https://other.example/com/x.php?mode=a")));
    }

    /// <summary>
    /// Letters become hex codes, a space becomes a plus and the backspace is dropped; an empty
    /// value drops its key as well.
    /// </summary>
    [Theory]
    [InlineData("name", "", "")]
    [InlineData("&name=", "a b\b", "&name=%61+%62")]
    public void AQueryItemIsEscapedAndAnEmptyOneLeftOut(string key, string value, string expected) =>
        Assert.Equal(expected, MorivBase.MakeQuery(key, value));

    [Theory]
    [InlineData("game.example", "https://game.example/")]
    [InlineData("http://127.0.0.1:80/", "http://127.0.0.1:80/")]
    public void AHostWithoutASchemeIsCalledEncrypted(string host, string expected) =>
        Assert.Equal(expected, MorivBase.CompleteHost(host));

    [Fact]
    public void AFirstRequestLogsInAndItsRecordKeepsThePlayer()
    {
        using var service = new ServiceStub(static url => url.Contains("login.php") ? Login : "OK\nreply");
        client_.Prepared();
        client_.On(0x10001);
        // The first request brings the login and the counters with it, both sent before the
        // request itself.
        Assert.Equal("reply", Encoding.UTF8.GetString(MorivBase.Connect("any.php")!));
        Assert.Equal(["login.php", "counter.php", "any.php"], service.Requests.Select(request => Script(request.Url)));
        // Replace lets the check hold whether the plus was recorded as itself or as a space.
        Assert.Contains("values=first_boot+1,boot+1", service.Requests[1].Url.Replace(' ', '+'));
        Assert.Equal(("42", 77, 118), (client_.GetUserId(), client_.GetFriendIdInt(), client_.GetLatestVersion()));
        Assert.Equal([12, 31, 0, 0], Enumerable.Range(0, 4).Select(client_.GetArgumentInt));

        // Has to be queued before Write, so that the record carries it over and the next client
        // finds one waiting request.
        MorivBase.ConnectAsync("late.php", [7], 500, -1);
        byte[] record = client_.Write();
        using var next = new TestClient();
        next.Prepared(record);
        Assert.Equal(("42", "77", 2, 1), (next.GetUserId(), next.GetFriendId(), next.GetStartCount(), next.GetAsyncConnectNum()));
        // Both bits were set by On(0x10001), but only the low one outlives the record.
        Assert.Equal((true, false), (next.Check(1), next.Check(0x10000)));
    }

    /// <summary>A game for one player goes on without the service.</summary>
    [Fact]
    public void AFailedLoginIsNoFailureUnlessItIsEnforced()
    {
        using var service = new ServiceStub(static _ => (string?)null);
        client_.Prepared();
        Assert.False(client_.ConnectLogin(false, false));
        Assert.ThrowsAny<Exception>(() => client_.ConnectLogin(true, false));
        Assert.False(client_.IsLogin());
    }

    [Fact]
    public void CountsThatCouldNotBeSentAreAddedToThoseMadeMeanwhile()
    {
        bool works = false;
        using var service = new ServiceStub(url =>
        {
            if (!url.Contains("counter.php"))
                return Login;
            // Counts five more while the failing request is under way. The unsent boot+1 must be
            // added to them, which gives boot+6.
            if (!works)
                client_.AccessCounter(MorivBase.ACCESSCOUNT_COMMON, "boot", 5);
            return works ? "OK\n" : null;
        });
        client_.Prepared();
        client_.ConnectLogin(true, false);
        works = true;
        client_.ConnectAccessCounter();
        // Nothing is left to count by now, so no third counter request may follow.
        client_.ConnectAccessCounter();
        string[] sent = service.Requests.Select(request => request.Url).Where(url => url.Contains("counter.php")).ToArray();
        Assert.Equal(2, sent.Length);
        Assert.Contains("boot+6", sent[1].Replace(' ', '+'));
    }

    /// <summary>One failure holds back what stands behind it, and a request is given up after its last try.</summary>
    [Theory]
    [InlineData(null, new[] { "a.php", "b.php", "a.php" }, 0)]
    [InlineData("NG\n2\nclosed", new[] { "a.php", "b.php" }, 0)]
    public void WaitingRequestsGoOutInTheirOrder(string? failure, string[] expected, int left)
    {
        // Without an answer, a.php goes behind b.php, is tried once more and is then given up. A
        // refusal, NG, drops it at once. Both ways leave the queue empty.
        using var service = new ServiceStub(url => url.Contains("login.php") ? Login : url.Contains("a.php") ? failure : "OK\n");
        client_.Prepared();
        MorivBase.ConnectAsync("a.php", null);
        MorivBase.ConnectAsync("b.php", null);
        client_.ConnectLogin(true, false);
        using (client_.ReadyConnection())
        {
            for (int run = 0; run < 3; run++)
                MorivBase.ExecuteAsyncConnects();
        }

        // Names of five characters are a.php and b.php; this leaves out login and counters.
        Assert.Equal(expected, service.Requests.Select(request => Script(request.Url)).Where(script => script.Length == 5));
        Assert.Equal(left, client_.GetAsyncConnectNum());
    }

    /// <summary>A request may wait for the main thread, which asks for the queue's length and saves it.</summary>
    [Fact]
    public void TheQueueCanBeAskedAndSavedWhileItsRequestIsOnItsWay()
    {
        byte[]? saved = null;
        using var service = new ServiceStub(url =>
        {
            if (!url.Contains("/a.php"))
                return Login;
            // Plays the main thread while a.php waits for its reply. If asking, saving or a second
            // run waited for the request, Join would run out after 20 seconds and the request
            // would fail.
            var other = new System.Threading.Thread(() =>
            {
                MorivBase.ExecuteAsyncConnects();
                saved = client_.GetAsyncConnectNum() == 1 ? client_.Write() : null;
            });
            other.Start();
            return other.Join(TimeSpan.FromSeconds(20)) ? "OK\n" : null;
        });
        client_.Prepared();
        MorivBase.ConnectAsync("a.php", null);
        client_.ConnectLogin(true, false);

        // The second run inside the stub must not send a.php again, hence exactly one request.
        Assert.Equal((0, 1), (client_.GetAsyncConnectNum(), service.Requests.Count(request => request.Url.Contains("/a.php"))));
        // The record was taken before the reply came, so it still holds the request and the next
        // start would repeat it.
        Assert.Equal(1, client_.Prepared(saved).GetAsyncConnectNum());
    }

    [Fact]
    public void TheRequestsOfTheLastStartAreAnsweredTogether()
    {
        // Behind OK stands one reply with its length in four bytes: 8, for the three bytes of
        // "OK\n" and the five of "early".
        byte[] batch = [.. "OK\n"u8, 0, 0, 0, 8, .. "OK\nearly"u8];
        using var service = new ServiceStub(url => url.Contains("batch.php") ? batch : "OK\nlate"u8.ToArray());
        client_.Prepared();
        // In the first round there is nothing to bundle yet. In the second the batch answers the
        // first call, and its reply is used up then, so the same address asked again goes to the
        // server.
        for (int start = 0; start < 2; start++)
        {
            client_.StartConnectBatching(null);
            string url = client_.MakeUrl("friend/friend_get.php");
            Assert.Equal(start == 0 ? "late" : "early", Encoding.UTF8.GetString(client_.HttpConnect(url, null, true)));
            Assert.Equal("late", Encoding.UTF8.GetString(client_.HttpConnect(url, null, true)));
            client_.EndConnectBatching();
        }

        Assert.Equal(1, service.Requests.Count(request => request.Url.Contains("batch.php")));
    }

    [Fact]
    public void LogsNameNoPlayerAndNoPassword() =>
        Assert.Equal("https://a/b.php?userid=***&x=1&pw=***", HttpReply.MaskSecrets("https://a/b.php?userid=42&x=1&pw=secret"));

    /// <summary>
    /// The query is cut off first, since it may contain slashes of its own.
    /// </summary>
    private static string Script(string url) => url.Split('?')[0].Split('/')[^1];
}
