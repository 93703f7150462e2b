using System.IO;
using System.Linq;
using System.Text;
using System.Threading;
using Xunit;

namespace Tests.platform;

public sealed class HttpTests : IDisposable
{
    private readonly GameFolder folder_ = new();

    public void Dispose()
    {
        HttpObject.TimeoutMillis = 60000;
        Http.IsRetryEnable = false;
        folder_.Dispose();
    }

    private static byte[] Text(string text) => Encoding.UTF8.GetBytes(text);

    [Fact]
    public void ARequestCarriesItsTimeAndABodyItsEndMark()
    {
        using var server = new LocalServer(_ => Text("OK\nabc"));
        Assert.Equal(Text("abc"), Http.Connect(server.Url + "a.php", null, true));
        Assert.Equal(Text("OK\nabc"), Http.Connect(server.Url + "b.php?q=1", [1, 2], false));

        Assert.Equal(["GET", "POST"], server.Requests.Select(request => request.Method));
        Assert.Matches(@"^/a\.php\?_ts=\d{14}$", server.Requests[0].Address);
        Assert.Matches(@"^/b\.php\?q=1&_ts=\d{14}$", server.Requests[1].Address);
        int mark = Settings.Current.Keys.PostEndMark;
        byte[] body = [1, 2, (byte)(mark >> 24), (byte)(mark >> 16), (byte)(mark >> 8), (byte)mark];
        Assert.Equal(body, server.Requests[1].Body);
    }

    [Fact]
    public void TheTimeIsWrittenInTheDefaultZone()
    {
        long time = new DateTimeOffset(2024, 3, 5, 9, 7, 3, TimeSpan.Zero).ToUnixTimeMilliseconds();
        int offset = JavaPlugin.GetUtcOffset(JavaPlugin.GetDefaultTimeZone());
        Assert.Equal("_ts=20240305090703", HttpObject.TimeStamp(time - offset));
    }

    [Theory]
    [InlineData("OK\nabc", true, false, "abc")]
    [InlineData("OK", true, false, "")]
    [InlineData("x", false, false, "x")]
    [InlineData("OK\n\0\0\0\u0003abc\0\0\0\0", true, true, "abc|")]
    [InlineData("", false, true, null)]
    public void AReplyIsOneOrMoreParts(string body, bool check, bool split, string? parts)
    {
        byte[][] read = HttpReply.Read(Text(body), check, split);
        Assert.Equal(parts, read.Length == 0 ? null : string.Join('|', read.Select(Encoding.UTF8.GetString)));
    }

    [Theory]
    [InlineData("NG\n2\nFull|Try later", 2, "Full\nTry later")]
    [InlineData("NG\n0\nNothing", -98, "Nothing")]
    [InlineData("NG\n7", 7, null)]
    [InlineData("NG", -98, null)]
    [InlineData("<html>\nBusy</html>", -98, "ml) Busy(/html)")]
    public void AnErrorReplyTellsItsNumberAndText(string body, int code, string? text)
    {
        using var server = new LocalServer(_ => Text(body));
        Assert.Throws<ServiceError>(() => Http.Connect(server.Url + "a.php", null, true));
        Assert.Equal(code, Http.GetErrorCode());
        Assert.Equal(body, Http.GetErrorText2());
        Assert.StartsWith(server.Url + "a.php?_ts=", Http.PopErrorUrl());
        Assert.Null(Http.GetErrorUrl());
        if (text is not null)
            Assert.Equal(text, Http.PopErrorText());
        Assert.Contains("許可", Http.GetErrorText());
        Assert.Equal(code, Http.PopErrorCode());
        Assert.Equal(Http.HTTP_OK, Http.GetErrorCode());
    }

    [Theory]
    [InlineData("x", true, false)]
    [InlineData("\0\0\0\u0009abc", false, true)]
    [InlineData("\u007f\0\0\0abc", false, true)]
    [InlineData("\0\0", false, true)]
    public void AReplyThatCannotBeReadFails(string body, bool check, bool split) =>
        Assert.ThrowsAny<IOException>(() => HttpReply.Read(Text(body), check, split));

    [Fact]
    public void ANegativePartLengthFails() =>
        Assert.ThrowsAny<IOException>(() => HttpReply.Read([0xFF, 0xFF, 0xFF, 0xFF, 1], false, true));

