using online;

namespace ResAssetBundle;

/// <summary>The queue of package downloads: one for each package however many need it, and a limited number running. Whoever
/// loads assets calls <see cref="Update"/> once a frame. Nothing is tried again.</summary>
public static class WwwLoaderManager
{
    /// <summary>Every download that somebody holds; those in neither list have finished.</summary>
    private static readonly Dictionary<string, WwwLoader> _loaders = [];

    private static readonly List<WwwLoader> _pendingLoaders = [], _startedLoaders = [];

    /// <summary>Stands in front of every package's name.</summary>
    public static string BasePath
    {
        get;
        set
        {
            field = PathUtil.UnifyPath(value);
            Debug.LogFormat("Set base URL: {0}", field);
        }
    } = "";

    public static bool EnableCache { get; set; } = true;

    public static uint MaxRunLoaderNumber { get; set; } = 10;

    /// <summary>No further download starts.</summary>
    public static bool Paused { get; set; }

    /// <summary>The download of a package with one more reference, which <see cref="DestroyLoader"/> gives back. Version and
    /// cache are those of the first who asked.</summary>
    public static WwwLoader CreateLoader(string path, int version, bool useCache)
    {
        string key = PathUtil.CombinePath(BasePath, path);
        if (!_loaders.TryGetValue(key, out WwwLoader? loader))
        {
            _loaders[key] = loader = new WwwLoader(key, version, useCache && EnableCache && WebFetch.CacheEnabled);
            _pendingLoaders.Add(loader);
        }

        loader.AddRef();
        return loader;
    }

    public static void DestroyLoader(WwwLoader? loader)
    {
        if (loader is null)
            return;
        loader.ReleaseRef();
        if (loader.RefCount > 0)
            return;
        Debug.Assert(_loaders.Remove(loader.AssetPath), "Must exist");
        _pendingLoaders.Remove(loader);
        _startedLoaders.Remove(loader);
        loader.Destroy();
    }

    public static void Update()
    {
        _startedLoaders.RemoveAll(static loader => loader.IsDone);
        while (!Paused && _pendingLoaders is [var next, ..] && _startedLoaders.Count < MaxRunLoaderNumber)
        {
            _pendingLoaders.RemoveAt(0);
            _startedLoaders.Add(next);
            next.Start();
        }
    }
}
