namespace moriv.vanta.system;

/// <summary>The client of the maker's service. There is always one: until a game registers its own, a client that does nothing.
/// </summary>
[Pending("the service client")]
public abstract class MorivBase
{
    /// <summary>A save asked for at the end of a pass: 0 none, 1 the system record, 2 everything.</summary>
    public volatile int reserveSave;

    /// <summary>The main loop may make reserved saves.</summary>
    public volatile bool reserveSaveEnable = true;

    protected internal volatile bool login_;

    private static readonly MorivDummy dummy_ = new();
    private static MorivBase? instance_;
    private bool isPlaying_;

    public static MorivBase GetInstance() => instance_ ?? dummy_;

    protected static void SetInstance(MorivBase instance) => instance_ = instance;

    public abstract void Save();

    public abstract void SaveAll();

    /// <summary>Called just before and just after a game save.</summary>
    public virtual void OnSaveGameBegin()
    {
    }

    public virtual void OnSaveGameEnd()
    {
    }

    public virtual void Finish()
    {
    }

    public virtual void Update()
    {
    }

    public void SetReserveSave(bool all) => reserveSave = all ? 2 : 1;

    public void SetReserveSaveEnable(bool enable) => reserveSaveEnable = enable;

    public void SetGameState(bool playing) => isPlaying_ = playing;

    public bool IsGamePlaying() => isPlaying_;

    public int GetAsyncConnectNum() => 0;

    public static void ExecuteAsyncConnects()
    {
    }

    /// <summary>Binds a request object to the calling thread until it is disposed.</summary>
    public IDisposable ReadyConnection() => throw new NotImplementedException();

    /// <summary>Asks the service for its time and hands it to <see cref="ClockTime"/>.</summary>
    public void ConnectTime() => throw new NotImplementedException();

    /// <summary>The files of the service's language-pack library; blocks.</summary>
    public List<byte[]> ConnectLangPackLib() => [];

    private sealed class MorivDummy : MorivBase
    {
        public override void Save()
        {
        }

        public override void SaveAll()
        {
        }
    }
}
