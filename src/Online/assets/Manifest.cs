/*
 * Keeps a table of packages by file name and answers questions about the assets inside them. Load
 * fills the table from a parsed document and ToXMLString writes it back as text; in between,
 * packages and assets can be added, and packages removed or raised in version. Nearly all asset
 * queries and the dependency additions go through FindAsset or FindPackage, which search the
 * packages in table order. The table is the only state here, so a query sees just what has been
 * loaded or added before it.
 */
using System.Linq;
using online;

namespace ResAssetBundle;

/// <summary>Says which package holds which asset, and which materials, movements and textures each asset needs from elsewhere.
/// Everything keeps its order, and an asset belongs to the first package that lists it. A query that finds nothing answers false,
/// with empty texts and zeros.</summary>
public partial class Manifest
{
    /// <summary>
    /// Keyed by each package's own File. The order of insertion matters: it decides which package
    /// answers for an asset listed twice, and the order of the written document.
    /// </summary>
    private readonly OrderedDictionary<string, Package> _packageDict = [];

    /// <summary>Adds the packages of a document; whatever is out of place or there already is passed over.</summary>
    public void Load(DataElement root)
    {
        // Another root tag leaves the table as it was, without an error.
        if (root.Tag != "Packages")
            return;
        // OfType drops the nulls that Package.Load gives. TryAdd keeps the entry already there, so
        // a second Load merges new names in and ignores the whole of a repeated package, even one
        // with a higher version.
        foreach (Package package in root.Children.Select(Package.Load).OfType<Package>())
            _packageDict.TryAdd(package.File, package);
    }

    public string ToXMLString() => "<?xml version=\"1.0\" encoding=\"utf-8\"?>\n<Packages>\n"
        + string.Concat(_packageDict.Values.Select(package => package.ToXMLString() + "\n")) + "</Packages>\n";

    /// <summary>
    /// A new list, so a caller may remove packages while going through it.
    /// </summary>
    public List<string> GetAllPackageFiles() => [.. _packageDict.Keys];

    /// <summary>Fails for a package that is not listed.</summary>
    public int GetPackageVersion(string packageFile) => _packageDict[packageFile].Version;

    /// <summary>
    /// Unlike GetPackageVersion, an unknown package gives an empty list here.
    /// </summary>
    public List<string> GetAllAssetFileInPackage(string packageFile) =>
        _packageDict.GetValueOrDefault(packageFile)?.GetAllAssetFile() ?? [];

    public bool HasAsset(string assetFile) => FindPackage(assetFile) is not null;

    public bool GetAssetPackage(string assetFile, out string packageFile, out int version) =>
        GetAssetPackage(assetFile, out packageFile, out version, out _);

    public bool GetAssetPackage(string assetFile, out string packageFile, out int version, out double createTime)
    {
        Package? package = FindPackage(assetFile);
        (packageFile, version, createTime) = (package?.File ?? "", package?.Version ?? 0, package?.CreateTime ?? 0);
        // Only this answer tells a missing asset from one whose package has version 0.
        return package is not null;
    }

    public bool GetFromAssetFlag(string assetFile, out string fromAsset)
    {
        Asset? asset = FindAsset(assetFile);
        fromAsset = asset?.FromAsset ?? "";
        // True means that the asset exists; fromAsset may still be empty.
        return asset is not null;
    }

    /// <summary>
    /// Zero stands both for an unknown asset and for one without such dependencies; HasAsset tells
    /// them apart.
    /// </summary>
    public int GetAssetDependMatCount(string assetFile) => FindAsset(assetFile)?.GetDependMatCount() ?? 0;

    public int GetAssetDependAnimCount(string assetFile) => FindAsset(assetFile)?.GetDependAnimCount() ?? 0;

    public int GetAssetDependTexCount(string assetFile) => FindAsset(assetFile)?.GetDependTexCount() ?? 0;

    public bool GetAssetDependMatByIndex(string assetFile, int index, out string material, out int materialIndex, out string path)
    {
        DependentMaterial? item = FindAsset(assetFile)?.GetDependMatByIndex(index);
        (material, materialIndex, path) = (item?.Asset ?? "", item?.MaterialIndex ?? 0, item?.TransformPath ?? "");
        return item is not null;
    }

    public bool GetAssetDependTexByIndex(string assetFile, int index, out string texture, out string propertyName)
    {
        DependentTexture? item = FindAsset(assetFile)?.GetDependTexByIndex(index);
        (texture, propertyName) = (item?.Asset ?? "", item?.PropertyName ?? "");
        return item is not null;
    }

