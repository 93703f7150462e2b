/*
 * Checks the bytes that LobiManager writes for another application, with fixed scores from a small
 * subclass.
 */
using moriv.vanta.system.lobi;
using Xunit;

namespace Tests.service;

/// <summary>What the companion application reads.</summary>
public class ClubTests
{
    /// <summary>
    /// Behind the 7, the ranking adds 2 lists: one of 2 scores, 5 and -1, and one of 0.
    /// </summary>
    [Theory]
    [InlineData(LobiManager.TYPE_CHAT, "00000010 0000000000000007")]
    [InlineData(LobiManager.TYPE_RANKING,
        "00000010 0000000000000007 00000002 00000002 0000000000000005 FFFFFFFFFFFFFFFF 00000000")]
    public void OnlyTheRankingGetsTheScores(int type, string expected) =>
        Assert.Equal(expected.Replace(" ", ""), Convert.ToHexString(new Scores().WriteSendData(type, 7)));

    private sealed class Scores : LobiManager
    {
        protected override long[][] GetScoreList() => [[5, -1], []];

        protected override bool IsGlobal() => true;
    }
}
