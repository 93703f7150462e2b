namespace ServiceSimulator;

/// <summary>Everybody who has logged in. Friend ids count up from 1000001, so that a script can type them.</summary>
public sealed class Players
{
    private const int FirstFriendId = 1_000_001;

    private readonly List<Player> all_ = [];

    public IReadOnlyList<Player> All => all_;

    public Player Add(string name = "", long minutes = 0)
    {
        // The user id is all that proves who asks, so it cannot be told from the friend id.
        var player = new Player(Random.Shared.Next(100_000_000, int.MaxValue), FirstFriendId + all_.Count)
        {
            Name = name,
            Minutes = minutes,
        };
        all_.Add(player);
        return player;
    }

    public Player? ByUserId(string? id) => all_.Find(player => player.UserId.ToString() == id);

    public Player? ByFriendId(string? id) => all_.Find(player => player.FriendId.ToString() == id);

    /// <summary>The player who sent a request.</summary>
    public Player Asking(Request request) =>
        ByUserId(request["userid"]) ?? throw new Refusal(Refusal.WrongValue, request.Say("ユーザーIDが違います", "Unknown user id"));
}

public sealed class Player(int userId, int friendId)
{
    public int UserId { get; } = userId;
    public int FriendId { get; } = friendId;

    /// <summary>Empty until a nickname is registered.</summary>
    public string Name { get; set; } = "";

    public long Minutes { get; set; }
    public string Country { get; set; } = "JP";

    /// <summary>The product id of the game.</summary>
    public long Product { get; set; }
}
