using System.Text;
using System.Text.RegularExpressions;

namespace moriv.vanta.system;

/// <content>The batch: a start makes the same requests every time, so those of the last start go out together before the first of
/// them is made, and each is then answered from what came back.</content>
public abstract partial class MorivBase
{
    private const string BatchKey = "BATCH_CONNECTION";
    private const int LoggedReply = 100;

    /// <summary>Scripts whose answers can come early. An odd number in front, behind which a TAB stands, keeps the script in the
    /// batch over a start that does not ask for it.</summary>
    private static readonly string[] BatchPatterns =
    [
        @"login\.php\?userid=[0-9]+",
        @"counter\.php\?values=boot\+1&",
        @"appli\.php\?mode=update",
        @"regist_friend\.php",
        @"friend_get\.php",
        @"arena_log\.php\?mode=list",
        @"gamedata\.php\?mode=get",
        "1\t" + @"lineup\.php\?mode=list",
        @"friend_random\.php",
    ];

    private static readonly List<(int Key, Regex Pattern)> connectBatchingCgiList_ = [];

    /// <summary>Requests of the last phase, with their answers.</summary>
    private static readonly List<ConnectCommand> connectBatching_ = [];

    /// <summary>Requests of this phase.</summary>
    private static readonly List<ConnectCommand> connectBatchingNew_ = [];

    /// <summary>For the log: each request, and whether it can be batched.</summary>
    private static readonly List<string> connectBatchingCgi_ = [];

    private static volatile bool isStartConnectBatching_;

    /// <summary>Opens a phase, on the worker that will make its requests.</summary>
    /// <param name="extCgiList">More scripts, written like those above.</param>
    public void StartConnectBatching(string[]? extCgiList)
    {
        connectBatchingCgiList_.Clear();
        foreach (string entry in (string[])[.. BatchPatterns, .. extCgiList ?? []])
        {
            string[] pieces = entry.Split('\t');
            connectBatchingCgiList_.Add((pieces.Length > 1 ? int.Parse(pieces[0]) : 0, new Regex($@"\b{pieces[^1]}\b")));
        }

        connectBatching_.Clear();
        connectBatchingNew_.Clear();
        OnMainThread(ReadBatch);
        if (connectBatching_.Count > 0)
            FetchBatch();
        isStartConnectBatching_ = true;
    }

    public byte[]? RegistConnectBatching(string url, byte[]? send, bool check) =>
        RegistConnectBatching(url, send, check, false)?[0];

    /// <summary>Notes a request for the next start, and answers it if its answer is there; null sends it.</summary>
    public byte[][]? RegistConnectBatching(string url, byte[]? send, bool check, bool split)
    {
        if (!isStartConnectBatching_ || !url.Contains(".php", StringComparison.Ordinal))
            return null;
        ConnectCommand? known = connectBatching_.Find(command => command.result_ is not null && command.Equals(url, send));
        byte[]? result = known?.result_;
        if (known is not null)
            known.result_ = null;
        if (!connectBatchingNew_.Exists(command => command.Equals(url, send)))
            Note(url, send);
        if (result is null || (check && !(result is [(byte)'O', (byte)'K', ..])))
            return null;
        return HttpReply.Read(result, check, split);
    }

    /// <summary>Closes the phase and keeps its requests for the next start.</summary>
    public void EndConnectBatching()
    {
        if (!isStartConnectBatching_)
            return;
        isStartConnectBatching_ = false;
        foreach ((int key, Regex pattern) in connectBatchingCgiList_)
        {
            if (key % 2 != 0 && !connectBatchingNew_.Exists(Matches) && connectBatching_.Find(Matches) is { } kept)
                connectBatchingNew_.Add(kept);

            bool Matches(ConnectCommand command) => pattern.IsMatch(command.decodeUrl_);
        }

        OnMainThread(WriteBatch);
        if (Config.PRINT)
            Log.Info("バッチ記録\t接続先\n" + string.Join('\n', connectBatchingCgi_));
    }

