/*
 * Holds the rows of all tables in one list and answers by "mode". "num", "search" and "rank" are
 * handled on their own; anything else is taken as a comma-separated list of row operations, whose
 * data Exchange reads from the body in the same order. Column values, filters and arithmetic are
 * left to Row, while this class picks, sorts and packs rows.
 */
namespace ServiceSimulator.Scripts;

/// <summary>The table in which players leave their schools for each other: writing and reading rows, searching and ranking.
/// </summary>
public sealed class GameData(Players players)
{
    private const string UsualTable = "t_gamedata";
    private const int UnnamedUser = -1;

    private readonly List<Row> rows_ = [];

    public Script[] Scripts => [new("gamedata.php", Answer)];

    /// <summary>A player's row, which is made if need be.</summary>
    public Row RowOf(Player owner, int number = 0, string table = UsualTable)
    {
        // Table, owner and number together identify a row; creating rows only here keeps that
        // triple unique.
        Row? row = rows_.Find(row => (row.Table, row.Owner, row.Number) == (table, owner, number));
        if (row is null)
            rows_.Add(row = new Row(table, owner, number));
        return row;
    }

    private Reply Answer(Request request) => request["mode"] switch
    {
        "num" => Reply.Ok(string.Join(',', Table(request).Where(row => row.Owner == players.Asking(request))
                        .Select(row => row.Number).Order())),
        "search" => Reply.Parts(Search(request).Select(row => WithValues(request, row, Key(new Writer(), row)).ToArray())),
        "rank" => Rank(request),
        _ => Exchange(request),
    };

    /// <summary>Rows are made by their owner alone; anybody may change and read them.</summary>
    private Reply Exchange(Request request)
    {
        // The sender is looked up even for a pure "get", so an unknown user id is refused before
        // the body is read.
        Player me = players.Asking(request);
        var body = new Reader(request.Body);
        var read = new List<byte[]>();
        foreach (string mode in request["mode"].Split(','))
        {
            // Each mode has its own block in the body: a count of rows, then for each row three
            // numbers, of which the first is ignored, and its entries. With "upd,get" the block
            // for "upd" comes first.
            for (int left = body.Number(); left > 0; left--)
            {
                (_, int friendId, int number) = (body.Number(), body.Number(), body.Number());
                (string Name, byte[]? Value)[] entries = ReadEntries(body);
                // The entries have been read by now even if no row is found, which keeps the
                // reader in step for the next row. "upd" and "get" skip a missing row silently, so
                // a reply can have fewer parts than rows asked for. A "set" for somebody else's
                // friend id ends in the refusal; rows written before it stay written.
                Row? row = mode switch
                {
                    "set" when friendId == me.FriendId => RowOf(me, number, TableName(request)),
                    "upd" or "get" =>
                        Table(request).FirstOrDefault(row => (row.Owner.FriendId, row.Number) == (friendId, number)),
                    _ => throw new Refusal(Refusal.WrongValue, $"\"{mode}\" is not allowed"),
                };
                // For "get" only the names of the entries matter; their values are read and
                // dropped.
                if (row is not null && mode == "get")
                    read.Add(Describe(row, entries.Select(entry => entry.Name).ToArray()));
                else if (row is not null)
                    Array.ForEach(entries, entry => row.Write(entry.Name, entry.Value));
            }
        }

        return Reply.Parts(read);
    }

    private static (string, byte[]?)[] ReadEntries(Reader body)
    {
        var entries = new List<(string, byte[]?)>();
        // A count, then a name and a block for each entry. The tuple is evaluated left to right,
        // which the format depends on.
        for (int left = body.Number(); left > 0; left--)
            entries.Add((body.Text(), body.Block()));
        return [.. entries];
    }

    /// <summary>A user id opens an account, so none is given away.</summary>
    private static byte[] Describe(Row row, string[] columns) => columns.Aggregate(
        Key(new Writer().Number(UnnamedUser), row).Number(columns.Length),
        (part, column) => part.Text(column).Block(row[column])).ToArray();

