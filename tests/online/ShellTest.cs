using System.IO;
using System.Text;
using online;
using Tests.Engine;
using Tests.platform;

namespace Tests.online;

/// <summary>Base of tests of the online edition: its components on a scene that is stepped by hand, a data folder of their own,
/// and the shipped resources. They have not had a frame yet.</summary>
public abstract class ShellTest : SceneTest
{
    private readonly GameFolder folder_ = new();
    private readonly List<string> events_ = [];

    protected ShellTest() => Restart();

    protected static ResourceMgr Resources => Globals.Instance.MResourceManager;

    protected static DataTableManager Tables => Globals.Instance.MDataTableManager;

    protected string Folder => folder_.Path;

    public override void Dispose()
    {
        Starter.Forget();
        GameDefines.UpgradCanBeUse = GameDefines.UseConfigWebPath = GameDefines.Streams = false;
        GameSystemInfo.Platform = OnlinePlatform.Android;
        folder_.Dispose();
        base.Dispose();
    }

    protected static void Restart()
    {
        Starter.Forget();
        Starter.CreateGlobalScript();
    }

    /// <summary>From now on the packaged resources are those that were given here.</summary>
    protected void Package(string resource, string text)
    {
        string data = Path.Combine(Folder, "Data");
        global::Engine.AtomicFile.Write(Path.Combine(data, "Resources", resource), Encoding.UTF8.GetBytes(text));
        AssetReader.Files = new PackagedFiles(data);
    }

    protected void Listen(string publisher, params string[] events)
    {
        foreach (string name in events)
        {
            EventManager.Subscribe(publisher + ":" + name).Handler =
                values => events_.Add(values.Length == 0 ? name : $"{name}({string.Join(',', values)})");
        }
    }

    /// <summary>The events since the last call.</summary>
    protected string TakeEvents()
    {
        string heard = string.Join(' ', events_);
        events_.Clear();
        return heard;
    }

    /// <summary>Runs frames until a condition holds that waits for a real peer.</summary>
    protected void FramesUntil(Func<bool> condition) => Xunit.Assert.True(System.Threading.SpinWait.SpinUntil(() =>
    {
        Frames();
        return condition();
    }, TimeSpan.FromSeconds(20)));
}
