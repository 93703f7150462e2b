using main;

namespace system;

/// <summary>The game's own client of the maker's service: it saves with the game. Made only when adverts are on.</summary>
[Pending("friends and the list of the maker's games")]
public class MorivService : MorivBase
{
    private readonly AppData apdat_ = AppData.GetInstance();

    /// <summary>Registers the client at the first call.</summary>
    public new static MorivService GetInstance()
    {
        if (MorivBase.GetInstance() is MorivService registered)
            return registered;
        var service = new MorivService();
        SetInstance(service);
        return service;
    }

    /// <summary>Prepares the client with the hosts of the settings and the record that <see cref="Save"/> kept.</summary>
    public void Init(int networkLevel)
    {
        MakerServiceSettings hosts = Settings.Current.MakerService;
        Init(AppData.APPLI_VERSION, hosts.HostDevelopmentUrl, hosts.HostUrl,
            apdat_.sysSave_.bins[AppData.SYSSAVEB_MORIV_SERVICE], networkLevel);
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
        if (apdat_.save_ is not null)
        {
            apdat_.SaveGame(true);
            apdat_.SaveGame(false);
        }
        apdat_.SaveSystem();
    });

    /// <summary>Until the client is prepared it has no record, and the kept one stays.</summary>
    private void KeepRecord()
    {
        if (IsInit())
            apdat_.sysSave_.bins[AppData.SYSSAVEB_MORIV_SERVICE] = Write();
    }
}
