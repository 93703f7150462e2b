using System;
using System.IO;
using System.IO.Compression;
using System.Text;
using Engine.Scenes;
using online;
using ResAssetBundle;

namespace Bench;

/// <content>What the online edition reads from servers and from the disk.</content>
public sealed partial class ReaderFuzzer
{
    private const string Template = """
        { "position": [0, 1, 0], "children": [{ "name": "Leaf", "renderer": "mesh", "materials": ["Bark"], "layer": 2 }] }
        """;

    /// <summary>A bundle of these files; the first is its main one.</summary>
    public static byte[] MakeBundle(params (string Name, string Text)[] files)
    {
        var archive = new MemoryStream();
        using (var zip = new ZipArchive(archive, ZipArchiveMode.Create))
        {
            foreach ((string name, string text) in files)
            {
                ZipArchiveEntry entry = zip.CreateEntry(name);
                // The same bytes at every run.
                entry.LastWriteTime = new DateTime(2020, 1, 1);
                using Stream content = entry.Open();
                content.Write(Encoding.UTF8.GetBytes(text));
            }
        }
        return archive.ToArray();
    }

    private static Target[] OnlineTargets() =>
    [
        Xml("error codes", """<Items><Item ID="10000" CN="成功" EN="a &amp; b"/><!-- c --><Item ID="7"/></Items>""",
            root => new ErrorCodeConfig().Load(root)),
        Xml("sound table", """<Sounds><SceneMusic Name="a"><Music Name="b" Volume="1.5"/></SceneMusic></Sounds>""",
            root => new SoundConfig().Load(root)),
        Xml("download priorities", """
            <Packages><Policys><P PlayerType="1" PolicyCollection="2#3" Policy3Num="1"/></Policys>
            <Package Level="1"><Asset FileName="a"/></Package></Packages>
            """, root => new AssetPri().Load(root)),
        Xml("manifest", """
            <Packages><Package File="1" Version="2" CreateTime="1.5">
            <Asset File="a"><DependentMaterial Asset="b" MaterialIndex="1" TransformPath="a"/></Asset>
            <Asset File="b"><DependentTexture Asset="a" PropertyName="p"/></Asset></Package></Packages>
            """, ReadManifest),
        new("INI text", "[Version]\nVersion = 1.0.0\n[Other]\r\na=1\nb=true"u8.ToArray(), IniFileIO.OpenBuffer),
        new("bundle versions", "a$tag$201201020304\nb$t$202001010000"u8.ToArray(),
            data => new ResourceMgr().ParseVersionData(new TextResource("", data))),
        new("template", Encoding.UTF8.GetBytes(Template), data => ResourceFile.Read("a.object", data)),
        new("bundle", MakeBundle(("a.object", Template), ("b.txt", "text"), ("c.clip", "1.5")), data => new Bundle(data)),
    ];

    private static Target Xml(string name, string sample, Action<DataElement> read) =>
        new(name, Encoding.UTF8.GetBytes(sample), data => read(DataElement.Parse(Encoding.UTF8.GetString(data))));

    private static void ReadManifest(DataElement root)
    {
        var manifest = new Manifest();
        manifest.Load(root);
        _ = new AssetLoader("a", manifest);
        DataElement.Parse(manifest.ToXMLString());
    }
}
