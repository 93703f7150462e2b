using form;
using main;

namespace system.form;

/// <content>The animated screens: a request was approved, a bonus is offered, a bonus was received.</content>
public partial class FriendForm
{
    /// <summary>From this frame on an offer takes input.</summary>
    public const int PLAY_BONUS_END_FRAME = 24;

    /// <summary>The end of a receipt's animation.</summary>
    public const int PLAY_BONUS2_END_FRAME = 50;

    private const int JumpFrame = 30, BurstFrames = 16;
    private const int LabelFrame = 8, PanelFrame = 16, SlideFrames = 8, SlideEdging = 80;

    /// <summary>The tickets that a receipt of play time shows and pays.</summary>
    internal int value1_;

    private int frame_;

    private bool IsForPlayTime => type_ is TYPE_PLAY_BONUS1 or TYPE_PLAY_BONUS2;

    private int ReceivedTickets => IsForPlayTime ? value1_ : friendData_.PLAY_NEW_FRIEND_BONUS;

    private void UpdateApproved()
    {
        AnimateResult();
        if (frame_ >= PLAY_BONUS_END_FRAME)
            CloseOnSelect();
    }

    private void UpdateOffer()
    {
        Animate();
        if (frame_ < PLAY_BONUS_END_FRAME)
            return;
        ToggleIf(canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) || canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT));
        if (!Pulse(Canvas.KEY_SELECT))
            return;

        // What is pushed lies directly above this form, so the first friend ends up on top; that holds only before the pop.
        if (select_ == Yes && IsForPlayTime)
            AcceptPlayTime();
        else if (select_ == Yes)
            friendData_.newFriendList_.ForEach(friend => Open(TYPE_NEW_FRIEND_BONUS2, friend));
        else if (IsForPlayTime)
            friendData_.alreadyCheckPlayTimeBonus_ = true;
        else
            friendData_.alreadyCheckNewFriendBonus_ = true;
        Pop();
    }

    private void AcceptPlayTime()
    {
        var receipt = new FriendForm(TYPE_PLAY_BONUS2) { value1_ = friendData_.GetPlayBonus() };
        Numbers[FriendData.FRISAVEI_MINUTE_DIFF] = 0;
        SaveEverything();
        Push(receipt);
    }

    /// <summary>The first press ends the animation; the bonus is paid as the screen closes.</summary>
    private void UpdateReceipt()
    {
        AnimateResult();
        if (!Pulse(Canvas.KEY_SELECT))
            return;
        if (frame_ < PLAY_BONUS2_END_FRAME)
        {
            frame_ = PLAY_BONUS2_END_FRAME;
            return;
        }

        friendData_.PlayBonus(ReceivedTickets);
        if (!IsForPlayTime)
            friendData_.newFriendList_.Remove(friend_!);
        SaveEverything();
        Pop();
    }

    /// <summary>A full disk must not hold the player on the screen, where another press would pay again.</summary>
    private static void SaveEverything()
    {
        try
        {
            MorivBase.GetInstance().SaveAll();
        }
        catch (Exception error) when (error is System.IO.IOException or NotPermitException)
        {
            Log.Error(error);
        }
    }

    private void Animate()
    {
        frame_ = Next(frame_);
        formMan_.DrawAllForms();
    }

    private void AnimateResult()
    {
        Animate();
        if (frame_ == JumpFrame)
            apdat_.PlaySe(Effect.FirstSound + Effect.Result);
    }

    // Results.

    private void DrawApproved(Graphics g)
    {
        var box = new Box(DrawWindow(g, 212, 132, MorivText.LT("フレンドの承認"), 5, 6, 21, WNDFLAG_BOX));
        DrawResult(g, box, burstX: 46);
        g.Left(MorivText.LT("フレンド増加"), box.Left + 124, box.Top + 19, COLOR_AQUA, 76);
        Reveal(g, ForeignText.Into("<co=0070FF><0>さん</co><br>を承認しました。", friend_!.name_), box.Left + 102, box.Top, 100, Jp);
        g.Centre(MorivText.LT("ｹﾞｰﾑを進めるとﾎﾞｰﾅｽがあるかも"), Middle, SubForm.GetBoxFooterY(box.Bottom), COLOR_BLACK, 204);
    }

    private void DrawReceipt(Graphics g)
    {
        var box = new Box(DrawWindow(g, 214, 118, MorivText.LT("報告"), 6, 4, 7, WNDFLAG_BOX));
        DrawResult(g, box, burstX: 22);
        DrawSprite(g, box.Left + 14, box.Top + 15, RESFRIEND_SEB_TICKET);
        DrawNumImage(g, RESFRIEND_SEB_NUM_TICKET, ReceivedTickets, box.Left + 42, box.Top + 18, 0, Graphics.ANCHOR_CENTER);
        DrawSprite(g, box.Left + 53, box.Top + 18, RESFRIEND_SEB_GET);
        Small(g, MorivText.LT("ﾌﾚﾝﾄﾞﾎﾞｰﾅｽGET"), box.Left + 120, box.Top + 19, COLOR_AQUA, Graphics.ANCHOR_LEFT, 80);
        string text = IsForPlayTime ? MorivText.LT("<co=0070FF>チケット<0>枚</co><br>入手できました。", value1_)
            : ForeignText.Into("<co=0,128,255><0></co>さんが<br>ﾌﾚﾝﾄﾞになりました!", friend_!.name_);
        Reveal(g, text, box.Left + 91, box.Top, 110, Jp && !IsForPlayTime);
    }

    /// <summary>A student stands in a framed view, then jumps for joy. A click anywhere goes on.</summary>
    private void DrawResult(Graphics g, Box box, int burstX)
    {
        DrawSprite(g, box.Left + 4, box.Top + 6, RESFRIEND_SEB_FOUNDATION);
        DrawSprite(g, box.Left + 46, box.Top + 70, RESFRIEND_SEB_JUMP_ASSIST01, frame_ < JumpFrame ? 0 : frame_);
        if (frame_ - JumpFrame is >= 0 and < BurstFrames and var burst)
            DrawSprite(g, box.Left + burstX, box.Top + 23, RESFRIEND_SEB_EFFECT00, burst / 4);
        DrawSprite(g, box.Left + 94, box.Top + 13, RESFRIEND_SEB_EXCLAMATION_MARK00);
        Cursor.AddAnywhere();
    }

    /// <summary>Uncovers a text by one line of pixels a frame.</summary>
    private void Reveal(Graphics g, string text, int left, int boxTop, int width, bool isFlushLeft)
    {
        int top = boxTop + 41;
        g.SetClip(0, top, LayoutSize, Math.Min(LayoutSize - top, frame_));
        TextLayout.Draw(g, text, left, top, width, 30, COLOR_BLACK, LineSpace,
            isFlushLeft ? Graphics.ANCHOR_LEFT : Graphics.ANCHOR_CENTER);
        g.ClearClip();
    }

    // Offers. They span the whole view: a band opens, then a label and a panel slide in.

    private void DrawOffer(Graphics g)
    {
        int width = view_.GetGameWidth(), originY = g.GetOriginY(), middle = (LayoutSize - originY) / 2;
        if (apdat_.save_ is { } game && game.ints[AppData.SAVEI_QUALITY] != 0)
        {
            g.SetOrigin(0, 0);
            g.SetRenderMode(Graphics.OP_ADD, 48, 207);
            FillRect(g, 0, 0, width, view_.GetGameHeight(), COLOR_BLACK);
        }

        g.SetOrigin(0, originY);
        int grown = Math.Min(frame_, PLAY_BONUS_END_FRAME), height = Math.Min(13 * grown, 66);
        g.SetRenderMode(Graphics.OP_ADD, 192, 63);
        DrawBonusObi(g, 0, middle - height / 2, Math.Min(width, grown * ((width - 60) / 4)), height,
            Rgb(241, 178, 50), Rgb(234, 215, 12), Rgb(246, 222, 12));
        g.SetRenderMode();

        if (frame_ >= LabelFrame)
            DrawOfferLabel(g, SlideIn(153, LabelFrame), middle);
        if (frame_ >= PanelFrame)
            DrawOfferPanel(g, SlideIn(204, PanelFrame), middle);
        if (frame_ >= PLAY_BONUS_END_FRAME)
            DrawChoices(g, width / 2, middle + 42);

        int SlideIn(int size, int start) => Graph.Easing(-size, (width - size) / 2, SlideFrames, frame_ - start, SlideEdging);
    }

    private void DrawOfferLabel(Graphics g, int left, int middle)
    {
        FillRect3(g, left, middle - 39, 153, 19, Rgb(255, 210, 25), Rgb(255, 224, 72), Rgb(255, 250, 226));
        if (IsForPlayTime)
        {
            Small(g, MorivText.LT("ﾌﾚﾝﾄﾞﾎﾞｰﾅｽ(<0>分毎)", friendData_.PLAY_BONUS_INTERVAL_MINUTE), left + 76, middle - 36,
                COLOR_BLACK, Graphics.ANCHOR_CENTER, 146);
        }
        else
        {
            g.Centre(MorivText.LT("ﾌﾚﾝﾄﾞﾎﾞｰﾅｽ"), left + 76, middle - 36, COLOR_BLACK, 146);
        }
    }

    private void DrawOfferPanel(Graphics g, int left, int middle)
    {
        FillRect2(g, left, middle - 16, 204, 54, Rgb(7, 56, 158), Rgb(206, 217, 152));
        DrawGradation(g, left + 2, middle - 14, 0, 0, 200, 50, 114, 142, 176, 80, 86, 155);

        bool isTalking = frame_ < PLAY_BONUS_END_FRAME;
        int pose = isTalking ? frame_ % resFriend_!.seb[RESFRIEND_SEB_TALK_ASSIST00R].GetMaxFrame()
            : (frame_ - PLAY_BONUS_END_FRAME) % resFriend_!.seb[RESFRIEND_SEB_CLAP_ASSIST00R].GetMaxFrame();
        g.SetClip(left + 2, middle - 14, 200, 50);
        DrawSprite(g, left + 16, middle + 41, isTalking ? RESFRIEND_SEB_TALK_ASSIST01R : RESFRIEND_SEB_CLAP_ASSIST01R, pose);
        DrawSprite(g, left + 190, middle + 41, isTalking ? RESFRIEND_SEB_TALK_ASSIST00D : RESFRIEND_SEB_CLAP_ASSIST00D, pose);
        g.ClearClip();

        int newFriends = friendData_.newFriendList_.Count;
        string text = IsForPlayTime
            ? Hours("ﾌﾚﾝﾄﾞから <co=254,233,1><0></co>時間<co=254,233,1><1></co>分 取得", Numbers[FriendData.FRISAVEI_MINUTE_DIFF])
            : MorivText.LT("フレンドが<co=254,233,1><0>人</co>増えました!", newFriends);
        TextLayout.Draw(IsForPlayTime ? SmallPrint : null, g, text, left + 5, middle - 11, 194, 14, COLOR_WHITE, 0,
            Graphics.ANCHOR_CENTER);

        int tickets = IsForPlayTime ? friendData_.GetPlayBonus() : friendData_.PLAY_NEW_FRIEND_BONUS * newFriends;
        DrawSprite(g, left + 59, middle + 2, RESFRIEND_SEB_TICKET);
        DrawNumImage(g, RESFRIEND_SEB_NUM_TICKET, tickets, left + 87, middle + 5, 0, Graphics.ANCHOR_CENTER);
        DrawSprite(g, left + 98, middle + 4, RESFRIEND_SEB_GET);
        if (IsForPlayTime && tickets >= friendData_.PLAY_BONUS_MAX)
            Small(g, MorivText.LT("(最大)"), left + 133, middle + 5, COLOR_WHITE, Graphics.ANCHOR_LEFT);
    }
}
