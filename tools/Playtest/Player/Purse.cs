namespace Playtest;

/// <summary>What the player is willing to spend.</summary>
internal static class Purse
{
    /// <summary>Kept in hand for everything but classrooms.</summary>
    private const int Reserve = 500_000;

    public static long SpareMoney => Shikin - Reserve;

    /// <summary>The research points of a kind that the next research will not need.</summary>
    public static int SparePoints(int kind) =>
        KenkyuPoint[kind] - (Research.Next is { } typeSlot ? KenkyuCost(typeSlot, kind) : 0);
}
