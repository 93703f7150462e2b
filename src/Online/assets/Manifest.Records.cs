/*
 * Holds a manifest's contents as objects, built from parsed XML elements and turned back into XML
 * text. A package owns its assets, and an asset owns three lists of dependencies; the Load methods
 * walk down that tree when reading, and the ToXMLString methods when writing, with Tag doing the
 * indentation and escaping. Element and attribute names come from nameof in both directions, so
 * renaming a class or property here changes the format. AssetLoader reads the lists to learn what
 * else to fetch, and AssetCreator to put the loaded pieces in their places.
 */
using System.Globalization;
using System.Linq;
using online;

namespace ResAssetBundle;

/// <content>What a manifest is made of. Each record is an XML element named like its class; its Load answers null for any other.
/// </content>
public partial class Manifest
{
    /// <summary>A line with a start tag, or with an element that has no content.</summary>
    private static string Tag(int depth, string name, bool empty, params (string Name, object Value)[] attributes) =>
        new string('\t', depth) + "<" + name
        + string.Concat(attributes.Select(attribute => $" {attribute.Name}=\"{Escape($"{attribute.Value}")}\""))
        + (empty ? "/>\n" : ">\n");

    /// <summary>
    /// The ampersand has to go first: "&lt;" becomes "&amp;lt;", and a later pass over ampersands
    /// would turn that into "&amp;amp;lt;". Quotes are replaced because Tag puts each value between
    /// double quotes.
    /// </summary>
    private static string Escape(string text) =>
        text.Replace("&", "&amp;").Replace("<", "&lt;").Replace(">", "&gt;").Replace("\"", "&quot;");

    /// <summary>A bundle on the server.</summary>
    public sealed class Package
    {
        /// <summary>
        /// Keyed by the File that an asset had when it was added; setting File afterwards does not
        /// move the entry. Nothing is removed, so the order is that of adding, and ToXMLString
        /// writes in it.
        /// </summary>
        private readonly OrderedDictionary<string, Asset> _assetDict = [];

        public string File { get; set; } = "";

        public double CreateTime { get; set; }

        /// <summary>Part of its address, and its version in the download cache.</summary>
        public int Version { get; set; }

        public static Package? Load(DataElement element)
        {
            if (element.Tag != nameof(Package))
                return null;
            var package = new Package
            {
                File = element.Text(nameof(File)),
                Version = element.Number(nameof(Version)),
                CreateTime = StrParser.ParseDouble(element.Attribute(nameof(CreateTime)), 0),
            };
            // Asset.Load answers null for a child with another tag, and OfType drops it. Of two
            // assets with the same File the first stays, since AddAsset refuses the second and its
            // answer is ignored here.
            foreach (Asset asset in element.Children.Select(Asset.Load).OfType<Asset>())
                package.AddAsset(asset);
            return package;
        }

        /// <summary>
        /// The number is formatted with the invariant culture, so that the decimal mark is a point
        /// on every machine, and to 15 significant digits. An asset's text already ends its last
        /// line, so the added line break leaves a blank line after it. The end tag is a literal and
        /// has to match the class name used for the start tag.
        /// </summary>
        public string ToXMLString() =>
            Tag(1, nameof(Package), empty: false, (nameof(File), File), (nameof(Version), Version),
                (nameof(CreateTime), CreateTime.ToString("G15", CultureInfo.InvariantCulture)))
            + string.Concat(_assetDict.Values.Select(asset => asset.ToXMLString() + "\n")) + "\t</Package>\n";

        public bool HasAsset(string file) => _assetDict.ContainsKey(file);

        public Asset? GetAsset(string file) => _assetDict.GetValueOrDefault(file);

        /// <summary>False when it has one of that name.</summary>
        public bool AddAsset(Asset asset) => _assetDict.TryAdd(asset.File, asset);

