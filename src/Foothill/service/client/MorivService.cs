using form;
using main;
using system.form;
using system.lineup;

namespace system;

/// <summary>The game's own client of the maker's service: it keeps the friends and the lineup in its record, opens their screens
/// at its start, and saves with the game. The game makes it only when adverts are on, and never starts it.</summary>
public class MorivService : MorivBase
{
    private const int PollMillis = 10, PauseAfterLineup = 500;

    private readonly AppData apdat_ = AppData.GetInstance();
    private readonly MyFriend friend_ = MyFriend.GetInstance();
    private readonly MyLineup lineup_ = MyLineup.GetInstance();

    /// <summary>Registers the client at the first call.</summary>
    public static new MorivService GetInstance()
    {
        if (!IsRegistered)
            SetInstance(new MorivService());
        return (MorivService)MorivBase.GetInstance();
    }

    /// <summary>Prepares the client with the hosts of the settings and the record that <see cref="Save"/> kept.</summary>
    public void Init(int networkLevel)
    {
        MakerServiceSettings hosts = Settings.Current.MakerService;
        Init(AppData.APPLI_VERSION, hosts.HostDevelopmentUrl, hosts.HostUrl,
            apdat_.sysSave_.bins[AppData.SYSSAVEB_MORIV_SERVICE], networkLevel);
    }

    public override void OnInit() => lineup_.Init();

    /// <summary>An old version leads to the store and ends the game. Otherwise the friends come, then the lineup.</summary>
    public override void OnStart()
    {
        if (GetAppliVersion() < GetLatestVersion())
        {
            ShowAndWait(static () => SubForm.MakeDialog(MorivText.LT("ｱﾌﾟﾘのﾊﾞｰｼﾞｮﾝｱｯﾌﾟを行います")));
            Canvas.OpenBrowser("market://details?id=" + MorivPlugin.GetPackageName());
            MainThread.Run(static () => FormManager.GetInstance().RemoveAllForms());
            return;
        }

        if (CheckUserId() && !friend_.CheckRegistFriend())
        {
            ShowAndWait(static () => new FriendForm(FriendForm.TYPE_INPUT_NAME));
            friend_.UpdateRandomFriend();
        }

        if (friend_.CheckRegistFriend())
            MeetFriends();

        if (GetStartCount() > 1)
            lineup_.Start(1);
        if (!lineup_.CheckShowableLineup())
            return;
        ShowAndWait(static () => new form.LineupForm(form.LineupForm.TYPE_MAIN));
        JThread.Sleep(PauseAfterLineup);
    }

    // Both records begin with a block that is kept free.

    public override void OnLoad(InputStream stream)
    {
        StreamUtil.Read(stream, true);
        if (StreamUtil.Read(stream, true) is { } friends)
            friend_.Load(friends);
        if (StreamUtil.Read(stream, true) is { } lineup)
            lineup_.Load(lineup);
    }

    public override void OnWrite(OutputStream stream)
    {
        StreamUtil.Write(stream, [], true);
        StreamUtil.Write(stream, friend_.Write(), true);
        StreamUtil.Write(stream, lineup_.Write(), true);
    }

    public override void OnNewGame(int take) => friend_.NewGame(take);

    public override void OnLoadGame(InputStream stream)
    {
        StreamUtil.Read(stream, true);
        friend_.LoadGame(StreamUtil.Read(stream, true));
    }

    public override void OnWriteGame(OutputStream stream)
    {
        StreamUtil.Write(stream, [], true);
        StreamUtil.Write(stream, friend_.WriteGame(), true);
    }

    /// <summary>Workers save too, but what is saved belongs to the main thread.</summary>
    public override void Save() => MainThread.Run(() =>
    {
        KeepRecord();
        apdat_.SaveSystem();
    });

    public override void SaveAll() => MainThread.Run(() =>
    {
        KeepRecord();
        // The title still has the record of the last game, but no longer its school.
        if (apdat_.save_ is not null && GameForm.MainMode == PlayMode.Playing)
        {
            apdat_.SaveGame(true);
            apdat_.SaveGame(false);
        }

        apdat_.SaveSystem();
    });

    /// <summary>The game starts without its friends when they cannot be reached.</summary>
    private void MeetFriends()
    {
        try
        {
            friend_.CgiRegistFriend(friend_.GetFriendName(), friend_.friSave_.ints[FriendData.FRISAVEI_MINUTE_MY]);
            friend_.RefreshFriendList();
        }
        catch (Exception error)
        {
            Log.Info(error);
        }

        if (friend_.friendList_.Count < friend_.FRIEND_MAX)
            friend_.UpdateRandomFriend();
    }

    private static void ShowAndWait(Func<FormBase> make)
    {
        FormBase screen = MainThread.Ask(make);
        FormManager.GetInstance().Push(screen);
        while (screen.CheckUsable() && !Engine.Host.IsQuitting)
            JThread.Sleep(PollMillis);
    }

    /// <summary>Until the client is prepared it has no record, and the kept one stays.</summary>
    private void KeepRecord()
    {
        if (IsInit())
            apdat_.sysSave_.bins[AppData.SYSSAVEB_MORIV_SERVICE] = Write();
    }
}
