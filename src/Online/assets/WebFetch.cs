using System.IO;
using System.Security.Cryptography;
using System.Text;
using Engine.Scenes;

namespace online;

/// <summary>A download that goes on by itself and is polled on the main thread. It never fails its caller: it ends with an
/// <see cref="Error"/>. "file://" addresses are read from the disk, all others go through the game's HTTP transport.</summary>
public sealed class WebFetch : IDisposable
{
    /// <summary>Only the end is 1, so that nobody takes the last byte for it.</summary>
    private const float AlmostDone = 0.99f;

    private readonly string? cacheFile_;
    private IHttpRequest? request_;
    private (string? Error, byte[] Bytes) result_ = (null, []);
    private Bundle? bundle_;
    private bool triedBundle_;

    public WebFetch(string url)
        : this(url, null)
    {
    }

    private WebFetch(string url, string? cacheFile)
    {
        (Url, cacheFile_) = (url, cacheFile);
        if (File.Exists(cacheFile) && ReadFile(cacheFile) is (null, _) cached)
            result_ = cached;
        else if (!url.StartsWith("file://", StringComparison.OrdinalIgnoreCase))
            request_ = IHttpTransport.Current.Start(url, null);
        else
            result_ = Uri.TryCreate(url, UriKind.Absolute, out Uri? file) ? ReadFile(file.LocalPath) : ("not a file: " + url, []);
    }

    /// <summary>Whether downloads may be kept on this machine at all.</summary>
    public static bool CacheEnabled { get; set; } = true;

    public string Url { get; }

    public bool IsDone
    {
        get
        {
            if (request_ is { IsDone: true })
                Finish(request_.Error is "" ? (null, request_.Body) : (request_.Error, []));
            return request_ is null;
        }
    }

    /// <summary>From 0 to exactly 1, also when it fails.</summary>
    public float Progress => IsDone ? 1 : Math.Min(request_!.Progress, AlmostDone);

    /// <summary>Why it failed; null while it runs and when it succeeded.</summary>
    public string? Error => IsDone ? result_.Error : null;

    /// <summary>Empty until it has succeeded.</summary>
    public byte[] Bytes => IsDone ? result_.Bytes : [];

    public string Text => Encoding.UTF8.GetString(Bytes);

    /// <summary>What came, as a bundle; null until it has come, and when it is none.</summary>
    public Bundle? Bundle
    {
        get
        {
            if (!triedBundle_ && IsDone && Error is null)
                (triedBundle_, bundle_) = (true, OpenBundle());
            return bundle_;
        }
    }

    /// <summary>As <see cref="Error"/>, for those who need a bundle and got something else.</summary>
    public string? BundleError => Error ?? (IsDone && Bundle is null ? "not a bundle" : null);

    /// <summary>Is done at once when this version was fetched before; otherwise it is fetched and kept.</summary>
    public static WebFetch Cached(string url, int version) => new(url, CacheEnabled ? CacheFile(url, version) : null);

    public static bool IsCached(string url, int version) => CacheEnabled && File.Exists(CacheFile(url, version));

    /// <summary>Holds the calling thread until it is done; past the limit it ends with an error.</summary>
    public void Wait(TimeSpan limit)
    {
        if (!System.Threading.SpinWait.SpinUntil(() => IsDone, limit))
            Finish(("timed out", []));
    }

    /// <summary>Gives a running download up.</summary>
    public void Dispose()
    {
        if (!IsDone)
            Finish(("cancelled", []));
    }

    /// <summary>Named by a hash, so that no address can lead out of the folder.</summary>
    private static string CacheFile(string url, int version) => Path.Combine(GameSystemInfo.CacheDataPath, "downloads",
        $"{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(url)))}_{version}");

    private static (string? Error, byte[] Bytes) ReadFile(string path)
    {
        try
        {
            return (null, File.ReadAllBytes(path));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return (error.Message, []);
        }
    }

    private void Finish((string? Error, byte[] Bytes) result)
    {
        request_?.Dispose();
        (request_, result_) = (null, result);
        if (result.Error is null)
            ChangeCache(file => Engine.AtomicFile.Write(file, result.Bytes));
    }

    private Bundle? OpenBundle()
    {
        try
        {
            return new Bundle(Bytes);
        }
        catch (InvalidDataException error)
        {
            Debug.LogWarning(Url, "is no bundle:", error.Message);
            // Else one bad reply would stand for this version for ever.
            ChangeCache(File.Delete);
            return null;
        }
    }

    /// <summary>A cache that cannot be written only costs another download.</summary>
    private void ChangeCache(Action<string> change)
    {
        try
        {
            if (cacheFile_ is not null)
                change(cacheFile_);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning("The download cache cannot be changed:", error.Message);
        }
    }
}
