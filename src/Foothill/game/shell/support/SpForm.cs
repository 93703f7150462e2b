/*
 * Runs the support form as a small state machine: the list, then sending or receiving. Choosing an
 * entry asks a question, the next Update passes the answer to OnAnswer, and a yes starts the
 * worker. While it runs, Update only watches for its end; EndTransfer then closes the form,
 * returns to the list or asks about another try. The main thread changes the state, and the worker
 * reads it to know which way to transfer.
 */
using main;
using surface;

namespace form;

/// <summary>The support form: the player chooses saves, which go to the makers together with the error log. It opens after an
/// error, and from the title screen for those who are told how.</summary>
public partial class SpForm : MyFormBase, JRunnable
{
    /// <summary>
    /// These numbers are also the row indexes of softLabels_, so a new state needs a row there.
    /// </summary>
    private const int STATE_MAIN = 0;
    private const int STATE_SEND = 1;
    private const int STATE_RECV = 2;

    // Ids of the entries that are no slots. Slots have 0 and 1 for the saves by hand, 10 and 11 for the automatic ones.
    private const int AllData = -1, ShowError = -3, Receive = -4;
    /// <summary>
    /// Splits an id in two: the remainder by 10 is the slot, and 10 or more means an automatic
    /// save. Id 11 is automatic slot 1.
    /// </summary>
    private const int FirstAutosave = 10;

    /// <summary>Captions of the soft keys by state, as numbers.</summary>
    private static readonly int[][] softLabels_ =
    [
        [AppData.SOFT_NONE, AppData.SOFT_MODORU],
        [AppData.SOFT_NONE, AppData.SOFT_NONE],
        [AppData.SOFT_NONE, AppData.SOFT_NONE],
    ];

    /// <summary>The error that led here; null without one.</summary>
    private readonly string? text_;

    /// <summary>
    /// The row on the screen, select_ and the touch value are all indexes into this list.
    /// </summary>
    private readonly List<Command> commands_ = [];
    private string date_ = "";
    private int frame_;
    private int select_;
    /// <summary>
    /// Volatile because Run reads it on the worker's thread.
    /// </summary>
    private volatile int state_;

    public SpForm() : this(null)
    {
    }

    /// <summary>
    /// Keeps the error as text only; Init adds the entry that shows it when there is such text.
    /// </summary>
    public SpForm(Exception? error) : base(AppData.FORMID_RANK) =>
        text_ = error is null ? null : SupportUpload.Describe(error);

    /// <summary>An entry of the list, with its texts as they are shown.</summary>
    private sealed record Command(int Id, string Caption, string Size = "", string School = "", string Money = "")
    {
        /// <summary>
        /// The other entries have negative ids, which is what keeps them apart from the slots.
        /// </summary>
        public bool IsSlot => Id >= 0;

        /// <summary>A slot without a save cannot be chosen.</summary>
        public bool IsEmpty { get; init; }
    }

    public override string ToString() => "SpForm:" + state_;

    public override bool Init()
    {
        base.Init();
        // The form can open after an error that came before the system data was loaded, and
        // AddSlot reads that data.
        if (apdat_.sysSave_ is null)
            apdat_.InitSystemSaveData();
        ChangeState(STATE_MAIN);
        // Without this a second Init would list everything twice.
        commands_.Clear();
        AddSlot(FirstAutosave, "中断ﾃﾞｰﾀ<0>");
        AddSlot(0, "ｾｰﾌﾞﾃﾞｰﾀ<0>");
        AddSlot(FirstAutosave + 1, "中断ﾃﾞｰﾀ<0>");
        AddSlot(1, "ｾｰﾌﾞﾃﾞｰﾀ<0>");
        commands_.Add(new Command(AllData, LT("全てのﾃﾞｰﾀを送信"), FormatSize(MeasureRecords())));
        if (text_ is not null)
            commands_.Add(new Command(ShowError, LT("エラー内容を表示する")));
        if (Config.DEBUG && !Config.PTW)
            commands_.Add(new Command(Receive, LT("セーブデータを受信する")));
        // Taken once here, so every step of a transfer carries the same date, also after a retry.
        date_ = SupportUpload.GetDate();
        return true;
    }

    public override bool Update()
    {
        base.Update();
        if (dialog_ is { } question)
        {
            // Cleared before the answer is handled, so that it is read once and a question asked
            // later in this update is kept.
            dialog_ = null;
            OnAnswer(question.result_ == 0);
        }

        frame_ = Next(frame_);
        // After a yes, OnAnswer has already set th_, so the new transfer is not taken for a
        // finished one here. Keys are read only in the list, so a running transfer cannot be left
        // with them.
        if (state_ == STATE_MAIN)
            UpdateList();
        else if (th_ is null)
            EndTransfer();
        return true;
    }

    public override bool Finish() => true;

    public override int GetTouchValue(int type, int index) =>
        KindOf(type) == GameView.VALUE_SELECT ? select_ : base.GetTouchValue(type, index);

    public override void SetTouchValue(int type, int value)
    {
        // Touch sets the same row that the up and down keys move.
        if (KindOf(type) == GameView.VALUE_SELECT)
            select_ = value;
        else
            base.SetTouchValue(type, value);
    }

    /// <summary>Says that everything has arrived.</summary>
    internal static void ThankPlayer() =>
        Dialog.Ask(Dialog.DIALOG_INFO, "完了",
            "送信を完了しました。\nご協力ありがとうございます。\n今後もモリブプラザを宜しくお願い致します。");

