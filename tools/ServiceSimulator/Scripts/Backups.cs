/*
 * Keeps one saved game per player and a table of moves under way, both only in memory. A move
 * begins with "start", which stores the body under a new password; the other modes look it up by
 * that password, and its state decides what they may do.
 */
using System.Security.Cryptography;

namespace ServiceSimulator.Scripts;

/// <summary>Backups, and games on their way to another machine. The bytes are kept as they came.</summary>
public sealed class Backups(Players players)
{
    private const int Unknown = -1, Started = 0, Complete = 1;

    private readonly Dictionary<Player, byte[]> backups_ = [];
    private readonly Dictionary<string, (byte[] Data, int State)> migrations_ = [];

    public Script[] Scripts =>
    [
        new("server.php",    _ => Reply.Ok()),
        new("savedata.php",  Backup),
        new("migration.php", Migration),
    ];

    private Reply Backup(Request request)
    {
        Player player = players.Asking(request);
        if (request["mode"] != "set")
            return Reply.Ok(backups_.GetValueOrDefault(player) ?? throw Nothing(request));
        // A later backup replaces the earlier one.
        backups_[player] = request.Body;
        return Reply.Ok();
    }

    /// <summary>A password reads its game until the move is complete or cancelled.</summary>
    private Reply Migration(Request request)
    {
        if (request["mode"] == "start")
        {
            string made = RandomNumberGenerator.GetString("0123456789", 12);
            migrations_[made] = (request.Body, Started);
            return Reply.Ok(made);
        }

        string password = request["pw"];
        // "complete" and "cancel" act only on a started move; otherwise they fall through and just
        // report the state, so repeating one does no harm.
        switch (request["mode"])
        {
            case "read":
                return Reply.Ok(State() == Started ? migrations_[password].Data : throw Nothing(request));
            case "complete" when State() == Started:
                // The entry stays without its data, so that later questions about this password
                // are answered with 1 and not -1.
                migrations_[password] = ([], Complete);
                break;
            case "cancel" when State() == Started:
                migrations_.Remove(password);
                break;
        }

        // Worked out after the switch, so it tells the new state: 1 after "complete", -1 after
        // "cancel".
        return Reply.Ok(State().ToString());

        int State() => migrations_.TryGetValue(password, out (byte[] Data, int State) migration) ? migration.State : Unknown;
    }

    private static Refusal Nothing(Request request) =>
        new(Refusal.WrongValue, request.Say("データがありません", "There is no such data."));
}
