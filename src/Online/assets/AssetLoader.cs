using System.IO;
using System.Linq;
using Engine.Scenes;

namespace ResAssetBundle;

/// <summary>Fetches one asset and all that it depends on. It is polled: <see cref="Load"/> answers null until every package has
/// come, and for ever once there is an <see cref="Error"/>.</summary>
public class AssetLoader
{
    // A manifest comes from a server. Without limits a few lines of it could ask for more loaders than memory or stack hold.
    private const int MostLoaders = 10_000, MostLevels = 32;

    private readonly string _packageFile;
    private readonly int _packageVersion;
    private readonly Manifest? _manifest;
    private readonly OrderedDictionary<string, AssetLoader> _dependLoaders = [];
    private WwwLoader? _wwwLoader;
    private EngineObject? _assetObject;

    /// <summary>The object is a copy that goes with this loader.</summary>
    private bool _clonedObject;

    /// <summary>An asset by itself, out of version 0 of a package, past the cache.</summary>
    public AssetLoader(string assetFile, string packageFile) => (AssetFile, _packageFile) = (assetFile, packageFile);

    /// <summary>An asset as the manifest describes it. A dependency that leads back to what needs it is left out.</summary>
    public AssetLoader(string assetFile, Manifest manifest)
        : this(assetFile, manifest, [], [])
    {
    }

    /// <param name="above">The assets that led here.</param>
    /// <param name="all">The loaders of the whole tree so far.</param>
    private AssetLoader(string assetFile, Manifest manifest, string[] above, List<AssetLoader> all)
    {
        all.Add(this);
        if (all.Count > MostLoaders || above.Length > MostLevels)
            throw new InvalidDataException($"{above[0]} has too many dependencies.");
        (AssetFile, _manifest) = (assetFile, manifest);
        manifest.GetAssetPackage(assetFile, out _packageFile, out _packageVersion);
        if (manifest.FindAsset(assetFile) is not { } asset)
            return;
        string[] path = [.. above, assetFile];
        IEnumerable<string> needed = asset.Materials.Select(item => item.Asset)
            .Concat(asset.Animations.Select(item => item.Asset))
            .Concat(asset.Textures.Select(item => item.Asset));
        foreach (string file in needed.Except(path))
            _dependLoaders.Add(file, new AssetLoader(file, manifest, path, all));
    }

    public string AssetFile { get; }

    /// <summary>The mean of its own download and of each dependency; 0 when its own has failed.</summary>
    public float Progress => _wwwLoader is { Error: null }
        ? (_wwwLoader.Progress + _dependLoaders.Values.Sum(loader => loader.Progress)) / (_dependLoaders.Count + 1)
        : 0;

    /// <summary>Its own download and those of its direct dependencies have ended, well or not.</summary>
    public bool IsDone => HasEnded && _dependLoaders.Values.All(loader => loader.HasEnded);

    /// <summary>Its own download's error, else the first of a dependency.</summary>
    public string? Error => _wwwLoader is null
        ? null
        : _wwwLoader.Error ?? _dependLoaders.Values.Select(loader => loader.Error).FirstOrDefault(error => error is not null);

    private bool HasEnded => _wwwLoader is { IsDone: true };

    /// <summary>Asked instead of the progress, in which one small missing piece of a large tree can round away.</summary>
    private bool HasEverything => _wwwLoader is { Success: true } && _dependLoaders.Values.All(loader => loader.HasEverything);

    /// <summary>The asset with its dependencies in place. The first call queues the downloads.</summary>
    public EngineObject? Load()
    {
        if (_assetObject is not null)
            return _assetObject;
        CreateWWW();
        if (!HasEverything)
            return null;
        _assetObject = _wwwLoader!.ResAssetBundle!.Load(AssetFile);
        if (_manifest is null || _assetObject is null)
            return _assetObject;
        var dependencies = _dependLoaders.ToDictionary(entry => entry.Key, entry => entry.Value.Load());
        return _assetObject = AssetCreator.CreateAsset(AssetFile, _assetObject, dependencies, _manifest, out _clonedObject);
    }

    /// <summary>Queues the downloads of the whole tree, once.</summary>
    public void CreateWWW()
    {
        if (_wwwLoader is not null)
            return;
        _wwwLoader = WwwLoaderManager.CreateLoader(_packageFile, _packageVersion, useCache: _manifest is not null);
        foreach (AssetLoader loader in _dependLoaders.Values)
            loader.CreateWWW();
    }

    /// <summary>Gives the downloads back, and destroys the copies that were made.</summary>
    public void Release()
    {
        ReleaseWWW();
        if (_clonedObject)
            _assetObject?.DestroyNow();
        (_assetObject, _clonedObject) = (null, false);
        foreach (AssetLoader loader in _dependLoaders.Values)
            loader.Release();
    }

    /// <summary>Gives the downloads of the whole tree back, once; what is loaded stays.</summary>
    public void ReleaseWWW()
    {
        WwwLoaderManager.DestroyLoader(_wwwLoader);
        _wwwLoader = null;
        foreach (AssetLoader loader in _dependLoaders.Values)
            loader.ReleaseWWW();
    }
}

/// <summary>One loader for each asset that somebody has asked for.</summary>
public static class AssetLoaderManager
{
    private static readonly Dictionary<string, AssetLoader> _assetLoaders = [];

    public static AssetLoader CreateLoader(string assetFile, string packageFile) =>
        _assetLoaders.GetValueOrDefault(assetFile) ?? Register(new AssetLoader(assetFile, packageFile));

    public static AssetLoader CreateLoader(string assetFile, Manifest manifest) =>
        _assetLoaders.GetValueOrDefault(assetFile) ?? Register(new AssetLoader(assetFile, manifest));

    public static void DestroyLoader(AssetLoader? loader)
    {
        if (loader is null)
            return;
        _assetLoaders.Remove(loader.AssetFile);
        loader.Release();
    }

    public static void DestroyAllLoaders()
    {
        foreach (AssetLoader loader in _assetLoaders.Values)
            loader.Release();
        _assetLoaders.Clear();
    }

    private static AssetLoader Register(AssetLoader loader)
    {
        loader.Load();
        return _assetLoaders[loader.AssetFile] = loader;
    }
}