    [Fact]
    public void AFailedNetworkIsOfferedForAnotherTry()
    {
        int tries = 0;
        using var server = new LocalServer(_ => ++tries < 3 ? null : Text("late"));
        using var dialogs = new DialogScript(4, 4);
        Http.IsRetryEnable = true;
        Assert.Equal(Text("late"), Http.Connect(server.Url + "a.php", null, false));
        DialogQuestion question = Assert.IsType<DialogQuestion>(dialogs.Asked[1]);
        Assert.Equal(2, question.Captions.Length);

        tries = 0;
        Http.IsRetryEnable = false;
        Assert.Contains("503", Assert.Throws<IOException>(() => Http.Connect(server.Url, null, true)).Message);
    }

    [Fact]
    public void ATimeOutAndARefusedTryEndTheRequest()
    {
        using var leave = new ManualResetEventSlim();
        using var server = new LocalServer(_ =>
        {
            leave.Wait();
            return null;
        });
        using var dialogs = new DialogScript(8);
        HttpObject.TimeoutMillis = 50;
        Http.IsRetryEnable = true;
        Assert.Equal("timeout", Assert.Throws<IOException>(() => Http.Connect(server.Url, null, false)).Message);
        Assert.Equal(Http.HTTP_NG, Http.GetErrorCode());
        Assert.Single(dialogs.Asked);
        leave.Set();
    }

    [Fact]
    public void AnInterruptEndsARunningRequestWithoutAQuestion()
    {
        using var reached = new ManualResetEventSlim();
        using var leave = new ManualResetEventSlim();
        using var server = new LocalServer(_ =>
        {
            reached.Set();
            leave.Wait();
            return null;
        });
        Http.IsRetryEnable = true;
        Exception? failure = null;
        int code = 0;
        string? url = "";
        var worker = new Thread(() =>
        {
            failure = Record.Exception(() => Http.Connect(server.Url, null, false));
            (code, url) = (Http.GetErrorCode(), Http.GetErrorUrl());
        });
        worker.Start();
        reached.Wait();
        Http.Interrupt();
        worker.Join();
        leave.Set();
        Assert.Equal("interrupted", failure!.Message);
        Assert.Equal((Http.HTTP_NG, null), (code, url));
    }

    [Fact]
    public void EveryThreadHasItsOwnErrorAndAStrangerSeesTheLatest()
    {
        Assert.ThrowsAny<IOException>(() => Http.Connect("NULLGWDOCOMO", null, false));
        int[] seen = new int[3];
        Run(() => seen[0] = Http.GetErrorCode());
        Run(() =>
        {
            Http.Connect(Settings.Current.Services.CloudUrl + "gm16/php/banner.php?mode=0", null, false);
            seen[1] = Http.GetErrorCode();
        });
        Run(() => seen[2] = Http.GetErrorCode());
        Assert.Equal([Http.HTTP_NG, 0, 0], seen);
        Assert.Equal(Http.HTTP_NG, Http.GetErrorCode());

        static void Run(ThreadStart work)
        {
            var thread = new Thread(work);
            thread.Start();
            thread.Join();
        }
    }

    /// <summary>The game has to start on a machine without any network.</summary>
    [Theory]
    [InlineData("gm16/php/banner.php?platform=android", "OK")]
    [InlineData("gm16/php/icon.php?version=0", "EMPTY")]
    [InlineData("gm16/get_score.php?", "OK\n0,0")]
    [InlineData("gm16/time.php", null)]
    [InlineData("banner.php", null)]
    public void WithoutServersOnlyTheStartScriptsAnswer(string script, string? reply)
    {
        string url = Settings.Current.Services.CloudUrl + script;
        if (reply is null)
            Assert.Throws<IOException>(() => Http.Connect(url, null, false));
        else
            Assert.Equal(Text(reply), Http.Connect(url, null, false));
        Assert.Throws<IOException>(() => Http.Connect("https://elsewhere.example/php/banner.php", null, false));
    }

    [Fact]
    public void LogsShowNoTokens() =>
        Assert.Equal("https://portal.example/.../save.php",
            HttpObject.WithoutSecrets("https://portal.example/secret/gm16/save.php?user=secret"));

    [Fact]
    public void TheHowToPageComesWithTheGame()
    {
        Assert.Contains("<h1>", File.ReadAllText(PackagedPages.Find(cfg.MyConfig.GetHowtoURL() + "?_lh=ja-JP")!));
        Assert.Null(PackagedPages.Find("https://elsewhere.example/howto/"));
    }
}
