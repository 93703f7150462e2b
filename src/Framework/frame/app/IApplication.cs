using System.IO;
using System.Linq;

namespace moriv.vanta.ui;

/// <summary>The one application object: turns the machine's callbacks into the game's life-cycle and frames, carries out what
/// workers ask of the main thread, and ends the program once no form is left. The game derives exactly one class.</summary>
public abstract partial class IApplication : Engine.Component
{
    private static IApplication instance_ = null!;
    private static string? platform_;
    private static bool readyAd_ = true;

    private readonly Handler handler_ = new();
    private bool created_;
    private volatile bool termination_;
    private volatile bool visible_;
    private bool isFocus_;
    private string dataPath_ = "";
    private ResourceManager? resource_;
    private string lastPermitPermissionName_ = "";
    private string lastNotPermitPermissionName_ = "";

    /// <summary>The Seb animations of the framework's own resource set "voruzeri.dat".</summary>
    public enum Seb
    {
        ButtonLanguage = 0,
        ConnectingBg   = 1,
        ConnectingAnim = 2,
        Balloon        = 3,
    }

    /// <summary>The application object; there is one from the start of the program on.</summary>
    public static IApplication GetCurrentApp() => instance_;

    /// <summary>The device's model for "Platform"; other keys as the system answers them.</summary>
    public static string? GetProperty(string key) =>
        key is "Platform" or "microedition.platform" ? platform_ : JSystem.GetProperty(key);

    /// <summary>Whether the game has set up its adverts.</summary>
    public static bool GetReadyAd() => readyAd_;

    public static void SetReadyAd(bool ready) => readyAd_ = ready;

    /// <summary>The manager whose forms keep the program alive.</summary>
    public virtual FormManagerBase? GetFormManager() => FormManagerBase.GetInstance();

    public Handler GetHandler() => handler_;

    /// <summary>The framework's own pictures and animations; null when they could not be loaded.</summary>
    public ResourceManager? GetResource() => resource_;

    /// <summary>The folder for everything the game writes.</summary>
    public string GetDataPath() => dataPath_;

    public string? GetSourceURL() => Config.URL_PACKAGE;

    public string GetPackageName() => MorivPlugin.GetPackageName();

    /// <summary>Whether the player can see the game.</summary>
    public bool Visibe() => visible_;

    public bool Focus() => visible_ && isFocus_;

    public bool HasWindowFocus() => isFocus_;

    public bool GetRotateCheck() => false;

    public void SetRotateCheck(bool check)
    {
    }

    /// <summary>Begins the end of the program: the forms are told and leave, then the program quits.</summary>
    public void Terminate()
    {
        if (termination_)
            return;
        termination_ = true;
        FormManagerBase.ProcessEvent(AppEventType.Exit, null);
        MorivBase.GetInstance().Finish();
        ClockTime.Destroy();
    }

    public bool IsTermination() => termination_;

    /// <summary>The time until the next update doesn't count as late.</summary>
    internal void Deactivate() => GetFormManager()?.Deactivate();

    /// <summary>Tests run programs one after the other. No task may wait for the main thread of one that is gone, and its
    /// pictures and sounds, hundreds of megabytes, must not outlive it in static lists.</summary>
    internal static void Forget()
    {
        instance_ = null!;
        MaterialManager.GetInstance().Clear();
        Image.ForgetAll();
        SoundPlayer.Forget();
        SoundBase.ForgetAll();
    }

    /// <summary>Called by the game's class from its constructor.</summary>
    protected void Init(IApplication app) => instance_ = app;

    /// <summary>The framework is up; the first forms can be pushed.</summary>
    protected virtual void OnCreate()
    {
    }

    protected virtual void OnStart()
    {
    }

    /// <summary>The focus came back.</summary>
    protected virtual void OnRestart()
    {
    }

    /// <summary>The focus went away.</summary>
    protected virtual void OnStop()
    {
    }

    /// <summary>The game is shown again; the forms know already.</summary>
    protected virtual void OnResume()
    {
    }

    /// <summary>The game was hidden; the forms know already.</summary>
    protected virtual void OnSuspend()
    {
    }

    /// <summary>Every frame: runs the forms.</summary>
    protected abstract void OnUpdate();

    /// <summary>Every frame: draws the forms.</summary>
    protected abstract void OnDraw();

    /// <summary>Part of the phone's life-cycle; the framework never calls it.</summary>
    protected virtual void OnRender()
    {
    }

    protected virtual void OnDestroy()
    {
    }

    /// <summary>A permission was granted: it holds from the next start on.</summary>
    protected void OnPermit(string permissionName)
    {
        lastPermitPermissionName_ = permissionName;
        Dialog.Ask(Dialog.DIALOG_INFO, "確認", "アプリを再起動してください。");
        LeaveAllForms();
    }

    /// <summary>A permission was refused that the game can't do without.</summary>
    protected void OnNotPermit(string permissionName)
    {
        lastNotPermitPermissionName_ = permissionName;
        LeaveAllForms();
    }

    protected string GetLastPermitPermissionName() => lastPermitPermissionName_;

    protected string GetLastNotPermitPermissionName() => lastNotPermitPermissionName_;

    /// <summary>Brings the framework up.</summary>
    private void Create()
    {
        uiThread_ = JThread.CurrentThread();
        Config.Create(FindConfiguration());
        dataPath_ = Path.Combine(Engine.Device.DataFolder, "files");
        Log.Println("[DataPath] " + dataPath_);
        created_ = true;

        MorivPlugin.Init(Language.Get(), Config.PRINT);
        MorivPlugin.CancelNotifications(true, false);
        MorivPlugin.SetNotificationBackground(false);
        AnalyticsTracker.Setup();
        LeaveFullscreen();

        DisplayMetrics.Update();
        Canvas.GetInstance();
        platform_ = JSystem.GetProperty("Platform");
        resource_ = LoadResource();
        OnCreate();
        Language.Init();
    }

    /// <summary>The game's configuration stands beside its application class; null leaves everything as it is.</summary>
    private Type? FindConfiguration() =>
        GetType().Assembly.GetTypes().FirstOrDefault(type => !type.IsNested && type.IsSubclassOf(typeof(Config)));

    private static ResourceManager? LoadResource()
    {
        const int KeptFrames = 40;
        try
        {
            var resource = new ResourceManager();
            resource.Load(Storage.Read(Storage.MEDIA_RESOURCE, false, "voruzeri.dat")!, 3);
            foreach (Image? image in resource.img)
                image?.SetExpiration(true, KeptFrames);
            return resource;
        }
        catch (Exception e)
        {
            // The game can run without balloons and the loading wheel.
            Log.Error("voruzeri.dat", e);
            return null;
        }
    }

    private static void LeaveFullscreen()
    {
        if (!Config.FULLSCREEN)
            MorivPlugin.Fullscreen(false);
    }

    private void LeaveAllForms()
    {
        FormManagerBase? forms = GetFormManager();
        forms?.RemoveAllForms();
        if (forms is null || forms.GetFormsNum() == 0)
            Terminate();
    }

    /// <summary>Shows what went wrong and ends the program. What still fails while it ends must not ask the player over and over,
    /// so the program then quits at once.</summary>
    private void Error(Exception e)
    {
        Engine.EngineLog.Error(e.ToString());
        if (termination_)
        {
            Engine.Host.RequestQuit();
            return;
        }

        var dialog = new Dialog(Dialog.DIALOG_ERROR, "ｴﾗｰ");
        dialog.SetText(e.ToString());
        try
        {
            dialog.Show();
        }
        finally
        {
            Terminate();
        }
    }
}
