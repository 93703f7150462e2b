/*
 * Supplies ReaderFuzzer with targets for configuration tables, a manifest, bundles, network
 * frames, a save blob and a login reply. OnlineTargets pairs samples with readers, and Xml wraps
 * the readers that take a parsed element. SampleFrames and ReadFrames belong together: the one
 * encodes packets behind their headers, the other splits and decodes them. MakeBundle is public
 * and also makes the sample for the bundle target.
 */
using System.IO;
using System.IO.Compression;
using System.Text;
using Engine.Scenes;
using moriv.vanta.util;
using online;
using ResAssetBundle;

namespace Bench;

/// <content>What the online edition reads from servers and from the disk.</content>
public sealed partial class ReaderFuzzer
{
    /// <summary>
    /// Read on its own by the template target and again as the main file of the sample bundle.
    /// </summary>
    private const string Template = """
        { "position": [0, 1, 0], "children": [{ "name": "Leaf", "renderer": "mesh", "materials": ["Bark"], "layer": 2 }] }
        """;

    /// <summary>A bundle of these files; the first is its main one.</summary>
    public static byte[] MakeBundle(params (string Name, string Text)[] files)
    {
        var archive = new MemoryStream();
        // Disposing zip writes the archive's directory, so ToArray has to come after this block;
        // it still works on the stream that disposing closes.
        using (var zip = new ZipArchive(archive, ZipArchiveMode.Create))
        {
            foreach ((string name, string text) in files)
            {
                // The entry's stream is closed at the end of each pass, since a ZipArchive in
                // create mode allows only one open entry at a time.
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
        new("frames", SampleFrames(), ReadFrames),
        new("save blob", SaveBlob.Pack(-1, [1, 2, 3], [], new Property(null, [7], [8L], ["学園"], [[9]]).ToByteArray()),
            data => new Property().Load(SaveBlob.Unpack(data, 3).Blocks is [.., var last] ? last : [])),
        new("SDK login", """{ "state_code": 300, "data": { "validateInfo": "\u3042\ud83d\ude00", "a": [null] } }"""u8.ToArray(),
            data => JsonTexts.Read(Encoding.UTF8.GetString(data), "state_code", "data/validateInfo", "data/a/b")),
    ];

    /// <summary>Replies with every kind of field.</summary>
    private static byte[] SampleFrames()
    {
        Packet[] packets =
        [
            new(PacketOpcode.LOGIN_PROOF_RES, new qvm.LS2C_Login_Proof_Res
            {
                errorCode = 10000, m2 = [1, 2, 3], accountID = -1, playerName = "名前", allGameList = { new() { ip = "a" }, new() },
            }),
            new(PacketOpcode.GS2C_LOGIN_GAME_SERVER_RES, new qvm.GS2C_Enter_Game_Res { isFirst = true, playerRole = new() }),
            new(PacketOpcode.GS2C_PLAYER_WEALTH, new qvm.Send_Player_Wealth { roleWealth = new() { gold = 1.5 } }),
        ];
        var frames = new MemoryStream();
        foreach (Packet packet in packets)
        {
            // The body is encoded before the header is written, because the header carries the
            // body's length.
            var body = new MemoryStream();
            new qvm.MySerialize1().Encode(packet.m_object!, body);
            frames.Write(new FrameHeader(packet.m_packetType, (int)body.Length).MakeFrame(), 0, FrameHeader.Size);
            body.WriteTo(frames);
        }

        return frames.ToArray();
    }

    /// <summary>
    /// Walks frames that lie back to back until the data is used up. AsSpan throws when less than a
    /// header is left, and the MemoryStream constructor when the body length is negative or passes
    /// the end; both throw kinds of ArgumentException, which IsExpected accepts as a refusal.
    /// </summary>
    private static void ReadFrames(byte[] data)
    {
        for (int at = 0; at < data.Length;)
        {
            var header = FrameHeader.Read(data.AsSpan(at, FrameHeader.Size));
            if (!header.IsBelievable)
                throw new InvalidDataException("no frame");
            PacketManager.Instance.Decode(header.Opcode, new MemoryStream(data, at + FrameHeader.Size, header.BodyLength));
            // A negative body length has thrown by now, so the position cannot move back: a body
            // of 5 bytes advances it by FrameHeader.Size + 5.
            at += FrameHeader.Size + header.BodyLength;
        }
    }

    /// <summary>
    /// Decoding and parsing are part of the read action, so damage to the markup is tried on
    /// DataElement.Parse before the reader gets a tree.
    /// </summary>
    private static Target Xml(string name, string sample, Action<DataElement> read) =>
        new(name, Encoding.UTF8.GetBytes(sample), data => read(DataElement.Parse(Encoding.UTF8.GetString(data))));

    /// <summary>
    /// Goes beyond loading: a loader is made for asset a, and the manifest is written as XML and
    /// parsed again. In the sample a names b as a dependency and b names a, so the loader is given
    /// a cycle.
    /// </summary>
    private static void ReadManifest(DataElement root)
    {
        var manifest = new Manifest();
        manifest.Load(root);
        _ = new AssetLoader("a", manifest);
        DataElement.Parse(manifest.ToXMLString());
    }
}
