using main;
using surface;

namespace form;

/// <summary>The schools of other players: three of about the player's own age, which can be visited, or the ranking of the most
/// visited. A worker does the requests; the main thread reads what it found once its state has left "running".</summary>
public partial class MatchForm : MyFormBase, JRunnable
{
    public const int FORMID_MATCH = 904;

    public const int TYPE_MATCHING = 0, TYPE_RANKING = 1;
    public const int THTYPE_MATCHING = 0, THTYPE_RANKING = 1, THTYPE_DOWNLOAD = 2;
    public const int THSTATE_NONE = 0, THSTATE_RUN = 1, THSTATE_SUCCESS = 2, THSTATE_FAILURE = 3;

    public const int USER_MAX = 3, TOPRANK_MAX = 7;

    /// <summary>The cursor's place on the buttons below the schools.</summary>
    private const int CommandRow = USER_MAX;

    private const int RefreshCommand = 0, RankingCommand = 1;
    private const int ValueCommand = GameView.VALUE_SELMENU;

    /// <summary>A picture of the school. With one, the next task first offers the saved school to other players.</summary>
    public static volatile byte[]? upload_;

    private readonly int type_;
    private bool untilActiveHide_ = true;
    private int select_, command_;

    private volatile UserRecord[] userList_ = [];

    /// <summary>The best schools, and the player's own.</summary>
    private volatile UserRecord[][] rankList_ = [[], []];

    private UserRecord? dlUser_;
    private int threadType_;
    private volatile int threadState_;
    private string? error_;

    public MatchForm() : this(TYPE_MATCHING)
    {
    }

    public MatchForm(int type) : base(FORMID_MATCH) => type_ = type;

    public override string ToString() => "MatchForm:" + type_;

    public override bool Init()
    {
        base.Init();
        if (type_ == TYPE_RANKING)
            StartTask(THTYPE_RANKING);
        ShowCaptions();
        return true;
    }

    public override bool Update()
    {
        base.Update();
        untilActiveHide_ = false;
        int state = threadState_;
        if (state == THSTATE_NONE)
            TakeInput();
        else if (state != THSTATE_RUN)
            EndTask(state);
        ShowCaptions();
        return true;
    }

    public override bool Finish()
    {
        ShowSchools([]);
        return true;
    }

    public override bool CheckMainWindow() => false;

    public override int GetTouchValue(int type, int index) => KindOf(type) switch
    {
        GameView.VALUE_SELECT => select_,
        ValueCommand => command_,
        _ => base.GetTouchValue(type, index),
    };

    public override void SetTouchValue(int type, int value)
    {
        if (KindOf(type) == GameView.VALUE_SELECT)
            select_ = value;
        else if (KindOf(type) == ValueCommand)
            command_ = value;
        else
            base.SetTouchValue(type, value);
    }

    private void ShowCaptions() =>
        SetSoftLabel(AppData.SOFT_NONE, threadState_ == THSTATE_RUN ? AppData.SOFT_NONE : AppData.SOFT_MODORU);

    private void TakeInput()
    {
        loopCounter_ = Next(loopCounter_);
        ServiceParts.MoveFingers();
        if (type_ == TYPE_MATCHING)
        {
            Cursor.Wrap(ref select_, USER_MAX + 1);
            if (select_ == CommandRow)
                Cursor.WrapAcross(ref command_, 2);
            if (Cursor.Select())
            {
                Choose();
                return;
            }
        }

        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    private void Choose()
    {
        if (select_ < userList_.Length)
        {
            dlUser_ = userList_[select_];
            StartTask(THTYPE_DOWNLOAD);
        }
        else if (select_ == CommandRow && command_ == RankingCommand)
            Push(new MatchForm(TYPE_RANKING));
        else if (select_ == CommandRow)
            StartTask(THTYPE_MATCHING);
    }

    private void StartTask(int task)
    {
        (threadType_, error_, threadState_) = (task, null, THSTATE_RUN);
        new JThread(this).Start();
    }

    private void EndTask(int outcome)
    {
        threadState_ = THSTATE_NONE;
        if (outcome == THSTATE_FAILURE)
        {
            Push(error_!);
            if (type_ == TYPE_RANKING)
                Pop();
        }
        else if (threadType_ == THTYPE_DOWNLOAD)
            Visit();
        else if (threadType_ == THTYPE_MATCHING && userList_.Length == 0)
            Push(MorivText.LT("見つかりませんでした"));
    }

    private void Visit()
    {
        if (SchoolVisit.TryEnter(download_) is { } refusal)
        {
            Push(AppData.Explain(refusal));
        }
        else if (formMan_.GetFormIndex(apdat_.frmGame_) < 0)
        {
            formMan_.ChangeCurrentForm(apdat_.frmGame_, false);
        }
        else
        {
            apdat_.frmGame_.Init();
            Pop();
        }
    }

    /// <summary>Replaces the list and lets go of the old one's pictures. For the main thread.</summary>
    private void ShowSchools(UserRecord[] schools)
    {
        foreach (UserRecord school in userList_)
            school.image_?.Dispose();
        userList_ = schools;
    }

    /// <summary>A school of another player. Its texts are as they were sent.</summary>
    public class UserRecord
    {
        public int rank_, friendId_, number_, visitor_;
        public int year_, month_, week_;
        public long money_;
        public string? schoolName_, country_, name_;
        public Image? image_;
    }
}
