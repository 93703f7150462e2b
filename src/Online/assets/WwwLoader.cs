using Engine.Scenes;
using online;

namespace ResAssetBundle;

/// <summary>The download of one package, shared by all who need something from it.</summary>
/// <param name="path">Its address without version and extension.</param>
public class WwwLoader(string path, int version, bool useCache) : RefCountObject
{
    private WebFetch? _www;

    public string AssetPath => path;

    public bool Started => _www is not null;

    /// <summary>Also when it has failed.</summary>
    public bool IsDone => _www is { IsDone: true };

    public bool Success => ResAssetBundle is not null;

    public float Progress => _www?.Progress ?? 0;

    public string? Error => _www?.BundleError;

    public Bundle? ResAssetBundle => _www?.Bundle;

    /// <summary>Only the first call does anything.</summary>
    public void Start()
    {
        if (Started)
            return;
        string url = Address(version);
        if (!useCache)
        {
            Debug.Log("DownLoad Asset Unuse Cache");
            _www = new WebFetch(url);
            return;
        }

        Debug.Log("DownLoad Asset@Name:", url, " Version:", version);
        if (WebFetch.IsCached(url, version))
            Debug.Log("The Asset Has Be Caching!");
        _www = WebFetch.Cached(url, version);
        if (version != 0)
            Unload(version - 1);
    }

    /// <summary>Lets go of the bundle; what was taken out of it stays. A download that still runs is given up.</summary>
    public void Destroy()
    {
        _www?.Dispose();
        ResAssetBundle?.Unload(destroyObjects: false);
    }

    private string Address(int ofVersion) => $"{path}_{ofVersion}.{Defines.ASSET_BUNDLE_EXTENSION}";

    private void Unload(int earlier)
    {
        if (!WebFetch.IsCached(Address(earlier), earlier))
            return;
        Debug.Log("The Asset of Last Version Has Be Caching@Version:", earlier);
        using var kept = WebFetch.Cached(Address(earlier), earlier);
        kept.Bundle?.Unload(destroyObjects: true);
    }
}
