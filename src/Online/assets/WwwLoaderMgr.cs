using System.Collections;
using Engine.Scenes;

namespace online;

/// <summary>The queue of downloads by address. One starts in each frame; everybody who asked for an address is called when it
/// ends, and what came without an error answers later requests at once. The bus hears of each step.</summary>
public class WwwLoaderMgr : Behaviour
{
    public const int DownLoadMaxNum = 100;

    private readonly OrderedDictionary<string, DownloadTask> _mRequestList = [];
    private readonly Dictionary<string, DownloadTask> _mDownLoadList = [];
    private readonly Dictionary<string, DownloadTask> _mLoadedList = [];
    private readonly WwwLoaderPublisher _mPubliser = new();

    /// <summary>Has to look at the fetch's error: nothing is tried again.</summary>
    public delegate void WwwLoaderDelegate(WebFetch www);

    /// <summary>How long the blocking fetches hold the main thread at most.</summary>
    internal TimeSpan BlockingLimit { get; set; } = TimeSpan.FromSeconds(60);

    /// <param name="cacheVersion">Negative for a download that is not kept on the disk. Only that of an address's first request
    /// counts.</param>
    public void Download(string url, int cacheVersion, WwwLoaderDelegate? callback)
    {
        if (_mLoadedList.TryGetValue(url, out DownloadTask? task))
        {
            callback?.Invoke(task.www!);
            return;
        }

        if (!_mDownLoadList.TryGetValue(url, out task) && !_mRequestList.TryGetValue(url, out task))
            _mRequestList[url] = task = new DownloadTask(url, cacheVersion);
        task.callback += callback;
    }

    /// <summary>Fetches past the queue, while the game stands still.</summary>
    public bool DownLoadText(string url, out string text)
    {
        WebFetch www = Await(url);
        text = www.Text;
        return www.Error is null;
    }

    /// <summary>Fetches past the queue, while the game stands still; null when it fails.</summary>
    public byte[]? DownLoadByte(string url, out int length)
    {
        WebFetch www = Await(url);
        length = www.Bytes.Length;
        return www.Error is null ? www.Bytes : null;
    }

    protected override void OnUpdate()
    {
        if (_mRequestList.Count > 0 && _mDownLoadList.Count < DownLoadMaxNum)
            StartRoutine(Run(_mRequestList.GetAt(0).Value));
    }

    protected override void OnDestroyed()
    {
        foreach (DownloadTask task in _mDownLoadList.Values)
            task.www?.Dispose();
        _mRequestList.Clear();
        _mDownLoadList.Clear();
        _mLoadedList.Clear();
    }

    private WebFetch Await(string url)
    {
        var www = new WebFetch(url);
        www.Wait(BlockingLimit);
        return www;
    }

    private IEnumerator Run(DownloadTask task)
    {
        string url = task.url;
        _mRequestList.Remove(url);
        _mDownLoadList[url] = task;
        // A subscriber that fails must not leave the address running for ever.
        try
        {
            Debug.Log("[WWW-Download:] ", url);
            _mPubliser.NotifyLoadingName(url);
            WebFetch www = task.www = task.cacheVersion < 0 ? new WebFetch(url) : WebFetch.Cached(url, task.cacheVersion);
            string success = www.IsDone ? "[WWW-Load from cache:] " : "[WWW-Loaded:] ";
            while (!www.IsDone)
            {
                Debug.Log("[WWW-Loading:] ", url, " ", www.Progress);
                _mPubliser.NotifyProgress(url, www.Progress);
                yield return null;
            }

            Debug.Log(www.Error is null ? success + url : "[WWW-Error:] " + www.Error);
            if (www.Error is null)
                _mLoadedList[url] = task;
            _mPubliser.NotifyComplete(url, www.Error);
        }
        finally
        {
            _mDownLoadList.Remove(url);
        }

        task.DoEventDelegate();
    }

    public sealed class DownloadTask(string url, int cacheVersion)
    {
        /// <summary>Called in the order of adding.</summary>
        public event WwwLoaderDelegate? callback;

        public string url { get; } = url;

        public int cacheVersion { get; } = cacheVersion;

        /// <summary>Null until it starts.</summary>
        public WebFetch? www { get; set; }

        public void DoEventDelegate() => callback?.Invoke(www!);
    }
}

/// <summary>The steps of the downloads, on the bus.</summary>
public class WwwLoaderPublisher : EventManager.Publisher
{
    public override string Name => "WwwLoader";

    public void NotifyLoadingName(string url)
    {
        Debug.Log("[WWW-Publisher-Begin:] ", url);
        Notify("name", url);
    }

    public void NotifyProgress(string url, float progress)
    {
        Debug.Log("[WWW-Publisher-Progress:] ", progress, " ", url);
        Notify("progress", url, progress);
    }

    public void NotifyComplete(string url, string? error)
    {
        Debug.Log(string.IsNullOrEmpty(error) ? "[WWW-Publisher-Complete:] " + url : $"[WWW-Publisher-Error:] {url} {error}");
        Notify("complete", url, error);
    }

    public void NotifyPhase(int current, int total) => Notify("phase", current, total);

    public void NotifyInitOk() => Notify("init_ok");
}

/// <summary>A file that was downloaded, as a list of such files names it.</summary>
public class DownLoadedObject(string file, string version, string md5)
{
    public string File { get; set; } = file;
    public string Version { get; set; } = version;
    public string Md5 { get; set; } = md5;
}
