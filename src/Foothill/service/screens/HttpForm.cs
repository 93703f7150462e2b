using System.Collections;
using surface;

namespace form;

/// <summary>Runs one network task on a worker while a wheel turns over the form below. Then it closes and hands the outcome to
/// a result step on the main thread, or says what went wrong.</summary>
public class HttpForm : MyFormBase, JRunnable
{
    public const int FORMID_HTTP = 909;

    public const int THSTATE_NONE    = 0;
    public const int THSTATE_RUN     = 1;
    public const int THSTATE_SUCCESS = 2;
    public const int THSTATE_FAILURE = 3;

    private const string Caption = "Transmission";

    private HttpMethod? connectMethod_;
    private HttpMethod? resultMethod_;
    private ResultData resultData_ = new();
    private volatile JThread? thread_;

    /// <summary>The worker sets it last: from then on the outcome is complete.</summary>
    private volatile int threadState_;

    /// <param name="connectMethod">The network task, for the worker.</param>
    /// <param name="resultMethod">What to do with the outcome, on the main thread.</param>
    public HttpForm(HttpMethod? connectMethod, HttpMethod? resultMethod) : base(FORMID_HTTP)
    {
        connectMethod_ = connectMethod;
        resultMethod_ = resultMethod;
    }

    public delegate void HttpMethod(HttpForm form, ResultData result);

    /// <summary>A failure is told to the player, and the result step left out. Otherwise the result step runs and has to look.
    /// </summary>
    public bool ProcessError { get; set; } = true;

    /// <summary>Kept for callers that ask; a running task always runs to its end.</summary>
    public bool IsCancelable { get; set; }

    /// <summary>Values that users of the form keep with it.</summary>
    public Dictionary<string, object?> commonData_ { get; } = [];

    public void SetConnectMethod(HttpMethod? method) => connectMethod_ = method;

    public void SetResultMethod(HttpMethod? method) => resultMethod_ = method;

    public override string ToString() => "HttpForm";

    public override bool Init()
    {
        base.Init();
        resultData_ = new ResultData();
        threadState_ = THSTATE_RUN;
        thread_ = new JThread(this);
        thread_.Start();
        SetSoftLabel("", "", null, null);
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (threadState_ != THSTATE_NONE)
            DrawConnect(g);
    }

    public override bool Update()
    {
        base.Update();
        int state = threadState_;
        if (state is THSTATE_NONE or THSTATE_RUN)
            return true;

        threadState_ = THSTATE_NONE;
        if (state == THSTATE_FAILURE && Config.PRINT)
            Log.Info(resultData_.Error);
        Pop();
        if (state == THSTATE_FAILURE && ProcessError)
            Push(SubForm.MakeDialog(resultData_.Error));
        else
            resultMethod_?.Invoke(this, resultData_);
        return true;
    }

    public override bool Finish()
    {
        base.Finish();
        return true;
    }

    public override bool CheckMainWindow() => false;

    /// <summary>The worker.</summary>
    public void Run()
    {
        int outcome;
        try
        {
            connectMethod_?.Invoke(this, resultData_);
            resultData_.Succeed = true;
            outcome = THSTATE_SUCCESS;
        }
        catch (Exception error)
        {
            Log.Info(error);
            // Each thread has its own error text.
            resultData_.Error = Http.PopErrorText();
            resultData_.Exception = error;
            outcome = THSTATE_FAILURE;
        }

        thread_ = null;
        threadState_ = outcome;
    }

    /// <summary>Draws the turning wheel in the middle of the game.</summary>
    public static void DrawConnect(Graphics g)
    {
        ResourceManager? pictures = IApplication.GetCurrentApp().GetResource();
        if (pictures is null)
            return;

        GameView view = SurfaceManager.view_;
        int frames = IApplication.GetCurrentApp().GetTotalFrames();
        int x = view.GetGameWidth() / 2, y = view.GetGameHeight() / 2;
        g.PushOrigin(0, 0, false);
        g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f));
        pictures.DrawSeb(g, x, y, (int)IApplication.Seb.ConnectingBg);
        g.PushMatrix(Matrix.RotateTemporary(frames / 2 % 12 * 30));
        pictures.DrawSeb(g, x, y, (int)IApplication.Seb.ConnectingAnim);
        g.PopMatrix();
        g.PopMatrix();

        g.PushFont(10);
        g.SetColor(255, 255, 255);
        DrawStringShadow(g, Caption + Dots(frames), x - g.StringWidth(Caption) / 2 - 7, y - 42);
        g.PopFont();
        g.PopOrigin();
    }

    /// <summary>The outcome, and what one step leaves for the other.</summary>
    public class ResultData : IEnumerable<KeyValuePair<string, object?>>
    {
        private readonly Dictionary<string, object?> data_ = [];

        /// <summary>What ended the network task.</summary>
        public Exception? Exception { get; set; }

        /// <summary>What to tell the player about it.</summary>
        public string Error { get; set; } = "";

        public bool Succeed { get; set; }

        public void Add(string key, object? value) => data_[key] = value;

        public object? Get(string key) => data_.GetValueOrDefault(key);

        public bool HasKey(string key) => data_.ContainsKey(key);

        public IEnumerator<KeyValuePair<string, object?>> GetEnumerator() => data_.GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }
}
