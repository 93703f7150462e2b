using System.Collections;
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Threading.Tasks;
using Engine.Scenes;
using moriv.vanta.native.desktop;

namespace online;

/// <summary>Stands in for the publisher's SDK, which exists for phones only. It takes the calls of <see cref="TalkingDataGA"/> on
/// the desktop's activity and answers <see cref="QXReceiver"/> in a later frame. With the edition switched off it says so and
/// nothing more; otherwise it logs a guest in, and again whenever the session is beyond repair.</summary>
public sealed class LocalSdk : Behaviour
{
    private const string Channel = "1", LongChannel = "desktop", PlatformName = "local";
    private const int KeptReports = 100;
    private const float SecondsBetweenLogins = 60;

    private static readonly string[] ReportMethods =
        ["_QX_Event", "_creatRole_Talkingdata", "_OnPlayerUpLevel", "_OnPlayerLogin", "_OnPlayerLoginGameServerSucessed"];

    /// <summary>Screens and services that a desktop lacks.</summary>
    private static readonly string[] LoggedMethods =
    [
        "_QX_OpenUserCenter", "_OpenCS", "_QX_LogError", "_QX_ShowLog", "_getAndroidMAC_Address", "_QX_SetWeiXinScene",
        "_QX_ShareOnWechat", "_QX_SendPhoneCode", "_DoCallAD",
    ];

    private readonly ConcurrentQueue<Action> answers_ = [];
    private readonly Queue<string> reports_ = [];
    private readonly List<string> offered_ = [];

    /// <summary>Transfers run one after the other, so that an older save never overtakes a newer one.</summary>
    private Task transfers_ = Task.CompletedTask;

    private float? lastLogin_;
    private bool wasLoggedIn_;

    /// <summary>The latest reports, each as its method and its text. They go nowhere else.</summary>
    public IReadOnlyCollection<string> Reports => reports_;

    /// <summary>What the gateway says; by default it lets everybody in.</summary>
    internal string? Gateway { get; set; }

    private static OnlineSettings Edition => Settings.Current.Online;

    protected override void OnCreated()
    {
        Owner.SurvivesSceneChange = true;
        Offer("_QX_UseSDKLogin", _ => Introduce());
        Offer("_QX_Login", _ => LogIn());
        Offer("_QX_ReLogin", _ => LogIn());
        Offer("_QX_Logout", _ => Answer("QX_Logout"));
        Offer("_Do_SDKCallQuit", _ => Answer("DoSDKCallQuit"));
        Offer("_LocalPush", args => StartRoutine(Remind((string)args[0]!)));
        Offer("UploadScord", args => Transfer(args, storage => storage.Upload((string)args[5]!, (byte[])args[6]!)));
        Offer("DownLoadScord", args => Transfer(args, storage => storage.Download((string)args[5]!)));
        // The game handles this key itself.
        Offer("_OnBackButton", _ => { });
        foreach (string method in ReportMethods)
            Offer(method, args => Note($"{method} {args[0]}"));
        // Without their texts: one of them is the code that a phone is sent.
        foreach (string method in LoggedMethods)
            Offer(method, _ => Debug.LogFormat("The desktop does without {0}.", method));
    }

    protected override void OnUpdate()
    {
        while (answers_.TryDequeue(out Action? answer))
            answer();
        WatchSession();
    }

    protected override void OnDestroyed()
    {
        offered_.ForEach(method => DesktopSystem.Activity.Operations.Remove(method));
        transfers_.Wait();
    }

    private void Offer(string method, Action<object?[]> operation)
    {
        offered_.Add(method);
        DesktopSystem.Activity.Operations[method] = args =>
        {
            operation(args);
            return null;
        };
    }

    /// <summary>From any thread.</summary>
    private void Answer(string callback, string text = "") =>
        answers_.Enqueue(() => Globals.Instance.MQXReceiver.Owner.Send(callback, text));

    private void Introduce()
    {
        if (Edition.Mode == OnlineMode.Off)
        {
            Answer("QX_IfUseSDKLogin", "false_false");
            return;
        }

        Answer("SetSDKVerison", Edition.SdkVersion);
        Answer("QX_IfUseSDKLogin", "true_false");
        Answer("QX_InitFinished");
        Answer("SetChannelIDLong", LongChannel);
        Answer("QX_SetServerListURLStr", Gateway ?? $"host={GameDefines.ServerListURL}|status=1");
        answers_.Enqueue(LogIn);
        StartRoutine(AskForOptions());
    }

    /// <summary>The token is the account: its name is made from it, so the server can check one against the other.</summary>
    private void LogIn()
    {
        if (Edition.Mode == OnlineMode.Off)
            return;
        if (!ThirdPartyPlatform.isQXAllowLogin)
        {
            Debug.LogWarning("The gateway lets nobody in: " + ThirdPartyPlatform.QXLoginWarningStr);
            return;
        }

        lastLogin_ = Scene.RealTime;
        string token = InstallationSecret.GuestToken;
        string guest = "guest" + Convert.ToHexStringLower(SHA256.HashData(Encoding.ASCII.GetBytes(token)), 0, 10);
        Answer("QX_Login", JsonSerializer.Serialize(new
        {
            state_code = 300,
            data = new { validateInfo = token, channel_id = Channel, verifyId = guest, platformname = PlatformName },
        }));
    }

    /// <summary>After the boot, which names a site of its own.</summary>
    private IEnumerator AskForOptions()
    {
        while (IGame.Current is not { HasBooted: true })
            yield return null;
        Answer("CheckGameHttpOptionsCall", $"{GameDefines.GAME_ID}|{Channel}");
    }

    private void WatchSession()
    {
        if (lastLogin_ is not { } last)
            return;
        // A login that has come through makes up for the failures on its way.
        if (GameDefines.loginFinish && !wasLoggedIn_)
            Globals.Instance.Is_NextFlagRestart = false;
        wasLoggedIn_ = GameDefines.loginFinish;
        if (!Globals.Instance.Is_NextFlagRestart || Scene.RealTime - last < SecondsBetweenLogins)
            return;
        Globals.Instance.Is_NextFlagRestart = false;
        LogIn();
    }

    private void Note(string report)
    {
        if (reports_.Count == KeptReports)
            reports_.Dequeue();
        reports_.Enqueue(report);
    }

    /// <summary>"seconds@title@message", shown if the game still runs then.</summary>
    private static IEnumerator Remind(string text)
    {
        if (text.Split('@', 3) is not [var delay, var title, var message]
            || !int.TryParse(delay, out int seconds) || seconds <= 0)
            yield break;
        yield return TimeSpan.FromSeconds(seconds);
        MorivPlugin.ShowToast($"{title}\n{message}", 0);
    }

    private void Transfer(object?[] args, Func<StoredObject, (string Callback, string Text)> work)
    {
        var stored = new StoredObject(Edition.StorageFolder,
            (string)args[0]!, (string)args[1]!, (string)args[2]!, (string)args[3]!, (string)args[4]!);
        transfers_ = transfers_.ContinueWith(_ =>
        {
            try
            {
                (string callback, string text) = work(stored);
                Answer(callback, text);
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }, TaskScheduler.Default);
    }
}
