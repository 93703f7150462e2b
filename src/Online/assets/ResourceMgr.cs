using System.IO;
using Engine.Scenes;

namespace online;

/// <summary>Loads resources by their path without extension. They come from "Resources" among the packaged files; with upgrades
/// on, a downloaded bundle of the name goes first; with streaming on, loads with a callback go to the bundle server.</summary>
public partial class ResourceMgr : Behaviour
{
    private const int NotCached = -1;

    /// <param name="error">Null or empty on success.</param>
    public delegate void ResourceDelegate(EngineObject? resource, string? error);

    /// <summary>The download queue beside it.</summary>
    public WwwLoaderMgr? WWWLOADER { get; private set; }

    /// <summary>Null, and an error in the log, when there is no such resource.</summary>
    public EngineObject? Load(string name)
    {
        bool upgrades = GameDefines.UpgradCanBeUse;
        EngineObject? resource = (upgrades ? ReadDownloaded(name) : null) ?? ReadPackaged(name);
        if (resource is null)
            Debug.LogError("Load Res Failed :" + (upgrades ? DownloadKey(name) : name));
        return resource;
    }

    /// <summary>Without streaming the callback runs before this returns, and only when the resource is there.</summary>
    public void Load(string name, ResourceDelegate? callback)
    {
        if (!GameDefines.IsUseStream())
        {
            if (!(GameDefines.UpgradCanBeUse && LoadBundleFromLocal(name, callback)))
                LoadLocal(name, callback);
        }
        else if (name.StartsWith("file://", StringComparison.Ordinal))
            LoadBundle(name, NotCached, callback);
        else
        {
            string bundle = name[(name.LastIndexOf('/') + 1)..];
            string url = $"{GameDefines.GetUrlBase()}{GetCachePath(bundle)}{bundle}.{Defines.ASSET_BUNDLE_EXTENSION}";
            LoadBundle(url, GetCacheID(bundle), callback);
        }
    }

    /// <summary>Downloads a bundle and calls back with its main object, or with null and the reason.</summary>
    public void LoadBundle(string url, int cacheVersion, ResourceDelegate? callback)
    {
        WwwLoaderMgr queue = WWWLOADER ?? throw new InvalidOperationException("There is no download queue.");
        queue.Download(url, cacheVersion, www =>
        {
            string? error = www.BundleError;
            Debug.Log(error is null ? "[LoadBundle:End:], the version is " + cacheVersion : "[LoadBundle:Error:] " + error);
            callback?.Invoke(www.Bundle?.Main, error);
        });
    }

    /// <summary>Calls back with the main object of a downloaded bundle; false when there is none.</summary>
    public bool LoadBundleFromLocal(string name, ResourceDelegate? callback)
    {
        if (ReadDownloaded(name.Replace(" ", "")) is not { } resource)
            return false;
        callback?.Invoke(resource, "");
        return true;
    }

    /// <summary>Calls back with a packaged resource, if it is there.</summary>
    public void LoadLocal(string name, ResourceDelegate? callback)
    {
        name = name.Replace(" ", "");
        if (ReadPackaged(name) is { } resource)
            callback?.Invoke(resource, "");
        else if (callback is not null)
            Debug.LogError("----------------" + name + "------ Res Does not exist!");
    }

    protected override void OnCreated()
    {
        WWWLOADER = Owner.Get<WwwLoaderMgr>();
        if (WWWLOADER is null)
            Debug.LogError("Miss the WwwLoaderMgr Component...");
    }

    protected override void OnStarted() => InitPreloadResources();

    private static EngineObject? ReadPackaged(string name)
    {
        foreach (string extension in ResourceFile.Extensions)
        {
            if (AssetReader.Files.Load("Resources/" + name + extension) is { } bytes)
                return ResourceFile.Read(name + extension, bytes);
        }

        return null;
    }

    /// <summary>Downloaded bundles all lie in one folder, whatever their path.</summary>
    private static string DownloadKey(string name) => name.Replace('/', '~').Replace('\\', '~');

    /// <summary>A bundle that does not open counts as missing, so that the packaged resource serves.</summary>
    private static EngineObject? ReadDownloaded(string name)
    {
        string file = $"{GameSystemInfo.PersistentDataPath}/DownloadRes/{DownloadKey(name)}.AssetBundle";
        try
        {
            return File.Exists(file) ? new Bundle(File.ReadAllBytes(file)).Main : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Debug.LogWarning(file, "does not open:", error.Message);
            return null;
        }
    }
}
