/*
 * Plays the part of the offer service within the scene. Calls do not raise their events directly:
 * Tell queues a notice and OnUpdate runs it, so the caller has returned before the answer comes.
 * Fault chooses what goes wrong, and is read in some places when the call is made and in others
 * when its notice runs. A Placement shows its content as an AdvertForm, whose callbacks lead back
 * into the same queue.
 */
using Engine.Scenes;
using form;
using system.tapjoy;
using system.tapjoy.ui;

namespace ServiceLab.StandIns;

/// <summary>Stands in for the service that sells videos and offers. It keeps one player's coins, answers each call in the next
/// frame, and can be told to go wrong.</summary>
public sealed class OfferService : Behaviour, IOfferSdk
{
    public const string OfferwallName = "OfferWall";
    public const int OfferReward = 3;

    private const string Currency = "coins";

    private readonly Queue<Action> notices_ = [];

    public event Action? Connected, ConnectFailed, VideoStarted, VideoCompleted;
    public event Action<IPlacement>? RequestSucceeded, ContentReady, ContentShown, ContentDismissed;
    public event Action<IPlacement, string>? RequestFailed;
    public event Action<IPlacement, IActionRequest, string>? PurchaseRequested;
    public event Action<IPlacement, IActionRequest, string, int>? RewardRequested;
    public event Action<string, int>? Awarded, BalanceTold, Spent, Earned;
    public event Action<string>? AwardFailed, BalanceFailed, SpendFailed, VideoFailed;

    public enum Trouble { None, Offline, Refusal, NoContent, Silence, BrokenVideo, EndlessVideo, NoSpending }

    /// <summary>Holds for every call from now on; a silent service keeps its notices until it is well again.</summary>
    public Trouble Fault { get; set; }

    public bool IsConnected { get; private set; }
    public string PushKey { get; set; } = "";

    /// <summary>What the service holds for the player.</summary>
    public int Coins { get; set; }

    /// <summary>Requests of content that the game has not completed.</summary>
    public int OpenRequests { get; private set; }

    public int EarningsShown { get; private set; }

    /// <summary>The service of this scene; the first call puts it there, with an account that has an offer wall too.</summary>
    public static OfferService Install(bool hasOfferwall = true)
    {
        if (IOfferSdk.Find() is OfferService installed)
            return installed;
        OfferService service = new SceneObject(IOfferSdk.ObjectName).Add<OfferService>();
        // Only the effect of the constructor is wanted, so the object itself is dropped.
        if (hasOfferwall)
            _ = new MyTapjoy(OfferwallName);
        MyTapjoy.ConnectEarly();
        return service;
    }

    public void Connect(string key) => Tell(() =>
    {
        // Fault is read when the notice runs, so a change made after the call to Connect still
        // counts.
        IsConnected = Fault != Trouble.Offline;
        (IsConnected ? Connected : ConnectFailed)?.Invoke();
    });

    public IPlacement MakePlacement(string name) => new Placement(this, name);

    /// <summary>
    /// Here Fault is judged at the call, but Coins is read only when the notice runs, so it
    /// includes what earlier notices have changed.
    /// </summary>
    public void AskForBalance() => TellUnless(Trouble.Offline, () => BalanceTold?.Invoke(Currency, Coins), BalanceFailed);

    public void Spend(int amount) => Tell(() =>
    {
        // The coins are compared when the notice runs, so queued calls see each other's effect:
        // with 5 coins, the first of two Spend(3) leaves 2 and the second fails.
        if (Fault == Trouble.NoSpending || amount > Coins)
        {
            SpendFailed?.Invoke("the coins stay");
            return;
        }

        Coins -= amount;
        Spent?.Invoke(Currency, Coins);
    });

    public void ShowEarnings() => EarningsShown++;

    /// <summary>The player has taken up an offer.</summary>
    private void Reward(IPlacement placement) => TellUnless(Trouble.Offline, () =>
    {
        // The coins are added before the events, so from 4 coins Awarded tells the new total, 7,
        // and Earned the gain, 3.
        Coins += OfferReward;
        // Without a listener "?." skips the arguments too, so no ActionRequest is made and
        // OpenRequests does not rise.
        PurchaseRequested?.Invoke(placement, new ActionRequest(this), "sample");
        RewardRequested?.Invoke(placement, new ActionRequest(this), Currency, OfferReward);
        Awarded?.Invoke(Currency, Coins);
        Earned?.Invoke(Currency, OfferReward);
    }, AwardFailed);

    protected override void OnUpdate()
    {
        // The count is taken once, so a notice queued by another waits for the next update. Fault
        // is read again before each, and a notice that brings on Silence holds back those behind
        // it.
        for (int left = notices_.Count; left > 0 && Fault != Trouble.Silence; left--)
            notices_.Dequeue()();
    }

    private void Tell(Action notice) => notices_.Enqueue(notice);

    /// <summary>
    /// The trouble is compared at the call and not when the notice runs. The failure event is
    /// passed as its value at that moment, so a listener added later does not hear of this failure.
    /// </summary>
    private void TellUnless(Trouble trouble, Action notice, Action<string>? failure) =>
        Tell(Fault == trouble ? () => failure?.Invoke(trouble.ToString()) : notice);

    private sealed class Placement(OfferService service, string name) : IPlacement
    {
        public string Name => name;
        public bool HasContent { get; private set; }

        public void Request() => service.TellUnless(Trouble.Refusal, () =>
        {
            // HasContent is set before the event, so a listener can already read it. ContentReady
            // is queued from inside this notice and therefore follows one update later.
            HasContent = service.Fault != Trouble.NoContent;
            service.RequestSucceeded?.Invoke(this);
            service.Tell(() => service.ContentReady?.Invoke(this));
        }, error => service.RequestFailed?.Invoke(this, error));

        public void Show()
        {
            HasContent = false;
            service.Tell(() => service.ContentShown?.Invoke(this));
            // Any name but that of the video opens the offer wall, which can be closed at once. A
            // broken video tells of its failure without opening a form; an endless one tells
            // ContentShown and then nothing more.
            if (name != MyTapjoy.MOVIEAD_NAME)
                Open(new AdvertForm("OFFERS", 0, Dismiss, () => service.Reward(this)));
            else if (service.Fault == Trouble.BrokenVideo)
                service.Tell(() => service.VideoFailed?.Invoke("no picture"));
            else if (service.Fault != Trouble.EndlessVideo)
                PlayVideo();
        }

        private static void Open(AdvertForm content) => FormManager.GetInstance().Push(content);

        private void PlayVideo()
        {
            service.Tell(() => service.VideoStarted?.Invoke());
            Open(new AdvertForm("VIDEO", AdvertForm.VideoFrames, () =>
            {
                // Both notices are only queued here, completion before dismissal. They run after
                // the form has called Pop.
                service.Tell(() => service.VideoCompleted?.Invoke());
                Dismiss();
            }));
        }

        private void Dismiss() => service.Tell(() => service.ContentDismissed?.Invoke(this));
    }

    private sealed class ActionRequest : IActionRequest
    {
        private readonly OfferService service_;

        /// <summary>
        /// The count rises with the object and falls with Complete, so what remains are the
        /// requests still open.
        /// </summary>
        public ActionRequest(OfferService service) => (service_ = service).OpenRequests++;

        public void Complete() => service_.OpenRequests--;
    }
}
