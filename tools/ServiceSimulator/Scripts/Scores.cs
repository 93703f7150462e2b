/*
 * Keeps one best score per contest and player, and works out ranks afresh from them on each
 * request. Registering answers with the resulting standing, and pages are cut from the same sorted
 * ranking.
 */
namespace ServiceSimulator.Scripts;

/// <summary>Each player's best score "s" in a contest "m".</summary>
public sealed class Scores(Players players)
{
    private const int PageSize = 10;

    private readonly Dictionary<(string Contest, Player Player), long> best_ = [];

    public Script[] Scripts =>
    [
        new("regist_score.php", Register),
        new("get_score.php",    Standing),
        new("ranking.php",      Page),
    ];

    private Reply Register(Request request)
    {
        (string, Player) key = (request["m"], players.Asking(request));
        // The lowest possible default lets a first score count even if it is negative. A lower
        // score later changes nothing.
        best_[key] = Math.Max(request.Number("s"), best_.GetValueOrDefault(key, long.MinValue));
        return Standing(request);
    }

    /// <summary>Rank and score; both 0 without one.</summary>
    private Reply Standing(Request request) => Reply.Ok(best_.TryGetValue((request["m"], players.Asking(request)), out long score)
        ? $"{Ranking(request).Count(entry => entry.Score > score) + 1},{score}"
        : "0,0");

    /// <summary>
    /// Pages count from 0: "p" 2 skips 20 entries. A page past the end is an empty payload.
    /// </summary>
    private Reply Page(Request request) => Reply.Ok(string.Join('\n', Ranking(request)
        .Skip(int.Parse(request.Find("p") ?? "0") * PageSize)
        .Take(PageSize).Select(entry => $"{entry.Player.FriendId},{entry.Score}")));

    private IEnumerable<(Player Player, long Score)> Ranking(Request request) => best_
        .Where(entry => entry.Key.Contest == request["m"])
        .OrderByDescending(entry => entry.Value).Select(entry => (entry.Key.Player, entry.Value));
}
