using System.Buffers.Binary;
using System.IO;
using System.Threading;

namespace moriv.vanta.io;

/// <summary>One blocking request at a time, for a worker thread. After a failure it keeps what went wrong until the next
/// request; a failure of the network can be offered to the player for another try.</summary>
public class HttpObject(bool retryEnable)
{
    private const int PollMillis = 10;
    private const int RetryPauseMillis = 500;

    private volatile IHttpRequest? http_;
    private volatile bool interrupted_;
    private string? errorUrl_;
    private int errorCode_;
    private string? errorText_;
    private string? errorTextOrg_;
    private bool askRetry_;

    /// <summary>Milliseconds that a request may take.</summary>
    internal static int TimeoutMillis { get; set; } = 60000;

    public bool IsRetryEnable { get; set; } = retryEnable;

    public byte[] Connect(string url, byte[]? send, bool check) => Connect(url, send, check, false)[0];

    /// <summary>Sends the body, or asks without one, and gives the parts of the reply. <paramref name="check"/> expects the
    /// service's "OK" in front, <paramref name="split"/> parts behind their lengths.</summary>
    public byte[][] Connect(string url, byte[]? send, bool check, bool split)
    {
        for (int asked = 0; ; asked++)
        {
            try
            {
                return ConnectOnce(url, send, check, split);
            }
            catch (Exception) when (askRetry_)
            {
                if (asked > 0)
                    JThread.Sleep(RetryPauseMillis);
                if (!AskRetry("ネットワーク接続に失敗しました。", "Failure to network connection."))
                    throw;
            }
        }
    }

    /// <summary>Ends the running request: it fails without another try. May come from any thread.</summary>
    public void Interrupt()
    {
        interrupted_ = true;
        http_?.Dispose();
    }

    public bool IsConnect() => http_ is not null;

    public int GetErrorCode() => errorCode_;

    public string GetErrorText() => errorText_ ?? (Language.Japanese
        ? Language.TranslateText("通信を許可し電波状況<br>を確認して下さい", true)
        : "Make sure to allow connection to network and<br>check your signal quality.");

    /// <summary>The whole last error reply.</summary>
    public string? GetErrorText2() => errorTextOrg_;

    public string? GetErrorUrl() => errorUrl_;

    public int PopErrorCode()
    {
        int code = errorCode_;
        errorCode_ = Http.HTTP_OK;
        return code;
    }

    public string PopErrorText()
    {
        string text = GetErrorText();
        errorText_ = null;
        return text;
    }

    public string? PopErrorUrl()
    {
        string? url = errorUrl_;
        errorUrl_ = null;
        return url;
    }

    private byte[][] ConnectOnce(string url, byte[]? send, bool check, bool split)
    {
        askRetry_ = false;
        if (url.Contains("get_score.php"))
            return ["OK\n0,0"u8.ToArray()];

        (errorUrl_, errorText_, errorTextOrg_, errorCode_) = (null, null, null, Http.HTTP_OK);
        interrupted_ = false;
        if (url.Contains("NULLGWDOCOMO"))
        {
            errorCode_ = Http.HTTP_NG;
            throw new IOException("There is no address to connect to.");
        }

        url += (url.Contains('?') ? "&" : "?") + TimeStamp(ClockTime.GetTime());
        if (Config.TRACE_URL && Config.PRINT)
            Log.Info("[URL] " + WithoutSecrets(url));
        try
        {
            return HttpReply.Read(Fetch(url, Config.POST_MARK ? WithEndMark(send) : send), check, split);
        }
        catch (Exception e)
        {
            if (e is ServiceError error)
            {
                (errorCode_, errorText_, errorTextOrg_) = (error.Code, error.Text, error.Reply);
                Log.Info($"Http\t\t[error]{errorCode_}:{errorText_}");
            }

            if (errorCode_ == Http.HTTP_OK)
                errorCode_ = Http.HTTP_NG;
            errorUrl_ = interrupted_ ? null : url;
            throw;
        }
    }

    private byte[] Fetch(string url, byte[]? send)
    {
        long begin = JSystem.CurrentTimeMillis();
        using IHttpRequest request = IHttpTransport.Current.Start(url, send);
        http_ = request;
        try
        {
            while (!request.IsDone && !interrupted_)
            {
                if (JSystem.CurrentTimeMillis() - begin >= TimeoutMillis)
                {
                    askRetry_ = IsRetryEnable;
                    throw new IOException("timeout");
                }

                JThread.Sleep(PollMillis);
            }

            if (interrupted_)
                throw new ThreadInterruptedException("interrupted");
            if (request.Error.Length == 0)
                return request.Body;
            askRetry_ = IsRetryEnable;
            throw new IOException(request.Error);
        }
        finally
        {
            http_ = null;
        }
    }

    /// <summary>Says what is wrong with the network, in the player's language, and asks for another try.</summary>
    internal static bool AskRetry(string japanese, string english)
    {
        (string title, string text, string buttons) = Language.Japanese
            ? ("接続確認", japanese + "\n電波が無いか、通信が許可されていない可能性があります。", "再接続,中止")
            : ("Connection",
                english + " \nOr radio waves do not, there is a possibility that the communication is not permitted.",
                "Retry,Cancel");
        var dialog = new Dialog(Dialog.DIALOG_YESNO, title);
        dialog.SetText(text);
        dialog.SetButtons(buttons.Split(','));
        return dialog.Show() == Dialog.BUTTON_YES;
    }

    /// <summary>The moment of the request, so that no reply comes out of a cache on the way.</summary>
    internal static string TimeStamp(long time)
    {
        var now = JCalendar.GetInstance();
        now.SetTimeInMillis(time);
        return $"_ts={now.Get(JCalendar.YEAR)}{now.Get(JCalendar.MONTH) + 1:D2}{now.Get(JCalendar.DAY_OF_MONTH):D2}"
            + $"{now.Get(JCalendar.HOUR_OF_DAY):D2}{now.Get(JCalendar.MINUTE):D2}{now.Get(JCalendar.SECOND):D2}";
    }

    /// <summary>Host and script of an address. The folders and the query can hold access tokens, which no log may show.
    /// </summary>
    internal static string WithoutSecrets(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out Uri? address)
            ? $"{address.Scheme}://{address.Authority}/.../{address.Segments[^1]}"
            : "(not an address)";

    private static byte[]? WithEndMark(byte[]? send)
    {
        if (send is null)
            return null;
        byte[] marked = new byte[send.Length + sizeof(int)];
        send.CopyTo(marked, 0);
        BinaryPrimitives.WriteInt32BigEndian(marked.AsSpan(send.Length), Settings.Current.Keys.PostEndMark);
        return marked;
    }
}
