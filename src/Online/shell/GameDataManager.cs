using Engine.Scenes;

namespace online;

/// <summary>Holds the online player's record, the latest message of each type from the servers, and the running countdowns.
/// </summary>
public class GameDataManager : Behaviour
{
    private static readonly Dictionary<Type, object> mServerDataList = [];

    private readonly List<CDTiming> cdTimings = [];

    public LarkinPlayerData MActorData { get; } = new();

    public string? ServerListJson { get; set; }

    /// <summary>No upgrade stands in the way any more.</summary>
    public bool hasInit { get; private set; }

    /// <summary>Keeps a message in place of the last one of exactly its type.</summary>
    public static void SetServerData(object? message)
    {
        if (message is not null)
            mServerDataList[message.GetType()] = message;
    }

    public static T? GetServerData<T>() where T : class => (T?)mServerDataList.GetValueOrDefault(typeof(T));

    /// <summary>Steps the countdown from now on, instead of an earlier one of its name.</summary>
    public void AddCDTiming(CDTiming timing)
    {
        if (cdTimings.Find(listed => listed.EventName == timing.EventName) is { } earlier)
            cdTimings.Remove(earlier);
        cdTimings.Add(timing);
    }

    public void RemoveCDTiming(CDTiming timing) => cdTimings.Remove(timing);

    public List<CDTiming> GetCDTimings() => cdTimings;

    /// <summary>What it holds lasts as long as the program.</summary>
    public void Release()
    {
    }

    internal static void Forget() => mServerDataList.Clear();

    protected override void OnUpdate()
    {
        hasInit |= !GameDefines.UpgradCanBeUse || ThirdPartyPlatform.initGameOK;
        // By index: a countdown's callback may change the list.
        for (int i = 0; i < cdTimings.Count; i++)
            cdTimings[i].Update();
    }
}
