using Engine;
using Engine.Scenes;

namespace online;

/// <summary>Makes the online edition's components beside the game, drives its status machine, and tells the bus what happens to
/// the application. No form of the game ever waits for any of it.</summary>
public class Starter : Behaviour
{
    private const int FrameRate = 30;
    private const string DefaultServerId = "1";
    private const int DefaultPort = 10007;

    /// <summary>After a longer pause the servers have forgotten the session.</summary>
    private const float LongestPauseSeconds = 600;

    private readonly MonoEventPublisher publisher = new();

    /// <summary>When the player last went away. Until then the year 1, so the first return reports the longest span there is.
    /// </summary>
    private DateTime lt;

    /// <summary>Real time at which the open pause began; 0 without one.</summary>
    private float _lastPauseTime;

    /// <summary>Frames until the camera of the controls stops clearing its picture; 0 when no such change is due.</summary>
    internal int LastflagsChange { get; set; }

    /// <summary>Called once, when the game starts.</summary>
    public static void CreateGlobalScript()
    {
        new SceneObject(nameof(LocalSdk)).Add<LocalSdk>();
        var scripts = new SceneObject(Globals.ObjectName);
        scripts.Add<GSNetManager>();
        scripts.Add<GameDataManager>();
        scripts.Add<DataTableManager>();
        scripts.Add<WwwLoaderMgr>();
        scripts.Add<QXReceiver>();
        scripts.Add<ResourceMgr>();
        scripts.Add<OssManager>();
        // Last, since its creation fills the registry with all the others.
        scripts.Add<Starter>();
        try
        {
            Globals.Instance.MDataTableManager.GetConfig<changegaoji>();
        }
        catch (Exception error) when (error is System.IO.IOException or System.Xml.XmlException or UnauthorizedAccessException)
        {
            // The table has logged why. The game does not need it.
        }
    }

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget()
    {
        Scene.Clear();
        EventManager.UnsubscribeAll();
        Globals.Forget();
        GameStatusManager.Forget();
        GameDataManager.Forget();
        PacketManager.Forget();
        NoticeBoard.Forget();
        QXReceiver.Forget();
        LarkinData.Forget();
        WordConfig.Forget();
        Debug.Forget();
    }

    /// <remarks>The input method is left alone: text boxes switch it on, and outside them it would swallow the game's keys.
    /// </remarks>
    protected override void OnCreated()
    {
        publisher.NotifyMonoAwake();
        Owner.SurvivesSceneChange = true;
        Host.FrameRate = FrameRate;
        Scene.Random = new Random(unchecked((int)HelpUtil.Now.Ticks));
        ThirdPartyPlatform.System = "Android";
        ThirdPartyPlatform.isSDKSetAdressOK = false;
        Globals.Instance.Awake();
        GameSystemInfo.CollectSystemInfo();
        NotificationSDK.CleanNotification();
    }

    protected override void OnStarted()
    {
        publisher.NotifyMonoStart();
        GameDefines.ReadConfigFile();
        Globals.Instance.Initialize();
        GameStatusManager.Instance.Initialize();
        GameStatusManager.Instance.SetGameState(GameState.GAME_STATE_LOGIN);
        ChooseServer();
        if (!GameSystemInfo.IsAndroindPlatform)
            return;
        ThirdPartyPlatform.useSDKLogin = true;
        TalkingDataGA.AskIfUseSDKLogin();
        GameDefines.sdkHasTellUseMScript = false;
    }

    protected override void OnUpdate()
    {
        if (Input.IsKeyHeld(KeyCodes.Escape))
            TalkingDataGA.QX_OnBackButton();
        GameStatusManager.Instance.Update();
        NoticeBoard.Instance.Update();
    }

    protected override void OnLateUpdate()
    {
        if (LastflagsChange > 0 && --LastflagsChange == 0 && HelpUtil.UiCamera is { } camera)
            camera.Clears = false;
    }

    protected override void OnPaused(bool paused)
    {
        publisher.NotifyMonoPause(paused, 0);
        if (paused)
        {
            (_lastPauseTime, lt) = (Scene.RealTime, HelpUtil.Now);
            NotificationSDK.NofificationGameCloseMessage();
            return;
        }

        if (Scene.RealTime - _lastPauseTime > LongestPauseSeconds)
            Globals.Instance.Is_NextFlagRestart = true;
        _lastPauseTime = 0;
        NotificationSDK.NofificationGameOpenMessage();
    }

    protected override void OnFocused(bool focused)
    {
        if (GameSystemInfo.IsEditor)
            return;
        if (!focused)
            lt = HelpUtil.Now;
        publisher.NotifyMonoFocus(focused, focused ? Math.Max(0, HelpUtil.GetTimeSpan(lt)) : 0);
    }

    protected override void OnQuitting()
    {
        publisher.NotifyMonoQuit();
        Globals.Instance.QuitGame();
        ThirdPartyPlatform.CloseSDK();
    }

    /// <summary>There is one server, whatever the player's settings remember.</summary>
    private static void ChooseServer()
    {
        LarkinPlayerData player = Globals.Instance.MGameDataManager.MActorData;
        ThirdPartyPlatform.CurServerID = player.PresentServerID = GameDefines.Setting_GameServerID = DefaultServerId;
        ThirdPartyPlatform.CurServerName = player.PresentServerName = "";
        ThirdPartyPlatform.Port = player.PresentServerPort = DefaultPort;
        ThirdPartyPlatform.LoginAdress = ThirdPartyPlatform.GameServerAdress = GameDefines.UpgradUrlBase =
            Settings.Current.Online.LoginHost;
        GameDefines.WriteConfigFile();
    }
}
