using Engine.Scenes;

namespace online;

/// <summary>Where the online edition finds its components. They belong to the scene object that <see cref="Starter"/> makes, and
/// are all there from then on; before that, and behind one that was missing, they are null.</summary>
public class Globals : Singleton<Globals>
{
    public const string ObjectName = "GlobalScripts";

    public GSNetManager MGSNetManager = null!;
    public Starter MStarter = null!;
    public DataTableManager MDataTableManager = null!;
    public GameDataManager MGameDataManager = null!;
    public ResourceMgr MResourceManager = null!;
    public QXReceiver MQXReceiver = null!;
    public OssManager MOssManager = null!;

    public bool Is_MultipleLogin;
    public bool IsSwitchServer;
    public bool IsRelogin;

    /// <summary>The session is beyond repair and should begin anew. Setting it starts nothing.</summary>
    public bool Is_NextFlagRestart { get; set; }

    /// <summary>Takes the components from their object, up to the first that is missing.</summary>
    public void Awake()
    {
        if (Scene.Find(ObjectName) is not { } scripts)
            return;
        _ = Take(scripts, ref MGSNetManager, "MGSNetManager")
            && Take(scripts, ref MDataTableManager, "MDataTableManager")
            && Take(scripts, ref MGameDataManager, "MGameDataManager")
            && Take(scripts, ref MResourceManager, "MResourceManager")
            && Take(scripts, ref MQXReceiver, "QXReceiver")
            && Take(scripts, ref MStarter, "MStarter")
            && Take(scripts, ref MOssManager, "MOssManager");
    }

    /// <summary>The registry needs no preparation beyond <see cref="Awake"/>.</summary>
    public void Initialize()
    {
    }

    /// <summary>The registry has no work of its own in a frame.</summary>
    public void Update()
    {
    }

    /// <summary>Ends the session: the connection, the statuses and every subscription.</summary>
    public void Release()
    {
        if (MGSNetManager is { Connected: true })
            MGSNetManager.Disconnect();
        GameStatusManager.Instance.Release();
        EventManager.UnsubscribeAll();
    }

    /// <summary>Keeps the player's settings for the next session; nothing is loaded anew.</summary>
    public void Restart()
    {
        Debug.Log("[Globals]: Restart begin...");
        GameDefines.WriteConfigFile();
        Debug.Log("[Globals]: Reload the scene...");
        Debug.Log("[Globals]: Restart End...");
    }

    public void GameInsideToServerList()
    {
        IsSwitchServer = true;
        Restart();
    }

    public void Relogin()
    {
        IsRelogin = true;
        Restart();
    }

    public void Logout()
    {
        if (ThirdPartyPlatform.useSDKLogin)
            TalkingDataGA.Logout();
        else
            Is_NextFlagRestart = true;
    }

    /// <summary>Writes the settings and asks for an orderly end, so that saves on their way to the disk get there.</summary>
    public void QuitGame()
    {
        GameDefines.WriteConfigFile();
        Engine.Host.RequestQuit();
    }

    private static bool Take<T>(SceneObject scripts, ref T field, string name) where T : class
    {
        field = scripts.Get<T>()!;
        if (field is null)
            Debug.Log("global script doesn,t have " + name);
        return field is not null;
    }
}
