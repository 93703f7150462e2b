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

    public override void Save() => apdat_.SaveSystem();

    public override void SaveAll()
    {
        if (apdat_.save_ is not null)
        {
            apdat_.SaveGame(true);
            apdat_.SaveGame(false);
        }
        apdat_.SaveSystem();
    }
}
