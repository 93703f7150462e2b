/*
 * Loads manifests, bundles and priority tables from text written in the tests and compares what
 * the loaders make of them. Read turns XML into a Manifest, from which AssetLoaderManager or
 * AssetLoader finds the packages that an asset needs. Downloads go through WwwLoaderManager and
 * move on when a test calls its Update, with a LocalServer or a HeldTransport at the other end.
 * Loaders and download settings are static, so Dispose has to put them back for the next test.
 */
using System.IO;
using System.Linq;
using Engine.Scenes;
using online;
using ResAssetBundle;
using Tests.platform;
using Xunit;
using static Bench.ReaderFuzzer;
using Material = Engine.Scenes.Material;

namespace Tests.online;

/// <summary>Manifests, and assets that are put together from several packages.</summary>
public sealed class AssetTests : ShellTest
{
    /// <summary>
    /// Tree needs Bark, Bark needs Grain and Grain needs Tree, so a loader meets a circle. Tree
    /// also stands in package 2, and package 1 comes twice, which shows which entry is kept. The
    /// material entries hold an exact repetition, a slot of two thousand million and a path to a
    /// child that the template lacks.
    /// </summary>
    private const string Forest = """
        <Packages>
          <Package File="1" Version="3">
            <Asset File="Tree">
              <DependentMaterial Asset="Bark" MaterialIndex="3" TransformPath="tree/Trunk"/>
              <DependentMaterial Asset="Bark" MaterialIndex="3" TransformPath="tree/Trunk"/>
              <DependentMaterial Asset="Bark" MaterialIndex="2000000000" TransformPath="tree/Trunk"/>
              <DependentMaterial Asset="Bark" TransformPath="tree/Nowhere"/>
              <DependentAnimation Asset="Sway" AnimationName="wind" TransformPath="tree"/>
            </Asset>
            <Asset File="Sway"/>
          </Package>
          <Package File="2">
            <Asset File="Bark"><DependentTexture Asset="Grain" PropertyName="_MainTex"/></Asset>
            <Asset File="Tree"/>
          </Package>
          <Package File="abc"><Asset File="Grain"><DependentTexture Asset="Tree"/></Asset></Package>
          <Package File="1" Version="9"/>
        </Packages>
        """;

    public override void Dispose()
    {
        AssetLoaderManager.DestroyAllLoaders();
        (WwwLoaderManager.BasePath, WwwLoaderManager.MaxRunLoaderNumber, WwwLoaderManager.Paused) = ("", 10, false);
        base.Dispose();
    }

    [Fact]
    public void TheFirstOfEqualEntriesHolds()
    {
        Manifest manifest = Read(Forest);
        Assert.Equal((true, "1", 3), (manifest.GetAssetPackage("Tree", out string file, out int version), file, version));
        // Four entries count as three because the repeated one is dropped. The indexes are
        // therefore 0 to 2, and 3 gives false with an empty file and slot 0.
        Assert.Equal(3, manifest.GetAssetDependMatCount("Tree"));
        Assert.Equal((false, "", 0), (manifest.GetAssetDependMatByIndex("Tree", 3, out file, out int slot, out _), file, slot));
        Assert.Equal("DependentAnimation", manifest.GetDependentType("Tree", "Sway", out string kind) ? kind : null);
        // Packages 1, 2 and abc are there, and the new name is 00003, five digits wide. An empty
        // manifest begins with 00001, as the next test shows.
        Assert.Equal("00003", manifest.CreateNewPackage(0));
        // An asset belongs to the package that named it first, so adding Tree to another one is
        // refused.
        Assert.False(manifest.AddAssetToPackage("Tree", 1, "", "00003"));
        // A version does not go down: the update to 2 reports true, yet the package stays at 3.
        Assert.Equal((true, 3), (manifest.UpdatePackageVersion("1", 2), manifest.GetPackageVersion("1")));
    }

