namespace ServiceSimulator.Scripts;

/// <summary>The login, the time, the newest version and the counters.</summary>
public sealed class Accounts(Players players)
{
    private const int PackageId = 1;

    public Script[] Scripts =>
    [
        new("login.php",        Login),
        new("time.php",         _ => Reply.Ok(Now.ToString())),
        new("version.php",      request => Reply.Ok(Version(request).ToString())),
        new("counter.php",      request => Count(request, "")),
        new("user_counter.php", request => Count(request, players.Asking(request).FriendId + ":")),
    ];

    /// <summary>Without one, every game is told that it is the newest.</summary>
    public int? LatestVersion { get; set; }

    /// <summary>By name; those of one player have the friend id and a colon in front.</summary>
    public Dictionary<string, long> Counters { get; } = [];

    private static long Now => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    /// <summary>Somebody unknown gets a new account: the simulator forgets everybody when it ends.</summary>
    private Reply Login(Request request)
    {
        Player player = players.ByUserId(request.Find("userid")) ?? players.Add();
        (player.Country, player.Product) = (request.Find("c") ?? "", request.Number("pid"));
        return Reply.Ok($"{Version(request)}\n{Now}\n{player.UserId}\n{player.FriendId}\n{PackageId}");
    }

    private long Version(Request request) => LatestVersion ?? request.Number("ver");

    /// <summary>The values read "boot+3,coins-2".</summary>
    private Reply Count(Request request, string owner)
    {
        foreach (string count in request["values"].Split(','))
        {
            int sign = count.LastIndexOfAny(['+', '-']);
            if (sign < 1)
                throw new Refusal(Refusal.WrongValue, "A counter without a sign");
            string name = owner + count[..sign];
            Counters[name] = Counters.GetValueOrDefault(name) + long.Parse(count[sign..]);
        }

        return Reply.Ok();
    }
}
