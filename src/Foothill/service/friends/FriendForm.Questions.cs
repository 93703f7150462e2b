/*
 * Asks yes or no about a friend or a request, carries out the answer on a worker, and also draws
 * the error and explanation windows. AskYesOrNo handles the keys for the questions and calls what
 * the screen's type passes to it. Most answers open the next screen or refresh the lists and then
 * close their own, but the approval stays open and goes on to the next request. It learns from
 * next_ which screen it had opened above itself. The questions need friend_ to be set before they
 * are shown.
 */
using form;
using surface;

namespace system.form;

/// <content>The small windows: questions about a request or a friend, what came of them, errors, and the explanation.</content>
public partial class FriendForm
{
    /// <summary>
    /// ToggleIf needs them to be 0 and 1, and a new question starts on Yes. DrawChoices gives the
    /// same numbers to its buttons.
    /// </summary>
    private const int Yes = 0, No = 1;

    /// <summary>Between the two exclamation marks.</summary>
    private const int QuestionRoom = 132;

    private const string Unnoticed = "※相手には通知されません※";
    /// <summary>
    /// Init puts FRIEND_MAX in place of &lt;0&gt; when it lays out the text.
    /// </summary>
    private const string AboutFriends = "全国に散らばるユーザーを<br>フレンドとして最大<0>人まで<br>登録できます。<br>"
        + "フレンドの合計ﾌﾟﾚｲ時間に<br>よって起動時にボーナスが<br>入ります。IDを聞いて友達<br>に申請してみましょう。";

    private static readonly int Grey = Rgb(181, 181, 186);

    /// <summary>The screen that an answer to a request opened; when this one runs again, that one has closed.</summary>
    private volatile FriendForm? next_;

    /// <param name="onNo">By default the screen closes.</param>
    private void AskYesOrNo(Action onYes, Action? onNo = null)
    {
        // Going back closes the screen without calling onNo. For a request that makes a
        // difference: "no" leads on to refusing it, while going back leaves it undecided.
        ToggleIf(Pulse(Canvas.KEY_LEFT) || Pulse(Canvas.KEY_RIGHT));
        if (!Pulse(Canvas.KEY_SELECT))
            CloseOnBack();
        else if (select_ == Yes)
            onYes();
        else if (onNo is not null)
            onNo();
        else
            Pop();
    }

    /// <summary>
    /// If the request throws, neither step after it runs, and the question is still there below the
    /// error.
    /// </summary>
    private void Apply() => Work(() =>
    {
        friendData_.CgiApplyFriend(friend_!.friendId_);
        // The confirmation opens before the question closes, so that closing it does not lead back
        // to a question already answered.
        Open(TYPE_APPLY_CONFIRM, friend_);
        Pop();
    }, isExplained: true);

    /// <summary>
    /// Nothing here closes the confirmation; "no" or going back does.
    /// </summary>
    private void MailRequest() => Mail(friendData_.INTRODUCTION_APPLY_SUBJECT, friendData_.INTRODUCTION_APPLY_TEXT);

    /// <summary>Goes through the requests one by one. After an approval only a fresh list can tell whether there are more.
    /// </summary>
    private void UpdateApprove()
    {
        (FriendForm? closed, next_) = (next_, null);
        // next_ was cleared as it was read, so a closed screen is dealt with in one update, and
        // the following ones ask again. After the refusal screen no fetch is needed: Refuse has
        // refreshed the lists, and if it was called off, the same request is still the first.
        if (closed is null)
            AskYesOrNo(() => Work(Approve, isExplained: true), () => OpenNext(TYPE_REFUSE));
        else if (closed.type_ == TYPE_REFUSE)
            ShowNextRequest();
        else
            Work(RefreshRequests, isExplained: true, closesOnFailure: true);
    }

    /// <summary>
    /// Runs on the worker, and opens the next screen only if the service took the approval.
    /// </summary>
    private void Approve()
    {
        friendData_.CgiApproveFriend(friend_!.friendId_);
        OpenNext(TYPE_APPROVE2);
    }

    /// <summary>
    /// next_ is set before the push, so it is known by the time the opened screen closes. Approve
    /// comes here on the worker while UpdateApprove reads the field in an update, hence volatile.
    /// </summary>
    private void OpenNext(int type) => Push(next_ = new FriendForm(type) { friend_ = friend_ });

    /// <summary>
    /// Runs on the worker. On failure Work closes the screen, as nobody can tell which requests are
    /// left.
    /// </summary>
    private void RefreshRequests()
    {
        friendData_.RefreshFriendList();
        ShowNextRequest();
    }

    private void ShowNextRequest()
    {
        // Matches any list that is not empty. The screen stays open and asks about the new
        // friend_.
        if (friendData_.applyList_ is [var first, ..])
            friend_ = first;
        else
            Pop();
    }

    /// <summary>Parting from a friend is asked twice.</summary>
    private void RefuseOrConfirm()
    {
        // TYPE_REFUSE serves both cases, and the state tells them apart: a request is refused at
        // once, a friend leads to TYPE_REFUSE2.
        if (friend_!.state_ != Friend.STATE_FRIEND)
        {
            Refuse();
            return;
        }

        Open(TYPE_REFUSE2, friend_);
        Pop();
    }

