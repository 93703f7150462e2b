using System.Linq;
using System.Text;
using static moriv.vanta.system.MorivBase;

namespace system;

/// <content>The requests to the service's friend scripts, and what a new list means for the bonus. They block.</content>
public abstract partial class FriendData
{
    /// <summary>Friends, and players who have asked to be, as of the last refresh.</summary>
    public volatile IReadOnlyList<Friend> friendList_ = [], applyList_ = [];

    private volatile Friend? randomFriend_;
    private volatile bool friendDataUpdated_;

    public bool ExistRandomFriend() => randomFriend_ is not null;

    /// <summary>Somebody whom the service suggests to ask.</summary>
    public Friend? GetRandomFriend() => randomFriend_;

    /// <summary>The last refresh met a friend or a request that the history does not know.</summary>
    public bool IsFriendDataUpdated() => friendDataUpdated_;

    /// <param name="name">None keeps the name.</param>
    /// <param name="minute">The player's own play time; -1 keeps it.</param>
    public void CgiRegistFriend(string? name, long minute) =>
        Connect("friend/regist_friend.php" + MakeQuery("name", name) + (minute == -1 ? "" : MakeQuery("m", minute)));

    /// <summary>Replaces both lists once the reply is read, so that a screen never meets half of one. A failure empties them.
    /// </summary>
    public virtual IReadOnlyList<Friend> CgiGetFriendList()
    {
        Friend[] known = [];
        try
        {
            known = ReadList(Connect("friend/friend_get.php")!);
        }
        finally
        {
            applyList_ = Array.FindAll(known, static friend => friend.state_ == Friend.STATE_APPLY);
            friendList_ = Array.FindAll(known, static friend => friend.state_ == Friend.STATE_FRIEND);
        }

        return friendList_;
    }

    public Friend? CgiSearchFriend(string friendId) => ReadPlayer(AskAbout("friend_search", friendId.Trim()));

    public void CgiApplyFriend(string? friendId) => AskAbout("friend_apply", friendId, MakeQuery("max", FRIEND_MAX));

    public void CgiApproveFriend(string? friendId) => AskAbout("friend_approve", friendId, MakeQuery("max", FRIEND_MAX));

    /// <summary>Refuses a request, or ends a friendship.</summary>
    public void CgiRefuseFriend(string? friendId) => AskAbout("friend_refuse", friendId);

    public Friend? CgiRandomFriend() => CheckRegistFriend() ? ReadPlayer(Connect("friend/friend_random.php")) : null;

    /// <summary>Fetches a suggestion; false when there is none, also by a failure.</summary>
    public bool UpdateRandomFriend()
    {
        randomFriend_ = null;
        try
        {
            randomFriend_ = CgiRandomFriend();
        }
        catch (Exception error)
        {
            Log.Info(error);
        }

        return ExistRandomFriend();
    }

    /// <summary>Fetches the lists, books what the friends have played since the last time, and saves.</summary>
    public void RefreshFriendList()
    {
        if (!CheckRegistFriend())
            return;
        friendDataUpdated_ = false;
        CgiGetFriendList();
        bool hasNews = MainThread.Ask(Book);
        MorivBase.GetInstance().Save();
        friendDataUpdated_ = hasNews;
    }

    internal static Friend[] ReadList(byte[] reply) =>
        Array.ConvertAll(StringUtil.Split(Encoding.UTF8.GetString(reply), ","), static text => new Friend(text));

    private static Friend? ReadPlayer(byte[]? reply) => reply is { Length: > 0 } ? new Friend(reply) : null;

    private byte[]? AskAbout(string script, string? friendId, string more = "") => CheckRegistFriend()
        ? Connect($"friend/{script}.php" + MakeQuery("friendid", friendId) + more)
        : throw new InvalidOperationException("The player has no nickname yet.");

    /// <summary>Brings the history up to the lists; true when it did not know somebody. All the time of a new friend counts.
    /// </summary>
    private bool Book()
    {
        bool hasNews = false;
        long gain = 0;
        foreach (Friend player in friendList_.Concat(applyList_))
        {
            FriendPlayTimeData? counted = friendHistory_.Find(entry => entry.friendId_ == player.friendId_);
            hasNews |= counted is null;
            if (player.state_ == Friend.STATE_FRIEND)
            {
                if (counted is null)
                {
                    friendHistory_.Add(counted = new FriendPlayTimeData(player.friendId_));
                    newFriendList_.Add(player);
                }

                gain += Math.Max((long)player.minute_ - counted.minute_, 0);
                counted.minute_ = player.minute_;
            }

            counted?.state_ = player.state_;
        }

        // A friend can claim any time; the accounts must not run over into debt.
        foreach (int account in (int[])[FRISAVEI_MINUTE_DIFF, FRISAVEI_MINUTE_TOTAL])
            friSave_.ints[account] = (int)Math.Min(friSave_.ints[account] + gain, int.MaxValue);
        foreach (FriendPlayTimeData entry in friendHistory_)
        {
            if (entry.state_ == Friend.STATE_FRIEND && !friendList_.Any(friend => friend.friendId_ == entry.friendId_))
                entry.state_ = FriendPlayTimeData.Parted;
        }

        return hasNews;
    }
}
