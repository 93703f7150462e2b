using form;
using surface;

namespace main;

/// <summary>What all screens share: the three game forms, the picture and sound sets, the system record and the game
/// record. There is one, made while the program starts; it lives as long as the process.</summary>
public partial class AppData
{
    private const string StorageFolder = "brantwell/";

    /// <summary>The display root.</summary>
    public static Canvas canvas_ = null!;

    /// <summary>How far the running routine has come; printed by error reports.</summary>
    public static int errorFunc_;

    /// <summary>The save slot in use, 0 or 1.</summary>
    public static int currentSaveSlot_;

    private static AppData? instance_;

    public BootForm  frmBoot_  = null!;
    public TitleForm frmTitle_ = null!;
    public GameForm  frmGame_  = null!;

    // Filled by the boot loader.
    public ResourceManager? resCom_;
    public ResourceManager? resComTouch_;
    public ResourceManager? resAnimal_;
    public ResourceManager? resBill_;    // facilities
    public ResourceManager? resBody_;    // people
    public ResourceManager? resEvent_;
    public ResourceManager? resOther_;
    public ResourceManager? resFace_;
    public ResourceManager? resHome_;
    public ResourceManager? resMap_;     // ground
    public ResourceManager? resSeason_;
    public ResourceManager? resSound_;
    public ResourceManager? resGame_;    // stays empty

    /// <summary>The system record; there from the boot form on.</summary>
    public Property sysSave_ = null!;

    /// <summary>The game record; none before the first new game or load.</summary>
    public Property? save_;

    public CmBanner? cmBanner_;
    public CmIcon?   cmIcon_;
    public string?   platform_;

    /// <summary>Pages of the manual.</summary>
    public string[] manualTexts_ = [""];

    public bool startQV_;

    /// <summary>Where sending a save stands.</summary>
    public volatile int sendState_ = SENDSTATE_WAIT;

    /// <summary>The application data. The first call, on the main thread, prepares storage, surfaces and forms.</summary>
    public static AppData GetInstance()
    {
        if (instance_ is null)
        {
            instance_ = new AppData();
            instance_.Init();
        }

        return instance_;
    }

    /// <summary>Lets the next program of this process start anew. What still knows this one keeps no pictures and sounds alive.
    /// </summary>
    internal static void Forget()
    {
        if (instance_ is { } last)
        {
            foreach (ResourceManager? set in new[] { last.resCom_, last.resComTouch_, last.resAnimal_, last.resBill_, last.resBody_,
                last.resEvent_, last.resOther_, last.resFace_, last.resHome_, last.resMap_, last.resSeason_, last.resSound_ })
                set?._init();
        }

        instance_ = null;
        online.IGame.Current = null;
        SurfaceManager.Forget();
    }

    private void Init()
    {
        online.IGame.Current = new OnlineGame();
        canvas_ = Canvas.GetInstance();
        platform_ = Config.GetPlatform();
        MyConfig.Init(IApplication.GetProperty("MIDlet-Jar-URL"));
        SetupRecords();
        RecordStore.SetResourceFiles(RSFILENAMESS[RS_RESOURCE]);
        Storage.Setup(Storage.ACCESS_PLATFORM, Storage.SHARE_APPLICATION, StorageFolder + Config.APPLI_NAME);

        byte[] key = KeySettings.ToBytes(Settings.Current.Keys.Record);
        Encrypter.SetEncryptionKey(key);
        MyConfig.BackupKey(key);
        RecordStore.PreferencesToFile();
        AssetReader.SetSecurity(Config.DEBUG && !Config.PTW ? null : Settings.Current.Keys.PackagedData, true);

        SurfaceManager.Setup();
        SetupRecords();
        frmBoot_ = new BootForm();
        frmTitle_ = new TitleForm();
        frmGame_ = new GameForm();
        RecordStore.SetListener(new RecordStoreResume());
    }

    /// <summary>Opens the folder of the records. Without it the first access to a record fails and says so.</summary>
    private static void SetupRecords()
    {
        try
        {
            RecordStore.Setup();
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }
}