    private void ChangeState(int state)
    {
        state_ = state;
        SetSoftLabel(softLabels_[state][0], softLabels_[state][1]);
    }

    private void AddSlot(int id, string caption)
    {
        int slot = id % FirstAutosave;
        bool auto = id >= FirstAutosave;
        caption = LT(caption, (slot + 1).ToString());
        Property system = apdat_.sysSave_;
        // A date of -1 marks a slot without a save. Adding the slot works because the entries for
        // slots 0 and 1 lie next to each other in each group.
        if (system.ints[(auto ? AppData.SYSSAVEI_AUTO1_DATE : AppData.SYSSAVEI_SAVE1_DATE) + slot] == -1)
        {
            commands_.Add(new Command(id, caption) { IsEmpty = true });
            return;
        }

        string money = system.strs[(auto ? AppData.SYSSAVES_AUTO1_MONEY : AppData.SYSSAVES_SAVE1_MONEY) + slot];
        // The money is stored as text; what is not a number is shown as 0.
        commands_.Add(new Command(id, caption, FormatSize(MeasureRecord(AppData.GetSaveRecord(slot, auto))),
            system.strs[(auto ? AppData.SYSSAVES_AUTO1_NAME : AppData.SYSSAVES_SAVE1_NAME) + slot],
            YEN(long.TryParse(money, out long funds) ? funds : 0)));
    }

    /// <summary>
    /// Rounds up to whole kilobytes: 0 gives 0k, 1 and 1024 give 1k, 1025 gives 2k.
    /// </summary>
    private static string FormatSize(int bytes) => (bytes + 1023) / 1024 + "k";

    private static int MeasureRecord(int number)
    {
        try
        {
            return RecordStore.OpenRecordStore(AppData.RS_SYSTEM).GetRecordSize(number);
        }
        catch (Exception error)
        {
            Log.Error("GetRecordSize", error);
            // A record that cannot be measured counts as 0, so the list still opens and the save
            // can still be chosen.
            return 0;
        }
    }

    private static int MeasureRecords()
    {
        int sum = 0;
        // Record numbers start at 0 here, and a negative size adds nothing to the sum.
        for (int i = 0; i < RecordStore.OpenRecordStore(AppData.RS_SYSTEM).GetNumRecords(); i++)
            sum += Math.Max(0, MeasureRecord(i));
        return sum;
    }

    private void UpdateList()
    {
        int count = commands_.Count;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = (select_ + count - 1) % count;
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % count;
        else if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            Choose(commands_[select_]);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    private void Choose(Command command)
    {
        if (command.IsEmpty)
            return;
        if (command.Id == ShowError)
        {
            // The text is not null here, because Init adds this entry only when there is one.
            canvas_.ImeOnBlock(text_!, 0, 1);
            return;
        }

        // Slot ids give 1 or 2. The entries with negative ids do not use the number, and their
        // cases come before the slots'.
        string number = (command.Id % FirstAutosave + 1).ToString();
        Ask(command.Id switch
        {
            AllData => LT("全てのデータを送信します"),
            Receive => LT("セーブデータを受信します"),
            >= FirstAutosave => LT("中断データ<0> を送信します", number),
            _ => LT("セーブデータ<0> を送信します", number),
        });
    }

    /// <summary>Asks yes or no; the next update reads the answer. After a failed start there are no pictures for the game's own
    /// dialog.</summary>
    private void Ask(string text)
    {
        if (apdat_.resCom_ is not null)
        {
            Push(text, LT("はい\tいいえ"));
            return;
        }

        // The platform's dialog answers at once. Its answer is put into a dialog object as 0 for
        // yes, the value Update expects, so both ways end in OnAnswer.
        dialog_ = SubForm.MakeDialog(text);
        dialog_.result_ = Dialog.Ask(Dialog.DIALOG_YESNO, "メッセージ", text) == Dialog.BUTTON_YES ? 0 : 1;
    }

    /// <summary>The answer is about the chosen entry, or about another try.</summary>
    private void OnAnswer(bool isYes)
    {
        // Outside the list the question was about a retry. A no drops the progress, while a yes
        // keeps it and only starts a new worker.
        if (state_ != STATE_MAIN && !isYes)
        {
            ForgetTransfer();
            ChangeState(STATE_MAIN);
        }
        else if (isYes)
        {
            if (state_ == STATE_MAIN)
            {
                // A new choice must not go on with the steps or the buffer of an earlier one. The
                // state is set before the worker starts, because Run reads it.
                ForgetTransfer();
                send_ = commands_[select_];
                ChangeState(send_.Id == Receive ? STATE_RECV : STATE_SEND);
            }

            StartWorker();
        }
    }

    private void EndTransfer()
    {
        // Reached only when th_ is null, so the worker has finished and its outcome no longer
        // changes.
        if (!succeed_)
        {
            Ask(LT("エラーが発生しました\nリトライしますか？"));
            return;
        }

        if (state_ == STATE_SEND)
        {
            // The error log has arrived with the saves; clearing and storing it keeps it out of
            // the next transfer.
            apdat_.sysSave_.strs[AppData.SYSSAVES_ERROR] = "";
            apdat_.TrySaveSystem();
            ThankPlayer();
        }
        else if (!InstallReceived())
        {
            // Data that could not be installed is dropped, so receiving again fetches it from the
            // beginning.
            ForgetTransfer();
            ChangeState(STATE_MAIN);
            return;
        }

        Pop();
    }
}
