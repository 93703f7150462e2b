namespace moriv.vanta.io;

/// <summary>Requests for worker threads. Every thread has its own error state: that of its latest request.</summary>
public static class Http
{
    /// <summary>No error.</summary>
    public const int HTTP_OK = 0;

    /// <summary>A failure for which the service gave no number of its own.</summary>
    public const int HTTP_NG = -98;

    private const int MaxThreads = 20;

    private static readonly object lock_ = new();

    /// <summary>One entry a thread, the most recently used first.</summary>
    private static readonly List<HttpThread> httpThreads_ = [];

    /// <summary>Whether the player is asked about failed requests that start from now on, in any thread.</summary>
    public static bool IsRetryEnable { get; set; }

    public static byte[] Connect(string url, byte[]? send, bool check) => Connect(url, send, check, false)[0];

    /// <inheritdoc cref="HttpObject.Connect(string, byte[], bool, bool)"/>
    public static byte[][] Connect(string url, byte[]? send, bool check, bool split)
    {
        HttpThread entry = Begin();
        try
        {
            if (Config.DEBUG && IApplication.GetCurrentApp() is { } app && app.CheckUiThread())
                MorivPlugin.ShowToast("UIスレッドで通信が行われました。\niOS版ではフリーズします。\n" + HttpObject.WithoutSecrets(url), 0);
            return entry.http_.Connect(url, send, check, split);
        }
        finally
        {
            lock (lock_)
                MoveToFront(entry);
            entry.connect_ = false;
        }
    }

    public static int GetErrorCode() => Find()?.GetErrorCode() ?? HTTP_OK;

    public static string GetErrorText() => Find()?.GetErrorText() ?? "";

    public static string? GetErrorText2() => Find() is { } http ? http.GetErrorText2() : "";

    public static string? GetErrorUrl() => Find() is { } http ? http.GetErrorUrl() : "";

    public static int PopErrorCode() => Find()?.PopErrorCode() ?? HTTP_OK;

    public static string PopErrorText() => Find()?.PopErrorText() ?? "";

    public static string? PopErrorUrl() => Find() is { } http ? http.PopErrorUrl() : "";

    /// <summary>Ends every running request.</summary>
    public static void Interrupt()
    {
        lock (lock_)
        {
            foreach (HttpThread entry in httpThreads_)
            {
                if (entry.connect_)
                    entry.http_.Interrupt();
            }
        }
    }

    /// <summary>The calling thread's entry with a fresh request object. Beyond the limit the entry that was idle longest goes.
    /// </summary>
    private static HttpThread Begin()
    {
        var thread = JThread.CurrentThread();
        lock (lock_)
        {
            HttpThread? entry = httpThreads_.Find(known => known.thread_ == thread);
            if (entry is null)
            {
                entry = new HttpThread(thread);
                MoveToFront(entry);
                if (httpThreads_.Count > MaxThreads && httpThreads_.FindLastIndex(known => !known.connect_) is >= 0 and var idle)
                    httpThreads_.RemoveAt(idle);
            }
            else
                MoveToFront(entry);
            entry.http_ = new HttpObject(IsRetryEnable);
            entry.connect_ = true;
            return entry;
        }
    }

    /// <summary>The calling thread's latest request; for a thread without one, the request of any thread that finished last.
    /// </summary>
    private static HttpObject? Find()
    {
        var thread = JThread.CurrentThread();
        lock (lock_)
        {
            HttpThread? entry = httpThreads_.Find(known => known.thread_ == thread)
                ?? httpThreads_.Find(known => !known.connect_)
                ?? (httpThreads_.Count > 0 ? httpThreads_[0] : null);
            return entry?.http_;
        }
    }

    private static void MoveToFront(HttpThread entry)
    {
        httpThreads_.Remove(entry);
        httpThreads_.Insert(0, entry);
    }

    private sealed class HttpThread(JThread thread)
    {
        public readonly JThread thread_ = thread;
        public volatile HttpObject http_ = new(false);
        public volatile bool connect_;
    }
}
