using main;
using surface;

namespace system.form;

/// <content>The receipt: a girl jumps for joy, the number of tickets slides in, and a press takes them.</content>
public partial class TapjoyForm
{
    /// <summary>From this frame on the closing words are uncovered.</summary>
    private const int MAKET_ITEM_GET_END_FRAME = 25;

    /// <summary>From this frame on a press confirms; an earlier one skips to it.</summary>
    private const int MAKET_ITEM_GET_END_FRAME2 = 50;

    private const int BurstFrame = 4, JumpFrame = 20, SlideFrames = 10;

    // The animations of "billing.dat" that the receipt shows.
    private const int RESBILLING_TICKET        = 2;
    private const int RESBILLING_FOUNDATION    = 5;
    private const int RESBILLING_JUMP_ASSIST01 = 7;
    private const int RESBILLING_GET           = 8;
    private const int RESBILLING_EFFECT00      = 9;

    /// <summary>Only a receipt has it; another form of this class may close meanwhile.</summary>
    private ResourceManager? resBilling_;

    private int balance_;
    private int frame_;

    /// <summary>The player has taken the tickets. They buy nothing in this game.</summary>
    protected virtual void OnTicketsReceived(int tickets)
    {
    }

    private void InitReceipt()
    {
        balance_ = tapjoy_.GetBalance();
        if (balance_ < 1)
        {
            Pop();
            return;
        }

        resBilling_ = new ResourceManager().SetRecordNameBits(0);
        resBilling_.Load(Storage.Read(Storage.MEDIA_RESOURCE, false, "billing.dat")!);
    }

    private void UpdateReceipt()
    {
        if (frame_ is 0 or BurstFrame)
            apdat_.PlaySe(AppData.RESSOUND_SND_SE00);
        frame_ = Next(frame_);
        if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            return;
        if (frame_ < MAKET_ITEM_GET_END_FRAME2)
        {
            frame_ = MAKET_ITEM_GET_END_FRAME2;
            return;
        }

        tapjoy_.SubBalance(balance_);
        OnTicketsReceived(balance_);
        Pop();
    }

    private void DrawReceipt(Graphics g)
    {
        if (resBilling_ is not { } pictures)
            return;
        int[] window = DrawWindow(g, 214, 118, MorivText.LT("報告"), 6, 4, 7, WNDFLAG_BOX);
        int left = window[WNDRET_BOX_LEFT], top = window[WNDRET_BOX_TOP];
        DrawScene(g, pictures, left, top);

        int slide = Graph.Easing(-80, 0, SlideFrames, frame_, -80);
        g.SetColor(0, 128, 255);
        g.PushClip(117, top + 16, 100, 16);
        g.DrawString(LT("ﾁｹｯﾄ <0>枚", balance_), slide + 167, top + 16, Graphics.ANCHOR_CENTER);
        g.PopClip();

        if (frame_ >= MAKET_ITEM_GET_END_FRAME)
        {
            g.PushClip(0, top + 41, view_.GetGameWidth(), Math.Min(frame_ - MAKET_ITEM_GET_END_FRAME, view_.GetGameHeight()));
            TextLayout.Draw(g, MorivText.LT("アイテムが無事に\n届きました"), left + 98, top + 41, 100, 30,
                Graphics.GetColorOfRGB(55, 55, 55), 4, Graphics.ANCHOR_LEFT);
            g.PopClip();
        }

        GameView.AddTouch(GameView.ID_DLGCMD);
    }

    private void DrawScene(Graphics g, ResourceManager pictures, int left, int top)
    {
        const int BurstPictures = 4, FramesEach = 4;
        int jump = frame_ < JumpFrame ? 0 : frame_ % pictures.seb[RESBILLING_JUMP_ASSIST01].GetMaxFrame();
        pictures.DrawSeb(g, left + 4, top + 6, RESBILLING_FOUNDATION, 0);
        pictures.DrawSeb(g, left + 46, top + 70, RESBILLING_JUMP_ASSIST01, jump);
        pictures.DrawSeb(g, left + 24, top + 15, RESBILLING_TICKET);
        pictures.DrawSeb(g, left + 44, top + 18, RESBILLING_GET);
        if (frame_ is >= BurstFrame and < BurstFrame + BurstPictures * FramesEach)
            pictures.DrawSeb(g, left + 32, top + 23, RESBILLING_EFFECT00, (frame_ - BurstFrame) / FramesEach);
    }
}
