using form;
using main;
using surface;

namespace system.form;

/// <summary>Every screen of the friends; <see cref="type_"/> says which. Each is a form of its own, which opens the next one
/// above itself. While its worker talks to the service, a screen shows only that, and takes no input.</summary>
public partial class FriendForm : MyFormBase
{
    public const int FORMID_FRIEND = 901;

    public const int TYPE_INPUT_NAME        = 0;
    public const int TYPE_RENAME            = 1;
    public const int TYPE_FRIEND_LIST       = 2;
    public const int TYPE_SEARCH            = 3;
    public const int TYPE_APPLY             = 4;   // asks whether to send a request
    public const int TYPE_APPLY_CONFIRM     = 5;   // it was sent
    public const int TYPE_APPROVE           = 6;   // somebody's request
    public const int TYPE_APPROVE2          = 7;   // it was approved
    public const int TYPE_REFUSE            = 8;   // asks whether to refuse a request, or to part
    public const int TYPE_REFUSE2           = 9;   // asks again before parting
    public const int TYPE_ERROR_MSG         = 10;
    public const int TYPE_ABOUT_FRIEND      = 11;
    public const int TYPE_PLAY_BONUS1       = 12;  // offered
    public const int TYPE_PLAY_BONUS2       = 13;  // received
    public const int TYPE_NEW_FRIEND_BONUS1 = 14;
    public const int TYPE_NEW_FRIEND_BONUS2 = 15;

    /// <summary>The touch value of <see cref="select2_"/>.</summary>
    private const int ValueSelect2 = 1000 << 16;

    private const string UsualError = "通信できませんでした。|設定を確認し時間を|おいて挑戦して下さい。&ﾌﾚﾝﾄﾞは<friend_max>人まで登録できます";

    /// <summary>What each type does in an update, what it draws, and whether it has a button for going back.</summary>
    private static readonly (Action<FriendForm> Update, Action<FriendForm, Graphics> Draw, bool HasBack)[] Screens =
    [
        (static f => f.UpdateName(),                  static (f, g) => f.DrawName(g),           true),
        (static f => f.UpdateName(),                  static (f, g) => f.DrawName(g),           true),
        (static f => f.UpdateList(),                  static (f, g) => f.DrawList(g),           true),
        (static f => f.UpdateSearch(),                static (f, g) => f.DrawSearch(g),         true),
        (static f => f.AskYesOrNo(f.Apply),           static (f, g) => f.DrawQuestion(g),       true),
        (static f => f.AskYesOrNo(f.MailRequest),     static (f, g) => f.DrawApplied(g),        true),
        (static f => f.UpdateApprove(),               static (f, g) => f.DrawQuestion(g),       true),
        (static f => f.UpdateApproved(),              static (f, g) => f.DrawApproved(g),       true),
        (static f => f.AskYesOrNo(f.RefuseOrConfirm), static (f, g) => f.DrawQuestion(g),       true),
        (static f => f.AskYesOrNo(f.Refuse),          static (f, g) => f.DrawDelete(g),         true),
        (static f => f.CloseOnSelect(),               static (f, g) => f.DrawError(g),          true),
        (static f => f.CloseOnSelect(),               static (f, g) => f.DrawAbout(g),          false),
        (static f => f.UpdateOffer(),                 static (f, g) => f.DrawOffer(g),          false),
        (static f => f.UpdateReceipt(),               static (f, g) => f.DrawReceipt(g),        false),
        (static f => f.UpdateOffer(),                 static (f, g) => f.DrawOffer(g),          false),
        (static f => f.UpdateReceipt(),               static (f, g) => f.DrawReceipt(g),        false),
    ];

    /// <summary>The player whom the screen is about.</summary>
    public Friend? friend_;

    private readonly int type_;
    private FriendData friendData_ = null!;
    private volatile JThread? th_;

    /// <summary>The worker ran at the end of the last update. A screen comes back together with its captions.</summary>
    private bool wasWorking_;

    /// <summary>The cursor: a choice, or a row of the list.</summary>
    private int select_;

    /// <summary>Below the list, which button; in the search, 1 when the player's own id was touched.</summary>
    private int select2_;

    /// <summary>What was typed; the small print of an error.</summary>
    private string text_ = "";

    private TextLayout? textLay_;

    public FriendForm() : this(TYPE_INPUT_NAME)
    {
    }

    public FriendForm(int type) : base(FORMID_FRIEND) => type_ = type;

    private bool IsKnownType => (uint)type_ < Screens.Length;

    private int[] Numbers => friendData_.friSave_.ints;

    public override string ToString() => "FriendForm:" + type_;

