using System.Net.NetworkInformation;
using moriv.vanta.system.tapjoy.ui;

namespace moriv.vanta.system;

/// <summary>The client of the maker's web service: who the player is there, which requests still have to reach it, and how a
/// request is made. There is always one: until a game registers its own, a client that saves nothing.</summary>
public abstract partial class MorivBase
{
    // What a failed login means: the game goes on; it goes on if there is a network at all; it does not go on.
    public const int NETLEVEL_LOW = 0;
    public const int NETLEVEL_MIDDLE = 1;
    public const int NETLEVEL_HIGH = 2;

    private const int FlagsOfRecord = 0xFFFF;

    private const int SaveSystemOnly = 1, SaveEverything = 2;

    /// <summary>A save asked for at the end of a pass: 0 none, 1 the system record, 2 everything.</summary>
    public volatile int reserveSave;

    /// <summary>The main loop may make reserved saves.</summary>
    public volatile bool reserveSaveEnable = true;

    /// <summary>A login has succeeded since the program started.</summary>
    protected internal volatile bool login_;

    private static readonly Lazy<MorivDummy> dummy_ = new(static () => new MorivDummy());
    private static volatile MorivBase? instance_;

    private string? host_;
    private int appliVersion_;
    private int latestVersion_;
    private string userId_ = "";
    private string friendId_ = "";
    private int pkgId_ = -1;
    private int networkLevel_;
    private int startCount_;
    private int accountType_ = AccountNotSet;
    private string[] arguments_ = [];
    private int[] argumentsInt_ = [];

    /// <summary>The low half belongs to the player, the high half to the game being played.</summary>
    private int flag_;

    private volatile bool init_;
    private volatile bool start_;
    private bool isPlaying_;

    public static MorivBase GetInstance() => instance_ ?? dummy_.Value;

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget() => instance_ = null;

    /// <summary>A game has its own client.</summary>
    protected static bool IsRegistered => instance_ is not null;

    protected static void SetInstance(MorivBase? instance) => instance_ = instance;

    // Who the player is. Texts are empty and numbers fail until the first login.

    public bool IsInit() => init_;
    public bool IsStart() => start_;
    public bool IsLogin() => login_;
    public string GetUserId() => userId_;
    public string GetFriendId() => friendId_;
    public int GetUserIdInt() => int.Parse(userId_);
    public int GetFriendIdInt() => int.Parse(friendId_);
    public bool CheckUserId() => userId_.Length > 0;
    public bool CheckFriendId() => friendId_.Length > 0;
    public int GetPackageId() => pkgId_;
    public int GetStartCount() => startCount_;
    public int GetAppliVersion() => appliVersion_;

    /// <summary>The newest version that the service knows of.</summary>
    public int GetLatestVersion() => latestVersion_ == 0 ? appliVersion_ : latestVersion_;

    // Arguments that the service gave with the last login.

    public int GetArgumentsNum() => arguments_.Length;
    public string GetArgument(int index) => (uint)index < arguments_.Length ? arguments_[index] : "";
    public int GetArgumentInt(int index) => (uint)index < argumentsInt_.Length ? argumentsInt_[index] : 0;

    /// <summary>Whether the machine has a network at all.</summary>
    public static bool CheckNetwork() => NetworkInterface.GetIsNetworkAvailable();

    // Flags, by their bits.

    public bool Check(int bit) => (flag_ & bit) != 0;
    public void On(int bit) => flag_ |= bit;
    public void Off(int bit) => flag_ &= ~bit;

    // Saves. The game decides where its records go.

    public abstract void Save();

    public abstract void SaveAll();

    /// <summary>Called just before and just after a game save.</summary>
    public virtual void OnSaveGameBegin()
    {
    }

    public virtual void OnSaveGameEnd()
    {
    }

    /// <summary>Asks for a save at the end of the pass. One of everything is never taken back to less.</summary>
    public void SetReserveSave(bool all) => reserveSave = Math.Max(reserveSave, all ? SaveEverything : SaveSystemOnly);

    public void SetReserveSaveEnable(bool enable) => reserveSaveEnable = enable;

    // The game being played.

    public bool IsGamePlaying() => isPlaying_;

    /// <summary>Notifications are for players who are away.</summary>
    public void SetGameState(bool playing)
    {
        if (playing == isPlaying_)
            return;
        isPlaying_ = playing;
        if (playing)
            NotifyManager.GetInstance()?.DoCancel();
        else
            NotifyManager.GetInstance()?.DoNotify();
    }

    /// <summary>The offer wall of a game that has one; it registers itself.</summary>
    protected internal static ITapjoy? OfferWall { get; set; }

    public static ITapjoy? GetTapjoy() => MainThread.Ask(static () => OfferWall);

    /// <summary>A new game begins.</summary>
    public void NewGame(int take)
    {
        GetTapjoy()?.CallBalance();
        flag_ &= FlagsOfRecord;
        OnNewGame(take);
        GetInstance().SetGameState(true);
    }

    /// <summary>A game is continued, with the block that <see cref="WriteGame"/> made for it.</summary>
    public void LoadGame(byte[]? data)
    {
        GetTapjoy()?.CallBalance();
        if (data is { Length: > 0 })
        {
            using var stream = new ByteArrayInputStream(data);
            flag_ = StreamUtil.ReadInt(stream) | (flag_ & FlagsOfRecord);
            OnLoadGame(stream);
        }

        GetInstance().SetGameState(true);
    }

    public byte[] WriteGame()
    {
        using var stream = new ByteArrayOutputStream();
        StreamUtil.WriteInt(stream, flag_ & ~FlagsOfRecord);
        OnWriteGame(stream);
        return stream.ToByteArray();
    }

    // What a game adds.

    public virtual void OnInit()
    {
    }

    /// <summary>The login is done: the game's own start-up screens. Runs on the thread that called <see cref="Start"/>.</summary>
    public virtual void OnStart()
    {
    }

    public virtual void OnLoad(InputStream stream)
    {
    }

    public virtual void OnWrite(OutputStream stream)
    {
    }

    public virtual void OnNewGame(int take)
    {
    }

    public virtual void OnLoadGame(InputStream stream)
    {
    }

    public virtual void OnWriteGame(OutputStream stream)
    {
    }

    /// <summary>Once a frame.</summary>
    public virtual void Update() => UpdateBackupReserve();

    public virtual bool HandleActivityResult(int requestCode, int resultCode, object? data) => false;

    /// <summary>May rewrite the address of every request to the game's own host.</summary>
    protected virtual string Proc_changeUrl(string url, string cgi) => url;

    private sealed class MorivDummy : MorivBase
    {
        public MorivDummy() => LoadAppList();

        public override void Save()
        {
        }

        public override void SaveAll()
        {
        }
    }
}
