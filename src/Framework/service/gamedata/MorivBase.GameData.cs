using System.IO;
using System.Linq;

namespace moriv.vanta.system;

/// <content>Requests to the shared table, and for scores. They block. A reply that cannot be read fails as a whole.</content>
public abstract partial class MorivBase
{
    /// <summary>A search has no value to look around.</summary>
    private const long NoValue = long.MinValue;

    private const string GameDataScript = "gamedata.php", UsualColumns = "friendid,number,v0";

    private static string LivingRows => $"pid={Config.PID},ban=0,is_alive=1";

    // Rows by their keys.

    public GameDataRecord ConnectGameData(GameDataRecord gameData) => ConnectGameData(null, gameData);

    public GameDataRecord ConnectGameData(string? tbname, GameDataRecord gameData) => ConnectGameData(tbname, [gameData])[0];

    public GameDataRecord[] ConnectGameData(GameDataRecord[] dataList) => ConnectGameData(null, dataList);

    /// <summary>Makes, changes and reads rows in one request, in that order. The answer is a copy of the records, in their
    /// order, with what was read; the records themselves when there is nothing to ask.</summary>
    public GameDataRecord[] ConnectGameData(string? tbname, GameDataRecord[] dataList)
    {
        GameDataRecord[] ordered = [.. dataList.OrderBy(static record => record.GetFriendId() * 1000L + record.GetNumber())];
        var modes = new List<string>();
        using var body = new ByteArrayOutputStream();
        AddGroup("set", ordered.Where(static record => record.isInsert_), toSet: true);
        AddGroup("upd", ordered.Where(static record => !record.isInsert_), toSet: true);
        AddGroup("get", ordered, toSet: false);
        if (modes.Count == 0)
            return dataList;

        string query = MakeQuery("mode", string.Join(',', modes)) + MakeQuery("tbname", tbname);
        return ReadRows(Connect(GameDataScript + query, body.ToByteArray(), true, true)!, dataList);

        void AddGroup(string mode, IEnumerable<GameDataRecord> records, bool toSet)
        {
            List<GameDataRecord> group = [.. records.Select(record => record.Copy(toSet)).Where(static copy => !copy.IsEmpty)];
            if (group.Count == 0)
                return;
            modes.Add(mode);
            StreamUtil.WriteInt(body, group.Count);
            group.ForEach(record => record.Pack(body));
        }
    }

    /// <summary>The numbers of the rows that the player has.</summary>
    public int[] ConnectGameDataNumbers(string? tbname) => Array.ConvertAll(
        StringUtil.Split(Text(Connect(GameDataScript + MakeQuery("mode", "num") + MakeQuery("tbname", tbname))), ","),
        JInteger.ParseInt);

    // Searches.

    public GameDataRecord[] ConnectGameDataSearch(string? get, string? where, string? order, string? count, int logic) =>
        ConnectGameDataSearch(null, get, where, order, count, logic);

    public GameDataRecord[] ConnectGameDataSearch(string? tbname, string? get, string? where, string? order, string? count,
        int logic) => ConnectGameDataSearch(tbname, get, where, order, null, NoValue, 0, 0, count, logic);

    public GameDataRecord[] ConnectGameDataSearch(string? get, string? where, string? order, string? column, long value, long low,
        long high, string? count, int logic) =>
        ConnectGameDataSearch(null, get, where, order, column, value, low, high, count, logic);

    /// <summary>Rows that meet a filter, with the values of <paramref name="get"/> as the service sent them.</summary>
    /// <param name="where">Conditions, separated by commas; by default the living rows of players with a nickname.</param>
    /// <param name="column">Has to lie between <paramref name="low"/> and <paramref name="high"/>.</param>
    /// <param name="value">Around which to look; the smallest number for none, which logic 1 and 2 take as the middle.</param>
    public GameDataRecord[] ConnectGameDataSearch(string? tbname, string? get, string? where, string? order, string? column,
        long value, long low, long high, string? count, int logic)
    {
        get = CorrectGetGameData(get ?? UsualColumns);
        if (value == NoValue && logic is 1 or 2 && high > low)
            value = low + (high - low) / 2;
        string range = column is null ? ""
            : MakeQuery("value", value == NoValue ? column : $"{column},{value}")
                + MakeQuery("low", low) + MakeQuery("high", high);
        byte[][] parts = Connect(GameDataScript + MakeQuery("tbname", tbname) + MakeQuery("mode", "search")
            + MakeQuery("get", get) + MakeQuery("where", CorrectWhereGameData(where ?? LivingRows + ",reg_friend=1"))
            + MakeQuery("order", order) + range + MakeQuery("count", count) + MakeQuery("logic", Math.Max(logic, 0)), true)!;
        return Array.ConvertAll(parts, part => ReadFound(new ByteArrayInputStream(part), get, hasRank: false));
    }

