using System.Linq;
using form;
using main;
using system.tapjoy;
using system.tapjoy.ui;

namespace system.form;

/// <summary>Holds the game while the offer service shows a video or its offer wall, or hands the player the tickets that they
/// have earned there.</summary>
public partial class TapjoyForm(int type) : MyFormBase(FORMID_TAPJOY)
{
    public const int FORMID_TAPJOY = 907;
    public const int TYPE_GET_TAP_JOY = 0, TYPE_OFFERWALL = 1, TYPE_MOVIEAD = 2;

    /// <summary>The form takes no key while it waits, so it does not wait for ever.</summary>
    private const int LongestWait = 30_000;

    /// <summary>A longer pause between two updates was spent under another form, or with the game hidden.</summary>
    private const int LongestFrame = 1000;

    private readonly int type_ = type;
    private MyTapjoy tapjoy_ = null!;
    private long lastUpdate_, waited_;

    /// <summary>Shows the receipt; false when there is nothing to receive, or it shows already.</summary>
    public static bool AcquireBalance() => MyTapjoy.GetInstance().GetBalance() >= 1 && OpenOnce(TYPE_GET_TAP_JOY);

    public static void ShowOfferwall() => OpenContent(TYPE_OFFERWALL);

    public static void ShowMovieAd() => OpenContent(TYPE_MOVIEAD);

    public override string ToString() => "TapjoyForm";

    public override bool CheckMainWindow() => false;

    public override bool Init()
    {
        base.Init();
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_NONE);
        tapjoy_ = MyTapjoy.GetInstance();
        lastUpdate_ = JSystem.CurrentTimeMillis();
        if (type_ == TYPE_MOVIEAD)
            tapjoy_.ShowMovie();
        else if (type_ == TYPE_OFFERWALL)
            tapjoy_.ShowOffers();
        else
            InitReceipt();
        return true;
    }

    public override bool Update()
    {
        if (type_ == TYPE_GET_TAP_JOY)
            UpdateReceipt();
        else
            AwaitContent();
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        g.SetOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2 + 13);
        if (type_ == TYPE_GET_TAP_JOY)
            DrawReceipt(g);
        else
            ConnectForm.DrawConnect(g);
        g.SetOrigin(0, 0);
    }

    public override bool Finish()
    {
        resBilling_?.Dispose();
        resBilling_ = null;
        return true;
    }

    /// <summary>A player whose game has no adverts is not told that they failed.</summary>
    private static void OpenContent(int type)
    {
        if (IOfferSdk.Find() is null)
            return;
        MyTapjoy.GetInstance();
        OpenOnce(type);
    }

    private static bool OpenOnce(int type)
    {
        var forms = FormManager.GetInstance();
        if (Enumerable.Range(0, forms.GetFormsNum()).Any(i => forms.GetForm(i) is TapjoyForm open && open.type_ == type))
            return false;
        forms.Push(new TapjoyForm(type));
        return true;
    }

    private void AwaitContent()
    {
        long now = JSystem.CurrentTimeMillis();
        if (!tapjoy_.IsShowing)
            waited_ += Math.Clamp(now - lastUpdate_, 0, LongestFrame);
        lastUpdate_ = now;

        // Content has no limit, so the player has a way out in case the service never says that it is over.
        SetSoftLabel(AppData.SOFT_NONE, tapjoy_.IsShowing ? AppData.SOFT_MODORU : AppData.SOFT_NONE);
        if (tapjoy_.IsShowing && apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            Pop();
            return;
        }

        if (waited_ > LongestWait && tapjoy_.GetOfferState() != Tapjoy.OfferState.None)
            tapjoy_.GiveUp();

        if (tapjoy_.GetOfferState() is Tapjoy.OfferState.None or Tapjoy.OfferState.Failed)
            Pop();
        if (tapjoy_.GetOfferState() == Tapjoy.OfferState.Failed)
            Push(MorivText.LT("通信に失敗しました"));
    }
}
