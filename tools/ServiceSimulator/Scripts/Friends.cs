/*
 * Keeps friendships as one list of one-way wishes, from which State works out how two players
 * stand to each other. Applying and approving both add a wish through WishWithinLimit, and
 * refusing removes the wishes in both directions. Handlers that concern another player get the
 * pair from Both, which refuses an unknown sender or target before anything is changed.
 */
namespace ServiceSimulator.Scripts;

/// <summary>Nicknames, requests and friendships. In a refusal, "&amp;" starts the small print and "&lt;0&gt;" stands for the
/// other player's name.</summary>
public sealed class Friends(Players players)
{
    /// <summary>
    /// These are bits as well as numbers: 1 for a wish towards me, 2 for mine towards the other,
    /// and 1 | 2 = 3 for friends. State relies on that, and Describe sends the number to the game.
    /// </summary>
    private const int Stranger = 0, AsksMe = 1, IsAsked = 2, IsFriend = 3;
    private const int OwnListFull = 200, OtherListFull = 201, AskedAlready = 202, FriendAlready = 203;
    private const int NotFound = 204, NotAsked = 205;

    /// <summary>Who wants whom for a friend, oldest first. Two who want each other are friends.</summary>
    private readonly List<(Player From, Player To)> wishes_ = [];

    public Script[] Scripts =>
    [
        new("regist_friend.php",  Register),
        new("friend_get.php",     List),
        new("friend_search.php",  Search),
        new("friend_apply.php",   Apply),
        new("friend_approve.php", Approve),
        new("friend_refuse.php",  Refuse),
        new("friend_random.php",  Suggest),
    ];

    /// <summary>
    /// The check keeps each pair in the list once. No limit is tested here; scripts go through
    /// WishWithinLimit for that.
    /// </summary>
    public void Wish(Player from, Player to)
    {
        if (!wishes_.Contains((from, to)))
            wishes_.Add((from, to));
    }

    public bool AreFriends(Player one, Player other) => State(one, other) == IsFriend;

    private Reply Register(Request request)
    {
        Player me = players.Asking(request);
        // A value that is left out keeps what was there, so a game can send the name or the
        // minutes alone.
        me.Name = request.Find("name") ?? me.Name;
        if (request.Find("m") is { } minutes)
            me.Minutes = int.Parse(minutes);
        return Reply.Ok();
    }

    private Reply List(Request request)
    {
        Player me = players.Asking(request);
        // Friends have two wishes between them, one each way; Distinct keeps them from being
        // listed twice.
        IEnumerable<Player> known = wishes_.Where(wish => wish.From == me || wish.To == me)
            .Select(wish => wish.From == me ? wish.To : wish.From).Distinct();
        return Reply.Ok(string.Join(',', known.Select(other => Describe(me, other))));
    }

    private Reply Search(Request request) => Reply.Ok(Find(request) is { } found ? Describe(players.Asking(request), found) : "");

    private Reply Suggest(Request request)
    {
        Player me = players.Asking(request);
        // Anybody with a wish in either direction is left out, so neither friends nor open
        // requests are suggested.
        Player[] strangers = [.. players.All.Where(other => other != me && other.Name != "" && State(me, other) == Stranger)];
        return Reply.Ok(strangers is [] ? "" : Describe(me, strangers[Random.Shared.Next(strangers.Length)]));
    }

    private Reply Apply(Request request)
    {
        (Player me, Player other) = Both(request);
        // If the other has already asked me, the default case adds my wish and the two become
        // friends at once, without an approval.
        return State(me, other) switch
        {
            IsAsked => throw new Refusal(AskedAlready, request.Say("<0>さんには申請済みです", "You have already asked <0>.")),
            IsFriend => throw new Refusal(FriendAlready, request.Say("<0>さんはフレンドです", "<0> is your friend already.")),
            _ => WishWithinLimit(request, me, other),
        };
    }

    private Reply Approve(Request request)
    {
        (Player me, Player other) = Both(request);
        return State(me, other) switch
        {
            IsFriend => Reply.Ok(),
            AsksMe => WishWithinLimit(request, me, other),
            _ => throw new Refusal(NotAsked, request.Say("申請が取り消されました", "The request was withdrawn.")),
        };
    }

    private Reply Refuse(Request request)
    {
        (Player me, Player other) = Both(request);
        // Removing both directions makes this serve for declining a request, withdrawing one's own
        // and ending a friendship. With no wish there it still answers OK.
        wishes_.RemoveAll(wish => wish == (me, other) || wish == (other, me));
        return Reply.Ok();
    }

    private Reply WishWithinLimit(Request request, Player me, Player other)
    {
        string limit = request.Say("&ﾌﾚﾝﾄﾞは<friend_max>人まで登録できます", "&You can have up to <friend_max> friends.");
        if (IsFull(me))
            throw new Refusal(OwnListFull, request.Say("フレンドがいっぱいです", "Your friend list is full.") + limit);
        if (IsFull(other))
            throw new Refusal(OtherListFull, request.Say("<0>さんは|フレンドがいっぱいです", "<0>'s friend list is full.") + limit);
        Wish(me, other);
        return Reply.Ok();

        // The limit comes from the request, not from the simulator. Only mutual wishes count, so
        // open requests take up no place; with "max" 50, the fiftieth friend fits and the next is
        // refused.
        bool IsFull(Player player) => players.All.Count(friend => AreFriends(player, friend)) >= request.Number("max");
    }

    private (Player, Player) Both(Request request) => (players.Asking(request),
        Find(request) ?? throw new Refusal(NotFound, request.Say("見つかりませんでした", "Nobody was found.")));

    /// <summary>Nobody finds themselves, or somebody without a nickname.</summary>
    private Player? Find(Request request) =>
        players.ByFriendId(request["friendid"]) is { Name: not "" } found && found != players.Asking(request) ? found : null;

    private int State(Player me, Player other) =>
        (wishes_.Contains((other, me)) ? AsksMe : 0) | (wishes_.Contains((me, other)) ? IsAsked : 0);

    /// <summary>
    /// The name is escaped because "|" and "," separate fields and entries in the list.
    /// </summary>
    private string Describe(Player me, Player other) =>
        $"{other.FriendId}|{Uri.EscapeDataString(other.Name)}|{State(me, other)}|{other.Minutes}|0";
}
