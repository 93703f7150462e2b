using Engine;
using form;

namespace main;

/// <content>The screen that sends the current save to the makers, with the text of an error. It holds the game until the save has
/// arrived.</content>
public partial class AppData
{
    // What is sent: the current slot, or what a keypad phone kept beside it.
    private const int ReportSlot = 0, ReportSystem = 1;

    private static readonly string[] ReportSuffixes = ["", "-sys", "-all"];

    public void SendSaveData(string text)
    {
        errorFunc_ = 900;
        SendSaveData(text, false);
    }

    public void SendSaveData(string text, bool scratchpad)
    {
        errorFunc_ = 910;
        SendSaveData(text, scratchpad, null);
    }

    public void SendSaveData(string text, bool scratchpad, Exception? error)
    {
        errorFunc_ = 920;
        SendSaveData(text, scratchpad ? ReportSystem : ReportSlot, error);
    }

    public void SendSaveData(string text, int kind)
    {
        errorFunc_ = 930;
        SendSaveData(text, kind, null);
    }

    /// <summary>Returns once the save has been sent, or the window is closed.</summary>
    public void SendSaveData(string text, int kind, Exception? error)
    {
        errorFunc_ = 1000;
        string info = $"dev={platform_}\nver{APPLI_VERSION}\n{text}";
        canvas_.SetSoftLabel("", "", null, null);
        canvas_.UpdateSoftLabel();
        errorFunc_ = 1010;
        sendState_ = SENDSTATE_WAIT;
        canvas_.ClearKeyBuffer();
        // Only the first kind of phone has room for the error's own text.
        string? shown = error is not null && Config.APPLI_TYPE == Config.APPLITYPE_DOCOMO ? SupportUpload.Describe(error) : null;
        var screen = new SendScreen(this, info, ReportSuffixes[kind], shown);
        IApplication.GetCurrentApp().RunOnUiThread(() => Host.RunModal(screen), true);
    }

    /// <summary>Asks for the select key, sends from a worker, and after a failure goes on with the step that failed.</summary>
    private sealed class SendScreen(AppData data, string info, string suffix, string? error) : IModal
    {
        private const int CopyHint = 1;

        private readonly string date_ = SupportUpload.GetDate();
        private UploadStep[]? steps_;
        private int sent_;
        private Exception? failure_;
        private volatile JThread? worker_;
        private bool isRunning_;

        public bool Finished { get; private set; }

        public void Update()
        {
            canvas_.DecideKeyState();
            if (data.sendState_ != SENDSTATE_CONNECTING || worker_ is not null)
                return;

            if (!isRunning_)
                Start();
            else if (failure_ is null)
                Finish();
            else
                AskForRetry();
        }

        public void Draw() => data.Draw(error, data.sendState_ == SENDSTATE_WAIT ? CopyHint : 0);

        public bool Answer(string answer) => false;

        public void Cancel() => Finished = true;

        private void Start()
        {
            isRunning_ = true;
            worker_ = new JThread(Send);
            worker_.Start();
        }

        private void Send()
        {
            failure_ = null;
            try
            {
                steps_ ??= SupportUpload.MakeSteps(data.save_?.strs[SAVES_NAME] + "\n" + info + (Config.DEBUG ? "\n" : ""),
                    RecordStore.ReadRecord(RS_SYSTEM, GetSaveRecord(currentSaveSlot_, false)), suffix);
                for (; sent_ < steps_.Length; sent_++)
                    data.Post(Config.URL_SP + VersionQuery, steps_[sent_].Name, steps_[sent_].Index, date_, steps_[sent_].Data);
            }
            catch (Exception problem)
            {
                Log.Info("SendSaveData", problem);
                failure_ = problem;
            }
            finally
            {
                worker_ = null;
            }
        }

        private void Finish()
        {
            data.sysSave_.strs[SYSSAVES_ERROR] = "";
            data.TrySaveSystem();
            SpForm.ThankPlayer();
            Finished = true;
        }

        private void AskForRetry()
        {
            isRunning_ = false;
            if (Dialog.Ask(Dialog.DIALOG_YESNO, "ｴﾗｰ", "エラーが発生しました。リトライしますか？") != Dialog.BUTTON_NO)
                return;
            data.sendState_ = SENDSTATE_WAIT;
            canvas_.ClearKeyBuffer();
        }
    }
}
