using system.form;

namespace system;

/// <summary>The player's nickname and friends, and the bonus that the friends' play time earns. The record and the history
/// belong to the main thread; the lists of the last refresh are replaced as a whole, so that any thread can read them.</summary>
public abstract partial class FriendData
{
    /// <summary>The list's capacity, which the service is told too.</summary>
    public int FRIEND_MAX = 5;

    public int PLAY_BONUS_INTERVAL_MINUTE = 40;

    /// <summary>Tickets paid at once; minutes beyond them are lost.</summary>
    public int PLAY_BONUS_MAX = 20;

    public int PLAY_NEW_FRIEND_BONUS = 7;

    // Mails: the invitation, with the friend id at "<0>", and the word that a request was sent.
    public string INTRODUCTION_SUBJECT, INTRODUCTION_TEXT, INTRODUCTION_APPLY_SUBJECT, INTRODUCTION_APPLY_TEXT;

    /// <summary>An offer was declined; it comes again in the next game.</summary>
    public bool alreadyCheckPlayTimeBonus_, alreadyCheckNewFriendBonus_;

    /// <summary>The player's own minutes as the service was last told them.</summary>
    public int previousUpdateMinute_ = -1;

    protected static FriendData? instance_;

    private const int NotStarted = -1, Second = 1000, SecondsInMinute = 60;

    private long playTimeBegin_ = NotStarted;
    private long playTimeSec_;

    /// <summary>The texts of the mails, before their translation.</summary>
    protected FriendData(string subject, string invitation, string request)
    {
        INTRODUCTION_SUBJECT = INTRODUCTION_APPLY_SUBJECT = MorivText.LT(subject);
        INTRODUCTION_TEXT = MorivText.LT(invitation) + InvitationLink;
        INTRODUCTION_APPLY_TEXT = MorivText.LT(request);
    }

    /// <summary>The page that leads a friend to the game.</summary>
    internal static string InvitationLink => $"{Settings.Current.MakerService.InvitationUrl}?gm={Config.PID}&dl=store";

    /// <summary>None before the game has made its own.</summary>
    public static FriendData? GetInstance() => instance_;

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget() => instance_ = null;

    /// <summary>Gives the player so many tickets.</summary>
    public abstract void PlayBonus(int value);

    // Nickname and id.

    public bool CheckRegistFriend() => !string.IsNullOrEmpty(GetFriendName());

    public string GetFriendName() => friSave_.strs[FRISAVES_FRIEND_NAME];

    public void SetFriendName(string name) => friSave_.strs[FRISAVES_FRIEND_NAME] = name;

    public string GetFriendID() => MorivBase.GetInstance().GetFriendId();

    /// <summary>Whether a name can be a nickname: it shows something, and a query can carry it.</summary>
    /// <param name="max">Its greatest length; -1 for any.</param>
    public static bool IsEffectiveRegistName(string? name, int max = -1) =>
        !string.IsNullOrWhiteSpace(name) && (max == -1 || name.Length <= max)
        && URLDecoder.Decode(URLEncoder.Encode(name)) == name;

    // Screens and mails.

    public FriendForm GetCurrentForm() => GetCurrentForm(null);

    /// <summary>The screen that leads to the friends, or to asking this player; without a nickname that comes first.</summary>
    public FriendForm GetCurrentForm(Friend? friend) => new(!CheckRegistFriend() ? FriendForm.TYPE_INPUT_NAME
        : friend is null ? FriendForm.TYPE_FRIEND_LIST : FriendForm.TYPE_APPLY)
    { friend_ = friend };

    /// <summary>A translation may bring the screen's line breaks, which a mail does not know.</summary>
    public static void ActionSendMail(string subject, string text) => AppPlugin.LaunchMailer(subject, text.Replace("<br>", "\n"));

    /// <inheritdoc cref="FriendForm.DrawGradation"/>
    public static void DrawGradation(Graphics g, int dx, int dy, int sx, int sy, int w, int h, int r1, int g1, int b1, int r2,
        int g2, int b2) => FriendForm.DrawGradation(g, dx, dy, sx, sy, w, h, r1, g1, b1, r2, g2, b2);

    // Play time.

    /// <summary>The tickets that the friends' unpaid minutes are worth.</summary>
    public int GetPlayBonus() => PLAY_BONUS_INTERVAL_MINUTE == 0 ? 0
        : Math.Min(PLAY_BONUS_MAX, friSave_.ints[FRISAVEI_MINUTE_DIFF] / PLAY_BONUS_INTERVAL_MINUTE);

    /// <summary>Counts the player's own time and offers a bonus that is due. For the update of the form that is played: while an
    /// offer lies on top of that, no second one comes.</summary>
    public void UpdatePlayTime()
    {
        CountPlayTime(JSystem.CurrentTimeMillis());
        if (!alreadyCheckNewFriendBonus_ && newFriendList_.Count > 0 && PLAY_NEW_FRIEND_BONUS >= 1)
            Offer(FriendForm.TYPE_NEW_FRIEND_BONUS1);
        else if (!alreadyCheckPlayTimeBonus_ && PLAY_BONUS_INTERVAL_MINUTE >= 1
            && friSave_.ints[FRISAVEI_MINUTE_DIFF] >= PLAY_BONUS_INTERVAL_MINUTE)
            Offer(FriendForm.TYPE_PLAY_BONUS1);

        static void Offer(int type) => IApplication.GetCurrentApp().GetFormManager()!.Push(new FriendForm(type));
    }

    /// <summary>A gap counts as one second however long it was, so time away from the game is no play time.</summary>
    internal void CountPlayTime(long now)
    {
        if (playTimeBegin_ == NotStarted)
            (playTimeSec_, playTimeBegin_) = (0, now);
        if (now - playTimeBegin_ > Second)
            (playTimeSec_, playTimeBegin_) = (playTimeSec_ + 1, now);
        if (playTimeSec_ < SecondsInMinute)
            return;
        friSave_.ints[FRISAVEI_MINUTE_MY]++;
        playTimeSec_ = 0;
    }
}