    /// <summary>With a column, only rows between "low" and "high". Logic 1 gives those nearest to the value, logic 2 so many
    /// up to it and so many above it.</summary>
    private IEnumerable<Row> Search(Request request)
    {
        // "5,3" means five rows up to the value and three above it. A single number serves for
        // both, as count[^1] is then count[0].
        int[] count = Array.ConvertAll((request.Find("count") ?? "100").Split(','), int.Parse);
        IEnumerable<Row> found = Table(request).Where(row => row.Meets(request.Find("where") ?? ""));
        // "n_lv DESC" falls; a column alone, or with any other word behind it, rises.
        if (request.Find("order")?.Split(' ') is [var by, .. var direction])
            found = Sorted(found, by, direction is ["DESC"]);
        // "n_lv,20" gives the column n_lv and the value 20. Without "value", neither "low", "high"
        // nor "logic" is needed.
        if (request.Find("value")?.Split(',') is not [var column, .. var around])
            return found.Take(count[0]);

        long low = request.Number("low"), high = request.Number("high");
        // Both bounds are included. A "high" that is not above "low", such as 0 and 0, switches
        // the range off.
        found = found.Where(row => high <= low || (row.Value(column) >= low && row.Value(column) <= high));
        if (around is [] || request.Number("logic") == 0)
            return found.Take(count[0]);
        long value = long.Parse(around[0]);
        // The sort is stable, so rows equally far away keep the order asked for above.
        found = found.OrderBy(row => Math.Abs(row.Value(column) - value));
        // With value 20, count "2,1" and rows 15, 18, 19, 22 and 30, logic 2 gives 19, 18 and then
        // 22: nearest first on each side.
        return request.Number("logic") == 1 ? found.Take(count[0])
            : found.Where(row => row.Value(column) <= value).Take(count[0])
                .Concat(found.Where(row => row.Value(column) > value).Take(count[^1]));
    }

    /// <summary>The best rows, and if asked the player's own. Equal values share a rank.</summary>
    private Reply Rank(Request request)
    {
        string column = request["column"];
        // The whole ranking is kept, not just the top, so that List can find the rank of a
        // player's own row further down.
        List<Row> ranked = [.. Sorted(Table(request).Where(row => row.Meets(request.Find("where") ?? "")), column,
            request["order"] == "DESC")];
        byte[] best = List(ranked.Take((int)request.Number("top")));
        return request["self"] == "1"
            ? Reply.Parts(best, List(ranked.Where(row => row.Owner.FriendId.ToString() == request.Find("friendid"))))
            : Reply.Parts(best);

        // Writes the count, then friend id, number, rank and the "get" columns of each row. The
        // rank is the first place with the same value: 90, 80, 80, 70 get 1, 2, 2, 4.
        byte[] List(IEnumerable<Row> list) => list.Aggregate(new Writer().Number(list.Count()), (part, row) => WithValues(
            request, row,
                Key(part, row).Number(ranked.FindIndex(other => other.Value(column) == row.Value(column)) + 1))).ToArray();
    }

    private static IEnumerable<Row> Sorted(IEnumerable<Row> rows, string column, bool isFalling) =>
        isFalling ? rows.OrderByDescending(row => row.Value(column)) : rows.OrderBy(row => row.Value(column));

    private static Writer Key(Writer part, Row row) => part.Number(row.Owner.FriendId).Number(row.Number);

    private static Writer WithValues(Request request, Row row, Writer part) =>
        request["get"].Split(',').Aggregate(part, (written, column) => written.Block(row[column]));

    /// <summary>
    /// Requests that name no table share the usual one, which is also the default of RowOf.
    /// </summary>
    private static string TableName(Request request) => request.Find("tbname") ?? UsualTable;

    private IEnumerable<Row> Table(Request request) => rows_.Where(row => row.Table == TableName(request));
}
