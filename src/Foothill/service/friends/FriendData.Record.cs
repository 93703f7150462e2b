namespace system;

/// <content>What is kept of the friends, as a block of the service client's record. A single game keeps nothing.</content>
public abstract partial class FriendData
{
    public const int FRISAVEI_FLAG            = 0;
    public const int FRISAVEI_MINUTE_MY       = 1;  // the player's own play time
    public const int FRISAVEI_MINUTE_PREVIOUS = 2;  // the total when the record was loaded
    public const int FRISAVEI_MINUTE_DIFF     = 3;  // friends' minutes that are not paid yet
    public const int FRISAVEI_MINUTE_TOTAL    = 4;  // friends' minutes ever counted
    public const int FRISAVEI_SAVE_VERSION    = 5;
    public const int FRISAVEI_END             = 6;

    /// <summary>The page that explains friends has been shown.</summary>
    public const int FRISAVE_FLAG_ABOUT_FRIEND = 1;

    public const int FRISAVES_FRIEND_NAME = 0, FRISAVES_END = 1;
    public const int FRISAVEB_FRIEND_HISTORY = 0, FRISAVEB_NEW_FRIEND = 1, FRISAVEB_END = 2;
    public const int FRISAVEP_END = 0, FRISAVEL_END = 0;

    public Property friSave_ = MakeRecord();

    /// <summary>Every friend ever counted.</summary>
    public List<FriendPlayTimeData> friendHistory_ = [];

    /// <summary>Friends whose bonus is not paid yet.</summary>
    public List<Friend> newFriendList_ = [];

    public void Load(byte[] data)
    {
        friSave_ = MakeRecord();
        friSave_.Load(data);
        UnpackFriendBinalyData();
        friSave_.ints[FRISAVEI_MINUTE_PREVIOUS] = friSave_.ints[FRISAVEI_MINUTE_TOTAL];
    }

    public byte[] Write()
    {
        PackFriendBinalyData();
        return friSave_.ToByteArray();
    }

    public byte[] WriteGame() => [];

    public void LoadGame(byte[]? data) => InitializeData();

    public void NewGame(int take) => InitializeData();

    /// <summary>Declined offers come again.</summary>
    public void InitializeData() => alreadyCheckPlayTimeBonus_ = alreadyCheckNewFriendBonus_ = false;

    /// <summary>There is nothing to prepare: a new object is ready.</summary>
    public void Init()
    {
    }

    private static Property MakeRecord() => new([], new int[FRISAVEI_END], [], [""], [[], []]);

    private void PackFriendBinalyData()
    {
        friSave_.bins[FRISAVEB_FRIEND_HISTORY] = Pack(friendHistory_, static (entry, stream) => entry.Write(stream));
        friSave_.bins[FRISAVEB_NEW_FRIEND] = Pack(newFriendList_, static (friend, stream) => friend.Write(stream));
    }

    private void UnpackFriendBinalyData()
    {
        if (friSave_.bins[FRISAVEB_FRIEND_HISTORY] is not { Length: > 0 } history)
            return;
        friendHistory_ = Unpack(history, FriendPlayTimeData.Read);
        newFriendList_ = Unpack(friSave_.bins[FRISAVEB_NEW_FRIEND] ?? [], Friend.Read);
    }

    private static byte[] Pack<T>(List<T> list, Action<T, OutputStream> write)
    {
        using var stream = new ByteArrayOutputStream();
        StreamUtil.WriteInt(stream, list.Count);
        list.ForEach(entry => write(entry, stream));
        return stream.ToByteArray();
    }

    private static List<T> Unpack<T>(byte[] block, Func<InputStream, T> read)
    {
        using var stream = new ByteArrayInputStream(block);
        var list = new List<T>();
        for (int left = block.Length > 0 ? StreamUtil.ReadInt(stream) : 0; left > 0; left--)
            list.Add(read(stream));
        return list;
    }
}
