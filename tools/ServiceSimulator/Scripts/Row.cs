/*
 * Stores the columns of one row as bytes and interprets the small expressions that games send for
 * them. A column's name decides its kind: bytes, text or otherwise number. Write and Meets both go
 * through Evaluate, so new values and filter values follow the same syntax, while reads go through
 * the indexer, which puts the owner's data ahead of stored columns.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace ServiceSimulator.Scripts;

/// <summary>A row of the game-data table. What the game sends is never run as a query: a value is a quoted text, a number, a
/// column plus a number or the present time, and anything else is refused.</summary>
public sealed partial class Row(string table, Player owner, int number)
{
    private readonly Dictionary<string, byte[]?> columns_ = [];

    public string Table { get; } = table;
    public Player Owner { get; } = owner;
    public int Number { get; } = number;

    /// <summary>Numbers that were never written are 0, texts and bytes none.</summary>
    public byte[]? this[string column]
    {
        // Columns answered from the owner hide whatever was written under the same name.
        get => OfOwner(column) is { } text ? Encoding.UTF8.GetBytes(text)
            : columns_.GetValueOrDefault(column, IsNumber(column) ? "0"u8.ToArray() : null);
        set => columns_[column] = value;
    }

    public string Text(string column) => Encoding.UTF8.GetString(this[column] ?? []);

    public long Value(string column) => long.Parse(Text(column));

    /// <summary>Writes a value as the game sends it.</summary>
    public void Write(string column, byte[]? sent) => this[column] = sent is null || BytesColumn().IsMatch(column) ? sent
        : Encoding.UTF8.GetBytes(Evaluate(column, Encoding.UTF8.GetString(sent)));

    /// <summary>Whether all conditions hold, which commas outside quotes separate.</summary>
    public bool Meets(string filter) => Conditions().Match(filter) is { Success: true } found
        ? Enumerable.Range(0, found.Groups["column"].Captures.Count).All(i => Holds(
            found.Groups["column"].Captures[i].Value, found.Groups["sign"].Captures[i].Value,
                found.Groups["value"].Captures[i].Value))
        : throw new Refusal(Refusal.WrongQuery, "The filter cannot be read");

    private bool Holds(string column, string sign, string sent)
    {
        string value = Evaluate(column, sent);
        // Numbers compare by value, so 9 is below 10. Texts compare by character code, which also
        // puts times in order because they are written with fixed widths, year first.
        int order = IsNumber(column) ? Value(column).CompareTo(long.Parse(value)) : string.CompareOrdinal(Text(column), value);
        return sign switch
        {
            "=" or "<=>" => order == 0,
            "<>" or "!=" => order != 0,
            "<" => order < 0,
            "<=" => order <= 0,
            ">" => order > 0,
            _ => order >= 0,
        };
    }

    private string Evaluate(string column, string sent)
    {
        sent = sent.Trim();
        // With 10 in n_a, "n_a+5" gives 15; a plain "7" is 0 + 7. The column may be a different
        // one from that being written, and a sum beyond the range of long throws instead of
        // wrapping round.
        if (IsNumber(column) && Sum().Match(sent) is { Success: true } sum)
            return checked((sum.Groups[1].Success ? Value(sum.Groups[1].Value) : 0) + long.Parse(sum.Groups[2].Value)).ToString();
        // The outer quotes go and doubled ones become single: 'it''s' is stored as it's.
        if (!IsNumber(column) && Quoted().IsMatch(sent))
            return sent[1..^1].Replace("''", "'");
        return !IsNumber(column) && sent == "CURRENT_TIMESTAMP()" ? DateTime.UtcNow.ToString("yyyy-MM-dd HH:mm:ss")
            : throw new Refusal(Refusal.WrongQuery, $"No value for {column}");
    }

    /// <summary>
    /// Read from the player each time, so a new nickname or country shows in existing rows at once.
    /// Null sends the indexer on to the stored columns.
    /// </summary>
    private string? OfOwner(string column) => column switch
    {
        "friendid" => Owner.FriendId.ToString(),
        "number" => Number.ToString(),
        "pid" => Owner.Product.ToString(),
        "reg_friend" => Owner.Name == "" ? "0" : "1",
        "country" => Owner.Country,
        "t_user.name" => Owner.Name == "" ? null : Owner.Name,
        _ => null,
    };

    private static bool IsNumber(string column) => !BytesColumn().IsMatch(column) && !TextColumn().IsMatch(column);

    /// <summary>
    /// The prefix must be followed by "_" or the end: "d3_x" holds bytes, but "date" does not match
    /// and counts as a number.
    /// </summary>
    [GeneratedRegex(@"^(d|dat|d\d+)(_|$)")]
    private static partial Regex BytesColumn();

    [GeneratedRegex(@"^(s|str|s\d+)(_|$)|^(country|ins_date|login|upload|t_user\.name)$")]
    private static partial Regex TextColumn();

    /// <summary>
    /// The lookahead demands a sign after a column name; without it "lv5" would pass as column lv
    /// plus 5.
    /// </summary>
    [GeneratedRegex(@"^(?:([a-z]\w*)(?=[+-]))?([+-]?\d+)$")]
    private static partial Regex Sum();

    [GeneratedRegex("^'([^']|'')*'$")]
    private static partial Regex Quoted();

    /// <summary>
    /// Longer signs come first, or "n&lt;=5" would be read as "&lt;" with the value "=5". Each
    /// round fills all three groups once, so equal indexes belong together. An empty filter matches
    /// with no captures, and so lets each row through.
    /// </summary>
    [GeneratedRegex(@"^(?: *(?<column>[\w.]+) *(?<sign><=>|<>|!=|<=|>=|=|<|>) *(?<value>'(?:[^']|'')*'|[^,']+)(?:,|$))*$")]
    private static partial Regex Conditions();
}