    public override bool Init()
    {
        base.Init();
        friendData_ = FriendData.GetInstance() ?? MyFriend.GetInstance();
        LoadResource();
        if (type_ == TYPE_RENAME)
            text_ = friendData_.GetFriendName();
        else if (type_ == TYPE_FRIEND_LIST)
            OpenList();
        else if (type_ == TYPE_ABOUT_FRIEND)
            textLay_ = LayOut(MorivText.LT(AboutFriends, friendData_.FRIEND_MAX), 204, 128);
        ShowCaptions();
        return true;
    }

    public override bool Update()
    {
        base.Update();
        loopCounter_ = Next(loopCounter_);
        ServiceParts.MoveFingers();
        try
        {
            if (th_ is null && IsKnownType)
                Screens[type_].Update(this);
        }
        finally
        {
            ShowCaptions();
        }

        return true;
    }

    public override bool Finish()
    {
        textLay_?.Dispose();
        return true;
    }

    public override int GetTouchValue(int type, int index) => KindOf(type) switch
    {
        GameView.VALUE_SELECT => select_,
        ValueSelect2 => select2_,
        _ => base.GetTouchValue(type, index),
    };

    /// <summary>The buttons below the list count on from its rows.</summary>
    public override void SetTouchValue(int type, int value)
    {
        if (KindOf(type) == ValueSelect2)
            select2_ = value;
        else if (KindOf(type) != GameView.VALUE_SELECT)
            base.SetTouchValue(type, value);
        else if (type_ == TYPE_FRIEND_LIST && value >= BelowRows)
            (select_, select2_) = (BelowRows, value - BelowRows);
        else
            select_ = value;
    }

    // Errors.

    public FormBase MakeErrorDialog() => MakeErrorDialog(null, null);

    /// <param name="msg">As the service words it: "&amp;" starts the small print, and "|" means nothing.</param>
    /// <param name="args">For the places in it; they are filled last, so that a name cannot split the message.</param>
    public FormBase MakeErrorDialog(string? msg, string? args)
    {
        string text = (string.IsNullOrEmpty(msg) ? MorivText.LT(UsualError) : msg)
            .Replace("<friend_max>", friendData_.FRIEND_MAX.ToString()).Replace("|", "");
        string[] pieces = Array.ConvertAll(text.Split('&'), piece => StringUtil.Replace(piece.Trim(), args));
        return pieces.Length < 2 ? SubForm.MakeDialog(pieces[0]) : MakeErrorMsgForm(pieces[0], pieces[1]);
    }

    public static FriendForm MakeErrorMsgForm(string msg, string msgSub) =>
        new(TYPE_ERROR_MSG) { textLay_ = LayOut(msg, 140, 44), text_ = msgSub };

    private static TextLayout LayOut(string text, int width, int height)
    {
        var layout = new TextLayout();
        layout.SetSize(width, height);
        layout.SetColor(COLOR_BLACK);
        layout.SetAnchor(Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
        layout.SetLineSpace(LineSpace);
        layout.SetText(text);
        layout.Flush();
        return layout;
    }

    // What all screens do.

    /// <summary>Runs requests on the worker.</summary>
    /// <param name="isExplained">A failure is told in the service's words, not in the usual ones.</param>
    /// <param name="closesOnFailure">The screen has nothing to show without the requests.</param>
    private void Work(Action requests, bool isExplained, bool closesOnFailure = false)
    {
        th_ = new JThread(() =>
        {
            try
            {
                requests();
            }
            catch (Exception error)
            {
                Log.Info(error);
                // Each thread has its own error text.
                string? reason = isExplained ? Http.PopErrorText() : null;
                Push(MainThread.Ask(() => MakeErrorDialog(reason, ForeignText.Plain(friend_?.name_))));
                if (closesOnFailure)
                    Pop();
            }
            finally
            {
                th_ = null;
            }
        });
        th_.Start();
    }

    private void Open(int type, Friend? friend = null) => Push(new FriendForm(type) { friend_ = friend });

    private void ShowCaptions()
    {
        wasWorking_ = th_ is not null;
        bool hasBack = !wasWorking_ && IsKnownType && Screens[type_].HasBack;
        SetSoftLabel(AppData.SOFT_NONE, hasBack ? AppData.SOFT_MODORU : AppData.SOFT_NONE);
    }

    private bool Pulse(int key) => canvas_.CheckKeyPulse(key);

    private void ToggleIf(bool isPressed) => select_ = isPressed ? 1 - select_ : select_;

    private void CloseOnBack()
    {
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    private void CloseOnSelect()
    {
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU, Canvas.KEY_SELECT))
            Pop();
    }

    private void MailInvitation() => Mail(friendData_.INTRODUCTION_SUBJECT,
        StringUtil.Replace(friendData_.INTRODUCTION_TEXT, "<0>", friendData_.GetFriendID()));

    private void Mail(string subject, string text)
    {
        try
        {
            FriendData.ActionSendMail(subject, text);
        }
        catch (Exception error)
        {
            Log.Error(error);
            Push(MakeErrorDialog());
        }
    }
}
