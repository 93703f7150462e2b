using System.Text;

namespace ServiceSimulator;

/// <summary>What goes back to the game: "OK", a line feed and the payload; or "NG", a number and a line for the player.</summary>
public sealed record Reply(byte[] Body, int Status = 200)
{
    public static readonly Reply NotFound = new([], 404);

    /// <summary>The connection stays open and nothing comes.</summary>
    public static readonly Reply Silence = new([], 0);

    public static Reply Ok(string payload = "") => Ok(Encoding.UTF8.GetBytes(payload));

    public static Reply Ok(byte[] payload) => new([.. "OK\n"u8, .. payload]);

    /// <summary>A payload of parts, each behind its length.</summary>
    public static Reply Parts(params IEnumerable<byte[]> parts) =>
        Ok(parts.Aggregate(new Writer(), (payload, part) => payload.Block(part)).ToArray());

    /// <summary>For scripts that answer outside the convention.</summary>
    public static Reply Bare(string text) => new(Encoding.UTF8.GetBytes(text));

    public static Reply Refused(Refusal refusal) => Bare($"NG\n{refusal.Code}\n{refusal.Message}");

    public Reply Spoilt(Trouble trouble) => trouble switch
    {
        Trouble.Maintenance => Refused(new Refusal(Refusal.Maintenance, "Closed for maintenance")),
        Trouble.NotFound => NotFound,
        Trouble.Silence => Silence,
        Trouble.Empty => new([]),
        Trouble.Half => new(Body[..(Body.Length / 2)]),
        Trouble.Garbage => new(Noise()),
        _ => Ok(Noise()),
    };

    public override string ToString() => Status != 200 ? $"status {Status}"
        : Body is [(byte)'N', (byte)'G', ..] ? Encoding.UTF8.GetString(Body).Replace('\n', ' ') : $"{Body.Length} bytes";

    private static byte[] Noise()
    {
        byte[] noise = new byte[300];
        new Random(1).NextBytes(noise);
        return noise;
    }
}

/// <summary>Ways in which a reply can go wrong.</summary>
public enum Trouble
{
    Maintenance,
    NotFound,
    Silence,
    Empty,
    Half,
    Garbage,
    GarbageBehindOk,
}

/// <summary>A request is not granted. The text is one line for the player.</summary>
public sealed class Refusal(int code, string text) : Exception(text)
{
    public const int Maintenance = 2, WrongSum = 3, MissingValue = 5, WrongValue = 6, WrongQuery = 104;

    public int Code { get; } = code;
}
