/*
 * Runs the download queue against a web whose replies the tests hold back or prepare, and checks
 * how resources, bundles and tables draw on it. A test asks for something, steps frames so that
 * requests can start and finish, and compares what the callbacks put in answers_. HeldTransport is
 * the current transport meanwhile, so web_.Requests shows what was really requested.
 */
using System.IO;
using System.Linq;
using Engine.Scenes;
using online;
using Xunit;
using static Bench.ReaderFuzzer;

namespace Tests.online;

/// <summary>The download queue, and the resources and tables that come through it.</summary>
public sealed class DownloadTests : ShellTest
{
    private readonly HeldTransport web_ = new();
    private readonly List<string> answers_ = [];

    private static WwwLoaderMgr Queue => Resources.WWWLOADER!;

    public override void Dispose()
    {
        // This set is static and would carry over into the next test.
        GameDefines.NotUsingWebPath.Clear();
        web_.Dispose();
        base.Dispose();
    }

    [Fact]
    public void AnAddressIsFetchedOnceForAllWhoAsk()
    {
        Listen("WwwLoader", "name", "progress", "complete");
        Ask("a", "first");
        Frames();
        Ask("a", "second");
        web_.Requests[0].Progress = 0.5f;
        Frames();
        web_.Requests[0].Answer("text"u8.ToArray());
        Frames();
        // No frame follows, so this answer must come from the finished download during the call
        // itself, whatever version is asked for.
        Ask("a", "later", version: 3);
        Assert.Equal(["first:text", "second:text", "later:text"], answers_);
        Assert.Equal(("name(a) progress(a,0) progress(a,0.5) complete(a,)", 1), (TakeEvents(), web_.Requests.Count));
    }

    [Fact]
    public void AFailureIsNotRememberedEvenWhenItComesAtOnce()
    {
        Listen("WwwLoader", "progress", "complete");
        foreach (byte[]? reply in new[] { null, "text"u8.ToArray() })
        {
            // The transport answers before Start returns, which is why no progress event is
            // expected below.
            web_.Ready["a"] = reply;
            Ask("a", "got", version: 1);
            Frames();
        }

        Assert.Equal(["got:404", "got:text"], answers_);
        Assert.Equal("complete(a,404) complete(a,)", TakeEvents());
    }

    [Fact]
    public void OneStartsInEachFrameUntilAHundredRun()
    {
        for (int i = 0; i < 102; i++)
            Queue.Download($"{i}", -1, null);
        Frames(5);
        Assert.Equal(5, web_.Requests.Count);
        Frames(110);
        // 100 are running and two wait. One answer frees one slot, which is not refilled by the
        // next frame but is within five more, giving 101 requests and not 102.
        web_.Requests[7].Answer([]);
        Frames();
        Assert.Equal(100, web_.Requests.Count);
        Frames(5);
        Assert.Equal(101, web_.Requests.Count);
    }

    [Fact]
    public void AVersionOutlivesTheRunUnlessItIsNoBundle()
    {
        (web_.Ready["good"], web_.Ready["bad"]) = (MakeBundle(("a.txt", "text")), "<html>"u8.ToArray());
        for (int run = 0; run < 2; run++)
        {
            Restart();
            Resources.LoadBundle("good", 4, Note);
            Resources.LoadBundle("bad", 4, Note);
            Frames(2);
        }

        Assert.Equal(["text", "not a bundle", "text", "not a bundle"], answers_);
        // "good" is kept under version 4 and needs no request in the second run; "bad" arrived but
        // was no bundle, so it is fetched again.
        Assert.Equal(["good", "bad", "bad"], web_.Requests.Select(request => request.Url));
        Assert.False(WebFetch.IsCached("good", 5));
    }