        /// <summary>
        /// A new list on each call: the caller may change it without touching the package.
        /// </summary>
        public List<string> GetAllAssetFile() => [.. _assetDict.Keys];
    }

    /// <summary>Something in a package, with what it needs from others. No dependency is listed twice.</summary>
    public sealed class Asset
    {
        /// <summary>
        /// Entries are told apart by all their values, so one texture file may stand here twice,
        /// for two properties. That is checked only on adding; an entry changed later through its
        /// setters is not compared again.
        /// </summary>
        private readonly List<DependentTexture> _dependTexList = [];
        private readonly List<DependentMaterial> _dependMatList = [];
        private readonly List<DependentAnimation> _dependAnimList = [];

        /// <summary>Its name in the package.</summary>
        public string File { get; set; } = "";

        public int Version { get; set; }

        /// <summary>Where it came from, in its maker's words.</summary>
        public string FromAsset { get; set; } = "";

        internal IReadOnlyList<DependentTexture> Textures => _dependTexList;

        /// <summary>
        /// The list itself behind a read-only type, so later additions show through. AssetLoader
        /// reduces the entries to distinct files, while AssetCreator goes through each one, as one
        /// material can fill several slots.
        /// </summary>
        internal IReadOnlyList<DependentMaterial> Materials => _dependMatList;

        internal IReadOnlyList<DependentAnimation> Animations => _dependAnimList;

        public static Asset? Load(DataElement element)
        {
            if (element.Tag != nameof(Asset))
                return null;
            var asset = new Asset
            {
                File = element.Text(nameof(File)),
                Version = element.Number(nameof(Version)),
                FromAsset = element.Text(nameof(FromAsset)),
            };
            // Each child is offered to all three loaders. Their tags differ, so at most one
            // answers with an item, and AddOnce passes over the nulls of the others.
            foreach (DataElement child in element.Children)
            {
                AddOnce(asset._dependTexList, DependentTexture.Load(child));
                AddOnce(asset._dependMatList, DependentMaterial.Load(child));
                AddOnce(asset._dependAnimList, DependentAnimation.Load(child));
            }

            return asset;
        }

        /// <summary>
        /// Dependencies are written grouped by kind, whatever their mixture was when read; within a
        /// kind the order stays, and with it the indexes.
        /// </summary>
        public string ToXMLString() =>
            Tag(2, nameof(Asset), empty: false, (nameof(File), File), (nameof(Version), Version), (nameof(FromAsset), FromAsset))
            + string.Concat(_dependTexList.Select(item => item.ToXMLString()))
            + string.Concat(_dependMatList.Select(item => item.ToXMLString()))
            + string.Concat(_dependAnimList.Select(item => item.ToXMLString())) + "\t\t</Asset>\n";

        public int GetDependTexCount() => _dependTexList.Count;

        public int GetDependMatCount() => _dependMatList.Count;

        public int GetDependAnimCount() => _dependAnimList.Count;

        /// <summary>
        /// Null for a negative index or one past the end, where the list's own indexer would throw.
        /// </summary>
        public DependentTexture? GetDependTexByIndex(int index) => _dependTexList.ElementAtOrDefault(index);

        public DependentMaterial? GetDependMatByIndex(int index) => _dependMatList.ElementAtOrDefault(index);

        public DependentAnimation? GetDependAnimByIndex(int index) => _dependAnimList.ElementAtOrDefault(index);

        /// <summary>
        /// The first entry for that file, or null; further entries with other properties are found
        /// only by index.
        /// </summary>
        public DependentTexture? GetDependTexture(string file) => _dependTexList.Find(item => item.Asset == file);

        public DependentMaterial? GetDependMaterial(string file) => _dependMatList.Find(item => item.Asset == file);

        public DependentAnimation? GetDependAnimation(string file) => _dependAnimList.Find(item => item.Asset == file);

        public bool HasDependTexture(DependentTexture item) => _dependTexList.Contains(item);

