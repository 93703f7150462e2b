using System.Text.RegularExpressions;

namespace moriv.vanta.system;

/// <content>From the stored record to a logged-in client: which servers the player's account belongs to, the wait for a network,
/// the login.</content>
public abstract partial class MorivBase
{
    private const int AccountNotSet = -1, AccountDevelopment = 0, AccountPublic = 1;

    private const int NetworkPause = 500;

    private const string MessageTitle = "ﾒｯｾｰｼﾞ";

    /// <summary>The public host as it was named.</summary>
    private string pubHost_ = "";

    /// <summary>Base address of the scripts that all of the maker's games share.</summary>
    private string? commonServer_;

    /// <summary>Percent of the client's own part of the start, and of the game's.</summary>
    private readonly int[] prgStart_ = new int[2];

    /// <summary>Prepares the client, once. <paramref name="data"/> is what <see cref="Write"/> gave last; empty at a first start.
    /// </summary>
    /// <param name="networkLevel">What a failed login means; see <see cref="NETLEVEL_LOW"/>.</param>
    public void Init(int ver, string devHost, string pubHost, byte[]? data, int networkLevel)
    {
        if (init_)
            return;
        pubHost_ = pubHost;
        Finish();
        (appliVersion_, accountType_, networkLevel_) = (ver, AccountNotSet, networkLevel);
        ClearCounters();
        ClearProgress();

        OnInit();
        LoadAppList();
        Load(data);
        if (ChooseServers(devHost, pubHost) is not { } host)
        {
            LeaveGame();
            init_ = true;
            return;
        }

        host_ = CompleteHost(host);

        if (startCount_ == 0)
            AccessCounter(ACCESSCOUNT_COMMON, "first_boot");
        AccessCounter(ACCESSCOUNT_COMMON, "boot");
        if (startCount_ < int.MaxValue)
            startCount_++;
        init_ = true;
        Save();
    }

    /// <summary>Logs in and does what follows a login. Blocks; for a worker.</summary>
    public void Start()
    {
        if (!init_)
            throw new InvalidOperationException("MorivServiceが初期化されていません");
        if (start_)
            return;
        ClearProgress();
        if (networkLevel_ > NETLEVEL_LOW && !(bool)IApplication.GetCurrentApp().RunOnUiThread(() => WaitForNetwork(), true)!)
        {
            LeaveGame();
            return;
        }

        WarnAboutHost();

        ConnectLogin(false, networkLevel_ > NETLEVEL_MIDDLE || (networkLevel_ == NETLEVEL_MIDDLE && !CheckNetwork()));
        SetSystemStartProgress(50);
        RefreshAppList();
        SetSystemStartProgress(100);
        OnStart();
        SetOnStartProgress(100);
        start_ = true;
        AnalyticsTracker.DispatchPageView();
    }

    /// <summary>Lets <see cref="Init"/> run again.</summary>
    public void Reboot() => init_ = false;

    public virtual void Finish() => start_ = false;

    /// <summary>Percent of the whole start.</summary>
    public int GetStartProgress() => (prgStart_[0] + prgStart_[1]) / 2;

    /// <summary>Raises the client's part; it never goes back.</summary>
    public void SetSystemStartProgress(int percent) => Raise(ref prgStart_[0], percent);

    /// <summary>Raises the game's part; it never goes back.</summary>
    public void SetOnStartProgress(int percent) => Raise(ref prgStart_[1], percent);

    public string GetCommonServer() => commonServer_ ??= GetCommonServer(Config.DEBUG);

    private static string GetCommonServer(bool development) => development
        ? Settings.Current.MakerService.CommonDevelopmentUrl
        : Settings.Current.MakerService.CommonUrl;

    private static void Raise(ref int part, int percent) => part = Math.Max(part, Math.Min(percent, 100));

    private void ClearProgress() => prgStart_[0] = prgStart_[1] = 0;

    /// <summary>The service's host for the player's account, which stays where it was made; null when a developer goes back.
    /// </summary>
    private string? ChooseServers(string devHost, string pubHost)
    {
        bool development = accountType_ switch
        {
            AccountDevelopment => true,
            AccountPublic => false,
            _ => Config.DEBUG,
        };
        if (accountType_ == AccountDevelopment && !Config.DEBUG)
        {
            Ask(Dialog.DIALOG_INFO, "開発サーバーのユーザーIDです。\n開発サーバーへ接続します。");
        }
        else if (accountType_ == AccountPublic && Config.DEBUG)
        {
            if (AskForServer() is not { } answer)
                return null;
            development = answer;
            if (development)
                accountType_ = AccountDevelopment;
        }

        commonServer_ = GetCommonServer(development);
        return development ? devHost : pubHost;
    }

    /// <summary>True for the development server; null when the developer goes back.</summary>
    private static bool? AskForServer()
    {
        while (true)
        {
            int answer = Ask(Dialog.DIALOG_YESNOCANCEL, "本番サーバーのユーザーIDです。\n本番サーバーへ接続しますか？");
            if (answer is not (Dialog.BUTTON_YES or Dialog.BUTTON_NO))
                return null;
            bool development = answer == Dialog.BUTTON_NO;
            if (Ask(Dialog.DIALOG_YESNO, development ? "開発サーバーへ接続します。" : "本番サーバーへ接続します。") == Dialog.BUTTON_YES)
                return development;
        }
    }

    private static int Ask(int kind, string text) => Dialog.Ask(kind, MessageTitle, text);

    /// <summary>Requests carry the player's password for a new phone, so a host without a scheme is called encrypted.</summary>
    internal static string CompleteHost(string host)
    {
        if (!host.StartsWith("http", StringComparison.Ordinal))
            host = "https://" + host;
        return host.EndsWith('/') ? host : host + "/";
    }

    /// <summary>False when the player gives up.</summary>
    private static object WaitForNetwork()
    {
        for (bool asked = false; !CheckNetwork(); asked = true)
        {
            if (asked)
                IApplication.GetCurrentApp().Rest(NetworkPause);
            if (!HttpObject.AskRetry("ネットワークが検出されませんでした。", "Network was not detected."))
                return false;
        }

        return true;
    }

    /// <summary>Tells developers about hosts that players abroad may not reach.</summary>
    private void WarnAboutHost()
    {
        if (!Config.DEBUG)
            return;
        string domain = Regex.Escape(Settings.Current.MakerService.SharedHostDomain);
        if (Regex.IsMatch(pubHost_, $@"{domain}(/|$)|^(https?://)?\d+\.[\d.]+(/|$)"))
            MorivPlugin.ShowToast($"『{pubHost_}』は海外でブロックされる可能性があります。\n別の名前でドメインを登録しましょう。", 0);
    }

    private static void LeaveGame()
    {
        try
        {
            IApplication.GetCurrentApp().GetFormManager()?.RemoveAllForms();
        }
        catch (Exception error)
        {
            Log.Info(error);
        }

        IApplication.GetCurrentApp().Terminate();
    }
}