    public GameDataRecord[]?[] ConnectGameDataRanking(string? friendId, string? get, string? where, string? column, string? top,
        bool self, string? order) => ConnectGameDataRanking(null, friendId, get, where, column, top, self, order);

    /// <summary>Two lists, the best rows and the player's own; null for one that the service left out. Each row has its place
    /// as "_rank".</summary>
    public GameDataRecord[]?[] ConnectGameDataRanking(string? tbname, string? friendId, string? get, string? where,
        string? column, string? top, bool self, string? order)
    {
        get = CorrectGetGameData(get ?? UsualColumns);
        return ReadRanking(Connect(GameDataScript + MakeQuery("tbname", tbname) + MakeQuery("mode", "rank")
            + MakeQuery("friendid", friendId) + MakeQuery("get", get)
            + MakeQuery("where", CorrectWhereGameData(where ?? LivingRows)) + MakeQuery("column", column)
            + MakeQuery("top", top ?? "0") + MakeQuery("self", self ? 1 : 0)
            + MakeQuery("order", order ?? "DESC"), true)!, get);
    }

    // Scores. What the values and the replies mean is the service's business.

    public byte[]? ConnectRegistScore(string? m, string? s, string? r, string? all) =>
        Connect("regist_score.php" + MakeQuery("m", m) + MakeQuery("s", s) + MakeQuery("r", r) + MakeQuery("all", all));

    public byte[]? ConnectGetScore(string? m) => Connect("get_score.php" + MakeQuery("m", m));

    public byte[]? ConnectRanking(string? m, string? r, string? p) =>
        Connect("ranking.php" + MakeQuery("m", m) + MakeQuery("r", r) + MakeQuery("p", p));

    // Replies.

    internal static GameDataRecord[] ReadRows(byte[][] parts, GameDataRecord[] asked)
    {
        GameDataRecord[] results = Array.ConvertAll(asked, static record => record.Clone());
        Array.ForEach(results, static record => record.exist_ = false);
        foreach (byte[] part in parts.Where(static part => part.Length > 0))
        {
            using var row = new ByteArrayInputStream(part);
            int userId = StreamUtil.ReadInt(row), friendId = StreamUtil.ReadInt(row), number = StreamUtil.ReadInt(row);
            // Two unknown user ids are not the same player.
            GameDataRecord record = Array.Find(results, record => record.GetNumber() == number
                    && (record.GetFriendId() == friendId || (userId != GameDataRecord.Unknown && record.GetUserId() == userId)))
                ?? throw new InvalidDataException($"Row {number} of player {friendId} was not asked for.");
            record.exist_ = true;
            for (int left = StreamUtil.ReadInt(row); left > 0; left--)
            {
                string name = StreamUtil.ReadString(row) ?? "";
                record.Acquire(name, DecodeOrDrop(name, StreamUtil.Read(row, true)));
            }
        }

        return results;
    }

    internal static GameDataRecord[]?[] ReadRanking(byte[][] parts, string get)
    {
        var lists = new GameDataRecord[]?[2];
        if (parts.Length > lists.Length)
            throw new InvalidDataException($"A ranking of {parts.Length} lists");
        for (int i = 0; i < parts.Length; i++)
        {
            using var part = new ByteArrayInputStream(parts[i]);
            var list = new List<GameDataRecord>();
            for (int left = StreamUtil.ReadInt(part); left > 0; left--)
                list.Add(ReadFound(part, get, hasRank: true));
            lists[i] = [.. list];
        }

        return lists;
    }

    /// <summary>The service hands on whatever a player sent it, so one player's rubbish must not cost the rows of others.
    /// </summary>
    private static byte[]? DecodeOrDrop(string name, byte[]? value)
    {
        try
        {
            return FromDBValue(GameDataTable, name, value);
        }
        catch (Exception error)
        {
            Log.Info(name, error);
            return null;
        }
    }

    private static GameDataRecord ReadFound(InputStream row, string get, bool hasRank)
    {
        var record = new GameDataRecord(StreamUtil.ReadInt(row), StreamUtil.ReadInt(row), true);
        if (hasRank)
            record.Add("_rank", StreamUtil.ReadInt(row));
        foreach (string name in StringUtil.Split(get, ","))
            record.Add(name, StreamUtil.Read(row, true));
        return record;
    }
}