        public bool HasDependMaterial(DependentMaterial item) => _dependMatList.Contains(item);

        public bool HasDependAnimation(DependentAnimation item) => _dependAnimList.Contains(item);

        public bool AddDependTexture(DependentTexture item) => AddOnce(_dependTexList, item);

        public bool AddDependMaterial(DependentMaterial item) => AddOnce(_dependMatList, item);

        public bool AddDependAnimaion(DependentAnimation item) => AddOnce(_dependAnimList, item);

        /// <summary>Whether the list holds the item afterwards.</summary>
        private static bool AddOnce<T>(List<T> list, T? item) where T : class
        {
            // Contains uses the records' equality, which compares values, so an equal item built
            // separately counts as present.
            if (item is not null && !list.Contains(item))
                list.Add(item);
            // True for a repeated item too, unlike Package.AddAsset, which answers false for one.
            return item is not null;
        }
    }

    /// <summary>A texture for a property of a material.</summary>
    public sealed record DependentTexture(string Asset, string PropertyName)
    {
        /// <summary>
        /// Declared by hand to be settable after construction, as a record class's generated
        /// property would be init-only. The initializer takes the constructor's parameter.
        /// </summary>
        public string Asset { get; set; } = Asset;
        public string PropertyName { get; set; } = PropertyName;

        public static DependentTexture? Load(DataElement element) => element.Tag == nameof(DependentTexture)
            ? new(element.Text(nameof(Asset)), element.Text(nameof(PropertyName)))
            : null;

        public string ToXMLString() =>
            Tag(3, nameof(DependentTexture), empty: true, (nameof(Asset), Asset), (nameof(PropertyName), PropertyName));

        public bool IsSame(DependentTexture other) => this == other;
    }

    /// <summary>A material for a slot of the renderer that a path from the asset's root leads to.</summary>
    public sealed record DependentMaterial(string Asset, int MaterialIndex, string TransformPath)
    {
        public string Asset { get; set; } = Asset;
        /// <summary>
        /// AssetCreator lengthens the renderer's slots to reach this index: with 2 slots and index
        /// 4 there are 5 afterwards. It passes over an index below 0 or from 256 up.
        /// </summary>
        public int MaterialIndex { get; set; } = MaterialIndex;
        public string TransformPath { get; set; } = TransformPath;

        public static DependentMaterial? Load(DataElement element) => element.Tag == nameof(DependentMaterial)
            ? new(element.Text(nameof(Asset)), element.Number(nameof(MaterialIndex)), element.Text(nameof(TransformPath)))
            : null;

        public string ToXMLString() => Tag(3, nameof(DependentMaterial), empty: true,
            (nameof(Asset), Asset), (nameof(MaterialIndex), MaterialIndex), (nameof(TransformPath), TransformPath));

        public bool IsSame(DependentMaterial other) => this == other;
    }

    /// <summary>A movement, under a name, for the object that a path from the asset's root leads to.</summary>
    public sealed record DependentAnimation(string Asset, string AnimationName, string TransformPath)
    {
        public string Asset { get; set; } = Asset;
        /// <summary>
        /// AssetCreator takes the record apart by position, as file, name and path. All three are
        /// strings, so swapping constructor parameters would still compile there and mix them up.
        /// </summary>
        public string AnimationName { get; set; } = AnimationName;
        public string TransformPath { get; set; } = TransformPath;

        public static DependentAnimation? Load(DataElement element) => element.Tag == nameof(DependentAnimation)
            ? new(element.Text(nameof(Asset)), element.Text(nameof(AnimationName)), element.Text(nameof(TransformPath)))
            : null;

        public string ToXMLString() => Tag(3, nameof(DependentAnimation), empty: true,
            (nameof(Asset), Asset), (nameof(AnimationName), AnimationName), (nameof(TransformPath), TransformPath));

        public bool IsSame(DependentAnimation other) => this == other;
    }
}