    [Fact]
    public void AManifestIsWrittenLineByLineAndReadsBack()
    {
        var manifest = new Manifest();
        manifest.AddAssetToPackage("a", 2, "<\"it's\" & more>", manifest.CreateNewPackage(1.5));
        // These are added as animation, material, texture, but written as texture, material,
        // animation.
        manifest.AddDependAnimToAsset("a", "m", "run", "a/b");
        manifest.AddDependMatToAsset("a", "s", "a", 1);
        manifest.AddDependTexToAsset("a", "t", "p");
        string xml = manifest.ToXMLString();
        // Arrows stand for the tabs of the real text. The apostrophe stays as it is, while the
        // other four marks are escaped.
        Assert.Equal("""
            <?xml version="1.0" encoding="utf-8"?>
            <Packages>
            →<Package File="00001" Version="0" CreateTime="1.5">
            →→<Asset File="a" Version="2" FromAsset="&lt;&quot;it's&quot; &amp; more&gt;">
            →→→<DependentTexture Asset="t" PropertyName="p"/>
            →→→<DependentMaterial Asset="s" MaterialIndex="1" TransformPath="a"/>
            →→→<DependentAnimation Asset="m" AnimationName="run" TransformPath="a/b"/>
            →→</Asset>

            →</Package>

            </Packages>

            """, xml.Replace('\t', '→'));
        Assert.Equal(xml, Read(xml).ToXMLString());
    }

    [Fact]
    public void AnAssetComesFromAServerWithAllItNeedsAndThenFromTheCache()
    {
        // An address is the package's file name, an underscore and its version. A package without
        // a version gets 0.
        var packages = new Dictionary<string, byte[]>
        {
            ["/1_3.assetbundle"] = MakeBundle(("Sway.clip", "2"), ("Tree.object", """
                { "animation": true, "children": [{ "name": "Trunk", "renderer": "mesh", "materials": ["Own"] }] }
                """)),
            ["/2_0.assetbundle"] = MakeBundle(("Bark.material", "")),
            ["/abc_0.assetbundle"] = MakeBundle(("Grain.png", "picture")),
        };
        using var server = new LocalServer(packages.GetValueOrDefault);
        (WwwLoaderManager.BasePath, WwwLoaderManager.MaxRunLoaderNumber) = (server.Url, 2);
        // The second run makes a new manifest and a new loader but sends no request. The list of
        // addresses at the end proves it: three bundles for two runs.
        for (int run = 0; run < 2; run++)
        {
            AssetLoader loader = AssetLoaderManager.CreateLoader("Tree", Read(Forest));
            FramesUntil(() =>
            {
                // Downloads do not advance by themselves, so Update comes before each look at the
                // result.
                WwwLoaderManager.Update();
                return loader.Load() is not null;
            });
            SceneObject tree = Scene.Find("Tree")!;
            Material?[] slots = tree.Find("Trunk")!.Get<Renderer>()!.SharedMaterials;
            // The template brings one material. Slot 3 makes the array grow to four, with 1 and 2
            // empty, while the entry for slot 2000000000 must not size an array.
            Assert.Equal(["Own", null, null, "Bark"], slots.Select(material => material?.Name));
            Assert.Equal("Grain", slots[3]!["_MainTex"].Picture!.Name);
            Assert.Equal((2, 1), (tree.Get<AnimationPlayer>()!.Clips["wind"]!.Seconds, loader.Progress));
            AssetLoaderManager.DestroyLoader(loader);
            Assert.Null(Scene.Find("Tree"));
        }

        Assert.Equal(packages.Keys, server.Requests.Select(request => request.Address).Order());
    }

    [Fact]
    public void DownloadsAreSharedLimitedAndCanBeHeld()
    {
        using var web = new HeldTransport();
        WwwLoaderManager.MaxRunLoaderNumber = 2;
        // Loaders 0 and 1 share package A, so at most four downloads serve the five loaders.
        AssetLoader[] loaders = [.. "AABCD".Select((package, i) => AssetLoaderManager.CreateLoader($"{i}", $"{package}"))];
        AssetLoaderManager.DestroyLoader(loaders[0]);
        // Destroying a loader twice must count once, or the download that loader 1 still waits for
        // would be dropped.
        AssetLoaderManager.DestroyLoader(loaders[0]);
        AssetLoaderManager.DestroyLoader(loaders[3]);
        // Two downloads may run at once, so a and b start. Loader 3 is gone, so c is not asked
        // for, and d waits for a place.
        Assert.Equal("ab", Started());
        web.Requests[0].Answer(MakeBundle(("1.txt", "")));
        // The answer has freed a place, but nothing may start in it while the manager is paused.
        WwwLoaderManager.Paused = true;
        Assert.Equal("ab", Started());
        WwwLoaderManager.Paused = false;
        Assert.Equal("abd", Started());
        Assert.IsType<TextResource>(loaders[1].Load());

        string Started()
        {
            WwwLoaderManager.Update();
            return string.Concat(web.Requests.Select(request => request.Url[0]));
        }
    }