    private static void Note(string url, byte[]? send)
    {
        string decoded = DecodeUrl(url);
        bool batched = connectBatchingCgiList_.Exists(entry => entry.Pattern.IsMatch(decoded));
        if (batched)
            connectBatchingNew_.Add(new ConnectCommand(url, decoded, send));
        connectBatchingCgi_.Add((batched ? "○" : "×") + "\t" + HttpReply.MaskSecrets(decoded));
    }

    private void FetchBatch()
    {
        long begin = JSystem.CurrentTimeMillis();
        using var body = new ByteArrayOutputStream();
        StreamUtil.WriteInt(body, connectBatching_.Count);
        foreach (ConnectCommand command in connectBatching_)
        {
            StreamUtil.WriteString(body, command.url_);
            StreamUtil.Write(body, command.send_, true);
        }

        byte[][] replies = CgiBatch(body.ToByteArray());
        for (int i = 0; i < Math.Min(replies.Length, connectBatching_.Count); i++)
            connectBatching_[i].result_ = replies[i];
        if (Config.PRINT)
            LogBatch(JSystem.CurrentTimeMillis() - begin);
    }

    private byte[][] CgiBatch(byte[] post) => HttpConnect(MakeUrl("batch.php", post), post, true, true);

    private static void LogBatch(long elapsed)
    {
        var text = new StringBuilder($"通信バッチの実行結果({elapsed}ms)");
        for (int i = 0; i < connectBatching_.Count; i++)
        {
            ConnectCommand command = connectBatching_[i];
            byte[] result = command.result_ ?? [];
            string length = StringUtil.FormatString(result.Length.ToString(), 3);
            text.Append($"\n#{i + 1} {HttpReply.MaskSecrets(command.decodeUrl_)}\n\t[{length} bytes] {Shorten(command, result)}");
        }

        Log.Info(text.ToString());
    }

    /// <summary>A reply as the log shows it; that of a login names the player.</summary>
    private static string Shorten(ConnectCommand command, byte[] result)
    {
        if (command.decodeUrl_.Contains("login.php", StringComparison.Ordinal))
            return "***";
        string reply = Encoding.UTF8.GetString(result).Replace("\n", "\\n");
        return reply.Length > LoggedReply ? reply[..LoggedReply] + "..." : reply;
    }

    private static void ReadBatch()
    {
        try
        {
            if (Base64.Decode(Engine.Device.Preferences.GetString(BatchKey)) is not { Length: > 0 } data)
                return;
            using var stream = new ByteArrayInputStream(data);
            for (int left = StreamUtil.ReadInt(stream); left > 0; left--)
            {
                connectBatching_.Add(new ConnectCommand(StreamUtil.ReadString(stream) ?? "", StreamUtil.ReadString(stream) ?? "",
                    StreamUtil.Read(stream, true)));
            }
        }
        catch (Exception error)
        {
            connectBatching_.Clear();
            Log.Info(error);
        }
    }

    private static void WriteBatch()
    {
        using var stream = new ByteArrayOutputStream();
        StreamUtil.WriteInt(stream, connectBatchingNew_.Count);
        foreach (ConnectCommand command in connectBatchingNew_)
        {
            StreamUtil.WriteString(stream, command.url_);
            StreamUtil.WriteString(stream, command.decodeUrl_);
            StreamUtil.Write(stream, command.send_, true);
        }

        Engine.Device.Preferences.Set(BatchKey, Base64.Encode(stream.ToByteArray()));
    }

    private static void OnMainThread(Action work)
    {
        if (IApplication.GetCurrentApp() is { } app)
            app.RunOnUiThread(new System.Threading.ThreadStart(work), true);
        else
            work();
    }

    private sealed class ConnectCommand(string url, string decodeUrl, byte[]? send)
    {
        public readonly string url_ = url;
        public readonly string decodeUrl_ = decodeUrl;
        public readonly byte[]? send_ = send;

        /// <summary>The answer that came early; it answers once.</summary>
        public byte[]? result_;

        public bool Equals(string url, byte[]? send) => url_ == url
            && (send_ is null ? send is null : send is not null && send_.AsSpan().SequenceEqual(send));
    }
}
