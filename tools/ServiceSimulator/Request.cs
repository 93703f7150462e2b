/*
 * Turns the address and the posted bytes of a call into a query that scripts look up by key. Plain
 * takes the query as it stands. Checked tests and strips the end mark, compares both sums, then
 * unscrambles "_1" and builds a second request from the result. Failed checks and missing values
 * surface as a Refusal.
 */
using System.Buffers.Binary;
using System.Net;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace ServiceSimulator;

/// <summary>A request with its query in the clear.</summary>
public sealed class Request
{
    /// <summary>
    /// Must stay above the two fields below: static initialisers run in textual order, and both
    /// read from it.
    /// </summary>
    private static readonly JsonNode Settings = JsonNode.Parse(
        typeof(Request).Assembly.GetManifestResourceStream("settings.json")!,
        documentOptions: new() { CommentHandling = System.Text.Json.JsonCommentHandling.Skip })!;
    private static readonly byte[] QueryKey = Convert.FromBase64String((string)Settings["makerService"]!["queryKey"]!);
    private static readonly int EndMark = (int)Settings["keys"]!["postEndMark"]!;

    private Request(string address, string query, byte[]? body)
    {
        Script = ScriptOf(address);
        // Splitting at the first "=" only keeps Base64 padding: "_1=ab==" gives the value "ab==".
        // An item without "=" gets an empty value.
        Query = [.. query.Split('&', StringSplitOptions.RemoveEmptyEntries).Select(item => item.Split('=', 2))
            .Select(item => (item[0], item.Length > 1 ? WebUtility.UrlDecode(item[1]) : ""))];
        Body = body ?? [];
    }

    public string Script { get; }

    /// <summary>In the order sent: what was scrambled, then the rest.</summary>
    public (string Key, string Value)[] Query { get; }

    /// <summary>What was posted, without the end mark.</summary>
    public byte[] Body { get; }

    /// <summary>A value that there must be.</summary>
    public string this[string key] => Find(key) ?? throw new Refusal(Refusal.MissingValue, $"\"{key}\" is missing");

    /// <summary>
    /// The query goes first, since a slash inside it would otherwise be taken for part of the path:
    /// "/a/login.php?x=b/c" gives "login.php".
    /// </summary>
    public static string ScriptOf(string address) => address.Split('?')[0].Split('/')[^1];

    public static Request Plain(string address, byte[]? body) => new(address, QueryOf(address), body);

    /// <summary>Unscrambles "_1". Refused unless "_2" is its sum and "_3" that of the body.</summary>
    public static Request Checked(string address, byte[]? body, bool hasEndMark)
    {
        if (body is not null && hasEndMark)
        {
            if (body.Length < sizeof(int) || BinaryPrimitives.ReadInt32BigEndian(body.AsSpan(^sizeof(int))) != EndMark)
                throw new Refusal(Refusal.WrongSum, "The body is not complete");
            // The mark has to be off before the sum is taken, because "_3" covers the body alone.
            body = body[..^sizeof(int)];
        }

        Request outer = Plain(address, body);
        if (outer["_2"] != Sum(Encoding.UTF8.GetBytes(outer["_1"])))
            throw new Refusal(Refusal.WrongSum, "The query is damaged");
        // Find gives null for a missing key, so a request without a body must not carry "_3", and
        // one with a body must.
        if (outer.Find("_3") != (body is null ? null : Sum(body)))
            throw new Refusal(Refusal.WrongSum, "The body is damaged");

        // The key repeats over the data: with a key of 4 bytes, byte 5 would be combined with key
        // byte 1.
        byte[] query = [.. Convert.FromBase64String(outer["_1"]).Select((value, i) => (byte)(value ^ QueryKey[i % QueryKey.Length]))];
        // The unscrambled part stands in front, so Find prefers it when a key occurs in both.
        return new Request(address, Encoding.UTF8.GetString(query) + "&" + QueryOf(address), body);
    }

    public string? Find(string key) => Query.FirstOrDefault(item => item.Key == key).Value;

    public long Number(string key) => long.Parse(this[key]);

    /// <summary>The text in the language of the player who asks.</summary>
    public string Say(string japanese, string english) => Find("hl") == "ja" ? japanese : english;

    private static string QueryOf(string address) => address.Split('?', 2) is [_, var query] ? query : "";

    private static string Sum(byte[] bytes) => Convert.ToHexStringLower(MD5.HashData(bytes));
}