    public bool GetAssetDependAnimByIndex(string assetFile, int index, out string animation, out string name, out string path) =>
        Describe(FindAsset(assetFile)?.GetDependAnimByIndex(index), out animation, out name, out path);

    public bool GetAssetDependAnim(string assetFile, string animFile, out string animation, out string name, out string path) =>
        Describe(FindAsset(assetFile)?.GetDependAnimation(animFile), out animation, out name, out path);

    /// <summary>As what an asset needs another: the tag of the first such dependency.</summary>
    public bool GetDependentType(string assetFile, string dependencyFile, out string kind)
    {
        Asset? asset = FindAsset(assetFile);
        // The order of the tests decides: a file listed both as texture and as material is
        // reported as DependentTexture. An unknown asset fails all three tests and ends with the
        // empty text.
        kind = asset?.GetDependTexture(dependencyFile) is not null ? nameof(DependentTexture)
            : asset?.GetDependAnimation(dependencyFile) is not null ? nameof(DependentAnimation)
            : asset?.GetDependMaterial(dependencyFile) is not null ? nameof(DependentMaterial)
            : "";
        return kind != "";
    }

    /// <summary>Adds an empty package and answers its name: the highest number so far plus one, in five digits.</summary>
    public string CreateNewPackage(double createTime)
    {
        // Append(0) gives Max a value when the table is empty, so the first name is 00001. With 7
        // as the highest the next is 00008; after 99999 comes 100000, as D5 only sets a least
        // width. Removing the highest package frees its number for the next call.
        long highest = _packageDict.Keys.Select(file => StrParser.ParseDecInt(file, 0)).Append(0).Max();
        var package = new Package { File = $"{highest + 1:D5}", CreateTime = createTime };
        _packageDict.Add(package.File, package);
        return package.File;
    }

    /// <summary>
    /// The package's assets go with it; one that a later package lists too is found there from then
    /// on.
    /// </summary>
    public bool RemovePackage(string packageFile) => _packageDict.Remove(packageFile);

    /// <summary>A version only ever rises.</summary>
    public bool UpdatePackageVersion(string packageFile, int version)
    {
        if (!_packageDict.TryGetValue(packageFile, out Package? package))
            return false;
        package.Version = Math.Max(package.Version, version);
        // True means that the package exists, not that its version changed: at 5, a call with 3
        // leaves 5 and still answers true.
        return true;
    }

    /// <summary>False when any package holds the asset already.</summary>
    public bool AddAssetToPackage(string assetFile, int version, string fromAsset, string packageFile) =>
        !HasAsset(assetFile) && _packageDict.TryGetValue(packageFile, out Package? package)
        && package.AddAsset(new Asset { File = assetFile, Version = version, FromAsset = fromAsset });

    /// <summary>
    /// The dependency goes to the asset in the first package that lists it; an unknown asset gives
    /// false and nothing is created.
    /// </summary>
    public bool AddDependMatToAsset(string assetFile, string materialFile, string transformPath, int materialIndex) =>
        FindAsset(assetFile)?.AddDependMaterial(new DependentMaterial(materialFile, materialIndex, transformPath)) ?? false;

    public bool AddDependTexToAsset(string assetFile, string textureFile, string propertyName) =>
        FindAsset(assetFile)?.AddDependTexture(new DependentTexture(textureFile, propertyName)) ?? false;

    public bool AddDependAnimToAsset(string assetFile, string animFile, string animationName, string transformPath) =>
        FindAsset(assetFile)?.AddDependAnimaion(new DependentAnimation(animFile, animationName, transformPath)) ?? false;

    internal Asset? FindAsset(string assetFile) => FindPackage(assetFile)?.GetAsset(assetFile);

    /// <summary>
    /// Walks the packages on each call, so asking for many assets costs a search apiece.
    /// </summary>
    private Package? FindPackage(string assetFile) => _packageDict.Values.FirstOrDefault(package => package.HasAsset(assetFile));

    /// <summary>
    /// Shared by both animation queries, so that a null item fills the outputs the same way in
    /// each.
    /// </summary>
    private static bool Describe(DependentAnimation? item, out string animation, out string name, out string path)
    {
        (animation, name, path) = (item?.Asset ?? "", item?.AnimationName ?? "", item?.TransformPath ?? "");
        return item is not null;
    }
}
