using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Threading;
using Engine;
using Engine.Scenes;
using main;
using online;
using Xunit;

namespace Tests.online;

/// <summary>The online edition switched on, with a server folder of its own, for as long as a test runs. Afterwards all that the
/// SDK and the servers have told the game is undone.</summary>
public sealed class OnlineEdition : IDisposable
{
    private static readonly OnlineSettings Setting = Settings.Current.Online;

    private readonly (OnlineMode, string, string, string, int) before_ =
        (Setting.Mode, Setting.SdkVersion, Setting.ServerFolder, AppData.softLabels_[AppData.SOFT_SITE], Host.FixedStep);

    private readonly (FieldInfo Field, object? Value)[] statics_ =
    [
        .. new[] { typeof(ThirdPartyPlatform), typeof(GameDefines), typeof(LarkinData), typeof(LarkinForZuzezo) }
            .SelectMany(type => type.GetFields(BindingFlags.Public | BindingFlags.Static))
            .Where(field => !field.IsLiteral && !field.IsInitOnly)
            .Select(field => (field, field.GetValue(null))),
    ];

    public OnlineEdition(OnlineMode mode = OnlineMode.Local)
    {
        (Setting.Mode, Setting.ServerFolder, Host.FixedStep) = (mode, ServerFolder, 1000);
        LoggedErrors.Expect("SDK_Version");
    }

    public static GSNetManager Connection => Globals.Instance.MGSNetManager;

    public static OssManager Cloud => Globals.Instance.MOssManager;

    public static LocalSdk Sdk => Scene.All<LocalSdk>().Single();

    public string ServerFolder { get; } = Directory.CreateTempSubdirectory("foothill-server-").FullName;

    /// <summary>A callback, as the SDK makes it.</summary>
    public static void Tell(string callback, string text = "") =>
        Assert.True(Globals.Instance.MQXReceiver.Owner.Send(callback, text));

    /// <summary>Steps the scene while its time stands still, so that no timer runs out however slow the peer is.</summary>
    public static void Await(Func<bool> condition)
    {
        int step = Host.FixedStep;
        Host.FixedStep = 0;
        var watch = Stopwatch.StartNew();
        for (; !condition() && watch.Elapsed.TotalSeconds < 20; Thread.Sleep(1))
        {
            Scene.FixedStep();
            Scene.Update();
        }

        Host.FixedStep = step;
        Assert.True(condition(), $"still waiting; the connection is {Connection.State}");
    }

    /// <summary>Lets whole seconds pass for the scene, without waiting for anybody.</summary>
    public static void Pass(int seconds)
    {
        for (int i = 0; i < seconds; i++)
        {
            ((HandClock)Host.Clock).Advance(1000);
            Scene.FixedStep();
            Scene.Update();
        }
    }

    /// <summary>Waits for the next reply of a type, which the action asks for.</summary>
    public static T AwaitReply<T>(Action ask) where T : class
    {
        T? last = GameDataManager.GetServerData<T>();
        ask();
        Await(() => GameDataManager.GetServerData<T>() != last);
        return GameDataManager.GetServerData<T>()!;
    }

    public static ScordStru[] ListSlots()
    {
        AwaitReply<qvm.GS2C_OSS_Get_Bucket_Res>(NetSender.Instance.RequestGetScordList);
        return [.. Cloud.GetScordList().Values];
    }

    public static byte[]? Download(ScordStru slot)
    {
        Cloud.isDownLoadDataPrepared = false;
        Cloud.DownLoadFromOss(slot.operatId);
        Await(() => Cloud.isDownLoadDataPrepared);
        return LarkinData.LoadDataFromLocal(slot.scordFileName);
    }

    public void Dispose()
    {
        (Setting.Mode, Setting.SdkVersion, Setting.ServerFolder, AppData.softLabels_[AppData.SOFT_SITE], Host.FixedStep) =
            before_;
        foreach ((FieldInfo field, object? value) in statics_)
            field.SetValue(null, value);
        Directory.Delete(ServerFolder, true);
    }
}