    [Fact]
    public void TablesComeFromTheWebAndASilentServerCostsOnlyItsTable()
    {
        (GameDefines.UseConfigWebPath, Queue.BlockingLimit) = (true, TimeSpan.FromMilliseconds(20));
        // HelpConfig is exempt and loads without the web. SoundConfig and "silent" get no reply,
        // so each wait ends at BlockingLimit.
        GameDefines.NotUsingWebPath.Add("HelpConfig");
        web_.Ready[GameDefines.ConfigWebPath + "WordConfig.xml"] = "<Items><a ID='1' CN='web'/></Items>"u8.ToArray();
        Assert.Equal("web", Tables.GetWordText(1));
        Assert.NotNull(Tables.GetConfig<HelpConfig>());
        Assert.Null(Tables.GetConfig<SoundConfig>());
        Assert.Equal((false, ""), (Queue.DownLoadText("silent", out string text), text));
    }

    [Fact]
    public void ADownloadedBundleGoesBeforeThePackagedResourceUnlessItIsDamaged()
    {
        LoggedErrors.Expect("Load Res Failed :Config~None");
        Package("Config/Word.txt", "packaged");
        // The slash of the resource name is a tilde in the file name. The file counts only once
        // UpgradCanBeUse is set.
        string file = GameDefines.persistentDataPath + "/DownloadRes/Config~Word.AssetBundle";
        global::Engine.AtomicFile.Write(file, MakeBundle(("a.txt", "downloaded")));
        LoadBothWays();
        GameDefines.UpgradCanBeUse = true;
        LoadBothWays();
        File.WriteAllText(file, "PK");
        LoadBothWays();
        Assert.Equal(["packaged", "packaged", "downloaded", "downloaded", "packaged", "packaged"], answers_);
        Assert.Null(Resources.Load("Config/None"));

        void LoadBothWays()
        {
            Note(Resources.Load("Config/Word"), null);
            // The spaces around the name must not matter, and the answer must come without a frame
            // passing.
            Resources.Load("Config/ Word ", Note);
        }
    }

    [Fact]
    public void StreamingFollowsTheServersListOfVersions()
    {
        GameDefines.Streams = true;
        string server = GameDefines.RESOURCE_URL_BASE + "android/assetbundles/", local = Path.Combine(Folder, "local");
        web_.Ready[server + "version.assetbundle"] = MakeBundle(("v.txt", "Tree$t7$201201010130$more\r\n"));
        web_.Ready[server + "DownloadStrategy.assetbundle"] = web_.Ready[server + "LocalLevel.assetbundle"] =
            web_.Ready[server + "201201010130_t7/Tree.assetbundle"] = MakeBundle(("a.txt", "Tree"));
        web_.Ready[server + "error999Other.assetbundle"] = null;
        File.WriteAllBytes(local, MakeBundle(("a.txt", "local")));
        // The version list and two more bundles start one to a frame, so the preload takes three
        // frames.
        Frames(2);
        Assert.False(Resources.IsPreloadLoaded);
        Frames();
        Assert.True(Resources.IsPreloadLoaded);

        // "Tree" is listed, so it loses its folder and comes from 201201010130_t7; "Other" is not,
        // and is requested with the prefix error999; a file address is used as it stands.
        foreach (string name in new[] { "Plants/Tree", "Other", new Uri(local).AbsoluteUri })
            Resources.Load(name, Note);
        Frames(3);
        Assert.Equal(["Tree", "404", "local"], answers_);
        Assert.True(WebFetch.IsCached(server + "201201010130_t7/Tree.assetbundle", 130));
    }

    [Theory]
    [InlineData("b$t")]
    [InlineData("b$t$noon")]
    [InlineData("a$t$201201010002")]
    public void AWrongLineEndsTheListOfVersions(string line)
    {
        byte[] list = System.Text.Encoding.UTF8.GetBytes("a$t$201201010001\n" + line);
        Assert.Throws<FormatException>(() => Resources.ParseVersionData(new TextResource("", list)));
        // Entries before the bad line stay: "a" keeps 1 even when a second "a" would give 2, and
        // an unlisted name gives -1.
        Assert.Equal((1, -1), (Resources.GetCacheID("a"), Resources.GetCacheID("b")));
    }

    private void Ask(string url, string who, int version = -1) =>
        Queue.Download(url, version, www => answers_.Add($"{who}:{www.Error ?? www.Text}"));

    private void Note(EngineObject? resource, string? error) => answers_.Add((resource as TextResource)?.Text ?? error!);
}
