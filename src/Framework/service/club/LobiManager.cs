namespace moriv.vanta.system.lobi;

/// <summary>Opens the club's chat or ranking with the data of a game. A game that takes part derives one class, which sets
/// <see cref="instance_"/>; this one does not.</summary>
public abstract class LobiManager
{
    public const int TYPE_CHAT = 0;

    /// <summary>The ranking gets the game's scores.</summary>
    public const int TYPE_RANKING = 1;

    protected static LobiManager? instance_;

    private readonly string country_ = JLocale.GetDefault().GetCountry();

    public static LobiManager? GetInstance() => instance_;

    protected abstract long[][] GetScoreList();

    /// <summary>Whether the club is offered outside Japan too.</summary>
    protected abstract bool IsGlobal();

    public bool IsEnabled() => IsGlobal() || country_ == "JP";

    /// <summary>The game is saved first, because it may not come back.</summary>
    public void Open(int type, int number)
    {
        if (!IsEnabled())
            return;
        MorivBase.GetInstance().SaveAll();
        string data = IntentUtil.PackSendData(WriteSendData(type, number));
        try
        {
            MorivPlugin.LaunchLobi(data, type, number);
        }
        catch (Exception error)
        {
            Log.Info("LobiManager: Open Lobi failed.", error);
        }
    }

    internal byte[] WriteSendData(int type, int number)
    {
        using var stream = new ByteArrayOutputStream();
        StreamUtil.WriteInt(stream, Config.PID);
        StreamUtil.WriteLong(stream, number);
        if (type != TYPE_RANKING)
            return stream.ToByteArray();

        long[][] lists = GetScoreList();
        StreamUtil.WriteInt(stream, lists.Length);
        foreach (long[] scores in lists)
        {
            StreamUtil.WriteInt(stream, scores.Length);
            foreach (long score in scores)
                StreamUtil.WriteLong(stream, score);
        }

        return stream.ToByteArray();
    }
}