    private void Refuse() => Work(() =>
    {
        friendData_.CgiRefuseFriend(friend_!.friendId_);
        // Refreshed before closing, so that the list or the approval below finds the new lists
        // when it runs again.
        friendData_.RefreshFriendList();
        Pop();
    }, isExplained: true);

    /// <summary>The three questions look alike, so the title says what a yes will do.</summary>
    private void DrawQuestion(Graphics g)
    {
        (string title, string note) = type_ switch
        {
            TYPE_APPLY => ("確認：申請しますか？", "承認まで時間がかかります"),
            TYPE_APPROVE => ("確認：承認しますか？", "反映まで時間がかかります"),
            _ when friend_!.state_ == Friend.STATE_FRIEND => ("確認：フレンドをやめますか？", Unnoticed),
            _ => ("確認：申請を断りますか？", Unnoticed),
        };
        // Apart from applying and approving, this draws TYPE_REFUSE, whose title depends on
        // whether friend_ is a friend already.
        Box box = DrawWarning(g, title);
        g.Centre(NameOf(friend_!), Middle, box.Top + 11, COLOR_BLACK, QuestionRoom);
        g.Centre(Hours("ﾌﾟﾚｲ <0>時間<1>分", friend_!.minute_), Middle, box.Top + 27, COLOR_BLACK, QuestionRoom);
        DrawNoteAndChoices(g, box, note);
    }

    private void DrawDelete(Graphics g)
    {
        Box box = DrawWarning(g, "確認");
        TextLayout.Draw(g, ForeignText.Into("<0>さん\nを削除しますか?", friend_!.name_), 30, box.Top + 11, 180, 28, Rgb(55, 55, 55),
            LineSpace, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
        DrawNoteAndChoices(g, box, Unnoticed);
    }

    private void DrawApplied(Graphics g)
    {
        // A wider window without exclamation marks, so the name is not held to QuestionRoom.
        var box = new Box(DrawWindow(g, 232, 118, MorivText.LT("報告：メールで知らせますか？"), 4, 6, 7, WNDFLAG_BOX));
        g.Centre(NameOf(friend_!), Middle, box.Top + 11, COLOR_BLACK);
        g.Centre(MorivText.LT("に申請しました。"), Middle, box.Top + 27, COLOR_BLACK);
        DrawNoteAndChoices(g, box, "許可されるまでお待ちください");
    }

    private void DrawError(Graphics g)
    {
        Box box = DrawWarning(g, "報告");
        // MakeErrorMsgForm sets textLay_ and the small print in text_. An error screen has to be
        // made there, because Init lays out no text for this type.
        textLay_!.Draw(g, box.Left + 34, box.Top + 8);
        Small(g, text_, Middle, box.Top + 61, Grey, Graphics.ANCHOR_CENTER, 196);
        Cursor.AddAnywhere();
    }

    private void DrawAbout(Graphics g)
    {
        var box = new Box(DrawWindow(g, 224, 173, MorivText.LT("フレンドについて"), 10, 5, 25, WNDFLAG_BOX));
        // Laid out by Init for this type and disposed of in Finish.
        textLay_!.Draw(g, box.Left, box.Top);
        // The two stand below the box, where they cover none of the text.
        DrawSprite(g, box.Left + 17, box.Bottom + 22, RESFRIEND_SEB_TALK_ASSIST01R, loopCounter_);
        DrawSprite(g, box.Right - 17, box.Bottom + 22, RESFRIEND_SEB_TALK_ASSIST00D, loopCounter_);
        GameView.AddTouch(GameView.ID_DLGCMD, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
    }

    /// <summary>
    /// Returns the inside of the window, from which the callers measure their texts. These have to
    /// stay between the two marks.
    /// </summary>
    private Box DrawWarning(Graphics g, string title)
    {
        var box = new Box(DrawWindow(g, 212, 118, MorivText.LT(title), 5, 6, 7, WNDFLAG_BOX));
        DrawSprite(g, box.Left + 13, box.Top + 13, RESFRIEND_SEB_EXCLAMATION_MARK00);
        DrawSprite(g, box.Right - 34, box.Top + 13, RESFRIEND_SEB_EXCLAMATION_MARK00);
        return box;
    }

    private void DrawNoteAndChoices(Graphics g, Box box, string note)
    {
        // The slate goes first, since the note is written on it. It ends at 60, and the buttons
        // begin at 62.
        Woodwork.DrawSlate(g, box.Left + 3, box.Top + 45, box.Right - box.Left - 6, 15);
        g.Centre(MorivText.LT(note), Middle, box.Top + 46, Grey, 190);
        DrawChoices(g, Middle, box.Top + 62);
    }

    private void DrawChoices(Graphics g, int centre, int top)
    {
        // Each button is 60 wide with its middle 42 from the centre, which leaves a gap of 24
        // between them.
        DrawButton(g, "はい", centre - 42, top, 60, Yes);
        DrawButton(g, "いいえ", centre + 42, top, 60, No);
    }
}
