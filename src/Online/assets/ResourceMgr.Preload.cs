using System.IO;
using Engine.Scenes;

namespace online;

/// <content>The lists that the bundle server gives first: which build of each bundle is the latest, and which bundles to fetch
/// early.</content>
public partial class ResourceMgr
{
    public const string BUND_VERSION     = "version";
    public const string BUND_DOWNLOAD    = "DownloadStrategy";
    public const string BUND_LOCAL_LEVEL = "LocalLevel";
    public const string BUND_UITEXTURE   = "UITexture";
    public const string BUND_UISHADER    = "UIShader";

    /// <summary>Build times are written as year, month, day, hour and minute; this one is cache version 0.</summary>
    private const long FirstBuildTime = 2012_01_01_00_00;

    /// <summary>The folder for a bundle that the server has not listed; asking for it fails there, in the usual way.</summary>
    private const string UnknownFolder = "error999";

    private readonly Dictionary<string, (int CacheId, string Folder)> builds_ = [];
    private readonly HashSet<string> _mLocalResList = [];
    private readonly List<string> _mStrategyResList = [];
    private bool _mVersionLoaded, _mStrategyLoaded, _mLocalLevelLoaded;

    /// <summary>All three lists are in, or none is needed.</summary>
    public bool IsPreloadLoaded { get; private set; }

    public void InitPreloadResources()
    {
        if (!GameDefines.IsUseStream())
        {
            IsPreloadLoaded = true;
            return;
        }

        Preload(BUND_VERSION, ParseVersionData, () => _mVersionLoaded = true);
        Preload(BUND_DOWNLOAD, ParseDownloadStrategy, () => _mStrategyLoaded = true);
        Preload(BUND_LOCAL_LEVEL, ParseLocalLevel, () => _mLocalLevelLoaded = true);
    }

    /// <summary>What stands between the server's base address and the bundle's name.</summary>
    public string GetCachePath(string bundle)
    {
        if (bundle is BUND_VERSION or BUND_DOWNLOAD or BUND_LOCAL_LEVEL)
            return "";
        return builds_.TryGetValue(bundle, out (int CacheId, string Folder) build) ? build.Folder + "/" : UnknownFolder;
    }

    /// <summary>-1 for a bundle that is not listed.</summary>
    public int GetCacheID(string bundle) =>
        builds_.TryGetValue(bundle, out (int CacheId, string Folder) build) ? build.CacheId : NotCached;

    /// <summary>Lines of name, tag and build time between "$". A wrong line fails with <see cref="FormatException"/>; those
    /// before it stay.</summary>
    public void ParseVersionData(TextResource list)
    {
        builds_.Clear();
        foreach (string line in Lines(list))
        {
            if (line.Split('$') is not [string name, string tag, string built, ..] || !long.TryParse(built, out long time)
                || !builds_.TryAdd(name, (unchecked((int)(time - FirstBuildTime)), built + "_" + tag)))
                throw new FormatException("Wrong line in the bundles' versions: " + line);
        }
    }

    /// <summary>A bundle's name a line.</summary>
    public void ParseDownloadStrategy(TextResource list) => _mStrategyResList.AddRange(Lines(list));

    /// <summary>A bundle's name a line, each once.</summary>
    public void ParseLocalLevel(TextResource list)
    {
        foreach (string line in Lines(list))
        {
            if (!_mLocalResList.Add(line))
                throw new FormatException("A local bundle is listed twice: " + line);
        }
    }

    private void Preload(string name, Action<TextResource> parse, Action markLoaded) => Load(name, (resource, error) =>
    {
        if (!string.IsNullOrEmpty(error))
        {
            Debug.Log("[PreLoad-Error:] ", name, error);
            return;
        }

        parse(resource as TextResource ?? throw new InvalidDataException(name + " is no text."));
        markLoaded();
        IsPreloadLoaded |= _mVersionLoaded && _mStrategyLoaded && _mLocalLevelLoaded;
    });

    private static IEnumerable<string> Lines(TextResource list)
    {
        var reader = new StringReader(list.Text);
        while (reader.ReadLine() is { } line)
            yield return line;
    }
}
