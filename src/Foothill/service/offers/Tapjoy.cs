using Engine.Scenes;
using moriv.vanta.system.tapjoy.ui;

namespace system.tapjoy.ui;

/// <summary>The game's side of the offer service: it asks for a video or the offer wall, knows how far that has come, and moves
/// what the player earns into a balance of its own. Main thread only, but for <see cref="CallBalance"/>.</summary>
public partial class Tapjoy : Behaviour, ITapjoy
{
    public const string PREFS_KEY = "_Tapjoy";

    protected static Tapjoy? instance_;

    private readonly string key_;
    private readonly string? offerwallName_, movieName_;
    private readonly bool movieOnly_;
    private readonly bool log_;

    /// <summary>There from the start on, in a build that has one.</summary>
    private IOfferSdk? sdk_;

    private IPlacement? offerwallPlacement_, moviePlacement_;
    private bool initialize_;
    private int balance_;
    private OfferState offerState_;

    /// <summary>The newest wrapper is the registered one.</summary>
    public Tapjoy(string key, string? offerwallName, string? movieName, bool log)
    {
        instance_ = this;
        (key_, offerwallName_, movieName_, log_) = (key, offerwallName, movieName, log);
        movieOnly_ = offerwallName is null && movieName is not null;
        Print($"[Tapjoy] Create({offerwallName ?? "null"},{movieName ?? "null"})    movieOnly_:{movieOnly_}");
    }

    public Tapjoy(string key, string offerwallName, bool log) : this(key, offerwallName, null, log)
    {
    }

    /// <summary>How far the last request has come.</summary>
    public enum OfferState
    {
        /// <summary>Nothing was asked for, or the player has closed it.</summary>
        None = 0,
        Start = 1,
        Failed = 2,

        /// <summary>There is content; it shows or is about to.</summary>
        Disp = 3,
    }

    /// <summary>The service's content is on the screen, for as long as the player likes.</summary>
    internal bool IsShowing { get; private set; }

    public static Tapjoy? GetInstance() => instance_;

    /// <summary>Once the service has answered for the first time.</summary>
    public void Init()
    {
        if (initialize_ || sdk_ is null)
            return;
        Print("[Tapjoy] Init");
        initialize_ = true;
        balance_ = Engine.Device.Preferences.GetInt(PREFS_KEY);
        Print("[Tapjoy] Init_balance:" + balance_);
        Subscribe(sdk_);
        offerwallPlacement_ ??= offerwallName_ is null ? null : sdk_.MakePlacement(offerwallName_);
        moviePlacement_ ??= movieName_ is null ? null : sdk_.MakePlacement(movieName_);
    }

    public virtual void CallBalance() => MainThread.Run(() =>
    {
        Print("[Tapjoy] CallBalance");
        sdk_?.AskForBalance();
    });

    /// <summary>False when the request has failed already.</summary>
    public bool ShowMovie() => Request(moviePlacement_, "ShowMovie", "moviePlacement");

    /// <inheritdoc cref="ShowMovie"/>
    public bool ShowOffers() => Request(offerwallPlacement_, "ShowOffers", "offerwallPlacement");

    public OfferState GetOfferState() => offerState_;

    public int GetBalance() => balance_;

    public void AddBalance(int n) => Store((long)balance_ + n, "AddBalance");

    public void SubBalance(int n) => Store((long)balance_ - n, "SubBalance");

    public void Print(string text)
    {
        if (log_)
            Log.Info(text);
    }

    /// <summary>Nobody waits for the last request any more; what it still brings is not shown.</summary>
    internal void GiveUp() => offerState_ = OfferState.Failed;

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget() => instance_ = null;

    protected override void OnCreated() => MorivBase.OfferWall = this;

    protected override void OnStarted()
    {
        if ((sdk_ = IOfferSdk.Find()) is null)
            return;
        sdk_.Connected += HandleOnConnectSuccess;
        sdk_.ConnectFailed += HandleOnConnectFailure;
        sdk_.Connect(key_);
        Print("[Tapjoy] Connect");
    }

    protected override void OnQuitting()
    {
        if (sdk_ is null)
            return;
        if (initialize_)
            Print("[Tapjoy] Quit");
        sdk_.Connected -= HandleOnConnectSuccess;
        sdk_.ConnectFailed -= HandleOnConnectFailure;
        Unsubscribe(sdk_);
        sdk_ = null;
    }

    protected override void OnDestroyed()
    {
        OnQuitting();
        if (MorivBase.OfferWall == this)
            MorivBase.OfferWall = null;
    }

    private bool Request(IPlacement? placement, string operation, string field)
    {
        IsShowing = false;
        bool isConnected = sdk_?.IsConnected == true;
        Print($"[Tapjoy] {operation} connect={isConnected}, {field}={placement?.Name}");
        if (!isConnected || placement is null)
        {
            offerState_ = OfferState.Failed;
            return false;
        }

        offerState_ = OfferState.Start;
        placement.Request();
        return true;
    }

    private void Store(long balance, string operation)
    {
        balance_ = (int)Math.Clamp(balance, 0, int.MaxValue);
        Print($"[Tapjoy] {operation}:{balance_}");
        Engine.Device.Preferences.Set(PREFS_KEY, balance_);
    }
}
