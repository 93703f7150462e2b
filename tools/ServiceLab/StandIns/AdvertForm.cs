/*
 * Draws a plain screen with a progress bar and reports to its owner through callbacks. The frame
 * count in update_ is held against frames, which decides both the length of the bar and whether
 * the form can be closed.
 */
using form;
using main;
using surface;

namespace ServiceLab.StandIns;

/// <summary>What stands in for an advert: it covers the game, runs for so many frames, and can then be closed.</summary>
/// <param name="takeOffer">For an offer wall: what its one offer does.</param>
public sealed class AdvertForm(string title, int frames, Action closed, Action? takeOffer = null) : MyFormBase(FormId)
{
    public const int VideoFrames = 60;

    private const int FormId = 990;

    private int taken_;

    private bool IsOver => update_ >= frames;

    public override string ToString() => "AdvertForm:" + title;

    public override bool CheckMainWindow() => false;

    public override bool Init()
    {
        base.Init();
        return true;
    }

    public override bool Update()
    {
        base.Update();
        SetSoftLabel(AppData.SOFT_NONE, IsOver ? AppData.SOFT_MODORU : AppData.SOFT_NONE);
        bool selects = Cursor.Select();
        // With an offer, each selection takes it once more and only Back closes the form. Without
        // one, either closes it.
        if (selects && takeOffer is not null)
        {
            taken_++;
            takeOffer();
        }
        else if (IsOver && (selects || Cursor.Back()))
        {
            // The owner is told first, while the form is still in place.
            closed();
            Pop();
        }

        return true;
    }

    public override bool Finish() => true;

    public override void Draw(Graphics g)
    {
        int width = view_.GetGameWidth(), x = width / 2, y = view_.GetGameHeight() / 2;
        g.Fill((24, 32, 64), 0, 0, width, view_.GetGameHeight());
        g.Centre($"SAMPLE {title}", x, y - 44, Graphics.WHITE);
        g.Fill((60, 70, 110), x - 80, y - 12, 160, 24);
        // IsOver is tested first, which keeps a frames of 0 away from the division. At frame 15 of
        // 60 the bar is 40 wide.
        g.Fill((60, 100, 200), x - 80, y - 12, IsOver ? 160 : 160 * update_ / frames, 24);
        if (!IsOver)
            return;
        g.Centre(takeOffer is null ? "Close" : $"Earn {OfferService.OfferReward} coins", x, y - 6, Graphics.WHITE);
        GameView.AddTouch(g, GameView.ID_DLGCMD, x - 80, y - 12, 160, 24);
        // This counts selections, not what the service has paid: two of them show 6.
        if (taken_ > 0)
            g.Centre($"{taken_ * OfferService.OfferReward} earned", x, y + 24, Graphics.YELLOW);
    }
}
