/*
 * Checks the bookkeeping of friends: their list, the minutes they played, the record and the
 * player's own registration. Refresh puts a list into the stub's reply, lets MyFriend fetch it and
 * returns the unpaid minutes, the number of new friends and whether there is news. friends_ keeps
 * its state between calls, so a series of Refresh calls plays through one history.
 */
using System.Linq;
using system;
using Xunit;

namespace Tests.service;

public sealed class FriendDataTests : IDisposable
{
    private readonly TestClient client_ = new();
    private readonly MyFriend friends_ = new();
    private readonly ServiceStub service_;
    private string list_ = "";

    public FriendDataTests()
    {
        service_ = new ServiceStub(url => url.Contains("login.php") ? "OK\n117\n1700000000000\n42\n77\n5" : "OK\n" + list_);
        client_.Prepared();
        friends_.SetFriendName("Taro");
    }

    public void Dispose()
    {
        service_.Dispose();
        client_.Dispose();
    }

    private (int Unpaid, int New, bool HasNews) Refresh(string list)
    {
        list_ = list;
        friends_.RefreshFriendList();
        return (friends_.friSave_.ints[FriendData.FRISAVEI_MINUTE_DIFF], friends_.newFriendList_.Count,
            friends_.IsFriendDataUpdated());
    }

    [Fact]
    public void TheListHoldsFriendsAndRequestsAndNobodyElse()
    {
        // State 3 makes a friend and 2 is left out. The entry b has nothing but its id, so it
        // counts as a request with an empty name and 0 minutes.
        Refresh("a|Taro%20K|3|125|0, b, c|x|2|1|0");
        Assert.Equal(("a", "Taro K\b", 125),
            friends_.friendList_.Select(one => (one.friendId_, one.name_, one.minute_)).Single());
        Assert.Equal(("b", "\b", 0), friends_.applyList_.Select(one => (one.friendId_, one.name_, one.minute_)).Single());
    }

    [Fact]
    public void EachMinuteOfAFriendCountsOnce()
    {
        Assert.Equal((130, 2, true), Refresh("a|A|3|100,b|B|3|30"));
        // a gains 10; b falls from 30 to 20, which takes nothing away but becomes its new base.
        Assert.Equal((140, 2, false), Refresh("a|A|3|110,b|B|3|20"));
        // b gains 1 from that base, a has parted, and the 500 minutes of c do not count because c
        // only asks.
        Assert.Equal((141, 2, true), Refresh("b|B|3|21,c|C|1|500"));
        Assert.Equal([FriendPlayTimeData.Parted, Friend.STATE_FRIEND], friends_.friendHistory_.Select(entry => entry.state_));
        // a returns with 115 after 110, so 5 minutes are added and a is not new again.
        Assert.Equal((146, 2, false), Refresh("a|A|3|115"));
        Assert.Equal(3, friends_.GetPlayBonus());
        // The sum would overflow and stops at the largest int; the negative minutes of e add
        // nothing.
        Assert.Equal((int.MaxValue, 4, true), Refresh("d|D|3|2147483647,e|E|3|-9"));
        Assert.Equal(friends_.PLAY_BONUS_MAX, friends_.GetPlayBonus());
    }

    [Fact]
    public void TheRecordKeepsHistoryAndUnpaidFriends()
    {
        Refresh("a|%E8%8A%B1|3|100|7");
        var loaded = new MyFriend();
        loaded.Load(friends_.Write());
        Assert.Equal([0, 0, 100, 100, 100, 0], loaded.friSave_.ints);
        // One entry: its id with length 1, state 3, 100 minutes (hex 64), the 7, and the name as
        // four bytes, three for the letter and one for the backspace.
        Assert.Equal("00000001" + "0000000161" + "00000003" + "00000064" + "00000007" + "00000004E88AB108",
            Convert.ToHexString(loaded.friSave_.bins[FriendData.FRISAVEB_NEW_FRIEND]!));
        Assert.Equal(("Taro", 100, "花\b"),
            (loaded.GetFriendName(), loaded.friendHistory_.Single().minute_, loaded.newFriendList_.Single().name_));
    }

    /// <summary>
    /// The backspace behind a name is not sent; -1 leaves out the minutes and null the name.
    /// </summary>
    [Theory]
    [InlineData("Ann\b", -1, "?name=Ann&pid=")]
    [InlineData(null, 12, "?m=12&pid=")]
    public void ARegistrationSendsOnlyWhatChanges(string? name, int minutes, string query)
    {
        friends_.CgiRegistFriend(name, minutes);
        Assert.Contains(service_.Requests, request => request.Url.Contains("friend/regist_friend.php" + query));
    }

    /// <summary>
    /// Twelve characters are the limit. Blanks alone, null and half of a surrogate pair are
    /// refused.
    /// </summary>
    [Fact]
    public void NicknamesAreVisibleAndCanBeSent() => Assert.Equal([true, true, false, false, false, false],
        new[] { "たろう", "123456789012", "1234567890123", "   ", null, "a\ud800" }
            .Select(name => FriendData.IsEffectiveRegistName(name, 12)));

    [Fact]
    public void TimeAwayFromTheGameIsNoPlayTime()
    {
        // 119 gaps of one hour give less than two minutes, so a gap counts for about a second at
        // most.
        foreach (long now in Enumerable.Range(0, 120).Select(step => step * 3_600_000L))
            friends_.CountPlayTime(now);
        Assert.Equal(1, friends_.friSave_.ints[FriendData.FRISAVEI_MINUTE_MY]);
    }
}