    [Theory]
    [InlineData(null, "404")]
    [InlineData(new byte[] { 1 }, "not a bundle")]
    public void AFailedDependencyHoldsItsAssetBack(byte[]? reply, string error)
    {
        using var web = new HeldTransport();
        (web.Ready["2_0.assetbundle"], web.Ready["abc_0.assetbundle"]) = (MakeBundle(("Bark.material", "")), reply);
        AssetLoader loader = AssetLoaderManager.CreateLoader("Bark", Read(Forest));
        // Both replies lie ready, so one Update settles them. Bark's own bundle has come but
        // Grain's has failed, which makes half the progress, a finished loader and no asset.
        WwwLoaderManager.Update();
        Assert.Equal((null, error, true, 0.5f), (loader.Load(), loader.Error, loader.IsDone, loader.Progress));
    }

    /// <summary>Twenty assets that all need each other would make more loaders than there is memory.</summary>
    [Fact]
    public void AManifestCannotAskForLoadersWithoutEnd()
    {
        // Each asset lists itself too. Followed one by one, the needs multiply by twenty at each
        // level, so the constructor has to stop with an exception.
        string needs = string.Concat(Enumerable.Range(0, 20).Select(i => $"<DependentTexture Asset='{i}'/>"));
        string assets = string.Concat(Enumerable.Range(0, 20).Select(i => $"<Asset File='{i}'>{needs}</Asset>"));
        Manifest manifest = Read($"<Packages><Package>{assets}</Package></Packages>");
        Assert.Throws<InvalidDataException>(() => new AssetLoader("0", manifest));
    }

    /// <summary>
    /// The rows hold a key given twice, a renderer of unknown kind and a position with two numbers.
    /// </summary>
    [Theory]
    [InlineData("""{ "renderer": "mesh", "renderer": "mesh", "materials": ["Bark"] }""")]
    [InlineData("""{ "renderer": "fog" }""")]
    [InlineData("""{ "children": [{ "position": [1, 2] }] }""")]
    public void AnUnsoundTemplateIsRefused(string json) =>
        Assert.Throws<InvalidDataException>(() => ResourceFile.Read("Tree.object", System.Text.Encoding.UTF8.GetBytes(json)));

    /// <summary>
    /// The texts have one mebibyte each, and there is one more of them than the limit has whole
    /// mebibytes: a limit of 4 would give 5.
    /// </summary>
    [Fact]
    public void ABundleCannotUnpackToMoreThanItsLimit() => Assert.Throws<InvalidDataException>(
        () => new Bundle(MakeBundle([.. Enumerable.Repeat(("a.txt", new string('a', 1 << 20)), (Bundle.MostBytes >> 20) + 1)])));

    /// <summary>
    /// Levels run from 1 to 100, and 10 is asked for. Rule 5 with number 4 gives two neighbours on
    /// either side without 10 itself. In the last row x adds nothing, and a rule may come twice, as
    /// 10 does in the result.
    /// </summary>
    [Theory]
    [InlineData("5", 4, "8 9 11 12")]
    [InlineData("5", 5, "9 11 12")]
    [InlineData("5", 1, "")]
    [InlineData("4#1#x#2#3#2", 2, "100 99 10 1 2 10")]
    public void APolicyPutsLevelsInOrder(string rules, int number, string levels)
    {
        var table = new AssetPri();
        // Reading stops at End. Otherwise level 9 would hold two files, and Single would throw in
        // the rows that return it.
        table.Load(DataElement.Parse($"""
            <Packages>
              <Policys><a PolicyCollection="{rules}" Policy3Num="{number}" Policy4Num="{number}" Policy5Num="{number}"/></Policys>
              {string.Concat(Enumerable.Range(1, 100).Select(i => $"<Package Level='{i}'><Asset FileName='{i}'/></Package>"))}
              <End/>
              <Package Level="9"><Asset FileName="not read"/></Package>
            </Packages>
            """));
        LinkedList<Dictionary<int, List<string>>> order = table.GetAssetsInLevelAndNetwork(10, 2, new());
        Assert.Equal(levels, string.Join(' ', order.Select(level => level.Values.Single().Single())));
        // The result is the very list that was passed in, not a new one.
        Assert.Same(order, table.GetAssetsInLevelAndNetwork(10, 2, order));
        // The one policy serves network 2. Network 1 finds none and throws instead of giving an
        // empty order.
        Assert.Throws<KeyNotFoundException>(() => table.GetAssetsInLevelAndNetwork(10, 1, order));
    }

    private static Manifest Read(string xml)
    {
        var manifest = new Manifest();
        manifest.Load(DataElement.Parse(xml));
        return manifest;
    }
}
